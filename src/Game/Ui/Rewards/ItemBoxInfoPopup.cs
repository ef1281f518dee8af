namespace Nivra.Game;

/// <summary>The contents of an item box: each with its share of all chances, unless the player chooses.</summary>
public sealed class ItemBoxInfoPopup : ItemRatePopup
{
    public override void Sample() =>
        Apply(ItemTBL.All.Find(item => item.MainCategory == ITEM_CATEGORY.RANDOM_BOX)?.ReferenceID ?? 0);

    public void Apply(int item)
    {
        var row = ItemTBL.GetData(item);
        var drops = Rewards.ChancesOf(row?.CategoryValue ?? 0);
        if (row?.MainCategory == ITEM_CATEGORY.SELECT_BOX) drops.ForEach(drop => drop.DropRate = 0);
        Show(row == null ? "" : StringTBL.GetData(row.NameID), drops);
    }
}
