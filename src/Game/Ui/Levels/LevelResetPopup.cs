/*
 * Asks a question with a price and runs the caller's action only on OK. Apply stores question,
 * price and action; OnReveal fills in what depends on the pass and the balance; onClickOkButton
 * checks the pass once more before acting. No rubies are taken here, and the action is not told
 * whether the reset was free.
 */
namespace Nivra.Game;

/// <summary>Asks before a heroine goes back to her first level, which costs rubies or comes with a monthly pass.</summary>
public sealed class LevelResetPopup : baseUI
{
    Label contentsText = null!, priceText = null!, currentRuby = null!;
    UI_Button monthly = null!;
    Action? okAction;
    int price;
    /// <summary>
    /// What the player was last shown, not what holds now: the answer is checked against it.
    /// </summary>
    bool isFree;

    protected override void Layout(Node root) => root.Add(Popup(Texts.LevelReset, 608, 512, Leave,
        contentsText = Text("", Place.Top(128), wrap: true),
        Panel(Place.Top(72, down: 144),
            Picture(Icons.Ruby, Place.MiddleLeft(24, 0, 48, 48), Fit.Contain),
            priceText = Text("", Place.Left(144, 80), Style.Large, Align.Left),
            currentRuby = Text("", Place.Right(240, 24), Style.Small, Align.Right, Style.Faint)),
        monthly = Button("", Look.Plain, Place.Top(Style.ButtonHeight, down: 232, side: 48), MoveMonthlyPage),
        Button(Texts.Cancel, Look.Plain, Place.BottomLeft(0, 0, 264, Style.ButtonHeight), Leave),
        Button(Texts.Ok, Look.Gold, Place.BottomRight(0, 0, 264, Style.ButtonHeight), onClickOkButton)).Asks());

    public override void Sample() => Apply(
        $"{Say(Texts.ResetsLevel, 45)}\n\n{Say(Texts.AllComesBack)}\n{Say(Texts.SeatsSink, 38)}", 100, () => { });

    /// <summary>
    /// The price has to be stored before the popup opens, because OnReveal writes it on the panel.
    /// </summary>
    public void Apply(string question, int price, Action ok)
    {
        (okAction, this.price) = (ok, price);
        contentsText.Text = question;
        OnEnter();
    }

    static bool HasPass => PackageManager.I.AddMonthlyTypeValue(MonthlyType.ResetLevelUp_Free) > 0;

    /// <summary>
    /// Takes pass and balance afresh, then sets all three texts from the same isFree, so the price
    /// and the button about the pass agree.
    /// </summary>
    protected internal override void OnReveal()
    {
        isFree = HasPass;
        currentRuby.Text = Say(Texts.Owned, UIUtil.GetValueToString(PlayerData.I.Cash));
        monthly.Text = Say(isFree ? Texts.FreeByPass : Texts.FreeWithPass);
        priceText.Text = isFree ? Say(Texts.Free) : $"{price:N0}";
    }

    /// <summary>The price that he has read holds until he answers.</summary>
    protected internal override void OnNewDay() { }

    void onClickOkButton()
    {
        // The pass may have ended since he read that it is free.
        if (isFree && !HasPass)
        {
            // Shows the price in place of the word for free and stays open. isFree is now false,
            // so a second OK accepts the price and goes through.
            OnReveal();
            return;
        }
        okAction?.Invoke();
        Leave();
    }

    void MoveMonthlyPage()
    {
        // With a pass the button only tells that the reset is free, and a touch does nothing.
        if (!isFree) GlobalUI.Get<TopbarUI>().GoToShop(CashShopType.Monthly);
    }
}
