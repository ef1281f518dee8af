/*
 * Draws banners, cords, chains, columns, fire bowls, a dais and other pieces for halls, mostly by
 * stroking an outline first and filling over it, so that half of the line stays visible around the
 * shape. Bunting, Cord and Chain take their points from Slack, which keeps flags and links on the
 * same curve as the cord. Round things get their depth from the height of the Eye: the farther it
 * is above a rim, the more the rim's curve opens. Later calls cover earlier ones, so parts go from
 * back to front and trims come last.
 */
using static Nivra.Content.Land;
using static Nivra.Content.Outlines;

namespace Nivra.Content;

// What stands or hangs in the places of several modes.
sealed partial class Indoors
{
    /// <summary>A cloth with a star that hangs from a rod at the origin of its plane.</summary>
    public void Banner(Plane on, double wide, double length, string colour)
    {
        var (at, half) = (on[0, -length / 2], wide / 2);
        var tones = Tones(colour, at);
        // The cloth's outline, drawn in by inset on all sides. It ends in a point: a banner 60
        // wide and 150 long has its lower corners at -120 and its tip at -150.
        string Cut(double inset) => Path(on, Curve.Closed($"{N(inset - half)},0! {N(half - inset)},0! " +
            $"{N(half * 0.98 - inset)},{N((half - length) / 2)} {N(half * 1.06 - inset)},{N(inset * 0.6 + half - length)}! " +
            $"{N(half * 0.08)},{N(inset * 1.5 - length)}! {N(inset - half * 0.94)},{N(inset * 0.6 + half - length)}! " +
            $"{N(inset - half * 1.02)},{N((half - length) / 2)}"));
        // A fold is thin at the rod, widest at 0.6 of its reach and runs out to nothing. A reach
        // above 1 goes past the cloth, where the clip below cuts it off.
        string Fold(double u, double width, double reach) => Path(on, Curve.Strand(
            $"{N(half * u)},0,{N(wide * width * 0.4)} {N(half * (u - 0.08))},{N(-length * reach * 0.6)},{N(wide * width)} " +
            $"{N(half * u)},{N(-length * reach)},0"));
        s.Line(Cut(0), InkAt(at), Contour(at));
        s.Fill(Cut(0), tones.Ground);
        s.Line(Cut(wide * 0.08), Tone("#ffd76e", at), wide * 0.035 * Scale(at));
        s.Fill(Path(on, StarPoints(0, wide * 0.85 - length, wide * 0.3)), Tone("#ffe08a", at));
        s.Line(Path(on, Arc(0, wide * 0.85 - length, wide * 0.34, steps: 24)), Tone("#ffd76e", at), wide * 0.015 * Scale(at));
        // The folds come after the star and the trim, so that light and shade run over these as
        // well.
        s.Within(Cut(0), () =>
        {
            s.Fill(Fold(0.95, 0.26, 1.1) + Fold(0.2, 0.13, 0.8) + Fold(-0.55, 0.08, 0.6), tones.Line, 0.36);
            s.Fill(Fold(-0.25, 0.07, 0.7) + Fold(-0.9, 0.06, 0.9), tones.Light, 0.25);
        });
        Tube(on[-half * 1.2, 0], on[half * 1.2, 0], wide * 0.03, Brass);
    }

    /// <summary>A point of a cord that sags between two others.</summary>
    public static Point3 Slack(Point3 from, Point3 to, double sag, double part) =>
        from.Towards(to, part) - (0, 4 * sag * part * (1 - part), 0);

    /// <summary>
    /// Twenty straight pieces stand in for the curve. Slack lowers a point by 4 * sag * part * (1 -
    /// part): nothing at the ends, three quarters of the sag at 0.25 and all of it at 0.5.
    /// </summary>
    public string Cord(Point3 from, Point3 to, double sag) =>
        Line(Enumerable.Range(0, 21).Select(i => Slack(from, to, sag, i / 20.0)));

