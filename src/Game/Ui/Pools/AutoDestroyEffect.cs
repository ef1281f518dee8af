namespace Nivra.Game;

/// <summary>An effect out of a pool that goes back there by itself.</summary>
public sealed class AutoDestroyEffect : Component
{
    GameObjectPool? parentPool;

    /// <summary>Seconds for which it is seen, unless whoever plays it says otherwise.</summary>
    public double durationTime { get; init; } = 1;

    /// <param name="position">On the canvas.</param>
    public void Play(Vector2 position, GameObjectPool pool, double duration = 0)
    {
        parentPool = pool;
        Node.MoveTo(pool.Node);
        Node.MoveToCanvas(position);
        Node.Show();
        this.Later(duration > 0 ? duration : durationTime, End);
    }

    public void End() => parentPool?.Delete(Node);
}
