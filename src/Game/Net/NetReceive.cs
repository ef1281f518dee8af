using System.Text.Json;
using System.Text.RegularExpressions;

namespace Nivra.Game;

/// <summary>
/// Where every reply arrives: success goes to the handler that came with the request, everything else is told to the player.
/// </summary>
public static partial class NetReceive
{
    /// <summary>
    /// The result that the sender hears: true only when the handler ran to its end, or when the servers are closed.
    /// </summary>
    public static bool Receive(NETCALL call, string? text, Action<Row> handler, Predicate<Result_Enum>? refused = null)
    {
        if (text == null)
        {
            GlobalUI.ShowOKPupUp("Packet is null", Exit, final: true);
            return false;
        }
        try
        {
            using var json = JsonDocument.Parse(text);
            var reply = new Row(json.RootElement);
            if (!reply.Has("oCode"))
            {
                Logger.E($"idx={(int)call}, value={WithoutTokens(text)}");
                return Failed(call);
            }
            var code = (Result_Enum)reply.Int("oCode");
            if (code == Result_Enum.ServerMainTenance)
            {
                GlobalUI.ShowOKPupUp(StringTBL.GetData(Texts.MaintenanceBegan), Exit, final: true);
                return true;
            }
            if (call != NETCALL.GetStopServerTime) PlayerData.I.oCorvAccessToken = reply.Text("oCorvAccessToken");
            if (code == Result_Enum.SUCCESS)
            {
                handler(reply);
                return true;
            }
            if (refused?.Invoke(code) != true) CheckError(code, call, reply);
            return false;
        }
        catch (Exception error)
        {
            Logger.E($"{error.Message} protocol_identity_index :{call}\n{error.StackTrace}");
            return Failed(call);
        }
    }

    /// <summary>Nobody can play on after half a login.</summary>
    static bool Failed(NETCALL call)
    {
        if (IsLogin(call)) GlobalUI.ShowOKCancelPupUp(StringTBL.GetData(Texts.OutOfStep), NetManager.ToTitle, Exit);
        return false;
    }

    static bool IsLogin(NETCALL call) => call is NETCALL.LOGIN or NETCALL.CREATEACCOUNT;

    static void Exit() => GlobalUI.GameEnd();

    [GeneratedRegex("""("(?:oCorvAccessToken|oLinkToken)"\s*:\s*)"[^"]*"?""")]
    private static partial Regex Tokens();

    internal static string WithoutTokens(string text) => Tokens().Replace(text, "$1\"***\"");

    // What the player reads, by text id; 0 is the name of the code, as most of these can only come from a fault.

    static readonly Dictionary<Result_Enum, int> messages = new()
    {
        [Result_Enum.ExistID] = 113185, [Result_Enum.DBError] = 0, [Result_Enum.Not_Enough_Count] = 710038,
        [Result_Enum.Not_Exists_CouponNo_OR_Expired] = 113396, [Result_Enum.Aleady_Used_Coupon] = 113397,
        [Result_Enum.Expired_Coupon] = 113398, [Result_Enum.Aleady_Used_CouponType] = 113399,
        [Result_Enum.CardskinNotSkinIndex] = 0, [Result_Enum.CardskinNotCondition] = 902398,
        [Result_Enum.cardskinNotCardLevel] = 0, [Result_Enum.Max_Card_Level] = 113403,
        [Result_Enum.NotEnough_Material] = 100049, [Result_Enum.NotEnough_Gold] = 700034,
        [Result_Enum.NotEnough_Shoes] = 700037, [Result_Enum.NotEnoughHeart] = 902296, [Result_Enum.NotAttendance] = 0,
        [Result_Enum.NotHeart] = 902296, [Result_Enum.NotRuby] = 700054, [Result_Enum.NotEnough_MissionCount] = 700055,
        [Result_Enum.Not_Exists_PvpUser] = 0, [Result_Enum.Not_Find_PvpUser] = 0, [Result_Enum.Not_Exists_Reward] = 0,
        [Result_Enum.Already_Battle_Users] = 0, [Result_Enum.Aleady_Get_Reward] = 700061,
        [Result_Enum.EventMissionAlreadyReward] = 0, [Result_Enum.EventMissionNotComplete] = 0,
        [Result_Enum.packageUseNonce] = 0, [Result_Enum.packagePaymentIDWrong] = 0, [Result_Enum.packageTimeWrong] = 0,
        [Result_Enum.packagepUIDWrong] = 0, [Result_Enum.finished_purchase] = 113410, [Result_Enum.notexists_product] = 113411,
        [Result_Enum.notmatching_packageid] = 113412, [Result_Enum.Already_BuyPackage] = 113413,
        [Result_Enum.Error_Buy_Limit] = 113414, [Result_Enum.Is_Season_Passer] = 865226,
        [Result_Enum.Not_Exists_WalletAccount] = 710036, [Result_Enum.Not_VIP] = 710048,
        [Result_Enum.Not_Exists_ClearStage] = 700102, [Result_Enum.Not_Exists_AccumulatedReward] = 700103,
        [Result_Enum.Not_Exists_Rank] = 700114,
    };

