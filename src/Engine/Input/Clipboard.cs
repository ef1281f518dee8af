namespace Nivra.Engine;

/// <summary>The system's clipboard when there is a window, else one of the program's own.</summary>
public static class Clipboard
{
    static string kept = "";

    /// <summary>Set by the window.</summary>
    public static Func<string>? Read { get; set; }
    public static Action<string>? Write { get; set; }

    public static string Text
    {
        get => Read?.Invoke() ?? kept;
        set
        {
            kept = value;
            Write?.Invoke(value);
        }
    }
}
