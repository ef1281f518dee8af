using static Nivra.Content.Indoors;
using static Nivra.Content.Land;
using static Nivra.Content.Outlines;

namespace Nivra.Content;

/// <summary>What stands or hangs in the places of several modes.</summary>
static class Props
{
    public const string Iron = "#565b7c", Steel = "#c9d4f0";

    /// <summary>The floor, with its 0,0 at a point.</summary>
    public static Plane Around(Point3 at) => Plane.Level() with { Origin = at };

    /// <summary>A cloth with a star that hangs from a rod at the origin of its plane.</summary>
    public static void Banner(this Indoors room, Plane on, double wide, double length, string colour)
    {
        var (s, at, half) = (room.Sketch, on[0, -length / 2], wide / 2);
        var tones = room.Tones(colour, at);
        string Cut(double inset) => room.Path(on, Curve.Closed($"{N(inset - half)},0! {N(half - inset)},0! " +
            $"{N(half * 0.98 - inset)},{N((half - length) / 2)} {N(half * 1.06 - inset)},{N(inset * 0.6 + half - length)}! " +
            $"{N(half * 0.08)},{N(inset * 1.5 - length)}! {N(inset - half * 0.94)},{N(inset * 0.6 + half - length)}! " +
            $"{N(inset - half * 1.02)},{N((half - length) / 2)}"));
        string Fold(double u, double width, double reach) => room.Path(on, Curve.Strand(
            $"{N(half * u)},0,{N(wide * width * 0.4)} {N(half * (u - 0.08))},{N(-length * reach * 0.6)},{N(wide * width)} " +
            $"{N(half * u)},{N(-length * reach)},0"));
        s.Line(Cut(0), room.Ink(at), room.Contour(at));
        s.Fill(Cut(0), tones.Ground);
        s.Line(Cut(wide * 0.08), room.Tone("#ffd76e", at), wide * 0.035 * room.Scale(at));
        s.Fill(room.Path(on, Star(0, wide * 0.85 - length, wide * 0.3)), room.Tone("#ffe08a", at));
        s.Line(room.Path(on, Arc(0, wide * 0.85 - length, wide * 0.34, steps: 24)), room.Tone("#ffd76e", at),
            wide * 0.015 * room.Scale(at));
        s.Within(Cut(0), () =>
        {
            s.Fill(Fold(0.95, 0.26, 1.1) + Fold(0.2, 0.13, 0.8) + Fold(-0.55, 0.08, 0.6), tones.Line, 0.36);
            s.Fill(Fold(-0.25, 0.07, 0.7) + Fold(-0.9, 0.06, 0.9), tones.Light, 0.25);
        });
        room.Tube(on[-half * 1.2, 0], on[half * 1.2, 0], wide * 0.03, Brass);
    }

    /// <summary>A point of a cord that sags between two others.</summary>
    public static Point3 Slack(Point3 from, Point3 to, double sag, double part) =>
        from.Towards(to, part) - (0, 4 * sag * part * (1 - part), 0);

    public static string Cord(this Indoors room, Point3 from, Point3 to, double sag) =>
        room.Line(Enumerable.Range(0, 21).Select(i => Slack(from, to, sag, i / 20.0)));

    public static void Bunting(this Indoors room, Point3 from, Point3 to, double sag, int count, params string[] colours)
    {
        var (s, size) = (room.Sketch, (to - from).Length / count);
        for (var i = 0; i < count; i++)
        {
            Point3 a = Slack(from, to, sag, (i + 0.1) / count), b = Slack(from, to, sag, (i + 0.9) / count),
                tip = a.Towards(b, 0.6 + i * 7 % 4 * 0.09) - (0, size * 1.1, 0);
            var tones = room.Tones(colours[i % colours.Length], a);
            s.Line(room.Path(a, b, tip), room.Ink(a), room.Contour(a));
            s.Fill(room.Path(a, b, tip), tones.Ground);
            s.Fill(room.Path(a.Towards(b, 0.68), b, tip), tones.Shade);
        }
        room.Wire(room.Cord(from, to, sag), from.Towards(to, 0.5), 0.8, Paper);
    }

