/*
 * Shows the points earned on a daily or weekly tab as a gauge, with presents standing along it.
 * MissionUI calls Show with the tab, which reads the reward steps from MissionManager, moves the
 * gauge and places one MissionPointReward per step. A press on a present that is ready travels
 * through Chosen back to MissionUI, which claims it; other presents open a tip with their
 * contents. Waits is worked out in Show, so it must be read after it.
 */
namespace Nivra.Game;

/// <summary>The points that missions have brought today or this week, and the presents along the way to a hundred.</summary>
sealed class MissionPoints : Component
{
    public const float Height = 188;

    /// <summary>
    /// The gauge starts at From, and Way is the distance that All points cover.
    /// </summary>
    const float Way = 500, From = 120;
    const int All = 100;

    /// <summary>
    /// A pool that grows to the longest list seen; presents beyond the current steps are hidden,
    /// not removed.
    /// </summary>
    readonly List<MissionPointReward> rewards = [];
    readonly UI_ProgressBar gauge;
    readonly ThingPicture point;
    readonly Label total, note;

    public MissionPoints() => Node.Add(
        Picture("panels/inner_panel", Place.Fill()),
        point = new ThingPicture().At(Place.TopLeft(16, 16, 76, 76)),
        total = Count(Place.TopLeft(16, 100, 76, 40), Style.Large, Align.Middle),
        gauge = Bar("gold", Place.TopLeft(From, 96, Way + 16, 20), text: false),
        note = Text("", Place.Bottom(28, up: 6, side: 16), Style.Small, color: Style.Faint));

    /// <summary>Hears the id of a present that is to be taken.</summary>
    public Action<int>? Chosen { get; set; }

    /// <summary>
    /// True when a step of the tab last shown has a reward to take; MissionUI lights its button for
    /// claiming all by it.
    /// </summary>
    public bool Waits { get; private set; }

    /// <summary>
    /// Any tab but the weekly one gets the daily rewards, so achievements must not be asked for
    /// here.
    /// </summary>
    public static MissionCategory RewardsOf(MissionCategory tab) =>
        tab == MissionCategory.Weekly ? MissionCategory.WeeklyReward : MissionCategory.DailyReward;

    /// <summary>The points have no item of their own: these two lend them their pictures.</summary>
    public static int PictureOf(MissionCategory earned) => earned == MissionCategory.Daily ? 100052 : 100053;

    public void Show(MissionCategory tab)
    {
        // The order matters: the last step, with the highest goal, supplies the total below.
        var steps = MissionManager.I.GetMissionList(RewardsOf(tab)).OrderBy(step => step.needCount).ToList();
        point.Thing = new(REWARD_ITEM_TYPE.MISSION_POINT, PictureOf(tab));
        // The points are read from the step's own count; without steps they are 0.
        var points = steps.Count > 0 ? steps[^1].count : 0;
        total.Text = $"{points}";
        note.Text = Say(tab == MissionCategory.Weekly ? Texts.GoneAfterSunday : Texts.GoneAtMidnight);
        // 40 points give .4; the division has to be in float, or anything below 100 would become
        // 0.
        gauge.Bar.Value = points / (float)All;
        Waits = steps.Exists(step => step.state == MissionState.Reward);
        // The lambda looks up Chosen at the press, so the handler may be set or changed after the
        // present was made.
        while (rewards.Count < steps.Count)
        {
            var reward = new MissionPointReward(id => Chosen?.Invoke(id));
            rewards.Add(reward);
            Node.Add(reward);
        }
        for (var i = 0; i < rewards.Count; i++)
        {
            rewards[i].Node.On = i < steps.Count;
            if (i >= steps.Count) continue;
            // A step at 50 points stands at 120 + 50 * 500 / 100 - 36 = 334. Taking off 36 brings
            // the middle of the 76 wide present close to its mark at 370.
            rewards[i].Node.Place = Place.TopLeft(From + steps[i].needCount * Way / All - 36, 14, 76, 140);
            rewards[i].SetUp(steps[i]);
        }
    }
}

/// <summary>A present for so many points.</summary>
sealed class MissionPointReward : Component
{
    readonly Image bgImage, iconImage;
    readonly Label valueText, count;
    readonly Node getObj, issueObj;
    readonly Action<int> take;
    /// <summary>
    /// Empty until SetUp, which Show calls for each present it turns on.
    /// </summary>
    MissionData data = null!;
    ArenaItemTipPopUp? tip;

    public MissionPointReward(Action<int> take)
    {
        this.take = take;
        Node.Add(Pressable(Place.Fill(), onClickIcon,
            bgImage = Picture("", Place.Top(76)), iconImage = Picture("", Place.TopMiddle(0, 12, 52, 52), Fit.Contain),
            count = Count(Place.Top(72, side: 4), 18),
            getObj = Picture("marks/done", Place.TopMiddle(0, 12, 52, 52), Fit.Contain),
            valueText = Count(Place.Bottom(28, up: 4), Style.Small, Align.Middle),
            issueObj = Badge(Place.TopRight(-4, -4, 28, 28))));
    }

    public void SetUp(MissionData mission)
    {
        data = mission;
        // Only the first reward is pictured, and there must be one; the tip lists the others too.
        var reward = mission.rewards[0];
        iconImage.Sprite = Icons.Of(reward.eType, reward.nID);
        iconImage.Color = mission.state == MissionState.Clear ? Color.Gray : Color.White;
        count.Text = UIUtil.GetValueToString(reward.nCount);
        // The number of the state is part of the picture's name, so renumbering MissionState would
        // pick other pictures.
        bgImage.Sprite = $"stage_star_rewards_bg_{(int)mission.state}";
        valueText.Text = $"{mission.needCount}";
        getObj.On = mission.state == MissionState.Clear;
        issueObj.On = mission.state == MissionState.Reward;
    }

    /// <summary>
    /// A reward that waits is taken at once. In other states the tip opens beside the picture, with
    /// the rewards up to the first NONE.
    /// </summary>
    void onClickIcon()
    {
        if (data.state == MissionState.Reward) take(data.index);
        else (tip = GlobalUI.Get<ArenaItemTipPopUp>())
            .Apply(bgImage, [.. data.rewards.TakeWhile(reward => reward.eType != REWARD_ITEM_TYPE.NONE)]);
    }

    protected override void Deactivated()
    {
        // The tip is a window of its own and would stay open after this present is gone. Alive
        // covers both no tip and one that no longer exists.
        if (tip.Alive()) tip.Close();
        tip = null;
    }
}
