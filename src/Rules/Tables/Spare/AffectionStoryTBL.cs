/*
 * Reads the lines of affection dialogues, which link to one another by id.
 */
namespace Nivra.Rules;

public enum Affection_Dlg_Type { None, Selection }

public sealed class AffectionStoryTBL() : AbstactReferenceContainer<AffectionStoryTBL, AffectionStoryReferenceData>(
    row => new(row));

public sealed class AffectionStoryReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);
    public readonly Affection_Dlg_Type DlgType = (Affection_Dlg_Type)row.Int(2);
    /// <summary>
    /// Two answers from columns 3 and 4. NextDlgID takes columns 5 and 6, so answer i pairs with
    /// NextDlgID[i].
    /// </summary>
    public readonly int[] SelectStringID = row.Ints(3, 2);
    public readonly int[] NextDlgID = row.Ints(5, 2);
    public readonly bool IsEnd = row.Flag(7);
    public readonly int CharID = row.Int(8);
    public readonly int CharNameID = row.Int(9);
    public readonly int BaseStringID = row.Int(11);
}
