/*
 * Shows one item and shapes the window by its category: a list of contents, a choice of rewards,
 * or a picture of the result. Apply sets all of this up, and chosen carries the amount from then
 * on. Both the amount control and the reward cells, through SetSelectUpdate, change it by way of
 * SetCount, which also updates the button and the result text. OnUseITem turns chosen into the
 * request that fits the category.
 */
namespace Nivra.Game;

/// <summary>
/// An item and what can be done with it: put together, opened, spent. In boxes with a choice the player picks the contents.
/// </summary>
public sealed class ItemInfoPopup : baseUI, IChooseRewards
{
    /// <summary>Time items are gold, star dust or star shards.</summary>
    const int GoldOfTime = 100101, FirstOfTime = 100001, SecondOfTime = 100002;

    const int Columns = 3;
    const float Width = 650, Short = 670, WithList = 740, ChoiceRow = 228;

    readonly UI_ItemInfo picture = new(), result = new();
    Label titleText = null!, descText = null!, countText = null!, resultText = null!;
    UI_ProgressBar material = null!;
    Node box = null!, arrow = null!, resultObj = null!, forGood = null!, inside = null!;
    Grid<DropItem_Info, ItemCell> contents = null!;
    Grid<DropItem_Info, SelectRewardCell> choice = null!;
    UI_Amount amount = null!;
    UI_Button useButton = null!;
    ItemData item = null!;
    List<DropItem_Info> resultItemList = [];
    /// <summary>
    /// How many to use. For things put together it counts results, not pieces; for a box with a
    /// choice it is the sum of all nSelectCount.
    /// </summary>
    long chosen;

    protected override void Layout(Node root) => root.Add(Popup(out box, out titleText, Width, Short, Leave,
        picture.At(Place.TopLeft(0, 0, 112, 112)),
        Group(Place.Top(112),
            descText = Text("", Place.Fill(left: 128, bottom: 32), 22, Align.Left, wrap: true),
            countText = Strong("", Place.BottomLeft(128, 0, 240, 32), align: Align.Left, color: Style.Gold)),
        inside = Panel(Place.Fill(),
            contents = Grid<DropItem_Info, ItemCell>(Place.Fill(8, 4, 8, 4), 5, new(112, 112), gap: 4),
            choice = Grid<DropItem_Info, SelectRewardCell>(Place.Fill(8, 4, 8, 4), Columns, new(184, ChoiceRow - Style.Unit)),
            resultObj = Row(Place.Fill(), gap: Style.Inside, parts: [
                material = Bar("gold", Place.At(0, 0, 200, 36)),
                arrow = Picture("buttons/arrow_right", Place.At(0, 0, 52, 52), Fit.Contain),
                Group(Place.At(0, 0, 160, 160), result.At(Place.TopMiddle(0, 4, 112, 112)),
                    resultText = Strong("", Place.Bottom(40), Style.Large, color: Style.Gold))]),
            forGood = Text(Texts.CombinedForGood, Place.Bottom(28, up: 8), Style.Small, color: Style.Faint)),
        amount = new UI_Amount(SetCount).At(Place.BottomMiddle(0, 88, 544, 104)),
        useButton = Button("", Verb.Use, Place.BottomMiddle(0, 0, 320, Style.ButtonHeight), OnUseITem)
            .WhenGrey(() => choice!.Node.On ? Texts.ChooseAPresent : Texts.NotEnough).Decides()));

    public override void Sample() => Apply(ItemInvenManager.I.Invenlist.First(item =>
        item.refData.MainCategory == ITEM_CATEGORY.SELECT_BOX));

    ITEM_CATEGORY Kind => item.refData.MainCategory;
    bool IsPutTogether => Kind is ITEM_CATEGORY.SUBCARD_MAT or ITEM_CATEGORY.CRAFT;

    public void Apply(ItemData shown)
    {
        item = shown;
        var row = item.refData;
        picture.SetUp(new(REWARD_ITEM_TYPE.ITEM, item.ITEM_ID, Kind == ITEM_CATEGORY.CRAFT ? item.StackCount : 0));
        countText.Text = $"X {UIUtil.GetValueToString(item.StackCount)}";
        (titleText.Text, descText.Text) = (item.NAME, item.DESC);
        useButton.Text = Say(IsPutTogether ? Texts.Combine : Texts.UseItem);
        useButton.SetButtonNotifyCation(item.IsComplete);

        // For things put together SubCategory is the number of pieces for one result: 25 pieces at
        // 10 each allow 2. A SubCategory of 0 counts as 1 and avoids a division by zero.
        var most = !IsPutTogether ? item.StackCount : row.SubCategory == 0 ? 1 : item.StackCount / row.SubCategory;
        // && binds before ||: boxes and time items can be counted whatever their CategoryValue,
        // things put together only when it is not 0.
        var counts = Kind is ITEM_CATEGORY.RANDOM_BOX or ITEM_CATEGORY.TIME || IsPutTogether && row.CategoryValue != 0;
        amount.Node.On = counts;
        inside.Place = Place.Fill(top: 128, bottom: counts ? 208 : 88);
        // The lower end is normally 1, but falls to 0 when there are too few pieces for even one.
        amount.SetRange(Math.Min(1, most), most, most);
        // A box with a choice starts at 0 because the player hands the boxes out reward by reward;
        // the rest start with everything.
        chosen = Kind == ITEM_CATEGORY.SELECT_BOX ? 0 : most;

        (contents.Node.On, choice.Node.On) = (Kind is ITEM_CATEGORY.RANDOM_BOX or ITEM_CATEGORY.SUMMON_CARD,
            Kind == ITEM_CATEGORY.SELECT_BOX);
        resultObj.On = IsPutTogether || Kind == ITEM_CATEGORY.TIME;
        material.Node.On = arrow.On = IsPutTogether;
        forGood.On = Kind == ITEM_CATEGORY.SUBCARD_MAT;
        if (IsPutTogether) material.SetProgress(item.StackCount, row.SubCategory);
        result.SetUp(new(REWARD_ITEM_TYPE.ITEM, Result(row)));
        // Must come before the resize, as ChoiceHeight counts this list.
        resultItemList = Contents(row);
        if (choice.Node.On) choice.Show(resultItemList);
        else contents.Show(resultItemList);
        contents.GoTo(0);
        choice.GoTo(0);
        // For a choice of 7 rewards, (7 + 3 - 1) / 3 gives 3 rows, so the height is 344 + 3 * 228
        // = 1028.
        box.Resize(Width, choice.Node.On ? ChoiceHeight : contents.Node.On ? WithList : Short);
        SetCount(chosen);
        OnEnter();
    }

