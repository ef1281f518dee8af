/*
 * Draws one reward in a slot whose parts, but for the tick, are made once and then switched on or
 * off. SetUp keeps the reward in Info, hides the optional parts and lets the type choose the grade
 * and, through ShowPiece or ShowItem, which parts return. The frame and the room for the count
 * follow from that. A touch reads Info when it happens, so it explains the latest reward. SetUp
 * leaves the scale and the tick as they were.
 */
namespace Nivra.Game;

/// <summary>
/// A slot that shows any reward: its picture on the ground of its grade, how much of it, and what it is when touched.
/// </summary>
public sealed class UI_ItemInfo : Component
{
    const float CountSize = 25;

    readonly Image frame, icon, element, craftIcon, time;
    readonly PiecePicture piece = new();
    readonly Label count;
    readonly Node starGround;
    readonly UI_StarInfo stars;
    readonly UI_ProgressBar pieces;
    Node? tick;

    public UI_ItemInfo()
    {
        Node.Place = Place.At(0, 0, 112, 112);
        Node.Add(Pressable(Place.Fill(), () => ItemTips.Show(Node, Info, held: false),
            frame = Picture("", Place.Fill()),
            icon = Picture("", Place.Fill(14, 14, 14, 14), Fit.Contain),
            piece.At(Place.Fill(12, 8, 8, 12)),
            element = Picture("", Place.TopLeft(2, 2, 32, 32), Fit.Contain),
            craftIcon = Picture("cards/piece_3", Place.TopLeft(4, 2, 38, 38), Fit.Contain),
            time = Picture("menu/attendance", Place.TopRight(2, 2, 32, 32), Fit.Contain),
            starGround = new Box { Color = Style.Contour.Fade(.85f), Radius = 10 }.At(Place.BottomMiddle(0, 5, 0, 20)),
            stars = new UI_StarInfo(19).At(Place.BottomMiddle(0, 6, 108, 19)),
            pieces = Bar("gold", Place.Bottom(22, up: 8, side: 8)),
            count = Count(default, CountSize)));
        // Dresses the slot for the empty Info, so the optional parts are hidden before a reward is
        // set.
        SetUp(Info);
    }

    public DropItem_Info Info { get; private set; } = new();

    /// <summary>Makes the slot smaller, but its number less so.</summary>
    public float Scale
    {
        set
        {
            Node.Scale = new(value);
            // At .5 the size becomes 25 / .5^.6, about 38, so the number is seen at about 19
            // instead of 12.5.
            SeenAt(value);
        }
    }

    /// <summary>Ticked off, with its amount still to be read.</summary>
    public bool Taken
    {
        set
        {
            // Built at the first true only; false on a slot that was never ticked makes nothing.
            if (value && tick == null)
                Node.Add(tick = Group(Place.Fill(),
                    new Box { Color = Style.Shade.Fade(.45f), Radius = 18 }.At(Place.Fill(2, 2, 2, 2)),
                    Picture("marks/done", Place.TopMiddle(0, 4, 68, 68), Fit.Contain)));
            tick?.On = value;
        }
    }

    /// <summary>Keeps the number readable in something that is scaled as a whole.</summary>
    public void SeenAt(float scale) =>
        (count.Size, count.OutlineWidth) = (CountSize / MathF.Pow(scale, .6f), 2.5f / MathF.Sqrt(scale));

    /// <param name="whole">A card itself, and no piece of it.</param>
    public void SetUp(DropItem_Info info, bool whole = false)
    {
        // Comes before the switch, because ShowItem reads Info and not the parameter.
        Info = info;
        element.Sprite = "";
        // Takes back the tint that TradeShopSetUp may have left on a reused slot.
        element.Color = Color.White;
        piece.Node.On = stars.Node.On = starGround.On = pieces.Node.On = craftIcon.Node.On = time.Node.On = false;
        var grade = 1;
        switch (info.eType)
        {
            case REWARD_ITEM_TYPE.RUBY or REWARD_ITEM_TYPE.RUBY_FREE: grade = 3; break;
            case REWARD_ITEM_TYPE.NIVRA_COSTUME: grade = 4; break;
            // An id without a row fails the guard and matches no other case, so the grade stays 1
            // and no piece is shown.
            case REWARD_ITEM_TYPE.CARD when CharacterTBL.GetData(info.nID) is { } card:
                ShowPiece(card.ReferenceID, grade = card.BoneStar, card.Property, ofAide: false);
                break;
            case REWARD_ITEM_TYPE.AIDE when AideTBL.GetData(info.nID) is { } aide:
                ShowPiece(aide.ReferenceID, grade = aide.BoneStar, aide.Property, ofAide: true);
                break;
            case REWARD_ITEM_TYPE.ITEM when ItemTBL.GetData(info.nID) is { } item:
                grade = item.Grade;
                ShowItem(item);
                break;
        }
        // Has to follow the switch, where ShowPiece may turn the piece on; this can only hide it.
        piece.Node.On &= !whole;
        icon.Sprite = whole ? Icons.Portrait(info.nID) : Icons.Of(info.eType, info.nID);
        frame.Sprite = info.eType == REWARD_ITEM_TYPE.NONE ? "panels/slot_empty" : Icons.Frame(grade);
        // Also after the switch: the count ends 28 from the bottom above the bar, 22 above the
        // stars, else 4.
        count.Node.Place = Place.Fill(10, 8, 11, pieces.Node.On ? 28 : stars.Node.On ? 22 : 4);
        count.Text = info.nCount > 0 ? UIUtil.GetValueToString(info.nCount) : "";
    }

    /// <summary>The exchange sorts aides by their class: it stands in the element's place, and in its colour.</summary>
    public void TradeShopSetUp(DropItem_Info info)
    {
        // Goes first, since it resets the element's picture and colour, which are replaced below
        // for aides.
        SetUp(info);
        if (info.eType != REWARD_ITEM_TYPE.AIDE || AideTBL.GetData(info.nID) is not { } aide) return;
        (element.Sprite, element.Color) = (Icons.PaleClass(aide.Class), Tints.Element(aide.Property));
    }

    void ShowPiece(int id, int grade, PROPERTY property, bool ofAide)
    {
        (piece.Node.On, element.Sprite) = (true, Icons.Element(property));
        piece.Show(id, grade, ofAide);
    }

    void ShowItem(ItemReferenceData item)
    {
        switch (item.MainCategory)
        {
            case ITEM_CATEGORY.Equip:
                stars.Node.On = starGround.On = true;
                // The ground grows with the stars: three need 3 * 16 + 8 = 56.
                starGround.Resize(item.SubCategory * 16 + 8, 20);
                stars.SetStar(item.SubCategory, item.SubCategory);
                if (ItemEquipTBL.GetData(item.ReferenceID) is { EquipClass: not CLASS.NONE } equip)
                    element.Sprite = Info.bRandom ? "equip_icon_questionlogo" : Icons.EquipClass(equip.EquipClass);
                break;
            case ITEM_CATEGORY.CRAFT:
                pieces.Node.On = craftIcon.Node.On = true;
                // For this category SubCategory is the amount that fills the bar, not a number of
                // stars.
                pieces.SetProgress(Info.nCount, item.SubCategory);
                break;
            case ITEM_CATEGORY.TIME:
                time.Node.Show();
                break;
        }
    }
}
