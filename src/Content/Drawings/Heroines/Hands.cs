namespace Nivra.Content;

/// <summary>Hands for the left side of the picture: the wrist at 0,0, the fingers down, the thumb towards the body.</summary>
static class Hands
{
    const double Contour = 4.2;

    public static void Relaxed(Sketch s, Ramp skin) => new Pieces(skin)
        .Shape("-8,-8! -10,6 -14,20 -17,34 -18,45 -15,48 -12,44 -9.5,34! -9,46 -7,56 -3.5,57.5 -1.6,54! 0.6,59.6 4,59 5.4,50 " +
            "5.6,37! 8,47 9.6,54 12.6,54.6 14,49 13,34 11.6,23! 16,31 20,35 22.4,32 19,20 12,6 8,-8!", 3)
        .Folds("-1.6,55,1.2 -2,45,1.2 -2.4,35,0").Draw(s, Contour);

    /// <summary>Closed around a shaft that runs from side to side at 0,20.</summary>
    public static void Grip(Sketch s, Ramp skin) => new Pieces(skin)
        .Shape("-8,-8! -11,3 -16,13 -17,26 -14,32 -10,32! -7,35.6 -3,34.6! 1,37.4 5,35.6! 10,37 14,33 16,20 13,5 8,-8!", 3)
        .Folds("-10,32,1.3 -9.6,24,1.2 -9,16,0", "-3,34.6,1.3 -2.6,25,1.2 -2,16,0", "5,35.6,1.3 5,27,1.2 5,19,0")
        .Lock(Curve.Round("8,3,9 15,12,9 15,21,8 11,27,6.6", end: true), shade: 1.6)
        .Draw(s, Contour);

    /// <summary>The fingers lie on something flat, and the thumb is behind it.</summary>
    public static void Pinch(Sketch s, Ramp skin, Action held)
    {
        new Pieces(skin).Lock(Curve.Round("5,4,11 16,18,9.6 19,34,8", end: true), shade: 2).Draw(s, Contour);
        held();
        new Pieces(skin)
            .Shape("-8,-8! -10,6 -14,20 -19,31 -20,40 -17,43 -14,40 -9.5,31! -10,42 -9,50 -5.5,52 -3,48.6! -1,53.6 2.6,53.4 " +
            "4.4,48! 7,50.6 10.6,49.6 12,42 12,22 10,6 8,-8!", 3)
            .Folds("-3,49,1.2 -3,40,1.2 -2.4,31,0", "4.4,48,1.2 4.6,40,1.2 4.6,31,0").Draw(s, Contour);
    }

    /// <summary>Open, the palm to the viewer.</summary>
    public static void Open(Sketch s, Ramp skin) => new Pieces(skin)
        .Shape("-8,-8! -11,6 -15,20 -21,33 -24,43 -21.6,46 -18,43 -11,31! -12,43 -12.6,54 -9.6,57 -6.4,54 -3.6,34! -2.6,47 " +
            "-1.6,58 1.4,61 4.2,58 4.6,34! 8,45 11,54 14.4,55.6 16,52 13.6,36 12.6,21! 19,27 25,30 27,26.6 21,17 13,5 8,-8!", 3)
        .Folds("9,21,0 3,15,1.2 1,6,0").Draw(s, Contour);
}
