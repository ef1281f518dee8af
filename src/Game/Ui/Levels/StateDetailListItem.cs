/*
 * Draws one row of a comparison: a name, the old value, an arrow and the new value. SetUp takes
 * finished strings, while the two Compare methods format the stats of two cards, or of one aide at
 * two star counts, and call SetUp for each row. Rows and stats are matched by position.
 */
namespace Nivra.Game;

/// <summary>A value before and after a change, with its name.</summary>
public sealed class StateDetailListItem : Component
{
    readonly Label title, before, after;

    public StateDetailListItem() => Node.Add(
        Picture("panels/dark_panel", Place.Fill()),
        title = Text("", Place.Left(176, 24), align: Align.Left, color: Style.Faint),
        before = Text("", Place.Right(112, 184), align: Align.Right),
        Picture("buttons/arrow_right", Place.MiddleRight(128, 0, 32, 32), Fit.Contain),
        after = Strong("", Place.Right(100, 20), align: Align.Right, color: Style.Good));

    public void SetUp(string name, string from, string to) => (title.Text, before.Text, after.Text) = (name, from, to);

    /// <summary>Her level, attack, defence and health before and after.</summary>
    public static void Compare(ReadOnlySpan<StateDetailListItem> rows, CardData before, CardData after)
    {
        // The rows get attack, defence and health in this order, so at most three may be passed. A
        // level row needs its own SetUp, as in AffectionLevelUpPopup.
        ReadOnlySpan<(int Name, STAT_TYPE Stat)> stats = [(Texts.Attack, STAT_TYPE.ATK), (Texts.Defence, STAT_TYPE.DEF),
            (Texts.Health, STAT_TYPE.HP)];
        // The cast drops the fraction before formatting: 1234.9 is shown as 1234, where N0 alone
        // would round up to 1235.
        for (var i = 0; i < rows.Length; i++)
            rows[i].SetUp(StringTBL.GetData(stats[i].Name), $"{(int)before.GetStat(stats[i].Stat):N0}",
                $"{(int)after.GetStat(stats[i].Stat):N0}");
    }

    /// <summary>What an aide lends with more or fewer stars, in percent.</summary>
    public static void Compare(ReadOnlySpan<StateDetailListItem> rows, AideData aide, int starsBefore, int starsAfter)
    {
        // One aide is enough, since GetStat takes the stars as an argument. Only the sign is
        // appended, so 12.5 reads 12.50%.
        ReadOnlySpan<(int Name, AIDE_STAT_TYPE Stat)> stats = [(Texts.Attack, AIDE_STAT_TYPE.ATK),
            (Texts.Defence, AIDE_STAT_TYPE.DEF), (Texts.Health, AIDE_STAT_TYPE.HP)];
        for (var i = 0; i < rows.Length; i++)
            rows[i].SetUp(StringTBL.GetData(stats[i].Name), $"{aide.GetStat(stats[i].Stat, starsBefore):F2}%",
                $"{aide.GetStat(stats[i].Stat, starsAfter):F2}%");
    }
}
