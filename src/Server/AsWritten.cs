using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Nivra.Server;

/// <summary>
/// A date. The first releases wrote down the zone of its midnight, and further west that is the day before; since then it has
/// none (<see cref="Day.Today"/>), and new dates don't need this.
/// </summary>
sealed class AsWritten : JsonConverter<DateTime>
{
    public override DateTime Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        reader.GetDateTime() is { Kind: DateTimeKind.Unspecified } date
            ? date
            : DateTime.ParseExact(reader.GetString()![..19], "s", CultureInfo.InvariantCulture);

    public override void Write(Utf8JsonWriter writer, DateTime date, JsonSerializerOptions options) =>
        writer.WriteStringValue(date);
}
