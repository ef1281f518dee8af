namespace Nivra.Server;

/// <summary>Letters and their gifts.</summary>
static class MailRules
{
    public static void List(Request request, Reply reply) => reply.Rows("oInfo", request.Letters(), mail =>
    [
        ("cIdx", mail.Id), ("cTitleStrID", mail.Title), ("cDescStrID", mail.Words),
        ("cItemList", string.Concat(mail.Gifts.Select(gift => $"{(int)gift.Kind}|{gift.Id}|{gift.Count}|"))),
        ("cIsNew", !mail.IsRead), ("cIsRead", mail.IsRead), ("cIsReceive", mail.IsTaken),
        ("cMailRemainLeftMin", mail.Expires ? MinutesLeft(mail) : -1), ("cRegDate", mail.Sent),
    ]);

    /// <summary>Without the minute that is running, which the mailbox adds. Never 0: that reads as no limit.</summary>
    static int MinutesLeft(Mail mail) => Math.Max(1, (Day.SecondsUntil(mail.Until) - 1) / 60);

    /// <summary>A letter that has run out holds nothing.</summary>
    public static void Take(Request request, Reply reply)
    {
        var id = request.Long("pMailIdx");
        var mails = request.Get<Mailbox>().Open.FindAll(mail => mail.Id == id);
        Unless(!mails.Exists(mail => mail.IsTaken), Aleady_Get_Reward);
        reply.Set("oMailID", id).Rows("oInfo", request.Grant(Take(mails)));
    }

    /// <summary>The client marks all its letters read and taken.</summary>
    public static void TakeAll(Request request, Reply reply)
    {
        var mails = request.Get<Mailbox>().Open;
        reply.Rows("oInfo", request.Grant(Take(mails.FindAll(mail => !mail.IsTaken))));
        mails.ForEach(mail => mail.IsRead = true);
    }

    /// <summary>Equal gifts of several letters are one.</summary>
    static IEnumerable<DropItem_Info> Take(List<Mail> mails)
    {
        mails.ForEach(mail => mail.IsTaken = true);
        return mails.SelectMany(mail => mail.Gifts).GroupBy(gift => (gift.Kind, gift.Id))
            .Select(same => new DropItem_Info(same.Key.Kind, same.Key.Id, same.Sum(gift => gift.Count)));
    }

    /// <summary>Reads a letter, or throws away it or all that are done with.</summary>
    public static void Change(Request request, Reply reply)
    {
        var (mails, type, id) = (request.Get<Mailbox>().Open, request.Count("pType", 2), request.Long("pMailIdx"));
        var mail = mails.Find(mail => mail.Id == id);
        if (type == 2)
        {
            if (mail != null) mail.IsRead = true;
        }
        else if (id == 0) mails.RemoveAll(mail => mail is { IsRead: true, IsDone: true });
        else
        {
            Unless(mail is null or { IsDone: true }, Stale);
            mails.RemoveAll(mail => mail.Id == id);
        }
        reply.Set("oType", type).Set("oMailID", id);
    }
}
