namespace Nivra.Rules;

/// <summary>What cards wear.</summary>
public sealed class ItemEquipTBL() : AbstactReferenceContainer<ItemEquipTBL, ItemEquipReferenceData>(row => new(row))
{
    Dictionary<Equip_Parts, IReadOnlyList<ItemEquipReferenceData>> ladders = [];
    Dictionary<(Equip_Parts, int), IReadOnlyList<ItemEquipReferenceData>> families = [];

    /// <summary>The ladder of a part: each row is what the one before it becomes.</summary>
    public static IReadOnlyList<ItemEquipReferenceData> GetPartsList(Equip_Parts parts) =>
        I.ladders.GetValueOrDefault(parts, None);

    /// <summary>The ladders by part.</summary>
    public static IReadOnlyDictionary<Equip_Parts, IReadOnlyList<ItemEquipReferenceData>> GetAllList() => I.ladders;

    /// <summary>What a piece whose class is still open can become.</summary>
    public static IReadOnlyList<ItemEquipReferenceData> GetRandomItemList(Equip_Parts parts, int grade) =>
        I.families.GetValueOrDefault((parts, grade), None);

    protected override void Loaded()
    {
        ladders = Grouped(Rows.Where(equip => equip.StandsForFamily), equip => equip.Parts);
        families = Grouped(Rows.Where(equip => equip.EquipClass != CLASS.NONE), equip => (equip.Parts, (int)equip.Grade));
    }
}

public sealed class ItemEquipReferenceData(TableRow row)
{
    /// <summary>Also its id among the items.</summary>
    public readonly int ReferenceID = row.Int(0);

    public readonly byte Grade = row.Byte(2);
    public readonly Equip_Parts Parts = (Equip_Parts)row.Int(3);

    /// <summary>The class that can wear it; none for all.</summary>
    public readonly CLASS EquipClass = (CLASS)row.Int(4);

    public bool Fits(Equip_Parts part, CLASS type) =>
        Parts == part && (EquipClass == CLASS.NONE || EquipClass == type);

    public readonly int Atk = row.Int(5);
    public readonly int Def = row.Int(6);
    public readonly int Hp = row.Int(7);
    public readonly Synthesis_Type rewardType = (Synthesis_Type)row.Int(8);
    public readonly int RewardValue = row.Int(9);
    public readonly int NeedCount = row.Int(10);
    public readonly int Gold_Cost = row.Int(11);

    /// <summary>Of pieces bound to a class, the fighters' one stands in the ladder for all.</summary>
    public bool StandsForFamily => EquipClass is CLASS.NONE or CLASS.FIGHTER;
}
