/*
 * Draws a pair of legs for each combination of a stance and a kind of footwear. A stance holds two
 * Limbs, whose five points are numbered as joints: 0 hip, 1 thigh, 2 knee, 3 calf, 4 ankle. A
 * footwear action receives one Limb and paints it with Leg, Shaft and End, placing bands and
 * ornaments by fractions of those joints, so it fits each stance unchanged. Parts crosses the two
 * tables and runs the action for the back leg, then for the front one.
 */
namespace Nivra.Content;

/// <summary>Legs in their stances with what is worn on them. A part is named STANCE-FOOTWEAR.</summary>
static class Legs
{
    /// <param name="Back">The leg that is drawn first.</param>
    sealed record Stance(Limb Back, Limb Front);

    /// <summary>
    /// The translate in each End repeats the last point of its limb, so moving an ankle means
    /// changing both. Foot is drawn for the right side, hence the negative x scale on the left
    /// legs.
    /// </summary>
    static readonly Dictionary<string, Stance> Stances = new()
    {
        ["calm"] = new(
            new([(-33, 590), (-40, 720), (-38, 862), (-42, 960), (-35, 1150)], "translate(-35 1150) scale(-1 1)", Foot),
            new([(35, 590), (34, 720), (12, 862), (14, 960), (34, 1150)], "translate(34 1150) rotate(-6)", Foot)),
        ["firm"] = new(
            new([(-33, 590), (-50, 720), (-62, 862), (-72, 960), (-84, 1150)], "translate(-84 1150) rotate(8) scale(-1 1)", Foot),
            new([(33, 590), (48, 720), (56, 862), (64, 960), (70, 1150)], "translate(70 1150) rotate(-8)", Foot)),
        ["light"] = new(
            new([(34, 590), (44, 710), (40, 846), (58, 930), (92, 1074)], "translate(92 1074) rotate(-24) scale(1 1.1)", Foot),
            new([(-33, 590), (-34, 720), (-22, 866), (-24, 964), (-12, 1150)], "translate(-12 1150) scale(-0.9 1.16)", Foot)),
    };

    static readonly Dictionary<string, Action<Sketch, Limb>> Footwear = new()
    {
        ["boots"] = (s, leg) =>
        {
            Leg(s, leg, Palette.Second);
            End(s, leg, Palette.Main);
            // The shaft follows the foot so that it overlaps the ankle. The wider band, 49 against
            // 44, then hides its upper edge.
            Shaft(s, leg, 2.45, Palette.Main, 44, 43, 27);
            new Pieces(Palette.Second).Lock(leg.Band(2.42, 0.14, 49), shade: 4).Draw(s, 4.8);
            s.Group(At(leg, 2.52), () => new Pieces(Palette.Metal).Shape("0,-11! 9,0! 0,12! -9,0!", 2).Draw(s, 3.6));
        },
        ["shoes"] = (s, leg) =>
        {
            Leg(s, leg, Palette.Main);
            End(s, leg, Palette.Accent);
        },
        ["stockings"] = (s, leg) =>
        {
            Leg(s, leg, Palette.Skin);
            Shaft(s, leg, 1.5, Palette.Second, 52, 43, 40, 21);
            new Pieces(Palette.Accent).Lock(leg.Band(1.48, 0.09, 55), shade: 3).Draw(s, 4.4);
            // The shoe comes after the stocking here, so that it covers the stocking's lower end.
            End(s, leg, Palette.Accent);
        },
        ["greaves"] = (s, leg) =>
        {
            Leg(s, leg, Palette.Second);
            End(s, leg, Palette.Main);
            Shaft(s, leg, 2.3, Palette.Main, 40, 42, 28);
            new Pieces(Palette.Metal).Lock(leg.Band(3.86, 0.1, 31), shade: 3).Draw(s, 4.4);
            s.Group(At(leg, 2.05), () => new Pieces(Palette.Main).Even("0,-34! 22,-20 24,8 0,34!", 5)
                .Border("0,-40 0,40", 3, Palette.Metal).Draw(s));
        },
        ["sandals"] = (s, leg) =>
        {
            Leg(s, leg, Palette.Skin);
            End(s, leg, Palette.Skin);
            // The straps narrow with the leg: 38.4 wide at 3.2, 33 at 3.5 and 27.6 at 3.8.
            foreach (var at in (double[])[3.2, 3.5, 3.8])
                new Pieces(Palette.Metal).Lock(leg.Band(at, 0.05, 42 - (at - 3) * 18), shade: 2).Draw(s, 3.6);
            s.Group(leg.End, () => new Pieces(Palette.Metal).Lock("-18,36,5 0,28,6 18,36,5", shade: 1).Draw(s, 3.6));
        },
        ["snow"] = (s, leg) =>
        {
            Leg(s, leg, Palette.Second);
            End(s, leg, Palette.Main);
            Shaft(s, leg, 2.9, Palette.Main, 52, 46, 38);
            s.Group(At(leg, 2.95), () => new Pieces(Palette.Second)
                .Shape(Curve.Scallops("-28,-12! 0,-16! 28,-12! 31,10! 2,18! -30,10! -28,-12!", 0.24), 4).Draw(s));
        },
        ["slippers"] = (s, leg) =>
        {
            Leg(s, leg, Palette.Skin);
            End(s, leg, Palette.Accent);
        },
    };

