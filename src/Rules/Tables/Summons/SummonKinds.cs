namespace Nivra.Rules;

public enum SummonType { None, Nivra, Aide, Nivra_Pick, Aide_Pick }

public enum SummonSelectType { None, Nivra_Select_Pick, Aide_Select_Pick }

/// <summary>What a summon yields: a whole card of a grade, or (_P) pieces of one.</summary>
public enum SUMMON_GRADE_TYPE { NORMAL, NORMAL_P, RARE, RARE_P, EPIC, EPIC_P, LEGEND, LEGEND_P, PICKUP, PICKUP_P, MAX }

public enum COST_TYPE { NONE, GOLD, RUBY, CASH }
