using Microsoft.Data.Sqlite;

namespace Nivra.Server;

/// <summary>The accounts on disk. Everything a request changes is written in one transaction together with its answer.</summary>
public sealed class Store : IDisposable
{
    /// <summary>Raise it with each change of the tables below and add the step to <see cref="Upgrade"/>.</summary>
    const int Version = 1;

    /// <summary>Answers kept for each account, so that a request whose reply was lost isn't done twice.</summary>
    const int Answers = 64;

    readonly SqliteConnection database;
    readonly SqliteCommand read, write, answer, remember, forget;

    /// <param name="file">Path of the database, or ":memory:".</param>
    public Store(string file)
    {
        database = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString());
        database.Open();
        // With a write-ahead log a killed process loses nothing that was committed, without a disk flush for each request.
        Run("PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL; PRAGMA foreign_keys = ON;");
        Upgrade();
        read = Command("SELECT content FROM section WHERE account = $account AND name = $name", "$account", "$name");
        write = Command("INSERT INTO section VALUES ($account, $name, $content) ON CONFLICT DO UPDATE SET content = $content",
            "$account", "$name", "$content");
        answer = Command("SELECT reply FROM answer WHERE account = $account AND request = $request", "$account", "$request");
        remember = Command("INSERT OR REPLACE INTO answer (account, request, reply) VALUES ($account, $request, $reply)",
            "$account", "$request", "$reply");
        forget = Command($"DELETE FROM answer WHERE account = $account AND number <= $last - {Answers}", "$account", "$last");
    }

    void Upgrade()
    {
        using var ask = database.CreateCommand();
        ask.CommandText = "PRAGMA user_version";
        var version = (long)ask.ExecuteScalar()!;
        if (version > Version) throw new InvalidDataException($"The accounts were written by a newer version of the game ({version}).");
        if (version == 0)
            Run("""
                CREATE TABLE account (id INTEGER PRIMARY KEY, link TEXT NOT NULL UNIQUE);
                CREATE TABLE section (account INTEGER NOT NULL REFERENCES account ON DELETE CASCADE, name TEXT NOT NULL,
                    content BLOB NOT NULL, PRIMARY KEY (account, name)) WITHOUT ROWID;
                CREATE TABLE answer (number INTEGER PRIMARY KEY AUTOINCREMENT, account INTEGER NOT NULL, request BLOB NOT NULL,
                    reply TEXT NOT NULL, UNIQUE (account, request));
                """);
        Run($"PRAGMA user_version = {Version}");
    }

    /// <summary>The number of the account that a platform login belongs to, or 0.</summary>
    public int Find(string link)
    {
        using var command = Command("SELECT id FROM account WHERE link = $link", "$link");
        command.Parameters["$link"].Value = link;
        return command.ExecuteScalar() is long id ? (int)id : 0;
    }

    public int Create(string link)
    {
        using var command = Command("INSERT INTO account (link) VALUES ($link) RETURNING id", "$link");
        command.Parameters["$link"].Value = link;
        return (int)(long)command.ExecuteScalar()!;
    }

    public bool Exists(int account)
    {
        using var command = Command("SELECT 1 FROM account WHERE id = $id", "$id");
        command.Parameters["$id"].Value = account;
        return command.ExecuteScalar() != null;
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

    void Run(string sql)
    {
        using var command = database.CreateCommand();
        command.CommandText = sql;
        command.ExecuteNonQuery();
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
