namespace Nivra.Game;

/// <param name="Rate">In percent.</param>
public readonly record struct SummonRate(int char_id, float Rate);

/// <summary>Whom a summon may call, and how likely.</summary>
public sealed class SummonRateCard : Cell<SummonRate>
{
    readonly CardInfoUI cardinfo;
    readonly Label rate;

    public SummonRateCard() => Node.Add(
        cardinfo = new CardInfoUI().At(Place.Fill(bottom: 28)),
        rate = Text("", Place.Bottom(28), Style.Small, color: Style.Gold));

    public override void Show(SummonRate row)
    {
        cardinfo.SetUp(row.char_id);
        rate.Text = $"{row.Rate:F3}%";
    }
}
