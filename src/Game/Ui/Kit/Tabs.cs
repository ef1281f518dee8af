namespace Nivra.Game;

/// <summary>Pages side by side, of which one is open.</summary>
public sealed class Tabs : Component
{
    const float Side = 16;

    readonly Toggle[] tabs;
    readonly Node[] marks;
    readonly List<Label> labels = [];

    public Tabs(params ReadOnlySpan<Words> names)
    {
        (tabs, marks) = (new Toggle[names.Length], new Node[names.Length]);
        for (var i = 0; i < names.Length; i++)
        {
            var (index, name) = (i, names[i]);
            var share = new Place(
                new((float)i / names.Length, 0), new((i + 1f) / names.Length, 1), new(.5f, 0), default, new(-4, 0));
            Node on = Kit.Group(Place.Fill(), Kit.Picture("buttons/tab_on", Place.Fill()), Name().On(Look.Primary)),
                off = Kit.Group(Place.Fill(top: 8), Kit.Picture("buttons/tab_off", Place.Fill()), Name());
            tabs[i] = new Toggle { OnLook = on, OffLook = off, Changed = now => { if (now) Chosen?.Invoke(index); } }.At(share);
            tabs[i].AsSwitch().Node.Add(off, on, marks[i] = Kit.Badge(Corner));
            Node.Add(tabs[i]);

            Label Name()
            {
                labels.Add(Kit.Strong(name, Place.Fill(Side, 12, Side, 2), color: Style.Faint));
                return labels[^1];
            }
        }
        _ = new ToggleGroup(tabs);
        if (tabs.Length > 0) tabs[0].SetSilently(true);
    }

    /// <summary>All names have the size at which the longest fits.</summary>
    protected override void Resized()
    {
        foreach (var label in labels) label.Size = Style.Body;
        var fitting = Style.Body * (Node.Size.X / tabs.Length - 4 - 2 * Side) / labels.Max(label => label.PreferredWidth);
        foreach (var label in labels) label.Size = Math.Clamp(MathF.Floor(fitting), Label.Smallest, Style.Body);
    }

    /// <summary>The player opened another tab.</summary>
    public Action<int>? Chosen { get; set; }

    public int Selected
    {
        get => Array.FindIndex(tabs, tab => tab.On);
        set => tabs[value].SetSilently(true);
    }

    static Place Corner => Place.TopRight(0, 0, 28, 28);

    /// <summary>Gives the first tabs the red dots of these menus, which look after themselves.</summary>
    public Tabs Marked(params ReadOnlySpan<eIssueMarkMenuType> menus)
    {
        for (var i = 0; i < menus.Length; i++) tabs[i].Node.Add(new IssueMark(menus[i]).At(Corner));
        return this;
    }

    /// <summary>A red dot on a tab.</summary>
    public void Mark(int tab, bool waits) => marks[tab].On = waits;

    /// <summary>A tab's own object, for whoever points at it.</summary>
    public Node Of(int tab) => tabs[tab];

    public void Show(int tab, bool shown) => tabs[tab].Node.On = shown;
}
