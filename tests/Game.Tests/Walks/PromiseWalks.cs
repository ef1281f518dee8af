/*
 * Compares what the client offers or shows with what the server accepts, for names, stars,
 * costumes, the dungeons' dots and the power of teams. Most walks set up an account, act through a
 * screen or NetManager, and read the result from the client's managers. The last one checks that
 * the listed atlases have pages.
 */
using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>What a screen allows or announces, the server does.</summary>
public sealed class PromiseWalks : Walk
{
    [Fact]
    public void TheLongestNameIsTaken()
    {
        Tap(Icons.Portrait(PlayerData.I.ProfileCardID));
        Tap(Texts.ChangeName);
        // Sixteen letters, spaces included.
        Write("Keeper of Lights");
        Tap(Texts.Rename);
        Assert.Equal("Keeper of Lights", PlayerData.I.UserID);
    }

    [Fact]
    public void AStarCostsNoGold()
    {
        Change(account => account.Get<Profile>().Gold = 0);
        var heroine = InventoryManager.I.Invenlist.First(card => card.IsUpgrade());
        var star = heroine.Star;
        Assert.True(Ask(done => NetManager.SetCardUpgrade(heroine.CardKey, done)));
        Assert.Equal(star + 1, heroine.Star);
    }

    [Fact]
    public void ACostumeThatIsWonAgainIsWorthItsPrice()
    {
        var costume = TradeShopListTBL.All.First(ware => ware.sale_item_type == REWARD_ITEM_TYPE.NIVRA_COSTUME
            && !InventoryManager.I.IsSkin(ware.sale_item_id));
        var ribbons = ItemInvenManager.I.GetItemCount(costume.cost_item_id);
        var prize = new DropItem_Info(costume.sale_item_type, costume.sale_item_id, 1);
        // The first makes the costume his; the second finds it there and turns into its price, in
        // the currency that the shop asks for it.
        Give(prize, prize);
        Assert.True(InventoryManager.I.IsSkin(costume.sale_item_id));
        Assert.Equal(ribbons + costume.Price, ItemInvenManager.I.GetItemCount(costume.cost_item_id));
    }

    [Fact]
    public void TheDungeonsDotsChangeWithTheDay()
    {
        Assert.Equal([PROPERTY.FIRE, PROPERTY.WIND], Dotted());
        PassMidnight();
        Assert.Equal([PROPERTY.WATER, PROPERTY.LIGHT], Dotted());

        static IEnumerable<PROPERTY> Dotted() => Enum.GetValues<PROPERTY>().Where(AttributeDungeonManager.I.IsIssue);
    }

    [Fact]
    public void TheServersPowerIsItsOwn()
    {
        var cards = new Cards();
        var before = Rival.All(1)[0].Team.Power(cards);
        // These skins go to the client alone. If the server's sum borrowed from the client's
        // inventory, it would rise here.
        foreach (var skin in SkinTBL.All) InventoryManager.I.AddSkin(skin.ReferenceID);
        Assert.Equal(before, Rival.All(1)[0].Team.Power(cards));

        cards.Skins.UnionWith(SkinTBL.All.Select(skin => skin.ReferenceID));
        Assert.True(Rival.All(1)[0].Team.Power(cards) > before);
        // Loads the account again, so that the client forgets skins that the server never gave.
        Restart();
    }

    [Fact]
    public void EveryListedAtlasIsBaked() =>
        Assert.All(SpriteAtlasTBL.GetList()!, atlas => Assert.NotEmpty(Atlases.PagesOf(atlas.AtlasName)));
}
