namespace Nivra.Game.Tests;

/// <summary>Battles in the real scene, without a window and as fast as it goes.</summary>
[Collection("stage")]
public sealed class BattleSceneTests : IDisposable
{
    readonly Player player = new();

    public void Dispose() => player.Dispose();

    static BattleRoundRecord Last => BattleSimulator.I.RoundRecordList[^1];

    [Fact]
    public void AStageIsFoughtToItsResultAndLeadsBack()
    {
        Fight(eGameMode.Stage);
        Assert.Equal(BattleSimulator.I.BATTLE_RESULT == eBattleResult.Win, StageManager.I.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL) == 101);
        GlobalUI.OnBackButton();
        Until(() => Stage.Scene.Name == "MainScene");
    }

    /// <summary>Decks follow each other while the enemy fights on; a skip ends one round only, whatever is just being shown.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(47)]
    public void SeveralRounds(int skippedEvery)
    {
        StrategyManager.I.ApplyStageStrategy(StrategyTBL.GetData(1)!, StrategyDayRewardTBL.GetData(1)!);
        StrategyManager.I.set_Level = 30;
        var cards = InventoryManager.I.Invenlist;
        for (var i = 0; i < 6; i++)
        {
            (cards[i].Star, cards[i].StackCount) = (3, 0);
            cards[i].SetLevel(20);
            DeckManager.I.SetDeck(DECK_INDEX.E_STRATEGY_1 + i / 2, i % 2, cards[i]);
        }
        Fight(eGameMode.Strategy, skippedEvery);
        Assert.True(BattleSimulator.I.RoundRecordList.Count > 1);
    }

    /// <summary>Shows a whole battle, and compares what is then on the field with how the last round was computed.</summary>
    static void Fight(eGameMode mode, int skippedEvery = 0)
    {
        SceneManager.Init();
        SceneManager.m_GameMode = mode;
        SceneManager.ChangeScene("BattleScene");
        Until(() => Stage.Scene.GetBelow<PlayCard>() != null);
        var hud = Stage.Scene.GetBelow<BattleSceneUI>()!;
        var shown = new HashSet<CardData>();
        Until(() =>
        {
            shown.UnionWith(Cards(Stage.Scene).Select(card => card.Card.CARD_DATA));
            if (skippedEvery > 0 && Time.Frame % skippedEvery == 0) hud.Skipped!();
            return GlobalUI.IsShown(UI_TYPE.GameEndUI);
        });

        Assert.Superset(BattleSimulator.I.RoundRecordList.SelectMany(round => round.battleStatsRecordList).Select(card => card.CardData).ToHashSet(), shown);
        Assert.Equal(Last.battleStatsRecordList.Count, Cards(Stage.Scene).Count());
        Assert.All(Cards(Stage.Scene), card => Assert.Equal((card.Card.bMyDeck ? Last.m_MyDeckHPs : Last.m_OpponentHPs)[card.Card.SLOT_INDEX], card.Card.CUR_HP));
        Assert.Equal(1, Time.Scale);
    }

    static void Until(Func<bool> there)
    {
        for (var frame = 0; frame < 30 * 900; frame++)
        {
            if (there()) return;
            Stage.Frame(1 / 30.0);
        }
        throw new TimeoutException();
    }

    static IEnumerable<PlayCard> Cards(Node node) => node.Components.OfType<PlayCard>().Concat(node.Children.SelectMany(Cards));
}
