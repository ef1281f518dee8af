namespace Nivra.Content;

/// <summary>The face and its mouths. x counts from the middle of the face, y from the crown; the chin is at 180.</summary>
static class Head
{
    const string HalfFace = "40,38 62,70 67,100 66,121 59,141 42,161 17,176.5";

    public static readonly string Outline = Curve.Closed("0,30 " + HalfFace + " 0,181 " + Curve.Mirror(HalfFace));

    public static readonly Dictionary<string, Action<Sketch>> Faces = new()
    {
        ["plain"] = Face,
    };

    /// <summary>For each mood and for the sounds of speech, from shut to wide.</summary>
    public static readonly Dictionary<string, Action<Sketch>> Mouths = new()
    {
        ["small-closed"] = s => Lip(s, "-10.5,158.6,0 -5,161.8,1.7 0,162.6,2 5,161.8,1.7 10.5,158.6,0"),
        ["small-half"] = s => Open(s, "-6.5,159.8! 0,160.8 6.5,159.8! 4.5,164.4 0,166 -4.5,164.4", "-8.6,158.8,0 -4,160.6,1.6 0,161,1.5 4,160.6,1.6 8.6,158.8,0", 167.6),
        ["small-open"] = s => Open(s, "-8.5,159.5! 0,161.4 8.5,159.5! 6,167 0,170 -6,167", "-10.4,158.6,0 -5,160.9,1.7 0,161.4,1.5 5,160.9,1.7 10.4,158.6,0", 170.5),
        ["small-happy"] = s => Open(s, "-11.5,157.5! 0,160.4 11.5,157.5! 9,167.5 0,172.5 -9,167.5", "-13.6,156.4,0 -6,159.7,1.8 0,160.4,1.6 6,159.7,1.8 13.6,156.4,0", 172),
        ["small-angry"] = s => Lip(s, "-8,163.5,0 -4,160.8,1.8 0,160.2,2 4,160.8,1.8 8,163.5,0"),
        ["small-wide"] = s => Open(s, "0,157.5 5,161 4.6,167 0,170 -4.6,167 -5,161", "", 171.5),
    };

    static void Face(Sketch s)
    {
        s.Outline([Outline], 5);
        s.Fill(Outline, Palette.Skin.Shade);
        s.Within(Outline, () =>
        {
            s.Again(Outline, Palette.Skin.Ground, -3.5, -3);
            foreach (var x in (int[])[-42, 42])
            {
                s.Oval(x, 144, 15, 8.5, s.Glow(x, 144, 15, "0 #ff7f93 0.6", "0.5 #ff7f93 0.34", "1 #ff7f93 0"));
                foreach (var line in (int[])[x - 4, x + 2])
                    s.Fill(Curve.Strand($"{line + 1.6},140.5,0 {line},143.5,1.3 {line - 1.6},146.5,0"), "#e8566f", 0.65);
            }
        });
        s.Fill(Curve.Strand("-1,147,0 1.4,150,1.9 -1.2,151.8,0"), Palette.Skin.Line, 0.8);
        s.Oval(-2.6, 146.2, 1.5, 1.1, "#ffffff", 0.9);
    }

    static void Lip(Sketch s, string line) => s.Fill(Curve.Strand(line), Palette.Skin.Line);

    static void Open(Sketch s, string points, string lip, double tongue)
    {
        var shape = Curve.Closed(points);
        s.Fill(shape, "#a92f49");
        s.Within(shape, () => s.Oval(0, tongue, 6.4, 4.6, "#ff8f98"));
        if (lip == "")
            s.Line(shape, Palette.Skin.Line, 1.3);
        else
            Lip(s, lip);
    }
}
