namespace Nivra.Game;

/// <summary>The running events side by side, endless both ways. Moves on by itself when it is left alone.</summary>
sealed class BannerController : Control, IUpdate
{
    /// <summary>Seconds at rest before the next card comes; share of the way that is left behind in a second's fraction.</summary>
    const double m_MoveDelay = 3;
    const float m_LerpSpeed = 5;

    static readonly Color focus = new(0, 240, 255);

    readonly List<EventBannerCard> cards = [];
    readonly List<Box> dots = [];
    readonly Node window, points;

    /// <summary>The card in the middle, and the one that is to come there, counted on without end.</summary>
    float at, goal;
    double rest;
    bool dragging;

    public BannerController() => Node.Add(
        window = new Node("Window") { Place = Place.Fill(bottom: 16), Clips = true },
        points = Row(Place.Bottom(8), gap: 6));

    /// <summary>New cards only for other events than before; the others show what has changed.</summary>
    public void Apply(List<EventMainData> events)
    {
        Node.On = events.Count > 0;
        if (!cards.Select(card => card.Data).SequenceEqual(events))
        {
            window.Clear();
            points.Clear();
            cards.Clear();
            dots.Clear();
            foreach (var data in events)
            {
                cards.Add(new EventBannerCard(data).At(Place.Fill()));
                window.Add(cards[^1]);
                dots.Add(new Box { Radius = 4 }.At(Place.At(0, 0, 8, 8)));
                points.Add(dots[^1]);
            }
            points.On = events.Count > 1;
            at = goal = 0;
            Arrange();
        }
        foreach (var card in cards) card.Refresh();
    }

    public void Update()
    {
        if (cards.Count < 2 || dragging) return;
        if (Math.Abs(goal - at) > .002f) (at, rest) = (at + (goal - at) * Math.Min(1, Time.Delta * m_LerpSpeed), Time.Now);
        else if (Time.Now - rest > m_MoveDelay) goal++;
        else return;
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
            cards[i].Node.Position = new(away * window.Size.X, 0);
            dots[i].Color = Math.Abs(away) <= .5f ? focus : Color.White;
        }
    }

    protected override bool Drags(Vector2 way) => cards.Count > 1 && Math.Abs(way.X) > Math.Abs(way.Y);
    protected override void DragBegan() => dragging = true;

    protected override void Dragged(Vector2 by)
    {
        at -= by.X / window.Size.X;
        Arrange();
    }

    protected override void DragEnded() => (dragging, goal, rest) = (false, MathF.Round(at), Time.Now);
}
