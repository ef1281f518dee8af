/*
 * Draws what hangs behind the body, one action for each name. Two of the cloaks differ only in
 * their ramps and share Lined, while the others have outlines of their own. Each collects its
 * shapes, folds and borders in Pieces, which Draw then puts on the sketch.
 */
namespace Nivra.Content;

/// <summary>Long cloaks that hang behind the body.</summary>
static class Cloaks
{
    public static readonly Dictionary<string, Action<Sketch>> Parts = new()
    {
        // The back of the courier's coat: it is lined with the sky at dawn.
        ["lining"] = s => new Pieces(new Material(Palette.Second, Palette.Accent, 620, 880))
            .Shape("-36,480! -84,640 -140,790! -100,814 -50,806! 10,824 66,804! 120,800 168,770! 102,630 40,470!", 0)
            .Within((k, _) =>
            {
                // Sixteen sparks from left to right, 15 apart; remainders scatter their heights
                // from 720 to 799 and their sizes over 3, 5 and 7.
                for (var i = 0; i < 16; i++)
                    k.Spark(-110 + i * 15, 720 + i * 47 % 80, 3 + i % 3 * 2, "#fff6cf");
            }).Draw(s),
        ["travel"] = s => Lined(s, Palette.Main, Palette.Accent),
        ["duel"] = s => Lined(s, Palette.Accent, Palette.Metal),
        ["kite"] = s =>
        {
            // The borders run like struts from the neck to the points of the hem and end 8 to 10
            // beyond them, so they have to move along with these.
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
        // Outline and trim share this hem, so they can't come apart. The folds begin at its inner
        // points, such as -96,734, and need changing with it.
        const string Hem = "-172,716! -134,744 -96,734! -50,760 0,748! 52,762 98,736! 142,742 184,704!";
        new Pieces(cloth).Shape($"-50,290! -88,340 -116,480 -136,610 {Hem} 140,600 116,480 88,340 50,290!", 10)
            .Shadow("-70,330! -100,540 -124,780! 128,780! 102,540 70,330!")
            .Folds("-96,734,0 -92,600,2.6 -70,440,0", "0,748,0 -2,680,2.6 0,600,0", "98,736,0 94,600,2.6 70,440,0")
            .Border(Hem, 14, trim).Draw(s);
    }
}
