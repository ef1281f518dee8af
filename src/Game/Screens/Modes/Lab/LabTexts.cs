/*
 * Numbers that LabUI hands to Say or Text to get its titles, bonus names and messages in words.
 */
namespace Nivra.Game;

public static partial class Texts
{
    public const int StrengthLab = 110013, ResourceLab = 113087, AboutStrengthLab = 113090, AboutResourceLab = 113091;
    public const int LabAttack = 111016, LabDefence = 111017, LabHealth = 111018;
    public const int Stardust = 300001, StarSeed = 300002, TooFewMaterials = 100049, LabLevel = 192130, TopLabLevel = 192131;
}
