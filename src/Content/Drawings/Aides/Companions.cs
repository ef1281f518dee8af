namespace Nivra.Content;

/// <summary>
/// The small companions: a few builds, and what makes each of them someone. They stand at 0,0 in a space of about 300 units,
/// y upwards below 0. Layers from back to front: back, body, head, eyes, front.
/// </summary>
static class Companions
{
    /// <param name="Eyes">Distance of the eyes from the middle, their height, and their size.</param>
    sealed record Aide(int Id, string Name, (double X, double Y, double Size) Eyes, string Iris,
        Action<Sketch>? Back, Action<Sketch>? Body, Action<Sketch>? Head, Action<Sketch>? Front = null, double Middle = 0)
    {
        public IEnumerable<(string Layer, Action<Sketch> Draw)> Layers(string eyes)
        {
            (string, Action<Sketch>?)[] all =
                [("back", Back), ("body", Body), ("head", Head), ("eyes", s => Companions.Eyes(s, this, eyes)), ("front", Front)];
            foreach (var (layer, draw) in all)
                if (draw != null) yield return (layer, draw);
        }
    }

    static readonly Ramp White = Ramp.Of("#fbf8ff"), Cream = Ramp.Of("#fff0d6"), Gold = Ramp.Of("#ffd26a"),
        Rose = Ramp.Of("#f48bb4"), Leaf = Ramp.Of("#6cbf72"), Wood = Ramp.Of("#a9744d"),
        Ember = new("#fff3b0", "#ffb347", "#f0692f", "#9c3322"), Steel = Ramp.Of("#c9d4f0"), Night = Ramp.Of("#454070"),
        Red = Ramp.Of("#e0524a");

