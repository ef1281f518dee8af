/*
 * Reads the characters and splits them on loading into two groups, 1 for the album and 0 for the
 * others; GetAlbumList takes the first. The guard keeps a row that breaks off at a bad cell, so a
 * character found here may lack its later values.
 */
namespace Nivra.Rules;

/// <summary>The heroines, and the monsters they fight.</summary>
public sealed class CharacterTBL() : AbstactReferenceContainer<CharacterTBL, CharacterReferenceData>(
    row => new(row), group: character => character.InAlbum ? 1 : 0, guard: Guard.NamingTheCell)
{
    public static IReadOnlyList<CharacterReferenceData> GetAlbumList() => I.Group(1) ?? None;
}

public sealed class CharacterReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int NameIndex = row.Int(1);
    public readonly CARD_TYPE CardType = (CARD_TYPE)row.Int(3);
    public readonly int SkinID = row.Int(4);
    public readonly CLASS Class = (CLASS)row.Int(5);
    public readonly byte BoneStar = row.Byte(6);
    public readonly PROPERTY Property = (PROPERTY)row.Int(7);
    public readonly int Rare = row.Int(8);
    public readonly float[] StatList = row.Stats(9, 8);
    public readonly int StatID = row.Int(17);
    public readonly int[] SkillID = row.Ints(18, 4);

    /// <summary>Other than 0: known from stories only, no card of hers can be owned.</summary>
    public readonly byte StoryOpen = row.Byte(22);

    /// <summary>
    /// A NIVRA card with id 9999 is in, one with 10000 is out. The table uses this as its grouping
    /// key.
    /// </summary>
    public bool InAlbum => CardType == CARD_TYPE.NIVRA && ReferenceID <= 9999;
}