    /// <summary>Links that are seen from the front and from the side in turn.</summary>
    public static void Chain(this Indoors room, Point3 from, Point3 to, double sag, double link, string colour = Iron)
    {
        var count = (int)(((to - from).Length + sag) / link);
        var (rings, bars) = ("", "");
        for (var i = 0; i < count; i++)
        {
            Spot a = room.See(Slack(from, to, sag, (i - 0.2) / count)), b = room.See(Slack(from, to, sag, (i + 1.2) / count));
            double dx = b.X - a.X, dy = b.Y - a.Y;
            string Half(double way) => $"c{N(dy * 0.4 * way)} {N(-dx * 0.4 * way)} {N((dx + dy * 0.4) * way)} " +
                $"{N((dy - dx * 0.4) * way)} {N(dx * way)} {N(dy * way)}";
            if (i % 2 == 0) rings += $"M{N(a.X)} {N(a.Y)}{Half(1)}{Half(-1)}";
            else bars += Polyline(a, b);
        }
        room.Wire(rings, from.Towards(to, 0.5), link * 0.22, colour);
        room.Wire(bars, from.Towards(to, 0.5), link * 0.26, colour);
    }

    /// <summary>A fluted column; a broken one ends in a jagged stump.</summary>
    public static void Column(this Indoors room, Point3 foot, double radius, double high, string stone, bool broken = false)
    {
        var (s, scale) = (room.Sketch, room.Scale(foot) * radius);
        room.Box((foot.X - radius * 1.35, foot.X + radius * 1.35), (foot.Y, foot.Y + radius * 0.6),
            (foot.Z - radius * 1.35, foot.Z + radius * 1.35), stone);
        room.Turned(foot, "1.25,.6 1.32,.78 1.2,.95! 1.1,.96 1.12,1.1", stone, size: radius);
        var (x, low) = room.See(foot + (0, radius * 1.1, 0));
        var (top, tones) = (room.See(foot + (0, high, 0)).Y, room.Tones(stone, foot + (0, Math.Min(high / 2, 260), 0)));
        var bow = scale * Math.Clamp((room.Eye.Y - foot.Y - radius) / foot.Z, 0, 0.5);
        var end = broken ? new[] { 0.5, -0.1, 0.25, -0.5, -0.3, -0.9 } : [0, 0];
        var edge = end.Select((dy, i) => (x + scale * (0.9 - 1.8 * i / (end.Length - 1)), top + dy * scale));
        var shaft = $"M{N(x - scale)} {N(low)}A{N(scale)} {N(bow)} 0 0 0 {N(x + scale)} {N(low)}L{Polygon(edge)[1..]}";
        if (!broken) room.Turned(foot + (0, high, 0), ".9,-.1 1.02,0 .95,.15! .95,.2 1.1,.6 1.45,.9", stone, size: radius);
        s.Line(shaft, room.Ink(foot), room.Contour(foot));
        s.Fill(shaft, s.Gradient(x - scale, 0, x + scale, 0, "0 " + tones.Ground, "0.12 " + tones.Light, "0.3 " + tones.Ground,
            "0.62 " + tones.Ground, "0.62 " + tones.Shade, "1 " + Land.Mix(tones.Shade, tones.Line, 0.3)));
        s.Within(shaft, () =>
        {
            s.Line(string.Concat(new[] { -0.78, -0.44, 0, 0.44, 0.78 }
                .Select(u => Polyline((x + u * scale, low), (x + u * scale * 0.9, top - scale)))), tones.Line, scale * 0.1, 0.28);
            for (var y = low - scale * 3; y > Math.Max(top, -50); y -= scale * 3.2)
                s.Line($"M{N(x - scale)} {N(y)}q{N(scale)} {N((y - room.See(room.Eye + (0, 0, 99)).Y) / 500 * scale)} " +
                    $"{N(scale * 2)} 0", tones.Line, 1.4, 0.6);
        });
        if (!broken)
            room.Box((foot.X - radius * 1.45, foot.X + radius * 1.45),
                (foot.Y + high + radius * 0.9, foot.Y + high + radius * 1.35),
                (foot.Z - radius * 1.45, foot.Z + radius * 1.45), stone);
    }

