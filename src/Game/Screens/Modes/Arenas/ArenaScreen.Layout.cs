/*
 * Builds the page that both arenas share, from the three best players down to the rows of
 * opponents and the buttons for the lists. Layout creates and places the nodes and keeps those
 * that change in fields, which OnReveal later fills with what the manager knows. The derived arena
 * supplies the part of the panel below the figures through Rewards.
 */
namespace Nivra.Game;

public abstract partial class ArenaScreen
{
    /// <summary>As many as the server offers.</summary>
    const int Offered = 5;

    /// <summary>
    /// OnReveal pairs these with the leaders by index, so the first one stands for rank 1.
    /// </summary>
    readonly ArenaLeader[] leaders = [new(124), new(100), new(100)];
    readonly ArenaUserInfo[] opponents = new ArenaUserInfo[Offered];
    Node contents = null!, nobody = null!;
    Label rank = null!, points = null!, power = null!;
    UI_Button refresh = null!;

    protected override void Layout(Node root)
    {
        // The rows must exist before the page is put together, since its column takes their nodes.
        for (var i = 0; i < Offered; i++) opponents[i] = new(OnClickBattle);
        // Three figures of 216 with two gaps of 8 take 664, and so do two of 328 with one gap, so
        // the row is equally wide in both arenas.
        var figure = Place.At(0, 0, IsSingle ? 216 : 328, 84);
        // The local points is the whole figure, which the team arena hides; this.points is the
        // label that OnReveal writes to.
        var points = Figure(Texts.Points, figure, out this.points);
        points.On = IsSingle;
        root.Add(Page(Name, this, scene: "places/arena", guide: IsSingle ? Texts.AboutArena : Texts.AboutTeamArena, parts: [
            Dusk(920),
            contents = Group(Place.Fill(),
                Shine(Place.TopMiddle(0, -120, 360, 360), Style.Gold.Fade(.5f)),
                leaders[0].At(Place.TopMiddle(0, 0, 208, 232)),
                leaders[1].At(Place.TopMiddle(-208, 48, 192, 184)),
                leaders[2].At(Place.TopMiddle(208, 48, 192, 184)),
                Panel(Place.Top(232, down: 248, side: 16),
                    Row(Place.Top(84, down: 12), gap: 8, parts: [
                        Figure(Texts.YourRank, figure, out rank), points, Figure(Texts.Power, figure, out power)]),
                    Group(Place.Fill(top: 100), Rewards())),
                Group(Place.Top(492, down: 492),
                    nobody = Nothing(Texts.NobodyThere),
                    Column(Place.Fill(), gap: 8, parts: [.. opponents.Select(one => one.Node)])),
                Row(Place.BottomLeft(24, 8, 448, UI_RoundButton.Height), gap: 32, align: 0, parts: [
                    new UI_RoundButton("menu/ranking", Texts.Ranking, OnClickRanking),
                    new UI_RoundButton("menu/gift", Texts.RewardGuide, OnClickReward)
                        .Marked(() => IsSingle && IssueManager.IssueCheck(eIssueMarkMenuType.ArenaRankingReward)),
                    new UI_RoundButton("menu/battle", Texts.Duels, OnClickBattleRecord),
                    new UI_RoundButton("menu/exchange", Texts.Exchange, OnClickTradeShop)]),
                refresh = Button(Texts.OtherOpponents, Look.Secondary, Place.BottomRight(16, 20, 208, 76), OnClickRefresh)
                    .WhenGrey(Texts.NobodyAbove))]));
    }

    /// <summary>What the player gathers by fighting, or by holding his rank.</summary>
    protected abstract Node Rewards();
}
