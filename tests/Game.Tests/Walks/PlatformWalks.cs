/*
 * Walks a purchase from the shop button to the letter in the mailbox, with the server closed, the
 * receipt file blocked or an answer forgotten in between, and then plays the platform's own
 * messages to the game. Order goes as far as the till, CloseFor makes the server refuse one call,
 * and HasComeOnce judges the outcome. That judgement rests on the number of purchase letters
 * counted when the walk is built, and on the receipt file, which must hold nothing once a purchase
 * is settled.
 */
using System.Reflection;

namespace Nivra.Game.Tests;

/// <summary>Money from the button to the letter, whatever comes in between, and what the platform says unasked.</summary>
public sealed class PlatformWalks : Walk
{
    const int Product = 41001;

    static string Price => CashShopProductTBL.GetData(Product)!.COST;

    readonly int before;

    public PlatformWalks() => before = Parcels().Count;

    static string Receipts => Path.Combine(Boot.Data, "receipts.json");

    /// <summary>
    /// Asks the server first, so that the count is never that of an old mailbox, and returns a new
    /// list that later requests don't lengthen.
    /// </summary>
    static List<MailData> Parcels()
    {
        Assert.True(Ask(NetManager.GetMailList));
        return [.. MailManager.I.mailList.Where(letter => letter.titleId == (int)Nivra.Server.Letter.Purchase)];
    }

    void Order()
    {
        Tap(Texts.Shop);
        Tap(Price);
        Tap(Price);
    }

    void CloseFor(string closed) => Server.Fault = call => call == closed ? Result_Enum.ServerMainTenance : null;

    void HasComeOnce()
    {
        Assert.False(GlobalUI.IsShown(UI_TYPE.PopupOk));
        Assert.Equal(before + 1, Parcels().Count);
        Assert.True(!System.IO.File.Exists(Receipts) || System.IO.File.ReadAllText(Receipts) == "[]");
    }

    [Fact]
    public void WhatWasPaidWaitsInTheMailboxForEver()
    {
        Order();
        MailManager.I.bNew = false;
        Tap(Texts.Pay);
        Read(Texts.GoodsInTheMail);
        Assert.True(MailManager.I.bNew);
        HasComeOnce();

        Clock.Pass(TimeSpan.FromDays(45).TotalSeconds);
        Restart();
        GoHome();
        var parcel = Parcels().MaxBy(letter => letter.UID)!;
        Tap(Texts.Mail);
        Tap<MailData>(letter => letter.UID == parcel.UID);
        Read(Texts.KeptForEver);
        Tap(Texts.Claim);
        Assert.Equal(CashShopProductTBL.GetData(Product)!.itemInfo.Sum(gift => gift.nCount),
            TakeRewards().Sum(gift => gift.nCount));
    }

    [Fact]
    public void MaintenanceOpensNoTillAndCostsNoReceipt()
    {
        CloseFor("IAP_PaymentStart");
        Order();
        Read(119);
        Linger(1);
        Assert.False(CanRead(Texts.NoMoneyMoves));

        Restart();
        // This time the money is paid before the server refuses. The receipt has to outlive the
        // session, so that the login after the restart can hand it in and bring the one letter.
        CloseFor("IAP_PaymentFinish");
        Order();
        Tap(Texts.Pay);
        Read(119);
        Restart();
        HasComeOnce();
    }

    [Fact]
    public void AReceiptThatOutlivedItsAnswerGoesWithoutAWord()
    {
        var open = "";
        Server.Fault = call =>
        {
            // Copied while the finishing call is under way, when the file still holds the open
            // receipt.
            if (call == "IAP_PaymentFinish") open = System.IO.File.ReadAllText(Receipts);
            return null;
        };
        Order();
        Tap(Texts.Pay);
        Linger(1);
        // Puts the settled receipt back, as if its answer had never been heard. The login hands it
        // in again, which may bring neither a second letter nor a popup.
        System.IO.File.WriteAllText(Receipts, open);
        Assert.Contains($"{Product}", open);
        Login();
        HasComeOnce();
    }

    [Fact]
    public void APurchaseThatCantBeWrittenDownFailsAndTheNextOneWorks()
    {
        var failed = StringTBL.GetData(Texts.PurchaseFailed).Replace("{0}", "");
        Expect(nameof(StreamHelper));
        Expect(failed);
        System.IO.Directory.CreateDirectory(Receipts); // no file can take its place
        Order();
        Tap(Texts.Pay);
        Read(failed);
        Tap(Texts.Ok);
        // Without the recursive flag this throws if anything lies in the folder. The shop is still
        // open, so the price is tapped here without Order.
        System.IO.Directory.Delete(Receipts);
        Tap(Price);
        Tap(Price);
        Tap(Texts.Pay);
        Read(Texts.GoodsInTheMail);
        HasComeOnce();
    }

    [Fact]
    public void ADeveloperPaysWithoutTheTill()
    {
        Boot.Developer = true;
        Order();
        Read(Texts.GoodsInTheMail);
        HasComeOnce();
    }

    [Fact]
    public void ThePlatformEndsTheSessionForMaintenanceAndForABlockedPlayer()
    {
        var service = DispatchProxy.Create<IAccounts, Service>();
        var local = GameBaseManager.Accounts;
        GameBaseManager.Accounts = service;
        // Initialized twice on purpose: if the observer were added twice, one message would block
        // the player twice and the count of 1 below would fail.
        for (var twice = 0; twice < 2; twice++) GameBaseManager.Initialize(() => { });
        GameBaseManager.Accounts = local;
        var (tell, blocks) = (((Service)service).Observer!, 0);
        Server.Fault = call =>
        {
            if (call == "SetBlockUser") blocks++;
            return null;
        };

        // The same 303 leaves him in MainScene when it comes as a kickout, but leads to IntroScene
        // when observerLaunching brings it.
        tell("serverPushAppKickout", 303);
        tell("observerLaunching", 200);
        tell("observerHeartbeat", 0);
        Read(113438);
        Assert.Equal((1, nameof(MainScene)), (blocks, Stage.Scene.Name));
        tell("observerLaunching", 303);
        Scene(nameof(IntroScene));
    }

    /// <summary>A platform that only lets itself be observed.</summary>
    public class Service : DispatchProxy
    {
        public Action<string, int>? Observer { get; private set; }

        protected override object? Invoke(MethodInfo? method, object?[]? values)
        {
            if (method!.Name == "add_Observed") Observer += (Action<string, int>)values![0]!;
            if (method.Name == "remove_Observed") Observer -= (Action<string, int>)values![0]!;
            return null;
        }
    }

    public override void Dispose()
    {
        // The switch is static and would turn the next walk's player into a developer.
        Boot.Developer = false;
        base.Dispose();
    }
}
