namespace Nivra.Game;

/// <summary>The one look of the game: what it measures, and what each colour means.</summary>
public static class Style
{
    /// <summary>Everything lies on a grid of this many pixels.</summary>
    public const float Unit = 8;

    /// <summary>Distance between neighbours, and from an edge to what lies inside.</summary>
    public const float Gap = 16, Inside = 24;

    public const float Small = 20, Body = 24, Large = 32;

    /// <summary>Height of the bar at the top, of the menu at the bottom, and of the line with a screen's name.</summary>
    public const float TopBar = 96, Menu = 128, Header = 80;

    public const float ButtonHeight = 72;

    // Grounds, from far to near.
    public static readonly Color Night = Colors.Read("14163a"), Dusk = Colors.Read("2b2f6b"), Shade = Colors.Read("0a0b22");

    // Words: usual, less important, on light ground; then what matters, good news, bad news.
    public static readonly Color Ink = Colors.Read("f6f4ff"), Faint = Colors.Read("c3c6f2"), Dark = Colors.Read("2b2560");
    public static readonly Color Gold = Colors.Read("ffd766"), Good = Colors.Read("6fe8a4"), Bad = Colors.Read("ff8a94");

    /// <summary>The foot of a screen's name.</summary>
    public static readonly Color Cream = Colors.Read("ffe9b0");

    /// <summary>The line around everything that is drawn, and so around words that lie on pictures.</summary>
    public static readonly Color Contour = Colors.Read("1d2051");

    /// <summary>What is taken, sold or closed steps back this far, and can still be read.</summary>
    public const float Spent = .65f;

    /// <summary>
    /// Words on a button: white in a rim of the button's own deep tone, but stamped into gold, which is too light for that.
    /// </summary>
    public static Label On(this Label label, Look look)
    {
        (label.Color, label.Outline) = look switch
        {
            Look.Primary => (Color.White, Colors.Read("9c2260")),
            Look.Secondary => (Color.White, Colors.Read("274a9e")),
            Look.Gold => (Colors.Read("66300c"), Colors.Read("ffeeb4")),
            Look.Confirm => (Color.White, Colors.Read("12684c")),
            Look.Danger => (Color.White, Colors.Read("8c1630")),
            _ => (Ink, Colors.Read("25286a")),
        };
        label.OutlineWidth = label.Size / (look == Look.Gold ? 22 : 12);
        return label;
    }
}

/// <summary>What a button is for; each has its colour.</summary>
public enum Look
{
    /// <summary>What the screen is there for.</summary>
    Primary,
    /// <summary>Another way on.</summary>
    Secondary,
    /// <summary>Something is paid or won.</summary>
    Gold,
    /// <summary>Puts to use what the player has.</summary>
    Confirm,
    /// <summary>Gives something up for good.</summary>
    Danger,
    /// <summary>Leads nowhere special: cancel, close, sort.</summary>
    Plain,
}

/// <summary>What is done on several screens looks the same on all of them.</summary>
public static class Verb
{
    public const Look Claim = Look.Gold, Buy = Look.Gold, AddStar = Look.Gold;
    public const Look LevelUp = Look.Primary, Forge = Look.Primary;
    public const Look Equip = Look.Confirm, Use = Look.Confirm;
    public const Look WatchAd = Look.Secondary, Go = Look.Secondary;
}
