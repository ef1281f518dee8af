using System.Collections.Concurrent;
using Serilog.Core;
using Serilog.Events;

namespace Nivra.Game;

/// <summary>
/// What the game logs, over the game: a small button at the edge shows and hides it. <c>./play --developer</c> brings it along.
/// </summary>
public sealed class LogScript : Component, IUpdate, ILogEventSink
{
    const int Kept = 200;

    readonly ConcurrentQueue<string> arrived = [];
    readonly Queue<string> lines = [];
    readonly ScrollView scrollLog;
    readonly Label logText;
    readonly Node view;

    public LogScript()
    {
        (Node.Order, Node.Place) = (10_000, Place.Fill());
        Node.Add(
            view = Group(Place.Top(560, down: 64), new Box { Color = new Color(0, 0, 0, 200) }.At(Place.Fill()),
                scrollLog = new ScrollView().At(Place.Fill(16, 8, 16, 80)),
                Button("Enter", Look.Plain, Place.BottomRight(176, 8, 160, 64), AddEnter),
                Button("Clear", Look.Plain, Place.BottomRight(8, 8, 160, 64), ClearLog)),
            Pressable(Place.TopMiddle(0, 0, 72, 48), ShowHideLog, Text("LOG", Place.Fill(), Style.Small, color: Style.Faint)));
        scrollLog.Content.Add(logText = Text("", Place.Fill(), Style.Small, Align.TopLeft, wrap: true));
        logText.Plain = true;
        view.Hide();
    }

    /// <summary>From any thread.</summary>
    public void Emit(LogEvent line) => arrived.Enqueue($"[{line.Timestamp:hh:mm:ss}]::{line.RenderMessage()}");

    /// <summary>Into the game's log, and so onto the screen.</summary>
    public static void Log(string message) => Log("", message);

    public static void Log(string tag, string message) => Rules.Logger.N(tag == "" ? message : $"[{tag}]: {message}");

    /// <summary>An empty line, to find the place again.</summary>
    public void AddEnter() => arrived.Enqueue("");

    public void ShowHideLog() => view.On = !view.On;

    public void ClearLog()
    {
        lines.Clear();
        Write();
    }

    public void Update()
    {
        if (arrived.IsEmpty) return;
        while (arrived.TryDequeue(out var line)) lines.Enqueue(line);
        while (lines.Count > Kept) lines.Dequeue();
        Write();
    }

    void Write()
    {
        logText.Text = string.Join('\n', lines);
        scrollLog.Content.Resize(0, logText.PreferredHeight);
        scrollLog.Offset = scrollLog.End;
    }
}
