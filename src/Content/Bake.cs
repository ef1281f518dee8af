/*
 * Turns the content folder into what the game loads, by listing steps and handing them to a Baker
 * in rounds. The public Run holds a lock file, lets the private Run bake, and then has the
 * finished index divided into bundles. The rounds matter: voices are made from the tables of the
 * first round, and montages look into the lines gathered before them. A step's inputs decide
 * whether it is made again, which is why folders of code stand among them.
 */
using System.Diagnostics;

namespace Nivra.Content;

/// <summary>Everything in content/ and what it becomes.</summary>
sealed class Bake(string content, string output)
{
    readonly string code = Path.Combine(content, "..", "src", "Content");
    readonly string art = Path.Combine(content, "art");
    readonly string sounds = Path.Combine(content, "sounds");
    readonly string tables = Path.Combine(output, "tables");

    /// <summary>The code that draws: when it changes, all pictures do.</summary>
    string Drawn => Path.Combine(code, "Art");

    public void Run()
    {
        var watch = Stopwatch.StartNew();
        Directory.CreateDirectory(output);
        // A build and a test run may want to bake at the same time: the second finds everything done.
        using var turn = Turn(Path.Combine(output, "lock"));
        // The Baker reads the old index as it is constructed, so this must come after the lock is
        // held: whoever waited then sees what the other has made. Bundles checks its sheet here
        // too, before the long work begins.
        var (baker, bundles) = (new Baker(output), new Bundles(content));
        try { Run(baker); }
        catch
        {
            // Keeps the steps that did succeed, so that the next run need not repeat them. The
            // throw then skips the bundles.
            baker.Interrupt();
            throw;
        }
        bundles.Write(output);
        ClearCopies();
        if (baker.Made.Count > 0)
            Console.WriteLine($"content: {baker.Made.Count} of {baker.Steps} steps baked in {watch.Elapsed.TotalSeconds:F1} s");
    }

    void Run(Baker baker)
    {
        Figures[] kits = [new(Path.Combine(art, "heroines"), "char", output), new(Path.Combine(art, "aides"), "aide", output)];
        // The longest first, so that no core is left to finish alone.
        baker.Run([.. Sounds(), Tables(), .. Pictures(), .. kits.SelectMany(kit => kit.Steps(Drawn)), Names()]);
        // A round of its own, since the key of this step hashes the tables folder: beside Tables
        // it could be taken from files about to be replaced.
        baker.Run([Hums()]);

        var (montage, putting) = (new Montage(Path.Combine(art, "montages.txt"), content, output), Path.Combine(code, "Montage"));
        var standIns = new StandIns([.. baker.Lines, .. montage.Coming], montage.Used, output);
        baker.Run([standIns.Step(putting)]);
        // Nobody in a story's picture is as large as in the lobby.
        var actors = new Figures(Path.Combine(art, "heroines"), "char", output) { Detail = 1 };
        baker.Run(montage.Steps(new Library(baker.Lines, output, actors, Path.Combine(art, "scenes")), putting, Drawn));
        // Writes the index from the lines of the rounds above and deletes pictures, puppets and
        // sounds that it doesn't name, so no round may follow.
        baker.Finish();
        if (standIns.Missing.Length == 0) return;
        Console.WriteLine($"content: not drawn yet, with another picture instead: {string.Join(", ", standIns.Missing)}");
        baker.TryAgain();
    }

    /// <summary>Until the last release a second copy of everything was kept beside the accounts.</summary>
    static void ClearCopies()
    {
        var copies = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "nivra-baked");
        // A missing folder throws DirectoryNotFoundException, which is an IOException, so it ends
        // here quietly.
        try { Directory.Delete(copies, recursive: true); }
        catch (IOException) { } // they are gone, or another checkout is deleting them
    }

    Step Tables()
    {
        // Inputs are hashed in their order, and GetFiles promises none. Unsorted, the same files
        // could give another key and be baked again.
        var sheets = Directory.GetFiles(content, "*.csv").Order(StringComparer.Ordinal);
        var folders = new[] { "tables", "skills", "stories" }.Select(folder => Path.Combine(content, folder));
        string[] names = [Path.Combine(art, "names.csv"), .. Files(sounds, "*.txt")];
        return new("tables", [.. sheets, .. folders, .. names, Path.Combine(code, "Rules"), Path.Combine(code, "Reading")],
            () => TableRules.Write(content, tables));
    }

    IEnumerable<Step> Pictures()
    {
        var buttons = Path.Combine(art, "interface");
        yield return new("interface", [buttons, Drawn], () => Atlas.Bake("interface", buttons, "", output));
        // Atlases of their own take memory only while they are seen.
        foreach (var name in (string[])["effects", "summon"])
            yield return new(name, [Path.Combine(art, name), Drawn],
                () => Atlas.Bake(name, Path.Combine(art, name), name + "/", output));
        foreach (var file in Files(Path.Combine(art, "title"), "*.svg")) yield return Whole("title_", file);
        foreach (var file in Files(Path.Combine(art, "places"), "*.svg")) yield return Whole("places/", file);
        foreach (var row in Rows(Path.Combine(content, "monsters.csv")))
        {
            var (kind, file) = (row.Int("kind"), Path.Combine(art, "world", "monsters", row["drawing"] + ".svg"));
            // The missing drawing is thrown inside the step, so the Baker gathers it with other
            // faults and still makes the remaining pictures.
            yield return new($"monster_{kind}", [file, Drawn], () => File.Exists(file) ? Monsters.Bake(kind, file, output)
                : throw row.Line.Wrong($"there is no {file}"));
        }
    }

    Step Whole(string prefix, string file)
    {
        // The prefix keeps names apart, by which the Baker remembers its steps: title/port.svg
        // becomes title_port, places/port.svg becomes places/port.
        var name = prefix + Path.GetFileNameWithoutExtension(file);
        return new(name, [file, Drawn], () => Backdrop.Bake(name, file, output));
    }

    IEnumerable<Step> Sounds()
    {
        var instruments = Path.Combine(sounds, "instruments.csv");
        // Each score is a step, so a changed score is recorded alone, while a change in the
        // instruments records them all.
        return Files(sounds, "*.txt").Select(score => new Step("sounds_" + Path.GetFileNameWithoutExtension(score),
            [score, instruments, Path.Combine(code, "Sounds")],
            () => Orchestra.Record(score, instruments, Path.Combine(output, "sounds"))));
    }

    Step Hums() => new("voices", [tables, Path.Combine(code, "Sounds")],
        () => Voices.Bake(tables, Path.Combine(output, "sounds")));

    Step Names()
    {
        var names = Path.Combine(art, "names.csv");
        // The rows are checked lazily, but the Baker spreads them inside its try block, so an
        // empty second column becomes a fault of this step.
        return new("names", [names], () => Rows(names).Select(row =>
            row[1] != "" ? $"name {row[0]} {row[1]}" : throw row.Line.Wrong("which drawing?")));
    }

    static IEnumerable<string> Files(string folder, string which) =>
        Directory.GetFiles(folder, which).Order(StringComparer.Ordinal);

    static SheetRow[] Rows(string file)
    {
        var faults = new Faults();
        var rows = SheetRow.Read(file, faults);
        faults.Throw();
        return rows;
    }

    static FileStream Turn(string path)
    {
        // Only the open handle counts, not the file, which stays behind: the system closes it even
        // if the process dies. Whoever comes second gets an IOException and tries again after 100
        // ms.
        while (true)
            try { return new FileStream(path, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None); }
            catch (IOException) { Thread.Sleep(100); }
    }
}
