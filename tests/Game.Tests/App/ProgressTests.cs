/*
 * Spoils the files of the data folder in many ways and checks that the next start finds the
 * veteran's account, or says what was lost. Snapshot keeps the folder as bytes and Restore puts
 * such a state back, so one long game serves for many kinds of damage. Sql and Overwrite change
 * the database directly, the one with SQLite's knowledge and the other behind its back. Then Start
 * and Enter play the way in, and Enter returns what the player was told. Other tests open
 * AccountsFile without the game, to see how it deals with files that are locked, protected or too
 * new.
 */
using System.Text;
using Microsoft.Data.Sqlite;
using Nivra.Rules.Tests;
using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>Whatever happens to a file of the data folder, the player finds his account again or is told why not.</summary>
public sealed class ProgressTests : Installation
{
    const string Database = "accounts.db", Copy = "accounts.db.copy", Log = "accounts.db-wal", Options = "settings.json";

    /// <summary>
    /// The seed is fixed, so a failure can be repeated. Overwriting keeps the length, which leaves
    /// the content as the only sign of damage.
    /// </summary>
    static readonly (string Name, Func<byte[], byte[]> Spoil)[] ways =
    [
        ("emptied", _ => []),
        ("halved", bytes => bytes[..(bytes.Length / 2)]),
        ("overwritten", bytes => new Random(1).GetItems<byte>([0, 7, 91, 123, 200, 255], bytes.Length)),
    ];

    public ProgressTests() => GameData.Load();

    static Dictionary<string, byte[]> Snapshot(string folder) =>
        Directory.GetFiles(folder).ToDictionary(file => Path.GetFileName(file), BytesOf);

    static byte[] BytesOf(string file)
    {
        using var bytes = new MemoryStream();
        // The game may still have the file open for writing, and File.ReadAllBytes wouldn't share
        // it with a writer.
        using (var open = File.Open(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite)) open.CopyTo(bytes);
        return bytes.ToArray();
    }

    void Restore(Dictionary<string, byte[]> files)
    {
        // The game has to let go of its files first. All of them are deleted, not just replaced,
        // so that nothing set aside in an earlier round is left over.
        Boot.Stop();
        foreach (var file in Directory.GetFiles(Data)) File.Delete(file);
        foreach (var (name, bytes) in files) File.WriteAllBytes(PathOf(name), bytes);
    }

    object? Sql(string sql)
    {
        // Without pooling the file is released when the connection is disposed. A pooled one would
        // stay open and be in the way of Restore and the next start.
        using var database = new SqliteConnection($"Data Source={PathOf(Database)};Pooling=false");
        database.Open();
        using var command = new SqliteCommand(sql, database);
        return command.ExecuteScalar();
    }

    [Fact]
    public void NoSingleFileCostsTheAccount()
    {
        PlayForWeeks();
        Start();
        Enter();
        UserDataFile.SaveuserInfo();
        File.WriteAllText(PathOf("receipts.json"), "[]");
        // Taken while the game runs, this is the folder as a kill leaves it, with the log beside
        // the database. The second snapshot follows an orderly stop.
        var killed = Snapshot(Data);
        Boot.Stop();
        var closed = Snapshot(Data);
        // Makes sure that the loop below meets the four files that matter, since it takes their
        // names from the snapshot.
        Assert.Superset(new HashSet<string> { Database, Copy, Log, "settings.json" }, killed.Keys.ToHashSet());

        foreach (var (folder, file) in killed.Keys.Select(file => (killed, file)).Append((closed, Database)))
            foreach (var (way, spoil) in ways)
            {
                var spoiled = spoil(folder[file]);
                Restore(new(folder) { [file] = spoiled });
                // The copy gets a known date, so that its day, 23, can be looked for in the
                // message.
                File.SetLastWriteTime(PathOf(Copy), new(2025, 11, 23, 12, 0, 0));
                Start();
                var told = Enter();
                Assert.True(IsVeteran, $"{file} {way}");
                // Just a spoiled database is worth a message, which names the file and the day of
                // the copy. Damage to any other file is mended in silence.
                Assert.True(file == Database ? told.Contains(Database) && told.Contains("23") : told == "",
                    $"{file} {way}: {told}");
                // The damaged file is set aside byte for byte, not thrown away.
                if (folder == closed) Assert.Equal(spoiled, File.ReadAllBytes(PathOf("accounts.db.damaged1")));
                // The copy has to be sound after each round, or the next damage to the database
                // would cost the account.
                Assert.True(Store.IsSound(PathOf(Copy)), $"{file} {way}");
            }
    }

