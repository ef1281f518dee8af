using System.Text.Json;
using System.Text.Json.Serialization;

namespace Nivra.Server;

/// <summary>
/// The classes whose content is kept for each account, under the names that classes and properties have here: a new name loses
/// what everybody had under the old one. Old accounts lack new columns: give them good defaults.
/// </summary>
[JsonSerializable(typeof(Session))]
[JsonSerializable(typeof(Profile))]
[JsonSerializable(typeof(Cards))]
[JsonSerializable(typeof(Bag))]
[JsonSerializable(typeof(Decks))]
[JsonSerializable(typeof(Banners))]
[JsonSerializable(typeof(SyncSlots))]
[JsonSerializable(typeof(Campaign))]
[JsonSerializable(typeof(Idle))]
[JsonSerializable(typeof(Modes))]
[JsonSerializable(typeof(Uses))]
[JsonSerializable(typeof(Deeds))]
[JsonSerializable(typeof(Missions))]
[JsonSerializable(typeof(Mailbox))]
[JsonSerializable(typeof(Purchases))]
[JsonSerializable(typeof(Exchange))]
[JsonSerializable(typeof(Arena))]
[JsonSerializable(typeof(TeamArena))]
[JsonSerializable(typeof(Honours))]
[JsonSerializable(typeof(Rivalry))]
[JsonSerializable(typeof(MiniGames))]
[JsonSerializable(typeof(Events))]
sealed partial class Sections : JsonSerializerContext
{
    static readonly Sections strict = new(new() { UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow });

    /// <param name="strictly">A section or a column that nobody knows is a spoiled name, and what it held would be lost.</param>
    public static bool CanRead(string section, byte[] content, bool strictly)
    {
        if (Type.GetType($"{typeof(Sections).Namespace}.{section}") is not { } type) return !strictly;
        try
        {
            return (strictly ? strict : Default).GetTypeInfo(type) is { } kind
                ? JsonSerializer.Deserialize(content, kind) != null
                : !strictly;
        }
        catch (JsonException) { return false; }
    }
}
