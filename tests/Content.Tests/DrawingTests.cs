using System.Text.RegularExpressions;

namespace Nivra.Content.Tests;

public sealed class DrawingTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("nivra").FullName;

    public void Dispose() => Directory.Delete(folder, true);

    /// <summary>The renderer leaves out what it can't read, without a word.</summary>
    [Theory]
    [InlineData(" d=\"[^Mm\"]")] // the points of a curve where its path should be
    [InlineData("NaN|Infinity")]
    [InlineData("(fill|stroke|stop-color)=\"\"")]
    public void NoDrawingHolds(string fault)
    {
        var files = Directory.GetFiles(Path.Combine(CastTests.Content, "art"), "*.svg", SearchOption.AllDirectories);
        Assert.DoesNotContain(files, file => Regex.IsMatch(File.ReadAllText(file), fault));
    }

    /// <summary>What somebody has changed by hand, the next one to draw would undo without knowing it.</summary>
    [Fact]
    public void DrawingAnewChangesNothing()
    {
        var (here, anew) = (Files(CastTests.Content), Path.Combine(folder, "content"));
        foreach (var (name, text) in here)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(anew, name))!);
            File.WriteAllText(Path.Combine(anew, name), text);
        }
        Drawings.Write(folder);
        var drawn = Files(anew);
        var others = here.Except(drawn).Concat(drawn.Except(here)).Select(file => file.Key).Distinct().Order().ToArray();
        Assert.True(others.Length == 0,
            $"`dotnet run --project src/Content draw` would change {others.Length}: {string.Join(", ", others.Take(20))}");

        static Dictionary<string, string> Files(string folder) => Directory.GetFiles(folder, "*", SearchOption.AllDirectories)
            .ToDictionary(file => Path.GetRelativePath(folder, file), File.ReadAllText);
    }
}
