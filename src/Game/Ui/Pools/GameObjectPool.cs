namespace Nivra.Game;

/// <summary>
/// Keeps hidden copies of an object that comes and goes often, such as a damage number, so that none is built in play.
/// </summary>
public sealed class GameObjectPool : Component
{
    readonly Func<Node> make;
    readonly int stepSize;
    readonly Queue<Node> free = [];

    /// <param name="initSize">Copies made at once.</param>
    /// <param name="stepSize">Copies made each time when none is left.</param>
    public GameObjectPool(Func<Node> make, int initSize = 16, int stepSize = 8)
    {
        (this.make, this.stepSize) = (make, Math.Max(1, stepSize));
        Grow(initSize);
    }

    /// <summary>A hidden copy. Its user moves it where it belongs, shows it, and gives it back once.</summary>
    public Node New()
    {
        if (free.Count == 0) Grow(stepSize);
        return free.Dequeue();
    }

    public void Delete(Node copy)
    {
        if (copy.IsDestroyed) return;
        if (free.Contains(copy))
        {
            Logger.W($"{copy.Path} was given back twice");
            return;
        }
        copy.Hide();
        copy.MoveTo(Node);
        (copy.Position, copy.Rotation, copy.Scale, copy.Opacity) = (default, 0, Vector2.One, 1);
        free.Enqueue(copy);
    }

    void Grow(int count)
    {
        for (var i = 0; i < count; i++) Delete(make());
    }
}
