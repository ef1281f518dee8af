/*
 * Builds the background settings: a tab for the heroines, one for the pictures, and a popup to
 * choose the kinds of pictures. The controls call the handlers in the other half of the class,
 * which write to GameOption or fill the grids anew. The grids stay empty here until OnReveal shows
 * the tab that is chosen.
 */
namespace Nivra.Game;

public sealed partial class BackgroundSettingUI
{
    /// <summary>
    /// The cell is 160 wide and as high as the proportions of CardInfoUI ask for.
    /// </summary>
    static readonly Vector2 card = new(160, 160 * CardInfoUI.Height / CardInfoUI.Width);

    Tabs tabs = null!, decks = null!;
    Node charSetting = null!, IllustSetting = null!, sortPopup = null!, noPictures = null!;
    Filter elements = null!;
    Label text_CardCount = null!, countText = null!;
    Grid<CardCellInfo, CardSettingCell> cards = null!;
    Grid<int, IllustSettingCell> pictures = null!;
    Toggle mainToggle = null!, loadingToggle = null!, haveToggle = null!;

    protected override void Layout(Node root)
    {
        // Both panels take the same place, and OnReveal turns on one of them. The picture sets get
        // one tab for each list that GameOption holds when the page is built, counted from 1.
        root.Add(Page(Texts.Backgrounds, this, parts: [
            tabs = Tabs(Place.Top(64, side: 8), _ => OnReveal(), Texts.Heroines, Texts.BackgroundPictures),
            charSetting = Panel(Place.Fill(8, 62, 8, 8),
                elements = Filter.Elements(Place.TopLeft(16, 12, 400, 56), _ => SetCardListView()),
                text_CardCount = Text("", Place.TopRight(24, 16, 160, 48), align: Align.Right, color: Style.Gold),
                Text(Texts.AboutWhoWaits, Place.Top(36, down: 74), Style.Small, color: Style.Faint),
                cards = Grid<CardCellInfo, CardSettingCell>(Place.Fill(6, 116, 6, 4), 4, card)),
            IllustSetting = Panel(Place.Fill(8, 62, 8, 8),
                mainToggle = CheckBox(Texts.HangInLobby, Place.TopLeft(20, 20, 280, 48), SelectMainView),
                loadingToggle = CheckBox(Texts.ShowWhileLoading, Place.TopLeft(300, 20, 320, 48), SelectLoadView),
                IconButton("buttons/help", Place.TopRight(16, 18, 52, 52),
                    () => GlobalUI.ShowShortMessage(Say(Texts.HowToCollect))),
                decks = Tabs(Place.Top(60, down: 84, side: 12), SelectDeckNum,
                    [.. GameOption.BackgroundIllustList.Select((_, i) => (Words)Say(Texts.PictureSet, i + 1))]),
                haveToggle = CheckBox(Texts.OnlyMine, Place.TopLeft(20, 162, 220, 48), SetHaveList),
                countText = Text("", Place.TopLeft(240, 162, 128, 48), align: Align.Right, color: Style.Gold),
                Button(Texts.Kinds, Look.Secondary, Place.TopRight(164, 156, 144, 60), () => sortPopup.Show()),
                Button(Texts.OneAgain, Look.Plain, Place.TopRight(12, 156, 144, 60), ResetIllustList),
                pictures = Grid<int, IllustSettingCell>(Place.Fill(6, 224, 6, 4), 3, new(216, 336), 12),
                noPictures = Nothing(Texts.NoPictures))]));
        // Both handlers are static: a press changes GameOption and not the lists that the grids
        // were given.
        cards.Chosen = OnClickCell;
        pictures.Chosen = OnClickIllustCell;

        var all = IllustBGTBL.GetSortList();
        // Each kind takes 72, a box of 56 and a gap of 16, so five kinds make the popup 104 + 360
        // = 464 high.
        root.Add(sortPopup = Popup(Texts.Kinds, 520, 104 + all.Count * 72, () => sortPopup.Hide(),
            Column(Place.Fill(), gap: 16, parts: [.. all.Select(Kind)])));
        sortPopup.Hide();

        Node Kind(int kind)
        {
            // The number of a kind is at once the number of its caption and what SetSortList puts
            // into the filter.
            var box = CheckBox(kind, Place.Top(56), on => SetSortList(kind, on));
            // Ticked to match kinds, which starts with all of them, and silently, so that building
            // the popup doesn't redraw the pictures for each box.
            box.SetSilently(true);
            return box;
        }
    }
}
