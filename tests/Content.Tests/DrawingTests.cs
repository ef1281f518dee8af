using System.Text.RegularExpressions;

namespace Nivra.Content.Tests;

public sealed class DrawingTests
{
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
}