    static readonly Aide[] All =
    [
        new(20001, "coalie", (36, -186, 18), "#f08a2a",
            s =>
            {
                s.Both(() => new Pieces(Coal).Shape("30,-120! 70,-190 128,-206! 126,-176 140,-150! 116,-146 106,-122! " +
                    "84,-126 60,-96!", 5).Folds("126,-200,2 90,-160,2.4 50,-112,0", "138,-150,1.6 100,-146,2 56,-110,0").Draw(s));
                new Pieces(Coal).Lock("30,-30,30 84,-20,24 116,-50,16 112,-84,9", shade: 4).Draw(s);
                Crowns.Fire(s, 112, -84, 0.7);
            },
            s =>
            {
                Sit(s, Coal, null);
                s.Oval(0, -66, 62, 62, s.Glow(0, -66, 62, "0 #ffd45c 0.9", "0.5 #ff8a3d 0.4", "1 #ff6b2a 0"));
                new Pieces(Ember).Shape("0,-112 30,-100 36,-62 26,-30 0,-22 -26,-30 -36,-62 -30,-100", 4)
                    .Folds("-30,-84,0 0,-78,2.2 30,-84,0", "-34,-62,0 0,-55,2.2 34,-62,0", "-28,-40,0 0,-34,2 28,-40,0")
                    .Draw(s, 4);
            },
            s =>
            {
                s.Both(() => new Pieces(Gold).Shape("24,-240! 40,-272 60,-284! 62,-258 54,-232!", 3).Draw(s));
                Head(s, Coal, "0,-258 52,-244 82,-200 74,-156 34,-128 0,-124");
                new Pieces(Ramp.Of("#6a6388")).Shape("0,-172 30,-164 34,-146 16,-132 0,-130 -16,-132 -34,-146 -30,-164", 3)
                    .Draw(s, 0);
                Smile(s, -150, 9);
                s.Oval(-9, -162, 2.4, 2, Ink);
                s.Oval(9, -162, 2.4, 2, Ink);
                Blush(s, 52, -160);
            }),
        new(20002, "toast", (26, -140, 14), "#a8602a",
            s => new Pieces(Toasted).Lock("24,-40,24 74,-34,22 96,-70,17 84,-104,10 70,-98,0", shade: 4).Draw(s),
            s =>
            {
                s.Oval(0, -92, 120, 120, s.Glow(0, -92, 120, "0 #ffe39a 0.8", "1 #ffb04a 0"));
                new Pieces(Toasted).Shape("0,-110 40,-96 58,-60 50,-26 0,-18 -50,-26 -58,-60 -40,-96", 5).Draw(s);
            },
            s =>
            {
                Head(s, Toasted, "0,-194 44,-182 66,-146 58,-112 28,-92 0,-90");
                new Pieces(Cream).Shape("0,-126 30,-118 40,-104 22,-94 0,-92 -22,-94 -40,-104 -30,-118", 2).Draw(s, 0);
                foreach (var (x, y, r) in ((int, int, int)[])[(-30, -176, 7), (0, -184, 8), (28, -174, 6)])
                    s.Oval(x, y, r, r * 0.8, Toasted.Shade);
                Smile(s, -112, 9);
                Blush(s, 40, -120);
            },
            s =>
            {
                // The lantern in which it sleeps.
                new Pieces(Gold).Shape("-86,-22! 86,-22! 78,0! -78,0!", 4).Lock("-80,-20,8 -84,-150,8 -50,-222,8", shade: 2)
                    .Lock("80,-20,8 84,-150,8 50,-222,8", shade: 2)
                    .Shape("-58,-216! -34,-244 0,-252 34,-244 58,-216! 0,-208", 4).Draw(s);
                s.Line("M-14-262A14 14 0 1 1 14-262A14 14 0 1 1-14-262Z", Ink, 9);
                s.Line("M-14-262A14 14 0 1 1 14-262A14 14 0 1 1-14-262Z", Gold.Ground, 4.4);
            }),
        new(20003, "pepper", (36, -184, 17), "#7a4a2e",
            s => new Pieces(Panda).Lock("30,-24,40 92,-30,50 130,-84,46 118,-142,0", shade: 5).Within((k, _) =>
            {
                foreach (var (x, y, turn) in ((int, int, int)[])[(66, -28, 8), (108, -46, -40), (128, -96, -80)])
                    k.At(x, y, 1, turn, () => k.Fill("M-7-40L7-40L7 40L-7 40Z", Panda.Shade));
            }).Draw(s),
            s => Sit(s, Panda, Ramp.Of("#5a3a42")),
            s =>
            {
                s.Both(() =>
                {
                    new Pieces(White).Shape("36,-228! 48,-270 72,-282! 92,-256 84,-214!", 4).Draw(s);
                    new Pieces(Panda).Shape("52,-232! 60,-258 72,-264! 80,-248 76,-226!", 3).Draw(s, 0);
                });
                Head(s, Panda, "0,-256 54,-242 86,-196 72,-152 32,-126 0,-122");
                s.Both(() =>
                {
                    s.Fill(Curve.Closed("24,-222 40,-226 50,-216 40,-208 26,-210"), White.Ground);
                    s.Fill(Curve.Closed("46,-172 72,-182 70,-156 50,-142 36,-152"), White.Ground);
                });
                new Pieces(White).Shape("0,-172 26,-164 30,-146 14,-132 0,-130 -14,-132 -30,-146 -26,-164", 3).Draw(s, 0);
                Nose(s, -162, 7, "#b3343f");
                Smile(s, -150, 8);
            },
            s => Scarf(s, Leaf)),
        new(20004, "sol", (32, -172, 17), "#d9482a",
            s =>
            {
                foreach (var (x, y, tip) in ((int, int, int)[])[(70, -20, 130), (84, -50, 150), (70, -84, 138)])
                    new Pieces(Ember).Lock($"30,-50,14 {x},{y - 20},26 {tip},{y - 60},0", 0.3, 0.7, 4).Draw(s);
            },
            s => Bird(s, Gold, Cream, Ember),
            s =>
            {
                new Pieces(Ember).Lock("0,-232,14 -14,-262,14 -30,-284,0", shade: 2)
                    .Lock("2,-232,14 4,-270,15 0,-304,0", shade: 2).Lock("4,-232,14 22,-258,13 40,-274,0", shade: 2).Draw(s);
                Head(s, Gold, "0,-242 50,-228 74,-184 62,-142 28,-122 0,-120");
                Beak(s, -158, 1, Ember);
                Blush(s, 48, -150);
            }),
        new(20005, "floe", (40, -120, 18), "#3a4a7a",
            s => new Pieces(White).Lock("50,-40,60 110,-30,44 140,-44,26", shade: 5)
                .Lock("128,-40,14 160,-36,26 184,-16,0", shade: 4).Lock("128,-44,14 150,-70,26 170,-92,0", shade: 4).Draw(s),
            s => new Pieces(White).Shape("-70,-4! -96,-30 -90,-80 -40,-120 40,-120 90,-80 104,-30 80,-4! 0,4", 8)
                .Shape("-80,-44 -116,-18 -130,4! -92,8 -62,-14", 4).Shape("80,-44 112,-18 126,4! 88,8 60,-14", 4).Draw(s),
            s =>
            {
                Head(s, White, "0,-204 58,-190 90,-140 78,-86 36,-58 0,-54");
                foreach (var side in (int[])[-1, 1])
                {
                    s.Oval(side * 15, -90, 19, 14, White.Shade, 0.6);
                    foreach (var y in (int[])[-92, -86])
                        s.Oval(side * (18 + (y + 92)), y, 1.8, 1.8, White.Line);
                }
                Nose(s, -104, 9, "#3c3a5c");
                Smile(s, -90, 8);
                Blush(s, 60, -94);
                Snowflake(s, 0, -164, 17);
            }),
        new(20006, "puddle", (34, -186, 16), "#4a3428",
            s => new Pieces(Otter).Lock("24,-20,34 86,-16,30 132,-40,20 150,-70,0", shade: 5).Draw(s),
            s => Sit(s, Otter, Cream),
            s =>
            {
                s.Both(() => new Pieces(Otter).Shape("52,-232! 62,-250 78,-246 82,-228 70,-214!", 3).Draw(s));
                Head(s, Otter, "0,-252 52,-240 80,-198 72,-154 34,-128 0,-124");
                new Pieces(Cream).Shape("0,-176 34,-168 52,-148 28,-130 0,-126 -28,-130 -52,-148 -34,-168", 3).Draw(s, 0);
                Nose(s, -166, 9, "#4a3038");
                Smile(s, -152, 9);
                Whiskers(s, 30, -150);
            },
            s =>
            {
                new Pieces(Ramp.Of("#ffb6c4")).Shape("-56,-86! -34,-96 0,-100 34,-96 56,-86! 46,-54 0,-38 -46,-54", 5)
                    .Folds("0,-40,0 -26,-66,2.2 -34,-92,0", "0,-40,0 0,-70,2.2 0,-96,0", "0,-40,0 26,-66,2.2 34,-92,0").Draw(s);
                Paws(s, Otter, 50, -66);
            }),
        new(20007, "inkling", (34, -176, 17), "#5a3aa0",
            s =>
            {
                var arms = new Pieces(Squid);
                foreach (var (x, tx, ty) in ((int, int, int)[])[(-40, -130, -70), (40, 130, -70), (-50, -112, -14),
                    (50, 112, -14)])
                    arms.Lock($"{x},-80,30 {(x + tx) / 2},{ty + 34},24 {tx},{ty},15 {tx + Math.Sign(tx) * 8},{ty - 22},0",
                        shade: 4);
                arms.Draw(s);
                foreach (var (x, y, turn) in ((int, int, int)[])[(-136, -92, -20), (136, -92, 20)])
                    Pen(s, x, y, turn);
            },
            s => new Pieces(Squid).Lock("-30,-80,34 -50,-30,28 -70,-4,18 -92,-8,0", shade: 4)
                .Lock("30,-80,34 50,-30,28 70,-4,18 92,-8,0", shade: 4).Lock("-10,-80,34 -16,-30,28 -24,0,0", shade: 4)
                .Lock("12,-80,34 18,-30,28 26,0,0", shade: 4).Draw(s),
            s =>
            {
                Head(s, Squid, "0,-270 56,-254 84,-196 76,-130 44,-84 0,-74");
                foreach (var (x, y, r) in ((int, int, int)[])[(-44, -226, 9), (-22, -246, 6), (48, -222, 7)])
                    s.Oval(x, y, r, r, Squid.Light, 0.7);
                Smile(s, -138, 9);
                Blush(s, 50, -144);
            },
            s => Glasses(s, 34, -176, 24)),
        new(20008, "brook", (0, -158, 17), "#2a5a9a",
            s =>
            {
                new Pieces(Water).Lock("60,-110,20 120,-60,26 160,-110,18 190,-70,0", 0.2, 0.6)
                    .Lock("-40,-90,16 -100,-40,22 -140,-80,14 -170,-40,0", 0.2, 0.6).Draw(s);
                new Pieces(new Material(White, Red, -230, -60)).Lock("70,-150,26 120,-190,44 150,-234,0", 0.3, 0.6, 5)
                    .Lock("70,-140,26 126,-130,44 166,-90,0", 0.3, 0.6, 5).Draw(s);
            },
            s => new Pieces(White).Shape("-112,-150 -80,-198 -10,-214 60,-186 96,-146! 60,-112 -10,-92 -80,-106", 8)
                .Within((k, _) =>
                {
                    k.Fill(Curve.Closed("-60,-206 -10,-222 20,-200 0,-176 -40,-176"), Red.Ground);
                    k.Fill(Curve.Closed("30,-186 60,-190 76,-160 50,-146 26,-160"), Red.Ground);
                    for (var i = 0; i < 8; i++)
                        k.Line($"M{-6 + i % 4 * 20} {-150 + i / 4 * 22}q8 8 0 16", White.Line, 1.8, 0.5);
                }).Draw(s),
            s =>
            {
                new Pieces(new Material(Red, White, -260, -190)).Shape("-40,-206! -24,-244 20,-262! 26,-230 44,-196!", 4)
                    .Folds("-20,-212,0 -8,-236,2 14,-254,0", "6,-208,0 12,-226,2 20,-240,0").Draw(s);
                new Pieces(White).Lock("-20,-112,18 0,-84,26 26,-62,0", 0.3, 0.7).Draw(s);
                s.Fill(Curve.Strand("-110,-146,0 -98,-138,2.6 -88,-140,0"), Ink);
                new Pieces(Red).Lock("-106,-140,5 -120,-124,4 -116,-106,0", shade: 1).Draw(s, 4);
                s.Oval(-56, -128, 12, 8, s.Glow(-56, -128, 12, "0 #ff7f93 0.7", "1 #ff7f93 0"));
            }, Middle: -70),
        new(20009, "gust", (32, -184, 17), "#2f9a6a",
            s => s.Both(() => new Pieces(new Material(Ramp.Of("#8fe0b8"), White, -200, -20))
                .Lock("30,-110,40 100,-150,44 168,-190,0", 0.3, 0.7, 5).Lock("30,-96,40 104,-116,42 172,-136,0", 0.3, 0.7, 5)
                .Lock("30,-80,36 92,-82,38 150,-84,0", 0.3, 0.7, 5).Draw(s)),
            s => Bird(s, Ramp.Of("#8fe0b8"), White, Gold),
            s =>
            {
                Head(s, Ramp.Of("#8fe0b8"), "0,-252 52,-238 76,-192 64,-150 28,-130 0,-128");
                new Pieces(White).Shape("0,-178 40,-186 58,-160 30,-136 0,-132 -30,-136 -58,-160 -40,-186", 3).Draw(s, 0);
                Beak(s, -164, 1.05, Gold);
            },
            s =>
            {
                new Pieces(Wood).Shape("-78,-196! -72,-246 -30,-268 0,-270 30,-268 72,-246 78,-196! 62,-178 58,-212! 0,-226 " +
                    "-58,-212! -62,-178", 5).Draw(s);
                foreach (var side in (int[])[-1, 1])
                {
                    s.Oval(side * 24, -238, 21, 18, Ink);
                    s.Oval(side * 24, -238, 18, 15, Gold.Ground);
                    s.Oval(side * 24, -238, 13, 10.5, "#9fd8f7");
                    s.Oval(side * 24 - 4, -242, 4, 3, "#ffffff");
                }
            }),
        new(20010, "mossy", (22, -118, 13), "#5a6a2a",
            null,
            s =>
            {
                new Pieces(Turtle).Lock("40,-40,34 46,-6,34", shade: 4).Lock("96,-40,34 104,-6,34", shade: 4)
                    .Lock("-10,-40,34 -14,-6,34", shade: 4).Lock("126,-36,16 152,-20,0", shade: 2).Draw(s);
                new Pieces(Ramp.Of("#a98a5c")).Shape("-40,-44! -26,-120 40,-164 104,-140 140,-84 142,-40! 50,-24", 8)
                    .Folds("-30,-70,0 40,-88,2.6 138,-70,0", "20,-160,0 10,-110,2.4 24,-34,0", "88,-150,0 92,-100,2.4 88,-34,0")
                    .Draw(s);
                new Pieces(Leaf).Shape(Curve.Scallops("-34,-100! -10,-138! 30,-166! 70,-166! 108,-142! 130,-104! 90,-118! " +
                    "50,-112! 10,-118! -34,-100!", 0.22), 5).Draw(s);
                new Pieces(Wood).Shape("26,-186! 78,-186! 78,-178! 26,-178!", 2).Shape("26,-206! 78,-206! 78,-196! 26,-196!", 2)
                    .Lock("32,-204,5 32,-160,5", shade: 1).Lock("72,-204,5 72,-160,5", shade: 1).Draw(s, 4.6);
                Crowns.Flower(s, 0, -142, 11, Rose);
                Crowns.Flower(s, 104, -150, 12, White);
            },
            s =>
            {
                new Pieces(Turtle).Lock("-30,-52,40 -60,-80,38", shade: 4).Draw(s);
                s.At(-66, 0, () =>
                {
                    Head(s, Turtle, "0,-160 36,-150 50,-116 40,-82 18,-68 0,-66");
                    new Pieces(White).Lock("-16,-84,10 -10,-54,14 -2,-34,0", shade: 2)
                        .Lock("16,-84,10 10,-54,14 2,-34,0", shade: 2).Lock("0,-84,14 0,-50,16 0,-24,0", shade: 2).Draw(s, 4.6);
                    foreach (var side in (int[])[-1, 1])
                        new Pieces(White).Lock($"{side * 10},-138,0 {side * 24},-144,11 {side * 44},-132,0", shade: 1).Draw(s, 4);
                    Smile(s, -92, 7);
                });
            }, Middle: -66),
        new(20011, "puff", (28, -96, 15), "#6a4a3a",
            s =>
            {
                for (var i = 0; i < 21; i++)
                {
                    var angle = (-200 + i * 11) * Math.PI / 180;
                    double x = Math.Cos(angle), y = Math.Sin(angle), r = i % 2 == 0 ? 128 : 112;
                    s.Line($"M{N(x * 70)} {N(-84 + y * 70)}L{N(x * r)} {N(-84 + y * r)}", "#9a8f7a", 2.4);
                    s.Oval(x * r, -84 + y * r, 15, 15,
                        s.Glow(x * r, -84 + y * r, 15, "0 #ffffff 1", "0.6 #ffffff 0.85", "1 #ffffff 0"));
                    for (var j = 0; j < 6; j++)
                        s.Line($"M{N(x * r)} {N(-84 + y * r)}l{N(12 * Math.Cos(j * 1.047))} {N(12 * Math.Sin(j * 1.047))}",
                            "#cfc8e0", 1.4);
                }
            },
            s =>
            {
                new Pieces(Ramp.Of("#c2a27f")).Shape(Curve.Scallops("-84,-30! -96,-80! -70,-130! -24,-156! 24,-156! 70,-130! " +
                    "96,-80! 84,-30! 0,-10! -84,-30!", -0.16), 7).Draw(s);
                s.Both(() => new Pieces(Cream).Shape("24,-12 44,-16 50,-2 30,4 20,-2", 2).Draw(s));
            },
            s =>
            {
                new Pieces(Cream).Shape("0,-132 44,-124 68,-88 54,-42 24,-22 0,-20 -24,-22 -54,-42 -68,-88 -44,-124", 5).Draw(s);
                Nose(s, -76, 8, "#5a3a4a");
                Smile(s, -62, 8);
                Blush(s, 44, -70);
            }),
        new(20012, "acorn", (34, -180, 17), "#5a3a22",
            s => new Pieces(Squirrel).Lock("24,-24,34 96,-30,60 128,-110,74 96,-186,60 130,-232,34 156,-206,0", 0.2, 0.6, 7)
                .Draw(s),
            s => Sit(s, Squirrel, Cream),
            s =>
            {
                s.Both(() => new Pieces(Squirrel).Shape("40,-226! 56,-262 70,-284! 82,-250 76,-206!", 4).Draw(s));
                Head(s, Squirrel, "0,-246 52,-234 84,-188 74,-148 34,-126 0,-122");
                new Pieces(Cream).Shape("0,-172 36,-164 56,-146 28,-130 0,-126 -28,-130 -56,-146 -36,-164", 3).Draw(s, 0);
                Nose(s, -164, 6, "#7a3a3a");
                Smile(s, -152, 8);
                s.Fill("M-5-147L5-147L4-138L-4-138Z", "#ffffff");
                Blush(s, 54, -158);
            },
            s =>
            {
                new Pieces(Wood).Shape("-66,-210! -60,-250 -26,-272 0,-276 26,-272 60,-250 66,-210! 0,-222", 6)
                    .Within((k, _) =>
                    {
                        for (var i = -3; i <= 3; i++)
                        {
                            k.Line($"M{i * 20 - 40}-210L{i * 20 + 40}-280", Wood.Shade, 2.6);
                            k.Line($"M{i * 20 + 40}-210L{i * 20 - 40}-280", Wood.Shade, 2.6);
                        }
                    }).Lock("0,-272,10 2,-288,9 12,-298,8", shade: 2).Draw(s);
            }),
        new(20013, "biscuit", (34, -184, 17), "#5a3a2a",
            s => new Pieces(Corgi).Lock("40,-30,26 84,-44,30 104,-74,0", shade: 4).Draw(s),
            s => Sit(s, Corgi, White),
            s =>
            {
                s.Both(() =>
                {
                    new Pieces(Corgi).Shape("34,-220! 54,-280 84,-308! 98,-262 84,-204!", 5).Draw(s);
                    new Pieces(Rose).Shape("54,-226! 64,-262 80,-284! 86,-254 78,-218!", 3).Draw(s, 0);
                });
                Head(s, Corgi, "0,-250 54,-236 86,-192 76,-152 34,-124 0,-120");
                new Pieces(White).Shape("0,-240! 10,-200 34,-166 40,-142 18,-126 0,-122 -18,-126 -40,-142 -34,-166 -10,-200", 3)
                    .Draw(s, 0);
                Nose(s, -166, 9, "#3c3048");
                Smile(s, -150, 9);
                s.Fill(Curve.Closed("-6,-144! 6,-144! 6,-132 0,-127 -6,-132"), "#ff8f98");
            },
            s =>
            {
                new Pieces(Steel).Shape("-62,-216! -58,-262 -24,-282 0,-286 24,-282 58,-262 62,-216! 0,-228", 6)
                    .Border("0,-290! 0,-220!", 8, Gold).Border("-66,-222 0,-235 66,-222", 7, Gold).Draw(s);
                Crowns.Feather(s, 0, -280, 0.55, 10, Red);
            }),
        new(20014, "twinkle", (32, -176, 17), "#8a5ad0",
            s => s.Both(() => new Pieces(new Material(Ramp.Of("#6a5ad0"), Rose, -260, -20))
                .Shape("16,-130! 56,-216 116,-252 150,-228! 158,-170 120,-122 24,-110!", 7).Within((k, _) => Dust(k))
                .Shape("16,-104! 80,-110 122,-72 112,-24! 76,-4 40,-30 14,-80!", 6).Within((k, _) => Dust(k)).Draw(s)),
            s => new Pieces(Cream).Shape("0,-140 34,-122 36,-70 18,-24 0,-10 -18,-24 -36,-70 -34,-122", 5)
                .Folds("-34,-84,0 0,-76,2.4 34,-84,0", "-30,-56,0 0,-48,2.4 30,-56,0", "-20,-32,0 0,-26,2.2 20,-32,0").Draw(s),
            s =>
            {
                s.Both(() => new Pieces(Gold).Lock("18,-226,8 40,-266,12 76,-284,0", shade: 2).Draw(s));
                Head(s, Cream, "0,-240 48,-228 72,-184 62,-142 28,-122 0,-120");
                new Pieces(White).Shape(Curve.Scallops("-54,-128! -28,-114! 0,-108! 28,-114! 54,-128! 40,-96! 0,-84! -40,-96! " +
                    "-54,-128!", 0.26), 4).Draw(s);
                Smile(s, -146, 8);
                Blush(s, 46, -152);
            }),
        new(20015, "halo", (34, -180, 17), "#6a7ad0",
            s => new Pieces(White).Shape(Curve.Scallops("50,-40! 66,-62! 92,-58! 96,-32! 74,-20! 50,-40!", 0.3), 4).Draw(s),
            s => Sit(s, White, null),
            s =>
            {
                s.Both(() =>
                {
                    new Pieces(White).Shape("14,-226! 16,-290 36,-336! 58,-306 56,-216!", 5).Draw(s);
                    new Pieces(Rose).Shape("26,-232! 28,-286 37,-312! 48,-292 46,-226!", 3).Draw(s, 0);
                });
                Head(s, White, "0,-246 52,-234 80,-190 70,-148 32,-126 0,-122");
                Nose(s, -162, 6, "#e0708f");
                Smile(s, -150, 8);
                Blush(s, 52, -156);
            },
            s =>
            {
                var ring = "M-92-216C-96-246 92-262 92-232C94-202-88-186-92-216Z";
                s.Line(ring, "#fff3c0", 22, 0.35);
                s.Line(ring, Ink, 11);
                s.Line(ring, Gold.Ground, 6);
                s.Line(ring, Gold.Light, 2);
            }),
        new(20016, "noon", (30, -166, 16), "#a86a1a",
            s =>
            {
                for (var i = 0; i < 14; i++)
                    s.At(0, -116, 1, i * 360 / 14.0, () => new Pieces(Ember)
                        .Shape("-17,-104! 0,-140! 17,-104!", 2).Draw(s));
            },
            s =>
            {
                new Pieces(Night).Lock("-36,-40,22 -38,-2,22", shade: 3).Lock("36,-40,22 38,-2,22", shade: 3)
                    .Lock("-12,-30,22 -12,0,22", shade: 3).Lock("14,-30,22 14,0,22", shade: 3).Draw(s);
                new Pieces(Gold).Shape(Curve.Scallops("-60,-30! -98,-64! -108,-112! -88,-164! -48,-196! 0,-208! 48,-196! " +
                    "88,-164! 108,-112! 98,-64! 60,-30! 0,-20! -60,-30!", 0.26), 8)
                    .Folds("-80,-70,0 -64,-84,2.4 -48,-72,0", "48,-70,0 64,-84,2.4 80,-72,0", "-16,-50,0 0,-62,2.4 16,-50,0")
                    .Draw(s);
            },
            s =>
            {
                s.Both(() => new Pieces(Cream).Shape("46,-176! 76,-192 104,-178! 84,-156 52,-154!", 3).Draw(s));
                Head(s, Cream, "0,-210 38,-202 58,-166 46,-128 20,-112 0,-110");
                new Pieces(Gold).Shape(Curve.Scallops("-50,-184! -38,-216! 0,-230! 38,-216! 50,-184! 20,-190! -20,-190! " +
                    "-50,-184!", 0.3), 4).Draw(s);
                Nose(s, -146, 6, "#a85a4a");
                Smile(s, -134, 7);
                Blush(s, 38, -142);
            }),
        new(20017, "midnight", (36, -184, 18), "#f0c02a",
            s => new Pieces(Cat).Lock("40,-20,22 100,-18,22 130,-70,20 112,-124,18 138,-160,0", shade: 4).Draw(s),
            s =>
            {
                Sit(s, Cat, null);
                Stars(s, (-34, -70), (-14, -52), (10, -66), (34, -46), (26, -92));
            },
            s =>
            {
                s.Both(() =>
                {
                    new Pieces(Cat).Shape("26,-226! 48,-272 70,-296! 88,-254 84,-200!", 5).Draw(s);
                    new Pieces(Rose).Shape("46,-230! 58,-256 70,-270! 78,-246 74,-216!", 3).Draw(s, 0);
                });
                Head(s, Cat, "0,-248 54,-234 84,-192 74,-150 34,-126 0,-122");
                Stars(s, (-30, -232), (-8, -222), (14, -236), (36, -222));
                Nose(s, -162, 6, "#f08aa8");
                Smile(s, -151, 9, Cat.Light);
                Whiskers(s, 34, -154);
            },
            s =>
            {
                new Pieces(Ramp.Of("#5a6ad8")).Lock("-50,-128,10 0,-112,13 50,-128,10", shade: 2).Draw(s);
                foreach (var (x, y, size) in ((int, int, int)[])[(-36, -120, 8), (-18, -114, 9), (18, -114, 9), (36, -120, 8)])
                    Cloth.Star(s, x, y, size, Gold);
                Cloth.Star(s, 0, -102, 15, Gold);
            }),
        new(20018, "gloom", (34, -182, 17), "#b05ad8",
            s => s.Both(() => new Pieces(Bat)
                .Shape("30,-120! 80,-190 150,-212! 150,-176 170,-140! 142,-140 130,-112! 106,-122 86,-92! 70,-104 40,-80!", 6)
                .Folds("148,-204,2 100,-160,2.6 44,-104,0", "168,-140,1.6 110,-140,2.2 46,-100,0",
                "130,-112,1.6 96,-120,2 46,-96,0").Draw(s)),
            s => Sit(s, Bat, null),
            s =>
            {
                s.Both(() =>
                {
                    new Pieces(Bat).Shape("26,-220! 44,-280 78,-308! 96,-262 82,-196!", 5).Draw(s);
                    new Pieces(Rose).Shape("46,-224! 56,-262 76,-284! 84,-252 74,-212!", 3).Draw(s, 0);
                });
                Head(s, Bat, "0,-246 52,-234 82,-190 72,-148 32,-124 0,-120");
                Nose(s, -162, 5, "#3a2a4a");
                Smile(s, -150, 9, Bat.Line);
                s.Fill("M-7-147L-2-146L-5-139ZM7-147L2-146L5-139Z", "#ffffff");
                Blush(s, 52, -158);
            },
            s =>
            {
                new Pieces(Ramp.Of("#e8dcff")).Shape("-64,-100! -30,-108 30,-108 64,-100! 58,-72 66,-36! 30,-30 -30,-30 " +
                    "-66,-36! -58,-72", 6).Folds("-60,-98,0 -46,-84,2 -38,-80,0", "60,-98,0 46,-84,2 38,-80,0",
                    "-60,-40,0 -44,-50,2 -34,-52,0", "60,-40,0 44,-50,2 34,-52,0").Draw(s);
                Crowns.Flower(s, 0, -68, 12, Rose);
                Paws(s, Bat, 54, -70);
            }),
        new(20019, "quoth", (32, -180, 17), "#d8a02a",
            s => new Pieces(Raven).Lock("40,-30,30 100,-16,34 140,0,0", shade: 4).Lock("30,-40,30 104,-38,32 150,-30,0", shade: 4)
                .Draw(s),
            s => Bird(s, Raven, Ramp.Of("#5a5a8a"), Steel),
            s =>
            {
                new Pieces(Raven).Lock("-6,-236,14 -16,-262,14 -34,-274,0", shade: 2)
                    .Lock("4,-236,14 8,-266,14 0,-288,0", shade: 2).Draw(s);
                Head(s, Raven, "0,-248 50,-234 74,-190 64,-148 28,-128 0,-126");
                Beak(s, -162, 1.25, Steel);
                foreach (var side in (int[])[-1, 1])
                    s.Fill(Curve.Strand($"{side * 14},-200,0 {side * 30},-212,5 {side * 50},-210,0"), Raven.Light);
            },
            s =>
            {
                s.At(0, -66, 1, -6, () =>
                {
                    new Pieces(Cream).Shape("-48,-30! 48,-30! 48,30! -48,30!", 4).Folds("-48,-30,1 0,6,2.2 48,-30,1").Draw(s);
                    new Pieces(Red).Shape("0,-8 9,0 0,10 -9,0", 2).Draw(s, 3.6);
                });
                s.Both(() => new Pieces(Raven).Lock(Curve.Round("60,-112,24 70,-80,30 44,-50,0"), shade: 3).Draw(s));
            }),
        new(20020, "boo", (30, -168, 17), "#5a5a9a",
            s => s.Oval(0, -120, 150, 150, s.Glow(0, -120, 150, "0 #ffffff 0.55", "1 #cfc8ff 0")),
            s => new Pieces(White).Shape("0,-254 58,-238 84,-180 86,-110 96,-40 110,-8! 80,-24 62,-34! 46,-12 26,0! 12,-18 " +
                "0,-28! -14,-12 -34,0! -48,-18 -60,-32! -84,-20 -108,-10! -92,-50 -86,-110 -84,-180 -58,-238", 8).Draw(s),
            s =>
            {
                s.Fill(Curve.Closed("0,-142 7,-136 6,-126 0,-122 -6,-126 -7,-136"), "#7a5a8a");
                Blush(s, 50, -144);
                s.Both(() => new Pieces(White).Lock(Curve.Round("72,-126,22 54,-106,22 36,-112,15", end: true), shade: 3)
                    .Draw(s));
            },
            s =>
            {
                s.Fill(Curve.Closed("66,-214! 72,-202 66,-194 60,-202"), "#8fc8f7");
                s.Fill(Curve.Closed("80,-190! 85,-180 80,-174 75,-180"), "#8fc8f7");
            }),
    ];

