namespace Nivra.Game;

/// <summary>What a player changes of his profile.</summary>
public enum ProfilePart { None, Name, Words, Face, Frame }

/// <summary>The player's profile, and the small calls of the lobby.</summary>
public static partial class NetManager
{
    /// <param name="value">A text, or the id of a card or a frame.</param>
    public static void UpdateUserProfile(ProfilePart part, string value, Action<bool>? done = null) => Send(
        NETCALL.UserProfileUpdate, "UserProfileUpdate", [("pType", (int)part), ("pValue", value)], reply =>
        {
            var (player, info) = (PlayerData.I, reply.First("oInfo"));
            // All four have to be there, whichever part has changed.
            var (changed, ruby) = ((ProfilePart)info.Byte("cType"), info.Int("cRuby"));
            var (face, frame) = (info.Int("cProfileID"), info.Int("cFrameID"));
            switch (changed)
            {
                case ProfilePart.Name:
                    player.UserID = info.Text("cUserName");
                    player.SetRuby(ruby);
                    break;
                case ProfilePart.Words: player.ProfileDesc = info.Text("cDesc"); break;
                case ProfilePart.Face: player.ProfileCardID = face; break;
                case ProfilePart.Frame: player.ProfileFrameID = frame; break;
            }
        }, done);

    /// <summary>The step that the player has reached; the tutorial itself remembers it too.</summary>
    public static void TutorialSave(int step, Action<bool>? done = null) => Send(
        NETCALL.TutorialSave, "TutorialSave", [("pTutorialNum", step)],
        reply => World.Platform.Note($"TUTORIAL_CLEAR_{reply.Int("oTutorialNum") - 1}"), done);

    /// <param name="stars">
    /// 5 for the way to the store, 1 with a complaint, 3 on the third step, 100 when the player cancels.
    /// </param>
    public static void SetReview(int stars, string review, Action<bool>? done = null) => Send(
        NETCALL.SetReview, "SetReview", [("pStar", stars), ("pReview", review)], reply =>
        {
            PlayerData.I.GameReview = reply.First("oInfo").Byte("cStar");
            if (PlayerData.I.GameReview == 100) return;
            GetMailList();
            GlobalUI.ShowShortMessage(StringTBL.GetData(Texts.ThanksForReview));
        }, done);

    public static void SetPushTimeEvent(Action<bool>? done = null) => Send(
        NETCALL.SetPushTimeEvent, "SetPushTimeEvent", [("pAuthToken", PlayerData.I.oLinktoken)], _ => { }, done);

    /// <summary>Tells the makers about another player.</summary>
    /// <param name="reason">1 to 3.</param>
    public static void UserReport(int user, int reason, string words) => Send(
        NETCALL.UserReport, "UserReport", [("pTargetUserIdx", user), ("pType", reason), ("pDesc", words)], _ => { });

    /// <summary>The platform has thrown the player out.</summary>
    public static void AddBlockUser(string key) => Send(
        NETCALL.BlockUser_Add, "SetBlockUser", [("pLinkKey", key)],
        _ => GlobalUI.ShowOKPupUp(StringTBL.GetData(Texts.Suspended), GlobalUI.GameEnd, final: true));

    /// <summary>Luck of other players, for the lobby.</summary>
    public static void GetBroadCastingInfo() => Send(NETCALL.BroadCasting_Info, "BroadCastingInfo", [], reply =>
    {
        List<BroadcastingData> news = [.. reply.Rows("oInfo").Select(row => new BroadcastingData(
            row.Long("cIdx"), row.Text("cUserName"), row.Byte("cType"), row.Int("cValue1"), row.Int("cValue2")))];
        if (SceneManager.InLobby && BroadcastingUI.HasRoom) GlobalUI.Get<BroadcastingUI>().Apply(news);
    }, overlay: false);

    /// <summary>The lobby's red dots.</summary>
    public static void CheckIssue(Action<bool>? done = null) => Send(NETCALL.CheckIssueMark, "CheckIssueMark", [], reply =>
    {
        var (info, events) = (reply.First("oInfo"), EventManager.I);
        MailManager.I.bNew = info.Flag("cIsNewMail");
        MissionManager.I.isMissionIssue = info.Flag("cMissioinReward");
        TradeShopManager.I.isIssue = info.Flag("cTradeShopFree");

        Refill(events.m_MissionIssueIdxList, Ids("oEventMissionInfo"));
        Refill(events.m_MissionPassIssueIdxList, Ids("oEventMissionPassInfo"));
        // Only what the attendance screen shows. An odd pass follows the one before it, and counts for those who bought that one.
        events.isAttendanceIssue = events.m_MissionIssueIdxList.Exists(OnItsScreen)
            || events.m_MissionPassIssueIdxList.Exists(id => id % 2 == 0 || events.GetEventSubData(id - 1) is { buyPass: true })
            || Ids("oEventAttendanceInfo").Exists(OnItsScreen);

        if (reply.RowsIfAny("oTeamArenaInfo") is not [var arena, ..] || arena.Int("cRank") is var rank && rank <= 0) return;
        var perMinute = ArenaTeamRankTBL.GetData().RowOfRank(rank)?.RewardItemCount[0] ?? 0;
        ArenaManager.I.myTeamArenaInfo.point = arena.Int("cRankRewardCount") + arena.Int("cElapsedTimeMin") * perMinute;

        // Events number their parts from 10000 on, but for the festival, whose lower numbers are in the players' accounts.
        static bool OnItsScreen(int part) =>
            part < 10_000 && EventSubTBL.GetData(part) is null or { m_GroupId: EventSubTBL.Attendance };
        List<int> Ids(string key) => reply.RowsIfAny(key).ConvertAll(row => row.Int("cEventID"));
    }, done, overlay: false);
}
