/*
 * Runs purchases and rewarded adverts against a server played by the test class itself: NetManager
 * gets it as transport, and Post answers with whatever status is in code and notes each request in
 * asked. Tests change code between steps to let an order pass or fail, then call Play to tap
 * through the popups and let frames go by. The state set up here is static, so the class shares
 * the stage collection, whose tests run one after another.
 */
namespace Nivra.Game.Tests;

/// <summary>Paying and films, with a server that answers as told.</summary>
[Collection("stage")]
public sealed class PurchaseTests : IDisposable, ITransport
{
    readonly string folder = Directory.CreateTempSubdirectory("nivra").FullName;
    readonly List<string> asked = [];
    string code = "200";

    public PurchaseTests()
    {
        World.Settings = new MemorySettings();
        Rules.Tests.GameData.Load();
        Stage.Reset();
        GlobalUI.Init();
        GlobalUI.AddCanvases(Stage.Scene);
        Boot.Data = folder;
        NetManager.Init(this);
        PlayerState.Init();
        ServiceManager.Init();
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    public Task<string> Post(string path, string body)
    {
        asked.Add(Path.GetFileNameWithoutExtension(path));
        return Task.FromResult($$"""{"oCode":"{{code}}","oCorvAccessToken":"t","oInfo":"[{\"cProductType\":\"1\",\"cProductID\":\"10002\"}]"}""");
    }

    /// <summary>
    /// Two seconds of game time, 100 frames of .02, with the given texts tapped on the way; without
    /// taps, time just passes.
    /// </summary>
    static void Play(params int[] taps)
    {
        new Tour().Begin([new("", player => taps.Select(text => player.Tap(text)))], () => { });
        for (var i = 0; i < 100; i++) Stage.Frame(.02);
    }

    [Fact]
    public void WhatWasPaidIsHandedOverOnceEvenAfterTheGameWasKilled()
    {
        var paid = 0;
        code = "7007"; // the server refuses the order, and the next one counts
        ServiceManager.Pay(10002, () => paid++);
        Play(Texts.Ok);
        code = "200";
        asked.Clear();

        ServiceManager.Pay(10002, () => paid++);
        ServiceManager.Pay(10001, () => paid += 100); // one at a time
        Play(Texts.Cancel);
        Assert.Equal((0, "IAP_PaymentStart"), (paid, string.Join(' ', asked)));

        ServiceManager.Pay(10002, () => paid++);
        Play();
        // The order was opened under 200, so only its settlement fails and it stays pending for
        // HandOver.
        code = "7007"; // the server doesn't settle it
        Play(Texts.Pay);
        Assert.Equal(0, paid);

        code = "200";
        asked.Clear();
        ServiceManager.HandOver();
        Play();
        // The second call must find nothing pending: asked still holds a single finish and the
        // ruby list a single package.
        ServiceManager.HandOver();
        Play();
        Assert.Equal(["IAP_PaymentFinish"], asked);
        Assert.Single(PackageManager.I.GetPackageList(CashShopType.Ruby));
    }

    [Fact]
    public void AFilmPaysOnlyToItsEnd()
    {
        var watched = 0;
        AdsManager.SetAdUnitId("any");
        Play();
        AdsManager.ShowRewardedAd(() => watched++);
        new Tour().Begin([new("", player => [player.Tap("buttons/close")])], () => { });
        Play();
        Assert.Equal(0, watched);

        AdsManager.ShowRewardedAd(() => watched++);
        // Twelve seconds of game time, enough for the film to end before it is closed.
        for (var i = 0; i < 6; i++) Play();
        new Tour().Begin([new("", player => [player.Tap("buttons/close")])], () => { });
        Play();
        Assert.Equal(1, watched);
    }
}
