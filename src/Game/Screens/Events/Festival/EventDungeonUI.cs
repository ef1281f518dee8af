/*
 * Runs an event's dungeon, where floors open one after another and visits are counted by the day.
 * Events holds the last cleared floor and today's plays, and from these the open floors, the price
 * and the buttons are worked out anew at each OnReveal; only the chosen floor and the waiting flag
 * are kept here. A battle goes on to BattleReadyUI, while a quick clear asks the server directly
 * and blocks further input until the answer. Both store the floor with SetDungeonReferenceData
 * first.
 */
namespace Nivra.Game;

/// <summary>The dungeon of an event: a ladder of floors, some visits a day for nothing and a few more for rubies.</summary>
public sealed partial class EventDungeonUI : EventPartUI
{
    public override Above Above => Above.Goods;

    /// <summary>The chosen floor's place on the ladder; it stays chosen for the next visit.</summary>
    int step = int.MaxValue;

    /// <summary>A clear is on its way to the server.</summary>
    bool bWait { get; set => quickClear.IsBusy = field = value; }

    /// <summary>
    /// Most includes the free visits: with 3 free and at most 5, the fourth and fifth cost rubies
    /// and a sixth isn't possible.
    /// </summary>
    static int Free => DefaultDataTBL.GetData(DefaultData.event_dungeon_play_num);
    static int Most => DefaultDataTBL.GetData(DefaultData.event_dungeon_play_num_max);

    /// <summary>
    /// A missing ladder becomes an empty one. Next is then -1 and Level can't be read, which is why
    /// OnReveal stops early.
    /// </summary>
    IReadOnlyList<EventDungeonRefData> Ladder => EventDungeonTBL.GetEventDungeonRefDataList(Data.m_TypeValue1) ?? [];
    EventDungeonRefData Level => Ladder[step];
    /// <summary>
    /// An m_Index from the table, not a place on the ladder like step; 0 while there is no clear
    /// data.
    /// </summary>
    int LastCleared => Events.GetEventDungeonClearData(Data.m_Index)?.m_LastIndex ?? 0;
    int Played => Events.GetEventDungeonClearData(Data.m_Index)?.m_TodayPlayCount ?? 0;

    /// <summary>The first floor that isn't cleared; the last one when all are.</summary>
    int Next => Math.Min(Ladder.Count(level => level.m_Index <= LastCleared), Ladder.Count - 1);

    /// <summary>Rubies for the next visit.</summary>
    int Price => Played < Free || Played >= Most ? 0
        : DefaultDataTBL.PriceOfMore(DefaultData.event_dungeon_add_play_ruby_1, Played - Free);

    protected override int Interval => 1;

    protected override void Tick()
    {
        // Redraws only when the shade no longer agrees with the event's state, not at each tick.
        if (unableObj.On != HasEnded) OnReveal();
    }

    protected override void Arrived()
    {
        // Drops a flag left from before, so that the buttons aren't blocked on arrival.
        bWait = false;
        UpdateContent();
    }

    public override void UpdateContent()
    {
        // Has to come before GoTo, because step may still be int.MaxValue until OnReveal brings it
        // down to a real floor.
        OnReveal();
        levels.GoTo(step, .5f);
    }

    protected internal override void OnReveal()
    {
        (titleText.Text, unableText.Text, unableObj.On) = (Title, $"{Title} {Say(Texts.EventEnded)}", HasEnded);
        GlobalUI.Get<TopbarUI>().SetGoodsGroup(eType);
        // The title and the shade are set by now and need no floor; everything below reads Level.
        if (Ladder.Count == 0) return;
        // On a ladder of 10 with 3 floors cleared this is 3, the fourth floor; with all 10 cleared
        // it is held at 9.
        var next = Next;
        // The starting value of int.MaxValue makes this the next floor the first time. A lower
        // floor chosen later is kept, and step can't point past what is open.
        step = Math.Min(step, next);
        levels.Show([.. Ladder.Select((level, i) =>
            new DungeonStep(level.m_Level, Open: i <= next, Done: level.m_Index <= LastCleared))]);
        levels.Selected = step;

        boss.Show(eGameMode.EventDungeon, Level.m_MonsterSetID);
        if (MonsterSetTBL.GetData(Level.m_MonsterSetID) is { } monsters)
            skills.Show(DeckManager.I.MakeMonsterDeck(eGameMode.EventDungeon, monsters)[0]);
        rewards.Show(DropItem_Info.Listed(Level.m_RewardItemType, Level.m_RewardItemID, Level.m_RewardItemCount));
        receivedObj.On = Level.m_Index <= LastCleared;
        rewards.Node.Opacity = receivedObj.On ? .5f : 1;
        BottomMenuSet(isCleared: receivedObj.On);
    }

