using static Nivra.Game.Kit;

namespace Nivra.Game;

/// <summary>Where somebody's words are written: her name lies on the edge, and an arrow appears when the line is told.</summary>
public sealed class TellingBox : Component
{
    readonly Node nameTag;
    readonly Label speaker;

    public TellingBox(float size = 28)
    {
        var words = Text("", Place.Fill(40, 52, 40, 32), size, Align.TopLeft, wrap: true);
        words.Leading = 1.15f;
        Writer = words.Node.Attach(new TypeWriter(words));
        Node.Add(Picture("panels/window", Place.Fill()), words,
            nameTag = Group(Place.TopLeft(24, -28, 240, 56), Picture("panels/title_plate", Place.Fill()), speaker = Heading("", Place.Fill(16, 0, 16, 4))),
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
        }
    }
}
