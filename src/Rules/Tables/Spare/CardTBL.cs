/*
 * Groups the cards by character and answers with a character's first card.
 */
namespace Nivra.Rules;

/// <summary>
/// Column 10 is cast to this by number, from 0 for None to 7 for ComboUp, so a member put in
/// between would change what existing rows mean.
/// </summary>
public enum LeaderBuff { None, AllAttack, AttributeAttack, ClassAttack, AllHp, AttributeHp, ClassHp, ComboUp }

/// <summary>What the cards of a character show beside its stats.</summary>
public sealed class CardTBL() : AbstactReferenceContainer<CardTBL, CardReferenceData>(
    row => new(row), group: card => card.characterIndex)
{
    /// <summary>
    /// Null when the character has no card.
    /// </summary>
    public static CardReferenceData? GetDataByCharacterID(int character) => I.Group(character)?[0];
}

public sealed class CardReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int characterIndex = row.Int(1);
    public readonly PROPERTY Property = (PROPERTY)row.Int(3);
    public readonly int best = row.Int(4);
    public readonly int[] PentagonValue = row.Ints(5, 5);
    public readonly LeaderBuff BuffType = (LeaderBuff)row.Int(10);
    public readonly int BuffValue = row.Int(11);
}
