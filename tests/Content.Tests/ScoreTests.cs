/*
 * Writes short pieces in the notation of the scores to a temporary file, reads them with the real
 * instruments of the content folder, and compares notes or error messages.
 */
namespace Nivra.Content.Tests;

public sealed class ScoreTests
{
    /// <summary>
    /// The text must hold exactly one piece. The file is deleted even when reading throws, and the
    /// exception still reaches the test.
    /// </summary>
    static Score Read(string text)
    {
        var file = Path.GetTempFileName();
        File.WriteAllText(file, text);
        try { return Score.Read(file, Instrument.Read(Path.Combine(CastTests.Content, "sounds", "instruments.csv"))).Single(); }
        finally { File.Delete(file); }
    }

    // Pitch:beat+length of every note.
    [Theory]
    [InlineData("c4 e4 g4 c5", "60:0+1 64:1+1 67:2+1 72:3+1")]
    [InlineData("c4 ~ - f#4!", "60:0+2 66:3+1")]
    [InlineData("c4+e4 ~", "60:0+4 64:0+4")]
    [InlineData("c4 | ~ d4", "60:0+6 62:6+2")]
    [InlineData("1 3 5 8", "62:0+1 65:1+1 69:2+1 74:3+1")]
    [InlineData("* - - -", "62:0+1 65:0+1 69:0+1")]
    public void NotesLieWhereTheTextSays(string line, string notes)
    {
        // The words of a bar share its 4 beats equally, so in "c4 | ~ d4" c4 fills the first bar,
        // "~" holds it for 2 more beats and d4 gets the last 2. Digits are steps of the chord: 1 3
        // 5 8 in Dm are 62 65 69 74.
        var score = Read($"piece x\npart a harp\nchords Dm # a remark\na {line}");
        Assert.Equal(notes, string.Join(' ', score.Parts[0].Notes.Select(n => $"{n.Pitch}:{n.At}+{n.Length}")));
    }

    [Fact]
    public void SectionsRepeatAndReplaceLines()
    {
        // In section one b has one bar against a's two and is repeated. Section two takes over a
        // and replaces b by it; two sections of 8 beats make 16.
        var score = Read("piece x\npart a harp\npart b harp\nsection one\na c4 | d4\nb e4\nsection two one\nb = a\nform one two");
        Assert.Equal([60, 62, 60, 62], score.Parts[0].Notes.Select(n => n.Pitch));
        Assert.Equal([64, 64, 60, 62], score.Parts[1].Notes.Select(n => n.Pitch));
        Assert.Equal(16, score.Length);
    }

    [Theory]
    [InlineData("a c4 h4", "there is no note \"h4\"; there are c1 to b8")]
    [InlineData("a c4 c44", "there is no note \"c44\"; there are c1 to b8")]
    [InlineData("b c4", "there is no \"b\"; there are a")]
    [InlineData("chords Dm F#m77", "there is no chord \"F#m77\"")]
    [InlineData("part b harp -7,5", "\"-7,5\" is no number such as 7 or 7.5")]
    public void MistakesAreNamedWithTheirPlace(string line, string why) =>
        Assert.EndsWith($", line 3: {why}", Assert.Throws<InvalidDataException>(() => Read($"piece x\npart a harp\n{line}")).Message);
}
