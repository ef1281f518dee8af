namespace Nivra.Game;

/// <summary>What both arenas share: the best players, one's own standing, and others to challenge.</summary>
public abstract partial class ArenaScreen(eArenaType type) : baseUI
{
    /// <summary>The player went to prepare a duel, and may have fought it before he returns.</summary>
    bool isOld;

    protected static ArenaManager Arena => ArenaManager.I;

    ArenaDataInfo Mine => type == eArenaType.single ? Arena.mySingleArenaInfo : Arena.myTeamArenaInfo;
    List<ArenaDataInfo> Leaders => type == eArenaType.single ? Arena.upRankers : Arena.teamArenaUpRankers;
    List<ArenaOpponentInfo> Opponents => type == eArenaType.single ? Arena.opponents : Arena.teamArenaOpponents;

    public override void Sample() => Apply();

    public void Apply()
    {
        contents.Hide();
        isOld = true;
        Open();
    }

    protected override void Init()
    {
        Arena.arenaType = type;
        if (!isOld) return;
        isOld = false;
        if (type == eArenaType.single) NetManager.SingleArenaMyInfo(Arena.Pause(Arrived));
        else NetManager.TeamArenaMyInfo(Arena.Pause(Arrived));

        void Arrived(bool worked)
        {
            if (!worked) return;
            contents.Show();
            OnReveal();
            // After a duel there are new faces.
            if (Arena.bRefreshOpponent) OnClickRefresh();
            Arena.bRefreshOpponent = false;
        }
    }

    protected internal override void OnReveal()
    {
        rank.Text = Mine.rankNo == 0 ? "-" : Say(Texts.Rank, Mine.rankNo);
        points.Text = $"{Mine.point:#,0}";
        power.Text = UIUtil.GetValueToString(ArenaManager.GetMyDeckPower(type));
        for (var i = 0; i < leaders.Length; i++)
        {
            leaders[i].Node.On = i < Leaders.Count;
            if (i < Leaders.Count) leaders[i].Show(Leaders[i], type, i + 1);
        }
        prizes.SetButtonNotifyCation(type == eArenaType.single && IssueManager.IssueCheck(eIssueMarkMenuType.ArenaRankingReward));
        SetChallengeInfo();
        SetOpponentList();
    }

    /// <summary>Shows how far the next reward is.</summary>
    protected abstract void SetChallengeInfo();

    void SetOpponentList()
    {
        var freeADay = type == eArenaType.single ? DefaultDataTBL.GetData(DefaultData.arena_free_count) : 0;
        for (var i = 0; i < opponents.Length; i++)
        {
            opponents[i].Node.On = i < Opponents.Count;
            if (i < Opponents.Count) opponents[i].Show(Opponents[i], type, freeADay - Arena.todayPlayCount, freeADay, Tickets);
        }
        nobody.Node.On = Opponents.Count == 0;
        // Nobody stands above the first, so the team arena has no others for him.
        refresh.SetButtonActive(type == eArenaType.single || Mine.rankNo != 1);
    }

    static long Tickets => ItemInvenManager.I.GetItemCount(DefaultDataTBL.GetData(DefaultData.arena_ticket_id));

    void OnClickRefresh()
    {
        if (type == eArenaType.single) NetManager.SingleArenaOpponentList(Arrived);
        else NetManager.TeamArenaOpponentList(Arrived);

        void Arrived(bool worked)
        {
            if (worked) SetOpponentList();
        }
    }

    void OnClickBattle(ArenaOpponentInfo opponent)
    {
        if (Arena.bButtonPause) return;
        var isFree = type == eArenaType.single && Arena.todayPlayCount < DefaultDataTBL.GetData(DefaultData.arena_free_count);
        if (!isFree && Tickets == 0)
        {
            GlobalUI.ShowShortMessage(Say(Texts.NeedsTicket));
            return;
        }
        Arena.GetOppenentDeck(type, opponent.userIdx, worked =>
        {
            if (!worked || !isActiveUI) return;
            isOld = true;
            GlobalUI.AddSubSceneBack(this);
            Arena.arenaBattleTitle = Say(type == eArenaType.single ? Texts.Arena : Texts.TeamArena);
            GlobalUI.Get<BattleReadyUI>().ApplyFromArena("places/arena", Arena.arenaBattleTitle, opponent.userIdx, opponent.userName, Arena.arenaDeck, type);
        });
    }

    // ---- lists ----

    void OnClickRanking()
    {
        if (!Arena.bButtonPause) Arena.GetRankingInfo(type, worked => { if (worked) ListOf(UI_TYPE.ArenaRankingPopup).ShowRanking(type, Mine); });
    }

    void OnClickBattleRecord()
    {
        if (!Arena.bButtonPause) Arena.GetBattleRecord(type, worked => { if (worked) ListOf(UI_TYPE.ArenaBattleRecordPopup).ShowBattles(type); });
    }

    void OnClickReward() => ListOf(UI_TYPE.ArenaRankingRewardPopup).ShowRewards(type, Mine.rankNo);

    static ArenaPopup ListOf(UI_TYPE list) => GlobalUI.Get<ArenaPopup>(list);

    void OnClickTradeShop() => NetManager.TradeShopInfo(worked =>
    {
        if (!worked || !isActiveUI) return;
        GlobalUI.AddSubSceneBack(this);
        GlobalUI.Get<TradeShopUI>().Apply(TradeShopType.ArenaShop);
    });
}
