/*
 * Names the battle modes, stage difficulties, arena kinds and mini-games the rules choose between.
 */
namespace Nivra.Rules;

public enum eGameMode { Stage, Pvp, Tower, AttributeDungeon, TrainingCenter, Strategy, EventDungeon, EventStage, Subjugation }

public enum STAGE_DIFFICULTY_TYPE { NORMAL, HARD, MAX }

public enum eArenaType { single, team }

/// <summary>
/// Starting None at -1 puts the games at 0 to 2, so Max is their number, 3.
/// </summary>
public enum eMiniGameType { None = -1, FindDifference, FindHidden, SlidingPuzzle, Max }
