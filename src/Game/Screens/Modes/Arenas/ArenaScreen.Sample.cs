/*
 * Fills the arena's manager with invented players and opens the screen without asking the server.
 * Twelve people are made once and dealt out to the leaders, opponents, ranking and records, so
 * that the lists agree with each other.
 */
namespace Nivra.Game;

public abstract partial class ArenaScreen
{
    public override void Sample()
    {
        string[] names = World.Language == 1 ? ["Mira of the Lake", "Tobin", "Nightowl", "Sora", "Captain Plum", "Ivy", "Rook", "Lady Fern"]
            : ["호숫가의 미라", "토빈", "밤올빼미", "소라", "자두 선장", "아이비", "까치", "고사리 아가씨"];
        // The inventory must hold at least one card, because Person takes a remainder by the
        // number of faces.
        int[] faces = [.. InventoryManager.I.Invenlist.Select(card => card.BaseData.ReferenceID)];
        // Person(4) gets rank 5 and 2480 - 4 * 37 = 2332 points; as 4 % 3 is 1, his duel is lost
        // and costs 9 points.
        ArenaDataInfo Person(int i) => new()
        {
            userIdx = 101 + i, userName = names[i % names.Length], userLevel = 40 - i, profileID = faces[i * 3 % faces.Length],
            rankNo = i + 1, point = 2480 - i * 37, power = 48200 - i * 1730, seasonNo = 9 - i % 9, Year = 2026, Month = 11, Day = 28,
            elapsedTimeSec = i * i * 4000 + 600, bWin = i % 3 != 1, addPoint = i % 3 != 1 ? 12 : -9, prevRank = i + 2,
        };
        ArenaDataInfo[] people = [.. Enumerable.Range(0, 12).Select(Person)];
        // Indices 0 to 2 lead, and 3 to 7 give the five opponents that Offered has rows for.
        Leaders.AddRange(people[..3]);
        Opponents.AddRange(people[3..8].Select(who => new ArenaOpponentInfo
        {
            userIdx = who.userIdx, userName = who.userName, userLevel = who.userLevel,
            profileID = who.profileID, point = who.point, power = who.power, rankNo = who.rankNo,
        }));
        Arena.arenaRanking.AddRange(people);
        Arena.arenaSeasonRecord.AddRange(people[..4]);
        Arena.arenaBattleRecord.AddRange(people);
        (Mine.rankNo, Mine.prevRank, Mine.point) = (17, 21, type == eArenaType.single ? 1840 : 1260);
        (Arena.totalPlayCount, Arena.recvPlayReward, Arena.todayPlayCount) = (24, 5, 2);
        Arena.SeasonTimer.StartTimer(3 * 86400 + 7000);
        DeckManager.I.ChangeDeck(DECK_INDEX.E_PVP_1VS1_1, [.. InventoryManager.I.Invenlist.Where(card => card.LEVEL > 0).Take(DeckManager.Places)]);
        Open();
    }
}
