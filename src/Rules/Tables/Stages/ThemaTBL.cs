/*
 * Holds the campaign themes, with one table for each difficulty built on the same base. While
 * loading, Store widens the bounds with each theme but passes on only those up to "final_thema",
 * so lists and lookups leave out themes that the bounds include.
 */
namespace Nivra.Rules;

/// <summary>The themes of one difficulty of the campaign. Those behind "final_thema" aren't out yet.</summary>
public abstract class CampaignThemeTBL<TTable>() : AbstactReferenceContainer<TTable, ThemaReferenceData>(
    row => new(row), group: theme => theme.ThemaNo)
    where TTable : CampaignThemeTBL<TTable>, new()
{
    /// <summary>
    /// The minimums start at the top so that the first row replaces them. With no rows they stay
    /// int.MaxValue, and the maximums 0.
    /// </summary>
    int minIndex = int.MaxValue, maxIndex, minNo = int.MaxValue, maxNo;

    public static int MinIndex => I.minIndex;
    public static int MaxIndex => I.maxIndex;
    public static int MinNo => I.minNo;
    public static int MaxNo => I.maxNo;

    public static IReadOnlyList<ThemaReferenceData> GetList() => I.Rows;

    public static ThemaReferenceData? GetDataByNo(int number) => I.Group(number)?[0];

    protected override void Store(ThemaReferenceData theme, TableRow row)
    {
        (minIndex, maxIndex) = (Math.Min(minIndex, theme.ReferenceID), Math.Max(maxIndex, theme.ReferenceID));
        (minNo, maxNo) = (Math.Min(minNo, theme.ThemaNo), Math.Max(maxNo, theme.ThemaNo));
        // DefaultDataTBL must be able to answer by now. With a limit of 10, theme 12 raises MaxNo
        // to 12, yet GetDataByNo(12) finds nothing.
        if (theme.ThemaNo <= DefaultDataTBL.GetData(DefaultData.final_thema)) base.Store(theme, row);
    }
}

public sealed class ThemaTBL : CampaignThemeTBL<ThemaTBL>;

public sealed class HardStageThemeTBL : CampaignThemeTBL<HardStageThemeTBL>;

public sealed class ThemaReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);

    /// <summary>The number that the player sees.</summary>
    public readonly int ThemaNo = row.Int(1);

    /// <summary>Given as the stars of the theme grow.</summary>
    public readonly DropItem_Info[] dropItems = row.Rewards(2, 3);
}
