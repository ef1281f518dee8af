namespace Nivra.Game;

/// <summary>
/// Plays cut-scenes one after the other: comics, whose panels come with their lines, and somebody in her place who answers a touch.
/// One sequence tells them all.
/// </summary>
public sealed partial class CutSceneGroup : baseUI
{
    const int Comic = 1;

    /// <summary>Seconds for which auto play rests on a line.</summary>
    const double AutoTime = 1.5;

    bool hidesSkip, tapped, skips;
    double since;
    string[] touchSounds = [];
    Player? touchSound;
    Sequence? telling;

    /// <summary>Who can't skip, needn't turn the pages either.</summary>
    bool IsAuto => hidesSkip || GameOption.CutScenetype == CutSceneType.Auto;

    public override void Sample() => Apply(CutSceneGroupTBL.GetDataGroup(1)!);

    /// <summary>Plays these scenes, then leaves; whoever wants to go on sets an exit action.</summary>
    /// <param name="hideSkip">The player has to see it all.</param>
    public void Apply(IReadOnlyList<CutSceneGroupRefData> scenes, bool hideSkip = false)
    {
        hidesSkip = hideSkip;
        OnEnter();
        auto.SetSilently(IsAuto);
        telling?.Stop();
        telling = Node.Run(Telling(scenes));
    }

    IEnumerable<Wait> Telling(IReadOnlyList<CutSceneGroupRefData> scenes)
    {
        foreach (var scene in scenes)
        {
            if (!Build(scene)) continue;
            skips = false;
            var lines = CutSceneTBL.GetList(scene.ReferenceID) ?? [];
            foreach (var line in lines)
            {
                var isLast = line == lines[^1];
                if (line.bAniStep) comic.DoNext();
                if (skips && !isLast) continue;
                if (line.Sound.Length > 1) Sounds.Play(line.Sound);
                if (line.bWriter) Say(line);
                SetPlayBtn(true);
                tapped = false;
                yield return Wait.Until(() => tapped || skips || !box.Writer.IngTyping && !comic.Playing);
                box.Writer.DoStop();
                box.NextMark.Show();
                SetPlayBtn(!isLast);
                (tapped, since) = (false, Time.Now);
                yield return Wait.Until(() => tapped || !isLast && (skips || IsAuto && Time.Now - since > AutoTime));
            }
        }
        Close();
    }

    /// <summary>The rest of the line, then the next one.</summary>
    void OnTouch() => tapped |= !hidesSkip;

    void OnNext() => tapped = true;

    /// <summary>To the last line of this scene.</summary>
    void OnSkip() => skips = true;

    void OnAuto(bool on)
    {
        (GameOption.CutScenetype, since) = (on ? CutSceneType.Auto : CutSceneType.Default, Time.Now);
        GameOption.SaveOption();
    }

    /// <summary>She hops, and has something to say when she isn't saying anything; only then the story goes on.</summary>
    void OnTouchFigure()
    {
        figure.OnCharacterTouchAni();
        if (touchSound is { Playing: true }) return;
        Speak();
        tapped = true;
    }

    void Speak()
    {
        if (touchSounds.Length == 0) return;
        touchSound = SoundManager.Play(Channel.Voice, touchSounds[World.Random.Next(touchSounds.Length)]);
        figure.SetMouseAudio(touchSound);
    }

    protected override bool Stays() => hidesSkip;

    protected override void Deactivated()
    {
        base.Deactivated();
        SoundManager.Stop(Channel.Voice);
    }
}
