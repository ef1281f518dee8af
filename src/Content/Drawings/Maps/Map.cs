using static Nivra.Content.Maps.Paints;

namespace Nivra.Content.Maps;

/// <summary>
/// A place seen from high above, with the road of its stages. The game learns the roads from a table that is written with the
/// pictures. Its header covers them down to y = 110, and the boss stands some 170 pixels tall on the last stage.
/// </summary>
abstract partial class Map(string name, int theme, Road road)
{
    protected const double Wide = Road.Width, High = Road.Height;

    protected readonly Sketch s = new(Wide, High);
    protected readonly Random random = new(theme);

    readonly List<Placed> things = [];
    readonly List<Region> inSight = [];

    /// <param name="Landmark">Placed by hand: nothing may hide it.</param>
    sealed record Placed(Prop Prop, Spot At, double Size, bool Landmark = false)
    {
        public double Reach => Prop.Reach * Math.Abs(Size);
        public double Height => Prop.Height * Math.Abs(Size);

        public bool Covers(Spot spot, double room) =>
            Math.Abs(spot.X - At.X) < Reach + room && spot.Y < At.Y + room * Slant + 4
                && spot.Y > At.Y - Height * 0.85 - room * Slant;

        public bool Crowds(Placed other) => other.Reach > 0
            && (double.Hypot(other.At.X - At.X, (other.At.Y - At.Y) / Slant) < (Reach + other.Reach) * 0.85
                || other.Landmark && Covers(other.At + (0, -4), other.Reach * 0.5));
    }

    public static void Write(Folder places, Folder tables)
    {
        Map[] maps =
        [
            new LakeMap(), new WoodMap(), new RavineMap(), new PassMap(), new DesertMap(), new HarbourMap(), new CityMap(),
            new EdgeMap(), new FestivalMap(),
        ];
        foreach (var map in maps) places.Save(map.FileName, map.Draw());
        tables.Write("table_road.csv", ["theme" + Many(Road.Stages + 1, _ => ",x,y"), .. maps.Select(map => map.Row)]);
    }

    string FileName => $"map_{name}";
    string Row => $"{theme},{string.Join(',', road.Places)}";

    protected abstract void Far();
    protected abstract void Middle();
    protected abstract void Near();

    Sketch Draw()
    {
        Far();
        s.Nearer();
        Middle();
        s.Nearer();
        Near();
        return s;
    }

    protected Spot Stage(double stage) => (road.At(stage).X, road.At(stage).Y);

    /// <summary>Gives a thing its place; it is drawn by <see cref="Raise"/>.</summary>
    protected void Place(Prop prop, double x, double y, double size = 1) =>
        things.Add(new(prop, (x, y), size * Road.Depth(y), true));

    protected void Place(Prop prop, params Spot[] spots)
    {
        foreach (var (x, y) in spots) Place(prop, x, y);
    }

    /// <summary>Nothing that is strewn will stand in these or in front of them.</summary>
    protected void KeepInSight(params Region[] regions) => inSight.AddRange(regions);

    /// <summary>Places things wherever they neither hide the road nor stand in each other.</summary>
    protected void Strew(Region region, int count, double size, params Prop[] props)
    {
        Spot[] way = [.. Enumerable.Range(0, Road.Stages * 10 + 1).Select(i => Stage(i / 10.0))];
        for (var attempt = count * 60; attempt > 0 && count > 0; attempt--)
        {
            var at = region.Any(random);
            var thing = new Placed(props[random.Next(props.Length)], at,
                size * random.Between(0.8, 1.15) * Math.Pow(Road.Depth(at.Y), 2));
            if (!region.Holds(at + (-thing.Reach / 2, 0)) || !region.Holds(at + (thing.Reach / 2, 4)) || things.Any(thing.Crowds)
                || way.Where((spot, i) => thing.Covers(spot, i == way.Length - 1 ? 92 : i % 10 == 0 ? 56 : 24)).Any()
                || inSight.Any(open => open.Holds(at) || open.Holds(at + (0, -thing.Height * 0.6)))) continue;
            things.Add(thing);
            count--;
        }
    }

    /// <summary>Draws all that has been placed, the farthest first.</summary>
    protected void Raise()
    {
        foreach (var thing in things.OrderBy(thing => thing.At.Y)) s.Stamp(thing.Prop.Draw, thing.At.X, thing.At.Y, thing.Size);
    }
}
