namespace Nivra.Game;

/// <summary>Luck of other players: who drew or raised which card.</summary>
/// <param name="Type">1 drew it, 2 raised it to a grade.</param>
/// <param name="Value1">A heroine or an aide.</param>
/// <param name="Value2">The grade.</param>
public sealed record BroadcastingData(long Index, string Name, byte Type, int Value1, int Value2);

/// <summary>A band on which good news run past, one after the other.</summary>
public sealed class BroadcastingUI : baseUI, IUpdate
{
    const double ViewTime = 3, FadeTime = .2;

    /// <summary>From the middle of the band to where a line starts and ends, out of sight however long it is.</summary>
    const float Reach = 740;

    Node band = null!;
    Label text = null!;
    baseUI? over;
    IReadOnlyList<BroadcastingData> news = [];

    protected override void Layout(Node root)
    {
        root.Touchable = false;
        var window = Group(Place.Fill(left: 24, right: 24), text = Text("", Place.At(0, 0, 720, 48), Style.Small));
        window.Clips = true;
        root.Add(band = Group(default, Picture("panels/toast", Place.Fill()), window));
    }

    /// <summary>The lobby, the summons and the hub have room for it.</summary>
    public static bool HasRoom => Current is null or SummonListUI or ContentsListUI;

    static baseUI? Current => GlobalUI.Get<TopbarUI>().CurrentScene;

    public override void Sample() => Apply([new(1, "MoonFox", 1, 1101, 0), new(2, "Mira", 2, 1102, 5)]);

    public void Apply(IReadOnlyList<BroadcastingData> list)
    {
        Node.Hide();
        (news, over) = (list, Current);
        // A line is fast and needs the whole width to be read: below the buttons at the sides, above those at the foot.
        band.Place = Place.Top(48, down: over is ContentsListUI ? 416 : 720, side: Style.Unit);
        OnEnter();
        Node.Index = 0; // beneath every popup
        this.Run(Pass());
    }

    /// <summary>It doesn't follow the player to another screen.</summary>
    public void Update()
    {
        if (Current != over) Close();
    }

    IEnumerable<Wait> Pass()
    {
        band.Opacity = 0;
        text.Text = "";
        band.FadeTo(1, FadeTime);
        yield return Wait.For(FadeTime);
        foreach (var record in news)
        {
            text.Text = Say(record.Type == 1 ? Texts.Drew : Texts.Raised, record.Name, CardName(record.Value1), record.Value2);
            text.Node.Position = new(Reach, 0);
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
