namespace Nivra.Rules;

/// <summary>A companion who lends a share of her strength to the heroine who wears her.</summary>
public sealed class AideData(int aideId, int key)
{
    /// <summary>Stars drawn on a frame at most.</summary>
    const int MostStars = 6;

    public AideRefData BaseData { get; } = AideTBL.GetData(aideId)!;

    /// <summary>-1 while she was never met.</summary>
    public int CardKey { get; set; } = key;

    public int Level { get; set; }

    /// <summary>0: not activated yet.</summary>
    public int Star { get; set; }

    /// <summary>Pieces held.</summary>
    public int StackCount { get; set; }

    /// <summary>0 for the costume she came in.</summary>
    public int SkinID { get; set; }

    public void Copy(AideData source) =>
        (CardKey, Level, Star, StackCount, SkinID) =
            (source.CardKey, source.Level, source.Star, source.StackCount, source.SkinID);

    public string NAME => StringTBL.GetData(BaseData.NameIndex);
    public int MAX_STAR => Math.Min(AideGradeDataTBL.GetMaxStar(BaseData.BoneStar), MostStars);
    public bool IS_MAX => Star >= AideGradeDataTBL.GetMaxStar(BaseData.BoneStar);
    public int MAX_LEVEL => GetStarMaxLevel(0);

    public int GetStarMaxLevel(int addStar)
    {
        if (Star == 0) return 0;
        if (AideGradeDataTBL.GetData(Star + addStar) is { } grade) return grade.MaxLv;
        Missing.Once("aide grade", Star + addStar);
        return 0;
    }

    /// <summary>Key of the heroine who wears her, 0 for none.</summary>
    public int LINK_CHAR => InventoryManager.I.GetLinkAideIndex(CardKey);

    public CardData? Wearer => LINK_CHAR is > 0 and var key ? InventoryManager.I.GetCardByKey(key) : null;

    /// <summary>Her buffs only help a heroine of her own element.</summary>
    public bool GetUseBuff() => Wearer?.BaseData.Property == BaseData.Property;

    /// <summary>
    /// What she lends, in percent of the heroine's own stat; the tables hold hundredths. Single precision, in this order.
    /// </summary>
    public float GetStat(AIDE_STAT_TYPE type, int addStar)
    {
        var value = BaseData.Stats[(int)type] + BaseData.LvStats[(int)type] * (Level - 1);
        return (value + value * AideGradeDataTBL.GetBonusStatPer(Star + addStar) * 0.01f) * 0.01f;
    }

    public bool IsMaxLevel() => Level == MAX_LEVEL;
    public bool IsActiveCard() => Star == 0 && StackCount >= Pieces.OfACard;

    public bool IsUpgrade() => StackCount >= AideGradeDataTBL.PiecesForNextStar(BaseData.BoneStar, Star);

    /// <summary>The next level can be paid for.</summary>
    public bool IsLevelup() => CanPayUpTo(Level + 1);

    /// <summary>All levels up to this one are allowed and can be paid for together.</summary>
    public bool IsLevelup(int level) => level <= MAX_LEVEL && CanPayUpTo(level);

    bool CanPayUpTo(int target) => ExpAideTBL.Cost(Level, target, BaseData.Property) is { IsHeld: true };

    /// <summary>A story within reach of her stars has not been rewarded yet.</summary>
    public bool isStoryReward()
    {
        if (Star == 0 || StoryAideTBL.GetStoryList(BaseData.ReferenceID) is not { } stories) return false;
        foreach (var story in stories)
            if (story.OpenGrade <= Star && !PlayerData.I.RewardStoryList.Contains(story.ReferenceID))
                return true;
        return false;
    }

    public string GetPropertyString() => StringTBL.GetData(109110 + (int)BaseData.Property);

    public static string GetStateTypeText(STAT_TYPE type) => type switch
    {
        STAT_TYPE.ATK => StringTBL.GetData(109121),
        STAT_TYPE.DEF => StringTBL.GetData(109122),
        STAT_TYPE.HP => StringTBL.GetData(109123),
        STAT_TYPE.CRI => StringTBL.GetData(109124),
        STAT_TYPE.CRI_DMG => StringTBL.GetData(109125),
        STAT_TYPE.DDG => StringTBL.GetData(109126),
        STAT_TYPE.ACC => StringTBL.GetData(109127),
        STAT_TYPE.SPD => "SPEED",
        _ => "NULL",
    };
}