    /// <summary>Tongues of fire on a point of the picture, 100 high at a size of 1.</summary>
    public static void Blaze(Sketch s, Spot at, double size, string outer = "#ff7a3d", string inner = "#ffd45c")
    {
        Light(s, at.X, at.Y - 34 * size, 170 * size, outer, 0.55);
        Put(s, at.X, at.Y, size, () =>
        {
            s.Fill(Curve.Closed("0,4 -30,-8 -36,-34 -30,-58! -24,-44 -16,-42! -14,-70 2,-88 0,-108! 18,-84 20,-54! 28,-58 " +
                "32,-70! 39,-36 30,-8") + Leaf((-18, -84), 18, -80), outer);
            s.Fill(Curve.Closed("0,3 -22,-8 -22,-34! -12,-28! -6,-52 5,-72! 11,-50 14,-32! 23,-42! 22,-10"), inner);
            s.Fill(Curve.Closed("0,2 -11,-8 -6,-22 2,-38! 9,-20 10,-6"), "#fffbe8");
        });
    }

    public static void Brazier(this Indoors room, Point3 foot, string stone, double size = 1, string outer = "#ff7a3d",
        string inner = "#ffd45c")
    {
        room.Shadow(foot, 34 * size);
        room.Turned(foot, "30,0 30,10! 22,11 15,26 13,66 19,78! 23,79 23,85", stone, size: size);
        room.Turned(foot + (0, 85 * size, 0), "9,0 26,10 36,26! 39,27 39,31", Brass, inner, size);
        Blaze(room.Sketch, room.See(foot + (0, 113 * size, 0)), room.Scale(foot) * size * 0.8, outer, inner);
    }

    /// <summary>A round floor of stones laid in rings, as high as its middle.</summary>
    public static void Dais(this Indoors room, Point3 middle, double radius, double thick, string stone, int rings = 3)
    {
        var (s, top, low) = (room.Sketch, Around(middle), Around(middle - (0, thick, 0)));
        var (front, stones) = (top[0, -radius], new List<string>());
        var (rim, side) = (Arc(0, 0, radius, steps: 72), room.Tones(stone, front));
        var wall = room.Path([.. rim[36..].Select(at => top[at.U, at.V]), .. rim[36..].Reverse().Select(at => low[at.U, at.V])]);
        s.Line(room.Path(top, rim) + room.Path(low, rim) + wall, room.Ink(front), room.Contour(front));
        s.Fill(room.Path(low, rim), side.Line);
        s.Fill(wall, s.Gradient(room.See(top[-radius, 0]).X, 0, room.See(top[radius, 0]).X, 0, "0 " + side.Shade,
            "1 " + side.Line));
        s.Line(string.Concat(rim[36..].Where((_, i) => i % 3 == 0).Select(at => room.Line(top[at.U, at.V], low[at.U, at.V]))),
            Sketch.Ink, 1.6, 0.4);
        for (var ring = 0; ring < rings; ring++)
            for (var (from, step) = (ring * 7.5, ring < 2 ? 15 : 22.5); from < 359 + ring * 7.5; from += step)
                stones.Add(room.Path(top, [.. Arc(0, 0, radius * (1 - ring * 0.14), from, from + step, 3),
                    .. Arc(0, 0, radius * (0.86 - ring * 0.14), from + step, from, 3)]));
        room.Surface(top, rim, stone, () => room.Mottle(stones, new(3), 0.3));
        s.Line(room.Line(top, Arc(0, 0, radius - 1.5, 170, 330)), side.Light, 2, 0.7);
    }

    /// <summary>One of the aides, at home in a place.</summary>
    public static void Aide(this Indoors room, Point3 at, int id, double high, bool mirrored = false)
    {
        var (x, y) = room.See(at);
        room.Shadow(at, high * 0.3);
        Put(room.Sketch, x, y, room.Scale(at) * high / 280 * (mirrored ? -1 : 1), () => Companions.Draw(room.Sketch, id - 20001));
    }

