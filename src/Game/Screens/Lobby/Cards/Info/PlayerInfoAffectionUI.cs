namespace Nivra.Game;

public enum AffectionUIType { LOBBY, GIFT, COSTUME }

/// <summary>The page of a heroine's affection: presents, dates, costumes and her stories.</summary>
public sealed partial class PlayerInfoAffectionUI : Component
{
    CardData card = null!;
    List<DropItem_Info> giftItemList = [];
    int storyId;

    /// <summary>What she tries on; 0 while she stands there in her own.</summary>
    int custumeId;

    /// <summary>Asks the screen for one of these pages.</summary>
    public Action<AffectionUIType> Turn { get; set; } = _ => { };

    /// <summary>She tries on a costume.</summary>
    public Action<int> Wears { get; set; } = _ => { };

    /// <summary>She has been given something.</summary>
    public Action Thanks { get; set; } = () => { };

    static int DatesADay(DefaultData value) =>
        DefaultDataTBL.GetData(value) + PackageManager.I.AddMonthlyTypeValue(MonthlyType.Date_Count);

    /// <summary>What she wears here.</summary>
    public int Costume => custumeId > 0 ? custumeId : card.SkinID;

    /// <summary>Where the chosen presents would bring her.</summary>
    int expectExp => card.affectData.exp + giftItemList.Sum(present =>
        (int)present.nSelectCount * GiftTBL.WorthOf(present.nID, card.BaseData.ReferenceID));

    /// <summary>No present would bring her closer.</summary>
    bool IsClosest => AffectData.GetAffectionLevel(expectExp) >= ExpAffectionTBL.GetMaxLevel();

    /// <summary>Begins anew, with nothing chosen.</summary>
    public void Rewind()
    {
        (giftItemList, custumeId) = ([], 0);
        giftListView.GoTo(0);
        custumeItems.GoTo(0);
    }

