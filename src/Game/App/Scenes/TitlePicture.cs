namespace Nivra.Game;

/// <summary>
/// Serin on a rail of the Observatory at dusk: the picture behind the title, and behind the start that follows it.
/// </summary>
public sealed class TitlePicture : Component, IUpdate
{
    /// <summary>Pixels that the nearest layer moves as the pointer crosses the window.</summary>
    const float Depth = 14;

    static readonly ParticleStyle
        twinkling = new()
        {
            Sprite = "title_twinkle", Rate = 2.4f, Head = 4, Shape = SpawnShape.Box, Speed = 0,
            Life = (1.5f, 3.5f), Size = (14, 34), Growth = [0, 1, .5f, 1, 0], Colors = [Color.White],
        },
        lanterns = new()
        {
            Sprite = "title_mote", Rate = 5, Head = 8, Shape = SpawnShape.Box, Speed = (12, 36), Angle = (65, 115),
            Life = (5, 10), Size = (8, 20), Growth = [0, 1, .7f, 1, 0], Colors = [Colors.Read("ffb347")],
        };

    /// <summary>The way of the letters out of Serin's bag, from the middle of the window.</summary>
    static readonly Vector2[] flight = [new(72, -60), new(250, -170), new(210, 190), new(460, 300)];

    /// <summary>Seconds that a letter is on its way.</summary>
    const float Airborne = 9;

    readonly List<(Node Layer, Vector2 Home, float Near)> layers = [];
    readonly Node outer, inner, name, star;
    readonly Node[] letters;
    readonly Puppet serin;
    Vector2 look;
    float now;

    /// <summary>The place without her, at once: the rest takes a moment.</summary>
    public static void Greet()
    {
        Assets.Prepare("title_sky", "title_land", "title_house");
        Stage.Scene.Add(Sky(), Land(), House());
    }

    static Image Sky() => Picture("title_sky", Place.At(0, 0, 800, 1280));
    static Image Land() => Picture("title_land", Place.BottomMiddle(0, -16, 800, 640));
    static Image House() => Picture("title_house", Place.BottomMiddle(-196, 128, 360, 640));

    public static void Prepare() => Assets.Prepare("title_ring_outer", "title_ring_inner", "title_cloud_far",
        "title_letter", "title_cloud_near", "title_twinkle", "title_mote", "title_rail", "title_star", "title_33031");

    /// <summary>The one on show goes on into the next scene as it is; else there is a new one.</summary>
    public static Node Take()
    {
        if (Stage.Scene.GetBelow<TitlePicture>() is not { } shown) return new TitlePicture().At(Place.Fill());
        shown.Node.MoveTo(null);
        return shown;
    }

    public TitlePicture()
    {
        Layer(.1f, Sky());
        Layer(.25f, Group(Place.At(0, -12, 760, 760),
            outer = Picture("title_ring_outer", Place.Fill()), inner = Picture("title_ring_inner", Place.Fill()))).Opacity = .8f;
        Layer(.2f, Drift("title_cloud_far", Place.BottomMiddle(-60, 470, 900, 220), 46));
        Layer(.3f, Land());
        Layer(.6f, House());
        Layer(.15f, new Particles(twinkling).At(Place.Top(620)));
        Layer(.45f, new Particles(lanterns).At(Place.Bottom(420)));
        Layer(.8f, Letter(-262, 230, 84, -14, 3.1), Letter(-306, 76, 52, 18, 3.7));
        Layer(1, Picture("title_rail", Place.At(0, -303, 800, 330)),
            serin = new Puppet($"title_{DefaultDataTBL.GetData(DefaultData.title_char_skin)}") { Watches = true }
                .At(Place.TopMiddle(-24, 206, 620, 1102)),
            star = Picture("title_star", Place.At(168, 308, 150, 150)));
        Layer(1.1f, letters = [.. Enumerable.Range(0, 7).Select(_ => Picture("title_letter", Place.At(0, 0, 76, 57)).Node)]);
        Layer(1.3f, Drift("title_cloud_near", Place.BottomMiddle(0, -20, 1000, 340), 30));
        Node.Add(new Box { Color = Color.Transparent, Lower = Colors.Read("1f1650") }.At(Place.Bottom(420)));
        var motto = Text(Texts.Motto, Place.TopMiddle(0, 240, 560, 40), 28, color: Colors.Read("ffeab8"));
        (motto.OutlineWidth, motto.Outline) = (4, Style.Night);
        name = Layer(.5f,
            Picture(World.Language == 1 ? "title/nivra" : "title/nivra_ko", Place.TopMiddle(0, 16, 600, 240), Fit.Contain),
            motto);
    }

    Node Layer(float near, params ReadOnlySpan<Node> parts)
    {
        var layer = Group(Place.Fill(), parts);
        Node.Add(layer);
        layers.Add((layer, layer.Position, near));
        return layer;
    }

    static Node Drift(string cloud, Place at, float way)
    {
        var picture = Picture(cloud, at).Node;
        picture.MoveBy(new(way, 0), 14).Ease(Ease.InOutQuad).Loop();
        return picture;
    }

    /// <summary>An overdue notice on its way.</summary>
    static Node Letter(float x, float y, float size, float turn, double time)
    {
        var letter = Picture("title_letter", Place.At(x, y, size, size * .75f)).Node;
        letter.Rotation = turn;
        letter.MoveBy(new(0, 18), time).Ease(Ease.InOutQuad).Loop();
        letter.TurnTo(turn * .3f, time * 1.3).Ease(Ease.InOutQuad).Loop();
        return letter;
    }

    /// <summary>The player comes in: Serin is delighted, and the picture opens towards him.</summary>
    /// <returns>How long that takes.</returns>
    public double Leave()
    {
        const double time = .9;
        serin.Expression = "happy";
        name.FadeTo(0, time * .6);
        Node.ScaleTo(1.14f, time).Ease(Ease.InQuad);
        return time;
    }

    public void Update()
    {
        now += Time.Delta;
        (outer.Rotation, inner.Rotation) = (now * -1.5f, now * 2.2f);
        var aim = Vector2.Clamp(Pointer.Position / new Vector2(Stage.Width / 2, Stage.Height / 2), -Vector2.One, Vector2.One);
        look += (aim - look) * Math.Min(1, Time.Delta * 2);
        star.Scale = new(1 + .08f * MathF.Sin(now * 2.4f));
        for (var i = 0; i < letters.Length; i++) Fly(letters[i], (now / Airborne + (float)i / letters.Length) % 1, i % 2 * 2 - 1);
        foreach (var (layer, home, near) in layers) layer.Position = home - look * Depth * near;
    }

    /// <param name="way">How much of it lies behind the letter.</param>
    static void Fly(Node letter, float way, int side)
    {
        var (a, b, c) = (Vector2.Lerp(flight[0], flight[1], way), Vector2.Lerp(flight[1], flight[2], way),
            Vector2.Lerp(flight[2], flight[3], way));
        letter.Position = Vector2.Lerp(Vector2.Lerp(a, b, way), Vector2.Lerp(b, c, way), way);
        letter.Rotation = side * (24 - 30 * MathF.Sin(way * 9));
        letter.Scale = new(.4f + .7f * way);
        letter.Opacity = Math.Min(1, way * 12);
    }
}
