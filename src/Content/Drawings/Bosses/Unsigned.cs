/*
 * Draws a boss in four parts, from the back forwards: eclipse and hair, then the clothed body with
 * the cage, then loose pages, then the head. Draw moves the origin to the centre line x 450 for
 * all but the pages, so most shapes are described by one half and mirrored with Even or Both. The
 * closed eyes are drawn separately and must use the same placing and eye outline as Head and Eye.
 * The colour ramps and Night are fixed and shared by the helpers, which otherwise pass nothing to
 * each other.
 */
using static Nivra.Content.Bosses;
using static Nivra.Content.Ornament;

namespace Nivra.Content;

/// <summary>
/// The Unsigned, the first Starkeeper. She wears the night that she has gathered, and keeps one star in a cage
/// so that it can't leave.
/// </summary>
static class Unsigned
{
    /// <summary>
    /// Shared by the eclipse disc and the upper part of the cloak, so the two stay the same colour.
    /// </summary>
    const string Night = "#1c1850";

    // Whatever her element, the night keeps its own colours.
    static readonly Ramp Skin = new("#ffffff", "#fff4f4", "#e8cce0", "#96587c"),
        Midnight = new("#6a64c8", "#3c3890", "#28246c", Ink),
        Dusk = new("#c0b0f8", "#7c68d0", "#52449c", "#2a2468");

    public static void Draw(Sketch s)
    {
        s.Part("tail", 450, 300, () => s.At(450, 0, () =>
        {
            Eclipse(s);
            Hair(s);
        }));
        s.Part("body", 450, 850, () => s.At(450, 0, () =>
        {
            Cloak(s);
            Gown(s);
            Sleeves(s);
            Cage(s);
        }));
        s.Part("limb", 450, 500, () => Pages(s));
        s.Part("head", 450, 330, () => s.At(450, 236, 1.08, 4, () => Head(s)));
        // Repeats the placing of the head, 450,236 at size 1.08 turned by 4, since the lids are
        // drawn outside that part. A change to one has to be made to both.
        s.Lids(() => s.At(450, 236, 1.08, 4, () => s.Both(() =>
        {
            // The same outline as in Eye. It is filled with skin colour and also stroked 6 wide,
            // so that no white shows around the rim, and the lash is then laid along the lower
            // edge.
            var eye = Curve.Closed("13,14! 30,6 52,11! 44,25 24,26");
            s.Line(eye, Skin.Ground, 6);
            s.Fill(eye, Skin.Ground);
            s.Fill(Curve.Strand("11,16,0 28,25,6 46,24,6 60,14,0"), Ink);
        })));
    }

    /// <summary>
    /// Works outwards in, with 0,0 at the centre of the disc. The feet of the rays, at radius 150
    /// to 160, are covered by the ink disc of 172; gold at 167 and night at 155 then leave a gold
    /// ring 12 wide.
    /// </summary>
    static void Eclipse(Sketch s) => s.At(0, 232, () =>
    {
        s.Light(0, 60, 290, Pale.Ground, 0.6);
        // Rays stand 15 degrees apart, and i % 2 alternates their reach between 222 and 198.
        s.Around(24, i => new Pieces(Gold).Even($"0,{(i % 2 == 0 ? -222 : -198)}! 10,-160! 0,-150", 4).Draw(s, 7));
        s.Oval(0, 0, 172, 172, Ink);
        s.Oval(0, 0, 167, 167, Gold.Ground);
        s.Oval(0, 0, 155, 155, s.Glow(0, 0, 155, "0.6 " + Night, "1 " + Midnight.Ground));
        s.Line(Disc(0, 0, 144), Gold.Shade, 2.5);
        // Circles of radius 6 at distance 161 just fill the ring from 155 to 167. They are 30
        // degrees apart and start at 15, half a step.
        s.Around(12, _ => s.Line(Disc(0, -161, 6), Gold.Line, 3), first: 15);
    });

    static void Hair(Sketch s) => s.Both(0, () =>
    {
        var hair = new Pieces(new Material(Pale, Mid, 300, 680));
        // A spine lists x, y and width at each point; the final width of 0 gives a pointed end.
        // The same spine places the gleam, so the shading follows its lock when the points change.
        foreach (var spine in (string[])["60,220,30 130,320,40 230,346,34 306,326,22 340,270,0",
            "60,240,40 140,350,58 250,400,56 340,410,36 410,370,0", "60,260,50 150,390,66 240,470,64 330,500,40 384,560,0",
            "40,180,60 92,300,70 156,430,66 214,520,46 300,590,0"])
            hair.Lock(spine, 0.15, 0.5, 12).Within((k, _) => k.Fill(Curve.Gleam(spine, 0.3, 0.95, 0.1, 0.3), Mid.Shade));
        hair.Draw(s, 10);
    });

