/*
 * Builds the hunt page: the current group of enemies between two arrows, the marks for the groups,
 * the level's ribbon, its rewards, the reset timer and the battle button. All of it sits in one
 * container, which Apply hides and UpdateContent shows again once the server has answered. So the
 * arrows, which call NextMonsterSet, can't be pressed before the level's groups are known.
 */
namespace Nivra.Game;

public sealed partial class SubjugationUI
{
    readonly OpponentTeam opponents = new();
    readonly RewardRow rewards = new(4);
    readonly WaveMarks marks = new(20);
    Node container = null!;
    Label levelText = null!, resetLevelText = null!;
    InstantBattleUI battle = null!;

    protected override void Layout(Node root)
    {
        root.Add(Page(Texts.Hunt, this, scene: "places/moor", parts: [container = Group(Place.Fill(),
            Dusk(480),
            Group(Place.Bottom(464, up: 472),
                new Image("shine/glow") { Color = Style.Night }.At(Place.At(0, 0, 840, 640)),
                opponents.At(Place.At(0, 16, 400, OpponentTeam.Height)),
                IconButton("buttons/arrow_left", Place.MiddleLeft(16, 0, 64, 64), () => NextMonsterSet(-1)),
                IconButton("buttons/arrow_right", Place.MiddleRight(16, 0, 64, 64), () => NextMonsterSet(1)),
                marks.At(Place.Bottom(28))),
            Ribbon("", Place.TopMiddle(0, -4, 560, 160), out levelText),
            Text(Texts.RewardGuide, Place.Bottom(32, up: 380)),
            Panel(Place.Bottom(144, up: 228, side: 16), rewards.At(Place.Fill())),
            new TimeLeft(() => Hunt.ResetTimer) { Format = UIUtil.GetTimeMin }.At(Place.Bottom(36, up: 172)),
            resetLevelText = Text("", Place.Bottom(32, up: 140), Style.Small, color: Style.Faint),
            battle = new InstantBattleUI(OnClickBattle).At(InstantBattleUI.Alone))]));
        // Scales the placed size as well: the width of 400 comes out as 500.
        opponents.Node.Scale = new(1.25f);
    }
}
