using static Nivra.Game.Kit;

namespace Nivra.Game;

public sealed partial class TutorialUI
{
    const int Script = 1;

    /// <summary>Room between a control and the edge of the light on it, and how round the corners of its rim are.</summary>
    const float Margin = 8, Rounding = 24;

    /// <summary>The finger's size, and how far its middle is from the light.</summary>
    const float Finger = 72, Reach = 48;

    static readonly Color dusk = Style.Shade.Fade(.5f);

    /// <summary>From which side the finger may point, and at which part of that edge; the best first.</summary>
    static readonly (Vector2 Side, float Along)[] ways =
        [(new(0, 1), 0), (new(0, -1), 0), (new(-1, 0), 0), (new(1, 0), 0), (new(0, 1), .75f), (new(0, 1), -.75f)];

    readonly TellingBox box = new();
    readonly Mesh shade = new();
    Node talk = null!, bust = null!, wall = null!, ring = null!;
    Image frame = null!;
    Puppet guide = null!;
    Button hole = null!, finger = null!;
    TypeWriter writer = null!;

    /// <summary>Where the light was last, and from which side it is pointed at.</summary>
    Rect lit;
    (Vector2 Side, float Along) way;

    /// <summary>How often it still looks around: what lies beside a new light finds its place a frame later.</summary>
    int looks;

    protected override void Layout(Node root)
    {
        wall = Group(Place.Fill());
        wall.Attach(new Blocker());
        root.Add(wall, shade.At(Place.Fill()));

        var character = CharacterTBL.GetData(DefaultDataTBL.GetData(DefaultData.tutorial_char));
        writer = box.Writer;
        writer.DoTellingEnd = () => box.NextMark.Show();
        box.Speaker = character == null ? "" : StringTBL.GetData(character.NameIndex);
        root.Add(
            ring = Group(Place.At(0, 0, 0, 0), frame = Picture("panels/picture_rim", Place.Fill())),
            hole = new Button { Give = 1, Sound = "" }.OnClick(OnClickHighLightButton),
            finger = Pressable(Place.At(0, 0, Finger, Finger), OnClickHighLightButton,
                Picture("buttons/arrow_down", Place.Fill())),
            talk = Pressable(Place.Fill(), OnClickDialogueButton,
                new Box { Color = dusk }.At(Place.Fill()),
                // She stands where the lobby's heroine does, or she would be seen twice.
                bust = Group(Place.Fill(bottom: 330),
                    guide = new Puppet(character == null ? "" : Icons.Model(character.SkinID))
                        .At(Place.BottomMiddle(16, -466, 783, 1392))),
                box.At(Place.Bottom(216, up: 150, side: Style.Gap)),
                Text(Texts.TouchToGoOn, Place.Bottom(28, up: 164, side: 88), Style.Small, Align.Right, color: Style.Faint)));
        (ring.Touchable, bust.Clips, finger.Sound) = (false, true, "");
        talk.Get<Button>()!.Give = 1; // it is the whole window
        ring.FadeTo(.55f, .6).Ease(Ease.InOutQuad).Loop();
    }

    /// <summary>Shown while she speaks.</summary>
    public Node Talk => talk;

    /// <summary>What a touch on the light would press.</summary>
    public Node? Target => hole.Node.Active ? target : null;

    void Say(int text, Mood mood)
    {
        ShowHole(null);
        wall.Hide();
        talk.Show();
        box.NextMark.Hide();
        guide.Face = Faces.Of(mood);
        writer.DoPlay(StringTBL.GetData(text));
    }

    void HideTalk()
    {
        talk.Hide();
        ShowHole(null);
    }

