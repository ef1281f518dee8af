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

    /// <param name="step">From 0.</param>
    public bool IsTaken(int theme, int step) => (Steps.GetValueOrDefault(theme) >> step & 1) > 0;

    public void Take(int theme, IEnumerable<int> steps) =>
        Steps[theme] = steps.Aggregate(Steps.GetValueOrDefault(theme), (bits, step) => bits | 1 << step);

    /// <summary>What a reply says of a theme with so many steps.</summary>
    public (string, object)[] Columns(int theme, int steps) =>
    [
        ("cThemeIdx", theme),
        .. Enumerable.Range(0, steps).Select(step => ($"cIsReward{step + 1}", (object)IsTaken(theme, step))),
    ];
}

public sealed class Campaign
{
    public Way Normal { get; set; } = new();
    public Way Hard { get; set; } = new();

    /// <summary>The floor cleared last, per tower.</summary>
    public Dictionary<TOWER_TYPE, int> Floors { get; set; } = [];
}
