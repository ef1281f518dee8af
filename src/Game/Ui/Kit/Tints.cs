namespace Nivra.Game;

/// <summary>What elements, grades and results look like.</summary>
public static class Tints
{
    /// <summary>The mark between a heroine and an aide, which shines when they share their element.</summary>
    public static Color Bond(bool shines) => shines ? new(255, 235, 4) : Color.White;

    /// <summary>The words that say whether a place for gear or an aide is taken.</summary>
    public static Color Slot(bool taken) => taken ? new(0, 240, 255) : new(128, 128, 128);

    public static Color Element(PROPERTY element) => element switch
    {
        PROPERTY.FIRE => Colors.Read("ff6d45"),
        PROPERTY.WATER => Colors.Read("55c1ff"),
        PROPERTY.WIND => Colors.Read("00ffaf"),
        PROPERTY.LIGHT => Colors.Read("ffea55"),
        PROPERTY.DARK => Colors.Read("ad55ff"),
        _ => Color.White,
    };

    /// <summary>The grade with which a card is born, as its metal: bronze, silver, gold, prism.</summary>
    public static Color Grade(int grade) => grade switch
    {
        1 => Colors.Read("e8a878"),
        2 => Colors.Read("c4d8ff"),
        3 => Colors.Read("ffd555"),
        4 => Colors.Read("ff9ae8"),
        _ => Color.White,
    };

    /// <summary>Words that name a grade of birth; 999 stands for a pick-up.</summary>
    public static Color GetBornGradeColor(int grade) =>
        grade == 999 ? Colors.Read("ff9ebe") : OfGrade(grade, "38ba15", "0da5d5", "a100e5", "ffd555");

    /// <summary>A veil behind a summoned heroine.</summary>
    public static Color GetSummonGradeColor(int cardId) =>
        OfGrade(CharacterTBL.GetData(cardId)?.BoneStar ?? 0, "cfcfcf50", "2bff3032", "2ac9ff78", "c02affc8", "ff62c5c8");

    /// <summary>Her name on that veil.</summary>
    public static Color GetSummonTextColor(int cardId) =>
        OfGrade(CharacterTBL.GetData(cardId)?.BoneStar ?? 0, "cfcfcf", "aaffac", "c0efff", "f2d3ff", "ffb9e5");

    static Color OfGrade(int grade, params ReadOnlySpan<string> colors) =>
        grade > 0 && grade <= colors.Length ? Colors.Read(colors[grade - 1]) : Color.White;

    public static Color Buff(SKILL_BUFF_TYPE buff) => buff switch
    {
        SKILL_BUFF_TYPE.DOT_HEAL => Colors.Read("10d709"),
        SKILL_BUFF_TYPE.DOT_FIRE => Colors.Read("ff872a"),
        SKILL_BUFF_TYPE.DOT_BLEED => Colors.Read("ff2e2a"),
        SKILL_BUFF_TYPE.DOT_POISON => Colors.Read("8a08c0"),
        _ => Color.White,
    };

    public static Color Result(bool won) => Colors.Read(won ? "33d9e5" : "ff6868");

    public static Color Difficulty(STAGE_DIFFICULTY_TYPE difficulty) =>
        Colors.Read(difficulty == STAGE_DIFFICULTY_TYPE.HARD ? "ff6600" : "33d9e5");
}
