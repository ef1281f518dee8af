namespace Nivra.Rules;

/// <summary>What cards wear.</summary>
public sealed class ItemEquipTBL() : AbstactReferenceContainer<ItemEquipTBL, ItemEquipReferenceData>(
    row => new(row), group: equip => equip.StandsForFamily ? (int)equip.Parts : -1)
{
    /// <summary>The ladder of a part: each row is what the one before it becomes.</summary>
    public static List<ItemEquipReferenceData> GetPartsList(Equip_Parts parts) => I.Group((int)parts) ?? None;

    /// <summary>The ladders by part.</summary>
    public static Dictionary<Equip_Parts, List<ItemEquipReferenceData>> GetAllList() =>
        I.Rows.Select(equip => equip.Parts).Distinct().ToDictionary(parts => parts, GetPartsList);

    /// <summary>What a piece whose class is still open can become.</summary>
    public static List<ItemEquipReferenceData> GetRandomItemList(Equip_Parts parts, int grade) =>
        I.Rows.FindAll(equip => equip.EquipClass != CLASS.NONE && equip.Parts == parts && equip.Grade == grade);
}

public sealed class ItemEquipReferenceData(TableRow row)
{
    /// <summary>Also its id among the items.</summary>
    public readonly int ReferenceID = row.Int(0);

    public readonly byte Grade = row.Byte(2);
    public readonly Equip_Parts Parts = (Equip_Parts)row.Int(3);

    /// <summary>The class that can wear it; none for all.</summary>
    public readonly CLASS EquipClass = (CLASS)row.Int(4);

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
