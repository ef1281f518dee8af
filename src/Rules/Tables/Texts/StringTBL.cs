using System.Globalization;

namespace Nivra.Rules;

/// <summary>The texts that players read, in Korean and English.</summary>
public sealed class StringTBL() : AbstactReferenceContainer<StringTBL, StringReferenceData>(
    row => new(row.Int(0), row.Prose(3), row.Prose(4)), guard: Guard.NamingEachCell)
{
    public static bool IsEmpty => I.Rows.Count == 0;

    /// <summary>The text in the language of the player, or the number itself when there is no such text.</summary>
    public static new string GetData(int id) => I.Find(id)?.Current ?? id.ToString(CultureInfo.InvariantCulture);
}

public sealed class StringReferenceData(int id, string korean, string english)
{
    public readonly int ReferenceID = id;

    /// <summary>Fonts with Hangul draw "…" at half the height of the letters, which is right in Korean only.</summary>
    public readonly string[] text = [korean, english.Replace("…", "...")];

    public string Current => text[World.Language == 1 ? 1 : 0];
}
