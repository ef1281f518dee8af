namespace Nivra.Server;

/// <summary>Gives, and tells what was given: the client adds the same rows to its own copy of the account.</summary>
static class Rewards
{
    /// <summary>Gives everything at once. Returns the rows for the reply.</summary>
    public static List<(string, object)[]> Grant(this Request request, IEnumerable<DropItem_Info> rewards) =>
        [.. rewards.Where(reward => reward.eType != REWARD_ITEM_TYPE.NONE && reward.nCount > 0).Select(request.Grant)];

    /// <summary>
    /// For the calls whose reply names the player's level: it follows his experience only here, and the rubies of new levels
    /// are a row of their own.
    /// </summary>
    public static List<(string, object)[]> GrantWithLevel(
        this Request request, IEnumerable<DropItem_Info> rewards, out int rubies)
    {
        var rows = request.Grant(rewards);
        rubies = request.Get<Profile>().LevelUp();
        if (rubies > 0) rows.Add(request.Grant(new DropItem_Info(REWARD_ITEM_TYPE.RUBY_FREE, 0, rubies)));
        return rows;
    }

    /// <summary>A costume that the player has already comes as what the Exchange asks for it.</summary>
    public static (string, object)[] Grant(this Request request, DropItem_Info reward)
    {
        if (reward.eType == REWARD_ITEM_TYPE.NIVRA_COSTUME && request.Get<Cards>().Skins.Contains(reward.nID)
            && TradeShopListTBL.All.Find(ware =>
                ware.sale_item_type == reward.eType && ware.sale_item_id == reward.nID) is { } ware)
            reward = new(ware.cost_item_type, ware.cost_item_id, ware.Price);
        return Row(reward, request.Give(reward));
    }

    public static (string, object)[] Row(DropItem_Info reward, int key) =>
        [("cRewardType", reward.eType), ("cRewardUidx", key), ("cRewardID", reward.nID), ("cRewardCount", reward.nCount)];

    /// <summary>Puts a reward into the account, and returns the key under which it lies there; 0 for what has none.</summary>
    public static int Give(this Request request, DropItem_Info reward)
    {
        var (id, count) = (reward.nID, reward.nCount);
        var key = 0;
        switch (reward.eType)
        {
            case REWARD_ITEM_TYPE.GOLD: request.Get<Profile>().Gold += count; break;
            case REWARD_ITEM_TYPE.RUBY or REWARD_ITEM_TYPE.RUBY_FREE: request.Get<Profile>().Ruby += (int)count; break;
            case REWARD_ITEM_TYPE.USER_EXP: request.Get<Profile>().Exp += (int)count; break;
            case REWARD_ITEM_TYPE.NIVRA_COSTUME: request.Get<Cards>().Skins.Add(id); break;
            case REWARD_ITEM_TYPE.CARD:
                request.Get<Cards>().Add(id, (int)count);
                key = Key.Of(id);
                break;
            case REWARD_ITEM_TYPE.AIDE:
                request.Get<Cards>().AddAide(id, (int)count);
                key = Key.Of(id);
                break;
            case REWARD_ITEM_TYPE.ITEM:
                request.Get<Bag>().Add(id, count);
                key = Key.Of(id);
                break;
        }
        return key;
    }

    /// <summary>The rewards of a table row whose kinds, ids and amounts stand in three lists.</summary>
    public static IEnumerable<DropItem_Info> Of(REWARD_ITEM_TYPE[] kinds, int[] ids, int[] counts) =>
        kinds.Select((kind, i) => new DropItem_Info(kind, ids[i], counts[i]));

    /// <summary>One draw from a group of boxes.</summary>
    public static DropItem_Info Draw(int boxGroup) =>
        Draw(ItemBoxTBL.GetItemBoxGroupList(boxGroup), entry => entry.Ratio) is { } won
            ? new(won.ItemType, won.ItemID, won.ItemCount)
            : new();

    /// <summary>
    /// Each entry comes as often as its share of all weights, as the screens show it. Nothing when there is no weight.
    /// </summary>
    public static T? Draw<T>(IReadOnlyList<T> entries, Func<T, int> weight) where T : class
    {
        var sum = entries.Sum(weight);
        if (sum <= 0) return null;
        var left = World.Random.Next(sum);
        foreach (var entry in entries)
            if ((left -= weight(entry)) < 0) return entry;
        return null;
    }
}
