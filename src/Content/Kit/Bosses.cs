/*
 * Draws four bosses and writes each to an SVG file of its own. Write goes through All, hands each
 * drawing a fresh Sketch and saves the result. A drawing consists of the parts tail, body and
 * head, in this order from back to front; the mimic has no tail. Part shifts its contents and
 * their pivot alike. Within a part later calls cover earlier ones, so the order of calls is the
 * order of depth. Figures centre on x = 400, and pairs come from side = -1 and 1 or are written
 * out.
 */
namespace Nivra.Content;

/// <summary>
/// The four that wait at the end of a place and aren't beasts of it. As all monsters they are drawn in blue, which the baker
/// exchanges for the colours of the elements. They stand at 400,770.
/// </summary>
static class Bosses
{
    /// <summary>
    /// Each ramp goes from light to dark. Pale, Mid, Blue and Deep share the steps of one blue
    /// scale: Mid starts a step lighter than Blue, Deep a step darker. Gold, Rose and Bone lie
    /// outside that scale.
    /// </summary>
    static readonly Ramp Blue = new("#9ba3e1", "#6470c1", "#404691", Sketch.Ink),
        Pale = new("#ffffff", "#dfe0f1", "#9ba3e1", "#404691"), Mid = new("#dfe0f1", "#9ba3e1", "#6470c1", "#404691"),
        Deep = new("#6470c1", "#404691", "#2a2c6a", Sketch.Ink), Gold = new("#fff3c4", "#ffe091", "#d99a31", "#945a21"),
            Rose = new("#ffe0ea", "#ff9ac1", "#d8588c", "#8a2f5e"), Bone = new("#ffffff", "#fff6e4", "#cdb3ac", "#6e4232");

