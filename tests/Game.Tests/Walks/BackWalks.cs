/*
 * Goes deep into the game by different ways and then checks the names of the screens that the back
 * key shows on the way home. WayBack does the walking and Top tells it where it is, so a test
 * needs only to compare one string.
 */
using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>Back leads to each place from which the player came, once, and to nothing that he has left for good.</summary>
public sealed class BackWalks : Walk
{
    /// <summary>
    /// The newest popup goes before the page beneath it. Null means the lobby, where neither is
    /// open.
    /// </summary>
    static baseUI? Top => GlobalUI.BackList is [.., var popup] ? popup : GlobalUI.Get<TopbarUI>().CurrentScene;

    /// <summary>What the back key shows, step by step, as far as the lobby.</summary>
    string WayBack()
    {
        // Notes what is on top after each step, not where it began: from a shop opened over the
        // arena comes "ArenaUI ContentsListUI home". Two screens that lead to each other would
        // never end, hence the limit of 20.
        List<string> seen = [];
        while (Top != null)
        {
            Assert.True(seen.Count < 20, $"No way leads home: {string.Join(" ", seen)}");
            Back();
            Linger(.5);
            seen.Add(Top?.GetType().Name ?? "home");
        }
        return string.Join(" ", seen);
    }

    [Fact]
    public void FromTheShopToTheArenaWithoutTheDefeat()
    {
        Change(account =>
        {
            foreach (var heroine in account.Get<Cards>().Heroines.Values.Where(card => card.Star > 0)) heroine.Level = 1;
        });
        Tap(Texts.Adventure);
        Tap(Texts.Arena);
        Tap(Texts.Duel);
        Tap(Texts.ClearAtOnce);
        Tap(Texts.SetOut);
        See(UI_TYPE.FirstBuyBenefitPopup);
        Tap(Texts.ToShop);
        See(UI_TYPE.ShopPopup);
        // The result of the lost duel lies between the arena and the shop on the way there, but
        // must not come up again on the way back.
        Assert.Equal("ArenaUI ContentsListUI home", WayBack());
    }

    [Fact]
    public void FromTheRibbonsToTheExchangeAndFromAnotherHeroineNotToHerAgain()
    {
        Tap(Texts.Heroines);
        // Needs a heroine whom he owns and who has a costume that he lacks, or there would be
        // nothing to get with ribbons.
        Tap<CardData>(card => card.Star > 0 && SkinTBL.GetSkinList(card.BaseData.ReferenceID)!.Exists(IsWanted));
        Tap(Texts.Affection);
        Tap(Texts.Costumes);
        Tap<SkinReferenceData>(IsWanted);
        Tap(Texts.GetCostume);
        Tap(Texts.GetRibbons);
        See(UI_TYPE.ShopPopup);
        Back();
        See(Texts.GetRibbons);

        Tap<TradeShopType>(shop => shop == TradeShopType.NivraShop);
        Linger(1);
        // Searches only within the exchange, as other pages may show items of the same kind.
        Pointer.Tap(Tour.Shown<UI_ItemInfo>(GlobalUI.Get<TradeShopUI>()).First());
        Tap(Texts.View);
        // The first heroine's page is missing here: viewing another one from the exchange replaces
        // her.
        Assert.Equal("TradeShopUI InventoryUI home", WayBack());

        static bool IsWanted(SkinReferenceData costume) => !CostumeItem.IsOwned(costume);
    }

    [Fact]
    public void FromTheViewToTheButtonsAndFromTheShopToTheOpenPage()
    {
        Tap(Texts.Adventure);
        Tap(Texts.Look);
        // While he looks at the view the buttons are gone, and the first Back only brings them
        // back instead of leaving the page.
        Assert.False(CanTap(Texts.Album));
        Back();
        Tap(Texts.Album);
        Tap(Texts.JourneyStories);
        Assert.False(CanRead(Texts.FestivalStories));
        Tap("buttons/plus", place: 1); // in the purse, which is a button, too
        See(UI_TYPE.ShopPopup);
        Back();
        // The same check as before the shop: if the album had been opened anew at its first page,
        // the other stories would be readable.
        Assert.False(CanRead(Texts.FestivalStories));
        Assert.Equal("AlbumUI ContentsListUI home", WayBack());
    }
}
