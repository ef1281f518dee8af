using static Nivra.Content.Outlines;

namespace Nivra.Content;

// Floors, walls and windows. Patterns are see-through, so that the light on the surface below them stays.
sealed partial class Indoors
{
    /// <summary>Boards that run along v, each of its own tone, with joints and grain.</summary>
    public void Planks(Plane on, (double From, double To) u, (double From, double To) v, string colour, double wide = 22) =>
        Surface(on, Oblong(u.From, u.To, v.From, v.To), colour, () =>
        {
            var random = new Random(5);
            var (boards, grain) = (new List<string>(), "");
            for (var left = u.From; left < u.To; left += wide)
                for (double start = v.From, end; start < v.To; start = end)
                {
                    end = Math.Min(v.To, start + 90 + random.Next(200));
                    if (!Shows(on[left, end])) continue;
                    boards.Add(Path(on, Oblong(left, left + wide, start, end)));
                    var at = left + wide * (0.2 + random.NextDouble() * 0.6);
                    grain += Line(on, (at, start + (end - start) * 0.15), (at + 1, start + (end - start) * 0.6));
                }
            Mottle(boards, random, 0.4);
            s.Line(grain, Ink, 1, 0.14);
        });

    /// <summary>Square tiles; with a second colour they are chequered.</summary>
    public void Tiles(Plane on, (double From, double To) u, (double From, double To) v, string colour, double size = 50,
        string? second = null) => Surface(on, Oblong(u.From, u.To, v.From, v.To), colour, () =>
    {
        var (tiles, others) = (new List<string>(), "");
        for (var column = 0; u.From + column * size < u.To; column++)
            for (var row = 0; v.From + row * size < v.To; row++)
            {
                var (left, foot) = (u.From + column * size, v.From + row * size);
                if (!Shows(on[left, foot + size])) continue;
                tiles.Add(Path(on, Oblong(left, left + size, foot, foot + size)));
                if ((column + row) % 2 == 0) others += tiles[^1];
            }
        if (second != null) s.Fill(others, Tone(second, on[(u.From + u.To) / 2, (v.From + v.To) / 2]), 0.55);
        Mottle(tiles, new(6), 0.24);
    });

    /// <summary>Courses of bricks, ashlar or flagstones of uneven length.</summary>
    public void Stones(Plane on, (double From, double To) u, (double From, double To) v, string colour, double high = 30) =>
        Surface(on, Oblong(u.From, u.To, v.From, v.To), colour, () => Courses(on, u, v, high));

    /// <summary>The joints of <see cref="Stones"/> alone, for a surface of any outline.</summary>
    public void Courses(Plane on, (double From, double To) u, (double From, double To) v, double high)
    {
        var (random, stones) = (new Random(7), new List<string>());
        for (var foot = v.From; foot < v.To; foot += high)
            for (double left = u.From, right; left < u.To; left = right)
            {
                right = Math.Min(u.To, left + high * (1.2 + random.NextDouble() * 1.2));
                if (Shows(on[right, foot + high])) stones.Add(Path(on, Oblong(left, right, foot, foot + high)));
            }
        Mottle(stones, random, 0.26);
    }

    /// <summary>Wooden panelling up to a rail, with a skirting board.</summary>
    public void Wainscot(Plane wall, double from, double to, double high, string colour)
    {
        Surface(wall, Oblong(from, to, 0, high), colour);
        var count = Math.Max(1, (int)Math.Round((to - from) / 60));
        for (var i = 0; i < count; i++)
            Panel(wall, from + (to - from) * i / count + 7, from + (to - from) * (i + 1) / count - 7, 22, high - 14);
        Box(wall, (from, to), (0, 12), (0, 3), colour);
        Box(wall, (from, to), (high - 5, high), (0, 5), colour);
    }

    /// <summary>A sunken field in a door, a drawer or a wall.</summary>
    public void Panel(Plane on, double left, double right, double foot, double top)
    {
        var width = Contour(on[left, foot]) * 0.45;
        s.Fill(Path(on, Oblong(left, right, foot, top)), Ink, 0.14);
        s.Line(Line(on, (left, foot), (left, top), (right, top)), Ink, width, 0.45);
        s.Line(Line(on, (left, foot), (right, foot), (right, top)), "#ffe9cf", width * 0.8, 0.22);
    }

    /// <summary>Draws everywhere but in these openings, through which the layer behind is then seen.</summary>
    public void Around(Point3[][] openings, Action draw)
    {
        // A hole must run the other way round than the picture's edge.
        bool Clockwise(Spot[] all) => all.Zip([.. all[1..], all[0]], (a, b) => a.X * b.Y - a.Y * b.X).Sum() > 0;
        var holes = openings.Select(hole => Path(Clockwise([.. hole.Select(See)]) ? Enumerable.Reverse(hole) : hole));
        s.Within("M-9-9H729V1289H-9Z" + string.Concat(holes), draw);
    }

