/*
 * Builds the node tree of the skill window and fits it to whoever is shown. The constructor
 * creates the nodes once, mostly without place, picture or colour, and hides them. For each
 * showing, Show sets the side, then calls Arrange for places and sizes and Paint for colours and
 * particles, both of which read that side. Move then animates the same nodes every frame, so what
 * is set here is the resting state it starts from.
 */
namespace Nivra.Game;

public sealed partial class SkillCut
{
    public const string Window = "effects/cut";

    /// <summary>The window as it is drawn: its height, and by how much it rises from left to right.</summary>
    const float Tall = 520, Rise = 96;

    /// <summary>The slant of that rise, in degrees.</summary>
    const float Slant = 7.6f;

    /// <summary>Each side has its half of the field. The window stands a little higher, since the name hangs below it.</summary>
    static readonly (float Mine, float Theirs) full = (-340, 190), small = (-460, 200);

    static readonly Stamp rush = new(StampPlace.Caster, "effects/streak", .6f)
    {
        Count = 46, Size = (5, 16), Wide = 24, From = 1, Spread = 420,
        Speed = (900, 2000), Angle = 0, Delay = (-.3f, 1.2f), Opacity = .6f,
    };

    static readonly Stamp glint = new(StampPlace.Caster, "effects/spark", .5f)
    {
        Count = 16, Size = (30, 90), From = .2f, Spread = 380, Speed = (40, 200), Angle = 0, Delay = (.1f, .9f),
    };

    readonly Box shade = new Box { Color = Style.Shade }.At(Place.Fill());
    readonly Box light = new Box().At(Place.Fill()), flash = new Box().At(Place.Fill());
    readonly Stamps behind = new Stamps(64).At(Place.Fill()), before = new Stamps(32).At(Place.Fill());
    readonly Puppet monster = new();
    /// <summary>
    /// The stage carries all but the shade, so Arrange can shift the window, figure and name
    /// together while the dark still covers the whole field.
    /// </summary>
    readonly Node stage, window, upper, stand, figure, plate;
    readonly Image heroine, glow, rays, rune, sign, icon, dots, moreDots, edge, underline;
    readonly Label name, who;

    public SkillCut()
    {
        // Children are listed from back to front, which puts the flash over everything else in the
        // window.
        window = Group(Place.At(0, 0, Stage.Width, Tall), light,
            dots = Picture("effects/dots", Place.BottomLeft(0, 0, Stage.Width, 240)),
            moreDots = Picture("effects/dots", Place.TopLeft(0, 0, Stage.Width, 240)),
            rays = Picture("shine/rays", default), glow = Picture("shine/glow", default), rune = Picture("effects/rune", default),
            behind, sign = Picture("", default), flash);
        window.Attach(new Mask(Window));
        // Of the two lines only the edge is kept in a field, because Paint gives it the element's
        // colour; the inner one keeps its own. The plate's pair of lines works the same way.
        upper = Group(default, edge = Line(Place.Fill()), Line(Place.Fill(0, 8, 0, 8)));
        stand = Group(default, figure = Group(Place.Fill(), heroine = Picture("", default), monster));
        stand.Attach(new Mask("effects/cut_above"));
        plate = Group(default,
            new Box { Color = Style.Shade, Lower = Style.Night }.At(Place.Fill(-200, 0, -200, 0)),
            Line(Place.Top(8, down: -4, side: -200)), underline = Line(Place.Bottom(8, up: -4, side: -200)),
            icon = Picture("", Place.MiddleLeft(44, 0, 88, 88)),
            who = Text("", Place.TopLeft(152, 8, 480, 30), Style.Body, Align.Left),
            name = Heading("", Place.BottomLeft(150, 10, 530, 70)));
        Node.Add(shade, stage = Group(Place.Fill(), window, upper, stand, before, plate));
        (name.Size, name.Weight, name.Align) = (54, 1.4f, Align.Left);
        // The second band of dots is the same picture as the first, turned over for the top of the
        // window.
        rays.Glow = glow.Glow = rune.Glow = moreDots.FlipY = true;
        Node.Touchable = false;
        Node.Hide();
    }