    void BottomMenuSet(bool isCleared)
    {
        var hasPlays = Played < Most && !HasEnded;
        foreach (var button in (InstantBattleUI[])[quickClear.Battle, quickClear.Clear])
        {
            // Price is 0 while visits are free, but also once all are used up. The second case
            // shows the free count, held at 0 by Max, on a button that is greyed below.
            if (Price > 0) button.SetRubies(Price);
            else button.SetInstantBattle(Say(Texts.PlaysLeft, Math.Max(0, Free - Played), Free));
            // An ended event is named as the reason before the day's limit, since waiting for
            // tomorrow wouldn't help then.
            button.SetButtonActive(hasPlays, HasEnded ? Texts.EventOver : Texts.OverForToday);
        }
        quickClear.IsFree = hasPlays && Played < Free;
        quickClear.Show(step + 1, isCleared, hasPlays);
    }

    void OnClickStepSell(int at)
    {
        // During a clear the choice is frozen, so that the floor in view stays the one that was
        // sent.
        if (bWait || at == step) return;
        SoundManager.Play(Channel.Effect, "snd_ui_common_selectcard");
        // The floor at Next itself may be chosen, as it is the one to be fought; only those above
        // it are refused.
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
        // The way back is noted before BattleReadyUI takes over, so that it leads to this screen.
        GlobalUI.AddSubSceneBack(this);
        Events.SetDungeonReferenceData(Data, Level);
        GlobalUI.Get<BattleReadyUI>().ApplyFromEventDungeon(
            Level.m_MonsterSetID, "places/dungeon_dark", boss.BossName, isPaid: Price > 0);
    }

    void OnClickClear()
    {
        if (bWait || !TopbarUI.CheckRuby(Price)) return;
        // Set before the request goes out, so that a second press is turned away by the check
        // above and no second clear is sent.
        bWait = true;
        Events.SetDungeonReferenceData(Data, Level);
        NetManager.EventDungeonClear(Data.m_Index, Level.m_Index, OnPastStageClearResult);
    }

    void OnPastStageClearResult(bool worked)
    {
        // Reset before success is looked at, or a failed clear would leave the buttons blocked.
        bWait = false;
        if (!worked) return;
        // A quick clear has no battle before it, so the mode is set here, ahead of the result
        // screen.
        SceneManager.m_GameMode = eGameMode.EventDungeon;
        GlobalUI.Get<GameEndUI>().GameEnd(true);
        Refresh(worked);
    }

    void OnClickRandomBoxItemButton() => GlobalUI.Get<ItemRatePopup>().Apply(Rewards.ChancesOf(Level.m_ClearRewardBoxGroup));

    /// <summary>
    /// True just as long as a clear is unanswered; either kind of answer ends it.
    /// </summary>
    protected override bool Stays() => bWait;
}

/// <summary>
/// Cleared floors are Open and Done; the next one to clear is Open only.
/// </summary>
sealed record DungeonStep(int Level, bool Open, bool Done);

/// <summary>A floor of the ladder.</summary>
sealed class EventDungeonStepCell : Cell<DungeonStep>
{
    readonly Image ground;
    readonly Label title;
    readonly Node done;

    /// <summary>
    /// Closed floors can be pressed too, so that OnClickStepSell can tell the player what is needed
    /// first.
    /// </summary>
    public EventDungeonStepCell() => Node.Add(Pressable(Place.Fill(), () => Grid.Choose(Index),
        ground = Picture("", Place.Fill()),
        title = Text("", Place.Fill(8, 8, 8, 8)),
        done = Picture("marks/done", Place.TopRight(-4, -4, 36, 36), Fit.Contain)));

    public override void Show(DungeonStep step)
    {
        // The selection goes before the other looks; an open floor is told from a closed one by
        // the title's colour as well.
        ground.Sprite = Selected ? "panels/list_row_selected" : step.Open ? "panels/list_row" : "panels/list_row_disabled";
        title.Text = Say(Texts.Floor, step.Level);
        title.Color = step.Open ? Style.Ink : Style.Faint;
        done.On = step.Done;
    }
}
