namespace Nivra.Content;

/// <summary>Legs with what is worn on them; the figure rests on the left one.</summary>
static class Legs
{
    const string Resting = "-33,590,72 -40,720,58 -38,862,40 -44,944,44 -36,1090,24 -35,1150,21";
    const string Free = "35,590,72 34,720,58 12,862,40 16,944,44 30,1090,24 34,1150,21";

    public static readonly Dictionary<string, Action<Sketch>> Parts = new()
    {
        ["boots"] = s =>
        {
            Leg(s, Resting, Palette.Second);
            Boot(s, "translate(-35 1150) scale(-1 1)", -6);
            Leg(s, Free, Palette.Second);
            Boot(s, "translate(34 1150) rotate(-6)", 8);
        },
    };

    static void Leg(Sketch s, string spine, Ramp ramp) => new Pieces(ramp).Lock(spine, shade: 9).Draw(s);

    /// <summary>A knee boot for the right side of the picture, the ankle at 0,0; the shin leans by some pixels.</summary>
    static void Boot(Sketch s, string place, double lean) => s.Group(place, () =>
    {
        string X(double x, double y) => $"{Curve.Number(x - lean * y / -230)},{Curve.Number(y)}";
        new Pieces(Palette.Second).Shape("-15,24! -19,42 -15,60 2,68 18,60 21,44 16,24!", 3).Draw(s);
        new Pieces(Palette.Main)
            .Shape($"{X(-29, -236)}! {X(-29, -190)} {X(-21, -90)} -13,-14 -14,14 -19,38 -14,54 2,60 17,54 21,38 15,12 13,-14 {X(19, -90)} {X(27, -190)} {X(28, -238)}! {X(0, -222)}", 6)
            .Folds("-13,-10,0 0,-2,2 12,-8,0", "-12,2,0 -2,8,1.6 8,4,0")
            .Border($"{X(-34, -228)} {X(0, -212)} {X(34, -230)}", 11, Palette.Second)
            .Border("-18,34 2,22 20,34", 2, Palette.Metal)
            .Draw(s);
        new Pieces(Palette.Metal).Shape($"{X(0, -224)}! {X(9, -212)}! {X(0, -200)}! {X(-9, -212)}!", 2).Draw(s, 3.6);
    });
}
