namespace Nivra.Rules;

/// <summary>Everything known of the player.</summary>
public static class PlayerState
{
    /// <summary>Nobody is logged in: the title screen starts with this each time.</summary>
    public static void Init()
    {
        PlayerData.I.Init();
        InventoryManager.I.Init();
        AideInventoryManager.I.Init();
        CollectionManager.I.Init();
        ItemInvenManager.I.Init();
        DeckManager.I.Init();
        StageManager.I.Init();
        TowerManager.I.Init();
        AttributeDungeonManager.I.Init();
        TrainingManager.I.Init();
        StrategyManager.I.Init();
        SubjugationManager.I.Init();
        ArenaManager.I.Init();
        RankingManager.I.Init();
        RankingStageManager.I.Init();
        UserDeckManager.I.Init();
        MiniGameManager.I.Init();
        MissionManager.I.Init();
        EventManager.I.Init();
        MailManager.I.Init();
        AttendanceManager.I.Init();
        PackageManager.I.Init();
        TradeShopManager.I.Init();
        LabManager.I.Init();
    }

    /// <summary>The red dots that go by the day: the top bar asks for them whenever it is drawn anew.</summary>
    public static void LightTodaysModes()
    {
        AttributeDungeonManager.I.InitialAttDungeonInfo();
        TrainingManager.I.InitialTrainingInfo();
    }
}
