namespace Nivra.Game;

/// <summary>
/// The parts of which all screens are made. A layout reads like the picture: each part says what it is, where it lies
/// (see <see cref="Place"/>), and what happens when it is touched.
/// </summary>
public static partial class Kit
{
    /// <summary>A taller popup lies a little lower, or the top bar would cut its closing button.</summary>
    const float TallestCentred = 1056;

    // ---- whole screens ----

    /// <summary>A full screen: a ground, a line with its name and the ways back and home, and room for the rest below.</summary>
    /// <param name="bar">What the top bar shows above it.</param>
    /// <param name="menu">The bottom menu is shown below it, and leads home itself.</param>
    /// <param name="scene">A picture of a place behind everything.</param>
    /// <param name="guide">Text that says how the mode works, for a help button beside the name.</param>
    public static Node Page(Words title, baseUI screen, string scene = "", int guide = 0, params ReadOnlySpan<Node> parts)
    {
        var page = Page(out var heading, screen, scene, guide, parts);
        heading.Text = title.Text;
        return page;
    }

    /// <param name="heading">For a name that changes.</param>
    public static Node Page(
        out Label heading, baseUI screen, string scene = "", int guide = 0, params ReadOnlySpan<Node> parts)
    {
        var top = screen.Above == Above.Nothing ? 0 : Style.TopBar;
        var line = Group(Place.Top(Style.Header, down: top), heading = Heading("", Place.Fill(left: 184, right: 184)));
        (heading.Size, heading.Lower) = (36, Style.Cream);
        if (guide != 0)
            line.Add(IconButton("buttons/help", Place.MiddleRight(Style.Gap + 4, 0, 56, 56),
                () => GlobalUI.Get<ContentsGuidePopup>().Apply(guide)));
        return new Node("Page",
            Ground(scene),
            line,
            new Ways(screen.Leave, home: !screen.HasMenu, down: screen.Above == Above.Bar ? top : 0),
            Group(Place.Fill(top: top + Style.Header, bottom: screen.HasMenu ? Style.Menu : 0), parts)) { Place = Place.Fill() };
    }

    /// <summary>A box over the dimmed screen, with its name on the upper edge and its parts inside.</summary>
    /// <param name="close">Shows a closing button in the corner; null when the popup has to be answered.</param>
    public static Node Popup(Words title, float width, float height, Action? close, params ReadOnlySpan<Node> parts) =>
        Popup(out Node _, title, width, height, close, parts);

    /// <param name="box">For a size that changes.</param>
    public static Node Popup(out Node box, Words title, float width, float height, Action? close, params ReadOnlySpan<Node> parts)
    {
        var popup = Popup(out box, out var heading, width, height, close, parts);
        heading.Text = title.Text;
        return popup;
    }

    /// <param name="heading">For a name that changes.</param>
    public static Node Popup(out Label heading, float width, float height, Action? close, params ReadOnlySpan<Node> parts) =>
        Popup(out _, out heading, width, height, close, parts);

    public static Node Popup(
        out Node box, out Label heading, float width, float height, Action? close, params ReadOnlySpan<Node> parts)
    {
        box = Group(Place.At(0, height > TallestCentred ? -Style.Gap : 0, width, height),
            Picture("panels/popup", Place.Fill()),
            heading = Title(),
            Group(Place.Fill(Style.Inside, 64 + Style.Gap, Style.Inside, Style.Inside), parts));
        if (close != null) box.Add(IconButton("buttons/close", Place.TopRight(-12, -12, 64, 64), close));
        box.Attach(new Arrival());
        return Over(box);
    }

    /// <summary>Dims and blocks everything behind a part of one's own making.</summary>
    public static Node Over(params ReadOnlySpan<Node> parts)
    {
        var shade = new Box { Color = Style.Shade }.At(Place.Fill());
        shade.Node.Opacity = .72f;
        shade.Node.Attach(new Blocker());
        return new Node("Over", shade) { Place = Place.Fill() }.Add(parts);
    }

    static Node Ground(string scene)
    {
        var ground = scene == "" ? Picture("grounds/night", Place.Fill(), Fit.Cover).Node : new Scenery { Sprite = scene };
        ground.Attach(new Blocker());
        return ground;
    }

    // ---- grounds ----

    /// <summary>Parts that belong together.</summary>
    public static Node Group(Place at, params ReadOnlySpan<Node> parts) => new Node("Group") { Place = at }.Add(parts);

