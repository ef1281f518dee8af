namespace Nivra.Game;

/// <summary>
/// The picture of a place from above, with the stages on its road and a trail of lights as far as the player has come.
/// </summary>
sealed class StageMap : Component
{
    /// <summary>What a screen keeps for its own controls below the map.</summary>
    public const float Foot = 272;

    const int DotsToNext = 4;

    readonly Scenery land = new();
    readonly Particles air = new(new());
    readonly StageSelectBtn[] stages = new StageSelectBtn[Road.Stages];
    readonly Image[] dots = new Image[(Road.Stages - 1) * DotsToNext];
    Road road = null!;

    /// <param name="select">Gets the place of a stage in its theme, from 0.</param>
    public StageMap(Action<int> select)
    {
        Node.Place = Place.Fill(bottom: Foot);
        Node.Add(land.At(Place.At(0, 0, Road.Width, Road.Height)), air.At(Place.Fill()),
            new Box { Color = Style.Night.Fade(.5f), Lower = Style.Night.Fade(0) }.At(Place.Top(136)));
        land.Node.Attach(new Blocker());
        for (var i = 0; i < dots.Length; i++) Node.Add(dots[i] = Picture("", Place.At(0, 0, 14, 12)));
        foreach (var i in Enumerable.Range(0, stages.Length).Reverse())
            Node.Add((stages[i] = new(() => select(i))).At(Place.At(0, 0, 0, 0)));
    }

    public StageSelectBtn this[int place] => stages[place];

    /// <param name="count">Stages of the theme.</param>
    /// <param name="cleared">How many of them lie behind the player.</param>
    public void Show(string picture, Road way, ParticleStyle drift, int count, int cleared, bool hard = false)
    {
        (road, land.Sprite, land.Color) = (way, picture, hard ? Colors.Read("c49cdc") : Color.White);
        if (air.Style != drift)
        {
            air.Style = drift;
            air.Restart();
        }
        for (var i = 0; i < stages.Length; i++) Put(stages[i].Node, i + 1, i < count);
        for (var i = 0; i < dots.Length; i++)
        {
            var (from, step) = Math.DivRem(i, DotsToNext);
            var walked = from < cleared;
            Put(dots[i].Node, from + 1 + (step + 2.5f) / (DotsToNext + 4), from + 1 < count, walked ? 1 : .6f);
            dots[i].Sprite = hard && walked ? "stage_dot_1_20x20_hard" : "stage_dot_1_20x20";
            dots[i].Color = walked ? Color.White : Style.Dusk.Fade(.45f);
        }
    }

    /// <summary>The stages appear one after the other along the road.</summary>
    public void Arrive()
    {
        foreach (var (i, stage) in stages.Index())
        {
            stage.Node.Scale = Vector2.Zero;
            stage.Node.ScaleTo(Road.Depth(road.At(i + 1).Y), .3).Ease(Ease.OutBack).Delay(.04 * i);
        }
    }

    void Put(Node node, float stage, bool on, float size = 1)
    {
        var at = road.At(stage);
        (node.On, node.Position, node.Scale) = (on, new(at.X - Road.Width / 2, Road.Height / 2 - at.Y),
            new(size * Road.Depth(at.Y)));
    }
}
