namespace Nivra.Game;

/// <summary>The player's name, kept on this device so that the game knows it before the server has answered.</summary>
public static class UserDataFile
{
    static string Path => System.IO.Path.Combine(Boot.Data, "userinfo");

    public static void LoadUserInfo()
    {
        if (!File.Exists(Path)) return;
        try
        {
            using var file = new BinaryReader(File.OpenRead(Path));
            PlayerData.I.UserID = file.ReadString();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or FormatException)
        {
            Logger.W($"{Path} can't be read and counts as missing: {error.Message}");
        }
    }

    /// <summary>Whenever a name has been accepted.</summary>
    public static void SaveuserInfo()
    {
        using var bytes = new MemoryStream();
        using (var writer = new BinaryWriter(bytes)) writer.Write(PlayerData.I.UserID);
        Calmly(() => StreamHelper.SaveToLocal(bytes.ToArray(), Path));
    }

    public static void ClearUserInfo()
    {
        if (File.Exists(Path)) Calmly(() => StreamHelper.DeleteFromLocal(Path));
    }

    /// <summary>Leaves an empty file as the sign of a login.</summary>
    public static void SaveLog() => Calmly(() => StreamHelper.WriteText("", System.IO.Path.Combine(Boot.Data, "loginlog")));

    /// <summary>The failure is in the log by then, and the game does without these files.</summary>
    static void Calmly(Action change)
    {
        try { change(); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { }
    }
}