    /// <summary>A hole through a thick wall: its reveal, and beyond that whatever is drawn, or was there before.</summary>
    public void Opening(Plane wall, (double U, double V)[] outline, double thick, string reveal, Action beyond) =>
        s.Within(Path(wall, outline), () =>
        {
            Around([wall.Moved(0, 0, -thick)[outline]], () => Flat(wall, outline, reveal, 0));
            s.Within(Path(wall.Moved(0, 0, -thick), outline), beyond);
        });

    /// <summary>A window with a round head, glazing bars and a sill. The wall must be drawn <see cref="Around"/> it.</summary>
    public void Window(Plane wall, double left, double right, double foot, double top, string wood, int columns = 2, int rows = 3)
    {
        var (outline, glass, middle) = (Archway(left, right, foot, top), wall.Moved(0, 0, -14), wall[(left + right) / 2, foot]);
        var spring = top - (right - left) / 2;
        Opening(wall, outline, 14, Mix(wood, "#ffffff", 0.3), () =>
        {
            var bars = Enumerable.Range(1, columns - 1).Select(i => left + (right - left) * i / columns)
                .Select(u => Line(glass, (u, foot), (u, top)))
                .Concat(Enumerable.Range(1, rows).Select(i => foot + (spring - foot) * i / rows)
                    .Select(v => Line(glass, (left, v), (right, v))));
            Wire(string.Concat(bars) + Path(glass, outline), middle, 3, wood);
        });
        Wire(Path(wall, outline), middle, 8, wood);
        Box(wall, (left - 10, right + 10), (foot - 7, foot), (0, 12), wood);
    }

    /// <summary>
    /// Light that falls through a <see cref="Window"/> along a direction: a beam in the air, panes on the floor.
    /// </summary>
    public void Shaft(Plane wall, double left, double right, double foot, double top, Point3 along, string colour,
        double strength, int columns = 2, int rows = 3)
    {
        Point3 Landed(Point3 at) => at + along * (at.Y / -along.Y);
        var (wide, high) = ((right - left) / columns, (top - foot) / rows);
        for (var column = 0; column < columns; column++)
        {
            var (a, b) = (left + column * wide + 3, left + (column + 1) * wide - 3);
            s.Fill(Many(rows, row => Path(
                Oblong(a, b, foot + row * high + 3, foot + (row + 1) * high - 3).Select(at => Landed(wall[at.U, at.V])))),
                colour, strength);
            Beam([.. Oblong(a, b, foot, top - wide / 2).Select(at => wall[at.U, at.V])], along, colour, strength * 0.55);
        }
    }

    /// <summary>The lit air between an opening and the floor.</summary>
    public void Beam(Point3[] opening, Point3 along, string colour, double strength)
    {
        Point3[] landed = [.. opening.Select(at => at + along * (at.Y / -along.Y))];
        var (from, to) = (See(Point3.Middle(opening)), See(Point3.Middle(landed)));
        s.Fill(Path(Hull([.. opening, .. landed])), s.Gradient(from.X, from.Y, to.X, to.Y,
            $"0 {colour} 0", $"0.2 {colour} {strength:0.##}", $"1 {colour} 0"));
    }

    /// <summary>The points that a string around all of them would touch in the picture.</summary>
    IEnumerable<Point3> Hull(Point3[] all)
    {
        var first = all.MinBy(See);
        var at = first;
        for (var i = 0; i < all.Length && (i == 0 || at != first); i++)
        {
            yield return at;
            var from = See(at);
            at = all.Where(other => See(other) != from).Aggregate((best, other) =>
                (See(best).X - from.X) * (See(other).Y - from.Y) < (See(best).Y - from.Y) * (See(other).X - from.X)
                    ? other : best);
        }
    }

    /// <summary>Boards, tiles or stones: some lighter, some darker, and the joints between them.</summary>
    public void Mottle(List<string> pieces, Random random, double joints)
    {
        var kinds = pieces.ToLookup(_ => random.Next(4));
        s.Fill(string.Concat(kinds[0]), Ink, 0.1);
        s.Fill(string.Concat(kinds[1]), "#ffe9cf", 0.07);
        s.Line(string.Concat(pieces), Ink, 1.4, joints);
    }

    bool Shows(Point3 at) => See(at) is { X: > -360 and < 1080, Y: > -300 and < 1580 };
}
