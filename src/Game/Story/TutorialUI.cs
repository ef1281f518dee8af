namespace Nivra.Game;

/// <summary>
/// Shows a new player around: Serin says a line, or everything but one control grows dark. A touch on that control presses it.
/// Which step comes next the player's state knows; the screens offer it whenever something has happened that may begin it.
/// </summary>
public sealed partial class TutorialUI : baseUI, ILateUpdate
{
    /// <summary>
    /// Seconds until a control that hasn't come counts as missing, or one that needn't come at all, and a reward as refused.
    /// </summary>
    const double Missing = 2, Absent = .3, Patience = 4;

    const int LastGroup = 22;

    IReadOnlyList<TutorialRefData> group = [];
    int at;
    Lesson? lesson;
    Node? target;
    double since;
    bool seenPopup, waitsForPopup, isHeld, isRewarded;

    TutorialRefData Step => group[at];

    static int Reached => StageManager.I.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL);
    static int Floor => TowerManager.I.GetLastStageID(TOWER_TYPE.BASIC_TOWER);

    /// <summary>Begins or resumes the tutorial if its next step waits for this. True when it does.</summary>
    public static bool Offer(TUTORIAL_CONDITION_TYPE happened)
    {
        if (happened == TUTORIAL_CONDITION_TYPE.RECEIVE_GUIDE_REWARD) GlobalUI.Get<TutorialUI>().isRewarded = true;
        while (TutorialTBL.GetData(PlayerData.I.TutorialStep) is { } next)
        {
            if (IsBygone(next, happened))
            {
                NetManager.TutorialSave(PlayerData.I.TutorialStep = After(next.GroupNum));
                continue;
            }
            // Who goes on and on finds his friend at home later, but the first place ends only now.
            if (next.GroupNum == Lesson.Calling && FirstOf(Lesson.PlaceEnd) is var end
                && !IsBygone(end, happened) && Begins(end, happened))
            {
                PlayerData.I.TutorialStep = end.ReferenceID;
                continue;
            }
            if (!Begins(next, happened)) break;
            GlobalUI.Get<TutorialUI>().Apply(next);
            return true;
        }
        return false;
    }

    static bool Begins(TutorialRefData step, TUTORIAL_CONDITION_TYPE happened)
    {
        if (step.ConditionType != TUTORIAL_CONDITION_TYPE.RECEIVE_GUIDE_REWARD)
            return step.ConditionType == happened && Holds(step)
                && (happened != TUTORIAL_CONDITION_TYPE.CLEAR_STAGE || Lesson.IsOnResult(step));
        // It tells of the lobby, while the reward may have been taken in the guide's list.
        return GlobalUI.Get<TutorialUI>().isRewarded && GlobalUI.Get<TopbarUI>().CurrentScene == null;
    }

    static bool Holds(TutorialRefData step) => step.ConditionType switch
    {
        TUTORIAL_CONDITION_TYPE.ENTER_LOBBY when step.GroupNum == Lesson.SpareShards =>
            IssueManager.IssueCheck(eIssueMarkMenuType.ExchangePiece),
        TUTORIAL_CONDITION_TYPE.ENTER_LOBBY or TUTORIAL_CONDITION_TYPE.CLEAR_STAGE => Reached >= step.ConditionValue,
        TUTORIAL_CONDITION_TYPE.ENTER_MAINSTAGE => Reached == step.ConditionValue,
        TUTORIAL_CONDITION_TYPE.CLEAR_TOWER => Floor >= step.ConditionValue,
        _ => true,
    };

    /// <summary>
    /// The step's moment has passed without it, as when the game ends during a battle, whose outcome the server has already.
    /// All later lessons wait behind it, so its own is left out.
    /// </summary>
    static bool IsBygone(TutorialRefData step, TUTORIAL_CONDITION_TYPE happened) =>
        Lesson.IsKnown(step) || step.ConditionType switch
        {
            TUTORIAL_CONDITION_TYPE.ENTER_MAINSTAGE => Reached > step.ConditionValue,
            TUTORIAL_CONDITION_TYPE.CLEAR_STAGE => Lesson.IsOfOneStage(step) && Reached > step.ConditionValue,
            // Nobody has to climb, or to take a reward: who hasn't by the time the next lesson is due goes on with that.
            TUTORIAL_CONDITION_TYPE.CLEAR_TOWER => happened != step.ConditionType && (Holds(step) || IsNextDue(step)),
            TUTORIAL_CONDITION_TYPE.RECEIVE_GUIDE_REWARD => IsNextDue(step),
            TUTORIAL_CONDITION_TYPE.ENTER_LOBBY => step.GroupNum == Lesson.SpareShards && Reached < step.ConditionValue,
            _ => false,
        };

    static bool IsNextDue(TutorialRefData step) => TutorialTBL.GetData(After(step.GroupNum)) is { } next && Holds(next);

    public override void Sample() => Apply(TutorialTBL.GetData(1)!);

    void Apply(TutorialRefData step)
    {
        group = TutorialTBL.GetDataListByGroup(step.GroupNum);
        at = group.FindIndex(row => row.Num == step.Num);
        Open();
        // A player who quits in the middle isn't shown the same again.
        NetManager.TutorialSave(After(step.GroupNum));
        isHeld = false;
        SetupStep();
    }

    /// <summary>Off, nothing of the lesson shows yet, and touches wait for it.</summary>
    public void SetActiveContent(bool shown)
    {
        isHeld = !shown;
        if (shown) SetupStep();
        else HideTalk();
    }

    static TutorialRefData FirstOf(int group) => TutorialTBL.GetDataListByGroup(group)[0];

    /// <summary>
    /// The step that follows a group. Who has come far enough for the last group by the one before it skips it. The spare shards
    /// are passed by on the way there, and follow it. A friend who still waits when the first place ends is called after that.
    /// </summary>
    static int After(int group)
    {
        if (group == Lesson.PlaceEnd && Reached == FirstOf(group).ConditionValue && !Lesson.IsKnown(FirstOf(Lesson.Calling)))
            return FirstOf(Lesson.Calling).ReferenceID;
        var (last, spare) = (TutorialTBL.GetDataListByGroup(LastGroup), TutorialTBL.GetDataListByGroup(Lesson.SpareShards));
        var skips = group == LastGroup - 1
            && last.Find(row => row.ConditionType == TUTORIAL_CONDITION_TYPE.CLEAR_STAGE) is { } opener && Holds(opener);
        if (skips || group == LastGroup) return spare[0].ReferenceID;
        var isEnd = group == Lesson.SpareShards && Reached >= spare[0].ConditionValue;
        return (isEnd ? last : TutorialTBL.GetDataListByGroup(group))[^1].ReferenceID + 1;
    }

    void SetupStep()
    {
        (lesson, target, since, waitsForPopup) = (null, null, Time.Now, false);
        if (Step.Type == Script)
        {
            Say(Step.TypeValue, Step.Mood);
            return;
        }
        HideTalk();
        lesson = Lesson.Of(Step);
        if (lesson != null) return;
        // The touch that led here has still to open what the guide tells of.
        if (Lesson.GuideOf(Step) is > 0 and var text) Stage.Scene.Later(0, () => GlobalUI.Get<ContentsGuidePopup>().Apply(text));
        NextStep();
    }

    void NextStep()
    {
        PlayerData.I.TutorialStep = Step.ReferenceID + 1;
        if (at == group.Count - 1) EndGroup();
        else
        {
            at++;
            SetupStep();
        }
    }

    void EndGroup()
    {
        PlayerData.I.TutorialStep = After(Step.GroupNum);
        Node.Hide();
    }

    /// <summary>The whole line first, then on.</summary>
    void OnClickDialogueButton()
    {
        if (!writer.IngTyping) NextStep();
        else
        {
            writer.DoStop();
            box.NextMark.Show();
        }
    }

    /// <summary>Wherever the light is touched, it is the control itself that is pressed.</summary>
    void OnClickHighLightButton()
    {
        var (done, value, control) = (lesson!, Step.TypeValue, target?.GetBelow<Control>());
        switch (done.Tap)
        {
            case LessonTap.Before:
                NextStep();
                break;
            case LessonTap.Later:
                PlayerData.I.TutorialStep = Step.ReferenceID + 1;
                Node.Hide();
                break;
            case LessonTap.WithPopup:
                (waitsForPopup, seenPopup, since) = (true, false, Time.Now);
                ShowHole(null);
                break;
        }
        control?.Click();
        done.Then?.Invoke(value);
        if (done.Tap == LessonTap.After) NextStep();
    }

    /// <summary>The hole stays on its control, wherever that moves.</summary>
    public void LateUpdate()
    {
        // A new level and what was just received are looked at first.
        Node.Opacity = GlobalUI.IsShown(UI_TYPE.UserLevelUpPopup) || GlobalUI.IsShown(UI_TYPE.CommonRewardPopup) ? 0 : 1;
        if (lesson == null || isHeld) return;
        // What a slow line has yet to bring isn't missing.
        if (NetManager.IsBusy || SceneManager.IsLoading) since = Time.Now;
        if (waitsForPopup)
        {
            var shown = GlobalUI.IsShown(lesson.Popup);
            seenPopup |= shown;
            if (seenPopup && !shown) NextStep();
            else if (!seenPopup && Time.Now - since > Patience) SetupStep();
            return;
        }
        if (target is not { Active: true }) target = lesson.Target(Step.TypeValue) is { Active: true } found ? found : null;
        if (target != null && lesson.IsDone?.Invoke() == true)
        {
            NextStep();
            return;
        }
        // What a list has scrolled out of the window can't be touched.
        if (target != null && Node.Covers(target.Center)) since = Time.Now;
        else if (Time.Now - since > (lesson.IsOptional ? Absent : Missing))
        {
            if (!lesson.IsOptional) at = group.Count - 1;
            NextStep();
            return;
        }
        ShowHole(target);
    }
}
