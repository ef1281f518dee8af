namespace Nivra.Rules;

/// <summary>A thing in a crowded picture, by its number.</summary>
public readonly record struct HiddenThing(int Thing, HidingSpotRefData Spot);

/// <summary>What lies where in the pictures of the find games. A stage is the same each time.</summary>
public static class HiddenThings
{
    /// <summary>Names in the text table begin after this.</summary>
    public const int Names = 119000;

    /// <summary>What differs, and what is sought.</summary>
    public const int Differences = 5, Sought = 6;

    /// <param name="stage">Also chooses the picture, one after the other.</param>
    public static (int Picture, HiddenThing[] Things) Of(eMiniGameType game, int stage)
    {
        var (theme, step) = MiniGameManager.I.StepOf(game, stage);
        // The two games begin with different pictures.
        var picture = (theme * 10 + step + (int)game * 3) % Math.Max(1, HidingSpotTBL.Pictures) + 1;
        var spots = HidingSpotTBL.Of(picture);
        int[] things = [.. Enumerable.Range(1, spots.Count)];
        new Random(stage).Shuffle(things);
        return (picture, [.. things.Zip(spots, (thing, spot) => new HiddenThing(thing, spot))]);
    }
}
