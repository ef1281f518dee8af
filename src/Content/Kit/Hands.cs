namespace Nivra.Content;

/// <summary>Hands for the left side of the picture: the wrist at 0,0, the fingers down, the thumb towards the body.</summary>
static class Hands
{
    public static void Relaxed(Sketch s) => new Pieces(Palette.Skin)
        .Lock("-9,20,7 -12,33,6.6 -12,43,5 -11,47,0", shade: 1.6)
        .Lock("-5,22,8 -7,39,7.4 -7,51,5.6 -6,56,0", shade: 1.6)
        .Shape("-8,-6! -12.5,10 -13,24 -6,31 5,30 10,20 8,-6!", 2.5)
        .Lock("0,24,8.4 -1,41,7.6 -2,55,5.8 -2,60,0", shade: 1.6)
        .Lock("5.5,23,8.2 6,38,7.6 4,51,5.6 2.5,55,0", shade: 1.6)
        .Lock("5,4,9 12,16,8.6 14,27,6.6 13,33,0", shade: 1.6)
        .Draw(s, 5);

    /// <summary>Closed around a shaft that stands upright.</summary>
    public static void Grip(Sketch s) => new Pieces(Palette.Skin)
        .Shape("-9,-6! -15,8 -15,26 -8,36 6,36 13,26 13,8 8,-6!", 2.5)
        .Lock("-15,31,0 -14,30.5,7 2,33,8.4 12,31,6.4 14,30,0", shade: 1.4)
        .Lock("-16,24,0 -15,23,8 2,25,9 14,23,7 16,22,0", shade: 1.4)
        .Lock("-16,16,0 -15,15,8.4 2,17,9.2 15,14.5,7 17,13,0", shade: 1.4)
        .Lock("-9,4,9 2,5.5,9.4 11,9,8 16,12,0", shade: 1.4)
        .Draw(s, 5);

    /// <summary>Two fingers and the thumb hold something flat; what they hold lies between the two halves.</summary>
    public static void Pinch(Sketch s, Action held)
    {
        new Pieces(Palette.Skin)
            .Lock("-7,20,7.6 -12,30,7.4 -9,39,6 -4,42,0", shade: 1.6)
            .Lock("-3,22,8 -6,35,7.8 -2,46,6 3,49,0", shade: 1.6)
            .Lock("3,22,8 3,37,7.8 6,49,6 10,52,0", shade: 1.6)
            .Draw(s, 5);
        held();
        new Pieces(Palette.Skin)
            .Shape("-8,-6! -13,10 -12,24 -4,30 6,28 10,18 8,-6!", 2.5)
            .Lock("4,6,9 12,18,9 13,30,7.6 10,38,5 8,41,0", shade: 1.6)
            .Draw(s, 5);
    }
}
