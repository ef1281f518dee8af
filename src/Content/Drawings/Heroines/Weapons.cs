/*
 * Draws the things a figure can hold, one delegate to a name in Parts, in units where the grip is
 * 0,0 and negative y is up. A caller looks up a name and runs its delegate on a Sketch. Later
 * strokes cover earlier ones, so what lies behind must be drawn first. Pieces gathers shapes and
 * puts them on the sketch at Draw. Shaft, Hilt, Lantern, Bubble and Steam are the parts that
 * entries share. The ramps kept here are fixed, while Palette is read when a delegate runs, so it
 * must hold the wanted colours by then.
 */
namespace Nivra.Content;

/// <summary>What a hand holds, upright with the grip at 0,0.</summary>
static class Weapons
{
    /// <summary>
    /// Ramp.Of works its tones out from a single colour. Day names its four itself, from near white
    /// down to brown, for the lit panes in Lantern.
    /// </summary>
    static readonly Ramp Steel = Ramp.Of("#c9d4f0"), Wood = Ramp.Of("#a06b45"), Iron = Ramp.Of("#6d7391"),
        White = Ramp.Of("#f8f6ff"), Day = new("#fffef0", "#ffefae", "#ffca62", "#b5691f"), Leaf = Ramp.Of("#63b86e");

