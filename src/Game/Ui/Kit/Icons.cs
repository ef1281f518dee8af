namespace Nivra.Game;

/// <summary>Names of the pictures of things.</summary>
public static class Icons
{
    public const string Gold = "item_icon_gold", Ruby = "item_icon_ruby", Exp = "item_icon_uexp", Advert = "item_icon_ad";

    public static string Item(int id) => Memo.Of("item_icon_{0}", id);
    public static string Costume(int id) => Memo.Of("skin_smaill_{0}", id);
    public static string Heroine(int id) => Memo.Of("char_small_{0}", id);
    public static string Aide(int id) => Memo.Of("aide_small_{0}", id);

    /// <summary>Head and shoulders for the tall picture of a card; monsters have none but their portrait.</summary>
    public static string Bust(int id, bool ofAide = false)
    {
        var bust = Memo.Of(ofAide ? "aide_bust_{0}" : "char_bust_{0}", id);
        return Assets.HasSprite(bust) ? bust : ofAide ? Aide(id) : Heroine(id);
    }

    /// <summary>The portrait of a player, who shows a heroine or an aide.</summary>
    public static string Portrait(int card) => CharacterTBL.GetData(card) != null ? Heroine(card) : Aide(card);

    public static string Element(PROPERTY element) => element == PROPERTY.NONE ? "" : Memo.Of("icon_Element_{0}", (int)element);
    public static string AideClass(CLASS type) => type == CLASS.NONE ? "" : Memo.Of("icon_aide_Class_{0}", (int)type);

    /// <summary>White, to be tinted.</summary>
    public static string PaleClass(CLASS type) => type == CLASS.NONE ? "" : Memo.Of("icon_pale_Class_{0}", (int)type);

    public static string EquipClass(CLASS type) => type == CLASS.NONE ? "" : Memo.Of("icon_Class_{0}", (int)type);
    public static string Model(int skin) => Memo.Of("model_{0}", skin);

    /// <summary>A heroine in her great moment, facing right, in this costume.</summary>
    public static string Great(int skin) => Memo.Of("char_great_{0}", skin);

    public static string Skill(int icon) => Memo.Of("skill_icon_{0}", icon);
    public static string Buff(int icon) => Memo.Of("buff_icon_{0}", icon);
    public static string Frame(int grade) => Memo.Of("ItemFrame_{0}", grade);
    public static string Map(int theme) => Memo.Of("tex_ui_world_stage_bg_{0:00}", theme);

    /// <summary>The medal of a grade of birth, and the rim of a piece of such a card.</summary>
    public static string Grade(int grade) => Memo.Of("cards/grade_{0}", Math.Clamp(grade, 1, 4));
    public static string Piece(int grade) => Memo.Of("cards/piece_{0}", Math.Clamp(grade, 1, 4));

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
