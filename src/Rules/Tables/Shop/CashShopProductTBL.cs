using System.Globalization;

namespace Nivra.Rules;

/// <summary>What the shop sells.</summary>
public sealed class CashShopProductTBL() : AbstactReferenceContainer<CashShopProductTBL, CashShopProductReferenceData>(
    row => new(row), group: product => (int)product.type)
{
    /// <summary>The present for the first thing that a player pays for.</summary>
    public const int FirstBuyGift = 60000;

    IReadOnlyList<CashShopProductReferenceData> free = None;

    public static IReadOnlyList<CashShopProductReferenceData> GetTypeListData(CashShopType type) => I.Group((int)type) ?? None;

    public static CashShopProductReferenceData? GetData(CashShopType type, int id) =>
        GetTypeListData(type).Find(product => product.ReferenceID == id);

    public static IReadOnlyList<CashShopProductReferenceData> GetFreeListData() => I.free;

    /// <summary>What buys the further rewards of a mission pass.</summary>
    /// <param name="part">Of the event.</param>
    public static CashShopProductReferenceData? GetMissionPass(int part) =>
        GetTypeListData(CashShopType.Mission_Pass).Find(product => product.shopTypeVale == part);

    protected override void Loaded() => free = Rows.FindAll(product => product.buyType == CashShopBuyType.Free);
}

public sealed class CashShopProductReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly CashShopType type = (CashShopType)row.Int(1);

    /// <summary>
    /// Rubies: even ones come with a bonus, the tens number the picture. Monthly pass: its benefits. Regular package: 1 daily,
    /// 2 weekly, 3 monthly. Event package: its page. Mission pass: the part of the event. Hot deal: the stage that opens it.
    /// </summary>
    public readonly int shopTypeVale = row.Int(2);

    public readonly int nameKey = row.Int(3);
    public readonly int buyCount = row.Int(5);
    public readonly CashShopBuyType buyType = (CashShopBuyType)row.Int(6);
    public readonly int buyCost = row.Int(7);
    public readonly string productID = row.Text(8);
    public readonly DropItem_Info[] itemInfo = row.Rewards(10, 5, step: 4);
    public readonly int infoStringKey = row.Int(29);
    public readonly int efficiencyValue = row.Int(30);

    /// <summary>The price as shown in every language.</summary>
    public string COST => "₩" + buyCost.ToString("N0", CultureInfo.InvariantCulture);
}
