namespace Nivra.Game;

/// <summary>Pages of a heroine's screen.</summary>
public enum InfoMenu { Grow, Equip, Affection }

/// <summary>A heroine in full: who she is, and how she grows, what she wears, how fond she is of the player.</summary>
public sealed partial class PlayerInfoUI : baseUI
{
    public override Above Above => Above.Goods;

    List<CardData> CardList = [];
    int m_CurCardIndex = -1;
    CardData? card;

    /// <summary>The costume in which she stands there: her own, or one that she tries on.</summary>
    int worn;

    /// <summary>The open tab, and what is open inside that of affection. It is still there after a visit to a shop.</summary>
    (InfoMenu Tab, AffectionUIType Inner) page;

    protected override void Created()
    {
        GrowUI.LevelledUp = RecvLevelUpComplete;
        GrowUI.Changed = OnReveal;
        EquipUI.Changed = OnReveal;
        affectionUI.Turn = inner => Turn(InfoMenu.Affection, inner);
        affectionUI.Wears = Wear;
        affectionUI.Thanks = SetGiftDialogue;
    }

    public override void Sample() => Apply(InventoryManager.I.GetCardList(PROPERTY.NONE)
        .First(card => card is { Star: > 2, Level: < 70 }));

    /// <summary>Opens on how she grows.</summary>
    /// <param name="among">The list from which she came, through which the arrows lead; without one, all heroines.</param>
    public void Apply(CardData shown, IReadOnlyList<CardData>? among = null)
    {
        card = shown;
        CardList = [.. among ?? InventoryManager.I.GetCardList(PROPERTY.NONE)];
        m_CurCardIndex = CardList.IndexOf(shown);
        page = (InfoMenu.Grow, AffectionUIType.LOBBY);
        affectionUI.Rewind();
        model.Apply(worn = shown.SkinID);
        model.EnableDrag(true);
        Open();
    }

    public CardData? Shown => card;

    /// <summary>She can be called from the pieces held; the tutorial asks.</summary>
    public bool CanActiveCard() => card?.IsActiveCard() == true;

    protected internal override void OnReveal()
    {
        if (card is not { } shown) return;
        var active = shown.Star > 0;
        plate.Show(shown);
        botMenu.Show((int)InfoMenu.Equip, active);
        botMenu.Show((int)InfoMenu.Affection, active);
        botMenu.Mark((int)InfoMenu.Grow, shown.IsUpgrade() || shown.IsActiveCard());
        botMenu.Mark((int)InfoMenu.Equip, shown.isUpgradeEquipAllParts());
        botMenu.Mark((int)InfoMenu.Affection, shown.isStoryReward());
        (LeftCard.On, RightCard.On) = (m_CurCardIndex > 0, m_CurCardIndex < CardList.Count - 1);
        GrowUI.ApplyInfo(shown);
        EquipUI.ApplyInfo(shown);
        SelectBotMenu();
    }

    // ---- pages ----

    public void OnClick_BotMenu(int tab) => Turn((InfoMenu)tab);

    /// <summary>Opens her wardrobe, and she tries this costume on.</summary>
    public void OnClickCostume(int costume)
    {
        Turn(InfoMenu.Affection, AffectionUIType.COSTUME);
        affectionUI.onClickCustumePreview(costume);
    }

    void Turn(InfoMenu tab, AffectionUIType inner = AffectionUIType.LOBBY)
    {
        page = (tab, inner);
        affectionUI.Rewind();
        fxLevelup.Node.Hide();
        SelectBotMenu();
        pages.Opacity = 0;
        pages.FadeTo(1, .15);
    }

    /// <summary>Shows the open page. Who hasn't been called yet has only the first.</summary>
    void SelectBotMenu()
    {
        if (card is not { } shown) return;
        if (shown.Star == 0) page = (InfoMenu.Grow, AffectionUIType.LOBBY);
        var (tab, inner) = page;
        botMenu.Selected = (int)tab;
        botMenu.Node.On = DefaultGroup.On = inner == AffectionUIType.LOBBY;
        plate.Node.Place = Place.Bottom(112, up: Foot + (botMenu.Node.On ? 76 : 12), side: 16);
        GrowUI.Node.On = tab == InfoMenu.Grow;
        EquipUI.Node.On = tab == InfoMenu.Equip;
        affectionUI.Node.On = tab == InfoMenu.Affection;
        reset.Node.On = tab == InfoMenu.Grow && shown is { Star: > 0, isLevelSync: false, LEVEL: > 1 };
        affectionUI.Show(shown, inner);
        Wear(affectionUI.Costume);
        dialogue.OnClose();
        GlobalUI.Get<TopbarUI>().SetGoodsGroup(eType, tab);
    }

