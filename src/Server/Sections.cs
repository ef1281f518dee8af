using System.Text.Json.Serialization;

namespace Nivra.Server;

/// <summary>The classes whose content is kept for each account. Old accounts lack new columns: give them good defaults.</summary>
[JsonSerializable(typeof(Session))]
sealed partial class Sections : JsonSerializerContext;
