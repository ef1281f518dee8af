/*
 * Paints a rocket, tilted in a frame of its own, and then the arm that holds it, so that the arm
 * lies in front.
 */
using static Nivra.Content.Land;

namespace Nivra.Content;

static class FestivalScenes
{
    static readonly Ramp
        Wood = new("#d8a89c", "#a47078", "#6c4868", "#3c2450"), Red = new("#ff8c8c", "#e0445c", "#a42c58", "#501840"),
        Orange = new("#ffd08c", "#f49848", "#c06044", "#5c2c40"), Fur = new("#a8dcb4", "#78bc94", "#4c8478", "#1c1c50");

    /// <summary>The smallest hare has taken it for a present, and keeps it in its arm.</summary>
    public static void Rocket(Sketch s)
    {
        s.At(450, 930, 1, -13, () =>
        {
            // Stick and fins go before the body, which covers their inner ends.
            s.Rod("M0 60V150", Wood, 8, 4);
            s.Cel("M-22 6-48 50-46 84-20 62Z", Orange, 5).Cel("M22 6 48 50 46 84 20 62Z", Orange, 5);
            s.Cel("M-27-78H27L28 66H-28Z", Red, 9, () => s.Line("M-40-30 40-54M-40 24 40 0", "#fff0f0", 18));
            s.Cel("M0-142Q24-112 40-74-1-62-40-74-24-112 0-142Z", Orange, 8);
            s.Fill(Star(0, -12, 17, 0, 5, 0.46), "#ffe08c");
        });
        // The arm is given in picture coordinates, not in those of the rocket. Whoever moves the
        // rocket has to move this path as well.
        s.Cel("M536 906Q558 926 548 948L536 946 530 960 518 953 508 964Q476 974 446 973 427 968 427 953 430 938 452 935 " +
            "490 930 508 912 520 900 536 906Z", Fur, 8,
            () => s.Line("M429 949h11M431 960h11", Fur.Line, 3));
    }
}
