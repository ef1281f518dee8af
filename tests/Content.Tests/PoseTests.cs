/*
 * Measures on the canvas whether bent figures hold together: every pose with every build, and the
 * arm of every action with its mirror image. The limits are distances in canvas units.
 */
using System.Numerics;

namespace Nivra.Content.Tests;

public sealed class PoseTests
{
    /// <summary>
    /// Crosses the two tables, so 3 poses and 2 builds would give 6 cases, and a new entry is
    /// tested without a change here.
    /// </summary>
    public static TheoryData<string, string> Stances =>
        [.. from pose in Poses.All.Keys from build in Build.All.Keys select (pose, build)];

    [Theory]
    [MemberData(nameof(Stances))]
    public void TheFaceStaysInItsCutAndTheJointsHold(string name, string build)
    {
        var pose = Poses.All[name];
        var lines = Build.All[build].Shape(pose.Lines);
        var (head, body, cloth) = (new Bend(lines["head"]), new Bend(lines["body"]), new Bend(lines["cloth"]));
        var (eyes, neck, shoulder) = (Kit.OnCanvas(0, 185), Kit.OnCanvas(0, 250), Kit.OnCanvas(70, 320));
        var hips = Kit.OnCanvas(pose.Legs.Average(leg => leg.Root.X), pose.Legs.Average(leg => leg.Root.Y));

        Assert.InRange(Vector2.Distance(head.Move(eyes), eyes), 0, 20);
        // Two layers bend the same point by their own lines; how far the results lie apart is the
        // gap at the joint. The cloth may leave the shoulder by 2 at most.
        Assert.InRange(Vector2.Distance(head.Move(neck), body.Move(neck)), 0, 14);
        Assert.InRange(Vector2.Distance(cloth.Move(shoulder), body.Move(shoulder)), 0, 2);
        Assert.InRange(Vector2.Distance(cloth.Move(Kit.OnCanvas(0, 590)), hips), 0, 12);
    }

    public static TheoryData<string> Actions => [.. Arms.Actions.Keys];

    [Theory]
    [MemberData(nameof(Actions))]
    public void ArmletAndBraceletSitOnTheMiddleOfTheArm(string action)
    {
        foreach (var arm in (Limb[])[Arms.Actions[action], Arms.Actions[action].Mirrored])
            foreach (var (place, width) in ((double, double)[])[(1, 32), (3.65, 22)])
            {
                // The two ends of the band across the arm: at place 1 they must lie 26 to 38
                // apart, with their middle within 4 of the arm's line.
                var ends = Curve.Spread(Arms.Bare(new Sketch(), arm).Around(place), 2);

                Assert.InRange(Shapes.Distance(ends[0], ends[1]), width - 6, width + 6);
                Assert.InRange(Shapes.Distance(Shapes.Lerp(ends[0], ends[1], 0.5), arm.At(place)), 0, 4);
            }
    }
}