    /// <summary>Darkens the foot of a place, so that text and lists read on it.</summary>
    public static Node Dusk(float height) => Group(Place.Bottom(height),
        new Box { Color = Style.Night.Fade(0), Lower = Style.Night.Fade(.55f) }.At(Place.Top(64)),
        new Box { Color = Style.Night.Fade(.55f), Lower = Style.Night.Fade(.9f) }.At(Place.Fill(top: 64)));

    /// <summary>A sunken ground for lists and figures.</summary>
    public static Node Panel(Place at, params ReadOnlySpan<Node> parts) =>
        Group(at, Picture("panels/inner_panel", Place.Fill())).Add(parts);

    /// <summary>A number that matters, below its name; its place is 84 high.</summary>
    public static Node Figure(Words name, Place at, out Label value) => Group(at, Picture("panels/dark_panel", Place.Fill()),
        Text(name, Place.Top(28, down: 8), Style.Small, color: Style.Faint),
        value = Text("", Place.Bottom(40, up: 10), Style.Large, color: Style.Gold));

    /// <summary>Parts side by side.</summary>
    public static Node Row(Place at, float gap = Style.Gap, float align = .5f, params ReadOnlySpan<Node> parts) =>
        Line(new Stack { Spacing = gap, Align = align }, at, parts);

    /// <summary>Parts one below the other.</summary>
    public static Node Column(Place at, float gap = Style.Gap, float align = 0, params ReadOnlySpan<Node> parts) =>
        Line(new Stack { Vertical = true, Spacing = gap, Align = align }, at, parts);

    static Node Line(Stack stack, Place at, ReadOnlySpan<Node> parts) => stack.At(at).Node.Add(parts);

    /// <summary>Rays that turn slowly around a light, behind what deserves it.</summary>
    public static Node Shine(Place at, Color color)
    {
        var rays = Picture("shine/rays", Place.Fill());
        (rays.Color, rays.Glow) = (color.Fade(.5f), true);
        rays.Node.Attach(new Turning());
        var light = Picture("shine/glow", Place.Fill());
        (light.Color, light.Glow) = (color.Fade(.7f), true);
        return Group(at, light, rays);
    }

    /// <summary>
    /// The light behind a great moment: rays in a rose haze, without which gold would turn grey on the night, and sparks.
    /// </summary>
    public static Node Glory(Place at)
    {
        var haze = Picture("shine/glow", Place.Fill(-200, -120, -200, -120));
        (haze.Color, haze.Glow) = (Colors.Read("c8389c").Fade(.6f), true);
        var glory = Group(at,
            haze,
            Shine(Place.Fill(), Colors.Read("ffc050")),
            new Particles(Bursts.Twinkles).At(Place.Fill(160, 160, 160, 160)));
        glory.Touchable = false;
        return glory;
    }

    /// <summary>Proclaims a great moment; its place is 560 by 160.</summary>
    public static Node Ribbon(Words text, Place at, out Label heading)
    {
        heading = Heading(text, Place.Fill(116, 66, 116, 44));
        heading.Size = 38;
        return Group(at, Picture("panels/ribbon", Place.Fill()), heading.On(Look.Primary));
    }

    /// <summary>The name on the upper edge of a popup.</summary>
    public static Label Title() => Heading("", Place.Top(64, down: 3, side: 72)).On(Look.Primary);

    // ---- words and pictures ----

    /// <summary>A text of the game with its values filled in.</summary>
    public static string Say(int text, params ReadOnlySpan<object?> values) => string.Format(StringTBL.GetData(text), values);

    /// <summary>A single line that is larger than usual is heavy too; what wraps is there to be read.</summary>
    public static Label Text(Words text, Place at,
        float size = Style.Body, Align align = Align.Middle, Color? color = null, bool wrap = false) =>
        new Label(text.Text, size)
        {
            Align = align, Color = color ?? Style.Ink, Wrap = wrap, Shrink = !wrap, Heavy = size > Style.Body && !wrap,
        }.At(at);

    /// <summary>The name of a row or of a thing, above what is said about it.</summary>
    public static Label Strong(Words text, Place at, float size = Style.Body, Align align = Align.Middle, Color? color = null)
    {
        var label = Text(text, at, size, align, color);
        label.Heavy = true;
        return label;
    }

    /// <summary>The name of a screen or a part of one.</summary>
    public static Label Heading(Words text, Place at) =>
        new Label(text.Text, Style.Large) { Color = Style.Ink, OutlineWidth = 3, Outline = Style.Dark, Shrink = true }.At(at);

    /// <summary>Numbers over pictures stay readable.</summary>
    public static Label Count(Place at, float size = Style.Small, Align align = Align.BottomRight) =>
        new Label("", size) { Align = align, OutlineWidth = 2.5f, Outline = Style.Contour, Shrink = true }.At(at);

