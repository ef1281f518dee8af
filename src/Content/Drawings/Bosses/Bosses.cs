namespace Nivra.Content;

/// <summary>
/// The four that wait at the end of a place and aren't beasts of it, and the dummy. As all monsters they are drawn in blue,
/// which the baker exchanges for the colours of the elements. They stand at 450,860.
/// </summary>
static class Bosses
{
    public const string Maw = "#4a1436";

    public static readonly Ramp
        Pale = new("#ffffff", "#dfe0f1", "#9ba3e1", "#404691"),
        Mid = new("#dfe0f1", "#9ba3e1", "#6470c1", "#404691"),
        Blue = new("#9ba3e1", "#6470c1", "#404691", Ink),
        Deep = new("#6470c1", "#404691", "#2a2c6a", Ink),
        Gold = new("#fff3c4", "#ffd873", "#d99a31", "#945a21"),
        Pink = new("#ffe0ea", "#ff9ac1", "#d8588c", "#8a2f5e"),
        Velvet = new("#ff9ac1", "#d8487c", "#9c2c60", "#5c1a44"),
        Bone = new("#ffffff", "#fff6e4", "#cdb3ac", "#6e4232");

    public static void Write(Folder folder)
    {
        folder.Draw("boss-wolf", 900, 900, BellWolf.Draw);
        folder.Draw("boss-mimic", 900, 900, MimicPalace.Draw);
        folder.Draw("boss-conductor", 900, 900, Conductor.Draw);
        folder.Draw("boss-unsigned", 900, 900, Unsigned.Draw);
        folder.Draw("boss-dummy", 900, 900, Dummy.Draw);
    }

    /// <summary>An eye that means harm. Its inner corner is to the left.</summary>
    public static void Glare(Sketch s, Ramp iris)
    {
        var eye = Curve.Closed("-38,12! -8,-10 42,-22! 30,8 0,20");
        s.Light(0, 0, 76, iris.Ground, 0.5);
        s.Line(eye, Ink, 9);
        s.Fill(eye, s.Down(-18, 20, iris.Shade, iris.Ground, iris.Light));
        s.Within(eye, () => s.Oval(-1, 0, 6.5, 19, Ink));
        s.Oval(-9, 0, 4.5, 4.5, "#ffffff");
        s.Fill(Curve.Strand("-50,16,0 -12,-13,13 58,-32,0"), Ink);
    }

    /// <summary>The lid that closes a <see cref="Glare"/>.</summary>
    public static void Lid(Sketch s, Ramp fur)
    {
        var eye = Curve.Closed("-38,12! -8,-10 42,-22! 30,8 0,20");
        s.Line(eye, fur.Ground, 15);
        s.Fill(eye, fur.Ground);
        s.Fill(Curve.Strand("-30,-10,0 4,-22,5 42,-28,0"), fur.Shade);
        s.Fill(Curve.Strand("-48,4,0 -8,24,13 50,-14,0"), Ink);
    }

    /// <summary>A curved tooth or claw from its root; a negative length points upwards.</summary>
    public static Pieces Fang(this Pieces row, double x, double y, double width, double length, double lean = 0) =>
        row.Lock($"{x:0.#},{y:0.#},{width:0.#} {x + lean * 0.2:0.#},{y + length * 0.5:0.#},{width * 0.72:0.#} " +
            $"{x + lean:0.#},{y + length:0.#},0", shade: width * 0.22);

    public static void Sparkles(Sketch s, params (double X, double Y, double R)[] all)
    {
        foreach (var (x, y, r) in all)
        {
            s.Light(x, y, r * 2, "#ffe9c0", 0.45);
            s.Spark(x, y, r, "#ffffff");
        }
    }
}
