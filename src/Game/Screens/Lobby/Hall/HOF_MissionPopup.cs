/*
 * Shows the milestones of one ranking kind and lets the player claim their rewards. Apply stores
 * the kind and opens the popup, and OnReveal joins the table's milestones with the records in
 * RankingManager, sorts them and sets the button for claiming all. A cell sends its ReferenceID
 * through the grid to Receive, which asks the server and then applies the same kind again to show
 * the result. Popup and cells both judge a milestone by Reached, so order, button and look agree.
 */
namespace Nivra.Game;

/// <summary>Milestones that somebody was the first to reach; everybody else is given something for it too.</summary>
public sealed class HOF_MissionPopup : baseUI
{
    Grid<HonorMissionReferenceData, HOF_MissionCell> listView = null!;
    Label titleText = null!;
    UI_Button allReceiveBtn = null!;
    HOF_Type kind;

    protected override void Layout(Node root)
    {
        // The 0 given to Receive stands for all rewards of this kind; a single claim passes a
        // ReferenceID.
        root.Add(Popup(out titleText, 680, 1000, Leave,
            Panel(Place.Fill(bottom: 96),
                listView = List<HonorMissionReferenceData, HOF_MissionCell>(Place.Fill(8, 4, 8, 4), 160)),
            allReceiveBtn = Button(Texts.ClaimAll, Verb.Claim, Place.BottomMiddle(0, 0, 320, 80), () => Receive(0))
                .WhenGrey(Texts.NothingToClaim)));
        listView.Chosen = Receive;
    }

    public override void Sample() => NetManager.HOFList(HOF_Type.Total, _ => Apply(HOF_Type.Total));

    public void Apply(HOF_Type type)
    {
        // Set before opening, because OnReveal and Receive work on this field.
        kind = type;
        titleText.Text = UIUtil.SetListTitleText(type);
        Open();
        listView.GoTo(0);
    }

    /// <summary>
    /// Null means nobody has reached the milestone. Otherwise isReward tells whether the player has
    /// taken the reward: false is still to be claimed, true is done.
    /// </summary>
    internal static RankMissionData? Reached(HonorMissionReferenceData honour) =>
        RankingManager.I.hof_Missionlist.Find(held => held.missionID == honour.ReferenceID);

    /// <summary>What can be taken first; then what was taken, the latest first; then what is still to be reached.</summary>
    protected internal override void OnReveal()
    {
        var rows = HonorMissionTBL.GetGroup(kind) ?? [];
        // Groups are 0 to claim, 1 taken, 2 not reached; within the taken ones the negated
        // ReferenceID turns the order round. With 1 and 3 taken, 2 to claim and 4 not reached, the
        // list reads 2, 3, 1, 4.
        listView.Show([.. rows.OrderBy(row => Reached(row) is { } held ? held.isReward ? 1 : 0 : 2)
            .ThenBy(row => Reached(row) is { isReward: true } ? -row.ReferenceID : row.ReferenceID)]);
        var waits = rows.Exists(row => Reached(row) is { isReward: false });
        allReceiveBtn.SetButtonActive(waits);
        allReceiveBtn.SetButtonNotifyCation(waits);
    }

    void Receive(int honour) => NetManager.HOFReward(kind, honour, worked =>
    {
        // A popup closed in the meantime isn't opened again by a late answer. After claiming all,
        // the list is renewed even if the request failed; after a single claim, only if it worked.
        if (isActiveUI && (worked || honour == 0)) Apply(kind);
    });
}

/// <summary>A milestone, who reached it first, and what it brings.</summary>
sealed class HOF_MissionCell : Cell<HonorMissionReferenceData>
{
    readonly Image ground;
    readonly Label missionTitle, nameText, dateText;
    readonly ContentsUserInfo userInfo = new();
    readonly UI_ItemInfo itemInfo = new();
    readonly UI_Button rewardObj;
    readonly Node emptyObj, readyObj, clearObj;

    public HOF_MissionCell()
    {
        itemInfo.Scale = .8f;
        Node.Add(ground = Picture("", Place.Fill()),
            missionTitle = Strong("", Place.Top(36, down: 12, side: 20), align: Align.Left),
            userInfo.At(Place.BottomLeft(16, 12, 88, 88)),
            nameText = Text("", Place.BottomLeft(116, 56, 240, 32), Style.Body, Align.Left, Style.Gold),
            dateText = Text("", Place.BottomLeft(116, 26, 248, 28), 18, Align.Left),
            emptyObj = Text(Texts.NobodyYet, Place.BottomLeft(20, 12, 340, 88), Style.Small, Align.Left, Style.Faint),
            itemInfo.At(Place.BottomRight(140, 12, 112, 112)),
            rewardObj = Button(Texts.Claim, Verb.Claim, Place.BottomRight(10, 22, 128, 68), () => Grid.Choose(Item.ReferenceID)),
            readyObj = Text(Texts.NotYet, Place.BottomRight(10, 22, 128, 68), Style.Small, color: Style.Faint),
            clearObj = Picture("marks/done", Place.BottomRight(42, 24, 64, 64), Fit.Contain));
    }

    /// <summary>
    /// A cell has three looks: nobody yet, to be claimed, and taken. Cells may be shown again for
    /// another milestone, so each part is set both ways.
    /// </summary>
    public override void Show(HonorMissionReferenceData honour)
    {
        var held = HOF_MissionPopup.Reached(honour);
        ground.Sprite = held is { isReward: false } ? "panels/list_row_selected" : "panels/list_row";
        missionTitle.Text = UIUtil.GetHOFTitleText((MISSION_TYPE)honour.type, StringTBL.GetData(honour.stringID), honour.value);
        nameText.Text = held?.userInfo.userName ?? "";
        // A record without a date leaves the label empty.
        dateText.Text = held?.dateTime is { } date ? $"{Say(Texts.FullDate, date.Year, date.Month, date.Day)} {date:HH:mm}" : "";
        userInfo.Node.On = held != null;
        if (held?.userInfo is { } first)
            userInfo.SetUser(first.userID, first.profileCardID, first.profileframeID, first.userLevel);
        // These two share the case of no record; the claim button and the done mark split the
        // other by isReward, so one of button, mark and "not yet" shows at a time.
        emptyObj.On = readyObj.On = held == null;
        (rewardObj.Node.On, clearObj.On) = (held is { isReward: false }, held is { isReward: true });
        itemInfo.SetUp(new(honour.Rewardtype, honour.RewardID, honour.RewardCount));
        itemInfo.Node.Opacity = held is { isReward: true } ? Style.Spent : 1;
    }
}
