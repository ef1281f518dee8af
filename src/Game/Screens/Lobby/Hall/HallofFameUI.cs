namespace Nivra.Game;

/// <summary>The best of each kind, and behind each the ranking and what the first to reach something are honoured with.</summary>
public sealed class HallofFameUI : baseUI
{
    readonly RankLists ranks = new();
    Grid<HOF_Type, HOF_ContentItem> list = null!;
    Node detail = null!;
    Label titleText = null!;
    UI_Button receiveBtn = null!;
    HOF_Type kind;

    /// <summary>Another screen led to a ranking: back goes there.</summary>
    bool fromOutside;

    static RankingManager Hall => RankingManager.I;

    protected override void Layout(Node root)
    {
        root.Add(Page(out titleText, Leave, parts: [
            list = Grid<HOF_Type, HOF_ContentItem>(Place.Fill(left: 16, right: 16), 2, new(0, 144)),
            detail = Group(Place.Fill(),
                ranks.At(Place.Fill(16, 0, 16, 128)), Picture("panels/bottom_bar", Place.Bottom(116)),
                receiveBtn = Button(Texts.Honours, Look.Gold, Place.BottomMiddle(0, 14, 400, 80), () => GlobalUI.Get<HOF_MissionPopup>().Apply(kind)))]));
        list.Chosen = index => Show((HOF_Type)index);
    }

    public override void Sample() => NetManager.HOFInfo(_ => Apply());

    /// <summary>The server has been asked who leads.</summary>
    public void Apply()
    {
        (kind, fromOutside) = (default, false);
        list.GoTo(0);
        Open();
    }

    /// <summary>One ranking, for a screen that has its own.</summary>
    public void Apply(HOF_Type type, baseUI from) => NetManager.HOFList(type, worked =>
    {
        if (!worked) return;
        GlobalUI.AddSubSceneBack(from);
        (kind, fromOutside) = (type, true);
        Open();
        ShowRanks();
    });

    protected internal override void OnReveal()
    {
        (list.Node.On, detail.On) = (kind == default, kind != default);
        titleText.Text = kind == default ? StringTBL.GetData(Texts.HallOfFame) : UIUtil.SetListTitleText(kind);
        if (kind == default) list.Show(HonorMissionTBL.GetKeyList());
        receiveBtn.SetButtonNotifyCation(Hall.hof_Rewardlist.Contains(kind));
    }

    void Show(HOF_Type type) => NetManager.HOFList(type, worked =>
    {
        if (!worked || !isActiveUI) return;
        kind = type;
        OnReveal();
        ShowRanks();
    });

    void ShowRanks()
    {
        var player = PlayerData.I;
        ranks.Show(Hall.hof_Ranklist.Select(Line), Line(new()
        {
            rank = Hall.myRank, count = Hall.myCount,
            userInfo = new() { userID = player.UserIndex, userName = player.UserID, userLevel = player.UserLevel, profileCardID = player.ProfileCardID, profileframeID = player.ProfileFrameID },
        }));
    }

    static RankLine Line(Rank row) => new(row.rank, row.userInfo.userID, row.userInfo.userName, row.userInfo.profileCardID, row.userInfo.profileframeID,
        row.userInfo.userLevel, "", UIUtil.GetHOFTitleText((MISSION_TYPE)Hall.missionType, Format(Hall.missionType), row.count));

    /// <summary>Places are said by their names, everything else is counted.</summary>
    static string Format(HOF_Type type) => type >= HOF_Type.Total ? $"{{0:N0}} {StringTBL.GetData(Texts.Scored)}" : "{0:N0}";

    /// <summary>From a ranking to the list first.</summary>
    protected override bool CloseInnerPage()
    {
        if (kind == default || fromOutside) return false;
        kind = default;
        OnReveal();
        return true;
    }
}

/// <summary>What one can be best at, and who is.</summary>
sealed class HOF_ContentItem : Cell<HOF_Type>
{
    readonly Image icon;
    readonly Label titleText, leader;
    readonly ContentsUserInfo userInfo = new();
    readonly Node issueObj;

    public HOF_ContentItem()
    {
        // Leaders come without their numbers: nobody can be asked about them.
        userInfo.Node.Touchable = false;
        Node.Add(Pressable(Place.Fill(), () => Grid.Choose((int)Item),
            Picture("panels/list_row", Place.Fill()),
            icon = Picture("", Place.BottomLeft(16, 20, 64, 64), Fit.Contain),
            titleText = Strong("", Place.Top(36, down: 14, side: 20), align: Align.Left),
            leader = Text("", Place.Fill(92, 56, 108, 16), Style.Small, Align.Left, Style.Gold),
            userInfo.At(Place.BottomRight(14, 14, 84, 84)),
            issueObj = Badge(Place.TopRight(-2, -2, 32, 32))));
    }

    public override void Show(HOF_Type type)
    {
        icon.Sprite = type switch
        {
            HOF_Type.Stage_Clear => "menu/stages",
            >= HOF_Type.BaseTower and <= HOF_Type.Wind_Tower => "menu/tower",
            >= HOF_Type.Fire_Nivra and <= HOF_Type.Dark_Nivra => Icons.Element(PROPERTY.FIRE + (type - HOF_Type.Fire_Nivra)),
            HOF_Type.Total_Aide => "menu/companion",
            HOF_Type.Tranning => "menu/training",
            HOF_Type.AFFECTION => "marks/favourite",
            _ => "menu/ranking",
        };
        titleText.Text = UIUtil.SetListTitleText(type);
        var best = RankingManager.I.GetInfoData(type)?.userInfo;
        leader.Text = best?.userName ?? StringTBL.GetData(Texts.Unranked);
        userInfo.Node.On = best != null;
        if (best != null) userInfo.SetUser(0, best.profileCardID, best.profileframeID, best.userLevel);
        issueObj.On = RankingManager.I.hof_Rewardlist.Contains(type);
    }
}
