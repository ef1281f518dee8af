/*
 * Fetches the player's letters, collects their gifts, marks or deletes them and redeems coupons.
 * Handlers run for a success only and carry the reply into MailManager. Gifts pass through
 * Rewards, which grants them while reading, so the popup afterwards is display alone.
 */
using System.Globalization;

namespace Nivra.Game;

/// <summary>Letters with gifts, and coupons.</summary>
public static partial class NetManager
{
    public static void GetMailList(Action<bool>? done = null) => Send(NETCALL.GetMailList, "GetMailList", [], reply =>
    {
        // Fetched before the list is emptied: if this throws, the old letters stay and the sender
        // hears false.
        var mails = reply.Rows("oInfo");
        MailManager.I.Clear();
        foreach (var row in mails)
        {
            // Minutes become seconds, 90 giving 5400, but -1 is kept as it is instead of turning
            // into -60.
            var minutes = row.Int("cMailRemainLeftMin");
            MailManager.I.Add(new()
            {
                UID = row.Long("cIdx"), titleId = row.Int("cTitleStrID"), descId = row.Int("cDescStrID"),
                itemList = GiftsOf(row.Text("cItemList")),
                isNew = row.Flag("cIsNew"), isRead = row.Flag("cIsRead"), isReward = row.Flag("cIsReceive"),
                RemainTime = minutes == -1 ? -1 : minutes * 60L,
                sendTime = DateTime.Parse(row.Text("cRegDate"), CultureInfo.InvariantCulture),
            });
        }
        // Needs the full list: one letter that is unread or has isGetItem set is enough, and an
        // empty mailbox gives false.
        MailManager.I.bNew = MailManager.I.mailList.Exists(letter => !letter.isRead || letter.isGetItem);
    }, done);

    /// <summary>Kind, id and count of each, one after the other: "5|1001|3|1|0|500|".</summary>
    static List<DropItem_Info> GiftsOf(string text) =>
        [.. text.Split('|', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse).Chunk(3).Where(gift => gift.Length == 3)
            .Select(gift => new DropItem_Info((REWARD_ITEM_TYPE)gift[0], gift[1], gift[2]))];

    public static void ReceiveMail(long mail, Action<bool>? done = null) => Send(
        NETCALL.ReceiveMail, "ReceiveMail", [("pMailIdx", mail)], reply =>
        {
            // The id is read first: should that throw, no gift has been granted yet.
            var (id, gifts) = (reply.Long("oMailID"), reply.Rewards("oInfo"));
            MailManager.I.SetReward(id);
            ShowGifts(gifts);
        }, done);

    public static void ReceiveMailAll(Action<bool>? done = null) => Send(
        NETCALL.ReceiveMailAll, "ReceiveMail_all", [], reply =>
        {
            var gifts = reply.Rewards("oInfo");
            // Runs for an empty gift list too, so the letters are marked even when the player is
            // told that they ran out.
            MailManager.I.SetALLReward();
            ShowGifts(gifts);
        }, done);

    /// <summary>None, when the letters have run out since the mailbox was opened.</summary>
    static void ShowGifts(List<DropItem_Info> gifts)
    {
        if (gifts.Count > 0) NetReceive.Show(gifts);
        else GlobalUI.ShowShortMessage(Say(Texts.LettersRanOut));
    }

    /// <summary>0: all that are read and hold no gifts any more.</summary>
    public static void DeleteMail(long mail, Action<bool>? done = null) => ChangeMail(1, mail, done);

    public static void ReadMail(long mail, Action<bool>? done = null) => ChangeMail(2, mail, done);

    static void ChangeMail(int type, long mail, Action<bool>? done) => Send(
        NETCALL.DeleteMail, "DeleteMail", [("pType", type), ("pMailIdx", mail)], reply =>
        {
            var id = reply.Long("oMailID");
            // The reply's type decides, not the one sent: 1 deletes, with id 0 for the bulk case,
            // and any other value marks the letter as read.
            if (reply.Byte("oType") != 1) MailManager.I.SetRead(id);
            else if (id == 0) MailManager.I.SetAllDelete();
            else MailManager.I.Delete(id);
        }, done);

    public static void UseCoupon(string code, Action<bool>? done = null) => Send(
        NETCALL.UseCoupon, "UseCoupon", [("pCoupon", code)], reply => NetReceive.Show(reply.Rewards()), done);
}
