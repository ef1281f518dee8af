/*
 * Checks how labels break, measure and fit their text. The helper makes a label just wide enough
 * for a sample text, so a case says what fits on a line in words instead of units. The tests then
 * compare LineStarts, Length and the preferred sizes, either with fixed positions in the text or
 * with those of another label.
 */
namespace Nivra.Engine.Tests;

/// <summary>Which font is installed doesn't matter: widths are compared with each other, never with numbers.</summary>
[Collection("stage")]
public sealed class TextTests
{
    /// <summary>
    /// One unit is added to the sample's width so that rounding can't push its last letter out.
    /// Without a sample the label doesn't wrap, and its width of 0 plays no part in what is
    /// measured.
    /// </summary>
    static Label Label(string text, string? asWideAs = null, bool plain = false)
    {
        var width = asWideAs is null ? 0 : new Label(asWideAs, 20).PreferredWidth + 1;
        return new Label(text, 20)
        {
            Plain = plain, Wrap = asWideAs != null, Align = Align.Left, Node = { Place = Place.At(0, 0, width, 100) },
        };
    }

    [Theory]
    [InlineData("one two three", "one two", new[] { 0, 8 })]
    [InlineData("one\ntwo\n", "one two", new[] { 0, 4, 8 })]
    [InlineData("바람의 편지를 읽었어요", "바람의 편지를", new[] { 0, 8 })]
    [InlineData("<color=#ff0000>one</color> two <size=20>three</size>", "one two", new[] { 0, 31 })]
    [InlineData("oneword", "onew", new[] { 0, 4 })] // a word too long for a line is cut
    [InlineData("one,two,three", "one,two,th", new[] { 0, 8 })]
    [InlineData("one 1,000", "one 1,0", new[] { 0, 4 })]
    [InlineData("노래가 안 들리시면", "노래가 안 들", new[] { 0, 4 })] // a single syllable stays with its word
    [InlineData("그래도 걸을 수 있어요", "그래도 걸을 수", new[] { 0, 4 })]
    [InlineData("걸을 수 있어요", "걸을 수 있", new[] { 0, 5 })] // unless both are too long for a line
    [InlineData("그래요 네, 알겠어요", "그래요 네, 알", new[] { 0, 7 })]
    [InlineData("", "one", new[] { 0 })]
    public void LinesBreakBetweenWords(string text, string room, int[] starts)
    {
        var label = Label(text, room);
        // Starts are positions in the raw text, tags included: the tagged case goes on at 31,
        // where the size tag begins. A line break at the very end opens one more, empty line, and
        // an empty text has one line at 0.
        Assert.Equal(starts, label.LineStarts);
        // Left aligned lines all begin at the edge, so the space at which a line was broken must
        // not move the next one in.
        Assert.All(label.Indents, indent => Assert.Equal(0, indent, .01f));
    }

    /// <summary>
    /// Filling each line in turn would put three words on the first line and leave one for the
    /// second, which would start at 12. The expected 8 moves a word down, so each has two. A line
    /// break in the text itself is kept, even if one word follows it.
    /// </summary>
    [Theory]
    [InlineData("one one one one", "one one one", new[] { 0, 8 })]
    [InlineData("one one one\none", "one one one", new[] { 0, 12 })]
    [InlineData("one one one one a", "one one", new[] { 0, 8, 12 })] // even where no narrower text has as few lines
    [InlineData("wonderful a", "wonderful", new[] { 0, 10 })] // no word is cut for it
    [InlineData("one one, one one one", "one one, one one", new[] { 0, 9 })] // a pause ends a line best
    [InlineData("one one. A one one o", "one one. A one", new[] { 0, 9 })] // even if the next becomes the longer one
    public void NoLastWordHangsAlone(string text, string room, int[] starts) =>
        Assert.Equal(starts, Label(text, room).LineStarts);

    [Fact]
    public void ARimMakesLettersHeavyWithoutBloatingThem()
    {
        Label usual = new("Claim 받기", 40), heavy = new("Claim 받기", 40) { Heavy = true };
        // Measured before the outline is set, because the same label is changed on the next line.
        var before = usual.PreferredWidth;
        usual.OutlineWidth = 3;
        Assert.Equal(heavy.PreferredWidth, usual.PreferredWidth);
        Assert.InRange(heavy.PreferredWidth, before, before * 1.08f);
    }

    [Theory]
    [InlineData("a<color=#ff0000>b</color>c", "abc")]
    [InlineData("a<color=ff0000>b", "ab")]
    [InlineData("a<size=20>b</size></size>", "ab")]
    [InlineData("a < b > c", "a < b > c")]
    [InlineData("<color=red>", "<color=red>")]
    [InlineData("<size=", "<size=")]
    public void TagsAreNotSeen(string text, string seen)
    {
        // Length counts just the letters that are seen. A closing tag without an opening one
        // vanishes too, while one that can't be read, such as a colour by name, stays as text.
        Assert.Equal((seen.Length, Label(seen, plain: true).PreferredWidth), (Label(text).Length, Label(text).PreferredWidth));
        // Two ways to show tags as they are written: the Plain flag, or text that went through
        // Literal. Both must count and measure every character.
        foreach (var literal in (Label[])[Label(text, plain: true), Label(Engine.Label.Literal(text))])
            Assert.Equal((text.Length, Label(text, plain: true).PreferredWidth), (literal.Length, literal.PreferredWidth));
    }

    [Fact]
    public void ObjectsFollowTheirText()
    {
        var label = new Label("short", 20) { FitWidth = true };
        var before = label.Node.Size.X;
        label.Text = "rather a longer one";
        Assert.InRange(label.Node.Size.X, before * 2, 1000);

        var broken = new Label("rather a longer one", 20) { Wrap = true, Node = { Place = Place.At(0, 0, 400, 30) } };
        var line = broken.PreferredHeight;
        // As narrow as "short", the text needs more lines than at 400 and so becomes higher.
        broken.Node.Resize(before, 30);
        Assert.True(line < broken.PreferredHeight);

        var narrow = new Label("rather a longer one", 20) { Shrink = true, Node = { Place = Place.At(0, 0, before, 30) } };
        var room = narrow.PreferredHeight;
        // The long text had to be made smaller to fit. The shorter one must get its size back,
        // which shows in a greater height.
        narrow.Text = "short";
        Assert.True(room < narrow.PreferredHeight);
    }
}
