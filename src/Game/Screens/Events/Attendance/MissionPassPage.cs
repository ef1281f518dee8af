/*
 * Shows a pass with its steps, claims their presents and sells the pass. The number given at the
 * start chooses between level and stage; when the first pass is cleared, IsFollowing moves Group
 * and SubEvent on together, so that lists, requests and product all turn to the second.
 * PassStepCell draws a step, and its PassReward parts send a touch through the grid back to this
 * page. Progress isn't kept here but read from EventManager and PackageManager each time.
 */
namespace Nivra.Game;

/// <summary>Presents along the player's way, one for everybody and further ones for those who bought the pass.</summary>
sealed class MissionPassPage : AttendancePage
{
    /// <summary>The events of the first passes; those that follow have the next numbers.</summary>
    const int ByLevel = 9300, ByStage = 9400;

    readonly int number;
    readonly Grid<EventMissionPassData, PassStepCell> missionListView;
    readonly Label currentText;
    readonly UI_Button buyButton;

    /// <param name="number">1 grows with the player's level, 2 with his stages.</param>
    public MissionPassPage(int number, Action<bool> refresh) : base(number == 1 ? "menu/season_pass" : "menu/stages", refresh)
    {
        this.number = number;
        // Any number but 1 is treated as the stage pass, here and in SubEvent, so a third kind
        // would need its own case in both.
        var (title, guide, current, rules) = number == 1
            ? (Texts.LevelPass, Texts.AboutLevelPass, Texts.YourLevel, Texts.LevelPassRules)
            : (Texts.StagePass, Texts.AboutStagePass, Texts.YourStage, Texts.StagePassRules);
        Node.Add(
            ShopPopup.Banner(Place.Top(224), out var picture,
                Headline(title), Strong(guide, Place.TopLeft(28, 62, 400, 28), Style.Small, Align.Left, Style.Gold),
                Text(rules, Place.TopLeft(28, 94, 380, 52), 18, Align.TopLeft, wrap: true),
                Group(Place.BottomLeft(24, 20, 196, 48), new Box { Color = Style.Shade, Radius = 24 }.At(Place.Fill()),
                    Text(current, Place.Fill(left: 16, right: 64), 18, Align.Left),
                    currentText = Strong("", Place.Right(64, from: 16), align: Align.Right)),
                buyButton = Button("", Verb.Buy, Place.BottomLeft(232, 8, 184, 68), BuyItem)),
            missionListView = List<EventMissionPassData, PassStepCell>(Place.Fill(top: 228), 104));
        picture.Sprite = $"attendance_pass_{number}";
        // What arrives is a mission's id, not a place in the list, because PassStepCell chooses
        // with Item.missionID.
        missionListView.Chosen = mission => NetManager.EventMissionPassReward(SubEvent, mission, refresh);

        static Node Headline(int title)
        {
            var heading = Heading(title, Place.TopLeft(28, 16, 400, 48));
            heading.Align = Align.Left;
            return heading;
        }
    }

    /// <summary>When everything is taken, a second pass follows.</summary>
    bool IsFollowing => EventManager.I.IsGetMissionPassClear(number);

    /// <summary>
    /// The key to EventManager's lists. The second passes come after both first ones: 1 becomes 3,
    /// and 2 becomes 4.
    /// </summary>
    int Group => IsFollowing ? number + 2 : number;

    /// <summary>
    /// The key for the server and the shop, where the second pass is the next number: 9300 becomes
    /// 9301, and 9400 becomes 9401. It has to change at the same moment as Group, or the page would
    /// show one pass and claim from the other.
    /// </summary>
    int SubEvent => (number == 1 ? ByLevel : ByStage) + (IsFollowing ? 1 : 0);

    /// <summary>
    /// Null when the pass has no product; the buy button is then hidden and BuyItem does nothing.
    /// </summary>
    CashShopProductReferenceData? Product => CashShopProductTBL.GetMissionPass(SubEvent);

    public override void Show()
    {
        currentText.Text = number == 1 ? $"<size=24><color=#F9D104>{PlayerData.I.UserLevel:n0}</color></size>"
            : $"<size=24><color=#B55CF9>{StageManager.I.CurrentStageText()}</color></size>";
        missionListView.Show(EventManager.I.GetMissionPassList(Group));
        // Hidden once the pass is owned, though the price is still set as long as there is a
        // product.
        buyButton.Node.On = Product != null && !PackageManager.I.HasMissionPass(SubEvent);
        if (Product is { } product) buyButton.SetPrice(product);
    }

    public override void Rewind() => missionListView.GoTo(0);

