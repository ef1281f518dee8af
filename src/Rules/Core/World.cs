namespace Nivra.Rules;

/// <summary>The clocks that the rules read. They go at their own pace, however fast the game runs.</summary>
public interface IClock
{
    /// <summary>Seconds since the program started, the time away included.</summary>
    double Real { get; }

    /// <summary>The device's local date and time.</summary>
    DateTime Now { get; }
}

/// <summary>Text, whole numbers and fractions that this device keeps under a name.</summary>
public interface ISettings
{
    bool Has(string key);
    string Get(string key, string otherwise);
    int Get(string key, int otherwise);
    float Get(string key, float otherwise);
    void Set(string key, string value);
    void Set(string key, int value);
    void Set(string key, float value);
    void Remove(string key);
}

/// <summary>Everything from outside that the rules depend on. The game sets it at the start, tests set their own.</summary>
public static class World
{
    public static IClock Clock { get; set; } = new SystemClock();
    public static Random Random { get; set; } = new();
    public static ISettings Settings { get; set; } = new MemorySettings();

    /// <summary>Column of the text table: 0 Korean, 1 English.</summary>
    public static int Language { get; set; }

    /// <summary>The bytes of a table file such as "table_char_base", or nothing when there is none.</summary>
    public static Func<string, byte[]?> Table { get; set; } = _ => null;

    static readonly Nobody Nobody = new();
    public static IScreens Screens { get; set; } = Nobody;
    public static IRequests Requests { get; set; } = Nobody;
    public static IPlatform Platform { get; set; } = Nobody;
}

public sealed class SystemClock : IClock
{
    readonly System.Diagnostics.Stopwatch since = System.Diagnostics.Stopwatch.StartNew();
    public double Real => since.Elapsed.TotalSeconds;
    public DateTime Now => DateTime.Now;
}

/// <summary>A clock that its owner moves: for tests, and for playing hours of the game in a second.</summary>
public sealed class ManualClock(DateTime start) : IClock
{
    public double Real { get; private set; }
    public DateTime Now => start.AddSeconds(Real);
    public void Pass(double seconds) => Real += seconds;

    /// <summary>Somebody sets it, or takes it to another place.</summary>
    public void Turn(double hours) => start = start.AddHours(hours);
}

public sealed class MemorySettings : ISettings
{
    readonly Dictionary<string, object> values = [];
    public bool Has(string key) => values.ContainsKey(key);
    public string Get(string key, string otherwise) => values.GetValueOrDefault(key) as string ?? otherwise;
    public int Get(string key, int otherwise) => values.GetValueOrDefault(key) as int? ?? otherwise;
    public float Get(string key, float otherwise) =>
        values.GetValueOrDefault(key) switch { float part => part, int whole => whole, _ => otherwise };
    public void Set(string key, string value) => values[key] = value;
    public void Set(string key, int value) => values[key] = value;
    public void Set(string key, float value) => values[key] = value;
    public void Remove(string key) => values.Remove(key);
}
