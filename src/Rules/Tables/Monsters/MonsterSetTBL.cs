namespace Nivra.Rules;

/// <summary>The enemies of a battle, and where it takes place.</summary>
public sealed class MonsterSetTBL() : AbstactReferenceContainer<MonsterSetTBL, MonsterSetReferenceData>(row => new(row));

public sealed class MonsterSetReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly CARD_FORMATION_TYPE FormationType = (CARD_FORMATION_TYPE)row.Int(2);

    /// <summary>Character ids of the six places; 0 for an empty one.</summary>
    public readonly int[] MonsterID = row.Ints(3, 6, step: 3);

    public readonly int[] MonsterLevel = row.Ints(4, 6, step: 3);

    /// <summary>Their stars.</summary>
    public readonly byte[] MonsterLimitCount = row.Bytes(5, 6, step: 3);

    /// <summary>In percent; 0 leaves the stat as it is.</summary>
    public readonly int HpBuff = row.Int(21);

    public readonly int AtkBuff = row.Int(22);
    public readonly int DefBuff = row.Int(23);
    public readonly int bgNum = row.Int(24);
    public readonly int bgEffectNum = row.Int(25);
    public readonly string bgmName = row.Text(26);
}
