/*
 * Reads dialogues and a comic by tapping the scene until an expected text, picture or figure is
 * there, then checks affection points, rewards and what is left on the screen. TapUntil sets the
 * pace for all of it, and VisitSerin and Date lead to the stories of one heroine. The expected
 * lines are looked up in the dialogue tables, so the walks follow the tables' own indices from an
 * answer to its consequence.
 */
using System.Text;
using System.Text.RegularExpressions;

namespace Nivra.Game.Tests;

/// <summary>Stories read by hand: what they show, what their answers earn, and what follows them.</summary>
public sealed class StoryWalks : Walk
{
    const int Serin = 3303;

    static StoryDialoguePopup Story => GlobalUI.Get<StoryDialoguePopup>();
    static int TextOf(int story, int line) => StoryDialogueTBL.GetDialogueList(story)![line].DialogueStrID;
    static Image? Showing(string sprite) => Tour.Shown<Image>(Story).FirstOrDefault(image => image.Sprite == sprite);

    void TapUntil(Func<bool> there)
    {
        // The condition is tested before each tap, so a story that is already there gets none.
        // After 100 taps in vain the walk fails instead of running on.
        for (var taps = 0; !there(); taps++)
        {
            Assert.True(taps < 100, "The story doesn't get there");
            Pointer.Tap(Stage.Scene);
            Linger(.3);
        }
    }

    void VisitSerin()
    {
        GameOption.bStoryAuto = false;
        Tap(Texts.Heroines);
        // Her cell may come later than the screen, so it is waited for before her picture is
        // tapped.
        Do(Wait.Until(() => GlobalUI.Get<InventoryUI>().GeInvenCardCellRectTransform(Serin) != null));
        Tap($"char_bust_{Serin}");
        Tap(Texts.Affection);
    }

    /// <summary>Goes out with her as far as her question, and taps the answer that earns most.</summary>
    (int Story, int Points) Date(bool skips)
    {
        Tap(Texts.Date);
        // Which date comes isn't known beforehand, so the first question of each is collected, and
        // the one whose first answer can be read tells which it was.
        var questions = StoryDateTBL.GetStoryList(Serin)!.Select(date => StoryDialogueTBL.GetDialogueList(date.ReferenceID)!
            .First(line => line.DialogueType == eDialogueType.Select)).ToList();
        // A question can't be skipped.
        for (var touch = 0; skips && touch < 3; touch++) Tap(Texts.SkipStory);
        if (!skips) TapUntil(() => questions.Exists(question => CanRead(question.NextStepNameID[0])));
        var asked = questions.First(question => CanRead(question.NextStepNameID[0]));
        // A finger that is still tapping answers nothing, and the question stays to be read.
        Assert.Equal(skips, CanTap(asked.NextStepNameID[0]));
        Read(TextOf(asked.StoryGroupID, 0));
        Tap(asked.NextStepNameID[0]);
        // NextStep holds the line that an answer leads to, as an index in the dialogue; the points
        // stand on that line.
        return (asked.StoryGroupID, StoryDialogueTBL.GetDialogueList(asked.StoryGroupID)![asked.NextStep[0]].AffectionPoint);
    }

    [Fact]
    public void ADateEarnsThePointsOfItsAnswerHoweverFastItIsRead()
    {
        Change(account => account.Get<Nivra.Server.Cards>().Heroines[Serin].Affection = 0);
        VisitSerin();
        var music = Sounds.Playing;
        var (before, dates) = (InventoryManager.I.GetCardByIdx(Serin)!.affectData.exp, PlayerData.I.AffectionDataCount);
        var first = Date(skips: true);
        Linger(2);
        Tap(Texts.SkipStory);
        // Skipping the rest after the answer has to pay its points in full.
        Assert.Equal((before + first.Points, dates + 1), Now());
        if (GlobalUI.IsShown(UI_TYPE.AffectionLevelUpPopup)) Back();

        var second = Date(skips: false);
        Assert.NotEqual(first.Story, second.Story);
        TapUntil(() => !Story.isActiveUI);
        Assert.Equal((before + first.Points + second.Points, dates + 2), Now());
        Assert.Equal(music, Sounds.Playing);

        static (int, int) Now() =>
            (InventoryManager.I.GetCardByIdx(Serin)!.affectData.exp, PlayerData.I.AffectionDataCount);
    }

