namespace Nivra.Game;

public static partial class Texts
{
    // The exchange
    public const int Buy = 196611, Restock = 196612, GetRibbons = 196613, AskRestock = 113409, LessBy = 113181, NotEnough = 100049, GoForRubies = 800014;
}