    public void Bunting(Point3 from, Point3 to, double sag, int count, params string[] colours)
    {
        var size = (to - from).Length / count;
        for (var i = 0; i < count; i++)
        {
            // Each flag fills the middle 0.8 of its share of the cord, which leaves gaps. The
            // tip's place along the flag runs through 0.6, 0.87, 0.78 and 0.69 and then starts
            // again, so that neighbours seem to flutter differently.
            Point3 a = Slack(from, to, sag, (i + 0.1) / count), b = Slack(from, to, sag, (i + 0.9) / count),
                tip = a.Towards(b, 0.6 + i * 7 % 4 * 0.09) - (0, size * 1.1, 0);
            // The colours are used in turn, so at least one must be given when there are flags.
            var tones = Tones(colours[i % colours.Length], a);
            s.Line(Path(a, b, tip), InkAt(a), Contour(a));
            s.Fill(Path(a, b, tip), tones.Ground);
            s.Fill(Path(a.Towards(b, 0.68), b, tip), tones.Shade);
        }
        Wire(Cord(from, to, sag), from.Towards(to, 0.5), 0.8, Paper);
    }

    /// <summary>Links that are seen from the front and from the side in turn.</summary>
    public void Chain(Point3 from, Point3 to, double sag, double link)
    {
        // The sag is added whole as an allowance for the longer curve: a span of 200 with a sag of
        // 40 and links of 12 gives 20 links.
        var count = (int)(((to - from).Length + sag) / link);
        var (rings, bars) = ("", "");
        for (var i = 0; i < count; i++)
        {
            // A link reaches 0.2 of a step beyond its share at both ends, so that neighbours
            // overlap and seem to hold each other.
            Spot a = See(Slack(from, to, sag, (i - 0.2) / count)), b = See(Slack(from, to, sag, (i + 1.2) / count));
            double dx = b.X - a.X, dy = b.Y - a.Y;
            // Half a ring from a to b, bulging to one side by 0.3 of the link's length. With -1
            // all steps are reversed, which leads back from b to a on the other side and closes
            // the ring.
            string Half(double way) => $"c{N(dy * 0.4 * way)} {N(-dx * 0.4 * way)} {N((dx + dy * 0.4) * way)} " +
                $"{N((dy - dx * 0.4) * way)} {N(dx * way)} {N(dy * way)}";
            if (i % 2 == 0) rings += $"M{N(a)}{Half(1)}{Half(-1)}";
            else bars += Polyline(a, b);
        }
        Wire(rings, from.Towards(to, 0.5), link * 0.22, Iron);
        Wire(bars, from.Towards(to, 0.5), link * 0.26, Iron);
    }

