/*
 * Turns the game's tables into ways of exchanging one thing for others, and looks for those that
 * give back too much of what was paid. The constructor loads the tables, gathers the ways from
 * Shops, Boxes, Summons and SparePieces, and stores under each thing what one of it brings.
 * No_circle_gains then takes each currency of the shops, works out how much of it each thing can
 * become, and reports ways of spending it that return more than .8.
 */
using static Nivra.Rules.REWARD_ITEM_TYPE;

namespace Nivra.Rules.Tests;

/// <summary>Nothing pays for itself: whoever trades, summons and opens boxes in a circle has less at its end.</summary>
public sealed class EconomyTests
{
    /// <summary>What comes, on the average, for one of what is given.</summary>
    readonly ILookup<(REWARD_ITEM_TYPE Kind, int Id), (string How, List<((REWARD_ITEM_TYPE, int) What, double Count)> Gain)> ways;

    readonly Findings findings = new();

    public EconomyTests()
    {
        GameData.Load();
        // The division makes ways comparable: 20 pieces for a price of 10 count as 2. Ways without
        // a positive price drop out first, as they can't be divided.
        ways = Shops().Concat(Boxes()).Concat(Summons()).Concat(SparePieces()).Where(way => way.Price > 0)
            .ToLookup(way => way.From, way => (way.How, way.Gain.Select(part => (part.What, part.Count / way.Price)).ToList()));
    }

    /// <summary>
    /// Gain is what the whole Price buys, not yet what one of From buys.
    /// </summary>
    record Way(string How, (REWARD_ITEM_TYPE, int) From, double Price, IEnumerable<((REWARD_ITEM_TYPE, int) What, double Count)> Gain);

    /// <summary>
    /// Free rubies count as the same currency as the others; kept apart, a circle through both
    /// would go unseen.
    /// </summary>
    static (REWARD_ITEM_TYPE, int) Thing(REWARD_ITEM_TYPE kind, int id) => kind == RUBY_FREE ? (RUBY, 0) : (kind, id);

    static int Value(DefaultData key) => DefaultDataTBL.GetData(key);

    static IEnumerable<Way> Shops() => TradeShopListTBL.All.Select(ware => new Way($"ware {ware.ReferenceID}",
        Thing(ware.cost_item_type, ware.cost_item_id), ware.Price, [(Thing(ware.sale_item_type, ware.sale_item_id), ware.sale_item_value)]));

    /// <summary>Where the player chooses, each choice is a way of its own.</summary>
    static IEnumerable<Way> Boxes()
    {
        foreach (var item in ItemTBL.All)
        {
            // Ratios are weights: with 30 and 70 in a random box, an entry of 10 pieces at 30
            // counts as 3.
            var (box, thing) = (ItemBoxTBL.GetItemBoxGroupList(item.CategoryValue), Thing(ITEM, item.ReferenceID));
            var all = box.Sum(entry => entry.Ratio);
            if (item.MainCategory == ITEM_CATEGORY.RANDOM_BOX)
                yield return new($"item {item.ReferenceID}", thing, 1,
                    box.Select(entry => (Thing(entry.ItemType, entry.ItemID), (double)entry.ItemCount * entry.Ratio / all)));
            if (item.MainCategory == ITEM_CATEGORY.SELECT_BOX)
                foreach (var entry in box)
                    yield return new($"item {item.ReferenceID}", thing, 1, [(Thing(entry.ItemType, entry.ItemID), entry.ItemCount)]);
            // SubCategory is how many are used up for one of the item made: at 50, each counts as
            // a fiftieth of it.
            if (item.MainCategory is ITEM_CATEGORY.SUBCARD_MAT or ITEM_CATEGORY.CRAFT && item.CategoryValue > 0)
                yield return new($"item {item.ReferenceID}", thing, item.SubCategory, [(Thing(ITEM, item.CategoryValue), 1)]);
        }
    }

