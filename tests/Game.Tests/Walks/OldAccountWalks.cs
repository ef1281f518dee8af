/*
 * Loads accounts as earlier releases stored them and checks that today's game still reads the same
 * progress from them. Stored splits a resource into sections, and ComeBack saves them under the
 * current player, moves the clock and restarts, so that the game loads them as it would for a
 * returning player. Other walks need no account: they compare the names in the stored text with
 * the columns known to Sections, or hold the ids and order of the mission tables to fixed values.
 * The time zone walk changes the environment of the whole process and has to put it back.
 */
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;
using System.Text.RegularExpressions;
using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>
/// The account in FirstRelease.txt was stored by the first release, on this Wednesday. It is never written anew: when one of
/// these walks fails, somebody's progress is lost, shifted or paid twice.
/// </summary>
public sealed class OldAccountWalks() : Walk(isNew: true)
{
    const int FestivalMissions = 9130;

    /// <summary>
    /// One line holds one section: its name, a space and its content as JSON. The split stops after
    /// two parts, so spaces inside the content stay.
    /// </summary>
    static IEnumerable<(string Section, byte[] Content)> Stored(string release)
    {
        using var file = new StreamReader(typeof(OldAccountWalks).Assembly.GetManifestResourceStream(release)!);
        return file.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(line => line.Split(' ', 2))
            .Select(line => (line[0], Encoding.UTF8.GetBytes(line[1])));
    }

    /// <summary>
    /// The account has to be saved before the restart, which is when the game loads it. Six hours
    /// are added to the days, so even ComeBack() returns later than the moment of storing.
    /// </summary>
    void ComeBack(int days = 0)
    {
        Server.Store.Save(PlayerData.I.UserIndex, Stored("FirstRelease.txt"), [0], "");
        Clock.Pass(TimeSpan.FromDays(days, hours: 6).TotalSeconds);
        Restart();
        Mirror.Lists();
    }

    /// <summary>
    /// A column under another name is empty for everybody who has played before, and what was counted under a name that is gone
    /// can't be read at all. SecondRelease.txt holds those that the first release didn't have.
    /// </summary>
    [Fact]
    public void NoColumnLosesItsName()
    {
        var kinds = typeof(Sections).GetProperties().Select(kind => kind.GetValue(Sections.Default)).OfType<JsonTypeInfo>().ToList();
        // Columns without a getter are left out, as they are not written and so can't be expected
        // in stored text.
        var columns = kinds.SelectMany(kind => kind.Properties.Where(column => column.Get != null)
            .Select(column => $"{kind.Type.Name}.{column.Name}")).ToHashSet();
        // Where a section is keyed by one of the server's own enums, the enum's names are stored
        // as text too. Renaming a member loses data just as renaming a column does.
        columns.UnionWith(kinds.Select(kind => kind.KeyType).OfType<Type>().Where(IsOwn)
            .SelectMany(names => Enum.GetNames(names).Select(name => $"{names.Name}.{name}")));
        HashSet<string> stored = [];
        // Single throws when a stored section has no type of its name any more, so a renamed
        // section fails here already.
        foreach (var (section, content) in Stored("FirstRelease.txt").Concat(Stored("SecondRelease.txt")))
            Read(JsonDocument.Parse(content).RootElement, kinds.Single(kind => kind.Type.Name == section));

        // The two checks look in opposite directions: the first finds stored names the code has
        // lost, the second finds new names that no stored account covers yet.
        Assert.True(stored.IsSubsetOf(columns), $"No longer read from stored accounts: {string.Join(", ", stored.Except(columns))}");
        Assert.True(columns.IsSubsetOf(stored), $"New: add to SecondRelease.txt {string.Join(", ", columns.Except(stored))}");

        // Walks the stored value and its type side by side. Under a column that is no longer known
        // the type becomes null, and the walk goes on without adding names, so the lost column is
        // reported and not everything below it.
        void Read(JsonElement value, JsonTypeInfo? kind)
        {
            if (kind?.Kind == JsonTypeInfoKind.Object)
                foreach (var column in value.EnumerateObject())
                {
                    stored.Add($"{kind.Type.Name}.{column.Name}");
                    Read(column.Value, KindOf(kind.Properties.FirstOrDefault(known => known.Name == column.Name)?.PropertyType));
                }
            else if (value.ValueKind == JsonValueKind.Object)
                foreach (var row in value.EnumerateObject())
                {
                    if (kind?.KeyType is { } names && IsOwn(names)) stored.Add($"{names.Name}.{row.Name}");
                    Read(row.Value, KindOf(kind?.ElementType));
                }
            else if (value.ValueKind == JsonValueKind.Array)
                foreach (var row in value.EnumerateArray()) Read(row, KindOf(kind?.ElementType));
        }

        // All other names are those of the game's tables.
        static bool IsOwn(Type names) => names.IsEnum && names.Assembly == typeof(Sections).Assembly;
        JsonTypeInfo? KindOf(Type? type) => type == null ? null : Sections.Default.GetTypeInfo(type);
    }

