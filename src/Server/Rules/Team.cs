namespace Nivra.Server;

/// <summary>Heroines as other players meet them, in one deck or in three.</summary>
public sealed record Team(Cards Cards, int[][] Decks)
{
    const int Count = 3;

    /// <summary>Who stands in front comes first.</summary>
    static readonly CLASS[] order = [CLASS.DEFENDER, CLASS.FIGHTER, CLASS.ASSASSIN, CLASS.SUPPORTER, CLASS.HEALER];

    /// <summary>
    /// A rival's heroines are as strong as he is. The strong ones gather heroines of one element; second and third decks are
    /// weaker than the first.
    /// </summary>
    public static Team Of(Rival rival)
    {
        var (luck, cards) = (new Random(rival.Index), new Cards());
        var element = (PROPERTY)luck.Next((int)PROPERTY.FIRE, (int)PROPERTY.DARK + 1);
        var heroines = CharacterTBL.All.FindAll(heroine => heroine.InAlbum && heroine.StoryOpen == 0).OrderBy(heroine =>
            heroine.ReferenceID == rival.Face ? double.NegativeInfinity
                : luck.NextDouble() - rival.Strength * ((heroine.Property == element ? 1 : 0) + heroine.BoneStar / 4.0));
        var aides = AideTBL.GetAlbumList().Where(aide => aide.StoryOpen == 0).OrderBy(_ => luck.Next()).ToList();
        int[][] decks = [.. heroines.Take(Count * Server.Decks.Places).Chunk(Server.Decks.Places).Select(deck =>
            deck.OrderBy(heroine => Array.IndexOf(order, heroine.Class)).Select(heroine => heroine.ReferenceID).ToArray())];

        foreach (var (place, deck) in decks.Index())
            foreach (var id in deck)
            {
                // Whoever can't rise any further grows closer to him instead.
                var might = (int)(rival.Might * (1 - .2 * place));
                var level = Math.Min(might, ExpCharTBL.All[^1].ReferenceID);
                var heroine = cards.Heroines[id] =
                    new() { Level = level, Star = StarsFor(level), Affection = level * 10 + (might - level) * 300 };
                heroine.Equipment = [.. Enumerable.Range(0, heroine.Equipment.Length).Select(slot => GearFor(slot, level))];
                for (var slot = 0; slot < heroine.Aides.Length; slot++)
                {
                    if (aides.Find(aide => aide.Class == CharacterTBL.GetData(id)!.Class) is not { } aide) continue;
                    aides.Remove(aide);
                    heroine.Aides[slot] = aide.ReferenceID;
                    cards.Aides[aide.ReferenceID] = new() { Level = Math.Max(1, level / 2), Star = StarsFor(level) };
                }
            }
        return new(cards, decks);
    }

    /// <summary>Pieces for any class; the weapon is a step ahead of the armour, and so on. 0 is an empty slot.</summary>
    static int GearFor(int slot, int level)
    {
        const int LevelsForAStep = 10;
        var steps = level / LevelsForAStep - slot;
        return ItemEquipTBL.GetPartsList(Equip_Parts.Weapon + slot).Where(row => row.EquipClass == CLASS.NONE)
            .Take(steps).LastOrDefault()?.ReferenceID ?? 0;
    }

    static int StarsFor(int level)
    {
        var star = 1;
        while (GradeDataTBL.GetData(star) is { } grade && grade.MaxLv < level && GradeDataTBL.GetData(star + 1) != null) star++;
        return star;
    }

    /// <summary>The rows of a deck, under the key where the call wants them. Aides and gear go by their ids.</summary>
    /// <param name="dressed">With aides and gear, which a rival leaves at home when he fights.</param>
    public void Tell(Reply reply, string key, int deck, bool dressed = false) =>
        reply.Rows(key, Decks[deck].Index().Where(place => place.Item != 0), place => Columns(place, dressed));

    (string, object)[] Columns((int Index, int Item) place, bool dressed)
    {
        var card = Cards.Heroines[place.Item];
        return
        [
            ("cUidx", Key.Of(place.Item)), ("cCardIdx", place.Item), ("cStar", card.Star), ("cLevel", card.Level),
            ("cSkinID", card.Skin), ("cAffectionExp", card.Affection), ("cSlotIndex", place.Index + 1),
            .. card.Aides.Index().SelectMany(slot => Aide($"cAide{slot.Index + 1}", dressed ? slot.Item : 0)),
            .. card.Equipment.Select((item, slot) => ($"cEquipItem{slot + 1}", (object)(dressed ? item : 0))),
        ];

        IEnumerable<(string, object)> Aide(string column, int id)
        {
            var aide = Cards.Aides.GetValueOrDefault(id);
            return [($"{column}CardIdx", id), ($"{column}Star", aide?.Star ?? 0), ($"{column}Level", aide?.Level ?? 0)];
        }
    }

    /// <summary>That of the weakest among the best heroines who don't sit themselves.</summary>
    public int LevelOfSeats(int[] seated) => Cards.Heroines.Where(card => card.Value.Star > 0 && !seated.Contains(card.Key))
        .Select(card => card.Value.Level).OrderDescending().Take(InventoryManager.SyncSources).LastOrDefault();

    /// <summary>
    /// As the battle counts it. Aides and equipment of others don't fight: they are looked up among the player's own.
    /// </summary>
    /// <param name="viewer">His costumes lift every card on the field.</param>
    public int Power(Cards viewer, int deck = 0) =>
        DeckPowerInfo.Of([.. Decks[deck].Where(id => id != 0).Select(id => Card(id, Cards.Heroines[id], viewer))]).totalOverall;

    public int PowerOfDecks(Cards viewer) => Enumerable.Range(0, Decks.Length).Sum(deck => Power(viewer, deck));

    /// <summary>What everybody is worth by herself, of one element or of all.</summary>
    public static long PowerOfAll(Cards cards, PROPERTY element = PROPERTY.NONE) => cards.Heroines
        .Where(card => card.Value.Star > 0 && (element == PROPERTY.NONE || CharacterTBL.GetData(card.Key)?.Property == element))
        .Sum(card => (long)Card(card.Key, card.Value, cards).GetOverall(null));

    /// <summary>Fifty for each percent that an aide lends.</summary>
    public static long PowerOfAides(Cards cards) =>
        cards.Aides.Where(held => held.Value.Star > 0 && AideTBL.GetData(held.Key) != null)
            .Select(held => new AideData(held.Key, 0) { Star = held.Value.Star, Level = held.Value.Level })
            .Sum(aide => (long)Whole.Of(50 * (
                aide.GetStat(AIDE_STAT_TYPE.ATK, 0) + aide.GetStat(AIDE_STAT_TYPE.DEF, 0) + aide.GetStat(AIDE_STAT_TYPE.HP, 0))));

    static CardData Card(int id, Heroine heroine, Cards wardrobe)
    {
        var card = new CardData(id, Key.Of(id), inTheInventory: false)
        {
            Star = heroine.Star, Costumes = [.. wardrobe.Skins.Select(SkinTBL.GetData).OfType<SkinReferenceData>()],
        };
        card.SetLevel(heroine.Level);
        card.affectData.SetExp(heroine.Affection);
        return card;
    }
}
