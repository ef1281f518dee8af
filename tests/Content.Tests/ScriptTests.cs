/*
 * Bakes a one-day story into a temporary folder and reads the moods back through the game's own
 * table reader, so that writer and reader are tested together.
 */
using Nivra.Rules;

namespace Nivra.Content.Tests;

public sealed class ScriptTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("nivra").FullName;

    public void Dispose() => Directory.Delete(folder, true);

    [Fact]
    public void AMoodReachesItsLineAndMustBeKnown()
    {
        // A mood holds for its own line and doesn't pass to the next. Brackets after the colon are
        // spoken text and give none.
        Assert.Equal([Mood.Sad, Mood.None, Mood.None, Mood.Happy],
            Moods("Serin (sad): 가 | a", ": 나 | b", "Serin: (소곤) 다 | (softly): c", "Wren (happy): 라 | d"));
        Assert.Contains("line 2: there is no \"soggy\"; there are ",
            Assert.Throws<InvalidDataException>(() => Moods("Serin (soggy): 가 | a")).Message);
    }

    /// <summary>Bakes a story, and reads its moods as the game does.</summary>
    List<Mood> Moods(params string[] lines)
    {
        File.WriteAllLines(Path.Combine(folder, "story.txt"), ["== day 1 | 제목 | Title", .. lines]);
        var tables = new Tables(CastTests.Content);
        // The story has to be in the tables before they are written out.
        Scripts.Write(tables, folder);
        var baked = Path.Combine(folder, "tables");
        tables.Write(baked);
        using var row = new TableRow("talks", File.ReadAllBytes(Path.Combine(baked, "table_story_dialogue_dailytalk.csv")));
        List<Mood> moods = [];
        while (row.Next()) moods.Add(new StoryDialogueRef(row).Mood);
        return moods;
    }
}
