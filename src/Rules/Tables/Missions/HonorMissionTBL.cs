/*
 * Groups the hall of fame's missions by what they rank, with the enum's number as the key.
 * GetKeyList turns the keys back into HOF_Type, and each of them can be handed to GetGroup.
 */
namespace Nivra.Rules;

/// <summary>What the hall of fame honours.</summary>
public sealed class HonorMissionTBL() : AbstactReferenceContainer<HonorMissionTBL, HonorMissionReferenceData>(
    row => new(row), group: mission => (int)mission.type)
{
    /// <summary>
    /// Null for a type without rows, so a caller must check before it goes through the list.
    /// </summary>
    public static IReadOnlyList<HonorMissionReferenceData>? GetGroup(HOF_Type type) => I.Group((int)type);

    public static IReadOnlyList<HOF_Type> GetKeyList() => [.. I.Groups.Keys.Select(type => (HOF_Type)type)];
}

public sealed class HonorMissionReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly HOF_Type type = (HOF_Type)row.Int(1);
    public readonly int order = row.Int(2);
    public readonly int value = row.Int(3);
    public readonly int stringID = row.Int(4);
    public readonly REWARD_ITEM_TYPE Rewardtype = (REWARD_ITEM_TYPE)row.Int(6);
    public readonly int RewardID = row.Int(7);
    public readonly int RewardCount = row.Int(8);
}
