/*
 * Pits a fixed team against the arena's rivals and checks how ranks, the rivals' pace and honours
 * move as weeks pass. Wins turns both sides into line-ups of cards and runs one battle, while the
 * other tests work on a new in-memory store and let time go by through World.Clock. That clock is
 * static, so each of them sets it before asking for a rank or a pace.
 */
using Nivra.Rules;
using Nivra.Rules.Tests;

namespace Nivra.Server.Tests;

/// <summary>The arena is a contest from its first day on, and stays one however strong the player becomes.</summary>
public sealed class RivalTests
{
    /// <summary>
    /// Card slots each heroine under this index and Wins lines up both sides by it, so the two must
    /// use the same one.
    /// </summary>
    const DECK_INDEX Deck = DECK_INDEX.E_PVP_1VS1_1;

    public RivalTests() => GameData.Load();

    [Theory]
    [InlineData(40, 1)]  // when the arena opens
    [InlineData(100, 4)] // near the end of the story
    [InlineData(180, 6)] // in the third month
    public void WhoCanBeBeaten(int level, int star)
    {
        List<CardData> team = [.. new[] { 4101, 3303, 4402, 2501, 1302, 1102 }.Select((id, place) => Card(id, star, level, place))];
        var rivals = Rival.All(level).OrderBy(rival => rival.Strength).ToArray();
        // Sorted from weak to strong: at least 45 of the 50 weakest must lose to the team, and at
        // most 6 of the 20 strongest.
        Assert.True(Share(rivals[..50]) >= .9, $"{Share(rivals[..50])} of the weaker half");
        Assert.True(Share(rivals[^20..]) <= .3, $"{Share(rivals[^20..])} of the best");

        double Share(Rival[] some) => (double)some.Count(rival => Wins(team, rival)) / some.Length;
    }

    [Fact]
    public void FirstPlacesAreReachedAndLostAgain()
    {
        var store = new Store(":memory:");
        var request = new Request("", [], new(store.Create("somebody"), store));
        var monday = new DateTime(2026, 3, 2);
        World.Random = new Random(3);
        for (var week = 0; week < 4; week++)
        {
            World.Clock = new ManualClock(monday.AddDays(7 * week));
            // Week 0 is skipped because there is no first place yet that could have been lost.
            if (week > 0) Assert.InRange(HonourRules.RankOf(request, HOF_Type.Tranning), 2, 20);
            request.Did((MISSION_TYPE)HOF_Type.Tranning, 100_000);
            Assert.Equal(1, HonourRules.RankOf(request, HOF_Type.Tranning));

            // The player is 0 in this list and is put ahead of all rivals. With Until 60 days in
            // the past, Info has to move the player down to index 1 to 14, which is place 2 to 15.
            request.Get<TeamArena>().Ranking = [0, .. Rival.All(1).Select(rival => rival.Index)];
            request.Get<TeamArena>().Until = Day.Now.AddDays(-60);
            TeamArenaRules.Info(request, new());
            Assert.InRange(request.Get<TeamArena>().Ranking.IndexOf(0), 1, 14);
        }
    }

    [Fact]
    public void RivalsKeepUpWhateverTheClockAndResetsDo()
    {
        var store = new Store(":memory:");
        var request = new Request("", [], new(store.Create("somebody"), store));
        var today = new DateTime(2026, 3, 4);
        Assert.Equal(100, PaceOn(today, level: 100));
        // The clock goes a year ahead here and back again on the next lines, and the pace must
        // still follow the level up to 120 and 121.
        Assert.Equal(100, PaceOn(today.AddYears(1), level: 100));
        Assert.Equal(120, PaceOn(today.AddDays(1), level: 120));
        Assert.Equal(121, PaceOn(today, level: 121));
        // Falling to level 1 within days leaves the pace at 121; only a higher level moves it
        // here.
        Assert.Equal(121, PaceOn(today.AddDays(2), level: 1));
        Assert.Equal(125, PaceOn(today.AddDays(3), level: 125));
        // Their heroines give way in the next season; nobody's own level does.
        var levels = request.Rivals().Sum(rival => rival.Level);
        // These calls matter for their effect, not their result: nine weeks at level 100 bring the
        // pace down from 125, while the rivals' summed levels stay the same.
        for (var week = 1; week < 10; week++) PaceOn(today.AddDays(7 * week), level: 100);
        Assert.Equal((100, levels), (request.Pace(), request.Rivals().Sum(rival => rival.Level)));

        int PaceOn(DateTime day, int level)
        {
            World.Clock = new ManualClock(day);
            // Replaces the whole collection with one level for all heroines, so the pace can't
            // depend on which of them are looked at.
            request.Get<Cards>().Heroines =
                CharacterTBL.GetAlbumList().ToDictionary(row => row.ReferenceID, _ => new Heroine { Star = 1, Level = level });
            return request.Pace();
        }
    }

