namespace Nivra.Game.Tests;

[Collection("stage")]
public sealed class AccountTests
{
    [Fact]
    public void ANewAccountIsMadeAndSurvivesARestart()
    {
        using var player = new Player();
        var me = PlayerData.I;
        Assert.True(me.bFirstEnter);
        Assert.Equal((1, 1, 0), (me.UserLevel, me.EnchanceLabLevel, me.TutorialStep));
        Assert.True(InventoryManager.I.GetCardByIdx(3303)?.Star > 0);
        Assert.NotEmpty(DeckManager.I.GetDeckCardList(DECK_INDEX.E_NORMAL_1));
        Assert.Equal(new DateTime(2026, 3, 4), me.ServerTime.Date);
        var index = me.UserIndex;

        player.Restart();
        Assert.False(PlayerData.I.bFirstEnter);
        Assert.Equal(index, PlayerData.I.UserIndex);
        Assert.NotEmpty(DeckManager.I.GetDeckCardList(DECK_INDEX.E_NORMAL_1));
    }
}