    /// <summary>
    /// Entries are set through the indexer, so a name written twice would silently replace the
    /// first drawing instead of failing at start-up.
    /// </summary>
    public static readonly Dictionary<string, Action<Sketch>> Parts = new()
    {
        ["pole-lamp"] = s => s.Group("rotate(4)", () =>
        {
            // The pole reaches 300 above the grip and 804 below it. The group turns about 0,0, so
            // the hand stays on the pole while the top leans to the right.
            Shaft(s, -300, 804, 9, Iron);
            new Pieces(Iron).Lock("0,-290,8 -6,-330,8 -38,-338,7 -52,-314,6", shade: 2).Draw(s);
            // The hook ends at -52,-314. A lantern's roof tip lies 8 above the point passed in, so
            // -306 puts it right on the hook: -306 - 8 = -314.
            Lantern(s, -52, -306, 1);
        }),
        ["rapier"] = s =>
        {
            // Even gets the points of one side, tip first. The fold has a width of 0 at both ends,
            // so it tapers out along the middle.
            new Pieces(Steel).Even("0,-302! 4.5,-274! 6,-20!", 3).Folds("0,-292,0 0,-160,1.6 0,-20,0").Draw(s);
            // The blade stops at -20 and the handle starts at -14; the crossbar that Hilt adds at
            // -16 to -19 hides the gap, so it must follow the blade.
            Hilt(s, 24, Palette.Metal);
            Crowns.Rose(s, 0, -24, 17, Palette.Accent);
            new Pieces(Palette.Metal).Lock("18,-16,5 30,10,6 12,36,5", shade: 2).Draw(s, 4.6);
        },
        ["lamp-staff"] = s => s.Group("rotate(8)", () =>
        {
            Shaft(s, -210, 794, 9, Palette.Main);
            // Both arms start at 0,-200 and end at 0,-322, mirrored by hand, and so close a ring
            // for the lantern.
            new Pieces(Palette.Metal).Lock("0,-200,7 -34,-230,8 -36,-290,8 0,-322,6", shade: 2)
                .Lock("0,-200,7 34,-230,8 36,-290,8 0,-322,6", shade: 2).Draw(s);
            // At 0.92 the lantern runs from about -293 to -233, which keeps it inside the ring.
            Lantern(s, 0, -286, 0.92);
        }),
        ["harpoon"] = s => s.Group("rotate(11)", () =>
        {
            Shaft(s, -250, 794, 10, Wood);
            // The socket of the head comes down to -236 and is 12 wide, so it covers the top of
            // the shaft, which ends at -250 and is 10 wide. The space before the closing quote
            // keeps the last point here apart from the first on the next line.
            new Pieces(Steel).Shape("0,-350! 16,-290 8,-282! 30,-262 26,-246! 6,-256 6,-236! -6,-236! -6,-256 -26,-246! " +
                "-30,-262 -8,-282! -16,-290", 4).Draw(s);
            new Pieces(Palette.Accent).Lock("-8,-226,8 8,-222,8", shade: 1).Lock("6,-222,7 26,-200,8 24,-170,6", shade: 2)
                .Draw(s, 4.8);
        }),
        ["oar"] = s => s.Group("rotate(4)", () =>
        {
            Shaft(s, -220, 804, 11, Wood);
            // The blade goes down to -196 and so hides the end of the shaft at -220.
            new Pieces(Wood).Even("0,-346! 24,-336 28,-280 20,-220 6,-196!", 5).Folds("0,-340,0 0,-270,2 0,-200,0").Draw(s);
            // At its top the band is 29 wide to each side, one more than the blade's widest point
            // at 28, so it seems to wrap round the wood.
            new Pieces(White).Shape("-29,-300! 29,-300! 27,-262! -27,-262!", 3).Draw(s, 4.4);
            new Pieces(Palette.Accent).Even("0,-288! 7,-295 14,-288 10,-277 0,-267!", 2).Draw(s, 0);
            Cloth.Bow(s, 0, -196, 0.6, Palette.Accent);
        }),
        ["flask"] = s =>
        {
            // One path serves as contour, fill and clip, so the three can't drift apart when the
            // glass is reshaped.
            var glass = Curve.Closed("-9,-54! 9,-54! 9,-34 34,-4 30,28 0,38 -30,28 -34,-4 -9,-34");
            // The move puts the belly in the hand, not the neck: the bottom of the glass, 38,
            // comes to 4 and its lip, -54, to -88.
            s.At(0, -34, () =>
            {
                s.Outline([glass]);
                s.Fill(glass, "#efe9ff");
                // The liquid is drawn out to 40 on both sides and down to 44, past the glass, and
                // the clip cuts it to the right shape. Only its wavy upper edges need care.
                s.Within(glass, () =>
                {
                    s.Fill(Curve.Closed("-40,-2! -14,4 14,-8 40,0! 40,44! -40,44!"), Palette.Accent.Ground);
                    s.Fill(Curve.Closed("-40,18! 0,24 40,12! 40,44! -40,44!"), Palette.Accent.Shade);
                    foreach (var (x, y, r) in ((int, int, int)[])[(-10, 12, 4), (8, 6, 3), (14, 20, 5)])
                        s.Oval(x, y, r, r, "#ffffff", 0.6);
                    s.Fill(Curve.Strand("-24,14,0 -25,-4,5 -12,-22,0"), "#ffffff", 0.85);
                });
                // The stopper stands outside the clip, which would cut it off, and overlaps the
                // lip by 2, from -54 to -52.
                new Pieces(Wood).Shape("-11,-68! 11,-68! 9,-52! -9,-52!", 2).Draw(s, 4.8);
            });
        },
        ["hammer"] = s =>
        {
            Shaft(s, -210, 120, 13, Wood);
            // Both metal bands run from -290 to -196, 4 past the head at either end, so they cross
            // it without leaving a gap at the edge.
            new Pieces(Iron).Shape("-84,-286! 60,-286! 76,-270 76,-216 60,-200! -84,-200!", 9)
                .Border("-60,-290! -60,-196!", 9, Palette.Metal).Border("40,-290! 40,-196!", 9, Palette.Metal).Draw(s);
            // -243 is halfway between the head's upper and lower edge, -286 and -200.
            Collars.Gem(s, -8, -243, 17, Palette.Accent);
        },
        ["fan"] = s => Fan(s, Palette.Accent, Palette.Main),
        ["sparkler"] = s =>
        {
            Shaft(s, -110, 30, 5, Iron);
            s.Oval(0, -130, 74, 74, s.Glow(0, -130, 74, "0 #fff6c8 0.95", "0.3 #ffd45c 0.5", "1 #ff9d4a 0"));
            for (var i = 0; i < 14; i++)
            {
                // Fourteen steps of a seventh of pi make one full turn. Even rays are 66 long and
                // odd ones 44; ray 0 ends at 66,-130 and the shorter ray 1 follows about 26
                // degrees on.
                double a = i * Math.PI / 7, r = i % 2 == 0 ? 66 : 44;
                // A strand is read as x, y, width. The width is 0 at the centre and the end and 4
                // halfway, which gives a spark pointed at both ends.
                s.Fill(Curve.Strand($"0,-130,0 {N(Math.Cos(a) * r * 0.5)},{N(-130 + Math.Sin(a) * r * 0.5)},4 " +
                    $"{N(Math.Cos(a) * r)},{N(-130 + Math.Sin(a) * r)},0"), i % 2 == 0 ? "#fff3b0" : Palette.Accent.Light);
            }
        },
        ["ladle"] = s =>
        {
            Shaft(s, -150, 30, 8, Wood);
            new Pieces(Steel).Shape("-30,-190! 0,-184 30,-190! 28,-156 0,-142 -28,-156", 5).Draw(s);
            // The rim is drawn after the bowl to close its open top. Its highest point is -197,
            // and the steam starts clear of it at -204.
            new Pieces(Palette.Metal).Shape("-27,-190 0,-197 27,-190 0,-184", 1).Draw(s, 4.4);
            Steam(s, 0, -204);
        },
        ["hand-bell"] = s =>
        {
            Shaft(s, -36, 26, 10, Wood);
            new Pieces(Steel).Even("0,-112! 14,-104 22,-66 38,-40! 0,-30", 6).Border("-44,-52 0,-42 44,-52", 4, Palette.Metal)
                .Draw(s);
            // The ink oval is larger than the metal one laid over it and 1 lower, so the contour
            // is about 1.4 thick on top and 3.4 below.
            s.Oval(0, -30, 9, 8, Ink);
            s.Oval(0, -31, 6.4, 5.6, Palette.Metal.Ground);
        },
        ["crook"] = s =>
        {
            // Staff and hook are a single lock from 828 below the grip to the curl, so no joint
            // shows and the width can swell gently into the bend.
            new Pieces(Wood).Lock("0,828,10 0,0,10 0,-220,11 -6,-290,12 -44,-316,12 -72,-280,11 -52,-250,8", shade: 3).Draw(s);
            new Pieces(White).Shape(Curve.Scallops("-82,-226! -74,-242! -54,-246! -38,-236! -34,-218! -48,-206! -70,-206! " +
                "-82,-226!", 0.3), 3).Draw(s, 4.8);
            new Pieces(Ramp.Of("#6b5a86")).Shape("-96,-236 -82,-242 -70,-230 -76,-210 -90,-204 -100,-216", 2)
                .Shape("-76,-238! -58,-238 -54,-226 -66,-224!", 1).Draw(s, 4);
        },
        ["pan"] = s =>
        {
            Shaft(s, -70, 40, 12, Wood);
            // The ink disc shows as a ring 4 wide round the next one, 62 against 58. The discs go
            // from large to small, or the later ones would hide the rest.
            s.Oval(0, -128, 62, 62, Ink);
            s.Oval(0, -128, 58, 58, Iron.Shade);
            // Moved 3 left and 2 up, this disc leaves 8 of shade on the right but only 2 on the
            // left, which makes the rim look lit from the upper left.
            s.Oval(-3, -130, 53, 53, Iron.Ground);
            s.Oval(0, -128, 43, 43, Iron.Shade);
            s.Fill(Curve.Strand("-34,-120,0 -30,-146,6 -8,-162,0"), Iron.Light, 0.8);
            s.Fill(Curve.Closed("-18,-142 0,-150 20,-140 26,-122 10,-108 -12,-110 -24,-124"), "#fffaf0");
            s.Oval(2, -130, 11, 10, "#ffbf3f");
            s.Oval(-1, -133, 4, 3, "#fff0b8");
        },
        ["scales"] = s =>
        {
            Shaft(s, -150, 26, 7, Palette.Metal);
            new Pieces(Palette.Metal).Lock("-74,-140,5 0,-156,8 74,-140,5", shade: 2).Shape("0,-176 8,-164 0,-152 -8,-164", 1)
                .Draw(s, 5);
            // Side is the sign of x: the beam ends at 72 times side, and the cords spread from
            // there by 24 to 48 and 96.
            foreach (var side in (int[])[-1, 1])
            {
                s.Line($"M{side * 72}-140L{side * 96}-70M{side * 72}-140L{side * 48}-70", Palette.Metal.Line, 2);
                // The dish starts at -72 and is drawn after the cords, which end at -70, so their
                // ends vanish behind it. Offsets are added to the centre, not multiplied by side,
                // so both dishes have the same shape.
                new Pieces(Palette.Metal).Shape($"{side * 72 - 32},-72! {side * 72 + 32},-72! {side * 72 + 20},-54 " +
                    $"{side * 72},-48 {side * 72 - 20},-54", 3).Draw(s, 5);
                new Pieces(side < 0 ? Palette.Accent : Leaf)
                    .Shape($"{side * 72 - 20},-74! {side * 72 - 10},-88 {side * 72},-94 {side * 72 + 12},-86 " +
                    $"{side * 72 + 20},-74!", 3).Draw(s, 4.6);
            }
        },
        ["bubble-pipe"] = s =>
        {
            new Pieces(Palette.Metal).Lock("0,30,7 0,-50,8 -4,-84,9", shade: 2)
                .Shape("-26,-116! 18,-116! 12,-86 -4,-78 -20,-86", 4).Draw(s);
            // Each bubble is x, y and radius. The lowest reaches down to -123, just above the
            // bowl's rim at -116.
            foreach (var (x, y, r) in ((int, int, int)[])[(-10, -140, 17), (22, -172, 11), (-34, -186, 22), (10, -218, 14),
                (-58, -150, 9)])
                Bubble(s, x, y, r);
        },
        ["weathervane"] = s =>
        {
            // The pole ends at -250, behind the figure that is drawn later, so its cut top doesn't
            // show.
            Shaft(s, -250, 816, 9, Iron);
            new Pieces(Palette.Metal).Lock("-62,-200,7 62,-200,7", shade: 2).Shape("56,-216! 84,-200! 56,-184!", 2)
                .Shape("-78,-216! -56,-206! -56,-194! -78,-184!", 2).Draw(s);
            new Pieces(Palette.Accent).Shape("-40,-246! -58,-300! -24,-276 10,-276 20,-312! 40,-300 36,-270 22,-244 -10,-232", 5)
                .Folds("-40,-284,0 -22,-262,2.2 4,-258,0").Draw(s);
            new Pieces(Palette.Metal).Shape("40,-296! 54,-290! 39,-284!", 1).Draw(s, 4);
        },
        ["trumpet"] = s => s.Group("rotate(-16)", () =>
        {
            new Pieces(Palette.Metal).Shape("-5,60! -5,-170 -12,-210 -36,-246! 0,-254 36,-246! 12,-210 5,-170 5,60!", 4).Draw(s);
            // The cloth starts at x 7, right beside the tube, whose edge is at 5. The border
            // follows the outer edge a few units further in.
            new Pieces(White).Shape("7,-170! 74,-160! 62,-110! 76,-62! 7,-56!", 6)
                .Border("10,-160! 68,-150! 56,-110! 70,-70! 10,-64!", 3, Palette.Metal).Draw(s);
            Cloth.Star(s, 34, -112, 14, Palette.Metal);
        }),
        ["candelabra"] = s =>
        {
            Shaft(s, -120, 40, 9, Palette.Metal);
            new Pieces(Palette.Metal).Lock("-52,-130,7 -46,-90,8 0,-76,9 46,-90,8 52,-130,7", shade: 2)
                .Shape("-16,38! 16,38! 26,52! -26,52!", 2).Draw(s);
            // Each spot is the foot of a candle. The flame goes to y - 38, the height of the
            // candle's left corner: for -134 that is -172.
            foreach (var (x, y) in ((int, int)[])[(-52, -134), (0, -126), (52, -134)])
            {
                new Pieces(White).Shape($"{x - 8},{y}! {x + 8},{y}! {x + 8},{y - 36}! {x + 2},{y - 32} {x - 8},{y - 38}!", 3)
                    .Draw(s, 5);
                Crowns.Fire(s, x, y - 38, 0.6);
            }
        },
        ["umbrella"] = s => s.Group("rotate(6)", () =>
        {
            Shaft(s, -330, 60, 7, Wood);
            // The curved handle starts at 50, 10 above the end of the shaft, so the two join
            // without a gap.
            new Pieces(Wood).Lock("0,50,8 0,78,9 16,88,8 24,74,7", shade: 2).Draw(s);
            // Four folds run from the hem's corners at -100, -50, 50 and 100 up to the top. When a
            // corner is moved, its fold must go with it.
            new Pieces(Palette.Accent).Shape("-150,-236! -130,-300 -70,-340 0,-350 70,-340 130,-300 150,-236! 128,-250 " +
                "100,-236! 76,-252 50,-236! 26,-252 0,-236! -26,-252 -50,-236! -76,-252 -100,-236! -128,-250", 9)
                .Folds("-100,-236,0 -74,-300,2.6 -4,-350,0", "-50,-236,0 -40,-300,2.4 0,-350,0",
                "50,-236,0 40,-300,2.4 0,-350,0", "100,-236,0 74,-300,2.6 4,-350,0")
                .Shadow("50,-230! 44,-300 0,-350! 74,-310 100,-230!")
                .Shape("-60,-300! -34,-306! -36,-276! -60,-272!", 2).Draw(s);
            new Pieces(Palette.Metal).Even("0,-374! 4,-350!", 0).Draw(s, 5);
        }),
        ["parasol"] = s => s.Group("rotate(-6)", () =>
        {
            Shaft(s, -330, 60, 7, Palette.Metal);
            // Scallops returns points in the same notation, so the hem can be appended as more
            // points. The string added starts with a space, without which two points would run
            // together.
            new Pieces(Palette.Accent).Shape(Curve.Scallops("-150,-240! -132,-296! -78,-338! 0,-352! 78,-338! 132,-296! " +
                "150,-240!", 0.12) + " 100,-230 50,-240 0,-230 -50,-240 -100,-230", 9)
                .Folds("-104,-240,0 -74,-300,2.6 -4,-350,0", "-50,-240,0 -40,-300,2.4 0,-350,0",
                "50,-240,0 40,-300,2.4 0,-350,0", "104,-240,0 74,-300,2.6 4,-350,0").Draw(s);
        }),
        ["fish-cake"] = s => s.At(-8, -54, 1.1, 80, () =>
        {
            var cake = new Ramp("#ffe7ad", "#f0b45e", "#cb7f3a", "#7c4320");
            new Pieces(cake).Shape("-48,2 -34,-20 0,-26 28,-12! 44,-30 62,-28! 54,0 62,28! 44,28 28,12! 0,26 -34,22", 5)
                .Folds("-22,-20,0 -14,0,2.2 -22,20,0", "0,-18,0 6,0,2 0,18,0", "44,-20,0 48,0,2 44,20,0").Draw(s);
            s.Oval(-34, -5, 3.2, 3.6, "#5a2f1c");
        }),
        ["teapot"] = s => s.At(-34, -28, 1, 8, () =>
        {
            // Spout and handle come before the body, whose sides reach 40. Their roots at -30, 32
            // and 30 lie inside it and are covered.
            new Pieces(Palette.Accent).Lock("-30,4,14 -60,-6,11 -72,-32,9", shade: 3).Draw(s);
            new Pieces(Palette.Accent).Lock("32,-14,7 54,-10,8 50,18,8 30,24,7", shade: 2).Draw(s);
            new Pieces(Palette.Accent).Shape("-22,-26! 22,-26! 40,0 30,30 0,36 -30,30 -40,0", 6)
                .Border("-44,8 0,16 44,8", 4, White).Draw(s);
            new Pieces(Palette.Accent).Shape("-24,-26! 0,-38 24,-26! 0,-22", 2).Shape("0,-48 6,-42 0,-36 -6,-42", 1).Draw(s, 5);
            Steam(s, -76, -46);
        }),
        ["darts"] = s =>
        {
            // Each dart is turned about the grip, 24 degrees from the next, so the three spread
            // like a fan from the hand. The middle one leans 12 degrees to the left.
            foreach (var turn in (int[])[-36, -12, 12])
                s.Group($"rotate({turn})", () => new Pieces(Wood).Even("0,-110! 8,-60 4,-14 4,10!", 2)
                    .Shape("-4,-50! -18,-62! -5,-40!", 1).Shape("4,-66! 18,-78! 6,-54!", 1).Draw(s, 5));
        },
        ["sceptre-spoon"] = s =>
        {
            Shaft(s, -120, 60, 8, Palette.Metal);
            new Pieces(Palette.Metal).Even("0,-190! 22,-176 22,-140 6,-116!", 4).Draw(s);
            // The filling and then the topping go over the spoon in turn; drawn earlier, they
            // would disappear behind the metal.
            new Pieces(new Ramp("#fffbe0", "#ffe08a", "#f0a63e", "#a35f1e")).Even("0,-220! 20,-214 26,-184 0,-178", 4).Draw(s);
            new Pieces(new Ramp("#c98a5a", "#8a4a2a", "#643018", "#3a1a10")).Even("0,-222! 20,-216 22,-204 10,-200 0,-206", 2)
                .Draw(s, 4);
        },
        ["bouquet"] = s =>
        {
            new Pieces(Leaf).Lock("0,40,8 0,-20,10 -34,-60,14 -50,-84,0", shade: 2).Lock("0,-10,10 34,-50,14 54,-76,0", shade: 2)
                .Draw(s);
            Crowns.Rose(s, -26, -66, 20, Palette.Accent);
            Crowns.Rose(s, 26, -64, 20, Palette.Accent);
            // The middle rose comes last because it overlaps the two beside it and has to lie in
            // front.
            Crowns.Rose(s, 0, -86, 23, Palette.Accent);
            Cloth.Bow(s, 0, -14, 0.6, Palette.Second);
        },
        ["rose"] = s =>
        {
            new Pieces(Leaf).Lock("0,50,5 2,-20,6 0,-70,6", shade: 1).Lock("2,-20,6 22,-36,14 40,-34,0", shade: 2).Draw(s, 5);
            Crowns.Rose(s, 0, -84, 24, Palette.Accent);
        },
        ["lantern"] = s =>
        {
            new Pieces(Iron).Lock("-16,-4,6 0,10,7 16,-4,6", shade: 1).Draw(s, 5);
            // The lantern hangs below the hand: scaled by 1.2 and moved by 30, its roof tip is at
            // 30 - 9.6 = 20.4.
            s.At(0, 30, 1.2, () => Lantern(s, 0, 0, 1));
        },
        ["book"] = s => s.At(-10, -40, 1, 10, () =>
        {
            // The pages reach x 32 and the cover only 26, so a strip of paper 6 wide stays visible
            // along the right edge.
            new Pieces(White).Shape("-34,-42! 32,-42! 32,42! -34,42!", 3).Draw(s);
            new Pieces(Palette.Accent).Shape("-38,-46! 26,-46! 26,44! -38,44!", 5).Border("-28,-50! -28,48!", 3, Palette.Metal)
                .Draw(s);
            Cloth.Star(s, 0, -4, 13, Palette.Metal);
        }),
        ["basket"] = s => s.At(0, 72, () =>
        {
            // The move by 72 brings the top of the handle, -72, to the grip. Handle and contents
            // go first, so the basket's front covers their lower ends.
            new Pieces(Wood).Lock("-46,4,7 -40,-54,8 0,-72,8 40,-54,8 46,4,7", shade: 2).Draw(s);
            new Pieces(White).Lock("-30,6,20 -26,-20,22 -8,-26,20", shade: 4).Lock("4,4,20 14,-22,22 34,-14,18", shade: 4)
                .Draw(s);
            new Pieces(Wood).Shape("-58,0! 0,10 58,0! 46,56 0,66 -46,56", 7)
                .Folds("-50,18,2 0,28,2 50,18,2", "-46,36,2 0,46,2 46,36,2").Draw(s);
            new Pieces(Palette.Accent).Shape("-4,20! 4,20! 4,28! 12,28! 12,36! 4,36! 4,44! -4,44! -4,36! -12,36! -12,28! -4,28!",
                1).Draw(s, 3.6);
        }),
        ["pot"] = s => s.At(0, 84, () =>
        {
            // As with the basket, the top of the handle at -84 is moved by 84 to lie in the hand.
            new Pieces(Iron).Lock("-58,-26,6 -42,-68,6 0,-84,6 42,-68,6 58,-26,6", shade: 2).Draw(s);
            new Pieces(Iron).Shape("-62,-28! 0,-18 62,-28! 60,40 30,62 0,64 -30,62 -60,40", 9).Draw(s);
            new Pieces(new Ramp("#fff0c4", "#ffb95c", "#e8823a", "#94421e")).Shape("-58,-30 0,-42 58,-30 0,-18", 2).Draw(s);
            s.Oval(-18, -31, 8, 4, Leaf.Ground);
            s.Oval(20, -32, 7, 3.6, "#fff6dc");
        }),
        ["anchor"] = s => s.At(0, 124, 1.25, () =>
        {
            // Scaled by 1.25 and moved by 124, the ring runs from -13.5 to 24, so the hand at 0
            // holds the anchor by it.
            new Pieces(Steel).Shape("-8,-80! 8,-80! 9,50! 30,44 50,16! 42,8! 78,-14! 78,32! 66,24! 44,66 0,86! -44,66 -66,24! " +
                "-78,32! -78,-14! -42,8! -50,16! -30,44 -9,50!", 7).Lock("-40,-62,11 0,-66,12 40,-62,11", shade: 3).Draw(s);
            // The same circle is stroked twice, 13 wide in ink and then 7 in iron, which leaves a
            // contour of 3 on either side.
            s.Line("M-15-95A15 15 0 1 1 15-95A15 15 0 1 1-15-95Z", Ink, 13);
            s.Line("M-15-95A15 15 0 1 1 15-95A15 15 0 1 1-15-95Z", Iron.Ground, 7);
        }),
        ["great-sword"] = s =>
        {
            new Pieces(Steel).Even("0,-334! 18,-296! 21,-30!", 6).Folds("0,-310,0 0,-170,3 0,-34,0").Draw(s);
            new Pieces(Palette.Metal).Shape("-50,-34! 0,-28 50,-34! 50,-14! 0,-10 -50,-14!", 3).Draw(s);
            // A guard of 0 leaves out the crossbar in Hilt, since the broad one above is already
            // drawn.
            Hilt(s, 0, Palette.Accent);
        },
        ["clock-hand"] = s =>
        {
            new Pieces(Palette.Metal).Even("0,-200! 9,-160 24,-140 22,-112 6,-98 5,-20!", 4).Draw(s);
            new Pieces(Palette.Main).Even("0,-136 9,-126 0,-114", 1).Draw(s, 4);
            Hilt(s, 16, Palette.Metal);
            // The ring spans 40 to 68 and overlaps the pommel, which ends at 50, so it looks
            // fastened to it.
            s.Rod(Disc(0, 54, 14), Palette.Metal, 8);
        },
        ["hook-blade"] = s =>
        {
            new Pieces(Steel).Shape("-6,-20! -8,-120 0,-164 36,-176 58,-150 54,-118! 44,-142 28,-148 12,-132 8,-20!", 4)
                .Shape("54,-118! 40,-130! 58,-138!", 1).Draw(s);
            Hilt(s, 16, Palette.Accent);
        },
        ["hatchet"] = s =>
        {
            Shaft(s, -170, 50, 12, Wood);
            // The head starts at x -8, beyond the shaft's edge at -6, and so closes round the
            // wood.
            new Pieces(Steel).Shape("-8,-164! 20,-172 56,-196! 70,-150 60,-100! 24,-122 -8,-124!", 6)
                .Folds("52,-186,0 58,-150,2.2 52,-112,0").Draw(s);
        },
        ["hairpin-blade"] = s =>
        {
            new Pieces(Steel).Even("0,-230! 7,-190! 6,-20!", 2).Draw(s);
            // The flower comes before the hilt, so that handle and pommel lie across it.
            Crowns.Flower(s, 0, 30, 15, White);
            Hilt(s, 12, Palette.Metal);
        },
        ["dagger"] = s =>
        {
            new Pieces(Steel).Shape("-9,-20! -14,-90 0,-150 34,-176! 24,-120 12,-70 10,-20!", 4)
                .Folds("22,-150,0 2,-100,2 0,-24,0").Draw(s);
            Hilt(s, 22, Palette.Metal);
        },
        ["crow-sword"] = s =>
        {
            // The blade bends to one side, so the whole outline is given as a Shape; Even would
            // not do.
            new Pieces(Iron).Shape("-10,-20! -14,-180 -8,-290 20,-320 60,-306! 34,-290 22,-270! 18,-180 12,-20!", 6)
                .Folds("10,-300,0 0,-180,2.4 0,-24,0").Draw(s);
            new Pieces(Palette.Metal).Shape("-40,-40! 0,-26 36,-36! 26,-10 0,-4 -28,-8", 3).Draw(s);
            Hilt(s, 0, Palette.Accent);
        },
        // Under both hands, so it hangs on one of them.
        ["keyboard"] = s => s.At(-Arms.Actions["spread"].Fist.X, -Arms.Actions["spread"].Fist.Y, () =>
        {
            // At takes the fist's position away again, so the numbers here count from the figure's
            // origin instead of the hand. This holds as long as the part is hung on the fist of
            // the "spread" pose.
            s.Haze(0, 530, 270, 70, "#d8c6ff", 0.7);
            var keys = new Pieces(White);
            for (var i = 0; i < 16; i++)
            {
                // Sixteen steps of 28.8 lead from -230 to 230.8, nearly even about the middle.
                double X(double at) => -230 + at * 28.8;
                // The square term lifts the ends: at x -230 it takes off about 58, so the row
                // curves up at both sides, with a wave of 6 on top.
                double Y(double at) => 540 - 0.0011 * X(at) * X(at) + Math.Sin(at * 0.6) * 6;
                // The right edge of one key is computed just like the left edge of the next, so no
                // gaps open. The lower corners are pushed out by 2 percent, which fans the keys
                // slightly.
                keys.Shape($"{N(X(i))},{N(Y(i))}! {N(X(i + 1))},{N(Y(i + 1))}! {N(X(i + 1) * 1.02)},{N(Y(i + 1) + 52)}! " +
                    $"{N(X(i) * 1.02)},{N(Y(i) + 52)}!", 3);
            }
            keys.Draw(s);
            // Dark keys sit on the seams between white ones, so 0 and 16, the outer edges, are
            // left out. Skipping 3, 7, 10 and 14 gives the familiar groups of two and three: 1 2,
            // 4 5 6, 8 9, 11 12 13.
            for (var i = 1; i < 16; i++)
                if (i % 7 is not (3 or 0))
                {
                    // The same curve as X and Y in the loop above, which are out of reach here.
                    // Change both together, or the dark keys leave their seams.
                    double x = -230 + i * 28.8, y = 540 - 0.0011 * x * x + Math.Sin(i * 0.6) * 6;
                    s.Fill($"M{N(x - 8)} {N(y - 1)}L{N(x + 8)} {N(y - 1)}L{N(x + 8)} {N(y + 30)}L{N(x - 8)} {N(y + 30)}Z", Ink);
                }
        }),
    };

