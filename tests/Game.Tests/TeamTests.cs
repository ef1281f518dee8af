/*
 * Arranges teams through Team and saves them on the server, then loads them again to see what was
 * kept. The constructor gives the player cards, activates them and restarts, so that the first
 * deck is loaded from saved state. Changes stay in Team until Save; Load replaces them with what
 * the deck manager holds.
 */
namespace Nivra.Game.Tests;

/// <summary>Teams arranged before a battle, saved by the real server.</summary>
[Collection("stage")]
public sealed class TeamTests : IDisposable
{
    readonly Player player = new();
    readonly Team team = new();

    public TeamTests()
    {
        player.Give(CharacterTBL.GetAlbumList().Take(12).Select(row => new DropItem_Info(REWARD_ITEM_TYPE.CARD, row.ReferenceID, 100)));
        // The filter depends on a state that activation changes, so the cards are copied into an
        // array before the first request.
        foreach (var card in InventoryManager.I.Invenlist.Where(card => card.IsActiveCard()).ToArray())
            Assert.True(Player.Ask(done => NetManager.SetCardActive(card, done)));
        player.Restart();
        Decks.CURRENT_DECK_USE_TYPE = DECK_USE_TYPE.E_STAGE;
        team.Load(DECK_INDEX.E_NORMAL_1);
    }

    static DeckManager Decks => DeckManager.I;
    bool Save() => Player.Ask(team.Save);
    /// <summary>
    /// An empty place counts as 0, so two arrangements are equal only if the gaps are in the same
    /// places too.
    /// </summary>
    int[] Keys => [.. team.Places.Select(card => card?.CardKey ?? 0)];

    public void Dispose() => player.Dispose();

    /// <summary>
    /// Answers each request with a code other than success and a new token, without reaching the
    /// server.
    /// </summary>
    sealed class Refusal : ITransport
    {
        public Task<string> Post(string path, string body) => Task.FromResult("""{"oCode":"3001","oCorvAccessToken":"next"}""");
    }

    [Fact]
    public void ATeamIsFoundAgainAsItWasArrangedAlsoAfterARefusal()
    {
        team.Fill(team.Others(PROPERTY.NONE, [], withTeam: true));
        Assert.True(Save());
        // The refusal's answer brings another token, so the valid one is kept here and put back
        // before the server is used again.
        var (token, saved) = (PlayerData.I.oCorvAccessToken, Keys);

        team.TakeOut(0);
        NetManager.Init(new Refusal());
        Assert.False(Save());
        var arranged = Keys;
        // Loading after the refusal must give the saved team, not the arrangement that failed.
        team.Load(team.Deck);
        Assert.Equal(saved, Keys);

        NetManager.Init(player.Transport);
        PlayerData.I.oCorvAccessToken = token;
        team.TakeOut(0);
        Assert.True(Save());
        player.Restart();
        team.Load(DECK_INDEX.E_NORMAL_1);
        Assert.Equal(arranged, Keys);
    }

    [Fact]
    public void TheSixBestStandInTheOrderOfTheirClasses()
    {
        var best = team.Others(PROPERTY.NONE, [], withTeam: true);
        Assert.True(best.Count >= 6);
        team.Choose(2);
        team.Fill(best);
        Assert.Equal(best.Take(6).ToHashSet(), team.Cards.ToHashSet());
        // Indexed by class number: class 1 sorts as 2 and class 2 as 1, the others keep their
        // number.
        int[] order = [0, 2, 1, 3, 4, 5]; // by number of class: fighters stand behind defenders
        Assert.Equal(team.Cards.OrderBy(card => order[(int)card.BaseData.Class]), team.Cards);
        Assert.DoesNotContain(team.Cards[0], team.Others(PROPERTY.NONE, []));
        // Filling the team leaves the place chosen before as the next one.
        Assert.Equal(2, team.Next);
    }

    [Fact]
    public void HeroinesServeOneTeamOfAHardStageButAnyOfTheUsualOnes()
    {
        var (first, second) = (DECK_INDEX.E_HARD_STAGE_1, DECK_INDEX.E_HARD_STAGE_2);
        team.Load(first);
        team.TakeOut(0);
        var one = team.Others(PROPERTY.NONE, [])[0];
        team.Put(one);
        team.Save(Assert.True);
        team.Load(second);
        // She is missing only when the decks that exclude each other are named; with an empty list
        // she may be picked again.
        Assert.DoesNotContain(one, team.Others(PROPERTY.NONE, [first, second]));
        Assert.Contains(one, team.Others(PROPERTY.NONE, []));
        Assert.Equal((1, 0), (team.CountOf(first), team.CountOf(second)));

        // A stage with a single team may borrow from those that rest.
        team.Resting = [first];
        team.Put(one);
        team.Save(Assert.True);
        // Saving her in the second team takes her out of the first, which was named as resting.
        Assert.Equal((0, 1), (team.CountOf(first), team.CountOf(second)));
        player.Restart();
        Assert.Equal([one.CardKey], Decks.GetDeckCardList(second).Select(card => card.CardKey));
    }

    [Fact]
    public void NobodyStandsInTwoTeamsOfTheTeamArena()
    {
        DECK_INDEX[] teams = [DECK_INDEX.E_PVP_3VS3_1, DECK_INDEX.E_PVP_3VS3_2, DECK_INDEX.E_PVP_3VS3_3];
        List<CardData> bench = [];
        team.Load(teams[0]);
        // One call fills the three teams in turn, and the bench is read in the callback, once they
        // are done.
        team.Fill(team.Others(PROPERTY.NONE, teams, withTeam: true), () => bench = team.Others(PROPERTY.NONE, teams), teams);
        Player.Frames(10);
        var second = Decks.GetDeckCardList(teams[1]);
        Assert.NotEmpty(second);
        Assert.Empty(bench.Intersect(second));

        team.TakeOut(0);
        team.Put(second[0]);
        // A card of the second team put into the first makes the save fail.
        Assert.False(Save());
    }

    [Fact]
    public void AnEmptiedTeamIsNotSaved()
    {
        team.Put(team.Others(PROPERTY.NONE, [])[0]);
        Assert.True(Save());
        var before = Decks.GetDeckCardCount(team.Deck);
        for (var place = 0; place < team.Places.Count; place++) team.TakeOut(place);
        // Save reports success for an empty team, yet loading the deck again brings back the
        // members saved before.
        team.Save(Assert.True);
        team.Load(team.Deck);
        Assert.Equal(before, team.Cards.Count);
    }
}
