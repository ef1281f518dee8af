namespace Nivra.Game;

/// <summary>The dungeon of an event: a ladder of levels, some visits a day for nothing and a few more for rubies.</summary>
public sealed class EventDungeonUI : baseUI
{
    readonly BossView boss = new();
    readonly RewardRow rewards = new(3);
    Grid<DungeonStep, EventDungeonStepCell> levels = null!;
    InstantBattleUI battle = null!, clear = null!;
    UI_Button before = null!;
    Label titleText = null!;
    Node done = null!, over = null!;
    EventSubData? part;
    int step;

    /// <summary>A clear is on its way to the server.</summary>
    bool bWait;

    static EventManager Events => EventManager.I;
    static int Free => DefaultDataTBL.GetData(DefaultData.event_dungeon_play_num);
    static int Most => DefaultDataTBL.GetData(DefaultData.event_dungeon_play_num_max);

    EventDungeonClearData Progress => Events.GetEventDungeonClearData(part!.m_RefData.m_Index) ?? new();
    EventDungeonRefData Level => Ladder[step];
    IReadOnlyList<EventDungeonRefData> Ladder => EventDungeonTBL.GetEventDungeonRefDataList(part!.m_RefData.m_TypeValue1) ?? [];

    /// <summary>Rubies for the next visit.</summary>
    int Price => Progress.m_TodayPlayCount is var played && played < Free ? 0
        : DefaultDataTBL.GetData(DefaultData.event_dungeon_add_play_ruby_1 + Math.Min(played, Most - 1) - Free);

    protected override void Layout(Node root)
    {
        root.Add(Page(out titleText, Leave, scene: "places/dungeon_dark", parts: [
            Dusk(480),
            boss.At(Place.Bottom(400, up: 416, side: 60)),
            levels = new Grid<DungeonStep, EventDungeonStepCell>(Axes.Horizontal) { CellSize = new(120, 0), Gap = new(12), Before = 16, After = 16 }.At(Place.Bottom(80, up: 312)),
            rewards.At(Place.Bottom(112, up: 168)),
            done = Picture("marks/done", Place.BottomRight(72, 188, 72, 72), Fit.Contain),
            IconButton("items/chest_gold", Place.BottomLeft(48, 180, 88, 88), OnClickRandomBoxItemButton),
            clear = new InstantBattleUI(OnClickClear, Texts.ClearNow, "items/ticket_skip").At(Place.BottomLeft(16, 32, 336, 104)),
            before = Button(Texts.ClearTheLevelBefore, Look.Secondary, Place.BottomLeft(16, 32, 336, 104), () => OnClickStepSell(step - 1)),
            battle = new InstantBattleUI(OnClickBattle).At(Place.BottomRight(16, 32, 336, 104)),
            over = Group(Place.Fill(bottom: 424), new Box { Color = Style.Shade.Fade(.6f) }.At(Place.Fill()), Text(Texts.EventEnded, Place.Fill(), Style.Large))]));
        levels.Chosen = OnClickStepSell;
    }

    public override void Sample() => Preview.OpenEvent(EVENT_TYPE.DUNGEON);

    public void Apply(EventSubData data)
    {
        var isSame = part == data;
        (part, bWait) = (data, false);
        titleText.Text = StringTBL.GetData(data.m_RefData.m_NameId);
        if (!isSame || step >= Ladder.Count) step = Next;
        Open();
        levels.GoTo(step, .5f);
    }

    /// <summary>The first level that isn't cleared; the last one when all are.</summary>
    int Next => Ladder.ToList().FindIndex(level => level.m_Index > Progress.m_LastIndex) is >= 0 and var next ? next : Ladder.Count - 1;

    protected internal override void OnReveal()
    {
        if (part == null || Ladder.Count == 0) return;
        var isCleared = Level.m_Index <= Progress.m_LastIndex;
        var next = Next;
        levels.Show([.. Ladder.Select((level, i) => new DungeonStep(level.m_Level, Open: i <= next, Done: i < next))]);
        levels.Selected = step;
        boss.Show(eGameMode.EventDungeon, Level.m_MonsterSetID);
        rewards.Show(Level.m_RewardItemType.Select((type, i) => new DropItem_Info(type, Level.m_RewardItemID[i], Level.m_RewardItemCount[i])));
        rewards.Node.Opacity = isCleared ? .5f : 1;
        over.On = !part.m_bIngEvent;
        (done.On, clear.Node.On, before.Node.On) = (isCleared, isCleared, !isCleared && step > 0);
        foreach (var button in (InstantBattleUI[])[battle, clear])
        {
            var played = Progress.m_TodayPlayCount;
            button.SetInstantBattle(played < Free || played >= Most ? Say(Texts.PlaysLeft, Math.Max(0, Free - played), Free) : $"{StringTBL.GetData(Texts.Ruby)} {Price:N0}");
            button.SetButtonActive(played < Most && !over.On);
            if (button == clear) button.Node.On = isCleared;
        }
    }

    void OnClickStepSell(int at)
    {
        if (bWait || at == step || at < 0) return;
        Sounds.Play("snd_ui_common_selectcard");
        if (at > Next)
        {
            GlobalUI.ShowShortMessage(Say(Texts.ClearTheOneBefore));
            return;
        }
        step = at;
        OnReveal();
    }

    void OnClickBattle()
    {
        if (bWait || !TopbarUI.CheckRuby(Price)) return;
        GlobalUI.AddSubSceneBack(this);
        Events.SetDungeonReferenceData(part!.m_RefData, Level);
        GlobalUI.Get<BattleReadyUI>().ApplyFromEventDungeon(Level.m_MonsterSetID, "places/dungeon_dark", boss.BossName);
    }

    void OnClickClear()
    {
        if (bWait || !TopbarUI.CheckRuby(Price)) return;
        bWait = true;
        Events.SetDungeonReferenceData(part!.m_RefData, Level);
        NetManager.EventDungeonClear(part.m_RefData.m_Index, Level.m_Index, worked =>
        {
            bWait = false;
            if (!worked) return;
            SceneManager.m_GameMode = eGameMode.EventDungeon;
            GlobalUI.Get<GameEndUI>().GameEnd(true);
            if (isActiveUI) OnReveal();
        });
    }

    void OnClickRandomBoxItemButton() => GlobalUI.Get<ItemRatePopup>().Apply(Rewards.ChancesOf(Level.m_ClearRewardBoxGroup));

    protected override bool Stays() => bWait;
}

sealed record DungeonStep(int Level, bool Open, bool Done);

/// <summary>A level of the ladder.</summary>
sealed class EventDungeonStepCell : Cell<DungeonStep>
{
    readonly Image ground;
    readonly Label title;
    readonly Node done;

    public EventDungeonStepCell() => Node.Add(Pressable(Place.Fill(), () => Grid.Choose(Index),
        ground = Picture("", Place.Fill()), title = Text("", Place.Fill(8, 8, 8, 8)), done = Picture("marks/done", Place.TopRight(-4, -4, 36, 36), Fit.Contain)));

    public override void Show(DungeonStep step)
    {
        ground.Sprite = Selected ? "panels/list_row_selected" : step.Open ? "panels/list_row" : "panels/list_row_disabled";
        title.Text = Say(Texts.Floor, step.Level);
        title.Color = step.Open ? Style.Ink : Style.Faint;
        done.On = step.Done;
    }
}
