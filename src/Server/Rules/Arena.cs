namespace Nivra.Server;

/// <summary>The player's way through a season of the single arena.</summary>
public sealed class ArenaSeason : IStanding
{
    public int Number { get; set; }
    public int Points { get; set; }

    /// <summary>Battles fought, and for how many of them the reward was taken.</summary>
    public int Battles { get; set; }
    public int Rewarded { get; set; }

    /// <summary>Of the deck that fought last.</summary>
    public int Power { get; set; }

    /// <summary>The reward for the rank at the end is taken.</summary>
    public bool IsRewarded { get; set; }

    bool IStanding.HasFought => Battles > 0;
}

public sealed class ArenaBattle
{
    public int Opponent { get; set; }
    public bool IsWon { get; set; }
    public DateTime Date { get; set; }

    /// <summary>Single arena: points won or lost, without a sign.</summary>
    public int Points { get; set; }

    /// <summary>Team arena.</summary>
    public int RankBefore { get; set; }
    public int Rank { get; set; }
}

public sealed class Arena
{
    public ArenaSeason Season { get; set; } = new();

    /// <summary>Earlier seasons in which the player fought, the last one first.</summary>
    public List<ArenaSeason> Past { get; set; } = [];
    public Later<ArenaSeason> Later { get; set; } = [];

    /// <summary>Who is on offer, and how the battle against him ended.</summary>
    public Dictionary<int, int> Opponents { get; set; } = [];
    public List<ArenaBattle> Battles { get; set; } = [];
}

public sealed class TeamArena
{
    /// <summary>Everybody by rank; the player is 0. Empty before his first visit.</summary>
    public List<int> Ranking { get; set; } = [];

    /// <summary>The reward that has gathered, and up to when.</summary>
    public int Gathered { get; set; }
    public DateTime Until { get => until.Noted; set => until.Noted = value; }
    public DateTime LaterUntil { get => until.Later; set => until.Later = value; }
    readonly Moment until = new(() => TimeSpan.Zero);

    public List<int> Opponents { get; set; } = [];
    public List<ArenaBattle> Battles { get; set; } = [];
}
