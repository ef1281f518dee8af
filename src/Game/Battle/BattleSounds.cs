namespace Nivra.Game;

/// <summary>What is heard in battles, by name.</summary>
static class BattleSounds
{
    /// <summary>A hurt heroine cries out with any one of these.</summary>
    public static readonly string[] hitSoundClipNames =
        [.. new[] { 1102, 1201, 2303, 3104, 3108, 3201, 3203, 3303, 3401, 4401 }.Select(who => $"char_voice_etc_{who}_31")];

    public static readonly string[] Common =
    [
        "hit", "hit_fire", "hit_water", "hit_wind", "hit_light", "hit_dark",
        "slash", "arrow", "cast", "buff", "heal", "debuff", "miss", "fall", "revive", "ultimate",
        .. Enumerable.Range(2, DeckManager.Places - 1).Select(Felled), .. hitSoundClipNames,
    ];

    /// <summary>One skill has felled several.</summary>
    public static string Felled(int count) => Memo.Of("Kill_combo_{0}", count);

    /// <summary>What a heroine calls out when she uses a skill.</summary>
    public static string Call(int skill) => Memo.Of("char_voice_skill_{0}", skill);

    /// <summary>One of them by chance; none is silence.</summary>
    public static void PlayAny(string[] clips)
    {
        if (clips.Length > 0) Sounds.PlayOften(clips[Time.Random.Next(clips.Length)]);
    }

    public static void Prepare(CardData who)
    {
        ModelController.Prepare(who.BaseData.ReferenceID);
        if (!who.IsHeroine) return;
        foreach (var skill in who.BaseData.SkillID) Sounds.Prepare(Call(skill));
    }
}
