namespace Nivra.Game;

public sealed partial class AideInfoUI : baseUI
{
    public void Apply(AideData aide) => Open();
}
