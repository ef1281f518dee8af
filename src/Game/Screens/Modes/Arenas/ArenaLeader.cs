/*
 * Draws one podium place with portrait, rank mark, name and standing. The layout follows from the
 * portrait's size: the panel begins 4 below it, and the rank mark hangs over its lower left
 * corner.
 */
namespace Nivra.Game;

/// <summary>One of the three best on a step of the podium, higher the better.</summary>
sealed class ArenaLeader : Component
{
    readonly ContentsUserInfo userInfo = new();
    readonly RankMark rank = new();
    readonly Label userName, standing;

    /// <param name="size">Of the portrait.</param>
    public ArenaLeader(float size) => Node.Add(
        Group(Place.Fill(top: size + 4), Picture("panels/dark_panel", Place.Fill()), Picture("panels/picture_rim", Place.Fill()),
            userName = Strong("", Place.At(0, 14, 172, 28), Style.Small),
            standing = Strong("", Place.At(0, -14, 160, 28), Style.Small, color: Style.Gold)),
        userInfo.At(Place.TopMiddle(0, 0, size, size)),
        rank.At(Place.TopMiddle(-size / 2 - 12, size - 44, 60, 56)));

    public void Show(ArenaDataInfo who, eArenaType arena, int place)
    {
        userInfo.SetUser(who.userIdx, who.profileID, who.frameID, who.userLevel, type: 2);
        // A rankNo of 0 or less gives way to the place on the podium.
        rank.Rank = who.rankNo > 0 ? who.rankNo : place;
        userName.Text = who.userName;
        // The single arena shows points, the others power.
        standing.Text = arena == eArenaType.single ? $"{who.point}" : UIUtil.GetValueToString(who.power);
    }
}
