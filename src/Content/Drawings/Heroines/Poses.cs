using System.Numerics;

namespace Nivra.Content;

/// <summary>
/// How a heroine stands. Her legs are drawn for it; all else is bent by the baker along three lines of action.
/// </summary>
/// <param name="Head">Face and all that is worn on it, then the hair as it hangs.</param>
/// <param name="Body">Shoulders, waist and hips: arms and collars follow these.</param>
/// <param name="Skirt">What hangs below the hips, at the knees and at the ground.</param>
/// <param name="Legs">The one behind comes first.</param>
sealed record Pose(Joint[] Head, Joint[] Body, Joint[] Skirt, Limb[] Legs)
{
    public Pose Mirrored => new(Mirror(Head), Mirror(Body), Mirror(Skirt), [.. Legs.Select(leg => leg.Mirrored)]);

    /// <summary>A head that turns to one side looks back at the player with its eyes.</summary>
    public string Glance => Head[1].Turn > 0 ? "left" : "right";

    /// <summary>With the head turned further, or to the other side: 30 are three quarters.</summary>
    public Pose Facing(float turn) =>
        this with { Head = [.. Head.Select(joint => joint with { Turn = joint.Turn / Head[1].Turn * turn })] };

    /// <summary>On the canvas, by the names that the layers of puppet.json use.</summary>
    public Dictionary<string, Joint[]> Lines => new()
    {
        ["head"] = OnCanvas(Head),
        ["body"] = OnCanvas(Body.Select(joint => joint with { Wide = Math.Min(1, joint.Wide) })),
        ["cloth"] = OnCanvas([.. Body, .. Skirt]),
    };

    static Joint[] Mirror(Joint[] line) =>
        [.. line.Select(joint => joint with { X = -joint.X, Tilt = -joint.Tilt, Turn = -joint.Turn })];

    static Joint[] OnCanvas(IEnumerable<Joint> line) => [.. line.Select(joint => Kit.OnCanvas(joint.X, joint.Y) is var at
        ? joint with { Height = Kit.OnCanvas(0, joint.Height).Y, X = at.X, Y = at.Y } : joint)];
}

/// <summary>
/// The poses, each also as NAME-mirrored. Whatever the body does, the face stays where cards and screens cut it out.
/// </summary>
static class Poses
{
    public static readonly Dictionary<string, Pose> All = new Dictionary<string, Pose>
    {
        // Upright, one foot drawn behind the other.
        ["poised"] = new(
            Head(neck: new(-2, 256), tilt: -4, turn: 7, wind: 14),
            Body(neck: new(-2, 256), shoulders: 3, waist: new(-7, 484, 0), hips: new(-2, 596, -4), turn: 8),
            Skirt(knees: new(6, 800, -3), ground: new(14, 1150, -1), flare: 1.06f),
            [Leg(-36, 622, -26, 884, 30, 1128, Legs.Pointed, -14), Leg(32, 616, 16, 880, -6, 1146, Legs.Flat, 0, -1)]),
        // All weight on one leg: that hip rises, the shoulder above it sinks, the head answers.
        ["easy"] = new(
            Head(neck: new(4, 256), tilt: -9, turn: -10, wind: -24),
            Body(neck: new(4, 256), shoulders: 9, waist: new(0, 482, -6), hips: new(32, 592, -13), turn: -10),
            Skirt(knees: new(34, 798, -7), ground: new(6, 1150, -1), flare: 1.1f),
            [Leg(2, 628, -26, 880, -96, 1126, Legs.Pointed, 20, -1), Leg(70, 610, 48, 878, 22, 1146, Legs.Flat, 0)]),
        // Feet apart, chest out, chin up.
        ["proud"] = new(
            Head(neck: new(-8, 254), tilt: 5, turn: 12, wind: -70),
            Body(neck: new(-8, 254), shoulders: -7, waist: new(14, 482, 2), hips: new(2, 594, 7), turn: 16),
            Skirt(knees: new(-10, 796, 6), ground: new(-24, 1146, 3), flare: 1.26f),
            [Leg(34, 622, 84, 878, 124, 1142, Legs.Flat, -4), Leg(-36, 614, -66, 878, -96, 1146, Legs.Flat, 2, -1)]),
        // Leaning into the fight over a bent knee.
        ["lunge"] = new(
            Head(neck: new(6, 262), tilt: -5, turn: -13, wind: 150),
            Body(neck: new(6, 262), shoulders: -16, waist: new(66, 478, -12), hips: new(80, 590, -2), turn: -20),
            Skirt(knees: new(56, 780, -2), ground: new(66, 1120, -3), flare: 1.46f),
            [Leg(108, 616, 168, 872, 250, 1126, Legs.Flat, -12), Leg(50, 618, -84, 846, -72, 1144, Legs.Flat, 0, -1)]),
        // Off the ground; hem, hair and toes trail behind.
        ["afloat"] = new(
            Head(neck: new(-12, 256), tilt: 9, turn: 9, wind: -130),
            Body(neck: new(-12, 256), shoulders: -10, waist: new(26, 480, -3), hips: new(24, 590, 9), turn: 12),
            Skirt(knees: new(-20, 780, 14), ground: new(-96, 1070, 15), flare: 1.16f),
            [Leg(-10, 612, 14, 856, -132, 1030, Legs.Pointed, 48, -1), Leg(52, 622, 16, 872, -52, 1116, Legs.Pointed, 16)]),
        // In the middle of a skipping step, the wind from the front.
        ["step"] = new(
            Head(neck: new(10, 256), tilt: -8, turn: -9, wind: 96),
            Body(neck: new(10, 256), shoulders: 7, waist: new(-14, 483, 2), hips: new(-8, 594, -8), turn: -13),
            Skirt(knees: new(28, 786, -12), ground: new(70, 1116, -9), flare: 1.2f),
            [Leg(28, 614, 22, 868, 150, 1050, Legs.Pointed, -44), Leg(-38, 622, -32, 884, -12, 1146, Legs.Flat, -4, -1)]),
        // Leaning in sideways with the knees together: curious, or shy.
        ["peek"] = new(
            Head(neck: new(-16, 260), tilt: 13, turn: 6, wind: 10),
            Body(neck: new(-16, 260), shoulders: 11, waist: new(-56, 482, 6), hips: new(-58, 594, -5), turn: 8),
            Skirt(knees: new(-38, 798, -6), ground: new(-18, 1150, -2), flare: 1.08f),
            [Leg(-22, 616, -16, 880, 58, 1130, Legs.Pointed, -4, -1), Leg(-92, 622, -54, 884, -52, 1146, Legs.Flat, 0)]),
        // Leaning back against a weight, the heels to the ground.
        ["haul"] = new(
            Head(neck: new(4, 262), tilt: 5, turn: 6, wind: -40),
            Body(neck: new(4, 262), shoulders: -12, waist: new(60, 476, -15), hips: new(98, 584, -13), turn: 16),
            Skirt(knees: new(142, 774, -12), ground: new(212, 1110, -8), flare: 1.2f),
            [Leg(74, 610, 104, 872, 150, 1144, Legs.Flat, 2), Leg(136, 598, 212, 846, 306, 1096, Legs.Flat, -16)]),
        // On a rail, the feet in the air.
        ["sit"] = new(
            Head(neck: new(-6, 256), tilt: 6, turn: 11, wind: -90),
            Body(neck: new(-6, 256), shoulders: -9, waist: new(2, 480, 3), hips: new(-8, 592, 9), turn: 14),
            Skirt(knees: new(-84, 672, 24), ground: new(-130, 850, 12), flare: 1.3f),
            [Leg(14, 618, -58, 706, -44, 946, Legs.Pointed, -8, -1), Leg(-34, 612, -142, 690, -166, 930, Legs.Pointed, 10, -1)]),
    }.SelectMany(pose => new[] { pose, KeyValuePair.Create(pose.Key + "-mirrored", pose.Value.Mirrored) }).ToDictionary();

