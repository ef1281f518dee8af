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
    public readonly string[] text = [korean, english];

    public string Current => text[World.Language == 1 ? 1 : 0];
}
