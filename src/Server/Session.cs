using System.Security.Cryptography;

namespace Nivra.Server;

/// <summary>
/// Who may speak for the account. Each reply brings a new token; several requests travel at once, so every token of the
/// session counts, and none of an older one.
/// </summary>
public sealed class Session
{
    public bool Created { get; set; }
    public string Secret { get; set; } = "";
    public long Replies { get; set; }

    public void Begin() => (Secret, Replies) = (Convert.ToHexString(RandomNumberGenerator.GetBytes(12)), 0);
    public string NextToken() => $"{Secret}-{++Replies}";
    public bool Knows(string token) => Secret != "" && token.StartsWith(Secret + "-", StringComparison.Ordinal);
}