    static Ramp Coal => Ramp.Of("#4d4766");
    static Ramp Toasted => Ramp.Of("#d9955a");
    static Ramp Panda => Ramp.Of("#d9683f");
    static Ramp Otter => Ramp.Of("#a87a5a");
    static Ramp Squid => Ramp.Of("#9a86e0");
    static Ramp Water => new("#ffffff", "#a8dcff", "#6aa8ee", "#3a68b0");
    static Ramp Turtle => Ramp.Of("#9ac07a");
    static Ramp Squirrel => Ramp.Of("#d08a4f");
    static Ramp Corgi => Ramp.Of("#f0a85a");
    static Ramp Cat => Ramp.Of("#3f3a66");
    static Ramp Bat => Ramp.Of("#8a78b8");
    static Ramp Raven => Ramp.Of("#3f3f66");

    public static void Write(Folder folder, Folder content)
    {
        var who = content.Rows("aides.csv").ToDictionary(row => int.Parse(row[0]));
        foreach (var layer in (string[])["back", "body", "head", "eyes", "front"]) folder[layer].Emptied();
        var cast = new List<string>();
        foreach (var aide in All)
        {
            var layers = aide.Layers("open").ToArray();
            foreach (var (layer, draw) in layers.Where(part => part.Layer != "eyes")) Save(layer, aide.Name, draw);
            foreach (var state in (string[])["open", "half", "closed", "happy", "angry", "wide"])
                Save("eyes", $"{aide.Name}-{state}", s => Eyes(s, aide, state));
            var parts = string.Join(", ", layers.Select(part => $"\"{part.Layer}\": \"{aide.Name}\""));
            cast.Add($"{{ \"id\": {aide.Id}, \"skin\": {aide.Id}, \"element\": {who[aide.Id][3]}, \"class\": {who[aide.Id][4]}, "
                +
                $"\"parts\": {{ {parts} }}, \"palette\": {{}} }}");
        }
        folder.Write("cast.json", $"[\n{string.Join(",\n", cast)}\n]\n");

        void Save(string layer, string name, Action<Sketch> draw) =>
            folder[layer].Draw(name, Land.Width, Land.Height, s => s.At(360, 1226, 1.9, () => draw(s)));
    }

