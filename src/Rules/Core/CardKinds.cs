namespace Nivra.Rules;

public enum CARD_TYPE { NONE, NIVRA, MON }

public enum CLASS { NONE, FIGHTER, DEFENDER, SUPPORTER, ASSASSIN, HEALER }

/// <summary>The elements.</summary>
public enum PROPERTY { NONE, FIRE, WATER, WIND, LIGHT, DARK }

/// <summary>Index into the nine values of a card's stats, of which the first stays 0.</summary>
public enum STAT_TYPE { None, ATK, DEF, HP, CRI, CRI_DMG, SPD, DDG, ACC, MAX }

/// <summary>How many cards stand in the field at once.</summary>
public enum CARD_FORMATION_TYPE { NONE = -1, Default_1p = 1, Default_3p, Default_6p, Boss }
