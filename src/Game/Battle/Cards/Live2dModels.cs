namespace Nivra.Game;

/// <summary>Places for figures that stand on the field without a card.</summary>
public sealed class Live2dModels : Component
{
    public List<Node> MyCardPosition { get; } = [];
    public List<Node> OpponentCardPosition { get; } = [];

    /// <summary>Leaves the places empty: each <see cref="PlayCard"/> brings its own figure.</summary>
    public void ApplyModelData(IReadOnlyList<CardData> mine, IReadOnlyList<CardData> opponents) { }
}
