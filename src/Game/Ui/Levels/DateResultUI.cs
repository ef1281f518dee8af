namespace Nivra.Game;

public sealed partial class DateResultUI : baseUI
{
    public void Apply() => Open();

    /// <summary>Affection won on a date.</summary>
    public void Apply(int gained) => Open();
}
