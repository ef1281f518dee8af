namespace Nivra.Game;

/// <summary>What the chest has gathered, how fast it fills, and a quick filling a few times a day.</summary>
public sealed partial class AccumulatedRewardPopup : baseUI, IUpdate
{
    int shown;

    /// <summary>Asked in each frame: for how long the chest fills takes more to find out, and leaves garbage.</summary>
    static int Second => Player.AR_ElapsedTimeSec + (int)Player.ARTimer.ELAPSED_TIME;

    static PlayerData Player => PlayerData.I;

    /// <summary>One free filling a day, and more with monthly passes.</summary>
    static int Free => 1 + PackageManager.I.AddMonthlyTypeValue(MonthlyType.Accumulated_Fast_Free);

    public static bool FreeLeft => Player.FAR_RecvCount < Free;

    public override void Sample() => NetManager.AccumulatedRewardSet(_ => Apply());

    public void Apply()
    {
        rewardGridView.Offset = default;
        Open();
        shown = 0; // what is known may be older than the first full minute
    }

    protected override void Init() => FastRewardPopup.Hide();

    protected internal override void OnReveal()
    {
        fastButton.SetButtonNotifyCation(FreeLeft);
        var rewards = Rewards.SetDropItemListSort(StageManager.I.AccumulatedRewardList);
        rewardGridView.Show(rewards);
        nothing.On = rewards.Count == 0;
        receive.SetButtonNotifyCation(rewards.Count > 0);
        text_MaxTime.Text = Say(Texts.ChestHolds, PlayerData.MaxIdleSeconds / 3600);
        ShowRates();
        ShowFast();
        ShowTime();
    }

    /// <summary>What a minute brings at the furthest stage; green while the lab adds to it.</summary>
    void ShowRates()
    {
        if (StageTBL.GetData(StageManager.I.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL)) is not { } stage) return;
        place.Sprite = Icons.Map(stage.ThemaIndex);
        foreach (var (i, each) in IdleYield.OfMinute(stage, Player.ResourceLabLevel).Index())
            rates[i].Show(each, raised: i > 0 && Player.ResourceLabLevel > 1);
    }

    void ShowTime()
    {
        shown = Second;
        text_ElapsedTime.Text = $"[{UIUtil.GetTimeEx(Player.GetARElapsedTimeSec(), alwaysHours: true)}]";
        gauge.Value = Player.GetARRemainTimeRate();
        text_FR_RemainTime.Text = Say(Texts.RefillsIn, UIUtil.GetTimeMin(Math.Max(0, Player.dailyTimer.REMAIN_TIME)));
    }

    public void Update()
    {
        if (shown == Second) return;
        // The first minute after a claim is full. Asked once only: a refusal would come again and again.
        if (nothing.On && shown < 60 && Second >= 60) NetManager.AccumulatedRewardSet(Refresh);
        ShowTime();
    }

    void OnClick_Reward()
    {
        if (StageManager.I.AccumulatedRewardList.Count == 0) GlobalUI.ShowOKPupUp(Say(Texts.ChestIsEmpty));
        else NetManager.AccumulatedRewardGet(Refresh);
    }

    // ---- the quick filling ----

    void ShowFast()
    {
        var left = DefaultDataTBL.GetData(DefaultData.fast_reward_day_count_basic) - Player.FAR_RecvCount
            + PackageManager.I.AddMonthlyTypeValue(MonthlyType.Accumulated_Fast_Count);
        text_FR_RemainCount.Text = Say(Texts.LeftToday, Math.Max(0, left));
        btn_FR_Recv.SetButtonActive(left > 0);
        btn_FR_Recv.SetButtonNotifyCation(left > 0 && FreeLeft);
        if (left <= 0) btn_FR_Recv.SetPrice("", "-");
        else if (FreeLeft) btn_FR_Recv.SetPrice("", Say(Texts.Free));
        else
        {
            var cost = DefaultDataTBL.PriceOfMore(DefaultData.fast_reward_add_play_ruby_1, Player.FAR_RecvCount - Free);
            btn_FR_Recv.SetPrice(Icons.Ruby, $"{cost:N0}", cost > Player.Cash);
        }
    }

    void OnClick_FastReward()
    {
        FastRewardPopup.Hide();
        NetManager.FastAccumulatedRewardGet(Refresh);
    }

    protected override bool CloseInnerPage() => FastRewardPopup.Dismiss();

    /// <summary>The missions may have moved on.</summary>
    protected override void OnClosed()
    {
        var bar = GlobalUI.Get<TopbarUI>();
        if ((bar.CurrentScene ?? bar.mainscene) is { isActiveUI: true } beneath) beneath.OnReturn();
    }
}