    /// <summary>More than three rows are scrolled.</summary>
    float ChoiceHeight => 344 + ChoiceRow * Math.Clamp((resultItemList.Count + Columns - 1) / Columns, 1, 3);

    /// <summary>
    /// A time item shows the goods it turns into, chosen by SubCategory. Others show the item named
    /// by CategoryValue, or themselves when that is 0.
    /// </summary>
    int Result(ItemReferenceData row) => Kind == ITEM_CATEGORY.TIME
        ? row.SubCategory switch { 1 => GoldOfTime, 2 => FirstOfTime, _ => SecondOfTime }
        : row.CategoryValue != 0 ? row.CategoryValue : row.ReferenceID;

    /// <summary>
    /// Builds new entries at each call, so counts picked earlier do not carry over. nSelectMaxCount
    /// is the whole stack, which lets one reward take all the boxes. A missing summon table gives
    /// an empty list.
    /// </summary>
    List<DropItem_Info> Contents(ItemReferenceData row) => Kind switch
    {
        ITEM_CATEGORY.SELECT_BOX or ITEM_CATEGORY.RANDOM_BOX => [.. ItemBoxTBL.GetItemBoxGroupList(row.CategoryValue)
            .Select(part => new DropItem_Info(part.ItemType, part.ItemID, part.ItemCount) { nSelectMaxCount = item.StackCount })],
        ITEM_CATEGORY.SUMMON_CARD => [.. ((row.SubCategory == 1 ? SummonDetailTBL.GetSummonDetail(row.CategoryValue)
            : AideSummonDetailTBL.GetSummonDetail(row.CategoryValue))
            ?.ItemList ?? []).SelectMany(grade => grade)
                .Select(card => new DropItem_Info(row.SubCategory == 1 ? REWARD_ITEM_TYPE.CARD : REWARD_ITEM_TYPE.AIDE,
                card.nCardID, 20))],
        _ => [],
    };

    void SetCount(long count)
    {
        chosen = count;
        useButton.SetButtonActive(count > 0);
        // Time items show the yield, not the count: at 50 gold a step an hour is 60 * 50 = 3000,
        // so 3 items read as 9000. Without data for the stage it is 0.
        resultText.Text = UIUtil.GetValueToString(Kind == ITEM_CATEGORY.TIME ? count * AnHour() : count);
    }

    /// <summary>Time items give what the idle reward gathers in an hour at the furthest stage.</summary>
    long AnHour() => StageTBL.GetData(StageManager.I.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL)) is not { } stage ? 0
        : 60 * item.refData.SubCategory switch { 1 => stage.Accumulate_Gold, 2 => stage.Accumulate_RewardCount,
            _ => stage.Accumulate_RewardCount_2 };

    /// <summary>All choices together are as many as there are boxes.</summary>
    public void SetSelectUpdate(int index, long by)
    {
        // The cap below cuts a step to the boxes left: with 10 boxes and 8 given out, +5 becomes
        // +2. Steps down pass unchanged.
        var entry = resultItemList[index];
        by = Math.Min(by, item.StackCount - chosen);
        // A step that would take this reward below zero is dropped whole, not shortened.
        if (entry.nSelectCount + by >= 0)
        {
            entry.nSelectCount += by;
            SetCount(chosen + by);
        }
        // Runs even when nothing changed, so that a slider pulled too far goes back to the true
        // count.
        choice.Refresh();
    }

    void OnUseITem()
    {
        switch (Kind)
        {
            // The request counts pieces, not results: 2 results at 10 pieces each send 20.
            case ITEM_CATEGORY.SUBCARD_MAT or ITEM_CATEGORY.CRAFT: NetManager.SetItemMix(item.ItemKey,
                chosen * item.refData.SubCategory); break;
            case ITEM_CATEGORY.SELECT_BOX: NetManager.UseItemBox(item.ItemKey, chosen, resultItemList); break;
            case ITEM_CATEGORY.RANDOM_BOX: NetManager.UseItemBox(item.ItemKey, chosen, []); break;
            case ITEM_CATEGORY.TIME: NetManager.UseItemTimeGoods(item.ItemKey, chosen); break;
        }
        Close();
    }
}
