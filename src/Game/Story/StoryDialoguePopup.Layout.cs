using static Nivra.Game.Kit;

namespace Nivra.Game;

public sealed partial class StoryDialoguePopup
{
    /// <summary>Where a portrait waits beside the window, where it looks in, and how high.</summary>
    const float Away = -600, Beside = -252, PortraitUp = 290;

    /// <summary>Seconds for the way between the two.</summary>
    const double Slide = .1;

    /// <summary>The upper edge of the box, and the distance from one answer to the next.</summary>
    const float BoxTop = TellingBox.Height + 32, AnswerStep = 104;

    /// <summary>How far below the window a heroine's feet are.</summary>
    const float Sunk = 590;

    /// <summary>Where the numbers of aides' and monsters' figures begin, and those of the ones at the end of a theme.</summary>
    const int Aides = 200000, Monsters = 300000, Bosses = 305100;

    /// <summary>A heroine is seen down to her knees; whoever is smaller or further away stands whole above the box.</summary>
    static readonly Place figurePlace = Place.BottomMiddle(0, -Sunk, 1040, 1850),
        aidePlace = AboveBox(600, 1066), monsterPlace = AboveBox(440, 440), bossPlace = AboveBox(704, 704);

    /// <summary>How far the strongest shake moves everything.</summary>
    const float Quake = 30;

    /// <summary>The place steps back behind whoever stands in it.</summary>
    const float Veiled = .16f;

    readonly TellingBox box = new();
    readonly List<Node> offered = [];
    Node stage = null!, actor = null!, dialogue = null!, choices = null!, portraitFrame = null!, veil = null!;
    readonly Scenery ground = new();
    Image illustration = null!, portrait = null!;
    Puppet puppet = null!;
    Box cover = null!;
    TypeWriter writer = null!;
    Toggle auto = null!;

    /// <summary>Whose portrait looks in, or 0.</summary>
    int speaksBeside;

    protected override void Layout(Node root)
    {
        writer = box.Writer;
        var next = Pressable(Place.Fill(), OnClick_Next);
        next.Sound = "";
        root.Add(
            new Box { Color = Style.Night }.At(Place.Fill()),
            stage = Group(Place.Fill(),
                ground, veil = new Box { Color = Style.Night }.At(Place.Fill()),
                actor = Group(figurePlace, puppet = new Puppet().At(Place.Fill())),
                illustration = Picture("", Place.Fill(), Fit.Cover)),
            portraitFrame = Group(Place.BottomMiddle(Away, PortraitUp, 184, 184),
                Picture("panels/slot_rare", Place.Fill()), portrait = Picture("", Place.Fill(12, 12, 12, 12), Fit.Contain),
                Picture("panels/picture_rim", Place.Fill())),
            cover = new Box().At(Place.Fill(-Quake, -Quake, -Quake, -Quake)),
            next,
            dialogue = box.At(Place.Bottom(TellingBox.Height, up: 32, side: Style.Gap)),
            choices = Group(Place.Fill()).Decides(),
            new Box { Color = Style.Shade.Fade(.55f), Radius = 20 }.At(Place.TopLeft(16, 22, 144, 60)),
            auto = CheckBox(Texts.AutoPlay, Place.TopLeft(24, 24, 200, 56), OnChange_Auto),
            Button(Texts.SkipStory, Look.Plain, Place.TopRight(24, 24, 144, 56), OnClick_Skip));
        cover.Node.Touchable = false;
    }

    static Place AboveBox(float width, float height) => Place.BottomMiddle(0, Sunk + BoxTop + 8, width, height);

    /// <summary>An empty stage in its place, whatever the last direction did to it.</summary>
    void ClearStage()
    {
        foreach (var part in (Node[])[actor, cover.Node, portraitFrame, veil]) Tweens.Stop(part);
        (actor.Place, actor.Scale, actor.Opacity) = (figurePlace, Vector2.One, 1);
        portraitFrame.Position = portraitFrame.Position with { X = Away };
        speaksBeside = 0;
        illustration.Node.Hide();
        cover.Node.Hide();
        choices.Hide();
        dialogue.Hide();
        (puppet.Figure, veil.Opacity) = ("", 0);
    }

