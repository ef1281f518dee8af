/*
 * Builds one page with samples of buttons, switches, fields, bars, item slots and stars, mostly
 * with callbacks that do nothing or only show a message. Layout first places everything, then
 * fills what needs data: the summon rates from their table and the list with 500 numbered rows.
 * Press, Slot and Stars each make a ready sample, and Line draws one row of the list.
 */
namespace Nivra.Game;

/// <summary>All parts of which screens are made, side by side: <c>./play --screen Gallery</c>.</summary>
sealed class Gallery : baseUI
{
    static readonly string[] names = ["별빛 아래에서", "A Letter from the Wind", "세린", "Twelve Steps to the Tower", "오래된 지도"];

    public override Above Above => Above.Nothing;

    protected override void Layout(Node root)
    {
        // The list and the rates are kept in locals because they are placed in the page first and
        // filled after it.
        var list = List<int, Line>(Place.Top(256, down: 88), 96);
        var rates = new SummonRateItemFiller().At(Place.Top(184, down: 1008, side: 32));
        root.Add(Page("모든 부품", this, parts: [
            Tabs(Place.Top(72, down: 8, side: 16), _ => { }, "니브라", "Aides", "Items"),
            Panel(Place.Top(264, down: 80, side: 16), list.At(Place.Fill(8, 4, 8, 4))),
            Row(Place.Top(72, down: 368, side: 16), parts: [Press(Look.Primary), Press(Look.Secondary), Press(Look.Gold)]),
            Row(Place.Top(72, down: 456, side: 16), parts: [Press(Look.Confirm), Press(Look.Danger), Press(Look.Plain)]),
            Row(Place.Top(56, down: 552, side: 16), gap: 24, parts: [
                Switch(Place.At(0, 0, 112, 56), _ => { }), CheckBox("한 번에", Place.At(0, 0, 160, 56), _ => { }),
                Slide(Place.At(0, 0, 256, 24), _ => { })]),
            Field("이름을 적어 주세요", Place.Top(72, down: 632, side: 16), 12),
            Bar("gold", Place.Top(32, down: 728, side: 16)),
            Bar("sky", Place.Top(24, down: 776, side: 16), text: false),
            Row(Place.Top(112, down: 824, side: 16), parts: [
                Slot(REWARD_ITEM_TYPE.GOLD, 0, 120000),
                Slot(REWARD_ITEM_TYPE.CARD, 1102, 10),
                Slot(REWARD_ITEM_TYPE.AIDE, 20001, 1),
                Slot(REWARD_ITEM_TYPE.ITEM, 180001, 12),
                Slot(REWARD_ITEM_TYPE.ITEM, 170130, 1)]),
            Row(Place.Top(48, down: 960, side: 16), parts: [Stars(3, 5), Stars(9, 9), Stars(12, 12)]),
            rates,
            Text("Small print says what happens if nothing else does.", Place.Top(24, down: 800),
                Style.Small, color: Style.Faint)]));
        // Without a list for summon 1 the loop runs over nothing and the rates stay empty.
        foreach (var row in summon_characterTBL.GetSummonCharacterList(1) ?? [])
        {
            // A share in percent: a ratio of 5 in a total of 200 gives 2.5. Starting with 100f
            // makes the division one of floats, so the fraction isn't cut off.
            row.Rate = 100f * row.ratio / summon_characterTBL.GetTotalRatio(1);
            rates.AddCardData(row);
        }
        rates.RefreshItems();
        list.Chosen = index => list.Selected = index;
        list.Show([.. Enumerable.Range(0, 500)]);
        // This searches below the root, so it has to come after the page was added; without a bar
        // nothing happens.
        root.GetBelow<UI_ProgressBar>()?.SetProgress(3, 5);
    }

    static UI_Button Press(Look look) =>
        Button($"{look}", look, Place.At(0, 0, 208, Style.ButtonHeight), () => GlobalUI.ShowShortMessage($"{look}"));

    static UI_ItemInfo Slot(REWARD_ITEM_TYPE kind, int id, long count)
    {
        var slot = new UI_ItemInfo();
        slot.SetUp(new(kind, id, count));
        return slot;
    }

    static UI_StarInfo Stars(int star, int most)
    {
        var stars = new UI_StarInfo(32);
        stars.SetStar(star, most);
        return stars;
    }

    sealed class Line : Cell<int>
    {
        readonly Image ground;
        readonly Label name;

        /// <summary>
        /// Pressing reports the row's index to the grid, whose Chosen handler in Layout then moves
        /// the selection.
        /// </summary>
        public Line() => Node.Add(Pressable(Place.Fill(), () => Grid.Choose(Index),
            ground = Picture("", Place.Fill()), name = Text("", Place.Fill(left: 32, right: 32), align: Align.Left)));

        public override void Show(int item)
        {
            // Both cases set a sprite, so a row that loses its selection also loses the look of it
            // when shown again.
            ground.Sprite = Selected ? "panels/list_row_selected" : "panels/list_row";
            // Five names serve all rows by remainder: item 7 shows as number 8 with the name at
            // index 2. Items must not be negative, or the index would be too.
            name.Text = $"{item + 1}. {names[item % names.Length]}";
        }
    }
}
