// A line "name value unit" for each figure; with names, only those that begin with one of them.
using System.Globalization;
using Nivra.Bench;

// Needs a kind after "window"; one more word becomes the data folder, and without it Show gets
// null. The word "window" alone goes on to the figures, where no name begins with it, and prints
// nothing.
if (args is ["window", var kind, .. var data]) return Windows.Show(kind, data.FirstOrDefault());
if (args is ["flashes", .. var screen]) return Flashes.Show(screen);

(string Name, string Unit, Func<double> Measure)[] figures =
[
    ("tables.load", "passes", Tables.Load),
    ("tables.lookup", "per_second", Tables.LookUp),
    ("battle.typical", "per_second", Battle.Typical),
    ("battle.longest", "ms", Battle.Longest),
    ("battle.frame", "ms", ScreenFigures.BattleFrame),
    ("battle.garbage", "bytes", ScreenFigures.BattleGarbage),
    ("requests", "per_second", Net.Requests),
    ("login", "ms", Net.LogIn),
    ("screen.open", "ms", ScreenFigures.Open),
    ("start", "times_bare_window", Windows.Start),
    ("start.title", "times_bare_window", Windows.Title),
    ("start.ready", "times_bare_window", Windows.Ready),
    ("frame", "ms", ScreenFigures.Frame),
    ("frame.garbage", "bytes", Windows.Garbage),
    ("memory", "MB", Windows.Memory),
    ("list.garbage", "bytes", ScreenFigures.ListGarbage),
];

// A figure is measured only if its name passes, just before its line is written: "start" runs
// start, start.title and start.ready, while "frame" runs frame and frame.garbage but not
// battle.frame.
foreach (var (name, unit, measure) in figures)
    if (args.Length == 0 || args.Any(name.StartsWith))
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name} {measure():0.###} {unit}"));
return 0;
