namespace Nivra.Rules;

/// <summary>The towers, and when they are open.</summary>
public sealed class TowerTypeTBL() : AbstactReferenceContainer<TowerTypeTBL, TowerTypeReferenceData>(
    row => new(row), group: tower => (int)tower.towerType)
{
    public static IReadOnlyList<TowerTypeReferenceData> GetData() => I.Rows;

    /// <summary>The number of the last floor; 0 when there is no such tower.</summary>
    public static int GetFinalStage(TOWER_TYPE type) => I.Group((int)type)?[0].FinalStage ?? 0;

    public static bool IsOpenOn(TOWER_TYPE type, DayOfWeek day) => I.Group((int)type)?[0].IsOpenOn(day) != false;

    public static string GetTypeName(TOWER_TYPE type) =>
        StringTBL.GetData(type is >= TOWER_TYPE.BASIC_TOWER and <= TOWER_TYPE.DARK_TOWER ? 113013 + (int)type : 0);
}

public sealed class TowerTypeReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly TOWER_TYPE towerType = (TOWER_TYPE)row.Int(1);

    /// <summary>The main stage that opens it.</summary>
    public readonly int ConditionStage = row.Int(3);

    /// <summary>0: open every day; else on the three days, counted from Sunday as 0.</summary>
    public readonly int ConditionOpenDay = row.Int(4);

    public readonly int OpenDay1 = row.Int(5);
    public readonly int OpenDay2 = row.Int(6);
    public readonly int OpenDay3 = row.Int(7);
    public readonly int FinalStage = row.Int(8);

    public bool IsOpenOn(DayOfWeek day) =>
        ConditionOpenDay == 0 || (int)day == OpenDay1 || (int)day == OpenDay2 || (int)day == OpenDay3;
}
