/*
 * Runs client and server in one process, joined by LocalTransport, and times requests by running
 * frames until their callbacks have come. Start makes a new database, logs in once to have an
 * account, fills that account and opens a second server on the same file. It returns before anyone
 * has logged in there, so Requests calls Login itself, and LogIn measures that very call.
 */
using Nivra.Engine;
using Nivra.Game;
using Nivra.Rules;
using Nivra.Server;

namespace Nivra.Bench;

/// <summary>Requests from the envelope to the changed state, with an account on a real disk that has everything.</summary>
static class Net
{
    const double Step = 1 / 60.0;

    /// <summary>Requests a second on one core: decks, items used, missions and idle rewards in turn.</summary>
    public static double Requests()
    {
        using var server = Start();
        Login();
        const int rounds = 50;
        // Both keys are read from the player's state, so Login has to come first.
        var (heroine, hour) = (InventoryManager.I.Invenlist[0].CardKey, ItemInvenManager.I.GetItemByID(160001)!.ItemKey);
        var answered = 0;
        // Only successes count, and each round waits for its four: the loop goes on at 4 after the
        // first round and at 200 after the last.
        void Count(bool worked) => answered += worked ? 1 : 0;
        var seconds = Timing.Fastest(() =>
        {
            // Fastest repeats this work, and a count left from the run before would end the waits
            // too early.
            answered = 0;
            for (var round = 0; round < rounds; round++)
            {
                NetManager.ChangeTeamCard(DECK_INDEX.E_NORMAL_2, [heroine, 0, 0, 0, 0, 0], round, Count);
                NetManager.UseItemTimeGoods(hour, 1, Count);
                NetManager.MissionList(MissionCategory.Daily, Count);
                NetManager.AccumulatedRewardSet(Count);
                while (answered < 4 * (round + 1)) Stage.Frame(Step);
            }
        });
        return 4 * rounds / seconds;
    }

    /// <summary>Milliseconds of work for a login with everything it asks for next.</summary>
    public static double LogIn()
    {
        using var server = Start();
        return Timing.Fastest(Login) * 1000;
    }

    static void Login()
    {
        PlayerState.Init();
        var entered = false;
        NetManager.Login("somebody", "key", () => entered = true);
        while (!entered) Stage.Frame(Step);
        // The themes of the campaign arrive behind it.
        for (var i = 0; i < 3; i++) Stage.Frame(Step);
    }

    static GameServer Start()
    {
        Tables.Open();
        TBLManager.I.Init();
        Stage.Reset();
        GlobalUI.Init();
        GlobalUI.AddCanvases(Stage.Scene);
        var file = Path.Combine(Path.GetTempPath(), "nivra-bench.db");
        // The pattern also takes files whose names merely begin with the database's, so nothing
        // beside it outlives an earlier run.
        foreach (var left in Directory.GetFiles(Path.GetTempPath(), "nivra-bench.db*")) File.Delete(left);
        var server = new GameServer(new Store(file), NetManager.Cipher);
        NetManager.Init(new LocalTransport(() => server));
        Login();

        // The first server lets go of the file before the account is changed in it, and the second
        // one starts from the changed state.
        server.Dispose();
        using (var store = new Store(file)) Account.Change(store, PlayerData.I.UserIndex, GiveEverything);
        server = new GameServer(new Store(file), NetManager.Cipher);
        NetManager.Init(new LocalTransport(() => server));
        return server;
    }

    static void GiveEverything(Account account)
    {
        foreach (var heroine in CharacterTBL.GetAlbumList()) account.Get<Cards>().Add(heroine.ReferenceID, 10, whole: true);
        foreach (var aide in AideTBL.GetAlbumList()) account.Get<Cards>().AddAide(aide.ReferenceID, 10, whole: true);
        // A million of each lasts for 20,000 runs of Requests, which asks to use one item 50 times
        // a run.
        foreach (var item in ItemTBL.All) account.Get<Bag>().Add(item.ReferenceID, 1_000_000);
        foreach (var stage in StageTBL.All) account.Get<Campaign>().Normal.Clear(stage.ReferenceID, 0);
    }
}
