/*
 * Offers a box that is free the first time and asks for an advert after that, up to a limit from
 * DefaultDataTBL. The count that EventManager keeps for the MAGIC_BOX part decides everything: the
 * chest's opacity, the offer and the way Receive takes. Pressing the chest calls Receive too.
 */
namespace Nivra.Game;

/// <summary>A box a day with anything in it, and a few more for adverts.</summary>
sealed class RandomBoxPage : AttendancePage
{
    readonly Node chest;

    public RandomBoxPage(Action<bool> refresh) : base("items/chest_silver", refresh)
    {
        Node.Add(
            Shine(Place.At(0, 40, 900, 900), Style.Gold),
            chest = Pressable(Place.At(0, 40, 400, 340), Receive, Picture("places/mystery_box", Place.Fill())),
            Heading(Texts.MysteryBox, Place.Top(56, down: 96)),
            Button(Texts.Chances, Look.Plain, Place.BottomMiddle(0, 96, 384, Style.ButtonHeight), OnClickRateIcon));
    }

    static int SubEvent => Part(EVENT_TYPE.MAGIC_BOX);

    static int Opened => EventManager.I.GetRandomBoxCount(SubEvent);

    static int Most => DefaultDataTBL.GetData(DefaultData.magic_box_advertisement_num_max);

    public override void Show() => chest.Opacity = Opened < Most ? 1 : .5f;

    /// <summary>
    /// If Most were 5, Opened 0 would offer the gift, Opened 2 an advert with 3 left, and Opened 5
    /// an inactive offer with 0 left.
    /// </summary>
    public override (string Text, bool Active, bool Waits) Offer => (
        Opened == 0
            ? StringTBL.GetData(Texts.ClaimGift)
            : Say(Texts.BoxForAdvert, Most - Opened, DefaultDataTBL.GetData(DefaultData.magic_box_advertisement_num)),
        Opened < Most, Opened == 0);

    public override bool ForAdvert => Opened > 0;

    public override void Receive()
    {
        // At the limit neither branch runs, so a press on the dimmed chest does nothing.
        if (Opened == 0) Open(false);
        else if (Opened < Most) World.Platform.ShowRewardedAd(() => Open(true));

        void Open(bool forAdvert) => NetManager.EventBoxOpen(SubEvent, forAdvert, refresh);
    }

    static void OnClickRateIcon() =>
        GlobalUI.Get<ItemRatePopup>().Apply(Rewards.ChancesOf(DefaultDataTBL.GetData(DefaultData.magic_box_item_group)));
}
