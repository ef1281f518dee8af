/*
 * Builds the mailbox page once, with the list and the open letter laid over the same room.
 * OnReveal in the other half of the class turns one of the two on and gives the buttons their
 * texts, which is why they start out empty here.
 */
namespace Nivra.Game;

public sealed partial class MailUI
{
    readonly Letter letter = new();
    Grid<MailData, MailItem> listView = null!;
    UI_Button recevieBtn = null!, deleteBtn = null!;
    Node emptyObj = null!;

    protected override void Layout(Node root)
    {
        // The 116 left free at the bottom is the height of the bar that carries the buttons.
        var room = Place.Fill(left: 16, right: 16, bottom: 116);
        root.Add(Page(Texts.Mail, this, scene: "places/reading_room", parts: [
            emptyObj = Group(Place.TopMiddle(0, 160, 520, 208),
                Picture("panels/dark_panel", Place.Fill()),
                Picture("menu/mail", Place.TopMiddle(0, 24, 96, 96), Fit.Contain),
                Text(Texts.NoLetters, Place.Bottom(40, up: 32, side: 24))),
            listView = List<MailData, MailItem>(room, 124),
            letter.At(room), Picture("panels/bottom_bar", Place.Bottom(116)),
            deleteBtn = Button("", Look.Plain, Place.BottomLeft(24, 14, 320, 80), onClick_DeleteBtn)
                .WhenGrey(Texts.NothingToDelete).Decides(),
            recevieBtn = Button("", Verb.Claim, Place.BottomRight(24, 14, 320, 80), onClick_ReceiveBtn)
                .WhenGrey(Texts.NothingToClaim)]));
        // The handler gets a position in listView.Items, because MailItem chooses by Index.
        listView.Chosen = SetSelectMailInfo;
    }
}