    void SetUp(StoryDialogueRef line)
    {
        chosen = 0;
        points += line.AffectionPoint;
        box.NextMark.Hide();
        choices.Hide();
        // The question stays to be read while it is answered.
        if (line.DialogueType != eDialogueType.Select)
        {
            writer.Init();
            SetUpName(line);
        }
        SetUpFigure(line);
        if (line.MiniCharID > 0) portrait.Sprite = $"mini_char_img_{line.MiniCharID}";
        ground.Node.On = line.BgNo > 0;
        if (line.BgNo > 0) ground.Sprite = $"story_bg_{line.BgNo}";
        SetUpIllustration(
            line.IllustNo > 0 ? $"story_illust_{line.IllustNo}"
            : line.AideID > 0 ? $"aide_full_{line.AideID}"
            : "");
        if (line.EffectSoundID is not ("0" or "")) SoundManager.Play(Channel.Effect, line.EffectSoundID);
        if (line.BGMSoundID is not ("0" or "")) Sounds.Music(line.BGMSoundID);
    }

    /// <summary>The story's picture settles over the stage.</summary>
    void SetUpIllustration(string name)
    {
        var (picture, appears) = (illustration.Node, name != "" && !illustration.Node.On);
        (picture.On, illustration.Sprite) = (name != "", name);
        if (!appears) return;
        Tweens.Stop(picture);
        (picture.Opacity, picture.Scale) = (0, new(1.08f));
        picture.FadeTo(1, .35);
        picture.ScaleTo(1, 2.4).Ease(Ease.OutCubic);
    }

    /// <summary>False when there is no portrait to go.</summary>
    bool SlideOut()
    {
        if (speaksBeside == 0) return false;
        speaksBeside = 0;
        portraitFrame.MoveTo(portraitFrame.Position with { X = Away }, Slide).Ease(Ease.InOutQuad);
        return true;
    }

    void SetUpFigure(StoryDialogueRef line)
    {
        var figure = line.MainCharID > 0 ? Icons.Model(line.MainCharID) : "";
        // She keeps her face while something is told or chosen, and while somebody else speaks.
        if (line is { DialogueType: eDialogueType.Normal, MiniCharID: 0 } || figure != puppet.Figure)
            puppet.Face = Faces.Of(line.Mood);
        if (figure == puppet.Figure) return;
        puppet.Figure = figure;
        Tweens.Stop(veil);
        veil.FadeTo(figure == "" ? 0 : Veiled, .3);

        // Somebody new steps in, wherever the last one has gone.
        var place = line.MainCharID switch
        {
            > Bosses => bossPlace,
            > Monsters => monsterPlace,
            > Aides => aidePlace,
            _ => Place.Fill(),
        };
        Tweens.Stop(actor);
        Tweens.Stop(puppet.Node);
        (actor.Place, actor.Scale, actor.Opacity) = (figurePlace, Vector2.One, 1);
        (puppet.Node.Place, puppet.Node.Opacity) = (place, 0);
        puppet.Node.Position -= new Vector2(0, 24);
        puppet.Node.MoveBy(new(0, 24), .25).Ease(Ease.OutCubic);
        puppet.Node.FadeTo(1, .12);
    }

    void SetUpName(StoryDialogueRef line) => box.Speaker = line.CharNameStrID > 0 ? StringTBL.GetData(line.CharNameStrID) : "";

    void Say(StoryDialogueRef line)
    {
        dialogue.Show();
        speaksBeside = line.MiniCharID;
        if (speaksBeside > 0) portraitFrame.MoveTo(portraitFrame.Position with { X = Beside }, Slide).Ease(Ease.InOutQuad);
        else if (line is { MainCharID: > Aides and < Monsters, CharNameStrID: > 0 }) puppet.Play(Motion.Hop);
        // Nobody reads out what nobody says.
        writer.DoPlay(
            Named(line.DialogueStrID),
            line.CharNameStrID > 0 ? $"story_voice_{line.ReferenceID}" : "",
            line is { MainCharID: > 0, MiniCharID: 0 } ? puppet : null);
    }

