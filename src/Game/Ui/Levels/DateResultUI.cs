namespace Nivra.Game;

public sealed partial class DateResultUI : baseUI
{
    public void Apply() => Open();
}
