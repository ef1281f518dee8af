/*
 * Asks whether a seat shall be bought or woken and passes on how it is paid. AskToBuy offers
 * things and rubies, AskToWake rubies alone; both end in Ask, which sets words, ruby price and
 * action and shows the popup. Since the buttons keep their state between questions, both methods
 * set the visibility of forThings and the place of forRubies anew.
 */
namespace Nivra.Game;

/// <summary>Asks before a seat is bought, for things or for rubies, or woken from its rest.</summary>
public sealed class SeatQuestion : Component
{
    readonly Label title, words;
    readonly UI_PriceButton forThings, forRubies;
    Action<bool> answer = _ => { };

    public SeatQuestion()
    {
        Node.Place = Place.Fill();
        Node.Add(Popup(out title, 608, 472, Node.Hide,
            words = Text("", Place.Top(208), wrap: true),
            forThings = new UI_PriceButton(Texts.Open, Look.Gold, () => Answer(true)).At(Place.BottomLeft(0, 0, 268, 96)),
            forRubies = new UI_PriceButton(Texts.Open, Look.Primary, () => Answer(false)).At(Place.BottomRight(0, 0, 268, 96))));
        Node.Hide();
    }

    /// <param name="buy">True for things, false for rubies.</param>
    public void AskToBuy(int seat, Action<bool> buy)
    {
        // Without a price row nothing is asked, and the popup stays as it was.
        if (SynchronizationTBL.GetData(seat) is not { } price) return;
        var things = ItemInvenManager.I.GetItemCount(SynchronizationCell.Material);
        forThings.Node.Show();
        forRubies.Node.Place = Place.BottomRight(0, 0, 268, 96);
        // A stock equal to the price is enough: at a price of 50, 49 things leave the button grey
        // and 50 make it active.
        forThings.SetPrice(Icons.Item(SynchronizationCell.Material), UIUtil.GetValueToString(price.cost_coin),
            things < price.cost_coin);
        forThings.SetButtonActive(things >= price.cost_coin);
        Ask(Texts.MoreSeats, $"{Say(Texts.OneMoreShines)}\n\n{Say(Texts.HowToOpen)}", price.cost_ruby, buy);
    }

    public void AskToWake(LvSync_Info seat, Action wake)
    {
        forThings.Node.Hide();
        // With the other button hidden, this one moves from the right corner to the middle.
        forRubies.Node.Place = Place.BottomMiddle(0, 0, 268, 96);
        // The answer's bool is dropped, because rubies are the one way to pay here.
        Ask(Texts.RestingSeat,
            $"{Say(Texts.ReadyAgainIn, UIUtil.GetTimeMin(seat.LockTimer.REMAIN_TIME))}\n\n{Say(Texts.WakeForRubies)}",
            DefaultDataTBL.GetData(DefaultData.synchronization_unlock_ruby), _ => wake());
    }

    void Ask(int name, string question, int rubies, Action<bool> then)
    {
        (title.Text, words.Text, answer) = (Say(name), question, then);
        // The two comparisons are exact opposites, so the price is marked as too much just when
        // the button is grey.
        forRubies.SetPrice(Icons.Ruby, UIUtil.GetValueToString(rubies), PlayerData.I.Cash < rubies);
        forRubies.SetButtonActive(PlayerData.I.Cash >= rubies);
        Node.Show();
    }

    void Answer(bool things)
    {
        // Hidden before the answer runs, so that an answer which asks again leaves its question
        // visible.
        Node.Hide();
        answer(things);
    }
}
