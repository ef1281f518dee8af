namespace Nivra.Server;

/// <summary>A letter to the player. Its title and words are numbers of texts.</summary>
public sealed class Mail
{
    public long Id { get; set; }
    public int Title { get; set; }
    public int Words { get; set; }
    public List<Pile> Gifts { get; set; } = [];
    public DateTime Sent { get; set; }
    public DateTime Until { get; set; }
    public bool IsRead { get; set; }
    public bool IsTaken { get; set; }
}

/// <summary>The player's letters, oldest first.</summary>
public sealed class Mailbox
{
    const int DaysKept = 30;

    public long LastId { get; set; }
    public List<Mail> Mails { get; set; } = [];

    public void Send(int title, int words, params IEnumerable<DropItem_Info> gifts) => Mails.Add(new()
    {
        Id = ++LastId, Title = title, Words = words, Sent = Day.Now, Until = Day.Now.AddDays(DaysKept),
        Gifts = [.. gifts.Select(gift => new Pile(gift.eType, gift.nID, gift.nCount))],
    });
}
