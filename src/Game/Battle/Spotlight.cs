namespace Nivra.Game;

/// <summary>A skill darkens the field around those whom it concerns.</summary>
public sealed class Spotlight : Component, IUpdate
{
    const float Darkness = .62f, Speed = 7;

    readonly Box shade = new Box().At(Place.Fill(-60, -60, -60, -60));
    readonly Node ground;
    double until;

    /// <param name="cards">The object that holds all cards.</param>
    /// <param name="ground">What lies at the feet of who acts.</param>
    public Spotlight(Node cards, Node ground)
    {
        this.ground = ground;
        shade.Node.Opacity = 0;
        cards.Add(shade, ground);
        cards.Attach(this);
    }

    /// <param name="tint">The darkness has something of the skill's element.</param>
    public void On(PlayCard owner, IReadOnlyList<PlayCard> targets, Color tint, double seconds)
    {
        shade.Color = Color.Lerp(Style.Shade, tint, .25f);
        until = Time.Now + seconds;
        shade.Node.ToFront();
        foreach (var target in targets) target.Node.ToFront();
        Step(owner);
    }

    /// <summary>Before the others, without darkness.</summary>
    public void Step(PlayCard owner)
    {
        ground.ToFront();
        owner.Node.ToFront();
    }

    public void Off() => until = 0;

    public void Update() =>
        shade.Node.Opacity += ((Time.Now < until ? Darkness : 0) - shade.Node.Opacity) * Math.Min(1, Speed * Time.Delta);
}
