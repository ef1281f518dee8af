/*
 * Draws the wolf boss on a canvas of 900 by 900. Draw hands Sketch three parts in the order tail,
 * body, head, so that the body covers the root of the tail and the head covers the middle of the
 * mane, and then the lids for the eye. Big shapes use canvas coordinates, while the bell, the ice
 * shards and the eye are drawn around their own 0,0 and placed by At. A chain of Pieces collects
 * shapes and puts them on the sketch at its closing Draw, whose number is the contour width.
 * Ramps, eye, lid, fangs and sparkles come from Bosses.
 */
using static Nivra.Content.Bosses;

namespace Nivra.Content;

/// <summary>The Wolf of the Last Bell, on the prowl, with ice grown into his coat.</summary>
static class BellWolf
{
    /// <summary>
    /// Coat belongs to the near legs; its bounds 620 and 860 are heights on the canvas, so they
    /// have to follow if those legs are moved.
    /// </summary>
    static readonly Material Coat = new(Blue, Mid, 620, 860);

    public static void Draw(Sketch s)
    {
        s.Part("tail", 700, 550, () => Tail(s));
        s.Part("body", 500, 850, () =>
        {
            // The shadow comes first, and the ice goes in before the trunk, so that the back hides
            // the lower ends of the shards.
            s.Oval(490, 850, 370, 26, Ink, 0.22);
            Ice(s);
            Trunk(s);
            Mane(s);
            Bell(s);
        });
        s.Part("head", 350, 390, () => Head(s));
        // Position and scale have to equal those of the Glare call in Head, since Lid repeats the
        // outline of the eye and would otherwise miss it.
        s.Lids(() => s.At(254, 286, 1.1, () => Lid(s, Blue)));
    }

    /// <summary>
    /// Lock points are x, y and width, and a last width of 0 lets a tuft run out to a point. The
    /// three short tufts come before the long one, which therefore lies over their roots.
    /// </summary>
    static void Tail(Sketch s) => new Pieces(new Material(Pale, Blue, 130, 420))
        .Lock("720,540,40 820,500,64 884,400,0", shade: 14).Lock("750,480,50 846,390,66 872,270,0", shade: 14)
        .Lock("740,460,40 700,370,56 706,270,0", shade: 14)
        .Lock("690,560,70 780,460,120 792,330,124 756,220,84 800,96,0", 0.4, 0.85, 22)
        .Folds("760,500,0 812,420,6 816,320,0", "752,420,0 762,350,6 738,280,0", "790,300,0 776,240,5 778,180,0").Draw(s, 13);

    static void Ice(Sketch s)
    {
        // At scales the contour along with the shard, so the width is divided by the size: 12 /
        // 0.6 gives 20, which shrinks back to 12. All shards thus get an outline as thick as one
        // drawn at full size.
        foreach (var (x, y, size, turn) in ((int, int, double, int)[])[(660, 480, 0.6, 36), (520, 370, 1.3, 18),
            (590, 440, 1.05, 30)])
            s.At(x, y, size, turn, () => new Pieces(Mid).Shape("0,-190! 34,-120! 24,30! -24,30! -34,-110!", 0)
                .Shadow("0,-190! 40,-120! 30,30! 4,30! 8,-112!").Light(Polygon((0, -190), (8, -112), (-34, -110)))
                .Folds("-16,-90,0 -13,-40,5 -11,0,0").Draw(s, 12 / size));
        Sparkles(s, (590, 150, 22), (668, 236, 13));
    }

