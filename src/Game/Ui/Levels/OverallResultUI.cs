namespace Nivra.Game;

public sealed partial class OverallResultUI : baseUI
{
    public void Apply() => Open();

    /// <summary>The power of a heroine or a deck has grown.</summary>
    public void Apply(int before, int after) => Open();
}
