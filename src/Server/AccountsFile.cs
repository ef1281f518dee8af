using Microsoft.Data.Sqlite;

namespace Nivra.Server;

/// <summary>
/// The database of a data folder, with its last good copy beside it. A damaged one is set aside, never deleted, and the copy
/// takes its place.
/// </summary>
public sealed class AccountsFile
{
    public const string Name = "accounts.db";

    /// <summary>The files of a database that is open, or was killed. Left behind, they spoil the next of that name.</summary>
    static readonly string[] parts = ["-wal", "-shm", "-journal", ""];

    readonly string file, copy, next;

    public Store Store { get; }

    /// <summary>What was found at the start couldn't be used.</summary>
    public bool WasDamaged { get; }

    /// <summary>When the copy was made that took its place; nothing when there was none.</summary>
    public DateTime? BackAt { get; }

    /// <summary>It throws, and touches nothing, when the file is out of reach or from a newer release.</summary>
    public AccountsFile(string folder)
    {
        file = Path.Combine(folder, Name);
        (copy, next) = (file + ".copy", file + ".new");
        try { if (File.Exists(file)) Open(file, FileAccess.ReadWrite).Dispose(); }
        catch (UnauthorizedAccessException) { } // the database will say so
        if (IsAsKept())
        {
            Store = new Store(file);
            return;
        }
        // With names that nobody knows a file may come from a newer release: only a copy without them is better.
        if (!Store.IsSound(file) && (Store.IsSound(copy) || !Store.IsSound(file, strictly: false)))
        {
            WasDamaged = File.Exists(file) || File.Exists(copy);
            SetAside(file);
            Delete(next);
            if (Store.IsSound(copy, strictly: false))
            {
                BackAt = File.GetLastWriteTime(copy);
                using var good = new Store(copy);
                good.CopyTo(next);
            }
            else
            {
                SetAside(copy);
                new Store(next).Dispose();
            }
            // Only what is whole gets the name, so that a start that is cut off here leaves nothing that looks damaged.
            Move(next, file);
        }
        Store = new Store(file);
        Keep();
    }

    /// <summary>
    /// After a proper end the file is its copy but for three counters of the database. What is spoiled since then differs, so
    /// that most starts have nothing to read through and nothing to copy.
    /// </summary>
    bool IsAsKept()
    {
        const int Header = 100;
        if (!File.Exists(file) || !File.Exists(copy)) return false;
        if (new FileInfo(file + "-wal") is { Exists: true, Length: > 0 }) return false;
        var (mine, kept) = (BytesOf(file), BytesOf(copy));
        if (mine.Length <= Header || mine.Length != kept.Length) return false;
        foreach (var counter in (int[])[24, 40, 92]) mine.AsSpan(counter, sizeof(int)).CopyTo(kept.AsSpan(counter));
        return mine.AsSpan().SequenceEqual(kept);
    }

    static byte[] BytesOf(string file)
    {
        using var open = Open(file, FileAccess.Read);
        var bytes = new byte[open.Length];
        open.ReadExactly(bytes);
        return bytes;
    }

    /// <summary>Others may have it open, too, as long as they share it.</summary>
    static FileStream Open(string file, FileAccess access) =>
        Patiently(() => File.Open(file, FileMode.Open, access, FileShare.ReadWrite));

    static void Move(string from, string to) => Patiently(() =>
    {
        File.Move(from, to, overwrite: true);
        return to;
    });

    /// <summary>Renews the copy. The old one stays when anything is wrong with the new one.</summary>
    /// <returns>What the player has to know when the disk takes nothing.</returns>
    public string? Keep()
    {
        try
        {
            Delete(next);
            Store.CopyTo(next);
            if (!Store.IsSound(next)) throw new InvalidDataException("it is damaged");
            Move(next, copy);
            return null;
        }
        catch (Exception error)
            when (error is SqliteException or IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Logger.E($"{file} can't be copied: {error.Message}");
            return Advice(error, Store.Folder);
        }
    }

    /// <summary>Whoever copies or scans the folder has one of its files for a moment, and shares it with nobody.</summary>
    static T Patiently<T>(Func<T> work)
    {
        for (var tries = 25; ; tries--)
            try { return work(); }
            catch (IOException error) when (tries > 0 && IsHeld(error)) { Thread.Sleep(200); }
    }

    /// <summary>By another program. So say Linux, macOS, Windows of a file and of a part of it, and the database.</summary>
    static bool IsHeld(Exception error)
    {
        const int Busy = 5, Locked = 6;
        return error is SqliteException { SqliteErrorCode: Busy or Locked }
            or IOException { HResult: 11 or 35 or unchecked((int)0x80070020) or unchecked((int)0x80070021) };
    }

    /// <summary>
    /// What is the player's to mend, a disk that is full or protected or another program: where, and what to do. Null for other
    /// faults.
    /// </summary>
    public static string? Advice(Exception error, string folder)
    {
        const int ReadOnly = 8, InputOutput = 10, Full = 13, CantOpen = 14, NotSaved = 191104, Held = 191106;
        var text = IsHeld(error) ? Held
            : error is IOException or UnauthorizedAccessException
                or SqliteException { SqliteErrorCode: ReadOnly or InputOutput or Full or CantOpen } ? NotSaved : 0;
        return text == 0 ? null : string.Format(StringTBL.GetData(text), Paths.Shown(folder));
    }

    static void SetAside(string database)
    {
        var aside = Enumerable.Range(1, int.MaxValue).Select(number => $"{database}.damaged{number}")
            .First(name => !parts.Any(part => File.Exists(name + part)));
        foreach (var part in parts.Where(part => File.Exists(database + part))) Move(database + part, aside + part);
        if (File.Exists(aside)) Logger.W($"{database} is damaged and is kept as {aside}");
    }

    static void Delete(string database)
    {
        foreach (var part in parts) File.Delete(database + part);
    }
}
