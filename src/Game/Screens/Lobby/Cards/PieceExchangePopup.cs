namespace Nivra.Game;

public sealed partial class PieceExchangePopup : baseUI
{
    public void Apply() => Open();
}
