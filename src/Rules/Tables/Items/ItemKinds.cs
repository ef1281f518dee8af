/*
 * Tables cast cells to these enums by position, so reordering members changes what rows mean.
 */
namespace Nivra.Rules;

public enum ITEM_CATEGORY
{
    NONE, NORMAL, SUBCARD_MAT, SUMMON_CARD, SELECT_BOX, RANDOM_BOX, PRESENT, TIME, FRAME, SKIN, CRAFT, Equip, Event,
}

public enum Equip_Parts { None, Weapon, Armor, Ring, boots }

public enum Synthesis_Type { None, Item, Box }
