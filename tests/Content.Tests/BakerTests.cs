/*
 * Tests the build that turns drawings, sheets and stories into pictures, tables and an index.
 * Those that need files work in a temporary folder of their own, since the test framework makes a
 * new instance for each case and disposes of it afterwards. Some run small invented sources
 * through the baker, others spoil or rewrite a copy of the real content, and the rest check the
 * geometry of layers, puppets and packed pages on plain rectangles with exact numbers.
 */
using System.Text;
using SkiaSharp;

namespace Nivra.Content.Tests;

public sealed class BakerTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("nivra").FullName;

    public void Dispose() => Directory.Delete(folder, true);

    /// <summary>
    /// Writes anew when the name is there already, which is how a test changes a source.
    /// </summary>
    string Source(string name, string text)
    {
        var path = Path.Combine(folder, name);
        File.WriteAllText(path, text);
        return path;
    }

    [Fact]
    public void OnlyWhatChangedIsMadeAgain()
    {
        // Both hold the same text, so the steps can't be told apart by content alone.
        var (sun, moon) = (Source("sun", "1"), Source("moon", "1"));
        Assert.Equal(["sun", "moon"], Bake());
        var here = Environment.CurrentDirectory;
        // What was baked must still count as up to date when the build is started from elsewhere.
        // The directory belongs to the whole process, so it is put back before the test goes on.
        Environment.CurrentDirectory = folder;
        Assert.Empty(Bake());
        Environment.CurrentDirectory = here;
        Source("moon", "2");
        Assert.Equal(["moon"], Bake());
        // The line of the sun is still there although only the moon was made: the index is whole
        // after each run, in the order of the steps.
        Assert.Equal(["sprite sun", "sprite moon"], File.ReadAllLines(Path.Combine(folder, "index")).Where(l => l.StartsWith("sprite")));

        List<string> Bake()
        {
            // A new baker each time, so what it knows of the last run can come only from the
            // folder.
            var baker = new Baker(folder);
            // An input needn't be a file: "a colour" is plain text that stays the same.
            baker.Run([new("sun", [sun, "a colour"], () => ["sprite sun"]), new("moon", [moon], () => ["sprite moon"])]);
            baker.Finish();
            return baker.Made;
        }
    }

    [Fact]
    public void WhatFailsIsTriedAgainAndSaidAgain()
    {
        var source = Source("sun.svg", "torn");
        // The first turn makes the good step in spite of the bad one before it. In the second the
        // good one is up to date, so nothing is made, but the bad one runs again and gives the
        // same message.
        for (var turn = 0; turn < 2; turn++)
        {
            var baker = new Baker(folder);
            Step[] steps =
                [new("bad", [source], () => throw new FormatException("torn")), new("good", [source], () => ["sprite good"])];
            Assert.Equal(source + ": torn", Assert.Throws<InvalidDataException>(() => baker.Run(steps)).Message);
            baker.Interrupt();
            Assert.Equal(turn == 0 ? ["good"] : [], baker.Made);
            // A build bakes when the index is older than its sources.
            Assert.True(File.GetLastWriteTimeUtc(Path.Combine(folder, "index")) < File.GetLastWriteTimeUtc(source));
        }
    }

    /// <summary>A copy of all that becomes tables.</summary>
    string Copied()
    {
        // The empty name is the content folder itself. GetFiles doesn't go down into folders, so
        // each one has to be listed.
        foreach (var part in (string[])["", "tables", "skills", "stories", "sounds", "art"])
        {
            var to = Directory.CreateDirectory(Path.Combine(folder, "content", part)).FullName;
            foreach (var file in Directory.GetFiles(Path.Combine(CastTests.Content, part)))
                File.Copy(file, Path.Combine(to, Path.GetFileName(file)));
        }
        return Path.Combine(folder, "content");
    }

    /// <summary>
    /// Each case names a file, the text added at its end and how the message about it must begin.
    /// </summary>
    [Theory]
    [InlineData("wares.csv", "101,1,GOLD:0:1,1,NONE:0:0,0", "the number 10101 is taken by ")]
    [InlineData("wares.csv", "101,99,GOLD:0:1,1,RUBY:0:5,130", "discount: 130 is too much")]
    [InlineData("wares.csv", "101,99,ITEM:999999:1,1,RUBY:0:5,0", "there is no item 999999")]
    [InlineData("boxes.csv", "1000,-1,GOLD:0:1", "weight: -1 is too little")]
    [InlineData("boxes.csv", "1000,1,GLOD:0:1", "what: there is no \"GLOD\"; is it \"GOLD\"?")]
    [InlineData("gifts.csv", "110,GOLD,0,1,a third one", "a stage has room for two gifts")]
    [InlineData("gifts.csv", "911,GOLD,0,1,", "stage: there is no stage 911")]
    [InlineData("gifts.csv", "105,GLOD,0,1,", "kind: there is no \"GLOD\"")]
    [InlineData("gifts.csv", "105,ITEM,100021,l,", "count: \"l\" is no whole number")]
    [InlineData("missions.csv", "guide 9,NIVRA_Summon,1,GOLD:0:1,3999",
        "type: the last mission of a page, and no other, is Guide")]
    [InlineData("hidden.csv", "99,종,Bell, large", "4 cells under 3 names")]
    [InlineData("hidden.csv", "99,종,", "a text is needed in Korean and in English")]
    [InlineData("tables/table_trade_shop.csv", "999,9,118101,,0,l2,1,101,118111,0,0,0", "shown can't be \"l2\"")]
    [InlineData("tables/table_story_direction.csv", "l9,spin,4,900,100,0,1", "id: \"l9\" is no whole number")]
    [InlineData("tables/table_default_character.csv", "99,,,9999", "there is no card 9999")]
    [InlineData("tables/table_tutorials.csv", "999,99,1,,1,999999,0,0,happy", "there is no text 999999")]
    [InlineData("missions.csv", "daily,Main_Stage_Clear,,GOLD:0:1,", "value: 0 is too little")]
    [InlineData("bundles.csv", "*,", "bundle: it can't be empty")]
    [InlineData("honours.csv", "Stage_Clear_ID,\"9", "a quotation mark stands alone")]
    [InlineData("hidden.csv", ",종,Bell", "id: it can't be empty")]
    [InlineData("monsters.csv", "98,slime,Slime,,2,90,100,100,p_def,squash,blob", "a text is needed in Korean and in English")]
    [InlineData("stories/a_days.txt", "== day 99 | 가 | a\n: 나", "\"Korean | English\" is needed here")]
    [InlineData("stories/a_days.txt", "== day 99 | 가 | a\n* bgm snd_bgm_mian", "there is no \"snd_bgm_mian\"; is it \"snd_bgm_main\"?")]
    [InlineData("stories/a_days.txt", "== day 99 | 가 | a\n? shufled", "there is no \"shufled\"; is it \"shuffled\"?")]
    [InlineData("stories/a_days.txt",
        "== day 99 | 가 | a\n?\n> 1 | 1\n: 1 | 1\n> 2 | 2\n: 2 | 2\n> 3 | 3\n: 3 | 3\n> 4 | 4\n: 4 | 4\n> 5 | 5",
        "a question has no more than 4 choices")]
    public void ASlipIsToldWithItsLine(string file, string slip, string what)
    {
        var path = Path.Combine(Copied(), file);
        // Nothing is put in between, so the file has to end with a line break; otherwise the slip
        // would join the last row.
        File.AppendAllText(path, slip);
        var told = Assert.Throws<InvalidDataException>(() =>
        {
            // Either of the two readers may be the one that refuses the file.
            _ = new Bundles(Path.Combine(folder, "content"));
            TableRules.Write(Path.Combine(folder, "content"), folder);
        }).Message;
        // The fault must be in the last line of the slip, as the count of all lines is the number
        // expected. Only the beginning is compared; the message may go on, as with the number that
        // is taken.
        Assert.StartsWith($"{path}, line {File.ReadLines(path).Count()}: {what}", told);
    }

    [Fact]
    public void SpreadsheetProgramsMaySaveAsTheyLike()
    {
        var content = Copied();
        TableRules.Write(content, Path.Combine(folder, "before"));
        foreach (var sheet in Directory.GetFiles(content, "*.csv", SearchOption.AllDirectories))
        {
            // Puts every cell in quotes. The cut at commas knows nothing of quotes, so no cell of
            // the content may hold a comma of its own.
            var rows = File.ReadLines(sheet).Select(row => row.Split(',').Select(cell => $"\"{cell.Replace("\"", "\"\"")}\""));
            // The rows are read lazily, but Concat has gone through them all before the same file
            // is written. The line ends become CR LF, and a byte order mark comes first.
            File.WriteAllText(sheet, string.Concat(rows.Select(row => string.Join(',', row) + "\r\n")), new UTF8Encoding(true));
        }
        TableRules.Write(content, Path.Combine(folder, "after"));
        foreach (var table in Directory.GetFiles(Path.Combine(folder, "before")))
            Assert.Equal(File.ReadAllText(table), File.ReadAllText(Path.Combine(folder, "after", Path.GetFileName(table))));

        // The byte 0xC1 can't occur in UTF-8, so this sheet can't be read as such.
        byte[] old = [.. "id,ko,en\n1,"u8, 0xC1, 0xBE, .. ",Bell"u8]; // in an encoding of long ago
        File.WriteAllBytes(Path.Combine(content, "hidden.csv"), old);
        File.WriteAllText(Path.Combine(content, "aides.csv"), "id;en;ko\n1;Sol;해");
        // One line for each of the two spoiled sheets: the first doesn't keep the second from
        // being told.
        Assert.Equal(2, Assert.Throws<InvalidDataException>(() => TableRules.Write(content, folder)).Message.Split('\n').Length);
    }

    [Fact]
    public void NamesWithoutADrawingGetAPlainOne()
    {
        // The moon has no sprite and borrows that of the sun, its neighbour under places/. Nothing
        // is drawn for marks/old, which "old" names and "older" reaches through it, so it gets one
        // sprite of its own.
        string[] index = ["picture page 64 64", "sprite places/sun 0 0 8 8", "name day places/sun", "name old marks/old", "name older old"];
        var lines = new StandIns(index, ["places/sun", "places/moon"], folder).Step(folder).Make().ToArray();
        // Keeps three words of a name line and two of the others, which leaves out places and
        // sizes.
        Assert.Equal(["name places/moon places/sun", "picture stand-ins_0", "sprite marks/old"], lines.Select(l => string.Join(' ', l.Split(' ').Take(l[0] == 'n' ? 3 : 2))));
        Assert.True(File.Exists(Path.Combine(folder, "pictures", "stand-ins_0")));
    }

    /// <summary>
    /// Opaque white boxes on an empty picture; the caller disposes of it.
    /// </summary>
    static SKBitmap Painted(params SKRectI[] boxes)
    {
        var picture = Drawing.Blank(400, 600);
        foreach (var box in boxes) picture.Erase(SKColors.White, box);
        return picture;
    }

    [Fact]
    public void ALayerKeepsOnceWhatCanBeSeenAndLittleElse()
    {
        using var sky = Painted(new SKRectI(0, 0, 400, 600));
        using var ground = Painted(new(0, 200, 400, 500), new(0, 500, 390, 600));
        var pieces = Backdrop.Pieces(sky, cover: ground);
        int Over(int x, int y) => pieces.Count(piece => piece.Contains(x, y));
        // The ground hides the sky from row 200 on, but the sky goes on to row 215 at least, a
        // margin under the edge.
        Assert.All(Enumerable.Range(0, 216), y => Assert.Equal((1, 1), (Over(0, y), Over(399, y))));
        // Below row 500 the ground ends at 390, so the corner shows the sky. The second point is
        // hidden, but only 15 pixels left of that strip and above it, and is kept too. The last
        // two lie deep under the ground and are dropped.
        Assert.Equal((1, 1, 0, 0), (Over(399, 599), Over(375, 485), Over(200, 260), Over(200, 599)));
        // The ground begins at row 200, so no piece may reach more than 20 rows into the empty
        // part above it.
        Assert.DoesNotContain(Backdrop.Pieces(ground, null), piece => piece.Top < 180);
    }

    [Fact]
    public void OnlyAWideGapDividesAPartOfAPuppet()
    {
        // The first two boxes are 4 pixels apart and count as one part, from 10 to 150. The third
        // is 150 away, and the small one far below is kept as a part too.
        using var wings = Painted(new(10, 10, 100, 300), new(104, 10, 150, 300), new(300, 20, 390, 310), new(200, 500, 210, 510));
        Assert.Equal([new(10, 10, 150, 300), new(300, 20, 390, 310), new SKRectI(200, 500, 210, 510)], Puppet.Islands(wings, wings.Info.Rect));
    }

    [Fact]
    public void MontagesThatComeOutAlikeAreBakedOnce()
    {
        var plans = Source("montages.txt", "a 8x8 sun\nb 4x4 sun\nc 4x4 sun\na 8x8 sun\n  sun@0,2,8");
        using var sun = Drawing.Blank(8, 8);
        var steps = new Montage(plans, folder, folder).Steps(new Library([PictureFile.Write("sun", sun, folder)], folder), folder);
        // The 4 by 4 picture has a border of 4 on each side, hence 12 by 12, and c becomes another
        // name for b. The plan for a stands there twice but comes out once, with the two suns of
        // the later one.
        Assert.Equal(["picture b_0 12 12", "sprite b 4 4 4 4", "name c b", "stack a 8 8 sun 0 sun 2"], steps.SelectMany(step => step.Make()));
    }

    [Fact]
    public void PackedPicturesNeverTouch()
    {
        // A fixed seed, so that a failure can be repeated.
        var random = new Random(7);
        SKSizeI[] sizes = [.. Enumerable.Range(0, 200).Select(_ => new SKSizeI(random.Next(1, 300), random.Next(1, 200)))];
        var (places, pages) = Packer.Pack(sizes, 1024, 1024);
        Assert.All(pages, page => Assert.True(page is { Width: <= 1024, Height: <= 1024 }));
        // Compares each pair once. One box is widened by 2 on all sides, and boxes that only share
        // an edge don't intersect: next to one that ends at 100, another may begin at 102, but not
        // at 101.
        for (var a = 0; a < sizes.Length; a++)
            for (var b = 0; b < a; b++)
                Assert.False(places[a].Page == places[b].Page && SKRectI.Create(places[a].At, sizes[a])
                    .IntersectsWith(SKRectI.Inflate(SKRectI.Create(places[b].At, sizes[b]), 2, 2)));
    }
}
