/*
 * Lets the player choose one card of a banner and hands the banner and the card's id to the
 * caller. The choice is kept nowhere but in the isSelect flags of cardList: Choice reads it back,
 * and Show builds the list anew for each change. Apply only stores its arguments and opens; the
 * grid is filled from OnReveal.
 */
namespace Nivra.Game;

/// <summary>Among whom a banner lets the player choose.</summary>
public sealed class SummonSelectPopup : baseUI
{
    Grid<CardCellInfo, SummonSelectCell> cardListView = null!;
    UI_Button okButton = null!;
    Label question = null!, name = null!;
    List<CardCellInfo> cardList = [];
    summon_Info banner = null!;
    Action<summon_Info, int> choose = null!;

    protected override void Layout(Node root) => root.Add(Popup(out name, 656, 776, Leave,
        question = Text("", Place.Top(40)),
        Panel(Place.Fill(top: 56, bottom: 96),
            cardListView = Grid<CardCellInfo, SummonSelectCell>(Place.Fill(12, 4, 12, 4), 4, new(136, 206), Style.Gap)),
        okButton = Button(Texts.Ok, Look.Primary, Place.BottomMiddle(0, 0, 320, Style.ButtonHeight), () => choose(banner, Choice))
            .WhenGrey(() => GlobalUI.ShowShortMessage(question.Text))));

    protected override void Created() => cardListView.Chosen = OnClickCell;

    public override void Sample() =>
        Apply(PlayerData.I.GetSummonMenuList().First(banner => banner.isSelectPickUp), (_, _) => Close());

    /// <param name="chosen">Gets the banner and the id of who was chosen.</param>
    public void Apply(summon_Info banner, Action<summon_Info, int> chosen)
    {
        (this.banner, choose, cardList) = (banner, chosen, []);
        name.Text = StringTBL.GetData(banner.SummonData.nNameID);
        cardListView.GoTo(0);
        Open();
    }

    /// <summary>
    /// 0 stands for nobody, which is also the answer while the list is empty, as Apply leaves it.
    /// </summary>
    int Choice => cardList.Find(card => card.isSelect)?.cardIndex ?? 0;

    /// <summary>A new day may bring others to choose from.</summary>
    protected internal override void OnReveal() => Show(Choice);

    void Show(int chosen)
    {
        // If the chosen id is no longer on offer, no cell is marked, Choice falls back to 0 and
        // the button turns grey.
        cardList = [.. banner.selectCardList.Select(card => new CardCellInfo(card, card == chosen))];
        cardListView.Show(cardList);
        // Choice reads the new cardList, so this can't move above its assignment.
        okButton.SetButtonActive(Choice != 0);
        // The hint about a card that has all its stars goes before the plain question. A touch on
        // the grey button repeats this text.
        question.Text = Say(Rewards.HasAllStars(Choice) ? Texts.HasAllStars
            : banner.SummonData.OfHeroines ? Texts.WhichNivra : Texts.WhichAide);
    }

    /// <summary>Touching who is chosen gives her up again.</summary>
    void OnClickCell(int card) => Show(card == Choice ? 0 : card);
}
