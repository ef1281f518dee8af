namespace Nivra.Rules;

/// <summary>A dungeon of one element, today.</summary>
public sealed class AttDungeonClearInfo
{
    public int playCount;

    /// <summary>Adverts watched for further plays.</summary>
    public int adCount;

    /// <summary>The highest stage cleared, -1 for none.</summary>
    public int lastStageID = -1;

    /// <summary>Red dot: open today, with plays left.</summary>
    public bool bIssue;
}

/// <summary>Five dungeons, one for each element, open on some weekdays.</summary>
public sealed class AttributeDungeonManager : Singleton<AttributeDungeonManager>
{
    public Dictionary<PROPERTY, AttDungeonClearInfo> ClearInfoList { get; } = [];

    /// <summary>Until the dungeons' day ends.</summary>
    public CustomTimer DayTimer { get; } = new();

    public string TitleName { get; set; } = "";

    /// <summary>The chosen stage.</summary>
    public AttributeDungeonStageReferenceData? ReferenceData { get; set; }

    /// <summary>Rewards of the last clear.</summary>
    public List<DropItem_Info> ClearResult { get; private set; } = [];

    /// <summary>Where the dungeon screen was left: its element, and the stage shown or -1.</summary>
    public PROPERTY bakupProperty { get; set; }
    public int bakupStepIndex { get; set; } = -1;

    static int DailyPlays => DefaultDataTBL.GetData(DefaultData.dungeon_day_play_num);

    public override void Init()
    {
        ClearInfoList.Clear();
        DayTimer.Reset();
        TitleName = "";
        ReferenceData = null;
        ClearResult = [];
        bakupProperty = PROPERTY.NONE;
        bakupStepIndex = -1;
    }

    public void SetRemainTime(int seconds) => DayTimer.StartTimer(seconds);

    public void AddAttributeDungeonClearInfo(PROPERTY element, int playCount, int adCount, int stage)
    {
        SetAttributeDungeonClearInfo(element, playCount, stage);
        ClearInfoList[element].adCount = adCount;
    }

    public void SetAttributeDungeonClearInfo(PROPERTY element, int playCount, int stage)
    {
        var info = InfoOf(element);
        info.playCount = playCount;
        info.lastStageID = Math.Max(info.lastStageID, stage);
        if (playCount >= DailyPlays) info.bIssue = false;
    }

    AttDungeonClearInfo InfoOf(PROPERTY element)
    {
        if (!ClearInfoList.TryGetValue(element, out var info)) ClearInfoList.Add(element, info = new());
        return info;
    }

    public void SetAttributeDungeonADCount(PROPERTY element, int count)
    {
        if (ClearInfoList.TryGetValue(element, out var info)) info.adCount = count;
    }

    public int GetAttributeDungeonADCount(PROPERTY element) => ClearInfoList.GetValueOrDefault(element)?.adCount ?? 0;

    /// <summary>The last level of an element that was won; -1 before the first.</summary>
    public int LastCleared(PROPERTY element) => ClearInfoList.GetValueOrDefault(element)?.lastStageID ?? -1;

    /// <summary>The levels up to the first one that isn't cleared.</summary>
    public bool IsReached(AttributeDungeonStageReferenceData stage) =>
        stage.Level == 1 || stage.ReferenceID <= LastCleared(stage.attType) + 1;

    public void SetClearResult(List<DropItem_Info> rewards) => ClearResult = rewards;

    /// <summary>
    /// Makes sure of a record for each element and lights the dots of those open today. The third open day lights none.
    /// </summary>
    public void InitialAttDungeonInfo()
    {
        var today = (int)World.Clock.Now.DayOfWeek;
        for (var element = PROPERTY.FIRE; element <= PROPERTY.DARK; element++)
        {
            var info = InfoOf(element);
            if (AttributeDungeonTBL.GetData((int)element) is { } days)
                info.bIssue = info.playCount < DailyPlays && (today == days.OpenDay1 || today == days.OpenDay2);
        }
    }

    public bool IsIssue() =>
        ContentsManager.IsReached(CONTENT_OPEN_STAGE_TYPE.ATTRIBUTE_DUNGEON) && ClearInfoList.Values.Any(info => info.bIssue);

    public bool IsIssue(PROPERTY element) => ClearInfoList.GetValueOrDefault(element) is { bIssue: true };
}
