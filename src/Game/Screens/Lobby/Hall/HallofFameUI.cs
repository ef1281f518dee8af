/*
 * Shows two pages in one screen: a grid of ranking kinds, each with its leader, and the full
 * ranking of one kind. The field kind decides which: its default value means the grid, any other
 * the ranking. Choosing a cell asks the server for that ranking, and only a good answer changes
 * kind and fills the lists from RankingManager. Stays leads back from the ranking to the grid,
 * unless another screen opened the ranking directly.
 */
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
        root.Add(Page(out titleText, this, parts: [
            list = Grid<HOF_Type, HOF_ContentItem>(Place.Fill(left: 16, right: 16), 2, new(0, 144)),
            detail = Group(Place.Fill(),
                ranks.At(Place.Fill(16, 0, 16, 128)),
                Picture("panels/bottom_bar", Place.Bottom(116)),
                receiveBtn = Button(Texts.Honours, Look.Gold, Place.BottomMiddle(0, 14, 400, 80),
                    () => GlobalUI.Get<HOF_MissionPopup>().Apply(kind)))]));
        // The number is the kind itself, not a place in the grid: the cell passes its Item cast to
        // int.
        list.Chosen = index => Show((HOF_Type)index);
    }

    public override void Sample() => NetManager.HOFInfo(_ => Apply());

    /// <summary>The server has been asked who leads.</summary>
    public void Apply()
    {
        (kind, fromOutside) = (default, false);
        // The grid starts at its top for a fresh visit; coming back from a ranking goes through
        // Stays, which leaves the scroll position alone.
        list.GoTo(0);
        Open();
    }

    /// <summary>One ranking, for a screen that has its own.</summary>
    public void Apply(HOF_Type type, baseUI from) => NetManager.HOFList(type, worked =>
    {
        // On failure nothing has been touched yet, so the player stays on the screen he came from.
        if (!worked) return;
        // Names the screen that back returns to; fromOutside then keeps Stays from stopping at the
        // grid.
        GlobalUI.AddSubSceneBack(from);
        (kind, fromOutside) = (type, true);
        Open();
        ShowRanks();
    });

    protected internal override void OnReveal()
    {
        (list.Node.On, detail.On) = (kind == default, kind != default);
        titleText.Text = kind == default ? Say(Texts.HallOfFame) : UIUtil.SetListTitleText(kind);
        // The grid is filled only while it is the visible page.
        if (kind == default) list.Show(HonorMissionTBL.GetKeyList());
        receiveBtn.SetButtonNotifyCation(Hall.hof_Rewardlist.Contains(kind));
    }

    void Show(HOF_Type type) => NetManager.HOFList(type, worked =>
    {
        // The answer may come after the screen was closed, and then must not change its page.
        if (!worked || !isActiveUI) return;
        kind = type;
        // Called directly because the screen is already open and only its page changes.
        OnReveal();
        ShowRanks();
    });

    void ShowRanks()
    {
        var player = PlayerData.I;
        // The player's own line is built as a Rank like the others, from myRank, myCount and the
        // local profile, so that Line treats them all alike.
        ranks.Show(Hall.hof_Ranklist.Select(Line), Line(new()
        {
            rank = Hall.myRank, count = Hall.myCount,
            userInfo = new()
            {
                userID = player.UserIndex, userName = player.UserID, userLevel = player.UserLevel,
                profileCardID = player.ProfileCardID, profileframeID = player.ProfileFrameID,
            },
        }));
    }

    /// <summary>
    /// Turns a record into a line of the list. The kind comes from Hall.missionType and not from
    /// this screen's field, so it belongs to the ranking data held there. Rank 0 means unranked and
    /// gets a faint mark.
    /// </summary>
    static RankLine Line(Rank row)
    {
        var (who, type) = (row.userInfo, Hall.missionType);
        // Format gives a pattern, not finished text, and the count fills it: "{0:N0}" makes 12500
        // into 12,500. From HOF_Type.Total upwards the pattern also ends in a word for the score.
        var value = UIUtil.GetHOFTitleText((MISSION_TYPE)type, Format(type), row.count);
        return new(row.rank, who.userID, who.userName, who.profileCardID, who.profileframeID, who.userLevel, "", value)
        {
            Mark = row.rank == 0 ? (Say(Texts.Unranked), Style.Faint) : null,
            Plate = RankReward.PlateOf(row.rank), ProfileType = 1,
        };
    }

    /// <summary>Places are said by their names, everything else is counted.</summary>
    static string Format(HOF_Type type) => type >= HOF_Type.Total ? $"{{0:N0}} {Say(Texts.Scored)}" : "{0:N0}";

    /// <summary>From a ranking to the list first.</summary>
    protected override bool Stays()
    {
        // False lets the screen close: there is no page to go back to, or the way back leads to
        // another screen.
        if (kind == default || fromOutside) return false;
        kind = default;
        // Kind is reset first, since OnReveal picks the page by it.
        OnReveal();
        return true;
    }
}

