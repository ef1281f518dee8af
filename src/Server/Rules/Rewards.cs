namespace Nivra.Server;

/// <summary>Gives and tells: the client adds the same rows to its own copy of the account.</summary>
static class Rewards
{
    /// <summary>Gives everything and lists it under a key of the reply.</summary>
    public static void Grant(this Request request, Reply reply, IEnumerable<DropItem_Info> rewards, string key = "oRewardInfo") =>
        reply.Rows(key, [.. rewards.Where(reward => reward.eType != REWARD_ITEM_TYPE.NONE && reward.nCount > 0)
            .Select(reward => request.Account.Grant(reward))]);

    /// <summary>Gives one reward. Returns its row.</summary>
    public static (string, object)[] Grant(this Account account, DropItem_Info reward)
    {
        var (id, count) = (reward.nID, reward.nCount);
        var key = 0;
        switch (reward.eType)
        {
            case REWARD_ITEM_TYPE.GOLD: account.Get<Profile>().Gold += count; break;
            case REWARD_ITEM_TYPE.RUBY or REWARD_ITEM_TYPE.RUBY_FREE: account.Get<Profile>().Ruby += (int)count; break;
            case REWARD_ITEM_TYPE.USER_EXP: account.Get<Profile>().Exp += (int)count; break;
            case REWARD_ITEM_TYPE.NIVRA_COSTUME: account.Get<Cards>().Skins.Add(id); break;
            case REWARD_ITEM_TYPE.CARD:
                account.Get<Cards>().Add(id, (int)count);
                key = Key.Of(id);
                break;
            case REWARD_ITEM_TYPE.AIDE:
                account.Get<Cards>().AddAide(id, (int)count);
                key = Key.Of(id);
                break;
            case REWARD_ITEM_TYPE.ITEM:
                account.Get<Bag>().Add(id, count);
                key = Key.Of(id);
                break;
        }
        return [("cRewardType", reward.eType), ("cRewardUidx", key), ("cRewardID", id), ("cRewardCount", count)];
    }

    /// <summary>The rewards of a table row whose kinds, ids and amounts stand in three lists.</summary>
    public static IEnumerable<DropItem_Info> List(REWARD_ITEM_TYPE[] kinds, int[] ids, int[] counts) =>
        kinds.Select((kind, i) => new DropItem_Info(kind, ids[i], counts[i]));

    /// <summary>One draw from a box: each entry comes as often as its share of the group's weights.</summary>
    public static DropItem_Info Draw(int boxGroup)
    {
        var entry = Draw(ItemBoxTBL.GetItemBoxGroupList(boxGroup), entry => entry.Ratio);
        return entry == null ? new() : new(entry.ItemType, entry.ItemID, entry.ItemCount);
    }

    /// <summary>Nothing when no entry has a weight.</summary>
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
