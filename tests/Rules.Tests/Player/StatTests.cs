/*
 * Checks how a heroine's stats and power are put together from the tables, the player's belongings
 * and the level shared with the strongest cards. xunit makes a new instance for each case, so the
 * world field gives each one a new SmallWorld, which also resets the managers that cards read
 * from. The tests take cards with SmallWorld.Own or build a rival's card by hand, change
 * something, and read GetStat, GetOverall or LEVEL back.
 */
namespace Nivra.Rules.Tests;

public class StatTests
{
    readonly SmallWorld world = new SmallWorld()
        .Heroine(1)
        .Heroine(2)
        .Row("table_char_stat", 1, (2, 10))
        .Row("table_exp_char", 1, (7, 11213141))
        .Row("table_exp_char", 2, (6, 10), (7, 12213141))
        .Row("table_exp_char", 3, (7, 13213141))
        .Row("table_grade_data", 1)
        .Row("table_grade_data", 2, (5, 20))
        .Row("table_exp_affection", 1, (1, 100))
        .Row("table_exp_affection", 2, (1, 200), (3, 3))
        .Row("table_exp_affection", 3)
        .Row("table_enchance_lab", 1)
        .Row("table_enchance_lab", 2, (4, 50))
        .Row("table_grade_data_aide", 1, (5, 20))
        .Row("table_aide", 1, (6, 1), (8, 1000), (11, 100), (14, 1), (15, 500))
        .Row("table_aide", 2, (6, 2), (8, 1000), (14, 1), (15, 500))
        .Row("table_item", 1, (6, 11))
        .Row("table_item_equip", 1, (3, 1), (5, 70))
        .Row("table_char_skin", 1, (16, 1), (17, 20), (18, 1), (19, 500))
        .Row("table_monster_set_stage", 1, (2, 4), (22, 150))
        .Row("table_strategy_day_reward", 1, (18, 200));

    /// <summary>
    /// The slot names the aide by her key in the inventory, 500, and not by her id in table_aide.
    /// OthersCardsKnowNothingOfThePlayersThings relies on the same key.
    /// </summary>
    static void Wear(CardData card, int aideId, int level)
    {
        AideInventoryManager.I.Invenlist.Add(new AideData(aideId, 500) { Level = level, Star = 1 });
        card.SetAideSlotIndex(0, 500);
    }

    // One case for each term of the formula. The heroine is born with an attack of 1000.
    public static readonly TheoryData<string, float, Action<CardData>> Terms = new()
    {
        { "nothing", 1000, _ => { } },
        { "growth by level", 1020, card => card.SetLevel(3) },
        { "bonus of the level, on the grown stat", 1111, card => card.SetLevel(2) },
        { "bonus of the star", 1200, card => card.Star = 2 },
        { "lab", 1050, _ => PlayerData.I.EnchanceLabLevel = 2 },
        { "lab without a row", 1000, _ => PlayerData.I.EnchanceLabLevel = 9 },
        { "aide of her element: stats with their star, and the buff", 1170, card => Wear(card, 1, 1) },
        { "aide of another element: no buff", 1120, card => Wear(card, 2, 1) },
        { "aide that has grown", 1182, card => Wear(card, 1, 2) },
        { "affection", 1030, card => card.affectData.SetExp(150) },
        { "equipment, flat", 1070, card => { ItemInvenManager.I.AddItem(7, 1, 1, false); card.SetEquipSlotIndex(0, 7); } },
        { "any costume, flat and in percent", 1070, _ => InventoryManager.I.AddSkin(1) },
        { "monster set", 1500, card => card.SetMobBonusStat(MonsterSetTBL.GetData(1)!) },
        { "monster set at a strategy level", 3000, card => card.SetMobBonusStat(MonsterSetTBL.GetData(1)!, StrategyDayRewardTBL.GetData(1)) },
        { "star and lab: each from the own stat", 1260, card => { card.Star = 2; PlayerData.I.EnchanceLabLevel = 2; } },
    };

