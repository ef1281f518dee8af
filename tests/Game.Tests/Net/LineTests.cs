/*
 * Tests the way between client and server: the exact text of a request, repeats after lost
 * answers, what the player is told about a refusal, and transport over real sockets. The tests
 * break the line at different points: Transport.Losses swallows answers, Server.Fault makes the
 * server refuse or throw, and Wire takes the server's place with one fixed answer. A call only
 * starts a request; its outcome is handled while frames run, so Player.Ask or Player.Frames has to
 * come before the outcome is asserted. Leaving for the title or quitting is counted instead of
 * carried out.
 */
using Microsoft.Data.Sqlite;
using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>What travels, what happens when it gets lost, and what the player reads.</summary>
[Collection("stage")]
public sealed class LineTests : IDisposable
{
    readonly Player player = new();
    /// <summary>
    /// The test framework creates a new instance for each test, so both counters start at 0.
    /// </summary>
    int toTitle, quit;

    /// <summary>
    /// Field initializers run before this body, so the player exists already when the two static
    /// hooks are set.
    /// </summary>
    public LineTests()
    {
        NetManager.ToTitle = () => toTitle++;
        GlobalUI.Quit = () => quit++;
    }

    public void Dispose() => player.Dispose();

    sealed class Wire : ITransport
    {
        /// <summary>
        /// Only the last request is kept. The default answer carries a new token, by which a test
        /// can see that the client has taken it over.
        /// </summary>
        public string Path = "", Body = "", Answer = """{"oCode":"3001","oCorvAccessToken":"next"}""";

        public Task<string> Post(string path, string body)
        {
            (Path, Body) = (path, body);
            return Task.FromResult(Answer);
        }
    }

    [Fact]
    public void ARequestToTheByte()
    {
        // Cipher, device, user and token are fixed here because all four shape the encrypted body
        // that is compared below.
        NetManager.Cipher = new("0123456789abcdef0123456789abcdef");
        var wire = new Wire();
        NetManager.Init(wire);
        World.Settings.Set("deviceId", "box");
        (PlayerData.I.UserIndex, PlayerData.I.oCorvAccessToken) = (7, "t-1");
        NetManager.UpdateUserProfile(ProfilePart.Name, "별 \"<\\+");
        Assert.Equal("/Game/UserProfileUpdate.aspx", wire.Path);
        // The range strips the envelope: nine characters up to the opening quote of the value, and
        // two at the end for quote and brace. Inside, the Korean letter and the < are escaped,
        // while + stays as it is.
        Assert.Equal("""{"pUserIdx":"7","pType":"1","pValue":"\uBCC4 \"\u003C\\+","pCorvAccessToken":"t-1","pDeviceId":"box"}""",
            NetManager.Cipher.decryptAES128(wire.Body["{\"pCmd\":\"".Length..^2]));
        Assert.Equal("""{"pCmd":"aL/DjrKugxNkRFlMDATNY4o+Ue1kGaVAKLDQHhdY9birxfoyzL0c7a/zRoAONAlk1iXLuFv9HWt39vi8hwQDrwi2feLN1KIFzva99V3kV0zujKf4xKZrW3nFUYu6kXOCmDsGziiadgsPWUcyeAXetg=="}""", wire.Body);
        Player.Frames(3);
        Assert.Equal("next", PlayerData.I.oCorvAccessToken);
    }

    [Fact]
    public void AnotherAnswerDoesNotUncoverARequestThatIsStillOut()
    {
        player.Transport.Losses = 1;
        NetManager.UpdateUserProfile(ProfilePart.Words, "Still on my way");
        // This answer arrives while the profile request still waits for its repeat, so the loading
        // screen must stay. It may go only when the repeat has been answered too.
        Assert.True(Player.Ask(NetManager.GetSeverTime));
        Assert.True(GlobalUI.IsShown(UI_TYPE.LoadingUI));
        Player.Frames(20);
        Assert.False(GlobalUI.IsShown(UI_TYPE.LoadingUI));
    }

    [Fact]
    public void NineLostAnswersSummonOnceAndTenLeadToTheTitle()
    {
        // Five pieces of what a summon costs: that 4 are left in the end shows that nine repeats
        // were charged once.
        player.Give(new DropItem_Info(REWARD_ITEM_TYPE.ITEM, 100021, 5));
        player.Transport.Losses = 9;
        List<bool> heard = [];
        NetManager.SummonByEvent(1, 1, false, heard.Add);
        // The same request while the first is still out is dropped: heard gets a single entry and
        // nothing more is paid.
        NetManager.SummonByEvent(1, 1, false, heard.Add);
        Player.Frames(120);
        Assert.Equal([true], heard);
        Assert.Equal(4, ItemInvenManager.I.GetItemCount(100021));

        // The tenth loss is one too many. The callback isn't called, so heard stays at one entry,
        // and closing the popup leads to the title.
        player.Transport.Losses = 10;
        NetManager.SummonByEvent(1, 1, false, heard.Add);
        Player.Frames(120);
        Assert.True(GlobalUI.IsShown(UI_TYPE.PopupOk));
        GlobalUI.CloseUI(UI_TYPE.PopupOk);
        Assert.Equal((1, 1), (heard.Count, toTitle));
    }

