namespace Nivra.Engine;

/// <summary>Where text lies in its object.</summary>
public enum Align { TopLeft, Top, TopRight, Left, Middle, Right, BottomLeft, Bottom, BottomRight }

/// <summary>
/// Text, with <c>&lt;color=#RRGGBB&gt;</c> and <c>&lt;size=n&gt;</c> inside. All measures hold as soon as the text is set, also
/// on hidden objects and without a window.
/// </summary>
public sealed class Label(string text = "", float size = 24) : Visual
{
    /// <summary>Text that shrinks stops at this size, which a small window still shows readably.</summary>
    public const float Smallest = 16;

    /// <summary>
    /// Upright strokes in shares of the text size. A font that is thinner is made up to them; a fatter one stays as it is.
    /// </summary>
    const float BoldStem = .11f, HeavyStem = .155f;

    /// <summary>Dense letters take this share of what is made up.</summary>
    const float DenseShare = .62f;

    /// <summary>The rim lies lower by this share of its width, since light comes from above.</summary>
    const float Drop = .3f;

    /// <summary>The share of the text size that stays empty above the first line and below the last.</summary>
    const float Slack = .3f;

    /// <summary>Looks like a "&lt;" and never begins a tag.</summary>
    public const char Less = '\uE03C';

    readonly TextLayout layout = new();
    bool known;
    float shrunk = 1;
    Matrix3x2 before;

    /// <summary>Null while the figures are shown instead.</summary>
    string? words = text;
    Figures figures;

    public string Text { get => words ?? figures.Letters.ToString(); set => Set(ref words, value ?? ""); }

    ReadOnlySpan<char> Letters => words is null ? figures.Letters : words;

    /// <summary>
    /// For numbers that change all the time: <c>Write($"{hp}/{most}")</c> leaves no garbage, as setting the text would.
    /// </summary>
    public void Write(Figures next)
    {
        if (next.Letters.SequenceEqual(Letters)) return;
        (words, figures, known) = (null, next, false);
        Follow();
    }

    /// <summary>Tags are shown as written: for what is being written.</summary>
    public bool Plain { get; set => Set(ref field, value); }

    /// <summary>Words that stand as they are among others with tags.</summary>
    public static string Literal(string words) => words.Replace('<', Less);

    /// <summary>Height of the letters' square in canvas pixels.</summary>
    public float Size { get => size; set => Set(ref size, value); }

    /// <summary>Off for long texts to read.</summary>
    public bool Bold { get; set => Set(ref field, value); } = true;

    /// <summary>
    /// For headings, buttons and numbers that matter. Letters with a rim always are: thin ones would drown in it.
    /// </summary>
    public bool Heavy { get => field || OutlineWidth > 0; set => Set(ref field, value); }

    public Align Align { get; set => Set(ref field, value); } = Align.Middle;

    /// <summary>Colour at the foot of the letters; null keeps one colour.</summary>
    public Color? Lower { get; set; }

    public Color Outline { get; set; } = Color.Black;

    /// <summary>0 draws none.</summary>
    public float OutlineWidth { get; set => Set(ref field, value); }

    /// <summary>Pixels by which each stroke grows to both sides, for words that shout louder than the font can.</summary>
    public float Weight { get; set => Set(ref field, value); }

    /// <summary>Breaks lines that are longer than the object is wide.</summary>
    public bool Wrap { get; set => Set(ref field, value); }

    /// <summary>Makes text smaller that doesn't fit into its object.</summary>
    public bool Shrink { get; set => Set(ref field, value); }

    /// <summary>Distance of the lines in shares of the usual one.</summary>
    public float Leading { get; set => Set(ref field, value); } = 1;

    /// <summary>The object's width or height follows the text.</summary>
    public bool FitWidth { get; set => Set(ref field, value); }
    public bool FitHeight { get; set => Set(ref field, value); }

    /// <summary>How many characters are shown, for text that appears letter by letter. Tags don't count.</summary>
    public int Shown { get; set; } = int.MaxValue;

    /// <summary>Number of characters without tags.</summary>
    public int Length => Layout.Length;

    /// <summary>Width of the text when no line is broken.</summary>
    public float PreferredWidth
    {
        get
        {
            var laidOut = Layout; // says whether the text had to shrink
            if (!Wrap && shrunk == 1) return laidOut.Width;
            measure.Set(Letters, Plain, Bold, size, Growth, Leading, float.PositiveInfinity);
            return measure.Width;
        }
    }

    /// <summary>Height of the text at the object's present width.</summary>
    public float PreferredHeight => Layout.Height;

