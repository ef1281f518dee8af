/*
 * Turns the account into that of a far advanced player, then visits the modes open to one.
 * ComeBack has to run first: it moves the clock, fills the account on the server and logs in
 * again. Stations built by Entering begin by going home, so they don't rest on the screen before,
 * while those built by Tapping go on from the screen at hand. Their steps are lazy: a tap is asked
 * for only when its turn comes.
 */
using Nivra.Server;

namespace Nivra.Game;

/// <summary>Weeks later, when everything is open: the player has become the one of <see cref="MidGame"/>.</summary>
static class LaterStations
{
    /// <summary>
    /// Added to the clock in ComeBack: what was day 1 reads as day 29.
    /// </summary>
    const int DaysAway = 28;

    public static Station[] All =>
    [
        new("weeks-later", ComeBack),
        Tapping("hub", Texts.Adventure),
        Tapping("towers", Texts.Tower),
        new("tower", OpenTower),
        Entering("dungeons", Texts.Dungeons, Texts.SetOut),
        Entering("training", Texts.Training, Texts.SetOut),
        new("training-battle", Train, Rest: false),
        new("trained", EndTraining),
        new("strategy", OpenStrategy),
        Tapping("strategy-rewards", Texts.RewardGuide),
        Entering("hunt", Texts.Hunt, Texts.SetOut),
        Tapping("hunt-teams", Texts.SetOut, Texts.AutoTeam),
        Entering("team-arena", Texts.TeamArena, Texts.Duel),
        Entering("lab", Texts.Lab, Texts.RaiseLevel),
        Entering("album", Texts.Album, Texts.JourneyStories),
        Tapping("album-pictures", Texts.Heroines, Texts.SeePictures),
        Entering("hall-of-fame", Texts.HallOfFame),
        new("ranking", OpenRanking),
        new("constellation", OpenSeats),
        new("forge", OpenForge),
        new("differences", FindDifferences),
        new("sliding-puzzle", MixPuzzle),
        new("lobby-later", LeaveGame),
    ];

    // Texts are looked up only on the way: when the stations are listed, the game has no language yet.
    static Station Tapping(string name, params int[] texts) => new(name, player => texts.Select(text => player.Tap(text)));

    /// <summary>From wherever the player is through the hub into a mode.</summary>
    static Station Entering(string name, int mode, params int[] seen) =>
        new(name, player => Enter(player, mode).Concat(seen.Select(text => player.See(text))));

    /// <summary>
    /// Stops at the tap on the mode; the caller waits for whatever should appear there.
    /// </summary>
    static IEnumerable<Wait> Enter(Tour player, int mode)
    {
        yield return Home();
        yield return player.Tap(Texts.Adventure);
        yield return player.Tap(mode);
    }

    /// <summary>
    /// Run makes a single Wait of the whole way home, so a station can yield it as one step.
    /// </summary>
    static Wait Home() => Stage.Persistent.Run(ShopStations.GoHome());

    static IEnumerable<Wait> ComeBack(Tour player)
    {
        // The old clock has to be kept in a variable: if the new one asked Time.Local, it would
        // call itself without end.
        var (login, calendar) = (ServiceManager.GetID(), Time.Local);
        NetManager.ToTitle();
        yield return player.Scene(nameof(IntroScene));
        Time.Local = () => calendar().AddDays(DaysAway);
        // Done between the title and the touch that logs in, so that the login meets the changed
        // account.
        Boot.Server.Change(login, account =>
        {
            // Kept over Fill and put back, since ComeBack looks for the name at its end. The
            // profile is fetched anew for that, in case Fill has exchanged the object.
            var name = account.Get<Profile>().Name;
            MidGame.Fill(account);
            account.Get<Profile>().Name = name;
        });
        yield return player.Tap(Texts.TouchToStart);
        yield return player.Scene(nameof(MainScene));
        yield return Home();
        yield return player.Until(() => PlayerData.I.UserID == "Robin", "Somebody else is at home");
    }

    static IEnumerable<Wait> OpenTower(Tour player)
    {
        yield return player.Tap(TowerTypeTBL.GetTypeName(TOWER_TYPE.BASIC_TOWER));
        yield return player.See(Texts.SetOut);
    }

    static IEnumerable<Wait> Train(Tour player)
    {
        // The first SetOut leads to the choice of team, known by AutoTeam, and the second starts
        // the battle.
        yield return player.Tap(Texts.SetOut);
        yield return player.See(Texts.AutoTeam);
        yield return player.Tap(Texts.SetOut);
        yield return player.Scene(nameof(BattleScene));
        yield return Wait.For(6);
    }

    static IEnumerable<Wait> EndTraining(Tour player)
    {
        yield return player.Battle(skip: true);
        yield return Wait.For(3);
    }

    /// <summary>
    /// Steps back until GameEndUI is the last entry of BackList, so it has to be in that list.
    /// </summary>
    static IEnumerable<Wait> OpenStrategy(Tour player)
    {
        while (GlobalUI.BackList[^1] is not GameEndUI) yield return Tour.Back();
        yield return player.Tap(Texts.GoBack);
        yield return player.Scene(nameof(MainScene));
        foreach (var step in Enter(player, Texts.Strategy)) yield return step;
        yield return player.See(Texts.SetOut);
    }

    static IEnumerable<Wait> OpenRanking(Tour player)
    {
        yield return player.Tap(UIUtil.SetListTitleText(HOF_Type.Total));
        yield return player.See(Texts.Honours);
    }

    static IEnumerable<Wait> OpenSeats(Tour player)
    {
        yield return Home();
        yield return player.Tap("menu/cards");
        yield return player.Tap(Texts.LevelSync);
    }

    static IEnumerable<Wait> OpenForge(Tour player)
    {
        yield return Home();
        yield return player.Tap(Texts.Bag);
        yield return player.Tap(Texts.Equipment);
        yield return player.Tap(Texts.Forge);
        yield return player.See(Texts.ForgeAll);
    }

    static IEnumerable<Wait> Play(Tour player, int game, string page)
    {
        yield return player.Tap(game);
        yield return player.Tap(page);
        yield return player.Scene(nameof(MiniGameScene));
    }

    static IEnumerable<Wait> FindDifferences(Tour player)
    {
        foreach (var step in Enter(player, Texts.MiniGames).Concat(Play(player, Texts.FindDifference, "1-6"))) yield return step;
        // ToArray gathers the names before the first tap, so markers that change with a tap can't
        // disturb the loop.
        foreach (var thing in Tour.Shown<FindMarker>().Take(2).Select(mark => mark.Node.GetBelow<Button>()!.Node.Name).ToArray())
            yield return player.Tap(thing);
    }

    static IEnumerable<Wait> MixPuzzle(Tour player)
    {
        // FindDifferences leaves its game running, so that one is given up before the puzzle is
        // chosen.
        foreach (var step in GiveUp(player).Concat(Play(player, Texts.SlidingPuzzle, "1-6"))) yield return step;
        yield return player.See(Texts.WholePicture);
    }

    static IEnumerable<Wait> LeaveGame(Tour player) => GiveUp(player).Concat(ShopStations.GoHome());

    static IEnumerable<Wait> GiveUp(Tour player)
    {
        yield return player.Tap("buttons/back");
        yield return player.Tap(Texts.Ok);
        yield return player.Scene(nameof(MainScene));
    }
}
