namespace Nivra.Rules;

/// <summary>Index into the stats of an aide.</summary>
public enum AIDE_STAT_TYPE { None, ATK, DEF, HP, MAX }

/// <summary>The aides, who support a heroine's card.</summary>
public sealed class AideTBL() : AbstactReferenceContainer<AideTBL, AideRefData>(
    row => new(row), group: aide => aide.IsOpen ? 1 : 0, guard: Guard.NamingTheCell)
{
    public static IReadOnlyList<AideRefData> GetAlbumList() => I.Group(1) ?? None;
}

public sealed class AideRefData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int NameIndex = row.Int(1);
    public readonly bool IsOpen = row.Flag(3);
    public readonly CLASS Class = (CLASS)row.Int(4);
    public readonly byte BoneStar = row.Byte(5);
    public readonly PROPERTY Property = (PROPERTY)row.Int(6);
    public readonly int Rare = row.Int(7);

    /// <summary>In hundredths, by <see cref="AIDE_STAT_TYPE"/>.</summary>
    public readonly float[] Stats = row.Stats(8, 3);

    /// <summary>What a level adds, in hundredths.</summary>
    public readonly float[] LvStats = row.Stats(11, 3);

    public readonly STAT_TYPE[] BuffType = [(STAT_TYPE)row.Int(14), (STAT_TYPE)row.Int(16)];

    /// <summary>In hundredths of a percent.</summary>
    public readonly int[] BuffValue = row.Ints(15, 2, step: 2);

    public readonly int SkinId = row.Int(18);

    /// <summary>Other than 0: known from stories only, can't be owned.</summary>
    public readonly byte StoryOpen = row.Byte(19);
}
