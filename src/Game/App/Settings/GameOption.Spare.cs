/*
 * Mirrors a group of stored settings in static members. LoadSpare fills them all from the store,
 * at the end of LoadOption's reading, and replaces whatever was in memory. SaveSpare, called by
 * SaveOption, writes back only the keyed integers and the sensitivity; the fever gauge, guides and
 * bit rows have savers of their own. Stories bypass memory and go straight to and from the store.
 */
namespace Nivra.Game;

public enum GUIDE_TYPE { E_AFFECTION, E_LEVELUP, E_LIMITBREAK, E_PROMOTION, E_SUMMON, E_PVPMODE }

/// <summary>Settings that are loaded and saved with the others, though nothing in the game acts on them.</summary>
public static partial class GameOption
{
    const int Bits = 4, BitLength = 10;

    /// <summary>From this level on nobody needs a guide.</summary>
    const int GuidedBelow = 5;

    /// <summary>
    /// Must stay above KeptOnly, which copies it on initialization: static initializers run in
    /// textual order.
    /// </summary>
    static readonly (string Key, int Default)[] keptOnly =
    [
        ("Alarm", 1), ("BitSort", 1), ("GradeSort", 1), ("MainBGCardID", 0), ("InvenSortType", 0),
        ("bAutoPlay", 0), ("bAutoSkill", 0), ("bAutoItem", 0), ("bContinuePlay", 0), ("HSceneHeartCost", 1),
        ("bIngameSpeedMode", 1), ("CombineStar_0", 1), ("CombineStar_1", 1), ("CombineStar_2", 1),
    ];

    /// <summary>By their keys.</summary>
    public static Dictionary<string, int> KeptOnly { get; } = keptOnly.ToDictionary();
    public static float Sensitivity { get; set; } = 1;
    public static int FeverGaugeValue { get; set; }

    /// <summary>The guides that have been seen, by <see cref="GUIDE_TYPE"/>.</summary>
    public static bool[] view_guilde { get; } = new bool[6];

    public static int[][] bitValue { get; } = [.. Enumerable.Range(0, Bits).Select(_ => new int[BitLength])];
    public static int[] bitType { get; } = new int[Bits];

    static void LoadSpare()
    {
        foreach (var (key, otherwise) in keptOnly) KeptOnly[key] = Kept.Get(key, otherwise);
        (Sensitivity, FeverGaugeValue) = (Kept.Get(nameof(Sensitivity), 1f), Kept.Get(nameof(FeverGaugeValue), 0));
        // From level 5 a guide counts as seen in memory only; its stored flag stays as it was.
        for (var guide = 0; guide < view_guilde.Length; guide++)
            view_guilde[guide] = PlayerData.I.UserLevel >= GuidedBelow || Flag($"view_guide_{guide}", false);
        for (var row = 0; row < Bits; row++)
        {
            bitType[row] = Kept.Get($"bitType{row}", 0);
            for (var i = 0; i < BitLength; i++) bitValue[row][i] = Kept.Get($"bitValue{row}{i}", 0);
        }
    }

    static void SaveSpare()
    {
        foreach (var (key, value) in KeptOnly) Kept.Set(key, value);
        Kept.Set(nameof(Sensitivity), Sensitivity);
    }

    public static void SaveFeverGaugeValue() => Kept.Set(nameof(FeverGaugeValue), FeverGaugeValue);

    /// <summary>
    /// The key holds the enum's number, so E_LEVELUP is view_guide_1; reordering GUIDE_TYPE would
    /// reassign stored flags.
    /// </summary>
    public static void SaveViewGuide(GUIDE_TYPE guide) => Keep($"view_guide_{(int)guide}", view_guilde[(int)guide] = true);

    public static void SaveBit(ReadOnlySpan<int> values, int index, int type)
    {
        // More than ten values throw here, before anything is stored; fewer leave the rest of the
        // row unchanged.
        values.CopyTo(bitValue[index]);
        bitType[index] = type;
        for (var row = 0; row < Bits; row++)
        {
            Kept.Set($"bitType{row}", bitType[row]);
            for (var i = 0; i < BitLength; i++) Kept.Set($"bitValue{row}{i}", bitValue[row][i]);
        }
    }

    /// <summary>
    /// Swaps in a new array for row 0, in memory until SaveBit writes all rows.
    /// </summary>
    public static void InitBit() => bitValue[0] = [1, .. new int[BitLength - 1]];

    /// <summary>
    /// Only the keys are kept, each followed by a comma: 3 and 7 become "3,7,", which LoadStory
    /// splits into "3", "7" and a last empty entry.
    /// </summary>
    public static void SaveStory(IReadOnlyDictionary<int, int> stories) =>
        Kept.Set("story", string.Concat(stories.Keys.Select(story => $"{story},")));

    public static string[] LoadStory() => Kept.Get("story", "").Split(',');
}
