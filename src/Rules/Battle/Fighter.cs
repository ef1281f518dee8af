namespace Nivra.Rules;

/// <summary>
/// What a card brings into a battle, read once: the reply to a battle's outcome may raise the card before the battle is
/// shown, and that must not change the battle.
/// </summary>
public sealed class Fighter
{
    public Fighter(CardData card, int slot)
    {
        (Card, Slot) = (card, slot);
        for (var stat = STAT_TYPE.ATK; stat < STAT_TYPE.MAX; stat++) Stats[(int)stat] = card.GetStat(stat);

        for (var i = 0; i < 4; i++)
            if (card.GetSkillLevel(i) is var level and > 0 && SkillTBL.GetData(card.BaseData.SkillID[i]) is { } skill)
                Skills.Add((skill, level));
    }

    public CardData Card { get; }

    /// <summary>From 0; 0 to 2 are the front row.</summary>
    public int Slot { get; }

    /// <summary>The card's own values by <see cref="STAT_TYPE"/>, before anything that happens in battle.</summary>
    public float[] Stats { get; } = new float[(int)STAT_TYPE.MAX];

    /// <summary>The learnt ones, in the order in which they are tried.</summary>
    public List<(SkillReferenceData Skill, int Level)> Skills { get; } = [];
}
