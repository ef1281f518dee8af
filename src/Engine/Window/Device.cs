using System.Diagnostics;
using Serilog;

namespace Nivra.Engine;

/// <summary>The machine and the program on it, with a window or without.</summary>
public static class Device
{
    /// <summary>The player went away: the window is minimised or the machine sleeps.</summary>
    public static event Action? Paused;

    /// <summary>The player is back, after so many seconds.</summary>
    public static event Action<double>? Resumed;

    /// <summary>The last moment to save something.</summary>
    public static event Action? Quitting;

    /// <summary>What the system speaks: "ko", "en" …</summary>
    public static string Language { get; set; } = "en";

    /// <summary>Frames in a second, at most.</summary>
    public static int FrameLimit { get; set; } = 60;

    /// <summary>Set once the program is to end.</summary>
    public static bool HasQuit { get; private set; }

    /// <summary>Saves what is to be saved and closes the window after this frame.</summary>
    public static void Quit()
    {
        if (HasQuit) return;
        HasQuit = true;
        Tell(Quitting);
    }

    public static void Pause()
    {
        Tell(Paused);
        Sounds.Pause(true);
    }

    public static void Resume(double away)
    {
        Sounds.Pause(false);
        Time.Pass(away);
        Tell(Resumed, away);
    }

    /// <summary>The system's own; tests put theirs in its place.</summary>
    public static Action<Uri> Browser { get; set; } =
        page => Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true })?.Dispose();

    /// <summary>Shows a web address in the browser.</summary>
    public static void Open(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme is not ("http" or "https" or "mailto"))
        {
            Log.Warning("Not an address to open: {Address}", address);
            return;
        }
        try { Browser(uri); }
        catch (Exception e) when (e is System.ComponentModel.Win32Exception or PlatformNotSupportedException)
        {
            Log.Warning("No program opens {Address}: {Why:l}", address, e.Message);
        }
    }

    /// <summary>Where the system keeps what a program of this name remembers.</summary>
    public static string DataFolder(string program) => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        OperatingSystem.IsLinux() ? program.ToLowerInvariant() : program);

    /// <summary>A new one is for its owner alone, as the folder above it is on Windows.</summary>
    public static void MakeFolder(string folder)
    {
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(folder);
        else Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
    }

    /// <summary>A message in a window of the system's own, for when there is no other. It stays until it is closed.</summary>
    public static void Say(string title, string sentence) => Sdl.Say(title, sentence);

    static void Tell(Action? listeners)
    {
        foreach (var listener in listeners?.GetInvocationList() ?? []) Node.Guard(null, (Action)listener);
    }

    static void Tell(Action<double>? listeners, double value)
    {
        foreach (var listener in listeners?.GetInvocationList() ?? []) Node.Guard(null, () => ((Action<double>)listener)(value));
    }
}
