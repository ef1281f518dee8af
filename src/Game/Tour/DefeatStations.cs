/*
 * Scripted taps take a team through a defeat, then back to the title and in again. Each entry of
 * All names an iterator that yields its waits one by one, and each iterator starts on the screen
 * where the one above it stopped, so the order of the list matters. Waiting for a text or a scene
 * after a tap keeps the next tap from coming too early.
 */
namespace Nivra.Game;

/// <summary>Where a team without practice gets to, and that everything is still there after a new login.</summary>
static class DefeatStations
{
    /// <summary>Two who change places in the team.</summary>
    static readonly string[] two = [Icons.Bust(3303), Icons.Bust(4402)];

    public static Station[] All =>
    [
        new("far", OpenMap),
        new("places-changed", ChangePlaces),
        new("lost", Lose),
        new("lobby", ReturnHome),
        new("title-again", StartAgain),
        new("home-again", ComeBack),
    ];

    static IEnumerable<Wait> OpenMap(Tour player)
    {
        foreach (var step in ShopStations.GoHome()) yield return step;
        yield return player.Tap(Texts.Journey);
        yield return player.See(Texts.SetOut);
        yield return Wait.For(Stations.StarsFlight);
    }

    /// <summary>
    /// Both are tapped in one round and then in another, 3303, 4402, 3303, 4402, not one of them
    /// twice in a row.
    /// </summary>
    static IEnumerable<Wait> ChangePlaces(Tour player)
    {
        yield return player.Tap(Texts.SetOut);
        yield return player.Tap(Texts.AutoTeam);
        foreach (var heroine in two) yield return player.Tap(heroine);
        foreach (var heroine in two) yield return player.Tap(heroine);
    }

    static IEnumerable<Wait> Lose(Tour player)
    {
        yield return player.Tap(Texts.SetOut);
        yield return player.Scene("BattleScene");
        // Lets the fight run for a while before it is skipped.
        yield return Wait.For(3);
        yield return player.Tap("battle/skip");
        yield return player.See(Texts.TryAgain);
    }

    static IEnumerable<Wait> ReturnHome(Tour player)
    {
        yield return player.Tap(Texts.Lobby);
        yield return player.Scene("MainScene");
        yield return player.See(Texts.Journey);
    }

    static IEnumerable<Wait> StartAgain(Tour player)
    {
        NetManager.ToTitle();
        yield return player.Scene("IntroScene");
        yield return player.See(Texts.TouchToStart);
    }

    static IEnumerable<Wait> ComeBack(Tour player)
    {
        yield return player.Tap(Texts.TouchToStart);
        yield return player.Scene("MainScene");
        // Asked only after MainScene has come, so it is the player of the new login whose name is
        // compared.
        yield return player.Until(() => PlayerData.I.UserID == "Robin", "Somebody else is at home");
    }
}
