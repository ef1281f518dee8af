namespace Nivra.Game;

/// <summary>The parcels of a day, a week and a month, only to be looked at: its buttons sell nothing.</summary>
public sealed class ShopPackagePopup : baseUI
{
    protected override void Layout(Node root) => root.Add(Popup(Texts.Parcels, 656, 400, Leave,
        Row(Place.Fill(), gap: Style.Unit, parts: [
            Parcel("items/chest_wood", Texts.Today), Parcel("items/chest_silver", Texts.ThisWeek),
            Parcel("items/chest_gold", Texts.ThisMonth)])));

    static Node Parcel(string picture, int period) => Panel(Place.At(0, 0, 196, 280),
        Picture(picture, Place.TopMiddle(0, 40, 128, 128), Fit.Contain),
        Button(period, Verb.Buy, Place.Bottom(Style.ButtonHeight, up: 16, side: 8), () => { }));
}
