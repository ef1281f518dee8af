namespace Nivra.Rules;

public enum eLabType { Enhance, Resource }

/// <summary>The two labs: one strengthens every heroine, one the idle reward. Their levels are the player's.</summary>
public sealed class LabManager : Singleton<LabManager>
{
    /// <summary>The lab on screen.</summary>
    public eLabType currentLabType { get; set; }

    public override void Init() => currentLabType = eLabType.Enhance;

    public static int LevelOf(eLabType lab) =>
        lab == eLabType.Enhance ? PlayerData.I.EnchanceLabLevel : PlayerData.I.ResourceLabLevel;

    /// <summary>The lab can be raised now.</summary>
    public static bool IsIssue(eLabType lab)
    {
        var isEnhance = lab == eLabType.Enhance;
        var level = LevelOf(lab);
        if (level >= (isEnhance ? LabEnchanceTBL.GetDataCount() : LabResourceTBL.GetDataCount())) return false;
        LabReferenceData? row = isEnhance ? LabEnchanceTBL.GetData(level) : LabResourceTBL.GetData(level);
        return row == null || ItemInvenManager.I.GetItemCount(row.CostItemID) >= row.CostItemCount;
    }

    public bool IsIssueLevelUp() => IsIssue(currentLabType);

    public bool IsIssue() =>
        ContentsManager.IsReached(CONTENT_OPEN_STAGE_TYPE.LAB) && (IsIssue(eLabType.Enhance) || IsIssue(eLabType.Resource));

    /// <summary>False, and nothing is sent, when the lab cannot be raised.</summary>
    public bool LevelUp(Action<bool> done)
    {
        if (!IsIssueLevelUp()) return false;
        World.Requests.EnchancelabLevelUp(currentLabType, done);
        return true;
    }
}