    /// <summary>
    /// The expected values are those in the stored account. A difference means that a column, an id
    /// or a rule of conversion has moved.
    /// </summary>
    [Fact]
    public void WhatHeHadIsThere()
    {
        ComeBack();
        Assert.Equal(("Ro", 24, 5_178_200, 36_758),
            (PlayerData.I.UserID, PlayerData.I.UserLevel, (int)PlayerData.I.Gold, (int)PlayerData.I.Cash));
        Assert.Equal((30, 6), (InventoryManager.I.GetCardByIdx(3303)!.LEVEL, ItemInvenManager.I.GetItemCount(100032)));
        Assert.Equal((1031, 1440), (ArenaManager.I.mySingleArenaInfo.point, ArenaManager.I.myTeamArenaInfo.point));
        Assert.Equal(30, PackageManager.I.GetPackageData(20001)!.remainDay);

        // Three of these shops have grown since.
        Assert.Equal([(0, 1), (100021, 2), (120002, 1), (100032, 1), (3303, 5), (33032, 1)], TradeShopManager.I.shopBuyList
            .OrderBy(bought => bought.index)
            .Select(bought => (TradeShopListTBL.GetData(bought.index)!.sale_item_id, bought.count)));
        // The first of these has been bought once already, and one more must be refused. Otherwise
        // the old purchase was forgotten.
        Assert.False(Ask(done => NetManager.TradeShopBuy(TradeShopManager.I.shopBuyList.Min(bought => bought.index), 1, done)));

        // It was rewarded when the stars of a heroine's birth still counted.
        Assert.Equal(MissionState.Clear,
            MissionManager.I.GetMissionData(GuideMissionTBL.GetData(MISSION_TYPE.NIVRA_3STAR_COUNT, 3)!.ReferenceID)!.state);

        // He has turned the first page, which has grown since.
        Assert.All(MissionManager.I.GetGuideMissionList(1), mission => Assert.Equal(MissionState.Clear, mission.state));
        Assert.Equal(2, MissionManager.I.GetCurrentGuideMission()!.guideLevel);
    }

    /// <summary>
    /// Stored progress refers to missions by number. A row inserted in the middle of a list would
    /// shift these last ones, and old progress would land on other missions.
    /// </summary>
    [Fact]
    public void TheLastMissionOfEachListHasItsOldId()
    {
        Assert.Equal((MISSION_TYPE.Daily_Point_Goal, 100), Of(DailyMissionTBL.GetData(1014)));
        Assert.Equal((MISSION_TYPE.Weekly_Point_Goal, 100), Of(WeeklyMissionTBL.GetData(2012)));
        Assert.True(AchievementMissionTBL.GetData(4083) is { type: MISSION_TYPE.Level_Synchronization, next_missionID: 0 });
        Assert.True(EventMissionTBL.GetData(5013) is { m_Type: MISSION_TYPE.CASH_RECHARGE_POINT, m_Value1: 100_000 });

        static (MISSION_TYPE, int) Of(DailyMissionReferenceData? row) => (row!.type, row.mission_Value);
    }

