using Serilog;

namespace Nivra.Engine;

/// <summary>
/// The running engine: its scenes, its frame and everything that is due in one. It needs no window;
/// a test or a tour steps it by hand.
/// </summary>
public static partial class Stage
{
    public const float Width = 720, Height = 1280;

    /// <summary>All that is ever seen or touched: a window of any shape shows the whole of it, and nothing around it.</summary>
    public static readonly Rect Canvas = new(-Width / 2, -Height / 2, Width, Height);

    /// <summary>One frame never covers more than this much time, however long it really took.</summary>
    const double LongestStep = 1 / 3.0;

    static readonly List<Component> starting = [];
    static readonly Roll<IUpdate> updates = new();
    static readonly Roll<ILateUpdate> lateUpdates = new();
    static readonly HashSet<string> logged = [];

    static Stage() => Reset();

    /// <summary>An empty stage with all clocks at zero.</summary>
    public static void Reset()
    {
        Persistent?.Destroy();
        Scene?.Destroy();
        loading = null;
        starting.Clear();
        updates.Clear();
        lateUpdates.Clear();
        Sequences.Clear();
        Calls.Clear();
        Tweens.Clear();
        Pointer.Reset();
        Time.Reset();
        Sounds.Reset();
        logged.Clear();
        Scene = Root("");
        Persistent = Root("Persistent");
        Scene.Refresh();
        Persistent.Refresh();
    }

    internal static Node Root(string name) =>
        new(name) { IsRoot = true, Place = Place.At(0, 0, Width, Height) };

    /// <summary>
    /// One frame: input has already arrived through <see cref="Pointer"/> and <see cref="Keys"/>; then updates, step sequences,
    /// scheduled calls and tweens, late updates, layout. Drawing is the window's work.
    /// </summary>
    public static void Frame(double seconds)
    {
        Time.Step(Math.Clamp(seconds, 0, LongestStep), seconds);
        Sounds.Step(seconds);
        Pointer.Step();
        for (var i = 0; i < starting.Count; i++)
        {
            var component = starting[i];
            if (component.Started || !component.Node.Active) continue;
            component.Started = true;
            try { component.Start(); }
            catch (Exception error) { Node.Report(component.Node, error); }
        }
        starting.Clear();
        foreach (var item in updates)
            try { item.Update(); }
            catch (Exception error) { Node.Report((item as Component)?.Node, error); }
        Keys.Step();
        Sequences.Step();
        Calls.Step();
        Tweens.Step();
        StepLoading();
        foreach (var item in lateUpdates)
            try { item.LateUpdate(); }
            catch (Exception error) { Node.Report((item as Component)?.Node, error); }
        Arrange();
    }

    internal static void Enter(Component component)
    {
        if (!component.Started) starting.Add(component);
        if (component is IUpdate update) updates.Add(update);
        if (component is ILateUpdate late) lateUpdates.Add(late);
    }

    internal static void Leave(Component component)
    {
        if (component is IUpdate update) updates.Remove(update);
        if (component is ILateUpdate late) lateUpdates.Remove(late);
    }

    /// <summary>Step sequences end with the showing of their owner.</summary>
    internal static void Hidden(Node node)
    {
        Sequences.Stop(node);
        Pointer.Hidden(node);
    }

    internal static void Forget(Node node)
    {
        Sequences.Stop(node);
        Calls.Stop(node);
        Tweens.Stop(node);
    }

    internal static void LogOnce(string message)
    {
        if (logged.Add(message)) Log.Warning("{Message:l}", message);
    }

    // ---- layout ----

    static readonly Queue<Stack> unsettled = [];

    /// <summary>Asks for an arrangement at the end of the frame; asking again changes nothing.</summary>
    internal static void Unsettle(Stack stack)
    {
        if (!unsettled.Contains(stack)) unsettled.Enqueue(stack);
    }

    /// <summary>Lays out now what would be laid out at the end of the frame.</summary>
    public static void Arrange()
    {
        // An arrangement may unsettle the ones around it; a limit keeps two that disagree from holding the frame.
        for (var i = 0; i < 10_000 && unsettled.TryDequeue(out var stack); i++)
            try { stack.Arrange(); }
            catch (Exception error) { Node.Report(stack.Node, error); }
        unsettled.Clear();
    }

    // ---- drawing order ----

    static readonly List<Node> layers = [];
    static bool ordered;

    internal static void OrderChanged() => ordered = false;

    /// <summary>
    /// The active objects that are drawn on their own, from back to front: the scene, the persistent objects above it, and
    /// everything with an <see cref="Node.Order"/>. Each is drawn without the layers inside it.
    /// </summary>
    public static IReadOnlyList<Node> Layers
    {
        get
        {
            if (ordered) return layers;
            ordered = true;
            layers.Clear();
            layers.Add(Scene);
            Collect(Scene);
            layers.Add(Persistent);
            Collect(Persistent);
            // Stable insertion sort: few layers, nearly sorted, no garbage.
            for (var i = 1; i < layers.Count; i++)
                for (var j = i; j > 0 && Rank(layers[j - 1]) > Rank(layers[j]); j--)
                    (layers[j - 1], layers[j]) = (layers[j], layers[j - 1]);
            return layers;

            static int Rank(Node node) => node.Order ?? (node == Persistent ? PersistentOrder : 0);

            static void Collect(Node node)
            {
                for (var i = 0; i < node.Children.Count; i++)
                {
                    var child = node.Children[i];
                    if (!child.Active) continue;
                    if (child.Order != null) layers.Add(child);
                    Collect(child);
                }
            }
        }
    }

    /// <summary>Persistent objects without an order of their own lie above all scenes.</summary>
    public const int PersistentOrder = 10_000;
}

/// <summary>A list that may change while it is walked: newcomers are met in the next walk, leavers at once no more.</summary>
sealed class Roll<T> where T : class
{
    readonly List<T?> items = [];
    int walking, holes;

    public void Add(T item) => items.Add(item);

    public void Remove(T item)
    {
        var at = items.IndexOf(item);
        if (at < 0) return;
        if (walking == 0) { items.RemoveAt(at); return; }
        items[at] = null;
        holes++;
    }

    public void Clear()
    {
        for (var i = 0; i < items.Count; i++) items[i] = null;
        holes = items.Count;
        if (walking == 0) Close();
    }

    void Close()
    {
        if (holes == 0) return;
        items.RemoveAll(item => item is null);
        holes = 0;
    }

    public Walk GetEnumerator() => new(this);

    public struct Walk(Roll<T> roll) : IDisposable
    {
        readonly int end = Begin(roll);
        int at = -1;

        static int Begin(Roll<T> roll)
        {
            roll.walking++;
            return roll.items.Count;
        }

        public readonly T Current => roll.items[at]!;

        public bool MoveNext()
        {
            while (++at < end) if (roll.items[at] != null) return true;
            return false;
        }

        public readonly void Dispose()
        {
            if (--roll.walking == 0) roll.Close();
        }
    }
}
