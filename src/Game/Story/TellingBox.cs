using static Nivra.Game.Kit;

namespace Nivra.Game;

/// <summary>Where somebody's words are written: her name lies on the edge, and an arrow appears when the line is told.</summary>
public sealed class TellingBox : Component
{
    /// <summary>Four rows of words.</summary>
    public const float Height = 232;

    /// <summary>The plate's ends beside the name, and its width for a short one.</summary>
    const float Ends = 64, Narrowest = 224;

    /// <summary>What nobody says is written like the ledger's pages.</summary>
    static readonly Color narration = Colors.Read("ffe9b8");

    readonly Node nameTag;
    readonly Label speaker, words;

    public TellingBox(float size = 28)
    {
        words = Text("", Place.Fill(40, 44, 40, 24), size, Align.TopLeft, wrap: true);
        words.Leading = 1.15f;
        Writer = words.Node.Attach(new TypeWriter(words));
        Node.Add(
            Picture("panels/window", Place.Fill()),
            words,
            nameTag = Group(Place.TopLeft(24, -28, Narrowest, 56),
                Picture("panels/title_plate", Place.Fill()),
                speaker = Heading("", Place.Fill(16, 0, 16, 4))),
            NextMark = Picture("buttons/arrow_down", Place.BottomRight(24, 24, 40, 40)));
        NextMark.MoveBy(new(0, -8), .5).Ease(Ease.InOutQuad).Loop();
    }

    public TypeWriter Writer { get; }
    public Node NextMark { get; }

    /// <summary>Without a name nobody in particular tells.</summary>
    public string Speaker
    {
        set
        {
            speaker.Text = value;
            nameTag.On = value != "";
            nameTag.Place = Place.TopLeft(24, -28, Math.Max(Narrowest, speaker.PreferredWidth + 2 * Ends), 56);
            words.Color = value == "" ? narration : Style.Ink;
        }
    }
}
