/*
 * Sends requests about affection, costumes, labs and sync slots, and writes the replies into the
 * shared managers. Nothing local changes before the reply, and the new values are taken from it,
 * not from the arguments. Both ways to raise affection end in Warm. A costume or a lab level can
 * raise the strength of a heroine or the deck, so it is measured before and after the change to
 * show the gain.
 */
namespace Nivra.Game;

/// <summary>Presents, dates and costumes; the labs; the slots of the level sync.</summary>
public static partial class NetManager
{
    /// <param name="presents">Each with its <see cref="DropItem_Info.nSelectCount"/>.</param>
    public static void AffectionUpByPresent(int card, IEnumerable<DropItem_Info> presents, Action<bool>? done = null) => Send(
        NETCALL.AffectionUpByPresent, "AffectionUpByPresent",
        [
            ("pCardKey", card),
            ("pUseItemKeyList", Envelope.List(presents.SelectMany(present =>
                new[] { ItemInvenManager.I.GetItemByID(present.nID)?.ItemKey ?? 0, present.nSelectCount }))),
        ], reply =>
        {
            var info = reply.First("oInfo");
            foreach (var row in reply.Rows("oItemInfo"))
                ItemInvenManager.I.UseItem(row.Int("cItemUidx"), row.Long("cLeftStackCount"));
            // The gain that Warm returns is of no use here; only the result of a date shows it.
            Warm(info);
        }, done);

    /// <param name="points">Of the answers given on the date.</param>
    public static void AffectionUpByDate(
        int card, int story, int points, Action<bool>? done = null, bool forAdvert = false) => Send(
        NETCALL.AffectionUpByDate, "AffectionUpByDate",
        [("pCardKey", card), ("pStoryID", story), ("pResult", points), .. Paid(forAdvert)], reply =>
        {
            var info = reply.First("oInfo");
            PlayerData.I.AffectionDataCount = info.Int("cLeftPlayCount");
            // Warm runs before Apply, as its argument, so a new level is reported before the
            // result screen gets the gain.
            GlobalUI.Get<DateResultUI>().Apply(Warm(info));
        }, done);

    /// <summary>Returns what a heroine's affection has gained, and shows a new level of it.</summary>
    static int Warm(Row info)
    {
        // A heroine who isn't in the inventory gains 0, and nothing is shown.
        if (InventoryManager.I.GetCardByKey(info.Int("cUidx")) is not { } card) return 0;
        // SetExp changes the card in place, so the old state has to be copied first, for the popup
        // and for the difference. With 120 before and 150 in the reply, the result is 30.
        var before = new CardData(card.BaseData.ReferenceID, card.CardKey, inTheInventory: true);
        before.Copy(card);
        if (card.affectData.SetExp(info.Int("cAffectionExp"))) GlobalUI.Get<AffectionLevelUpPopup>().Apply(before, card);
        return card.affectData.exp - before.affectData.exp;
    }

    /// <param name="skin">0 for the costume she came in.</param>
    public static void SetCardSkin(int card, int skin, Action<bool>? done = null) => Send(
        NETCALL.SetCardSkin, "CharacterSkinSwap", [("pCardUidx", card), ("pSkinIdx", skin)], reply =>
        {
            var info = reply.First("oInfo");
            // A cSkinID of 0 or less puts her own costume from the reference data back on, so
            // SkinID gets a real id either way. Strengthen shows the gain if the costume made her
            // stronger.
            if (InventoryManager.I.GetCardByKey(info.Int("cUidx")) is { } heroine)
                Strengthen(heroine, () =>
                    heroine.SkinID = info.Int("cSkinID") is > 0 and var worn ? worn : heroine.BaseData.SkinID);
        }, done);

    /// <summary>
    /// Any lab but Resource goes out as type 1. The reply's cType uses the same numbers and decides
    /// which level is stored.
    /// </summary>
    public static void EnchancelabLevelUp(eLabType lab, Action<bool>? done = null) => Send(
        NETCALL.EnchanceLabLevelUp, "EnchanceLab_LevelUp", [("pType", lab == eLabType.Resource ? 2 : 1)], reply =>
        {
            var info = reply.First("oInfo");
            var (type, level) = (info.Byte("cType"), info.Int("cLevel"));
            ItemInvenManager.I.UseItem(info.Int("cItemUidx"), info.Long("cLeftItemCount"));
            if (type == 2)
            {
                PlayerData.I.ResourceLabLevel = level;
                return;
            }
            // Has to be read before the new level is stored, or both values would be the same.
            // With 5000 before and 5200 after, the popup appears; with no gain it doesn't. The
            // resource lab has returned by now and is never compared.
            var before = DeckManager.I.GetCurrentDeckOverall();
            PlayerData.I.EnchanceLabLevel = level;
            if (DeckManager.I.GetCurrentDeckOverall() is var after && after > before)
                GlobalUI.Get<OverallResultUI>().Apply(before, after);
        }, done);

    /// <param name="card">0 takes out whoever is in the slot.</param>
    /// <param name="wakes">Rubies end the rest of an empty slot.</param>
    public static void CharacterLvSyncEquip(int slot, int card, bool wakes, Action<bool>? done = null) => Send(
        NETCALL.CharacterLvSyncEquip, "CharacterSyncEquip",
        [("pSlot", slot), ("pCardUidx", card), ("pUnLock", wakes ? 1 : 0)], reply =>
        {
            var info = reply.First("oInfo");
            if (info.Byte("cIsUnLock") == 1) PlayerData.I.SetRuby(info.Int("cRuby"));
            // Rubies are settled before this, so they are right even if the slot isn't in the
            // list.
            if (PlayerData.I.SynchronizationList.Find(held => held.bSlot == info.Byte("cSlot")) is not { } changed) return;
            changed.nCardKey = info.Int("cCardUidx");
            changed.LockTimer.StartTimer(info.Int("cRemainLockTimeSec"));
            // Comes after the slot has its new card key, since the level is worked out from who is
            // in the slots.
            InventoryManager.I.RecomputeSyncLevel();
        }, done);

    /// <summary>The next slot, for items or else for rubies.</summary>
    public static void CharacterLvSyncBuySlot(bool forItems, Action<bool>? done = null) => Send(
        NETCALL.CharacterLvSyncBuySlot, "CharacterSyncBuySlot", [("pCostType", forItems ? 1 : 2)], reply =>
        {
            var info = reply.First("oInfo");
            PlayerData.I.SynchronizationList.Add(new(info.Byte("cSlot")));
            // The cost types are those of the request: 1 for items, otherwise rubies.
            if (info.Byte("cCostType") == 1) ItemInvenManager.I.UseItem(info.Int("cItemUidx"), info.Long("cItemCount"));
            else PlayerData.I.SetRuby(info.Int("cRuby"));
        }, done);
}