    public static void Barrel(this Indoors room, Point3 foot, double size = 1, string top = "")
    {
        room.Shadow(foot, 34 * size);
        room.Turned(foot, "26,0 33,40 26,80", Oak, top == "" ? room.Tone(Walnut, foot) : top, size);
        room.Stand(foot, _ =>
        {
            var bow = Math.Clamp((room.Eye.Y - foot.Y - 40 * size) / foot.Z, 0, 0.5);
            string Hoop(double y) => $"M-28 {N(-y + bow * 6)}Q0 {N(bow * 54 - y)} 28 {N(-y + bow * 6)}";
            room.Sketch.Line(string.Concat(new[] { -17, -6, 6, 17 }.Select(x =>
                $"M{x} {N(bow * 20)}Q{N(x * 1.5)} {N(bow * 24 - 40)} {x} {N(bow * 22 - 80)}")), Sketch.Ink, 0.8, 0.4);
            room.Sketch.Line(Hoop(16) + Hoop(64), room.Ink(foot), 5);
            room.Sketch.Line(Hoop(16) + Hoop(64), room.Tone("#8d90b4", foot), 3.2);
        }, size);
    }

    /// <summary>A sword with its point at the origin of a plane and its hilt above.</summary>
    public static void Sword(this Indoors room, Plane on, double length, string blade = Steel)
    {
        var (guard, wide) = (length * 0.76, length * 0.04);
        room.Flat(on, [(0, 0), (wide, wide * 2.5), (wide, guard), (-wide, guard), (-wide, wide * 2.5)], blade, 1);
        room.Flat(on, [(0, 0), (wide, wide * 2.5), (wide, guard), (0, guard)], Ramp.Of(blade).Shade, 0);
        room.Tube(on[0, guard], on[0, length], wide * 0.5, Walnut);
        room.Flat(on, [(0, guard - wide), (wide * 3.4, guard - wide * 0.5), (wide * 3.6, guard + wide * 0.7),
            (0, guard + wide * 0.6), (-wide * 3.6, guard + wide * 0.7), (-wide * 3.4, guard - wide * 0.5)], Brass, 1);
        room.Ball(on[0, length], wide * 0.9, Brass);
    }

    /// <summary>A star of gold whose points are cut into a lit and a shaded half.</summary>
    public static void GoldStar(Sketch s, Spot at, double radius, double contour = 3, int points = 5)
    {
        Spot[] corners = [.. Star(0, 0, radius, points).Select(corner => (at.X + corner.U, at.Y - corner.V))];
        s.Line(Polygon(corners), "#7a4420", contour);
        s.Fill(Polygon(corners), s.Gradient(at.X - radius, at.Y - radius, at.X + radius, at.Y + radius, "0.2 #fffbe0",
            "1 #ffd05c"));
        s.Fill(string.Concat(Enumerable.Range(0, points)
            .Select(i => Polygon(at, corners[i * 2], corners[(i * 2 + points * 2 - 1) % (points * 2)]))), "#e0962b", 0.75);
    }

    /// <summary>A hanging shoot with leaves to either side.</summary>
    public static void Creeper(Sketch s, string points, int count, double leaf, Ramp green, double outline = 0)
    {
        var random = new Random(count);
        string[] leaves = [.. Enumerable.Range(0, count).Select(i => Leaf(Curve.Along(points, (i + 1.0) / count),
            leaf * random.Between(0.7, 1.2) * (1.1 - 0.4 * i / count), 90 + (i % 2 * 2 - 1) * random.Between(25, 75), 0.55))];
        if (outline > 0) s.Line(string.Concat(leaves) + Curve.Open(points), Sketch.Ink, outline);
        s.Line(Curve.Open(points), green.Line, leaf * 0.12);
        foreach (var (i, colour) in new[] { green.Shade, green.Ground, Land.Mix(green.Ground, green.Light, 0.4) }.Index())
            s.Fill(string.Concat(leaves.Where((_, k) => k % 3 == i)), colour);
    }
}
