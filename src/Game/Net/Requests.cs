/*
 * Passes what IRequests asks for on to the static calls of NetManager, handing each the caller's
 * done unchanged. The arena requests first choose between the single and the team call; no state
 * is kept here.
 */
namespace Nivra.Game;

/// <summary>What the player's state asks for by itself.</summary>
sealed class Requests : IRequests
{
    public void EnchancelabLevelUp(eLabType lab, Action<bool> done) => NetManager.EnchancelabLevelUp(lab, done);
    public void BuyFreeProduct(int product, Action<bool> done) => NetManager.BuyFreeProduct(product, done);

    public void ArenaRanking(eArenaType arena, Action<bool> done)
    {
        // Only single is tested, here and in the methods below: any other value of eArenaType goes
        // to the team arena.
        if (arena == eArenaType.single) NetManager.SingleArenaRanking(done);
        else NetManager.TeamArenaRanking(done);
    }

    public void ArenaBattleRecord(eArenaType arena, Action<bool> done)
    {
        if (arena == eArenaType.single) NetManager.SingleArenaBattleRecord(done);
        else NetManager.TeamArenaBattleRecord(done);
    }

    public void ArenaOpponentDeck(eArenaType arena, int user, Action<bool> done)
    {
        if (arena == eArenaType.single) NetManager.SingleArenaOpponentDeck(user, done);
        else NetManager.TeamArenaOpponentDeck(user, done);
    }

    public void ArenaPlayReward(eArenaType arena, Action<bool> done)
    {
        // The team call has another name here: TeamArenaRankReward, not PlayReward.
        if (arena == eArenaType.single) NetManager.SingleArenaPlayReward(done);
        else NetManager.TeamArenaRankReward(done);
    }
}
