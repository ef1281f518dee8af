namespace Nivra.Rules;

/// <summary>The steps of the passes, one track by stage and one by the player's level.</summary>
public sealed class MissionPassTBL() : AbstactReferenceContainer<MissionPassTBL, MissionPassRefData>(
    row => new(row), group: step => (int)step.type,
    guard: new((row, last) => Guard.NamingEachCell.Lines(row, row.BadColumn > 1 ? row.Id : last)))
{
    Dictionary<int, IReadOnlyList<MissionPassRefData>> passes = [];

    public static int MissionPassCount => I.Groups.Count;

    public static IReadOnlyList<MissionPassRefData> GetTypeList(MissionPassType type) => I.Group((int)type) ?? None;

    /// <summary>The steps of the pass that an event names.</summary>
    public static IReadOnlyList<MissionPassRefData> GetPass(int group) => I.passes.GetValueOrDefault(group, None);

    protected override void Loaded() => passes = Grouped(Rows, step => step.groupID);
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
