namespace Nivra.Game;

/// <summary>Runs a scene, and lives as long as it is shown.</summary>
public abstract class SceneRoot : Component
{
    /// <summary>
    /// Puts what the scene needs on its lowest canvas before anybody sees it, over as many frames as it likes; it yields the
    /// share that is done.
    /// </summary>
    protected internal virtual IEnumerable<float> Build(Node canvas) => [];
}
