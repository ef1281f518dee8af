/*
 * Plays the stations of the tour to their end without a window, on an account in a fresh temporary
 * folder. The tour is also the log's sink, so what the game logs while the frames run reaches it.
 */
using Serilog;

namespace Nivra.Game.Tests;

/// <summary>The same walk as the tour's, without a window and as fast as it goes.</summary>
[Collection("stage")]
public sealed class WalkTests
{
    [Fact]
    public void ANewPlayerGetsFromTheIconToTheLobby()
    {
        var data = Directory.CreateTempSubdirectory("nivra");
        var (before, tour, over) = (Log.Logger, new Tour(), false);
        Log.Logger = new LoggerConfiguration().WriteTo.Sink(tour).CreateLogger();
        try
        {
            Stage.Reset();
            Assets.Open(Assets.Folder(), part: "bundles/start");
            Boot.Start(data.FullName);
            tour.Begin(Stations.All, () => over = true);
            for (var frame = 0; !over && frame < 20_000; frame++)
            {
                // Files take their time.
                var fetching = Stage.Scene.Name == "IntroScene";
                if (fetching) Thread.Sleep(2);
                // Only the intro waits in real time. Elsewhere a frame counts as 1/30 s, so 20,000
                // of them would be about 667 seconds of play.
                Stage.Frame(fetching ? .01 : 1 / 30.0);
            }
            Assert.Empty(tour.Faults);
            Assert.True(over);
            Assert.Equal("MainScene", Stage.Scene.Name);
        }
        finally
        {
            Log.Logger = before;
            Boot.Stop();
            data.Delete(recursive: true);
        }
    }
}