    /// <summary>
    /// Even takes the right half, from the neck to the hem, and mirrors it. Within then paints the
    /// night sky inside the finished outline, so the sky may be drawn larger than the cloak.
    /// </summary>
    static void Cloak(Sketch s) => new Pieces(Midnight)
        .Even("0,330 110,350 190,470 290,620 410,700! 350,730 366,806! 280,800 240,868! 150,840 0,860", 0).Within((k, _) =>
        {
            // A plain rectangle is enough here because the outline cuts it. The middle colour is
            // reached at 0.65 of the way from y 400 to 880, which is y 712.
            k.Fill("M-450 330H450V900H-450Z", k.Down(400, 880, "0 " + Night, "0.65 " + Midnight.Ground, "1 " + Pink.Shade));
            k.Glimmer(4, 70, 0, 700, 400, 190, "#ffe9b0", 3.4);
            k.Both(0, () =>
            {
                // One list serves both the joining lines and the stars on them, so they can't
                // drift apart.
                Spot[] figure = [(214, 640), (270, 690), (330, 700), (296, 756), (226, 790)];
                k.Line(Polyline(figure), Gold.Light, 2, 0.7);
                foreach (var (x, y) in figure) k.Spark(x, y, 14, Gold.Light);
                // The hem repeats the outer points of the outline above and must be changed with
                // it. Half of the 14 falls outside and is cut away, leaving a trim 7 wide.
                k.Line(Curve.Open("110,350 190,470 290,620 410,700! 350,730 366,806! 280,800 240,868! 150,840"), Gold.Ground, 14);
            });
        }).Draw(s, 13);

    /// <summary>
    /// The skirt, its pale front panel, the neck and the bodice are laid in that order. The bodice
    /// reaches down to y 510 and so hides the tops of both skirts at 470.
    /// </summary>
    static void Gown(Sketch s)
    {
        new Pieces(new Material(Dusk, Mid, 640, 900)).Even("0,470 52,480! 110,640 196,830! 140,826 110,876! 60,850 0,886!", 18)
            .Folds("-60,580,0 -100,720,6 -112,868,0", "60,580,0 100,720,6 112,868,0").Draw(s, 12);
        new Pieces(Pale).Even("0,470 44,480! 70,640 96,770! 50,780 0,846!", 14)
            .Border("-98,764 -50,774 0,838! 50,774 98,764", 9, Gold)
            .Folds("-20,620,0 -30,700,4 -36,760,0", "20,620,0 30,700,4 36,760,0").Draw(s, 10);
        new Pieces(Skin).Even("0,290! 19,290! 22,340! 0,350", 9).Draw(s, 9);
        new Pieces(Pale).Even("0,350 72,356 66,430 46,490! 0,510!", 14).Border("-50,484 0,504! 50,484", 10, Gold).Draw(s, 10);
    }

    /// <summary>
    /// The collar follows the sleeves to cover their shoulders, and the jewel comes last because it
    /// hides the seam at x 0 where the two collar halves meet.
    /// </summary>
    static void Sleeves(Sketch s)
    {
        s.Both(0, () =>
        {
            // The gold cuff and the outline share the open end of the sleeve, from about 88,526 to
            // 168,758; the border has its own copy of those points.
            new Pieces(new Material(Midnight, Dusk, 440, 720))
                .Shape("70,366! 116,376 150,450 186,540 196,650 168,760! 120,680 92,590 88,530! 96,480", 16)
                .Border("88,526 94,590 122,680 168,758", 12, Gold)
                .Folds("130,500,0 156,590,6 164,690,0", "96,480,0 116,500,5 146,504,0")
                .Draw(s, 12);
            new Pieces(Midnight).Shape("18,326! 60,346 120,352 160,334! 150,384 110,418! 86,398 52,410! 30,384 0,386! 0,346!", 9)
                .Border("162,334 150,382 110,414! 86,394 52,406! 30,380 0,382", 7, Gold).Draw(s, 11);
        });
        Jewel(s, 0, 370, 14, Pink, Gold, 1.4);
    }

    static void Cage(Sketch s) => s.At(0, 540, () =>
    {
        // The outer arch peaks at y -59, a quarter of -8 plus three quarters of -76, and the inner
        // bars are drawn to the same point. The ring added on top ends at -61, so the strokes
        // join.
        const string Bars = "M-48 52V-8C-48-76 48-76 48-8V52ZM-26 52V-8Q-26-50 0-59Q26-50 26-8V52";
        // Dark backing, glow and star go before the bars to stand behind them. The base then
        // covers the bar ends at y 52, and the hands come last to hold it from the front.
        s.Fill("M-48 52V-8C-48-76 48-76 48-8V52Z", Velvet.Shade);
        s.Light(0, 6, 90, "#ffc860", 1);
        s.At(0, 8, () =>
            CutStar(s, 5, 33, 16, Gold with { Ground = Gold.Light, Light = "#ffffff", Shade = Gold.Ground }, 0));
        s.Line(Bars + Disc(0, -71, 10), Ink, 10);
        s.Line(Bars + Disc(0, -71, 10), Gold.Ground, 4.5);
        new Pieces(Gold).Even("0,46! 56,46! 50,60! 0,64", 5).Draw(s, 8);
        s.Both(0, () => new Pieces(Skin)
            .Shape("100,4! 102,32! 78,46 58,72 30,80 12,74! 30,66 46,58! 52,44! 44,30 42,16! 54,20 66,24", 4)
            .Folds("24,73,0 44,69,2 58,58,0").Draw(s, 6));
    });

