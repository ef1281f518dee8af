using System.Drawing;

namespace Nivra.Rules.Tests;

public sealed class MapTests
{
    /// <summary>What the edges and the header leave of a map.</summary>
    static readonly RectangleF Free = RectangleF.FromLTRB(16, 120, Road.Width - 16, Road.Height - 16);

    [Fact]
    public void Every_theme_has_a_road_on_which_no_stage_hides_another()
    {
        GameData.Load();
        int[] themes = [.. ThemaTBL.All.Select(theme => theme.ThemaNo), .. EventStageThemeTBL.All.Select(theme => theme.ReferenceID)];
        Assert.All(themes, theme =>
        {
            var road = Assert.IsType<Road>(RoadTBL.GetData(theme));
            for (var next = 1; next <= Road.Stages; next++)
            {
                RectangleF[] marks = [.. Enumerable.Range(1, Road.Stages).Select(stage => Mark(road, stage, next))];
                Assert.All(marks, mark => Assert.True(Free.Contains(mark) && marks.Count(mark.IntersectsWith) == 1, $"{mark}"));
            }
        });
    }

    /// <summary>A stand with the boss, the player or a gift above it, and with its stars below once it is cleared.</summary>
    static RectangleF Mark(Road road, int stage, int next)
    {
        var (at, size) = (road.At(stage), Road.Depth(road.At(stage).Y));
        var (half, up) = stage == Road.Stages ? (110, 218) : stage == next ? (40, 128) : (48, 84);
        return RectangleF.FromLTRB(at.X - half * size, at.Y - up * size, at.X + half * size, at.Y + (stage < next ? 48 : 28) * size);
    }
}
