namespace Nivra.Rules;

public sealed class MailData
{
    /// <summary>Text ids.</summary>
    public int titleId, descId;

    public long UID;
    public List<DropItem_Info> itemList = [];
    public DateTime sendTime;

    /// <summary>Seconds until it expires, -1 for never.</summary>
    public long RemainTime;

    public bool isReward, isRead, isNew;

    /// <summary>Red dot: gifts wait in it.</summary>
    public bool isGetItem => !isReward && itemList.Count > 0;
}

/// <summary>The mailbox, in the server's order.</summary>
public sealed class MailManager : Singleton<MailManager>
{
    public List<MailData> mailList { get; } = [];

    /// <summary>A letter is unread, or gifts wait in one.</summary>
    public bool bNew { get; set; }

    public override void Init()
    {
        Clear();
        bNew = false;
    }

    public void Clear() => mailList.Clear();

    /// <summary>A mail that is there already is replaced at its place.</summary>
    public void Add(MailData mail)
    {
        var place = mailList.FindIndex(held => held.UID == mail.UID);
        if (place < 0) mailList.Add(mail);
        else mailList[place] = mail;
    }

    public MailData? Get(long uid) => mailList.Find(mail => mail.UID == uid);
    public void Delete(long uid) => mailList.RemoveAll(mail => mail.UID == uid);

    public void SetRead(long uid)
    {
        if (Get(uid) is { } mail) mail.isRead = true;
    }

    public void SetReward(long uid)
    {
        if (Get(uid) is { } mail) mail.isReward = true;
    }

    public void SetALLReward() => mailList.ForEach(mail => mail.isRead = mail.isReward = true);

    /// <summary>Removes what is read and holds no gifts any more.</summary>
    public void SetAllDelete() => mailList.RemoveAll(mail => mail.isRead && !mail.isGetItem);
}
