namespace Nivra.Game;

/// <summary>How the parts of the game work, one page each.</summary>
public sealed class GuideUI : baseUI
{
    static readonly (int Name, int Text)[] all =
        [(Texts.LevelSync, 113358), (110010, 113359), (Texts.Adventure, 113360), (113097, 113361), (110012, 113362), (110014, 113364)];

    readonly Node[] Page = new Node[all.Length];
    Node list = null!;

    protected override void Layout(Node root)
    {
        list = Column(Place.Fill(48, 16, 48, 16), parts: [.. all.Select((topic, i) =>
            (Node)Button(topic.Name, Look.Plain, Place.Top(Style.ButtonHeight), () => OnGuide(i)))]);
        for (var i = 0; i < all.Length; i++)
            Page[i] = Panel(Place.Top(400, down: 16, side: 32),
                Text(all[i].Name, Place.Top(48, down: 32, side: 24), Style.Large, color: Style.Gold),
                Text(all[i].Text, Place.Fill(32, 96, 32, 32), wrap: true));
        root.Add(Kit.Page(Texts.Guide, Leave, parts: [list, .. Page]));
    }

    public override void Sample() => Apply();

    public void Apply()
    {
        foreach (var page in Page) page.Hide();
        list.Show();
        Open();
    }

    void OnGuide(int index)
    {
        for (var i = 0; i < Page.Length; i++) Page[i].On = i == index;
        list.Hide();
    }

    /// <summary>From a page back to the list first.</summary>
    protected override bool CloseInnerPage()
    {
        if (list.On) return false;
        Apply();
        return true;
    }
}