    /// <summary>All of one.</summary>
    public static void Draw(Sketch s, string name, string eyes = "open")
    {
        foreach (var (_, draw) in All.Single(aide => aide.Name == name).Layers(eyes)) draw(s);
    }

    static void Eyes(Sketch s, Aide aide, string state) => s.At(aide.Middle, 0, () =>
    {
        var (gap, y, size) = aide.Eyes;
        var iris = Palette.Iris(aide.Iris);
        foreach (var x in gap == 0 ? (double[])[0] : [-gap, gap])
        {
            var side = Math.Sign(x);
            if (state is "closed" or "happy")
            {
                var bow = state == "closed" ? size * 0.5 : -size * 0.7;
                s.Fill(Curve.Strand($"{N(x - size)},{N(y + 2)},0 {N(x)},{N(y + 2 + bow)},{N(size * 0.32)} " +
                    $"{N(x + size)},{N(y + 2)},0"), Ink);
                continue;
            }
            var tall = state switch { "half" => 0.62, "wide" => 1.16, _ => 1.0 };
            s.Oval(x, y, size * 0.86, size * 1.06 * tall, Ink);
            s.Oval(x, y + size * 0.16, size * 0.68, size * 0.84 * tall,
                s.Down(y - size * 0.7, y + size, "0 " + iris.Shade, "0.45 " + iris.Ground, "1 " + iris.Light));
            s.Oval(x, y, size * 0.36, size * 0.5 * tall, Ink);
            s.Oval(x - size * 0.26, y - size * 0.42 * tall, size * 0.3, size * 0.34 * tall, "#ffffff");
            s.Oval(x + size * 0.3, y + size * 0.4 * tall, size * 0.14, size * 0.16, "#ffffff", 0.9);
            if (state == "angry")
                s.Fill(Curve.Strand($"{N(x - side * size)},{N(y - size * 0.5)},{N(size * 0.3)} " +
                    $"{N(x)},{N(y - size * 0.95)},{N(size * 0.36)} {N(x + side * size * 1.1)},{N(y - size * 1.5)},0"),
                    Ink);
        }
    });