    /// <summary>Says that a touch anywhere closes what is shown, whatever shines through from below.</summary>
    /// <param name="text">Beside the rewards, where these explain themselves.</param>
    public static Node CloseHint(float up, int text = Texts.TouchToClose)
    {
        var hint = Group(Place.BottomMiddle(0, up - 8, 360, 48),
            new Box { Color = Style.Shade.Fade(.8f), Radius = 24 }.At(Place.Fill()),
            Text(text, Place.Fill(), Style.Small));
        hint.Touchable = false;
        return hint;
    }

    /// <summary>Says why a list is empty, on a ground of its own since empty slots may lie below.</summary>
    public static Node Nothing(Words text) =>
        Group(Place.At(0, 0, 560, 88), Picture("panels/toast", Place.Fill()), Text(text, Place.Fill(56, 8, 56, 8)));

    public static Image Picture(string sprite, Place at, Fit fit = Fit.Stretch) => new Image(sprite) { Fit = fit }.At(at);

    /// <summary>A red dot, off until something waits.</summary>
    public static Node Badge(Place at)
    {
        var dot = Picture("marks/red_dot", at).Node;
        dot.Hide();
        return dot;
    }

    // ---- what can be touched ----

    public static UI_Button Button(Words text, Look look, Place at, Action press) =>
        new UI_Button(text.Text, look).At(at).OnClick(press);

    /// <summary>A picture that is pressed.</summary>
    public static Button IconButton(string sprite, Place at, Action press)
    {
        var button = new Button { Margin = Style.Unit }.At(at);
        button.Node.Attach(new Image(sprite) { Fit = Fit.Contain });
        return button.OnClick(press);
    }

    /// <summary>Anything made pressable as a whole.</summary>
    public static Button Pressable(Place at, Action press, params ReadOnlySpan<Node> parts)
    {
        var button = new Button().At(at).OnClick(press);
        button.Node.Add(parts);
        return button;
    }

    /// <summary>Held, it goes on.</summary>
    /// <param name="slow">Seconds between two steps at first.</param>
    /// <param name="after">Seconds after which it goes on ten times a second.</param>
    public static Button Repeats(this Button button, Action step, float slow = .5f, float after = .5f)
    {
        const float fast = .1f;
        var (held, stepped) = (0f, 0f);
        button.OnPressed += () => held = stepped = 0;
        button.WhilePressed += () =>
        {
            held += Time.RealDelta;
            if (held - stepped < (held > after ? fast : slow)) return;
            stepped = held;
            Pointer.Answered();
            step();
        };
        return button;
    }

    public static Toggle Switch(Place at, Action<bool> changed)
    {
        Node on = Picture("buttons/toggle_on", Place.Fill(), Fit.Contain);
        Node off = Picture("buttons/toggle_off", Place.Fill(), Fit.Contain);
        var toggle = new Toggle { OnLook = on, OffLook = off, Changed = changed }.At(at);
        toggle.Node.Add(on, off);
        return toggle.AsSwitch();
    }

    /// <summary>Tabs, and whatever has two states, sound apart from buttons.</summary>
    public static T AsSwitch<T>(this T control) where T : Control
    {
        control.Sound = "snd_ui_common_main";
        return control;
    }

    public static Toggle CheckBox(Words text, Place at, Action<bool> changed)
    {
        var box = Place.MiddleLeft(0, 0, 48, 48);
        Node on = Picture("buttons/check_box_on", box), off = Picture("buttons/check_box_off", box);
        var toggle = new Toggle { OnLook = on, OffLook = off, Changed = changed }.At(at);
        toggle.Node.Add(on, off, Text(text, Place.Fill(left: 56), align: Align.Left));
        return toggle;
    }

    public static Slider Slide(Place at, Action<float> changed, bool whole = false, float knob = 56)
    {
        Node fill = Picture("buttons/slider_fill", Place.Fill(0, 2, 0, 2));
        Node grip = Picture("buttons/slider_knob", Place.MiddleLeft(0, 0, knob, knob) with { Pivot = new(.5f, .5f) });
        var slider = new Slider { Fill = fill, Knob = grip, Whole = whole, Changed = changed, Margin = Style.Gap }.At(at);
        slider.Node.Add(Picture("buttons/slider_track", Place.Fill()), fill, grip);
        return slider;
    }

