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

    /// <summary>Calls whose first answer in a session says more.</summary>
    public HashSet<string> Asked { get; set; } = [];

    static long replies;

    public void Begin()
    {
        Secret = Convert.ToHexString(RandomNumberGenerator.GetBytes(12));
        Asked.Clear();
    }

    public bool IsFirst(string call) => Asked.Add(call);

    /// <summary>Never the same twice: equal requests are told apart from repeated ones by it.</summary>
    public string NextToken() => $"{Secret}-{++replies}";
    public bool Knows(string token) => Secret != "" && token.StartsWith(Secret + "-", StringComparison.Ordinal);
}
