namespace Nivra.Rules;

/// <summary>Stages that follow one another through themes.</summary>
public abstract class CampaignStageTBL<TTable, TRow>(Func<TableRow, TRow> read) : AbstactReferenceContainer<TTable, TRow>(
    read, group: stage => stage.ThemaIndex, order: stage => stage.SubIndex, guard: Guard.Plain, unique: true)
    where TTable : CampaignStageTBL<TTable, TRow>, new()
    where TRow : CampaignStage
{
    /// <summary>The stages of a theme from first to last.</summary>
    public static IReadOnlyList<TRow> GetSubStageList(int thema) => I.Group(thema) ?? None;

    /// <summary>-1 when there is no such stage.</summary>
    public static int GetNextStageIndex(int stage) => GetData(stage)?.NextStageID ?? -1;

    public static int GetFirstStageID() => I.Rows is [var first, ..] ? first.ReferenceID : 0;

    public static int GetMaxThemaIndex() => I.Rows.Select(stage => stage.ThemaIndex).DefaultIfEmpty().Max();
}

public abstract class CampaignStage(TableRow row)
{
    /// <summary>In the campaign theme times 100 plus place: 305 is stage 3-5. Hard stages are 10000 higher.</summary>
    public readonly int ReferenceID = row.Int(0);

    /// <summary>Normal stages name the number of their theme, hard ones the id of its row.</summary>
    public readonly int ThemaIndex = row.Int(1);

    public readonly int SubIndex = row.Int(2);

    /// <summary>0 on the very last.</summary>
    public readonly int NextStageID = row.Int(3);
}