    /// <summary>Leaves of the ledger, with the line for her name left empty.</summary>
    static void Pages(Sketch s)
    {
        // Each entry is x, y, size and turn, in picture coordinates. The three folds stand for
        // written lines; the cross and the rule beside it are drawn below them.
        foreach (var (x, y, size, turn) in ((int, int, double, int)[])[(140, 130, 0.9, -24), (770, 110, 0.75, 20),
            (74, 610, 0.8, 14),
            (836, 480, 0.7, -16)])
            s.At(x, y, size, turn, () => new Pieces(Bone).Shape("-36,-48! 0,-44 38,-52! 34,0 42,46! 4,52 -34,48! -40,0", 7)
                .Folds("-26,-28,2 0,-26,3 24,-30,2", "-28,-12,2 0,-10,3 22,-13,2", "-28,4,2 -14,5,3 0,5,2")
                .Within((k, _) => k.Line("M-24 24l10 11M-14 24l-10 11M-6 36H28", Velvet.Ground, 3)).Draw(s, 9));
        Sparkles(s, (222, 84, 17), (690, 190, 13), (60, 700, 15), (850, 690, 14));
    }

    /// <summary>
    /// Goes from the hair at the back through face and features to the front locks and the crown.
    /// The locks must follow the face, as they fall over its sides and forehead.
    /// </summary>
    static void Head(Sketch s)
    {
        new Pieces(Pale).Even("0,-104 62,-86 90,-20 86,60 0,50", 14).Draw(s, 11);
        new Pieces(Skin).Even("0,-70 54,-50 63,0 55,38 28,68 0,79", 6).Shadow("-70,-70! 70,-70! 64,-2! 0,-36! -64,-2!")
            .Draw(s, 8);
        s.Both(0, () =>
        {
            s.Haze(38, 38, 22, 13, Pink.Ground, 0.55);
            Eye(s);
        });
        s.Fill(Curve.Strand("1,34,0 3,40,2.4 0,43,0"), Skin.Line, 0.7);
        s.Fill(Curve.Strand("-9,58,0 0,55.5,3.4 9,58,0"), Velvet.Shade);
        // Drawn outside Both, so this gold drop hangs below one eye and has no twin.
        s.Fill(Curve.Closed("-38,30! -33,44 -38,50 -43,44"), Gold.Ground);
        s.Both(0, () => new Pieces(new Material(Pale, Mid, 40, 260)).Lock("56,-50,34 72,30,30 62,110,26 80,190,0", 0.15, 0.5, 8)
            .Lock("2,-92,22 46,-62,46 72,14,0", 0.2, 0.7, 8).Lock("0,-92,14 20,-56,30 40,-8,0", 0.25, 0.7, 6).Draw(s, 7));
        new Pieces(Gold).Lock("-82,-44,6 -46,-72,10 0,-78,11 46,-72,10 82,-44,6", shade: 3).Draw(s, 7);
        // The turn comes from x, so the stars fan out along the band: 66 gives 26.4 degrees, 38
        // gives 15.2, and negative x leans the other way.
        foreach (var (x, y, size) in ((int, int, int)[])[(-66, -70, 15), (66, -70, 15), (-38, -92, 21), (38, -92, 21)])
            s.At(x, y, 1, x * 0.4, () => CutStar(s, 4, size, size * 0.36, Gold));
        // The greatest setting of her crown is empty.
        new Pieces(Gold).Even("0,-156! 9,-124 26,-108! 9,-92 0,-62!", 4).Draw(s, 7);
        s.Oval(0, -108, 8, 10, Ink);
    }

    /// <summary>Half closed, looking down at her star.</summary>
    static void Eye(Sketch s)
    {
        // Keep equal to the outline in Draw's lids. The iris spans y -1 to 29 but the opening only
        // about 6 to 26, so clipping cuts it above and below. The lashes are drawn after the clip,
        // to cover the rim.
        var eye = Curve.Closed("13,14! 30,6 52,11! 44,25 24,26");
        s.Fill(eye, "#ffffff");
        s.Within(eye, () =>
        {
            s.Oval(30, 14, 12, 15, s.Down(4, 28, "0 " + Midnight.Shade, "0.55 " + Velvet.Ground, "1 " + Gold.Ground));
            s.Oval(30, 13, 5, 7, Ink);
            s.Oval(25, 14, 2.8, 2.8, "#ffffff");
        });
        s.Fill(Curve.Strand("10,15,0 28,6,6 48,9,6.5 61,15,0"), Ink);
        s.Fill(Curve.Strand("24,27,0 36,27.5,2 47,23,0"), Skin.Line);
        s.Fill(Curve.Strand("12,-14,0 28,-9,3 48,-6,0"), Mid.Line);
    }
}
