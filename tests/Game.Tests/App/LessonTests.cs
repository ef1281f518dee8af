/*
 * Plays the tutorial through as a player would, lesson by lesson, on a prepared account. The test
 * makes a Station of each group of steps, and Walk visits them in turn. Learn first has Begin
 * bring about the condition that starts the lesson, with Reach winning the stages before it, then
 * presses whatever the guide points at until the lesson is over. It throws if a step takes too
 * long, points beside the window or at nothing, or if the lesson doesn't lead to its goal.
 */
using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>A player does what the tutorial tells him, from the first story to the last mode.</summary>
[Collection("stage")]
public sealed class LessonTests
{
    /// <summary>Seconds without a new step after which the player is stuck.</summary>
    const double Patience = 60;

    /// <summary>
    /// The Type of those steps that ask for a press; Learn reports each that has a Lesson but was
    /// never pressed.
    /// </summary>
    const int Select = 2;

    /// <summary>Where each lesson leaves the player.</summary>
    static readonly Dictionary<int, UI_TYPE> goals = new()
    {
        [6] = UI_TYPE.StoryDialoguePopup, [8] = UI_TYPE.StoryDialoguePopup, [10] = UI_TYPE.BackgroundSettingUI, [11] = UI_TYPE.SummonListUI,
        [12] = UI_TYPE.LabUI, [13] = UI_TYPE.AttributeDungeonListUI, [14] = UI_TYPE.TrainingUI, [15] = UI_TYPE.ArenaUI, [16] = UI_TYPE.LevelSynchronizationUI,
        [17] = UI_TYPE.StrategyUI, [18] = UI_TYPE.ArenaUI_3vs3, [19] = UI_TYPE.BattleReadyUI, [20] = UI_TYPE.PieceExchangePopup,
        [21] = UI_TYPE.SummonSelectPopup,
        [22] = UI_TYPE.SubjugationUI,
    };

    /// <summary>Time passes as on the stage.</summary>
    sealed class StageClock : IClock
    {
        /// <summary>
        /// A fixed day, so the outcome doesn't depend on when the test is run.
        /// </summary>
        readonly DateTime start = new(2026, 3, 4, 12, 0, 0);
        public double Real => Time.Real;
        public DateTime Now => start.AddSeconds(Time.Real);
    }

    [Fact]
    public void EveryLessonPointsAtWhatItTellsOfAndEnds()
    {
        using var player = new Player();
        // The account starts at the first step of group 6 with stages 101 and 102 cleared, and
        // with heroines far stronger than a beginner's.
        player.Change(account =>
        {
            account.Get<Profile>().Tutorial = TutorialTBL.GetDataListByGroup(6)[0].ReferenceID;
            for (var stage = 101; stage <= 102; stage++) account.Get<Campaign>().Normal.Clear(stage, 0);
            account.Get<Bag>().Add(100021, 3); // which those have brought
            foreach (var heroine in account.Get<Cards>().Heroines.Values) (heroine.Star, heroine.Level, heroine.Pieces) = (12, 200, 1);
        });
        World.Clock = new StageClock();
        SceneManager.Init();
        SceneManager.ChangeScene("MainScene");
        // Takes the groups from the player's current step on. False sorts before true and OrderBy
        // is stable, so the lesson of the spare shards comes last and the others keep their order.
        Walk.Visit(TutorialTBL.All.Where(step => step.ReferenceID >= PlayerData.I.TutorialStep).Select(step => step.GroupNum).Distinct()
            .OrderBy(group => group == Lesson.SpareShards)
            .Select(group => new Station($"lesson {group}", tour => Learn(tour, TutorialTBL.GetDataListByGroup(group)), Rest: false)));
    }

