/*
 * Plays one session through a transport that notes what it carries, then spoils copies of those
 * requests 6000 times and hands them to the server. The recorder sits between NetManager and the
 * player's own transport, so Login and Everything fill its list with paths and encrypted bodies as
 * they travel. The main test draws from that list, lets Damage alter the body and calls
 * player.Server.Answer directly, past the client. Afterwards the server is disposed, the account
 * is read back from its file and checked for impossible amounts, and the player is restarted on
 * it.
 */
using System.Text.Json;
using Nivra.Rules.Tests;
using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>Damaged copies of real requests: each gets an answer, none breaks a rule or leaves an impossible account.</summary>
[Collection("stage")]
public sealed class DamageTests
{
    /// <summary>
    /// Passes a request on unchanged, so the session runs as usual while the list grows. The entry
    /// is added before the inner transport is asked, which keeps a request even when its answer
    /// gets lost.
    /// </summary>
    sealed class Recorder(ITransport to) : ITransport
    {
        public readonly List<(string Path, string Body)> Sent = [];

        public Task<string> Post(string path, string body)
        {
            Sent.Add((path, body));
            return to.Post(path, body);
        }
    }

    /// <summary>
    /// Replacement values: empty text, numbers at the edges of byte, int and long, an exponent
    /// form, separators, a control character. Some are ordinary values too (101 is a stage that the
    /// session plays), so a damaged request may still be valid and succeed.
    /// </summary>
    static readonly string[] absurd =
        ["", "-1", "0", "1", "2", "3", "7", "255", "256", "99999", "2147483647", "-2147483648", "9223372036854775807", "1e9", "1|2|", "|", "True", "\u0000", "1001101", "1100021", "101"];

    [Fact]
    public void ThousandsOfDamagedRequests()
    {
        using var player = new Player();
        // Stocked before the session, so that the item keys looked up in Everything exist and its
        // requests carry real keys instead of 0.
        player.Give([new(REWARD_ITEM_TYPE.GOLD, 0, 1_000_000), new(REWARD_ITEM_TYPE.RUBY, 0, 5_000),
            .. new[] { 100001, 100021, 110011, 120001, 130001, 130011, 160001, 170110, 180001 }.Select(item => new DropItem_Info(REWARD_ITEM_TYPE.ITEM, item, 50))]);
        var line = new Recorder(player.Transport);
        // Has to come before Login, or the login's own requests would be missing from the list.
        NetManager.Init(line);
        player.Login();
        Everything();

        using var log = new Lines();
        // The fixed seed repeats the same run of random numbers. A request added to Everything
        // changes the length of the list and with it which requests are drawn.
        var random = new Random(3);
        for (var i = 0; i < 6000; i++)
        {
            var (path, body) = line.Sent[random.Next(line.Sent.Count)];
            // The answer doesn't pass through NetManager, so the client keeps the state it had
            // after the session.
            var answer = player.Server.Answer(path, Damage(body, random));
            using var reply = JsonDocument.Parse(answer);
            // A refusal is as good as a success here, as long as the code is a member of
            // Result_Enum. An answer without oCode, or with one that isn't a number, throws and
            // fails the test as well.
            Assert.True(Enum.IsDefined((Result_Enum)int.Parse(reply.RootElement.GetProperty("oCode").GetString()!)), answer);
        }
        Assert.DoesNotContain(log, entry => entry.Contains(" failed: "));

        // The checks below read the account through a second Store on the same file, so they judge
        // what was saved and not what the server held in memory.
        player.Server.Dispose();
        using var store = new Store(player.File);
        var account = new Account(PlayerData.I.UserIndex, store);
        // The pattern doesn't match null either, so a profile that got lost fails here too.
        Assert.True(account.Get<Profile>() is { Gold: >= 0, Ruby: >= 0, Exp: >= 0 });
        // An item that is used up must have left the bag, as a count of 0 isn't accepted. Of 50
        // pieces, 0 to 50 may be worn.
        Assert.All(account.Get<Bag>().Items, item => Assert.True(item.Value.Count > 0 && item.Value.Worn >= 0 && item.Value.Worn <= item.Value.Count, $"item {item.Key}"));
        Assert.All(account.Get<Cards>().Heroines, card => Assert.True(card.Value is { Pieces: >= 0, Level: >= 0, Star: >= 0, Affection: >= 0 }, $"heroine {card.Key}"));
        player.Restart();
    }