    [Fact]
    public void HerStoryEndsOnItsPictureAndGoesOnAsAComic()
    {
        // With the story no longer in the profile, reading it to the end pays the 50 checked
        // below.
        Change(account => account.Get<Nivra.Server.Profile>().Stories.Remove(330301));
        VisitSerin();
        Tap(Texts.Stories);
        Tap<StoryEntry>(story => story.Id == 330301);
        var question = StoryDialogueTBL.GetDialogueList(330301)!.First(line => line.DialogueType == eDialogueType.Select);
        TapUntil(() => CanRead(question.NextStepNameID[1]));
        Assert.Null(Showing("story_illust_330301"));
        Tap(question.NextStepNameID[1]);
        Read(TextOf(330301, question.NextStep[1]));
        TapUntil(() => Showing("story_illust_330301") != null);

        // Touches turn the comic's pages, but don't leave her afterwards.
        var last = CutSceneTBL.GetList(102)![^1].word;
        TapUntil(() => CanRead(last) && CanTap(Texts.Next));
        for (var touch = 0; touch < 3; touch++)
        {
            Linger(5);
            Pointer.Tap(Stage.Scene);
        }
        var figure = Tour.Shown<Live2DModel>(Stage.Scene.GetBelow<CutSceneGroup>()!).Single().Puppet.Node.Parent!;
        foreach (var (notches, scale) in new[] { (30, 2), (-30, 1) })
        {
            // Thirty notches are turned each way, and the scale has to stop at its limits, 2 and
            // 1.
            Pointer.Wheel(notches);
            Assert.Equal(scale, figure.Scale.X);
        }
        Tap(Texts.Next);
        Assert.Equal(50, Assert.Single(TakeRewards()).nCount);
    }

    /// <summary>A login leaves her out; only a card that another server hands over brings her into the list.</summary>
    [Fact]
    public void WhoIsKnownFromStoriesOnlyDoesNotOpen()
    {
        const int Nerys = 2201;
        var rows = Encoding.UTF8.GetString(Assets.Table("table_char_base")!);
        // Only the row that begins with this ID is changed: its last column goes from 0 to 1, so
        // "2201,a,0" becomes "2201,a,1".
        var changed = Encoding.UTF8.GetBytes(Regex.Replace(rows, $"^({Nerys},.*),0$", "$1,1", RegexOptions.Multiline));
        try
        {
            World.Table = name => name == "table_char_base" ? changed : Assets.Table(name);
            TBLManager.I.Init();
            Login();
            Enter();
            Assert.Null(InventoryManager.I.GetCardByIdx(Nerys));
            var card = InventoryManager.I.NewCard(key: 999, Nerys, level: 1, star: 1, isNew: true);
            Tap(Texts.Heroines);
            Tap<CardData>(other => other == card);
            Read(Texts.NotMetYet);
            Assert.False(GlobalUI.IsShown(UI_TYPE.PlayerInfoUI));
        }
        finally
        {
            // The tables are shared, so the real one is put back and read again even if an
            // assertion fails; the new login then rebuilds the client from it.
            World.Table = Assets.Table;
            TBLManager.I.Init();
            Login();
            Enter();
        }
    }

    [Fact]
    public void PortraitsLookInAndWhoLeavesWalksOut()
    {
        GameOption.bStoryAuto = false;
        Expect("[ID]");
        baseUI.Load<StoryDialogueTest>(Stage.Find("PopupCanvas")!).OnEnter();
        Tap<DialogueCellData>(row => row.stroyId == 101110);
        Assert.Single(Tour.Shown<DialogueCell>(), cell => cell.Node.GetBelow<Image>()!.Color == Color.Cyan);
        Tap("Play");
        var puppet = Story.Node.GetBelow<Puppet>()!;
        // The canvas is centred, so its left edge is at minus half the width: at a width of 1280
        // the portrait's X must exceed -640. Without a portrait the comparison is false.
        bool LooksIn(int who) => Showing($"mini_char_img_{who}")?.Node.CanvasBounds.X > -Stage.Width / 2;

        TapUntil(() => LooksIn(2501));
        Assert.Equal("model_305121", puppet.Figure);
        TapUntil(() => puppet.Figure == "model_51021");
        Assert.False(LooksIn(2501));
        TapUntil(() => LooksIn(Serin));
        Assert.Equal(("model_51021", 0), (puppet.Figure, (int)puppet.Node.Center.X));
        // Half the width is the right edge, so the figure's middle has to go past it: it walks out
        // instead of vanishing.
        TapUntil(() => puppet.Node.Center.X > Stage.Width / 2);
        TapUntil(() => !Story.isActiveUI);
    }
}
