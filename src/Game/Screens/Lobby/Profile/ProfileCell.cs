namespace Nivra.Game;

/// <summary>A picture or a frame for the profile; grey until it is the player's.</summary>
sealed class ProfileCell : Cell<CardCellInfo>
{
    readonly Image ground, picture;
    readonly Node locked;

    public ProfileCell() => Node.Add(Pressable(Place.Fill(), () => Grid.Choose(Item.cardIndex),
        ground = Picture("", Place.Fill()), picture = Picture("", Place.Fill(12, 12, 12, 12), Fit.Contain),
        locked = Picture("marks/lock", Place.BottomRight(6, 6, 36, 36), Fit.Contain)));

    public override void Show(CardCellInfo info)
    {
        picture.Sprite = ItemTBL.GetData(info.cardIndex) != null ? Icons.Item(info.cardIndex) : Icons.Portrait(info.cardIndex);
        picture.Grey = locked.On = !info.isOpen;
        ground.Sprite = info.isSelect ? "panels/list_row_selected" : "panels/slot_empty";
    }
}
