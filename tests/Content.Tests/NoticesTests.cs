/*
 * Lays out small packages and a game folder in a temporary directory, hands the paths of published
 * files to Notices.Of and looks for the terms in the text that it returns. Put writes the files,
 * Package and Of build on it, and Dispose removes them all after the test.
 */
namespace Nivra.Content.Tests;

/// <summary>Nothing of other people's is published without its terms.</summary>
public sealed class NoticesTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("nivra").FullName;

    /// <summary>
    /// Makes the folders on the way and returns the full path, which can be passed on as a
    /// published file.
    /// </summary>
    string Put(string file, string text)
    {
        var path = Path.Combine(folder, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
        return path;
    }

    /// <returns>A file that the package publishes.</returns>
    string Package(string id, string licence)
    {
        Put($"packages/{id}/{id}.nuspec", $"""
            <package xmlns="http://schemas.microsoft.com/packaging/2013/05/nuspec.xsd"><metadata>
              <id>{id}</id><version>1.2</version><copyright>© {id}'s makers</copyright><license type="expression">{licence}</license>
            </metadata></package>
            """);
        return Put($"packages/{id}/lib/net10.0/{id}.dll", "");
    }

    string Of(params string[] shipped)
    {
        // The text is named after the licence expression. "Unheard-Of" has no such file, which is
        // what stops the publication below.
        Put("game/texts/MIT.txt", "Permission is granted");
        return Notices.Of(shipped, Path.Combine(folder, "game"), Path.Combine(folder, "game", "texts"));
    }

    [Fact]
    public void EachPackageIsNamedWithItsTermsAndOneWithoutAnyStopsThePublication()
    {
        var (plain, own) = (Package("Plain", "MIT"), Package("Own", "MIT"));
        Put("packages/Own/THIRD-PARTY-NOTICES.TXT", "Parts are by others");
        // A text named after a package is added to its licence and to the notices that it brings
        // along.
        Put("game/texts/Own.txt", "Its core is older");
        // Game.dll lies in the game's own folder and needs no package.
        var all = Of(plain, own, Put("game/bin/Game.dll", ""));
        string[] said = ["Plain 1.2, © Plain's makers", "Permission is granted", "Own 1.2", "Parts are by others", "Its core is older"];
        Assert.All(said, words => Assert.Contains(words, all));

        Assert.Contains("Secret", Assert.Throws<InvalidDataException>(() => Of(Package("Secret", "Unheard-Of"))).Message);
        // A file that is neither the game's nor a package's is refused by name.
        Assert.Contains("stray", Assert.Throws<InvalidDataException>(() => Of(Put("elsewhere/stray.so", ""))).Message);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
