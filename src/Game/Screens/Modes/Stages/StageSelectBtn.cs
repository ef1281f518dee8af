/*
 * Draws one stage of the map and passes touches on it to the press action. The constructor builds
 * the pictures once; Apply can then be called repeatedly and sets what depends on the stage and
 * its state, such as title, stand, stars, gift and boss. For the next stage Apply also calls
 * ShowPlayer, which sets the player's portrait swinging. StageMap owns the buttons and sets
 * position, scale and visibility of their root node, so Apply leaves these alone.
 */
namespace Nivra.Game;

/// <summary>
/// The digits in the picture names do not follow this order: Apply maps Locked to 0, Next to 1 and
/// Cleared to 2.
/// </summary>
enum StageState { Cleared, Next, Locked }

/// <summary>One stage on the map: whether it is won, with how many stars, and what waits there.</summary>
sealed class StageSelectBtn : Component
{
    const float Bounce = 8;

    readonly Image glow, stand, marker, story, gift, face;
    readonly Label title;
    readonly Node lair, sign, note, arrive, avatar;
    readonly Image portrait, frame;
    /// <summary>
    /// Index 0 is the left star, 1 the middle and 2 the right. Each entry of won is the gold star
    /// inside the place of the same index, so it vanishes with that place.
    /// </summary>
    readonly Node[] stars = new Node[3], won = new Node[3];
    readonly Puppet boss = new();

    /// <summary>
    /// The same action hangs on the lair, the stand, the sign and the avatar, so a touch on any of
    /// them chooses this stage. Apply decides when the sign and the avatar take touches of their
    /// own.
    /// </summary>
    public StageSelectBtn(Action press)
    {
        Node.Add(
            glow = Picture("shine/glow", Place.At(0, 0, 220, 130)),
            lair = Pressable(Place.At(0, 110, 200, 216), press,
                new Image("shine/glow") { Color = Style.Night.Fade(.85f) }.At(Place.At(0, 0, 420, 360)),
                boss.At(Place.At(0, 0, 248, 216))),
            Pressable(Place.At(0, 20, 112, 128), press, Group(Place.At(0, -20, 0, 0),
                stand = Picture("", Place.At(0, -3, 96, 48)),
                title = Count(Place.At(0, 1, 84, 32), Style.Body, Align.Middle),
                Star(0, -27, -27, 30), Star(2, 27, -27, 30), Star(1, 0, -32, 34),
                sign = Pressable(Place.BottomMiddle(0, 0, 64, 72), press,
                    marker = Picture("", Place.Fill()),
                    gift = Picture("", Place.At(0, 5, 42, 42), Fit.Contain),
                    face = Picture("", Place.At(0, 5, 48, 48), Fit.Cover)),
                story = Picture("menu/story", Place.At(0, 0, 40, 40), Fit.Contain),
                arrive = Pressable(Place.At(0, 0, 96, 96), press, avatar = Group(Place.Fill(),
                    Picture("panels/tooltip_tail", Place.BottomMiddle(0, -14, 30, 26)),
                    portrait = Picture("", Place.Fill(8, 8, 8, 8), Fit.Cover),
                    frame = Picture("panels/gauge_frame_round", Place.Fill()),
                    note = Picture("marks/alert", Place.TopLeft(-8, -4, 32, 32), Fit.Contain))))));
        (glow.Glow, glow.Color) = (true, Style.Gold);
        // Runs from the start without being restarted; Apply merely switches the glow's node on
        // and off.
        glow.Node.FadeTo(.5f, .7).Ease(Ease.InOutQuad).Loop();
        face.Node.Attach(new Mask("buttons/round"));
        portrait.Node.Attach(new Mask("buttons/round"));
    }

    /// <summary>A place for a star, with the star that may shine in it.</summary>
    Node Star(int i, float x, float y, float size) => stars[i] = Group(Place.At(x, y, size, size),
        Picture("cards/star_off", Place.Fill(), Fit.Contain), won[i] = Picture("cards/star_gold", Place.Fill(), Fit.Contain));

