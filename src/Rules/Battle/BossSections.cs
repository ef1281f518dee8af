namespace Nivra.Rules;

/// <summary>
/// A boss's HP in sections: full ones of the standard size below a first, smaller one, or in the training centre the
/// levels of its table. The bar on screen is cut differently, see <see cref="BossBar"/>.
/// </summary>
public sealed class BossSections
{
    readonly bool training;
    readonly int standard;

    public BossSections(int hp, eGameMode mode)
    {
        training = mode == eGameMode.TrainingCenter;
        if (training)
        {
            Max = Remaining = TrainingTBL.GetCount();
            CurHP = MaxHP = TrainingTBL.GetPoint(0);
            return;
        }
        standard = DefaultDataTBL.GetData(DefaultData.boss_hp_standard_value);
        if (standard <= 0) standard = hp;
        Max = Remaining = hp / standard;
        CurHP = MaxHP = hp % standard;
    }

    public int Max { get; }
    public int Remaining { get; private set; }
    public int CurHP { get; private set; }
    public int MaxHP { get; private set; }

    public void Lose(int amount)
    {
        var rest = CurHP - amount;
        if (Remaining > 0 && rest <= 0)
        {
            Remaining--;
            var carry = amount - CurHP;
            if (training)
            {
                TrainingTBL.CalcPoint(Math.Min(Max - Remaining, Max - 1), carry, out var remaining, out var size, out var inside);
                (Remaining, MaxHP, rest) = (remaining, size, size - inside);
            }
            else
            {
                MaxHP = standard;
                Remaining = Math.Max(0, Remaining - carry / standard);
                rest = standard - carry % standard;
            }
        }
        CurHP = Math.Max(0, rest);
    }
}
