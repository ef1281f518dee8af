using System.Diagnostics;

namespace Nivra.Game;

/// <summary>All tables of the game, loaded once: ahead, or else a little in each frame so that the picture goes on.</summary>
static class GameTables
{
    const double Budget = .008;

    internal static bool IsLoaded { get; set; }

    /// <summary>All at once, for a thread of its own while nobody reads them yet.</summary>
    public static void Prepare()
    {
        try
        {
            TBLManager.I.Init();
            IsLoaded = true;
        }
        catch (Exception error)
        {
            // The title tries again, and has the words for it.
            Logger.W($"The tables can't be read ahead: {error.Message}");
        }
    }

    /// <summary>Yields the share that is there.</summary>
    public static IEnumerable<float> Load()
    {
        if (IsLoaded) yield break;
        var since = Stopwatch.GetTimestamp();
        using var tables = TBLManager.I.LoadAll().GetEnumerator();
        var failed = false;
        for (var done = 0; Next(done); done++)
        {
            if (Stopwatch.GetElapsedTime(since).TotalSeconds < Budget) continue;
            yield return tables.Current;
            since = Stopwatch.GetTimestamp();
        }
        while (failed) yield return tables.Current;
        IsLoaded = true;

        bool Next(int place)
        {
            try { return tables.MoveNext(); }
            catch (Exception error)
            {
                var files = string.Join(' ', TBLManager.Catalogue[place].Files);
                Logger.E($"{files} can't be loaded: {error}");
                GlobalUI.ShowOKPupUp($"{files}\n{error.Message}", GlobalUI.GameEnd, final: true);
                failed = true;
                return false;
            }
        }
    }
}
