/*
 * Reads JSON files into objects, and tells malformed ones as an InvalidDataException with file and
 * line, which Faults.Told passes on unchanged.
 */
using System.Text.Json;

namespace Nivra.Content;

static class JsonFile
{
    public static T Read<T>(string file)
    {
        try { return JsonSerializer.Deserialize<T>(File.ReadAllText(file), JsonSerializerOptions.Web)!; }
        catch (JsonException e)
        {
            // LineNumber counts from 0, editors from 1.
            throw new InvalidDataException($"{file}, line {e.LineNumber + 1}: {e.Message.Split(" Path:")[0]}");
        }
    }
}
