using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Nivra.Server;

/// <summary>
/// One player's state, in sections that are read when a rule first touches them and written when they changed.
/// A refused request leaves no trace: the server then forgets this object and reads the account anew.
/// </summary>
public sealed class Account(int id, Store store)
{
    readonly Dictionary<Type, (string Name, object Value, byte[] Stored, JsonTypeInfo Kind)> sections = [];
    readonly HashSet<Type> touched = [];

    public int Id => id;

    /// <summary>
    /// A section to read and change, such as <c>account.Get&lt;Cards&gt;()</c>. Its class is listed in <see cref="Sections"/>.
    /// </summary>
    public T Get<T>() where T : class, new()
    {
        touched.Add(typeof(T));
        if (sections.TryGetValue(typeof(T), out var section)) return (T)section.Value;
        var kind = Sections.Default.GetTypeInfo(typeof(T))
            ?? throw new NotSupportedException($"{typeof(T).Name} isn't a section");
        var stored = store.Read(id, typeof(T).Name) ?? [];
        var value = stored.Length > 0 ? (T)JsonSerializer.Deserialize(stored, kind)! : new T();
        sections[typeof(T)] = (typeof(T).Name, value, stored, kind);
        return value;
    }

    /// <summary>Changes a stored account beside all rules; a server that has already read it won't notice.</summary>
    public static void Change(Store store, int id, Action<Account> change)
    {
        var account = new Account(id, store);
        change(account);
        store.Save(id, account.Changes(), [0], "");
    }

    /// <summary>What differs from the disk.</summary>
    internal List<(string Section, byte[] Content)> Changes()
    {
        List<(string, byte[])> changes = [];
        foreach (var type in touched)
        {
            var (name, value, stored, kind) = sections[type];
            var content = JsonSerializer.SerializeToUtf8Bytes(value, kind);
            if (content.AsSpan().SequenceEqual(stored)) continue;
            sections[type] = (name, value, content, kind);
            changes.Add((name, content));
        }
        touched.Clear();
        return changes;
    }
}
