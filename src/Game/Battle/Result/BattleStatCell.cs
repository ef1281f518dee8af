/*
 * Draws the three kinds of line in the statistics list with one kind of cell. The constructor lays
 * three groups over one another, for a side's header, the column headings and a card, and Show
 * turns on the one that fits the BattleStat and fills it. Headings, bars and totals share one
 * index, which is also the value of eBattleStatsRecordType.
 */
namespace Nivra.Game;

/// <summary>Draws any line of the battle statistics.</summary>
sealed class BattleStatCell : Cell<BattleStat>
{
    /// <summary>
    /// With 8 between them, the three columns begin at 100, 272 and 444, and the last ends at 608.
    /// </summary>
    const float Column = 164;

    /// <summary>
    /// The order must follow eBattleStatsRecordType from 0 on, because Show casts the index to it.
    /// </summary>
    static readonly string[] bars = ["panels/bar_fill_gold", "panels/bar_fill_green", "panels/bar_fill_red"];
    static readonly int[] headings = [Texts.Dealt, Texts.Healed, Texts.Taken];

    readonly Node side, columns, stat;
    readonly Image ground, power, frame;
    readonly ContentsUserInfo portrait = new();
    readonly Label name, strength, outcome;
    readonly CardInfoUI card = new();
    readonly (Label Value, Image Bar)[] values = new (Label, Image)[3];

    public BattleStatCell()
    {
        Node.Add(Pressable(Place.Fill(), () => Grid.Choose(Index)),
            side = Group(Place.Fill(top: 8), ground = Picture("panels/list_row", Place.Fill()),
                portrait.At(Place.MiddleLeft(8, 0, 80, 80)),
                name = Strong("", Place.TopLeft(100, 12, 320, 32), align: Align.Left),
                power = Picture("", Place.TopLeft(100, 46, 28, 28), Fit.Contain),
                strength = Text("", Place.TopLeft(134, 46, 200, 28), Style.Small, Align.Left, Style.Gold),
                frame = Picture("", Place.MiddleRight(16, 0, 136, 56)),
                outcome = Strong("", Place.MiddleRight(36, 0, 96, 44))),
            columns = Group(Place.Fill()),
            stat = Group(Place.Fill(top: 4, bottom: 4), card));
        card.Node.Place = Place.MiddleLeft(6, 0, 84, 105);
        // The groups lie over the pressable area, so they must let touches through for the whole
        // line to choose its index.
        side.Touchable = columns.Touchable = stat.Touchable = false;
        for (var i = 0; i < values.Length; i++)
        {
            var left = 100 + i * (Column + 8);
            columns.Add(Text(headings[i], Place.TopLeft(left, 0, Column, 36), Style.Small, color: Style.Faint));
            // The bar is inset by 3 on each side, which leaves its background as a rim.
            stat.Add(Picture("panels/bar_back", Place.TopLeft(left, 54, Column, 22)),
                values[i].Bar = Picture(bars[i], Place.TopLeft(left + 3, 57, Column - 6, 16)),
                values[i].Value = Text("", Place.TopLeft(left, 24, Column, 32)));
        }
    }

    public override void Show(BattleStat item)
    {
        (side.On, stat.On, columns.On) = (item.Name != null, item.Card != null, item is { Name: null, Card: null });
        if (item.Name != null)
        {
            // Level 0 means there is none to show, and the name stands alone.
            name.Text = item.Level > 0 ? $"<color=#00EFFF>Lv.{item.Level}</color> {item.Name}" : item.Name;
            portrait.Node.On = item.Portrait > 0;
            // The level already stands before the name, so the portrait leaves it out.
            if (item.Portrait > 0) portrait.SetUser(0, item.Portrait, item.FrameID, item.Level, showLevel: false);
            power.Sprite = item.IsMine ? "common_icon_power_ally" : "common_icon_power_enemy";
            strength.Text = UIUtil.GetValueToString(item.Power);
            (outcome.Text, outcome.Color) = (StringTBL.GetData(item.Won ? Texts.Won : Texts.Lost), Tints.Result(item.Won));
            ground.Color = Tints.Result(item.Won);
            (frame.Sprite, frame.FlipX) = item.Won
                ? ("stageprep_power_deco_frame_blue", false)
                : ("stageprep_power_deco_frame_red", true);
        }
        // Headers and headings end here; the card's old values stay, but their group is off.
        if (item.Card is not { } fighter) return;
        card.SetUp(fighter.CardData);
        for (var i = 0; i < values.Length; i++)
        {
            // The bar shows the card's share of its side: 300 of 1200 fills a quarter. A total of
            // 0 gives an empty bar, where dividing would give no number.
            var value = fighter.GetValue((eBattleStatsRecordType)i);
            (values[i].Value.Text, values[i].Bar.Fill) =
                (UIUtil.GetValueToString(value), item.Totals[i] > 0 ? (float)value / item.Totals[i] : 0);
        }
    }
}