    /// <summary>
    /// Flat amounts and percentages mix. At level 2 the attack is (1000 + 10) × 1.1 = 1111. Aide 1
    /// brings 100, which her star raises to 120, and a buff of 5% of 1000, so 1170; her second
    /// level adds 10 × 1.2. The costume gives 20 and 5%. Star and lab multiply: 1000 × 1.2 × 1.05 =
    /// 1260, where adding both to the 1000 would make 1250.
    /// </summary>
    [Theory]
    [MemberData(nameof(Terms))]
    public void EachTermRaisesTheStat(string term, float attack, Action<CardData> change)
    {
        var card = SmallWorld.Own(1);
        // The cases are static and carry actions, because the tables and managers they touch are
        // filled only when the world field has been built.
        change(card);
        Assert.True(Math.Abs(attack - card.GetStat(STAT_TYPE.ATK)) < 0.01f, $"{term}: {card.GetStat(STAT_TYPE.ATK)}");
        Assert.Equal(5, card.GetStat(STAT_TYPE.CRI), 0.001f); // none of them touches the hundredths of a critical hit
    }

    [Fact]
    public void OthersCardsKnowNothingOfThePlayersThings()
    {
        // Aide, item and sync slot get the very keys that the rival uses below, so a lookup by key
        // alone would change her stat or level.
        PlayerData.I.EnchanceLabLevel = 2;
        AideInventoryManager.I.Invenlist.Add(new AideData(1, 500) { Level = 1, Star = 1 });
        ItemInvenManager.I.AddItem(7, 1, 1, false);
        PlayerData.I.SynchronizationList.Add(new(1) { nCardKey = 77 });
        var rival = new CardData(1, 77, false) { Star = 1 };
        rival.SetLevel(1);
        rival.SetAideSlotIndex(0, 500);
        rival.SetEquipSlotIndex(0, 7);
        Assert.Equal(1000, rival.GetStat(STAT_TYPE.ATK));

        // An aide handed over as an object does count, without any inventory: 1000 + (100 + 10) ×
        // 1.2 + 50 = 1182.
        rival.AttachAide(0, new AideData(1, 500) { Level = 2, Star = 1 });
        Assert.Equal(1182, rival.GetStat(STAT_TYPE.ATK), 0.01f);
        Assert.Equal(1, rival.LEVEL);
    }

    [Fact]
    public void ReadingStatsMakesNoGarbage()
    {
        var card = SmallWorld.Own(1, level: 2);
        Wear(card, 1, 1);
        InventoryManager.I.AddSkin(1);
        // One reading before the measurement lets whatever is allocated only once fall outside it.
        card.GetOverall(null);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++) card.GetOverall(null);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Theory]
    [InlineData(CARD_FORMATION_TYPE.Default_6p, 1000)]
    [InlineData(CARD_FORMATION_TYPE.Boss, 500)]
    [InlineData(CARD_FORMATION_TYPE.Default_3p, 800)]
    public void PowerDependsOnTheFormation(CARD_FORMATION_TYPE formation, int power)
    {
        // The values are percentages: Boss takes the 50 and Default_3p the 80, while Default_6p
        // leaves the 1000 as it is.
        world.Default(DefaultData.battle_point_correction_value_1p_att, 50).Default(DefaultData.battle_point_correction_value_3p_att, 80);
        var card = SmallWorld.Own(1);
        card.m_FormationType = formation;
        Assert.Equal(power, card.GetOverall(null));
    }

    [Fact]
    public void ASyncedCardFollowsTheSixthBest()
    {
        for (var id = 3; id <= 9; id++) world.Heroine(id);
        // Heroines 3 to 8 reach level 3 and 9 stays at 1, so the sixth best level is exactly 3.
        for (var id = 3; id <= 9; id++) SmallWorld.Own(id, level: id == 9 ? 1 : 3);
        var weak = SmallWorld.Own(1);
        var spare = new CardData(2, -1, true); // never met: an empty slot's -1 must not mean her
        PlayerData.I.SynchronizationList.Add(new(1) { nCardKey = weak.CardKey });
        PlayerData.I.SynchronizationList.Add(new(2) { nCardKey = -1 });
        // The slots were put into the list directly, so the shared level has to be computed by
        // hand here.
        InventoryManager.I.RecomputeSyncLevel();
        Assert.Equal((3, 3, 1), (weak.LEVEL, weak.GetSkillLevel(0), weak.Level));
        Assert.False(spare.isLevelSync);

        // LevelupCard sets the level and recomputes the shared one itself. With 1003 down at 2,
        // only five cards have level 3, and the sixth best is 2.
        InventoryManager.I.LevelupCard(1003, 2);
        Assert.Equal((2, 2), (weak.LEVEL, weak.GetSkillLevel(0)));
    }
}
