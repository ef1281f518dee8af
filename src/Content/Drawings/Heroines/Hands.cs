namespace Nivra.Content;

/// <summary>A hand for the left side of the picture: the wrist at 0,0, the fingers down, the thumb towards the body.</summary>
/// <param name="Palm">Its outline, open at the wrist, so that a bare arm can run into it.</param>
/// <param name="Fingers">Strands from the knuckle over two joints to the tip; they come out from behind the palm.</param>
/// <param name="Held">What lies between the thumb and the fingers.</param>
sealed record Hand(string Palm, string[] Fingers, string Thumb, string[] Creases, bool ThumbInFront = false,
    Action<Sketch>? Held = null)
{
    const double Contour = 4.6;

    /// <summary>By itself, for a sleeve to cover its wrist.</summary>
    public void Draw(Sketch s, Ramp skin) => Draw(s, skin, new(0, 0, 0, 1), $"-8,-8! {Palm} 8,-8!");

    /// <param name="flesh">The outline of the palm, and of all that is one piece with it.</param>
    public void Draw(Sketch s, Ramp skin, Socket at, string flesh)
    {
        string Digit(string spine) => Curve.Strand(Curve.Round(at.Place(spine), start: false, end: true));
        var (body, thumb, lit) = (Curve.Closed(flesh), Digit(Thumb), s.Direction(-1, -0.6));
        List<string> digits = [.. Fingers.Select(Digit)];
        if (Held is not null)
        {
            new Pieces(skin).Add(thumb, 2).Draw(s, Contour);
            s.Group(at.Transform, () => Held(s));
        }
        else digits.Add(thumb);

        s.Outline([body, .. digits], Contour);
        foreach (var digit in digits)
            s.Again(digit, skin.Shade).Within(digit, () => s.Again(digit, skin.Ground, lit.X * 1.6, lit.Y * 1.6))
                .Trace(digit, skin.Line, 1);
        s.Again(body, skin.Shade).Within(body, () =>
        {
            s.Again(body, skin.Ground, lit.X * 5, lit.Y * 5);
            s.Group(at.Transform, () => s.Oval(0, 26, 15, 17, s.Glow(0, 26, 17, "0.7 " + skin.Ground, $"1 {skin.Ground} 0")));
        });
        if (ThumbInFront)
            s.Again(thumb, skin.Ground).Within(Curve.Closed(at.Place("-30,13! 40,9! 40,60! -30,60!")),
                () => s.Trace(thumb, skin.Line, 1.3));
        foreach (var crease in Creases) s.Fill(Curve.Strand(at.Place(crease)), skin.Line, 0.7);
    }
}

static class Hands
{
    public static readonly Hand Relaxed = new("-8.6,7 -12,18 -13,28! 0,31 11.4,28! 11.6,17 8.6,7",
        ["-9.6,23,6.6 -12,36,6.2 -12.4,43,5.4 -11,48,4.6", "-4,25,7.2 -5.4,41,6.8 -4.2,49,6 -1.6,54,5",
            "2,25,7.4 1,42,7 2,51,6.2 4.4,56,5.2", "7.8,24,7.4 8.4,39,6.8 10.4,47,6 13.4,52,5"],
        "4,7,10 13,18,8.8 16,26,7 19.6,32,5.6", []);

    /// <summary>Closed around a shaft that runs from side to side at 0,20.</summary>
    public static readonly Hand Grip = new("-9,5 -14,12 -15.4,19! 0,21 14,19! 13,11 9,5",
        ["-11.6,14,7.2 -13,23,7.4 -11.6,29,6.4", "-4.8,14,7.8 -5.4,25,8 -4.4,32,7", "2.6,14,8 2.6,26,8.2 3,33,7.2",
            "10,14,8 11,25,8.2 10.6,32,7.2"],
        "7,4,9 15.6,12,9 17,20,7.8 12.6,26,6.4",
            ["-15,24,0 -13,25,1 -10,24,0", "-8,27,0 -5,28,1 -2,27,0", "0,28,0 3,29,1 6,28,0"],
        ThumbInFront: true);

    /// <summary>The fingers lie on something flat, and the thumb is behind it.</summary>
    public static readonly Hand Pinch = Relaxed with
    {
        Fingers = ["-9.6,23,6.4 -16,32,6 -20,37,5.2 -21,42,4.4", "-4,25,7 -8,38,6.4 -7.6,45,5.6 -5,50,4.8",
            "2,25,7.2 -0.4,39,6.6 1,47,5.8 4,52,5", "7.8,24,7.2 7.4,37,6.6 9,44,5.8 12,48,5"],
        Thumb = "5,4,11 16,18,9.6 19,34,8", Creases = [],
    };

    /// <summary>Open, the palm to the viewer.</summary>
    public static readonly Hand Open = new("-8.6,7 -12.6,18 -13.4,28! 0,32 12,29! 12,17 8.6,7",
        ["-9.6,23,6.4 -16.6,34,5.8 -19.6,41,5.2 -20,47,4.4", "-4,25,7 -8,42,6.4 -8.6,51,5.6 -7,57,4.6",
            "2,25,7.2 1.4,44,6.6 2,54,5.8 4,60,4.8", "8,24,7.2 12,41,6.4 14.6,49,5.6 18,54,4.6"],
        "4,7,10 15,16,9 21,23,6.8 27.6,25,5.2", ["9,22,0 3,16,1.2 1,7,0", "-10,24,0 -2,26,1 6,25,0"]);
}
