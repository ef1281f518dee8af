using System.Diagnostics.CodeAnalysis;
using Serilog;

namespace Nivra.Engine;

/// <summary>
/// One object of the scene tree: a named place on the canvas with ordered children and any number of components.
/// It is shown while it and all its ancestors up to a scene of the <see cref="Stage"/> are switched on.
/// </summary>
public sealed partial class Node
{
    readonly List<Node> children = [];
    readonly List<Component> components = [];
    bool on = true;
    int changes;

    public Node(string name = "", params ReadOnlySpan<Node> children)
    {
        Name = name;
        Add(children);
    }

    public string Name { get; set; }
    public Node? Parent { get; private set; }
    public IReadOnlyList<Node> Children => children;
    public IReadOnlyList<Component> Components => components;

    /// <summary>Shown now, that is switched on together with all ancestors in a live scene.</summary>
    public bool Active { get; private set; }

    /// <summary>
    /// Destroyed objects stay readable but never come back. Ask with <c>node.Alive()</c>, which also takes null.
    /// </summary>
    public bool IsDestroyed { get; private set; }

    /// <summary>The object's own switch.</summary>
    public bool On
    {
        get => on;
        set
        {
            if (on == value || IsDestroyed) return;
            on = value;
            Restack();
            Refresh();
        }
    }

    public void Show() => On = true;
    public void Hide() => On = false;

    public string Path => Parent is null ? Name : $"{Parent.Path}/{Name}";

    /// <summary>Position among the siblings: later ones are drawn in front.</summary>
    public int Index
    {
        get => Parent?.children.IndexOf(this) ?? 0;
        set
        {
            if (Parent is not { } parent) return;
            parent.children.Remove(this);
            parent.children.Insert(Math.Clamp(value, 0, parent.children.Count), this);
            parent.changes++;
            Restack();
            Stage.OrderChanged();
        }
    }

    public void ToFront() => Index = int.MaxValue;
    public void ToBack() => Index = 0;

    /// <summary>Puts objects (or components with theirs) in front of the children already there.</summary>
    public Node Add(params ReadOnlySpan<Node> more)
    {
        foreach (var child in more) child.MoveTo(this);
        return this;
    }

    /// <summary>Changes the parent; null takes the object out of the scene without destroying it.</summary>
    public void MoveTo(Node? parent)
    {
        if (IsDestroyed || parent == Parent) return;
        for (var above = parent; above != null; above = above.Parent)
            if (above == this) throw new ArgumentException($"{Path} can't become a part of itself");
        Restack();
        if (Parent is { } old) { old.children.Remove(this); old.changes++; }
        Parent = parent;
        if (parent != null) { parent.children.Add(this); parent.changes++; }
        Restack();
        Moved();
        Stage.OrderChanged();
        Refresh();
    }

    /// <summary>Gives this object a further ability. (<see cref="Add"/> would make the component's own object a child.)</summary>
    public T Attach<T>(T component) where T : Component
    {
        Carry(component);
        return component;
    }

    internal Node Carry(Component component)
    {
        component.Attach(this);
        components.Add(component);
        if (Active) Wake(component);
        return this;
    }

    /// <summary>The first component of a kind, hidden or shown.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found) return found;
        return null;
    }

    /// <summary>The first component of a kind here or in a descendant, hidden ones included.</summary>
    public T? GetBelow<T>() where T : class
    {
        if (Get<T>() is { } here) return here;
        foreach (var child in children)
            if (child.GetBelow<T>() is { } found) return found;
        return null;
    }

    /// <summary>The nearest component of a kind here or in an ancestor.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var at = this; at != null; at = at.Parent)
            if (at.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>A message upwards: runs an operation on every component of a kind here and in the ancestors.</summary>
    public void Tell<T>(Action<T> operation) where T : class
    {
        for (var at = this; at != null; at = at.Parent)
            for (var i = 0; i < at.components.Count; i++)
                if (at.components[i] is T found) Guard(at, () => operation(found));
    }

    /// <summary>A descendant by slash path, hidden ones included; null and one log line when there is none.</summary>
    public Node? Find(string path)
    {
        if (Seek(path) is { } found) return found;
        Stage.LogOnce($"{Path} has no {path}");
        return null;
    }

    internal Node? Seek(ReadOnlySpan<char> path)
    {
        var slash = path.IndexOf('/');
        var first = slash < 0 ? path : path[..slash];
        foreach (var child in children)
            if (first.SequenceEqual(child.Name))
            {
                if (slash < 0) return child;
                if (child.Seek(path[(slash + 1)..]) is { } found) return found;
            }
        return null;
    }

    public void Clear()
    {
        while (children.Count > 0) children[^1].Destroy();
    }

    public void Destroy()
    {
        if (IsDestroyed) return;
        On = false;
        IsDestroyed = true;
        Active = false;
        Clear();
        foreach (var component in components) Guard(this, component.Destroyed);
        Stage.Forget(this);
        if (Parent is { } parent) { parent.children.Remove(this); parent.changes++; Parent = null; }
        Stage.OrderChanged();
    }

    void Restack()
    {
        if (Parent?.Get<Stack>() is { } stack) Stage.Unsettle(stack);
    }

    /// <summary>The root of a scene has no parent and is switched by the stage alone.</summary>
    internal bool IsRoot { get; init; }

    internal void Refresh()
    {
        var now = on && !IsDestroyed && (Parent?.Active ?? IsRoot);
        if (now == Active) return;
        Active = now;
        Stage.OrderChanged();
        if (now) for (var i = 0; i < components.Count && Active; i++) Wake(components[i]);
        else
        {
            for (var i = 0; i < components.Count && !Active; i++) Sleep(components[i]);
            Stage.Hidden(this);
        }

        // A hook may rearrange the children; begin again then, those that are right already do nothing.
        for (var i = 0; i < children.Count && Active == now; i++)
        {
            var before = changes;
            children[i].Refresh();
            if (changes != before) i = -1;
        }
    }

    void Wake(Component component)
    {
        try
        {
            if (!component.Awoken)
            {
                component.Awoken = true;
                component.Awake();
                if (!Active) return;
            }
            Stage.Enter(component);
            component.Activated();
        }
        catch (Exception error) { Report(this, error); }
    }

    void Sleep(Component component)
    {
        try
        {
            if (!component.Awoken) return;
            Stage.Leave(component);
            component.Deactivated();
        }
        catch (Exception error) { Report(this, error); }
    }

    /// <summary>Every call from the engine into the game goes through here: a fault costs one log line, not the frame.</summary>
    internal static void Guard(Node? at, Action call)
    {
        try { call(); }
        catch (Exception error) { Report(at, error); }
    }

    internal static void Report(Node? at, Exception error) =>
        Log.Error(error, "Fault in {Path}", at?.Path ?? "a call without object");

    public override string ToString() => Path;
}

public static class NodeQuestions
{
    /// <summary>Whether there is an object and it wasn't destroyed.</summary>
    public static bool Alive([NotNullWhen(true)] this Node? node) => node is { IsDestroyed: false };

    /// <summary>Whether there is a component and its object wasn't destroyed.</summary>
    public static bool Alive([NotNullWhen(true)] this Component? component) => component is { Node.IsDestroyed: false };
}
