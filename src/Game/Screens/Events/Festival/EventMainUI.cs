/*
 * Shows the running events as tabs and the parts of the chosen one as cards, and leads from a card
 * to that part's screen. The field shown holds the chosen event: Apply and the tabs set it, and
 * OnReveal rebuilds tabs, title and cards from it. Update calls OnReveal whenever the minutes left
 * change. Tabs report their position in the grid, while cards report the number of their part,
 * which OnClickSubCardButton looks up.
 */
namespace Nivra.Game;

/// <summary>An event and everything that belongs to it, a card for each part.</summary>
public sealed class EventMainUI : baseUI, IUpdate
{
    /// <summary>Where a simple link leads.</summary>
    const int ToShop = 1, ToSummon = 2;

    Grid<EventMainData, EventTab> tabs = null!;
    Grid<EventSubData, EventSubCardCell> cards = null!;
    Label titleText = null!;
    /// <summary>
    /// Null until Apply has run; OnReveal and Update do nothing till then.
    /// </summary>
    EventMainData? shown;
    /// <summary>
    /// The minutes left at the last redraw by Update, kept so that it redraws once a minute and not
    /// on each call.
    /// </summary>
    int minute;

    static EventManager Events => EventManager.I;

    protected override void Layout(Node root)
    {
        root.Add(Page(out titleText, this, scene: "places/festival", parts: [
            Dusk(1080),
            tabs = new Grid<EventMainData, EventTab>(Axes.Horizontal) { CellSize = new(224, 0), Gap = new(8) }
                .At(Place.TopLeft(16, 0, 456, 64)),
            new MinutesLeft(() => shown?.m_RemainTimer).At(Place.TopRight(16, 14, 224, 36)),
            cards = Grid<EventSubData, EventSubCardCell>(Place.Fill(16, 72, 16, 0), 2, new(0, 304), 12)]));
        tabs.Chosen = index =>
        {
            shown = tabs.Items[index];
            OnReveal();
        };
        cards.Chosen = OnClickSubCardButton;
    }

    public override void Sample() => Apply(Events.GetIngEventMainDatas()[0]);

    public void Apply(EventMainData? data)
    {
        if (data == null)
        {
            Logger.E(EventPartUI.NoSuchEvent);
            return;
        }
        shown = data;
        Open();
        cards.GoTo(0);
    }

    /// <summary>
    /// The hub has to open first: OnClickSubCardButton accepts only parts of the event in shown,
    /// and puts the hub on the way back.
    /// </summary>
    public void SubApply(EventMainData data, EventSubData sub)
    {
        Apply(data);
        OnClickSubCardButton(sub.m_RefData.m_Index);
    }

    protected internal override void OnReveal()
    {
        if (shown == null) return;
        var running = Events.GetIngEventMainDatas();
        tabs.Show(running);
        // Gives -1 when the shown event is no longer among the running ones.
        tabs.Selected = running.IndexOf(shown);
        titleText.Text = StringTBL.GetData(shown.m_RefData.m_NameId);
        cards.Show(Events.GetEventSubDatas(shown.m_RefData.m_Index));
    }

    /// <summary>Parts begin and end while one looks.</summary>
    public void Update()
    {
        // Whole minutes are compared: 125 seconds left give 2, and the next redraw comes at 119,
        // which gives 1. Without a shown event the pattern fails and nothing happens.
        if (shown?.m_RemainTimer.REMAIN_TIME / 60 is not { } now || now == minute) return;
        minute = now;
        OnReveal();
    }