    [Fact]
    public void ALogThatIsSpoiledAfterAKillCostsTheLastMinuteAtMost()
    {
        using var player = new Player();
        player.Win(101);
        // The first win is older than a minute when the second one comes, so it must survive the
        // loss of the log. Nothing is claimed about the second.
        player.Clock.Pass(61);
        player.Win(102);
        var killed = Snapshot(Path.GetDirectoryName(player.File)!);
        foreach (var (_, spoil) in ways)
        {
            Restore(new(killed) { [Log] = spoil(killed[Log]) });
            using var store = new AccountsFile(Data).Store;
            Assert.Contains(101, new Account(1, store).Get<Campaign>().Normal.Stars.Keys);
        }
    }

    [Fact]
    public void ASectionCutShortIsDamageAndWithoutACopyTheGameBeginsAnew()
    {
        PlayForWeeks();
        Start();
        Enter();
        // The file stays a proper database and just the text in one row breaks off, so the damage
        // can't be found until the section's content is read.
        Sql("UPDATE section SET content = substr(content, 1, 40) WHERE name = 'Cards'");
        Boot.Stop(); // the copy isn't renewed from that
        Start();
        Assert.Contains(Database, Enter());
        Assert.True(IsVeteran);

        Boot.Stop();
        foreach (var file in (string[])[Database, Copy]) File.WriteAllText(PathOf(file), "not a database");
        Start();
        Assert.Contains(string.Format(StringTBL.GetData(Texts.AccountsLost), Database), Enter());
        Assert.False(IsVeteran);
        // One file was set aside in the first half, and the database and its copy in the second.
        Assert.Equal(3, Directory.GetFiles(Data, "*.damaged?").Length);
    }

    /// <summary>As a worn disk changes it: in one of its places, and without a word to the database.</summary>
    void Overwrite(string old, string now)
    {
        var bytes = File.ReadAllBytes(PathOf(Database));
        // Both texts need the same length, or the bytes behind them would be changed as well. Only
        // the first place is overwritten, and a text that isn't found ends in an exception.
        Encoding.UTF8.GetBytes(now).CopyTo(bytes, bytes.AsSpan().IndexOf(Encoding.UTF8.GetBytes(old)));
        File.WriteAllBytes(PathOf(Database), bytes);
    }

    /// <summary>All of it is still a database with valid texts.</summary>
    [Fact]
    public void ASingleLetterCostsNothing()
    {
        // The content is a blob, so it becomes text for the replacement and a blob again
        // afterwards.
        const string Change = "UPDATE section SET content = CAST(replace(CAST(content AS TEXT), '{0}', '{1}') AS BLOB)";
        (string Letter, Action Spoil, bool IsDamage)[] spoiled =
        [
            ("an item's id", () => Sql(string.Format(Change, "\"100001\"", "\"1q0001\"")), true),
            ("a date", () => Sql(string.Format(Change, "T00:", "U00:")), true),
            ("a column", () => Sql(string.Format(Change, "\"Star\"", "\"Stbr\"")), true),
            ("a section", () => Sql("UPDATE section SET name = 'Cbrds' WHERE name = 'Cards'"), true),
            ("a heroine's id", () => Overwrite("\"4401\":{", "\"4441\":{"), true),
            ("the version", () => Sql("PRAGMA user_version = 67"), true),
            ("a login", () => Sql("UPDATE login SET value = '-' || substr(value, 2) WHERE name = 'guest'"), false),
        ];
        PlayForWeeks();
        var whole = Snapshot(Data);
        foreach (var (letter, spoil, isDamage) in spoiled)
        {
            Restore(whole);
            spoil();
            Start();
            // The flag says whether the player is told of the database. A changed login isn't such
            // damage: the veteran is found without a word. The letter is part of the comparison so
            // that a failure names its case.
            Assert.Equal((letter, isDamage, true), (letter, Enter().Contains(Database), IsVeteran));
            Assert.True(Store.IsSound(PathOf(Copy)), letter);
        }
    }

