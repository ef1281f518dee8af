namespace Nivra.Game;

public enum AffectionUIType { LOBBY, GIFT, COSTUME }

/// <summary>The page of a heroine's affection: presents, dates, costumes and her stories.</summary>
public sealed partial class PlayerInfoAffectionUI : Component
{
    /// <summary>A present she loves counts twice.</summary>
    const int Loved = 2;

    CardData card = null!;

    /// <summary>She waits for a costume while the player is in the shop.</summary>
    CardData? shoppingFor;
    List<DropItem_Info> giftItemList = [];
    int expectExp, storyId, custumeId;

    public AffectionUIType pageType { get; private set; }

    /// <summary>Another page is open.</summary>
    public Action<AffectionUIType> Opened { get; set; } = _ => { };

    /// <summary>She tries on a costume.</summary>
    public Action<int> Wears { get; set; } = _ => { };

    /// <summary>She has been given something.</summary>
    public Action Thanks { get; set; } = () => { };

    int DatesADay(DefaultData value) => DefaultDataTBL.GetData(value)
        + PackageManager.I.AddMonthlyTypeValue(MonthlyType.Date_Count);

    public void Setup(CardData shown)
    {
        card = shown;
        if (custumeId != 0 && custumeId != card.SkinID) Wears(card.SkinID);
        custumeId = 0;
        Open(AffectionUIType.LOBBY);

        var (most, free, used) = (DatesADay(DefaultData.go_out_count_max), DatesADay(DefaultData.go_out_count),
            PlayerData.I.AffectionDataCount);
        date.Show(used < free ? Say(Texts.DatesToday, free - used, free)
            : $"{Say(Texts.WatchAdvert)} {most - used}/{most - free}",
            possible: used < most && StoryDateTBL.GetStoryDate(card.BaseData.ReferenceID, card.affectData.level) != null);
        gift.Show("", waits: giftItemList.Exists(present => present.bPrefer && present.nID != ItemData.PlainPresent));
        costume.Show(SkinTBL.GetData(card.SkinID) is { } worn ? StringTBL.GetData(worn.NameID) : "");
        story.Show("", waits: card.isStoryReward());
        if (shoppingFor == card) onClickCostumeButton();
        shoppingFor = null;
    }

    /// <summary>The player didn't come back from the costume shop.</summary>
    public void ForgetShopping() => shoppingFor = null;

    /// <summary>Back to the main page; true when another one was open.</summary>
    public bool ClosePage()
    {
        if (pageType == AffectionUIType.LOBBY) return false;
        Setup(card);
        return true;
    }

    void Open(AffectionUIType page)
    {
        pageType = page;
        (lobby.On, giftObj.On, custumeObj.On) = (page == AffectionUIType.LOBBY, page == AffectionUIType.GIFT,
            page == AffectionUIType.COSTUME);
        SetGiftItemScrollView();
        Opened(page);
    }

    void onClickAffectionInfo() => GlobalUI.Get<ToolTipUI>().Apply(current, "",
        Say(Texts.AffectionHelps, ExpAffectionTBL.GetData(card.affectData.level)?.stats));

    // ---- presents ----

    void SetGiftItemScrollView()
    {
        var loved = GiftTBL.GetData(card.BaseData.ReferenceID)?.prefer_ID ?? [];
        giftItemList =
        [
            .. ItemInvenManager.I.GetCategoryItemList(ITEM_CATEGORY.PRESENT)
                .Select(item => new DropItem_Info(REWARD_ITEM_TYPE.ITEM, item.ITEM_ID,
                    item.StackCount) { bPrefer = loved.Contains(item.ITEM_ID) })
                .OrderByDescending(present => present.bPrefer).ThenBy(present => present.nID),
        ];
        noGifts.Node.On = giftItemList.Count == 0;
        expectExp = card.affectData.exp;
        giftListView.Show(giftItemList);
        giftListView.GoTo(0);
        SetExpectUI();
    }

    void onClickGiftButton() => Open(AffectionUIType.GIFT);

    void onClickGiftCell(DropItem_Info chosen, int more)
    {
        if (more > 0 && AffectData.GetAffectionLevel(expectExp) >= ExpAffectionTBL.GetMaxLevel())
        {
            GlobalUI.ShowShortMessage(Say(Texts.ClosestAlready));
            return;
        }
        if (more > 0 ? chosen.nSelectCount >= chosen.nCount : chosen.nSelectCount <= 0) return;
        chosen.nSelectCount += more;
        expectExp += more * (ItemTBL.GetData(chosen.nID)?.CategoryValue ?? 0) * (chosen.bPrefer ? Loved : 1);
        giftListView.Refresh();
        SetExpectUI();
    }

