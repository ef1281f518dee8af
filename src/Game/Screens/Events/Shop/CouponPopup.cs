namespace Nivra.Game;

/// <summary>A code from elsewhere that becomes presents.</summary>
public sealed class CouponPopup : baseUI
{
    const int Longest = 32;

    TextField input = null!;

    protected override void Layout(Node root) => root.Add(Popup(Texts.Coupon, 560, 416, Leave,
        Picture("menu/coupon", Place.TopMiddle(0, 0, 104, 104), Fit.Contain),
        input = Field(Texts.WriteCoupon, Place.Top(72, down: 120, side: 8), Longest),
        Button(Texts.Ok, Look.Primary, Place.BottomMiddle(0, 0, 280, Style.ButtonHeight), OnOk).Sends(input)));

    public void Apply()
    {
        input.Text = "";
        Open();
        input.Focus();
    }

    /// <summary>The code goes as it was written; only the server knows what a coupon looks like.</summary>
    void OnOk()
    {
        Leave();
        if (input.Text == "") GlobalUI.ShowOKPupUp(StringTBL.GetData(Texts.WriteCoupon));
        else NetManager.UseCoupon(input.Text);
    }
}
