namespace Nivra.Server;

/// <summary>The way through one difficulty: stars by stage, and the steps taken of each theme's star rewards.</summary>
public sealed class Way
{
    public Dictionary<int, int> Stars { get; set; } = [];

    /// <summary>One bit for each step, by the id of the theme's row.</summary>
    public Dictionary<int, int> Steps { get; set; } = [];

    /// <summary>Cleared last; the client shows it again after the login.</summary>
    public int Last { get; set; }

    /// <summary>The furthest stage; 0 before the first clear.</summary>
    public int Reached => Stars.Count == 0 ? 0 : Stars.Keys.Max();

    /// <summary>True for the first clear.</summary>
    public bool Clear(int stage, int deadCount)
    {
        var isFirst = !Stars.TryGetValue(stage, out var before);
        Stars[stage] = Math.Max(before, StageManager.ClearStars(deadCount));
        Last = stage;
        return isFirst;
    }
}

public sealed class Campaign
{
    public Way Normal { get; set; } = new();
    public Way Hard { get; set; } = new();

    /// <summary>The floor cleared last, per tower.</summary>
    public Dictionary<TOWER_TYPE, int> Floors { get; set; } = [];
}
