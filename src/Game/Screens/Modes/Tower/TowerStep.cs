namespace Nivra.Game;

/// <summary>A floor with what is won there; a touch enters the one that comes next.</summary>
sealed class TowerStep : Component
{
    readonly Image ground;
    readonly Label title, stepInfo, updateInfo;
    readonly Node name, enterObj;
    readonly RewardRow rewardGroup = new(3, align: 1);

    public TowerStep(Action enter)
    {
        Node.Add(ground = Picture("", Place.Fill()),
            enterObj = Pressable(Place.Fill(), enter),
            name = Row(Place.Left(400, from: 28), gap: 8, align: 0, parts: [
                title = Text("", Place.At(0, 0, 0, 48), Style.Small), stepInfo = Heading("", Place.At(0, 0, 0, 48))]),
            rewardGroup.At(Place.MiddleRight(16, 0, 400, 112)),
            updateInfo = Text(Texts.TopOfTower, Place.Fill(24, 0, 24, 0), color: Style.Faint));
        title.FitWidth = stepInfo.FitWidth = true;
    }

    /// <param name="floor">None is the sky above the tower.</param>
    public void Show(TowerStageReferenceData? floor, bool isNext)
    {
        // The floors above are smaller, and leave the view of the tower free.
        Node.Place = isNext ? Place.Top(128) : Place.Top(88, side: 24);
        (stepInfo.Size, rewardGroup.Scale) = isNext ? (32, .8f) : (24, .66f);
        ground.Sprite = isNext ? "panels/list_row_selected" : "panels/list_row";
        ground.Node.Opacity = isNext ? 1 : .85f;
        (enterObj.On, updateInfo.Node.On) = (isNext, floor == null);
        name.On = rewardGroup.Node.On = floor != null;
        if (floor == null) return;
        (title.Text, stepInfo.Text) = (TowerTypeTBL.GetTypeName(floor.TowerType), $"- {Say(Texts.Floor, floor.StageNum)}");
        (title.Color, stepInfo.Color) = isNext ? (Style.Ink, Style.Gold) : (Style.Faint, Style.Ink);
        rewardGroup.Show(DropItem_Info.Listed(floor.RewardItemType, floor.RewardItemID, floor.RewardItemCount));
    }
}