    /// <summary>After these there is no playing on.</summary>
    static readonly Dictionary<Result_Enum, int> lastWords = new()
    {
        [Result_Enum.Duplication_Connect] = 113354, [Result_Enum.NotAlphaUser] = 115, [Result_Enum.Blocked_User] = 710037,
    };

    static void CheckError(Result_Enum code, NETCALL call, Row reply)
    {
        if (lastWords.TryGetValue(code, out var text)) GlobalUI.ShowOKPupUp(StringTBL.GetData(text), Exit, final: true);
        else if (messages.TryGetValue(code, out text))
        {
            var words = text != 0 ? StringTBL.GetData(text)
                : reply.Text("oMessage") is not "" and var reason ? reason : $"{code}";
            // Without an account the start scene could only wait: back to the title, where one can try again.
            GlobalUI.ShowOKPupUp(words, IsLogin(call) ? NetManager.ToTitle : null);
        }
        else switch (code)
        {
            case Result_Enum.UserInit:
                NetManager.CharacterCreate(reply.Int("oUserIdx"), reply.Text("oLinkToken"));
                break;
            case Result_Enum.None_Error:
                GlobalUI.ShowOKCancelPupUp(StringTBL.GetData(Texts.OutOfStep), NetManager.ToTitle, Exit);
                break;
            case Result_Enum.Already_Ads_Summon:
                GlobalUI.ShowShortMessage(StringTBL.GetData(Texts.AdvertSummonUsed));
                break;
            case Result_Enum.Not_Exists_AccumulatedReward_Success:
                SceneManager.GetScene<MainScene>()?.OnRefreshAccumulatedReward();
                break;
            case Result_Enum.Already_PromotionReward or Result_Enum.Not_Exists_Rank_Reward_Strategy
                or Result_Enum.Not_Exists_BroadCasting:
                break;
            default:
                var message = reply.Text("oMessage");
                GlobalUI.ShowOKPupUp($"ErrorCode :{code}    CallIndex :{call} message:{message}", Exit, final: true);
                break;
        }
    }

    // Rewards

