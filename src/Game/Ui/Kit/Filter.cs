namespace Nivra.Game;

/// <summary>Round marks side by side of which one is chosen: everything, or a single element or class.</summary>
public sealed class Filter : Component
{
    const float Mark = 52;

    readonly Toggle[] marks;

    Filter(Action<int> chosen, ReadOnlySpan<string> icons)
    {
        marks = new Toggle[icons.Length];
        var row = Row(Place.Fill(), align: 0);
        for (var i = 0; i < icons.Length; i++)
        {
            var (index, icon) = (i, icons[i]);
            Node on = Group(Place.Fill(), Ring(), Face(icon)), off = Group(Place.Fill(4, 4, 4, 4), Face(icon));
            off.Opacity = .8f;
            marks[i] = new Toggle { OnLook = on, OffLook = off, Margin = 4,
                Changed = now => { if (now) chosen(index); } }.At(Place.At(0, 0, Mark, Mark));
            marks[i].Node.Add(off, on);
            row.Add(marks[i]);
        }
        _ = new ToggleGroup(marks);
        marks[0].SetSilently(true);
        Node.Add(row);
    }

    /// <summary>In the order of <see cref="PROPERTY"/>, of which NONE stands for all.</summary>
    public static Filter Elements(Place at, Action<PROPERTY> chosen) => new Filter(index => chosen((PROPERTY)index),
        ["", .. Enumerable.Range(1, 5).Select(element => Icons.Element((PROPERTY)element))]).At(at);

    /// <summary>In the order of <see cref="CLASS"/>, of which NONE stands for all.</summary>
    public static Filter Classes(Place at, Action<CLASS> chosen) => new Filter(index => chosen((CLASS)index),
        ["", .. Enumerable.Range(1, 5).Select(type => Icons.EquipClass((CLASS)type))]).At(at);

    /// <summary>0 is everything.</summary>
    public int Selected
    {
        get => Array.FindIndex(marks, mark => mark.On);
        set => marks[value].SetSilently(true);
    }

    static Node Ring() => new Box { Color = Style.Gold, Radius = Mark / 2 + 3 }.At(Place.Fill(-3, -3, -3, -3));

    static Node Face(string icon) => icon != "" ? Picture(icon, Place.Fill(), Fit.Contain)
        : Group(Place.Fill(), new Box { Color = Style.Dusk, Radius = Mark / 2 }.At(Place.Fill()),
            Strong(Texts.All, Place.Fill(4, 4, 4, 4), Style.Small));
}
