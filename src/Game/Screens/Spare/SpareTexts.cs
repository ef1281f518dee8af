/*
 * Gives names to the text numbers that these screens pass to Say or to labels. FirstStarTask
 * begins a run of three, so 191851 and 191852 are in use as well.
 */
namespace Nivra.Game;

public static partial class Texts
{
    // Screens that nothing leads to
    public const int HowToEarnStars = 901027, StarRewards = 901006, FirstStarTask = 191850, StarsOpenChests = 191853;
    public const int CardRewards = 191854, NoCardRewards = 191855, CardHasNoPage = 902127;
    public const int PickMaterial = 902116, CantUseLocked = 902196, MaterialHasStars = 902527, TopLevelRises = 710001;
    public const int GrownCloser = 902294, StatsGain = 902295, StoryOpens = 902459;
    public const int Fault = 191856, ServerAtRest = 191857, RefillEnergy = 191858;
}
