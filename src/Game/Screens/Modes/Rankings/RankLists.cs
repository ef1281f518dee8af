namespace Nivra.Game;

/// <summary>Players by rank, the player himself below them; or what the ranks earn, his own marked.</summary>
sealed class RankLists : Component
{
    readonly RankLineCell own = new();
    readonly Node panel;
    readonly Grid<RankLine, RankLineCell> lines;
    readonly Grid<RankReward, RankRewardCell> rewards;
    readonly Label empty;

    public RankLists() => Node.Add(
        panel = Panel(Place.Fill(),
            lines = List<RankLine, RankLineCell>(Place.Fill(8, 4, 8, 4), RankLineCell.Height),
            rewards = List<RankReward, RankRewardCell>(Place.Fill(8, 4, 8, 4), RankRewardCell.Height),
            empty = Text(Texts.NoRecord, Place.Fill(), color: Style.Faint)),
        own.At(Place.Bottom(RankLineCell.Height, side: 8)));

    public void Show(IEnumerable<RankLine> players, RankLine? mine = null)
    {
        Arrange(withRewards: false, withOwn: mine != null);
        if (mine != null) own.Show(mine);
        lines.Show([.. players]);
        lines.GoTo(0);
        empty.Node.On = lines.Items.Count == 0;
    }

    /// <param name="mine">The player's row; -1 without a rank.</param>
    /// <param name="align">Where his row comes to lie: 0 at the top.</param>
    public void Show(IEnumerable<RankReward> rows, int mine, float align = .5f)
    {
        Arrange(withRewards: true, withOwn: false);
        rewards.Show([.. rows]);
        rewards.Selected = mine;
        rewards.GoTo(Math.Max(0, mine), align);
    }

    void Arrange(bool withRewards, bool withOwn)
    {
        (rewards.Node.On, lines.Node.On, own.Node.On, empty.Node.On) = (withRewards, !withRewards, withOwn, false);
        panel.Place = Place.Fill(bottom: withOwn ? RankLineCell.Height + 12 : 0);
    }
}