    /// <summary>A line to write in.</summary>
    public static TextField Field(Words hint, Place at, int limit)
    {
        var ground = new Image("panels/input_field");
        var field = new TextField(Style.Body, hint.Text) { Limit = limit, Inset = Style.Inside, Color = Style.Dark }.At(at);
        field.Node.Attach(ground);
        field.FocusChanged = focused => ground.Sprite = focused ? "panels/input_field_focus" : "panels/input_field";
        return field;
    }

    /// <summary>How far something is: "gold", "green", "sky", "rose", "violet" or "red".</summary>
    public static UI_ProgressBar Bar(string color, Place at, bool text = true) => new UI_ProgressBar(color, text).At(at);

    public static Tabs Tabs(Place at, Action<int> chosen, params ReadOnlySpan<Words> names) =>
        new Tabs(names) { Chosen = chosen }.At(at);

    // ---- lists ----

    /// <summary>Rows below each other, as wide as the list.</summary>
    public static Grid<TItem, TCell> List<TItem, TCell>(Place at, float height, float gap = Style.Unit)
        where TCell : Cell<TItem>, new() =>
        Grid<TItem, TCell>(at, 1, new(0, height), gap);

    public static Grid<TItem, TCell> Grid<TItem, TCell>(Place at, int columns, Vector2 cell, float gap = Style.Unit)
        where TCell : Cell<TItem>, new() =>
        new Grid<TItem, TCell>
        {
            Columns = columns, CellSize = cell, Gap = new(gap), Before = Style.Unit, After = Style.Unit,
        }.At(at);

    /// <summary>Empty slots beneath the first rows, so that a few things don't lie lost in a large panel.</summary>
    public static Grid<TItem, TCell> WithSlots<TItem, TCell>(this Grid<TItem, TCell> grid, int rows)
        where TCell : Cell<TItem>, new()
    {
        var (size, pitch) = (grid.CellSize, grid.CellSize + grid.Gap);
        for (var i = 0; i < rows * grid.Columns; i++)
            grid.Content.Add(Picture("panels/slot_empty", Place.TopMiddle((i % grid.Columns - (grid.Columns - 1) / 2f) * pitch.X,
                grid.Before + i / grid.Columns * pitch.Y + 2, size.X - 4, size.Y - 4)));
        return grid;
    }

    /// <summary>
    /// What has to be decided may appear as a finger comes down on what lay there: in its first half second it takes no touch.
    /// </summary>
    public static void GiveTimeToRead(this Node question)
    {
        question.Touchable = false;
        question.Animate(.5, share => question.Touchable = share >= 1, "touch").Ease(Ease.Linear).RealTime();
    }

    /// <summary>Whoever still taps where he came from doesn't mean this: see <see cref="Decision"/>.</summary>
    public static Node Decides(this Node part)
    {
        part.Attach(new Decision());
        return part;
    }

    public static T Decides<T>(this T part) where T : Component
    {
        part.Node.Decides();
        return part;
    }

    /// <summary>A popup in which one touch pays, or answers for good.</summary>
    public static Node Asks(this Node popup)
    {
        popup.Children[^1].Attach(new Asking());
        return popup;
    }

    /// <summary>A popup that only explains something: a touch anywhere closes it.</summary>
    public static Node Explains(this Node popup, Action close)
    {
        popup.Children[0].Add(Pressable(Place.Fill(), close));
        return popup;
    }

    /// <summary>Hides an inner page; true when it was open.</summary>
    public static bool Dismiss(this Node page)
    {
        var open = page.On;
        page.Hide();
        return open;
    }

    public static T Faded<T>(this T part, float opacity) where T : Component
    {
        part.Node.Opacity = opacity;
        return part;
    }

    public static T At<T>(this T part, Place place) where T : Component
    {
        part.Node.Place = place;
        return part;
    }
}

/// <summary>What lies above a page: the whole top bar, only its currencies, or nothing.</summary>
public enum Above { Bar, Goods, Nothing }

/// <summary>A popup comes up in a fifth of a second.</summary>
sealed class Arrival : Component
{
    protected override void Activated()
    {
        Node.Scale = new(.9f);
        Node.Opacity = 0;
        Node.ScaleTo(1, .2).Ease(Ease.OutBack).RealTime();
        Node.FadeTo(1, .12).RealTime();
    }
}

/// <summary>A decision that may come by itself: it gives time to read each time it appears.</summary>
sealed class Asking : Decision
{
    protected override void Activated() => Node.GiveTimeToRead();
}

/// <summary>Turns without end.</summary>
sealed class Turning : Component, IUpdate
{
    const float Speed = 14;

    public void Update() => Node.Rotation = (Node.Rotation - Speed * Time.Delta) % 360;
}
