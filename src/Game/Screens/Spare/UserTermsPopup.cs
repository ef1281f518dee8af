/*
 * Shows two agreements and closes once both are confirmed. Agreement builds each row with its own
 * box and button, while count is shared by the rows.
 */
namespace Nivra.Game;

/// <summary>Two agreements, each ticked and confirmed by itself. The title asks with <see cref="TermsPopup"/>.</summary>
public sealed class UserTermsPopup : baseUI
{
    const int Agreements = 2;

    int count;

    protected override void Layout(Node root) => root.Add(Popup(Texts.BeforeWeBegin, 640, 368, null,
        Agreement(0, Texts.AgreeTerms), Agreement(1, Texts.AgreePrivacy)));

    Node Agreement(int line, Words what)
    {
        var toggle = CheckBox(what, Place.Fill(Style.Inside, 16, 192, 16), _ => { });
        var check = Picture("marks/done", Place.MiddleRight(64, 0, 56, 56), Fit.Contain).Node;
        var ok = Button(Texts.Ok, Look.Primary, Place.MiddleRight(16, 0, 152, Style.ButtonHeight), () => { });
        check.Hide();
        ok.OnClick(() =>
        {
            // An unticked row ignores its button.
            if (!toggle.On) return;
            (toggle.Enabled, ok.Node.On, check.On) = (false, false, true);
            // The button is hidden by now, so a row counts once.
            if (++count == Agreements) Close();
        });
        return Panel(Place.Top(104, down: 8 + line * 120), toggle, ok, check);
    }

    protected override bool Stays() => true;
}