    /// <summary>A picture, because a slanted box has steps in its edges.</summary>
    static Image Line(Place at) => Picture("effects/cut_line", at);

    /// <summary>Only the lower edge of the window cuts her off: her head stands out above it.</summary>
    void Arrange(bool isFull)
    {
        // The window keeps its width and is only squeezed in height: 416 for a full cut, 312 for a
        // small one.
        var (height, size) = isFull ? (Tall * .8f, 1.1f) : (Tall * .6f, .8f);
        // Half the distance between the slanted edges, measured at the middle of the window. At a
        // height of 416 the rise is 76.8, so half is 169.6 and the edges cross the middle at 169.6
        // above and below.
        var half = (height - Rise * height / Tall) / 2;
        var (place, lift) = isFull ? (full, 88) : (small, 176);
        stage.Position = new(0, (side < 0 ? place.Mine : place.Theirs) + lift);
        window.Resize(Stage.Width, height);
        upper.Place = Place.At(0, half, 800, 24);
        // Squeezing the height flattens the slope, so lines and plate must turn by the same share:
        // 7.6 degrees become 6.08 for a full cut and 4.56 for a small one.
        upper.Rotation = plate.Rotation = Slant * height / Tall;
        // Twice as tall as the window, with the same bottom: at a height of 416 it reaches from
        // -208 to 624, which leaves room for the head.
        stand.Place = Place.At(0, height / 2, Stage.Width, 2 * height);
        heroine.Node.Place = Place.BottomMiddle(0, -260 * size, 840 * size, 1020 * size);
        heroine.FlipX = side > 0;
        monster.Node.Place = Place.BottomMiddle(0, 8, 432 * size, 432 * size);
        rays.Node.Place = glow.Node.Place = Place.At(side * 110, 40, 1100, 1100);
        sign.Node.Place = Place.At(0, 0, .52f * height, .65f * height);
        rune.Node.Place = Place.At(side * 110, 40, 640, 640);
        // With a height of 116 and its middle 52 below the window's lower edge, the plate overlaps
        // that edge by 6, so no gap shows between them. Move later replaces only X and keeps this
        // Y.
        plate.Place = Place.At(0, -half - 52, Stage.Width, 116);
    }

    void Paint(ElementLook colors)
    {
        // Works on any element, since all tints are derived from its three inks. The opacity of
        // the flash is left to Move.
        var (bright, usual, deep) = (colors.Of(Ink.Bright), colors.Of(Ink.Element), colors.Of(Ink.Deep));
        (light.Color, light.Lower, sign.Sprite) = (Color.Lerp(deep, Style.Shade, .5f), deep, colors.Sign);
        (glow.Color, rays.Color, rune.Color, dots.Color, moreDots.Color) =
            (usual, usual.Fade(.6f), bright.Fade(.5f), usual.Fade(.45f), Style.Shade.Fade(.3f));
        edge.Color = underline.Color = flash.Color = usual;
        name.Lower = who.Color = bright;
        Strew(behind, rush, bright);
        Strew(before, glint, bright);
    }

    /// <summary>
    /// Clears first, because the layers are reused and the last showing's stamps would otherwise
    /// remain. For rush the offset is 900 / 4 = 225 towards the caster's own side. The heading is
    /// 7.6 degrees from the left and 187.6 from the right, so both run along the same slant in
    /// opposite directions.
    /// </summary>
    void Strew(Stamps layer, Stamp row, Color color)
    {
        layer.Clear();
        for (var i = 0; i < row.Count; i++)
            layer.Add(row, new(side * row.Speed.From / 4, 0),
                float.DegreesToRadians(side < 0 ? Slant : 180 + Slant), color, 0, 1);
    }
}
