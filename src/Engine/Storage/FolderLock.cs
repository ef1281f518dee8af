namespace Nivra.Engine;

/// <summary>Keeps other programs out of a data folder. The system holds the lock, so even a kill ends it.</summary>
public sealed class FolderLock : IDisposable
{
    /// <summary>How Linux, macOS and Windows say that somebody else has the file.</summary>
    static readonly int[] inUse = [11, 35, unchecked((int)0x80070020)];

    internal static bool IsInUse(Exception error) => inUse.Contains(error.HResult);

    readonly FileStream? file;

    /// <summary>Somebody else was there first.</summary>
    public bool IsTaken { get; }

    public FolderLock(string folder)
    {
        try { file = new(Path.Combine(folder, "lock"), FileMode.OpenOrCreate, FileAccess.Read, FileShare.None); }
        // A folder that can't be locked at all is no reason to stay out of it.
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            IsTaken = IsInUse(error);
        }
    }

    public void Dispose() => file?.Dispose();
}
