namespace Nivra.Game;

/// <summary>What lives as long as the program beside <see cref="Assets"/>: the bundles, and objects kept ready by name.</summary>
public static class ResourceManager
{
    static readonly Dictionary<string, Func<Node>> templates = new() { [nameof(TouchFx)] = () => new TouchFx() };
    static readonly Dictionary<string, GameObjectPool> m_PoolList = [];

    internal static BundleContainer BundleContainer { get; set; } = null!;

    /// <summary>What makes objects of this name.</summary>
    public static Func<Node>? LoadSrc(string name)
    {
        if (!templates.TryGetValue(name, out var make)) Logger.E($"## load failed from asset bundle : {name}");
        return make;
    }

    /// <summary>A hidden copy; the sizes count only when the name is new. Null for a name without a template.</summary>
    public static Node? LoadFromPool(string name, int initSize, int stepSize)
    {
        if (m_PoolList.TryGetValue(name, out var pool) && pool.Alive()) return pool.New();
        if (LoadSrc(name) is not { } make) return null;
        pool = m_PoolList[name] = new(make, initSize, stepSize);
        Stage.Persistent.Add(new Node($"[Pool {name}]").Add(pool));
        return pool.New();
    }

    public static void ReturnToPool(string name, Node copy) => m_PoolList.GetValueOrDefault(name)?.Delete(copy);
}
