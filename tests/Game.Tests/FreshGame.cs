namespace Nivra.Game.Tests;

/// <summary>
/// The game is one for the process, and whoever played it last has left his name, his settings and his clock. Each class finds it
/// as if it had just been started.
/// </summary>
public sealed class FreshGame
{
    public FreshGame()
    {
        PlayerState.Init();
        (World.Clock, World.Random, World.Settings) = (new SystemClock(), new(7), new MemorySettings());
        GameOption.LoadOption();
        World.Language = 0;
    }
}

/// <summary>These tests run one by one.</summary>
[CollectionDefinition("stage")]
public sealed class OnOneStage : IClassFixture<FreshGame>;
