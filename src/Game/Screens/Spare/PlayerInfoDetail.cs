namespace Nivra.Game;

/// <summary>A page for more words about a heroine. It has none yet, and no number among the screens.</summary>
public sealed class PlayerInfoDetail : baseUI
{
    public Label Desc { get; private set; } = null!;

    protected override void Layout(Node root) =>
        root.Add(Popup(Texts.Heroines, 608, 480, Leave,
            Panel(Place.Fill(), Desc = Text("", Place.Fill(16, 16, 16, 16), wrap: true))));

    public void Apply(CardData card) => Open();
}
