namespace Nivra.Engine;

/// <summary>
/// What an object can do. A component is written for one object and lives and dies with it.
/// Defaults belong into the constructor or where the object is built, never into <see cref="Awake"/>:
/// what was set on a hidden object must survive its first show.
/// </summary>
public abstract class Component
{
    Node? node;

    /// <summary>The object that carries this; a component added to a tree without one gets a plain object of its own.</summary>
    public Node Node => node ??= new Node(GetType().Name).Carry(this);

    internal bool Awoken, Started;

    internal void Attach(Node to) =>
        node = node is null ? to : throw new InvalidOperationException($"{this} is already on {node}");

    /// <summary>Once, inside the call that first makes the object active.</summary>
    protected internal virtual void Awake() { }

    /// <summary>Once, before the first frame of the active object.</summary>
    protected internal virtual void Start() { }

    /// <summary>Inside the call that really shows the object; showing what is shown does nothing.</summary>
    protected internal virtual void Activated() { }

    protected internal virtual void Deactivated() { }

    /// <summary>The object's size changed.</summary>
    protected internal virtual void Resized() { }

    protected internal virtual void Destroyed() { }

    public static implicit operator Node(Component component) => component.Node;

    public override string ToString() => $"{GetType().Name} of {node?.Path ?? "no object"}";
}

/// <summary>A component that does something in every frame in which it is active.</summary>
public interface IUpdate
{
    void Update();
}

/// <summary>A component with something to do after all updates, sequences and tweens of a frame.</summary>
public interface ILateUpdate
{
    void LateUpdate();
}
