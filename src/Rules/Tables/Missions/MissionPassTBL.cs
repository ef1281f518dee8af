namespace Nivra.Rules;

/// <summary>The steps of the passes, one track by stage and one by the player's level.</summary>
public sealed class MissionPassTBL() : AbstactReferenceContainer<MissionPassTBL, MissionPassRefData>(
    row => new(row), group: step => (int)step.type, guard: BadRow)
{
    public static int MissionPassCount => I.Groups.Count;

    public static List<MissionPassRefData> GetTypeList(MissionPassType type) => I.Group((int)type) ?? None;
}

public sealed class MissionPassRefData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int groupID = row.Int(1);
    public readonly MissionPassType type = (MissionPassType)row.Int(2);
    public readonly int value = row.Int(3);

    /// <summary>The first one free, the others for those who bought the pass.</summary>
    public readonly DropItem_Info[] rewardItems = row.Rewards(5, 3, step: 4);
}