    /// <summary>The whole line at once, without a voice.</summary>
    void Show(StoryDialogueRef line)
    {
        dialogue.Show();
        writer.DoPlay(Named(line.DialogueStrID));
        writer.DoStop();
    }

    // ---- answers ----

    void ShowChoices(string[] answers, Action<int> press)
    {
        choices.Clear();
        offered.Clear();
        for (var i = 0; i < answers.Length; i++)
        {
            var (number, y) = (i, BoxTop + 88 + (answers.Length - 1 - i) * AnswerStep);
            var answer = Pressable(Place.BottomMiddle(0, y, 640, 88) with { Pivot = new(.5f, .5f) }, () => press(number),
                Picture("panels/list_row", Place.Fill()), Picture("panels/picture_rim", Place.Fill()),
                Text(answers[i], Place.Fill(32, 8, 32, 8), 28, wrap: true));
            answer.Sound = "";
            choices.Add(answer);
            offered.Add(answer);
            answer.Node.Opacity = 0;
            answer.Node.FadeTo(1, .25).Delay(.08 * i);
        }
        choices.Show();
        choices.GiveTimeToRead();
    }

    void MarkChoice(int chosen)
    {
        choices.Touchable = false;
        for (var i = 0; i < offered.Count; i++)
            if (i == chosen) offered[i].ScaleTo(1.05f, .2).Ease(Ease.OutBack);
            else offered[i].FadeTo(0, .2);
    }

    // ---- directions ----

    /// <summary>Runs directions at once. Returns the seconds until the last has ended, or -1 when there are none.</summary>
    double Direct(params ReadOnlySpan<int> ids)
    {
        double longest = -1;
        foreach (var id in ids)
        {
            if (StoryDirectionTBL.GetData(id) is not { } direction) continue;
            GoDirection(direction);
            longest = Math.Max(longest, direction.delayTime + direction.durationTime);
        }
        return longest;
    }

    void GoDirection(StoryDirectionRef direction)
    {
        var (seconds, from, to) = (direction.durationTime, direction.startValue, direction.endValue);
        switch (direction.eType)
        {
            case STORY_DIRECTION_TYPE.MoveCharacter:
                // The table counts in twelfths of a turn, whose sine is the way.
                var side = actor.Position with { X = 1000 * MathF.Sin(MathF.PI / 6 * to) };
                var middle = actor.Position with { X = 0 };
                actor.Position = from != 0 ? middle : side;
                actor.MoveTo(from != 0 ? side : middle, seconds).Ease(Ease.InOutQuad);
                break;
            case STORY_DIRECTION_TYPE.ShakeCamera:
                var strength = from == 1 ? Quake : 10;
                Node.Shake(strength, seconds);
                // The picture comes closer by as much as it moves, or what lies behind would look in at its edges.
                stage.Scale = new(1 + 2 * strength / Stage.Width);
                stage.ScaleTo(1, seconds).Ease(Ease.Linear);
                break;
            case STORY_DIRECTION_TYPE.ZoomCharacter when Line.MainCharID > 0:
                actor.ScaleTo(from / 100f, seconds).Ease(Ease.InOutQuad);
                actor.MoveTo(figurePlace.Position + new Vector2(0, to), seconds).Ease(Ease.InOutQuad);
                break;
            case STORY_DIRECTION_TYPE.Fade:
                dialogue.Hide();
                cover.Node.Show();
                cover.Color = to == 1 ? Color.Black : Color.White;
                cover.Node.Opacity = from != 0 ? 0 : 1;
                cover.Node.FadeTo(from != 0 ? 1 : 0, seconds).Delay(direction.delayTime).Ease(Ease.InOutQuad);
                break;
            case STORY_DIRECTION_TYPE.FadeCharacter:
                actor.Position = actor.Position with { X = 0 };
                actor.Opacity = from != 0 ? 1 : 0;
                actor.FadeTo(from != 0 ? 0 : 1, seconds);
                break;
        }
    }
}
