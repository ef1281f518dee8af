/*
 * Sorts the baked files into bundles by the rows of bundles.csv and writes their indexes, the
 * build time, the config and a list of the bundles with their hashes. The constructor checks sheet
 * and config, so it can run before the baking. Write has to wait until the Baker has finished,
 * because it takes lines from the index and lengths from the files on disk. List comes last: it
 * reads back the indexes that Write has just saved.
 */
using System.IO.Enumeration;
using System.Security.Cryptography;
using System.Text.Json;

namespace Nivra.Content;

/// <summary>
/// Divides what is baked: "start" is open at once, the rest lies in bundles that an update may replace. A bundle is an
/// index of its own, with a line for each file in it, an empty line, and then the files one after the other. Here only the
/// indexes are written; the files stay where they are.
/// </summary>
sealed class Bundles
{
    const string Start = "start";

    readonly (string Files, string Bundle)[] rules;
    readonly string config;

    public Bundles(string content)
    {
        var (sheet, faults) = (Path.Combine(content, "bundles.csv"), new Faults());
        rules = [.. SheetRow.Read(sheet, faults).Select(row => (row.Needed("files"), row.Needed("bundle")))];
        // Owner relies on this row: with "*" at the end, First finds a rule for any name.
        if (rules is not [.., ("*", _)]) faults.Add(sheet, "the last row must take all files that are left: *");
        faults.Throw();
        config = Path.Combine(content, "patch_config.json");
        // The result is dropped: a config that can't be read should show before the baking, not
        // when it is copied.
        JsonFile.Read<JsonElement>(config);
    }

    public void Write(string output)
    {
        // The first row that matches wins, so a narrow pattern must stand above a wide one.
        string Owner(string file) => rules.First(rule => FileSystemName.MatchesSimpleExpression(rule.Files, file)).Bundle;

        // Holds just the bundles that the sheet names. The name lines below go to "start", so it
        // must be among them.
        var bundles = rules.Select(rule => rule.Bundle).Distinct().ToDictionary(name => name, _ => new List<string>());
        // Sprite and pieces lines don't say which bundle they need: they follow their picture's
        // line, whose bundle is remembered here. The order of the index therefore matters.
        var owner = Start;
        foreach (var line in File.ReadLines(Path.Combine(output, "index")))
            switch (line.Split(' ', 3))
            {
                case ["picture", var picture, _]: bundles[owner = Owner("pictures/" + picture)].Add(line); break;
                case ["sprite" or "pieces", ..]: bundles[owner].Add(line); break;
                case ["stack", var stack, _]: bundles[Owner("pictures/" + stack)].Add(line); break;
                case ["name", ..]: bundles[Start].Add(line); break;
            }
        foreach (var file in new[] { "tables", "pictures", "puppets", "sounds" }.Select(folder => Path.Combine(output, folder))
                     .Where(Directory.Exists).SelectMany(Directory.GetFiles).Order(StringComparer.Ordinal))
        {
            // Rules and index use forward slashes, whatever the system writes.
            var name = Path.GetRelativePath(output, file).Replace('\\', '/');
            // The lengths tell where each file begins: after files of 10 and 20 bytes, the third
            // starts 30 bytes behind the empty line.
            bundles[Owner(name)].Add($"file {name} {new FileInfo(file).Length}");
        }

        var folder = Directory.CreateDirectory(Path.Combine(output, "bundles")).FullName;
        // The first line break ends the last line, the second makes the empty line that closes the
        // index.
        foreach (var (name, lines) in bundles) File.WriteAllText(Path.Combine(folder, name), string.Join('\n', lines) + "\n\n");
        var now = DateTime.Now;
        File.WriteAllText(Path.Combine(folder, "BuildInfo"),
            $$"""{"year":{{now.Year}},"month":{{now.Month}},"day":{{now.Day}},"hour":{{now.Hour}},"min":{{now.Minute}}}""");
        File.Copy(config, Path.Combine(folder, "patch_config.json"), overwrite: true);
        File.WriteAllBytes(Path.Combine(folder, "live_patch.json"),
            List(output, [.. bundles.Where(b => b.Key != Start && b.Value.Count > 0)]));
    }

    static byte[] List(string output, KeyValuePair<string, List<string>>[] bundles)
    {
        var units = bundles.AsParallel().AsOrdered().Select(bundle =>
        {
            var files = bundle.Value.Where(line => line.StartsWith("file ")).Select(line => line.Split(' ')[1]).ToArray();
            using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
            var bytes = File.ReadAllBytes(Path.Combine(output, "bundles", bundle.Key));
            // The index is hashed first, then the files in its order, so a change in either gives
            // the bundle a new hash. Size adds up the same bytes.
            hash.AppendData(bytes);
            long size = bytes.Length;
            foreach (var file in files)
            {
                hash.AppendData(bytes = File.ReadAllBytes(Path.Combine(output, file)));
                size += bytes.Length;
            }
            return (Name: bundle.Key, Files: files, Size: size,
                Hash: Convert.ToHexStringLower(hash.GetHashAndReset().AsSpan(0, 16)));
        }).ToArray();

        using var list = new MemoryStream();
        // The writer has a block of its own: disposing it flushes the rest into the stream, which
        // must happen before ToArray.
        using (var to = new Utf8JsonWriter(list, new() { Indented = true }))
        {
            to.WriteStartObject();
            to.WriteString("os_type", "Android"); // every client asks for this list, whatever it runs on
            to.WriteStartArray("units");
            foreach (var (name, files, size, hash) in units)
            {
                to.WriteStartObject();
                to.WriteString("assetbundle_name", name);
                to.WriteString("hash", hash);
                // Rounded up: 1024 bytes give 1, 1025 give 2.
                to.WriteNumber("size_kb", (size + 1023) / 1024);
                to.WriteNumber("preloading", 1);
                to.WriteStartArray("asset_datas");
                foreach (var file in files)
                {
                    to.WriteStartObject();
                    to.WriteString("object_name", Path.GetFileNameWithoutExtension(file));
                    to.WriteString("path", file);
                    to.WriteEndObject();
                }
                to.WriteEndArray();
                to.WriteEndObject();
            }
            to.WriteEndArray();
            to.WriteEndObject();
        }
        return list.ToArray();
    }
}
