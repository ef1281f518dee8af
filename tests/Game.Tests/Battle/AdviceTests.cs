/*
 * Loses or fights a battle with a prepared account and checks which remedy Rematch puts first.
 * Prepare builds the same modest account each time and lets the case change it, the simulator
 * fights the battle where a test needs one, and First replays it with the remedies and reads the
 * best. The nine heroines are used by position: 0 to 5 are the team, 6 to 8 stay at home.
 */
using Nivra.Server;
using static Nivra.Rules.Remedy;

namespace Nivra.Game.Tests;

/// <summary>What is said after a defeat has been tried, and whoever does it wins more.</summary>
[Collection("stage")]
public sealed class AdviceTests : IDisposable
{
    const int Dust = 100001, Seed = 100002, Letter = 100021;

    readonly Player player = new();
    static readonly int[] heroines = [.. CharacterTBL.GetAlbumList().Take(9).Select(row => row.ReferenceID)];

    public void Dispose() => player.Dispose();

    /// <summary>
    /// Each case names the remedy expected, the stage and the one change that makes this remedy the
    /// best. The change is applied last, so it overrides what Prepare has set.
    /// </summary>
    public static TheoryData<Remedy, int, Action<Account>> Cases => new()
    {
        { FillTeam, 305, account => account.Get<Decks>().Slots[0] = [.. heroines[..4], 0, 0] },
        { OtherTeam, 305, account => heroines[6..].ToList().ForEach(her => account.Get<Cards>().Heroines[her].Level = 60) },
        { RaiseLowest, 305, account => account.Get<Bag>().Add(Dust, 60_000) },
        {
            RaiseAndTake, 301, account =>
            {
                // A heroine at home with six stars but level 1: she is worth taking only once she
                // has been raised, and the dust and seeds for that are given.
                account.Get<Cards>().Heroines[heroines[6]].Star = 6;
                account.Get<Bag>().Add(Dust, 640);
                account.Get<Bag>().Add(Seed, 40);
            }
        },
        { EmptyChest, 305, account => account.Get<Idle>().Since = Day.Now.AddHours(-8) },
        {
            WearBest, 305, account =>
            {
                foreach (var gear in ItemEquipTBL.All.Where(row => row.Grade == 3)) account.Get<Bag>().Add(gear.ReferenceID, 6);
            }
        },
        { AddStar, 305, account => account.Get<Cards>().Heroines[heroines[2]].Pieces = 100 },
        { ChangePlaces, 301, _ => { } },
        { TryAgain, 208, _ => { } },
        { WriteLetters, 305, account => account.Get<Bag>().Add(Letter, 10) },
    };

    /// <summary>
    /// The cases hold delegates, which xUnit can't serialize, so they are enumerated when the test
    /// runs and not at discovery.
    /// </summary>
    [Theory]
    [MemberData(nameof(Cases), DisableDiscoveryEnumeration = true)]
    public void TheBestThatCanBeDoneNowComesFirst(Remedy expected, int stage, Action<Account> change)
    {
        Prepare(stage, change);
        // The other cases begin with the automatic team, so that a better choice of heroines
        // doesn't come before the remedy they are about.
        if (expected is not (FillTeam or OtherTeam))
            DeckManager.I.ChangeDeck(DECK_INDEX.E_NORMAL_1,
                AutoTeam.Of(AutoTeam.Candidates(DECK_INDEX.E_NORMAL_1, PROPERTY.NONE, [])));
        BattleSimulator.I.Start(eGameMode.Stage);
        // The assignment's value is the generator itself, so luck is the very object the game now
        // draws from.
        var (shown, luck) = (BattleSimulator.I.MyDeckData, World.Random = new Random(5));

        Assert.Equal(expected, First(eGameMode.Stage).Remedy);
        Assert.Same(shown, BattleSimulator.I.MyDeckData);
        // A fresh generator with the same seed gives the same first number only if the rematch has
        // drawn nothing from the game's own.
        Assert.Equal(new Random(5).Next(), luck.Next());
    }

    [Fact]
    public void WhoIsFarTooWeakElsewhereGoesOnWithHisJourney()
    {
        Prepare(205, _ => { });
        TowerManager.I.ApplyStage(1100);
        Assert.Equal(GoOn, First(eGameMode.Tower).Remedy);
    }

    /// <summary>
    /// Her own level counts for nothing. A guide at home is named only while she is the lowest; nobody leaves level 10 without
    /// seeds.
    /// </summary>
    [Theory]
    [InlineData(15, 5, 6)]
    [InlineData(10, 12, 2)]
    public void WhoSitsInTheConstellationRisesWithTheLowestOfHerGuides(int inTeam, int atHome, int named)
    {
        // In the first case heroine 6, at home with level 5, is below the team's 15 and is named.
        // In the second, heroine 1 is at 10 and can't rise without seeds, and heroine 6 at 12
        // isn't the lowest, so heroine 2 with her 15 is named.
        Prepare(305, account =>
        {
            account.Get<SyncSlots>().Slots = [new() { Heroine = heroines[0] }];
            account.Get<Cards>().Heroines[heroines[0]].Level = 1;
            account.Get<Cards>().Heroines[heroines[1]].Level = inTeam;
            account.Get<Cards>().Heroines[heroines[6]].Level = atHome;
            account.Get<Bag>().Add(Dust, 60_000);
        });
        var help = First(eGameMode.Stage);
        Assert.Equal((RaiseLowest, heroines[named]), (help.Remedy, help.Who!.BaseData.ReferenceID));
    }

    /// <summary>Six heroines at level 15 and three at home stand before a stage, with nothing but gold.</summary>
    void Prepare(int stage, Action<Account> change)
    {
        player.Change(account =>
        {
            // Clears up to the last row below the stage, which relies on the table being in
            // ascending order.
            account.Get<Campaign>().Normal.Clear(StageTBL.All.Last(row => row.ReferenceID < stage).ReferenceID, deadCount: 0);
            account.Get<Profile>().Gold = 10_000_000;
            foreach (var (i, her) in heroines.Index())
                account.Get<Cards>().Heroines[her] = new() { Star = 2, Level = i < 6 ? 15 : 1 };
            account.Get<Decks>().Slots[0] = heroines[..6];
            account.Get<Bag>().Items.Clear();
            change(account);
        });
        StageManager.I.ApplyStage(STAGE_DIFFICULTY_TYPE.NORMAL, stage);
    }

    static Help First(eGameMode mode)
    {
        var rematch = new Rematch(BattlePlan.Of(mode));
        // Assert.All walks the whole sequence, and that is what plays the rematches; Helps is read
        // only afterwards.
        Assert.All(rematch.Play(), _ => { });
        return rematch.Helps[0];
    }
}