    /// <summary>One request of each kind that a player can cause; whether it works doesn't matter.</summary>
    static void Everything()
    {
        // Heroine 3303 has to be there after the login; without her this line throws.
        var card = InventoryManager.I.GetCardByIdx(3303)!.CardKey;
        // An item that is missing or used up yields key 0, and its request is sent all the same.
        static int Key(int item) => ItemInvenManager.I.GetItemByID(item)?.ItemKey ?? 0;
        Player.Ask(done => NetManager.SetStageReward(101, 0, false, done));
        Player.Ask(done => NetManager.SetStageHardClear(10101, 0, false, done));
        Player.Ask(done => NetManager.SetThemaReward(1, 1, done));
        Player.Ask(done => NetManager.ClearInfinityTower(TOWER_TYPE.BASIC_TOWER, 1001, done));
        Player.Ask(done => NetManager.AttributeDungeonClear(PROPERTY.FIRE, 1001, done));
        Player.Ask(done => NetManager.TrainingCenterClear(TRAINING_REWARD_TYPE.GOLD, 100, done));
        Player.Ask(done => NetManager.StrategyTrainingClear(10, 20, done));
        Player.Ask(done => NetManager.SetSubjugationClear(1, done));
        Player.Ask(NetManager.AccumulatedRewardGet);
        Player.Ask(NetManager.FastAccumulatedRewardGet);
        Player.Ask(done => NetManager.ViewAdsReward(ADS_REWARD_TYPE.E_ADD_TRAINING_DUNGEON_CNT, 0, 0, done));
        Player.Ask(done => NetManager.StoryReward(101103, 3, done));
        Player.Ask(done => NetManager.MissionList(MissionCategory.Daily, done));
        Player.Ask(done => NetManager.MissionRewardAll(MissionCategory.Guide, 1, done));
        Player.Ask(done => NetManager.SummonByEvent(1, 10, false, done));
        Player.Ask(done => NetManager.SetSelectPickup(3, 1103, done));
        Player.Ask(done => NetManager.SetCardLevelup(card, 2, done));
        Player.Ask(done => NetManager.SetCardUpgrade(card, done));
        Player.Ask(done => NetManager.ResetCardLevel(card, done));
        Player.Ask(done => NetManager.SetAideSwap(card, 1, 0, 0, 0, 0, done));
        Player.Ask(done => NetManager.ChangeTeamCard(DECK_INDEX.E_NORMAL_1, [card, 0, 0, 0, 0, 0], 1, done));
        Player.Ask(done => NetManager.ConvertCardToMileage([card], [], done));
        Player.Ask(done => NetManager.SetItemMix(Key(110011), 5, done));
        Player.Ask(done => NetManager.UseItemBox(Key(130001), 1, [], done));
        Player.Ask(done => NetManager.UseItemTimeGoods(Key(160001), 1, done));
        Player.Ask(done => NetManager.UseItemAll([Key(180001)], done));
        Player.Ask(done => NetManager.SetEquipItemSwap(card, 1, 0, card, 1, Key(170110), done));
        Player.Ask(done => NetManager.SetEquipItemMix(170110, 3, done));
        Player.Ask(done => NetManager.SetEquipItemMixAuto(Equip_Parts.Weapon, 4, done));
        Player.Ask(done => NetManager.AutoEquip(card, [(3, 0)], done));
        Player.Ask(done => NetManager.AffectionUpByPresent(card, [new(REWARD_ITEM_TYPE.ITEM, 120001) { nSelectCount = 1 }], done));
        Player.Ask(done => NetManager.SetCardSkin(card, 0, done));
        Player.Ask(done => NetManager.EnchancelabLevelUp(eLabType.Enhance, done));
        Player.Ask(done => NetManager.CharacterLvSyncBuySlot(false, done));
        Player.Ask(done => NetManager.CharacterLvSyncEquip(1, card, false, done));
        Player.Ask(done => NetManager.UpdateUserProfile(ProfilePart.Name, "누구", done));
        Player.Ask(done => NetManager.ReadMail(1, done));
        Player.Ask(done => NetManager.ReceiveMail(1, done));
        Player.Ask(done => NetManager.DeleteMail(1, done));
        Player.Ask(done => NetManager.UseCoupon("STARKEEPER", done));
        Player.Ask(done => NetManager.IAP_PaymentStart(20001, done));
        Player.Ask(done => NetManager.IAP_PaymentFinish(20001, "1", "token", done));
        Player.Ask(done => NetManager.BuyFreeProduct(30101, done));
        Player.Ask(done => NetManager.RegistHotDealProduct(70110, done));
        Player.Ask(NetManager.TradeShopInfo);
        Player.Ask(NetManager.EventList);
        Player.Ask(done => NetManager.EventMissionInfo(ofPasses: true, done));
        // Five requests share this signature and are sent for four parts, which makes 20,
        // including pairs that don't belong together, such as the draw's reward for the attendance
        // part 9100.
        foreach (var request in (Action<int, Action<bool>?>[])[NetManager.EventAttendanceReward, NetManager.EventGachaReward, NetManager.EventRankGacha, NetManager.EventMissionRewardAll, NetManager.EventMissionPassRewardAll])
            foreach (var part in new[] { 9100, 9120, 9130, 9300 }) Player.Ask(done => request(part, done));
        Player.Ask(done => NetManager.EventGacha(9120, 1, done));
        Player.Ask(done => NetManager.EventBoxOpen(9600, false, done));
        Player.Ask(done => NetManager.EventDungeonClear(9110, 710101, done));
        Player.Ask(done => NetManager.EventStageClear(9150, 700101, 0, done));
        Player.Ask(done => NetManager.EventStageThemeReward(9150, 7001, done));
        Player.Ask(done => NetManager.MiniGameStart(eMiniGameType.FindDifference, done));
        Player.Ask(done => NetManager.MiniGameClear(eMiniGameType.FindDifference, 10101, 30, (_, _) => { }, done));
        Player.Ask(done => NetManager.MiniGameReward(eMiniGameType.FindDifference, 101, done));
        // Must precede the team battle below, which takes its opponent from teamArenaOpponents; an
        // empty list would throw there and end the session early.
        Player.Ask(NetManager.TeamArenaMyInfo);
        Player.Ask(done => NetManager.SingleArenaOpponentDeck(900_001, done));
        Player.Ask(done => NetManager.SingleArenaGameResult(ArenaManager.I.opponents[0].userIdx, eBattleResult.Win, done));
        Player.Ask(done => NetManager.TeamArenaGameResult(ArenaManager.I.teamArenaOpponents[0].userIdx, eBattleResult.Win, done));
        Player.Ask(done => NetManager.OtherUserInfo(900_001, 1, done));
        Player.Ask(done => NetManager.HOFList(HOF_Type.Total, done));
        Player.Ask(done => NetManager.HOFReward(HOF_Type.Total, 0, done));
        Player.Ask(done => NetManager.TradeShopBuy(10106, 1, done));
        Player.Ask(done => NetManager.TradeShopReset(TradeShopType.RandomShop, done));
    }