    public override (string Text, bool Active, bool Waits) Offer
    {
        get
        {
            // Asks for the whole group, free and bought presents alike going by one answer. It
            // serves as both Active and Waits, so the button can be pressed exactly when it has a
            // badge.
            var waits = EventManager.I.IsGetMissionPassReward(Group);
            return (StringTBL.GetData(Texts.ClaimAll), waits, waits);
        }
    }

    public override void Receive() => NetManager.EventMissionPassRewardAll(SubEvent, refresh);

    void BuyItem()
    {
        if (Product is not { } pass) return;
        // The missions are fetched again after the purchase and only then is Offer asked, since
        // before that it would judge by the state without the pass. If something is due it is
        // claimed at once, and that request carries the refresh; otherwise the page is refreshed
        // directly.
        PackageManager.I.BuyItem(pass, () => NetManager.EventMissionInfo(ofPasses: false, _ =>
        {
            // Bought before its first step, it has nothing to give yet.
            if (Offer.Active) Receive();
            else refresh(true);
        }));
    }
}

/// <summary>A step of a pass: its goal, the free present, and those of the pass.</summary>
sealed class PassStepCell : Cell<EventMissionPassData>
{
    readonly Image ground, goalIcon;
    readonly Label goal;
    readonly PassReward[] rewards;

    public PassStepCell()
    {
        // The three parts share one action, so touching any present that waits claims by the
        // step's id and not by the single present. Item is read at the touch, which gives the step
        // the cell shows at that moment.
        rewards = [.. Enumerable.Range(0, 3).Select(_ => new PassReward(() => Grid.Choose(Item.missionID)))];
        Node.Add(
            ground = Picture("", Place.Fill()),
            goalIcon = Picture("", Place.MiddleLeft(20, 0, 176, 72), Fit.Contain),
            goal = Strong("", Place.MiddleLeft(84, 0, 96, 48), Style.Large),
            rewards[0].At(Place.MiddleLeft(264, 0, 88, 88)),
            new Box { Color = Style.Faint.Fade(.3f) }.At(Place.MiddleLeft(378, 0, 2, 72)),
            Picture("menu/season_pass", Place.MiddleLeft(404, 0, 48, 48), Fit.Contain),
            rewards[1].At(Place.MiddleLeft(476, 0, 88, 88)), rewards[2].At(Place.MiddleLeft(576, 0, 88, 88)));
    }

    public override void Show(EventMissionPassData step)
    {
        (goalIcon.Sprite, goal.Color, goal.Text) = step.data.type == MissionPassType.LEVEL
            ? ("benefit_level_icon", Style.Dark, $"{step.data.value}")
            : ("benefit_stage_icon", Color.White,
                StageTBL.GetData(step.data.value) is { } stage ? StageManager.CovertTitle(stage) : "데이터 없음");
        // The first present is the free one; the other two belong to the pass and share its flags.
        // isReward and isPassReward mean taken, isGetReward and isGetPassReward mean due. The step
        // must bring at least three entries, and unused ones are of kind NONE.
        rewards[0].Show(step.data.rewardItems[0], step.isReward, step.isGetReward);
        for (var i = 1; i < rewards.Length; i++)
            rewards[i].Show(step.data.rewardItems[i], step.isPassReward, step.isGetPassReward);
        // One due present is enough to light the row, but it fades only when both sides are taken.
        // Without the pass, a step whose free present is gone therefore stays plain.
        ground.Sprite = step.isGetReward || step.isGetPassReward ? "panels/list_row_selected"
            : step.isReward && step.isPassReward ? "panels/list_row_disabled" : "panels/list_row";
    }
}

/// <summary>A present that is taken by touching it.</summary>
sealed class PassReward : Component
{
    readonly UI_ItemInfo item = new();
    readonly Node done, issue;
    readonly Action take;
    bool waits;

    public PassReward(Action take)
    {
        this.take = take;
        item.Scale = .76f;
        Node.Add(
            item,
            done = Picture("marks/done", Place.At(0, 0, 56, 56), Fit.Contain),
            issue = Badge(Place.TopRight(-4, -4, 28, 28)),
            Pressable(Place.Fill(), Press));
    }

    public void Show(DropItem_Info reward, bool taken, bool due)
    {
        // Kind NONE hides the part and leaves the rest of it as it was, so a step with fewer
        // presents shows a gap.
        Node.On = reward.eType != REWARD_ITEM_TYPE.NONE;
        if (!Node.On) return;
        item.SetUp(reward);
        item.Node.Opacity = taken ? .4f : 1;
        (done.On, issue.On, waits) = (taken, due, due);
    }

    void Press()
    {
        // Follows the flag of the last Show, so a touch does what the badge promises. The flag
        // doesn't change here; a claimed present stays due until the page is shown again.
        if (waits) take();
        else ItemTips.Show(item, item.Info, held: false);
    }
}
