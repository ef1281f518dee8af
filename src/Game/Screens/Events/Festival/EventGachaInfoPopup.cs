/*
 * Shows one list under two tabs: the players' ranking by number of draws, and the prizes for each
 * rank. Apply opens the popup and draws what EventManager already holds; Show runs again on each
 * change of tab and turns either ranks or prize rows into lines. Apart from Sample nothing here
 * asks the server, so the ranking is as fresh as the last request made elsewhere.
 */
namespace Nivra.Game;

/// <summary>Who turned the wheel how often, and what the ranks earn when the event ends.</summary>
public sealed class EventGachaInfoPopup : baseUI
{
    readonly RankLists lists = new();
    Tabs pages = null!;

    protected override void Layout(Node root) => root.Add(Popup(Texts.Ranking, 680, 1080, Leave,
        pages = Tabs(Place.Top(64), _ => Show(), Texts.Ranking, Texts.Prizes), lists.At(Place.Fill(top: 62))));

    public override void Sample()
    {
        Preview.OpenEvent(EVENT_TYPE.GACHA);
        NetManager.EventRankGacha(Preview.EventPart(EVENT_TYPE.GACHA).m_RefData.m_Index, _ => Apply());
    }

    public void Apply()
    {
        Open();
        Show();
    }

    void Show()
    {
        var (mine, player) = (EventManager.I.m_MyGachaRank, PlayerData.I);
        var rows = EventGachaRankRewardTBL.GetRankDataList();
        // Under prizes the player's own row is marked. A rank of 0 skips the look-up and passes -1
        // for no row.
        if (pages.Selected == 0)
            lists.Show(EventManager.I.m_GachaRankList.Select(LineOf), new(mine.rank, player.UserIndex, player.UserID,
                player.ProfileCardID, player.ProfileFrameID, player.UserLevel, "", Say(Texts.DrawCount, mine.count)));
        else
            lists.Show(rows.Select((row, i) => PrizeOf(row, rows.ElementAtOrDefault(i + 1))),
                mine.rank == 0 ? -1 : rows.PlaceOfRank(mine.rank));
    }

    static RankLine LineOf(Rank who) => new(who.rank, who.userInfo.userID, who.userInfo.userName, who.userInfo.profileCardID,
        who.userInfo.profileframeID, who.userInfo.userLevel, "", Say(Texts.DrawCount, who.count));

    /// <summary>
    /// A row names only its first rank, so its range ends one before the next row's: 4 followed by
    /// 11 gives "4~10th". The last row has no next and stays open, as in "11th~". This needs rows
    /// in rising order.
    /// </summary>
    static RankReward PrizeOf(EventGachaRankRewardRefData row, EventGachaRankRewardRefData? next) => new(row.rank,
        next == null ? $"{row.rank}th~" : $"{row.rank}~{next.rank - 1}th",
        [.. row.rankRewardItems.Where(item => item.eType != REWARD_ITEM_TYPE.NONE)])
    {
        Plate = RankReward.PlateOf(row.rank),
    };
}
