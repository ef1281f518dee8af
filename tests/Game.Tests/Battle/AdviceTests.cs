using Nivra.Server;
using static Nivra.Rules.Remedy;

namespace Nivra.Game.Tests;

/// <summary>What is said after a defeat has been tried, and whoever does it wins more.</summary>
[Collection("stage")]
public sealed class AdviceTests : IDisposable
{
    const int Stage = 305, Dust = 100001, Letter = 100021;

    readonly Player player = new();
    static readonly int[] heroines = [.. CharacterTBL.GetAlbumList().Take(9).Select(row => row.ReferenceID)];

    public void Dispose() => player.Dispose();

    public static TheoryData<Remedy, Action<Account>> Cases => new()
    {
        { FillTeam, account => account.Get<Decks>().Slots[0] = [.. heroines[..4], 0, 0] },
        { OtherTeam, account => heroines[6..].ToList().ForEach(her => account.Get<Cards>().Heroines[her].Level = 60) },
        { RaiseLowest, account => account.Get<Bag>().Add(Dust, 60_000) },
        { EmptyChest, account => account.Get<Idle>().Since = Day.Now.AddHours(-8) },
        { AddStar, account => account.Get<Cards>().Heroines[heroines[2]].Pieces = 100 },
        { WriteLetters, account => account.Get<Bag>().Add(Letter, 10) },
    };

    [Theory]
    [MemberData(nameof(Cases), DisableDiscoveryEnumeration = true)]
    public void TheBestThatCanBeDoneNowComesFirst(Remedy expected, Action<Account> change)
    {
        player.Change(account =>
        {
            account.Get<Campaign>().Normal.Clear(Stage - 1, deadCount: 0);
            account.Get<Profile>().Gold = 10_000_000;
            foreach (var (i, her) in heroines.Index()) account.Get<Cards>().Heroines[her] = new() { Star = 2, Level = i < 6 ? 15 : 1 };
            account.Get<Decks>().Slots[0] = heroines[..6];
            account.Get<Bag>().Items.Clear();
            change(account);
        });
        if (expected is not (FillTeam or OtherTeam))
            DeckManager.I.ChangeDeck(DECK_INDEX.E_NORMAL_1,
                AutoTeam.Of(AutoTeam.Candidates(DECK_INDEX.E_NORMAL_1, PROPERTY.NONE, [])));
        StageManager.I.ApplyStage(STAGE_DIFFICULTY_TYPE.NORMAL, Stage);
        BattleSimulator.I.Start(eGameMode.Stage);
        var (shown, luck) = (BattleSimulator.I.MyDeckData, World.Random = new Random(5));

        var rematch = new Rematch(BattlePlan.Of(eGameMode.Stage));
        Assert.All(rematch.Play(), _ => { });
        Assert.Equal(expected, rematch.Helps[0].Remedy);
        Assert.Same(shown, BattleSimulator.I.MyDeckData);
        Assert.Equal(new Random(5).Next(), luck.Next());
    }
}
