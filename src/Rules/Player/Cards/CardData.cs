namespace Nivra.Rules;

/// <summary>
/// A heroine or a monster as the game computes with it: the player's own cards, other players' cards, and enemies.
/// Every number the player sees comes from the stat formula here. It works in single precision and in this order:
/// a regrouped term changes battles. "x 0.01" and "/ 100" are not the same number.
/// </summary>
public sealed class CardData
{
    static readonly byte[] NoSkills = new byte[4];

    readonly int[] deckSlots = new int[(int)DECK_INDEX.E_MAX];
    readonly int[] aideKeys = new int[2];
    readonly AideData?[] attachedAides = new AideData?[2];
    readonly int[] equipKeys = new int[4];
    readonly ItemEquipReferenceData?[] attachedGear = new ItemEquipReferenceData?[4];
    byte[] skillLevels = NoSkills;

    // Factors of a monster set; 0 leaves the stat as it is.
    float attackFactor, defenceFactor, healthFactor;

    /// <param name="inTheInventory">The player's own card: the lab, level sync, aides and equipment count for it.</param>
    public CardData(int characterId, int key, bool inTheInventory)
    {
        InTheInventory = inTheInventory;
        ApplyData(characterId, key);
    }

    /// <summary>An empty card that a screen fills again and again.</summary>
    public CardData()
    {
        Array.Fill(deckSlots, -1);
        Level = 1;
    }

    /// <summary>Missing only in an empty card.</summary>
    public CharacterReferenceData BaseData { get; private set; } = null!;

    /// <summary>Of an own card the server's key, or -1 while she was never met; of a monster its place 1 to 6.</summary>
    public int CardKey { get; set; }

    public int SkinID { get; set; }

    /// <summary>The card's own level; <see cref="LEVEL"/> is the one that counts.</summary>
    public int Level { get; private set; }

    /// <summary>0: not activated yet.</summary>
    public int Star { get; set; }

    /// <summary>Pieces held.</summary>
    public int StackCount { get; set; }

    public bool Lock { get; set; }
    public bool bNewCard { get; set; }
    public bool InTheInventory { get; private set; }
    public AffectData affectData { get; } = new();

    /// <summary>The server names the costumes that count; without any named, those of the player on this device do.</summary>
    public List<SkinReferenceData>? Costumes { get; init; }

    public CARD_FORMATION_TYPE m_FormationType { get; set; } = CARD_FORMATION_TYPE.Default_6p;

    public void ApplyData(int characterId, int key)
    {
        BaseData = CharacterTBL.GetData(characterId)!;
        CardKey = key;
        SkinID = BaseData.SkinID;
        Level = Star = 0;
        Array.Fill(deckSlots, -1);
    }

    /// <summary>Takes over what the server knows of a card. Both stand for the same character; deck slots stay.</summary>
    public void Copy(CardData source)
    {
        CardKey = source.CardKey;
        SkinID = source.SkinID;
        Star = source.Star;
        StackCount = source.StackCount;
        InTheInventory = source.InTheInventory;
        m_FormationType = source.m_FormationType;
        source.aideKeys.CopyTo(aideKeys, 0);
        source.attachedAides.CopyTo(attachedAides, 0);
        source.equipKeys.CopyTo(equipKeys, 0);
        source.attachedGear.CopyTo(attachedGear, 0);
        SetLevel(source.Level);
        affectData.SetExp(source.affectData.exp);
    }

    public string NAME => StringTBL.GetData(BaseData.NameIndex);

    // Level and star

    public bool isLevelSync
    {
        get
        {
            if (!InTheInventory || CardKey <= 0) return false;
            foreach (var slot in PlayerData.I.SynchronizationList)
                if (slot.nCardKey == CardKey) return true;
            return false;
        }
    }

    public int LEVEL => isLevelSync ? PlayerData.I.SynchronizationLevel : Level;

    public void SetLevel(int level)
    {
        Level = level;
        if (level >= 1 && LevelRow(level) is { } row) skillLevels = row.m_SkillLevels;
    }

    public int GetSkillLevel(int slot) =>
        isLevelSync && LevelRow(LEVEL) is { } row ? row.m_SkillLevels[slot] : skillLevels[slot];