    /// <summary>Opens a part by its number.</summary>
    public void OnClickSubCardButton(int index)
    {
        // Drops a number that is unknown or belongs to a part of another event.
        if (Events.GetEventSubData(index) is not { } part || part.m_RefData.m_GroupId != shown?.m_RefData.m_Index) return;
        // Registered before the switch opens anything, so that the way back leads here. The
        // default branch takes it off again, since no screen was opened that could return.
        GlobalUI.AddSubSceneBack(this);
        switch (part.m_RefData)
        {
            case { m_Type: EVENT_TYPE.DUNGEON }: GlobalUI.Get<EventDungeonUI>().Apply(part); break;
            case { m_Type: EVENT_TYPE.GACHA }: GlobalUI.Get<EventGachaUI>().Apply(part); break;
            case { m_Type: EVENT_TYPE.MISSION }: GlobalUI.Get<EventMissionUI>().Apply(part); break;
            case { m_Type: EVENT_TYPE.ATTENDANCE }: GlobalUI.Get<EventAttendanceAndLinkUI>().Apply(part); break;
            case { m_Type: EVENT_TYPE.STAGE }: GlobalUI.Get<EventStageUI>().Apply(part); break;
            // A simple link carries its target in the first value and the page to open there in
            // the second. Any other first value falls through to the default.
            case { m_Type: EVENT_TYPE.SIMPLE_LINK, m_TypeValue1: ToShop, m_TypeValue2: var shop }:
                GlobalUI.Get<ShopPopup>().Apply(shop);
                break;
            case { m_Type: EVENT_TYPE.SIMPLE_LINK, m_TypeValue1: ToSummon, m_TypeValue2: var banner }:
                var summons = GlobalUI.Get<SummonListUI>();
                summons.Apply();
                summons.MovePageIndex(banner);
                break;
            default: GlobalUI.DeleteSubSceneBack(this); break;
        }
    }
}

sealed class EventTab : Cell<EventMainData>
{
    readonly Image ground, icon;
    readonly Label name;
    readonly Node dot;

    public EventTab() => Node.Add(Pressable(Place.Fill(), () => Grid.Choose(Index),
        ground = Picture("", Place.Fill()), icon = Picture("", Place.MiddleLeft(12, 0, 48, 48), Fit.Contain),
        name = Strong("", Place.Fill(64, 8, 16, 8)), dot = Badge(Place.TopRight(0, 0, 28, 28))));

    public override void Show(EventMainData running)
    {
        ground.Sprite = Selected ? "panels/list_row_selected" : "panels/list_row";
        icon.Sprite = running.m_RefData.m_IconImageName;
        (name.Text, dot.On) = (Say(running.m_RefData.m_IconNameId), EventManager.I.CheckIssue(running));
    }
}

/// <summary>A part of an event: closed before it begins and after it has ended.</summary>
sealed class EventSubCardCell : Cell<EventSubData>
{
    readonly Image picture;
    readonly Label name, time;
    readonly Node locked, dot;

    public EventSubCardCell()
    {
        var view = Group(Place.Fill(), picture = Picture("", Place.Fill(), Fit.Cover), Shadow(176, .95f));
        // The mask is on the picture and its shadow only. The badge sticks out 4 beyond the card's
        // corner and would be cut off if the whole card were masked.
        view.Attach(new Mask("masks/card"));
        Node.Add(Pressable(Place.Fill(), Press, view, Picture("panels/picture_rim", Place.Fill()),
            name = Count(Place.Bottom(72, up: 48, side: 20), 26, Align.Bottom),
            time = Count(Place.Bottom(28, up: 18, side: 20), 18, Align.Middle),
            locked = Picture("marks/lock", Place.TopLeft(16, 16, 64, 64), Fit.Contain),
            dot = Badge(Place.TopRight(-4, -4, 36, 36))));
        (name.Wrap, name.Shrink) = (true, false);
    }

    public override void Show(EventSubData part)
    {
        picture.Sprite = $"event_card_{part.m_RefData.m_Index}";
        name.Text = StringTBL.GetData(part.m_RefData.m_NameId);
        picture.Grey = locked.On = !part.IsOpen;
        dot.On = part.IsOpen && EventManager.I.CheckIssue(part);
        // The order of the cases matters: a part that has yet to begin is not running either, and
        // would read as ended if it were not tested first. A running part shows its time left, or
        // nothing when that reaches TimeLeft.NoEnd.
        time.Text = part.m_bIngWaitEvent ? $"{Say(Texts.StillToGo)} {UIUtil.GetTimeMin(part.m_StartRemainTimer.REMAIN_TIME)}"
            : !part.m_bIngEvent ? StringTBL.GetData(Texts.EventEnded)
            : part.m_RemainTimer.REMAIN_TIME < TimeLeft.NoEnd ? UIUtil.GetTimeMin(part.m_RemainTimer.REMAIN_TIME) : "";
        time.Color = part.m_bIngWaitEvent ? Style.Good : Style.Gold;
    }

    void Press()
    {
        // Passes the part's own number in place of the cell's position, as the hub's handler
        // expects. A closed part does not react.
        if (Item.IsOpen) Grid.Choose(Item.m_RefData.m_Index);
    }
}
