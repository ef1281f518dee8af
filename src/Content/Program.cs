// Makes what the game loads from what people edit. Started by the build of the game, or by hand within the repository.
using Nivra.Content;

// The search climbs from the folder of the executable, not from the working directory. Above the
// topmost folder Parent is null, which ends the loop with root null.
var root = new DirectoryInfo(AppContext.BaseDirectory);
while (root != null && !File.Exists(Path.Combine(root.FullName, "Nivra.slnx"))) root = root.Parent;
if (root == null) return Fail("The repository isn't around this program.");
var (content, baked) = (Path.Combine(root.FullName, "content"), Path.Combine(root.FullName, "build", "content"));

// These four kinds are told as faults and end in exit code 1; another kind passes through
// unhandled.
try { return Run(); }
catch (Exception e) when (e is InvalidDataException or AggregateException or IOException or UnauthorizedAccessException)
{
    const int Enough = 20;
    // Told unpacks an AggregateException and splits an InvalidDataException at its line breaks, so
    // faults that were thrown together are counted singly here.
    string[] faults = [.. Faults.Told(e, content)];
    // Paths are shortened to what follows the content folder. Where the folder itself is the place
    // no separator follows, so its path stays whole.
    foreach (var fault in faults.Take(Enough))
        Console.Error.WriteLine($"content: {fault.Replace(content + Path.DirectorySeparatorChar, "")}");
    // With 23 faults, 20 are written and the last line says 3 more. The exit code is 1 either way.
    return faults.Length > Enough ? Fail($"content: … and {faults.Length - Enough} more") : 1;
}

int Run()
{
    // The patterns match the number of words as well as the words, so a missing argument ends in
    // the usage text and exit code 1.
    switch (args)
    {
        case [] or ["bake"]:
            new Bake(content, baked).Run();
            return 0;
        case ["tables"]:
            TableRules.Write(content, Path.Combine(baked, "tables"));
            return 0;
        case ["sheet", var folder, var picture, .. var size]:
            Sheet.OfDrawings(Path.GetFullPath(folder), picture, Pixels(size));
            return 0;
        // Reads what an earlier bake has left, as "hear" does; neither bakes first.
        case ["show", var start, var picture, .. var size]:
            Sheet.OfBaked(baked, start, picture, Pixels(size));
            return 0;
        // Bakes before it draws, since the sheets are made from the baked folder too.
        case ["sheets", var folder]:
            new Bake(content, baked).Run();
            Sheet.OfAll(Path.Combine(content, "art"), baked, folder);
            return 0;
        case ["hear", var sound, var picture]:
            Hearing.Draw(Path.Combine(baked, "sounds", sound + ".wav"), picture);
            return 0;
        case ["heard", var recording, var pictures]:
            return Hearing.Judge(recording, pictures) ? 0
                : Fail("The tour was silent where there is music, or cut off at full scale.");
        case ["draw"]:
            Drawings.Write(root.FullName);
            return 0;
        case ["notices", var list, var file]:
            var texts = Path.Combine(root.FullName, "src", "Content", "Licences");
            File.WriteAllText(file, Notices.Of(File.ReadLines(list), root.FullName, texts));
            return 0;
        // Just one further word is handed on as the count; none or several become an empty text.
        // The result of the command is the exit code.
        case ["battle", var deck, var enemy, .. var count]:
            return BattleCommand.Run(baked, deck, enemy, count is [var battles] ? battles : "");
        default:
            return Fail($"""
                bake                          bakes content/ into build/content; what hasn't changed stays
                draw                          writes anew all that the code in src/Content/Drawings draws
                tables                        only the tables: a moment instead of a minute
                sheets FOLDER                 all the art of the game, sheet by sheet
                sheet FOLDER OUT.png [SIZE]   all drawings of a folder side by side, at their own or the given size
                show START OUT.png [SIZE]     baked pictures whose names begin so, side by side
                hear NAME OUT.png             the notes of a baked sound as a picture, its loudness and its seam
                heard TOUR.wav FOLDER         whether a recorded tour, whose pictures are in the folder, had its music
                notices LIST OUT.txt          the terms of what is published: the list names its files
                {BattleCommand.Usage}
                """);
    }
}

// 0 means that no size was given; more than one word counts as none too.
static int Pixels(string[] size) => size is [var pixels] ? int.Parse(pixels) : 0;

// Returns the exit code, so that a caller can report and leave in one expression.
static int Fail(string why)
{
    Console.Error.WriteLine(why);
    return 1;
}
