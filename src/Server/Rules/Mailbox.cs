using System.Text.Json.Serialization;

namespace Nivra.Server;

/// <summary>Why somebody writes: the number of the letter's title. Its words are the next text.</summary>
public enum Letter { Purchase = 900011, Pass = 900021, Review = 900031, Welcome = 900041, WheelPrize = 191310 }

public sealed record Gift(REWARD_ITEM_TYPE Kind, int Id, long Count);

/// <summary>A letter to the player. Its title and words are numbers of texts.</summary>
public sealed class Mail
{
    public long Id { get; set; }
    public int Title { get; set; }
    public int Words { get; set; }
    public List<Gift> Gifts { get; set; } = [];
    public DateTime Sent { get; set; }
    public DateTime Until { get; set; }
    public bool IsRead { get; set; }
    public bool IsTaken { get; set; }

    /// <summary>No gifts wait in it.</summary>
    [JsonIgnore]
    public bool IsDone => IsTaken || Gifts.Count == 0;

    /// <summary>
    /// What was paid for waits for ever, and the welcome until it is taken. So does what ran out most of a year ago: its year was
    /// wrong when it was sent, or is now.
    /// </summary>
    [JsonIgnore]
    public bool Expires => (Letter)Title is not (Letter.Purchase or Letter.Pass) && Until > Day.Now.AddDays(-300)
        && (IsDone || (Letter)Title != Letter.Welcome);
}

/// <summary>The player's letters, oldest first.</summary>
public sealed class Mailbox
{
    const int DaysKept = 30;

    public long LastId { get; set; }
    public List<Mail> Mails { get; set; } = [];

    /// <summary>Coupons that were redeemed.</summary>
    public HashSet<string> Coupons { get; set; } = [];

    /// <summary>All that the player can still read; the others are thrown away.</summary>
    [JsonIgnore]
    public List<Mail> Open
    {
        get
        {
            Mails.RemoveAll(mail => mail.Expires && mail.Until <= Day.Now);
            return Mails;
        }
    }

    public void Send(Letter letter, params IEnumerable<DropItem_Info> gifts) => Mails.Add(new()
    {
        Id = ++LastId, Title = (int)letter, Words = (int)letter + 1, Sent = Day.Now, Until = Day.Now.AddDays(DaysKept),
        Gifts = [.. gifts
            .Where(gift => gift.eType != REWARD_ITEM_TYPE.NONE)
            .Select(gift => new Gift(gift.eType, gift.nID, gift.nCount))],
    });
}