    /// <summary>
    /// The name becomes part of the file name. The drawings are only stored here and run in Write.
    /// </summary>
    static readonly (string Name, Action<Sketch> Draw)[] All =
    [
        ("wolf", s =>
        {
            // In a lock the third number of a point is its width, so 0 at the end draws the tail
            // out to a tip. Being the first part, it lies behind the body.
            Part(s, "tail", 560, 560, () => new Pieces(Blue)
                .Lock("540,640,70 660,600,100 730,470,90 690,330,60 720,250,0", 0.2, 0.6, 12)
                .Lock("600,620,40 690,560,60 770,460,0", shade: 8).Draw(s, 11));
            Part(s, "body", 400, 770, () =>
            {
                // Haunches and toes are written out as pairs of x and 800 - x, such as 190 and
                // 610. Move both when one is moved.
                new Pieces(new Material(Blue, Deep, 400, 800))
                    .Shape("250,420! 230,560 250,700 230,760! 330,770 350,740! 400,750 450,740! 470,770 570,760! 550,700 " +
                    "590,560 550,420!", 16)
                    .Shape("190,640 160,700 170,760! 270,770 300,740 290,650 240,610", 12)
                    .Shape("610,640 640,700 630,760! 530,770 500,740 510,650 560,610", 12)
                    .Folds("200,762,0 204,744,4 200,730,0", "232,766,0 236,748,4 232,734,0", "600,762,0 596,744,4 600,730,0",
                    "568,766,0 564,748,4 568,734,0")
                    .Draw(s, 12);
                // The forelegs are pieces of their own, drawn after the trunk to stand in front of
                // the haunches.
                new Pieces(Blue).Lock(Curve.Round("340,540,70 338,660,66 336,742,78", false, true), shade: 10)
                    .Lock(Curve.Round("460,540,70 462,660,66 464,742,78", false, true), shade: 10)
                    .Folds("320,772,0 322,754,4 320,738,0", "350,772,0 350,754,4 350,738,0", "450,772,0 450,754,4 450,738,0",
                    "480,772,0 478,754,4 480,738,0").Draw(s, 12);
                var mane = new Pieces(Pale);
                // Each lock runs from x,y to tx,ty and swells to 84 at a middle point 10 below the
                // halfway mark: 250,420 to 190,560 passes 220,500. The halves are whole numbers,
                // so 370 and 355 give 362. The outer locks come first and the central one last.
                foreach (var (x, y, tx, ty) in ((int, int, int, int)[])[(250, 420, 190, 560), (550, 420, 610, 560),
                    (290, 440, 240, 620), (510, 440, 560, 620), (330, 460, 300, 650), (470, 460, 500, 650), (370, 470, 355, 670),
                    (430, 470, 445, 670), (400, 470, 400, 690)])
                    mane.Lock($"{x},{y},50 {(x + tx) / 2},{(y + ty) / 2 + 10},84 {tx},{ty},0", 0.35, 0.7, 10);
                mane.Draw(s, 12);
                // One spike with its tip at 0,-110 serves for all six. A negative turn leans it to
                // the left, so both sides point outwards: at 210,430 a turn of -38 brings the tip
                // to about 142,343.
                foreach (var (x, y, turn, size) in ((int, int, int, double)[])[(210, 430, -38, 1), (590, 430, 38, 1),
                    (170, 520, -52, 0.8), (630, 520, 52, 0.8), (250, 360, -24, 0.85), (550, 360, 24, 0.85)])
                    s.Group($"translate({x} {y}) rotate({turn}) scale({size})", () => new Pieces(Mid)
                        .Shape("0,-110! 24,-40! 18,30! -18,30! -24,-40!", 8).Folds("0,-100,0 2,-30,4 0,24,0").Draw(s, 11));
            });
            // Scaling between the two translations keeps 400,440 in place and enlarges the head
            // around it: the top of the gem at y = 196 rises to about 157. The pivot is given
            // outside this group and isn't scaled.
            Part(s, "head", 400, 420, () => s.Group("translate(400 440) scale(1.16) translate(-400 -440)", () =>
            {
                // The ear is mirrored by a transform, which Group records, so that Direction can
                // still find the light of the whole picture inside the flipped one.
                foreach (var side in (int[])[-1, 1])
                    s.Group($"translate(400 300) scale({side} 1)", () =>
                    {
                        new Pieces(Blue).Shape("40,-70! 70,-160 130,-230! 170,-130 160,-20! 100,0", 11).Draw(s, 12);
                        new Pieces(Rose).Shape("78,-74! 100,-140 126,-176! 142,-110 134,-44!", 7).Draw(s, 0);
                    });
                // Here side goes into the coordinates, so nothing is flipped. The cheeks come
                // before the face, which covers their roots.
                var cheeks = new Pieces(Pale);
                foreach (var side in (int[])[-1, 1])
                    cheeks.Lock($"{400 + side * 90},340,60 {400 + side * 150},380,60 {400 + side * 210},372,0", shade: 8)
                        .Lock($"{400 + side * 80},370,60 {400 + side * 130},420,60 {400 + side * 180},440,0", shade: 8);
                cheeks.Draw(s, 12);
                // Only the right half of the outline is listed, from 0,176 to 0,436 on the axis.
                // The group moves that axis to x = 400.
                s.Group("translate(400 0)", () => new Pieces(new Material(Blue, Mid, 180, 440))
                    .Even("0,176! 40,190 68,182! 76,204 104,214! 112,246 146,268! 132,296 156,332! 122,350 128,388! 86,396 " +
                    "70,424! 30,430 0,436", 13).Draw(s, 12));
                new Pieces(Pale).Shape("400,300! 430,340 460,390 440,440 400,462 360,440 340,390 370,340", 8)
                    .Shape("300,262 340,240 372,262 350,276", 4).Shape("500,262 460,240 428,262 450,276", 4).Draw(s, 0);
                new Pieces(Gold).Shape("400,196! 418,232! 400,276! 382,232!", 5).Draw(s, 8);
                // The sides are opposite, so both inner corners point to the nose.
                Glare(s, 345, 312, 24, 1);
                Glare(s, 455, 312, 24, -1);
                s.Fill(Curve.Closed("376,376 400,368 424,376 412,398 400,406 388,398"), Sketch.Ink);
                s.Oval(392, 378, 6, 3.6, "#ffffff", 0.85);
                s.Fill(Curve.Strand("360,420,0 380,432,6 400,420,6 420,432,6 440,420,0"), Sketch.Ink);
                // The fangs come after the line of the mouth, to cover it where they start.
                s.Fill("M372 427L384 428L376 448ZM428 427L416 428L424 448Z", "#fff6e4");
                new Pieces(Rose).Lock("300,452,22 400,486,28 500,452,22", shade: 5).Draw(s, 11);
                s.Group("translate(400 512)", () =>
                {
                    new Pieces(Gold).Even("0,-36! 16,-30 26,4 44,34! 0,46", 9).Border("-50,22 0,34 50,22", 6, Gold).Draw(s, 11);
                    // The clapper is centred 2 below the rim at 46, so its lower part shows under
                    // the bell.
                    s.Oval(0, 48, 11, 10, Sketch.Ink);
                });
            }));
        }),
        ("mimic", s =>
        {
            Part(s, "body", 400, 770, () =>
            {
                // The towers come before the chest, whose top edge at 470 hides their feet at 488.
                foreach (var (x, y, size) in ((int, int, double)[])[(150, 470, 0.9), (650, 470, 0.9)])
                    Spire(s, x, y, size);
                new Pieces(Blue).Shape("110,470! 690,470! 670,750! 130,750!", 18).Border("100,560 700,560", 16, Gold)
                    .Border("230,460! 240,760!", 22, Gold).Border("570,460! 560,760!", 22, Gold).Draw(s, 13);
                // Each window is 44 wide around its x: 180 gives 158 to 202.
                foreach (var x in (int[])[180, 620])
                    s.Fill($"M{x - 22} 730V650Q{x} 610 {x + 22} 650V730Z", "#ffe091");
                new Pieces(Gold).Shape("350,520! 450,520! 450,610 400,650 350,610", 9).Draw(s, 12);
                s.Fill("M388 560A14 14 0 1 1 412 560L420 606H380Z", Sketch.Ink);
                foreach (var (x, y) in ((int, int)[])[(90, 756), (130, 768), (180, 760), (610, 766), (660, 756), (710, 768),
                    (560, 770), (240, 770)])
                    new Pieces(Gold).Shape($"{x - 26},{y} {x},{y - 11} {x + 26},{y} {x},{y + 11}", 4).Draw(s, 8);
                // The dark throat belongs to the body as well as to the head, so there is darkness
                // behind the jaws when the head moves by itself.
                s.Fill("M140 470Q400 400 660 470L630 330H170Z", "#4a1436");
            });
            Part(s, "head", 400, 470, () =>
            {
                s.Fill(Curve.Closed("150,470! 650,470! 640,330! 160,330!"), "#4a1436");
                foreach (var side in (int[])[-1, 1])
                {
                    // A gradient is placed in the coordinates of the drawing, not of the shape, so
                    // centre and radius are repeated for each eye. The oval is flatter than the
                    // glow and cuts it off above and below.
                    s.Oval(400 + side * 110, 386, 62, 34, s.Glow(400 + side * 110, 386, 62, "0 #ff9ac1 0.8", "1 #ff9ac1 0"));
                    new Pieces(Rose).Shape($"{400 + side * 60},392 {400 + side * 110},356 {400 + side * 160},380 " +
                        $"{400 + side * 110},410", 4).Draw(s, 0);
                    s.Oval(400 + side * 108, 386, 9, 19, "#4a1436");
                    // The 5 is subtracted on both sides and not multiplied by side: the glint
                    // stays at the upper left of each eye, where the light comes from.
                    s.Oval(400 + side * 108 - 5, 378, 5, 6, "#ffffff");
                }
                // The tongue hangs down to 676, over the front of the chest, but belongs to the
                // head and moves with it.
                new Pieces(Rose).Shape("340,452 400,430 460,452 474,540 452,640 410,676 372,640 360,560", 12)
                    .Folds("404,450,0 414,540,6 410,650,0").Draw(s, 11);
                var teeth = new Pieces(Bone);
                // The lower row leaves out teeth 3 to 5, a gap from 318 to 486 in which the tongue
                // lies. Odd teeth are 12 longer: their tips reach 418 instead of 430.
                for (var i = 0; i < 9; i++)
                    if (i is < 3 or > 5)
                        teeth.Shape($"{150 + i * 56},476! {206 + i * 56},476! {178 + i * 56},{430 - i % 2 * 12}!", 5);
                // The upper teeth point down, with tips at 366 and 380 in turn. Their step of 55
                // is one more than their width, so they don't touch.
                for (var i = 0; i < 9; i++)
                    teeth.Shape($"{156 + i * 55},322! {210 + i * 55},322! {183 + i * 55},{366 + i % 2 * 14}!", 5);
                teeth.Draw(s, 10);
                // The lid is drawn after eyes and teeth, and its towers and windows after the lid.
                // All belong to the head, so they turn with it.
                new Pieces(Blue).Shape("120,336! 110,230 200,150 400,120 600,150 690,230 680,336! 400,316", 18)
                    .Border("112,322 400,302 688,322", 16, Gold).Border("236,346! 230,240 262,128!", 20, Gold)
                    .Border("564,346! 570,240 538,128!", 20, Gold).Draw(s, 13);
                Spire(s, 400, 150, 1.1);
                Spire(s, 250, 176, 0.7);
                Spire(s, 550, 176, 0.7);
                foreach (var x in (int[])[330, 470])
                    s.Fill($"M{x - 20} 270V220Q{x} 186 {x + 20} 220V270Z", "#ffe091");
            });
        }),
        ("conductor", s =>
        {
            Part(s, "tail", 400, 420, () =>
            {
                // The sheets float behind the figure; they come before the coat tails, which may
                // cover them. Each is drawn around 0,0 so that it turns on its own centre.
                foreach (var (x, y, turn) in ((int, int, int)[])[(110, 230, -18), (690, 260, 16), (90, 480, 12), (716, 520, -14)])
                    s.Group($"translate({x} {y}) rotate({turn})", () => new Pieces(Bone)
                        .Shape("-46,-60! 46,-60! 46,60! -46,60!", 6)
                        .Folds("-36,-36,1 0,-32,2.4 36,-36,1", "-36,-12,1 0,-8,2.4 36,-12,1", "-36,12,1 0,16,2.4 36,12,1",
                        "-36,36,1 0,40,2.4 36,36,1")
                        .Buttons(Gold, 5, (-20, -26), (6, -4), (22, 18)).Draw(s, 10));
                new Pieces(Deep).Shape("330,400! 260,560 220,700 190,780! 290,760 330,720! 400,770 470,720! 510,760 610,780! " +
                    "580,700 540,560 470,400!", 16).Folds("330,720,0 320,600,5 350,470,0", "470,720,0 480,600,5 450,470,0")
                    .Draw(s, 12);
            });
            Part(s, "body", 400, 770, () =>
            {
                new Pieces(Mid).Lock("352,560,70 346,680,56 340,744,50", shade: 10)
                    .Lock("448,560,70 454,680,56 460,744,50", shade: 10).Shape("310,730! 372,730! 376,772! 286,772!", 6)
                    .Shape("490,730! 428,730! 424,772! 514,772!", 6).Draw(s, 12);
                // Trunk, shirt, bow and lapels are layered like clothes: each covers the edge of
                // the one before.
                new Pieces(Blue).Shape("290,330! 510,330! 520,430 480,580! 400,610 320,580! 280,430", 16)
                    .Border("276,560 400,600 524,560", 10, Gold).Draw(s, 12);
                new Pieces(Bone).Shape("400,336! 446,350 430,470 400,520! 370,470 354,350", 7)
                    .Buttons(Gold, 7, (400, 410), (400, 446), (400, 482)).Draw(s, 10);
                s.Group("translate(400 366)", () => Cloth.Bow(s, 0, 0, 1.3, Rose, tails: false));
                foreach (var side in (int[])[-1, 1])
                    s.Group($"translate(400 0) scale({side} 1)", () =>
                    {
                        new Pieces(Blue).Shape("20,340! 70,380 60,520 20,590! 90,560 130,440 110,330!", 8)
                            .Border("16,330 66,384 54,520 14,600", 5, Gold).Draw(s, 11);
                        new Pieces(Mid).Shape("84,330 130,300 180,330 190,390! 140,380 90,396!", 9)
                            .Border("196,380 140,368 84,388", 8, Gold).Draw(s, 12);
                    });
                // The arms are written out one by one since they differ: the left hand ends at
                // 150,360, the right one is raised to 660,330.
                new Pieces(Blue).Lock(Curve.Round("240,380,54 180,440,52 150,360,46", false, true), shade: 9).Draw(s, 12);
                new Pieces(Blue).Lock(Curve.Round("560,380,54 630,420,52 660,330,46", false, true), shade: 9).Draw(s, 12);
                // The baton starts inside the right hand and is drawn before the gloves, so that
                // the glove closes over its end.
                new Pieces(Bone).Lock("664,300,10 700,200,8 730,110,5", shade: 2).Draw(s, 9);
                foreach (var (x, y) in ((int, int)[])[(146, 330), (664, 304)])
                    new Pieces(Bone).Shape($"{x - 30},{y} {x - 22},{y - 30} {x},{y - 38} {x + 24},{y - 28} {x + 30},{y + 4} " +
                        $"{x},{y + 22}", 7).Folds($"{x - 10},{y - 34},0 {x - 10},{y - 16},4 {x - 12},{y - 4},0",
                        $"{x + 8},{y - 34},0 {x + 8},{y - 16},4 {x + 6},{y - 4},0").Draw(s, 11);
            });
            Part(s, "head", 400, 330, () =>
            {
                new Pieces(Mid).Shape("400,150 462,168 486,230 470,300 400,336! 330,300 314,230 338,168", 12).Draw(s, 12);
                s.Fill(Curve.Closed("336,232! 400,216 464,232! 452,276 400,268 348,276"), "#1c1638");
                foreach (var x in (int[])[368, 432])
                {
                    s.Oval(x, 248, 26, 20, s.Glow(x, 248, 26, "0 #ff9ac1 0.9", "1 #ff9ac1 0"));
                    // The left eye turns by 12 degrees with the clock and the right one against
                    // it, which lowers both inner ends to a frown.
                    s.Oval(x, 248, 12, 8, "#ffe0ea", 1, x < 400 ? 12 : -12);
                }
                new Pieces(Gold).Shape("388,176! 412,176! 408,330! 392,330!", 5).Draw(s, 9);
                new Pieces(Deep).Shape("320,168! 306,30! 400,10 494,30! 480,168! 400,186", 12)
                    .Border("300,120 400,142 500,120", 20, Rose).Draw(s, 12);
                // The brim follows the crown of the hat, to cover its lower edge.
                new Pieces(Deep).Shape("270,168 330,150 400,166 470,150 530,168 470,196 400,204 330,196", 7).Draw(s, 12);
                s.Group("translate(470 120)", () => Crowns.Feather(s, 0, 0, 1, 24, Rose));
            });
        }),
        ("unsigned", s =>
        {
            Part(s, "tail", 400, 420, () =>
            {
                // The glow fills the sheet behind the hair and is gone at its radius of 390.
                s.Oval(400, 400, 390, 390, s.Glow(400, 400, 390, "0 #dfe0f1 0.7", "0.5 #9ba3e1 0.3", "1 #9ba3e1 0"));
                var hair = new Pieces(Pale);
                // Three locks on each side, computed from side around x = 400. Their last width of
                // 0 gives them pointed ends.
                foreach (var side in (int[])[-1, 1])
                    hair.Lock($"{400 + side * 60},230,60 {400 + side * 180},250,84 {400 + side * 250},360,76 " +
                        $"{400 + side * 230},490,64 {400 + side * 320},590,40 {400 + side * 370},690,0", 0.15, 0.5, 12)
                        .Lock($"{400 + side * 50},260,60 {400 + side * 140},330,76 {400 + side * 170},460,70 " +
                        $"{400 + side * 160},600,54 {400 + side * 230},740,0", 0.25, 0.6, 12)
                        .Lock($"{400 + side * 70},200,40 {400 + side * 200},180,60 {400 + side * 310},250,50 " +
                        $"{400 + side * 350},360,30 {400 + side * 390},400,0", 0.2, 0.6, 10);
                hair.Draw(s, 11);
                // Sixteen sparks, 22.5 degrees apart, on an ellipse flattened to 0.92. Distance
                // and size go round in threes, 300, 334, 368 and 13, 20, 27, and the colours
                // alternate. The first, at an angle of 0.2, lands at about 694,445.
                for (var i = 0; i < 16; i++)
                {
                    double a = i * Math.PI / 8 + 0.2, r = 300 + i % 3 * 34;
                    Land.Spark(s, 400 + Math.Cos(a) * r, 390 + Math.Sin(a) * r * 0.92, 13 + i % 3 * 7, i % 2 == 0 ? "#fff6e4"
                        : "#ffe091");
                }
            });
            Part(s, "body", 400, 770, () =>
            {
                new Pieces(new Material(Blue, Pale, 420, 800))
                    .Shape("336,330! 270,350 250,420 240,560 180,700 110,790! 190,770 236,726! 270,770 320,784! 340,760 " +
                    "356,730! 380,776 420,790! 440,760 452,728! 490,770 540,780! 552,750 560,722! 610,766 690,786! 620,700 " +
                    "560,560 550,420 530,350 464,330!", 18)
                    .Folds("260,720,0 290,600,6 320,470,0", "400,730,0 396,620,6 400,500,0", "540,720,0 510,600,6 480,470,0")
                    .Draw(s, 12);
                new Pieces(Pale).Shape("340,330! 400,350 460,330! 480,420 440,560 400,640! 360,560 320,420", 9)
                    .Folds("370,360,0 372,460,4 394,600,0", "430,360,0 428,460,4 406,600,0").Draw(s, 11);
                // The collar has to come after the dress and before the sleeves, which overlap it.
                // The head is a later part and covers its middle.
                Collar();
                foreach (var side in (int[])[-1, 1])
                    s.Group($"translate(400 0) scale({side} 1)", () =>
                    {
                        new Pieces(Blue).Shape("110,360! 160,400 200,470 250,480! 270,560 230,620! 190,560 130,540 100,460", 12)
                            .Border("256,476 276,560 232,628", 9, Gold).Draw(s, 12);
                        // A wrist and three fingers, all in one group with the sleeve, so the hand
                        // is mirrored along with it.
                        new Pieces(Pale).Lock("222,520,30 262,520,30 288,506,24", shade: 4)
                            .Lock("280,506,12 310,488,12 328,470,0", shade: 2).Lock("284,512,12 318,506,12 340,496,0", shade: 2)
                            .Lock("280,518,12 310,524,11 330,524,0", shade: 2).Draw(s, 9);
                    });
                s.Group("translate(400 590) rotate(-4)", () =>
                {
                    new Pieces(Deep).Shape("-110,-40! 0,-26! 110,-40! 110,50! 0,64! -110,50!", 7).Draw(s, 11);
                    // The pages are 10 narrower than the cover on each side, so a dark edge of it
                    // stays visible.
                    new Pieces(Bone).Shape("-100,-52! -50,-60 0,-40! 50,-60 100,-52! 100,36! 50,30 0,50! -50,30 -100,36!", 6)
                        .Folds("0,-40,2 0,0,4 0,50,2", "-84,-30,1 -50,-36,3 -16,-22,1", "-84,-8,1 -50,-14,3 -16,0,1",
                        "84,-30,1 50,-36,3 16,-22,1").Draw(s, 10);
                });

                void Collar()
                {
                    var collar = new Pieces(Deep);
                    // Nine points fan out from the neck: the tips are 62 apart but the roots only
                    // 24, and each step from the middle lowers the tip by 10. For i = -4 the lock
                    // goes from 304,356 over 216,300 to 152,276.
                    for (var i = -4; i <= 4; i++)
                        collar.Lock($"{400 + i * 24},356,30 {400 + i * 46},300,40 {400 + i * 62},{236 + Math.Abs(i) * 10},0",
                            shade: 6);
                    collar.Draw(s, 11);
                }
            });
            Part(s, "head", 400, 320, () =>
            {
                // The head is drawn small around its own axis and enlarged here: the chin at 181
                // comes to 96 + 181 * 1.36, about 342.
                s.Group("translate(400 96) scale(1.36)", () =>
                {
                    new Pieces(Pale).Even("0,30 40,38 62,70 67,100 66,121 59,141 42,161 17,176.5 0,181", 6).Draw(s, 8);
                    foreach (var side in (int[])[-1, 1])
                    {
                        s.Group($"scale({side} 1)", () =>
                        {
                            // The strand sags in the middle, which draws a closed eye.
                            s.Fill(Curve.Strand("12,122,0 22,130,4 34,133,5 46,130,4.6 56,121,0"), Sketch.Ink);
                            s.Fill(Curve.Strand("40,133,2 46,139,2.2 52,141,0"), Sketch.Ink);
                        });
                        // The tears are computed from side and stay outside the mirrored group.
                        s.Fill(Curve.Closed($"{side * 36},140! {side * 36 + 5},152 {side * 36},158 {side * 36 - 5},152"),
                            "#ffe091");
                    }
                    s.Fill(Curve.Strand("-7,161,0 0,162.5,2.4 7,161,0"), Sketch.Ink);
                    // The fringe follows the face and covers its top. Its strands end at 110 to
                    // 112, just above the eyes at 121.
                    new Pieces(Mid).Shape("-80,170! -90,90 -76,30 -44,2 0,-8 44,2 76,30 90,90 80,170! 72,130 62,88! 40,110 " +
                        "20,80! 0,112 -20,80! -40,110 -62,88! -72,130", 7)
                        .Folds("-20,80,0 -16,46,3 -4,14,0", "20,80,0 16,46,3 4,14,0", "62,88,0 56,54,3 34,22,0",
                        "-62,88,0 -56,54,3 -34,22,0").Draw(s, 8);
                    new Pieces(Gold).Lock("-70,46,6 -36,24,8 0,30,9 36,24,8 70,46,6", shade: 2).Draw(s, 8);
                    // Each star has its long point upwards, 1.5 sizes, against 1 below and 0.9 to
                    // the sides. The middle one, of size 22 at 0,6, reaches from -27 to 28. They
                    // come after the circlet, to sit on it.
                    foreach (var (x, y, size) in ((int, int, int)[])[(0, 6, 22), (-36, 12, 14), (36, 12, 14), (-64, 32, 10),
                        (64, 32, 10)])
                        new Pieces(Gold).Shape($"{x},{y - size * 1.5}! {x + size * 0.32},{y - size * 0.2} " +
                            $"{x + size * 0.9},{y}! {x + size * 0.32},{y + size * 0.2} {x},{y + size}! " +
                            $"{x - size * 0.32},{y + size * 0.2} {x - size * 0.9},{y}! {x - size * 0.32},{y - size * 0.2}", 2)
                            .Draw(s, 7);
                });
            });
        }),
    ];

