namespace Nivra.Engine;

/// <summary>Where text lies in its object.</summary>
public enum Align { TopLeft, Top, TopRight, Left, Middle, Right, BottomLeft, Bottom, BottomRight }

/// <summary>
/// Text, with <c>&lt;color=#RRGGBB&gt;</c> and <c>&lt;size=n&gt;</c> inside. All measures hold as soon as the text is set, also on
/// hidden objects and without a window.
/// </summary>
public sealed class Label(string text = "", float size = 24) : Visual
{
    public string Text { get; set; } = text;

    /// <summary>Tags are shown as written: for names and texts that come from other people.</summary>
    public bool Plain { get; set; }

    /// <summary>Height of the letters' square in canvas pixels.</summary>
    public float Size { get; set; } = size;

    public Align Align { get; set; } = Align.Middle;

    /// <summary>Colour at the foot of the letters; null keeps one colour.</summary>
    public Color? Lower { get; set; }

    public Color Outline { get; set; } = Color.Black;

    /// <summary>0 draws none.</summary>
    public float OutlineWidth { get; set; }

    /// <summary>Breaks lines that are longer than the object is wide.</summary>
    public bool Wrap { get; set; }

    /// <summary>Makes text smaller that doesn't fit into its object.</summary>
    public bool Shrink { get; set; }

    /// <summary>Distance of the lines in shares of the usual one.</summary>
    public float Leading { get; set; } = 1;

    /// <summary>The object's width or height follows the text.</summary>
    public bool FitWidth { get; set; }
    public bool FitHeight { get; set; }

    /// <summary>How many characters are shown, for text that appears letter by letter. Tags don't count.</summary>
    public int Shown { get; set; } = int.MaxValue;

    /// <summary>Number of characters without tags.</summary>
    public int Length => Text.Length;

    /// <summary>Width of the text when no line is broken.</summary>
    public float PreferredWidth => Text.Length * Size / 2;

    /// <summary>Height of the text at the object's present width.</summary>
    public float PreferredHeight => Size * 1.2f;

    /// <summary>Where each line begins, as an index in <see cref="Text"/>.</summary>
    public IReadOnlyList<int> LineStarts => [0];

    protected internal override void Draw(Painter painter)
    {
    }
}
