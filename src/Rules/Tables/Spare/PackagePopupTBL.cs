/*
 * Reads the package pop-ups, each with an event type and value, texts, goods, price, code and
 * image; the event type stays a plain number here, with no enum to name it.
 */
namespace Nivra.Rules;

public sealed class PackagePopupTBL() : AbstactReferenceContainer<PackagePopupTBL, PackagePopupRefData>(row => new(row));

public sealed class PackagePopupRefData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int EventType = row.Int(1);
    public readonly int EventValue = row.Int(2);
    public readonly int NameID = row.Int(4);
    public readonly int DescID = row.Int(5);
    public readonly int PackageGoodsID = row.Int(6);
    public readonly int Price = row.Int(7);
    public readonly string code = row.Text(8);
    public readonly string image = row.Text(9);
}
