/*
 * Turns a reward or an item into the title, text and amount line of the shared ToolTipUI. The
 * public Show chooses by reward type; equipment and presents go on to ShowEquip and ShowPresent,
 * which write longer texts and end in the private Show. Other rewards go through the local Tip,
 * which passes the reward itself along, so that the box can draw it and offer a way to it.
 */
namespace Nivra.Game;

/// <summary>Explains rewards and items beside the picture that was touched.</summary>
public static class ItemTips
{
    /// <param name="held">The amount is what the player has; else what he gets.</param>
    public static void Show(Node at, DropItem_Info info, bool held)
    {
        var owned = info.nCount > 0 ? Say(held ? Texts.Owned : Texts.Amount, info.nCount) : "";
        // A type without a case, or an id without a row in its table, matches nothing, and no tip
        // opens.
        switch (info.eType)
        {
            case REWARD_ITEM_TYPE.GOLD: Tip(Say(Texts.Gold), Say(Texts.AboutGold)); break;
            case REWARD_ITEM_TYPE.RUBY or REWARD_ITEM_TYPE.RUBY_FREE: Tip(Say(Texts.Ruby), Say(Texts.AboutRuby)); break;
            case REWARD_ITEM_TYPE.USER_EXP: Tip(Say(Texts.UserExp), Say(Texts.AboutUserExp)); break;
            case REWARD_ITEM_TYPE.CARD when CharacterTBL.GetData(info.nID) is { } card: Piece(card.NameIndex); break;
            case REWARD_ITEM_TYPE.AIDE when AideTBL.GetData(info.nID) is { } aide: Piece(aide.NameIndex); break;
            case REWARD_ITEM_TYPE.ITEM when ItemTBL.GetData(info.nID) is { } item: Item(item); break;
            case REWARD_ITEM_TYPE.MISSION_POINT:
                var point = ItemTBL.GetData(info.nID);
                // Without a row, the general mission point text serves as both title and
                // description.
                Tip(Say(point?.NameID ?? Texts.MissionPoint), Say(point?.DescID ?? Texts.MissionPoint));
                break;
            case REWARD_ITEM_TYPE.NIVRA_COSTUME when SkinTBL.GetData(info.nID) is { } costume:
                Tip(Say(costume.NameID),
                    CharacterTBL.GetData(costume.BaseCharID) is { } wearer ? Say(Texts.CostumeOf, Say(wearer.NameIndex)) : "");
                break;
        }

        void Tip(string title, string text) => GlobalUI.Get<ToolTipUI>().Apply(at, title, text, owned, info);

        void Piece(int name) => Tip(Say(Texts.PieceOf, Say(name)), Say(Texts.AboutPiece, Say(name)));

        void Item(ItemReferenceData item)
        {
            // Random equipment has no fixed piece to describe, so it skips the stats and falls
            // through to the AnyClass text.
            if (item.MainCategory == ITEM_CATEGORY.Equip && !info.bRandom)
                ShowEquip(at, new ItemData(0, info.nID, info.nCount), held);
            else if (item.MainCategory == ITEM_CATEGORY.PRESENT && info.nID != ItemData.PlainPresent)
                ShowPresent(at, new ItemData(0, info.nID, info.nCount), held);
            else Tip(Say(item.NameID), Say(item.MainCategory == ITEM_CATEGORY.Equip ? Texts.AnyClass : item.DescID));
        }
    }

    public static void Show(Node at, ItemData item) =>
        Show(at, item, Say(item.refData.DescID), item.StackCount > 0 ? Say(Texts.Owned, item.StackCount) : "");

    public static void ShowEquip(Node at, ItemData item, bool held)
    {
        // Equipment without its own row opens no tip.
        if (item.equipRefData is not { } row) return;
        // Worn copies don't count: 3 in the stack with 1 worn gives 2, and with none free the line
        // stays empty.
        var free = item.StackCount - item.equipCount;
        // Part names must follow FirstPart in the string table in the order of the Parts enum,
        // since the enum's number is added to the index.
        var text = Say(Texts.Part, Say(Texts.FirstPart + (int)row.Parts)) + "\n"
            + (row.EquipClass != CLASS.NONE ? Say(Texts.ClassOnly, UIUtil.ClassString(row.EquipClass)) + "\n" : "") + "\n"
            + Stat("ATK", row.Atk) + Stat("DEF", row.Def) + Stat("HP", row.Hp);
        // TrimEnd drops the line breaks left at the end, also when no stat is above zero.
        Show(at, item, text.TrimEnd(), free > 0 ? Say(held ? Texts.Owned : Texts.Amount, free) : "");

        static string Stat(string name, long value) => value > 0 ? $"<color=#ABDD46>{name} - {value:n0}</color>\n" : "";
    }

    public static void ShowPresent(Node at, ItemData item, bool held = true)
    {
        // Ids without a character row are dropped here, which is why the names below may use card
        // without a null check.
        var fans = GiftTBL.GetGiftPreferList(item.ITEM_ID).Select(id => CharacterTBL.GetData(id)).Where(card => card != null);
        var names = string.Join(",", fans.Select(card => Say(card!.NameIndex)));
        var text = $"<color=#3ABCB0>{Say(Texts.LikedBy)}:\n{names}</color>\n\n{Say(item.refData.DescID)}";
        Show(at, item, text, item.StackCount > 0 ? Say(held ? Texts.Owned : Texts.Amount, item.StackCount) : "");
    }

    /// <summary>
    /// The reward is made anew from the item's id alone; the amount is told only by the owned line.
    /// </summary>
    static void Show(Node at, ItemData item, string text, string owned) =>
        GlobalUI.Get<ToolTipUI>().Apply(at, Say(item.refData.NameID), text, owned, new(REWARD_ITEM_TYPE.ITEM, item.ITEM_ID));
}
