namespace Nivra.Rules;

/// <summary>
/// A page of a find game: a band of a picture from <paramref name="Top"/> down, what lies in it, and what of that counts.
/// </summary>
public sealed record FindPage(int Picture, int Top, int Height, HidingSpotRefData[] Things, HidingSpotRefData[] Sought);

/// <summary>What lies where in the pictures of the find games. A stage is the same each time.</summary>
public static class HiddenThings
{
    /// <summary>Names in the text table begin after this, and so many things have one.</summary>
    public const int Names = 119000, Named = 14;

    /// <summary>What differs, and what is sought.</summary>
    public const int Differences = 5, Sought = 6;

    /// <summary>Of each picture of a pair, so that two fill the window.</summary>
    public const int PairHeight = 560;

    /// <summary>Between two things that count: one glance finds one.</summary>
    const int Apart = 130;

    public static FindPage Of(FindHiddenStageRefData stage)
    {
        int[] sought = [.. stage.m_HiddenNameID.Select(name => name - Names)];
        var things = Lay(stage.Picture, new(stage.m_Index), sought);
        return new(stage.Picture, 0, HidingSpotTBL.Side, things,
            [.. sought.Select(number => things.First(thing => thing.Thing == number))]);
    }

    public static FindPage Of(FindDifferenceStageRefData stage)
    {
        var random = new Random(stage.m_Index);
        var things = Lay(stage.Picture, random);
        var open = things
            .Where(thing => thing.Y - thing.Size / 2 >= stage.Top && thing.Y + thing.Size / 2 <= stage.Top + PairHeight)
            .OrderBy(_ => random.Next())
            .ToList();
        var differences = new HidingSpotRefData[Differences];
        for (var i = 0; i < differences.Length; i++)
        {
            // The picture's own props and named things in turn, or it would be enough to know the fourteen.
            var next = differences[i] = open.Find(thing => thing.Thing > Named == (i % 2 == 0)) ?? open[0];
            open.RemoveAll(other => AreClose(other, next));
        }
        return new(stage.Picture, stage.Top, PairHeight, things, differences);
    }

    /// <summary>
    /// Each thing in one of its spots. Those that fit the fewest choose first, so that none is left without; those that are
    /// sought keep away from each other where they can.
    /// </summary>
    static HidingSpotRefData[] Lay(int picture, Random random, params int[] sought)
    {
        var laid = new List<HidingSpotRefData>();
        var kinds = HidingSpotTBL.Of(picture).GroupBy(row => row.Thing);
        foreach (var spots in kinds.OrderBy(spots => (spots.Count(), !sought.Contains(spots.Key))))
            laid.Add(spots
                .OrderBy(row => (Crowds(row), random.Next()))
                .First(row => !laid.Exists(other => other.Spot == row.Spot)));
        return [.. laid.OrderBy(thing => thing.Spot)];

        bool Crowds(HidingSpotRefData row) =>
            sought.Contains(row.Thing) && laid.Exists(other => sought.Contains(other.Thing) && AreClose(row, other));
    }

    static bool AreClose(HidingSpotRefData one, HidingSpotRefData other) =>
        double.Hypot(one.X - other.X, one.Y - other.Y) < Apart;
}
