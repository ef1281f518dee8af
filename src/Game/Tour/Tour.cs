using Serilog.Core;
using Serilog.Events;

namespace Nivra.Game;

/// <summary>
/// Plays the game like somebody in front of it: looks for things by what they say, taps them, waits, and takes a picture of each
/// station. An error line in the log ends it. It needs no window; then there are no pictures.
/// </summary>
public sealed class Tour(string pictures = "") : ILogEventSink
{
    /// <summary>Seconds of waiting before something counts as missing, and for which a thing is looked at before the tap.</summary>
    const double Patience = 20, Glance = .3, Settled = .8;

    /// <summary>What went wrong.</summary>
    public List<string> Faults { get; } = [];

    public void Emit(LogEvent line)
    {
        if (line.Level < LogEventLevel.Error) return;
        lock (Faults) Faults.Add(line.RenderMessage() + (line.Exception is { } error ? $" {error.Message}" : ""));
    }

    public void Begin(IEnumerable<Station> stations, Action end) => Stage.Persistent.Run(Visit(stations, end));

    IEnumerable<Wait> Visit(IEnumerable<Station> stations, Action end)
    {
        var number = 0;
        foreach (var station in stations)
        {
            yield return Stage.Persistent.Run(station.Walk(this));
            if (Faults.Count == 0 && station.Rest) yield return Wait.Real(Settled);
            if (pictures != "") GameWindow.Screenshot(Path.Combine(pictures, $"{++number:00}-{station.Name}.png"));
            if (Faults.Count > 0) break;
        }
        foreach (var fault in Faults) Console.Error.WriteLine($"The tour ends early: {fault}");
        end();
    }

    // ---- what a player does ----

    /// <summary>Presses what carries this text, picture or name, as soon as nothing lies before it.</summary>
    public Wait Tap(Words what)
    {
        var seen = double.PositiveInfinity;
        return Until(() =>
        {
            if (Find(what.Text) is not { } control) seen = double.PositiveInfinity;
            else if (Time.Real - (seen = Math.Min(seen, Time.Real)) >= Glance) return Pointer.Tap(control);
            return false;
        }, $"Nothing to tap says \"{what}\"");
    }

    /// <summary>Listens to the tutorial and presses what it points at.</summary>
    public Wait Follow()
    {
        var seen = double.PositiveInfinity;
        return Until(() =>
        {
            if (Stage.Scene.GetBelow<TutorialUI>() is not { isActiveUI: true } guide) return false;
            if (guide.Talk.Active) Pointer.Tap(guide.Talk);
            if (guide.Target is not { } target) seen = double.PositiveInfinity;
            else if (Time.Real - (seen = Math.Min(seen, Time.Real)) >= Glance)
            {
                if (Pointer.At(target.Center)?.Node.GetAbove<TutorialUI>() == guide) return Pointer.Tap(target) || true;
                // A new level is celebrated in front of everything.
                if (Reachable().FirstOrDefault() is { } before) Pointer.Tap(before);
            }
            return false;
        }, "The tutorial points at nothing");
    }

    /// <summary>Waits until this text, picture or name can be tapped.</summary>
    public Wait See(Words what) => Until(() => Find(what.Text) != null, $"Nobody sees \"{what}\"");

    public Wait Write(string text) => Until(() =>
    {
        if (Keys.Focus == null) return false;
        Keys.Type(text);
        return true;
    }, "There is no field to write in");

    public Wait Until(Func<bool> condition, string otherwise)
    {
        var end = Time.Real + Patience;
        return Wait.Until(() =>
        {
            if (condition()) return true;
            return Time.Real < end ? false
                : throw new TimeoutException($"{otherwise}. In {Stage.Scene.Name} one can tap: {string.Join(", ", Reachable().Select(Describe).Distinct())}");
        });
    }

    public Wait Scene(string name) => Until(() => Stage.Scene.Name == name && !SceneManager.IsLoading, $"{name} doesn't come");

    static Control? Find(string what) => Reachable().FirstOrDefault(control => Says(control.Node, what));

    /// <summary>Everything that would get a tap in its middle.</summary>
    static IEnumerable<Control> Reachable() => Controls(Stage.Persistent).Concat(Controls(Stage.Scene))
        .Where(control => control is { Enabled: true } and not (Blocker or ScrollView) && Pointer.At(control.Node.Center) == control);

    static IEnumerable<Control> Controls(Node node) => !node.Active ? []
        : node.Components.OfType<Control>().Concat(node.Children.SelectMany(Controls));

    static bool Says(Node node, string what) => node.Active && (node.Name == what
        || node.Components.Any(component => component switch { Label label => label.Text == what, Image image => image.Sprite == what, _ => false })
        || node.Children.Any(child => Says(child, what)));

    static string Describe(Control control) =>
        control.Node.GetBelow<Label>()?.Text ?? control.Node.GetBelow<Image>()?.Sprite ?? control.Node.Name;
}
