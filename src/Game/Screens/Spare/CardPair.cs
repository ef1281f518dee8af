namespace Nivra.Game;

/// <summary>A card before and after it has grown, side by side.</summary>
sealed class CardPair : Component
{
    readonly Card before = new(), after = new();

    public CardPair() => Node.Add(Row(Place.Fill(), gap: 24, parts: [
        before.Node, Picture("buttons/arrow_right", Place.At(0, 0, 56, 56), Fit.Contain), after.Node]));

    /// <summary>Somebody of the player's who has just gained a star.</summary>
    public static void Sample(Action<CardData, CardData> apply)
    {
        var card = InventoryManager.I.Invenlist.First(card => card.Star > 1);
        var before = InventoryManager.I.CopyCardData(card.BaseData.ReferenceID)!;
        before.Star--;
        apply(before, card);
    }

    public void Show(CardData from, CardData to)
    {
        before.ApplyData(from);
        after.ApplyData(to);
        before.HideTeamGroup();
        after.HideTeamGroup();
    }
}