    /// <summary>
    /// Static fields are set in the order they are written and this query runs at once, so Stances
    /// and Footwear must stay above it. A name that occurs twice would throw.
    /// </summary>
    public static readonly Dictionary<string, Action<Sketch>> Parts = (
        from stance in Stances
        from wear in Footwear
        select (Name: $"{stance.Key}-{wear.Key}", Draw: (Action<Sketch>)(s =>
        {
            wear.Value(s, stance.Value.Back);
            wear.Value(s, stance.Value.Front);
        }))).ToDictionary(part => part.Name, part => part.Draw);

    /// <summary>
    /// One width for each joint, from 72 at the hip to 21 at the ankle.
    /// </summary>
    static void Leg(Sketch s, Limb leg, Ramp ramp) => new Pieces(ramp).Lock(leg.Spine(0, 72, 58, 40, 42, 21), shade: 9).Draw(s);

    /// <summary>
    /// Spreads the widths evenly from the given joint down to the ankle: three widths from 2.45
    /// land on 2.45, 3.225 and 4. At least two are needed, since the step divides by their count
    /// less one.
    /// </summary>
    static void Shaft(Sketch s, Limb leg, double from, Ramp ramp, params double[] widths)
    {
        var spine = string.Join(' ', widths.Select((width, i) =>
        {
            var (x, y) = leg.At(from + (4 - from) * i / (widths.Length - 1));
            return $"{Curve.Number(x)},{Curve.Number(y)},{width}";
        }));
        new Pieces(ramp).Lock(spine, shade: 7).Draw(s);
    }

    static void End(Sketch s, Limb leg, Ramp ramp) => s.Group(leg.End, () => leg.Draw(s, ramp));

    /// <summary>
    /// The pattern matches every pair and serves to name x and y within the expression. The result
    /// only moves, so an ornament stays upright however the leg leans.
    /// </summary>
    static string At(Limb leg, double joint) =>
        leg.At(joint) is var (x, y) ? $"translate({Curve.Number(x)} {Curve.Number(y)})" : "";

    /// <summary>A shoe from the front, the ankle at 0,0, for the right side of the picture.</summary>
    static void Foot(Sketch s, Ramp ramp)
    {
        // The sole goes first and reaches 8 lower than the upper, which leaves its edge in sight.
        new Pieces(Palette.Second).Shape("-15,24! -19,42 -15,60 2,68 18,60 21,44 16,24!", 3).Draw(s);
        new Pieces(ramp).Shape("-12,-10! -14,14 -19,38 -14,54 2,60 17,54 21,38 15,12 13,-10!", 5)
            .Folds("-13,-2,0 0,5,2 12,0,0").Border("-18,34 2,22 20,34", 2, Palette.Metal).Draw(s);
    }
}
