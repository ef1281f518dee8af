/*
 * Lets the game log in at a Peer that gives fixed answers, to show that an address and a key in
 * the settings are enough to play elsewhere. Answer picks the reply by the name of the call, and
 * the peer keeps each request in Heard. Open decrypts such a request independently of the game's
 * own cipher, so the tests can check what was really sent. The last test stays at home and looks
 * at the key the game makes for itself.
 */
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;

namespace Nivra.Game.Tests;

/// <summary>A server that shares nothing with the game but the key.</summary>
public sealed class OtherServerTests : Installation
{
    const string Key = "sixteen-letters!and-sixteen-more";

    /// <summary>
    /// The lists inside a reply are JSON texts within JSON, hence the doubled quoting. The login is
    /// broken over several lines for reading, and as JSON allows no line break within a text, they
    /// are joined again. Its gold is more than 32 bits hold, so a narrower type on the way would
    /// show.
    /// </summary>
    static string Answer(string call) => call switch
    {
        "GetServerTime" => """{"oCode":200,"oUnixTimeStamp":1772625600}""",
        "GetStopServerTime" => """{"oCode":200,"oInfo":"[{\"remainStartSecond\":-1,\"remainEndSecond\":-1}]"}""",
        "Login" => """
            {"oCode":200,"oCorvAccessToken":"first","oUserIdx":4711,"oLinkToken":"link",
             "oInfo":"[{\"cUserName\":\"Faraway\",\"cUserLevel\":9,\"cUserExp\":0,\"cRuby\":77,\"cGold\":5000000000,
               \"cEnchanceLabLevel\":1,\"cResourceLabLevel\":1,\"cTutorialNum\":0,\"cReview\":0,\"cDayRemainTimeSec\":4000,
               \"cWeekRemainTimeSec\":4000,\"cMonthRemainTimeSec\":4000,\"cDayOfWeek\":4,\"cFastARRecvCount\":0,
               \"cAffectionDateCount\":0,\"cFindDiffPlayCount\":0,\"cFindHiddenPlayCount\":0,\"cSlidingPlayCount\":0,
               \"cTodayFirst\":1,\"cAdsSummon\":\"False\",\"cAdsAideSummon\":\"False\",\"cTalkCount\":0,\"cProfileID\":3303,
               \"cFrameID\":0,\"cDesc\":\"\"}]",
             "oCard":"[]","oCardSkin":"[]","oAide":"[]","oCardDeck":"[]","oSummonList":"[]","oItem":"[]","oStory":"[]",
             "oCharacterSync":"[]"}
            """.ReplaceLineEndings(""),
        // A refusal that nobody reads: the game begins without what follows the login.
        _ => """{"oCode":100701,"oCorvAccessToken":"next"}""",
    };

    /// <summary>
    /// The first 16 of the key's 32 characters serve as the AES key and as the initial vector too,
    /// so the game has to cut the key in the same way for this to succeed.
    /// </summary>
    static JsonNode Open(string body)
    {
        using var aes = Aes.Create();
        aes.Key = Encoding.ASCII.GetBytes(Key[..16]);
        return JsonNode.Parse(aes.DecryptCbc(Convert.FromBase64String((string)JsonNode.Parse(body)!["pCmd"]!), aes.Key))!;
    }

    [Fact]
    public void AnAddressAndAKeyInTheSettingsAreEnough()
    {
        using var peer = new Peer(Answer);
        Configure(("ServerAddress", peer.Address + "/"), ("AES_Key", Key), ("MailDomain", "@example.org"));
        Start();
        Enter();
        Assert.Equal((4711, "Faraway", 5_000_000_000), (PlayerData.I.UserIndex, PlayerData.I.UserID, PlayerData.I.Gold));

        var login = Open(peer.Heard.First(call => call.Name == "Login").Body);
        Assert.Equal($"{login["pLinkKey"]}@example.org", $"{login["pLinkId"]}");
        var next = Open(peer.Heard.First(call => call.Name == "PurchaseList").Body);
        // The call after the login has to carry the number and the token that the login's answer
        // gave, 4711 and first.
        Assert.Equal("4711 first", $"{next["pUserIdx"]} {next["pCorvAccessToken"]}");
        // Playing elsewhere leaves no account in the store at home.
        Assert.Empty(Boot.Server.Store.Links());
    }

    [Fact]
    public void AnAccountDeletedThereIsGoneAndTheOneAtHomeIsNot()
    {
        PlayForWeeks();
        using var peer = new Peer(Answer);
        Configure(("ServerAddress", peer.Address + "/"), ("AES_Key", Key));
        Start();
        Enter();
        GameBaseManager.Withdraw();
        Tap(Texts.Ok);
        Enter();
        // One key was sent before the withdrawal and another after it. Were the old one used
        // again, just one distinct key would be counted.
        Assert.Equal(2, peer.Heard.Where(call => call.Name == "Login").Select(call => $"{Open(call.Body)["pLinkKey"]}").Distinct().Count());

        // With the peer gone from the settings the same device finds the veteran again, so the
        // withdrawal did not reach the account at home.
        Configure(("ServerAddress", ""));
        Start();
        Enter();
        Assert.True(IsVeteran);
    }

    [Fact]
    public void WithoutAKeyOneIsMadeOnce()
    {
        Start();
        // Equal results for the same text show an equal key: had the second start made a new one,
        // the box would look different.
        var first = NetManager.Cipher.encryptAES128("box");
        Start();
        Assert.Equal(first, NetManager.Cipher.encryptAES128("box"));
    }
}
