using System.Diagnostics;

namespace Nivra.Game;

/// <summary>All tables of the game, loaded once, a little in each frame so that the picture goes on.</summary>
static class GameTables
{
    const double Budget = .008;

    static bool loaded;

    /// <summary>Yields the share that is there.</summary>
    public static IEnumerable<float> Load()
    {
        if (loaded) yield break;
        var since = Stopwatch.GetTimestamp();
        var failed = false;
        for (var slot = 0; slot < TBLManager.Catalogue.Length; slot++)
        {
            try { TBLManager.I.CreateTable(slot); }
            catch (Exception error)
            {
                var files = string.Join(' ', TBLManager.Catalogue[slot].Files);
                Logger.E($"{files} can't be loaded: {error}");
                GlobalUI.ShowOKPupUp($"{files}\n{error.Message}", GlobalUI.GameEnd, final: true);
                failed = true;
            }
            while (failed) yield return (float)slot / TBLManager.Catalogue.Length;
            if (Stopwatch.GetElapsedTime(since).TotalSeconds < Budget) continue;
            yield return (slot + 1f) / TBLManager.Catalogue.Length;
            since = Stopwatch.GetTimestamp();
        }
        loaded = true;
    }
}
