namespace Nivra.Game.Tests;

/// <summary>Battles in the real scene, without a window and as fast as it goes.</summary>
[Collection("stage")]
public sealed class BattleSceneTests
{
    [Fact]
    public void AStageIsFoughtToItsResultAndLeadsBack()
    {
        using var player = new Player();
        SceneManager.Init();
        SceneManager.m_GameMode = eGameMode.Stage;
        SceneManager.ChangeScene("BattleScene");
        Until(() => Stage.Scene.GetBelow<PlayCard>() != null);
        List<PlayCard> cards = [];
        Until(() =>
        {
            cards.AddRange(All<PlayCard>(Stage.Scene).Except(cards));
            return GlobalUI.IsShown(UI_TYPE.GameEndUI);
        });

        var round = BattleSimulator.I.RoundRecordList[^1];
        Assert.All(cards, card => Assert.Equal((card.Card.bMyDeck ? round.m_MyDeckHPs : round.m_OpponentHPs)[card.Card.SLOT_INDEX], card.Card.CUR_HP));
        Assert.Equal(BattleSimulator.I.BATTLE_RESULT == eBattleResult.Win, StageManager.I.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL) == 101);

        GlobalUI.OnBackButton();
        Until(() => Stage.Scene.Name == "MainScene");
    }

    static void Until(Func<bool> there)
    {
        for (var frame = 0; frame < 30 * 300; frame++)
        {
            if (there()) return;
            Stage.Frame(1 / 30.0);
        }
        throw new TimeoutException();
    }

    static IEnumerable<T> All<T>(Node node) where T : class =>
        node.Components.OfType<T>().Concat(node.Children.SelectMany(All<T>));
}
