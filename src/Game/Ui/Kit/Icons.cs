namespace Nivra.Game;

/// <summary>Names of the pictures of things.</summary>
public static class Icons
{
    public const string Gold = "item_icon_gold", Ruby = "item_icon_ruby", Exp = "item_icon_uexp", Advert = "item_icon_ad";

    public static string Item(int id) => $"item_icon_{id}";
    public static string Costume(int id) => $"skin_smaill_{id}";
    public static string Heroine(int id) => $"char_small_{id}";
    public static string Aide(int id) => $"aide_small_{id}";

    /// <summary>The portrait of a player, who shows a heroine or an aide.</summary>
    public static string Portrait(int card) => CharacterTBL.GetData(card) != null ? Heroine(card) : Aide(card);

    public static string Element(PROPERTY element) => element == PROPERTY.NONE ? "" : $"icon_Element_{(int)element}";
    public static string AideClass(CLASS type) => type == CLASS.NONE ? "" : $"icon_aide_Class_{(int)type}";
    public static string EquipClass(CLASS type) => type == CLASS.NONE ? "" : $"icon_Class_{(int)type}";
    public static string Frame(int grade) => $"ItemFrame_{grade}";

    public static string Buff(SkillBuffRefData buff) => $"buff_icon_{buff.m_IconID}";

    /// <summary>The rim and the shape of a piece of a card.</summary>
    public static string Piece(int grade, bool ofAide, bool big = true) =>
        $"icon_piece_frame{(big ? "_big" : "")}{(ofAide ? "_aide" : "")}_{grade}";

    public static string PieceMask(bool ofAide, bool big = true) => $"icon_piece_frame{(big ? "_big" : "")}_mask{(ofAide ? "_aide" : "")}";

    /// <summary>What a reward or a price is paid in; nothing for cards, which have portraits.</summary>
    public static string Of(REWARD_ITEM_TYPE kind, int id) => kind switch
    {
        REWARD_ITEM_TYPE.GOLD => Gold,
        REWARD_ITEM_TYPE.RUBY or REWARD_ITEM_TYPE.RUBY_FREE => Ruby,
        REWARD_ITEM_TYPE.ITEM or REWARD_ITEM_TYPE.MISSION_POINT => Item(id),
        REWARD_ITEM_TYPE.USER_EXP => Exp,
        REWARD_ITEM_TYPE.NIVRA_COSTUME => Costume(id),
        REWARD_ITEM_TYPE.AD => Advert,
        _ => "",
    };
}
