using System.Globalization;
using Serilog.Core;
using Serilog.Events;

namespace Nivra.Game;

/// <summary>
/// Plays the game like somebody in front of it: looks for things by what they say, taps them, waits, and takes a picture of each
/// station. An error line in the log ends it, or a missing picture or sound. Without a window there are no pictures.
/// </summary>
public sealed class Tour(string pictures = "") : ILogEventSink
{
    /// <summary>
    /// Seconds of waiting before something counts as missing, and for which a thing is looked at before the tap.
    /// </summary>
    const double Patience = 20, LongestBattle = 900, Glance = .3, Settled = .8;

    /// <summary>Quick, and still to be followed by whoever watches.</summary>
    const double Pace = 2;

    /// <summary>
    /// Before the game starts: it gets a calendar, luck and frames of its own, so that neither the day nor the machine decides
    /// what happens. <c>--date DAY</c> begins on another day than the usual Wednesday, with that day's luck.
    /// </summary>
    /// <param name="args"><c>--korean</c> speaks Korean.</param>
    public static void Prepare(params string[] args)
    {
        var date = args.Option("--date");
        var day = DateOnly.TryParse(date, CultureInfo.InvariantCulture, out var chosen) ? chosen : new(2026, 3, 4);
        Time.Local = () => day.ToDateTime(new(12, 0)).AddSeconds(Time.Real + Time.Away);
        (World.Random, Time.Random) = (new(day.DayNumber), new(day.DayNumber));
        (Device.Language, GameWindow.Pace) = (args.Contains("--korean") ? "ko" : "en", Pace);
    }

    /// <summary>What went wrong.</summary>
    public List<string> Faults { get; } = [];

    public void Emit(LogEvent line)
    {
        if (line.Level < LogEventLevel.Error && line.MessageTemplate.Text != Assets.MissingLine) return;
        lock (Faults) Faults.Add(line.RenderMessage() + (line.Exception is { } error ? $" {error.Message}" : ""));
    }

    public Sequence Begin(IEnumerable<Station> stations, Action end) => Stage.Persistent.Run(Visit(stations, end));

    IEnumerable<Wait> Visit(IEnumerable<Station> stations, Action end)
    {
        var number = 0;
        foreach (var station in stations)
        {
            var walk = Stage.Persistent.Run(station.Walk(this));
            yield return Wait.Until(() => !walk.Running);
            if (Faults.Count == 0 && station.Rest) yield return Wait.Real(Settled);
            if (pictures != "") GameWindow.Screenshot(Path.Combine(pictures, $"{++number:00}-{station.Name}.png"));
            if (Faults.Count > 0) break;
        }
        foreach (var fault in Faults) Console.Error.WriteLine($"The tour ends early: {fault}");
        end();
    }

    // ---- what a player does ----

    /// <summary>Presses what carries this text, picture or name, as soon as nothing lies before it.</summary>
    /// <param name="place">Which of several, in reading order from 0.</param>
    public Wait Tap(Words what, int? place = null) => Tap($"Nothing to tap says \"{what}\"", () =>
        place is not { } number ? Find(what) : Saying(what.Text)
            .OrderByDescending(control => MathF.Round(control.Node.Center.Y)).ThenBy(control => control.Node.Center.X)
            .ElementAtOrDefault(number));

    /// <summary>Scrolls a list to the first such item and presses its cell, or what says this in it.</summary>
    public Wait Tap<TItem>(Func<TItem, bool> which, Words? what = null) =>
        Tap($"No list has such a {typeof(TItem).Name} to tap at \"{what}\"", () => Find(which, what));

    Wait Tap(string otherwise, Func<Control?> find)
    {
        var seen = double.PositiveInfinity;
        return Until(() =>
        {
            if (find() is not { } control) seen = double.PositiveInfinity;
            else if (Time.Real - (seen = Math.Min(seen, Time.Real)) >= Glance) return Pointer.Tap(control);
            return false;
        }, otherwise);
    }

    public Wait Hold(Words what, double seconds)
    {
        return Stage.Persistent.Run(Steps());

        IEnumerable<Wait> Steps()
        {
            yield return See(what);
            Pointer.Move(Find(what)!.Node.Center);
            Pointer.Press();
            yield return Wait.Real(seconds);
            Pointer.Release();
        }
    }

