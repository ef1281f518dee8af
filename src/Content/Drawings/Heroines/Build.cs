namespace Nivra.Content;

/// <summary>
/// What makes other bodies of the one that is drawn. Faces stay where cards cut them out and feet on the ground, so how tall
/// somebody is shows in how large her head is beside the rest.
/// </summary>
sealed record Build(float Head, float Shoulders, float Waist, float Hips, float Legs)
{
    public static readonly Dictionary<string, Build> All = new()
    {
        ["slender"] = new(1, 1, 1, 1, 1),
        ["short"] = new(1.13f, 1, 1.12f, 1.04f, 1.08f),
        ["tall"] = new(0.9f, 1.06f, 1.06f, 0.98f, 1),
        ["sturdy"] = new(0.98f, 1.13f, 1.22f, 1.12f, 1.16f),
    };

    /// <summary>The lines of a pose for this body.</summary>
    public Dictionary<string, Joint[]> Shape(Dictionary<string, Joint[]> lines)
    {
        if (this == All["slender"]) return lines;
        var (brow, chin) = (lines["head"][1], lines["head"][2]);
        var (x, y) = (brow.X + (chin.X - brow.X) * 0.38f, brow.Y + (chin.Y - brow.Y) * 0.38f); // between the eyes
        Joint Sized(Joint joint) => joint with { X = x + (joint.X - x) * Head, Y = y + (joint.Y - y) * Head, Wide = Head };
        float[] wide = [Shoulders, Shoulders, Waist, Hips, Hips, Hips];
        Joint[] Wider(Joint[] line) => [.. line.Zip(wide, (joint, by) => joint with { Wide = joint.Wide * by })];
        return new()
        {
            ["head"] = [.. lines["head"][..3].Select(Sized), .. lines["head"][3..]],
            ["body"] = Wider(lines["body"]),
            ["cloth"] = Wider(lines["cloth"]),
            ["legs"] = [new(0, Kit.OnCanvas(0, 0).X, 0, 0, Legs)],
        };
    }
}
