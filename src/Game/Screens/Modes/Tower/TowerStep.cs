namespace Nivra.Game;

/// <summary>A floor with what is won there.</summary>
sealed class TowerStep : Component
{
    readonly Image ground;
    readonly Label floorText, updateInfo;
    readonly RewardRow rewardGroup = new(3, align: 1);

    public TowerStep()
    {
        Node.Add(ground = Picture("", Place.Fill()),
            floorText = Heading("", Place.Left(200, from: 32)),
            rewardGroup.At(Place.MiddleRight(16, 0, 400, 112)),
            updateInfo = Text(Texts.TopOfTower, Place.Fill(24, 0, 24, 0), color: Style.Faint));
        floorText.Align = Align.Left;
    }

    /// <param name="floor">None is the sky above the tower.</param>
    public void Show(TowerStageReferenceData? floor, bool isNext)
    {
        // The floors above are smaller, and leave the view of the tower free.
        Node.Place = isNext ? Place.Top(128) : Place.Top(88, side: 24);
        (floorText.Size, rewardGroup.Scale) = isNext ? (40, .92f) : (28, .66f);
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
