/*
 * Draws one sketchbook in the grid of MiniGameUI and reports a press on it to the grid by its
 * index. A locked book reports too, and MiniGameUI then explains what opens it.
 */
namespace Nivra.Game;

/// <summary>A sketchbook: open, or waiting for a stage of the campaign.</summary>
sealed class MiniGameThemeTabCell : Cell<MiniGameThemeData>
{
    readonly Image ground;
    readonly Label title;
    readonly Node locked, mark;

    public MiniGameThemeTabCell() => Node.Add(Pressable(Place.Fill(), () => Grid.Choose(Index),
        ground = Picture("", Place.Fill()),
        title = Text("", default),
        locked = Picture("marks/lock", Place.MiddleRight(8, 0, 36, 36), Fit.Contain),
        mark = Badge(Place.TopRight(-2, -2, 26, 26))));

    public override void Show(MiniGameThemeData book)
    {
        // The data gives only the game; the book is found by the cell's own index, so the grid
        // must keep the order of GetThemes.
        var theme = MiniGameManager.I.GetThemes(book.m_eMiniGameType)[Index];
        var isOpen = StageManager.I.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL) >= theme.m_OpenStage;
        ground.Sprite = Selected ? "panels/list_row_selected" : isOpen ? "panels/list_row" : "panels/list_row_disabled";
        title.Text = Say(Texts.Sketchbook, Index + 1);
        title.Color = isOpen ? Style.Ink : Style.Faint;
        // A locked title ends 44 from the right: 36 for the lock and 8 for its margin.
        title.Node.Place = Place.Fill(12, 6, isOpen ? 12 : 44, 6);
        locked.On = !isOpen;
        mark.On = MiniGameManager.I.IsIssue(book.m_eMiniGameType, theme);
    }
}
