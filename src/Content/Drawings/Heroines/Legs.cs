namespace Nivra.Content;

/// <summary>The legs of each pose with what is worn on them. A part is named POSE-FOOTWEAR.</summary>
static class Legs
{
    /// <summary>Widths from the hip over the knee, in the middle, to the ankle.</summary>
    static readonly double[] Widths = [84, 84, 75, 60, 47, 52, 50, 35, 25];

    static readonly Dictionary<string, Action<Sketch, Limb>> Footwear = new()
    {
        ["boots"] = (s, leg) =>
        {
            Tights(s, leg);
            Foot(s, leg, Palette.Main);
            Shaft(s, leg, 2.4, Palette.Main, 5);
            Across(s, leg, 2.4, () =>
            {
                new Pieces(Palette.Main).Even("0,-4! 18,-14 33,-16! 31,16! 16,22 0,34!", 6)
                    .Border("-34,10 -16,17 0,28! 16,17 34,10", 4, Palette.Metal).Draw(s, 4.8);
                new Pieces(Palette.Accent).Shape("0,2! 7,11! 0,20! -7,11!", 2).Draw(s, 3);
            });
            new Pieces(Palette.Second).Lock(leg.Band(3.9, 0.09, 33), shade: 3).Draw(s, 4.4);
        },
        ["shoes"] = (s, leg) =>
        {
            Leg(s, leg, Palette.Main);
            Foot(s, leg, Palette.Main);
            Shoe(s, leg, Palette.Accent);
        },
        ["greaves"] = (s, leg) =>
        {
            Tights(s, leg);
            Foot(s, leg, Palette.Main);
            Shaft(s, leg, 2.1, Palette.Main, 6);
            new Pieces(Palette.Metal).Lock(leg.Band(3.88, 0.1, 35), shade: 3).Draw(s, 4.4);
            Across(s, leg, 2, () => new Pieces(Palette.Main).Even("0,-44! 24,-24 30,6! 16,24 0,44!", 6)
                .Border("-32,2! -16,20 0,38! 16,20 32,2!", 4, Palette.Metal).Shadow("0,-44! 6,0 0,34! 22,6 20,-20").Draw(s));
        },
        ["sandals"] = (s, leg) =>
        {
            Leg(s, leg, Palette.Skin);
            Foot(s, leg, Palette.Skin);
            foreach (var at in (double[])[3.45, 3.65, 3.85])
                new Pieces(Palette.Metal).Lock(leg.Band(at, 0.04, Width(at) + 1), shade: 2).Draw(s, 3.6);
            Shoe(s, leg, Palette.Metal);
        },
        ["trousers"] = (s, leg) =>
        {
            Leg(s, leg, Palette.Skin);
            Foot(s, leg, Palette.Skin);
            Shoe(s, leg, Palette.Accent);
            new Pieces(Palette.Second).Lock(leg.Taper(0, 3.72, 86, 92, 88, 82, 84, 88, 76, 34), shade: 14)
                .Folds(leg.Taper(2.4, 3.7, 0, 2.6, 0), leg.Taper(0.6, 1.8, 0, 2.2, 0)).Draw(s);
            new Pieces(Palette.Metal).Lock(leg.Band(3.68, 0.12, 38), shade: 3).Draw(s, 4.4);
        },
        ["snow"] = (s, leg) =>
        {
            Tights(s, leg);
            Foot(s, leg, Palette.Main);
            Shaft(s, leg, 2.8, Palette.Main, 12);
            Across(s, leg, 2.85, () => new Pieces(Palette.Second)
                .Shape(Curve.Scallops("-33,-12! 0,-16! 33,-12! 36,10! 2,18! -35,10! -33,-12!", 0.24), 4).Draw(s));
        },
        ["slippers"] = (s, leg) =>
        {
            Leg(s, leg, Palette.Skin);
            Foot(s, leg, Palette.Skin);
            Shoe(s, leg, Palette.Accent);
        },
    };

    public static Dictionary<string, Action<Sketch>> Parts => (
        from pose in Poses.All
        from wear in Footwear
        select (Name: $"{pose.Key}-{wear.Key}", Draw: (Action<Sketch>)(s =>
        {
            foreach (var leg in pose.Value.Legs)
                wear.Value(s, leg);
        }))).ToDictionary(part => part.Name, part => part.Draw);

    /// <summary>A foot on the ground, half from the side: the ankle at 0,0, the toes to the right.</summary>
    public static void Flat(Sketch s, Ramp ramp) => new Pieces(ramp)
        .Shape("-12,-8! -14,10 -20,28 -16,46 -15,60! -4,62! -2,50! 10,64 30,73 50,71! 44,55 26,36 15,12 12,-8!", 5)
        .Shadow("-20,42! -2,46! 12,60 32,68 54,67! 50,80! -20,80!").Draw(s);

    /// <summary>A foot that touches the ground with its toes, if at all.</summary>
    public static void Pointed(Sketch s, Ramp ramp) => new Pieces(ramp)
        .Shape("-12,-8! -15,10 -19,26 -14,46 -8,70 6,88! 18,68 20,42 14,14 12,-8!", 5).Draw(s);

    static double Width(double joint)
    {
        var before = Math.Min((int)(joint * 2), Widths.Length - 2);
        return double.Lerp(Widths[before], Widths[before + 1], joint * 2 - before);
    }

    static void Leg(Sketch s, Limb leg, Ramp ramp) => new Pieces(ramp).Lock(leg.Taper(0, 4, Widths), shade: 11).Draw(s);

    /// <summary>Darker than the skirt, whose colour they have.</summary>
    static void Tights(Sketch s, Limb leg) => new Pieces(Palette.Second).Lock(leg.Taper(0, 4, Widths), shade: 11)
        .Within((k, _) => k.Fill(Curve.Strand(leg.Taper(0, 4, 110, 110, 110)), Palette.Second.Line, 0.24)).Draw(s);

    /// <summary>What wraps the leg from somewhere down to the ankle.</summary>
    static void Shaft(Sketch s, Limb leg, double from, Ramp ramp, double loose) => new Pieces(ramp)
        .Lock(leg.Taper(from, 4, [.. Enumerable.Range(0, 5).Select(i => Width(from + (4 - from) * i / 4) + loose)]), shade: 9)
        .Draw(s);

    static void Foot(Sketch s, Limb leg, Ramp ramp) => s.Group(leg.End, () => leg.Draw(s, ramp));

    /// <summary>Heel and toes once more in another colour, and a strap around the ankle.</summary>
    static void Shoe(Sketch s, Limb leg, Ramp ramp)
    {
        s.Group(leg.End, () => s.Within("M-40 14L-16 18Q-6 48 10 50Q20 48 24 34L70 30V110H-40Z", () => leg.Draw(s, ramp)));
        new Pieces(ramp).Lock(leg.Band(3.95, 0.05, 27), shade: 2).Draw(s, 4);
    }

    /// <summary>Draws at a place on the leg, with y along it.</summary>
    static void Across(Sketch s, Limb leg, double joint, Action draw)
    {
        var ((x, y), (nextX, nextY)) = (leg.At(joint), leg.At(joint + 0.2));
        var turn = double.RadiansToDegrees(Math.Atan2(x - nextX, nextY - y));
        s.At(x, y, 1, turn, draw);
    }
}
