namespace Nivra.Game;

/// <summary>Brings forward who acts and whom it concerns. For a great skill the field goes dark around them.</summary>
public sealed class Spotlight : Component, IUpdate
{
    const float Darkness = .72f, Speed = 7;

    readonly Box shade = new Box().At(Place.Fill(-60, -60, -60, -60));
    readonly Node ground;
    double until;

    /// <param name="cards">The object that holds all cards.</param>
    /// <param name="ground">What happens behind the cards that stand in the light, and before the others.</param>
    public Spotlight(Node cards, Node ground)
    {
        this.ground = ground;
        shade.Node.Opacity = 0;
        cards.Add(shade, ground);
        cards.Attach(this);
    }

    public void On(PlayCard owner, IReadOnlyList<PlayCard> targets)
    {
        shade.Node.ToFront();
        ground.ToFront();
        owner.LooksOn = false;
        for (var i = 0; i < targets.Count; i++)
        {
            targets[i].Node.ToFront();
            targets[i].LooksOn = false;
        }
        owner.Node.ToFront();
    }

    /// <param name="tint">The darkness has something of the skill's element.</param>
    public void Darken(Color tint, double seconds)
    {
        (shade.Color, shade.Node.Opacity) = (Color.Lerp(Style.Shade, tint, .2f), Darkness);
        until = Time.Now + seconds;
    }

    public void Off() => until = 0;

    public void Update() =>
        shade.Node.Opacity += ((Time.Now < until ? Darkness : 0) - shade.Node.Opacity) * Math.Min(1, Speed * Time.Delta);
}