    [Fact]
    public void WhoHasEverythingHasReachedAllHonoursAndIsFirstInTurns()
    {
        var store = new Store(":memory:");
        var request = new Request("", [], new(store.Create("somebody"), store));
        var (cards, campaign, all) = (request.Get<Cards>(), request.Get<Campaign>(), HonourRules.Everybody());
        (cards.Heroines, cards.Aides, cards.Skins) = (all.Heroines, all.Aides, all.Skins);
        foreach (var stage in StageTBL.All) campaign.Normal.Clear(stage.ReferenceID, deadCount: 0);
        // Goes through the tower types until one has no stages. The pattern fails on null and on
        // an empty list, and otherwise gives the last stage, which is stored as the floor reached.
        for (var tower = TOWER_TYPE.BASIC_TOWER; TowerStageTBL.GetSubTowerStageList(tower) is [.., var last]; tower++)
            campaign.Floors[tower] = last.ReferenceID;
        foreach (var kind in HonorMissionTBL.GetKeyList().Where(kind => kind != HOF_Type.Tranning))
        {
            var (count, honours) = (Progress.Of(request, (MISSION_TYPE)kind), HonorMissionTBL.GetGroup(kind)!);
            Assert.True(count >= honours[^1].value, $"{kind} asks for {honours[^1].value}, and there is {count}");
            // Each kind starts again at the first Monday, though the kind before left the clock
            // seven weeks later, so the start is cleared first.
            request.Get<Honours>().Since = default;
            int[] ranks = [.. Enumerable.Range(0, 8).Select(week =>
            {
                World.Clock = new ManualClock(new DateTime(2026, 3, 2).AddDays(7 * week));
                return HonourRules.RankOf(request, kind);
            })];
            // Within the eight weeks the player must be first at least once and lower at least
            // once; being first throughout fails as well.
            Assert.True(ranks.Contains(1) && ranks.Max() > 1, $"{kind}: {string.Join(' ', ranks)}");
        }
    }

    static bool Wins(List<CardData> team, Rival rival)
    {
        var theirs = rival.Team.Decks[0].Select((id, place) =>
            Card(id, rival.Team.Cards.Heroines[id].Star, rival.Team.Cards.Heroines[id].Level, place)).ToList();
        var plan = new BattlePlan(eGameMode.Pvp);
        plan.MyDecks.Add(LineUp.OfDeck(team, Deck, bMyDeck: true));
        plan.OpponentDecks.Add(LineUp.OfDeck(theirs, Deck, bMyDeck: false));
        // The same seed for each battle makes the outcome depend on the two teams alone. The
        // simulator is one shared instance, so its result is read before the next Start, and
        // anything other than Win counts as not beaten.
        BattleSimulator.I.Start(plan, new Dice(5));
        return BattleSimulator.I.BATTLE_RESULT == eBattleResult.Win;
    }

    static CardData Card(int id, int star, int level, int place)
    {
        var card = new CardData(id, 0, inTheInventory: false) { Star = star };
        card.SetLevel(level);
        // Places count from 0, in the order in which the ids are listed.
        card.SetSlotIndex(Deck, place);
        return card;
    }
}
