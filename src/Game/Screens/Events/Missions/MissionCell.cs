/*
 * Draws one mission as a row and offers the one action that suits its state. Show derives
 * everything from the mission's state and type, and is called again when the grid gives the cell
 * another mission, so nothing may be left over from the one before. Claiming goes to the grid's
 * Chosen handler, while moving on and watching an advert are handled here.
 */
namespace Nivra.Game;

/// <summary>
/// A mission: how far it is, what it gives, and the way on. Its list hears the mission's id when the reward is to be taken.
/// </summary>
public sealed class MissionCell : Cell<MissionData>
{
    /// <summary>
    /// MissionUI also reckons with this height for the main mission of a guide page.
    /// </summary>
    public const float Height = 128;

    /// <summary>
    /// Side of a gift as it is seen, in the row and when room for the title is worked out.
    /// </summary>
    const float Gift = 84;

    readonly Image ground;
    readonly Label titleText;
    readonly UI_ProgressBar progress;
    /// <summary>
    /// Three places for gifts are made once; Show hides those that a mission does not fill.
    /// </summary>
    readonly UI_ItemInfo[] rewardItem = [new(), new(), new()];
    readonly Node readyObj, clearObj, row;
    readonly UI_Button moveObj, rewardObj, adsObj;

    public MissionCell()
    {
        // The buttons and the waiting text share this place, so Show must leave no more than one
        // of them on.
        var at = Place.MiddleRight(16, 0, 132, 64);
        Node.Add(
            ground = Picture("panels/list_row", Place.Fill()),
            titleText = Strong("", Place.Fill(), align: Align.Left),
            progress = Bar("sky", Place.BottomLeft(20, 22, 232, 32)),
            row = Row(Place.MiddleRight(160, 0, 264, 88), gap: 4, align: 1, parts: [.. rewardItem.Select(item => item.Node)]),
            readyObj = Text(Texts.OnTheWay, at, Style.Small, color: Style.Faint),
            moveObj = Button(Texts.Go, Verb.Go, at, onClickMove),
            rewardObj = Button(Texts.Claim, Verb.Claim, at, () => Grid.Choose(Item.index)),
            adsObj = Button(Texts.WatchAd, Verb.WatchAd, at, onClickPlayAD),
            clearObj = Picture("marks/done", Place.MiddleRight(48, 0, 68, 68), Fit.Contain));
        foreach (var item in rewardItem)
        {
            // Each gift is laid out at 112 and then scaled by 84 / 112 = .75, so its inner parts
            // keep their proportions.
            item.Node.Resize(112, 112);
            item.Scale = Gift / 112;
        }
    }

    public override void Show(MissionData mission)
    {
        titleText.Text = mission.titleText;
        // The bar stops at the goal while the text does not: 7 of 5 fills it as 5 of 5 and reads
        // (7 / 5).
        progress.SetProgress(Math.Min(mission.count, mission.needCount), mission.needCount);
        progress.Text = $"({mission.count:N0} / {mission.needCount:N0})";
        progress.Sprite = mission.state == MissionState.Ready ? "panels/bar_fill_sky" : "panels/bar_fill_green";
        // Ready means still under way here; a reward that can be taken has the state Reward.
        var (open, advert) = (mission.state == MissionState.Ready, mission.missionType == MISSION_TYPE.AD_Play);
        var leads = GlobalUI.IsMissionMovePage(mission);
        // While a mission is under way, an advert goes before a way to another page, and the plain
        // text is left for missions with neither. The conditions exclude each other, so one of the
        // three shows.
        readyObj.On = open && !leads && !advert;
        moveObj.Node.On = open && leads && !advert;
        adsObj.Node.On = open && advert;
        rewardObj.Node.On = mission.state == MissionState.Reward;
        clearObj.On = mission.state == MissionState.Clear;
        // So does the mission that closes a page of the guide.
        var outstanding = rewardObj.Node.On || mission.missionType == MISSION_TYPE.Guide_Mission_Clear_Level;
        // Clear is asked first, so a finished mission looks spent even if its type would make it
        // stand out.
        ground.Sprite = clearObj.On ? "panels/list_row_disabled" : outstanding ? "panels/list_row_selected" : "panels/list_row";
        for (var i = 0; i < rewardItem.Length; i++)
        {
            // A place is empty when the array ends before it or when it holds NONE; the bounds
            // check has to come first.
            rewardItem[i].Node.On = i < mission.rewards.Length && mission.rewards[i].eType != REWARD_ITEM_TYPE.NONE;
            if (rewardItem[i].Node.On) rewardItem[i].SetUp(mission.rewards[i]);
        }
        // The words have all the room that the gifts leave.
        titleText.Node.Place = Place.Fill(24, 14, 172 + rewardItem.Count(item => item.Node.On) * (Gift + 4), 70);
        // Only the gifts and the title fade; the mark for done keeps its full strength.
        row.Opacity = titleText.Node.Opacity = clearObj.On ? .55f : 1;
    }

    /// <summary>What the player would press.</summary>
    public Node? GetCurrentButtonRectTransform() =>
        moveObj.Node.On ? moveObj : rewardObj.Node.On ? rewardObj : clearObj.On ? clearObj : null;

    /// <summary>
    /// Content that is still locked is answered with the reason, and the player stays on this page.
    /// </summary>
    void onClickMove()
    {
        if (!ContentsManager.CheckUnLockContent(Item.missionType, out var closed))
        {
            GlobalUI.ShowShortMessage(closed);
            return;
        }
        GlobalUI.MissionMovePage(Item, GlobalUI.Get<TopbarUI>().CurrentScene);
    }

    void onClickPlayAD()
    {
        // The cell may show another mission by the time the advert is over.
        var mission = Item;
        // The server hears of the advert from the callback of ShowRewardedAd, and the screen is
        // drawn again only after it has agreed.
        World.Platform.ShowRewardedAd(() => NetManager.ViewAdsMission(mission.index, worked =>
        {
            // The player may have gone elsewhere meanwhile, so the screen is looked up now. An
            // open mission screen jumps to the guide page of this mission; another screen just
            // refreshes.
            if (!worked || GlobalUI.Get<TopbarUI>().CurrentScene is not { } screen) return;
            if (screen is MissionUI guide && mission.category == MissionCategory.Guide)
                guide.ForceGuideMissionPage(mission.index);
            else screen.OnReveal();
        }));
    }
}
