/*
 * Gives the combo and hit numbers of a step, where the step is the row's id and a missing row
 * counts as 0.
 */
namespace Nivra.Rules;

public sealed class ComboTBL() : AbstactReferenceContainer<ComboTBL, ComboReferenceData>(row => new(row))
{
    public static int GetDataCombo(int step) => GetData(step)?.combo ?? 0;

    public static int GetDataHit(int step) => GetData(step)?.hit ?? 0;
}

public sealed class ComboReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly int combo = row.Int(1);
    public readonly int hit = row.Int(2);
}
