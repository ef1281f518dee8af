namespace Nivra.Game;

public sealed partial class AffectionLevelUpPopup : baseUI
{
    public void Apply() => Open();

    public void Apply(CardData before, CardData after) => Open();
}
