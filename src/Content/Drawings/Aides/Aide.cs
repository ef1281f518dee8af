namespace Nivra.Content;

/// <param name="Gap">How far each eye is from the middle.</param>
/// <param name="Lid">How far it is open at rest.</param>
/// <param name="Brow">How much lower its inner end is: stern if positive, worried if negative. Hats hide it.</param>
sealed record Stare(double Gap, double Size, string Iris, double Lid = 1, double? Brow = 0);

/// <summary>
/// A small companion that stands on 0,0 in a space of about 340 by 300 units. Its parts from back to front are back, body, head,
/// eyes and front.
/// </summary>
/// <param name="At">The point between the eyes, around which the head is drawn, and how it is held.</param>
sealed record Aide(int Id, string Name, Stare Eyes, (double X, double Y, double Turn) At,
    Action<Sketch>? Back, Action<Sketch> Body, Action<Sketch> Head, Action<Sketch>? Front = null)
{
    public bool Hangs => At.Turn == 180;

    /// <summary>A head turns on its neck, and who hangs from something swings from there.</summary>
    public IEnumerable<(string Layer, double X, double Y)> Pivots()
    {
        var neck = (At.X, At.Y) + Shapes.Polar(58, 180 + At.Turn);
        yield return ("head", neck.X, neck.Y);
        yield return ("front", neck.X, neck.Y);
        if (!Hangs) yield break;
        yield return ("back", 0, -300);
        yield return ("body", 0, -300);
    }

    public IEnumerable<(string Layer, Action<Sketch> Draw)> Layers(string eyes)
    {
        if (Back != null) yield return ("back", Back);
        yield return ("body", Body);
        yield return ("head", s => s.At(At.X, At.Y, 1, At.Turn, () => Head(s)));
        yield return ("eyes", s => s.At(At.X, At.Y, 1, At.Turn, () => Look(s, eyes)));
        if (Front != null) yield return ("front", Front);
    }

    void Look(Sketch s, string state)
    {
        foreach (var side in (int[])[-1, 1]) s.At(side * Eyes.Gap, 0, () => Eye(s, side, state));
    }

    void Eye(Sketch s, int side, string state)
    {
        var (size, iris) = (Eyes.Size, Palette.Iris(Eyes.Iris));
        if (Eyes.Brow is { } brow) Brow(s, side, state, brow);
        if (state is "closed" or "happy")
        {
            var bow = state == "closed" ? size * 0.45 : -size * 0.75;
            s.Fill(Curve.Strand($"{N(-size)},{N(size * 0.3)},0 0,{N(size * 0.3 + bow)},{N(size * 0.32)} " +
                $"{N(size)},{N(size * 0.3)},0"), Ink);
            return;
        }
        var (wide, high) = (size * 0.86, size * (state == "wide" ? 1.2 : 1.08));
        var open = state == "half" ? Math.Min(Eyes.Lid, 0.5) : state == "wide" ? 1 : Eyes.Lid;
        var lid = high - 2 * high * open;
        s.Within(Box(-size * 1.5, open < 1 ? lid : -size * 2, size * 3, size * 4), () =>
        {
            s.Oval(0, 0, wide + 1.6, high + 1.6, Ink);
            s.Oval(0, size * 0.06, wide * 0.88, high * 0.9, s.Down(-high * 0.8, high, "0 #221a44", "0.42 " + iris.Shade,
                "0.72 " + iris.Ground, "1 " + iris.Light));
            s.Oval(0, -size * 0.08, wide * 0.42, high * 0.46, "#181338");
            var (x, y) = s.Direction(-wide * 0.34, -high * 0.4);
            s.Oval(x, y, wide * 0.36, high * 0.34, "#ffffff")
                .Oval(-x * 1.06, -y * 0.95, wide * 0.17, high * 0.15, "#ffffff", 0.95);
            s.Oval(-wide * 0.2, high * 0.62, wide * 0.3, high * 0.12, "#ffffff", 0.35);
        });
        if (open < 1)
            s.Fill(Curve.Strand($"{N(-size * 1.12)},{N(lid + 3)},0 0,{N(lid - 1)},{N(size * 0.3)} " +
                $"{N(size * 1.12)},{N(lid + 3)},0"), Ink);
    }

    void Brow(Sketch s, int side, string state, double rest)
    {
        var size = Eyes.Size;
        var (drop, y) = state switch
        {
            "angry" => (size * 0.75, -size * 1.45),
            "wide" => (-size * 0.3, -size * 1.95),
            "happy" => (rest * 0.5, -size * 1.75),
            _ => (rest, -size * 1.62),
        };
        s.Fill(Curve.Strand($"{N(-side * size * 0.75)},{N(y + drop * 0.5)},{N(size * 0.1)} " +
            $"0,{N(y - size * 0.22)},{N(size * 0.26)} {N(side * size * 0.85)},{N(y - drop * 0.5 + size * 0.1)},0"), Ink);
    }
}
