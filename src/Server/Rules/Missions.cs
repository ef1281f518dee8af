namespace Nivra.Server;

/// <summary>Missions whose reward was taken, by id; those of a day, a week or a round are forgotten with it.</summary>
public sealed class Missions
{
    public DateTime Date { get; set; }
    public HashSet<int> Today { get; set; } = [];
    public HashSet<int> Week { get; set; } = [];
    public HashSet<int> Ever { get; set; } = [];

    /// <summary>Older accounts have none: all they ever did counts for the festival that they find.</summary>
    public HashSet<int>? Round { get; set; }

    public HashSet<int> In(Span span)
    {
        Date = Day.Forget(Date, Today.Clear, Week.Clear, () => Round?.Clear());
        Round ??= new(Ever);
        return span switch { Span.Day => Today, Span.Week => Week, Span.Round => Round, _ => Ever };
    }
}
