namespace Nivra.Game;

/// <summary>The mailbox: letters with presents. One of them may lie open; then the buttons are about that one.</summary>
public sealed partial class MailUI : baseUI
{
    /// <summary>The letter that lies open.</summary>
    MailData? open;

    static List<MailData> Letters => MailManager.I.mailList;

    public override void Sample() => NetManager.GetMailList(_ => Apply());

    public void Apply()
    {
        open = null;
        listView.GoTo(0);
        Open();
    }

    /// <summary>Presents that wait first, then letters nobody has read, then those that stay longest.</summary>
    protected internal override void OnReveal()
    {
        if (open != null && !Letters.Contains(open)) open = null;
        recevieBtn.Look = open is { isGetItem: false } ? Look.Danger : Verb.Claim;
        letter.Node.On = open != null;
        listView.Node.On = open == null;
        emptyObj.On = Letters.Count == 0;
        if (open != null) ShowLetter(open);
        else
        {
            listView.Show([.. Letters
                .OrderBy(mail => mail.isReward)
                .ThenBy(mail => mail.isRead)
                .ThenByDescending(mail => mail.RemainTime)]);
            Set(recevieBtn, Texts.ClaimAll, Letters.Exists(mail => mail.isGetItem), Letters.Exists(mail => mail.isGetItem));
            Set(deleteBtn, Texts.DeleteRead, Letters.Exists(mail => mail.isRead && !mail.isGetItem), false);
        }
    }

    void ShowLetter(MailData mail)
    {
        letter.SetUp(mail);
        Set(recevieBtn, mail.isGetItem ? Texts.Claim : Texts.Delete, true, mail.isGetItem);
        Set(deleteBtn, Texts.Back, true, false);
    }

    static void Set(UI_Button button, int text, bool active, bool waits)
    {
        button.Text = StringTBL.GetData(text);
        button.button.Meaning = text;
        button.SetButtonActive(active);
        button.SetButtonNotifyCation(waits);
    }

    void SetSelectMailInfo(int place)
    {
        open = listView.Items[place];
        SoundManager.Play(Channel.Effect, "snd_ui_common_page");
        if (!open.isRead) NetManager.ReadMail(open.UID);
        OnReveal();
    }

    void onClick_ReceiveBtn()
    {
        if (open is not { } mail) NetManager.ReceiveMailAll(LookAgain);
        else if (mail.isGetItem) NetManager.ReceiveMail(mail.UID, LookAgain);
        else NetManager.DeleteMail(mail.UID, Refresh);
        PutBack();
    }

    /// <summary>Some letters may have run out while they lay here. They are gone, not claimed.</summary>
    void LookAgain(bool worked)
    {
        if (isActiveUI) NetManager.GetMailList(Refresh);
    }

    void onClick_DeleteBtn()
    {
        if (open != null) Leave();
        else NetManager.DeleteMail(0, Refresh);
    }

    /// <summary>From an open letter back to the others.</summary>
    protected override bool Stays()
    {
        if (open == null) return false;
        PutBack();
        return true;
    }

    void PutBack()
    {
        open = null;
        OnReveal();
    }
}
