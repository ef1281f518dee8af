namespace Nivra.Content;

/// <summary>The legs of each pose with what is worn on them. A part is named POSE-FOOTWEAR.</summary>
static class Legs
{
    /// <summary>From the hip over the knee, at 2, and the calf to the ankle.</summary>
    static readonly (double Place, double Width)[] Profile =
        [(0, 84), (0.5, 84), (1, 76), (1.5, 61), (1.8, 51), (2, 49), (2.2, 46), (2.6, 53), (3, 47), (3.5, 32), (3.8, 26),
            (4, 25)];

    static readonly Dictionary<string, Action<Sketch, Limb>> Footwear = new()
    {
        ["boots"] = (s, leg) =>
        {
            Tights(s, leg);
            Boot(s, leg, 2.4, Palette.Main).Ring(s, 3.88, 3.97, Palette.Second);
            leg.On(s, 2.4, () =>
            {
                new Pieces(Palette.Main).Even("0,-4! 18,-14 33,-16! 31,16! 16,22 0,34!", 6)
                    .Border("-34,10 -16,17 0,28! 16,17 34,10", 4, Palette.Metal).Draw(s, 4.8);
                new Pieces(Palette.Accent).Shape("0,2! 7,11! 0,20! -7,11!", 2).Draw(s, 3);
            });
        },
        ["laced"] = (s, leg) =>
        {
            Tights(s, leg);
            Boot(s, leg, 3, Palette.Main, 9).Ring(s, 3.06, 3.2, Palette.Accent, 3);
            foreach (var place in (double[])[3.3, 3.5, 3.7, 3.9])
                leg.On(s, place, () => s.Line("M-8-6L8 6M8-6L-8 6", Palette.Second.Line, 4).Line("M-8-6L8 6M8-6L-8 6",
                    Palette.Metal.Ground, 2));
        },
        ["rubber"] = (s, leg) =>
        {
            Tights(s, leg);
            Boot(s, leg, 2.6, Palette.Main, 15).Ring(s, 2.66, 2.8, Palette.Accent, 2).Ring(s, 3.88, 3.97, Palette.Accent);
        },
        ["striped"] = (s, leg) =>
        {
            var bare = Bare(s, leg, Palette.Main);
            var hose = Hose(leg, Palette.Main);
            for (var place = 0.9; place < 3.7; place += place < 2 ? 0.3 : 0.36) hose.Border(bare.Around(place, 4),
                13, Palette.Second);
            hose.Draw(s);
            Shoe(s, bare, Palette.Accent);
        },
        ["shoes"] = (s, leg) => Shoe(s, Bare(s, leg, Palette.Main), Palette.Accent),
        ["greaves"] = (s, leg) =>
        {
            Tights(s, leg);
            Boot(s, leg, 2.1, Palette.Main).Ring(s, 3.87, 3.97, Palette.Metal);
            leg.On(s, 2, () => new Pieces(Palette.Main).Even("0,-44! 24,-24 30,6! 16,24 0,44!", 6)
                .Border("-32,2! -16,20 0,38! 16,20 32,2!", 4, Palette.Metal).Shadow("0,-44! 6,0 0,34! 22,6 20,-20").Draw(s));
        },
        ["sandals"] = (s, leg) => Shoe(s, Bare(s, leg, Palette.Skin).Ring(s, 3.45, 3.49, Palette.Metal)
            .Ring(s, 3.62, 3.66, Palette.Metal).Ring(s, 3.78, 3.82, Palette.Metal), Palette.Metal),
        ["trousers"] = (s, leg) =>
        {
            Shoe(s, Bare(s, leg, Palette.Skin), Palette.Accent);
            var cloth = Outline(leg, 0, 3.72, place => place < 3.6 ? 88 - place * 7 - Width(place) : 8);
            new Pieces(Palette.Second).Shape(cloth, 14).Folds([leg.Taper(2.5, 3.7, 0, 2.6, 0), .. Knee(leg, 1.5)]).Draw(s);
            new Girth(leg, Outline(leg, 2.2, 4, _ => 8)).Ring(s, 3.68, 3.8, Palette.Metal);
        },
        ["snow"] = (s, leg) =>
        {
            Tights(s, leg);
            s.Fur(Boot(s, leg, 2.7, Palette.Main, 12).Around(2.8, -4), 16, Palette.Second);
        },
        ["slippers"] = (s, leg) => Shoe(s, Bare(s, leg, Palette.Skin), Palette.Accent),
    };

