/*
 * Sends a report about one player, made of a reason and some words. Apply must be given the
 * player's id; it clears what was entered before and then opens the popup. The send button stays
 * grey until something is written.
 */
namespace Nivra.Game;

/// <summary>Tells the game's makers of somebody who spoils it.</summary>
public sealed class ReportPopup : baseUI
{
    const int Other = 2, Longest = 100;

    Choice reason = null!;
    TextField inputField = null!;
    UI_Button sendBtn = null!;
    int userId;

    protected override void Layout(Node root)
    {
        root.Add(Popup(Texts.Report, 656, 384, Leave,
            reason = new Choice(Texts.ReportProgram, Texts.ReportHacking, Texts.ReportOther).At(Place.Top(56, side: 8)),
            inputField = Field(Texts.WhatHappened, Place.Top(72, down: 84), Longest),
            sendBtn = Button(Texts.Send, Look.Primary, Place.BottomMiddle(0, 0, 280, Style.ButtonHeight), OnCliCkSendButton)
                .Sends(inputField).WhenGrey(Texts.WhatHappened)));
        inputField.Changed = _ => CheckSendBtn();
    }

    public void Apply(int user)
    {
        userId = user;
        reason.Selected = Other;
        inputField.Text = "";
        // The field was just emptied, so the button has to turn grey again.
        CheckSendBtn();
        Open();
    }

    void CheckSendBtn() => sendBtn.SetButtonActive(inputField.Text != "");

    void OnCliCkSendButton()
    {
        // The choice counts from 0 and the server is sent 1 to 3, so Other goes out as 3.
        NetManager.UserReport(userId, reason.Selected + 1, inputField.Text);
        Close();
        GlobalUI.ShowOKPupUp(Say(Texts.ReportThanks));
    }
}
