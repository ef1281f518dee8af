namespace Nivra.Content;

/// <summary>What is sold for money, and what is traded for marks and stars.</summary>
static class Shops
{
    const int Names = 1600000, Texts = 1610000, Costumes = 801, FirstCostume = 73;

    public static void Write(Tables tables)
    {
        tables.New("table_cash_shop_product", "id,type,link,name,note,limit,buy,won,code,note,kind,item,count," +
            "note,kind,item,count,note,kind,item,count,note,kind,item,count,note,kind,item,count,text,badge");
        foreach (var product in tables.Sheet("products"))
        {
            var (id, buy) = (product.Int("id"), product.As<CashShopBuyType>("buy"));
            tables.Text("table_ui_string", Names + id, product["ko"], product["en"]);
            var text = product["ko text"] == "" ? 0
                : tables.Text("table_ui_string", Texts + id, product["ko text"], product["en text"]);
            tables.Add("table_cash_shop_product", id, product.As<CashShopType>("type"), product.Int("link"), Names + id, "",
                product.Int("limit", 1), buy, product.Int("won", buy == CashShopBuyType.Cash ? 1 : 0),
                $"nivra_{id}", "", string.Join(",,", product.Rewards("rewards", 5)),
                text, product.Int("badge"));
        }

        tables.New("table_trade_shop_list", "id,kind of shop,shop,kind,item,count,limit,note,price,item,count,discount,weight");
        // Their shop has something else too, for when all are bought: it stands behind them.
        foreach (var (place, costume) in tables.Sheet("costumes").Index())
            Trade(Costumes, FirstCostume + place, new(REWARD_ITEM_TYPE.NIVRA_COSTUME, costume.Int("id"), 1), 1,
                Reward.Item(100011, 300), 0);
        // A shop that has grown still sells what it had before.
        var shops = tables.Sheet("tables/table_trade_shop", by: "id")
            .ToDictionary(shop => shop.Key, shop => shop.Value.Int("id"));
        foreach (var shop in shops.Values)
            foreach (var ware in tables.Sheet("wares")
                .Where(ware => ware.In("shop", shops) / 100 == shop / 100 && ware.Int("shop") <= shop))
                Trade(shop, ware.Int("number", 1), ware.Reward("ware"), ware.Int("limit"),
                    ware.Reward("price"), ware.Int("discount", most: 100));

        // Accounts remember what they have bought by these ids.
        void Trade(int shop, int number, Reward what, int limit, Reward price, int discount) =>
            tables.Add("table_trade_shop_list", shop * 100 + number, shop / 100, shop, what, limit, "", price, discount, 1);
    }
}
