/*
 * Turns elements, grades, buffs, results and difficulties into fixed colours, each written as hex
 * digits that HexToColor parses on every call; elements, grades and buffs without a colour of
 * their own come out white.
 */
namespace Nivra.Game;

/// <summary>What elements, grades and results look like.</summary>
public static class Colours
{
    /// <summary>Six or eight digits: red, green, blue and how solid it is.</summary>
    public static Color HexToColor(string digits)
    {
        // Six digits get "ff" appended and so are opaque: "ff6d45" is read as ff6d45ff. Fewer
        // digits would shift the channels, and a leading # throws.
        var value = Convert.ToUInt32(digits.Length > 6 ? digits : digits + "ff", 16);
        // Red sits in the top byte, alpha in the lowest. The colour is multiplied by alpha here,
        // so "ff6d4580" gives a red of 128, not 255.
        return Color.FromNonPremultiplied((int)(value >> 24), (int)(value >> 16 & 255), (int)(value >> 8 & 255), (int)(value & 255));
    }

    public static Color Element(PROPERTY element) => element switch
    {
        PROPERTY.FIRE => HexToColor("ff6d45"),
        PROPERTY.WATER => HexToColor("55c1ff"),
        PROPERTY.WIND => HexToColor("00ffaf"),
        PROPERTY.LIGHT => HexToColor("ffea55"),
        PROPERTY.DARK => HexToColor("ad55ff"),
        _ => Color.White,
    };

    /// <summary>The grade with which a card is born.</summary>
    public static Color Grade(int grade) => grade switch
    {
        1 => HexToColor("38ba15"),
        2 => HexToColor("0da5d5"),
        3 => HexToColor("a100e5"),
        4 => HexToColor("ffd555"),
        999 => HexToColor("ff9ebe"),
        _ => Color.White,
    };

    public static Color Buff(SKILL_BUFF_TYPE buff) => buff switch
    {
        SKILL_BUFF_TYPE.DOT_HEAL => HexToColor("10d709"),
        SKILL_BUFF_TYPE.DOT_FIRE => HexToColor("ff872a"),
        SKILL_BUFF_TYPE.DOT_BLEED => HexToColor("ff2e2a"),
        SKILL_BUFF_TYPE.DOT_POISON => HexToColor("8a08c0"),
        _ => Color.White,
    };

    public static Color Result(bool won) => HexToColor(won ? "33d9e5" : "ff6868");

    /// <summary>
    /// Every difficulty but HARD shares the blue of a won result.
    /// </summary>
    public static Color Difficulty(STAGE_DIFFICULTY_TYPE difficulty) => HexToColor(difficulty == STAGE_DIFFICULTY_TYPE.HARD ? "ff6600" : "33d9e5");
}
