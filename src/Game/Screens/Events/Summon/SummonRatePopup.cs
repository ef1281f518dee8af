namespace Nivra.Game;

/// <summary>How likely a banner brings whom, whole or in pieces. The server draws by the same numbers.</summary>
public sealed class SummonRatePopup : baseUI
{
    const int Everything = 1_000_000, PickUp = -1;

    Grid<ProbabilityData, SummonProbabilityListItem> list = null!;

    protected override void Layout(Node root) => root.Add(Popup(Texts.Rates, 672, 1000, Leave,
        list = new Grid<ProbabilityData, SummonProbabilityListItem>
        {
            Gap = new(0, 8), After = 8,
            LengthOf = row => row.cardId == 0 ? SummonProbabilityListItem.Title : SummonProbabilityListItem.Card,
        }.At(Place.Fill())));

    public override void Sample() => Apply(PlayerData.I.GetSummonMenuList().First(banner => !banner.isSelectPickUp));

    public void Apply(summon_Info banner)
    {
        list.Show(Rows(banner));
        list.GoTo(0);
        Open();
    }

    /// <summary>The guest first, then everybody else from the brightest grade down.</summary>
    public static List<ProbabilityData> Rows(summon_Info banner)
    {
        List<ProbabilityData> rows = [];
        if (banner.SummonData.Odds is not { nGradeRatio: var odds }) return rows;
        var (whole, pieces) = (odds[(int)SUMMON_GRADE_TYPE.PICKUP], odds[(int)SUMMON_GRADE_TYPE.PICKUP_P]);
        if (whole + pieces > 0)
        {
            rows.Add(new(0, Percent(whole + pieces), 0, PickUp));
            rows.Add(new(banner.Guest(), Percent(whole), Percent(pieces), PickUp));
        }
        for (var grade = 3; grade >= 0; grade--)
        {
            (whole, pieces) = (odds[2 * grade], odds[2 * grade + 1]);
            if (whole + pieces == 0) continue;
            var pool = banner.SummonData.Pool(grade);
            float all = pool.Sum(card => card.nRatio);
            rows.Add(new(0, Percent(whole + pieces), 0, grade + 1));
            rows.AddRange(pool.Select(card => new ProbabilityData(
                card.nCardID, Percent(whole / all * card.nRatio), Percent(pieces / all * card.nRatio), grade)));
        }
        return rows;

        static float Percent(float millionths) => millionths / Everything * 100;
    }
}

/// <summary>A line of the list: a grade with its whole chance, or a card with that of meeting her and that of a piece.</summary>
/// <param name="cardId">0 for the title of a grade.</param>
/// <param name="grade">Of a title from 1, of a card from 0; -1 for the banner's guest.</param>
public sealed record ProbabilityData(int cardId, float charRate, float pieceRate, int grade);
