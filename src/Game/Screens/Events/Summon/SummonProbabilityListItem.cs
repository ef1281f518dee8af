/*
 * Draws one row of the odds list in one of two looks: the title of a grade, or a card beside its
 * piece. Both groups are built once, and Show switches exactly one on by whether cardId is 0, then
 * fills it. The press handlers call Who at the moment of the press, so they speak of the row that
 * Item holds then, not of the one the cell was built with.
 */
namespace Nivra.Game;

sealed class SummonProbabilityListItem : Cell<ProbabilityData>
{
    /// <summary>
    /// Row heights. SummonRatePopup picks between them by the same cardId == 0 test as Show, so the
    /// two tests must agree or a row gets the other look's height.
    /// </summary>
    public const float Title = 64, Card = 92;

    /// <summary>
    /// Violet is compared with a title's grade, which counts from 1, so it means the cards of grade
    /// 2.
    /// </summary>
    const int PickUpColour = 999, Violet = 3;

    readonly Node title, card;
    readonly Image badge;
    readonly CardInfoUI face = new();
    readonly Label titleText, titleValue, nameText, valueText, pieceNameText, pieceValueText;
    readonly PiecePicture piece;

    public SummonProbabilityListItem() => Node.Add(
        title = Group(Place.Fill(),
            Picture("panels/toast", Place.Fill()),
            badge = Picture("", Place.MiddleLeft(16, 0, 52, 52), Fit.Contain),
            titleText = Heading("", Place.Fill(left: 80, right: 200)),
            titleValue = Heading("", Place.Right(200, from: 16))),
        card = Group(Place.Fill(),
            Picture("panels/list_row", Place.Fill()),
            Pressable(Place.Left(296), () => SummonEntrance.Explain(face, Who()),
                face.At(Place.MiddleLeft(14, 0, 68, 85)),
                nameText = Text("", Place.TopLeft(94, 14, 196, 32), align: Align.Left),
                valueText = Text("", Place.TopLeft(94, 46, 196, 30), Style.Small, Align.Left, Style.Gold)),
            Pressable(Place.Fill(left: 296), () => ItemTips.Show(piece!, Who(), held: false),
                piece = new PiecePicture().At(Place.MiddleLeft(10, 0, 76, 76)),
                pieceNameText = Text("", Place.TopLeft(94, 14, 214, 32), Style.Small, Align.Left),
                pieceValueText = Text("", Place.TopLeft(94, 46, 214, 30), Style.Small, Align.Left, Style.Gold))));

    /// <summary>
    /// Whatever the heroine table doesn't know counts as an aide.
    /// </summary>
    DropItem_Info Who() =>
        new(CharacterTBL.GetData(Item.cardId) != null ? REWARD_ITEM_TYPE.CARD : REWARD_ITEM_TYPE.AIDE, Item.cardId);

    public override void Show(ProbabilityData row)
    {
        (title.On, card.On) = (row.cardId == 0, row.cardId != 0);
        if (title.On) ShowTitle(row);
        else ShowCard(row);
    }

    void ShowTitle(ProbabilityData row)
    {
        // Rows gives the guest's title grade -1; the titles of real grades run from 1 to 4.
        var pickUp = row.grade < 0;
        titleText.Text = pickUp ? StringTBL.GetData(Texts.PickUpTitle) : UIUtil.GetGradeText(row.grade);
        titleText.Color = titleValue.Color = Tints.GetBornGradeColor(pickUp ? PickUpColour : row.grade);
        // Violet is too deep to be read inside a dark rim.
        titleText.Outline = titleValue.Outline = row.grade == Violet ? Style.Ink : Style.Dark;
        (titleText.Align, titleValue.Align) = (Align.Left, Align.Right);
        // The rate is in percent already: 20,000 in a million arrives as 2 and reads 2.00000%.
        titleValue.Text = $"{row.charRate:0.00000}%";
        badge.Sprite = pickUp ? "marks/favourite" : Icons.Grade(row.grade);
    }

    void ShowCard(ProbabilityData row)
    {
        var (heroine, aide) = (CharacterTBL.GetData(row.cardId), AideTBL.GetData(row.cardId));
        // This has to stay ahead of the lines below, where aide! relies on at least one of the two
        // being found.
        if (heroine == null && aide == null)
        {
            Logger.W($"A summon's pool names {row.cardId}, whom nobody knows");
            return;
        }
        var (name, grade) = (StringTBL.GetData(heroine?.NameIndex ?? aide!.NameIndex), heroine?.BoneStar ?? aide!.BoneStar);
        (nameText.Text, valueText.Text) = (name, $"{row.charRate:0.00000}%");
        (pieceNameText.Text, pieceValueText.Text) = (Say(Texts.PieceOf, name), $"{row.pieceRate:0.00000}%");
        face.SetUp(row.cardId, named: false);
        piece.Show(row.cardId, grade, ofAide: heroine == null);
    }
}
