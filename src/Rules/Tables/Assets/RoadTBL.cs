using System.Numerics;

namespace Nivra.Rules;

/// <summary>The road over each map, by the number of its theme. The table is written together with the pictures.</summary>
public sealed class RoadTBL() : AbstactReferenceContainer<RoadTBL, Road>(row => new(row.Ints(1, 2 * (Road.Stages + 1))));

/// <summary>
/// A smooth way over a map: from below its edge through all stages. Pixels of the picture, from its upper left corner.
/// </summary>
/// <param name="places">x and y of where it comes from, then of each stage.</param>
public sealed class Road(params int[] places)
{
    public const int Stages = 10;

    /// <summary>The size of a map's picture.</summary>
    public const int Width = 752, Height = 1040;

    public IReadOnlyList<int> Places => places;

    /// <summary>The size of what stands so low in the picture: the road leads away from the eye.</summary>
    public static float Depth(double y) => (float)(.72 + .28 * y / 950);

    /// <param name="stage">1 is the first stage, 1.5 half the way to the second, 0 where the road comes from.</param>
    public Vector2 At(double stage)
    {
        var last = Math.Clamp((int)Math.Floor(stage), 0, Stages - 1);
        var t = (float)(stage - last);
        Vector2 a = Place(last - 1), b = Place(last), c = Place(last + 1), d = Place(last + 2);
        return .5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
    }

    Vector2 Place(int stage)
    {
        var at = 2 * Math.Clamp(stage, 0, Stages);
        return new(places[at], places[at + 1]);
    }
}
