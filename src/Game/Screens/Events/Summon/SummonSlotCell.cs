/*
 * Shows one banner of the summon list and keeps its remaining time current. Show fills the whole
 * cell, while Update rewrites nothing but the time, and that only when the minute has changed. The
 * two share shown, the seconds at the last writing. RefreshTime reads Item instead of taking the
 * banner, so Item must hold it before Show runs.
 */
namespace Nivra.Game;

/// <summary>A banner in the list: whom it calls, of which kind it is, and how long it stays.</summary>
sealed class SummonSlotCell : Cell<summon_Info>, IUpdate
{
    /// <summary>
    /// The tint of banners that aren't selected; the selected one stays white, which is its true
    /// colours.
    /// </summary>
    static readonly Color aside = Colors.Read("a0a0c8");

    readonly Image thumbnailImage;
    readonly Label eventRemainTimeText, typeText, summonSelectText;
    readonly Box typeImage;
    readonly Node issueObj, selectObj, lockObj;
    int shown;

    public SummonSlotCell()
    {
        var picture = Group(Place.Fill(),
            thumbnailImage = Picture("", Place.Fill(), Fit.Cover),
            new Box { Color = Style.Shade.Fade(0), Lower = Style.Shade.Fade(.8f) }.At(Place.Bottom(56)));
        // The mask belongs to the group of picture and shade alone, so it doesn't cut the rims and
        // marks around them.
        picture.Attach(new Mask("masks/summon"));
        // The grid is told the banner's id, not its index as in other cells.
        Node.Add(Pressable(Place.Fill(), () => Grid.Choose(Item.nID),
            picture,
            summonSelectText = Count(Place.Top(28, down: 36, side: 10), 18, Align.Middle),
            eventRemainTimeText = Count(Place.Bottom(44, up: 8, side: 6), 16, Align.Bottom),
            Picture("panels/slot_rim", Place.Fill()),
            selectObj = Picture("panels/picture_rim", Place.Fill()),
            Group(Place.TopLeft(4, -4, 96, 28),
                typeImage = new Box { Radius = 14 }.At(Place.Fill()), typeText = Count(Place.Fill(), 16, Align.Middle)),
            lockObj = Picture("marks/lock", Place.TopRight(-2, -2, 40, 40), Fit.Contain),
            issueObj = Badge(Place.TopRight(-2, -2, 30, 30))));
        (eventRemainTimeText.Wrap, eventRemainTimeText.Shrink) = (true, false);
    }

    public override void Show(summon_Info banner)
    {
        // The first match names the kind: a banner of free choice, then one with a ceiling group,
        // then a plain pick-up.
        var row = banner.SummonData;
        (typeText.Text, typeImage.Color) = banner.isSelectPickUp ? (StringTBL.GetData(Texts.ByChoice), Colors.Read("c2478f"))
            : row.nCeiling_group > 0 ? (StringTBL.GetData(Texts.ForEverybody), Colors.Read("3f6fd1"))
            : (StringTBL.GetData(Texts.PickUp), Colors.Read("d98328"));
        lockObj.On = banner.isSelectPickUp && !ContentsManager.CheckUnLockContent(eContents.SelectSummon);
        // Until somebody is chosen the picture is a general one for heroines or aides. Afterwards
        // a banner with a ceiling group is named by its own id and others by their guest: guest
        // 1103 gives ui_summon_button_1103.
        thumbnailImage.Sprite = banner.Undecided() ? row.OfHeroines ? "ui_summon_select_Nivra" : "ui_summon_select_Aide"
            : $"ui_summon_button_{(row.nCeiling_group > 0 ? banner.nID : banner.Guest())}";
        summonSelectText.Text = banner.Undecided() ? $"[{Say(row.OfHeroines ? Texts.ChooseNivra : Texts.ChooseAide)}]" : "";
        selectObj.On = Selected;
        thumbnailImage.Color = Selected ? Color.White : aside;
        issueObj.On = IssueManager.SummonIssueCheck(banner);
        RefreshTime();
    }

    void RefreshTime()
    {
        // Stored even when no text is shown, since Update compares with it. The text stays empty
        // at 0 or less, from NoEnd on, and for banners that are for everybody.
        shown = Item.SummonTimer.REMAIN_TIME;
        // Where the line is too long it breaks before the time, not in it.
        eventRemainTimeText.Text = shown is > 0 and < TimeLeft.NoEnd && !Item.ForEverybody()
            ? $"{Say(Texts.RemainingTime)} : {UIUtil.GetTimeMin(shown).Replace(' ', '\u00a0')}" : "";
    }

    public void Update()
    {
        // Whole minutes are compared: from 125 to 120 seconds both give 2 and nothing happens, at
        // 119 it is 1 and the text is renewed.
        if (Item.SummonTimer.REMAIN_TIME / 60 != shown / 60) RefreshTime();
    }
}
