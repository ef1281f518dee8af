/*
 * Asks for the maintenance times and the server's clock, logs the player in, and refreshes what
 * counts by the day. Login keeps its arguments in a static field, because the answer may lead
 * through CharacterCreate, which logs in again, before Enter can load the account. Enter fills the
 * player, cards, decks, summons and items in that order, then sends the follow-up requests, and
 * the caller's Done runs when the last of them has called back. ResetDailyData later renews the
 * daily part and does nothing before an account is loaded or created.
 */
namespace Nivra.Game;

/// <summary>The server's clock, the login that loads the whole account, and the change of the day.</summary>
public static partial class NetManager
{
    /// <summary>
    /// Lives beyond the request: CharacterCreate repeats the login with Id and Key, and Enter hands
    /// Done on. There is room for one login, so a second call to Login replaces the values of the
    /// first, Done included.
    /// </summary>
    static (string Id, string Key, Action Done) login;

    /// <summary>The account is there: what the device keeps for this player can be read.</summary>
    public static event Action? AccountLoaded;

    /// <summary>The first login or reset of a day: what was put off until tomorrow shows again.</summary>
    public static event Action? DayBegan;

    /// <summary>The servers close soon: a line for the lobby.</summary>
    public static event Action<string>? Closing;

    /// <param name="id">Of the platform's account.</param>
    public static void GetStopServerTime(string id, Action<bool>? done = null) =>
        Post(NETCALL.GetStopServerTime, "GetStopServerTime", [("pLinkId", id)], reply =>
        {
            var row = reply.First("oInfo");
            var (start, end) = (row.IntOr0("remainStartSecond"), row.IntOr0("remainEndSecond"));
            // A start of -1 or a negative end means there is nothing to announce.
            if (start == -1 || end < 0) return;
            // Zero or less means the maintenance is running, and the message ends the game. The
            // minutes are rounded down and raised by one, so 90 seconds read as 2 and the text
            // never says 0.
            if (start <= 0)
                GlobalUI.ShowOKPupUp(Say(Texts.MaintenanceNow, end / 60 + 1), GlobalUI.GameEnd, final: true);
            else if (SceneManager.InLobby)
                Closing?.Invoke(Say(Texts.MaintenanceAhead, start / 60 + 1));
        }, done, overlay: false);

    public static void GetSeverTime(Action<bool>? done = null) =>
        Post(NETCALL.GetServerTime, "GetServerTime", [("pDeviceId", DeviceId)], TakeTime, done, overlay: false);

    /// <summary>
    /// Shared by the time request and the daily reset, which checks for the field before taking the
    /// clock from it.
    /// </summary>
    const string ServerClock = "oUnixTimeStamp";

    static void TakeTime(Row reply) =>
        PlayerData.I.ServerTime = UnixTimeStamp.ConvertFromUnixTimeStamp(reply.Long(ServerClock));

    /// <param name="done">Once, when everything that the login asks for has been answered.</param>
    public static void Login(string id, string key, Action done)
    {
        // Set before the request goes out, since the handling of the answer reads it.
        login = (id, key, done);
        // No callback is passed here, because an answered login isn't a finished one: Done waits
        // for the follow-up requests that Enter starts.
        Post(NETCALL.LOGIN, "Login", [("pLinkId", id), ("pLinkKey", key), ("pDeviceType", "aos")], Enter, null, overlay: true);
    }

    /// <summary>Nobody is known by that login yet: an account is made, and the login sent again.</summary>
    internal static void CharacterCreate(int index, string token)
    {
        (PlayerData.I.UserIndex, PlayerData.I.oLinktoken, PlayerData.I.UserID) = (index, token, $"{index}");
        PlayerData.I.bFirstEnter = true;
        // The new account is named after its index, so index 1234 gives the name "1234".
        Send(NETCALL.CREATEACCOUNT, "UserInit", [("pUserName", $"{index}")], _ =>
        {
            World.Platform.Note("REGISTER");
            Login(login.Id, login.Key, login.Done);
        });
    }

