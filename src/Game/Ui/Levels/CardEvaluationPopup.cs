/*
 * Shows how players rated one heroine and lets this player rate her in a second popup on top.
 * Apply fills both popups from the card, his own rating and the five counts, then opens with the
 * second one hidden. Both the row of his own stars and the Rate button show that second popup.
 * OnSelectStar keeps his choice in selectStar, and AddCardAssessment sends it together with card.
 */
namespace Nivra.Game;

/// <summary>What players think of a heroine, and what this one does.</summary>
public sealed class CardEvaluationPopup : baseUI
{
    const int Stars = 5;

    /// <summary>
    /// In these arrays index i belongs to i + 1 stars, so votes[4] counts those who gave five.
    /// </summary>
    readonly Image[] average = new Image[Stars];
    readonly UI_ProgressBar[] shares = new UI_ProgressBar[Stars];
    readonly Label[] votes = new Label[Stars];
    readonly Image[] choice = new Image[Stars], myEvaluationObjs = new Image[Stars];
    CardInfoUI cardInfo = null!;
    Label nameText = null!, pointText = null!, evaluationNameText = null!;
    Node myEvaluationPopup = null!;
    UI_Button evaluationBtn = null!;
    /// <summary>
    /// card is the id from the last Apply and goes out with the rating. selectStar runs from 1 to
    /// 5, with 0 for no choice yet.
    /// </summary>
    int card, selectStar;

    protected override void Layout(Node root)
    {
        // The parts are made before the tree, because the rows below put them in place by index or
        // by walking the arrays.
        for (var i = 0; i < Stars; i++)
        {
            average[i] = Picture("star_big_on_1", Place.Fill(), Fit.Contain);
            choice[i] = Picture("star_big_off", Place.Fill(), Fit.Contain);
            myEvaluationObjs[i] = Picture("", Place.At(0, 0, 32, 32), Fit.Contain);
            shares[i] = Bar("gold", Place.Fill(left: 56, right: 80), text: false);
            votes[i] = Text("", Place.Right(72), Style.Small, Align.Right, Style.Faint);
        }
        // The bars are listed from five stars down to one by Reverse, while the arrays keep their
        // rising order. Each star of the average lies over an unlit one, which shows through where
        // the upper is not filled.
        root.Add(Popup(Texts.Ratings, 608, 704, Leave,
            cardInfo = new CardInfoUI().At(Place.TopLeft(0, 0, 176, 220)),
            nameText = Strong("", Place.Top(40, down: 8, side: 0) with { Position = new(96, -8), Size = new(-192, 40) },
                Style.Body),
            pointText = new Label("", 72) { Color = Style.Gold, OutlineWidth = 4,
                Outline = Style.Dark }.At(Place.TopMiddle(96, 56, 240, 88)),
            Row(Place.TopMiddle(96, 160, 280, 48), gap: 4, parts: [.. average.Select(star =>
                Group(Place.At(0, 0, 48, 48), Picture("star_big_off", Place.Fill(), Fit.Contain), star))]),
            Column(Place.Top(216, down: 244), gap: 8, parts: [.. Enumerable.Range(0, Stars).Reverse().Select(i =>
                Group(Place.Top(32), Picture("star_big_on_1", Place.MiddleLeft(24, 0, 28, 28), Fit.Contain),
                    Text($"{i + 1}", Place.Left(24)), shares[i], votes[i]))]),
            Strong(Texts.OwnRating, Place.TopLeft(4, 460, 320, 40), align: Align.Left),
            Pressable(Place.TopRight(0, 460, 200, 40), OnClickMyEvaluation,
                Row(Place.Fill(), gap: 4, align: 1, parts: [.. myEvaluationObjs.Select(star => star.Node)])),
            Button(Texts.Rate, Look.Primary, Place.BottomMiddle(0, 0, 280, Style.ButtonHeight), OnClickMyEvaluation)));
        // Here i is the lambda's own parameter, so each star keeps its number for the later touch.
        // The variable of a for loop would be shared, and every star would then report 6.
        root.Add(myEvaluationPopup = Popup(Texts.OwnRating, 544, 368, Leave,
            evaluationNameText = Strong("", Place.Top(40)),
            Panel(Place.Top(96, down: 56), Row(Place.Fill(), gap: 16, parts: [.. Enumerable.Range(0, Stars).Select(i =>
                Pressable(Place.At(0, 0, 72, 72), () => OnSelectStar(i + 1), choice[i]).Node)])),
            evaluationBtn = Button(Texts.Ok, Look.Primary, Place.BottomMiddle(0, 0, 280, Style.ButtonHeight),
                AddCardAssessment).WhenGrey(Texts.TouchTheStars)));
        // Filling sideways lets a star be lit in part, as a mean of 4.5 needs.
        foreach (var star in average) star.FillWay = FillWay.Right;
    }

    public override void Sample() => NetManager.GetCardAssessmentInfo(InventoryManager.I.Invenlist[0].BaseData.ReferenceID);

    /// <param name="mine">What the player gave; 0 for nothing yet.</param>
    /// <param name="counts">How many gave her one star, two and so on.</param>
    public void Apply(int card, int mine, IReadOnlyList<int> counts)
    {
        this.card = card;
        // The card may be missing from the inventory; the names are then empty.
        var owned = InventoryManager.I.GetCardByIdx(card);
        cardInfo.SetUp(owned);
        nameText.Text = evaluationNameText.Text = owned?.NAME ?? "";
        var all = counts.Sum();
        // Weighs each count by its stars: counts of 0, 0, 1, 0, 3 make 18 stars from 4 votes, a
        // mean of 4.5. Without votes the mean is 0, which avoids a division by zero. The cast to
        // float keeps the fraction.
        var mean = all > 0 ? counts.Select((count, i) => count * (i + 1)).Sum() / (float)all : 0;
        pointText.Text = mean > 0 ? $"{mean:F1}" : "0";
        for (var i = 0; i < Stars; i++)
        {
            // With a mean of 4.5 the first four stars are clamped to 1 and the fifth gets .5. The
            // loop reads counts[0] to counts[4], so the list needs at least five entries.
            average[i].Fill = Math.Clamp(mean - i, 0, 1);
            shares[i].Bar.Value = all > 0 ? (float)counts[i] / all : 0;
            myEvaluationObjs[i].Sprite = Star(i < mine);
            votes[i].Text = $"{counts[i]:N0}";
        }
        // Starts the choice from the rating already given, so a selection left from another
        // heroine does not linger; 0 greys the button.
        OnSelectStar(mine);
        myEvaluationPopup.Hide();
        OnEnter();
    }

    /// <summary>
    /// Lets the second popup be dismissed by itself, with the result telling whether there was one
    /// to dismiss.
    /// </summary>
    protected override bool CloseInnerPage() => myEvaluationPopup.Dismiss();

    void OnClickMyEvaluation() => myEvaluationPopup.Show();

    void OnSelectStar(int stars)
    {
        selectStar = stars;
        for (var i = 0; i < Stars; i++) choice[i].Sprite = Star(i < stars);
        evaluationBtn.SetButtonActive(stars > 0);
    }

    static string Star(bool lit) => lit ? "star_big_on_1" : "star_big_off";

    void AddCardAssessment() => NetManager.AddCardAssessment(card, selectStar);
}