    /// <summary>A fluted column; a broken one ends in a jagged stump.</summary>
    public void Column(Point3 foot, double radius, double high, string stone, bool broken = false)
    {
        var scale = Scale(foot) * radius;
        Box((foot.X - radius * 1.35, foot.X + radius * 1.35), (foot.Y, foot.Y + radius * 0.6),
            (foot.Z - radius * 1.35, foot.Z + radius * 1.35), stone);
        Turned(foot, "1.25,.6 1.32,.78 1.2,.95! 1.1,.96 1.12,1.1", stone, size: radius);
        var (x, low) = See(foot + (0, radius * 1.1, 0));
        var (top, tones) = (See(foot + (0, high, 0)).Y, Tones(stone, foot + (0, Math.Min(high / 2, 260), 0)));
        // How far the round foot opens to the eye. With the eye at 150, a foot at 0, a radius of
        // 20 and a distance of 400 it is 130 / 400 = 0.325 of the radius; from below it is 0, a
        // straight edge.
        var bow = scale * Math.Clamp((Eye.Y - foot.Y - radius) / foot.Z, 0, 0.5);
        // Offsets of the upper edge in radii, where negative ones point up. The next line divides
        // by their number less one, so there must be at least two, even for a flat top.
        var end = broken ? new[] { 0.5, -0.1, 0.25, -0.5, -0.3, -0.9 } : [0, 0];
        var edge = end.Select((dy, i) => (x + scale * (0.9 - 1.8 * i / (end.Length - 1)), top + dy * scale));
        // From the lower left along the foot's curve to the right, then up and along the edge from
        // right to left. The range drops the polygon's own M, so that it carries on the path.
        var shaft = $"M{N(x - scale)} {N(low)}A{N(scale)} {N(bow)} 0 0 0 {N(x + scale)} {N(low)}L{Polygon(edge)[1..]}";
        // The capital comes before the shaft, which covers its lower end.
        if (!broken) Turned(foot + (0, high, 0), ".9,-.1 1.02,0 .95,.15! .95,.2 1.1,.6 1.45,.9", stone, size: radius);
        s.Line(shaft, InkAt(foot), Contour(foot));
        // Two stops at 0.62 make the shadow begin with a hard edge instead of a blend.
        s.Fill(shaft, s.Across(x - scale, x + scale, "0 " + tones.Ground, "0.12 " + tones.Light, "0.3 " + tones.Ground,
            "0.62 " + tones.Ground, "0.62 " + tones.Shade, "1 " + Mix(tones.Shade, tones.Line, 0.3)));
        s.Within(shaft, () =>
        {
            s.Line(Many([-0.78, -0.44, 0, 0.44, 0.78],
                u => Polyline((x + u * scale, low), (x + u * scale * 0.9, top - scale))), tones.Line, scale * 0.1, 0.28);
            // Joints between the drums, from three radii above the foot up to the top or to just
            // outside the picture. They sag below the horizon and arch above it: 250 under it, the
            // middle hangs a quarter of a radius lower.
            for (var y = low - scale * 3; y > Math.Max(top, -50); y -= scale * 3.2)
                s.Line($"M{N(x - scale)} {N(y)}q{N(scale)} {N((y - See(Eye + (0, 0, 99)).Y) / 500 * scale)} " +
                    $"{N(scale * 2)} 0", tones.Line, 1.4, 0.6);
        });
        if (!broken)
            Box((foot.X - radius * 1.45, foot.X + radius * 1.45),
                (foot.Y + high + radius * 0.9, foot.Y + high + radius * 1.35),
                (foot.Z - radius * 1.45, foot.Z + radius * 1.45), stone);
    }

    public void Brazier(Point3 foot, string stone, double size = 1, string outer = "#ff7a3d", string inner = "#ffd45c")
    {
        Shadow(foot, 34 * size);
        Turned(foot, "30,0 30,10! 22,11 15,26 13,66 19,78! 23,79 23,85", stone, size: size);
        Turned(foot + (0, 85 * size, 0), "9,0 26,10 36,26! 39,27 39,31", Brass, inner, size);
        // The bowl's rim lies at 85 + 31 = 116, so a fire that starts at 113 seems to rise out of
        // it.
        Blaze(s, See(foot + (0, 113 * size, 0)), Scale(foot) * size * 0.8, outer, inner);
    }

