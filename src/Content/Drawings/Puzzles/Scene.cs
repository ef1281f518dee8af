using static Nivra.Content.Puzzles.Paints;

namespace Nivra.Content.Puzzles;

/// <summary>One way to fill a spot: the middle and side of the sprite, and where its foot is if it stands.</summary>
sealed record Hiding(int Spot, int Thing, Prop Prop, double X, double Y, double Size, int Turn, double Foot);

/// <summary>A crowded picture of 720×720, furnished from back to front, and the spots in it where things can be left.</summary>
/// <param name="eye">Where everything that leads into the picture meets.</param>
abstract partial class Scene(Spot eye)
{
    protected const int Side = 720;

    protected readonly Sketch s = new(Side, Side);

    /// <summary>The scene itself, behind all that is loose.</summary>
    public Sketch Back => s;

    /// <summary>Lies over the loose things: what they stick in or peep out behind, and the light that falls on all.</summary>
    public Sketch Front { get; } = new(Side, Side);

    public List<Hiding> Hidings { get; } = [];

    /// <summary>Where the aides are: what the tile of a page shows of the scene.</summary>
    public List<Spot> Sights { get; } = [];

    public static readonly Prop Shadow = new(60, 0, s => s.Haze(0, 0, 35, 9, Dusk, 0.9));

    /// <summary>Stands or hangs among props like one of them, and keeps its place free for any thing that fits.</summary>
    protected static readonly Prop Free = new(46, 46, _ => { });

    /// <summary>At the size of their neighbours, the things would catch the eye first.</summary>
    const double Modest = 0.88;

    int spots;

    protected void Put(Prop prop, double x, double y, double size = 1, int turn = 0)
    {
        if (prop == Free) size *= Modest;
        if (Keeps(prop, Pose.Standing, size, thing => (x, y - thing.Height * size / 2), turn, foot: y)) return;
        s.At(x + 3, y - 1, prop.Width * Math.Abs(size) / 46, () => s.Stamp(() => Shadow.Draw(s)));
        Paint(prop, x, y, size, turn);
    }

    /// <summary>By its top, from a nail or a line.</summary>
    protected void Hang(Prop prop, double x, double y, double size = 1, int turn = 0)
    {
        if (prop == Free) size *= Modest;
        Spot Down(double far) => (x, y) - Polar(far * size, turn);
        if (!Keeps(prop, Pose.Hanging, size, thing => Down(thing.Height / 2 - 2), turn))
            Paint(prop, Down(prop.Height).X, Down(prop.Height).Y, size, turn);
    }

    /// <summary>By its middle, flat on a table or the floor.</summary>
    protected void Lay(Prop prop, double x, double y, int turn, double size = 1)
    {
        if (Keeps(prop, Pose.Lying, size, _ => (x, y), turn)) return;
        s.Haze(x + 3, y + 6, prop.Side * size * 0.6, 14 * size, Dusk, 0.4);
        s.At(x, y, size, turn, () => Paint(prop, 0, prop.Height / 2));
    }

    /// <summary>
    /// Something open at the top, with what <paramref name="holds"/> draws or tucks between its far rim and its near side.
    /// </summary>
    protected void Holder(Prop near, double x, double y, double size, Ramp rim, Action holds)
    {
        var radius = (near.Width / 2 - 2) * size;
        var mouth = Disc(x, y - (near.Height - 3) * size, radius, radius / 5);
        s.Footing(x, y - 3, radius);
        s.Fill(mouth, rim.Line).Rod(mouth, rim, 3);
        holds();
        Front.At(x, y, size, () => near.Draw(Front));
    }

    /// <summary>A spot in the mouth of a <see cref="Holder"/>: a fifth of the thing is inside.</summary>
    protected void Tuck(double x, double y, int turn, double size = 1) =>
        Keeps(Free, Pose.Tucked, size, thing => (x, y) + Polar(thing.Height * size * 0.3, turn), turn);

    /// <summary>A spot on a board or a cloth, for what is pinned there or has settled there.</summary>
    protected void Pin(double x, double y, int turn) => Keeps(Free, Pose.Pinned, Modest, _ => (x, y), turn);

