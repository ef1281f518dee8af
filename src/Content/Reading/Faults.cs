namespace Nivra.Content;

/// <summary>
/// What is wrong in the files that people edit, so that they hear of everything at once: of each line the first thing, since
/// more of it may only follow from that.
/// </summary>
sealed class Faults
{
    readonly Dictionary<string, string> found = [];

    /// <summary>The line that is being read.</summary>
    public Line? At { get; set; }

    /// <summary>The line at hand can't be as it is.</summary>
    public void Add(string what) => found.TryAdd($"{At}", $"{At}: {what}");

    /// <summary>Something is missing in a file.</summary>
    public void Add(string file, string what) => found.TryAdd(what, $"{file}: {what}");

    /// <summary>What is thrown meanwhile is a fault of the line at hand, unless others have led to it.</summary>
    public T? Of<T>(Func<T> reading)
    {
        var before = found.Count;
        try { return reading(); }
        catch (InvalidDataException e) { found.TryAdd(e.Message, e.Message); }
        catch (Exception e) when (found.Count == before) { Add(e.Message); }
        catch (Exception) { }
        return default;
    }

    public T? Of<T>(Line at, Func<T> reading)
    {
        At = at;
        return Of(reading);
    }

    public void Of(Action reading) => Of(() =>
    {
        reading();
        return true;
    });

    /// <summary>Everything that was found, as one exception with a line for each.</summary>
    public void Throw()
    {
        if (found.Count > 0) throw new InvalidDataException(string.Join('\n', found.Values));
    }

    /// <summary>
    /// An exception as sentences for whoever edited the content. An <see cref="InvalidDataException"/> names its place itself.
    /// </summary>
    /// <param name="file">What was being read.</param>
    public static IEnumerable<string> Told(Exception e, string file) => e switch
    {
        AggregateException many => many.InnerExceptions.SelectMany(one => Told(one, file)),
        InvalidDataException => e.Message.Split('\n'),
        _ => [$"{file}: {e.Message}"],
    };
}
