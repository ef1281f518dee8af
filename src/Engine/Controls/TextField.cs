namespace Nivra.Engine;

/// <summary>
/// One line that the player writes. Letters that the input method still composes, as the last syllable of a Hangul word always
/// is, show underlined at the caret and count like all others.
/// </summary>
public sealed class TextField : Control, ITyping, IUpdate
{
    readonly Label label, hint, ruler;
    readonly Box caret = new(), marked = new();
    string text = "", composed = "";

    /// <summary>The other end of the selection; equal to the caret when nothing is selected.</summary>
    int at, from;
    double blinking;

    public TextField(float size = 24, string hint = "")
    {
        label = new("", size) { Plain = true, Align = Align.Left };
        ruler = new("", size) { Plain = true };
        this.hint = new(hint, size) { Align = Align.Left };
        this.hint.Node.Opacity = .7f;
        marked.Node.Opacity = .35f;
        var inner = new Node("Text", marked, this.hint, label, caret) { Place = Place.Fill(), Clips = true };
        Node.Add(inner);
        label.Node.Place = this.hint.Node.Place = Place.Fill();
        caret.Node.Hide();
        marked.Node.Hide();
    }

    /// <summary>Free room left and right of the text.</summary>
    public float Inset { init => Node.Children[0].Place = Place.Fill(left: value, right: value); }

    public Color Color
    {
        get => label.Color;
        set => label.Color = hint.Color = caret.Color = marked.Color = value;
    }

    /// <summary>Characters that fit in; 0 for any number.</summary>
    public int Limit { get; set; }

    /// <summary>Refuses characters, such as all but digits.</summary>
    public Func<char, bool>? Accepts { get; init; }

    public Action<string>? Changed { get; set; }

    /// <summary>The button that Enter presses.</summary>
    public Control? Sender { get; set; }

    /// <summary>The field got or lost the keyboard.</summary>
    public Action<bool>? FocusChanged { get; set; }

    public string Text
    {
        get => text.Insert(at, composed);
        set
        {
            Finish();
            text = Cut(Clean(value), 0);
            at = from = text.Length;
            Look();
        }
    }

    public string Selection => text[Math.Min(at, from)..Math.Max(at, from)];

    public bool Focused => Keys.Focus == this;
    long focused;

    public void Focus()
    {
        if (Focused || !Enabled || !Node.Active) return;
        (Keys.Focus as TextField)?.Leave();
        (Keys.Focus, focused) = (this, Time.Frame);
        Look();
        FocusChanged?.Invoke(true);
    }

    public void Leave()
    {
        if (!Focused) return;
        Finish();
        Keys.Focus = null;
        from = at;
        Look();
        FocusChanged?.Invoke(false);
    }

    public void Type(string typed)
    {
        // Linux reports a space or a digit before the syllable that it has finished.
        if (typed is [< '\x80'] && typed != composed) Finish();
        typed = Clean(typed);
        var (low, high) = (Math.Min(at, from), Math.Max(at, from));
        typed = Cut(typed, text.Length - (high - low));
        Write(text[..low] + typed + text[high..], low + typed.Length);
    }

    public void Compose(string letters)
    {
        if (letters != "" && from != at) Type(""); // what is selected makes room
        var before = Text;
        composed = Cut(Clean(letters), text.Length);
        Look();
        if (Text != before) Changed?.Invoke(Text);
    }

    /// <summary>The letters that are being composed stay as they are, and the input method begins anew.</summary>
    void Finish()
    {
        if (composed == "") return;
        Keys.Finish(composed);
        (text, at, composed) = (Text, at + composed.Length, "");
        from = at;
    }

