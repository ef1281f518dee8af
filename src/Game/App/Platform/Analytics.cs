namespace Nivra.Game;

/// <summary>
/// What players do, for whoever balances the game: lines in the log, sent nowhere.
/// Milestones come from what the game reports anyway.
/// </summary>
sealed class Analytics : IPlatform
{
    const int LastStage = 908, LastStory = 103100, LastLevel = 70;

    /// <summary>The kind of a mission's note after the four of <see cref="MissionCategory"/>.</summary>
    public const int EventMission = 5;

    static readonly string[] missions = ["DAILYMISSION", "WEEKLYMISSION", "GUIDEMISSION", "ACHIEVEMENT", "EVENTMISSION"];

    /// <summary>Who plays that far within so many days, does so at this level and stage.</summary>
    static readonly (string Key, int Level, int Stage)[] pace =
    [
        ("lunch_playtime_3day", 58, 806), ("lunch_playtime_7day", 105, 1302),
    ];

    /// <summary>The names by which the counting service knows them.</summary>
    static readonly Dictionary<string, string> keys = new()
    {
        ["REGISTER"] = "registration", ["FIRST_OPEN"] = "first_open", ["MAIN_EVENT_BANNER"] = "main_event_banner",
        ["MAIN_SHOP_EXCHANGE"] = "main_shop_exchange", ["MAIN_MISSION"] = "main_mission",
        ["MAIN_ATTENDANCE_CHECK"] = "main_Attendance_check", ["MAIN_GUAID"] = "main_guaid",
        ["MAIN_SUMMON"] = "main_summon", ["PURCHASE_PAKAGE_YU"] = "purchase_pakage_yu",
        ["PURCHASE_PAKAGE_AIDE"] = "purchase_pakage_Aide", ["PURCHASE_PAKAGE_LUNCH"] = "purchase_pakage_lunch",
        ["PURCHASE_PAKAGE_DAILY"] = "purchase_pakage_daily", ["PURCHASE_PAKAGE_WEEKLY"] = "purchase_pakage_weekly",
        ["PURCHASE_PAKAGE_MONTHLY"] = "purchase_pakage_monthly", ["PURCHASE_MONTHLY_PAYMENT"] = "purchase_monthly payment",
        ["PURCHASE_COMMON"] = "purchase_common",
    };

    /// <summary>Whoever has the token can write to this device, so it stays out of the log.</summary>
    public static void SetDeviceToken(string token) => Logger.N(token == "" ? "Device token removed" : "Device token set");

    public void ShowRewardedAd(Action watched) => AdsManager.ShowRewardedAd(watched);
    public void Pay(int productId, string productCode, int price, Action paid) => ServiceManager.Pay(productId, paid);

    public void Note(string eventName)
    {
        if (keys.TryGetValue(eventName, out var key))
        {
            Mark(key);
            return;
        }
        Logger.N($"Event {eventName}");
        switch (eventName.Split('_'))
        {
            case ["STAGE", "CLEAR", var id, _]: OnStage(id, "stageclear_"); break;
            case ["STAGE", "FAIL", var id]: OnStage(id, "stagefail_"); break;
        }
    }

    /// <summary>Stages are noted when they are won for the first time.</summary>
    static void OnStage(string id, string key)
    {
        if (!int.TryParse(id, out var stage) || StageTBL.GetData(stage) is not { } row) return;
        var name = StageManager.CovertTitle(row);
        if (stage <= LastStage) Mark(key + name);
        if (key != "stageclear_") return;
        if (name == "2-8")
        {
            Mark("tutorial_clear");
            Mark("cashshop_");
        }
        else if (name == "4-8") Mark("royal_user");
        else if (name == "8-8") Mark("hardcore_user");
        foreach (var (milestone, level, at) in pace) if (stage == at && PlayerData.I.UserLevel == level) Mark(milestone);
    }

    /// <summary>Whom the notes after it are about.</summary>
    public static void SetUserId(string name) => Logger.N($"Events of {name}");

    public static void SetMissionLog(int type, int mission) =>
        Logger.N(missions.ElementAtOrDefault(type - 1) is { } kind ? $"Event {kind}_CLEAR_{mission}" : "Event ");

    /// <summary>A story has paid; only those of the campaign are milestones.</summary>
    public static void OnStory(int story)
    {
        if (story <= LastStory && StoryStageTBL.GetStoryData(story) is { } row)
            Mark($"contents_story_chapter_{row.chapter}-{row.chapter_num}");
    }

    public static void OnLevel(int level)
    {
        Logger.N($"Event LEVELUP_{level} Level={level}");
        if (level <= LastLevel) Mark($"level_{level}");
        foreach (var (milestone, at, stage) in pace)
            if (level == at && StageManager.I.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL) >= stage) Mark(milestone);
    }

    public static void Revenue(string product, double price, string currency)
    {
        Logger.N($"Event purchase of {product} for {price} {currency}");
        Logger.N($"Milestone purchase {AdjustEventTBL.GetTokenKey("purchase")} {price} {currency}");
    }

    public static void SendAdRevenueEvent(string network, double value, string currency) =>
        Logger.N($"Advert revenue from admob_sdk by {network}: {value} {currency}");

    static void Mark(string key) => Logger.N($"Milestone {key} {AdjustEventTBL.GetTokenKey(key)}");
}
