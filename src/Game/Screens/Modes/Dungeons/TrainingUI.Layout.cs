/*
 * Builds the training page in two layers: the page itself with the boss, figures, timer, reward
 * tabs and quick clear, and a popup that lists the levels with their rewards. The popup starts
 * hidden; OnClickRewardInfo shows it and CloseInnerPage dismisses it. OnReveal fills both layers,
 * so the list is ready before it is opened.
 */
namespace Nivra.Game;

public sealed partial class TrainingUI
{
    readonly BossView boss = new() { ShowsPower = false };
    /// <summary>
    /// One place for each item that TrainingReward.Of yields.
    /// </summary>
    readonly RewardRow rewards = new(3);
    /// <summary>
    /// A tab's index is its type's distance from GOLD, both when set and when read, so the tabs in
    /// Layout must keep the order of TRAINING_REWARD_TYPE.
    /// </summary>
    Tabs choice = null!;
    Label score = null!, rank = null!, rewardTitle = null!, reached = null!;
    QuickClear quickClear = null!;
    Node levels = null!;
    Grid<TrainingReferenceData, TrainingReward> levelList = null!;

    protected override void Layout(Node root)
    {
        var figure = Place.At(0, 0, 300, 84);
        root.Add(Page(Texts.Training, this, scene: "places/training", guide: Texts.AboutTraining, parts: [
            Dusk(536),
            boss.At(Place.Fill(60, 136, 60, 456)),
            Row(Place.Top(84), gap: 24, parts: [Figure(Texts.BestResult, figure, out score),
                Figure(Texts.YourRank, figure, out rank)]),
            new Box { Color = Style.Night.Fade(.75f), Radius = 16 }.At(Place.TopMiddle(0, 92, 288, 32)),
            new TimeLeft(() => Training.DayTimer).At(Place.Top(32, down: 92)),
            new UI_RoundButton("menu/ranking", Texts.Ranking, () => GlobalUI.Get<HallofFameUI>().Apply(HOF_Type.Tranning, this))
                .At(Place.TopLeft(16, 112, UI_RoundButton.Width, UI_RoundButton.Height)),
            new UI_RoundButton("menu/gift", Texts.RewardGuide, OnClickRewardInfo)
                .At(Place.TopRight(16, 112, UI_RoundButton.Width, UI_RoundButton.Height)),
            choice = Tabs(Place.Bottom(64, up: 376, side: 16), OnClickSelect, Texts.Gold, Texts.Growth, Texts.Seeds),
            Panel(Place.Bottom(188, up: QuickClear.Height + 16, side: 16),
                rewardTitle = Text("", Place.Top(36, down: 12)), rewards.At(Place.Bottom(112, up: 20))),
            quickClear = new QuickClear("TRAINING_OPTION", OnClickBattle, OnClickClear, OnReveal)]));
        // The closing action reads levels only when it is called, by which time the field is
        // assigned.
        levels = Popup($"{Say(Texts.Training)} {Say(Texts.RewardGuide)}", 640, 1000, () => levels.Hide(),
            reached = Text("", Place.Top(36), color: Style.Gold),
            Panel(Place.Fill(top: 52), levelList = List<TrainingReferenceData, TrainingReward>(Place.Fill(8, 4, 8, 4), 128)));
        levels.Hide();
        root.Add(levels);
    }
}
