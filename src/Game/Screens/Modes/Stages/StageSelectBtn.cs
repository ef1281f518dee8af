namespace Nivra.Game;

enum StageState { Cleared, Next, Locked }

/// <summary>One stage on the map: whether it is won, with how many stars, and what waits there.</summary>
sealed class StageSelectBtn : Component
{
    const float Bounce = 10;

    readonly Image stand, marker, story;
    readonly Label title;
    readonly Node glow, note, arrive, avatar;
    readonly Image portrait, frame;
    readonly Node[] stars = new Node[3];
    readonly UI_ItemInfo gift = new();
    readonly Puppet boss = new();

    public StageSelectBtn(Action press) => Node.Add(
        glow = Picture("shine/glow", Place.At(0, 0, 220, 130)),
        Pressable(Place.At(0, 28, 120, 124), press,
            stand = Picture("", Place.At(0, -30, 108, 54), Fit.Contain),
            boss.At(Place.BottomMiddle(0, 22, 290, 250)),
            marker = Picture("", Place.At(0, 22, 60, 84), Fit.Contain),
            stars[0] = Star(-34, -50, 36), stars[2] = Star(34, -50, 36), stars[1] = Star(0, -56, 42),
            story = Picture("menu/story", Place.At(-52, 6, 48, 48), Fit.Contain),
            note = Picture("marks/alert", Place.At(-48, 70, 40, 40), Fit.Contain),
            title = Count(Place.At(0, 0, 120, 32), Style.Body, Align.Middle)),
        gift.At(Place.At(52, 62, 112, 112)),
        arrive = Group(Place.At(0, 76, 100, 100), avatar = Group(Place.Fill(),
            Picture("panels/tooltip_tail", Place.BottomMiddle(0, -16, 36, 32)),
            portrait = Picture("", Place.Fill(10, 10, 10, 10), Fit.Cover),
            frame = Picture("panels/gauge_frame_round", Place.Fill()))));

    /// <summary>A place for a star, with the star that may shine in it.</summary>
    static Node Star(float x, float y, float size) => Group(Place.At(x, y, size, size),
        Picture("cards/star_off", Place.Fill(), Fit.Contain), Picture("cards/star_gold", Place.Fill(), Fit.Contain));

    /// <param name="fresh">Stars that were won just now: they jump in.</param>
    public void Apply(CampaignStage stage, StageState state, int count, FxStarInfo? fresh)
    {
        var hard = stage is HardStageRefData;
        title.Text = stage switch
        {
            HardStageRefData dark => StageManager.CovertTitle(dark),
            StageReferenceData normal => StageManager.CovertTitle(normal),
            _ => $"{stage.SubIndex}",
        };
        var look = state switch { StageState.Locked => "0", StageState.Next => "1", _ => "2" } + (hard && state != StageState.Locked ? "_hard" : "");
        stand.Sprite = "stage_stand_" + look;
        marker.Sprite = "stage_marker_" + look.Replace('2', '3');

        for (var i = 0; i < stars.Length; i++)
        {
            stars[i].On = state == StageState.Cleared;
            var star = stars[i].Children[1];
            star.On = i < count;
            Tweens.Stop(star);
            star.Scale = Vector2.One;
            if (!star.On || fresh == null || i < fresh.fxStartCnt) continue;
            star.Scale = Vector2.Zero;
            star.ScaleTo(1, 1).Ease(Ease.OutElastic).Delay(.5 + .25 * i);
        }
        title.Node.Position = new(0, state == StageState.Cleared ? -90 : -74);

        gift.Node.Scale = new(.55f);
        gift.Node.On = hard || state != StageState.Cleared;
        if (gift.Node.On) gift.SetUp(GiftOf(stage));
        story.Node.On = state == StageState.Locked && stage switch
        {
            StageReferenceData => StoryStageTBL.FindTypeValue(stage.ReferenceID) != null,
            EventStageRefData => StoryEventTBL.FindTypeValue(stage.ReferenceID) != null,
            _ => false,
        };
        note.On = state == StageState.Next && stage is StageReferenceData { EventIno: not 0 };
        glow.On = arrive.On = state == StageState.Next;
        if (arrive.On) ShowPlayer();
    }

    /// <summary>The last stage shows who waits there, until he has been beaten.</summary>
    public void ShowBoss(string figure, bool isSeen)
    {
        boss.Figure = figure;
        gift.Node.Position = figure != "" ? new(92, 10) : arrive.On ? new(74, 26) : new(52, 62);
        boss.Color = isSeen ? Color.White : Colors.Read("6f6a9c");
        marker.Node.On = figure == "";
    }

    void ShowPlayer()
    {
        portrait.Sprite = Icons.Portrait(PlayerData.I.ProfileCardID);
        if (PlayerData.I.ProfileFrameID is > 0 and var id && Assets.HasSprite(Icons.Item(id))) frame.Sprite = Icons.Item(id);
        avatar.Position = default;
        avatar.MoveTo(new(0, Bounce), .7).Ease(Ease.InOutQuad).Loop();
    }

    /// <summary>What is won there first; of a hard stage, the best that its box may hold.</summary>
    static DropItem_Info GiftOf(CampaignStage stage) => stage switch
    {
        HardStageRefData hard => ItemBoxTBL.GetItemBoxGroupList(hard.m_ClearRewardBoxGroup).LastOrDefault(part => part.ItemType != REWARD_ITEM_TYPE.NONE) is { } part
            ? new(part.ItemType, part.ItemID, part.ItemCount) : hard.InitialDropItem,
        EventStageRefData festive => new(festive.RewardItemType[0], festive.RewardItemID[0], festive.RewardItemCount[0]),
        StageReferenceData normal => Array.Find(normal.dropItems, item => item.eType != REWARD_ITEM_TYPE.NONE) ?? new(),
        _ => new(),
    };
}