    /// <summary>A sitting body with four paws.</summary>
    static void Sit(Sketch s, Ramp fur, Ramp? belly)
    {
        new Pieces(fur).Shape("40,-30 66,-30 76,-12 64,0 36,0 28,-12", 3).Shape("-40,-30 -66,-30 -76,-12 -64,0 -36,0 -28,-12", 3)
            .Shape("0,-146 44,-128 62,-76 58,-24 30,-6 0,-4 -30,-6 -58,-24 -62,-76 -44,-128", 7).Draw(s);
        if (belly is not null)
            new Pieces(belly).Shape("0,-122 26,-108 36,-66 24,-24 0,-14 -24,-24 -36,-66 -26,-108", 4).Draw(s, 0);
        new Pieces(fur).Lock(Curve.Round("-22,-88,20 -24,-40,24 -22,-16,26", end: true), shade: 4)
            .Lock(Curve.Round("22,-88,20 24,-40,24 22,-16,26", end: true), shade: 4).Draw(s, 4.6);
        foreach (var x in (int[])[-27, -18, 18, 27])
            s.Fill(Curve.Strand($"{x},-12,0 {x},-6,2 {x},-1,0"), fur.Line);
    }

    /// <summary>A round bird with folded wings.</summary>
    static void Bird(Sketch s, Ramp feathers, Ramp chest, Ramp feet)
    {
        s.Both(() => new Pieces(feet).Lock("20,-12,8 18,2,9 6,8,0", shade: 1).Lock("20,-12,8 24,4,9 26,12,0", shade: 1)
            .Lock("20,-12,8 30,0,9 42,6,0", shade: 1).Draw(s));
        new Pieces(feathers).Shape("0,-150 52,-128 74,-78 62,-28 30,-8 0,-4 -30,-8 -62,-28 -74,-78 -52,-128", 7).Draw(s);
        new Pieces(chest).Shape("0,-128 32,-112 42,-70 28,-26 0,-14 -28,-26 -42,-70 -32,-112", 4)
            .Folds("-20,-86,0 -12,-80,2 -4,-86,0", "4,-86,0 12,-80,2 20,-86,0", "-12,-64,0 -4,-58,2 4,-64,0",
            "-24,-46,0 -16,-40,2 -8,-46,0", "8,-46,0 16,-40,2 24,-46,0").Draw(s, 0);
        s.Both(() => new Pieces(feathers).Shape("50,-124! 82,-100 90,-58 70,-18! 60,-30 52,-40! 50,-70", 4)
            .Folds("84,-60,0 72,-58,2 60,-64,0", "78,-38,0 68,-40,2 58,-48,0").Draw(s));
    }

