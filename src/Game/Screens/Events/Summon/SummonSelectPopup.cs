namespace Nivra.Game;

/// <summary>Among whom a banner lets the player choose.</summary>
public sealed class SummonSelectPopup : baseUI
{
    Grid<CardCellInfo, SummonSelectCell> cardListView = null!;
    UI_Button okButton = null!;
    Label question = null!, name = null!;
    List<CardCellInfo> cardList = [];
    Action choose = () => { };

    protected override void Layout(Node root) => root.Add(Popup(out name, 656, 776, Leave,
        question = Text("", Place.Top(40)),
        Panel(Place.Fill(top: 56, bottom: 96),
            cardListView = Grid<CardCellInfo, SummonSelectCell>(Place.Fill(12, 4, 12, 4), 4, new(136, 206), Style.Gap)),
        okButton = Button(Texts.Ok, Look.Primary, Place.BottomMiddle(0, 0, 320, Style.ButtonHeight), () => choose())
            .WhenGrey(() => GlobalUI.ShowShortMessage(question.Text))));

    protected override void Created() => cardListView.Chosen = OnClickCell;

    public override void Sample() =>
        Apply(PlayerData.I.GetSummonMenuList().First(banner => banner.isSelectPickUp), (_, _) => Close());

    /// <param name="chosen">Gets the banner and the id of who was chosen.</param>
    public void Apply(summon_Info banner, Action<summon_Info, int> chosen)
    {
        name.Text = StringTBL.GetData(banner.SummonData.nNameID);
        question.Text = StringTBL.GetData(banner.SummonData.OfHeroines ? Texts.WhichNivra : Texts.WhichAide);
        cardList = [.. banner.selectCardList.Select(card => new CardCellInfo(card))];
        choose = () => chosen(banner, cardList.Find(card => card.isSelect)?.cardIndex ?? 0);
        cardListView.Show(cardList);
        cardListView.GoTo(0);
        okButton.SetButtonActive(false);
        Open();
    }

    /// <summary>Touching who is chosen gives her up again.</summary>
    void OnClickCell(int card)
    {
        foreach (var cell in cardList) cell.isSelect = cell.cardIndex == card && !cell.isSelect;
        cardListView.Refresh();
        okButton.SetButtonActive(cardList.Exists(cell => cell.isSelect));
    }
}
