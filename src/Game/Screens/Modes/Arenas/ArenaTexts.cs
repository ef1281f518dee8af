/*
 * Numbers of the texts in the arenas. Some take values when they are said: DuelsFought takes a
 * count, and FreePlays the free duels left and those of a day.
 */
namespace Nivra.Game;

public static partial class Texts
{
    public const int Duel = 192101, Ranking = 192102, Prizes = 192103, Duels = 192104, OtherOpponents = 192105;
    public const int PastSeasons = 192106, NobodyThere = 192107, Points = 192108, DuelsFought = 192110, PerMinute = 192111;
    public const int NoRecord = 192112, NeedsTicket = 192113, FreePlays = 113390, Season = 113107, RankKept = 113236;
    public const int DaysAgo = 100044, HoursAgo = 100043, MinutesAgo = 100042;
    public const int Turns = 100027, PaidAtTheEnd = 113126, GathersMeanwhile = 113239, RankEarns = 191784, NobodyAbove = 192190;
}
