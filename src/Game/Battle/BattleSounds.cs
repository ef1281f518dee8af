namespace Nivra.Game;

/// <summary>What is heard in battles, by name.</summary>
static class BattleSounds
{
    public static readonly string[] Common =
    [
        "hit", "hit_fire", "hit_water", "hit_wind", "hit_light", "hit_dark", "slash", "arrow", "cast", "buff", "heal", "debuff", "miss", "fall",
        "revive", "ultimate", .. Enumerable.Range(2, DeckManager.Places - 1).Select(Felled),
    ];

    /// <summary>One skill has felled several.</summary>
    public static string Felled(int count) => Memo.Of("Kill_combo_{0}", count);

    /// <summary>What a heroine calls out when she is hit, and when she uses a skill.</summary>
    public static string Cry(CardData who) => Memo.Of("char_voice_etc_{0}_31", who.BaseData.ReferenceID);
    public static string Call(int skill) => Memo.Of("char_voice_skill_{0}", skill);

    public static void Prepare(CardData who)
    {
        if (!who.IsHeroine) return;
        Sounds.Prepare(Cry(who), Channel.Voice);
        foreach (var skill in who.BaseData.SkillID) Sounds.Prepare(Call(skill), Channel.Voice);
    }
}
