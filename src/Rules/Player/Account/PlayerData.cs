namespace Nivra.Rules;

/// <summary>
/// The logged-in player: name, level, currencies, countdowns, summon banners and level-sync slots. Replies fill it.
/// </summary>
public sealed class PlayerData : Singleton<PlayerData>
{
    const int FreeSummonWait = 8 * 3600 - 1;

    readonly List<string> loginTypes = [];
    readonly List<summon_Info> summons = [];
    DateTime serverTime;
    double serverTimeArrived;

    public PlayerData() => Init();

    public string UserID { get; set; } = "";
    public string oLinktoken { get; set; } = "";

    /// <summary>Every reply brings the token that the next request has to carry.</summary>
    public string oCorvAccessToken { get; set; } = "";

    public int UserIndex { get; set; }
    public int UserLevel { get; set; }

    /// <summary>All experience ever gained, not that of the current level.</summary>
    public int Exp { get; set; }

    public long Gold { get; set; }

    /// <summary>Rubies.</summary>
    public int Cash { get; set; }

    public int TutorialStep { get; set; }
    public int GameReview { get; set; }
    public bool bFirstEnter { get; set; }

    public int ProfileCardID { get; set; }
    public int ProfileFrameID { get; set; }
    public string ProfileDesc { get; set; } = "";

    /// <summary>The card with this key cannot be sold.</summary>
    public long representCardKey { get; set; }

    public int EnchanceLabLevel { get; set; }
    public int ResourceLabLevel { get; set; }

    /// <summary>0 is Sunday.</summary>
    public int ServerDayOfWeek { get; set; }

    /// <summary>Used today: quick idle rewards, dates, talks, and the summons paid by an advert.</summary>
    public int FAR_RecvCount { get; set; }
    public int AffectionDataCount { get; set; }
    public int dailyTalkCount { get; set; }
    public bool isAdNivraSummon { get; set; }
    public bool isAdAideSummon { get; set; }

    // No reply fills these: action points, VIP, the wallet with its mining lab, seasons and summons for gold

    public int Ap { get; set; }
    public int MaxAp { get; set; }
    public int VipPoint { get; private set; }
    public byte VipLevel { get; private set; }
    public string WalletAddress { get; set; } = "";
    public float LuskCoin { get; set; }
    public byte NftLabLevel { get; set; }
    public byte NftLabMining { get; set; }
    public int NftLabPoint { get; set; }
    public byte ChargeAdsViewLeft { get; set; }
    public byte SeasonMissionUnLockCount { get; set; }
    public int SeasonMissionRemainTimeSec { get; set; }
    public byte RemainDungeonPlayCnt { get; set; }
    public byte NFT_RemainDungeonPlayCnt { get; set; }
    public int MaxDeckCount { get; set; }
    public int GoldSummonCardID { get; set; }
    public int GoldSummonSec { get; set; }
    public bool GoldSummonReady { get; set; }

    public CustomTimer NFTLabMiningTimer { get; } = new();
    public CustomTimer FreeSummonTimer { get; } = new();
    public CustomTimer FreeAideSummonTimer { get; } = new();
    public CustomTimer ARTimer { get; } = new();
    public CustomTimer ARRequestTimer { get; } = new();
    public CustomTimer dailyTimer { get; } = new();
    public CustomTimer weeklyTimer { get; } = new();
    public CustomTimer monthlyTimer { get; } = new();

    /// <summary>Heroine, aide, stage and event stories whose reward has been taken.</summary>
    public List<int> RewardStoryList { get; } = [];

    public List<LvSync_Info> SynchronizationList { get; } = [];

    /// <summary>The level of every card in a level-sync slot; see <see cref="InventoryManager.RecomputeSyncLevel"/>.</summary>
    public int SynchronizationLevel { get; set; }

    /// <summary>The server's clock, which goes on after it was set.</summary>
    public DateTime ServerTime
    {
        get => serverTime == default ? default : serverTime.AddSeconds(World.Clock.Real - serverTimeArrived);
        set => (serverTime, serverTimeArrived) = (value, World.Clock.Real);
    }

    public override void Init()
    {
        UserID = oLinktoken = oCorvAccessToken = ProfileDesc = "";
        UserIndex = TutorialStep = GameReview = ServerDayOfWeek = 0;
        FAR_RecvCount = AffectionDataCount = ProfileCardID = ProfileFrameID = 0;
        UserLevel = 99;
        Gold = 10000;
        Cash = 10000;
        Exp = 10;
        EnchanceLabLevel = ResourceLabLevel = 1;
        SynchronizationLevel = 0;
        representCardKey = 1;
        bFirstEnter = false;
        serverTime = default;
        AR_ElapsedTimeSec = 0;
        (Ap, MaxAp, MaxDeckCount, NftLabLevel, GoldSummonReady, WalletAddress, LuskCoin) = (100, 100, 5, 1, true, "", 0);
        VipPoint = NftLabPoint = SeasonMissionRemainTimeSec = GoldSummonCardID = GoldSummonSec = 0;
        VipLevel = NftLabMining = ChargeAdsViewLeft = SeasonMissionUnLockCount = 0;
        RemainDungeonPlayCnt = NFT_RemainDungeonPlayCnt = 0;

        foreach (var timer in (ReadOnlySpan<CustomTimer>)
            [FreeSummonTimer, FreeAideSummonTimer, ARTimer, ARRequestTimer, dailyTimer, weeklyTimer, monthlyTimer,
                NFTLabMiningTimer])
            timer.Reset();
        loginTypes.Clear();
        summons.Clear();
        RewardStoryList.Clear();
        SynchronizationList.Clear();
    }

