/*
 * Plays stories, lessons, cut scenes and swipes on a bare stage, and checks the tables behind
 * them. The constructor builds the stage, tables and popups anew for each case; a test then shows
 * one widget and advances frames by hand. Language and auto play are static, so the tests set what
 * they need and put the language back to 0. Other tests never play anything and follow the rows of
 * a table instead.
 */
using System.Text;

namespace Nivra.Game.Tests;

[Collection("stage")]
public sealed class StoryTests
{
    /// <summary>
    /// The order matters: the assets are opened before their table reader is handed to World, and
    /// the tables are read before the popups that use them are created.
    /// </summary>
    public StoryTests()
    {
        Stage.Reset();
        Assets.Open(Assets.Folder());
        World.Table = Assets.Table;
        TBLManager.I.Init();
        GlobalUI.Init();
        GlobalUI.AddCanvases(Stage.Scene);
    }

    /// <summary>
    /// Searches the popup again at each use, so it is empty while no question is asked.
    /// </summary>
    static IEnumerable<Image> Answers =>
        Tour.Shown<Image>(GlobalUI.Get<StoryDialoguePopup>()).Where(image => image.Sprite == "panels/list_row");

    /// <summary>
    /// Only answered, every story comes to its end by itself, whatever is shuffled, and says so once.
    /// Its words have room after either answer.
    /// </summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(0, true)]
    [InlineData(1, false)]
    [InlineData(1, true)]
    public void EveryStoryEnds(int language, bool otherwise)
    {
        World.Language = language;
        GameOption.bStoryAuto = true;
        HashSet<string> cramped = [];
        var stories = StoryDialogueTBL.GetDialogueKeyList();
        Assert.NotEmpty(stories);
        foreach (var story in stories)
        {
            var ends = 0;
            Assert.True(GlobalUI.Get<StoryDialoguePopup>().ApplyData(story, _ => ends++));
            // Stops at the first end, or after 5,000 frames of .3, which is 1,500 seconds for a
            // story that goes round in circles.
            for (var frame = 0; ends == 0 && frame < 5_000; frame++)
            {
                Stage.Frame(.3);
                cramped.UnionWith(Tour.Shown<Label>().Where(label => label.Overruns).Select(label => label.Text));
                // Answers are compared by their words, so one run takes the first in text order
                // and the other the last, wherever shuffling has put them. Without answers both
                // give null and nothing is tapped.
                if ((otherwise ? Answers.MaxBy(Words) : Answers.MinBy(Words)) is { } answer) Pointer.Tap(answer);
            }
            // One more frame passes, so that a second report of the end would be counted.
            Stage.Frame(.3);
            Assert.True(ends == 1 && !GlobalUI.IsShown(UI_TYPE.StoryDialoguePopup), $"Story {story} ended {ends} times");
        }
        Assert.False(GlobalUI.Get<StoryDialoguePopup>().ApplyData(-1, _ => { }));
        World.Language = 0;
        Assert.Empty(cramped);

        static string Words(Image answer) => answer.Node.Parent!.GetBelow<Label>()!.Text;
    }

    /// <summary>Whoever reads as slowly as a child of ten gets to the end of each line.</summary>
    /// <param name="pace">Letters a second.</param>
    [Theory]
    [InlineData(0, 5)]
    [InlineData(1, 13)]
    public void AutoPlayWaitsForSlowReaders(int language, double pace)
    {
        World.Language = language;
        GameOption.bStoryAuto = true;
        var story = GlobalUI.Get<StoryDialoguePopup>();
        story.ApplyData(101000);
        var words = story.Node.GetBelow<TypeWriter>()!.Node.Get<Label>()!;
        var (line, since, lines) = ("", Time.Now, 0);
        while (story.isActiveUI)
        {
            Stage.Frame(.1);
            if (Answers.FirstOrDefault() is { } answer) Pointer.Tap(answer);
            if (words.Text == line) continue;
            // A line is judged when the next one replaces it: 40 letters at 5 a second must have
            // stood for 8 seconds. The empty line at the start needs no time.
            Assert.True(Time.Now - since >= line.Count(char.IsLetter) / pace, $"{Time.Now - since:0.0} seconds for “{line}”");
            (line, since, lines) = (words.Text, Time.Now, lines + 1);
        }
        World.Language = 0;
        // The lower bound keeps a story that closes at once from passing without a line being
        // judged.
        Assert.InRange(lines, 10, 256);
    }

