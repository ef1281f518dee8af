namespace Nivra.Content;

/// <summary>Long cloaks that hang behind the body.</summary>
static class Cloaks
{
    public static readonly Dictionary<string, Action<Sketch>> Parts = new()
    {
        ["long"] = s => new Pieces(Palette.Accent)
            .Shape("-50,290! -96,340 -120,500 -150,760 -190,960 -210,1010! -150,1004 -112,980! -60,1006 0,990! 60,1010 " +
            "110,984! 160,1012 226,1000! 196,940 150,760 120,500 96,340 50,290!", 10)
            .Shadow("-60,320! -80,600 -100,980! 100,980! 80,600 60,320!")
            .Folds("-112,980,0 -110,760,3 -84,480,0", "0,990,0 -4,860,3 0,700,0", "110,984,0 112,760,3 84,480,0")
            .Border("-220,998 -150,992 -112,968 -60,994 0,978 60,998 110,972 160,1000 236,988", 8, Palette.Metal).Draw(s),
        // The back of the courier's coat: it is lined with the sky at dawn.
        ["lining"] = s => new Pieces(new Material(Palette.Second, Palette.Accent, 620, 880))
            .Shape("-36,480! -84,640 -140,790! -100,814 -50,806! 10,824 66,804! 120,800 168,770! 102,630 40,470!", 0)
            .Within((k, _) =>
            {
                for (var i = 0; i < 16; i++)
                    k.Spark(-110 + i * 15, 720 + i * 47 % 80, 3 + i % 3 * 2, "#fff6cf");
            }).Draw(s),
        ["travel"] = s => Lined(s, Palette.Main, Palette.Accent),
        ["duel"] = s => Lined(s, Palette.Accent, Palette.Metal),
        ["ragged"] = s => new Pieces(Palette.Accent)
            .Shape("-50,290! -98,350 -120,520 -150,760 -200,900! -160,880 -146,866! -150,920 -170,980! -110,930 -90,880! " +
            "-70,960 -40,1000! -26,940 -10,890! 20,950 60,990! 62,930 66,880! 100,930 150,966! 140,900 138,866! 170,890 " +
            "220,890! 160,760 120,520 98,350 50,290!", 10)
            .Shadow("-60,320! -80,600 -90,880! 80,880! 80,600 60,320!")
            .Folds("-146,866,0 -120,700,3 -96,480,0", "-90,880,0 -84,740,3 -70,560,0", "66,880,0 76,740,3 70,560,0",
            "138,866,0 120,700,3 96,480,0").Draw(s),
        ["kite"] = s =>
        {
            new Pieces(Palette.Accent)
                .Shape("-30,290! -120,320 -230,400 -290,520! -230,510 -200,540! -170,560 -150,620! -110,620 -84,680! -40,660 " +
                "0,700! 40,660 84,680! 110,620 150,620! 170,560 200,540! 230,510 290,500! 230,390 120,320 30,290!", 9)
                .Border("-20,300! -120,400 -200,548!", 4, Palette.Second).Border("20,300! 120,400 200,548!", 4, Palette.Second)
                .Border("-14,300! -60,480 -84,690!", 4, Palette.Second).Border("14,300! 60,480 84,690!", 4, Palette.Second)
                .Draw(s);
        },
    };

    /// <summary>To the knees; what shows between its turned edges is the shaded inside.</summary>
    static void Lined(Sketch s, Ramp cloth, Ramp trim)
    {
        const string Hem = "-172,716! -134,744 -96,734! -50,760 0,748! 52,762 98,736! 142,742 184,704!";
        new Pieces(cloth).Shape($"-50,290! -88,340 -116,480 -136,610 {Hem} 140,600 116,480 88,340 50,290!", 10)
            .Shadow("-70,330! -100,540 -124,780! 128,780! 102,540 70,330!")
            .Folds("-96,734,0 -92,600,2.6 -70,440,0", "0,748,0 -2,680,2.6 0,600,0", "98,736,0 94,600,2.6 70,440,0")
            .Border(Hem, 14, trim).Draw(s);
    }
}
