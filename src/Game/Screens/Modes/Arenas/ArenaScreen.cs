/*
 * Runs what the single and the team arena have in common, picking one of the manager's two sets of
 * data by the type given to the constructor. Apply hides the contents, opens the screen and calls
 * OnReturn, which asks the server for the player's standing. A good answer shows the contents and
 * passes through OnReveal to the labels, the leaders, the reward and the opponents. OnReveal
 * itself draws from the manager and asks the server nothing.
 */
namespace Nivra.Game;

/// <summary>What both arenas share: the best players, one's own standing, and others to challenge.</summary>
public abstract partial class ArenaScreen(eArenaType type) : baseUI
{
    protected static ArenaManager Arena => ArenaManager.I;

    bool IsSingle => type == eArenaType.single;
    int Name => IsSingle ? Texts.Arena : Texts.TeamArena;
    /// <summary>
    /// Zero in the team arena, so a duel there takes a ticket from the first one on.
    /// </summary>
    int FreeADay => IsSingle ? DefaultDataTBL.GetData(DefaultData.arena_free_count) : 0;

    /// <summary>
    /// These read the manager anew at each use, so they follow when it gets other lists.
    /// </summary>
    ArenaDataInfo Mine => IsSingle ? Arena.mySingleArenaInfo : Arena.myTeamArenaInfo;
    List<ArenaDataInfo> Leaders => IsSingle ? Arena.upRankers : Arena.teamArenaUpRankers;
    List<ArenaOpponentInfo> Opponents => IsSingle ? Arena.opponents : Arena.teamArenaOpponents;

    public override void Sample() => Apply();

    public void Apply()
    {
        // Hidden until the standing has arrived, so that no old or empty figures show; if the
        // request fails, they stay hidden.
        contents.Hide();
        Open();
        OnReturn();
    }

    protected override void Init() => Arena.arenaType = type;

    /// <summary>At night others win places. Of the single arena the new day has told already.</summary>
    protected internal override void OnNewDay()
    {
        if (IsSingle) OnReveal();
        else OnReturn();
    }

    protected internal override void OnReturn()
    {
        if (IsSingle) NetManager.SingleArenaMyInfo(Arena.Pause(Arrived));
        else NetManager.TeamArenaMyInfo(Arena.Pause(Arrived));

        void Arrived(bool worked)
        {
            if (!worked) return;
            contents.Show();
            OnReveal();
            // After a duel there are new faces.
            if (Arena.bRefreshOpponent) OnClickRefresh();
            // Cleared here so that the next return doesn't ask for other opponents again.
            Arena.bRefreshOpponent = false;
        }
    }

    protected internal override void OnReveal()
    {
        // Rank 0 means that the player has no place yet and shows as a dash.
        rank.Text = Mine.rankNo == 0 ? "-" : $"{Mine.rankNo}";
        points.Text = $"{Mine.point}";
        power.Text = UIUtil.GetValueToString(ArenaManager.GetMyDeckPower(type));
        for (var i = 0; i < leaders.Length; i++)
        {
            // With two leaders the third place is hidden; Show is skipped for it, as there is no
            // entry to read.
            leaders[i].Node.On = i < Leaders.Count;
            if (i < Leaders.Count) leaders[i].Show(Leaders[i], type, i + 1);
        }
        SetChallengeInfo();
        SetOpponentList();
    }

    /// <summary>Shows how far the next reward is.</summary>
    protected abstract void SetChallengeInfo();

    void SetOpponentList()
    {
        for (var i = 0; i < opponents.Length; i++)
        {
            opponents[i].Node.On = i < Opponents.Count;
            // The free duels left can fall to zero or below, which the row takes as a duel for a
            // ticket.
            if (i < Opponents.Count) opponents[i].Show(Opponents[i], type, FreeADay - Arena.todayPlayCount, FreeADay, Tickets);
        }
        nobody.On = Opponents.Count == 0;
        // Nobody stands above the first, so the team arena has no others for him.
        refresh.SetButtonActive(IsSingle || Mine.rankNo != 1);
    }

    static long Tickets => ItemInvenManager.I.GetItemCount(DefaultDataTBL.GetData(DefaultData.arena_ticket_id));

    void OnClickRefresh()
    {
        if (Arena.bButtonPause) return;
        if (IsSingle) NetManager.SingleArenaOpponentList(Arrived);
        else NetManager.TeamArenaOpponentList(Arrived);

        void Arrived(bool worked)
        {
            if (worked) SetOpponentList();
        }
    }

    void OnClickBattle(ArenaOpponentInfo opponent)
    {
        if (Arena.bButtonPause) return;
        // With 5 free duels a day, the sixth is turned away here if no ticket is left. Nothing is
        // spent at this point.
        if (Arena.todayPlayCount >= FreeADay && Tickets == 0)
        {
            GlobalUI.ShowShortMessage(Say(Texts.NeedsTicket));
            return;
        }
        Arena.GetOppenentDeck(type, opponent.userIdx, worked =>
        {
            // The answer may come after the player has left the screen, and then it must not pull
            // him into a battle.
            if (!worked || !isActiveUI) return;
            GlobalUI.AddSubSceneBack(this);
            Arena.arenaBattleTitle = Say(Texts.Arena);
            GlobalUI.Get<BattleReadyUI>().ApplyFromArena(
                "places/arena", Arena.arenaBattleTitle, opponent.userIdx, opponent.userName, Arena.arenaDeck, type);
        });
    }

    // ---- lists ----

    void OnClickRanking()
    {
        if (Arena.bButtonPause) return;
        Arena.GetRankingInfo(type, worked => { if (worked) ListOf(UI_TYPE.ArenaRankingPopup).ShowRanking(type, Mine); });
    }

    void OnClickBattleRecord()
    {
        if (Arena.bButtonPause) return;
        Arena.GetBattleRecord(type, worked => { if (worked) ListOf(UI_TYPE.ArenaBattleRecordPopup).ShowBattles(); });
    }

    void OnClickReward()
    {
        if (!Arena.bButtonPause) ListOf(UI_TYPE.ArenaRankingRewardPopup).ShowRewards(type);
    }

    /// <summary>
    /// The ranking, the records and the rewards share the class ArenaPopup, and the type tells
    /// which instance is meant.
    /// </summary>
    static ArenaPopup ListOf(UI_TYPE list) => GlobalUI.Get<ArenaPopup>(list);

    void OnClickTradeShop() => TradeShopUI.Visit(TradeShopType.ArenaShop, this);
}