    /// <summary>It had no copy, and the keys among the options.</summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(1, false)] // the options are lost
    [InlineData(0, true)] // cut off between its tables and its version
    public void AFolderOfTheFirstReleaseIsTakenOver(int version, bool hasKey)
    {
        PlayForWeeks();
        // The key has to be read before the tables go. Dropping them and setting the version back
        // makes an old folder out of a present one.
        var key = GameBaseManager.userId;
        Sql($"DROP TABLE login; DROP TABLE retired; PRAGMA user_version = {version}");
        File.Delete(PathOf(Copy));
        if (hasKey) Configure(("account_google", key), ("account_last", "google"));
        Start();
        // Without the key the veteran is still found, but not as a Google login. Where there was a
        // key, it must have left the settings file by now.
        Assert.Equal(("", true, hasKey), (Enter(), IsVeteran, PlayerData.I.IsGetLoginType("google")));
        Assert.DoesNotContain(key, File.ReadAllText(PathOf("settings.json")));
    }

    [Fact]
    public void AFileThatTakesNothingIsToldOfAtTheStart()
    {
        // SQLite treats a file whose write version is above 2 as read-only, so this works without
        // the file rights of the system.
        const int Protected = 3;
        new AccountsFile(Data).Store.Dispose();
        foreach (var name in (string[])[Database, Copy])
        {
            using var file = File.OpenWrite(PathOf(name));
            file.Position = 18; // who may write
            file.WriteByte(Protected);
        }
        var error = Assert.Throws<SqliteException>(() => new AccountsFile(Data));
        Assert.Contains(Data, AccountsFile.Advice(error, Data));
    }

    [Fact]
    public void WhereAnotherProgramHoldsTheFileThatIsSaid()
    {
        new AccountsFile(Data).Store.Dispose();
        using var other = new SqliteConnection($"Data Source={PathOf(Database)};Pooling=false");
        other.Open();
        // The transaction takes the write lock at once, so the second opening fails though nothing
        // has been written. After the rollback the same opening succeeds.
        using var transaction = other.BeginTransaction();
        var error = Assert.Throws<SqliteException>(() => new AccountsFile(Data));
        Assert.Equal(string.Format(StringTBL.GetData(191106), Data), AccountsFile.Advice(error, Data));
        transaction.Rollback();
        new AccountsFile(Data).Store.Dispose();
    }

    [Theory]
    [InlineData(Database)]
    [InlineData(Copy)]
    [InlineData(Options)]
    public void WhoeverHoldsAFileForAMomentIsWaitedFor(string name)
    {
        new AccountsFile(Data).Store.Dispose();
        Configure(("name", "value"));
        var other = File.Open(PathOf(name), FileMode.Open, FileAccess.Read, FileShare.None);
        // The file is let go after 300 milliseconds from another thread, while the calls below are
        // trying to open it. They have to try again, not give up at the first refusal.
        using var end = new Timer(_ => other.Dispose(), null, 300, Timeout.Infinite);
        Assert.Equal("value", new DeviceSettings(PathOf(Options)).Get("name", ""));
        new AccountsFile(Data).Store.Dispose();
    }

    [Fact]
    public void AccountsOfANewerReleaseAreLeftAlone()
    {
        new AccountsFile(Data).Store.Dispose();
        Sql("PRAGMA user_version = 99");
        // The copy is of the newer version too, so it offers no older state to fall back on. The
        // refusal must leave the database's version at 99.
        File.Copy(PathOf(Database), PathOf(Copy), overwrite: true);
        Assert.Throws<InvalidDataException>(() => new AccountsFile(Data));
        Assert.Equal(99L, Sql("PRAGMA user_version"));
    }
}
