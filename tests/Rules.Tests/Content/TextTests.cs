/*
 * Holds the string table to what the code and both languages need: ids that code names must exist,
 * each text must be filled in Korean and English, and the numbered places in a text must agree
 * between the languages and fit what the game supplies. The constructor loads the tables for each
 * test, because xUnit builds a new instance per test, which also gives each test its own findings.
 * The tests add breaches to findings as they go and hand them over with Report at the end. Places
 * and Range turn the raw text into numbers to compare.
 */
using System.Text.RegularExpressions;

namespace Nivra.Rules.Tests;

/// <summary>What players read is there in both languages and takes what the game puts into it.</summary>
public sealed partial class TextTests
{
    /// <summary>Texts that code names.</summary>
    const string Named = """
        101-109, 113, 115-119, 122, 100002, 100003, 100005, 100008, 100011-100013, 100017, 100020, 100021, 100023, 100027,
        100032-100034, 100038, 100039, 100042-100044, 100047, 100049, 100051-100054, 100057, 100063, 100064, 109101-109104,
        109111-109115, 109121-109128, 109134-109137, 110007, 110008, 110010, 110012-110015, 110019, 110020, 110029, 111002,
        111003, 111010-111014, 111016-111018, 111033, 111035-111038, 111045, 111046, 111048-111051, 111054, 111057,
        111060-111068, 111071, 111072, 112002-112004, 112009, 112010, 112020, 112021, 112028, 112029, 112031, 112035-112037,
        112053, 113002, 113004, 113005, 113008, 113014-113022, 113032-113052, 113059, 113063-113065, 113068, 113070,
        113077-113079, 113085-113087, 113090, 113091, 113097, 113098, 113107, 113109, 113112, 113119, 113126, 113127, 113129,
        113132, 113133, 113135-113137, 113148-113152, 113172, 113180-113183, 113185, 113186, 113193, 113195, 113205-113207,
        113209, 113212, 113213, 113215, 113216, 113220-113225, 113227, 113232, 113236, 113239, 113250, 113253, 113254,
        113256-113262, 113266, 113267, 113269, 113272, 113273, 113279, 113282, 113284, 113291, 113296, 113298, 113301, 113302,
        113304-113308, 113315, 113320, 113338, 113341-113343, 113346, 113354, 113358-113367, 113370-113383, 113385-113390,
        113392, 113395-113404, 113407-113414, 113416, 113418, 113419, 113423-113425, 113428-113432, 113434-113436,
        113438-113441, 113445, 113446, 113451, 113453, 113455, 113459, 113461, 113464, 113465, 113470, 113477-113479, 113482,
        113483, 113485, 113486, 113491, 113492, 213001, 213002, 213007-213012, 213015, 221014, 222102-222108, 300001, 300002,
        521004, 700010, 700034, 700037, 700054, 700055, 700061, 700102, 700103, 700114, 710001, 710007, 710036-710039, 710048,
        710089, 710090, 800014, 865226, 900047, 901006, 901027, 902116, 902127, 902152, 902153, 902158, 902186, 902189-902191,
        902196, 902294-902296, 902398, 902408, 902421, 902459, 902498, 902520, 902527, 910164
        """;

    /// <summary>The thousand in which the titles of missions lie.</summary>
    const int Goals = 116;

    readonly Findings findings = new();

    public TextTests() => GameData.Load();

    [Fact]
    public void Code_finds_its_texts()
    {
        var texts = StringTBL.All.Select(text => text.ReferenceID).ToHashSet();
        // The pieces of Named still carry spaces and line breaks, which int.Parse in Range accepts
        // around a number. A comma at the very end would leave an empty piece and make it throw.
        foreach (var id in Named.Split(',').SelectMany(Range).Where(id => !texts.Contains(id))) findings.Add("Texts missing", id);
        findings.Report();
    }

    [Fact]
    public void Both_languages_say_it()
    {
        foreach (var text in StringTBL.All)
        {
            var (korean, english) = (text.text[0], text.text[1]);
            if (korean.Length == 0 || english.Length == 0) findings.Add("Texts without a language", text.ReferenceID);
            if (Hangul().IsMatch(english)) findings.Add("English texts in Korean", text.ReferenceID);
            // Integer division picks the ids 116000 to 116999. Such a title may drop its places in
            // English altogether, but if it keeps any, they must match the Korean ones.
            var leavesCountToBar = text.ReferenceID / 1000 == Goals && Places(english).Count == 0;
            // Sets are compared, so order and repetition are free: "{1} of {0}" agrees with "{0}:
            // {1}", while {0} alone against {0} and {1} is reported.
            if (!leavesCountToBar && !Places(korean).SetEquals(Places(english)))
                findings.Add("Texts whose languages take different things", text.ReferenceID);
        }
        foreach (var twice in StringTBL.All.CountBy(text => text.ReferenceID).Where(text => text.Value > 1))
            findings.Add("Texts that stand twice", twice.Key);
        findings.Report();
    }

    /// <summary>The files of the interface say how many things the game puts into each text.</summary>
    [Theory]
    [InlineData("table_local_string")]
    [InlineData("table_ui_string")]
    public void Texts_take_no_more_than_they_get(string file)
    {
        // Places count from 0, so a row that gets 2 things may use {0} and {1}, and {2} is
        // reported. Rows whose third column is no number are passed over.
        foreach (var line in File.ReadLines(GameData.PathOf(file)).Skip(1).Select(line => line.Split(',')))
            if (int.TryParse(line[2], out var things) && line.Skip(3).SelectMany(Places).Any(place => place >= things))
                findings.Add("Texts that take more than they get", line[0]);
        findings.Report();
    }

    static HashSet<int> Places(string text) => [.. Place().Matches(text).Select(place => int.Parse(place.Groups[1].Value))];

    /// <summary>
    /// A single id has the same first and last end and yields itself; "101-109" yields 109 - 101 +
    /// 1 = 9 ids.
    /// </summary>
    static IEnumerable<int> Range(string ids)
    {
        var ends = ids.Split('-').Select(int.Parse).ToArray();
        return Enumerable.Range(ends[0], ends[^1] - ends[0] + 1);
    }

    /// <summary>
    /// Finds {0}, {0:N0} and {0,5} alike; the group holds the digits alone, which Places parses.
    /// </summary>
    [GeneratedRegex(@"\{(\d+)[:,}]")]
    private static partial Regex Place();

    [GeneratedRegex(@"\p{IsHangulSyllables}")]
    private static partial Regex Hangul();
}