    static IEnumerable<Way> Summons() => SummonListTBL.All.SelectMany(banner =>
    {
        var (isHeroine, whole) = (banner.eSummonType == SummonType.Nivra, Value(DefaultData.summon_perpect_piece_count));
        var kind = isHeroine ? CARD : AIDE;
        var odds = (isHeroine ? SummonGradeTBL.GetData(banner.nSummonGradeID) : AideSummonGradeTBL.GetData(banner.nSummonGradeID))!;
        int[] few = [Value(DefaultData.summon_1_piece_ratio), Value(DefaultData.summon_2_piece_ratio), Value(DefaultData.summon_3_piece_ratio)];
        // Average number of pieces when no whole card comes: chances of 60, 30 and 10 make (60 +
        // 60 + 30) / 100 = 1.5.
        var some = few.Select((chance, i) => (double)chance * (i + 1)).Sum() / few.Sum();
        List<((REWARD_ITEM_TYPE, int), double)> gain = [];
        // The odds stand in pairs, the whole card before its pieces: index 4 is a whole card of
        // grade 2, index 5 some pieces of one.
        for (var grade = 0; grade < odds.nGradeRatio.Length; grade++)
            Draw(grade / 2, (double)odds.nGradeRatio[grade] / odds.nTotalRatio * (grade % 2 == 0 ? whole : some));
        // Who draws often enough gets somebody legendary, or the guest.
        Draw(3, (double)whole / banner.nCount_mileage);
        // One draw costs a ticket or a tenth of the price of ten; 10.0 keeps the fraction.
        return (Way[])[new($"summon {banner.ReferenceID}", Thing(ITEM, banner.nCostItemID), 1, gain),
            new($"summon {banner.ReferenceID}", Thing(RUBY, 0), banner.nCost10 / 10.0, gain)];

        // Splits the pieces over the grade's pool by nRatio. A card may be added several times, as
        // Becomes sums the parts.
        void Draw(int grade, double pieces)
        {
            var pool = (isHeroine ? SummonDetailTBL.GetSummonDetailGrade(banner.nSummonGradeID, Math.Min(grade, 3))
                : AideSummonDetailTBL.GetSummonDetailGrade(banner.nSummonGradeID, Math.Min(grade, 3)))!;
            gain.AddRange(pool.Select(card => (Thing(kind, card.nCardID), pieces * card.nRatio / pool.Sum(other => other.nRatio))));
        }
    });

    /// <summary>Of those who have all their stars.</summary>
    static IEnumerable<Way> SparePieces() =>
    [
        .. CharacterTBL.GetAlbumList().Select(row => Spare(CARD, row.ReferenceID, row.BoneStar, DefaultData.character_mileage_item_id,
            DefaultData.character_summon_mileage_normal_piece_value)),
        .. AideTBL.GetAlbumList().Select(row => Spare(AIDE, row.ReferenceID, row.BoneStar, DefaultData.aide_mileage_item_id,
            DefaultData.aide_summon_mileage_normal_piece_value)),
    ];

    /// <summary>
    /// The sum is done on the key and not on its value: grade 1 reads worth itself, grade 3 the key
    /// two places after it. So the keys of the grades must follow one another in DefaultData.
    /// </summary>
    static Way Spare(REWARD_ITEM_TYPE kind, int id, int grade, DefaultData stars, DefaultData worth) =>
        new($"{kind} {id}", Thing(kind, id), 1, [(Thing(ITEM, Value(stars)), Value(worth + grade - 1))]);

    [Fact]
    public void No_circle_gains()
    {
        foreach (var currency in TradeShopListTBL.All.Select(ware => Thing(ware.cost_item_type, ware.cost_item_id)).Distinct())
        {
            // How much of the currency each thing can become in the end; longer circles than these nobody finds.
            var worth = new Dictionary<(REWARD_ITEM_TYPE, int), double> { [currency] = 1 };
            // Each round takes the best way of each thing at the worths known so far; what leads
            // nowhere stays at 0. The currency itself is left out and stays 1. A box with 5 of it
            // becomes worth 5, and a token that buys two such boxes 10.
            for (var step = 0; step < 6; step++)
                foreach (var thing in ways.Where(thing => thing.Key != currency))
                    worth[thing.Key] = thing.Max(way => Becomes(way.Gain));
            // The bound lies below a real gain: 90 back for 100 is .9 and is reported.
            foreach (var (how, gain) in ways[currency])
                if (Becomes(gain) > .8) findings.Add("Pays for itself", $"{currency} by {how}: {Becomes(gain):F2}");

            double Becomes(List<((REWARD_ITEM_TYPE, int) What, double Count)> gain) =>
                gain.Sum(part => part.Count * worth.GetValueOrDefault(part.What));
        }
        findings.Report();
    }
}
