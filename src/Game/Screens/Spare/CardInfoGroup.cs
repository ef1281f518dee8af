/*
 * Builds a column of four rows and keeps the value label of each in an array indexed by stat.
 * Apply then writes a card's numbers through that array, so it needs no knowledge of how the rows
 * are ordered on screen.
 */
namespace Nivra.Game;

/// <summary>The stats of a card, one below the other; those of a result shine.</summary>
public sealed class CardInfoGroup : Component
{
    public const float Height = 216;

    static readonly (STAT_TYPE Stat, int Name)[] shown =
    [
        (STAT_TYPE.ATK, Texts.Attack), (STAT_TYPE.DEF, Texts.Defence), (STAT_TYPE.HP, Texts.Health), (STAT_TYPE.SPD, Texts.Speed),
    ];

    /// <summary>By their stat.</summary>
    readonly Label?[] StatList = new Label?[(int)STAT_TYPE.MAX];

    public CardInfoGroup()
    {
        Node.Place = Place.At(0, 0, 256, Height);
        Node.Add(Column(Place.Fill(), gap: 8, parts: [.. shown.Select(row => Group(Place.Top(48),
            Picture("panels/dark_panel", Place.Fill()),
            Text(row.Name, Place.Left(120, 16), Style.Small, align: Align.Left, color: Style.Faint),
            StatList[(int)row.Stat] = Strong("", Place.Right(112, 16), align: Align.Right)))]));
    }

    public void Apply(CardData card, bool bResult)
    {
        var color = Colors.Read(bResult ? "15baff" : "FFEBEF");
        // Stats without a row have a null entry and are passed over. The cast drops any fraction
        // before the digits are grouped.
        for (var stat = 0; stat < StatList.Length; stat++)
            if (StatList[stat] is { } label) (label.Color, label.Text) = (color, $"{(int)card.GetStat((STAT_TYPE)stat):n0}");
    }
}
