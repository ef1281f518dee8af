/*
 * Draws a random loading tip in the player's language.
 */
namespace Nivra.Rules;

/// <summary>Tips shown while the game loads.</summary>
public sealed class LoadingStringTBL() : AbstactReferenceContainer<LoadingStringTBL, StringReferenceData>(
    row => new(row.Int(0), row.Prose(2), row.Prose(3)))
{
    public static bool IsEmpty => I.Rows.Count == 0;

    /// <summary>
    /// The count check comes first, so an empty table gives "".
    /// </summary>
    public static string GetRandomData() => I.Rows is { Count: > 0 } tips ? tips[World.Random.Next(tips.Count)].Current : "";
}
