namespace Nivra.Game;

/// <summary>An event's own little road: the first battle of a day is free, each further one asks for an advert.</summary>
public sealed class EventStageUI : baseUI
{
    readonly StageSelectBtn[] points = new StageSelectBtn[10];
    readonly RoadLine line = new();
    readonly ThemaStars stars = new();
    Image ground = null!;
    Label title = null!;
    InstantBattleUI instantBattleUI = null!;
    EventSubData? part;
    List<EventStageRefData> stages = [];

    /// <summary>A story that was watched after a battle and has still to be paid for.</summary>
    public static int WatchedStory { get; set; }

    static EventManager Events => EventManager.I;
    int Theme => part!.m_RefData.m_TypeValue1;

    /// <summary>The first stage that was never won; the last one when all were.</summary>
    EventStageRefData Next => stages.Find(stage => Events.GetEventStageData(stage.ReferenceID) == null) ?? stages[^1];

    bool NeedsAdvert => Events.GetEventStageThemeData(Theme) is { } theme && theme.m_PlayCount > theme.m_AdCount;

    protected override void Layout(Node root)
    {
        const float Foot = 272;
        var pins = Group(Place.Fill());
        for (var i = points.Length - 1; i >= 0; i--)
        {
            var place = i;
            pins.Add((points[i] = new(() => SelectSubStage(place))).At(Place.At(0, 0, 0, 0)));
        }
        root.Add(
            // What the foot of the screen covers of the picture, it gains in sky above the road.
            Group(Place.At(0, 210, 768, 1366), ground = Picture("", Place.Fill(), Fit.Cover)),
            new Box { Color = Style.Night.Fade(.75f), Lower = Style.Night.Fade(0) }.At(Place.Top(220)),
            line.At(Place.At(0, 0, 0, 0)), pins,
            IconButton("buttons/back", Place.TopLeft(16, 16, 64, 64), Leave),
            title = new Label("", 40) { OutlineWidth = 4, Outline = Style.Dark, Shrink = true }.At(Place.Top(52, down: 28, side: 104)),
            Group(Place.Bottom(Foot), Picture("panels/bottom_bar", Place.Fill()),
                stars.At(Place.Top(128, down: 12, side: 12)),
                instantBattleUI = new InstantBattleUI(() => StageStart(Next)).At(Place.BottomMiddle(0, 16, 400, 100))));
        ground.Node.Attach(new Blocker());
    }

    public override void Sample()
    {
        GlobalUI.Get<EventMainUI>().Sample();
        for (var stage = 1; stage <= 4; stage++) Events.AddEventStageData(700100 + stage, 1 + stage % 3);
        Apply(Events.GetEventSubData(9150)!);
    }

    public void Apply(EventSubData data)
    {
        part = data;
        stages = EventStageTBL.GetStageList(Theme);
        if (stages.Count == 0) return;
        Open();
        PayStory();
    }

    protected internal override void OnReveal()
    {
        if (part == null) return;
        stars.FxStop();
        title.Text = StringTBL.GetData(EventStageThemeTBL.GetData(Theme)?.m_NameId ?? 0);
        ground.Sprite = $"tex_ui_event_stage_bg_{Theme}";
        var road = Road.Of(1);
        for (var i = 0; i < points.Length; i++)
        {
            points[i].Node.On = i < stages.Count;
            if (i >= stages.Count) continue;
            var (stage, at) = (stages[i], road.Stages[i]);
            (points[i].Node.Position, points[i].Node.Scale) = (at, new(Road.Depth(at.Y)));
            points[i].Apply(stage, StateOf(stage), Events.GetStageStar(stage.ReferenceID), Events.GetFxStarInfo(stage.ReferenceID));
        }
        line.Show([.. road.Stages.Take(stages.Count)], stages.Count(stage => StateOf(stage) == StageState.Cleared), Style.Gold);

        stars.Show(new(stages.Count, EventStageThemeTBL.GetData(Theme)?.DropItemInfos ?? [new(), new(), new()], stages.Sum(stage => Events.GetStageStar(stage.ReferenceID)),
            reward => Events.GetEventStageThemeData(Theme)?.m_IsRewards[reward] == true,
            (_, done) => NetManager.EventStageThemeReward(part.m_RefData.m_Index, Theme, done), stage => Events.RemoveGetFxStarInfo(stage)));
        var won = stages.Select((stage, i) => (Star: Events.GetFxStarInfo(stage.ReferenceID)!, points[i].Node)).Where(one => one.Star != null).ToArray();
        if (won.Length > 0) stars.Fly(won);
        instantBattleUI.SetInstantBattle(Say(Texts.EventStageName, Next.SubIndex));
        instantBattleUI.Advert = NeedsAdvert;
    }

    StageState StateOf(EventStageRefData stage) => Events.GetEventStageData(stage.ReferenceID) != null ? StageState.Cleared
        : stage == Next ? StageState.Next : StageState.Locked;

    void SelectSubStage(int place)
    {
        var stage = stages[place];
        var state = StateOf(stage);
        GlobalUI.Get<StageInfoPopup>().Apply(stage, state == StageState.Cleared, state != StageState.Locked, () => StageStart(stage), NeedsAdvert);
    }

    void StageStart(EventStageRefData stage)
    {
        if (NeedsAdvert)
            World.Platform.ShowRewardedAd(() => NetManager.ViewAdsReward(ADS_REWARD_TYPE.E_ADD_EVENT_STAGE_CNT, 0, part!.m_RefData.m_Index, worked =>
            {
                if (worked) OnBattleEnter(stage);
            }));
        else OnBattleEnter(stage);
    }

    void OnBattleEnter(EventStageRefData stage)
    {
        GlobalUI.AddSubSceneBack(this);
        Events.SetStageReferenceData(part!.m_RefData, stage);
        GlobalUI.Get<BattleReadyUI>().ApplyFromEventStage(stage);
    }

    static void PayStory()
    {
        const int OfEvent = 4;
        var story = StoryEventTBL.GetData(WatchedStory);
        WatchedStory = 0;
        if (story != null && story.reward_type != REWARD_ITEM_TYPE.NONE && !PlayerData.I.RewardStoryList.Contains(story.ReferenceID))
            NetManager.StoryReward(story.ReferenceID, OfEvent);
    }

    public override bool OnExit()
    {
        stars.FxStop();
        return base.OnExit();
    }
}
