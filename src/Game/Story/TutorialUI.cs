namespace Nivra.Game;

/// <summary>
/// Shows a new player around: Serin says a line, or everything but one control grows dark. A touch on that control is a real one.
/// Which step comes next the player's state knows; the screens offer it whenever something has happened that may begin it.
/// </summary>
public sealed partial class TutorialUI : baseUI, ILateUpdate
{
    /// <summary>Seconds until a control that hasn't come counts as missing, and a reward as refused.</summary>
    const double Missing = 2, Patience = 4;

    IReadOnlyList<TutorialRefData> group = [];
    int at;
    Lesson? lesson;
    Node? target;
    double since;
    bool seenPopup, waitsForPopup;

    TutorialRefData Step => group[at];

    /// <summary>Begins or resumes the tutorial if its next step waits for this. True when it does.</summary>
    /// <param name="value">The floor that was cleared, for a tower.</param>
    public static bool Offer(TUTORIAL_CONDITION_TYPE happened, int value = 0)
    {
        if (TutorialTBL.GetData(PlayerData.I.TutorialStep) is not { } next || next.ConditionType != happened) return false;
        var reached = StageManager.I.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL);
        var holds = happened switch
        {
            TUTORIAL_CONDITION_TYPE.ENTER_LOBBY or TUTORIAL_CONDITION_TYPE.CLEAR_STAGE => reached >= next.ConditionValue,
            TUTORIAL_CONDITION_TYPE.ENTER_MAINSTAGE => reached == next.ConditionValue,
            TUTORIAL_CONDITION_TYPE.CLEAR_TOWER => value == next.ConditionValue,
            _ => true,
        };
        if (holds) GlobalUI.Get<TutorialUI>().Apply(next);
        return holds;
    }

    public override void Sample() => Apply(TutorialTBL.GetData(1)!);

    void Apply(TutorialRefData step)
    {
        group = TutorialTBL.GetDataListByGroup(step.GroupNum);
        at = group.FindIndex(row => row.Num == step.Num);
        Open();
        // A player who quits in the middle isn't shown the same again.
        NetManager.TutorialSave(AfterGroup);
        SetupStep();
    }

    /// <summary>The last two groups tell of the same; who has come far enough for the second skips it.</summary>
    int AfterGroup
    {
        get
        {
            var next = TutorialTBL.GetDataListByGroup(22);
            var skips = Step.GroupNum == 21 && next.Find(row => row.ConditionType == TUTORIAL_CONDITION_TYPE.CLEAR_STAGE) is { } opener
                && StageManager.I.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL) >= opener.ConditionValue;
            return (skips ? next : group)[^1].ReferenceID + 1;
        }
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
        PlayerData.I.TutorialStep = AfterGroup;
        Node.Hide();
    }

    /// <summary>The whole line first, then on.</summary>
    void OnClickDialogueButton()
    {
        if (writer.IngTyping) writer.DoStop();
        else NextStep();
    }

    void OnClickHighLightButton()
    {
        var (done, value) = (lesson!, Step.TypeValue);
        switch (done.Tap)
        {
            case LessonTap.Before:
                NextStep();
                TouchBelow();
                break;
            case LessonTap.After:
                TouchBelow();
                done.Then?.Invoke(value);
                NextStep();
                return;
            case LessonTap.Later:
                PlayerData.I.TutorialStep = Step.ReferenceID + 1;
                Node.Hide();
                TouchBelow();
                break;
            case LessonTap.WithPopup:
                (waitsForPopup, seenPopup, since) = (true, false, Time.Now);
                ShowHole(null);
                TouchBelow();
                break;
        }
        done.Then?.Invoke(value);
    }

    /// <summary>What lies under the hole gets the same touch.</summary>
    void TouchBelow()
    {
        Node.Touchable = false;
        Pointer.Press();
        Pointer.Release();
        Node.Touchable = true;
    }

    /// <summary>The hole stays on its control, wherever that moves.</summary>
    public void LateUpdate()
    {
        if (lesson == null) return;
        if (waitsForPopup)
        {
            var shown = GlobalUI.IsShown(lesson.Popup);
            seenPopup |= shown;
            if (seenPopup && !shown) NextStep();
            else if (!seenPopup && Time.Now - since > Patience) SetupStep();
            return;
        }
        if (target is not { Active: true }) target = lesson.Target(Step.TypeValue) is { Active: true } found ? found : null;
        if (target != null) since = Time.Now;
        else if (Time.Now - since > Missing)
        {
            if (!lesson.IsOptional) at = group.Count - 1;
            NextStep();
            return;
        }
        ShowHole(target);
    }
}
