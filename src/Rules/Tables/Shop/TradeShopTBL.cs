namespace Nivra.Rules;

/// <summary>The exchange shops. Each has stages, of which the player's progress opens one after the other.</summary>
public sealed class TradeShopTBL() : AbstactReferenceContainer<TradeShopTBL, TradeShopRefData>(
    row => new(row), group: stage => (int)stage.shopType)
{
    public static IReadOnlyList<TradeShopRefData>? GetGroup(TradeShopType type) => I.Group((int)type);

    public static TradeShopRefData? BaseData(TradeShopType type) => I.Group((int)type)?[0];

    /// <summary>The stage that is open for the player.</summary>
    public static TradeShopRefData? OpenData(TradeShopType type) =>
        (I.Group((int)type) ?? None)
            .TakeWhile(stage => StageManager.I.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL) >= stage.open_stage)
            .LastOrDefault();

    public static IReadOnlyList<TradeShopType> GetTradeShopList() => [.. I.Groups.Keys.Select(type => (TradeShopType)type)];
}

public sealed class TradeShopRefData(TableRow row)
{
    /// <summary>Also the group of its products.</summary>
    public readonly int ReferenceID = row.Int(0);

    public readonly TradeShopType shopType = (TradeShopType)row.Int(1);
    public readonly int nameID = row.Int(2);

    /// <summary>The server chooses the products.</summary>
    public readonly bool isRandom = row.Int(4) > 0;

    public readonly int product_count = row.Int(5);
    public readonly ResetType resetType = (ResetType)row.Int(6);
    public readonly int open_stage = row.Int(7);
    public readonly int npc_StringID = row.Int(8);
    public readonly int reset_Count = row.Int(9);
    public readonly int reset_FreeCount = row.Int(10);
    public readonly int reset_Cost = row.Int(11);
}