    static void Enter(Row reply)
    {
        var player = PlayerData.I;
        var inventory = InventoryManager.I;
        inventory.SetAllNivraCards();
        AideInventoryManager.I.SetAllAideCards();
        // The deck loop below writes only places that hold a card, so decks from an earlier login
        // would show through without this.
        DeckManager.I.ClearAll();
        (player.UserIndex, player.oLinktoken) = (reply.Int("oUserIdx"), reply.Text("oLinkToken"));

        var info = reply.First("oInfo");
        player.UserID = info.Text("cUserName");
        (player.UserLevel, player.Exp) = (info.Int("cUserLevel"), info.Int("cUserExp"));
        player.Cash = info.Int("cRuby");
        player.SetGold(info.Long("cGold"));
        (player.EnchanceLabLevel, player.ResourceLabLevel) = (info.Int("cEnchanceLabLevel"), info.Int("cResourceLabLevel"));
        (player.TutorialStep, player.GameReview) = (Lesson.StepOf(info.Int("cTutorialNum")), info.Byte("cReview"));
        TakeCalendar(info);
        (player.FAR_RecvCount, player.AffectionDataCount) = (info.Byte("cFastARRecvCount"), info.Byte("cAffectionDateCount"));
        MiniGameManager.I.SetPlayCount(eMiniGameType.FindDifference, info.Int("cFindDiffPlayCount"));
        MiniGameManager.I.SetPlayCount(eMiniGameType.FindHidden, info.Int("cFindHiddenPlayCount"));
        MiniGameManager.I.SetPlayCount(eMiniGameType.SlidingPuzzle, info.Int("cSlidingPlayCount"));
        (player.isAdNivraSummon, player.isAdAideSummon) = (info.Flag("cAdsSummon"), info.Flag("cAdsAideSummon"));
        player.dailyTalkCount = info.Byte("cTalkCount");
        (player.ProfileCardID, player.ProfileFrameID, player.ProfileDesc) =
            (info.Int("cProfileID"), info.Int("cFrameID"), info.Text("cDesc"));

        // Cards come before the decks and the level synchronization, as the decks look them up by
        // key.
        foreach (var row in reply.Rows("oCard")) TakeCard(row);
        foreach (var row in reply.RowsIfAny("oCardSkin")) inventory.AddSkin(row.Int("cSkinIdx"));
        // Aides missing from the game's table are skipped, as TakeCard does with heroines.
        foreach (var row in reply.Rows("oAide"))
            if (AideTBL.GetData(row.Int("cCardIdx")) != null)
                AideInventoryManager.I.SetCard(new(row.Int("cCardIdx"), row.Int("cUidx"))
                {
                    StackCount = row.Int("cStackCount"), Star = row.Byte("cStar"), Level = row.Int("cLevel"),
                });
        // Deck numbers and places count from 1 in the row and from 0 here: cDeckNo 2 with cSlot3
        // is deck index 1, place 2. A key of 0 is an empty place.
        foreach (var row in reply.Rows("oCardDeck"))
            for (var place = 0; place < DeckManager.Places; place++)
                if (row.Long($"cSlot{place + 1}") is > 0 and var key)
                    DeckManager.I.SetDeck((DECK_INDEX)(row.Byte("cDeckNo") - 1), place, inventory.GetCardByKey(key));

        // The rows are added one by one, so the list has to be empty first.
        player.ClearEventSummonList();
        foreach (var row in reply.Rows("oSummonList"))
            player.AddSummonInfo(row.Int("cUID"), row.Int("cRemainTimeSec"), row.Int("cStackCount"));
        foreach (var row in reply.RowsIfAny("oItem"))
            ItemInvenManager.I.AddItem(
                row.Int("cUidx"), row.Int("cItemIdx"), row.Long("cCount"), isNew: false, row.Int("cEquipCount"));
        Refill(player.RewardStoryList, reply, "oStory", row => row.Int("cStoryIdx"));
        Refill(player.SynchronizationList, reply, "oCharacterSync", row =>
        {
            var slot = new LvSync_Info(row.Byte("cSlot")) { nCardKey = row.Int("cUidx") };
            slot.LockTimer.StartTimer(row.Int("cLockTimeSec"));
            return slot;
        });
        // Must follow the refill above, so that the level is worked out from the slots of this
        // account.
        inventory.RecomputeSyncLevel();

        // Reads the opposite way to its name: 0 marks the first login of the day.
        if (info.Byte("cTodayFirst") == 0)
        {
            DayBegan?.Invoke();
            MissionList(MissionCategory.Daily);
        }
        // Done is called once the last follow-up request has called back, which need not be before
        // the lines below run.
        AskForTheRest(login.Done);
        DeckManager.I.LoadContentsDeck();
        // Raised only after the player, cards and items are filled, so listeners can rely on the
        // account's data.
        AccountLoaded?.Invoke();
        Analytics.SetUserId(player.UserID);
        World.Platform.Note("Login");
    }

    static void TakeCalendar(Row info)
    {
        PlayerData.I.dailyTimer.StartTimer(info.Int("cDayRemainTimeSec"));
        PlayerData.I.weeklyTimer.StartTimer(info.Int("cWeekRemainTimeSec"));
        PlayerData.I.monthlyTimer.StartTimer(info.Int("cMonthRemainTimeSec"));
        // The server counts the days from 1, the game from 0.
        PlayerData.I.ServerDayOfWeek = info.Int("cDayOfWeek") - 1;
    }

