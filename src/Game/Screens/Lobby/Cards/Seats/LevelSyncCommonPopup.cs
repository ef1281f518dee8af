/*
 * Asks for confirmation before a seat is bought, woken or emptied. Apply chooses words and prices
 * by type, stores the two actions and switches on the buttons that belong to the case, with Ask
 * and Charge filling in the details. The same popup serves one question after another, so Apply
 * sets the visibility of the buttons anew each time. A pressed answer goes through Answer, which
 * hides the popup before it runs the action.
 */
namespace Nivra.Game;

public enum SyncCommonType { SlotExpand, SlotUnLock, UnEquip }

/// <summary>Asks before a seat is bought, woken from its rest, or left.</summary>
public sealed class LevelSyncCommonPopup : Component
{
    readonly Label titleText, descText;
    readonly UI_GoodsInfo things = new(), rubies = new();
    readonly UI_Button textOkButton, textNoButton;
    readonly UI_PriceButton iconOkButton, iconNoButton;
    /// <summary>
    /// Of the buttons, iconNoButton alone runs noAction, and it is visible just for SlotExpand; the
    /// other types can leave it null.
    /// </summary>
    Action? okAction, noAction;

    public LevelSyncCommonPopup()
    {
        // Two buttons of 268 with a gap of 24 take 560 of the popup's 608. Priced ones are 96
        // high.
        var (plain, priced) = (Place.At(0, 0, 268, Style.ButtonHeight), Place.At(0, 0, 268, 96));
        Node.Place = Place.Fill();
        Node.Add(Popup(out titleText, 608, 488, Node.Hide,
            descText = Text("", Place.Top(192), wrap: true),
            Row(Place.Top(48, down: 208), gap: 24, parts: [things, rubies]),
            Row(Place.Bottom(96), gap: 24, parts: [
                textNoButton = Button(Texts.Cancel, Look.Plain, plain, Node.Hide),
                textOkButton = Button(Texts.Ok, Look.Primary, plain, () => Answer(okAction)),
                iconOkButton = new UI_PriceButton(Texts.Open, Verb.Buy, () => Answer(okAction))
                    .WhenGrey(Texts.NotEnough).At(priced),
                iconNoButton = new UI_PriceButton(Texts.Open, Verb.Buy, () => Answer(noAction))
                    .WhenGrey(Texts.NotEnough).At(priced)])).Asks());
        Node.Hide();
    }

    /// <param name="ok">Of a new seat: it is paid with things.</param>
    /// <param name="no">A new seat is paid with rubies.</param>
    public void Apply(int slot, SyncCommonType type, Action ok, Action? no = null)
    {
        // The seat is null when nobody owns that slot. Then waking and leaving fail their guards
        // and reach default, which returns before anything on the popup has changed; a new seat
        // without a price row ends there too.
        var (seat, material) = (PlayerData.I.SynchronizationList.Find(seat => seat.bSlot == slot), SynchronizationCell.Material);
        switch (type)
        {
            case SyncCommonType.SlotExpand when SynchronizationTBL.GetData(slot) is { } price:
                Ask(Texts.MoreSeats, Say(Texts.OneMoreShines), Texts.HowToOpen);
                Charge(iconOkButton, REWARD_ITEM_TYPE.ITEM, material, price.cost_coin);
                Charge(iconNoButton, REWARD_ITEM_TYPE.RUBY, 0, price.cost_ruby);
                break;
            case SyncCommonType.SlotUnLock when seat != null:
                Ask(Texts.RestingSeat, Say(Texts.ReadyAgainIn, UIUtil.GetTimeMin(seat.LockTimer.REMAIN_TIME)),
                    Texts.WakeForRubies);
                Charge(iconOkButton, REWARD_ITEM_TYPE.RUBY, 0, DefaultDataTBL.GetData(DefaultData.synchronization_unlock_ruby));
                break;
            case SyncCommonType.UnEquip when seat != null:
                Ask(Texts.LeaveSeat, Say(Texts.SeatLevelBack, InventoryManager.I.GetCardByKey(seat.nCardKey)?.NAME),
                    Texts.SeatRests);
                break;
            default: return;
        }
        (okAction, noAction) = (ok, no);
        things.Setup(REWARD_ITEM_TYPE.ITEM, material);
        rubies.Setup(REWARD_ITEM_TYPE.RUBY, 0);
        // Buying shows both priced buttons and the stock of things; waking shows one priced button
        // beside Cancel; leaving shows Ok beside Cancel.
        var (buys, leaves) = (type == SyncCommonType.SlotExpand, type == SyncCommonType.UnEquip);
        (things.Node.On, iconNoButton.Node.On, textNoButton.Node.On) = (buys, buys, !buys);
        (textOkButton.Node.On, iconOkButton.Node.On) = (leaves, !leaves);
        // Cancel takes the height of its neighbour: 96 beside the price for waking, ButtonHeight
        // beside the plain Ok.
        textNoButton.Node.Resize(268, leaves ? Style.ButtonHeight : 96);
        Node.Show();
    }

    void Ask(int title, string question, int more) =>
        (titleText.Text, descText.Text) = (Say(title), $"{question}\n\n{Say(more)}");

    /// <summary>
    /// One test drives both the look of the price and the button. A stock equal to the price is
    /// enough: 100 pays for 100, 99 leaves the button grey.
    /// </summary>
    static void Charge(UI_PriceButton button, REWARD_ITEM_TYPE kind, int id, long price)
    {
        var enough = Rewards.GetItemHave(kind, id) >= price;
        button.SetPrice(Icons.Of(kind, id), UIUtil.GetValueToString(price), tooMuch: !enough);
        button.SetButtonActive(enough);
    }

    /// <summary>
    /// Hiding comes first, so that an action which opens this popup again isn't undone. Without an
    /// action it merely closes.
    /// </summary>
    void Answer(Action? then)
    {
        Node.Hide();
        then?.Invoke();
    }
}
