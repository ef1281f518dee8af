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

    /// <summary>The first clear of a stage leads straight to the next battle; a second one brings nothing and goes back to the map.</summary>
    [Fact]
    public void TheFirstClearLeadsOn()
    {
        Fight(eGameMode.Stage);
        Assert.Equal(eBattleResult.Win, BattleSimulator.I.BATTLE_RESULT);
        Assert.True(Pointer.Tap(Button(Texts.Next)!));
        Until(() => GlobalUI.IsShown(UI_TYPE.BattleReadyUI));
        Assert.Equal(102, StageManager.I.GetSelectStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL));

        StageManager.I.ApplyStage(STAGE_DIFFICULTY_TYPE.NORMAL, 101);
        Fight(eGameMode.Stage);
        Assert.Null(Button(Texts.Next));
        Assert.True(Pointer.Tap(Button(Texts.ToMap)!));
        Until(() => GlobalUI.IsShown(UI_TYPE.MainStageUI));
        Assert.False(GlobalUI.IsShown(UI_TYPE.BattleReadyUI));
    }

    /// <summary>The server doesn't know of the stages before: the player reads that, and stands in the lobby.</summary>
    [Fact]
    public void ARefusedBattleIsNotShown()
    {
        StageManager.I.ApplyStage(STAGE_DIFFICULTY_TYPE.NORMAL, 103);
        SceneManager.Init();
        SceneManager.m_GameMode = eGameMode.Stage;
        SceneManager.ChangeScene("BattleScene");
        Until(() => GlobalUI.BackList.Count > 0);
        Assert.Equal(eBattleResult.Win, BattleSimulator.I.BATTLE_RESULT);
        Assert.NotEqual(BattleManager.eBattleState.Play, Stage.Scene.GetBelow<BattleManager>()!.State);
        GlobalUI.OnBackButton();
        Until(() => Stage.Scene.Name == "MainScene");
    }

    static Node? Button(int text) => All<UI_Button>(GlobalUI.Get<GameEndUI>()).FirstOrDefault(button => button.Text == StringTBL.GetData(text))?.button.Node;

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
    internal static void Fight(eGameMode mode, int skippedEvery = 0)
    {
        SceneManager.Init();
        SceneManager.m_GameMode = mode;
        SceneManager.ChangeScene("BattleScene");
        Until(() => Stage.Scene.GetBelow<PlayCard>() != null && !GlobalUI.IsShown(UI_TYPE.GameEndUI));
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

    internal static void Until(Func<bool> there)
    {
        for (var frame = 0; frame < 30 * 900; frame++)
        {
            if (there()) return;
            Stage.Frame(1 / 30.0);
        }
        throw new TimeoutException();
    }

    static IEnumerable<PlayCard> Cards(Node node) => All<PlayCard>(node);
    internal static IEnumerable<T> All<T>(Node node) => node.Components.OfType<T>().Concat(node.Children.SelectMany(All<T>));
}
