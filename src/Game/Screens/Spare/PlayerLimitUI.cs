/*
 * Runs the page on which a card gains a star. Apply copies the card into the page's own CardData,
 * fills the list and opens the page; touches in the list then set or drop the material. OnLimit
 * starts the shine, and SendUpgrade later asks the server and shows the result in the popup. Clear
 * ends each of these paths by freeing the chosen slot and putting out the shine.
 */
namespace Nivra.Game;

/// <summary>A card gains a star, and the player chooses who lends her strength for it.</summary>
public sealed partial class PlayerLimitUI : baseUI
{
    /// <summary>Seconds for which the cards shine before the server is asked.</summary>
    const double Shining = 2;

    /// <summary>The entry of the card that lends its strength.</summary>
    CardSlot? material;
    LimitCompletePopup popup = null!;

    public CardData? SelectCardData => material?.m_CardData;

    protected override void Created()
    {
        eSubType = UI_SUBTYPE.SUBSCENE;
        popup = Load<LimitCompletePopup>(Stage.Find("PopupCanvas") ?? Stage.Scene);
        // This object belongs to the page. Apply copies into it, so it can still hold the old
        // values when the card in the list has already changed.
        TargetCard.cardData = new CardData();
        invenGroupEx.SelectCard = OnSelectInvenCard;
        materialCard.OnClick = OnSelectMaterialCard;
        MaterialTextEx.Text = Say(Texts.PickMaterial);
    }

    public override void Sample() => Apply(InventoryManager.I.GetCardList(InvenType.Limit)[0]);

    public void Apply(CardData card)
    {
        // Frees the slot chosen earlier while material still points to it, before the list is
        // filled again.
        Clear();
        invenGroupEx.ApplyInven(InvenType.Limit, card.CardKey);
        var target = TargetCard.cardData!;
        target.ApplyData(card.BaseData.ReferenceID, card.CardKey);
        target.Copy(card);
        TargetCard.ApplyData(target);
        TargetCard.HideTeamGroup();
        TargetCard.SetLock(false);
        ApplyInfo(card);
        SetLimit(card.BaseData.BoneStar);
        Open();
        // The guide comes up only until its flag is saved. It hides through HideGuide, which
        // OnClosed calls.
        if (GameOption.view_guilde[(int)GUIDE_TYPE.E_LIMITBREAK]) return;
        OnGuide();
        GameOption.SaveViewGuide(GUIDE_TYPE.E_LIMITBREAK);
    }

    public void ApplyInfo(CardData card) =>
        (CharacterName.Text, CharacterLevel.Text) = (Say(card.BaseData.NameIndex), $"Lv.{card.LEVEL}/{card.MAX_LEVEL}");

    /// <summary>
    /// A grade without a row in the table shows a dash instead of a cost.
    /// </summary>
    public void SetLimit(int value) =>
        cost.Text = GradeDataTBL.GetData(value) is { } grade ? $"{grade.Upgrade_Cost:n0}" : "-";

    void OnSelectInvenCard(int slotIndex)
    {
        SoundManager.Play(Channel.Effect, "snd_ui_common_selectcard");
        // The old choice is remembered here because Clear sets material to null. Touching A
        // chooses it; touching A again finds slot equal to before and leaves nothing chosen;
        // touching B instead frees A and takes B.
        var (slot, before) = (invenGroupEx.GetInvenCardSlot(slotIndex), material);
        // Refused ahead of Clear, so an earlier choice survives a touch on a locked card.
        if (slot.m_CardData.Lock)
        {
            GlobalUI.ShowOKPupUp(Say(Texts.CantUseLocked));
            return;
        }
        Clear();
        if (slot != before)
        {
            (material, slot.m_State) = (slot, LIST_CARD_STATE.SELECT);
            materialCard.ApplyData(slot.m_CardData);
            (materialCard.Node.On, MaterialTextEx.Node.On) = (true, false);
            // Only a warning: the card stays chosen.
            if (slot.m_CardData.Star > 0) GlobalUI.ShowOKPupUp(Say(Texts.MaterialHasStars));
        }
        ShowChoice();
    }

    void OnSelectMaterialCard(Card chosen)
    {
        SoundManager.Play(Channel.Effect, "snd_ui_common_removecard");
        Clear();
        ShowChoice();
    }

    void ShowChoice()
    {
        SetLimit(TargetCard.cardData!.BaseData.BoneStar);
        // The handlers change a slot's state directly, so the list is refreshed afterwards to show
        // it.
        invenGroupEx.RefreshInvenCardItems();
    }

    public void OnLimit()
    {
        CardEffect.Show();
        GlobalUI.ShowUI(UI_TYPE.LoadingUIEx);
        this.Later(Shining, SendUpgrade);
    }

    void SendUpgrade()
    {
        GlobalUI.CloseUI(UI_TYPE.LoadingUIEx);
        var key = TargetCard.cardData!.CardKey;
        // The card is looked up again by its key because two seconds have passed. If it is gone or
        // cannot be upgraded, Clear puts out the shine so that the page can be left.
        if (InventoryManager.I.GetCardByKey(key) is not { } card || !card.IsUpgrade())
        {
            Clear();
            return;
        }
        // Copied ahead of the request, so that the popup has the old star and top level to compare
        // with.
        var before = InventoryManager.I.CopyCardData(card.BaseData.ReferenceID)!;
        NetManager.SetCardUpgrade(key, worked =>
        {
            // Needed after failure as well as success, since the shine would otherwise go on
            // holding the player here.
            Clear();
            if (!worked || !isActiveUI) return;
            Apply(card);
            RecvComplete(before, card);
        });
    }

    /// <summary>Of a server that takes the second card and the gold for it.</summary>
    public void RecvComplete(long cardkey, byte star, long materialkey, int cost)
    {
        var slot = invenGroupEx.GetInvenCardSlotByKey(cardkey);
        slot?.m_CardData.Star = star;
        // The missing card costs only the popup and the refill of the page; the material is still
        // removed and the gold still taken.
        if (slot == null) Logger.E($"No card {cardkey} in the list has gained a star");
        InventoryManager.I.Remove(materialkey);
        invenGroupEx.RefreshInvenCardItems();
        if (slot != null)
        {
            // Comes before Apply, which copies the grown card over the old values in
            // TargetCard.cardData.
            RecvComplete(TargetCard.cardData!, slot.m_CardData);
            Apply(slot.m_CardData);
        }
        PlayerData.I.UseGold(cost);
    }

    public void RecvComplete(CardData before, CardData after) => popup.Apply(before, after);

    public void OnGuide() => GlobalUI.Get<TopbarUI>().HideMode(true);
    public void HideGuide() => GlobalUI.Get<TopbarUI>().HideMode(false);

    /// <summary>Nobody leaves while the cards shine.</summary>
    protected override bool Stays() => CardEffect.On;

    protected override void OnClosed()
    {
        Clear();
        HideGuide();
        invenGroupEx.OnExit();
    }

    /// <summary>
    /// Works with nothing chosen too, and then just resets what is shown. Turning CardEffect off is
    /// what lets Stays release the page.
    /// </summary>
    public void Clear()
    {
        material?.m_State = LIST_CARD_STATE.NONE;
        material = null;
        (CardEffect.On, materialCard.Node.On, MaterialTextEx.Node.On) = (false, false, true);
    }
}
