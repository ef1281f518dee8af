/*
 * Asks for one to five stars and sends the server one kind of answer. Two groups share the popup:
 * the stars come first, and the text field follows only when few stars were given. Init sets up
 * the first step, and OnStep1Ok either answers at once or goes on to the second. All answers go
 * through Answer, and OnClosed uses it for a popup closed without one.
 */
namespace Nivra.Game;

/// <summary>Asks how the player likes the game. Who gives few stars may say why; the answer is asked for once.</summary>
public sealed class ReviewPopup : baseUI
{
    const int Most = 5, Happy = 4, Letters = 200;

    /// <summary>What the server is told: a good word, a complaint, few stars without a word, or nothing.</summary>
    const int Praise = 5, Complaint = 1, Silent = 3, Refused = 100;

    readonly Image[] StarGroup = new Image[Most];
    Node choice = null!, words = null!;
    TextField input_SendMsg = null!;
    Label text_InputLimit = null!;
    /// <summary>
    /// Only decides which step follows and isn't sent itself: one star and three stars both end as
    /// Complaint or Silent.
    /// </summary>
    int m_SelectStar = Most;
    bool answered;

    protected override void Layout(Node root)
    {
        var stars = Row(Place.Top(96, down: 264), gap: 8);
        for (var i = 0; i < Most; i++)
        {
            // A copy for each round of the loop. The handlers would otherwise share i, which
            // stands at 5 by the time a star is touched.
            var star = i + 1;
            stars.Add(Pressable(Place.At(0, 0, 96, 96), () => OnSelectStar(star),
                StarGroup[i] = Picture("", Place.Fill(), Fit.Contain)));
        }
        root.Add(Popup(Texts.HowIsIt, 608, 608, Leave,
            Panel(Place.Top(180), Shine(Place.At(0, 0, 240, 240), Style.Gold),
                Picture("char_half_3303", Place.BottomMiddle(0, 4, 184, 184), Fit.Contain)),
            Text(Texts.AboutReview, Place.Top(72, down: 188), wrap: true),
            choice = Group(Place.Fill(),
                stars,
                Button(Texts.Send, Look.Primary, Place.BottomMiddle(0, 0, 320, Style.ButtonHeight), OnStep1Ok)),
            words = Group(Place.Fill(),
                input_SendMsg = Field(Texts.TellUs, Place.Top(72, down: 280), Letters),
                text_InputLimit = Text("", Place.Top(28, down: 360), Style.Small, Align.Right, Style.Faint),
                Button(Texts.NoComment, Look.Plain, Place.BottomLeft(0, 0, 272, Style.ButtonHeight), () => Answer(Silent)),
                Button(Texts.Send, Look.Primary, Place.BottomRight(0, 0, 272, Style.ButtonHeight),
                    () => Answer(Complaint, input_SendMsg.Text)).Sends(input_SendMsg))).Asks());
        input_SendMsg.Changed = _ => ShowLength();
    }

    protected override void Init()
    {
        answered = false;
        choice.Show();
        words.Hide();
        input_SendMsg.Text = "";
        // Called directly, so the count is right without relying on the field to report a text set
        // by code.
        ShowLength();
        OnSelectStar(Most);
    }

    void ShowLength() => text_InputLimit.Text = $"({input_SendMsg.Text.Length}/{Letters})";

    void OnSelectStar(int count)
    {
        m_SelectStar = count;
        // With a count of 3 the stars at 0, 1 and 2 are gold, the other two off.
        for (var i = 0; i < Most; i++) StarGroup[i].Sprite = i < count ? "cards/star_gold" : "cards/star_off";
    }

    void OnStep1Ok()
    {
        // Four or five stars are praise and end the matter here; the store link is opened only
        // where one is known.
        if (m_SelectStar >= Happy)
        {
            Answer(Praise);
            if (VersionController.AppLink != "") Device.Open(VersionController.AppLink);
            return;
        }
        choice.Hide();
        words.Show();
        input_SendMsg.Focus();
    }

    void Answer(int kind, string text = "")
    {
        // Must come before Close: OnClosed takes a popup closed without an answer as a refusal and
        // would send Refused as well.
        answered = true;
        Close();
        NetManager.SetReview(kind, text);
    }

    /// <summary>To close it is an answer too.</summary>
    protected override void OnClosed()
    {
        if (!answered) Answer(Refused);
    }
}
