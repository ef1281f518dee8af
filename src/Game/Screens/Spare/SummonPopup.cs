/*
 * Offers one banner for one call or ten. Apply takes the banner's data, settles whether a free
 * call is due and opens the popup; OnReveal writes the prices, the owned count and the scroll
 * buttons from that state. Draw checks the cost, asks through SummonBanners.Confirm and makes the
 * call once that is agreed to.
 */
namespace Nivra.Game;

/// <summary>A single banner that takes rubies, and gives one call away whenever its waiting time is over.</summary>
public sealed class SummonPopup : baseUI
{
    /// <summary>
    /// Both buttons lie in the same place and OnReveal shows one of them: the first while automatic
    /// scrolling is off, the second while it is on.
    /// </summary>
    readonly Node[] ScrollLock = new Node[2];
    SummonListRefData summonInfo = null!;
    UI_PriceButton one = null!, ten = null!;
    Image picture = null!;
    Label title = null!, text_CardCount = null!;
    bool bFreeSummon;

    protected override void Layout(Node root) => root.Add(Popup(out title, 640, 664, Leave,
        Glimpse(Place.Top(352), "masks/summon", out picture),
        text_CardCount = Text("", Place.BottomLeft(8, 120, 200, 64), Style.Small, Align.Left, Style.Faint),
        ScrollLock[0] = Button(Texts.ListStands, Look.Plain, Place.BottomRight(0, 120, 360, 64), () => SetScrollLock(true)),
        ScrollLock[1] = Button(Texts.ListScrolls, Look.Plain, Place.BottomRight(0, 120, 360, 64), () => SetScrollLock(false)),
        one = new UI_PriceButton(Texts.Once, Look.Secondary, () => Draw(1)).At(Place.BottomLeft(0, 0, 288, 104)),
        ten = new UI_PriceButton(Texts.TenTimes, Look.Gold, () => Draw(10)).At(Place.BottomRight(0, 0, 288, 104))));

    public override void Sample() => Apply(PlayerData.I.GetSummonMenuList()[0]);

    public void Apply(summon_Info info)
    {
        summonInfo = info.SummonData;
        bFreeSummon = summonInfo.bFreeSummon && PlayerData.I.IsFreeSummon(summonInfo.eSummonType);
        (title.Text, picture.Sprite) = (Say(summonInfo.nNameID), $"ui_bg_summon_{info.nID}");
        GlobalUI.Get<TopbarUI>().ChangeScene(this);
        Open();
    }

    protected internal override void OnReveal()
    {
        // The price's last argument is true only when the cost exceeds Cash; a cost equal to Cash
        // still counts as affordable.
        if (bFreeSummon) one.SetPrice("", Say(Texts.FreeSummon));
        else one.SetPrice(Icons.Ruby, $"{summonInfo.nCost1:n0}", summonInfo.nCost1 > PlayerData.I.Cash);
        ten.SetPrice(Icons.Ruby, $"{summonInfo.nCost10:n0}", summonInfo.nCost10 > PlayerData.I.Cash);
        text_CardCount.Text = Say(Texts.Owned, summonInfo.OfHeroines ? InventoryManager.I.Invenlist.Count(card => card.Star > 0)
            : AideInventoryManager.I.Invenlist.Count(aide => aide.Star > 0));
        (ScrollLock[0].On, ScrollLock[1].On) = (!GameOption.bSummonListAutoScroll, GameOption.bSummonListAutoScroll);
    }

    void SetScrollLock(bool bOn)
    {
        GameOption.bSummonListAutoScroll = bOn;
        GameOption.SaveOption();
        OnReveal();
    }

    void Draw(int count)
    {
        // Only a single call can be free: with bFreeSummon set, ten calls are still checked
        // against nCost10.
        var isFree = bFreeSummon && count == 1;
        if (!isFree && !TopbarUI.CheckCost(count == 1 ? summonInfo.nCost1 : summonInfo.nCost10)) return;
        SummonBanners.Confirm(isFree ? ("", Say(Texts.Free), false) : summonInfo.Price(count), () =>
        {
            // Cleared before OnReveal, so that the button shows nCost1 again and the next single
            // call is paid. The local isFree keeps its value for the call below.
            if (isFree) bFreeSummon = false;
            OnReveal();
            summonInfo.Call(count, forAdvert: isFree, Refresh);
        });
    }
}
