/*
 * Sends what the player does with heroines and aides: activating, levels, stars, aide slots,
 * decks, mileage and ratings. The replies are written into InventoryManager and
 * AideInventoryManager, and the gold and items paid or returned into PlayerData and
 * ItemInvenManager. A key such as cUidx names one owned card, an id such as cCardIdx its kind; the
 * two must not be mixed up. Strengthen wraps changes whose gain in strength is to be shown.
 */
namespace Nivra.Game;

/// <summary>Heroines and aides grow, and stand in decks.</summary>
public static partial class NetManager
{
    /// <summary>Does something to a heroine and shows how much stronger it made her.</summary>
    static void Strengthen(CardData? card, Action change)
    {
        // Measured before the change runs, so callers must pass the change as an action and not
        // make it themselves beforehand. Without a card the change still runs but no popup
        // appears. With a card, 900 before and 950 after shows both numbers; an equal or lower
        // value shows nothing.
        var before = card?.GetOverall(null) ?? 0;
        change();
        if (card?.GetOverall(null) is { } after && after > before) GlobalUI.Get<OverallResultUI>().Apply(before, after);
    }

    public static void SetCardActive(CardData card, Action<bool>? done = null) => Send(
        NETCALL.CardActive, "SetCardActive", [("pUidx", card.CardKey)], reply =>
        {
            var info = reply.First("oInfo");
            // The inventory finds the card by its key, while the popup below is told the kind of
            // card by its id.
            InventoryManager.I.ActiveCard(info.Int("cUidx"), info.Byte("cStar"), info.Byte("cLevel"), info.Int("cStackCount"));
            GlobalUI.Get<SummonResultPopup>().Activate(REWARD_ITEM_TYPE.CARD, info.Int("cCardIdx"));
        }, done);

    /// <summary>
    /// The same steps as for a heroine, but in the aides' own inventory and with the popup told
    /// that it is an aide.
    /// </summary>
    public static void SetAideActive(AideData aide, Action<bool>? done = null) => Send(
        NETCALL.AideActive, "SetAideActive", [("pUidx", aide.CardKey)], reply =>
        {
            var info = reply.First("oInfo");
            AideInventoryManager.I.ActiveCard(
                info.Int("cUidx"), info.Byte("cStar"), info.Byte("cLevel"), info.Int("cStackCount"));
            GlobalUI.Get<SummonResultPopup>().Activate(REWARD_ITEM_TYPE.AIDE, info.Int("cCardIdx"));
        }, done);

    public static void SetCardLevelup(int key, int level, Action<bool>? done = null) => Send(
        NETCALL.CardLevelUp, "SetCardLevelup", [("pUidx", key), ("pLevel", level)], reply =>
        {
            var info = reply.First("oInfo");
            // Looked up by the key in the reply. If it is missing, gold and items are still
            // settled and only the popup is left out.
            var card = InventoryManager.I.GetCardByKey(info.Int("cUidx"));
            PlayerData.I.SetGold(info.Long("oGold"));
            // The level is raised inside the action, so that Strengthen can measure on both sides
            // of it.
            Strengthen(card, () => InventoryManager.I.LevelupCard(info.Int("cUidx"), info.Int("cLevel")));
            ItemInvenManager.I.UseItem(info.Int("ItemUidx1"), info.Long("ItemCount1"));
            // A level can cost one or two kinds of item; a second key of 0 means there was only
            // one.
            if (info.Int("ItemUidx2") is > 0 and var second) ItemInvenManager.I.UseItem(second, info.Long("ItemCount2"));
            World.Platform.Note($"NIVRA_LEVELUP_{card?.BaseData.ReferenceID}");
        }, done);

    /// <summary>
    /// An aide's level costs gold and one kind of item, and no gain in strength is shown, unlike
    /// for a heroine.
    /// </summary>
    public static void SetAideLevelup(int key, int level, Action<bool>? done = null) => Send(
        NETCALL.AideLevelUp, "SetAideLevelup", [("pUidx", key), ("pLevel", level)], reply =>
        {
            var info = reply.First("oInfo");
            PlayerData.I.SetGold(info.Long("oGold"));
            AideInventoryManager.I.LevelupCard(info.Int("cUidx"), info.Int("cLevel"));
            ItemInvenManager.I.UseItem(info.Int("ItemUidx"), info.Long("ItemCount"));
            World.Platform.Note($"AIDE_LEVELUP_{AideInventoryManager.I.GetCardByKey(info.Int("cUidx"))?.BaseData.ReferenceID}");
        }, done);