    /// <summary>
    /// A straight bar centred on x 0, from top to bottom with y growing downwards, so top is the
    /// smaller number. Its shade grows with the width: 9 gives 2.7.
    /// </summary>
    public static void Shaft(Sketch s, double top, double bottom, double width, Ramp ramp) =>
        new Pieces(ramp).Shape($"{N(-width / 2)},{N(top)}! {N(width / 2)},{N(top)}! {N(width / 2)},{N(bottom)}! " +
            $"{N(-width / 2)},{N(bottom)}!", width * 0.3).Draw(s);

    /// <summary>
    /// Expects a blade or a guard that comes down to about -14, where the handle begins. The ramp
    /// colours the handle alone; crossbar and pommel take the palette's metal.
    /// </summary>
    static void Hilt(Sketch s, double guard, Ramp ramp)
    {
        new Pieces(ramp).Shape("-6,-14! 6,-14! 6,36! -6,36!", 2).Draw(s, 5);
        // Guard is the reach of the crossbar to each side; 0 means that the weapon brings its own.
        if (guard > 0)
            new Pieces(Palette.Metal).Lock($"{N(-guard)},-16,9 0,-19,10 {N(guard)},-16,9", shade: 2).Draw(s, 5);
        new Pieces(Palette.Metal).Shape("0,32 9,40 0,50 -9,40", 2).Draw(s, 5);
    }

