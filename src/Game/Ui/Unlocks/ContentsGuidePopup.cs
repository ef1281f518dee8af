/*
 * Shows a text from the string table in a popup whose height Apply fits to that text before
 * opening it.
 */
namespace Nivra.Game;

/// <summary>How a mode works, in a few lines.</summary>
public sealed class ContentsGuidePopup : baseUI
{
    const float Width = 640;

    Label text = null!;
    Node box = null!;

    protected override void Layout(Node root)
    {
        root.Add(Popup(out box, Texts.Guide, Width, 0, Leave, text = Text("", Place.Fill(), wrap: true)).Explains(Leave));
    }

    public override void Sample() => Apply(Texts.AboutArena);

    public void Apply(int id)
    {
        text.Text = StringTBL.GetData(id);
        // Sets the width first, so the wrapped text is measured at it.
        box.Resize(Width, 0);
        box.Resize(Width, text.PreferredHeight + 176);
        OnEnter();
    }
}