    /// <summary>The guide's missions may change their order, never the number under which their reward is remembered.</summary>
    [Fact]
    public void EachRewardOfTheGuideIsRememberedAsItWas()
    {
        // The types of the first 58 missions as numbers, in the order of their claims. Missions
        // with higher claims can be added without touching this list.
        const string Goals = "102 102 102 5 7 102 132 102 120 129 103 10 131 102 13 144 102 120 129 12 103 11 9 109 119 102 120 "
            + "129 157 15 103 146 145 102 120 129 130 110 103 132 102 120 129 110 103 119 102 120 129 111 103 102 120 129 112 "
            + "103 102 120";
        var missions = GuideMissionTBL.All.OrderBy(mission => mission.Claim).Take(58).ToList();
        Assert.Equal(Goals, string.Join(' ', missions.Select(mission => $"{mission.type:D}")));
        // Claims run from 3001 to 3058 without a gap or a double.
        Assert.Equal(Enumerable.Range(3001, 58), missions.Select(mission => mission.Claim));
        var page = 1;
        foreach (var mission in missions)
        {
            Assert.Equal(page, mission.level);
            // The mission that closes a page still belongs to it, so the number goes up only after
            // it has been checked.
            if (mission.type == MISSION_TYPE.Guide_Mission_Clear_Level) page++;
        }
    }

    /// <summary>The first releases wrote a zone to each date, and it was midnight there.</summary>
    [Fact]
    public void WestOfWhereHeWasNoDayComesAgain()
    {
        // The zone belongs to the whole process. It is put back even when the comparison fails, or
        // later walks would run in a foreign one.
        var zone = Environment.GetEnvironmentVariable("TZ");
        try
        {
            Mirror.Same(SeenIn("Asia/Seoul"), SeenIn("America/Los_Angeles"));
        }
        finally { Live(zone); }

        List<string> SeenIn(string place)
        {
            Live(place);
            Server.Store.Save(PlayerData.I.UserIndex,
                Stored("FirstRelease.txt").Select(section => (section.Section, WithZones(section.Content))), [0], "");
            // The clock stands while the account loads, so that a difference between the two
            // results comes from the zone and not from the time that has passed.
            Sandbox.ClockStands = true;
            Restart();
            Mirror.Lists();
            return Mirror.Lines();
        }

        // Adds the offset of Seoul to the value of a column whose name ends in Last, whatever its
        // time, and to other dates only when they are at midnight. The rest of the text stays as
        // it is.
        static byte[] WithZones(byte[] content) => Encoding.UTF8.GetBytes(Regex.Replace(
            Encoding.UTF8.GetString(content), "(Last\":\"[^\"]+|\"20[^\"]+T00:00:00)\"", "$1+09:00\""));

        static void Live(string? place)
        {
            // Null removes the variable, which is right when none was set before. The cache must
            // be cleared afterwards, as TimeZoneInfo would otherwise go on with the old local
            // zone.
            Environment.SetEnvironmentVariable("TZ", place);
            TimeZoneInfo.ClearCachedData();
        }
    }

    /// <summary>
    /// He comes back at once or two weeks later. Both times his finished mission and his count of
    /// three must be found under the festival that runs then, and the reward of 9120 must be
    /// refused.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(14)]
    public void HisFestivalGoesOnInTheOneThatRuns(int days)
    {
        ComeBack(days);
        var missions = EventManager.I.GetMissionList(FestivalMissions)!;
        Assert.Equal(MissionState.Clear, missions.Single(mission => mission.index == 5005).state);
        Assert.Equal(3, missions.Single(mission => mission.index == 5008).count);
        Assert.False(Ask(done => NetManager.EventGachaReward(9120, done)));
    }
}