    // ---- who is shown ----

    void OnNextCard(bool next)
    {
        var index = m_CurCardIndex + (next ? 1 : -1);
        if (index < 0 || index >= CardList.Count || page.Inner != AffectionUIType.LOBBY) return;
        m_CurCardIndex = index;
        card = CardList[index];
        OnReveal();
    }

    void Wear(int costume)
    {
        if (costume != worn) model.ChangeSkin(worn = costume);
        model.UpdateGrayMode(card is not { Star: > 0 } || SkinTBL.GetData(costume) is { } row && !CostumeItem.IsOwned(row));
    }

    /// <summary>Her card in the pool has another costume now.</summary>
    public void RecvSelectSkin(CardData changed)
    {
        InvenCardObjectPool.ChangeSkin(changed)?.SetSelect(true);
        model.OnCharacterTouchAni();
    }

    public void OnCutScene(bool plays) => Node.On = !plays;

    void OnAffectionTouchEvent()
    {
        if (card is not { Star: > 0 } || page.Inner != AffectionUIType.LOBBY) return;
        model.OnCharacterTouchAni();
        Speak(SkinTBL.GetData(card.SkinID)?.Random_Dialogue_ID);
    }

    void SetGiftDialogue()
    {
        model.OnCharacterTouchAni();
        Speak(SkinTBL.GetData(card!.SkinID)?.Gift_Dialogue_ID);
    }

    /// <summary>One of the lines that she has; without any she only hops.</summary>
    void Speak(int[]? lines)
    {
        if (Array.FindAll(lines ?? [], line => line > 0) is { Length: > 0 } spoken)
            dialogue.SetUp(spoken[Time.Random.Next(spoken.Length)], new(-150, 130), model);
    }

    // ---- growth ----

    void RecvLevelUpComplete(int levels)
    {
        (levels > 1 ? addLevelupObjPool : levelupObjPool).Burst();
        fxLevelup.Style = levels switch { <= 1 => oneLevel, 10 => tenLevels, _ => someLevels };
        fxLevelup.PlayOnce();
        model.OnCharacterTouchAni();
        if (card is { LEVEL: > 1 } grown)
            for (var slot = 0; slot < 4; slot++) TellOfSkill(grown, slot);
        OnReveal();
    }

    /// <summary>Only what the last step of several brought.</summary>
    static void TellOfSkill(CardData grown, int slot)
    {
        var (before, after) = (ExpCharTBL.GetData(grown.LEVEL - 1)?.m_SkillLevels[slot],
            ExpCharTBL.GetData(grown.LEVEL)?.m_SkillLevels[slot]);
        if (after > before && SkillTBL.GetData(grown.BaseData.SkillID[slot]) is { } skill)
            GlobalUI.ShowShortMessage(Say(before == 0 ? Texts.SkillLearned : Texts.SkillStronger, Say(skill.m_NameID)));
    }

    // ---- another element ----

    public void OnPropertyChange()
    {
        const int StarsNeeded = 4;
        if (card!.Star < StarsNeeded) GlobalUI.ShowOKPupUp(Say(Texts.ElementNeedsStars));
        else GlobalUI.ShowOKCancelPupUp(Say(Texts.ChangeElement), OnPropertyChangeOk);
    }

    void OnPropertyChangeOk() => NetManager.ChangeProperty(card!.CardKey, OnRecvProperty);

    public void OnRecvProperty(int id, int key)
    {
        SummonCompletePopup.Reborn(id, key);
        OnReveal();
    }

    // ---- ways from here ----

    void OpenDetailPopup() => GlobalUI.Get<StateDetailPopup>().Apply(card!);
    void OnClickCardAssessmentInfo() => NetManager.GetCardAssessmentInfo(card!.BaseData.ReferenceID);

    protected override bool CloseInnerPage() => GrowUI.UpgradePopup.Node.Dismiss() || GrowUI.commonPopup.Node.Dismiss();

    /// <summary>Presents and costumes are one step deeper than the tabs.</summary>
    protected override bool Stays()
    {
        if (page.Inner == AffectionUIType.LOBBY) return false;
        Turn(InfoMenu.Affection);
        return true;
    }
}