    public static Wait Back()
    {
        Keys.Press(Key.Back);
        return Wait.Real(Glance);
    }

    /// <summary>From the way into a battle to its result.</summary>
    public Wait Battle(bool skip)
    {
        return Stage.Persistent.Run([Scene(nameof(BattleScene)), Until(IsOver, "The battle doesn't end", LongestBattle)]);

        bool IsOver()
        {
            if (skip && Find("battle/skip") is { } button) Pointer.Tap(button);
            return GlobalUI.IsShown(UI_TYPE.GameEndUI);
        }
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
                if (Pointer.At(target.Center) is { } light && light.Node.GetAbove<TutorialUI>() == guide)
                    return Pointer.Tap(light);
                // A new level is celebrated in front of everything.
                if (Reachable().FirstOrDefault() is { } before) Pointer.Tap(before);
            }
            return false;
        }, "The tutorial points at nothing");
    }

    /// <summary>Waits until this text, picture or name can be tapped.</summary>
    public Wait See(Words what) => Until(() => CanTap(what), $"Nobody sees \"{what}\"");

    /// <summary>Waits until some label contains these words; it may lie below a popup.</summary>
    public Wait Read(Words what) => Until(() => CanRead(what), $"Nobody reads \"{what}\"");

    public static bool CanTap(Words what) => Find(what) != null;
    public static bool CanRead(Words what) => Shown<Label>().Any(label => label.Text.Contains(what.Text));

    public Wait Write(string text) => Until(() =>
    {
        if (Keys.Focus == null) return false;
        Keys.Type(text);
        return true;
    }, "There is no field to write in");

    public Wait Until(Func<bool> condition, string otherwise, double patience = Patience)
    {
        var end = Time.Real + patience;
        return Wait.Until(() =>
        {
            if (condition()) return true;
            if (Time.Real < end) return false;
            var controls = string.Join(", ", Reachable().Select(Describe).Distinct());
            throw new TimeoutException($"{otherwise}. In {Stage.Scene.Name} one can tap: {controls}");
        });
    }

    public Wait Scene(string name) => Until(() => Stage.Scene.Name == name && !SceneManager.IsLoading, $"{name} doesn't come");

    /// <summary>All such parts that aren't hidden, on the whole stage or below one object.</summary>
    public static IEnumerable<T> Shown<T>(Node? below = null)
    {
        List<T> found = [];
        foreach (var root in below == null ? [Stage.Persistent, Stage.Scene] : (Node[])[below]) Collect(root);
        return found;

        void Collect(Node node)
        {
            if (!node.Active) return;
            for (var i = 0; i < node.Components.Count; i++) if (node.Components[i] is T part) found.Add(part);
            for (var i = 0; i < node.Children.Count; i++) Collect(node.Children[i]);
        }
    }

    /// <summary>What a tap would press now, if there is such a thing.</summary>
    public static Control? Find(Words what) => Saying(what.Text).FirstOrDefault();

    public static Control? Find<TItem>(Func<TItem, bool> which, Words? what = null) => Shown<IListOf<TItem>>()
        .SelectMany(list => list.Items.Index().Where(row => which(row.Item)).Take(1).Select(row => list.Reach(row.Index)))
        .SelectMany(cell => cell == null ? [] : Shown<Control>(cell))
        .FirstOrDefault(control => (what is not { } words || Says(control.Node, words.Text)) && IsReachable(control));

    static IEnumerable<Control> Saying(string what) =>
        Shown<Control>().Where(control => Says(control.Node, what) && IsReachable(control));

    static IEnumerable<Control> Reachable() => Shown<Control>().Where(IsReachable);

    /// <summary>It would get a tap in its middle.</summary>
    static bool IsReachable(Control control) =>
        control is { Enabled: true, IsInFront: true } and not (Blocker or ScrollView);

    static bool Says(Node node, string what) => node.Active && (node.Name == what
        || node.Components.Any(component =>
            component switch { Label label => label.Text == what, Image image => image.Sprite == what, _ => false })
        || node.Children.Any(child => Says(child, what)));

    public static string Describe(Component part) =>
        part.Node.GetBelow<Label>()?.Text ?? part.Node.GetBelow<Image>()?.Sprite ?? part.Node.Name;
}
