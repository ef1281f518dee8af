/*
 * Lists the shop's pages with their type, texts, picture and event times. The times are only read
 * here: GetAllData returns pages whatever the date, so a caller must compare them itself.
 */
namespace Nivra.Rules;

/// <summary>The pages of the shop.</summary>
public sealed class CashShopTBL() : AbstactReferenceContainer<CashShopTBL, CashShopReferenceData>(row => new(row))
{
    public static IReadOnlyList<CashShopReferenceData> GetAllData() => I.Rows;
}

public sealed class CashShopReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly CashShopType type = (CashShopType)row.Int(1);
    public readonly int nameKey = row.Int(2);
    public readonly DateTime m_EventStart = row.Time(4);
    public readonly DateTime m_EventEnd = row.Time(5);
    public readonly string shop_Img = row.Text(6);
    public readonly int guideKey = row.Int(7);
}