    /// <summary>A round floor of stones laid in rings, as high as its middle.</summary>
    public void Dais(Point3 middle, double radius, double thick, string stone, int rings = 3)
    {
        var (top, low) = (Plane.Floor(middle), Plane.Floor(middle - (0, thick, 0)));
        var (front, stones) = (top[0, -radius], new List<string>());
        var (rim, side) = (Arc(0, 0, radius, steps: 72), Tones(stone, front));
        // The rim has steps of 5 degrees, so from index 36 on it is the half towards the eye. The
        // wall runs along that half above and back along the same half below.
        var wall = Path([.. rim[36..].Select(at => top[at.U, at.V]), .. rim[36..].Reverse().Select(at => low[at.U, at.V])]);
        s.Line(Path(top, rim) + Path(low, rim) + wall, InkAt(front), Contour(front));
        s.Fill(Path(low, rim), side.Line);
        s.Fill(wall, s.Across(See(top[-radius, 0]).X, See(top[radius, 0]).X, side.Shade, side.Line));
        s.Line(Many(rim[36..].Where((_, i) => i % 3 == 0), at => Line(top[at.U, at.V], low[at.U, at.V])), Ink, 1.6, 0.4);
        // Each ring is turned 7.5 degrees further, so that joints don't line up: 24 stones in each
        // of the two outer rings, 16 in those within. A ring takes 0.14 of the radius, so the
        // inner edge stays above zero for up to seven rings.
        for (var ring = 0; ring < rings; ring++)
            for (var (from, step) = (ring * 7.5, ring < 2 ? 15 : 22.5); from < 359 + ring * 7.5; from += step)
                stones.Add(Path(top, [.. Arc(0, 0, radius * (1 - ring * 0.14), from, from + step, 3),
                    .. Arc(0, 0, radius * (0.86 - ring * 0.14), from + step, from, 3)]));
        Surface(top, rim, stone, () => Mottle(stones, new(3), 0.3));
        s.Line(Line(top, Arc(0, 0, radius - 1.5, 170, 330)), side.Light, 2, 0.7);
    }

    /// <summary>One of the aides, at home in a place.</summary>
    public void Aide(Point3 at, string name, double high, bool mirrored = false)
    {
        var (x, y) = See(at);
        Shadow(at, high * 0.3);
        s.At(x, y, Scale(at) * high / 280 * (mirrored ? -1 : 1), () => Companions.Draw(s, name));
    }

    public void Barrel(Point3 foot, double size = 1, string top = "")
    {
        Shadow(foot, 34 * size);
        // A given top is used as it is, so a caller who wants it in the room's light must tone it
        // first.
        Turned(foot, "26,0 33,40 26,80", Oak, top == "" ? Tone(Walnut, foot) : top, size);
        Stand(foot, _ =>
        {
            var bow = Math.Clamp((Eye.Y - foot.Y - 40 * size) / foot.Z, 0, 0.5);
            string Hoop(double y) => $"M-28 {N(-y + bow * 6)}Q0 {N(bow * 54 - y)} 28 {N(-y + bow * 6)}";
            s.Line(Many([-17, -6, 6, 17], x =>
                $"M{x} {N(bow * 20)}Q{N(x * 1.5)} {N(bow * 24 - 40)} {x} {N(bow * 22 - 80)}"), Ink, 0.8, 0.4);
            // The same hoops twice: the narrower metal leaves 0.9 of the ink on either side as an
            // outline.
            s.Line(Hoop(16) + Hoop(64), InkAt(foot), 5);
            s.Line(Hoop(16) + Hoop(64), Tone("#8d90b4", foot), 3.2);
        }, size);
    }

    /// <summary>A sword with its point at the origin of a plane and its hilt above.</summary>
    public void Sword(Plane on, double length)
    {
        var (guard, wide) = (length * 0.76, length * 0.04);
        Flat(on, [(0, 0), (wide, wide * 2.5), (wide, guard), (-wide, guard), (-wide, wide * 2.5)], Steel, 1);
        // One half of the blade is darkened again up to the middle line, which then looks like a
        // ridge.
        Flat(on, [(0, 0), (wide, wide * 2.5), (wide, guard), (0, guard)], Ramp.Of(Steel).Shade, 0);
        Tube(on[0, guard], on[0, length], wide * 0.5, Walnut);
        // The guard is drawn after blade and grip, to cover the place where they meet.
        Flat(on, [(0, guard - wide), (wide * 3.4, guard - wide * 0.5), (wide * 3.6, guard + wide * 0.7),
            (0, guard + wide * 0.6), (-wide * 3.6, guard + wide * 0.7), (-wide * 3.4, guard - wide * 0.5)], Brass, 1);
        Ball(on[0, length], wide * 0.9, Brass);
    }
}
