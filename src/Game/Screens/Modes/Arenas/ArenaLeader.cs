namespace Nivra.Game;

/// <summary>One of the three best, higher the better.</summary>
sealed class ArenaLeader : Component
{
    readonly ContentsUserInfo userInfo = new();
    readonly RankMark rank = new();
    readonly Label userName, standing;

    /// <param name="size">Of the portrait.</param>
    public ArenaLeader(float size) => Node.Add(
        userInfo.At(Place.TopMiddle(0, 0, size, size)),
        rank.At(Place.TopMiddle(-size / 2 + 6, -8, 56, 52)),
        userName = Count(Place.Top(28, down: size + 2), align: Align.Middle),
        standing = Count(Place.Top(28, down: size + 28), align: Align.Middle));

    public void Show(ArenaDataInfo who, eArenaType arena, int place)
    {
        userInfo.SetUser(who.userIdx, who.profileID, who.frameID, who.userLevel, type: 2);
        rank.Rank = who.rankNo > 0 ? who.rankNo : place;
        userName.Text = who.userName;
        standing.Color = Style.Gold;
        standing.Text = arena == eArenaType.single ? $"{who.point:#,0}" : UIUtil.GetValueToString(who.power);
    }
}
