namespace Nivra.Game;

/// <summary>What would most likely have turned a lost battle, in one sentence.</summary>
static class Advice
{
    /// <summary>Below this share of the opponents' power a team loses, whatever its elements.</summary>
    const double Chance = .8;

    public static string AfterDefeat()
    {
        if (BattleSimulator.I is not { MyDeckData.LineUp: { } mine, OpponentDeckData.LineUp: { } theirs }) return "";
        var areCountered = Advantages(theirs, mine) > Advantages(mine, theirs);
        return Say(Power(mine) < (areCountered ? Chance : 1) * Power(theirs) ? Texts.RaiseLevels
            : areCountered ? Texts.ChangeElements
            : !IsGuarded(mine) ? Texts.GuardFront
            : Texts.ChangeMix);
    }

    /// <summary>The front row has all the defenders that it can hold.</summary>
    static bool IsGuarded(LineUp side)
    {
        const int front = 3;
        var guards = side.Fighters.Where(fighter => fighter?.Card.BaseData.Class == CLASS.DEFENDER).ToArray();
        return guards.Length > 0 && guards.Count(guard => guard!.Slot < front) == Math.Min(guards.Length, front);
    }

    static IEnumerable<CardData> Cards(LineUp side) => side.Fighters.OfType<Fighter>().Select(fighter => fighter.Card);

    static int Power(LineUp side) => DeckManager.I.GetDeckPower([.. Cards(side)]).totalOverall;

    static int Advantages(LineUp side, LineUp over) => Cards(side).Sum(card =>
        Cards(over).Count(other => Elements.CheckProperty(card.BaseData.Property, other.BaseData.Property)));
}