    static ExpCharReferencdData? LevelRow(int level)
    {
        var row = ExpCharTBL.GetData(level);
        if (row == null && level > 0) Missing.Once("card level", level);
        return row;
    }

    /// <summary>The grade of a frame that grows with her stars, from that of her birth up to 6.</summary>
    public int FRAME_STAR => Math.Max(BaseData.BoneStar, Math.Min(Star, 6));

    public int MAX_STAR => GradeDataTBL.GetMaxStar(BaseData.BoneStar);
    public bool IS_MAX => Star >= MAX_STAR;
    public int MAX_LEVEL => GetStarMaxLevel(0);

    public int GetStarMaxLevel(int addStar)
    {
        var star = Star + addStar;
        if (Star == 0 && star < GradeDataTBL.TopStar) return 0;
        if (GradeDataTBL.GetData(star) is null) Missing.Once("card grade", star);
        return GradeDataTBL.GetMaxLevel(star, star < GradeDataTBL.TopStar ? 0 : PlayerData.I.MaxStarCardCount);
    }

    public static int AFFECT_MAX_LEVEL => DefaultDataTBL.GetData(DefaultData.affect_max_level);
    public int AFFECT_NEED_EXP => ExpAffectionTBL.GetData(affectData.level)?.Exp ?? 0;
    public int AFFECT_VIEW_NEED_EXP => ExpAffectionTBL.GetData(affectData.level)?.NeedExp ?? 0;

    // Decks, aides and equipment

    public void SetSlotIndex(DECK_INDEX deck, int slot) => deckSlots[(int)deck] = slot;

    /// <summary>Place 0 to 5 in a deck of the player, -1 outside it. Monsters keep their place 1 to 6 in deck 0.</summary>
    public int GetSlotIndex(DECK_INDEX deck) => deckSlots[(int)deck];

    public bool IsDeckCard(DECK_INDEX deck) => GetSlotIndex(deck) >= 0;

    public bool IsUse() => GetTeamIndex() > 0;

    /// <summary>The first deck she stands in, counted from 1; -1 without one.</summary>
    public int GetTeamIndex()
    {
        var deck = Array.FindIndex(deckSlots, slot => slot >= 0);
        return deck < 0 ? -1 : deck + 1;
    }

    public void SetAideSlotIndex(int slot, int aideKey) => aideKeys[slot] = aideKey;
    public int GetAideSlotKey(int slot) => aideKeys[slot];

    /// <summary>1 or 2 for the slot that holds the aide, else 0.</summary>
    public int GetSlotAideIndex(int aideKey) => aideKey > 0 ? Array.IndexOf(aideKeys, aideKey) + 1 : 0;

    /// <summary>Other players' cards bring their aides along: their keys mean nothing among the player's own.</summary>
    public void AttachAide(int slot, AideData? aide) => attachedAides[slot] = aide;

    public AideData? Aide(int slot) =>
        !InTheInventory ? attachedAides[slot]
        : aideKeys[slot] > 0 ? AideInventoryManager.I.GetCardByKey(aideKeys[slot])
        : null;

    public void SetEquipSlotIndex(int slot, int itemKey) => equipKeys[slot] = itemKey;
    public int GetEquipSlot(int slot) => equipKeys[slot];
    public bool isEquipKey(int itemKey) => itemKey > 0 && Array.IndexOf(equipKeys, itemKey) >= 0;

    /// <summary>And what they wear.</summary>
    public void AttachGear(int slot, ItemEquipReferenceData? gear) => attachedGear[slot] = gear;

    ItemEquipReferenceData? Equipment(int slot) =>
        !InTheInventory ? attachedGear[slot]
        : equipKeys[slot] > 0 ? ItemInvenManager.I.GetItemByKey(equipKeys[slot])?.equipRefData
        : null;

    /// <summary>-1 where she wears nothing.</summary>
    public int WornGrade(int slot) => Equipment(slot)?.Grade ?? -1;

    // Which lists she belongs to

    public bool IsHeroine => BaseData.CardType == CARD_TYPE.NIVRA;
    public bool IsLevelUpCard => BaseData.CardType is CARD_TYPE.NIVRA or CARD_TYPE.MON;
    public bool CheckBattleCard => IsHeroine && LEVEL > 0;

