namespace Nivra.Rules;

/// <summary>What a reward, a price or a cost consists of.</summary>
public enum REWARD_ITEM_TYPE { NONE, GOLD, RUBY, RUBY_FREE, CARD, ITEM, USER_EXP, AIDE, MISSION_POINT, NIVRA_COSTUME, AD }

/// <summary>A kind, an id and an amount: one reward or price, with what its cell in a list shows.</summary>
public sealed class DropItem_Info
{
    public REWARD_ITEM_TYPE eType;

    /// <summary>The server's key of the very card, aide or stack that was granted.</summary>
    public int nUidx;

    /// <summary>Id in the tables; 0 for currencies.</summary>
    public int nID;

    public long nCount;

    /// <summary>Chance in percent, shown when above 0.</summary>
    public float DropRate;

    public int Level;
    public long nSelectCount;
    public long nSelectMaxCount;
    public bool bPrefer;

    /// <summary>Equipment whose class is still open.</summary>
    public bool bRandom;

    /// <summary>Marks of an entry that nothing here sets or shows: screens tick off the slots themselves.</summary>
    public bool bRecv, bFrameless, bConfirm;

    public DropItem_Info() { }

    public DropItem_Info(REWARD_ITEM_TYPE type, int id, long count = 0) => (eType, nID, nCount) = (type, id, count);

    /// <summary>What a table row gives whose kinds, ids and amounts stand in three lists, without its empty places.</summary>
    public static DropItem_Info[] Listed(REWARD_ITEM_TYPE[] kinds, int[] ids, int[] counts) =>
        [.. kinds.Select((kind, i) => new DropItem_Info(kind, ids[i], counts[i]))
            .Where(reward => reward.eType != REWARD_ITEM_TYPE.NONE)];

    /// <summary>Clears all but <see cref="nSelectMaxCount"/> and <see cref="bRandom"/>.</summary>
    public void Reset()
    {
        (eType, nUidx, nID, nCount, Level, nSelectCount) = (REWARD_ITEM_TYPE.NONE, 0, 0, 0, 0, 0);
        DropRate = 0;
        bRecv = bFrameless = bConfirm = bPrefer = false;
    }

    /// <summary>Takes kind, keys, amount and level over from <paramref name="item"/>, against what the name suggests.</summary>
    public void CopyTo(DropItem_Info item) =>
        (eType, nUidx, nID, nCount, Level) = (item.eType, item.nUidx, item.nID, item.nCount, item.Level);

    public DropItem_Info Clone() => (DropItem_Info)MemberwiseClone();

    /// <summary>Place of the kind in reward lists.</summary>
    public int GetSortValue() => eType switch
    {
        REWARD_ITEM_TYPE.CARD => 1,
        REWARD_ITEM_TYPE.AIDE => 2,
        REWARD_ITEM_TYPE.USER_EXP => 3,
        REWARD_ITEM_TYPE.RUBY => 4,
        REWARD_ITEM_TYPE.GOLD => 5,
        REWARD_ITEM_TYPE.ITEM => 6,
        _ => 100,
    };
}
