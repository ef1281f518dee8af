namespace Nivra.Game;

/// <summary>A floor with what is won there.</summary>
sealed class TowerStep : Component
{
    readonly Image ground;
    readonly Label floorText, updateInfo;
    readonly RewardRow rewardGroup = new(3, align: 1);

    public TowerStep()
    {
        Node.Place = Place.Top(148);
        Node.Add(ground = Picture("", Place.Fill()),
            floorText = Heading("", Place.Left(200, from: 16)),
            rewardGroup.At(Place.Fill(left: 216, right: 24)),
            updateInfo = Text(Texts.TopOfTower, Place.Fill(24, 0, 24, 0), color: Style.Faint));
        floorText.Size = 36;
    }

    /// <param name="floor">None is the sky above the tower.</param>
    public void Show(TowerStageReferenceData? floor, bool isNext)
    {
        ground.Sprite = isNext ? "panels/list_row_selected" : "panels/list_row";
        ground.Node.Opacity = isNext ? 1 : .85f;
        updateInfo.Node.On = floor == null;
        floorText.Node.On = rewardGroup.Node.On = floor != null;
        if (floor == null) return;
        floorText.Text = Say(Texts.Floor, floor.StageNum);
        floorText.Color = isNext ? Style.Gold : Style.Ink;
        rewardGroup.Show(floor.RewardItemType.Select((kind, i) => new DropItem_Info(kind, floor.RewardItemID[i], floor.RewardItemCount[i])));
    }
}