    /// <summary>Gives the player what a reward row grants. Mission points and adverts are only shown.</summary>
    public static void ExcuteReward(DropItem_Info reward)
    {
        switch (reward.eType)
        {
            case REWARD_ITEM_TYPE.GOLD: PlayerData.I.AddGold(reward.nCount); break;
            case REWARD_ITEM_TYPE.RUBY or REWARD_ITEM_TYPE.RUBY_FREE: PlayerData.I.AddRuby((int)reward.nCount); break;
            case REWARD_ITEM_TYPE.USER_EXP: PlayerData.I.AddUserExp((int)reward.nCount); break;
            case REWARD_ITEM_TYPE.NIVRA_COSTUME: InventoryManager.I.AddSkin(reward.nID); break;
            // A card without a key would be worn by every empty slot there is.
            case REWARD_ITEM_TYPE.CARD or REWARD_ITEM_TYPE.AIDE or REWARD_ITEM_TYPE.ITEM when reward.nUidx <= 0:
                Logger.E($"{reward.eType} {reward.nID} came without a key and is left out");
                break;
            case REWARD_ITEM_TYPE.CARD: InventoryManager.I.AddNewCard(reward.nUidx, reward.nID, (int)reward.nCount, false); break;
            case REWARD_ITEM_TYPE.AIDE:
                AideInventoryManager.I.AddNewCard(reward.nUidx, reward.nID, (int)reward.nCount, false);
                break;
            case REWARD_ITEM_TYPE.ITEM: ItemInvenManager.I.AddItem(reward, isNew: true); break;
        }
    }

    /// <summary>Gives the reward of a row and returns it for the screen that shows it.</summary>
    public static DropItem_Info Grant(this Row row)
    {
        var reward = row.Reward();
        ExcuteReward(reward);
        return reward;
    }

    /// <summary>Gives all rewards under a key, row by row: a bad one doesn't cost those before it.</summary>
    public static List<DropItem_Info> Rewards(this Row reply, string key = "oRewardInfo") => reply.Rows(key).ConvertAll(Grant);

    /// <summary>For the clears that bring something the first time only.</summary>
    public static List<DropItem_Info> RewardsIfAny(this Row reply) => reply.RowsIfAny("oRewardInfo").ConvertAll(Grant);

    /// <summary>Takes over a price that was paid. Its count is what is left; of a heroine's pieces it is how many went.</summary>
    public static void SetUseItem(DropItem_Info price)
    {
        switch (price.eType)
        {
            case REWARD_ITEM_TYPE.GOLD: PlayerData.I.SetGold(price.nCount); break;
            case REWARD_ITEM_TYPE.RUBY or REWARD_ITEM_TYPE.RUBY_FREE: PlayerData.I.SetRuby((int)price.nCount); break;
            case REWARD_ITEM_TYPE.USER_EXP: PlayerData.I.AddUserExp((int)price.nCount - PlayerData.I.Exp); break;
            case REWARD_ITEM_TYPE.ITEM: ItemInvenManager.I.UseItem(price.nUidx, price.nCount); break;
            case REWARD_ITEM_TYPE.CARD: InventoryManager.I.UseCardPiece(price.nUidx, (int)price.nCount); break;
            case REWARD_ITEM_TYPE.AIDE: Logger.E("Can't Set Aide Piece"); break;
        }
    }

    /// <summary>Celebrates the level that the player has now, when he has put away the rewards that came with it.</summary>
    public static void SetUserLevelUpReward(int rubies)
    {
        if (GlobalUI.IsShown(UI_TYPE.CommonRewardPopup)) GlobalUI.Get<CommonRewardPopup>().SetExitFunc(Celebrate);
        else Celebrate();

        void Celebrate() => GlobalUI.Get<UserLevelUpPopup>().Apply(rubies, PlayerData.I.UserLevel);
    }

    /// <summary>What a rank has earned, where it is gold alone.</summary>
    public static int rewardGold { get; set; }

    public static void OnRankReward() => GlobalUI.Get<PopupOk>(UI_TYPE.PopupOk)
        .SetEx(StringTBL.GetData(Texts.RankRewardCame), $"{rewardGold:N0}", null, Icons.Of(REWARD_ITEM_TYPE.GOLD, 0));

    /// <summary>The common popup, while the player can see it: in the lobby, or when his battle is over.</summary>
    public static void Show(List<DropItem_Info> rewards, int title = Texts.Rewards)
    {
        if (SceneManager.InLobby || GlobalUI.IsShown(UI_TYPE.GameEndUI)) World.Screens.ShowRewards(rewards, title);
    }
}
