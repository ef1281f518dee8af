namespace Nivra.Game;

public enum INVEN_TYPE { NONE, NIVRA, AIDE }

/// <summary>All heroines and aides, met or not. A touch opens her own screen.</summary>
public sealed partial class InventoryUI : baseUI
{
    public override bool HasMenu => true;

    INVEN_TYPE page = INVEN_TYPE.NIVRA;
    List<CardData> cardList = [];
    List<AideData> aideList = [];

    /// <summary>The player's own choice; a mission may show him the other view.</summary>
    bool likesHearts;

    /// <summary>The heroine or aide whom he has touched; on her screen he may go on to others.</summary>
    object? touched;

    /// <summary>For the tutorial's finger.</summary>
    public Node TutoLevelSyncButtonRect => levelSync;
    public Node TutoExchangeRect => exchange;

    public override void Sample() => Apply();

    public void Apply()
    {
        isAffection.SetSilently(likesHearts);
        touched = null;
        Open();
        Rewind();
    }

    /// <summary>For somebody who has a mission, until his next visit.</summary>
    public void SetAffectionPage(bool on)
    {
        isAffection.SetSilently(on);
        ShowFromTop();
    }

    public void OnChanagePage(INVEN_TYPE type)
    {
        if (type == INVEN_TYPE.NONE) return;
        tabs.Selected = (int)type - 1;
        // Whom the mission means may be of any element.
        elements.Selected = classes.Selected = 0;
        Turn(type);
    }

    /// <summary>Brings whoever is meant into view.</summary>
    public void Seek(int id)
    {
        if (page == INVEN_TYPE.AIDE) aides.Seek(aideList.FindIndex(aide => aide.BaseData.ReferenceID == id));
        else if (isAffection.On) friends.Seek(cardList.FindIndex(card => card.BaseData.ReferenceID == id));
        else cards.Seek(cardList.FindIndex(card => card.BaseData.ReferenceID == id));
    }

    /// <summary>The cell of a heroine, while it is in view.</summary>
    public Node? GeInvenCardCellRectTransform(int id) =>
        cards.Reach(cardList.FindIndex(card => card.BaseData.ReferenceID == id))?.Node;

    protected internal override void OnReveal() => ShowList();

    /// <summary>Whoever has leafed on finds the last one in view.</summary>
    protected internal override void OnReturn()
    {
        var before = touched;
        touched = null;
        if (before is CardData && GlobalUI.Get<PlayerInfoUI>().Shown is { } last && last != before)
            Seek(last.BaseData.ReferenceID);
        if (before is AideData && GlobalUI.Get<AideInfoUI>().Shown is var aide && aide != before)
            Seek(aide.BaseData.ReferenceID);
    }

    protected override void OnClosed() => InventoryManager.I.ClearNewCard();

    void Turn(INVEN_TYPE type)
    {
        page = type;
        ShowFromTop();
    }

    void TurnHearts()
    {
        likesHearts = isAffection.On;
        ShowFromTop();
    }

    void ShowFromTop()
    {
        ShowList();
        Rewind();
    }

    /// <summary>A list begins with its best cards, and with those that can be called.</summary>
    void Rewind()
    {
        cards.GoTo(0);
        friends.GoTo(0);
        aides.GoTo(0);
    }

    void ShowList()
    {
        var (ofAides, ofFriends) = (page == INVEN_TYPE.AIDE, isAffection.On);
        (aides.Node.On, classes.Node.On) = (ofAides, ofAides);
        elements.Node.On = isAffection.Node.On = levelSync.On = !ofAides;
        (cards.Node.On, friends.Node.On) = (!ofAides && !ofFriends, !ofAides && ofFriends);
        if (ofAides) aides.Show(aideList = AideInventoryManager.I.GetCardList((CLASS)classes.Selected));
        else
        {
            cardList = InventoryManager.I.GetCardList((PROPERTY)elements.Selected);
            if (ofFriends) friends.Show(cardList);
            else cards.Show(cardList);
        }
        heading.Text = ofAides
            ? $"{Say(Texts.Aides)}  <color=#FFD766>{AideInventoryManager.I.GetCardCountState()}</color>"
            : $"{Say(Texts.Heroines)}  <color=#FFD766>{InventoryManager.I.GetCardCountState()}</color>";
    }

    void OnClick_CardCell(int index)
    {
        if (index < 0 || index >= cardList.Count) return;
        GlobalUI.AddSubSceneBack(this);
        var screen = GlobalUI.Get<PlayerInfoUI>();
        touched = cardList[index];
        screen.Apply(cardList[index], cardList);
        if (isAffection.On && cardList[index].Star > 0) screen.OnClick_BotMenu((int)InfoMenu.Affection);
    }

    void OnClick_AideCardCell(int index)
    {
        if (index < 0 || index >= aideList.Count) return;
        GlobalUI.AddSubSceneBack(this);
        touched = aideList[index];
        GlobalUI.Get<AideInfoUI>().Apply(aideList[index], aideList);
    }

    void OnClickOpenLevelSynchronizationUI() => GlobalUI.Get<LevelSynchronizationUI>().Apply();
    void OnClickOpenExchangePopup() => GlobalUI.Get<PieceExchangePopup>().Apply();
}