    /// <summary>Who has left comes back before she speaks again, and nobody comes who is there already.</summary>
    [Fact]
    public void WhoeverSpeaksStandsOnTheStage()
    {
        foreach (var story in StoryDialogueTBL.GetDialogueKeyList())
        {
            var lines = StoryDialogueTBL.GetDialogueList(story)!;
            // For each line, whether she may already be on stage and whether she may have left.
            // Both can be true where branches meet, since each way to a line adds its own flags.
            var (there, gone) = (new bool[lines.Count], new bool[lines.Count]);
            for (var i = 0; i < lines.Count; i++)
            {
                var line = lines[i];
                var comes = Moves(line.StartDirectionID1, away: false) || Moves(line.StartDirectionID2, away: false);
                Assert.False(comes && there[i], $"Story {story}, line {i}: she is there already");
                // An entrance clears the flag before the check below, so she may come back and
                // speak in the same line.
                gone[i] &= !comes;
                Assert.False(gone[i] && line is { CharNameStrID: > 0, MiniCharID: 0 }, $"Story {story}, line {i}: she has left");
                gone[i] |= Moves(line.EndDirectionID, away: true);
                // Flags are passed only forward and only to lines with the same character, so one
                // pass in order is enough and steps back are not followed.
                foreach (var next in line.NextStep.Where(next => next > i && lines[next].MainCharID == line.MainCharID))
                    (there[next], gone[next]) = (there[next] || line.MainCharID > 0 && !gone[i], gone[next] || gone[i]);
            }
        }

        // Reads as (startValue != 0) == away: a move or fade that starts at 0 is an entrance, one
        // that starts elsewhere an exit. A missing direction or another type is neither.
        static bool Moves(int direction, bool away) => StoryDirectionTBL.GetData(direction) is
            { eType: STORY_DIRECTION_TYPE.MoveCharacter or STORY_DIRECTION_TYPE.FadeCharacter } move
            && move.startValue != 0 == away;
    }

    /// <summary>In a lesson the fourth row says what a touch does.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void LessonsSpeakInThreeRows(int language)
    {
        World.Language = language;
        var box = new TellingBox().At(Place.Bottom(TellingBox.Height, side: Style.Gap));
        Stage.Scene.Add(box);
        var words = box.Writer.Node.Get<Label>()!;
        // Type 1 carries its text in TypeValue, other steps get theirs from the lesson's guide; 0
        // or less means there is nothing to say.
        var said = TutorialTBL.All.Select(step => step.Type == 1 ? step.TypeValue : Lesson.GuideOf(step)).Where(text => text > 0);
        Assert.All(said.Select(StringTBL.GetData), text =>
        {
            words.Text = text;
            Assert.InRange(words.LineStarts.Count(), 1, 3);
        });
        World.Language = 0;
    }

    [Fact]
    public void ALineGrowsAndIsWholeAtATouch()
    {
        var line = new Label();
        var writer = new TypeWriter(line);
        Stage.Scene.Add(writer);
        writer.DoPlay("Twelve steps to the tower");
        // After a quarter of a second the line must have begun but not be whole.
        for (var frame = 0; frame < 5; frame++) Stage.Frame(.05);
        Assert.InRange(line.Shown, 1, line.Length - 1);
        writer.DoStop();
        // Shown may exceed the length once the writer is stopped, hence the open upper bound.
        Assert.InRange(line.Shown, line.Length, int.MaxValue);
    }

    [Fact]
    public void NoPictureOfTheAlbumIsThereTwiceAndEachIsSeenInItsStory()
    {
        Assert.Distinct(IllustBGTBL.All.Select(row => Assets.Sprite(row.Picture)!.Name));
        Assert.All(IllustBGTBL.All.Where(row => row.contents_id > 0), row =>
            Assert.Contains(StoryDialogueTBL.GetDialogueList(row.contents_id)!, line => line.IllustNo + line.AideID == row.illust_id));
    }

    /// <summary>A comic can be left out, an illustration can't.</summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public void ALostCutSceneIsReported(int kind, bool plays)
    {
        var player = baseUI.Load<CutSceneGroup>(Stage.Scene);
        using var row = new TableRow("scenes", Encoding.UTF8.GetBytes($"head\n9,9,1,{kind},,,,lost"));
        row.Next();
        // A scene from the table comes first, then one whose picture doesn't exist. Kind 1 lets
        // the comic go on, kind 2 stops it, and both leave a popup other than the player on the
        // back list.
        player.Apply([CutSceneGroupTBL.GetDataGroup(330301)![0], new(row)]);
        Assert.Equal(plays, player.isActiveUI);
        Assert.Contains(GlobalUI.BackList, popup => popup != player);
    }

    [Theory]
    [InlineData(-250, .15, true)]
    [InlineData(250, .15, false)]
    [InlineData(-250, .3, null)]    // too slow
    [InlineData(-150, .1, null)]    // too short
    public void AQuickLongSwipeAsksForAnotherCard(float way, double seconds, bool? next)
    {
        (bool? Next, bool Touched) heard = default;
        Stage.Scene.Add(new Live2DModel(Place.Fill())
        {
            NextCard = left => heard.Next = left,
            oncharactertouch = () => heard.Touched = true,
        }.At(Place.Fill()));
        Stage.Frame(.01);
        Pointer.Move(default);
        Pointer.Press();
        Pointer.Move(new(Math.Sign(way) * 20, 0));
        // Starting at half a step avoids rounding trouble at the end: .15 seconds give 3 frames,
        // .3 give 6 and .1 give 2.
        for (var time = .025; time < seconds; time += .05) Stage.Frame(.05);
        Pointer.Move(new(way, 0));
        Pointer.Release();
        // A swipe that is too slow or too short asks for no card, but it doesn't count as a touch
        // either.
        Assert.Equal((next, false), heard);
    }
}