    /// <summary>
    /// The columns are the code, what the callback hears, the popup shown, and how often the game
    /// quits once the popups are closed. Too little gold is only reported (0), whereas the bare
    /// number 12345 shows the same popup and then ends the game (1). NONE equals none of the three
    /// popups in the loop, so all of them must be hidden.
    /// </summary>
    [Theory]
    [InlineData(Result_Enum.NotEnough_Gold, false, UI_TYPE.PopupOk, 0)]
    [InlineData(Result_Enum.ServerMainTenance, true, UI_TYPE.PopupOk, 1)]
    [InlineData(Result_Enum.Duplication_Connect, false, UI_TYPE.PopupOk, 1)]
    [InlineData(Result_Enum.None_Error, false, UI_TYPE.PopupOkCancel, 1)]
    [InlineData(Result_Enum.Already_Ads_Summon, false, UI_TYPE.ShortMessageUI, 0)]
    [InlineData(Result_Enum.Not_Exists_BroadCasting, false, UI_TYPE.NONE, 0)]
    [InlineData((Result_Enum)12345, false, UI_TYPE.PopupOk, 1)]
    public void WhatARefusalMeans(Result_Enum code, bool heard, UI_TYPE shown, int ends)
    {
        player.Server.Fault = _ => code;
        Assert.Equal(heard, Player.Ask(NetManager.SetPushTimeEvent));
        foreach (var popup in (UI_TYPE[])[UI_TYPE.PopupOk, UI_TYPE.PopupOkCancel, UI_TYPE.ShortMessageUI])
            Assert.Equal(popup == shown, GlobalUI.IsShown(popup));
        GlobalUI.CloseUI(UI_TYPE.PopupOk);
        GlobalUI.CloseUI(UI_TYPE.PopupOkCancel);
        Assert.Equal(ends, quit);
    }

    /// <summary>
    /// 13 is SQLite's own code for a full database or disk. As a property it makes a new exception
    /// for each throw.
    /// </summary>
    static SqliteException DiskIsFull => new("database or disk is full", 13);

    [Fact]
    public void AFullDiskIsExplained()
    {
        player.Server.Fault = _ => throw DiskIsFull;
        Assert.False(Player.Ask(NetManager.SetPushTimeEvent));
        // The popup has to name the folder of the save file, so that the player knows where room
        // is needed.
        Assert.Contains(Path.GetDirectoryName(player.File)!, Player.Popup);
    }

    [Fact]
    public void ALoginThatAFullDiskRefusedIsForgotten()
    {
        var (isFull, error) = (false, 0);
        // The lambda reads isFull anew at each call, so the disk can fill up and be freed while
        // the same LocalAccounts lives on.
        var accounts = new LocalAccounts(() => isFull ? throw DiskIsFull : player.Server);
        var guest = Login("guest");
        isFull = true;
        accounts.Link("google", code => error = code);
        Player.Frames(3);
        Assert.NotEqual(0, error);
        isFull = false;
        // Linking failed, so this provider must not lead to the guest. A link left behind in
        // memory would return his id here.
        Assert.True(Login("google") != guest, "What wasn't saved leads to the guest");

        string Login(string provider)
        {
            var user = "";
            accounts.Login(provider, account => user = account.UserId);
            Player.Frames(3);
            return user;
        }
    }

    [Fact]
    public void SendersWhoAreGoneHearNoAndTheTitleHearsNothing()
    {
        List<bool> heard = [];
        NetManager.CheckIssue(heard.Add);
        // LeaveScene tells the waiting sender false, whereas CancelAll below drops its sender
        // without a word: heard still has one entry at the end.
        NetManager.LeaveScene();
        Player.Frames(3);
        Assert.Equal([false], heard);
        NetManager.AccumulatedRewardSet(heard.Add);
        NetManager.CancelAll();
        Player.Frames(3);
        Assert.Single(heard);
        Assert.False(GlobalUI.IsShown(UI_TYPE.PopupOk));
    }

