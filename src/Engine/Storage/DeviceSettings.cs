using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;
using Serilog;

namespace Nivra.Engine;

/// <summary>Text, whole numbers and fractions kept in a file under a name, each as soon as it is set.</summary>
public class DeviceSettings
{
    readonly string path;
    readonly SortedDictionary<string, object> values = new(StringComparer.Ordinal);

    /// <summary>Why the file doesn't hold what is set here.</summary>
    public Exception? Fault { get; private set; }

    /// <summary>The file holds settings that this start couldn't get at. Saving would lose them.</summary>
    readonly bool unread;

    public DeviceSettings(string path)
    {
        this.path = path;
        try
        {
            if (!File.Exists(path)) return;
            // As text: some editors begin a file with a mark, which is none of JSON's.
            using var file = JsonDocument.Parse(Read(path), new() { AllowTrailingCommas = true });
            List<string> odd = [];
            foreach (var entry in file.RootElement.EnumerateObject())
                if (Value(entry.Value) is { } value) values[entry.Name] = value;
                else odd.Add(entry.Name);
            if (odd.Count > 0) unread = !KeepCopy($"neither text nor a fitting number: {string.Join(", ", odd)}", "the others");
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException)
        {
            values.Clear();
            unread = !KeepCopy(error.Message, "the defaults");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            (unread, Fault) = (true, error);
            Log.Error("The settings in {Path:l} can't be read ({Why:l}). Changes last until the game ends", path, error.Message);
        }
    }

    /// <summary>Whoever copies or scans the folder has the file for a moment.</summary>
    static string Read(string path)
    {
        for (var tries = 20; ; tries--)
            try { return File.ReadAllText(path); }
            catch (IOException error) when (tries > 0 && FolderLock.IsInUse(error)) { Thread.Sleep(100); }
    }

    /// <summary>People edit the file: whoever has mistyped finds it again as he left it.</summary>
    bool KeepCopy(string why, string rest)
    {
        var kept = $"{path}.damaged";
        try { File.Copy(path, kept, overwrite: true); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { kept = path; }
        Log.Warning("The settings in {Path:l} are damaged ({Why:l}). They are kept as {Kept:l}, and {Rest:l} hold",
            path, why, kept, rest);
        return kept != path;
    }

    /// <summary>
    /// Nothing for what no setting can be. A number that is too large for a whole one isn't taken for a fraction, which has a
    /// point or an E, as <see cref="Fraction"/> writes it.
    /// </summary>
    static object? Value(JsonElement value) => value.ValueKind switch
    {
        JsonValueKind.String => value.GetString(),
        JsonValueKind.Number when value.TryGetInt32(out var whole) => whole,
        JsonValueKind.Number when IsFraction(value.GetRawText()) && float.IsFinite(value.GetSingle()) => value.GetSingle(),
        _ => null,
    };

    static bool IsFraction(string number) => number.AsSpan().IndexOfAny('.', 'E') >= 0;

    public IReadOnlyCollection<string> Keys => values.Keys;
    public bool Has(string key) => values.ContainsKey(key);
    public string Get(string key, string otherwise) => values.GetValueOrDefault(key) as string ?? otherwise;
    public int Get(string key, int otherwise) => values.GetValueOrDefault(key) as int? ?? otherwise;

    /// <summary>People write 1 for 1.0.</summary>
    public float Get(string key, float otherwise) =>
        values.GetValueOrDefault(key) switch { float part => part, int whole => whole, _ => otherwise };

    public void Set(string key, string value) => Put(key, value);
    public void Set(string key, int value) => Put(key, value);
    public void Set(string key, float value) => Put(key, float.IsFinite(value) ? value : 0f);

    public void Remove(string key)
    {
        if (values.Remove(key)) Save();
    }

    void Put(string key, object value)
    {
        if (Fault == null && values.TryGetValue(key, out var known) && known.Equals(value)) return;
        values[key] = value;
        Save();
    }

    void Save()
    {
        if (unread) return;
        var next = path + ".new";
        try
        {
            using (var file = File.Create(next))
            {
                using var to = new Utf8JsonWriter(
                    file, new() { Indented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping });
                to.WriteStartObject();
                foreach (var (key, value) in values)
                {
                    to.WritePropertyName(key);
                    if (value is string text) to.WriteStringValue(text);
                    else if (value is int number) to.WriteNumberValue(number);
                    else to.WriteRawValue(Fraction((float)value));
                }
                to.WriteEndObject();
            }
            // The system writes it out: a killed game loses nothing, and a slider that saves as it moves waits for no disk.
            File.Move(next, path, overwrite: true);
            Fault = null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            if (Fault == null) Log.Error("The settings can't be written to {Path:l}: {Why:l}", path, error.Message);
            Fault = error;
        }
    }

    /// <summary>With a point, so that it comes back as a fraction.</summary>
    static string Fraction(float value)
    {
        var text = value.ToString("R", CultureInfo.InvariantCulture);
        return IsFraction(text) ? text : text + ".0";
    }
}
