/*
 * Builds the stage on which a summoned card makes its entrance. The constructor creates the whole
 * tree in one call and keeps in fields the parts that the rest of the class may need to reach. The
 * layers run from back to front: scenery and sky, halo and particles, the figure, the light, the
 * card, the plate with the words, and the flash over everything.
 */
namespace Nivra.Game;

sealed partial class SummonEntrance
{
    /// <summary>Her home lies in the blue of evening, so that she and her light stand out from it.</summary>
    static readonly Color dusk = Colors.Read("7474cc");

    readonly Live2DModel model = new Live2DModel(Place.BottomMiddle(0, -270, 864, 1536), withGround: false).At(Place.Fill());
    /// <summary>
    /// Two lights with different places in the order: halo is added before the figure and shines
    /// from behind, light comes after it and lies in front.
    /// </summary>
    readonly SummonLight light = new(), halo = new(even: true);
    readonly CardInfoUI face = new(), keepsake = new();
    readonly Particles burst = new(SummonSparks.Burst(1));
    readonly Particles sparks = new(SummonSparks.Rising(1)), feathers = new(SummonSparks.Feathers);
    readonly Scenery ground = new() { Color = dusk };
    readonly Image aide, night, aurora, rim, rule, medal;
    /// <summary>
    /// Within card, reverse and glare are added after the face and cover it while they are visible.
    /// </summary>
    readonly Node figure, card, reverse, glare, plate, newObj, hint, flash;
    readonly Label name, title, line;

    public SummonEntrance()
    {
        // Takes no touches itself although the hint asks for one, so the screen around it has to
        // receive them.
        Node.Touchable = model.Node.Touchable = false;
        // The night reaches 200 past both sides and the rim goes beyond the card, so what sticks
        // out of the component must be cut off.
        Node.Clips = true;
        // The order of the arguments is the order of the layers, so moving one changes what it
        // covers. The plate's shade is two boxes: the upper 260 go from clear to .86, and the
        // lower one starts at the same .86, so no edge shows between them. Change these two values
        // together.
        Node.Add(
            ground,
            night = Picture("places/altar/far", Place.Fill(-200, 0, -200, -1000), Fit.Cover),
            aurora = Picture("summon/aurora", Place.TopMiddle(0, -200, 1200, 800)),
            halo.At(Place.At(0, 270, 760, 760)),
            sparks.At(Place.Fill()), feathers.At(Place.Fill()), burst.At(Place.At(0, 220, 10, 10)),
            figure = Group(Place.Fill(), model, aide = Picture("", Place.BottomMiddle(0, 374, 680, 1208), Fit.Contain)),
            light.At(Place.At(0, 40, 1100, 1100)),
            card = Group(Place.At(0, 40, 320, 400),
                face.At(Place.Fill()),
                reverse = Picture("summon/reverse", Place.Fill()),
                glare = new Box { Color = Colors.Read("fffbe6"), Radius = 24 }.At(Place.Fill(14, 14, 14, 14)),
                rim = Picture("", Place.Fill(-16, -20, -16, -20))),
            plate = Group(Place.Bottom(524),
                new Box { Color = Style.Shade.Fade(0), Lower = Style.Shade.Fade(.86f) }.At(Place.Top(260)),
                new Box { Color = Style.Shade.Fade(.86f), Lower = Style.Shade }.At(Place.Fill(top: 260)),
                rule = Picture("", Place.BottomMiddle(0, 148, 660, 60)),
                keepsake.At(Place.BottomLeft(32, 204, 160, 200)),
                medal = Picture("", Place.BottomLeft(204, 324, 104, 104), Fit.Contain),
                name = new Label("", 64) { Align = Align.Left, OutlineWidth = 6, Outline = Style.Dark, Shrink = true }
                    .At(Place.BottomLeft(212, 248, 480, 84)),
                title = Count(Place.BottomLeft(216, 212, 480, 36), Style.Body, Align.Left),
                line = Text("", Place.Bottom(96, up: 60, side: 72), wrap: true),
                newObj = Picture("marks/new", Place.BottomRight(32, 316, 96, 96), Fit.Contain),
                hint = CloseHint(20, Texts.TouchToGoOn)),
            flash = new Box { Color = Colors.Read("fff4f0") }.At(Place.Fill()));
        (aurora.Glow, aurora.Color, night.Color) = (true, Color.White.Fade(.6f), dusk);
        keepsake.Node.Rotation = 5;
        // Hides model and aide together, since both are children of figure.
        figure.Hide();
    }
}
