namespace Nivra.Rules;

/// <summary>A mission of a season. No table holds these, nor their rewards.</summary>
public sealed record MissionSeasonReferenceData(int ReferenceID, int nameIndex, MISSION_TYPE type, int count);

/// <summary>A step of a season: one reward for VIPs, one for everybody.</summary>
public sealed record MissionSeasonRewardReferenceData(
    int ReferenceID, REWARD_ITEM_TYPE VipRewardType, int VipRewardID, int VipRewardCount,
    REWARD_ITEM_TYPE RewardType, int RewardID, int RewardCount);
