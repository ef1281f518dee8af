/*
 * Plays the login through the title screen and the options popup and checks which account the
 * player ends up in. PlayForWeeks prepares a guest's account before Start, Enter goes from the
 * title into the game, and IsVeteran then tells that account from a new one. InTheOptions carries
 * a test from the game into the popup, where accounts are linked, logged out or withdrawn.
 * Settings and files have to be in place before the Start that is meant to read them. Boot,
 * GameBaseManager, PlayerData and NetURL are static, so what one step leaves there is seen by the
 * next.
 */
using System.Text;
using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>Which account the title leads to, after each thing that a player can do to it.</summary>
public sealed class LoginTests : Installation
{
    /// <summary>
    /// Waits for the main scene and goes home before the popup is applied, as the taps need its
    /// buttons on screen. They are pressed in the order given.
    /// </summary>
    static void InTheOptions(params int[] taps)
    {
        Do(player => player.Scene(nameof(MainScene)));
        Do(_ => Stage.Persistent.Run(ShopStations.GoHome()));
        GlobalUI.Get<OptionPopup>().Apply();
        Tap(taps);
    }

    [Fact]
    public void ALinkedAccountIsFoundBothWaysAndAWithdrawnOneByNone()
    {
        // Only a release that is newer than the version document has the button for withdrawing.
        using var peer = new Peer(_ => """{"version_code":1,"patch_qa":"","server_qa":"","adsUnitId_qa":"local"}""");
        Configure(("VersionURL", peer.Address + "/patch_config.json"));
        PlayForWeeks();
        Start();
        Enter();
        // Both are noted before the withdrawal: the name is later searched for in the copy, and
        // the number is compared with the new account's.
        var (number, name) = (PlayerData.I.UserIndex, GameBaseManager.userId + LocalAccounts.Domain);
        InTheOptions(Texts.LinkAccount, Texts.Ok);
        Enter();
        InTheOptions(Texts.LogOut, Texts.Ok, Texts.Ok);
        Do(player => player.See(Texts.AsAccount));
        Enter(Texts.AsAccount);
        Assert.True(IsVeteran);

        InTheOptions(Texts.BattleAndNews, Texts.DeleteAccount, Texts.Ok, Texts.Ok);
        Assert.Empty(Boot.Server.Store.Links());
        // The raw bytes are searched, not the rows, so a key left behind in a freed page of the
        // copy would fail here too.
        Assert.DoesNotContain(name, Encoding.ASCII.GetString(File.ReadAllBytes(PathOf("accounts.db.copy"))));
        Enter(Texts.AsAccount);
        Assert.False(IsVeteran);
        Assert.NotEqual(number, PlayerData.I.UserIndex);
    }

    [Fact]
    public void AnAccountOfItsOwnCantBeLinkedToTheGuest()
    {
        PlayForWeeks();
        Start();
        Enter();
        InTheOptions(Texts.LogOut, Texts.Ok, Texts.Ok);
        Enter(Texts.AsAccount);
        Assert.False(IsVeteran);

        // The last login was the account, so the title leads there by itself. Its exit button has
        // to be tapped and confirmed before the guest can be chosen again.
        Start();
        Do(player => player.See(Texts.TouchToStart));
        Do(player => player.Tap("title_exit"));
        Tap(Texts.Ok);
        Do(player => player.See(Texts.AsGuest));
        Enter();
        Assert.True(IsVeteran);
        InTheOptions(Texts.LinkAccount);
        Do(player => player.Read(Texts.AlreadyLinked));
        Tap(Texts.Ok);
        Assert.Equal(nameof(MainScene), Stage.Scene.Name);
    }

    [Fact]
    public void ADevelopersPlayerIsNotTheOneWhoPlayedLast()
    {
        PlayForWeeks();
        Configure(("id", "tester"));
        Boot.Developer = true;
        Start();
        Do(player => player.See(Texts.Ok));
        Do(_ => Tour.Back());
        Enter();
        Assert.False(IsVeteran);

        // The id stays in the settings and the flag alone is cleared, so finding the veteran shows
        // that the developer's login did not take the place of the last one.
        Boot.Developer = false;
        Start();
        Do(player => player.See(Texts.TouchToStart));
        Enter();
        Assert.True(IsVeteran);
    }

    [Fact]
    public void NoLogOfAnEarlierReleaseKeepsALogin()
    {
        // Both logs hold the same sentence, but this one has four digits where the other has
        // twenty. Just the long key makes a log telling, wherever its line stands.
        File.WriteAllText(PathOf("log.txt"), "Login succeeded. Gamebase userId is 0123\n");
        File.WriteAllText(PathOf("log_001.txt"), "Before\nLogin succeeded. Gamebase userId is 0123456789ABCDEF0123\nAfter\n");
        GameBaseManager.DropTellingLogs(Data);
        Assert.Equal([PathOf("log.txt")], Directory.GetFiles(Data, "log*"));
    }

    /// <summary>Servers know the keys of earlier releases as they are.</summary>
    [Theory]
    [InlineData(null, 3)]
    [InlineData("0123456789ABCDEF0123", 1)]
    public void EachServerKnowsThePlayerByANameOfItsOwn(string? old, int names)
    {
        PlayForWeeks();
        if (old != null)
        {
            // Puts the old key both into the account's link and into the guest's login, because
            // one without the other would lead to a new account. The store is closed at the end of
            // the block, before Start opens the file.
            using var store = new AccountsFile(Data).Store;
            store.Relink(store.Links()[0], old + LocalAccounts.Domain);
            store.SetLogins(new() { ["guest"] = old, ["last"] = "guest" });
        }
        Start();
        Enter();
        Assert.True(IsVeteran);
        // The second and third address differ in scheme, port and case but share a host, so they
        // give one name. With home and two.test that makes 3 names, or 1 when an old key is used
        // everywhere.
        string[] known = [.. new[] { "", "http://one.test:81", "https://One.test", "https://two.test" }.Select(At)];
        Assert.Equal((names, known[1]), (known.Distinct().Count(), known[2]));

        // The login has to be repeated after the address changes, and the key is read after its
        // callback has come.
        static string At(string server)
        {
            NetURL.ServerAddress = server;
            var isIn = false;
            GameBaseManager.LoginForLastLoggedInProvider(() => isIn = true, () => { });
            Do(player => player.Until(() => isIn, "No login"));
            return ServiceManager.GetKey();
        }
    }

    /// <summary>
    /// In the second row news is ticked, then offers, then news again: taking back the news takes
    /// back the offers as well. The night push stays off in both rows.
    /// </summary>
    [Theory]
    [InlineData(true, true, Texts.AgreeNews, Texts.AgreeOffers)]
    [InlineData(false, false, Texts.AgreeNews, Texts.AgreeOffers, Texts.AgreeNews)]
    public void TheTermsAgreeToNothingThatWasntTicked(bool news, bool offers, params int[] ticks)
    {
        Start();
        Tap(ticks);
        Enter();
        Assert.Equal((news, offers, false),
            (GameOption.bEnableContentsPush, GameOption.bEnableAdPush, GameOption.bEnableAdNightPush));
    }
}
