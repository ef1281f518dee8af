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
        try
        {
            using (var file = new BinaryWriter(File.Create(Path + ".new"))) file.Write(PlayerData.I.UserID);
            File.Move(Path + ".new", Path, overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Logger.E($"{Path} can't be written: {error.Message}");
        }
    }
}
