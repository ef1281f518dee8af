namespace Nivra.Rules;

/// <summary>Where things can lie in the crowded pictures of the find games.</summary>
public sealed class HidingSpotTBL() : AbstactReferenceContainer<HidingSpotTBL, HidingSpotRefData>(row => new(row), group: spot => spot.Picture)
{
    /// <summary>Pixels of a picture's side.</summary>
    public const int Side = 720;

    public static int Pictures => I.Groups.Count;

    public static List<HidingSpotRefData> Of(int picture) => I.Group(picture) ?? None;
}

public sealed class HidingSpotRefData(TableRow row)
{
    public readonly int Picture = row.Int(1);

    /// <summary>The middle, from the upper left corner.</summary>
    public readonly int X = row.Int(2), Y = row.Int(3);

    public readonly int Size = row.Int(4);

    /// <summary>Degrees.</summary>
    public readonly int Turn = row.Int(5);
}
