namespace Nivra.Game;

/// <summary>Keeps a second effect ready, hidden until it is called.</summary>
public sealed class CallEffect : Component
{
    /// <param name="obj">Makes that effect, once.</param>
    public CallEffect(Func<Node> obj)
    {
        target = obj();
        target.Hide();
        Node.Add(target);
    }

    public Node target { get; }

    /// <summary>It comes where the effect that calls it sets out.</summary>
    public bool SetTargetPosition { get; init; }

    public void Play() => target.Show();
}
