namespace Nivra.Game;

/// <summary>An open letter, with what lay in its envelope, and the courier who brought it.</summary>
sealed class Letter : Component
{
    /// <summary>Gifts that lie beside the words in full size.</summary>
    public const int Room = 3;

    const string Courier = "model_33031";

    readonly Label titleText, sendText, descText;
    readonly RewardRow gifts = new(5, align: 0);
    readonly Node taken;

    public Letter() => Node.Add(
        Group(Place.Fill(bottom: 168),
            Picture("panels/paper", Place.Fill()),
            titleText = Text("", Place.Top(56, down: 48, side: 56), Style.Large, Align.Left, Style.Dark),
            sendText = Text("", Place.Top(64, down: 108, side: 56), Style.Small, Align.TopLeft, Style.Dusk),
            descText = Text("", Place.Fill(56, 208, 56, 280), 26, Align.TopLeft, Style.Dark, wrap: true)),
        new Puppet(Courier).At(Place.BottomRight(-110, -600, 576, 1200)),
        gifts.At(Place.BottomLeft(40, 216, 330, 112)),
        taken = Picture("marks/done", Place.BottomLeft(176, 216, 112, 112), Fit.Contain));

    public void SetUp(MailData mail)
    {
        titleText.Text = StringTBL.GetData(mail.titleId);
        sendText.Text = $"{Sent(mail)}\n{Left(mail)}";
        descText.Text = StringTBL.GetData(mail.descId);
        descText.Leading = 1.35f;
        gifts.Show(mail.itemList);
        gifts.Scale = Shrink(mail);
        gifts.Node.Opacity = mail.isReward ? .4f : 1;
        taken.On = mail.isReward && mail.itemList.Count > 0;
    }

    /// <summary>More gifts are smaller, and take no more room.</summary>
    public static float Shrink(MailData mail) => Math.Min(1, (float)Room / mail.itemList.Count);

    public static string Sent(MailData mail) =>
        $"{Say(Texts.FullDate, mail.sendTime.Year, mail.sendTime.Month, mail.sendTime.Day)} {mail.sendTime:HH:mm}";

    /// <summary>How long it is kept.</summary>
    public static string Left(MailData mail) =>
        mail.RemainTime < 1 ? StringTBL.GetData(Texts.KeptForEver) : UIUtil.GetTimeMin(mail.RemainTime);
}
