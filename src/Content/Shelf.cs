namespace Nivra.Content;

/// <summary>
/// What any checkout on this machine has baked, so that a new one, or a change of branch, takes it from here.
/// Lives in the user's cache folder and may be deleted at any time.
/// </summary>
sealed class Shelf(string output)
{
    static readonly TimeSpan longest = TimeSpan.FromDays(14);

    readonly string folder = Directory.CreateDirectory(Path.Combine(Environment.GetFolderPath(
        Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "nivra-baked")).FullName;

    /// <summary>Puts a step's files into the output and returns its lines of the index.</summary>
    public string[]? Take(string step)
    {
        var kept = Place(step);
        if (!File.Exists(Path.Combine(kept, "lines"))) return null;
        try
        {
            Directory.SetLastWriteTimeUtc(kept, DateTime.UtcNow);
            var lines = File.ReadAllLines(Path.Combine(kept, "lines"));
            foreach (var file in Files(lines)) Copy(Path.Combine(kept, file), Path.Combine(output, file));
            return lines;
        }
        catch (IOException) { return null; } // somebody is clearing it away
    }

    /// <summary>Steps that write no files of their own are quick to do again.</summary>
    public void Keep(string step, string[] lines)
    {
        string[] files = [.. Files(lines)];
        if (files.Length == 0) return;
        var (kept, half) = (Place(step), Place(step) + "." + Environment.ProcessId);
        foreach (var file in files) Copy(Path.Combine(output, file), Path.Combine(half, file));
        File.WriteAllLines(Path.Combine(half, "lines"), lines);
        try { Directory.Move(half, kept); }
        catch (IOException) { Directory.Delete(half, recursive: true); }
    }

    /// <summary>Forgets what nobody has taken for long.</summary>
    public void Tidy()
    {
        foreach (var kept in new DirectoryInfo(folder).GetDirectories())
            try
            {
                // What another baker has just moved away reads as centuries old.
                if (kept.Exists && DateTime.UtcNow - kept.LastWriteTimeUtc > longest) kept.Delete(recursive: true);
            }
            catch (IOException) { } // another baker was quicker
    }

    string Place(string step) => Path.Combine(folder, step.Replace(' ', '_').Replace('/', '_'));

    static IEnumerable<string> Files(string[] lines)
    {
        foreach (var words in lines.Select(line => line.Split(' ')))
            if (words[0] == "picture") yield return "pictures/" + words[1];
            else if (words[0] == "sound") yield return $"sounds/{words[1]}.wav";
            else if (words[0] == "puppet") { yield return "puppets/" + words[1]; yield return "pictures/" + words[1]; }
    }

    static void Copy(string from, string to)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(to)!);
        File.Copy(from, to, overwrite: true);
    }
}
