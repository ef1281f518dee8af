/*
 * Looks up affection effects by their position among the rows.
 */
namespace Nivra.Rules;

public sealed class AffectionEffectTBL() : AbstactReferenceContainer<AffectionEffectTBL, AffectionEffectRefData>(row => new(row))
{
    /// <summary>
    /// The index counts rows from 0 and isn't a ReferenceID. A negative or too large one gives 0,
    /// and "" in GetDataEffectRes.
    /// </summary>
    public static int GetDataMax(int index) => I.Rows.ElementAtOrDefault(index)?.max ?? 0;

    public static string GetDataEffectRes(int index) => I.Rows.ElementAtOrDefault(index)?.effectres ?? "";
}

public sealed class AffectionEffectRefData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int min = row.Int(2);
    public readonly int max = row.Int(3);
    public readonly string effectres = row.Text(4);
}
