/*
 * Shows the next floor of one tower with the floors above it, and leads into battle. Apply stores
 * the tower, sets title and light, and opens the screen; OnReveal then works out the next floor
 * from the last one cleared and fills the rows. The next row and the enter button both end in
 * OnClickEnter, which starts from the floor that OnReveal stored.
 */
namespace Nivra.Game;

/// <summary>The next floors of a tower, as one sees them from below.</summary>
public sealed class InfinityTowerStepListUI : baseUI
{
    const int Ahead = 4;

    Label title = null!;
    TowerLook look = null!;
    /// <summary>
    /// Index 0 is the next floor; the column lists them reversed, so that it stands at the bottom.
    /// </summary>
    readonly TowerStep[] steps = new TowerStep[Ahead + 1];
    Node allClearObj = null!;
    InstantBattleUI enter = null!;
    UI_RoundButton ranking = null!;
    TOWER_TYPE currentTowerType;
    /// <summary>
    /// Null once the tower is climbed, and until OnReveal has run.
    /// </summary>
    TowerStageReferenceData? enterTowerStage;

    protected override void Layout(Node root)
    {
        for (var i = 0; i < steps.Length; i++) steps[i] = new(OnClickEnter);
        var page = Page(out title, this, scene: "places/tower", parts: [
            Dusk(680),
            Column(Place.Fill(16, 8, 16, 128), gap: 8, align: 1, parts: [.. steps.Reverse().Select(step => step.Node)]),
            allClearObj = Group(Place.Bottom(320, up: 200),
                Glory(Place.TopMiddle(0, -120, 480, 480)),
                Picture("marks/cleared", Place.TopMiddle(0, 40, 336, 160), Fit.Contain),
                Heading(Texts.TowerClimbed, Place.Bottom(56, side: 32))),
            enter = new InstantBattleUI(OnClickEnter).At(InstantBattleUI.Alone),
            ranking = new UI_RoundButton("menu/ranking", Texts.Ranking, OnClickRanking)
                .At(Place.BottomRight(40, 16, UI_RoundButton.Width, UI_RoundButton.Height))]);
        root.Add(page);
        look = new(page.GetBelow<Scenery>()!);
    }

    /// <summary>
    /// Counts from the basic tower, so HOF_Type must list its towers in the order of TOWER_TYPE.
    /// </summary>
    void OnClickRanking() =>
        GlobalUI.Get<HallofFameUI>().Apply(HOF_Type.BaseTower + (currentTowerType - TOWER_TYPE.BASIC_TOWER), this);

    public override void Sample() => Apply(TOWER_TYPE.FIRE_TOWER);

    /// <param name="ready">Goes on to the next floor at once.</param>
    public void Apply(TOWER_TYPE tower, bool ready = false)
    {
        // Must be set before Open, since OnReveal reads it to find the floors.
        currentTowerType = tower;
        title.Text = TowerTypeTBL.GetTypeName(tower);
        look.Show((PROPERTY)(tower - TOWER_TYPE.BASIC_TOWER));
        ranking.Node.On = tower <= TOWER_TYPE.WIND_TOWER;
        Open();
        if (ready) OnClickEnter();
    }

    protected internal override void OnReveal()
    {
        var floors = TowerStageTBL.GetSubTowerStageList(currentTowerType)
            .Take(TowerTypeTBL.GetFinalStage(currentTowerType))
            .ToArray();
        // If the last stage isn't among the floors, FindIndex gives -1 and next becomes 0, the
        // first floor. After the top floor, next equals the length and no floor is found.
        var next = Array.FindIndex(floors, floor => floor.ReferenceID == TowerManager.I.GetLastStageID(currentTowerType)) + 1;
        enterTowerStage = floors.ElementAtOrDefault(next);
        allClearObj.On = enterTowerStage == null;
        // With 50 floors and next at 48, rows 0 and 1 show the last two floors, row 2 has no floor
        // and shows the top, and the rest are off.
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
        // On a climbed tower there is nothing to enter.
        if (enterTowerStage is not { } floor) return;
        // Its day may have ended while the player was climbing.
        if (!TowerTypeTBL.IsOpenOn(floor.TowerType, World.Clock.Now.DayOfWeek))
        {
            GlobalUI.ShowShortMessage(Say(Texts.ClosedToday));
            return;
        }
        GlobalUI.AddSubSceneBack(this);
        TowerManager.I.ApplyStage(floor.ReferenceID);
        GlobalUI.Get<BattleReadyUI>().ApplyFromTower(floor, "places/tower", TowerManager.I.GetStageStepName());
    }

    public Node GetTowerStepButtonRectTransform => enter;
}
