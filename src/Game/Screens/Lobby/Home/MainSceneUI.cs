namespace Nivra.Game;

/// <summary>
/// The lobby, home between all journeys. Each return shows who is there today, looks at what waits, and asks the server for news.
/// </summary>
public sealed partial class MainSceneUI : baseUI
{
    /// <summary>What wants the player's attention when he comes home: one after the other, never over each other.</summary>
    readonly Queue<Action> prompts = new();

    Sequence? loading;

    public MainSceneUI() => eSubType = UI_SUBTYPE.DEFAULT;

    static StageManager Stages => StageManager.I;
    static int Reached => Stages.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL);

    protected override void Created() => NetManager.Closing += SetServerMaintenance;
    protected override void Destroyed() => NetManager.Closing -= SetServerMaintenance;

    /// <summary>The servers close soon; it stays to be read until they do.</summary>
    public void SetServerMaintenance(string desc)
    {
        ServerMaintenance.Show();
        ways.Place = Place.Fill(top: Style.TopBar + ServerMaintenance.Size.Y);
        ServerMaintenanceMsg.Text = desc;
    }

    public void Apply() => OnEnter();

    protected override void Init()
    {
        ground.Apply();
        SelectNextStages();
        prompts.Clear();
        // Who only passes through on his way to the shop is told when he comes back.
        if (MainScene.Starttype == MainScene.StartType.None && GlobalUI.NextUIType != UI_TYPE.ShopPopup
            && !TutorialUI.Offer(TUTORIAL_CONDITION_TYPE.ENTER_LOBBY)) Prompt();
        LoadNews();
    }

    /// <summary>Also when a popup has gone: then comes what waited behind it.</summary>
    protected internal override void OnReveal()
    {
        ShowNews();
        // An offer may have run out while it waited, and then opens nothing.
        while (GlobalUI.BackList.Count == 0 && prompts.TryDequeue(out var next)) next();
    }

    /// <summary>From a popup: the missions may have moved on.</summary>
    protected internal override void OnReturn() => LoadMissionList();

    /// <summary>The day brings a talk, gifts and missions; a prompt that waits keeps waiting.</summary>
    protected internal override void OnNewDay() => LoadNews();

    void LoadNews()
    {
        loading?.Stop();
        loading = this.Run(LoadDataList());
    }

    void Prompt()
    {
        if (ContentsManager.IsReached(CONTENT_OPEN_STAGE_TYPE.SUMMON_AND_LOBBY_BUTTON)
            && GameOption.bTodayNotice(TODAY_TYPE.NOTICE))
            prompts.Enqueue(GlobalUI.Get<NoticePopup>().Apply);
        if (PackageManager.I.isHotDealOpen) prompts.Enqueue(onClickHotdeal);
        if (PlayerData.I.GameReview == 0 && Reached >= DefaultDataTBL.GetData(DefaultData.assessment_guidance_stage))
            prompts.Enqueue(() => GlobalUI.ShowUI(UI_TYPE.ReviewPopup));
    }

    /// <summary>The map opens at the first stage that is still to be won.</summary>
    static void SelectNextStages()
    {
        Stages.ApplyStage(STAGE_DIFFICULTY_TYPE.NORMAL, NextStage.ReferenceID);
        var hard = Stages.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.HARD);
        Stages.ApplyStage(STAGE_DIFFICULTY_TYPE.HARD, HardStageTBL.GetData(hard) is not { } last ? HardStageTBL.GetFirstStageID()
            : last.NextStageID != 0 ? last.NextStageID : hard);
    }

    /// <summary>After the last stage it stays that one.</summary>
    static StageReferenceData NextStage => StageTBL.GetData(Reached) is not { } last
        ? StageTBL.GetData(StageTBL.GetFirstStageID())!
        : StageTBL.GetData(last.NextStageID) ?? last;

    // ---- the buttons ----

    public void onClickStage()
    {
        // The button names the next normal stage, whatever was fought last.
        Stages.m_DiffcultyType = STAGE_DIFFICULTY_TYPE.NORMAL;
        MainScene.OnField();
    }

    void onClickMissionUI() => LoadMissionList(() =>
    {
        World.Platform.Note("MAIN_MISSION");
        GlobalUI.Get<MissionUI>().Apply(MissionUIType.Main);
    });

    void onClickGuide() => NetManager.MissionList(MissionCategory.Guide, worked =>
    {
        if (worked) GlobalUI.Get<MissionUI>().Apply(MissionUIType.Guide);
    });

    void onClickMail() => NetManager.GetMailList(worked =>
    {
        if (worked) GlobalUI.Get<MailUI>().Apply();
    });

    void onClickExchangeShop() => NetManager.TradeShopInfo(worked =>
    {
        if (!worked) return;
        World.Platform.Note("MAIN_SHOP_EXCHANGE");
        GlobalUI.Get<TradeShopUI>().Apply(TradeShopType.ExchangeShop);
    });

    /// <summary>The board opens with what is known, whatever the server refuses.</summary>
    void onClickAttendanceUI()
    {
        World.Platform.Note("MAIN_ATTENDANCE_CHECK");
        NetManager.EventMissionInfo(ofPasses: true,
            _ => NetManager.EventMissionInfo(ofPasses: false, _ => GlobalUI.Get<AttendanceUI>().Apply()));
    }

    void OnClickCashShop() => GlobalUI.Get<ShopPopup>().Apply(CashShopType.Event_Package);

    void onClickFirstBuyBenefit() => GlobalUI.Get<FirstBuyBenefitPopup>().Apply();

    void onClickHotdeal()
    {
        PackageManager.I.isHotDealOpen = false;
        // What is bought comes by mail.
        GlobalUI.Get<HotDealPopup>().Apply(() => NetManager.GetMailList(worked => { if (worked) ShowNews(); }));
    }

    public void RefreshARTime() => idle.SetUp();

    /// <summary>What waits is asked for once a minute at most; in between the last answer is shown.</summary>
    public void onClickAccumulatedPopup()
    {
        if (StageTBL.GetData(Reached) == null) GlobalUI.ShowShortMessage(Say(Texts.ClearAStageFirst));
        else if (!PlayerData.I.IsARRequest()) GlobalUI.Get<AccumulatedRewardPopup>().Apply();
        else NetManager.AccumulatedRewardSet(worked =>
        {
            if (worked) GlobalUI.Get<AccumulatedRewardPopup>().Apply();
        });
    }
}
