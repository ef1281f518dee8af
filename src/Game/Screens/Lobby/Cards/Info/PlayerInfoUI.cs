namespace Nivra.Game;

/// <summary>Pages of a heroine's screen.</summary>
public enum InfoMenu { Grow, Equip, Affection }

/// <summary>A heroine in full: who she is, and how she grows, what she wears, how fond she is of the player.</summary>
public sealed partial class PlayerInfoUI : baseUI
{
    List<CardData> CardList = [];
    int m_CurCardIndex = -1;
    CardData? card;
    InfoMenu selected;

    protected override void Created()
    {
        GrowUI.LevelledUp = RecvLevelUpComplete;
        GrowUI.Changed = OnReveal;
        EquipUI.Changed = OnReveal;
        affectionUI.Opened = page => DefaultGroup.On = page == AffectionUIType.LOBBY;
        affectionUI.Wears = costume => ShowCostume(costume);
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
        selected = InfoMenu.Grow;
        affectionUI.ForgetShopping();
        model.Apply(shown.SkinID);
        model.EnableDrag(true);
        Open();
    }

    /// <summary>She can be called from the pieces held; the tutorial asks.</summary>
    public bool CanActiveCard() => card?.IsActiveCard() == true;

    protected internal override void OnReveal()
    {
        if (card is not { } shown) return;
        dialogue.OnClose();
        var active = shown.Star > 0;
        plate.Show(shown);
        model.UpdateGrayMode(!active);
        botMenu.Show((int)InfoMenu.Equip, active);
        botMenu.Show((int)InfoMenu.Affection, active);
        botMenu.Mark((int)InfoMenu.Grow, shown.IsUpgrade() || shown.IsActiveCard());
        botMenu.Mark((int)InfoMenu.Equip, shown.isUpgradeEquipAllParts());
        botMenu.Mark((int)InfoMenu.Affection, shown.isStoryReward());
        (LeftCard.On, RightCard.On) = (m_CurCardIndex > 0, m_CurCardIndex < CardList.Count - 1);
        GrowUI.ApplyInfo(shown);
        EquipUI.ApplyInfo(shown);
        affectionUI.Setup(shown);
        SelectBotMenu();
    }

    // ---- pages ----

    public void OnClick_BotMenu(int tab)
    {
        selected = (InfoMenu)tab;
        SelectBotMenu();
    }

    /// <summary>Shows the chosen page again.</summary>
    public void SelectBotMenu()
    {
        if (card is not { } shown) return;
        if (shown.Star == 0) selected = InfoMenu.Grow;
        botMenu.Selected = (int)selected;
        (GrowUI.Node.On, EquipUI.Node.On, affectionUI.Node.On) =
            (selected == InfoMenu.Grow, selected == InfoMenu.Equip, selected == InfoMenu.Affection);
        reset.Node.On = selected == InfoMenu.Grow && shown is { Star: > 0, isLevelSync: false, LEVEL: > 1 };
        GlobalUI.Get<TopbarUI>().SetGoodsGroup(eType, selected);
    }

    public void OnClickCostume()
    {
        OnClick_BotMenu((int)InfoMenu.Affection);
        affectionUI.onClickCostumeButton();
    }

    // ---- who is shown ----

    void OnNextCard(bool next)
    {
        var index = m_CurCardIndex + (next ? 1 : -1);
        if (index < 0 || index >= CardList.Count || !DefaultGroup.On) return;
        m_CurCardIndex = index;
        card = CardList[index];
        model.ChangeSkin(card.SkinID);
        OnReveal();
    }

    void ShowCostume(int costume)
    {
        model.ChangeSkin(costume);
        model.UpdateGrayMode(card is not { Star: > 0 } || costume != card.BaseData.SkinID && !InventoryManager.I.IsSkin(costume));
    }

    void OnAffectionTouchEvent()
    {
        if (card is not { Star: > 0 } || affectionUI.pageType != AffectionUIType.LOBBY) return;
        model.OnCharacterTouchAni();
        Say(SkinTBL.GetData(card.SkinID)?.Random_Dialogue_ID);
    }

    void SetGiftDialogue()
    {
        model.OnCharacterTouchAni();
        Say(SkinTBL.GetData(card!.SkinID)?.Gift_Dialogue_ID);
    }

    /// <summary>One of the lines that she has; without any she only hops.</summary>
    void Say(int[]? lines)
    {
        if (Array.FindAll(lines ?? [], line => line > 0) is { Length: > 0 } spoken)
            dialogue.SetUp(spoken[Time.Random.Next(spoken.Length)], new(-150, 130), model);
    }

    // ---- growth ----

    void RecvLevelUpComplete(int levels)
    {
        (levels > 1 ? fxLevelups : fxLevelup).Restart();
        model.Puppet.Play(Motion.Hop);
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
            GlobalUI.ShowShortMessage(string.Format(StringTBL.GetData(before == 0 ? Texts.SkillLearned : Texts.SkillStronger),
                StringTBL.GetData(skill.m_NameID)));
    }

    // ---- ways from here ----

    void OpenDetailPopup() => GlobalUI.Get<StateDetailPopup>().Apply(card!);
    void OnClickCardAssessmentInfo() => NetManager.GetCardAssessmentInfo(card!.BaseData.ReferenceID);

    protected override bool CloseInnerPage() => GrowUI.UpgradePopup.Node.Dismiss() || affectionUI.ClosePage();
}
