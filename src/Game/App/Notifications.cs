using System.ComponentModel;
using System.Diagnostics;

namespace Nivra.Game;

/// <summary>One message of the system, shown later while the game lies minimised. A new one takes the place of the old.</summary>
public static class Notifications
{
    static Timer? timer;

    /// <summary>How the system shows it; nothing where it has no way.</summary>
    public static Action<string, string> Show { get; set; } = Tell;

    /// <summary>Seconds from its scheduling to the message that is to come, if one is.</summary>
    public static double? Pending { get; private set; }

    public static void Schedule(string title, string text, double seconds)
    {
        Cancel();
        var show = Show;
        Pending = seconds;
        timer = new(_ => show(title, text), null, TimeSpan.FromSeconds(seconds), Timeout.InfiniteTimeSpan);
    }

    public static void Cancel()
    {
        timer?.Dispose();
        (timer, Pending) = (null, null);
    }

    static void Tell(string title, string text)
    {
        // The words go as values of their own, never as part of a command.
        ProcessStartInfo command =
            OperatingSystem.IsLinux() ? new("notify-send", ["--app-name=Nivra", title, text])
            : OperatingSystem.IsMacOS() ? new("osascript", ["-e", "on run words", "-e",
                "display notification (item 2 of words) with title (item 1 of words)", "-e", "end run", title, text])
            : new("powershell", ["-NoProfile", "-Command", """
                Add-Type -AssemblyName System.Windows.Forms
                $icon = New-Object System.Windows.Forms.NotifyIcon
                $icon.Icon = [Drawing.SystemIcons]::Information
                $icon.Visible = $true
                $icon.ShowBalloonTip(9000, $env:NIVRA_TITLE, $env:NIVRA_TEXT, 'None')
                Start-Sleep 9
                $icon.Dispose()
                """]);
        (command.Environment["NIVRA_TITLE"], command.Environment["NIVRA_TEXT"]) = (title, text);
        command.CreateNoWindow = true;
        try { Process.Start(command)?.Dispose(); }
        catch (Win32Exception) { Logger.N($"{title}: {text}"); }
    }
}
