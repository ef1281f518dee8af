namespace Nivra.Game;

/// <summary>A row for the cards that a stage gives. It opens empty, since no stage names any.</summary>
public sealed class CardRewardInfoPopup : baseUI
{
    const float Each = 136;

    readonly ScrollView row = new(Axes.Horizontal);

    /// <summary>Lent by the pool, and given back at the next opening.</summary>
    public List<Card> CardList { get; } = [];

    protected override void Layout(Node root) => root.Add(Popup(Texts.CardRewards, 656, 328, Leave,
        Panel(Place.Fill(), row.At(Place.Fill(8, 8, 8, 8)), Nothing(Texts.NoCardRewards))));

    public override void Sample() => Apply(StageTBL.All[0]);

    public void Apply(StageReferenceData stage)
    {
        CardList.ForEach(InvenCardObjectPool.Delete);
        CardList.Clear();
        row.Content.Resize(Each * CardList.Count, 0);
        Open();
    }
}
