/*
 * Shows one dungeon level as a row whose press hands its index to the grid, with frame, title and
 * tick set from the dungeon manager's progress.
 */
namespace Nivra.Game;

/// <summary>A level of a dungeon.</summary>
sealed class StepCell : Cell<AttributeDungeonStageReferenceData>
{
    readonly Image ground;
    readonly Label title;
    readonly Node done;

    public StepCell() => Node.Add(Pressable(Place.Fill(), () => Grid.Choose(Index),
        ground = Picture("", Place.Fill()), title = Text("", Place.Fill(8, 8, 8, 8)),
        done = Picture("marks/done", Place.TopRight(-4, -4, 36, 36), Fit.Contain)));

    public override void Show(AttributeDungeonStageReferenceData stage)
    {
        var isEnabled = AttributeDungeonManager.I.IsReached(stage);
        // Selection wins over reach: a chosen level that isn't reached yet differs only by its
        // faint title.
        ground.Sprite = Selected ? "panels/list_row_selected" : isEnabled ? "panels/list_row" : "panels/list_row_disabled";
        title.Text = Say(Texts.Floor, stage.Level);
        title.Color = isEnabled ? Style.Ink : Style.Faint;
        // Compares IDs, so within an element they must rise with the levels.
        done.On = stage.ReferenceID <= AttributeDungeonManager.I.LastCleared(stage.attType);
    }
}