    /// <param name="fresh">Stars that were won just now: they jump in.</param>
    /// <param name="waiting">The figure of the boss who waits there, until he has been beaten.</param>
    public void Apply(CampaignStage stage, StageState state, int count, FxStarInfo? fresh, string waiting = "")
    {
        var hard = stage is HardStageRefData;
        // Kinds of stage without a title of their own fall back to the bare SubIndex.
        title.Text = stage switch
        {
            HardStageRefData dark => StageManager.CovertTitle(dark),
            StageReferenceData normal => StageManager.CovertTitle(normal),
            _ => $"{stage.SubIndex}",
        };
        // A locked hard stage shares the plain "0" pictures. A cleared hard stage gives "2_hard"
        // for the stand, and the marker turns the 2 into a 3: "stage_marker_3_hard".
        var look = state switch { StageState.Locked => "0", StageState.Next => "1", _ => "2" }
            + (hard && state != StageState.Locked ? "_hard" : "");
        stand.Sprite = "stage_stand_" + look;
        marker.Sprite = "stage_marker_" + look.Replace('2', '3');

        for (var i = 0; i < stars.Length; i++)
        {
            stars[i].On = state == StageState.Cleared;
            var star = won[i];
            star.On = i < count;
            // The button is reused, so a jump still running from an earlier call would go on
            // changing the scale that is set next.
            Tweens.Stop(star);
            star.Scale = Vector2.One;
            // Stars below fxStartCnt were there before and stand still. With count 3 and
            // fxStartCnt 1, star 0 rests, star 1 jumps in after .75 seconds and star 2 after 1.
            if (!star.On || fresh == null || i < fresh.fxStartCnt) continue;
            star.Scale = Vector2.Zero;
            star.ScaleTo(1, 1).Ease(Ease.OutElastic).Delay(.5 + .25 * i);
        }

        // A hard stage keeps showing its gift after it is cleared; the others then get an empty
        // item.
        ShowGift(hard || state != StageState.Cleared ? GiftOf(stage) : new());
        story.Node.On = stage switch
        {
            StageReferenceData => state == StageState.Locked && StoryStageTBL.FindTypeValue(stage.ReferenceID) != null,
            EventStageRefData => state != StageState.Cleared && StoryEventTBL.FindTypeValue(stage.ReferenceID) != null,
            _ => false,
        };
        note.On = state == StageState.Next && stage is StageReferenceData { EventIno: not 0 };
        glow.Node.On = arrive.On = state == StageState.Next;
        if (arrive.On) ShowPlayer();

        // The room above the stand goes to the boss, else to the player, else to the sign; the others step aside.
        (boss.Figure, lair.On) = (waiting, waiting != "");
        // These three positions must agree on who has the room. A boss pushes the avatar left and
        // the sign right; without a boss the avatar sits above the stand, and with neither the
        // sign does.
        arrive.Position = waiting != "" ? new(-124, 40) : new(0, 72);
        story.Node.Position = waiting != "" ? new(-76, 4) : arrive.On ? new(-68, 30) : new(-40, 26);
        sign.Position = waiting != "" ? new(88, -20) : arrive.On ? new(70, -10) : new(0, 12);
        // Who steps aside stands beyond the stage's own reach.
        (sign.Touchable, arrive.Touchable) = (waiting != "" || arrive.On, waiting != "");
    }

    void ShowGift(DropItem_Info what)
    {
        gift.Sprite = Icons.Of(what.eType, what.nID);
        face.Sprite = what.eType is REWARD_ITEM_TYPE.CARD or REWARD_ITEM_TYPE.AIDE ? Icons.Portrait(what.nID) : "";
    }

    void ShowPlayer()
    {
        portrait.Sprite = Icons.Portrait(PlayerData.I.ProfileCardID);
        // Without a frame ID above zero, or without a picture for it, the frame keeps the sprite
        // it already has.
        if (PlayerData.I.ProfileFrameID is > 0 and var id && Assets.HasSprite(Icons.Item(id))) frame.Sprite = Icons.Item(id);
        avatar.Position = default;
        avatar.MoveTo(new(0, Bounce), .7).Ease(Ease.InOutQuad).Loop();
    }

    /// <summary>What is won there first; of a hard stage, the last thing in its box.</summary>
    static DropItem_Info GiftOf(CampaignStage stage) => stage switch
    {
        HardStageRefData hard => ItemBoxTBL.GetItemBoxGroupList(hard.m_ClearRewardBoxGroup)
            .LastOrDefault(part => part.ItemType != REWARD_ITEM_TYPE.NONE) is { } part
            ? new(part.ItemType, part.ItemID, part.ItemCount)
            : hard.InitialDropItem,
        EventStageRefData festive => new(festive.RewardItemType[0], festive.RewardItemID[0], festive.RewardItemCount[0]),
        StageReferenceData normal => Array.Find(normal.dropItems, item => item.eType != REWARD_ITEM_TYPE.NONE) ?? new(),
        _ => new(),
    };
}
