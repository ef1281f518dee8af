namespace Nivra.Rules;

/// <summary>
/// A boss's HP as the screen shows it: one bar for each of several equal sections, or for each level of the training centre.
/// </summary>
public readonly struct BossBar
{
    readonly int maxHP;
    readonly int count;
    readonly int size;

    public BossBar(int maxHP, eGameMode mode)
    {
        this.maxHP = maxHP;
        if (mode == eGameMode.TrainingCenter)
        {
            count = TrainingTBL.GetCount();
            return;
        }
        var standard = DefaultDataTBL.GetData(DefaultData.boss_hp_standard_value);
        count = standard > 0 ? maxHP / standard : 0;
        size = count > 0 ? maxHP / count + maxHP % count : maxHP;
    }

    /// <summary>
    /// Sections left with this much HP, the HP in the current one, and its size. Level: from 1, for the training centre.
    /// </summary>
    public (int Left, int Current, int Size, int Level) At(int hp)
    {
        if (size > 0)
            return hp >= maxHP ? (count, size, size, 1) : (hp / size, hp % size, size, 1);
        TrainingTBL.CalcPoint(0, maxHP - hp, out var left, out var width, out var inside);
        return (left, Math.Max(0, width - inside), width, Math.Min(count - left + 1, count));
    }
}
