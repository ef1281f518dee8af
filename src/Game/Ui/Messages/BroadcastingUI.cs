namespace Nivra.Game;

/// <summary>Luck of other players: who drew or raised which card.</summary>
/// <param name="Type">1 drew it, 2 raised it to a grade.</param>
/// <param name="Value1">A heroine or an aide.</param>
/// <param name="Value2">The grade.</param>
public sealed record BroadcastingData(long Index, string Name, byte Type, int Value1, int Value2);

/// <summary>A band on which good news run past, one after the other.</summary>
public sealed class BroadcastingUI : baseUI
{
    const double ViewTime = 3, FadeTime = .2;

    /// <summary>Half of what shows of the band.</summary>
    const float Reach = 224;

    Node band = null!;
    Label text = null!;
    IReadOnlyList<BroadcastingData> news = [];

    protected override void Layout(Node root)
    {
        root.Touchable = false;
        var window = Group(Place.Fill(left: 24, right: 24), text = Text("", Place.At(0, 0, 720, 48), Style.Small));
        window.Clips = true;
        // Between the buttons in the corners.
        root.Add(band = Group(Place.Top(48, down: Style.TopBar + 16, side: 168), Picture("panels/toast", Place.Fill()), window));
    }

    public override void Sample() => Apply([new(1, "루나", 1, 1101, 0), new(2, "Mira", 2, 1102, 5)]);

    public void Apply(IReadOnlyList<BroadcastingData> list)
    {
        Node.Hide();
        news = list;
        OnEnter();
        this.Run(Pass());
    }

    IEnumerable<Wait> Pass()
    {
        band.Opacity = 0;
        text.Text = "";
        band.FadeTo(1, FadeTime);
        yield return Wait.For(FadeTime);
        foreach (var record in news)
        {
            text.Text = string.Format(StringTBL.GetData(record.Type == 1 ? Texts.Drew : Texts.Raised), record.Name, CardName(record.Value1), record.Value2);
            text.Node.Position = new(Reach + text.PreferredWidth / 2, 0);
            text.Node.MoveTo(-text.Node.Position, ViewTime).Ease(Ease.Linear);
            yield return Wait.For(ViewTime);
        }
        band.FadeTo(0, FadeTime);
        yield return Wait.For(FadeTime);
        Close();
    }

    static string CardName(int card) =>
        (CharacterTBL.GetData(card)?.NameIndex ?? AideTBL.GetData(card)?.NameIndex) is { } name ? StringTBL.GetData(name) : "";
}
