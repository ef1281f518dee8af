/*
 * Shows one training level with the damage it takes and its three rewards, which the training page
 * also gets from Of for the player's own level.
 */
namespace Nivra.Game;

/// <summary>A level of the training ground with what it brings: the chosen reward, and two that everybody gets.</summary>
sealed class TrainingReward : Cell<TrainingReferenceData>
{
    readonly Image ground;
    readonly Label title;
    readonly RewardRow items = new(3, align: 1);

    public TrainingReward() => Node.Add(ground = Picture("", Place.Fill()),
        title = Text("", Place.Left(160, from: 24), Style.Large, Align.Left),
        items.At(Place.Fill(left: 184, right: 16)));

    public override void Show(TrainingReferenceData row)
    {
        ground.Sprite = Selected ? "panels/list_row_selected" : "panels/list_row";
        title.Text = Say(Texts.Floor, Index + 1);
        // The damage that leads to a level stands in the row before it: the third cell, with Index
        // 2, shows the Point of row 1. The first needs none.
        if (Index > 0) title.Text += $"\n<size=20>{Say(Texts.DamageOver, TrainingTBL.GetData()[Index - 1].Point)}</size>";
        items.Show(Of(row));
    }

    /// <summary>
    /// A reward type of value 1 reads column 0; NONE must have been replaced before, as the page's
    /// OnReveal does.
    /// </summary>
    public static IEnumerable<DropItem_Info> Of(TrainingReferenceData row) =>
        new[] { (int)TrainingManager.I.rewardType - 1, 3, 4 }
            .Select(i => new DropItem_Info(row.RewardItemType[i], row.RewardItemID[i], row.RewardItemCount[i]));
}
