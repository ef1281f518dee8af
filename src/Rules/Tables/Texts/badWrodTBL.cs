namespace Nivra.Rules;

/// <summary>Words that a player's name may not hold. See <see cref="PlayerWords.AreDecent"/>.</summary>
public sealed class badWrodTBL() : AbstactReferenceContainer<badWrodTBL, StringReferenceData>(
    row => new(row.Int(0), row.Text(2).Replace("/n", "\n"), ""))
{
    /// <summary>Whether the name may be used.</summary>
    public static bool CheckWord(string name) => !I.Rows.Exists(word => name.Contains(word.text[0], StringComparison.Ordinal));
}
