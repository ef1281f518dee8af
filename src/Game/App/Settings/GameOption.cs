namespace Nivra.Game;

public enum LANGUAGE { KOR, ENG }

/// <summary>How the pages of a cut-scene turn.</summary>
public enum CutSceneType { Default, Auto, Skip }

/// <summary>What can be put off until tomorrow.</summary>
public enum TODAY_TYPE { NOTICE, HOTDEAL, FIRST_BUY }

/// <summary>
/// What the player chose. The options of this device are kept by <see cref="SaveOption"/>, so that a popup can try them out;
/// what belongs to the player who is logged in is kept as soon as it is set.
/// </summary>
public static partial class GameOption
{
    /// <summary>Louder music would drown the voices.</summary>
    public const float BGMMaxValue = .4f, EffectMaxValue = .5f;

    const int AlwaysThere = 3303;

    static ISettings Kept => World.Settings;

    // ---- this device ----

    public static bool BGM_Mute { get; set; }
    public static bool EFFECT_Mute { get; set; }
    public static bool VOICE_Mute { get; set; }

    /// <summary>0 to <see cref="BGMMaxValue"/>; the other two to <see cref="EffectMaxValue"/>.</summary>
    public static float BGMVolume { get; set; } = BGMMaxValue;
    public static float EffectVoluem { get; set; } = EffectMaxValue;
    public static float VoiceVoluem { get; set; } = EffectMaxValue;

    /// <summary>Battles show the pictures of skills, and what flies from one fighter to another.</summary>
    public static bool bSkillEffect { get; set; } = true;
    public static bool bProjectile { get; set; } = true;

    /// <summary>A message of the system when the idle reward is full.</summary>
    public static bool bRewardPush { get; set; } = true;

    public static bool bEnableContentsPush { get; private set; } = true;
    public static bool bEnableAdPush { get; private set; } = true;
    public static bool bEnableAdNightPush { get; private set; } = true;

    /// <summary>Nobody has started the game on this device yet.</summary>
    public static bool FirstEnter { get; set; } = true;

    /// <summary>Fewer sparks and snowflakes.</summary>
    public static bool LowMode { get; set; }
    public static CutSceneType CutScenetype { get; set; }
    public static bool bSummonListAutoScroll { get; set; } = true;

    /// <summary>Frames in a second.</summary>
    public static int Frame { get; set; } = 50;

    public static LANGUAGE Language
    {
        get => (LANGUAGE)World.Language;
        set => World.Language = (int)value;
    }

    /// <summary>Stories go on by themselves.</summary>
    public static bool bStoryAuto
    {
        get => Flag("StoryAuto", true);
        set => Keep("StoryAuto", value);
    }

    public static void LoadOption()
    {
        (BGM_Mute, EFFECT_Mute, VOICE_Mute) = (Flag("BGMMute", false), Flag("EffectMute", false), Flag("VoiceMute", false));
        BGMVolume = Share("BGMVolume", BGMMaxValue);
        EffectVoluem = Share("EffectVoluem", EffectMaxValue);
        VoiceVoluem = Share("VoiceVoluem", EffectMaxValue);
        (bSkillEffect, bProjectile) = (Flag("SkillEffectView", true), Flag("ProjectileView", true));
        (bRewardPush, FirstEnter) = (Flag("RewardPush", true), Flag("FirstEnter", true));
        (bEnableContentsPush, bEnableAdPush, bEnableAdNightPush) =
            (Flag("ContentsPush", true), Flag("AdPush", true), Flag("NightPush", true));
        (LowMode, bSummonListAutoScroll) = (Flag("LowMode", false), Flag("bSummonListAutoScroll", true));
        CutScenetype = (CutSceneType)Math.Clamp(Kept.Get("CutSceneType", 0), 0, 2);
        Frame = Math.Clamp(Kept.Get("Frame", 50), 30, 60);
        // A new player reads what his system reads.
        var own = Device.Language == "ko" ? 0 : 1;
        if (!Kept.Has("Language")) Kept.Set("Language", own);
        Language = (LANGUAGE)Math.Clamp(Kept.Get("Language", own), 0, 1);
        LoadSpare();
        Apply();
    }

