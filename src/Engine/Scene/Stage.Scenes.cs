using Serilog;

namespace Nivra.Engine;

/// <summary>Builds a scene under its hidden root over as many frames as it likes, yielding the share that is done.</summary>
public delegate IEnumerable<float> SceneBuilder(Node root);

/// <summary>A scene on its way.</summary>
public sealed class SceneLoad
{
    internal SceneLoad(Node root, IEnumerator<float> steps) => (Root, Steps) = (root, steps);

    internal Node Root { get; }
    internal IEnumerator<float> Steps { get; }

    /// <summary>0 to 0.9 while it is built, 1 when it is shown.</summary>
    public float Progress { get; internal set; }

    /// <summary>A held scene is built but waits at 0.9, and the old one lives on.</summary>
    public bool Held { get; set; }

    public bool Done { get; internal set; }
}

public static partial class Stage
{
    static readonly Dictionary<string, SceneBuilder> builders = [];
    static SceneLoad? loading;

    /// <summary>The root of the scene on show.</summary>
    public static Node Scene { get; private set; } = null!;

    /// <summary>Objects here survive scene changes, with all their children.</summary>
    public static Node Persistent { get; private set; } = null!;

    public static void Define(string scene, SceneBuilder builder) => builders[scene] = builder;

    /// <summary>Begins to build a scene; a load already on its way is dropped.</summary>
    public static SceneLoad Load(string scene, bool held = false)
    {
        loading?.Root.Destroy();
        var root = Root(scene);
        root.On = false;
        return loading = new SceneLoad(root, builders[scene](root).GetEnumerator()) { Held = held };
    }

    static void StepLoading()
    {
        if (loading is not { } load) return;
        try
        {
            if (load.Steps.MoveNext()) { load.Progress = Math.Clamp(load.Steps.Current, 0, 1) * .9f; return; }
        }
        catch (Exception error)
        {
            Log.Error(error, "Scene {Scene} isn't complete", load.Root.Name);
        }
        load.Progress = .9f;
        if (load.Held) return;
        loading = null;
        var old = Scene;
        Scene = load.Root;
        old.Destroy();
        load.Progress = 1;
        load.Done = true;
        Scene.On = true;
    }

    /// <summary>An active object by name or slash path: persistent ones first, then the scene's.</summary>
    public static Node? Find(string path) => FindActive(Persistent, path) ?? FindActive(Scene, path);

    static Node? FindActive(Node under, ReadOnlySpan<char> path)
    {
        var slash = path.IndexOf('/');
        var first = slash < 0 ? path : path[..slash];
        foreach (var child in under.Children)
        {
            if (!child.Active) continue;
            if (first.SequenceEqual(child.Name)
                && (slash < 0 ? child : child.Seek(path[(slash + 1)..])) is { Active: true } found)
                return found;
            if (FindActive(child, path) is { } deeper) return deeper;
        }
        return null;
    }
}
