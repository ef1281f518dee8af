/*
 * Draws a legendary heroine of water, gold and turquoise on a Sketch. Own passes the methods on as
 * delegates, and Legends.Beside lists each part under her name. She has a jar as Guard and no
 * Weapon, so the weapon layer gets no entry for her. Many edges are built up from the same path
 * drawn repeatedly, wide and then narrow, and hanging drops are drawn before the plate that covers
 * their tops; both depend on the order of statements.
 */
namespace Nivra.Content.Legendary;

using static Palette;

/// <summary>
/// The keeper of the oasis: a veil, a collar of gold and turquoise, a gown that runs out into water, and her jar.
/// </summary>
static class Ondine
{
    static readonly Ramp Water = new("#ffffff", "#8fe0ff", "#45a8ee", "#2c62b8"), Lapis = Ramp.Of("#3558c8");

    public static readonly Regalia Own = new(Nimbus, Outfit, Collar, Crown, Sleeve, Guard: Jar, Cloak: Veil);

    /// <summary>The gate of the oasis.</summary>
    static void Nimbus(Sketch s)
    {
        var gate = Curve.Even("0,-226! 40,-180 120,-134 158,-50 140,40 112,80! 128,92! 128,200! 0,200");
        // The gate's outline is filled, clips the stars and is then drawn twice as a line. Fill
        // and lines fade out towards the bottom, so the gate has no visible lower edge.
        s.Fill(gate, s.Down(-200, 200, "0 #2fb8c9 0.85", "0.6 #3558c8 0.5", "1 #3558c8 0")).Within(gate, () =>
        {
            // Seven columns and nine rows, 48 apart: i % 7 is the column and i / 7, in whole
            // numbers, the row. The last, i 62, is column 6 and row 8, at 144,174. The clip cuts
            // off what falls outside.
            for (var i = 0; i < 63; i++) s.Fill(Star(i % 7 * 48 - 144, i / 7 * 48 - 210, 22, 0, 8, 0.72), "#ffffff", 0.16);
        });
        s.Line(gate, s.Down(60, 190, "0 #ffd76e", "1 #ffd76e 0"), 8).Line(gate, s.Down(60, 190, "0 #fff6d0", "1 #fff6d0 0"), 2.4);
        s.Drop(0, -216, 20, 7, Water);
    }

    static void Veil(Sketch s) => s.Both(() =>
    {
        // Repeats the four lowest points of the outline below without their marks. The outline
        // doesn't use this constant, so a change has to be made in both.
        const string Hem = "232,770 190,800 150,850 96,860";
        s.Sheer($"70,300! 130,420 176,620 232,770! 190,800 150,850 96,860! 60,600",
            s.Down(300, 860, "0 #ffffff 0.2", "1 #c8f4ff 0.6"),
            Metal.Ground, "90,360,0 140,620,12 190,800,0", "80,420,0 110,660,10 130,850,0");
        foreach (var (x, y) in Curve.Spread(Hem, 5)) s.Drop(x, y, 4, 4, Metal);
    });

    static void Outfit(Sketch s)
    {
        new Pieces(new Material(Main, Water, 620, 1060)).Skirt(470, 44, 1128, 176, 7, depth: 30)
            .Stitched("-160,1120 0,1150 160,1120", 7, _ => Wave(s)).Draw(s);
        s.Both(() => s.At(168, 1140, 1.5, () => Wave(s)));
        Crowns.Lily(s, -110, 1160, 1);
        // Lower edge of the wrap and path of its three borders. These go from 44 to 32 to 8 wide,
        // because a wider one drawn later would hide the narrower.
        const string Wrap = "-150,960! -60,900 40,760 92,600!";
        new Pieces(Main).Shape($"-44,468! -80,600 -116,800 {Wrap} 44,468!", 9)
            .Shadow("-110,930! -70,720 20,520! -30,740 -70,910!", "-10,840! 20,680 40,520! 50,660 30,780!")
            .Border(Wrap, 44, Metal).Border(Wrap, 32, Accent).Border(Wrap, 8, Metal)
            .Stitched("-150,948 -64,890 31,754 82,600", 14, _ => s.Fill("M-6 0L0-5L6 0L0 5Z", Metal.Light)).Draw(s);
        new Pieces(Main).Even("0,320 30,290! 56,300! 63,350 62,384 50,424 42,468! 0,474", 8).Shadow(Outfits.Bust)
            .Folds("-54,424,0 -20,440,1.6 10,464,0").Border("66,384 20,420 -46,458", 13, Metal)
            .Border("66,384 20,420 -46,458", 6, Accent).Draw(s);
        new Pieces(Lapis).Even("0,490 18,490! 26,720! 0,764!", 4).Edged(4, Metal)
            .Stitched("0,570 0,710", 4, _ => s.Fill(Star(0, 0, 11, 0, 8, 0.7), Metal.Ground)).Draw(s, 4.6);
        s.Tassel(0, 762, 54, Accent);
        // Drawn ahead of the girdle, which follows almost the same curve and hides the tops of the
        // drops.
        foreach (var (x, y) in Curve.Spread("-60,504 -34,524 0,534 34,524 60,504", 9)) s.Drop(x, y, 10, 4.4, Metal);
        new Pieces(Accent).Even("0,470 44,456! 62,504! 34,522 0,536!", 5).Edged(5, Metal)
            .Stitched("-40,488 0,504 40,488", 5, _ => s.Spark(0, 0, 7, Metal.Light)).Draw(s, 4.6);
        s.Jewel(0, 502, 12, Lapis);
    }