    public static void SaveOption()
    {
        Keep("BGMMute", BGM_Mute);
        Keep("EffectMute", EFFECT_Mute);
        Keep("VoiceMute", VOICE_Mute);
        Kept.Set("BGMVolume", BGMVolume = Math.Min(BGMVolume, BGMMaxValue));
        Kept.Set("EffectVoluem", EffectVoluem = Math.Min(EffectVoluem, EffectMaxValue));
        Kept.Set("VoiceVoluem", VoiceVoluem = Math.Min(VoiceVoluem, EffectMaxValue));
        Keep("SkillEffectView", bSkillEffect);
        Keep("ProjectileView", bProjectile);
        Keep("RewardPush", bRewardPush);
        Keep("FirstEnter", FirstEnter);
        Keep("LowMode", LowMode);
        Keep("bSummonListAutoScroll", bSummonListAutoScroll);
        Kept.Set("CutSceneType", (int)CutScenetype);
        Kept.Set("Frame", Frame);
        Kept.Set("Language", (int)Language);
        SaveSpare();
        Apply();
    }

    static void Apply()
    {
        Device.FrameLimit = Frame;
        Particles.Amount = LowMode ? .35f : 1;
        SoundManager.SetVolumes();
    }

    /// <summary>What the platform has confirmed.</summary>
    public static void SetPushSave(bool contents, bool adverts, bool night)
    {
        Keep("ContentsPush", bEnableContentsPush = contents);
        Keep("AdPush", bEnableAdPush = adverts);
        Keep("NightPush", bEnableAdNightPush = night);
    }

    // ---- the player who is logged in ----

    /// <summary>Battles run at the higher speed.</summary>
    public static bool bAuto2XPlay
    {
        get => Flag(Mine("bAuto2XPlay"), false);
        set => Keep(Mine("bAuto2XPlay"), value);
    }

    /// <summary>The player has had a team chosen for him.</summary>
    public static bool bAutoTeam
    {
        get => Flag(Mine("bAutoTeam"), false);
        set => Keep(Mine("bAutoTeam"), value);
    }

    /// <summary>Where he lost a battle last, and what would have helped him there.</summary>
    public static string LastAdvice
    {
        get => Kept.Get(Mine("LastAdvice"), "");
        set => Kept.Set(Mine("LastAdvice"), value);
    }

    /// <summary>Entries of the contents list that the player hasn't seen today.</summary>
    public static bool bMiniGame
    {
        get => Flag(Mine("bMiniGame"), true);
        set => Keep(Mine("bMiniGame"), value);
    }

    public static bool bSubJugation
    {
        get => Flag(Mine("bSubJugation"), true);
        set => Keep(Mine("bSubJugation"), value);
    }

    /// <summary>Who stands in the lobby: some of the player's heroines, whatever the file says.</summary>
    public static IReadOnlyList<int> BackgroundCharList
    {
        get => Numbers(Kept.Get(Mine("MainCard"), "")).Where(id => InventoryManager.I.GetCardByIdx(id) is { Star: > 0 })
            .ToArray() is { Length: > 0 } chosen ? chosen : [AlwaysThere];
        set => Kept.Set(Mine("MainCard"), string.Join('|', value));
    }

    /// <summary>The lobby, and the loading screen, show the pictures that the player chose.</summary>
    public static bool bIsMainview
    {
        get => Flag(Mine("MainView"), false);
        set => Keep(Mine("MainView"), value);
    }

    public static bool bIsLoadingview
    {
        get => Flag(Mine("LoadView"), false);
        set => Keep(Mine("LoadView"), value);
    }

    public static IReadOnlyList<int> favoriteIllustList
    {
        get => Numbers(Kept.Get(Mine("FavoriteIllust"), "0"));
        set => Kept.Set(Mine("FavoriteIllust"), string.Join('|', value));
    }