    public void SetGold(long gold) => Gold = gold;
    public void AddGold(long gold) => Gold += gold;
    public void UseGold(long gold) => Gold -= gold;
    public void SetRuby(int ruby) => Cash = ruby;
    public void AddRuby(int ruby) => Cash += ruby;
    public void AddUserExp(int exp) => Exp += exp;
    public void SetVipPoint(int point) => (VipPoint, VipLevel) = (point, 0);

    public bool EnableAPCharge() => Ap < MaxAp;
    public bool IsNFTDungeonPlay() => WalletAddress != "" && NFT_RemainDungeonPlayCnt != 0;
    public bool IsMiningEnd() => NFTLabMiningTimer.IsEndTime();
    public bool IsMiningReward() => NftLabMining != 0 && IsMiningEnd();

    /// <summary>How much of the current player level is done, 0 to 1.</summary>
    public float GetExpPercent()
    {
        if (Exp == 0 || ExpUserTBL.GetData(UserLevel) is not { } level) return 0;
        var from = ExpUserTBL.GetData(UserLevel - 1)?.exp ?? 0;
        return (float)(Exp - from) / (level.exp - from);
    }

    public int MaxStarCardCount => InventoryManager.I.GetMaxStarCardCount();

    public void ResetLoginType() => loginTypes.Clear();
    public void SetLoginType(string name) => loginTypes.Add(name);
    public bool IsGetLoginType(string name) => loginTypes.Contains(name);

    // The idle reward: the server says how long it has been growing, the timer goes on from there.

    public int AR_ElapsedTimeSec { get; private set; }

    /// <summary>The idle reward stops growing after so many seconds; monthly passes add hours.</summary>
    public static int MaxIdleSeconds => MaxIdleHours * 3600;

    static int MaxIdleHours =>
        DefaultDataTBL.GetData(DefaultData.ah_max_hour_basic)
        + PackageManager.I.AddMonthlyTypeValue(MonthlyType.Accumulated_Time);

    public void SetAhTime(int elapsedSeconds)
    {
        AR_ElapsedTimeSec = Math.Min(elapsedSeconds, MaxIdleSeconds);
        ARTimer.StartTimer(Math.Max(1, MaxIdleSeconds - elapsedSeconds));
    }

    public int GetARElapsedTimeSec() => (int)Math.Min(ARTimer.ELAPSED_TIME + AR_ElapsedTimeSec, MaxIdleSeconds);

    /// <summary>How full the idle reward is, 0 to 1.</summary>
    public float GetARRemainTimeRate() => (float)Math.Min(1, (ARTimer.ELAPSED_TIME + AR_ElapsedTimeSec) / MaxIdleSeconds);

    public bool IsARRequest() => ARRequestTimer.IsEndTime();

    // Summon banners

    public void ClearEventSummonList() => summons.Clear();

    public void RemoveEndedSummons() => summons.RemoveAll(banner => banner.IsOver);

    public void AddSummonInfo(int id, int seconds, int stackCount)
    {
        if (SummonListTBL.GetData(id) is not { } row)
        {
            Logger.W($"Summon banner {id} has no row and is left out");
            return;
        }
        var banner = new summon_Info(row) { nStackCount = stackCount };
        banner.SummonTimer.StartTimer(seconds);
        summons.Add(banner);
        if (row.bFreeSummon) FreeTimer(row.eSummonType)?.StartTimer(seconds);
    }

    public void UpdateSummonInfo(int id, int stackCount)
    {
        if (GetSummonData(id) is { } banner) banner.nStackCount = stackCount;
    }

    /// <summary>The free summon of this kind was used: the next one comes in eight hours.</summary>
    public void RefreshFreeSummonInfo(SummonType type)
    {
        if (summons.Find(banner => banner.SummonData.bFreeSummon && banner.SummonData.eSummonType == type) is not { } banner)
            return;
        banner.SummonTimer.StartTimer(FreeSummonWait);
        FreeTimer(type)?.StartTimer(FreeSummonWait);
    }

    public bool IsFreeSummon(SummonType type) => FreeTimer(type)?.IsEndTime() ?? false;

    CustomTimer? FreeTimer(SummonType type) => type switch
    {
        SummonType.Nivra => FreeSummonTimer,
        SummonType.Aide => FreeAideSummonTimer,
        _ => null,
    };

    public summon_Info? GetSummonData(int id) => summons.Find(banner => banner.nID == id);
    public int GetSummonRemainTimeSec(int id) => GetSummonData(id)?.SummonTimer.REMAIN_TIME ?? 0;

    /// <summary>The banners on offer. Those whose heroine or aide has still to be chosen stand behind the others.</summary>
    public List<summon_Info> GetSummonMenuList() =>
    [
        .. summons
            .Where(banner => !banner.IsOver)
            .OrderBy(banner => banner.SummonData.btDisplayNo + (banner is { isSelectPickUp: true, targetId: 0 } ? 20 : 0)),
    ];
}
