namespace Nivra.Game;

/// <summary>Offers to refill the player's energy. The back key answers no.</summary>
public sealed class EnergyNoticePopup : baseUI
{
    Action? onOk, onCancel;

    protected override void Layout(Node root) => root.Add(Popup(Texts.Notice, 608, 440, null,
        Picture("items/energy", Place.TopMiddle(0, 8, 112, 112), Fit.Contain),
        Text(Texts.RefillEnergy, Place.Top(96, down: 136), wrap: true),
        Row(Place.Bottom(Style.ButtonHeight, up: 8), parts: [
            Button(Texts.Cancel, Look.Plain, Place.At(0, 0, 256, Style.ButtonHeight), Leave),
            Button(Texts.Ok, Look.Primary, Place.At(0, 0, 256, Style.ButtonHeight), OnOk)])));

    public void Set(Action? ok, Action? cancel) => (onOk, onCancel) = (ok, cancel);

    /// <summary>The popup goes first, so that the answer may ask again.</summary>
    void OnOk()
    {
        Node.Hide();
        onOk?.Invoke();
    }

    protected override void OnClosed()
    {
        onCancel?.Invoke();
        Node.Hide();
    }
}
