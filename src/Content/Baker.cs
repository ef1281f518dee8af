using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Nivra.Content;

/// <summary>One thing to bake: what it is made from decides whether it is made again.</summary>
/// <param name="Inputs">Files and folders whose contents count, the source first; the code that bakes belongs to them.</param>
/// <param name="Make">Writes its files and returns its lines of the index.</param>
sealed record Step(string Name, IEnumerable<string> Inputs, Func<IEnumerable<string>> Make);

/// <summary>
/// Runs the steps whose inputs have changed, side by side, and writes the index that the game reads at its start.
/// The index keeps each step's key beside its lines: it is the memory of what was baked, too.
/// </summary>
sealed class Baker(string output)
{
    const string Mark = "step ";
    readonly string index = Path.Combine(output, "index");

    /// <summary>The lines of each step as it was last made, by its name.</summary>
    readonly Dictionary<string, string[]> made = ReadIndex(Path.Combine(output, "index"));

    public int Steps { get; private set; }

    /// <summary>The index so far.</summary>
    public List<string> Lines { get; } = [];

    /// <summary>Names of the steps that were made anew.</summary>
    public List<string> Made { get; } = [];

    /// <summary>One that fails stops none of the others, but whatever was to follow them.</summary>
    public void Run(IEnumerable<Step> steps)
    {
        // One by one to whichever core is free: steps differ a thousandfold in length.
        var results = Partitioner.Create(steps, EnumerablePartitionerOptions.NoBuffering).AsParallel().AsOrdered()
            .Select(Run).ToArray();
        Steps += results.Length;
        foreach (var (name, lines, isNew, _) in results)
        {
            Lines.AddRange(lines);
            if (!isNew) continue;
            made[name] = lines;
            Made.Add(name);
        }
        string[] faults = [.. results.SelectMany(result => result.Faults).Distinct()];
        if (faults.Length > 0) throw new InvalidDataException(string.Join('\n', faults));
    }

    (string Name, string[] Lines, bool IsNew, IEnumerable<string> Faults) Run(Step step)
    {
        try
        {
            var head = $"{Mark}{step.Name} {Key(step.Inputs)}";
            return made.TryGetValue(step.Name, out var kept) && kept[0] == head
                ? (step.Name, kept, false, []) : (step.Name, [head, .. step.Make()], true, []);
        }
        catch (Exception e) { return (step.Name, [], false, Faults.Told(e, step.Inputs.First())); }
    }

    /// <summary>Remembers after a fault what was made in spite of it.</summary>
    public void Interrupt()
    {
        File.WriteAllLines(index, made.Values.SelectMany(lines => lines));
        TryAgain();
    }

    /// <summary>The next build bakes even if nothing changes: to it the index looks older than everything.</summary>
    public void TryAgain() => File.SetLastWriteTimeUtc(index, new(2000, 1, 1));

    /// <summary>Writes the index and deletes what it no longer names.</summary>
    public void Finish()
    {
        File.WriteAllLines(index, Lines);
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
            steps[all[i].Split(' ')[1]] = all[i..next];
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
                // The words of the index have spaces between them.
                if (exists && Path.GetFileName(file).Contains(' '))
                    throw new InvalidDataException($"{file}: a file's name can't have a space here; is it a copy?");
                hash.AppendData(Encoding.UTF8.GetBytes(exists ? Path.GetRelativePath(output, file) : file));
                if (exists) hash.AppendData(File.ReadAllBytes(file));
            }
        return Convert.ToHexStringLower(hash.GetHashAndReset().AsSpan(0, 8));
    }
}
