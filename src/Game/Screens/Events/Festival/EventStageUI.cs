/*
 * Shows an event's stages as a road on a map, with the stars won there and the rewards for them,
 * and leads into battle. A stage counts as won once EventManager holds data for it; Next and
 * StateOf derive from this what is cleared, open or locked. The instant battle button and the
 * stage popup both go through StageStart, which may ask for an advert first, and then through
 * OnBattleEnter, which sets the stage and opens the preparation screen.
 */
namespace Nivra.Game;

/// <summary>An event's own little road: the first battle of a day is free, each further one asks for an advert.</summary>
public sealed class EventStageUI : EventPartUI
{
    public override Above Above => Above.Nothing;

    readonly ThemaStars stars = new();
    readonly UI_GoodsInfo ruby = new(OnClickShop);
    StageMap map = null!;
    Label title = null!;
    InstantBattleUI instantBattleUI = null!;

    /// <summary>A story that was watched after a battle and has still to be paid for.</summary>
    public static int WatchedStory { get; set; }

    int Theme => Data.m_TypeValue1;
    IReadOnlyList<EventStageRefData> Stages => EventStageTBL.GetStageList(Theme);

    /// <summary>The first stage that was never won; the last one when all were.</summary>
    EventStageRefData Next => Stages.Find(stage => Events.GetEventStageData(stage.ReferenceID) == null) ?? Stages[^1];

    /// <summary>
    /// Compares battles played with adverts watched. 0 and 0 is free; after one battle 1 &gt; 0
    /// asks for an advert, and once that is counted 1 &gt; 1 is false again. No data yet also means
    /// free.
    /// </summary>
    bool NeedsAdvert => Events.GetEventStageThemeData(Theme) is { } theme && theme.m_PlayCount > theme.m_AdCount;

    protected override void Layout(Node root)
    {
        root.Add(
            map = new StageMap(SelectSubStage),
            new Ways(Leave, home: false),
            title = new Label("", 32) { OutlineWidth = 4, Outline = Style.Dark, Wrap = true, Leading = .85f }
                .At(Place.Top(80, down: 12, side: 184)),
            ruby.At(Place.TopRight(16, 24, 160, 48)),
            Group(Place.Bottom(StageMap.Foot), Picture("panels/bottom_bar", Place.Fill()),
                stars.At(Place.Top(128, down: 12, side: 12)),
                instantBattleUI = new InstantBattleUI(() => StageStart(Next)).At(InstantBattleUI.Alone)));
    }

    public override void Sample() => Preview.OpenEvent(EVENT_TYPE.STAGE);

    protected override void Arrived()
    {
        map.Arrive();
        PayStory();
    }

    /// <summary>Nothing on the map counts the minutes, and stars in their flight would be lost.</summary>
    protected override void Tick() { }

    protected internal override void OnReveal()
    {
        var stages = Stages;
        // Next falls back on the last stage, which an empty list does not have, so nothing below
        // may run without stages.
        if (stages.Count == 0) return;
        ruby.Setup(REWARD_ITEM_TYPE.RUBY, 0);
        // Ends any flight still under way before the map and the stars are drawn anew.
        stars.FxStop();
        title.Text = StringTBL.GetData(EventStageThemeTBL.GetData(Theme)?.m_NameId ?? 0);
        map.Show($"tex_ui_event_stage_bg_{Theme}", RoadTBL.GetData(Theme)!, MapAir.Festival, stages.Count,
            stages.Count(stage => StateOf(stage) == StageState.Cleared));
        foreach (var (i, stage) in stages.Index())
            map[i].Apply(stage, StateOf(stage), Events.GetStageStar(stage.ReferenceID), Events.GetFxStarInfo(stage.ReferenceID));

        // The star bar gets its data as functions: whether a reward was taken, how to claim it,
        // and how to forget a stage's new stars. A theme without a row gets three empty rewards.
        stars.Show(new(stages.Count, EventStageThemeTBL.GetData(Theme)?.DropItemInfos ?? [new(), new(), new()],
            stages.Sum(stage => Events.GetStageStar(stage.ReferenceID)),
            reward => Events.GetEventStageThemeData(Theme)?.m_IsRewards[reward] == true,
            (_, done) => NetManager.EventStageThemeReward(Data.m_Index, Theme, done),
            stage => Events.RemoveGetFxStarInfo(stage)));
        // The position is taken before the filter, because map[i] counts all stages and not just
        // those with new stars.
        var won = stages.Select((stage, i) => (Star: Events.GetFxStarInfo(stage.ReferenceID)!, map[i].Node))
            .Where(one => one.Star != null).ToArray();
        if (won.Length > 0) stars.Fly(won);
        instantBattleUI.SetInstantBattle(Say(Texts.EventStageName, Next.SubIndex));
        instantBattleUI.Advert = NeedsAdvert;
    }

    /// <summary>
    /// Cleared is tested first: when all stages are won, Next is the last one and would otherwise
    /// show as still to be won. With one of three won the states are Cleared, Next, Locked.
    /// </summary>
    StageState StateOf(EventStageRefData stage) => Events.GetEventStageData(stage.ReferenceID) != null ? StageState.Cleared
        : stage == Next ? StageState.Next : StageState.Locked;

    void SelectSubStage(int place)
    {
        var stage = Stages[place];
        var state = StateOf(stage);
        // A locked stage opens the popup too, with the reason why it cannot be played; 0 stands
        // for no reason.
        GlobalUI.Get<StageInfoPopup>().Apply(stage, state == StageState.Cleared,
            whyNot: state == StageState.Locked ? Texts.WinTheStageBefore : 0,
            () => StageStart(stage), NeedsAdvert);
    }

    void StageStart(EventStageRefData stage)
    {
        // With an advert due, the battle begins only from the callback that Earn is given.
        if (NeedsAdvert) ExtraPlay.Earn(ADS_REWARD_TYPE.E_ADD_EVENT_STAGE_CNT, () => OnBattleEnter(stage), value2: Data.m_Index);
        else OnBattleEnter(stage);
    }

    /// <summary>
    /// Works only while reference numbers rise along the road. If the fifth stage was chosen and
    /// Next is now the first, the first is played; a stage already won has a lower number and stays
    /// as chosen.
    /// </summary>
    void OnBattleEnter(EventStageRefData stage)
    {
        // The road may have begun anew since he chose it.
        if (stage.ReferenceID > Next.ReferenceID) stage = Next;
        GlobalUI.AddSubSceneBack(this);
        Events.SetStageReferenceData(Data, stage);
        GlobalUI.Get<BattleReadyUI>().ApplyFromEventStage(stage);
    }

    static void OnClickShop() => GlobalUI.Get<TopbarUI>().OnShopRuby();

    static void PayStory()
    {
        const int OfEvent = 4;
        var story = StoryEventTBL.GetData(WatchedStory);
        // Cleared whatever comes of it, so a later arrival does not ask for the same story again.
        // Stories without a reward, or already on the player's list, send no request.
        WatchedStory = 0;
        if (story != null && story.reward_type != REWARD_ITEM_TYPE.NONE
            && !PlayerData.I.RewardStoryList.Contains(story.ReferenceID))
            NetManager.StoryReward(story.ReferenceID, OfEvent);
    }

    protected override void OnClosed() => stars.FxStop();
}
