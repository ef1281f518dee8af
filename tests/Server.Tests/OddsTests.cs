/*
 * Draws 40,000 times from summon banners and from an item box, then compares how often each reward
 * came up with the ratios in the game tables. The constructor sets the static clock and random
 * source, and xUnit runs it anew for each case, so each one starts from the same seed. Both tests
 * hand their counts to Near, which decides how far a share may stray.
 */
using Nivra.Rules;
using Nivra.Rules.Tests;

namespace Nivra.Server.Tests;

/// <summary>What is drawn keeps to the odds that players read. Few enough draws to be quick, enough to tell a wrong column.</summary>
public sealed class OddsTests
{
    readonly Account account = new(1, new Store(":memory:"));

    public OddsTests()
    {
        GameData.Load();
        World.Clock = new ManualClock(new DateTime(2026, 3, 4));
        World.Random = new Random(11);
    }

    /// <summary>Five times the spread that chance explains.</summary>
    static void Near(double chance, int found, int draws, string what)
    {
        // For a chance of 1% and 40,000 draws this is about 0.25%, so shares from 0.75% to 1.25%
        // pass. The added 1/draws keeps it above zero for a chance of 0, where a single hit
        // already fails.
        var spread = 5 * Math.Sqrt(chance * (1 - chance) / draws) + 1.0 / draws;
        Assert.True(Math.Abs((double)found / draws - chance) < spread, $"{what}: {(double)found / draws:P2} instead of {chance:P2}");
    }

    [Theory]
    [InlineData(2, "SummonEvent")]
    [InlineData(7, "AideSummonEvent")]
    public void Summons(int banner, string call)
    {
        const int draws = 40_000;
        var row = SummonListTBL.GetData(banner)!;
        var isHeroine = row.eSummonType == SummonType.Nivra;
        Dictionary<int, int> whole = [];
        for (var i = 0; i < draws; i++)
        {
            // Ruby is refilled and the cards are emptied before each call, so whatever is awake
            // afterwards came from this one draw.
            account.Get<Profile>().Ruby = 100_000;
            account.Get<Cards>().Heroines.Clear();
            account.Get<Cards>().Aides.Clear();
            Calls.All[call](new Request(call, new() { ["pSummonListID"] = $"{banner}", ["pSummonCount"] = "1", ["pAds"] = "False" }, account), new Reply());
            var cards = account.Get<Cards>();
            var awake = cards.Heroines.Where(card => card.Value.Star > 0).Select(card => card.Key)
                .Concat(cards.Aides.Where(aide => aide.Value.Star > 0).Select(aide => aide.Key));
            foreach (var id in awake) whole[id] = whole.GetValueOrDefault(id) + 1;
        }

        var grades = (isHeroine ? SummonGradeTBL.GetData(row.nSummonGradeID) : AideSummonGradeTBL.GetData(row.nSummonGradeID))!;
        // Grade ratios count in millionths, so 30,000 means 3%. The indexer throws if the guest
        // never came up at all.
        Near(grades.nGradeRatio[8] / 1e6, whole[grades.nPickupCardID], draws, "the guest");
        for (var grade = 0; grade < 4; grade++)
        {
            // Grades 0 to 3 have their ratios at entries 0, 2, 4 and 6. A card's chance is its
            // grade's chance times its part of the pool's summed ratios.
            var pool = (isHeroine ? SummonDetailTBL.GetSummonDetailGrade(row.nSummonGradeID, grade) : AideSummonDetailTBL.GetSummonDetailGrade(row.nSummonGradeID, grade))!;
            foreach (var card in pool)
                Near(grades.nGradeRatio[grade * 2] / 1e6 * card.nRatio / pool.Sum(other => other.nRatio), whole.GetValueOrDefault(card.nCardID), draws, $"card {card.nCardID}");
        }
    }

    [Fact]
    public void Boxes()
    {
        const int draws = 40_000;
        var box = ItemBoxTBL.GetItemBoxGroupList(1002);
        var found = Enumerable.Range(0, draws).Select(_ => Rewards.Draw(1002)).CountBy(reward => (reward.eType, reward.nID, reward.nCount)).ToDictionary();
        // Rows with the same type, id and count look alike once drawn, so their ratios are added
        // up. The cast to long makes the key's type match that of the drawn rewards.
        Assert.All(box.GroupBy(entry => (entry.ItemType, entry.ItemID, (long)entry.ItemCount)), entry =>
            Near((double)entry.Sum(row => row.Ratio) / box.Sum(row => row.Ratio), found.GetValueOrDefault(entry.Key), draws, $"{entry.Key}"));
    }
}