    /// <summary>
    /// Hangs from its top: at size 1 it reaches from 8 above y to 58 below. Glow, panes, flame and
    /// metal follow from back to front, so the frame covers the edges of the glass.
    /// </summary>
    public static void Lantern(Sketch s, double x, double y, double size) => s.At(x, y, size, () =>
    {
        s.Oval(0, 30, 62, 62, s.Glow(0, 30, 62, "0 #fff0b0 0.85", "0.4 #ffd45c 0.4", "1 #ffb04a 0"));
        new Pieces(Day).Shape("-16,12! 16,12! 20,50! -20,50!", 4).Draw(s);
        Crowns.Fire(s, 0, 48, 0.5);
        new Pieces(Palette.Metal).Shape("-22,14! 0,-8 22,14! 0,18", 3).Shape("-24,48! 24,48! 20,58! -20,58!", 2).Draw(s, 5);
    });

    /// <summary>
    /// The folds all start at 0,10, where the fan is pivoted, and the small metal piece drawn last
    /// covers the point where they meet.
    /// </summary>
    static void Fan(Sketch s, Ramp cloth, Ramp rim)
    {
        new Pieces(cloth).Shape("0,10! -104,-66! -76,-112 -30,-136 30,-136 76,-112 104,-66!", 6)
            .Folds("0,10,1 -76,-104,1.6", "0,10,1 -40,-128,1.6", "0,10,1 0,-136,1.6", "0,10,1 40,-128,1.6", "0,10,1 76,-104,1.6")
            .Border("-108,-62 -78,-106 -30,-129 30,-129 78,-106 108,-62", 11, rim).Draw(s);
        new Pieces(Palette.Metal).Shape("0,0 9,9 0,18 -9,9", 2).Draw(s, 4.8);
    }