    public void Show(CardData shown, AffectionUIType page)
    {
        // Who hasn't been called has no wardrobe, and tries on what the player has come to look at.
        if (shown != card || page != AffectionUIType.COSTUME && shown.Star > 0) custumeId = 0;
        card = shown;
        lobby.On = page == AffectionUIType.LOBBY;
        giftObj.On = page == AffectionUIType.GIFT;
        custumeObj.On = page == AffectionUIType.COSTUME;
        SetGiftItemScrollView();
        if (custumeObj.On) SetCostumeList();

        var (most, free) = (DatesADay(DefaultData.go_out_count_max), DatesADay(DefaultData.go_out_count));
        var used = PlayerData.I.AffectionDataCount;
        date.Show(used < free ? Say(Texts.DatesToday, free - used, free)
            : $"{Say(Texts.WatchAdvert)} {most - used}/{most - free}",
            possible: used < most && StoryDateTBL.GetStoryDate(card.BaseData.ReferenceID, card.affectData.level) != null);
        gift.Show("", waits: giftItemList.Exists(WouldLove));
        costume.Show(SkinTBL.GetData(card.SkinID) is { } worn ? Say(worn.NameID) : "");
        story.Show("", waits: card.isStoryReward());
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
                    item.StackCount) { bPrefer = loved.Contains(item.ITEM_ID), nSelectCount = Chosen(item) })
                .OrderByDescending(present => present.bPrefer).ThenBy(present => present.nID),
        ];
        noGifts.Node.On = giftItemList.Count == 0;
        giftListView.Show(giftItemList);
        SetExpectUI();

        long Chosen(ItemData item) =>
            Math.Min(item.StackCount, giftItemList.Find(present => present.nID == item.ITEM_ID)?.nSelectCount ?? 0);
    }

    /// <summary>A present of her own taste, while it can still bring her closer.</summary>
    bool WouldLove(DropItem_Info present) => present.bPrefer && present.nID != ItemData.PlainPresent
        && card.affectData.level < ExpAffectionTBL.GetMaxLevel();

    void onClickGiftCell(DropItem_Info chosen, int more)
    {
        if (more > 0 && IsClosest)
        {
            // A long touch asks again and again.
            if (!GlobalUI.IsShown(UI_TYPE.ShortMessageUI)) GlobalUI.ShowShortMessage(Say(Texts.ClosestAlready));
            return;
        }
        if (more > 0 ? chosen.nSelectCount >= chosen.nCount : chosen.nSelectCount <= 0) return;
        chosen.nSelectCount += more;
        giftListView.Refresh();
        SetExpectUI();
    }

    /// <summary>Where she is, and in words where the chosen presents would bring her.</summary>
    void SetExpectUI()
    {
        var (level, gain) = (AffectData.GetAffectionLevel(expectExp), expectExp - card.affectData.exp);
        var rises = level > card.affectData.level;
        levelCurrentText.Text = (rises ? $"<color=#56FF00>Lv{level}</color>" : $"Lv{level}")
            + $"/<size=14>{CardData.AFFECT_MAX_LEVEL}</size>";
        expExpectText.Text = gain > 0 ? $"+{gain}" : "";
        expExpectText.Node.Scale = new(1.15f);
        expExpectText.Node.ScaleTo(1, .2).Ease(Ease.OutBack);
        (current.Node.On, current.Bar.Value) = (!rises, AffectionCardCell.Share(card.affectData.level, card.affectData.exp));
        expected.Bar.Value = AffectionCardCell.Share(level, expectExp);
        currentExpText.Text = $"{expected.Bar.Value * 100:0.0}%";
        giftButton.SetButtonActive(gain > 0);
        giftButton.SetButtonNotifyCation(giftItemList.Exists(present => present.nSelectCount > 0 && WouldLove(present)));
    }

    void onSendGiftButton()
    {
        if (giftItemList.FindAll(present => present.nSelectCount > 0) is { Count: > 0 } chosen)
            NetManager.AffectionUpByPresent(card.CardKey, chosen, Received);
    }

    void Received(bool done)
    {
        if (!done) return;
        Turn(AffectionUIType.LOBBY);
        Thanks();
        StartGiftEffect();
    }

    void StartGiftEffect()
    {
        giftEffect.PlayOnce();
        SoundManager.Play(Channel.Effect, "snd_fx_affection");
    }

    // ---- dates ----

    void StartDateStory()
    {
        if (StoryDateTBL.GetStoryDate(card.BaseData.ReferenceID, card.affectData.level,
            besides: storyId) is not { } story) return;
        if (PlayerData.I.AffectionDataCount < DatesADay(DefaultData.go_out_count)) GoOut(forAdvert: false);
        else World.Platform.ShowRewardedAd(() => GoOut(forAdvert: true));

        void GoOut(bool forAdvert)
        {
            storyId = story.ReferenceID;
            GlobalUI.Get<StoryDialoguePopup>().ApplyData(storyId, points => SendDateResult(points, forAdvert));
        }
    }

    /// <param name="points">Of the answers given; a date that went nowhere doesn't count.</param>
    void SendDateResult(int points, bool forAdvert)
    {
        if (points != 0) NetManager.AffectionUpByDate(card.CardKey, storyId, points, done =>
        {
            if (!done) return;
            Turn(AffectionUIType.LOBBY);
            StartGiftEffect();
        }, forAdvert);
    }

    void onClickStoryButton()
    {
        if (card.BaseData.StoryOpen != 0) GlobalUI.ShowShortMessage(Say(Texts.NotMetYet));
        else GlobalUI.Get<CardStoryListPopup>().Apply(card.BaseData.ReferenceID);
    }

    // ---- costumes ----

    void SetCostumeList()
    {
        custumeItems.Show(SkinTBL.GetSkinList(card.BaseData.ReferenceID) ?? []);
        ShowCostume();
    }

    public void onClickCustumePreview(int id)
    {
        custumeId = id;
        Wears(id);
        ShowCostume();
    }

    void ShowCostume()
    {
        var id = Costume;
        if (SkinTBL.GetData(id) is not { } costume) return;
        custumeItems.Selected = custumeItems.Items.ToList().IndexOf(costume);
        skinText.Text = StringTBL.GetData(costume.NameID);
        var (stats, values) = (costume.buffType, costume.buffValue);
        var flat = values[0] > 0 ? $"{UIUtil.GetStatusString(stats[0])} +{values[0]}{(custumeId > 0 ? " / " : " \n ")}" : "";
        stateText.Text = stats[0] == STAT_TYPE.None ? ""
            : flat + Say(Texts.ForAll, UIUtil.GetStatusString(stats[1]), values[1] / 100f);
        changeButton.Text = StringTBL.GetData(CostumeItem.IsOwned(costume) ? Texts.Change : Texts.GetCostume);
        changeButton.SetButtonActive(id != card.SkinID);
    }

    void onClickChangeCustume()
    {
        if (SkinTBL.GetData(custumeId) is not { } costume) return;
        if (CostumeItem.IsOwned(costume)) NetManager.SetCardSkin(card.CardKey, custumeId == card.BaseData.SkinID ? 0 : custumeId,
            Received);
        else TradeShopUI.Visit(TradeShopType.CostumeShop, GlobalUI.Get<PlayerInfoUI>(), custumeId);
    }
}
