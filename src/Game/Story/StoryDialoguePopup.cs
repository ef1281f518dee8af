namespace Nivra.Game;

/// <summary>
/// Plays a story, line by line: who speaks stands before the place, the words are written while the voice is heard, answers lead
/// to different lines. One sequence tells it all; a skip ends that sequence and begins another further on.
/// </summary>
public sealed partial class StoryDialoguePopup : baseUI
{
    /// <summary>Seconds for which auto play rests on a line at least.</summary>
    const double AutoTime = 2;

    /// <summary>Seconds after the start directions, and those in which a chosen answer is seen.</summary>
    const double AfterDirection = .1, Chosen = 1;

    IReadOnlyList<StoryDialogueRef> lines = [];
    int at, points, chosen;
    bool asksName, tapped;

    /// <summary>When auto play ends the line.</summary>
    double due;
    eDialogueType stopsAt;
    Action<int>? closeAction;
    Sequence? telling;

    StoryDialogueRef Line => lines[at];

    /// <summary>Tells a story from its first line. False, without a word to the caller, when there is none.</summary>
    /// <param name="ended">Hears the affection points of the lines that were shown.</param>
    /// <param name="ingTuto">The story asks for the player's name.</param>
    /// <param name="stopSkipType">A skip goes no further than such a line.</param>
    public bool ApplyData(int story, Action<int>? ended = null, bool ingTuto = false, eDialogueType stopSkipType = 0)
    {
        if (StoryDialogueTBL.GetDialogueList(story) is not { Count: > 0 } found)
        {
            Logger.E($"not exist Dialogue Data group id {story}");
            return false;
        }
        telling?.Stop();
        if (!isActiveUI) SoundManager.RegisterCurrentClipName();
        (lines, points, closeAction, asksName, stopsAt) = (found, 0, ended, ingTuto, stopSkipType);
        ClearStage();
        Open();
        auto.SetSilently(GameOption.bStoryAuto);
        Tell(from: 0);
        return true;
    }

    public override void Sample() => ApplyData(101000);

    void Tell(int from)
    {
        at = from;
        telling = Node.Run(Telling());
    }

    IEnumerable<Wait> Telling()
    {
        do
        {
            if (Line.MiniCharID != speaksBeside && SlideOut()) yield return Wait.For(Slide);
            SetUp(Line);
            if (Line.DialogueType == eDialogueType.Input && asksName)
            {
                foreach (var wait in AskName()) yield return wait;
                SetUpName(Line);
            }
            var directions = Direct(Line.StartDirectionID1, Line.StartDirectionID2);
            if (directions >= 0) yield return Wait.For(directions + AfterDirection);

            if (Line.DialogueType == eDialogueType.Select)
            {
                foreach (var wait in Ask()) yield return wait;
            }
            else
            {
                Say(Line);
                tapped = false;
                yield return Wait.Until(() => tapped || !writer.IngTyping);
                writer.DoStop();
                box.NextMark.Show();
                tapped = false;
                due = auto.On ? Rested : double.PositiveInfinity;
                yield return Wait.Until(() => tapped || Time.Now > due);
            }
            directions = Direct(Line.EndDirectionID, 0);
            if (directions >= 0) yield return Wait.For(directions);
            SoundManager.Stop(Channel.Voice);
            at = Line.NextStep[chosen];
        }
        while (at > 0 && at < lines.Count);
        End();
    }

    /// <summary>The words before stay to be read while the player answers.</summary>
    void ShowLineBefore()
    {
        if (at == 0) return;
        SetUpName(lines[at - 1]);
        Show(lines[at - 1]);
    }

    IEnumerable<Wait> AskName()
    {
        ShowLineBefore();
        var named = false;
        var popup = GlobalUI.Get<CreateAccountPopup>();
        popup.SetExitFunc(() => named = true);
        popup.Apply(CreateAccountType.Create);
        yield return Wait.Until(() => named);
        NetManager.TutorialSave(1);
    }

    /// <summary>Auto play reads on, but never answers for the player.</summary>
    IEnumerable<Wait> Ask()
    {
        // A skip has passed over them.
        if (!dialogue.On) ShowLineBefore();
        var order = Enumerable.Range(0, Line.NextStepNameID.Length).Where(i => Line.NextStepNameID[i] > 0).ToArray();
        if (Line.isSellectRandom) World.Random.Shuffle(order);
        var pressed = -1;
        ShowChoices([.. order.Select(i => Named(Line.NextStepNameID[i]))], choice => pressed = choice);
        if (order.Length == 0) yield break;
        yield return Wait.Until(() => pressed >= 0);
        // With the same words twice, the first way counts.
        chosen = Array.IndexOf(Line.NextStepNameID, Line.NextStepNameID[order[pressed]]);
        SoundManager.Play(Channel.Effect, "snd_ui_story_select");
        MarkChoice(pressed);
        yield return Wait.For(Chosen);
        choices.Hide();
    }

    double Rested => Math.Max(Time.Now + AutoTime, writer.ReadBy);

    /// <summary>A tap shows the rest of the line, the next one goes on.</summary>
    void OnClick_Next() => tapped |= !auto.On;

    void OnChange_Auto(bool on)
    {
        GameOption.bStoryAuto = on;
        if (on) due = Rested;
    }

    void OnClick_Skip()
    {
        if (Line.bImPossibleSkip) return;
        telling?.Stop();
        ClearStage();
        var next = lines.FindIndex(at + 1, line => line.bImPossibleSkip || stopsAt != 0 && line.DialogueType == stopsAt);
        if (next < 0) End();
        else Tell(next);
    }

    /// <summary>Only a story that was read or skipped to its end counts.</summary>
    void End()
    {
        var end = closeAction;
        closeAction = null;
        Close();
        end?.Invoke(points);
    }

    /// <summary>However the story goes away, its voice and its music go with it.</summary>
    protected override void Deactivated()
    {
        base.Deactivated();
        SoundManager.Stop(Channel.Voice);
        SoundManager.PlayRegisterClip();
    }

    /// <summary>The back key means the skip button.</summary>
    protected override bool Stays()
    {
        OnClick_Skip();
        return true;
    }

    static string Named(int text) => StringTBL.GetData(text).Replace("@@", PlayerData.I.UserID);
}
