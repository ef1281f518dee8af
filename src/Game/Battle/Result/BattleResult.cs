namespace Nivra.Game;

/// <summary>Where the result of a battle leads.</summary>
public enum ResultWay { Next, NextPlace, Map, GoBack, TryAgain, GrowStronger, Lobby }

/// <param name="Sign">A picture before the words.</param>
/// <param name="Way">Where the player can do what it says.</param>
/// <param name="Whom">The heroine whom he is to look for there.</param>
public readonly record struct Notice(string Words, string Sign = "", ResultWay? Way = null, int Whom = 0)
{
    public static implicit operator Notice(string words) => new(words);
}

/// <summary>What the result screen shows, and where it leads.</summary>
public sealed class BattleResult(eGameMode mode, bool won)
{
    public eGameMode Mode => mode;
    public bool Won => won;

    public (string Text, Color Color) Title { get; } = BattleTitle.Of(mode);
    public Notice Notice { get; init; } = "";

    /// <summary>Stars earned of three; null where there are none to earn.</summary>
    public int? Stars { get; init; }

    public IReadOnlyList<DropItem_Info> Rewards { get; init; } = [];

    /// <summary>Levels, points and ranks, with colours in them.</summary>
    public List<string> Lines { get; init; } = [];
    public bool IsRecord { get; init; }

    /// <summary>The stage whose idle rewards begin with this clear.</summary>
    public StageReferenceData? Rates { get; init; }

    /// <summary>The first one stands out, or the one that the notice means.</summary>
    public List<ResultWay> Ways { get; init; } = [];

    /// <summary>Going on costs an advert, or one of so many tickets.</summary>
    public bool NeedsAdvert { get; set; }
    public int Tickets { get; init; }

    /// <summary>The dialogue that this clear has unlocked; 0 for none.</summary>
    public int Story { get; init; }

    /// <summary>A mission that asks for this very clear.</summary>
    public string Mission { get; init; } = "";

    /// <summary>The offer that comes with this clear; 0 for none.</summary>
    public int HotDeal { get; init; }

    /// <summary>The player has risen to a new level.</summary>
    public bool LevelUp { get; init; }

    /// <summary>For the statistics of what players do.</summary>
    public string Note { get; init; } = "";
}