    /// <summary>The text should keep to its object and can't: it is too wide, has too many lines or cuts a word.</summary>
    public bool Overruns
    {
        get
        {
            var (lines, room) = (Layout, Node.Size);
            return (Shrink && !FitWidth && (lines.Width > room.X + 1 || lines.CutsAWord))
                || (Wrap && !FitHeight && lines.Lines.Count > 1 && lines.Height > room.Y + size * Slack);
        }
    }

    /// <summary>What the lines cover, seen from the pivot.</summary>
    public Rect Written
    {
        get
        {
            var (lines, room) = (Layout, Node.Bounds);
            var (column, row) = ((int)Align % 3, (int)Align / 3);
            var (left, below) = ((room.Width - lines.Width) * column / 2, (room.Height - lines.Height) * (2 - row) / 2);
            return new(room.X + left, room.Y + below, lines.Width, lines.Height);
        }
    }

    /// <summary>Where each line begins, as an index in <see cref="Text"/>.</summary>
    public IEnumerable<int> LineStarts => Layout.Lines.Select(line => line.Source);

    /// <summary>How far the first letter of each line stands from the line's beginning.</summary>
    public IEnumerable<float> Indents => Layout.Lines.Where(line => line.Count > 0).Select(line => Layout.Letters[line.First].X);

    static readonly TextLayout measure = new();

    /// <summary>Pixels to both sides of a stroke that the font lacks.</summary>
    float Lack => Bold ? size * Math.Max(0, (Heavy ? HeavyStem : BoldStem) - Fonts.Stem) / 2 : 0;

    float Growth => Math.Max(Weight, Lack);

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        known = false;
        Follow();
    }

    protected internal override void Resized()
    {
        if (!Wrap && !Shrink) return;
        known = false;
        Follow();
    }

    /// <summary>Gives the object the size of its text.</summary>
    void Follow()
    {
        if (!FitWidth && !FitHeight) return;
        var place = Node.Place.Size;
        var wanted = new Vector2(
            FitWidth ? MathF.Ceiling(PreferredWidth) : place.X,
            FitHeight ? MathF.Ceiling(PreferredHeight) : place.Y);
        Node.Resize(wanted.X, wanted.Y);
    }

    TextLayout Layout
    {
        get
        {
            var room = Wrap || Shrink ? Node.Size : default; // first, since a new size breaks the lines anew
            if (known) return layout;
            known = true;
            var least = Smallest / size;
            for (shrunk = 1; ; shrunk = Math.Max(least, shrunk * .94f))
            {
                Lay(Wrap && !FitWidth ? room.X : float.PositiveInfinity);
                if (!Shrink || shrunk <= least || room.X <= 0) break;
                if (layout.Width <= room.X + .5f && (!Wrap || layout.Height <= room.Y + .5f && !layout.CutsAWord)) break;
            }
            return layout;
        }
    }

    void Lay(float width) => layout.Set(Letters, Plain, Bold, size * shrunk, Growth * shrunk, Leading, width);

    protected internal override void Draw(Painter painter)
    {
        if (Letters.IsEmpty) return;
        var (lines, bounds, column, top) = (Layout, Node.Bounds, (int)Align % 3, Written.Top);
        if (OutlineWidth > 0) Draw(painter, lines, bounds, column, top - OutlineWidth * shrunk * Drop, OutlineWidth * shrunk);
        Draw(painter, lines, bounds, column, top, 0);
        before = painter.World;
    }

    void Draw(Painter painter, TextLayout lines, Rect bounds, int column, float top, float outline)
    {
        var letters = lines.Letters;
        var (growth, denseGrowth) = (Growth * shrunk, Math.Max(Weight, Lack * DenseShare) * shrunk);
        var upper = painter.Tint(outline > 0 ? new(Outline, Outline.A * Color.A / 255) : Color);
        var foot = painter.Tint(Lower ?? Color);
        for (var l = 0; l < lines.Lines.Count; l++)
        {
            var line = lines.Lines[l];
            var left = bounds.X + (bounds.Width - line.Width) * column / 2;
            painter.BeginLine(new(left, top - line.Baseline), before);
            for (var i = line.First; i < line.First + line.Count; i++)
            {
                ref readonly var letter = ref letters[i];
                if (letter.Number >= Shown) return;
                var color = outline == 0 && letter.Color is { } own ? painter.Tint(own) : upper;
                painter.Letter(letter.Letter, letter.X, letter.Size, outline + (letter.Letter.Dense ? denseGrowth : growth),
                    color, outline > 0 || Lower is null || letter.Color != null ? color : foot);
            }
        }
    }
}
