using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>A player does what the tutorial tells him, from the first story to the last mode.</summary>
[Collection("stage")]
public sealed class LessonTests
{
    /// <summary>Seconds without a new step after which the player is stuck.</summary>
    const double Patience = 60;

    const int Select = 2;

    /// <summary>Time passes as on the stage.</summary>
    sealed class StageClock : IClock
    {
        readonly DateTime start = new(2026, 3, 4, 12, 0, 0);
        public double Game => Time.Now;
        public double Real => Time.Real;
        public DateTime Now => start.AddSeconds(Time.Real);
    }

    [Fact]
    public void EveryLessonPointsAtWhatItTellsOfAndEnds()
    {
        using var player = new Player();
        player.Change(account =>
        {
            account.Get<Profile>().Tutorial = TutorialTBL.GetDataListByGroup(6)[0].ReferenceID;
            for (var stage = 101; stage <= 102; stage++) account.Get<Campaign>().Normal.Clear(stage, 0);
            foreach (var heroine in account.Get<Cards>().Heroines.Values) (heroine.Star, heroine.Level) = (12, 200);
        });
        World.Clock = new StageClock();
        Assets.Open(Assets.Folder());
        SceneManager.Init();
        SceneManager.ChangeScene("MainScene");
        WalkTests.Visit(TutorialTBL.All.Where(step => step.ReferenceID >= PlayerData.I.TutorialStep).Select(step => step.GroupNum).Distinct()
            .Select(group => new Station($"lesson {group}", tour => Learn(tour, TutorialTBL.GetDataListByGroup(group)), Rest: false)));
    }

    static IEnumerable<Wait> Learn(Tour tour, List<TutorialRefData> group)
    {
        var begin = group[0];
        if (begin.ConditionType != TUTORIAL_CONDITION_TYPE.CLEAR_TOWER)
            yield return tour.Until(() =>
            {
                if (GlobalUI.IsShown(UI_TYPE.StoryDialoguePopup)) GlobalUI.CloseUI(UI_TYPE.StoryDialoguePopup);
                return Stage.Scene.Name == "MainScene" && !SceneManager.IsLoading;
            }, $"Nothing leads home before lesson {begin.GroupNum}");
        if (begin.ConditionType == TUTORIAL_CONDITION_TYPE.ENTER_LOBBY)
        {
            yield return Stage.Persistent.Run(Reach(begin.ConditionValue));
            SceneManager.ChangeScene("MainScene");
        }
        else if (begin.ConditionType != TUTORIAL_CONDITION_TYPE.CLEAR_TOWER)
        {
            var stage = begin.ConditionType == TUTORIAL_CONDITION_TYPE.CLEAR_STAGE ? begin.ConditionValue : StageManager.I.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL) + 1;
            yield return Stage.Persistent.Run(Reach(stage - 1));
            StageManager.I.ApplyStage(STAGE_DIFFICULTY_TYPE.NORMAL, stage);
            GlobalUI.Get<MainStageUI>().Apply(stage, ready: true);
            if (begin.ConditionType == TUTORIAL_CONDITION_TYPE.CLEAR_STAGE)
            {
                yield return Wait.For(2);
                GlobalUI.CloseAllPopup();
                yield return tour.Tap(Texts.AutoTeam);
                yield return tour.Tap(Texts.SetOut);
            }
        }

        var (pressed, at, since, last) = (new HashSet<int>(), 0, Time.Real, Time.Real);
        yield return Wait.Until(() =>
        {
            var step = PlayerData.I.TutorialStep;
            if (step != at) (at, since) = (step, Time.Real);
            if (Time.Real - since > Patience) throw new TimeoutException($"Lesson {begin.GroupNum} stops at step {step} in {Stage.Scene.Name}, below {string.Join(' ', Shown())}");
            if (Time.Real - last < .5) return false;
            last = Time.Real;
            var guide = Stage.Scene.GetBelow<TutorialUI>() is { isActiveUI: true } shown ? shown : null;
            if (guide == null && step > group[^1].ReferenceID) return true;
            if (guide is { Talk.Active: true }) Pointer.Tap(guide.Talk);
            else if (guide is { Target: { } target } && Pointer.At(target.Center)?.Node.GetAbove<TutorialUI>() == guide)
            {
                pressed.Add(step);
                if (begin.GroupNum is 21 or 20 or 16) Console.WriteLine($"DBG {step} {target.CanvasBounds.X} {target.CanvasBounds.Width}");
                Pointer.Tap(target);
            }
            else if (Shown().LastOrDefault(type => type is not (UI_TYPE.TutorialUI or UI_TYPE.GameEndUI)) is > 0 and var popup) { Console.WriteLine($"DBG {step} {popup} {string.Join('|', Labels(GlobalUI.Get(popup)!))}"); GlobalUI.Get(popup)!.OnExit();}
            return false;
        });
        yield return Wait.For(2);
        Console.WriteLine($"DBG end {begin.GroupNum} {Stage.Scene.Name} " + string.Join(' ', Enum.GetValues<UI_TYPE>().Where(GlobalUI.IsShown)));
        var missed = group.Where(step => step.Type == Select && Lesson.Of(step) != null && !pressed.Contains(step.ReferenceID)).Select(step => step.Num);
        if (missed.Any()) throw new InvalidOperationException($"Lesson {begin.GroupNum} pointed at nothing in its steps {string.Join(' ', missed)}");
    }

    static IEnumerable<string> Labels(Node node) => !node.Active ? [] : node.Components.OfType<Label>().Select(label => label.Text).Concat(node.Children.SelectMany(Labels));
    static IEnumerable<UI_TYPE> Shown() => GlobalUI.BackList.Where(popup => popup.isActiveUI).Select(popup => popup.eType);

    /// <summary>The stages before are won without being watched.</summary>
    static IEnumerable<Wait> Reach(int stage)
    {
        var normal = STAGE_DIFFICULTY_TYPE.NORMAL;
        while (StageTBL.GetData(StageManager.I.GetReachStageIndex(normal))!.NextStageID is > 0 and var next && next <= stage)
        {
            StageManager.I.ApplyStage(normal, next);
            StageManager.I.IsPerfectClear(normal, 0);
            bool? worked = null;
            NetManager.SetStageReward(next, 0, false, well => worked = well);
            yield return Wait.Until(() => worked != null);
        }
    }
}
