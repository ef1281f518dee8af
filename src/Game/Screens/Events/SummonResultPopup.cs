namespace Nivra.Game;

public sealed partial class SummonResultPopup : baseUI
{
    public void Apply() => Open();

    /// <summary>Somebody woke up from her pieces.</summary>
    public void Activate(REWARD_ITEM_TYPE kind, int id) => Open();

    /// <summary>Who came. The banner to draw from again, or 0.</summary>
    public void Apply(List<SummonedCard> cards, int again) => Open();
}
