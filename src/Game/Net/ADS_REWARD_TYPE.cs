namespace Nivra.Game;

/// <summary>What an advert gives one more battle in.</summary>
public enum ADS_REWARD_TYPE
{
    E_NONE, E_ADD_ATT_DUNGEON_CNT, E_ADD_TRAINING_DUNGEON_CNT, E_ADD_EVENT_STAGE_CNT, E_ADD_SUBJUGATION_CNT, E_ADD_HARD_STAGE_CNT,
}
