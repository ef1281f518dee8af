namespace Nivra.Game;

/// <summary>Who turned the wheel how often, and what the ranks earn when the event ends.</summary>
public sealed class EventGachaInfoPopup : baseUI
{
    readonly RankLists lists = new();
    Tabs pages = null!;

    protected override void Layout(Node root) => root.Add(Popup(Texts.Ranking, 680, 1080, Leave,
        pages = Tabs(Place.Top(64), _ => OnReveal(), Texts.Ranking, Texts.Prizes), lists.At(Place.Fill(top: 62))));

    public override void Sample() =>
        NetManager.EventRankGacha(Preview.EventPart(EVENT_TYPE.GACHA).m_RefData.m_Index, _ => Apply());

    public void Apply() => Open();

    protected internal override void OnReveal()
    {
        var (events, player) = (EventManager.I, PlayerData.I);
        var mine = events.m_MyGachaRank;
        if (pages.Selected == 0)
            lists.Show(events.m_GachaRankList.Select(who => new RankLine(who.rank, who.userInfo.userID, who.userInfo.userName, who.userInfo.profileCardID,
                    who.userInfo.profileframeID, who.userInfo.userLevel, "", $"{who.count:N0}")),
                new(mine.rank, player.UserIndex, player.UserID, player.ProfileCardID, player.ProfileFrameID, player.UserLevel, "", $"{mine.count:N0}"));
        else
        {
            var rows = EventGachaRankRewardTBL.GetRankDataList();
            lists.Show(rows.Select((row, i) => RankReward.Of(row.rank, i + 1 < rows.Count ? rows[i + 1].rank : 0, row.rankRewardItems.Where(item => item.eType != REWARD_ITEM_TYPE.NONE))),
                mine.rank == 0 ? -1 : rows.PlaceOfRank(mine.rank));
        }
    }
}
