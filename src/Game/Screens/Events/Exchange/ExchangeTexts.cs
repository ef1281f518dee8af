/*
 * Names the text numbers of the exchange, which its screens hand to Say, StringTBL.GetData or a
 * control.
 */
namespace Nivra.Game;

public static partial class Texts
{
    // The exchange
    public const int ExchangeTitle = 110020, Buy = 100038, Restock = 196612, GetRibbons = 196613, AskRestock = 113409;
    public const int LessBy = 113181, AboutPresents = 193049;
    public const int NotEnough = 100049, GoForRubies = 800014, Least = 191642, Most = 191643;
}