    /// <summary>A spot that only wings can reach.</summary>
    protected void Perch(double x, double y, int turn) => Keeps(Free, Pose.Perched, Modest, _ => (x, y), turn);

    /// <summary>Props spread evenly along a shelf.</summary>
    protected void Row(double left, double right, double y, params Prop[] props)
    {
        foreach (var (prop, x) in Spread(left, right, props))
            Put(prop, x, y);
    }

    /// <summary>Props on hooks along a bar.</summary>
    protected void Rail(double left, double right, double y, Ramp bar, params Prop[] props)
    {
        s.Line($"M{left + 3} {y + 6}H{right + 3}", Dusk, 5, 0.25).Rod($"M{left} {y}H{right}", bar, 4.5)
            .Cel(Disc(left, y, 4.5) + Disc(right, y, 4.5), bar, 1.5);
        foreach (var (prop, x) in Spread(left, right, props))
        {
            if (prop != Free && !prop.IsLoose)
                s.Haze(x + 7, y + 16 + prop.Height * 0.6, prop.Width * 0.8, prop.Height * 0.65, Dusk, 0.45);
            Hang(prop, x, y + 8);
            s.Rod($"M{N(x)} {y - 3}v9q3 7 -3 6", Steel, 1);
        }
    }

    protected void Nail(Prop prop, double x, double y, int turn = 0, double size = 1)
    {
        if (prop != Free && !prop.IsLoose)
            s.Haze(x + 6, y + 6 + prop.Height * size * 0.55, prop.Width * size * 0.8, prop.Height * size * 0.7, Dusk, 0.5);
        Hang(prop, x, y, size, turn);
        s.Inked(Disc(x, y + 1, 2), Gold.Ground, 2);
    }

    /// <summary>On a string from above.</summary>
    protected void Dangle(Prop prop, double x, double from, double to, double size = 1)
    {
        s.Rod($"M{x} {from}V{to + 3}", Straw, 0.9);
        Hang(prop, x, to, size);
    }

    /// <param name="wears">Drawn on the aide, in its own units of about 280 from foot to crown.</param>
    protected void Aide(string name, double x, double y, double size, string eyes = "open", int turn = 0, Action? wears = null)
    {
        Sights.Add((x, y - 150 * size * Math.Cos(turn * Math.PI / 180)));
        s.At(x, y, size, turn, () =>
        {
            Companions.Draw(s, name, eyes);
            wears?.Invoke();
        });
    }

    protected void Paint(Prop prop, double x, double y, double size = 1, double turn = 0) =>
        s.At(x, y, size, turn, () => s.Stamp(() => prop.Draw(s)));

    static IEnumerable<(Prop, double)> Spread(double left, double right, Prop[] props)
    {
        var gap = (right - left - props.Sum(prop => prop.Width)) / (props.Length + 1);
        foreach (var prop in props)
        {
            yield return (prop, left + gap + prop.Width / 2);
            left += gap + prop.Width;
        }
    }

    /// <summary>Notes a spot for the game to fill, if this is no prop to be painted.</summary>
    bool Keeps(Prop prop, Pose pose, double size, Func<Prop, Spot> middle, int turn, double foot = 0)
    {
        if (prop != Free && !prop.IsLoose) return false;
        spots++;
        if (prop.IsLoose)
        {
            if (Hidings.Exists(other => other.Prop.Name == prop.Name))
                throw new InvalidOperationException($"{prop.Name} is loose twice");
            Add(Things.All.Length + spots, prop, turn);
        }
        else
            foreach (var (i, (thing, poses)) in Things.All.Index())
                if (poses.HasFlag(pose)) Add(i + 1, thing, Things.Turn(thing, pose, turn));
        return true;

        void Add(int number, Prop thing, int turned) =>
            Hidings.Add(new(spots, number, thing, middle(thing).X, middle(thing).Y, thing.Side * size, turned, foot));
    }

    /// <summary>A point moved into the picture by a share of its way to the eye.</summary>
    protected Spot Deeper(double x, double y, double depth) => Lerp((x, y), eye, depth);
}
