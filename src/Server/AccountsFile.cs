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
        if (!Store.IsSound(file))
        {
            WasDamaged = File.Exists(file) || File.Exists(copy);
            SetAside(file);
            Delete(next);
            if (Store.IsSound(copy))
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
            File.Move(next, file);
        }
        Store = new Store(file);
        Keep();
    }

    /// <summary>Renews the copy. The old one stays when anything is wrong with the new one.</summary>
    public void Keep()
    {
        try
        {
            Delete(next);
            Store.CopyTo(next);
            if (!Store.IsSound(next)) throw new InvalidDataException("it is damaged");
            File.Move(next, copy, overwrite: true);
        }
        catch (Exception error)
            when (error is SqliteException or IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Logger.E($"{file} can't be copied: {error.Message}");
        }
    }

    static void SetAside(string database)
    {
        var aside = Enumerable.Range(1, int.MaxValue).Select(number => $"{database}.damaged{number}")
            .First(name => !parts.Any(part => File.Exists(name + part)));
        foreach (var part in parts.Where(part => File.Exists(database + part))) File.Move(database + part, aside + part);
        if (File.Exists(aside)) Logger.W($"{database} is damaged and is kept as {aside}");
    }

    static void Delete(string database)
    {
        foreach (var part in parts) File.Delete(database + part);
    }
}