    static void Collar(Sketch s)
    {
        foreach (var (x, y) in Curve.Spread("-58,320 -34,344 0,354 34,344 58,320", 9)) s.Drop(x, y, 1, 4.4, Water);
        // The upright lines are 12 long and run along the same path as the 12-wide Accent border,
        // so they divide it into cells from edge to edge.
        new Pieces(Metal).Even("0,286 20,268! 66,298! 56,326 30,346 0,352", 4)
            .Border("-34,274 -24,296 0,304 24,296 34,274", 8, Lapis).Border("-54,288 -38,320 0,334 38,320 54,288", 12, Accent)
            .Stitched("-54,288 -38,320 0,334 38,320 54,288", 13, _ => s.Line("M0-6V6", Metal.Ground, 2.4)).Draw(s, 4.6);
        s.Jewel(0, 320, 8, Water);
    }

    static void Crown(Sketch s)
    {
        s.Both(() =>
        {
            s.Sheer("20,-8! 70,6 104,70 122,180 150,270! 122,262 100,280! 92,160 78,60",
                s.Down(0, 280, "0 #ffffff 0.85", "1 #ffffff 0.45"),
                Metal.Ground, "80,30,0 104,150,6 122,262,0");
            foreach (var (turn, length) in ((int, int)[])[(-108, 50), (-132, 56), (-156, 60)])
                s.Leaf(0, 24, length, turn, Metal, Metal, 0.2);
            s.Beads("0,34 24,52 54,48 78,36", 2.2, Metal);
            foreach (var (x, y) in (Spot[])[(26, 54), (46, 52), (64, 46)]) s.Drop(x, y, 1, 3, Metal);
            s.Jewel(80, 46, 8, Accent);
            // The same circle twice: 5.4 wide in the dark colour, then 3 wide on top, which leaves
            // an outline of 1.2 on either side.
            s.Line(Disc(74, 152, 11), Metal.Line, 5.4).Line(Disc(74, 152, 11), Metal.Ground, 3);
        });
        s.Leaf(0, 28, 74, 180, Accent, Water, 0.22);
        s.Jewel(0, 26, 9, Lapis);
        s.Drop(0, 40, 10, 5.6, Water);
    }

    static void Sleeve(Sketch s, Limb arm)
    {
        // The Accent ring from 3.32 to 3.56 sits midway in the Metal one, with 0.18 to spare at
        // both ends. The beads at 0.91 run round the middle of the upper ring, 0.8 to 1.02.
        var bare = Arms.Bare(s, arm).Ring(s, 0.8, 1.02, Metal).Ring(s, 3.14, 3.74, Metal).Ring(s, 3.32, 3.56, Accent);
        s.Beads(bare.Around(0.91, -4), 2.2, Accent);
    }

    /// <summary>On her open hand; what it pours winds down around her.</summary>
    static void Jar(Sketch s)
    {
        // Points are x, y and width. The stream has to start at the jar's mouth: 0,-88 in the jar,
        // scaled by 0.92, turned by 38 and moved to 200,334, comes to about 250,270. If the jar is
        // moved or tilted, the first point must follow.
        const string Stream = "250,262,16 296,270,26 316,370,30 270,520,34 282,660,34 250,790,28 170,880,18 90,900,0";
        new Pieces(Water).Lock(Stream, 0.1, 0.4, 6).Light(Curve.Gleam(Stream, 0.45, 0.9, 0.3, 0.3)).Draw(s, 3.4);
        foreach (var (x, y, r) in ((int, int, int)[])[(326, 480, 7), (236, 600, 5), (310, 740, 8), (226, 868, 6)])
            Weapons.Bubble(s, x, y, r);
        s.At(288, 630, 0.9, 100, () =>
        {
            new Pieces(Ramp.Of("#ff9a5a")).Shape("30,0 14,-11 -14,-4! -36,-16! -28,0! -36,16! -14,4! 14,11", 3).Draw(s, 3.6);
            s.Oval(19, -2, 2, 2, Ink);
        });
        // Drawn last, so the jar covers the start of the stream. The handles come before the body,
        // which hides their ends.
        s.At(200, 334, 0.92, 38, () =>
        {
            s.Both(() => new Pieces(Metal).Lock("16,-66,7 48,-74,8 62,-50,7 46,-22,6", shade: 2).Draw(s, 4.4));
            new Pieces(Main).Even("0,-88 30,-92! 17,-66 22,-42 52,-8 46,36 18,62! 26,74! 0,76", 8)
                .Border("-56,-2 0,10 56,-2", 34, Metal).Border("-56,-2 0,10 56,-2", 25, Lapis)
                .Stitched("-40,3 0,10 40,3", 4, _ => s.Fill(Star(0, 0, 9, 0, 8, 0.7), Metal.Light))
                .Border("-34,-88 0,-82 34,-88", 10, Metal).Border("-24,-50 0,-46 24,-50", 7, Accent)
                .Border("-30,66 0,70 30,66", 14, Metal).Draw(s);
        });
    }

    /// <summary>
    /// Stands on 0,0 and rises to y -44, so it can be stitched along the hem or placed larger at
    /// its ends. The white border follows the upper points of the outline as foam.
    /// </summary>
    static void Wave(Sketch s) => new Pieces(Water).Shape("-30,6! -20,-26 4,-44 26,-36 26,-20! 14,-28 4,-16 12,0 30,6!", 4)
        .Border("-20,-26 4,-44 26,-36 26,-20", 8, Guards.Snow).Draw(s, 2.6);
}
