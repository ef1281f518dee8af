namespace Nivra.Game;

/// <summary>Pages side by side, of which one is open.</summary>
public sealed class Tabs : Component
{
    readonly Toggle[] tabs;
    readonly Node[] marks;

    public Tabs(params ReadOnlySpan<Words> names)
    {
        (tabs, marks) = (new Toggle[names.Length], new Node[names.Length]);
        for (var i = 0; i < names.Length; i++)
        {
            var (index, name) = (i, names[i]);
            var share = new Place(new((float)i / names.Length, 0), new((i + 1f) / names.Length, 1), new(.5f, 0), default, new(-4, 0));
            Node on = Kit.Group(Place.Fill(), Kit.Picture("buttons/tab_on", Place.Fill()), Name().On(Look.Primary)),
                off = Kit.Group(Place.Fill(top: 8), Kit.Picture("buttons/tab_off", Place.Fill()), Name());
            tabs[i] = new Toggle { OnLook = on, OffLook = off, Changed = now => { if (now) Chosen?.Invoke(index); } }.At(share);
            tabs[i].Node.Add(off, on, marks[i] = Kit.Badge(Place.TopRight(0, 0, 28, 28)));
            Node.Add(tabs[i]);

            Label Name() => Kit.Strong(name, Place.Fill(16, 12, 16, 2), color: Style.Faint);
        }
        _ = new ToggleGroup(tabs);
        if (tabs.Length > 0) tabs[0].SetSilently(true);
    }

    /// <summary>The player opened another tab.</summary>
    public Action<int>? Chosen { get; set; }

    public int Selected
    {
        get => Array.FindIndex(tabs, tab => tab.On);
        set => tabs[value].SetSilently(true);
    }

    /// <summary>A red dot on a tab.</summary>
    public void Mark(int tab, bool waits) => marks[tab].On = waits;

    /// <summary>A tab's own object, for whoever points at it.</summary>
    public Node Of(int tab) => tabs[tab];

    public void Show(int tab, bool shown) => tabs[tab].Node.On = shown;
}
