/*
 * Reads the content folder of the source tree and checks that its tables and drawings agree.
 * Content is found once, by climbing from the test binaries to the folder with Nivra.slnx, and
 * other test classes start from it too. Sheet gives whole rows by way of Folder, while Numbers
 * takes just the sorted first column of a file.
 */
using System.Text.Json;

namespace Nivra.Content.Tests;

public sealed class CastTests
{
    internal static readonly string Content = Path.Combine(Root(), "content");

    [Theory]
    [InlineData("heroines", "cast.csv")]
    [InlineData("aides", "aides.csv")]
    public void EveryoneIsDrawnWithAllThatSheWears(string kit, string names)
    {
        var folder = Path.Combine(Content, "art", kit);
        var cast = Rows("cast.json").ToArray();
        var layers = Rows("puppet.json").Select(layer => layer.GetProperty("name").GetString()!).ToHashSet();

        // The cast may list a figure more than once, hence Distinct. Numbers keeps duplicates, so
        // an id that stands twice in the table fails here as well.
        Assert.Equal(Numbers(names), cast.Select(figure => figure.GetProperty("id").GetInt32()).Distinct().Order());
        // Each costume needs a figure that wears it; the cast may have further skins.
        if (kit == "heroines")
            Assert.Superset(Numbers("costumes.csv").ToHashSet(), cast.Select(figure => figure.GetProperty("skin").GetInt32()).ToHashSet());
        foreach (var part in cast.SelectMany(figure => figure.GetProperty("parts").EnumerateObject()))
        {
            Assert.Contains(part.Name, layers);
            var drawing = Path.Combine(folder, part.Name, part.Value.GetString()!);
            // A part is drawn either under its plain name or with "-open" added; one of the two
            // files is enough.
            Assert.True(File.Exists(drawing + ".svg") || File.Exists(drawing + "-open.svg"), drawing);
        }

        IEnumerable<JsonElement> Rows(string file) => JsonDocument.Parse(File.ReadAllText(Path.Combine(folder, file))).RootElement.EnumerateArray();
    }

    [Fact]
    public void NobodyElseWearsWhatALegendWears()
    {
        var legends = Sheet("cast.csv").Where(row => row[5] == "4").Select(row => row[0]).ToHashSet();
        // A part such as "outfit=a-b" counts whole as Part, while its Layer is what stands before
        // the first "=" or "-": "outfit".
        var worn = (from look in Sheet("art/heroines/looks.csv")
                    from part in look[11].Split(' ')
                    select (Who: look[0], Everyday: look[1].EndsWith('1'), Layer: part.Split('=', '-')[0], Part: part)).ToArray();

        foreach (var legend in legends)
        {
            // Everyday limits the legend's own looks, not those of others: a part that another
            // figure wears in any look is not the legend's own.
            var own = worn.Where(part => part.Who == legend && part.Everyday)
                .Where(part => worn.All(other => other.Who == legend || other.Part != part.Part)).Select(part => part.Layer)
                .ToHashSet();
            Assert.Superset(new HashSet<string> { "nimbus", "outfit", "crown" }, own);
            Assert.True(own.Overlaps(["item", "guard"]), $"{legend} has no weapon of her own");
        }
    }

    [Theory]
    [InlineData("items.csv")]
    [InlineData("equipment.csv")]
    public void NoTwoThingsShareAPicture(string file)
    {
        // Gear of class 0 is for anybody: it has the lower grades of a drawing whose highest belongs to one class.
        var things = Sheet(file).Where(row => row[1] != "0");
        // The picture is in the last column. Comparing the shared keys with nothing makes a
        // failure name them.
        Assert.Empty(things.GroupBy(row => row[^1]).Where(alike => alike.Count() > 1).Select(alike => alike.Key));
    }

    static IEnumerable<string[]> Sheet(string file) => new Folder(Content).Rows(file, new()).Select(row => row.Cells);

    static IEnumerable<int> Numbers(string file) => File.ReadLines(Path.Combine(Content, file)).Skip(1).Select(line => int.Parse(line.Split(',')[0])).Order();

    static string Root()
    {
        // Without the file in any folder above, GetDirectoryName ends in null and Path.Combine
        // throws, so the climb can't go on for ever.
        var folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Nivra.slnx"))) folder = Path.GetDirectoryName(folder)!;
        return folder;
    }
}
