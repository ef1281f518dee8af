using Nivra.Rules.Tests;
using Serilog.Events;

namespace Nivra.Game.Tests;

/// <summary>What replies note for the statistics.</summary>
[Collection("stage")]
public sealed class NoteTests : IDisposable
{
    readonly IPlatform usual = World.Platform;

    public NoteTests() => World.Platform = new Analytics();

    public void Dispose() => World.Platform = usual;

    [Fact]
    public void EachAtItsMoment()
    {
        using var log = new Lines(LogEventLevel.Information);
        using var player = new Player();
        Assert.Equal(["Milestone registration offline", "Events of 1", "Event Login"], Notes());
        player.WinUpTo(105);

        Assert.True(Player.Ask(done => NetManager.StoryReward(101103, 3, done)));
        Assert.True(Player.Ask(done => NetManager.SummonByEvent(1, 1, false, done)));
        Assert.True(Player.Ask(done => NetManager.AideSummonByEvent(6, 1, false, done)));
        Assert.True(Player.Ask(done => NetManager.EventMissionReward(9130, 5001, done)));
        Assert.Equal(
            ["Milestone contents_story_chapter_1-1 offline", "Event SUMMON_1_1", "Event EVENTMISSION_CLEAR_5001"], Notes());
        Assert.True(Player.Ask(done => NetManager.MissionReward(MissionCategory.Daily, 1001, done)));
        Assert.Contains("Event DAILYMISSION_CLEAR_1001", Notes());

        // Every story of the campaign has its mark
        foreach (var story in StoryStageTBL.All) Analytics.OnStory(story.ReferenceID);
        Assert.All(Notes(), note => Assert.EndsWith(" offline", note));

        List<string> Notes()
        {
            var notes = log.FindAll(line => line.StartsWith("Event") || line.StartsWith("Milestone"));
            log.Clear();
            return notes;
        }
    }
}
