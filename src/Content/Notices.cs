using System.Text;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Nivra.Content;

/// <summary>
/// The names and terms of all that a published game brings along. Whatever a package doesn't say in full lies in a folder of
/// texts, by the short name of its licence or by the name of the package.
/// </summary>
static partial class Notices
{
    [GeneratedRegex("licen[cs]e|notice|copying", RegexOptions.IgnoreCase)]
    private static partial Regex OfTerms { get; }

    /// <param name="shipped">Each published file, where it came from. Those within the repository are the game's own.</param>
    public static string Of(IEnumerable<string> shipped, string repository, string texts)
    {
        var packages = shipped.GroupBy(Path.GetDirectoryName)
            .Select(folder => Package(folder.Key) ?? (IsWithin(repository, folder.Key) ? null
                : throw new InvalidDataException($"{folder.First()} is published and comes from no package")))
            .OfType<string>().Distinct().Order(StringComparer.OrdinalIgnoreCase).Select(nuspec => Terms(nuspec, texts)).ToList();
        StringBuilder all = new("The game brings along the work of others. These are their names and their terms.\n");
        // Many say the same.
        foreach (var same in packages.SelectMany(package => package.Texts, (package, text) => (package.Name, Text: text))
            .GroupBy(term => term.Text, term => term.Name))
            all.Append($"\n{new string('=', 100)}\n{string.Join("\n", same)}\n{new string('-', 100)}\n\n{same.Key}\n");
        return all.ToString();
    }

    static bool IsWithin(string repository, string? folder) =>
        folder != null && !Path.GetRelativePath(repository, folder).StartsWith("..", StringComparison.Ordinal);

    /// <summary>The description of the package around a folder.</summary>
    static string? Package(string? folder) => folder == null ? null
        : Directory.EnumerateFiles(folder, "*.nuspec").FirstOrDefault() ?? Package(Path.GetDirectoryName(folder));

    static (string Name, List<string> Texts) Terms(string nuspec, string texts)
    {
        var says = XDocument.Load(nuspec).Descendants().ToLookup(part => part.Name.LocalName);
        string Word(string part) => says[part].FirstOrDefault()?.Value.Trim() ?? "";
        var (id, licence) = (Word("id"), says["license"].FirstOrDefault());
        List<string> files = [.. Directory.GetFiles(Path.GetDirectoryName(nuspec)!)
            .Where(file => OfTerms.IsMatch(Path.GetFileName(file))).Order()];
        if (files.Count == 0) files.Add(Path.Combine(texts, licence?.Value + ".txt"));
        if (!File.Exists(files[0]))
            throw new InvalidDataException($"{id} is published under \"{licence?.Value}\", of which there is no text in {texts}");
        if (Path.Combine(texts, id + ".txt") is var more && File.Exists(more)) files.Add(more);
        var page = Word("projectUrl") is not "" and var home ? home
            : (string?)says["repository"].FirstOrDefault()?.Attribute("url");
        string[] name = [$"{id} {Word("version")}", Word("authors"), Word("copyright"), page ?? ""];
        return (string.Join(", ", name.Where(word => word != "").Select(word => word.TrimEnd('.'))),
            files.ConvertAll(file => File.ReadAllText(file).ReplaceLineEndings("\n").Trim('\n')));
    }
}
