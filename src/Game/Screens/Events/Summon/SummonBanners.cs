namespace Nivra.Game;

/// <summary>What the summon screens ask of a banner.</summary>
static class SummonBanners
{
    public static int Guest(this summon_Info banner) => banner.SummonData.Guest(banner.targetId);

    /// <summary>It calls everybody alike, and promises somebody legendary after enough calls.</summary>
    public static bool ForEverybody(this summon_Info banner) => banner.SummonData.nCeiling_group != 0 && banner.targetId == 0;

    /// <summary>The player hasn't said yet whom to look for.</summary>
    public static bool Undecided(this summon_Info banner) => banner is { isSelectPickUp: true, targetId: 0 };

    /// <summary>Asks whether the player means it and names the price, if there is room for whoever comes.</summary>
    public static void Confirm((string Icon, string Amount, bool TooMuch) price, Action call)
    {
        if (InventoryManager.I.IsMaxCount()) GlobalUI.ShowOKPupUp(StringTBL.GetData(Texts.NoRoomForCards));
        else GlobalUI.Get<PopupOkCancel>(UI_TYPE.PopupOkCancel)
            .SetEx(StringTBL.GetData(Texts.SummonNow), price.Amount, call, null, price.Icon);
    }

    public static void Call(this SummonListRefData banner, int count, bool forAdvert, Action<bool> done)
    {
        if (banner.OfHeroines) NetManager.SummonByEvent(banner.ReferenceID, count, forAdvert, done);
        else NetManager.AideSummonByEvent(banner.ReferenceID, count, forAdvert, done);
    }

    public static long Tickets(this SummonListRefData banner) => ItemInvenManager.I.GetItemCount(banner.nCostItemID);

    /// <summary>What one or ten draws cost: tickets if there are enough for all, else rubies.</summary>
    public static (string Icon, string Amount, bool TooMuch) Price(this SummonListRefData banner, int count)
    {
        if (banner.Tickets() >= count) return (Icons.Item(banner.nCostItemID), count == 1 ? "1" : $"x{count}", false);
        var cost = count < 10 ? banner.nCost1 : banner.nCost10;
        return (Icons.Ruby, $"{cost:N0}", cost > PlayerData.I.Cash);
    }
}