    readonly record struct Place(float X, float Y, float Tilt);

    // Heights on the upright figure.
    const float Crown = 50, Brow = 150, Chin = 240, Neck = 256, Shoulders = 330,
        Waist = 468, Hips = 570, Knees = 760, Ground = 1150;

    /// <param name="wind">How far aside the ends of long hair are blown.</param>
    static Joint[] Head(Vector2 neck, float tilt, float turn, float wind) =>
    [
        Stiff(Crown, neck, tilt, turn * 0.3f), Stiff(Brow, neck, tilt, turn), Stiff(Chin, neck, tilt, turn * 0.9f),
        new(400, neck.X - tilt * 1.4f + wind * 0.22f, neck.Y + 142, tilt * 0.3f - wind * 0.07f),
        new(660, neck.X - tilt * 1.4f + wind * 0.7f, neck.Y + 400 - Math.Abs(wind) * 0.2f, -wind * 0.11f),
        new(Ground, neck.X + wind, 1140 - Math.Abs(wind) * 0.5f, -wind * 0.06f),
    ];

    static Joint[] Body(Vector2 neck, float shoulders, Place waist, Place hips, float turn) =>
    [
        Stiff(Neck, neck, shoulders, 0), Stiff(Shoulders, neck, shoulders, turn * 0.8f),
        new(Waist, waist.X, waist.Y, waist.Tilt, 0.91f, turn * 0.7f), new(Hips, hips.X, hips.Y, hips.Tilt, 1.18f, turn * 0.5f),
    ];

    static Joint[] Skirt(Place knees, Place ground, float flare) =>
        [new(Knees, knees.X, knees.Y, knees.Tilt, flare + 0.08f), new(Ground, ground.X, ground.Y, ground.Tilt, flare)];

    /// <summary>A joint of something that turns around the neck as a whole.</summary>
    static Joint Stiff(float height, Vector2 neck, float tilt, float turn)
    {
        var (sin, cos) = float.SinCos(float.DegreesToRadians(tilt));
        return new(height, neck.X - (height - Neck) * sin, neck.Y + (height - Neck) * cos, tilt, 1, turn);
    }

    /// <param name="toes">1 to the right, -1 to the left.</param>
    static Limb Leg(double hipX, double hipY, double kneeX, double kneeY, double ankleX, double ankleY, Action<Sketch, Ramp> foot,
        double turn, int toes = 1) =>
        new((hipX, hipY), (kneeX, kneeY), (ankleX, ankleY), new(ankleX, ankleY, turn, toes), foot);
}
