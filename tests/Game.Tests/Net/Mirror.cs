/*
 * Turns the client's state into sorted lines of text by reflection, so that two moments can be
 * compared as lists. Write picks the form by the kind of value and descends into collections and,
 * through Members, into the fields of other objects, while the path grows with each step. Same
 * takes the lines, restarts the player and takes them again; Remembered compares the managers with
 * freshly initialised ones instead. A new field of a manager is covered without further work
 * unless it is entered in left.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;

namespace Nivra.Game.Tests;

/// <summary>Writes down everything the client holds of the player, a line for each value.</summary>
static class Mirror
{
    /// <summary>What the client alone decides, or shows once.</summary>
    static readonly HashSet<string> left = [.. """
        ArenaManager: arenaBattleTitle arenaDeck arenaType bRefreshOpponent ClearInfo m_CurrArenaOpponentInfo
        ArenaManager: m_TeamBattleResults
        AttributeDungeonManager: bakupProperty bakupStepIndex ClearResult ReferenceData TitleName
        Campaign: Battle NewStars
        CardData: bNewCard
        DeckManager: current OpponentDeck oppontIdx PrevDeckIndex stageDeck useType
        EventManager: isAttendanceIssue m_DungeonClearRewardList m_DungeonEventSubReferenceData m_DungeonReferenceData
        EventManager: m_GachaRankList m_MissionIssueIdxList m_MissionPassIssueIdxList m_MyGachaRank m_StageClearRewardList
        EventManager: m_StageEventSubReferenceData m_StageReferenceData newStars
        EventStageData: m_FirstClear
        Game: ReturnTo Stage Theme
        ItemData: bNewItem
        LabManager: currentLabType
        MailManager: bNew
        MiniGameManager: m_eMiniGameType
        PackageManager: HasEverPaid isHotDealOpen
        PlayerData: ARRequestTimer bFirstEnter oCorvAccessToken oLinktoken serverTime serverTimeArrived
        Rank: rank
        StageManager: AccumulatedRewardList ClearResults currentThemeIndex m_DiffcultyType ShowNextAreaThemaIndex
        StrategyManager: ClearLevel DayRewardReferenceData newRank newRecord rankList ReferenceData
        StrategyManager: seasonRankList set_Level strategyBattleTitle
        SubjugationManager: m_ClearRewardList m_SubjugationReferenceData
        TainingClearInfo: rank
        TowerManager: ClearResult ReferenceData
        TrainingManager: ClearResultTraining CurrLevel CurrScore IsNewRecord newRank rewardType
        """.Split('\n').Select(line => line.Split(": ")).SelectMany(line => line[1].Split(' ').Select(name => $"{line[0]}.{name}"))];

    static readonly object[] managers = [.. PlayerStateTypes.Select(type => type.BaseType!.GetProperty("I")!.GetValue(null)!)];

    /// <summary>
    /// Managers are found by descent: a class that derives directly from Singleton&lt;&gt; joins
    /// the comparison by itself. The two named here are exempt.
    /// </summary>
    static IEnumerable<Type> PlayerStateTypes => typeof(PlayerState).Assembly.GetTypes().Where(type =>
        type.BaseType is { IsGenericType: true } single && single.GetGenericTypeDefinition() == typeof(Singleton<>)
        && type != typeof(TBLManager) && type != typeof(BattleSimulator));

    /// <summary>What somebody who logs in now would inherit from the last player.</summary>
    public static IEnumerable<string> Remembered()
    {
        foreach (var manager in managers)
        {
            // What a new player would get comes from a second object of the same type after its
            // Init. That takes a public parameterless constructor and a public Init without
            // arguments.
            List<string> held = [], fresh = [];
            var other = Activator.CreateInstance(manager.GetType())!;
            manager.GetType().GetMethod("Init")!.Invoke(other, null);
            Write(held, manager.GetType().Name, manager);
            Write(fresh, manager.GetType().Name, other);
            // Only lines that the live manager has beyond the fresh one are reported; what it
            // lacks isn't.
            foreach (var line in held.Except(fresh)) yield return line;
        }
    }

    /// <summary>He starts the game anew and has to find what he had.</summary>
    public static void Same(Player player, string? but = null)
    {
        // Both snapshots follow the same requests, so state that only the lobby's lists bring is
        // present on both sides.
        Lists();
        var before = Lines().FindAll(Counts);
        player.Restart();
        Lists();
        Same(before, Lines().FindAll(Counts));

        // Drops only lines that end in that field: but = "point" removes "x.point = 5" and keeps
        // "x.points = 5".
        bool Counts(string line) => but == null || !line.Contains($".{but} = ");
    }

    /// <summary>
    /// Order and repeated lines count, which is why Lines sorts first. A failure names up to 40
    /// differences, such as "was x = 5" and "now x = 7".
    /// </summary>
    public static void Same(List<string> before, List<string> after) => Assert.True(before.SequenceEqual(after), string.Join("\n",
        before.Except(after).Select(line => "was " + line).Concat(after.Except(before).Select(line => "now " + line))
            .Order().Take(40)));

    /// <summary>What he owns: no hour of the day changes it.</summary>
    public static List<string> Wealth()
    {
        var player = PlayerData.I;
        List<string> lines = [$"Gold = {player.Gold}", $"Rubies = {player.Cash}", $"Level = {player.UserLevel} + {player.Exp}"];
        foreach (var owner in (object[])[InventoryManager.I, AideInventoryManager.I, ItemInvenManager.I])
            Write(lines, owner.GetType().Name, owner);
        // Ordinal order doesn't depend on the language of the machine.
        lines.Sort(StringComparer.Ordinal);
        return lines;
    }

    /// <summary>What the lobby asks for.</summary>
    public static void Lists()
    {
        // A refused list fails the test that called, so later checks never work on half a state.
        Assert.True(Player.Ask(NetManager.ResetDailyData));
        Assert.True(Player.Ask(NetManager.CheckIssue));
        // Runs over the values of the enum, both ends included, whereas the loop over the games
        // stops before Max. A value added in between is asked for too.
        for (var category = MissionCategory.Daily; category <= MissionCategory.Achievement; category++)
            Assert.True(Player.Ask(done => NetManager.MissionList(category, done)));
        for (var game = eMiniGameType.FindDifference; game < eMiniGameType.Max; game++)
            Assert.True(Player.Ask(done => NetManager.MiniGameInfo(game, done)));
        Assert.True(Player.Ask(NetManager.EventList));
        Assert.True(Player.Ask(NetManager.SetSubjugationInfo));
        Assert.True(Player.Ask(NetManager.GetMailList));
        Assert.True(Player.Ask(NetManager.TradeShopInfo));
        Assert.True(Player.Ask(NetManager.SingleArenaMyInfo));
        Assert.True(Player.Ask(NetManager.SingleArenaBattleRecord));
        Assert.True(Player.Ask(NetManager.SingleArenaRanking));
        Assert.True(Player.Ask(NetManager.TeamArenaMyInfo));
        Assert.True(Player.Ask(NetManager.HOFInfo));
        Assert.True(Player.Ask(done => NetManager.HOFList(HOF_Type.Total, done)));
    }

    public static List<string> Lines()
    {
        List<string> lines = [];
        foreach (var manager in managers) Write(lines, manager.GetType().Name, manager);
        lines.Sort(StringComparer.Ordinal);
        return lines;
    }

    /// <summary>
    /// The order of the cases matters: a string is also enumerable, a dictionary too, and enums,
    /// dates and bools are value types, so these must be met before the general cases. Null writes
    /// no line and thus equals a missing value.
    /// </summary>
    static void Write(List<string> lines, string path, object? value)
    {
        switch (value)
        {
            case null: break;
            case string or Enum or DateTime or bool: lines.Add($"{path} = {value}"); break;
            // Zero writes nothing, so a counter at 0 equals one that was never set. A struct that
            // can't be converted to a number throws here and needs a case of its own above.
            case IFormattable or ValueType: if (Convert.ToDouble(value, CultureInfo.InvariantCulture) != 0) lines.Add($"{path} = {value}"); break;
            // Only a running timer is written. Beyond 1,000,000,000 the exact rest is replaced by
            // a word.
            case CustomTimer timer: if (timer is { IsActive: true, REMAIN_TIME: > 0 }) lines.Add($"{path} = {(timer.REMAIN_TIME > 1_000_000_000 ? "years" : timer.REMAIN_TIME)} left"); break;
            case ShopInfoData { endTimer.REMAIN_TIME: <= 0 }: break; // over since the login
            case DropItem_Info item: lines.Add($"{path} = {item.eType} {item.nID} x {item.nCount}"); break;
            case IDictionary pairs: foreach (DictionaryEntry pair in pairs) Write(lines, $"{path}[{pair.Key}]", pair.Value); break;
            case IEnumerable things:
                // Counts only elements without an id. Those with one are written under it, so
                // their place in the list makes no difference.
                var place = 0;
                // A heroine is written in full only in a list called Invenlist; elsewhere her id
                // is enough, which avoids repeating her whole state.
                foreach (var thing in things) Write(lines, $"{path}[{Name(thing) ?? place++}]", thing is CardData && !path.EndsWith("Invenlist") ? Name(thing) : thing);
                break;
            // Rows are table data, so the id stands for the row and its fields aren't followed.
            case var row when IsRow(row.GetType()): lines.Add($"{path} = row {Name(row)}"); break;
            // Without this case a callback would reach Members, which would follow it into its
            // target.
            case Delegate: break;
            // Visited objects aren't remembered, so a field that points back to its owner has to
            // be listed in left.
            default: Members(lines, path, value); break;
        }
    }

    static void Members(List<string> lines, string path, object value)
    {
        // Goes up through the base classes with DeclaredOnly, because reflection doesn't return a
        // base class's private fields for the derived type.
        for (var type = value.GetType(); type != null && type != typeof(object); type = type.BaseType)
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                // The field behind an auto-property is named like <Gold>k__BackingField; what
                // stands between the brackets is Gold.
                var name = field.Name.StartsWith('<') ? field.Name[1..field.Name.IndexOf('>')] : field.Name;
                // The key is the class that declares the field, so an inherited field must be
                // listed under its base class.
                if (!left.Contains($"{type.Name}.{name}")) Write(lines, $"{path}.{name}", field.GetValue(value));
            }
    }

    /// <summary>
    /// A row is recognised by a public constructor whose first parameter is of a type named
    /// TableRow.
    /// </summary>
    static bool IsRow(Type type) => type.GetConstructors().Any(made => made.GetParameters() is [{ ParameterType.Name: "TableRow" }, ..]);

    /// <summary>Things that have an id are told apart by it, wherever they stand.</summary>
    static object? Name(object? thing) => thing switch
    {
        CardData card => card.BaseData.ReferenceID,
        AideData aide => aide.BaseData.ReferenceID,
        ItemData item => item.ITEM_ID,
        MissionData mission => mission.index,
        summon_Info banner => banner.nID,
        ShopProductData bought => bought.nUID,
        ShopInfoData offer => offer.nId,
        null => null,
        _ => thing.GetType().GetField("ReferenceID")?.GetValue(thing) ?? thing.GetType().GetField("m_Index")?.GetValue(thing),
    };
}
