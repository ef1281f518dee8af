/*
 * Builds the strategy page: the boss, the figures for best level and rank, the season's timer,
 * three round buttons, and a group with the level stepper, the daily reward and the battle button.
 * Layout assigns the fields that the other methods write to, so it has to run before the page is
 * revealed. The stepper's buttons end in SubLevelSetting, which keeps the level within the reward
 * table's range.
 */
namespace Nivra.Game;

public sealed partial class StrategyUI
{
    readonly BossView boss = new() { ShowsPower = false };
    readonly RewardRow rewards = new(5);
    Label level = null!, rank = null!, setLevel = null!;
    UI_Button reward = null!;
    /// <summary>
    /// Holds what gives way while a popup from Infos is open. A control that should stay visible
    /// then belongs outside of it, like the round buttons.
    /// </summary>
    Node battleReady = null!;
    InstantBattleUI battle = null!;

    protected override void Layout(Node root)
    {
        var figure = Place.At(0, 0, 300, 84);
        var (width, height) = (UI_RoundButton.Width, UI_RoundButton.Height);
        root.Add(Page(Texts.Strategy, this, scene: "places/strategy", guide: Texts.AboutStrategy, parts: [
            Dusk(512),
            boss.At(Place.Fill(60, 136, 60, 448)),
            Row(Place.Top(84), gap: 24, parts: [Figure(Texts.BestLevel, figure, out level),
                Figure(Texts.YourRank, figure, out rank)]),
            new Box { Color = Style.Night.Fade(.75f), Radius = 16 }.At(Place.TopMiddle(0, 92, 288, 32)),
            new TimeLeft(() => Strategy.SeasonTimer) { Format = TimeLeft.DaysAndClock }.At(Place.Top(32, down: 92)),
            new UI_RoundButton("menu/ranking", Texts.Ranking, OnClickRanking).At(Place.TopLeft(16, 112, width, height)),
            new UI_RoundButton("menu/gift", Texts.RewardGuide, OnClickRewardInfo).At(Place.TopRight(16, 112, width, height)),
            new UI_RoundButton("menu/exchange", Texts.Exchange, OnClickStrategyShop).At(Place.TopRight(16, 224, width, height)),
            battleReady = Group(Place.Fill(),
                Row(Place.Bottom(72, up: 352), gap: 12, parts: [
                    Step("-10", -10), Step("-1", -1), setLevel = Heading("", Place.At(0, 0, 232, 72)),
                    Step("+1", 1), Step("+10", 10)]),
                Panel(Place.Bottom(200, up: 132, side: 16),
                    Strong(Texts.DailyReward, Place.TopLeft(24, 8, 320, 36), align: Align.Left),
                    new TimeLeft(() => Strategy.SeasonTimer, align: Align.Right) { Format = TimeLeft.Clock }
                        .At(Place.TopRight(24, 8, 280, 36)),
                    Text(Texts.BestLevelPays, Place.Top(28, down: 44, side: 24), Style.Small, Align.Left, Style.Faint),
                    rewards.At(Place.Bottom(112, up: 12))),
                reward = Button(Texts.Take, Look.Plain, InstantBattleUI.Left, OnClickReward)
                    .Marked(eIssueMarkMenuType.StrategyDayReward),
                battle = new InstantBattleUI(OnClickBattle).At(InstantBattleUI.Right))]));
    }

    /// <summary>Steps at the press, and goes on.</summary>
    UI_Button Step(string name, int by)
    {
        // The click does nothing, since the step is bound to the press below; with Go here as
        // well, one tap would step twice.
        var button = Button(name, Look.Plain, Place.At(0, 0, 96, 72), () => { });
        button.button.OnPressed += Go;
        // Holding the button past the end of the range just keeps the level there: at 95 of 100,
        // +10 gives 100, and so does each repeat.
        button.button.Repeats(Go, slow: .4f, after: 1);
        return button;

        void Go() => SubLevelSetting(by);
    }
}