/// <summary>What one can be best at, and who is.</summary>
sealed class HOF_ContentItem : Cell<HOF_Type>
{
    readonly Image place, icon, element;
    readonly Label titleText, leader;
    readonly ContentsUserInfo userInfo = new();
    readonly Node issueObj;

    public HOF_ContentItem()
    {
        // Leaders come without their numbers: nobody can be asked about them.
        userInfo.Node.Touchable = false;
        titleText = Count(Place.Top(36, down: 14, side: 20), Style.Body, Align.Left);
        leader = Count(Place.Fill(80, 56, 88, 16), Style.Small, Align.Left);
        (leader.Color, leader.Wrap) = (Style.Gold, true);
        var shade = new Box { Color = Style.Night.Fade(.65f), Lower = Style.Night.Fade(.45f) }.At(Place.Fill());
        // Passes the kind as a number, which the screen casts back to HOF_Type.
        Node.Add(Pressable(Place.Fill(), () => Grid.Choose((int)Item),
            Glimpse(Place.Fill(), "masks/shop", out place, shade),
            icon = Picture("", Place.BottomLeft(12, 22, 60, 60), Fit.Contain),
            element = Picture("", Place.BottomLeft(44, 14, 34, 34), Fit.Contain),
            titleText, leader,
            userInfo.At(Place.BottomRight(8, 16, 80, 80)),
            issueObj = Badge(Place.TopRight(-2, -2, 32, 32))));
    }

    public override void Show(HOF_Type type)
    {
        // Both are offsets into PROPERTY: a kind one above BaseTower gives the element one above
        // NONE, and likewise from Total for teams. This needs both enums to keep the same element
        // order. They are worked out for every kind but mean something only in the ranges that use
        // them below.
        var (ofTower, ofTeam) = (PROPERTY.NONE + (type - HOF_Type.BaseTower), PROPERTY.NONE + (type - HOF_Type.Total));
        (icon.Sprite, element.Sprite, place.Sprite) = type switch
        {
            HOF_Type.Stage_Clear => ("menu/stages", "", "places/edge"),
            HOF_Type.BaseTower => ("menu/tower", "", "places/tower"),
            >= HOF_Type.Fire_Tower and <= HOF_Type.Wind_Tower => ("menu/tower", Icons.Element(ofTower), "places/tower"),
            >= HOF_Type.Fire_Nivra and <= HOF_Type.Dark_Nivra =>
                (Icons.Element(ofTeam), "", $"places/dungeon_{ofTeam}".ToLowerInvariant()),
            HOF_Type.Total_Aide => ("menu/companion", "", "places/wood"),
            HOF_Type.Tranning => ("menu/training", "", "places/training"),
            HOF_Type.AFFECTION => ("marks/favourite", "", "places/balcony"),
            _ => ("menu/ranking", "", "places/arena"),
        };
        titleText.Text = UIUtil.SetListTitleText(type);
        // Without a leader the cell says unranked and hides the portrait.
        var best = RankingManager.I.GetInfoData(type)?.userInfo;
        leader.Text = best?.userName ?? Say(Texts.Unranked);
        userInfo.Node.On = best != null;
        // The 0 stands in the place of the user number, which leaders come without.
        if (best != null) userInfo.SetUser(0, best.profileCardID, best.profileframeID, best.userLevel);
        issueObj.On = RankingManager.I.hof_Rewardlist.Contains(type);
    }
}
