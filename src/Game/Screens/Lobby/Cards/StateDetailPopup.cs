/*
 * Lists a card's stats in a popup, each with its full value and the added part in brackets. One
 * static table drives it all: Layout makes a line for each entry and keeps its two labels, and
 * Apply writes the card's numbers into them by the same index before it opens the popup.
 */
namespace Nivra.Game;

/// <summary>All eight stats of a card, and how much of each was added to what she has by herself.</summary>
public sealed class StateDetailPopup : baseUI
{
    /// <summary>
    /// The order here is the order on screen, and the index ties an entry to its labels. A new
    /// entry needs no other change, as the arrays take their length from here.
    /// </summary>
    static readonly (string Icon, STAT_TYPE Stat, bool Percent)[] rows =
    [
        ("skills/attack_up", STAT_TYPE.ATK, false), ("skills/defence_up", STAT_TYPE.DEF, false),
        ("skills/heal", STAT_TYPE.HP, false), ("skills/speed_up", STAT_TYPE.SPD, false),
        ("skills/critical_up", STAT_TYPE.CRI, true), ("skills/critical_damage_up", STAT_TYPE.CRI_DMG, true),
        ("skills/evasion_up", STAT_TYPE.DDG, true), ("skills/accuracy_up", STAT_TYPE.ACC, true),
    ];

    readonly Label[] values = new Label[rows.Length], bonuses = new Label[rows.Length];

    protected override void Layout(Node root) => root.Add(Popup(Texts.Stats, 608, 632, Leave,
        Column(Place.Fill(), gap: 8, parts: [.. rows.Select((row, i) => Group(Place.Top(56),
            Picture("panels/dark_panel", Place.Fill()),
            Picture(row.Icon, Place.MiddleLeft(16, 0, 40, 40), Fit.Contain),
            Text(AideData.GetStateTypeText(row.Stat), Place.Fill(left: 72), align: Align.Left, color: Style.Faint),
            values[i] = Strong("", Place.Right(160, 152), align: Align.Right),
            bonuses[i] = Text("", Place.Right(124, 20), Style.Small, Align.Right, Style.Good)))])).Explains(Leave));

    public override void Sample() => Apply(InventoryManager.I.Invenlist.First(card => card.Star > 0));

    public void Apply(CardData card)
    {
        for (var i = 0; i < rows.Length; i++)
        {
            var (stat, percent) = (rows[i].Stat, rows[i].Percent);
            var (value, bonus) = ((int)card.GetStat(stat), (int)card.GetAddtiveStat(stat));
            values[i].Text = percent ? $"{value:F1}%" : $"{value:N0}";
            // A stat without an addition shows no brackets. An added 1250 reads (+1,250), and 15
            // on a percent stat reads (+15.0%).
            bonuses[i].Text = bonus == 0 ? "" : percent ? $"(+{bonus:F1}%)" : $"(+{bonus:N0})";
        }
        OnEnter();
    }
}
