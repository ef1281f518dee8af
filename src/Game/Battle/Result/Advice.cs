namespace Nivra.Game;

/// <summary>What would most likely have turned a lost battle, in one sentence.</summary>
static class Advice
{
    /// <summary>Below this share of the opponents' power a team loses, whatever its elements.</summary>
    const double Chance = .8;

    /// <param name="place">Who loses there again has heard the first advice, and reads the next.</param>
    public static Notice AfterDefeat(string place)
    {
        if (BattleSimulator.I is not { MyDeckData.LineUp: { } mine, OpponentDeckData.LineUp: { } theirs }) return "";
        var fitting = Fitting(mine, theirs).ToList();
        var heard = fitting.FindIndex(advice => GameOption.LastAdvice == place + advice.Words);
        var next = fitting[(heard + 1) % fitting.Count];
        GameOption.LastAdvice = place + next.Words;
        return next;
    }

    /// <summary>What helps most comes first.</summary>
    static IEnumerable<Notice> Fitting(LineUp mine, LineUp theirs)
    {
        var areCountered = Cards(mine).Sum(card => Lead(card, theirs)) < 0;
        var areWeaker = Power(mine) < (areCountered ? Chance : 1) * Power(theirs);
        if (areWeaker) yield return Say(Texts.RaiseLevels);
        if (areCountered && Helper(mine, theirs)?.BaseData.Property is { } element)
            yield return new(Say(Texts.BringElement, UIUtil.PropertyString(element)), Icons.Element(element));
        if (!areWeaker && !IsGuarded(mine)) yield return Say(Texts.GuardFront);
        if (!areWeaker) yield return Say(Texts.ChangeMix);
        yield return Say(Texts.OpenChest);
    }

    /// <summary>Who stayed at home and would have done best against them. Where one element fights, no other may come.</summary>
    static CardData? Helper(LineUp mine, LineUp theirs) =>
        DeckManager.I.CURRENT_DECK_USE_TYPE == DECK_USE_TYPE.E_ELEMENT ? null : InventoryManager.I.Invenlist
            .Where(card => card.CheckBattleCard && Lead(card, theirs) > 0 && !Cards(mine).Any(her => her.CardKey == card.CardKey))
            .MaxBy(card => card.LEVEL * Lead(card, theirs));

    /// <summary>The front row has all the defenders that it can hold.</summary>
    static bool IsGuarded(LineUp side)
    {
        const int front = 3;
        var guards = side.Fighters.Where(fighter => fighter?.Card.BaseData.Class == CLASS.DEFENDER).ToArray();
        return guards.Length > 0 && guards.Count(guard => guard!.Slot < front) == Math.Min(guards.Length, front);
    }

    static IEnumerable<CardData> Cards(LineUp side) => side.Fighters.OfType<Fighter>().Select(fighter => fighter.Card);

    static int Power(LineUp side) => DeckManager.I.GetDeckPower([.. Cards(side)]).totalOverall;

    /// <summary>Over how many of them her element has the upper hand, less those who have it over her.</summary>
    static int Lead(CardData card, LineUp over) => Cards(over).Sum(other =>
        (Elements.CheckProperty(card.BaseData.Property, other.BaseData.Property) ? 1 : 0)
        - (Elements.CheckProperty(other.BaseData.Property, card.BaseData.Property) ? 1 : 0));
}