    [Fact]
    public void ALoginThatFailsLeadsBackToTheTitle()
    {
        // Returning null lets a call through, so only the login is refused.
        player.Server.Fault = call => call == "Login" ? Result_Enum.DBError : null;
        NetManager.Login("somebody", "key", () => Assert.Fail("nobody is logged in"));
        Player.Frames(3);
        GlobalUI.CloseUI(UI_TYPE.PopupOk);
        Assert.Equal(1, toTitle);
    }

    [Fact]
    public void CostsAreCheckedByTheServerToo()
    {
        var card = InventoryManager.I.GetCardByIdx(3303)!;
        Assert.False(Player.Ask(done => NetManager.SetCardLevelup(card.CardKey, 25, done)));
        Assert.False(Player.Ask(done => NetManager.SetCardLevelup(card.CardKey, 1000, done)));
        Assert.False(Player.Ask(done => NetManager.SetCardUpgrade(card.CardKey, done)));
        Assert.False(Player.Ask(done => NetManager.SetStageReward(105, 0, false, done)));
        // The four refused requests may not have taken part of their price: level and gold are
        // still those of the start.
        Assert.Equal((1, 10_000L), (card.Level, PlayerData.I.Gold));
    }

    /// <summary>
    /// A body shorter than announced, a length beyond the range of int, an error status, and
    /// silence. All four must come out of Post as an exception.
    /// </summary>
    [Theory]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 500\r\n\r\n{\"oCode\":200")] // cut
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 5000000000\r\n\r\n{")]
    [InlineData("HTTP/1.1 502 Bad Gateway\r\nContent-Length: 2\r\n\r\n{}")]
    [InlineData("")] // nothing at all, in time
    public async Task AnAnswerThatIsNoneCountsAsLost(string answer)
    {
        // Port 0 lets the system choose a free one, which LocalEndpoint then tells.
        using var listener = new System.Net.Sockets.TcpListener(System.Net.IPAddress.Loopback, 0);
        listener.Start();
        NetURL.ServerAddress = $"http://{listener.LocalEndpoint}";
        // Not awaited yet, since the listener can accept only a request that is under way. The
        // patience is short for the silent case alone; elsewhere the answer itself has to cause
        // the failure.
        var asked = new HttpTransport(patience: answer == "" ? 1 : 15).Post("/Game/Login.aspx", "{}");
        using var line = await listener.AcceptTcpClientAsync(TestContext.Current.CancellationToken);
        // The request is read before the line is closed, because unread data could reset the
        // connection before the answer is seen.
        Assert.True(await line.GetStream().ReadAsync(new byte[4096], TestContext.Current.CancellationToken) > 0);
        if (answer != "")
        {
            line.Client.Send(System.Text.Encoding.ASCII.GetBytes(answer));
            line.Close();
        }
        await Assert.ThrowsAnyAsync<Exception>(() => asked);
        NetURL.ServerAddress = "";
    }

    [Theory]
    [InlineData("<html>Please log in to this network</html>")]
    [InlineData("")]
    [InlineData("{\"oCode\":")]
    public void AnAnswerThatCannotBeReadIsNoSuccessAndNoLogin(string answer)
    {
        // Both requests get the same unreadable text. The login's callback fails the test if it is
        // called at all.
        NetManager.Init(new Wire { Answer = answer });
        Assert.False(Player.Ask(NetManager.SetPushTimeEvent));
        NetManager.Login("somebody", "key", () => Assert.Fail("nobody is logged in"));
        Player.Frames(3);
        Assert.True(GlobalUI.IsShown(UI_TYPE.PopupOkCancel));
    }

    [Fact]
    public async Task AServerAcrossTheNetworkSpeaksTheSame()
    {
        (var listener, NetURL.ServerAddress) = Peer.Listen();
        using var line = listener;
        NetManager.Init(new HttpTransport());
        var heard = false;
        // Player.Ask isn't used, as the test itself has to play the server's part between request
        // and outcome.
        NetManager.GetSeverTime(worked => heard = worked);
        var context = await listener.GetContextAsync();
        Assert.Equal("application/json", context.Request.ContentType);
        // The same server that otherwise answers in memory gets path and body from the HTTP
        // request.
        var answer = player.Server.Answer(context.Request.Url!.AbsolutePath, new StreamReader(context.Request.InputStream).ReadToEnd());
        await context.Response.OutputStream.WriteAsync(System.Text.Encoding.UTF8.GetBytes(answer), TestContext.Current.CancellationToken);
        context.Response.Close();
        // The answer crosses a real socket, so real time has to pass as well as frames: at most
        // 5000 rounds of 5 ms, about 25 seconds.
        for (var wait = 0; wait < 5000 && !heard; wait++)
        {
            await Task.Delay(5, TestContext.Current.CancellationToken);
            Stage.Frame(.02);
        }
        NetURL.ServerAddress = "";
        Assert.True(heard);
    }
}
