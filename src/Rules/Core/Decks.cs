namespace Nivra.Rules;

/// <summary>The decks. Their names are also the keys under which the device keeps them.</summary>
public enum DECK_INDEX
{
    E_NORMAL_1, E_NORMAL_2, E_NORMAL_3, E_NORMAL_4, E_NORMAL_5,
    E_PVP_1VS1_1, E_PVP_3VS3_1, E_PVP_3VS3_2, E_PVP_3VS3_3,
    E_FIRE, E_WATER, E_WIND, E_LIGHT, E_DARK,
    E_STRATEGY_1, E_STRATEGY_2, E_STRATEGY_3, E_STRATEGY_4, E_STRATEGY_5,
    E_SUBJUGATION_1, E_SUBJUGATION_2, E_SUBJUGATION_3, E_SUBJUGATION_4, E_SUBJUGATION_5,
    E_HARD_STAGE_1, E_HARD_STAGE_2, E_HARD_STAGE_3, E_HARD_STAGE_4, E_HARD_STAGE_5,
    E_MAX,
}

/// <summary>The group of decks that a deck screen edits.</summary>
public enum DECK_USE_TYPE { E_INVEN, E_STAGE, E_PVP, E_ELEMENT, E_STRATEGY, E_SUBJUGATION, E_STAGE_HARD }
