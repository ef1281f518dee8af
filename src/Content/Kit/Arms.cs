namespace Nivra.Content;

/// <summary>Arms in their poses, with sleeves and hands.</summary>
static class Arms
{
    public static readonly Dictionary<string, Action<Sketch>> Parts = new()
    {
        ["letter-cuffed"] = s =>
        {
            new Pieces(Palette.Main).Lock("66,326,30 86,376,35 99,440,31 92,492,30 68,540,27", shade: 6).Draw(s);
            s.Group("translate(62 552) rotate(28) scale(-1 1)", () => Hands.Relaxed(s));
            new Pieces(Palette.Second).Lock("82,522,33 68,548,34", shade: 5).Draw(s);
            new Pieces(Palette.Main).Lock("-64,326,30 -88,376,35 -114,436,30 -122,454,20", shade: 6).Draw(s);
            s.Group("translate(-160 352) rotate(158)", () => Hands.Pinch(s, () => Letter(s)));
            new Pieces(Palette.Main).Lock("-118,456,26 -142,410,30 -156,368,28", shade: 6).Draw(s);
            new Pieces(Palette.Second).Lock("-150,388,33 -159,360,34", shade: 5).Draw(s);
        },
    };

    static void Letter(Sketch s) => s.Group("translate(4 50) rotate(186)", () =>
    {
        new Pieces(new Ramp("#fffefd", "#fff3df", "#e9cdb4", "#a57a6a")).Shape("-42,-27! 42,-27! 42,27! -42,27!", 4)
            .Folds("-42,-27,1 0,6,2 42,-27,1", "-42,27,0 -12,-4,1.2 -10,-2,0", "42,27,0 12,-4,1.2 10,-2,0").Draw(s);
        new Pieces(Palette.Accent).Shape("-8,-3 0,-9 8,-3 8,6 0,12 -8,6", 2).Draw(s, 3);
    });
}