    /// <summary>
    /// The glow is faint in the middle and nearly opaque from 0.92 of the radius outwards, so the
    /// rim alone makes the ball and whatever is behind shows through.
    /// </summary>
    public static void Bubble(Sketch s, double x, double y, double r)
    {
        s.Oval(x, y, r, r, s.Glow(x, y, r, "0 #dff4ff 0.15", "0.7 #bfe6ff 0.35", "0.92 #ffffff 0.9", "1 #8fb8f0 0.9"));
        // The gleam scales with the bubble: for a radius of 20 it lies 7 left and 8 up and
        // measures 5.2 by 3.6.
        s.Oval(x - r * 0.35, y - r * 0.4, r * 0.26, r * 0.18, "#ffffff", 0.95, -30);
    }

    /// <summary>
    /// Two wisps rise from y, the left one by 64 and the right one by 50. Widths of 0 at both ends
    /// let them fade in and out.
    /// </summary>
    public static void Steam(Sketch s, double x, double y)
    {
        s.Fill(Curve.Strand($"{N(x - 8)},{N(y)},0 {N(x - 16)},{N(y - 22)},6 {N(x - 4)},{N(y - 42)},5 {N(x - 12)},{N(y - 64)},0"),
            "#ffffff", 0.75);
        s.Fill(Curve.Strand($"{N(x + 12)},{N(y)},0 {N(x + 6)},{N(y - 18)},5 {N(x + 16)},{N(y - 34)},4 " +
            $"{N(x + 10)},{N(y - 50)},0"), "#ffffff", 0.75);
    }
}
