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
        for (var slot = 0; slot < TBLManager.Catalogue.Length; slot++)
        {
            TBLManager.I.CreateTable(slot);
            if (Stopwatch.GetElapsedTime(since).TotalSeconds < Budget) continue;
            yield return (slot + 1f) / TBLManager.Catalogue.Length;
            since = Stopwatch.GetTimestamp();
        }
        loaded = true;
    }
}
