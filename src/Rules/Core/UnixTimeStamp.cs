namespace Nivra.Rules;

/// <summary>The server's clock: seconds since 1970, sent 23 hours early.</summary>
public static class UnixTimeStamp
{
    static readonly DateTime Zero = new(1970, 1, 1);
    static readonly TimeSpan Early = TimeSpan.FromHours(23);

    public static DateTime ConvertFromUnixTimeStamp(long seconds) => Zero.AddSeconds(seconds) + Early;

    /// <summary>Plain seconds since 1970: not the way back, which is <see cref="AsSent"/>.</summary>
    public static long ConvertToUnixTimeStamp(DateTime time) => (long)Math.Floor((time - Zero).TotalSeconds);

    /// <summary>What a server whose local time this is has to send.</summary>
    public static long AsSent(DateTime time) => ConvertToUnixTimeStamp(time - Early);
}
