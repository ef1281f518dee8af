namespace Nivra.Rules;

/// <summary>What can lie where in the crowded pictures of the find games: a row for each thing that fits a spot.</summary>
public sealed class HidingSpotTBL()
    : AbstactReferenceContainer<HidingSpotTBL, HidingSpotRefData>(row => new(row), group: spot => spot.Picture)
{
    /// <summary>Pixels of a picture's side.</summary>
    public const int Side = 720;

    public static IReadOnlyList<HidingSpotRefData> Of(int picture) => I.Group(picture) ?? None;
}

public sealed class HidingSpotRefData(TableRow row)
{
    public readonly int Picture = row.Int(1), Spot = row.Int(2);

    /// <summary>
    /// The first <see cref="HiddenThings.Named"/> are in every picture; the others are loose props of this one.
    /// </summary>
    public readonly int Thing = row.Int(3);

    public readonly string Sprite = row.Text(4);

    /// <summary>The middle, from the upper left corner.</summary>
    public readonly int X = row.Int(5), Y = row.Int(6);

    public readonly int Size = row.Int(7);

    /// <summary>Degrees, clockwise.</summary>
    public readonly int Turn = row.Int(8);

    /// <summary>Where its shadow lies, from the top; 0 for what doesn't stand.</summary>
    public readonly int Foot = row.Int(9);
}
