/*
 * Draws one choice in the profile's grid, either a portrait or a frame, and passes a touch on to
 * the grid with its id. Locked cells can be touched too, so that the popup can explain them.
 */
namespace Nivra.Game;

/// <summary>A picture or a frame for the profile; grey until it is the player's.</summary>
sealed class ProfileCell : Cell<CardCellInfo>
{
    readonly Image ground, picture;
    readonly Node locked, useObj;

    public ProfileCell() => Node.Add(Pressable(Place.Fill(), () => Grid.Choose(Item.cardIndex),
        ground = Picture("", Place.Fill()), picture = Picture("", Place.Fill(12, 12, 12, 12), Fit.Contain),
        locked = Picture("marks/lock", Place.BottomRight(6, 6, 36, 36), Fit.Contain),
        useObj = Group(Place.Bottom(28, up: 4, side: 10), new Box { Color = Style.Gold, Radius = 14 }.At(Place.Fill()),
            Strong(Texts.InUse, Place.Fill(), 18, color: Style.Dark))));

    public override void Show(CardCellInfo info)
    {
        // An id with a row in the item table is a frame; any other is taken for a character's
        // portrait.
        picture.Sprite = ItemTBL.GetData(info.cardIndex) != null ? Icons.Item(info.cardIndex) : Icons.Portrait(info.cardIndex);
        picture.Grey = locked.On = !info.isOpen;
        // Compared with both ids in use, since the cell isn't told which page it is on.
        useObj.On = info.cardIndex == PlayerData.I.ProfileCardID || info.cardIndex == PlayerData.I.ProfileFrameID;
        ground.Sprite = info.isSelect ? "panels/list_row_selected" : "panels/slot_empty";
    }
}
