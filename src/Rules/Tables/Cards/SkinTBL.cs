namespace Nivra.Rules;

/// <summary>The costumes of the heroines, with their voice lines and the stats they raise.</summary>
public sealed class SkinTBL() : AbstactReferenceContainer<SkinTBL, SkinReferenceData>(
    row => new(row), group: skin => skin.BaseCharID)
{
    public static IReadOnlyList<SkinReferenceData>? GetSkinList(int character) => I.Group(character);
}

public sealed class SkinReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int BaseCharID = row.Int(2);
    public readonly int NameID = row.Int(3);
    public readonly int InfoID = row.Int(4);
    public readonly int BgNum = row.Int(5);
    public readonly int EffectNum = row.Int(6);
    public readonly int Main_Dialogue_ID = row.Int(7);
    public readonly int[] Random_Dialogue_ID = row.Ints(8, 4);
    public readonly int[] Gift_Dialogue_ID = row.Ints(12, 4);
    public readonly STAT_TYPE[] buffType = [(STAT_TYPE)row.Int(16), (STAT_TYPE)row.Int(18)];

    /// <summary>The first one flat, the second in hundredths of a percent.</summary>
    public readonly int[] buffValue = row.Ints(17, 2, step: 2);
}