    static void Head(Sketch s, Ramp fur, string half) => new Pieces(fur).Even(half, 7).Draw(s);

    static void Paws(Sketch s, Ramp fur, double x, double y) =>
        s.Both(() => new Pieces(fur).Lock(Curve.Round($"{N(x + 10)},{N(y - 28)},20 {N(x + 2)},{N(y - 2)},25 " +
            $"{N(x - 12)},{N(y + 6)},20", end: true), shade: 3).Draw(s));

    static void Beak(Sketch s, double y, double size, Ramp ramp) => s.At(0, y, size, () => new Pieces(ramp)
        .Shape("-12,4! 0,16 12,4! 6,20 0,24 -6,20", 2).Shape("-18,0! -10,-12 0,-16 10,-12 18,0! 6,6 0,14! -6,6", 3).Draw(s));

    static void Nose(Sketch s, double y, double r, string colour) => s
        .Fill(Curve.Closed($"{N(-r)},{N(y - r * 0.4)} 0,{N(y - r * 0.7)} {N(r)},{N(y - r * 0.4)} 0,{N(y + r * 0.8)}"), colour)
        .Oval(-r * 0.3, y - r * 0.25, r * 0.26, r * 0.18, "#ffffff", 0.85);

    static void Smile(Sketch s, double y, double r, string colour = Ink) =>
        s.Fill(Curve.Strand($"{N(-r * 1.3)},{N(y - 2)},0 {N(-r * 0.7)},{N(y + 4)},2.4 0,{N(y - 1)},2.4 " +
            $"{N(r * 0.7)},{N(y + 4)},2.4 {N(r * 1.3)},{N(y - 2)},0"), colour);

