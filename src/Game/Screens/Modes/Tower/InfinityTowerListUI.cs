namespace Nivra.Game;

/// <summary>Six towers: one always open, one for each element on its days.</summary>
public sealed class InfinityTowerListUI : baseUI
{
    /// <summary>The tower climbed last, to which a battle leads back.</summary>
    static TOWER_TYPE towerTypeState;

    Grid<TowerTypeReferenceData, TowerKind> towers = null!;

    protected override void Layout(Node root)
    {
        root.Add(Page(Texts.Tower, this, parts: [
            towers = List<TowerTypeReferenceData, TowerKind>(Place.Fill(16, 0, 16, 8), 168, 12)]));
        towers.Chosen = tower => OnClickItem((TOWER_TYPE)tower);
    }

    public override void Sample() => Apply(false);

    /// <param name="fromList">Back from a battle: to the tower that was climbed.</param>
    /// <param name="ready">Goes on to the next floor at once.</param>
    public void Apply(bool fromList, bool ready = false)
    {
        Open();
        if (fromList && towerTypeState != TOWER_TYPE.NONE) OnClickItem(towerTypeState, ready);
    }

    protected internal override void OnReveal() => towers.Show(TowerTypeTBL.GetData());

    void OnClickItem(TOWER_TYPE tower, bool ready = false)
    {
        towerTypeState = tower;
        GlobalUI.AddSubSceneBack(this);
        GlobalUI.Get<InfinityTowerStepListUI>().Apply(tower, ready);
    }

    public Node? GetTowerButtonRectTransform(TOWER_TYPE tower) =>
        towers.CellOf(TowerTypeTBL.GetData().FindIndex(row => row.towerType == tower))?.Node;
}