    public static void SetCardUpgrade(int key, Action<bool>? done = null) => Send(
        NETCALL.CardUpgrade, "SetCardUpgrade", [("pUidx", key)], reply =>
        {
            var info = reply.First("oInfo");
            // The reply carries the new star and the new stack count together, so both are stored
            // in one step.
            InventoryManager.I.UgradeCard(info.Int("cUidx"), info.Byte("cStar"), info.Int("cStackCount"));
            PlayerData.I.SetGold(info.Long("oGold"));
            World.Platform.Note($"NIVRA_UPGRADE_{InventoryManager.I.GetCardByKey(info.Int("cUidx"))?.BaseData.ReferenceID}");
        }, done);

    /// <summary>
    /// Differs from SetCardUpgrade only in the inventory it changes and in the name it notes.
    /// </summary>
    public static void SetAideUpgrade(int key, Action<bool>? done = null) => Send(
        NETCALL.AideUpgrade, "SetAideUpgrade", [("pUidx", key)], reply =>
        {
            var info = reply.First("oInfo");
            AideInventoryManager.I.UgradeCard(info.Int("cUidx"), info.Byte("cStar"), info.Int("cStackCount"));
            PlayerData.I.SetGold(info.Long("oGold"));
            World.Platform.Note($"AIDE_UPGRADE_{AideInventoryManager.I.GetCardByKey(info.Int("cUidx"))?.BaseData.ReferenceID}");
        }, done);

    /// <summary>Back to the first level. Lists what came back, the gold first.</summary>
    public static void ResetCardLevel(int key, Action<bool>? done = null) => Send(
        NETCALL.CardLevelReset, "SetCardLevelInit", [("pUidx", key)], reply =>
        {
            var info = reply.First("oInfo");
            // The reply gives the new total, so what came back is the difference to the gold held
            // now. With 1000 held and a cGold of 1500, the list says 500. This has to happen
            // before SetGold below, or it would be 0.
            List<DropItem_Info> returned = [new(REWARD_ITEM_TYPE.GOLD, 0, info.Long("cGold") - PlayerData.I.Gold)];
            foreach (var row in reply.RowsIfAny("oReturnItem"))
            {
                var (item, id) = (row.Int("cUidx"), row.Int("cItemIdx"));
                // A difference again: a total of 30 with 12 held means 18 came back. An item that
                // the player has none of counts as 0 held, so its whole total is listed.
                var count = row.Long("cStackCount") - (ItemInvenManager.I.GetItemByKey(item)?.StackCount ?? 0);
                returned.Add(new(REWARD_ITEM_TYPE.ITEM, id, count) { nUidx = item });
                // AddItem gets the difference, not the total, and has to follow the subtraction,
                // which needs the old count.
                ItemInvenManager.I.AddItem(item, id, count, isNew: false);
            }
            PlayerData.I.SetGold(info.Long("cGold"));
            PlayerData.I.SetRuby(info.Int("cRuby"));
            InventoryManager.I.LevelupCard(info.Int("cUidx"), info.Byte("cLevel"));
            NetReceive.Show(returned);
        }, done);

    /// <summary>
    /// Side 1 is the place to fill and the aide in it now, side 2 the heroine who wears the chosen aide. Without a second side
    /// the place is cleared; an aide whom nobody wears has no heroine and no slot.
    /// </summary>
    public static void SetAideSwap(int card1, int slot1, int aide1, int card2, int slot2, int aide2, Action<bool>? done = null) =>
        Send(
            NETCALL.AideSwap, "SetAideSwap",
            [
                ("pCardUidx1", card1), ("pCardSlot1", slot1), ("pAideUidx1", aide1),
                ("pCardUidx2", card2), ("pCardSlot2", slot2), ("pAideUidx2", aide2),
            ],
            reply =>
            {
                var info = reply.First("oInfo");
                var first = InventoryManager.I.GetCardByKey(info.Int("cCardKey1"));
                // Only the first heroine's strength is compared. The second slot changes inside
                // the same action, so a swap between two slots of one heroine is measured as a
                // whole.
                Strengthen(first, () =>
                {
                    // The reply counts slots from 1, the card from 0. The second side is skipped
                    // when its card key is 0, as for an aide whom nobody wore.
                    first?.SetAideSlotIndex(info.Byte("cSlot1") - 1, info.Int("cEquipAideKey1"));
                    if (info.Int("cCardKey2") is > 0 and var second)
                        InventoryManager.I.GetCardByKey(second)
                            ?.SetAideSlotIndex(info.Byte("cSlot2") - 1, info.Int("cEquipAideKey2"));
                });
            }, done);

