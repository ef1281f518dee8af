namespace Nivra.Server;

/// <summary>Missions whose reward was taken, by id; the day's and the week's are forgotten with it.</summary>
public sealed class Missions
{
    public DateTime Date { get; set; }
    public HashSet<int> Today { get; set; } = [];
    public HashSet<int> Week { get; set; } = [];
    public HashSet<int> Ever { get; set; } = [];

    public HashSet<int> In(Span span)
    {
        if (Date != Day.Today)
        {
            if (Day.WeekOf(Date) != Day.WeekOf(Day.Today)) Week.Clear();
            Today.Clear();
            Date = Day.Today;
        }
        return span switch { Span.Day => Today, Span.Week => Week, _ => Ever };
    }
}
