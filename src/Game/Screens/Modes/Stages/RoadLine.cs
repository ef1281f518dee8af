namespace Nivra.Game;

/// <summary>The line that joins the stages: bright as far as the player has come, broken where he still has to go.</summary>
sealed class RoadLine : Component
{
    /// <summary>Pieces between two stages, and half the width at the front.</summary>
    const int Pieces = 14;
    const float Width = 9;

    /// <summary>The road lies on the ground: seen from the side it is narrower.</summary>
    const float Flat = .62f;

    readonly Mesh ground = new(), light = new() { Glow = true };

    public RoadLine() => Node.Add(ground.At(Place.Fill()), light.At(Place.Fill()));

    /// <param name="walked">Stages that are joined by light.</param>
    public void Show(IReadOnlyList<Vector2> stages, int walked, Color color)
    {
        ground.Corners.Clear();
        light.Corners.Clear();
        for (var stage = 0; stage + 1 < stages.Count; stage++)
            for (var piece = 0; piece < Pieces; piece++)
            {
                var (from, to) = (stage + piece / (float)Pieces, stage + (piece + 1f) / Pieces);
                Strip(ground, stages, from, to, Width + 6, Style.Shade.Fade(.4f), Style.Shade.Fade(0));
                if (stage < walked)
                {
                    Strip(light, stages, from, to, Width * 2.4f, color.Fade(.22f), color.Fade(0));
                    Strip(ground, stages, from, to, Width, Color.Lerp(color, Color.White, .55f), color);
                }
                else if (piece % 2 == 1) Strip(ground, stages, from, to, Width * .7f, Color.White.Fade(.6f), Color.White.Fade(.4f));
            }
    }

    static void Strip(Mesh mesh, IReadOnlyList<Vector2> stages, float from, float to, float width, Color middle, Color edge)
    {
        var (a, b) = (At(stages, from), At(stages, to));
        var (left, right) = (Side(stages, from, width), Side(stages, to, width));
        Quad(a, b, a + left, b + right);
        Quad(a, b, a - left, b - right);

        void Quad(Vector2 near, Vector2 far, Vector2 nearEdge, Vector2 farEdge) => mesh.Corners.AddRange([
            new(near, default, middle), new(far, default, middle), new(nearEdge, default, edge),
            new(nearEdge, default, edge), new(far, default, middle), new(farEdge, default, edge)]);
    }

    static Vector2 Side(IReadOnlyList<Vector2> stages, float at, float width)
    {
        var way = At(stages, at + .01f) - At(stages, at - .01f);
        var side = Vector2.Normalize(new(-way.Y, way.X)) * width * Road.Depth(At(stages, at).Y);
        return side with { Y = side.Y * Flat };
    }

    /// <summary>A point on the smooth curve through all stages.</summary>
    static Vector2 At(IReadOnlyList<Vector2> stages, float at)
    {
        var stage = Math.Clamp((int)MathF.Floor(at), 0, stages.Count - 2);
        var t = at - stage;
        Vector2 p0 = stages[Math.Max(stage - 1, 0)], p1 = stages[stage], p2 = stages[stage + 1], p3 = stages[Math.Min(stage + 2, stages.Count - 1)];
        return .5f * (2 * p1 + (p2 - p0) * t + (2 * p0 - 5 * p1 + 4 * p2 - p3) * t * t + (3 * p1 - p0 - 3 * p2 + p3) * t * t * t);
    }
}
