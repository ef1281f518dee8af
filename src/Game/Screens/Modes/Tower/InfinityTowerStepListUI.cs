namespace Nivra.Game;

/// <summary>The next floors of a tower, as one sees them from below.</summary>
public sealed class InfinityTowerStepListUI : baseUI
{
    const int Ahead = 4;

    Label title = null!;
    TowerLook look = null!;
    readonly TowerStep[] steps = [.. Enumerable.Range(0, Ahead + 1).Select(_ => new TowerStep())];
    InstantBattleUI enter = null!;
    UI_RoundButton ranking = null!;
    TOWER_TYPE currentTowerType;
    TowerStageReferenceData? enterTowerStage;

    protected override void Layout(Node root)
    {
        var page = Page(out title, Leave, scene: "places/tower", parts: [
            Dusk(680),
            Column(Place.Fill(16, 8, 16, 136), gap: 8, align: 1, parts: [.. steps.Reverse().Select(step => step.Node)]),
            enter = new InstantBattleUI(OnClickEnter).At(Place.BottomMiddle(0, 20, 464, 100)),
            ranking = new UI_RoundButton("menu/ranking", Texts.Ranking, OnClickRanking)
                .At(Place.BottomRight(24, 24, UI_RoundButton.Width, UI_RoundButton.Height))]);
        root.Add(page);
        look = new(page.GetBelow<Scenery>()!);
    }

    void OnClickRanking() => GlobalUI.Get<HallofFameUI>().Apply(HOF_Type.BaseTower + (currentTowerType - TOWER_TYPE.BASIC_TOWER), this);

    public override void Sample() => Apply(TOWER_TYPE.FIRE_TOWER);

    /// <param name="ready">Goes on to the next floor at once.</param>
    public void Apply(TOWER_TYPE tower, bool ready = false)
    {
        currentTowerType = tower;
        title.Text = TowerTypeTBL.GetTypeName(tower);
        look.Show((PROPERTY)(tower - TOWER_TYPE.BASIC_TOWER));
        ranking.Node.On = tower <= TOWER_TYPE.WIND_TOWER;
        Open();
        if (ready) OnClickEnter();
    }

    protected internal override void OnReveal()
    {
        var floors = TowerStageTBL.GetSubTowerStageList(currentTowerType).Take(TowerTypeTBL.GetFinalStage(currentTowerType)).ToArray();
        var next = Array.FindIndex(floors, floor => floor.ReferenceID == TowerManager.I.GetLastStageID(currentTowerType)) + 1;
        enterTowerStage = floors.ElementAtOrDefault(next);
        for (var i = 0; i < steps.Length; i++)
        {
            var at = next + i;
            // Above the last floor one reads that there is no further one.
            steps[i].Node.On = next < floors.Length && at <= floors.Length;
            if (steps[i].Node.On) steps[i].Show(floors.ElementAtOrDefault(at), isNext: i == 0);
        }
        enter.SetInstantBattle(enterTowerStage == null ? null : Say(Texts.Floor, enterTowerStage.StageNum));
    }

    void OnClickEnter()
    {
        if (enterTowerStage is not { } floor) return;
        GlobalUI.AddSubSceneBack(this);
        TowerManager.I.ApplyStage(floor.ReferenceID);
        GlobalUI.Get<BattleReadyUI>().ApplyFromTower(floor, "places/tower", TowerManager.I.GetStageStepName());
    }

    public Node GetTowerStepButtonRectTransform => enter;
}
