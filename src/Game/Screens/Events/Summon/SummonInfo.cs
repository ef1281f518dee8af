namespace Nivra.Game;

/// <summary>
/// The page of a banner: who may answer, what a call costs, and how far it is to the meeting that is sure to come.
/// </summary>
sealed partial class SummonInfo : Component, IUpdate
{
    /// <summary>Seconds after which an ended choice may be asked for again.</summary>
    const double NextQuestion = 60;

    summon_Info banner = null!;
    double asked = double.NegativeInfinity;
    int shown;

    SummonListRefData Row => banner.SummonData;

    public void Apply(summon_Info info)
    {
        banner = info;
        backdrop.Apply(info);
        var everybody = info.ForEverybody();
        (title.Node.On, guest.On, mileageObj.On, charInfo.On, pityText.Node.On) =
            (everybody, !everybody, !everybody, !everybody, everybody);
        title.Text = StringTBL.GetData(Row.nNameID);
        pityText.Text = Say(Texts.UntilSure, Row.nCount_mileage - info.nStackCount);
        one.Text = Say(Row.OfHeroines ? Texts.Once : Texts.WhistleOnce);
        ten.Text = Say(Row.OfHeroines ? Texts.TenTimes : Texts.WhistleTenTimes);
        one.SetPrice(Row.Price(1));
        ten.SetPrice(Row.Price(10));
        if (!everybody) SetMileage();
        SetPeriod();

        adSummonBtn.Node.On = Row.bFreeSummon;
        adSummonBtn.Text = $"{Say(Texts.AdvertSummon)}\n {(AdvertUsed ? 0 : 1)}/1";
        IssueMark.CheckAll();
    }

    void SetMileage()
    {
        var id = banner.Guest();
        var (heroine, aide) = (CharacterTBL.GetData(id), AideTBL.GetData(id));
        mileageObj.On = heroine != null || aide != null;
        if (!mileageObj.On)
        {
            Logger.W($"Summon banner {banner.nID} has no guest {id}");
            return;
        }
        nameText.Text = StringTBL.GetData(heroine?.NameIndex ?? aide!.NameIndex);
        classImg.Sprite = Icons.AideClass(heroine?.Class ?? aide!.Class);
        elementImg.Sprite = Icons.Element(heroine?.Property ?? aide!.Property);
        grade.Sprite = Icons.Grade(heroine?.BoneStar ?? aide!.BoneStar);
        reward.Show(id, heroine?.BoneStar ?? aide!.BoneStar, ofAide: heroine == null);
        gauge.SetProgress(banner.nStackCount, Row.nCount_mileage);
        issueObj.On = banner.isPickUpReward;
    }

    /// <summary>A choice holds for some days, the other banners from one date to another.</summary>
    void SetPeriod()
    {
        shown = banner.SummonTimer.REMAIN_TIME;
        remainText.Node.On = !banner.ForEverybody() && shown < TimeLeft.NoEnd;
        var end = PlayerData.I.ServerTime.AddSeconds(Math.Max(0, shown));
        // The row has the dates of the banner's first time; it may have come again since.
        var later = Math.Round((end - Row.endTime).TotalDays);
        (var start, end) = banner.isSelectPickUp
            ? (end - SummonListTBL.Choosing, end)
            : (Row.startTime.AddDays(later), Row.endTime.AddDays(later));
        remainText.Text = shown <= 0 ? StringTBL.GetData(Texts.EventEnded)
            : $"{StringTBL.GetData(Texts.Period)}\n{Date(start)} ~ {Date(end)}";

        static string Date(DateTime day) => Say(Texts.FullDate, day.Year, day.Month, day.Day);
    }

    /// <summary>When the banner's time is over, another choice stands in its place, or none.</summary>
    public void Update()
    {
        if (banner.ForEverybody()) return;
        if (banner.SummonTimer.REMAIN_TIME / 60 != shown / 60) SetPeriod();
        if (banner.SummonTimer.REMAIN_TIME > 0) return;
        if (!banner.isSelectPickUp) Screen.Apply();
        else if (Time.Real - asked > NextQuestion)
        {
            asked = Time.Real;
            NetManager.GetSelectPickupInfo(worked =>
            {
                if (worked) Screen.Apply();
            });
        }
    }

    static SummonListUI Screen => GlobalUI.Get<SummonListUI>();

    // ---- drawing ----

    /// <summary>Before the player has agreed, the page may have turned to another banner.</summary>
    /// <param name="from">None when it has ended.</param>
    /// <param name="count">1 or 10.</param>
    public static void Draw(summon_Info? from, int count)
    {
        if (from is not { IsOver: false } || from.Undecided()) GlobalUI.ShowOKPupUp(Say(Texts.NotOnSale));
        else if (from.SummonData.Price(count).TooMuch)
            GlobalUI.ShowOKCancelPupUp(StringTBL.GetData(Texts.RubiesForSummon), GlobalUI.Get<TopbarUI>().OnShopRuby);
        else SummonBanners.Confirm(from.SummonData.Price(count), () => Call(from, count, forAdvert: false));
    }

    static void Call(summon_Info from, int count, bool forAdvert) => from.SummonData.Call(count, forAdvert, worked =>
    {
        if (worked) Screen.OnReveal();
    });

    bool AdvertUsed => Row.OfHeroines ? PlayerData.I.isAdNivraSummon : PlayerData.I.isAdAideSummon;

    void OnClickAdSummon()
    {
        var from = banner;
        if (AdvertUsed) GlobalUI.ShowShortMessage(StringTBL.GetData(Texts.AdvertSummonUsed));
        else World.Platform.ShowRewardedAd(() => Call(from, 1, forAdvert: true));
    }

    // ---- what else there is to know ----

    void OnClickProbabilityPopup() => GlobalUI.Get<SummonRatePopup>().Apply(banner);

    static void OnClickPityGuide() => GlobalUI.ShowShortMessage(StringTBL.GetData(Texts.AboutUntilSure));

    void OnClickCharInfo()
    {
        GlobalUI.AddSubSceneBack(Screen);
        if (Row.OfHeroines && InventoryManager.I.GetCardByIdx(banner.Guest()) is { } card)
            GlobalUI.Get<PlayerInfoUI>().Apply(card);
        else if (AideInventoryManager.I.GetCardByIdx(banner.Guest()) is { } aide) GlobalUI.Get<AideInfoUI>().Apply(aide);
        else GlobalUI.DeleteSubSceneBack(Screen);
    }

    /// <summary>The guest comes without a draw once the gauge is full.</summary>
    void OnClickRewardPickUp()
    {
        if (!banner.isPickUpReward)
        {
            var (name, kind) = (nameText.Text, Row.OfHeroines ? REWARD_ITEM_TYPE.CARD : REWARD_ITEM_TYPE.AIDE);
            GlobalUI.Get<ToolTipUI>().Apply(reward, Say(Texts.PieceOf, name), Say(Texts.AboutPiece, name),
                item: new(kind, banner.Guest(), Pieces.OfAGuest));
            return;
        }
        NetManager.SummonPickupReward(banner.nID, worked =>
        {
            if (worked) Screen.OnReveal();
        });
    }
}
