namespace Nivra.Game;

/// <summary>
/// The frame of every card, and the back that belongs behind its figure. The element gives colour and ornament, the grade of
/// birth the metal and how high the ornament climbs.
/// </summary>
public sealed class CardFrame : Component
{
    /// <summary>Beyond the four metals, the last one is dipped in gold and then in rose.</summary>
    public const int Highest = 6;

    const int Grades = 4;

    /// <summary>Crests and ornaments reach over the card's edge by this share of its size.</summary>
    const float Over = .05f;

    /// <summary>Monsters have the colour of their element themselves, and only stand out from a darker back.</summary>
    static readonly Color hush = Colors.Read("6c68a0");

    static readonly string[] elements = ["fire", "water", "wind", "light", "dark"];
    static readonly string[] backs = [.. elements.Select(name => $"cards/back_{name}")];
    static readonly string[][] trims =
        [.. elements.Select(name => Enumerable.Range(1, Grades).Select(grade => $"cards/trim_{name}_{grade}").ToArray())];

    readonly Image rim = Part(-Over, 1 + Over, 1 + Over), left = Part(-Over, .3f, .5f), right = Part(.7f, 1 + Over, .5f);

    public CardFrame()
    {
        right.FlipX = true;
        Node.Touchable = false;
        Node.Add(rim, left, right);
    }

    /// <summary>Its owner lays it behind the figure; it is as large as the frame.</summary>
    public Image Back { get; } = Picture("", Place.Fill());

    public Color Color
    {
        set => rim.Color = left.Color = right.Color = value;
    }

    /// <summary>Only the metal keeps its colour: it tells who is worth waiting for, at half its shine.</summary>
    public bool Grey
    {
        set
        {
            Back.Grey = left.Grey = right.Grey = value;
            Node.Opacity = value ? .5f : 1;
        }
    }

    public static string BackOf(PROPERTY element) => backs[Number(element)];

    public void Show(PROPERTY element, int grade, bool monster = false)
    {
        Back.Color = monster ? hush : Color.White;
        rim.Color = grade <= Grades ? Color.White : grade < Highest ? Style.Gold : Style.Bad;
        grade = Math.Clamp(grade, 1, Grades);
        (Back.Sprite, rim.Sprite) = (BackOf(element), Memo.Of("cards/rim_{0}", grade));
        left.Sprite = right.Sprite = trims[Number(element)][grade - 1];
    }

    static int Number(PROPERTY element) => Math.Clamp((int)element, 1, elements.Length) - 1;

    static Image Part(float from, float to, float top) =>
        Picture("", Place.Fill() with { AnchorMin = new(from, -Over), AnchorMax = new(to, top) });
}
