/*
 * Fills the player, card, aide and item singletons with varied but repeatable data. Enter numbers
 * everything from one running key and derives stacks and levels from it by remainders, so equal
 * tables give equal values. Cards must come before aides, which look for a card to sit on. Reach
 * separately records a stage as cleared.
 */
namespace Nivra.Game;

/// <summary>A player who has a bit of everything, for looking at screens.</summary>
static class SamplePlayer
{
    public static void Enter()
    {
        var player = PlayerData.I;
        (player.UserID, player.UserLevel, player.UserIndex) = (World.Language == 1 ? "Starkeeper" : "별지기 하늘", 27, 10001);
        (player.Gold, player.Cash) = (1_284_500, 3_420);

        InventoryManager.I.SetAllNivraCards();
        AideInventoryManager.I.SetAllAideCards();
        var key = 1;
        foreach (var card in InventoryManager.I.Invenlist)
        {
            card.CardKey = key;
            card.StackCount = key % 4 == 0 ? key / 4 % 11 : key * 7 % 60;
            // The key moves on here, so the lines below use the next one: the first card has key 1
            // and stack 7, but level 1 + 2 * 13 = 27. Every fourth card skips them.
            if (key++ % 4 == 0) continue;
            card.Star = Math.Min(12, card.BaseData.BoneStar + key % 5);
            card.SetLevel(1 + key * 13 % 80);
            card.affectData.SetExp(key * 97 % 1500);
            card.bNewCard = key % 9 == 0;
        }
        foreach (var aide in AideInventoryManager.I.Invenlist)
        {
            (aide.CardKey, aide.StackCount) = (key, key % 3 == 0 ? key / 3 % 11 : key * 5 % 60);
            if (key++ % 3 == 0) continue;
            (aide.Star, aide.Level) = (aide.BaseData.BoneStar, 1 + key % 30);
            // Takes the first starred card of the same class whose slot 0 is free; without one the
            // aide stays unplaced.
            if (InventoryManager.I.Invenlist.Find(card => card.Star > 0 && card.BaseData.Class == aide.BaseData.Class && card.GetAideSlotKey(0) == 0) is { } friend)
                friend.SetAideSlotIndex(0, aide.CardKey);
        }
        foreach (var item in ItemTBL.All)
            if (item.DisplayNo > 0) ItemInvenManager.I.AddItem(++key, item.ReferenceID, item.MainCategory == ITEM_CATEGORY.NORMAL ? 40 + key * 37 % 9000 : 1 + key % 12, isNew: false);
        player.ProfileCardID = InventoryManager.I.Invenlist is [var first, ..] ? first.BaseData.ReferenceID : 0;
    }

    /// <summary>Opens what the campaign opens up to this stage.</summary>
    public static void Reach(int stage) => StageManager.I.AddStageClearInfo(STAGE_DIFFICULTY_TYPE.NORMAL, stage, 3, true, false);
}
