namespace Nivra.Game.Tests;

[Collection("stage")]
public sealed class StoryTests
{
    public StoryTests()
    {
        Stage.Reset();
        Assets.Open(Assets.Folder());
        World.Table = Assets.Table;
        TBLManager.I.Init();
        GlobalUI.Init();
        GlobalUI.AddCanvases(Stage.Scene);
    }

    /// <summary>Left alone, every story comes to its end by itself, whatever is shuffled, and says so once.</summary>
    [Fact]
    public void EveryStoryEnds()
    {
        GameOption.bStoryAuto = true;
        var stories = StoryDialogueTBL.GetDialogueKeyList();
        Assert.NotEmpty(stories);
        foreach (var story in stories)
        {
            var ends = 0;
            Assert.True(GlobalUI.Get<StoryDialoguePopup>().ApplyData(story, _ => ends++));
            for (var frame = 0; ends == 0 && frame < 5_000; frame++) Stage.Frame(.3);
            Stage.Frame(.3);
            Assert.True(ends == 1 && !GlobalUI.IsShown(UI_TYPE.StoryDialoguePopup), $"Story {story} ended {ends} times");
        }
        Assert.False(GlobalUI.Get<StoryDialoguePopup>().ApplyData(-1, _ => { }));
    }

    [Fact]
    public void CutScenesLeadFromTouchToTouchToTheirEnd()
    {
        foreach (var scenes in CutSceneGroupTBL.GetData().Values)
        {
            var (player, ends) = (baseUI.Load<CutSceneGroup>(Stage.Scene), 0);
            player.SetExitFunc(() => ends++);
            player.Apply(scenes);
            for (var frame = 0; ends == 0 && frame < 2_000; frame++)
            {
                Stage.Frame(.3);
                Pointer.Tap(Stage.Scene);
            }
            Assert.Equal(1, ends);
        }
    }
}