    static void Blush(Sketch s, double x, double y)
    {
        foreach (var side in (int[])[-1, 1])
            s.Oval(side * x, y, 15, 9, s.Glow(side * x, y, 15, "0 #ff7f93 0.7", "0.5 #ff7f93 0.4", "1 #ff7f93 0"));
    }

    static void Whiskers(Sketch s, double x, double y) => s.Both(() =>
    {
        foreach (var d in (int[])[-6, 0, 6])
            s.Line($"M{N(x)} {N(y + d * 0.6)}L{N(x + 34)} {N(y + d * 1.8 - 3)}", "#ffffff", 1.6, 0.8);
    });

    static void Scarf(Sketch s, Ramp ramp) => new Pieces(ramp).Lock("24,-116,18 40,-86,24 34,-54,20", shade: 4)
        .Shape("-52,-140! 0,-118 52,-140! 60,-122 30,-102 0,-98 -30,-102 -60,-122", 4).Folds("-44,-124,0 0,-108,2.2 44,-124,0")
        .Draw(s);

    static void Glasses(Sketch s, double x, double y, double r)
    {
        foreach (var side in (int[])[-1, 1])
        {
            var lens = $"M{N(side * x - r)} {N(y)}a{N(r)} {N(r)} 0 1 1 {N(2 * r)} 0a{N(r)} {N(r)} 0 1 1 {N(-2 * r)} 0Z";
            s.Line(lens, Ink, 6);
            s.Line(lens, Gold.Ground, 2.8);
        }
        s.Line($"M{N(-x + r)} {N(y - 3)}q{N(x - r)} -6 {N(2 * (x - r))} 0", Ink, 5);
    }

