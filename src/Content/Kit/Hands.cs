namespace Nivra.Content;

/// <summary>Hands for the left side of the picture: the wrist at 0,0, the fingers down, the thumb towards the body.</summary>
static class Hands
{
    public static void Relaxed(Sketch s, Ramp skin) => new Pieces(skin)
        .Lock("-9,20,7 -12,33,6.6 -12,43,5 -11,47,0", shade: 1.6)
        .Lock("-5,22,8 -7,39,7.4 -7,51,5.6 -6,56,0", shade: 1.6)
        .Shape("-8,-6! -12.5,10 -13,24 -6,31 5,30 10,20 8,-6!", 2.5)
        .Lock("0,24,8.4 -1,41,7.6 -2,55,5.8 -2,60,0", shade: 1.6)
        .Lock("5.5,23,8.2 6,38,7.6 4,51,5.6 2.5,55,0", shade: 1.6)
        .Lock("5,4,9 12,16,8.6 14,27,6.6 13,33,0", shade: 1.6)
        .Draw(s, 5);

    /// <summary>Closed around a shaft that runs from side to side at 0,20.</summary>
    public static void Grip(Sketch s, Ramp skin) => new Pieces(skin)
        .Shape("-8,-6! -15,8 -16,22 -10,32 8,32 15,22 13,8 8,-6!", 2.5)
        .Lock("-12,12,7.4 -13,24,8 -12,33,6.4 -10,36,0", shade: 1.4)
        .Lock("11,12,8 12,25,8.4 10,34,6.6 8,37,0", shade: 1.4)
        .Lock("-4.5,12,8 -5.5,26,8.4 -5,36,6.6 -3,39,0", shade: 1.4)
        .Lock("3.5,12,8 3.5,27,8.6 3,37,6.6 4,40,0", shade: 1.4)
        .Lock("9,4,8 16,13,8.6 11,23,8 3,27,5 0,27,0", shade: 1.4)
        .Draw(s, 5);

    /// <summary>Two fingers and the thumb hold something flat; what they hold lies between the two halves.</summary>
    public static void Pinch(Sketch s, Ramp skin, Action held)
    {
        new Pieces(skin)
            .Lock("-7,20,7.6 -12,30,7.4 -9,39,6 -4,42,0", shade: 1.6)
            .Lock("-3,22,8 -6,35,7.8 -2,46,6 3,49,0", shade: 1.6)
            .Lock("3,22,8 3,37,7.8 6,49,6 10,52,0", shade: 1.6)
            .Draw(s, 5);
        held();
        new Pieces(skin)
            .Shape("-8,-6! -13,10 -12,24 -4,30 6,28 10,18 8,-6!", 2.5)
            .Lock("4,6,9 12,18,9 13,30,7.6 10,38,5 8,41,0", shade: 1.6)
            .Draw(s, 5);
    }

    /// <summary>Open, the palm to the viewer.</summary>
    public static void Open(Sketch s, Ramp skin) => new Pieces(skin)
        .Lock("-10,20,7 -17,34,6.6 -20,44,5 -20,48,0", shade: 1.6)
        .Lock("-5,23,8 -9,41,7.4 -10,53,5.6 -10,58,0", shade: 1.6)
        .Lock("1,24,8.2 1,44,7.6 1,57,5.8 1,62,0", shade: 1.6)
        .Lock("7,22,8.2 11,40,7.6 13,52,5.6 13,57,0", shade: 1.6)
        .Shape("-8,-6! -13,10 -14,24 -6,32 6,31 12,20 8,-6!", 2.5)
        .Lock("6,6,9 16,14,8.6 23,23,6.6 25,28,0", shade: 1.6)
        .Folds("-7,26,0 0,20,1.2 9,20,0")
        .Draw(s, 5);
}
