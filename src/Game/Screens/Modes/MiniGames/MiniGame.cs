namespace Nivra.Game;

/// <summary>What is played in the mini-game scene, below its clock.</summary>
abstract class MiniGame : Component
{
    /// <summary>Of the pictures that are played on.</summary>
    public const float Width = 704;

    /// <summary>Seconds on the clock, and those that a wrong touch costs.</summary>
    public required float Duration { get; init; }
    public float Penalty { get; init; }

    /// <summary>Seconds left that are worth two stars, and three.</summary>
    public required float[] StarTimes { get; init; }

    public Action Won { get; set; } = () => { };
    public Action Missed { get; set; } = () => { };

    public required string Music { get; init; }

    /// <summary>How much is done.</summary>
    public virtual string Progress => "";

    /// <summary>Before the player may begin.</summary>
    public virtual IEnumerable<Wait> Prepare() => [];

    /// <summary>After the last touch, before the result.</summary>
    public virtual IEnumerable<Wait> Finish() => [];

    /// <summary>The game whose turn it is, at its stage.</summary>
    public static MiniGame Of(eMiniGameType game, int stage)
    {
        switch (game)
        {
            case eMiniGameType.FindDifference:
                var pair = FindDifferenceStageTBL.GetData(stage) ?? FindDifferenceStageTBL.All[0];
                return new FindDifference(HiddenThings.Of(pair))
                {
                    Duration = DefaultDataTBL.GetData(DefaultData.wrong_picture_time),
                    Penalty = DefaultDataTBL.GetData(DefaultData.wrong_picture_time_del),
                    StarTimes = pair.StarTimes, Music = $"bgm_in{World.Random.Next(3) + 1}",
                };
            case eMiniGameType.FindHidden:
                var crowd = FindHiddenStageTBL.GetData(stage) ?? FindHiddenStageTBL.All[0];
                return new FindHidden(HiddenThings.Of(crowd))
                {
                    Duration = DefaultDataTBL.GetData(DefaultData.hidden_picture_time),
                    Penalty = DefaultDataTBL.GetData(DefaultData.hidden_picture_time_del),
                    StarTimes = crowd.StarTimes, Music = Calm,
                };
            default:
                var puzzle = SlidingPuzzleStageTBL.GetData(stage)
                    ?? throw new ArgumentException($"There is no sliding puzzle {stage}");
                return new SlidingPuzzle(puzzle)
                {
                    Duration = puzzle.m_StarTimes[2], StarTimes = puzzle.StarTimes, Music = Calm,
                };
        }
    }

    /// <summary>The parts of a picture within a rim, its corners rounded.</summary>
    public static Node Framed(Place at, params ReadOnlySpan<Node> parts)
    {
        var view = Group(Place.Fill(), parts);
        view.Attach(new Mask("masks/picture"));
        return Group(at, view, Picture("panels/picture_rim", Place.Fill(-6, -6, -6, -6)));
    }

    static string Calm => $"FindHiddenBGM_{World.Random.Next(5) + 1}";
}
