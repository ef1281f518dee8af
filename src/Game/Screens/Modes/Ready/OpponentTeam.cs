namespace Nivra.Game;

/// <summary>Who waits on the other side, as they will stand in the battle: the front row towards the player.</summary>
sealed class OpponentTeam : Component
{
    /// <summary>Of both rows together; a boss fills it alone.</summary>
    public const float Height = 2 * CardHeight + Style.Unit;

    const float CardWidth = 116, CardHeight = 145, Column = CardWidth + 12, Row = (CardHeight + Style.Unit) / 2;

    readonly DeckCard[] places = [.. Enumerable.Range(0, DeckManager.Places).Select(_ => new DeckCard(own: false))];

    public OpponentTeam()
    {
        foreach (var place in places) Node.Add(place);
    }

    public DeckPowerInfo Power { get; private set; }

    /// <param name="id">Of the monster set that will be fought.</param>
    public void Show(eGameMode mode, int id)
    {
        if (MonsterSetTBL.GetData(id) is not { } set)
        {
            Logger.E($"MonsterSetTBL not found data ID = {id}");
            return;
        }
        // The keys of monsters are their places, from 1.
        Show(DeckManager.I.MakeMonsterDeck(mode, set), set.FormationType, card => card.CardKey - 1);
    }

    /// <summary>Another player's team, as it meets one of the player's own.</summary>
    public void Show(List<CardData> team, DECK_INDEX deck) =>
        Show(team, CARD_FORMATION_TYPE.Default_6p, card => card.GetSlotIndex(deck));

    void Show(List<CardData> team, CARD_FORMATION_TYPE formation, Func<CardData, int> placeOf)
    {
        Power = DeckManager.I.GetDeckPower(team);
        var hasBack = team.Exists(card => placeOf(card) > 2);
        for (var i = 0; i < places.Length; i++)
        {
            var who = team.Find(card => placeOf(card) == i);
            places[i].Node.On = who != null;
            places[i].ApplyData(who, i, _ => GlobalUI.Get<SimpleCardInfoPopup>().Apply(who!, Power.teamBuff));
            places[i].Node.Place = formation switch
            {
                CARD_FORMATION_TYPE.Default_1p or CARD_FORMATION_TYPE.Boss => At(0, 0, 2),
                CARD_FORMATION_TYPE.Default_3p => At((i - 1) * Column * 1.4f, 0, 1.4f),
                _ when hasBack => At((i % 3 - 1) * Column, i < 3 ? -Row : Row, 1),
                _ => At((team.IndexOf(who!) - (team.Count - 1) / 2f) * Column * 1.4f, 0, 1.4f),
            };
        }

        static Place At(float x, float y, float size) => Place.At(x, y, CardWidth * size, CardHeight * size);
    }
}