    /// <summary>
    /// The folder art/world/monsters must already exist below content, as WriteAllText creates only
    /// the file. A file of the same name is overwritten.
    /// </summary>
    public static void Write(string content)
    {
        foreach (var (name, draw) in All)
        {
            // A new Sketch for each boss keeps shapes, gradients and their ids apart. With the
            // shift in Part, the sheet shows -30 to 830 across and -70 to 790 down in the units of
            // the drawings.
            var sketch = new Sketch(860, 860);
            draw(sketch);
            File.WriteAllText(Path.Combine(content, "art", "world", "monsters", $"boss-{name}.svg"), sketch.Svg());
        }
    }

    /// <summary>Crowns and hats reach over the 800 units in which they are drawn.</summary>
    static void Part(Sketch s, string name, double x, double y, Action draw) =>
        s.Part(name, x + 30, y + 70, () => s.Group("translate(30 70)", draw));

    /// <summary>
    /// Draws an angry eye around x,y. Side 1 is for the eye on the left, with its high outer corner
    /// to the left and the low inner one towards the nose: at 345,312 and size 24 the corners are
    /// 318.6,300 and 369,321.6.
    /// </summary>
    static void Glare(Sketch s, double x, double y, double size, int side)
    {
        var white = Curve.Closed($"{x - side * size * 1.1},{y - size * 0.5}! {x},{y - size * 0.3} " +
            $"{x + side * size},{y + size * 0.4}! {x},{y + size * 0.75} {x - side * size * 0.8},{y + size * 0.3}");
        s.Fill(white, "#ffe091");
        // The pupil reaches 0.46 sizes up, past the lid at 0.3, so the clip cuts it there and
        // gives the stare. The glint isn't multiplied by side and stays at the upper left in both
        // eyes.
        s.Within(white, () =>
        {
            s.Oval(x, y + size * 0.1, size * 0.34, size * 0.56, Sketch.Ink);
            s.Oval(x - size * 0.14, y - size * 0.1, size * 0.14, size * 0.16, "#ffffff");
        });
        // The contour is drawn outside the clip, which would otherwise cut away its outer half,
        // and after the pupil, to cover the edge.
        s.Line(white, Sketch.Ink, 5);
        s.Fill(Curve.Strand($"{x - side * size * 1.4},{y - size * 0.9},0 {x},{y - size * 0.6},{size * 0.34} " +
            $"{x + side * size * 1.2},{y + size * 0.1},0"), Sketch.Ink);
    }

    /// <summary>
    /// Draws a tower that stands on 0,0 with its foot 20 below. The thickness is divided by size
    /// because the group scales it again: at 0.7 it is 15.7 inside and 11 in the picture, so large
    /// and small towers have equal lines.
    /// </summary>
    static void Spire(Sketch s, double x, double y, double size) => s.Group($"translate({x} {y}) scale({size})", () =>
    {
        new Pieces(Pale).Shape("-40,20! -36,-70! 36,-70! 40,20!", 8).Draw(s, 11 / size);
        s.Fill("M-12 0V-34Q0-52 12-34V0Z", "#ff9ac1");
        // The roof follows the wall and overlaps its top edge.
        new Pieces(Mid).Shape("-48,-66! -56,-110 -20,-140 0,-176! 20,-140 56,-110 48,-66!", 9).Draw(s, 11 / size);
        new Pieces(Gold).Shape("0,-206 10,-190 0,-172 -10,-190", 3).Draw(s, 9 / size);
    });
}
