using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>Back leads to each place from which the player came, once, and to nothing that he has left for good.</summary>
public sealed class BackWalks : Walk
{
    static baseUI? Top => GlobalUI.BackList is [.., var popup] ? popup : GlobalUI.Get<TopbarUI>().CurrentScene;

    /// <summary>What the back key shows, step by step, as far as the lobby.</summary>
    string WayBack()
    {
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
        Assert.Equal("ArenaUI ContentsListUI home", WayBack());
    }
}
