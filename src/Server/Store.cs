using Microsoft.Data.Sqlite;

namespace Nivra.Server;

/// <summary>The accounts on disk. Everything a request changes is written in one transaction together with its answer.</summary>
public sealed class Store : IDisposable
{
    /// <summary>Raise it with each change of the tables below and add the step to <see cref="Upgrade"/>.</summary>
    const int Version = 3;

    /// <summary>Answers kept for each account, so that a request whose reply was lost isn't done twice.</summary>
    const int Answers = 64;

    /// <summary>The most play that the log holds alone, and that is lost when it is spoiled after a kill.</summary>
    static readonly TimeSpan logged = TimeSpan.FromMinutes(1);

    readonly SqliteConnection database;
    readonly SqliteCommand read, write, answer, remember, forget;
    DateTime flushed = Day.Now;

    /// <param name="file">Path of the database, or ":memory:".</param>
    public Store(string file)
    {
        database = Connect(file);
        try
        {
            // With a write-ahead log a killed process loses nothing that was committed, without a disk flush for each request.
            Run("PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL; PRAGMA foreign_keys = ON;");
            Upgrade();
            // A protected file opens all the same, and takes nothing until it is opened anew: this changes nothing, but says so.
            Run("DELETE FROM login WHERE false");
        }
        catch
        {
            database.Dispose();
            throw;
        }
        read = Command("SELECT content FROM section WHERE account = $account AND name = $name", "$account", "$name");
        write = Command("INSERT INTO section VALUES ($account, $name, $content) ON CONFLICT DO UPDATE SET content = $content",
            "$account", "$name", "$content");
        answer = Command("SELECT reply FROM answer WHERE account = $account AND request = $request", "$account", "$request");
        remember = Command("INSERT OR REPLACE INTO answer (account, request, reply) VALUES ($account, $request, $reply)",
            "$account", "$request", "$reply");
        forget = Command($"DELETE FROM answer WHERE account = $account AND number <= $last - {Answers}", "$account", "$last");
    }

    static SqliteConnection Connect(string file)
    {
        // The player waits for as many seconds when another program holds the file.
        SqliteConnection connection = new(
            new SqliteConnectionStringBuilder { DataSource = file, Pooling = false, DefaultTimeout = 5 }.ToString());
        connection.Open();
        return connection;
    }

    /// <summary>
    /// Tables may be there already: the first release made them one by one, and could be cut off in between. All sections stand
    /// a second time in the index: whatever bit is spoiled on the disk, the database's own check finds two that differ.
    /// </summary>
    void Upgrade()
    {
        var version = (long)Run("PRAGMA user_version")!;
        if (version > Version)
            throw new InvalidDataException($"The accounts were written by a newer version of the game ({version}).");
        if (version == Version) return;
        using var transaction = database.BeginTransaction();
        Run($"""
            CREATE TABLE IF NOT EXISTS account (id INTEGER PRIMARY KEY, link TEXT NOT NULL UNIQUE);
            CREATE TABLE IF NOT EXISTS section (account INTEGER NOT NULL REFERENCES account ON DELETE CASCADE, name TEXT NOT NULL,
                content BLOB NOT NULL, PRIMARY KEY (account, name)) WITHOUT ROWID;
            CREATE TABLE IF NOT EXISTS answer (number INTEGER PRIMARY KEY AUTOINCREMENT, account INTEGER NOT NULL,
                request BLOB NOT NULL, reply TEXT NOT NULL, UNIQUE (account, request));
            CREATE TABLE IF NOT EXISTS login (name TEXT PRIMARY KEY, value TEXT NOT NULL);
            CREATE TABLE IF NOT EXISTS retired (id INTEGER PRIMARY KEY);
            CREATE INDEX IF NOT EXISTS twin ON section (content);
            PRAGMA user_version = {Version};
            """);
        transaction.Commit();
    }

    /// <summary>
    /// Whether the file holds accounts of which every page and section can be read. Throws when it is out of reach.
    /// </summary>
    /// <param name="strictly">Names and a version that only a newer release could know count as damage.</param>
    public static bool IsSound(string file, bool strictly = true)
    {
        const int Error = 1, Corrupt = 11, NotADatabase = 26;
        // The database would take an empty file for a new one, and throw its log away.
        if (new FileInfo(file) is not { Exists: true, Length: > 0 }) return false;
        try
        {
            using var connection = Connect(file);
            if (Ask("PRAGMA integrity_check") is not "ok" || !Has("account")) return false;
            if (strictly && Ask("PRAGMA user_version") is > (long)Version) return false;
            if (!Has("section")) return Ask("SELECT 1 FROM account") is null;
            using var sections = new SqliteCommand("SELECT name, content FROM section", connection);
            using var rows = sections.ExecuteReader();
            while (rows.Read())
                if (rows[1] is not byte[] content || !Sections.CanRead(rows.GetString(0), content, strictly)) return false;
            return true;

            bool Has(string table) => Ask($"SELECT 1 FROM sqlite_schema WHERE name = '{table}'") != null;

            object? Ask(string sql)
            {
                using var command = new SqliteCommand(sql, connection);
                return command.ExecuteScalar();
            }
        }
        catch (SqliteException error) when (error.SqliteErrorCode is Error or Corrupt or NotADatabase) { return false; }
    }

