/*
 * Shows the terms in one of two forms, chosen by whether done is set. Ask sets it, and the player
 * gets two check boxes and a button that reports them; Read leaves it null, and a plain button
 * closes the text. Each call loads a popup of its own, which is destroyed when it closes.
 */
namespace Nivra.Game;

/// <summary>What the player agrees to before his first game, and can read again in the options.</summary>
public sealed class TermsPopup : baseUI
{
    Toggle news = null!, offers = null!;
    Node box = null!, asked = null!, read = null!;
    Label title = null!;
    Action<bool, bool>? done;

    /// <param name="done">Hears whether he wants news, and offers.</param>
    public static void Ask(Action<bool, bool> done)
    {
        // Init chooses the form by done, so it has to be set before the popup is entered.
        var popup = Make();
        popup.done = done;
        popup.OnEnter();
    }

    public static void Read() => Make().OnEnter();

    static TermsPopup Make() => Load<TermsPopup>(GlobalUI.Canvas);

    /// <summary>
    /// The check boxes and the plain button share the lower edge; Init shows one of them.
    /// </summary>
    protected override void Layout(Node root) => root.Add(Popup(out box, out title, 640, 704, null,
        Panel(Place.Top(368),
            Text(Say(Texts.TermsText, Paths.Shown(Boot.Data)), Place.Fill(24, 24, 24, 24), Style.Small + 2,
                Align.TopLeft, wrap: true)),
        asked = Group(Place.Bottom(208),
            news = CheckBox(Texts.AgreeNews, Place.Top(56), _ => ShowOffers()),
            offers = CheckBox(Texts.AgreeOffers, Place.Top(56, down: 60), _ => { }),
            Button(Texts.Begin, Look.Primary, Place.BottomMiddle(0, 0, 320, Style.ButtonHeight), Agree)),
        read = Button(Texts.Ok, Look.Primary, Place.BottomMiddle(0, 0, 256, Style.ButtonHeight), Leave)));

    protected override void Init()
    {
        (asked.On, read.On) = (done != null, done == null);
        title.Text = Say(done != null ? Texts.BeforeWeBegin : Texts.Terms);
        // Without the check boxes less height is needed, 576 instead of 704.
        if (done == null) box.Resize(640, 576);
        ShowOffers();
    }

    /// <summary>Offers belong to the news.</summary>
    void ShowOffers()
    {
        // Unticking news clears offers too, so Agree can't report offers alone.
        if (!news.On) offers.SetSilently(false);
        (offers.Enabled, offers.Node.Opacity) = (news.On, news.On ? 1 : .45f);
    }

    void Agree()
    {
        Close();
        done?.Invoke(news.On, offers.On);
    }

    /// <summary>There is no way past the question.</summary>
    protected override bool Stays() => done != null;

    protected override void OnClosed() => Node.Destroy();
}