    static void Trunk(Sketch s)
    {
        // The far legs are darker and drawn before the torso, which covers their upper ends; the
        // near legs follow after it.
        new Pieces(new Material(Deep, Blue, 660, 860))
            .Shape("250,560 350,580 330,680 276,750 252,800 244,838! 132,840! 142,808 188,784 214,710", 14)
            .Shape("580,590 680,620 656,700 676,756! 650,800 646,836! 548,838! 558,810 596,794 608,760! 566,690", 14).Draw(s, 13);
        new Pieces(Blue).Shape("330,400 480,390 620,440 716,486 744,590 690,650 620,640! 604,676! 580,654! 550,700! 530,676! " +
            "470,716! 350,680 290,560", 30).Folds("560,480,0 586,500,6 594,530,0", "530,540,0 556,562,6 562,592,0").Draw(s, 13);
        new Pieces(Coat).Shape("632,540 700,494 768,540 786,620! 802,664! 776,660! 790,706 822,740! 812,800 818,852! 706,854! " +
                "714,822 752,802 752,762! 680,716 630,640", 22)
            .Light(Curve.Strand("650,610,0 660,550,16 712,520,0")).Within((k, _) => Swirl(k, 708, 610))
            .Folds("742,852,0 744,836,5 752,822,0", "776,852,0 777,838,5 782,826,0")
            .Shape("384,540 460,500 522,560 512,650! 526,700! 490,692! 470,756 466,812 468,864! 334,866! " +
                "344,828 388,804 394,730 374,630", 22)
            .Folds("378,864,0 380,846,5 390,830,0", "420,864,0 421,848,5 427,834,0").Draw(s, 13);
        // One Pieces gathers the claws of all four paws and is drawn after the legs, so that they
        // lie on the fur. The lean of -16 points them to the left: the claw rooted at 148,820 ends
        // at 132,850.
        var claws = new Pieces(Bone);
        foreach (var (x, y) in ((int, int)[])[(148, 820), (182, 822), (562, 820), (592, 822), (352, 844), (392, 846), (432, 846),
            (722, 834), (756, 836)])
            claws.Fang(x, y, 20, 30, -16);
        claws.Draw(s, 8);
    }

    static void Swirl(Sketch s, double x, double y) =>
        s.At(x, y, () => s.Fill(Curve.Strand("40,70,0 -14,34,14 -24,-14,14 10,-34,12 32,-8,9 10,10,0"), Pale.Ground, 0.85));

    /// <summary>Rings of locks around the neck, which all bend towards the back.</summary>
    static void Mane(Sketch s)
    {
        // The longer, darker ring comes first; the pale one reaches 0.8 as far, so the tips behind
        // it stay visible.
        foreach (var (ramp, reach, count) in ((Ramp, double, int)[])[(Mid, 1, 11), (Pale, 0.8, 10)])
        {
            var mane = new Pieces(ramp);
            for (var i = 0; i < count; i++)
            {
                // Dividing by count - 1.0 keeps the fraction a double and puts the last lock
                // exactly on 218 degrees. Eleven locks stand 18 degrees apart, ten stand 20 apart.
                // A count of 1 would divide zero by zero.
                var angle = double.Lerp(38, 218, i / (count - 1.0));
                // Dividing by 57 turns degrees roughly into radians. The sine makes locks near 180
                // degrees longest, and odd ones gain 26 to make the edge ragged. At 38 degrees,
                // with reach 1, the length is about 222.
                var (length, bend) = (reach * (246 + 30 * Math.Sin(angle / 57 - 1.6) + i % 2 * 26), angle < 130 ? 12 : -14);
                // The pattern "is var" matches whatever Polar returns and merely names it inside
                // the expression, so the empty string isn't reached. The space at the end
                // separates the points when calls are joined.
                string At(double r, double by, int width) => Polar(r, angle + by) is var at
                    ? $"{N(350 + at.X)},{N(400 + at.Y * 1.08)},{width} " : "";
                // Root, belly and tip are turned by different shares of bend, which curves the
                // lock. With angle 38 and bend 12 they lie at 26, 30.8 and 44 degrees.
                mane.Lock(At(50, -bend, 60) + At(length * 0.66, -bend * 0.6, 88) + At(length, bend * 0.5, 0), 0.4, 0.85, 15);
            }
            mane.Draw(s, 12);
        }
        new Pieces(Pale)
            .Shape("240,440! 400,340! 450,420! 420,424! 424,480! 386,462! 370,516! 336,484! 306,530! 284,494! 246,510!", 12)
            .Draw(s, 0);
    }

