/*
 * Draws one row of the mailbox list: title, sending time, time left and gifts. Show fills it again
 * for whichever letter the grid hands over, so it sets each changing part anew. A press passes the
 * row's position to the grid, not the letter's UID.
 */
namespace Nivra.Game;

/// <summary>A letter among others.</summary>
sealed class MailItem : Cell<MailData>
{
    readonly Image ground;
    readonly Label titleText, sendText, remainText;
    readonly RewardRow gifts = new(5, align: 1);
    readonly Node issueObj, body;

    public MailItem()
    {
        Node.Add(Pressable(Place.Fill(), () => Grid.Choose(Index),
            ground = Picture("", Place.Fill()),
            body = Group(Place.Fill(),
                Picture("menu/mail", Place.MiddleLeft(16, 0, 84, 84), Fit.Contain),
                titleText = Strong("", default, align: Align.Left),
                sendText = Text("", Place.TopLeft(116, 54, 330, 26), 18, Align.Left),
                Picture("marks/time", Place.TopLeft(116, 83, 20, 20), Fit.Contain),
                remainText = Text("", Place.TopLeft(142, 80, 304, 26), 18, Align.Left, Style.Gold),
                gifts.At(Place.MiddleRight(18, 0, 496, 112))),
            issueObj = Badge(Place.TopLeft(-4, -4, 32, 32))));
    }

    public override void Show(MailData mail)
    {
        // A letter that was read but still holds gifts is not done, so it stays bright and keeps
        // its badge.
        var done = mail.isRead && !mail.isGetItem;
        titleText.Text = StringTBL.GetData(mail.titleId);
        sendText.Text = Letter.Sent(mail);
        remainText.Text = Letter.Left(mail);
        gifts.Show(mail.itemList);
        // Up to three gifts keep the scale .78; with five, Shrink gives .6 and the scale is .468.
        gifts.Scale = .78f * Letter.Shrink(mail);
        // The title gives up 96 for each gift, but for three at most, as more gifts shrink into
        // the same room: three or five both leave 544 - 288 = 256.
        titleText.Node.Place = Place.TopLeft(116, 16, 544 - Math.Min(mail.itemList.Count, Letter.Room) * 96, 40);
        foreach (var gift in gifts.Items) gift.Node.Grey = mail.isReward;
        ground.Sprite = done ? "panels/list_row_disabled" : mail.isGetItem ? "panels/list_row_selected" : "panels/list_row";
        body.Opacity = done ? Style.Spent : 1;
        issueObj.On = mail.isGetItem;
    }
}
