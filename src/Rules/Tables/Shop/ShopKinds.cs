/*
 * Names the numbers that the shop tables store; rows are cast straight to these enums, so existing
 * members must keep their places.
 */
namespace Nivra.Rules;

public enum CashShopType { None, Ruby, Monthly, Regular_Package, Event_Package, Mission_Pass, First_Buy, Stage_Hot_deal }

public enum CashShopBuyType { None, Cash, Free, AD }

/// <summary>What a monthly pass grants.</summary>
public enum MonthlyType
{
    None, Accumulated_Fast_Free, Accumulated_Time, Date_Count, Elemental_Dungeon_Cout, Accumulated_Fast_Count,
    TradeShop_Random_Reset, AD_Delete, ResetLevelUp_Free,
}

public enum TradeShopType
{
    /// <summary>
    /// MAX is 9, one above the last shop, and moves when a shop is added before it.
    /// </summary>
    None, ExchangeShop, RandomShop, ArenaShop, StrategyShop, NivraShop, AideShop, GuildShop, CostumeShop, MAX,
}

public enum ResetType { None, Daily, Weekly }
