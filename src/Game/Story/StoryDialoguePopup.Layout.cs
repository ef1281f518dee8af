using static Nivra.Game.Kit;

namespace Nivra.Game;

public sealed partial class StoryDialoguePopup
{
    /// <summary>Where a portrait waits beside the window, and where it looks in.</summary>
    const float Away = -600, Beside = -236;

    const float BoxHeight = 272;

    static readonly Place figurePlace = Place.BottomMiddle(0, -590, 1040, 1850);

    readonly TellingBox box = new();
    Node stage = null!, actor = null!, dialogue = null!, choices = null!, portraitFrame = null!;
    readonly Scenery ground = new();
    Image illustration = null!, companion = null!, portrait = null!;
    Puppet puppet = null!;
    Box cover = null!;
    TypeWriter writer = null!;
    Toggle auto = null!;

    protected override void Layout(Node root)
    {
        writer = box.Writer;
        root.Add(
            new Box { Color = Style.Night }.At(Place.Fill()),
            stage = Group(Place.Fill(),
                ground,
                actor = Group(figurePlace, puppet = new Puppet().At(Place.Fill())),
                illustration = Picture("", Place.Fill(), Fit.Cover),
                companion = Picture("", Place.At(0, 80, 560, 560), Fit.Contain)),
            cover = new Box().At(Place.Fill()),
            Pressable(Place.Fill(), OnClick_Next),
            portraitFrame = Group(Place.BottomMiddle(Away, BoxHeight + 16, 200, 200),
                Picture("panels/slot_rare", Place.Fill()), portrait = Picture("", Place.Fill(12, 12, 12, 12), Fit.Contain)),
            dialogue = box.At(Place.Bottom(BoxHeight, up: 32, side: Style.Gap)),
            choices = Group(Place.At(0, -40, 600, 440)),
            auto = CheckBox(Texts.AutoPlay, Place.TopLeft(24, 24, 200, 56), OnChange_Auto),
            Button(Texts.SkipStory, Look.Plain, Place.TopRight(24, 24, 144, 56), OnClick_Skip));
        cover.Node.Touchable = false;
    }

    /// <summary>An empty stage in its place, whatever the last direction did to it.</summary>
    void ClearStage()
    {
        foreach (var part in (Node[])[stage, actor, cover.Node, portraitFrame]) Tweens.Stop(part);
        stage.Place = Place.Fill();
        (actor.Place, actor.Scale, actor.Opacity) = (figurePlace, Vector2.One, 1);
        portraitFrame.Position = portraitFrame.Position with { X = Away };
        cover.Node.Hide();
        choices.Hide();
        dialogue.Hide();
        puppet.Figure = "";
    }

    void SetUp(StoryDialogueRef line)
    {
        chosen = 0;
        points += line.AffectionPoint;
        box.NextMark.Hide();
        writer.Init();
        choices.Hide();
        dialogue.On = line.DialogueType != eDialogueType.Select && dialogue.On;
        SetUpName(line);
        puppet.Figure = line.MainCharID > 0 ? $"model_{line.MainCharID}" : "";
        if (line.MiniCharID > 0) portrait.Sprite = $"mini_char_img_{line.MiniCharID}";
        portraitFrame.MoveTo(portraitFrame.Position with { X = line.MiniCharID > 0 ? Beside : Away }, .1).Ease(Ease.InOutQuad);
        ground.Node.On = line.BgNo > 0;
        if (line.BgNo > 0) ground.Sprite = $"story_bg_{line.BgNo}";
        Set(illustration, line.IllustNo, "story_illust_");
        Set(companion, line.AideID, "aide_full_");
        if (line.EffectSoundID is not ("0" or "")) Sounds.Play(line.EffectSoundID);
        if (line.BGMSoundID is not ("0" or "")) Sounds.Music(line.BGMSoundID);

        static void Set(Image picture, int number, string name)
        {
            picture.Node.On = number > 0;
            if (number > 0) picture.Sprite = name + number;
        }
    }

    void SetUpName(StoryDialogueRef line) => box.Speaker = line.CharNameStrID > 0 ? StringTBL.GetData(line.CharNameStrID) : "";

    void Say(StoryDialogueRef line)
    {
        dialogue.Show();
        // Nobody reads out what nobody says.
        writer.DoPlay(Named(line.DialogueStrID), line.CharNameStrID > 0 ? $"story_voice_{line.ReferenceID}" : "", line is { MainCharID: > 0, MiniCharID: 0 } ? puppet : null);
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
        for (var i = 0; i < answers.Length; i++)
        {
            var (number, y) = (i, ((answers.Length - 1) / 2f - i) * 104);
            var answer = Pressable(Place.At(0, y, 600, 88), () => press(number),
                Picture("panels/list_row", Place.Fill()), Text(answers[i], Place.Fill(32, 8, 32, 8), wrap: true));
            answer.Sound = "";
            choices.Add(answer);
            answer.Node.Opacity = 0;
            answer.Node.FadeTo(1, .25).Delay(.08 * i);
        }
        choices.Show();
    }

    void MarkChoice(int chosen)
    {
        choices.Touchable = false;
        for (var i = 0; i < choices.Children.Count; i++)
            if (i == chosen) choices.Children[i].ScaleTo(1.05f, .2).Ease(Ease.OutBack);
            else choices.Children[i].FadeTo(0, .2);
    }

    void HideChoices()
    {
        choices.Hide();
        choices.Touchable = true;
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
                Node.Shake(from == 1 ? 30 : 10, seconds);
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
