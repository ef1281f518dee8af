namespace Nivra.Game;

/// <summary>
/// Plays cut-scenes one after the other: comics, whose panels come with their lines, and somebody in her place who answers a
/// touch. One sequence tells them all.
/// </summary>
public sealed partial class CutSceneGroup : baseUI
{
    const int Comic = 1;

    /// <summary>Seconds for which auto play rests on a line at least.</summary>
    const double AutoTime = 1.5;

    bool hidesSkip, tapped, skips, goesOn;
    double since;
    string[] touchSounds = [];
    Player? touchSound;
    Sequence? telling;

    /// <summary>Who can't skip, needn't turn the pages either.</summary>
    bool IsAuto => hidesSkip || GameOption.CutScenetype == CutSceneType.Auto;

    public override void Sample() => Apply(CutSceneGroupTBL.GetData().Values.First());

    /// <summary>Some stories go on in cut-scenes, whose group has the story's number.</summary>
    /// <param name="ended">Runs after them, or at once.</param>
    public static void Follow(int story, Action ended)
    {
        if (CutSceneGroupTBL.GetDataGroup(story) is not { } scenes)
        {
            ended();
            return;
        }
        var player = Load<CutSceneGroup>(Stage.Find("TutorialCanvas")!);
        player.SetExitFunc(() =>
        {
            player.Node.Destroy();
            ended();
        });
        player.Apply(scenes);
    }

    /// <summary>Plays these scenes, then leaves; whoever wants to go on sets an exit action.</summary>
    /// <param name="hideSkip">The player has to see it all.</param>
    public void Apply(IReadOnlyList<CutSceneGroupRefData> scenes, bool hideSkip = false)
    {
        hidesSkip = hideSkip;
        foreach (var lost in scenes.Where(scene => !Exists(scene)))
        {
            Logger.E($"{lost.cutSceneObjectTemplate}로딩 실패");
            GlobalUI.ShowOKPupUp(string.Format(StringTBL.GetData(Texts.NoCutScene), lost.cutSceneObjectTemplate));
            // A comic can be left out; without an illustration nothing is played.
            if (lost.type == Comic) continue;
            Close();
            return;
        }
        OnEnter();
        auto.SetSilently(IsAuto);
        telling?.Stop();
        telling = Node.Run(Telling(scenes));
    }

    static bool Exists(CutSceneGroupRefData scene) => scene.type == Comic ? ComicPage.Exists(scene.cutSceneObjectTemplate)
        : int.TryParse(scene.cutSceneObjectTemplate, out var costume) && SkinTBL.GetData(costume) != null;

    IEnumerable<Wait> Telling(IReadOnlyList<CutSceneGroupRefData> scenes)
    {
        foreach (var scene in scenes.Where(Exists))
        {
            Build(scene);
            skips = goesOn = false;
            var lines = CutSceneTBL.GetList(scene.ReferenceID) ?? [];
            foreach (var line in lines)
            {
                var isLast = line == lines[^1];
                if (line.bAniStep) comic.DoNext();
                if (skips && !isLast) continue;
                if (line.Sound.Length > 1) SoundManager.Play(Channel.Effect, line.Sound);
                if (line.bWriter) Say(line);
                SetPlayBtn(true);
                tapped = false;
                yield return Wait.Until(() => tapped || skips || !box.Writer.IngTyping && !comic.Playing);
                box.Writer.DoStop();
                // She may be touched as often as the player likes: only the button leaves her.
                var stays = isLast && scene.type != Comic;
                (box.NextMark.On, typing.On) = (!stays, false);
                SetPlayBtn(!isLast);
                (tapped, since) = (false, Time.Now);
                yield return isLast ? Wait.Until(() => goesOn || tapped && !stays)
                    : Wait.Until(() => tapped || skips || IsAuto && Time.Now > Math.Max(since + AutoTime, box.Writer.ReadBy));
            }
        }
        Close();
    }

    /// <summary>The rest of the line, then the next one.</summary>
    void OnTouch() => tapped |= !hidesSkip;

    void OnNext() => goesOn = true;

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