    /// <summary>Empties the log into the database's own file.</summary>
    void Flush()
    {
        Run("PRAGMA wal_checkpoint(TRUNCATE)");
        flushed = Day.Now;
    }

    public string Folder => Path.GetDirectoryName(database.DataSource) ?? "";

    public void CopyTo(string file)
    {
        Flush();
        using var copy = Connect(file);
        database.BackupDatabase(copy);
    }

    /// <summary>What the platform on this device knows of its players. Kept here, no account outlives its key.</summary>
    public Dictionary<string, string> Logins()
    {
        using var command = Command("SELECT name, value FROM login");
        using var rows = command.ExecuteReader();
        Dictionary<string, string> logins = [];
        while (rows.Read()) logins[rows.GetString(0)] = rows.GetString(1);
        return logins;
    }

    /// <summary>In place of all that were there.</summary>
    public void SetLogins(Dictionary<string, string> logins)
    {
        using var transaction = database.BeginTransaction();
        Run("DELETE FROM login");
        foreach (var (name, value) in logins) Run("INSERT INTO login VALUES ($0, $1)", name, value);
        transaction.Commit();
    }

    /// <summary>The logins of all accounts, the one played last first.</summary>
    public List<string> Links()
    {
        using var command = Command("SELECT link FROM account ORDER BY (SELECT max(number) FROM answer WHERE account = id) DESC");
        using var rows = command.ExecuteReader();
        List<string> links = [];
        while (rows.Read()) links.Add(rows.GetString(0));
        return links;
    }

    /// <summary>The number of the account that a platform login belongs to, or 0.</summary>
    public int Find(string link) => Run("SELECT id FROM account WHERE link = $0", link) is long id ? (int)id : 0;

    /// <summary>Another login leads to the account from now on.</summary>
    public void Relink(string link, string next) => Run("UPDATE account SET link = $1 WHERE link = $0", link, next);

    /// <summary>No number is given twice: the device keeps a player's decks and marks under it.</summary>
    public int Create(string link) => (int)(long)Run("""
        INSERT INTO account SELECT ifnull(max(id), 0) + 1, $0 FROM (SELECT id FROM account UNION ALL SELECT id FROM retired)
        RETURNING id
        """, link)!;

    public bool Exists(int account) => Run("SELECT 1 FROM account WHERE id = $0", account) != null;

    /// <summary>For good: not even the free pages of the file keep anything of it.</summary>
    public void Delete(int account)
    {
        using var transaction = database.BeginTransaction();
        Run("INSERT INTO retired VALUES ($0)", account);
        Run("DELETE FROM answer WHERE account = $0", account);
        Run("DELETE FROM account WHERE id = $0", account);
        transaction.Commit();
        Run("VACUUM");
    }

    public byte[]? Read(int account, string section)
    {
        (read.Parameters["$account"].Value, read.Parameters["$name"].Value) = (account, section);
        return (byte[]?)read.ExecuteScalar();
    }

    public string? Answered(int account, byte[] request)
    {
        (answer.Parameters["$account"].Value, answer.Parameters["$request"].Value) = (account, request);
        return (string?)answer.ExecuteScalar();
    }

    /// <summary>All or nothing.</summary>
    public void Save(int account, IEnumerable<(string Section, byte[] Content)> changes, byte[] request, string reply)
    {
        // Before the change, not after it: a flush that fails must not refuse what is already saved.
        if ((Day.Now - flushed).Duration() > logged) Flush();
        using var transaction = database.BeginTransaction();
        foreach (var command in (SqliteCommand[])[write, remember, forget]) command.Transaction = transaction;
        foreach (var (section, content) in changes)
        {
            (write.Parameters["$account"].Value, write.Parameters["$name"].Value, write.Parameters["$content"].Value)
                = (account, section, content);
            write.ExecuteNonQuery();
        }
        (remember.Parameters["$account"].Value, remember.Parameters["$request"].Value, remember.Parameters["$reply"].Value)
            = (account, request, reply);
        remember.ExecuteNonQuery();
        using var last = database.CreateCommand();
        last.CommandText = "SELECT last_insert_rowid()";
        (forget.Parameters["$account"].Value, forget.Parameters["$last"].Value) = (account, last.ExecuteScalar());
        forget.ExecuteNonQuery();
        transaction.Commit();
    }

    /// <summary>The first value of the answer, if there is one.</summary>
    /// <param name="values">For $0, $1 …</param>
    object? Run(string sql, params object[] values)
    {
        using var command = Command(sql);
        foreach (var (place, value) in values.Index()) command.Parameters.AddWithValue($"${place}", value);
        return command.ExecuteScalar();
    }

    SqliteCommand Command(string sql, params string[] parameters)
    {
        var command = database.CreateCommand();
        command.CommandText = sql;
        foreach (var name in parameters) command.Parameters.Add(new SqliteParameter(name, null));
        return command;
    }

    public void Dispose() => database.Dispose();
}