    public bool Press(Key key)
    {
        if (composed != "" && key is Key.Erase or Key.Delete) return true; // the input method takes its own letters back
        Finish();
        if (key == Key.Enter && Sender is { IsInFront: false }) return false; // it is for what lies above
        switch (key)
        {
            case Key.Left: Go(from != at ? Math.Min(at, from) : Before(at)); break;
            case Key.Right: Go(from != at ? Math.Max(at, from) : After(at)); break;
            case Key.Home: Go(0); break;
            case Key.End: Go(text.Length); break;
            case Key.SelectAll: (from, at) = (0, text.Length); Look(); break;
            case Key.Copy: if (from != at) Clipboard.Text = Selection; break;
            case Key.Cut: if (from != at) { Clipboard.Text = Selection; Type(""); } break;
            case Key.Paste: Type(Clipboard.Text); break;
            case Key.Erase: if (from == at) from = Before(at); Type(""); break;
            case Key.Delete: if (from == at) from = After(at); Type(""); break;
            case Key.Enter: Sender?.Click(); break;
        }
        return true;
    }

    protected internal override void Pressed()
    {
        Focus();
        Finish();
        Go(Nearest(Pointer.Position));
    }

    protected internal override bool Drags(Vector2 way) => Focused && Math.Abs(way.X) > Math.Abs(way.Y);

    protected internal override void Dragged(Vector2 by)
    {
        at = Nearest(Pointer.Position);
        Look();
    }

    protected internal override void Deactivated() => Leave();

    public void Update()
    {
        if (!Focused) return;
        // The touch that gave it the focus by opening its screen doesn't take it away again, nor does one that does nothing.
        if (Pointer.JustPressed && Pointer.Target is { Enabled: true } and not Blocker && Pointer.Target != this
            && Time.Frame > focused + 1)
        {
            Leave();
            return;
        }
        caret.Visible = (Time.Real - blinking) % 1 < .6;
    }

    void Go(int place)
    {
        from = at = place;
        Look();
    }

    void Write(string now, int place)
    {
        var before = Text;
        (text, composed) = (now, "");
        from = at = place;
        Look();
        if (now != before) Changed?.Invoke(now);
    }

    // A character outside the basic plane takes two places, between which the caret never stands.
    int Before(int place) => Math.Max(0, place - (place > 1 && char.IsSurrogatePair(text[place - 2], text[place - 1]) ? 2 : 1));
    int After(int place) =>
        Math.Min(text.Length, place + (place < text.Length - 1 && char.IsSurrogatePair(text[place], text[place + 1]) ? 2 : 1));

    string Clean(string typed) =>
        string.Concat(typed.Where(letter => !char.IsControl(letter) && Accepts?.Invoke(letter) != false));

    string Cut(string typed, int taken)
    {
        if (Limit <= 0 || typed.Length + taken <= Limit) return typed;
        var room = Math.Max(0, Limit - taken);
        return typed[..(room > 0 && char.IsHighSurrogate(typed[room - 1]) ? room - 1 : room)];
    }

    float Width(string part)
    {
        ruler.Text = part;
        return part == "" ? 0 : ruler.PreferredWidth;
    }

    int Nearest(Vector2 point)
    {
        var inner = label.Node;
        if (!Matrix3x2.Invert(inner.World, out var back)) return at;
        var x = Vector2.Transform(point, back).X - inner.Bounds.X;
        var place = 0;
        while (place < text.Length && (Width(text[..place]) + Width(text[..After(place)])) / 2 < x) place = After(place);
        return place;
    }

    void Look()
    {
        blinking = Time.Real;
        var shown = Text;
        label.Text = shown;
        hint.Node.On = shown == "";
        caret.Node.On = Focused;

        // Long text moves to the left as far as the caret needs.
        var (width, room) = (Width(shown[..(at + composed.Length)]), label.Node.Parent!.Size.X);
        var shift = Focused ? Math.Max(0, width + 4 - room) : 0;
        label.Node.Place = Place.Fill(left: -shift, right: shift);
        caret.Node.Place = Place.MiddleLeft(width - shift, 0, 2, label.Size * 1.2f);

        var (low, high) = composed == "" ? (Math.Min(at, from), Math.Max(at, from)) : (at, at + composed.Length);
        marked.Node.On = Focused && low != high;
        var begin = Width(shown[..low]);
        marked.Node.Place = composed == ""
            ? Place.MiddleLeft(begin - shift, 0, Width(shown[..high]) - begin, label.Size * 1.2f)
            : Place.MiddleLeft(begin - shift, -label.Size * .6f, Width(shown[..high]) - begin, 2);
    }
}