    public static Dictionary<string, Action<Sketch>> Parts => (
        from pose in Poses.All
        from wear in Legends.Beside(Footwear, own => own.Footwear)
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

    /// <summary>Leg and foot in one colour.</summary>
    public static Girth Bare(Sketch s, Limb leg, Ramp ramp)
    {
        Foot(s, leg, ramp);
        var outline = Outline(leg, 0, 4, _ => 0);
        // Cut off above its own end, so that no line crosses the ankle.
        s.Within(Curve.Closed($"{P(leg.Beside(3.98, -400))}! {P(leg.Beside(3.98, 400))}! 400,400! -400,400!"),
            () => new Pieces(ramp).Shape(Outline(leg, 0, 4.1, _ => 0), 8).Folds(Knee(leg)).Draw(s));
        return new(leg, outline);
    }

    /// <summary>Darker than the skirt, whose colour they have.</summary>
    public static void Tights(Sketch s, Limb leg) => Hose(leg, Palette.Second)
        .Within((k, _) => k.Fill(Box(-400, 500, 800, 700), Palette.Second.Line, 0.24)).Draw(s);

    /// <summary>The leg without its foot, for patterns to follow.</summary>
    public static Pieces Hose(Limb leg, Ramp ramp) => new Pieces(ramp).Shape(Outline(leg, 0, 4, _ => 0), 11).Folds(Knee(leg));

    /// <summary>What wraps the foot, and the leg up to a place.</summary>
    public static Girth Boot(Sketch s, Limb leg, double from, Ramp ramp, double loose = 5)
    {
        var outline = Outline(leg, from, 4, _ => loose);
        Foot(s, leg, ramp);
        new Pieces(ramp).Shape(outline, 9).Folds(from < 1.8 ? Knee(leg) : [])
            .Light(Curve.Strand($"{P(leg.Beside(2.5, -12))},0 {P(leg.Beside(2.9, -11))},5 {P(leg.Beside(3.7, -5))},0")).Draw(s);
        return new(leg, outline);
    }

    /// <summary>Heel and toes once more in another colour, and a strap around the ankle.</summary>
    public static void Shoe(Sketch s, Girth leg, Ramp ramp)
    {
        s.Group(leg.Limb.End.Transform, () =>
            s.Within("M-40 14L-16 18Q-6 48 10 50Q20 48 24 34L70 30V110H-40Z", () => leg.Limb.Draw(s, ramp)));
        leg.Ring(s, 3.94, 4, ramp);
    }

    static void Foot(Sketch s, Limb leg, Ramp ramp) => s.Group(leg.End.Transform, () => leg.Draw(s, ramp));

    /// <summary>
    /// Thigh and shin are straight: the cap of the knee stands out on one side, its hollow is a corner on the other.
    /// </summary>
    public static string Outline(Limb leg, double from, double to, Func<double, double> loose)
    {
        double[] places = [from, .. Profile.Select(at => at.Place).Where(place => place > from + 0.1 && place < to - 0.1), to];
        IEnumerable<string> Edge(int side)
        {
            var hollow = leg.Bent * side < -0.2;
            foreach (var place in places.Where(place => !hollow || place is not (1.8 or 2.2)))
            {
                var cap = place == 2 && !hollow ? 1.5 : 0;
                var corner = place == from || place == to || place == 2 && hollow;
                yield return P(leg.Beside(place, side * ((Width(place) + loose(place)) / 2 + cap))) + (corner ? "!" : "");
            }
        }
        return string.Join(' ', Edge(-1).Concat(Edge(1).Reverse()));
    }

    static double Width(double place)
    {
        var next = Math.Max(1, Array.FindIndex(Profile, at => at.Place >= Math.Min(place, 4)));
        var (a, b) = (Profile[next - 1], Profile[next]);
        return double.Lerp(a.Width, b.Width, (place - a.Place) / (b.Place - a.Place));
    }

    /// <summary>The line under its cap, and the crease of a bent one.</summary>
    public static string[] Knee(Limb leg, double size = 1)
    {
        var side = leg.Bent < 0 ? -size : size;
        string At(double place, double by, double width) => $"{P(leg.Beside(place, by * side))},{width}";
        var cap = $"{At(1.93, -4, 0)} {At(2.05, -1, 1.7)} {At(2.11, 11, 0)}";
        return Math.Abs(leg.Bent) > 0.3 ? [cap, $"{At(2, -26, 2.6)} {At(1.98, -17, 1.6)} {At(1.96, -9, 0)}"] : [cap];
    }
}
