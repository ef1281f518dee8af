using Serilog;

namespace Nivra.Rules;

/// <summary>
/// The one log of the program. What the player or a file can cause is a warning or an error line, never an exception.
/// </summary>
public static class Logger
{
    public static void N(string message) => Log.Information("{Message:l}", message);
    public static void W(string message) => Log.Warning("{Message:l}", message);
    public static void E(string message) => Log.Error("{Message:l}", message);
}
