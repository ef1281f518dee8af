namespace Nivra.Game;

public static partial class Texts
{
    // Cards
    public const int All = 193001, Aides = 193002, LevelSync = 193003, ExchangePieces = 193004, Power = 193005;
    public const int NotMetYet = 113389, Attack = 109121, Defence = 109122, Health = 109123, Speed = 109128;
    public const int Critical = 109124, CriticalDamage = 109125, Evasion = 109126, Accuracy = 109127;
    public const int Skill = 193011, SkillOpensAt = 113453, Stats = 193012;

    // What grows
    public const int LevelUp = 193006, Affection = 193007, AffectionGained = 111057, GrewFonder = 111037, NewStory = 111038;
    public const int LevelReset = 193008, ResetsLevel = 111071, AllComesBack = 111072, FreeWithPass = 113365, FreeByPass = 113366;
    public const int Ratings = 193009, Rate = 193010;
}