    /// <summary>May join the deck that is being edited.</summary>
    public bool CheckBattleCardByProperty(PROPERTY property) =>
        CheckBattleCard && !IsDeckCard(DeckManager.I.CURRENT_DECK_INDEX) && IsOf(property);

    /// <summary>NONE asks for every element.</summary>
    public bool IsOf(PROPERTY property) => property == PROPERTY.NONE || BaseData.Property == property;

    // Growth

    public bool IsMaxLevel() => Level == MAX_LEVEL;

    public bool IsActiveCard() => Star == 0 && StackCount >= Pieces.OfACard;

    /// <summary>A further limit break is possible and paid for.</summary>
    public bool IsUpgrade() => StackCount >= GradeDataTBL.PiecesForNextStar(BaseData.BoneStar, Star);

    /// <summary>The next level can be paid for.</summary>
    public bool IsLevelup() => CanPayUpTo(Level + 1);

    /// <summary>All levels up to this one are allowed and can be paid for together.</summary>
    public bool IsLevelup(int level) => level <= MAX_LEVEL && CanPayUpTo(level);

    bool CanPayUpTo(int target) => ExpCharTBL.Cost(Level, target) is { IsHeld: true };

    /// <summary>A story within reach of her affection has not been rewarded yet.</summary>
    public bool isStoryReward()
    {
        if (Star == 0 || StoryCharacterTBL.GetStoryList(BaseData.ReferenceID) is not { } stories) return false;
        foreach (var story in stories)
            if (story.OpenLv <= affectData.level && !PlayerData.I.RewardStoryList.Contains(story.ReferenceID))
                return true;
        return false;
    }

    /// <summary>Better equipment lies ready for this part (1 to 4).</summary>
    public bool isUpgradeEquip(int part)
    {
        if (Star == 0 || LEVEL < 2) return false;
        var best = ItemInvenManager.I.BestFreeGrade((Equip_Parts)part, BaseData.Class);
        return best > WornGrade(part - 1);
    }

    public bool isUpgradeEquipAllParts() => isUpgradeEquip(1) || isUpgradeEquip(2) || isUpgradeEquip(3) || isUpgradeEquip(4);

    // Stats

    /// <summary>Makes this card an enemy of a monster set; strategy training adds its own factor for the day's level.</summary>
    public void SetMobBonusStat(MonsterSetReferenceData set, StrategyDayRewardReferenceData? day = null)
    {
        m_FormationType = set.FormationType;
        attackFactor = set.AtkBuff * 0.01f;
        defenceFactor = set.DefBuff * 0.01f;
        healthFactor = set.HpBuff * 0.01f;
        if (day == null) return;
        var strength = day.Stats_multi * 0.01f;
        attackFactor *= strength;
        defenceFactor *= strength;
        healthFactor *= strength;
    }

    /// <summary>What the card has by itself: born with, grown by level and star.</summary>
    public float GetBaseStat(STAT_TYPE type)
    {
        if (BaseData is null || type is <= STAT_TYPE.None or >= STAT_TYPE.MAX) return 0;
        var raw = BaseData.StatList[(int)type] + LevelStat(type);
        switch (type)
        {
            case STAT_TYPE.ATK or STAT_TYPE.DEF or STAT_TYPE.HP:
                var byLevel = raw * (ExpCharTBL.GetBonusStatPer(LEVEL) / 100f);
                var byStar = raw * (GradeDataTBL.GetBonusStatPer(Star) / 100f);
                return raw + (byLevel + byStar);
            case STAT_TYPE.SPD:
                return raw;
            default:
                return raw / 100f;
        }
    }

    /// <summary>The percent that level and star add to her stats, or would add with so many more of each.</summary>
    public float GetBonusStatPer(int addLv, int addStar) =>
        ExpCharTBL.GetBonusStatPer(LEVEL + addLv) + GradeDataTBL.GetBonusStatPer(Star + addStar);

    float LevelStat(STAT_TYPE type) =>
        StatTBL.GetData(BaseData.StatID) is { } growth ? growth.Stat[(int)type] * (LEVEL - 1) : 0;

