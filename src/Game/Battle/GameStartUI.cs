namespace Nivra.Game;

/// <summary>A stage begins like a chapter: out of the dark comes its kind, then its name, and its boss if it has one.</summary>
public sealed class GameStartUI : baseUI
{
    /// <summary>Seconds until the title, and from there until the cover is gone.</summary>
    const float TitleAfter = 1, EndAfter = 2;

    const float Fading = .4f;

    Node cover = null!, title = null!;
    Label TextStageType = null!, TextStageName = null!;

    /// <summary>Runs with the title, while the cover still lies.</summary>
    public Action? EndAnim { get; set; }

    /// <summary>What comes with the title.</summary>
    public List<Node> ShowList { get; } = [];

    /// <summary>Steps out of the dark behind the title, if it has a figure.</summary>
    public Puppet Boss { get; } = new();

    protected override void Layout(Node root)
    {
        root.Add(cover = Group(Place.Fill(), new Box { Color = Color.Black, Lower = Style.Night }.At(Place.Fill()),
            Boss.At(Place.At(0, 200, 600, 600)),
            TextStageType = Strong("", Place.At(0, -152, 560, 48), Style.Large, color: Style.Gold),
            title = Group(Place.At(0, -264, 720, 152), Picture("panels/band", Place.Fill()),
                TextStageName = Heading("", Place.Fill(64, 8, 64, 8)))));
        (TextStageName.Size, TextStageName.Weight) = (60, 1.5f);
    }

    public override void Sample()
    {
        Boss.Figure = Icons.Model(305311);
        PlayStart();
    }

    public void PlayStart()
    {
        (TextStageType.Text, TextStageName.Text) = (Say(Texts.OpeningKind), Say(Texts.OpeningTitle));
        Node.Show();
        this.Run(coStart());
    }

    IEnumerable<Wait> coStart()
    {
        (cover.On, cover.Opacity, title.On, Boss.Node.On) = (true, 0, false, false);
        cover.FadeTo(1, Fading);
        yield return Wait.For(TitleAfter);
        PlayStageTitle();
        yield return Wait.For(EndAfter);
        cover.Hide();
    }

    void PlayStageTitle()
    {
        (title.On, title.Scale) = (true, new(1, 0));
        title.ScaleTo(1, Fading).Ease(Ease.OutBack);
        cover.FadeTo(0, Fading).Delay(EndAfter - Fading);
        EndAnim?.Invoke();
        foreach (var node in ShowList) node.Show();
        (Boss.Node.On, Boss.Node.Opacity, Boss.Node.Position) = (true, 0, new(0, 120));
        Boss.Node.FadeTo(1, Fading);
        Boss.Node.MoveBy(new(0, 80), 2 * Fading);
    }
}
