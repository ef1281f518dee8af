namespace Nivra.Game;

/// <summary>A wheel that turns for the event's tickets. Every turn also counts towards rewards, and against the other players.</summary>
public sealed class EventGachaUI : baseUI
{
    const int Leaders = 3;

    readonly GachaLeader[] leaders = [.. Enumerable.Range(1, Leaders).Select(_ => new GachaLeader())];
    Grid<Milestone, EventGachaRewardCell> milestones = null!;
    Label titleText = null!, countText = null!;
    UI_PriceButton once = null!, ten = null!;
    UI_Button receiveBtn = null!;
    EventSubData? part;

    static EventManager Events => EventManager.I;
    EventSubRefData Row => part!.m_RefData;
    long Tickets => ItemInvenManager.I.GetItemCount(Row.m_TypeValue3);

    protected override void Layout(Node root)
    {
        var wheel = Picture("places/festival_wheel", Place.At(0, 112, 440, 440));
        wheel.Node.Attach(new Turning());
        root.Add(Page(out titleText, Leave, scene: "places/festival", parts: [
            Row(Place.Top(132), gap: 8, parts: [.. leaders.Select(leader => leader.Node)]),
            Shine(Place.At(0, 112, 560, 560), Style.Gold),
            wheel, Picture("panels/wheel_hand", Place.At(0, 326, 88, 104)),
            new UI_RoundButton("menu/ranking", Texts.Ranking, () => GlobalUI.Get<EventGachaInfoPopup>().Apply()).At(Place.TopRight(24, 152, UI_RoundButton.Width, UI_RoundButton.Height)),
            new UI_RoundButton("buttons/help", Texts.Rates, OnClickRateIcon).At(Place.TopLeft(24, 152, UI_RoundButton.Width, UI_RoundButton.Height)),
            Panel(Place.Bottom(272, up: 132, side: 16),
                countText = Text("", Place.TopLeft(24, 14, 400, 56), align: Align.Left),
                receiveBtn = Button(Texts.Claim, Verb.Claim, Place.TopRight(16, 10, 180, 60), Receive),
                milestones = new Grid<Milestone, EventGachaRewardCell>(Axes.Horizontal) { CellSize = new(132, 0), Before = 12, After = 12 }.At(Place.Fill(4, 76, 4, 8))),
            Picture("panels/bottom_bar", Place.Bottom(120)),
            once = new UI_PriceButton(Texts.DrawOnce, Look.Secondary, () => Draw(1)).At(Place.BottomLeft(24, 12, 324, 92)),
            ten = new UI_PriceButton(Texts.DrawTen, Look.Gold, () => Draw(10)).At(Place.BottomRight(24, 12, 324, 92))]));
        milestones.Chosen = _ => Receive();
    }

    public override void Sample() => Preview.OpenEvent(EVENT_TYPE.GACHA);

    public void Apply(EventSubData data)
    {
        part = data;
        Open();
        var last = Events.GetEventGachaData(Row.m_Index)?.m_ReceiveId ?? 0;
        milestones.GoTo(milestones.Items.Count(step => step.Reward.m_Index <= last), .5f);
        AskRanking();
    }

    void AskRanking() => NetManager.EventRankGacha(Row.m_Index, worked => { if (worked && isActiveUI) ShowLeaders(); });

    protected internal override void OnReveal()
    {
        if (part == null) return;
        var state = Events.GetEventGachaData(Row.m_Index) ?? new();
        var rewards = EventGachaRewardTBL.GetEventGachaRewardRefDataList(Row.m_TypeValue1);
        titleText.Text = StringTBL.GetData(Row.m_NameId);
        countText.Text = Say(Texts.Draws, state.m_TotalCount);
        milestones.Show([.. rewards.Select((reward, i) => new Milestone(reward, i == 0 ? 0 : rewards[i - 1].m_Level, state))]);
        var waits = rewards.Exists(reward => reward.m_Level <= state.m_TotalCount && reward.m_Index > state.m_ReceiveId);
        receiveBtn.SetButtonActive(waits);
        receiveBtn.SetButtonNotifyCation(waits);
        once.SetPrice(Icons.Item(Row.m_TypeValue3), $"{Tickets:N0}/1", Tickets < 1);
        ten.SetPrice(Icons.Item(Row.m_TypeValue3), $"{Tickets:N0}/10", Tickets < 10);
        once.SetButtonNotifyCation(Tickets >= 1);
        ten.SetButtonNotifyCation(Tickets >= 10);
        ShowLeaders();
    }

