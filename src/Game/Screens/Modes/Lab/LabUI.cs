/*
 * Shows one lab at a time and raises its level for a price. Lab.currentLabType says which one, and
 * Levels, Current and the texts all follow from it, so it has to be set before OnReveal draws the
 * page. A press on the button goes through OnClickLevelUp to the manager, whose callback leads to
 * ReceiveLevelUpResult, which shows old and new values side by side and draws the page again.
 */
namespace Nivra.Game;

/// <summary>Two labs that last: one strengthens every heroine, one lets more gather while the player is away.</summary>
public sealed partial class LabUI : baseUI
{
    /// <summary>
    /// Indexed by eLabType and by the number of the tab, so the order here has to match both. The
    /// names in Stats stand in the order of the values in a table row.
    /// </summary>
    static readonly (int Title, int About, string Icon, int[] Stats)[] labs =
    [
        (Texts.StrengthLab, Texts.AboutStrengthLab, "places/lab_flask_power",
            [Texts.LabAttack, Texts.LabDefence, Texts.LabHealth]),
        (Texts.ResourceLab, Texts.AboutResourceLab, "places/lab_flask_luck", [Texts.Gold, Texts.Stardust, Texts.StarSeed]),
    ];

    static LabManager Lab => LabManager.I;

    /// <summary>
    /// Makes a new list at each reading, so OnReveal keeps one in a local.
    /// </summary>
    static List<LabReferenceData> Levels =>
        Lab.currentLabType == eLabType.Enhance ? [.. LabEnchanceTBL.GetData()] : [.. LabResourceTBL.GetData()];

    /// <summary>The row of the player's level; beyond the table, its last one.</summary>
    static int Current => Math.Max(0, Math.Min(LabManager.LevelOf(Lab.currentLabType), Levels.Count) - 1);

    public override void Sample() => Apply();

    public void Apply()
    {
        Lab.currentLabType = eLabType.Enhance;
        Open();
    }

    protected internal override void OnReveal()
    {
        var (lab, levels) = (labs[(int)Lab.currentLabType], Levels);
        tabs.Selected = (int)Lab.currentLabType;
        (title.Text, about.Text, flask.Sprite) = (Say(lab.Title), Say(lab.About), lab.Icon);
        // Current is 0 even for an empty table, so reading a row would fail without this.
        if (levels.Count == 0) return;
        var row = levels[Current];
        level.Text = Say(Texts.Level, row.ReferenceID);
        for (var i = 0; i < stats.Length; i++) stats[i].SetUp(Say(lab.Stats[i]), row.Stats[i]);
        cost.SetUp(new(row.CostItemType, row.CostItemID));
        // Levels count from 1 and rows from 0: with 10 rows, level 10 is row 9, and nothing is
        // left to buy.
        topLevel.On = Current == levels.Count - 1;
        price.On = !topLevel.On;
        var held = ItemInvenManager.I.GetItemCount(row.CostItemID);
        owned.Text = $"{UIUtil.GetValueToString(held)} / {UIUtil.GetValueToString(row.CostItemCount)}";
        owned.Color = Lab.IsIssueLevelUp() ? Style.Ink : Style.Bad;
    }

    void SelectGroup(int lab)
    {
        // Comes first, as OnReveal reads the lab from here.
        Lab.currentLabType = (eLabType)lab;
        result.Hide();
        Bubble();
        OnReveal();
        IssueMark.CheckAll();
    }

    void Bubble()
    {
        flask.Node.Scale = new(.8f);
        flask.Node.ScaleTo(1, .35).Ease(Ease.OutBack);
    }

    void OnClickLevelUp()
    {
        // Taken before the request, because Current points at the new row once the level has
        // risen. It is null only for an empty table.
        var before = Levels.ElementAtOrDefault(Current);
        if (!Lab.LevelUp(worked => { if (worked) ReceiveLevelUpResult(before!); }))
            GlobalUI.ShowShortMessage(Say(Texts.TooFewMaterials));
    }

    void ReceiveLevelUpResult(LabReferenceData before)
    {
        var after = Levels[Current];
        changes[0].SetUp(Say(Texts.LabLevel), $"{before.ReferenceID}", $"{after.ReferenceID}");
        // Entry 0 holds the level, so bonus i goes to entry i + 1.
        for (var i = 0; i < stats.Length; i++)
            changes[i + 1].SetUp(Say(labs[(int)Lab.currentLabType].Stats[i]),
                LabStat.Percent(before.Stats[i]), LabStat.Percent(after.Stats[i]));
        stars.PlayOnce();
        Bubble();
        result.Show();
        OnReveal();
    }

    /// <summary>
    /// The popup with the result is dismissed first, and its answer tells the caller whether there
    /// was one to close.
    /// </summary>
    protected override bool CloseInnerPage() => result.Dismiss();
}