    /// <summary>Sets of pictures for the background, and the one in use. None is ever empty.</summary>
    public static IReadOnlyList<IReadOnlyList<int>> BackgroundIllustList
    {
        get => [.. StoredSets.Select(set => set.Where(IsPicture).ToArray() is { Length: > 0 } known ? known : firstPictures)];
        set => Kept.Set(Mine("Illust"), string.Join('#', value.Select(deck => string.Join('|', deck))));
    }

    static readonly int[] firstPictures = [1, 2];

    static IEnumerable<IReadOnlyList<int>> StoredSets =>
        Kept.Get(Mine("Illust"), "1|2|3|4|5#1|2|3|4|5#1|2|3|4|5#1|2|3|4|5#1|2|3|4|5").Split('#').Select(Numbers);

    static bool IsPicture(int id) => IllustBGTBL.GetData(id) != null;

    public static int SelectDeck
    {
        get => Math.Clamp(Kept.Get(Mine("SelectBackgroundIllust"), 0), 0, BackgroundIllustList.Count - 1);
        set => Kept.Set(Mine("SelectBackgroundIllust"), value);
    }

    /// <summary>An update may have taken pictures away: sets with one of them begin anew. At login.</summary>
    public static void CheckBackgroundIllusts()
    {
        var count = IllustBGTBL.GetAllData().Count;
        if (Kept.Get(Mine("illustListCount"), 0) == count) return;
        BackgroundIllustList = [.. StoredSets.Select(set => set.Count > 0 && set.All(IsPicture) ? set : firstPictures)];
        Kept.Set(Mine("illustListCount"), count);
    }

    public static bool bTodayNotice(TODAY_TYPE type) => Flag(Today(type), true);

    /// <summary>Not again today.</summary>
    public static void ViewTodayNotice(TODAY_TYPE type) => Keep(Today(type), false);

    /// <summary>A new day has begun.</summary>
    public static void ResetTodayNotice()
    {
        foreach (var type in Enum.GetValues<TODAY_TYPE>()) Keep(Today(type), true);
        bMiniGame = bSubJugation = true;
    }

    static string Today(TODAY_TYPE type) => $"{PlayerData.I.UserIndex}_Today_{type}";
    static string Mine(string key) => $"{PlayerData.I.UserIndex}|{key}";

    // ---- the boxes that are ticked before a battle ----

    public static string GetBattleSkipKey(eGameMode mode, eArenaType arena = default) =>
        $"battle_skip_{mode}" + (mode == eGameMode.Pvp ? $"_{arena}" : "");

    public static string GetBattleClearKey(eGameMode mode, STAGE_DIFFICULTY_TYPE difficulty = default) =>
        $"battle_clear_{mode}" + (mode == eGameMode.Stage && difficulty == STAGE_DIFFICULTY_TYPE.HARD ? "_HARD" : "");

    public static bool CheckBattleSkip(eGameMode mode, eArenaType arena = default) =>
        Kept.Get(GetBattleSkipKey(mode, arena), 0) != 0;

    public static bool CheckBattleClear(eGameMode mode, STAGE_DIFFICULTY_TYPE difficulty = default) =>
        Kept.Get(GetBattleClearKey(mode, difficulty), 0) != 0;

    // ---- how it is written ----

    static bool Flag(string key, bool otherwise) => Kept.Get(key, otherwise ? 1 : 0) > 0;
    static void Keep(string key, bool value) => Kept.Set(key, value ? 1 : 0);
    static float Share(string key, float most) => Math.Clamp(Kept.Get(key, most), 0, most);

    /// <summary>What isn't a number is left out; an empty text is an empty list.</summary>
    static IReadOnlyList<int> Numbers(string text) =>
        [.. text.Split('|').Select(word => int.TryParse(word, out var id) ? id : -1).Where(id => id >= 0)];
}