    void ShowLeaders()
    {
        for (var i = 0; i < Leaders; i++) leaders[i].Show(Events.m_GachaRankList.ElementAtOrDefault(i));
    }

    void Draw(int count)
    {
        if (Tickets < count) GlobalUI.ShowShortMessage(StringTBL.GetData(Texts.NotEnough));
        else NetManager.EventGacha(Row.m_Index, count, worked =>
        {
            if (!worked || !isActiveUI) return;
            OnReveal();
            AskRanking();
        });
    }

    void Receive()
    {
        if (receiveBtn.isActive) NetManager.EventGachaReward(Row.m_Index, Refresh);
    }

    void OnClickRateIcon() => GlobalUI.Get<ItemRatePopup>().Apply(Rewards.ChancesOf(Row.m_TypeValue2));
}

/// <summary>One of the three who turned the wheel most.</summary>
sealed class GachaLeader : Component
{
    readonly RankMark rank = new();
    readonly ContentsUserInfo userInfo = new();
    readonly Label name, count;

    public GachaLeader()
    {
        Node.Place = Place.At(0, 0, 224, 124);
        Node.Add(Picture("panels/dark_panel", Place.Fill()),
            userInfo.At(Place.MiddleLeft(10, 0, 88, 88)), rank.At(Place.TopLeft(0, 0, 44, 44)),
            name = Text("", Place.TopLeft(104, 26, 112, 36), Style.Small, Align.Left), count = Text("", Place.TopLeft(104, 62, 112, 32), align: Align.Left, color: Style.Gold));
    }

    public void Show(Rank? who)
    {
        Node.On = who != null;
        if (who == null) return;
        rank.Rank = who.rank;
        userInfo.SetUser(who.userInfo.userID, who.userInfo.profileCardID, who.userInfo.profileframeID, who.userInfo.userLevel);
        (name.Text, count.Text) = (who.userInfo.userName, $"{who.count:N0}");
    }
}

/// <param name="Before">The turns that the reward before it asks for.</param>
sealed record Milestone(EventGachaRewardRefData Reward, int Before, EventGachaData State);

/// <summary>A reward on the way, and how far the way to it has been gone.</summary>
sealed class EventGachaRewardCell : Cell<Milestone>
{
    readonly UI_ItemInfo item = new();
    readonly UI_ProgressBar way;
    readonly Label level;
    readonly Node taken, ready;

    public EventGachaRewardCell() => Node.Add(
        way = Bar("gold", Place.Bottom(22, up: 34, side: -2), text: false),
        item.At(Place.TopMiddle(0, 4, 112, 112)),
        level = Text("", Place.Bottom(30), Style.Small, color: Style.Gold),
        taken = Picture("marks/done", Place.TopMiddle(0, 24, 68, 68), Fit.Contain),
        ready = Badge(Place.TopRight(2, 0, 30, 30)));

    public override void Show(Milestone step)
    {
        var (reward, before, state) = step;
        item.SetUp(new(reward.m_RewardItemType[0], reward.m_RewardItemID[0], reward.m_RewardItemCount[0]));
        way.Bar.Value = Math.Clamp((state.m_TotalCount - before) / (float)(reward.m_Level - before), 0, 1);
        level.Text = $"{reward.m_Level}";
        taken.On = reward.m_Index <= state.m_ReceiveId;
        ready.On = !taken.On && reward.m_Level <= state.m_TotalCount;
        item.Node.Opacity = taken.On ? .5f : 1;
    }
}