    /// <summary>
    /// Light on one control, and a finger that points at it from where there is room. Without one, touches wait.
    /// </summary>
    void ShowHole(Node? control)
    {
        var shown = control != null;
        shade.Node.On = hole.Node.On = ring.On = finger.Node.On = shown;
        wall.On = !waitsForPopup;
        if (control == null) return;
        hole.Meaning = finger.Meaning = control;

        var (bounds, isRound) = (control.CanvasBounds, lesson is { IsRound: true });
        var size = bounds.Size;
        var area = Around(bounds.Center, (isRound ? new(size.Length() - 2 * Margin) : size) + new Vector2(2 * Margin));
        if (area != lit)
        {
            lit = area;
            Cover(area, isRound ? area.Width / 2 : Rounding);
            hole.Node.Place = At(area);
            // The drawn ring leaves room for its glow.
            ring.Place = At(Around(area.Center, area.Size * (isRound ? 1.1f : 1) + new Vector2(4)));
            frame.Sprite = isRound ? "shine/ring" : "panels/picture_rim";
            looks = 2;
        }
        if (looks-- > 0) way = FreeWay();
        finger.Node.Position = FingerAt(way) + way.Side * 10 * MathF.Sin((float)(Time.Real * 6));
        finger.Node.Rotation = MathF.Atan2(-way.Side.X, way.Side.Y) * 180 / MathF.PI;
    }

    /// <summary>Shade from the rounded edge of the light outwards, to far beyond the window.</summary>
    void Cover(Rect area, float radius)
    {
        const int Steps = 16;
        var inner = area.Size / 2 - new Vector2(radius);
        shade.Corners.Clear();
        for (var i = 0; i < 4 * (Steps + 1); i++)
        {
            var (from, to) = (Edge(i), Edge((i + 1) % (4 * (Steps + 1))));
            foreach (var point in (ReadOnlySpan<Vector2>)[from.Near, from.Far, to.Far, from.Near, to.Far, to.Near])
                shade.Corners.Add(new(point, default, dusk));
        }

        (Vector2 Near, Vector2 Far) Edge(int number)
        {
            var (corner, step) = Math.DivRem(number, Steps + 1);
            var (sine, cosine) = MathF.SinCos((corner + (float)step / Steps) * MathF.PI / 2);
            var middle = area.Center + inner * new Vector2(corner is 0 or 3 ? 1 : -1, corner < 2 ? 1 : -1);
            var way = new Vector2(cosine, sine);
            return (middle + way * radius, middle + way * (Stage.Width + Stage.Height));
        }
    }

    Vector2 FingerAt((Vector2 Side, float Along) from) => lit.Center + new Vector2(from.Along * lit.Width / 2, 0)
        + from.Side * (lit.Size / 2 + new Vector2(Reach));

    /// <summary>Where the finger is inside the window and hides the fewest words and things.</summary>
    (Vector2, float) FreeWay()
    {
        Rect[] shown = [.. SeenOf(target?.GetAbove<baseUI>()?.Node ?? Stage.Scene)];
        return ways.MinBy(from =>
        {
            var area = Around(FingerAt(from), new(Finger));
            var outside = Finger * Finger - Overlap(area, Stage.Canvas);
            return 4 * outside + shown.Sum(part => Overlap(part, area));
        });

        static IEnumerable<Rect> SeenOf(Node node) => !node.On ? []
            : node.Get<UI_ItemInfo>() != null ? [node.CanvasBounds]
            : node.Get<Label>() is not { Text.Length: > 0 } label ? node.Children.SelectMany(SeenOf)
            : label.Align == Align.Middle ? [Around(node.Center, new(label.PreferredWidth, label.PreferredHeight))]
            : [node.CanvasBounds];

        static float Overlap(Rect one, Rect other)
        {
            var shared = one.Overlap(other);
            return MathF.Round(shared.Width * shared.Height);
        }
    }

    static Rect Around(Vector2 middle, Vector2 size) => new(middle.X - size.X / 2, middle.Y - size.Y / 2, size.X, size.Y);
    static Place At(Rect area) => Place.At(area.Center.X, area.Center.Y, area.Width, area.Height);
}