    static void TakeCard(Row row)
    {
        if (CharacterTBL.GetData(row.Int("cCardIdx")) == null) return;
        // The card is completed in full before SetCharacterCard hands it to the inventory at the
        // end.
        var card = new CardData(row.Int("cCardIdx"), row.Int("cUidx"), inTheInventory: true)
        {
            StackCount = row.Int("cStackCount"), Star = row.Byte("cStar"),
        };
        card.SetLevel(row.Int("cLevel"));
        // Despite the similar names, cEquipSlot1 and 2 hold aides, while cEquipItem1 to 4 hold the
        // worn equipment. Both move to indexes from 0.
        for (var slot = 0; slot < 2; slot++) card.SetAideSlotIndex(slot, row.Int($"cEquipSlot{slot + 1}"));
        for (var slot = 0; slot < 4; slot++) card.SetEquipSlotIndex(slot, row.Int($"cEquipItem{slot + 1}"));
        card.affectData.SetExp(row.Int("cAffectionExp"));
        // A value of 0 means no chosen skin and leaves the one the card was created with.
        if (row.Int("cSkinID") is > 0 and var skin) card.SkinID = skin;
        InventoryManager.I.SetCharacterCard(card);
    }

    /// <summary>All at once, and the stages last: how much the idle reward holds depends on the monthly passes.</summary>
    static void AskForTheRest(Action done) => AskAll(done, GetSelectPickupInfo, one => IAP_PurchaseList(_ => GetStage(one)),
        AttributeDungeonInfo, TrainingCenterInfo, StrategyTrainingInfo, one => MiniGameInfo(eMiniGameType.FindDifference, one),
        one => MiniGameInfo(eMiniGameType.FindHidden, one), one => MiniGameInfo(eMiniGameType.SlidingPuzzle, one),
        GetStageHardInfo, SingleArenaMyInfo, HOFInfo);

    /// <summary>
    /// Sends several requests and waits for all their answers. What was refused has told the player already; the game goes on
    /// without it.
    /// </summary>
    static void AskAll(Action done, params Action<Action<bool>>[] requests)
    {
        // Holds the full number before anything is sent, as an answer may come back at once: with
        // three requests it falls to 2, 1, 0, and done runs at 0. Success or failure is ignored,
        // but each request must call back exactly once, or done runs too early or not at all.
        var left = requests.Length;
        foreach (var request in requests) request(_ => { if (--left == 0) done(); });
    }

    /// <summary>At midnight, and whenever the player comes back to the game.</summary>
    public static void ResetDailyData(Action<bool>? done = null)
    {
        // There is no account to refresh yet. Callers shouldn't wait for done in this case, as it
        // isn't called.
        if (PlayerData.I.UserIndex == 0) return;
        Send(NETCALL.ResetDailyData, "ResetDailyData", [], reply =>
        {
            var player = PlayerData.I;
            var info = reply.First("oInfo");
            (player.FAR_RecvCount, player.AffectionDataCount) = (info.Byte("cFastARRecvCount"), info.Byte("cAffectionDateCount"));
            // The play counts end in Cnt in this reply but in Count at login, so the two blocks
            // can't share their field names.
            MiniGameManager.I.SetPlayCount(eMiniGameType.FindDifference, info.Int("cFindDiffPlayCnt"));
            MiniGameManager.I.SetPlayCount(eMiniGameType.FindHidden, info.Int("cFindHiddenPlayCnt"));
            // The reply may lack this field; the present count then stays.
            if (info.Has("cSlidingPlayCnt"))
                MiniGameManager.I.SetPlayCount(eMiniGameType.SlidingPuzzle, info.Int("cSlidingPlayCnt"));
            EventManager.I.RequestAllEventInfo = true;
            // Summer time may have begun since the login.
            if (reply.Has(ServerClock)) TakeTime(reply);
            // As at login, 0 marks the first time that day. The counters around this block are
            // refreshed on every reset.
            if (info.Byte("cTodayFirst") == 0)
            {
                // The game may stay open for days: whatever counts by the day starts anew with it.
                DayBegan?.Invoke();
                // It may be a new week too.
                AskAll(GlobalUI.ShowNewDay, one => MissionList(MissionCategory.Daily, one),
                    one => MissionList(MissionCategory.Weekly, one), SingleArenaMyInfo, AttributeDungeonInfo, TrainingCenterInfo,
                    StrategyTrainingInfo, GetStageHardInfo, IAP_PurchaseList, GetSelectPickupInfo);
            }
            (player.isAdNivraSummon, player.isAdAideSummon) = (info.Flag("cAdsSummon"), info.Flag("cAdsAideSummon"));
            // Without the weekday, only the daily timer is renewed, and the weekly and monthly
            // ones run on.
            if (info.Has("cDayOfWeek")) TakeCalendar(info);
            else player.dailyTimer.StartTimer(info.Int("cDayRemainTimeSec"));
            player.SetAhTime(info.Int("oAR_ElapsedTimeSec"));
            player.dailyTalkCount = info.Byte("cTalkCount");
            // The guests of the banners take turns at midnight.
            player.RemoveEndedSummons();
            // Unlike at login, the list isn't cleared: summons still running keep their entry, and
            // only unknown ones are added. Ended ones must be gone by now, or a returning one
            // would count as known.
            foreach (var row in reply.RowsIfAny("oSummonList").Where(row => player.GetSummonData(row.Int("cUID")) == null))
                player.AddSummonInfo(row.Int("cUID"), row.Int("cRemainTimeSec"), row.Int("cStackCount"));
        }, done, overlay: false);
    }
}
