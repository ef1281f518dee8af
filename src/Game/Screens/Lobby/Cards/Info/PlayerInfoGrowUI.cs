namespace Nivra.Game;

/// <summary>The page of a heroine's level, stars, stats and skills, and of what raises them.</summary>
public sealed partial class PlayerInfoGrowUI : Component
{
    CardData card = null!;

    /// <summary>Her level has changed, by so many.</summary>
    public Action<int> LevelledUp { get; set; } = _ => { };

    /// <summary>Anything else has.</summary>
    public Action Changed { get; set; } = () => { };

    public void ApplyInfo(CardData shown)
    {
        card = shown;
        var (active, synchronised) = (card.Star > 0, card.isLevelSync);
        text_Level.Text = !active ? $"1<size=22>/{GradeDataTBL.GetData(1)?.MaxLv}</size>"
            : synchronised ? $"<color=#17CBD6>{card.LEVEL}</color>" : $"{card.LEVEL}<size=22>/{card.MAX_LEVEL}</size>";
        AffectionLevel.Text = $"{(active ? card.affectData.level : 0)}";
        text_Overall.Text = UIUtil.GetValueToString(card.GetOverall(null));
        ReadOnlySpan<STAT_TYPE> types = [STAT_TYPE.ATK, STAT_TYPE.DEF, STAT_TYPE.HP, STAT_TYPE.SPD];
        for (var i = 0; i < types.Length; i++) stats[i].Text = UIUtil.GetValueToString((long)card.GetStat(types[i]));
        skills.Show(card);

        growth.Show(card);
        (levelSyncObj.On, growth.LevelGroup.On) = (synchronised, !synchronised);
    }

    void RaiseTo(int level, Action<bool> done)
    {
        var (raised, before) = (card, card.LEVEL);
        NetManager.SetCardLevelup(card.CardKey, level, agreed =>
        {
            if (agreed && raised == card) LevelledUp(card.LEVEL - before);
            done(agreed);
        });
    }

    public void onClickLevelReset()
    {
        var price = DefaultDataTBL.GetData(DefaultData.level_reset_ruby);
        var question = $"{Say(Texts.ResetsLevel, card.LEVEL)}\n\n{Say(Texts.AllComesBack)}";
        var lowest = InventoryManager.I.GetSynchronizationCardList(but: card) is { Count: InventoryManager.SyncSources } guides
            ? guides[^1].LEVEL : 1;
        if (lowest < PlayerData.I.SynchronizationLevel && PlayerData.I.SynchronizationList.Exists(seat => seat.nCardKey > 0))
            question += $"\n{Say(Texts.SeatsSink, lowest)}";
        GlobalUI.Get<LevelResetPopup>().Apply(question, price, () =>
        {
            if (PackageManager.I.AddMonthlyTypeValue(MonthlyType.ResetLevelUp_Free) <= 0 && PlayerData.I.Cash < price)
                GlobalUI.ShowOKCancelPupUp(Say(Texts.ShopForRubies), GlobalUI.Get<TopbarUI>().OnShopRuby);
            else NetManager.ResetCardLevel(card.CardKey, done => { if (done) LevelledUp(1); });
        });
    }

    void onClickUnEquip()
    {
        if (PlayerData.I.SynchronizationList.Find(seat => seat.nCardKey > 0 && seat.nCardKey == card.CardKey) is { } seat)
            commonPopup.Apply(seat.bSlot, SyncCommonType.UnEquip,
                () => NetManager.CharacterLvSyncEquip(seat.bSlot, 0, false, done => { if (done) Changed(); }));
    }

    void OnClickActiveCard() => NetManager.SetCardActive(card, done => { if (done) Changed(); });

    void OnClick_UpgradeOk()
    {
        NetManager.SetCardUpgrade(card.CardKey, done =>
        {
            if (!done) return;
            Changed();
            GlobalUI.Get<UpgradeResultPopup>().Apply(card);
        });
    }
}
