using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Nivra.Content;

/// <summary>One thing to bake: what it is made from decides whether it is made again.</summary>
/// <param name="Inputs">Files and folders whose contents count; the code that bakes belongs to them.</param>
/// <param name="Make">Writes its files and returns its lines of the index.</param>
sealed record Step(string Name, IEnumerable<string> Inputs, Func<IEnumerable<string>> Make);

/// <summary>
/// Runs the steps whose inputs have changed, side by side, and writes the index that the game reads at its start.
/// The index keeps each step's key beside its lines: it is the memory of what was baked, too.
/// </summary>
sealed class Baker(string output)
{
    const string Mark = "step ";
    readonly Dictionary<string, string[]> before = ReadIndex(Path.Combine(output, "index"));

    public int Steps { get; private set; }

    /// <summary>The index so far.</summary>
    public List<string> Lines { get; } = [];

    /// <summary>Names of the steps that were made anew.</summary>
    public List<string> Made { get; } = [];

    public void Run(IEnumerable<Step> steps)
    {
        // One by one to whichever core is free: steps differ a thousandfold in length.
        var results = Partitioner.Create(steps, EnumerablePartitionerOptions.NoBuffering).AsParallel().AsOrdered().Select(step =>
        {
            var head = $"{Mark}{step.Name} {Key(step.Inputs)}";
            if (before.TryGetValue(head, out var kept)) return (step.Name, Made: false, Lines: kept.Prepend(head).ToArray());
            try
            {
                return (step.Name, Made: true, Lines: step.Make().Prepend(head).ToArray());
            }
            catch (Exception e) when (e is IOException or InvalidDataException or FormatException or System.Xml.XmlException)
            {
                Console.Error.WriteLine($"content: {step.Name} isn't baked: {e.Message}");
                return (step.Name, Made: true, Lines: []);
            }
        }).ToArray();
        Steps += results.Length;
        foreach (var (name, made, found) in results)
        {
            Lines.AddRange(found);
            if (made) Made.Add(name);
        }
    }

    /// <summary>Writes the index and deletes what it no longer names.</summary>
    public void Finish()
    {
        File.WriteAllLines(Path.Combine(output, "index"), Lines);
        var named = Lines.Select(line => line.Split(' ')).ToLookup(words => words[0], words => words[1]);
        Clean("pictures", named["picture"].Concat(named["puppet"]));
        Clean("puppets", named["puppet"]);
        Clean("sounds", named["sound"].Select(name => name + ".wav"));
    }

    void Clean(string folder, IEnumerable<string> used)
    {
        var path = Path.Combine(output, folder);
        if (!Directory.Exists(path)) return;
        foreach (var old in Directory.GetFiles(path).ExceptBy(used, Path.GetFileName)) File.Delete(old);
    }

    static Dictionary<string, string[]> ReadIndex(string path)
    {
        var steps = new Dictionary<string, string[]>();
        if (!File.Exists(path)) return steps;
        var all = File.ReadAllLines(path);
        for (var i = 0; i < all.Length;)
        {
            var next = Array.FindIndex(all, i + 1, l => l.StartsWith(Mark));
            if (next < 0) next = all.Length;
            steps[all[i]] = all[(i + 1)..next];
            i = next;
        }
        return steps;
    }

    static string[] Files(string input) => Directory.Exists(input)
        ? [.. Directory.GetFiles(input, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal)]
        : [input];

    string Key(IEnumerable<string> inputs)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var input in inputs)
            foreach (var file in Files(input))
            {
                // Relative, so that a folder may be moved with all that it has baked. What is no file counts as it is written.
                var exists = File.Exists(file);
                hash.AppendData(Encoding.UTF8.GetBytes(exists ? Path.GetRelativePath(output, file) : file));
                if (exists) hash.AppendData(File.ReadAllBytes(file));
            }
        return Convert.ToHexStringLower(hash.GetHashAndReset().AsSpan(0, 8));
    }
}
