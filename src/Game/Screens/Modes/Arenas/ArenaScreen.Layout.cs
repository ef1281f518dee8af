namespace Nivra.Game;

public abstract partial class ArenaScreen
{
    /// <summary>As many as the server offers.</summary>
    const int Offered = 5;

    readonly ArenaLeader[] leaders = [new(112), new(88), new(88)];
    readonly ArenaUserInfo[] opponents = new ArenaUserInfo[Offered];
    Node contents = null!;
    Label rank = null!, points = null!, power = null!, nobody = null!;
    UI_Button refresh = null!;
    UI_RoundButton prizes = null!;

    protected override void Layout(Node root)
    {
        for (var i = 0; i < Offered; i++) opponents[i] = new(OnClickBattle);
        var isSingle = type == eArenaType.single;
        var figure = Place.At(0, 0, 216, 84);
        var points = Figure(Texts.Points, figure, out this.points);
        points.On = isSingle;
        root.Add(Page(isSingle ? Texts.Arena : Texts.TeamArena, Leave, scene: "places/arena", guide: isSingle ? Texts.AboutArena : Texts.AboutTeamArena, parts: [
            Dusk(920),
            contents = Group(Place.Fill(),
                Shine(Place.TopMiddle(0, -104, 360, 360), Style.Gold.Fade(.5f)),
                leaders[0].At(Place.TopMiddle(0, 16, 176, 212)),
                leaders[1].At(Place.TopMiddle(-164, 68, 144, 160)),
                leaders[2].At(Place.TopMiddle(164, 68, 144, 160)),
                new UI_RoundButton("menu/ranking", Texts.Ranking, OnClickRanking).At(Place.TopLeft(20, 4, UI_RoundButton.Width, UI_RoundButton.Height)),
                (prizes = new UI_RoundButton("menu/gift", Texts.Prizes, OnClickReward)).At(Place.TopLeft(20, 108, UI_RoundButton.Width, UI_RoundButton.Height)),
                new UI_RoundButton("menu/battle", Texts.Duels, OnClickBattleRecord).At(Place.TopRight(20, 4, UI_RoundButton.Width, UI_RoundButton.Height)),
                new UI_RoundButton("menu/exchange", Texts.Exchange, OnClickTradeShop).At(Place.TopRight(20, 108, UI_RoundButton.Width, UI_RoundButton.Height)),
                Row(Place.Top(84, down: 228), parts: [Figure(Texts.YourRank, figure, out rank), points, Figure(Texts.Power, figure, out power)]),
                Panel(Place.Top(128, down: 320, side: 16), Rewards()),
                Text(Texts.Opponents, Place.TopLeft(24, 464, 400, 56), Style.Large, Align.Left),
                refresh = Button(Texts.OtherOpponents, Look.Secondary, Place.TopRight(16, 460, 192, 64), OnClickRefresh),
                nobody = Text(Texts.NobodyThere, Place.Top(200, down: 640), color: Style.Faint),
                Column(Place.Top(Offered * (ArenaUserInfo.Height + 12), down: 536), gap: 12, align: .5f, parts: [.. opponents.Select(one => one.Node)]))]));
    }

    /// <summary>What the player gathers by fighting, or by holding his rank.</summary>
    protected abstract Node Rewards();
}