    static void Pen(Sketch s, double x, double y, double turn) => s.At(x, y, 1, turn, () =>
    {
        new Pieces(Gold).Shape("-5,-46! 5,-46! 5,16! -5,16!", 2).Draw(s, 4.6);
        new Pieces(Steel).Shape("-5,16! 5,16! 0,32!", 1).Draw(s, 4.6);
    });

    static void Snowflake(Sketch s, double x, double y, double r)
    {
        for (var i = 0; i < 6; i++)
            s.At(x, y, 1, i * 60, () =>
                s.Line($"M0 0L0 {N(-r)}M{N(-r * 0.3)} {N(-r * 0.9)}L0 {N(-r * 0.55)}L{N(r * 0.3)} {N(-r * 0.9)}", "#6fa9ee", 3));
    }

    static void Stars(Sketch s, params Spot[] places)
    {
        s.Line("M" + string.Join("L", places.Select(p => $"{N(p)}")), "#a8b8ff", 1.2, 0.7);
        foreach (var (x, y) in places)
            Spark(s, x, y, 6);
    }

    static void Dust(Sketch s)
    {
        foreach (var (x, y, r) in ((int, int, int)[])[(108, -200, 12), (132, -166, 7), (84, -166, 8), (70, -190, 4),
            (86, -58, 9), (102, -36, 4), (60, -84, 4), (136, -212, 5)])
            Spark(s, x, y, r);
    }

    static void Spark(Sketch s, double x, double y, double r) => s.Spark(x, y, r, "#fff6cf");
}