    static IEnumerable<Wait> Learn(Tour tour, IReadOnlyList<TutorialRefData> group)
    {
        var (begin, name, last) = (group[0], $"Lesson {group[0].GroupNum}", group[^1]);
        // The tower's next lesson begins in the battle to which the one before has led.
        if (begin.ConditionType != TUTORIAL_CONDITION_TYPE.CLEAR_TOWER)
        {
            // The lesson before may have ended in a story, which would lie above the main scene.
            if (GlobalUI.IsShown(UI_TYPE.StoryDialoguePopup)) yield return tour.Tap(Texts.SkipStory);
            yield return tour.Scene("MainScene");
            yield return Stage.Persistent.Run(Begin(tour, begin.ConditionType, begin.ConditionValue));
        }

        // Looks twice a second rather than every frame. Since is set anew whenever the step
        // changes, so Patience applies to a single step and not to the whole lesson.
        var (pressed, at, since, glance) = (new HashSet<int>(), 0, Time.Real, Time.Real);
        yield return Wait.Until(() =>
        {
            if (Time.Real < glance) return false;
            glance = Time.Real + .5;
            var step = PlayerData.I.TutorialStep;
            if (step != at) (at, since) = (step, Time.Real);
            if (Time.Real - since > Patience) throw new TimeoutException($"{name} stops at step {step} in {Stage.Scene.Name}, below {string.Join(' ', Shown())}");

            var guide = Stage.Scene.GetBelow<TutorialUI>() is { isActiveUI: true } shown ? shown : null;
            // Over only when something was pressed, the guide is gone and the step belongs to
            // another group. After the last step there may be no data, and null differs from the
            // group as well.
            if (guide == null && pressed.Count > 0 && TutorialTBL.GetData(step)?.GroupNum != begin.GroupNum) return true;
            if (guide is { Talk.Active: true } && Pointer.Tap(guide.Talk)) return false;
            // Presses only if the guide itself is what lies under the target's centre. Otherwise
            // something covers it, and the branches below clear that away.
            if (guide is { Target: { } target } && Pointer.At(target.Center)?.Node.GetAbove<TutorialUI>() == guide)
            {
                var area = target.CanvasBounds;
                // One unit is allowed for rounding: on a stage 720 wide, the target must lie
                // between -361 and 361.
                if (area.X < -Stage.Width / 2 - 1 || area.Right > Stage.Width / 2 + 1) throw new InvalidOperationException($"Step {step} points beside the window");
                pressed.Add(step);
                // On the light's rim, beside the control itself.
                Pointer.Move(Lesson.Of(TutorialTBL.GetData(step)!)!.IsRound ? area.Center : area.Center with { Y = area.Top + 4 });
                // If the rim isn't covered by the guide, the press goes to the middle.
                if (Pointer.At(Pointer.Position)?.Node.GetAbove<TutorialUI>() != guide) Pointer.Move(area.Center);
                Pointer.Press();
                Pointer.Release();
            }
            // Rewards and questions lie above the lesson until the player has seen them.
            else if (Shown().LastOrDefault(type => type is not (UI_TYPE.TutorialUI or UI_TYPE.GameEndUI)) is > 0 and var popup) GlobalUI.Get(popup)!.OnExit();
            // A story has led to the map, and the lesson goes on at home.
            else if (guide == null && !NetManager.IsBusy && GlobalUI.Get<TopbarUI>().CurrentScene is MainStageUI map) map.Leave();
            return false;
        });
        // Leaves the goal's window time to open before it is looked for.
        yield return Wait.For(2);

        var missed = group.Where(step => step.Type == Select && Lesson.Of(step) != null && !pressed.Contains(step.ReferenceID)).Select(step => step.Num);
        if (missed.Any()) throw new InvalidOperationException($"{name} points at nothing in its steps {string.Join(' ', missed)}");
        // A group without an entry yields 0, and no goal is demanded of it.
        if (goals.GetValueOrDefault(begin.GroupNum) is > 0 and var goal && !GlobalUI.IsShown(goal)) throw new InvalidOperationException($"{name} doesn't lead to {goal}");
        if (Lesson.GuideOf(last) > 0 && !GlobalUI.IsShown(UI_TYPE.ContentsGuidePopup)) throw new InvalidOperationException($"{name} explains nothing");
    }

    static IEnumerable<Wait> Begin(Tour tour, TUTORIAL_CONDITION_TYPE condition, int stage)
    {
        // A lesson that follows a victory needs that stage to be fought for real, so Reach stops
        // one short. For stage 103 it wins up to 102, and the taps below set out for 103.
        var wins = condition == TUTORIAL_CONDITION_TYPE.CLEAR_STAGE;
        yield return Stage.Persistent.Run(Reach(wins ? stage - 1 : stage));
        if (condition == TUTORIAL_CONDITION_TYPE.ENTER_LOBBY)
        {
            SceneManager.ChangeScene("MainScene");
            yield break;
        }
        // Other lessons need only the preparation for a battle, so the next stage after the last
        // one won is opened and left at that.
        if (!wins) stage = StageManager.I.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL) + 1;
        StageManager.I.ApplyStage(STAGE_DIFFICULTY_TYPE.NORMAL, stage);
        GameOption.bAutoTeam = false; // these hands know the button, which nobody needs to be shown twice
        GlobalUI.Get<MainStageUI>().Apply(stage, ready: true);
        if (!wins) yield break;
        yield return Wait.For(2);
        // Windows that opened meanwhile would lie above the two buttons.
        GlobalUI.CloseAllPopup();
        yield return tour.Tap(Texts.AutoTeam);
        yield return tour.Tap(Texts.SetOut);
    }

    /// <summary>
    /// In the order of the back list; Learn closes the last one first.
    /// </summary>
    static IEnumerable<UI_TYPE> Shown() => GlobalUI.BackList.Where(popup => popup.isActiveUI).Select(popup => popup.eType);

    /// <summary>The stages before are won without being watched.</summary>
    static IEnumerable<Wait> Reach(int stage)
    {
        var normal = STAGE_DIFFICULTY_TYPE.NORMAL;
        // Follows the chain of stages until it ends or leads beyond the wanted one. With 102
        // reached and 104 wanted, it wins 103 and 104 and stops at the stage after.
        while (StageTBL.GetData(StageManager.I.GetReachStageIndex(normal))!.NextStageID is > 0 and var next && next <= stage)
        {
            StageManager.I.ApplyStage(normal, next);
            bool? worked = null;
            NetManager.SetStageReward(next, 0, false, well => worked = well);
            // Any answer ends the wait, a refusal too. The loop then asks anew which stage has
            // been reached.
            yield return Wait.Until(() => worked != null);
        }
    }
}
