/*
 * Draws one seat in a grid and passes a tap on as the seat's bSlot. Show sets the card, price and
 * badge from the seat, then ShowRest picks between the countdown and the plus. Update calls
 * ShowRest again as the countdown moves. ShowRest reads Item instead of an argument, so Item has
 * to be the shown seat by the time Show runs.
 */
namespace Nivra.Game;

/// <summary>A seat: with whoever sits there, resting, free, or still to be bought.</summary>
public sealed class SynchronizationCell : Cell<LvSync_Info>, IUpdate
{
    readonly CardInfoUI cardInfo = new();
    readonly Node plus, timeObj, issueObj, priceObj;
    readonly Label timeText, priceText;
    readonly Particles effectObj = new(Bursts.Stars(24, 420, 36));
    /// <summary>
    /// The remaining time last written, so that Update can tell whether the label is out of date.
    /// </summary>
    int shown = -1;

    public SynchronizationCell()
    {
        Node.Add(Pressable(Place.Fill(), () => Grid.Choose(Item.bSlot),
            Picture("panels/slot_empty", Place.Fill(2, 2, 2, 2)), cardInfo.At(Place.Fill()),
            plus = Picture("buttons/plus", Place.At(0, 12, 56, 56), Fit.Contain),
            timeObj = Group(Place.Fill(), Picture("marks/lock", Place.At(0, 12, 56, 56), Fit.Contain),
                timeText = Count(Place.Bottom(40, up: 16, side: 8), Style.Small, Align.Middle)),
            priceObj = Group(Place.Bottom(40, up: 16),
                Picture(Icons.Item(Material), Place.MiddleLeft(28, 0, 36, 36), Fit.Contain),
                priceText = Count(Place.Fill(left: 68), Style.Body, Align.Left)),
            issueObj = Badge(Place.TopRight(-2, -2, 34, 34))),
            effectObj.At(Place.Fill()));
        effectObj.Node.Hide();
    }

    /// <summary>What seats are bought with.</summary>
    public static int Material => DefaultDataTBL.GetData(DefaultData.synchronization_item_id);

    public override void Show(LvSync_Info seat)
    {
        cardInfo.SetUp(seat.nCardKey > 0 ? InventoryManager.I.GetCardByKey(seat.nCardKey) : null);
        cardInfo.Node.On = cardInfo.Filled;
        // The flag is cleared right after it is read, so showing the same seat again doesn't
        // repeat the burst.
        if (seat.isOpen) effectObj.PlayOnce();
        seat.isOpen = false;
        var owned = PlayerData.I.SynchronizationList.Exists(other => other.bSlot == seat.bSlot);
        priceObj.On = !owned;
        issueObj.Hide();
        if (!owned && SynchronizationTBL.GetData(seat.bSlot) is { } price)
        {
            // Having exactly the cost is enough: with a cost of 50, 50 held gives the badge and a
            // white price, 49 a red price without a badge.
            issueObj.On = ItemInvenManager.I.GetItemCount(Material) >= price.cost_coin;
            priceText.Text = UIUtil.GetValueToString(price.cost_coin);
            priceText.Color = issueObj.On ? Color.White : Style.Bad;
        }
        ShowRest();
    }

    /// <summary>When the rest is over the seat is free at once.</summary>
    public void Update()
    {
        // Once ShowRest has hidden the countdown this test fails at once, so a free seat costs
        // nothing more per frame.
        if (timeObj.On && Item.LockTimer.REMAIN_TIME != shown) ShowRest();
    }

    void ShowRest()
    {
        // A timer that isn't active counts as 0, which turns the lock off and, with no card there,
        // the plus on.
        shown = Item.LockTimer.IsActive ? Item.LockTimer.REMAIN_TIME : 0;
        timeObj.On = Item.nCardKey <= 0 && shown > 0;
        plus.On = Item.nCardKey <= 0 && !timeObj.On;
        timeText.Text = timeObj.On ? UIUtil.GetTimeMin(shown) : "";
    }
}
