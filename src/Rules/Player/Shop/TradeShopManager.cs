namespace Nivra.Rules;

/// <summary>How often a product of the exchange shop was bought in this period.</summary>
public sealed class TradeShopData(int index, int count)
{
    public int index = index, count = count;
}

/// <summary>The exchange shops as they stand for the player.</summary>
public sealed class TradeShopManager : Singleton<TradeShopManager>
{
    readonly Dictionary<TradeShopType, int> resets = [];

    /// <summary>What the server picked for the shops with a changing choice.</summary>
    public Dictionary<TradeShopType, List<int>> randomList { get; } = [];
    public List<TradeShopData> shopBuyList { get; } = [];

    /// <summary>Red dot: something free waits.</summary>
    public bool isIssue { get; set; }

    /// <summary>Some open shop, the costumes' aside, gives something away that the player hasn't asked for.</summary>
    public bool isFreeShop => Enumerable.Range(0, (int)TradeShopType.CostumeShop).Any(kind =>
        TradeShopTBL.OpenData((TradeShopType)kind) is { } shop && TradeShopListTBL.GetFreeItemList(shop.ReferenceID) is { } free
        && free.Exists(product => !shopBuyList.Exists(held => held.index == product)));

    public override void Init()
    {
        resets.Clear();
        randomList.Clear();
        shopBuyList.Clear();
        isIssue = false;
    }

    public void AddRandomShopData(TradeShopType shop, int productId)
    {
        if (!randomList.TryGetValue(shop, out var products)) randomList.Add(shop, products = []);
        if (!products.Contains(productId)) products.Add(productId);
    }

    public void AddShopResetCount(TradeShopType shop, int count) => resets[shop] = count;

    /// <summary>Resets used in this period.</summary>
    public int GetResetCount(TradeShopType shop) => resets.GetValueOrDefault(shop);

    public void AddBuyList(int productId, int count)
    {
        if (shopBuyList.Find(held => held.index == productId) is { } product) product.count = count;
        else shopBuyList.Add(new(productId, count));
    }

    public int GetBuyCount(int productId) => shopBuyList.Find(held => held.index == productId)?.count ?? 0;
}
