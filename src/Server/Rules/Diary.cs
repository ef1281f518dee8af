using System.Text.Json.Serialization;

namespace Nivra.Server;

/// <summary>What is kept for the day, the week and the round, and for good.</summary>
public abstract class Diary<T> where T : class, new()
{
    [JsonConverter(typeof(AsWritten))]
    public DateTime Date { get; set; }
    public T Today { get; set; } = new();
    public T Week { get; set; } = new();
    public T Ever { get; set; } = new();

    /// <summary>Older accounts have none: all they ever did counts for the festival that they find.</summary>
    public T? Round { get; set; }
    public Later<T> Later { get; set; } = [];

    protected abstract T Copy(T from);

    public T In(Span span)
    {
        if (!Day.Holds(Date, Span.Day))
        {
            (Today, Week) = (Turn(Span.Day, Today), Turn(Span.Week, Week));
            if (Round != null) Round = Turn(Span.Round, Round);
            Date = Day.Today;
        }
        Round ??= Copy(Ever);
        return span switch { Span.Day => Today, Span.Week => Week, Span.Round => Round, _ => Ever };
    }

    T Turn(Span span, T kept) =>
        Later.Turn(Day.StartOf(span, Date), kept, Day.StartOf(span, Day.Today), _ => new(), of: (int)span);
}