    static string Damage(string body, Random random)
    {
        // One body in ten is hurt from outside, without decrypting it: one character becomes
        // printable ASCII (32 to 126, as the upper bound is exclusive), then the text is cut to a
        // length from 1 to the whole.
        if (random.Next(10) == 0)
        {
            var bytes = body.ToCharArray();
            bytes[random.Next(bytes.Length)] = (char)random.Next(32, 127);
            return new string(bytes)[..random.Next(1, bytes.Length + 1)];
        }
        // The other bodies are opened with the client's cipher and encrypted again, so that the
        // damage sits in the values and survives decryption. The cipher must still be the one the
        // request was written with.
        using var content = JsonDocument.Parse(NetManager.Cipher.decryptAES128(JsonDocument.Parse(body).RootElement.GetProperty("pCmd").GetString()!)!);
        var values = content.RootElement.EnumerateObject().ToDictionary(pair => pair.Name, pair => pair.Value.GetString()!);
        // The token can be hit in only one of 20 requests, which leaves most of the damage to the
        // other fields.
        string[] keys = [.. values.Keys.Where(key => key != "pCorvAccessToken" || random.Next(20) == 0)];
        // One to three rounds. A key may be drawn twice, and one that was removed can return with
        // an absurd value.
        for (var times = random.Next(1, 4); times > 0; times--)
        {
            var key = keys[random.Next(keys.Length)];
            // The user's index is spared in nine of ten draws. The skipped round isn't made up
            // for, so a request may leave with nothing but its nonce changed.
            if (key == "pUserIdx" && random.Next(10) > 0) continue;
            if (random.Next(8) == 0) values.Remove(key);
            else values[key] = absurd[random.Next(absurd.Length)];
        }
        // Set after the damage, so that copies of one request don't share the recorded nonce,
        // however often it is drawn.
        values["nonce"] = $"{random.NextInt64()}";
        return JsonSerializer.Serialize(new Dictionary<string, string> { ["pCmd"] = NetManager.Cipher.encryptAES128(JsonSerializer.Serialize(values)) });
    }
}
