using System.Text;
using Serilog;

namespace Nivra.Engine;

/// <summary>Whole files, on the disk when the call returns. What goes wrong is logged and thrown on.</summary>
public static class StreamHelper
{
    public static void SaveToLocal(byte[]? bytes, string path)
    {
        if (bytes is null or []) Log.Error("[StreamHelper - SaveToLocal] Save Bytes is null or empty");
        else if (Try(nameof(SaveToLocal), path, () => Replace(path, bytes)))
            Log.Information("[StreamHelper - SaveToLocal] File is Saved : {Path:l}", path);
    }

    public static void WriteText(string text, string path) =>
        Try(nameof(WriteText), path, () => Replace(path, Encoding.UTF8.GetBytes(text)));

    public static void DeleteFromLocal(string path)
    {
        if (path != "" && !File.Exists(path)) Log.Error("[StreamHelper - DeleteFromLocal] File is Not Exist");
        else if (Try(nameof(DeleteFromLocal), path, () => File.Delete(path)))
            Log.Information("[StreamHelper - DeleteFromLocal] File is Deleted : {Path:l}", path);
    }

    /// <summary>A game that is killed meanwhile leaves the old file or the new one, never half of one.</summary>
    static void Replace(string path, byte[] bytes)
    {
        using (var file = File.Create(path + ".new"))
        {
            file.Write(bytes);
            file.Flush(flushToDisk: true);
        }
        File.Move(path + ".new", path, overwrite: true);
    }

    static bool Try(string operation, string path, Action work)
    {
        if (path == "")
        {
            Log.Error("[StreamHelper - {Operation:l}] Invalid Path", operation);
            return false;
        }
        try { work(); }
        catch (Exception error)
        {
            Log.Error("[StreamHelper - {Operation:l}] {Why:l}", operation, error.Message);
            throw;
        }
        return true;
    }
}
