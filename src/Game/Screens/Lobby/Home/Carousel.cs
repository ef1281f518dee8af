namespace Nivra.Game;

/// <summary>Cards side by side, endless both ways. Moves on by itself when it is left alone.</summary>
abstract class Carousel : Control, IUpdate
{
    /// <summary>Seconds from one move to the next.</summary>
    const double m_MoveDelay = 3;
    const float m_LerpSpeed = 5;

    static readonly Color focus = new(0, 240, 255);

    readonly List<Node> cards = [];
    readonly List<Box> dots = [];
    readonly Node window, points;

    /// <summary>The card in the middle, and the one that is to come there, counted on without end.</summary>
    float at, goal;
    double moved;

    protected Carousel() => Node.Add(
        window = new Node("Window") { Place = Place.Fill(bottom: 16), Clips = true },
        points = Row(Place.Bottom(8), gap: 6));

    /// <summary>Puts these in the place of its cards, the first in the middle.</summary>
    protected void Show(IEnumerable<Node> all)
    {
        window.Clear();
        points.Clear();
        cards.Clear();
        dots.Clear();
        foreach (var card in all)
        {
            card.Place = Place.Fill();
            cards.Add(card);
            window.Add(card);
            dots.Add(new Box { Radius = 4 }.At(Place.At(0, 0, 8, 8)));
            points.Add(dots[^1]);
        }
        points.On = cards.Count > 1;
        (at, goal, moved) = (0, 0, Time.Now);
        Arrange();
    }

    /// <summary>A card's picture, dark at the left for its words: the right third belongs to the face in it.</summary>
    public static Node Ground(string sprite)
    {
        var shade = Picture("shine/glow", Place.MiddleLeft(-150, 0, 400, 400));
        shade.Color = Style.Night;
        var picture = Group(Place.Fill(), Picture(sprite, Place.Fill(), Fit.Cover), shade);
        picture.Attach(new Mask("masks/banner"));
        return picture;
    }

    /// <summary>The first cards are laid out before anybody knows how wide they are.</summary>
    protected override void Resized() => Arrange();

    public void Update()
    {
        // Under a finger they stand still.
        if (cards.Count < 2 || Pointer.Target?.Node.GetAbove<Carousel>() == this) return;
        if (Time.Now - moved > m_MoveDelay) (goal, moved) = (goal + 1, Time.Now);
        if (Math.Abs(goal - at) <= .002f) return;
        at += (goal - at) * Math.Min(1, Time.Delta * m_LerpSpeed);
        Arrange();
    }

    /// <summary>Each card on the shorter way round to the middle.</summary>
    void Arrange()
    {
        var count = cards.Count;
        for (var i = 0; i < count; i++)
        {
            var away = (i - at) % count;
            if (away >= count / 2f) away -= count;
            if (away < -count / 2f) away += count;
            cards[i].Position = new(away * Node.Size.X, 0);
            dots[i].Color = Math.Abs(away) <= .5f ? focus : Color.White;
        }
    }

    protected override bool Drags(Vector2 way) => cards.Count > 1 && Math.Abs(way.X) > Math.Abs(way.Y);

    protected override void Dragged(Vector2 by)
    {
        at -= by.X / window.Size.X;
        Arrange();
    }

    protected override void DragEnded() => (goal, moved) = (MathF.Round(at), Time.Now);
}