    /// <summary>The deck changes when the server has it, which shows it to others.</summary>
    /// <param name="keys">Of the cards by place, 0 for an empty one.</param>
    public static void ChangeTeamCard(DECK_INDEX deck, IReadOnlyList<int> keys, int totalPower, Action<bool>? done = null) =>
        Send(
            NETCALL.TeamChange, "SetDeck",
            [("pDeckNo", (int)deck + 1), ("pTotalPower", totalPower), ("pSetCard", Envelope.List(keys))],
            _ => InventoryManager.I.ChangeDeck(deck, keys), done);

    /// <summary>A heroine becomes her like in another element.</summary>
    /// <param name="changed">Hears her new id and her key.</param>
    public static void ChangeProperty(int key, Action<int, int> changed) => Send(
        NETCALL.ChangeProperty, "ChangeAttr", [("pUidx", key)], reply =>
        {
            // The inventory isn't touched here; putting the new heroine in the old one's place is
            // left to the callback.
            var info = reply.First("oInfo");
            changed(info.Int("cCardIdx"), info.Int("cUidx"));
        });

    /// <summary>More room for cards. The reply tells nothing.</summary>
    public static void OnInventoryExtend(Action<bool>? done = null) =>
        Send(NETCALL.InventoryExtend, "BuyInven", [], _ => { }, done);

    /// <summary>Pieces of those who have all their stars, for mileage.</summary>
    public static void ConvertCardToMileage(IEnumerable<int> cards, IEnumerable<int> aides, Action<bool>? done = null) => Send(
        NETCALL.CardToMileage, "SetCardToMileage",
        [("pCardKeyList", Envelope.List(cards)), ("pAideKeyList", Envelope.List(aides))], reply =>
        {
            var info = reply.First("oInfo");
            // Filled by Gain below and shown once at the end, so mileage from heroines and aides
            // appears in one popup.
            List<DropItem_Info> gained = [];
            Gain(info.Int("cCardMieageItemUidx"), info.Int("cCardMileageItemID"), info.Long("cCardMileageItemCount"));
            Gain(info.Int("cAideMieageItemUidx"), info.Int("cAideMileageItemID"), info.Long("cAideMileageItemCount"));
            // The reply tells how many pieces each card loses, not how many are left.
            foreach (var row in reply.RowsIfAny("oCardInfo"))
                InventoryManager.I.UseCardPiece(row.Int("cCardUidx"), row.Int("cMinusCount"));
            foreach (var row in reply.RowsIfAny("oAideInfo"))
                AideInventoryManager.I.UseCardPiece(row.Int("cCardUidx"), row.Int("cMinusCount"));
            NetReceive.Show(gained);

            void Gain(int key, int id, long count)
            {
                // If only heroines or only aides were converted, the other mileage has no key or a
                // count of 0 and must not appear as a reward.
                if (key <= 0 || count <= 0) return;
                ItemInvenManager.I.AddItem(key, id, count, isNew: false);
                gained.Add(new(REWARD_ITEM_TYPE.ITEM, id, count) { nUidx = key });
            }
        }, done);

    /// <summary>
    /// Takes the id of a kind of card, not the key of an owned one. The reply has the same form as
    /// that of GetCardAssessmentInfo, so the popup shows the new vote at once.
    /// </summary>
    public static void AddCardAssessment(int card, int stars, Action<bool>? done = null) => Send(
        NETCALL.CardAssessment_Add, "CardAssessmentAdd", [("pCardID", card), ("pStar", stars)],
        reply => ShowRatings(card, reply), done);

    public static void GetCardAssessmentInfo(int card, Action<bool>? done = null) => Send(
        NETCALL.CardAssessment_Info, "CardAssessmentInfo", [("pCardID", card)], reply => ShowRatings(card, reply), done);

    static void ShowRatings(int card, Row reply)
    {
        var info = reply.First("oInfo");
        // Five counts from cStar1Count to cStar5Count, so the votes for one star are at index 0
        // and those for five at index 4.
        int[] counts = [.. Enumerable.Range(1, 5).Select(stars => info.Int($"cStar{stars}Count"))];
        GlobalUI.Get<CardEvaluationPopup>().Apply(card, info.Byte("cMyStar"), counts);
    }
}