    /// <summary>
    /// The stat with everything that lasts: lab, aides, affection, equipment, costumes, monster set. Battle buffs come on top.
    /// </summary>
    public float GetStat(STAT_TYPE type)
    {
        if (BaseData is null) return 0;
        var own = GetBaseStat(type);
        if (type is not (STAT_TYPE.ATK or STAT_TYPE.DEF or STAT_TYPE.HP))
            return own + AideBonus(type, own);

        var sum = own + LabBonus(type, own);
        sum += AideBonus(type, own);
        sum += AffectionBonus(own);
        sum += EquipmentBonus(type);
        sum += CostumeBonus(type, own);

        var factor = type switch { STAT_TYPE.ATK => attackFactor, STAT_TYPE.DEF => defenceFactor, _ => healthFactor };
        return factor > 0 ? sum * factor : sum;
    }

    public float GetAddtiveStat(STAT_TYPE type) => GetStat(type) - GetBaseStat(type);

    float LabBonus(STAT_TYPE type, float own)
    {
        if (!InTheInventory || !IsHeroine) return 0;
        var level = PlayerData.I.EnchanceLabLevel;
        if (LabEnchanceTBL.GetData(level) is { } lab) return own * (lab.Stats[(int)type - 1] * 0.001f);
        Missing.Once("enhancement lab level", level);
        return 0;
    }

    float AideBonus(STAT_TYPE type, float own)
    {
        var stats = 0f;
        var buffs = 0f;
        for (var slot = 0; slot < aideKeys.Length; slot++)
        {
            if (Aide(slot) is not { } aide) continue;
            if (type <= STAT_TYPE.HP) stats += aide.GetStat((AIDE_STAT_TYPE)type, 0);
            if (aide.BaseData.Property != BaseData.Property) continue;
            for (var buff = 0; buff < aide.BaseData.BuffType.Length; buff++)
                if (aide.BaseData.BuffType[buff] == type) buffs += aide.BaseData.BuffValue[buff] / 100f;
        }
        return own * ((stats + buffs) * 0.01f);
    }

    float AffectionBonus(float own)
    {
        if (ExpAffectionTBL.GetData(affectData.level) is { } row) return own * (row.stats / 100f);
        Missing.Once("affection level", affectData.level);
        return 0;
    }

    float EquipmentBonus(STAT_TYPE type)
    {
        var sum = 0f;
        for (var slot = 0; slot < equipKeys.Length; slot++)
            if (Equipment(slot) is { } row)
                sum += type switch { STAT_TYPE.ATK => row.Atk, STAT_TYPE.DEF => row.Def, _ => row.Hp };
        return sum;
    }

    /// <summary>Every costume the player owns lifts every card on the field, whoever wears it.</summary>
    float CostumeBonus(STAT_TYPE type, float own)
    {
        var sum = 0f;
        foreach (var skin in Costumes ?? InventoryManager.I.skinList)
        {
            if (skin.buffType[1] == type) sum += own * (skin.buffValue[1] / 10000f);
            if (skin.buffType[0] == type) sum += skin.buffValue[0];
        }
        return sum;
    }

    /// <summary>The card's power under the buff of its team.</summary>
    public int GetOverall(TeamBuffReferenceData? teamBuff)
    {
        var attack = GetStat(STAT_TYPE.ATK);
        var defence = GetStat(STAT_TYPE.DEF);
        var health = GetStat(STAT_TYPE.HP);

        DefaultData? correction = m_FormationType switch
        {
            CARD_FORMATION_TYPE.Default_1p or CARD_FORMATION_TYPE.Boss => DefaultData.battle_point_correction_value_1p_att,
            CARD_FORMATION_TYPE.Default_3p => DefaultData.battle_point_correction_value_3p_att,
            _ => null,
        };
        if (correction is { } first)
        {
            attack = attack * DefaultDataTBL.GetData(first) * 0.01f;
            defence = defence * DefaultDataTBL.GetData(first + 1) * 0.01f;
            health = health * DefaultDataTBL.GetData(first + 2) * 0.01f;
        }

        for (var entry = 0; teamBuff != null && entry < teamBuff.Upstat_type.Length; entry++)
        {
            float percent = teamBuff.Upstat_value[entry];
            switch (teamBuff.Upstat_type[entry])
            {
                case STAT_TYPE.HP: health += health * percent * 0.01f; break;
                case STAT_TYPE.DEF: defence += defence * percent * 0.01f; break;
                case STAT_TYPE.ATK: attack += attack * percent * 0.01f; break;
            }
        }
        return Whole.Of(health * 0.1f + (defence + attack));
    }
}