    /// <summary>Where she is, and where the chosen presents would bring her.</summary>
    void SetExpectUI()
    {
        var (level, gain) = (AffectData.GetAffectionLevel(expectExp), expectExp - card.affectData.exp);
        var rises = level > card.affectData.level;
        levelCurrentText.Text = $"{(rises ? $"<color=#56FF00>Lv.{level}</color>" : $"Lv.{level}")}<size=18> / {CardData.AFFECT_MAX_LEVEL}</size>";
        expExpectText.Text = gain > 0 ? $"+{gain}" : "";
        expected.Bar.Value = AffectionCardCell.Share(level, expectExp);
        current.Node.On = !rises;
        current.Bar.Value = AffectionCardCell.Share(card.affectData.level, card.affectData.exp);
        currentExpText.Text = $"{AffectionCardCell.Share(level, expectExp) * 100:0.0}%";
        giftButton.SetButtonActive(gain > 0);
    }

    void onSendGiftButton()
    {
        if (giftItemList.FindAll(present => present.nSelectCount > 0) is { Count: > 0 } chosen)
            NetManager.AffectionUpByPresent(card.CardKey, chosen, Received);
    }

    void Received(bool done)
    {
        if (!done) return;
        Setup(card);
        Thanks();
        StartGiftEffect();
    }

    void StartGiftEffect()
    {
        giftEffect.Hide();
        giftEffect.Show();
        Sounds.Play("snd_fx_affection");
        this.Later(3, giftEffect.Hide);
    }

    // ---- dates ----

    void StartDateStory()
    {
        if (StoryDateTBL.GetStoryDate(card.BaseData.ReferenceID, card.affectData.level,
            besides: storyId) is not { } story) return;
        if (PlayerData.I.AffectionDataCount < DatesADay(DefaultData.go_out_count)) GoOut();
        else World.Platform.ShowRewardedAd(GoOut);

        void GoOut()
        {
            storyId = story.ReferenceID;
            GlobalUI.Get<StoryDialoguePopup>().ApplyData(storyId, SendDateResult);
        }
    }

    /// <param name="points">Of the answers given; a date that went nowhere doesn't count.</param>
    void SendDateResult(int points)
    {
        if (points != 0) NetManager.AffectionUpByDate(card.CardKey, storyId, points, done =>
        {
            if (!done) return;
            Setup(card);
            StartGiftEffect();
        });
    }

    void onClickStoryButton()
    {
        if (card.BaseData.StoryOpen != 0) GlobalUI.ShowShortMessage(Say(Texts.NotMetYet));
        else GlobalUI.Get<CardStoryListPopup>().Apply(card.BaseData.ReferenceID);
    }

    // ---- costumes ----

    public void onClickCostumeButton()
    {
        Open(AffectionUIType.COSTUME);
        custumeItems.Show(SkinTBL.GetSkinList(card.BaseData.ReferenceID) ?? []);
        custumeItems.GoTo(0);
        ShowCostume(card.SkinID);
    }

    void onClickCustumePreview(int id)
    {
        Wears(id);
        ShowCostume(id);
    }

    void ShowCostume(int id)
    {
        custumeId = id;
        if (SkinTBL.GetData(id) is not { } costume) return;
        custumeItems.Selected = custumeItems.Items.ToList().IndexOf(costume);
        skinText.Text = StringTBL.GetData(costume.NameID);
        var flat = costume.buffValue[0] > 0 ? $"{AideData.GetStateTypeText(costume.buffType[0])} +{costume.buffValue[0]} / " : "";
        stateText.Text = costume.buffType[0] == STAT_TYPE.None ? ""
            : $"{flat}{AideData.GetStateTypeText(costume.buffType[1])} +{costume.buffValue[1] / 100f:F1}%";
        changeButton.Text = StringTBL.GetData(CostumeItem.IsOwned(costume) ? Texts.Change : Texts.GetCostume);
        changeButton.SetButtonActive(id != card.SkinID);
    }

    void onClickChangeCustume()
    {
        if (SkinTBL.GetData(custumeId) is not { } costume) return;
        if (CostumeItem.IsOwned(costume)) NetManager.SetCardSkin(card.CardKey, custumeId == card.BaseData.SkinID ? 0 : custumeId,
            Received);
        else NetManager.TradeShopInfo(worked =>
        {
            if (!worked) return;
            ClosePage();
            shoppingFor = card;
            GlobalUI.AddSubSceneBack(GlobalUI.Get<PlayerInfoUI>());
            GlobalUI.Get<TradeShopUI>().Apply(TradeShopType.CostumeShop);
        });
    }
}