    static void Bell(Sketch s)
    {
        const string Rope = "486,330 470,430 390,514 290,540 214,490";
        var rope = new Pieces(Velvet);
        // Sixteen slanted tiles run from fraction 0 to 1, both ends included; 15.0 avoids an
        // integer division that would give 0 for all but the last.
        for (var i = 0; i <= 15; i++)
        {
            var (x, y) = Curve.Along(Rope, i / 15.0);
            rope.In(i % 2 == 0 ? Velvet : Pink).Shape($"{N(x - 19)},{N(y - 8)} {N(x + 4)},{N(y - 22)} {N(x + 19)},{N(y + 8)} " +
                $"{N(x - 4)},{N(y + 22)}", 6);
        }
        rope.Draw(s, 11);
        s.At(296, 552, 1, 10, () =>
        {
            // The clapper precedes the bell, whose rim at 154 to 158 hides its upper half.
            Ornament.Bead(s, 6, 158, 19, Gold, 6);
            new Pieces(new Material(Gold, Gold with { Ground = "#f0b848" }, 20, 160))
                .Even("0,-6 15,0 16,22! 0,22", 5).Even("0,14 40,26 56,74 64,116 86,142! 50,154 0,158", 18)
                .Border("-70,108 0,122 70,108", 8, Velvet).Light(Curve.Strand("-20,30,0 -38,60,12 -44,100,0"))
                .Folds("44,28,0 30,56,5 42,70,4 34,96,0").Draw(s, 12);
            s.At(0, 74, () => Ornament.CutStar(s, 6, 25, 10, Pale, 4));
        });
        Sparkles(s, (228, 610, 18));
    }

    static void Head(Sketch s)
    {
        // The far ear, the mouth, the tongue and the teeth come before the jaw and the skull,
        // which cover their roots.
        new Pieces(Deep).Shape("226,230! 232,140 270,62! 316,130 326,210!", 12).Draw(s, 13);
        s.Fill(Curve.Closed("96,380! 290,350! 310,400 236,452 132,462! 134,420"), Maw);
        new Pieces(Pink).Shape("150,440 200,420 264,400! 250,440 170,460", 6).Draw(s, 0);
        // The first four teeth have negative lengths and rise from the lower jaw: the one at
        // 136,462 ends at 130,414. The other four hang from the upper jaw.
        new Pieces(Bone).Fang(136, 462, 24, -48, -6).Fang(172, 458, 17, -24).Fang(202, 450, 17, -22).Fang(232, 436, 16, -20)
            .Fang(106, 382, 26, 56, 6).Fang(146, 386, 18, 26).Fang(178, 382, 18, 26).Fang(218, 372, 24, 42, 2).Draw(s, 7);
        new Pieces(Pale)
            .Shape("112,456! 180,454 250,428 296,372! 356,410 330,452! 312,450! 280,492! 268,476! 224,506! 216,490! 140,488", 12)
            .Draw(s, 12);
        new Pieces(Blue).Shape("58,336 100,314 172,288! 204,230 270,194 350,200 410,246 462,280! 426,296! 468,352! 418,352! " +
                "436,416! 382,396! 366,440! 330,404 290,372 240,372 170,390 100,392 68,372", 18)
            .Within((k, _) =>
                k.Fill(Curve.Closed("40,356! 130,346 200,326 270,330 340,300! 326,326! 392,318! 366,346! 470,380! " +
                "380,460! 40,420!"), Pale.Ground))
            .Within((k, _) => k.Fill(Curve.Strand("60,392,14 170,392,20 280,372,20 340,412,30 370,450,0"), Pale.Shade))
            .Light(Curve.Strand("96,324,0 140,310,11 176,298,0"), Curve.Strand("206,250,0 240,218,12 296,206,0"))
            .Folds("136,304,0 152,318,6 154,336,0", "160,296,0 177,310,6 180,328,0", "270,352,0 296,362,7 306,386,0").Draw(s, 13);
        // The near ear follows the skull so that its base lies on top of the fur.
        new Pieces(Blue).Shape("314,232! 346,130 420,48! 444,150 404,262! 366,232", 16).Within((k, _) =>
        {
            k.Fill(Curve.Closed("346,226! 370,152 412,98! 420,164 396,240!"), k.Down(100, 240, Pink.Ground, Maw));
            k.Fill(Curve.Closed("336,240! 356,186! 368,208! 390,180! 390,214! 412,208! 398,266!"), Pale.Ground);
        }).Draw(s, 12);
        s.Fill(Curve.Closed("50,336 72,320 104,322 100,346 72,366"), Ink);
        s.Oval(72, 332, 10, 5, "#ffffff", 0.8, -20);
        s.At(254, 286, 1.1, () => Glare(s, Gold));
        s.At(222, 222, 1, 34, () => Ornament.Jewel(s, 0, 0, 13, Pink, Gold, 1.9));
    }
}
