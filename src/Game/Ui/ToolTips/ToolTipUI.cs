namespace Nivra.Game;

/// <summary>Explains what was touched, and leads to where there is more of it.</summary>
public sealed partial class ToolTipUI : Tip
{
    const float WithItem = 320, Widest = 480, Border = 20;

    /// <summary>Leads to what the box shows: a heroine, a box's contents, a costume, an event.</summary>
    Action? view;

    public override void Sample()
    {
        var slot = new UI_ItemInfo();
        Stage.Scene.Add(slot);
        slot.Node.Index = 1;
        slot.SetUp(new(REWARD_ITEM_TYPE.GOLD, 0, 1200));
        ItemTips.Show(slot, slot.Info, held: false);
    }

    /// <param name="item">What is explained, shown with its picture.</param>
    /// <param name="whole">A card itself, and no piece of it.</param>
    public void Apply(
        Node target, string name, string text, string ownedLine = "", DropItem_Info? item = null, bool whole = false)
    {
        OpenBeside(target);
        // A new level is announced above all scenes, and so above this canvas.
        Node.Order = target.GetAbove<baseUI>()?.Node.Parent == GlobalUI.Canvas ? Stage.PersistentOrder + 1 : null;
        (title.Text, body.Text, owned.Text) = (name, text, ownedLine);
        (string label, view) = item != null ? ViewOf(item) : ("", null);
        viewButton.Node.On = view != null;
        viewButton.Text = label;
        slot.Node.On = item != null;
        if (item != null) slot.SetUp(item, whole);
        Arrange(item != null);
        box.MoveToCanvas(Beside(target.Center, box.Size));
    }

    /// <summary>
    /// The first place, of nine around the touched point, where the whole box is inside the canvas: with its upper right corner
    /// at the point, its upper left, its lower right, its lower left, then above, below, left, right and over it.
    /// </summary>
    public static Vector2 Beside(Vector2 point, Vector2 size)
    {
        ReadOnlySpan<Vector2> ways =
        [
            new(-1, -1), new(1, -1), new(-1, 1), new(1, 1), new(0, 1), new(0, -1), new(-1, 0), new(1, 0), new(0, 0),
        ];
        var room = new Vector2(Stage.Width, Stage.Height) / 2;
        foreach (var way in ways)
        {
            var center = point + way * size / 2;
            var far = Vector2.Abs(center) + size / 2;
            if (far.X <= room.X && far.Y <= room.Y) return center;
        }
        return default;
    }

    static (string, Action?) ViewOf(DropItem_Info item)
    {
        switch (item.eType)
        {
            case REWARD_ITEM_TYPE.CARD when InventoryManager.I.GetCardByIdx(item.nID) is { } card:
                return Lobby(Texts.View, () => ShowCard(card));
            case REWARD_ITEM_TYPE.AIDE when AideInventoryManager.I.GetCardByIdx(item.nID) is { } aide:
                return Lobby(Texts.View, () => ShowAide(aide));
            case REWARD_ITEM_TYPE.NIVRA_COSTUME
                when SkinTBL.GetData(item.nID) is { } skin && InventoryManager.I.GetCardByIdx(skin.BaseCharID) is { } wearer:
                return Lobby(Texts.View, () => ShowCostume(wearer, item.nID));
            case REWARD_ITEM_TYPE.ITEM when ItemTBL.GetData(item.nID) is { } row:
                if (row.MainCategory is ITEM_CATEGORY.SELECT_BOX or ITEM_CATEGORY.RANDOM_BOX)
                    return (StringTBL.GetData(Texts.Contents), () => GlobalUI.Get<ItemBoxInfoPopup>().Apply(item.nID));
                if (row.MainCategory == ITEM_CATEGORY.Event) return Lobby(Texts.GoThere, () => ShowEvent(row.CategoryValue));
                break;
        }
        return ("", null);

        // Elsewhere there is no lobby to come back to.
        static (string, Action?) Lobby(int text, Action view) =>
            SceneManager.InLobby ? (StringTBL.GetData(text), view) : ("", null);
    }

    static void ShowCard(CardData card)
    {
        var screen = LeaveFor<PlayerInfoUI>();
        GlobalUI.Get<TopbarUI>().OnClick_BotMenu(0);
        screen.Apply(card);
    }

    static void ShowAide(AideData aide) => LeaveFor<AideInfoUI>().Apply(aide);

    /// <summary>From there Back leads to where the player has read about her.</summary>
    static T LeaveFor<T>() where T : baseUI
    {
        var screen = GlobalUI.Get<T>();
        GlobalUI.CloseAllPopup();
        if (GlobalUI.Get<TopbarUI>().CurrentScene is { } here && here != screen) GlobalUI.AddSubSceneBack(here);
        return screen;
    }

    static void ShowCostume(CardData card, int costume)
    {
        ShowCard(card);
        GlobalUI.Get<PlayerInfoUI>().OnClickCostume(costume);
    }

    static void ShowEvent(int subEvent)
    {
        if (EventSubTBL.GetData(subEvent) is { } part
            && EventManager.I.GetEventMainData(part.m_GroupId) is { m_bIngEvent: true } running)
        {
            GlobalUI.CloseAllPopup();
            var screen = GlobalUI.Get<EventMainUI>();
            screen.Apply(running);
            screen.OnClickSubCardButton(part.m_Index);
        }
        else GlobalUI.ShowShortMessage(StringTBL.GetData(Texts.EventOver));
    }
}
