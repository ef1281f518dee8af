/*
 * Builds the minigame page once: tabs for the games, a grid of books, a star bar with its rewards,
 * and a grid of pages. Layout only creates the nodes and ties them to the click handlers; OnReveal
 * fills them, and so needs Layout to have run.
 */
namespace Nivra.Game;

public sealed partial class MiniGameUI
{
    readonly RewardStep[] steps = new RewardStep[MiniGameManager.ThemeRewardStarCounts.Length];
    readonly Node[] locks = new Node[games.Length];
    Tabs tabs = null!;
    Label about = null!, count = null!;
    UI_ProgressBar bar = null!;
    Grid<MiniGameThemeData, MiniGameThemeTabCell> books = null!;
    Grid<MiniGameStageData, MiniGameStageCardCell> pages = null!;

    protected override void Layout(Node root)
    {
        root.Add(Page(Texts.MiniGames, this, scene: "places/festival", parts: [
            Dusk(1112),
            tabs = Tabs(Place.Top(72, side: 16), OnClickMenuButton, [.. games.Select(game => (Words)game.Name)]),
            about = Text("", Place.Top(40, down: 80), color: Style.Ink),
            books = Grid<MiniGameThemeData, MiniGameThemeTabCell>(Place.Top(80, down: 120, side: 12), 3, new(224, 64)),
            Panel(Place.Top(136, down: 204, side: 16),
                Picture("cards/star_gold", Place.TopLeft(16, 16, 76, 76), Fit.Contain),
                count = Count(Place.TopLeft(16, 92, 76, 32), Style.Body, Align.Middle),
                bar = Bar("gold", Place.Fill(152, 44, 60, 68), text: false)),
            pages = Grid<MiniGameStageData, MiniGameStageCardCell>(Place.Fill(12, 352, 12, 0), 2, new(340, 264), Style.Gap)
                .Decides()]));
        for (var i = 0; i < steps.Length; i++)
        {
            // Spreads the rewards evenly by their index, not by their star counts: three would
            // stand at 0, .5 and 1. At least two are needed, since a single one would divide zero
            // by zero.
            var share = i / (steps.Length - 1f);
            bar.Node.Add((steps[i] = new(OnClickRewardItem))
                .At(new(new(share, .5f), new(share, .5f), new(.5f, .5f), default, new(84, 84))));
        }
        // Tabs and locks both follow the order of games, so one index serves for both.
        for (var i = 0; i < locks.Length; i++)
            tabs.Of(i).Add(locks[i] = Picture("marks/lock", Place.TopRight(0, 0, 32, 32), Fit.Contain));
        books.Chosen = OnClickTabCellButton;
        pages.Chosen = OnClickPage;
    }
}
