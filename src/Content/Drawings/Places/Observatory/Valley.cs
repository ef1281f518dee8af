/*
 * Paints a lake valley under a day or night sky onto a Sketch, for scenes that look out on it.
 * Draw paints the sky in the sketch's own coordinates, then moves the origin down to the horizon,
 * so Mountains and Lake count their heights from there. Glimpse is a shorter view that adds the
 * horizon itself. Village isn't part of Draw: a caller that wants houses calls it afterwards with
 * the same horizon, or the lake's ground covers them.
 */
using static Nivra.Content.Land;

namespace Nivra.Content;

/// <summary>Orielle as it is seen from the Observatory: mountains, Lantern Lake, and the village on its shore.</summary>
static class Valley
{
    static readonly string[] Dusk = ["0 #141a58", "0.45 #2c3a9c", "0.78 #6a62c8", "1 #e0a0cc"],
        Blue = ["0 #3b86e6", "0.55 #86c6fa", "0.85 #d2ecfc", "1 #fff4dc"];

    /// <param name="light">Where the moon or the sun stands.</param>
    public static void Draw(Sketch s, bool day, double horizon, Spot light, double moon = 30)
    {
        if (day) DaySky(s, horizon, light);
        else NightSky(s, horizon, light, moon);
        s.At(0, horizon, () =>
        {
            Mountains(s, day);
            // Only X is handed on: the origin has moved straight down, so X still means the same
            // column, while Y would no longer match.
            Lake(s, day, light.X);
        });
    }

    /// <summary>As much of it as a small window shows, with the moon or a cloud at a spot.</summary>
    public static void Glimpse(Sketch s, bool day, double horizon, Spot at, double size = 22)
    {
        Sky(s, horizon, day ? Blue : Dusk);
        if (day) Cloud(s, at.X, at.Y + size * 2, size * 8, "#ffffff", "#c8e0fa", 1, 2);
        else
        {
            Stars(s, 17, 100, horizon - 30);
            Moon(s, at.X, at.Y, size);
        }
        Ridge(s, 8, horizon + 20, 70, day ? "#8fb0e4" : "#5f5ab8", day ? "#dcecf0" : "#b08ccc", 0.7, 6);
        Ridge(s, 19, horizon + 44, 44, day ? "#7fbc98" : "#3c3f94", day ? "#b4dca8" : "#5c54ac", 0, 4);
        // Takes the last ridge's second colour, so that ridge runs into the ground without a seam.
        s.Fill($"M0 {N(horizon + 90)}H720V1280H0Z", day ? "#b4dca8" : "#5c54ac");
    }

    static void NightSky(Sketch s, double horizon, Spot light, double moon)
    {
        Sky(s, horizon, Dusk);
        StarRiver(s, (60, horizon - 90), (640, -20), 80, "#7f8cf0", "#f0c8f4", 3);
        Stars(s, 17, 110, horizon - 60);
        Moon(s, light.X, light.Y, moon);
        // This wisp follows the moon's size: at the default 30 it lies 39 lower than the moon's
        // own spot.
        Wisp(s, light.X + 30, light.Y + moon * 1.3, moon * 7, "#a9a4ec", 0.5, 2);
        Wisp(s, 180, horizon - 150, 330, "#b79ae0", 0.5, 4);
        Wisp(s, 590, horizon - 110, 300, "#e0aedc", 0.5, 7);
    }

    static void DaySky(Sketch s, double horizon, Spot light)
    {
        Sky(s, horizon, Blue);
        s.Light(light.X, light.Y, 260, "#fffbe4", 0.8);
        Cloud(s, 570, horizon - 120, 420, "#ffffff", "#bcd8f8", 1, 5);
        Cloud(s, 170, horizon - 70, 340, "#ffffff", "#c8e0fa", 0.95, 2);
        Wisp(s, 420, horizon - 400, 260, "#ffffff", 0.5, 8);
        Birds(s, "#ffffff", (520, horizon - 330, 10), (548, horizon - 346, 8), (566, horizon - 320, 6));
    }

    static void Mountains(Sketch s, bool day)
    {
        var (lit, shade, foot, snow) = day ? ("#a4c2ea", "#7f9fdc", "#dcecf0", "#ffffff")
            : ("#7a74cc", "#5652ac", "#b08ccc", "#d8d0fa");
        Mountain(s, 130, 20, 230, 150, lit, shade, foot, 4, snow);
        Mountain(s, 600, 20, 260, 120, lit, shade, foot, 9, snow);
        Mountain(s, 380, 20, 170, 76, lit, shade, foot, 2);
        Ridge(s, 19, 36, 50, day ? "#86bcb0" : "#4c4ca4", day ? "#c4e2c8" : "#7c6cbc", 0, 4);
    }

    static void Lake(Sketch s, bool day, double light)
    {
        var (far, near) = day ? ("#a6d49a", "#5fa880") : ("#4a4a9e", "#262a70");
        var water = Curve.Closed("250,44 420,38 620,44 760,52! 760,120! 600,132 470,112 330,104 390,78 270,64");
        s.Fill("M-20 36H740V900H-20Z", s.Down(36, 240, far, near));
        s.Fill(water, s.Down(38, 130, day ? "0 #e4f6fc" : "0 #c89ad8", day ? "1 #6fb8ee" : "1 #4f62c0"));
        s.Within(water, () => Glitter(s, light, 42, 44, 90, "#fff6dc"));
        if (!day) s.Glimmer(4, 16, 540, 84, 170, 28, "#ffc46a", 1.4);
    }

    public static void Village(Sketch s, bool day, double horizon)
    {
        // The fixed seed gives the same village on each run. House draws from this generator too,
        // so one draw more or less changes the houses that follow.
        var random = new Random(12);
        for (var row = 0; row < 4; row++)
        {
            // Rows go from far to near, so nearer ones cover those behind: y grows from 104 to 170
            // below the horizon, size from 0.7 to 1.3.
            var (y, size) = (horizon + 104 + row * 22, 0.7 + row * 0.2);
            for (var x = random.Between(80, 120); x < 290 + row * 90; x += random.Between(22, 58) * size)
                House(s, x, y + random.Between(-6, 6), size, day, random);
            // The trees come after their row and hide the houses' feet. Dividing by 3.0 keeps the
            // fraction: the colour share runs 0, 0.33, 0.67, 1.
            Treeline(s, row, 70, row < 2 ? 330 : 740, y + 14, 16 + row * 4,
                Mix(day ? "#84c08a" : "#383c8c", day ? "#4a9478" : "#20245e", row / 3.0));
        }
    }

    static void House(Sketch s, double x, double y, double size, bool day, Random random) => s.At(x, y, size, () =>
    {
        // Next leaves out its upper bound, so high is 9 to 15. Eaves, roof and windows hang from
        // it, while the foot stays at 8.
        var high = random.Next(9, 16);
        s.Fill($"M-9 8V{-high}L-3 {-high - 7}L3 {-high}H13V8Z", day ? "#fff0dc" : "#6a66b4");
        s.Fill($"M-3 {-high - 8}H9L15 {1 - high}H3Z", day ? random.Next(2) == 0 ? "#e08a76" : "#7f8fd0" : "#34347e");
        if (!day) s.Light(-2, 4 - high, 16, "#ffbe62", 0.6);
        s.Fill($"M-5 {2 - high}h3v5h-3ZM6 {4 - high}h3v4h-3Z", day ? "#8a8cc0" : "#ffe6a0");
    });
}
