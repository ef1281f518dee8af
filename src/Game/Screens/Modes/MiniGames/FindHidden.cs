/*
 * Lays out the picture with the cards below it, and uncovers a card when its thing is found. A
 * touch on a thing goes from the picture to OnClick_Find in FindGame, which calls Mark the first
 * time only and counts towards the win.
 */
namespace Nivra.Game;

/// <summary>
/// One picture, and a card for each of the six things that hide in it: its name, and its shadow until it is found.
/// </summary>
sealed class FindHidden : FindGame
{
    readonly CrowdedPicture picture;
    readonly Dictionary<int, (Image Ground, Image Thing, Node Done)> cards = [];

    public FindHidden(FindPage page) : base(HiddenThings.Sought)
    {
        // Missed is wrapped in a lambda because the scene sets it after this constructor has run;
        // passing it directly would keep the empty default.
        Node.Add(picture = new CrowdedPicture(page, OnClick_Find, () => Missed()).At(Place.TopMiddle(0, 0, Width, Width)));
        foreach (var (i, thing) in page.Sought.Index())
        {
            var (ground, shape, done) = cards[thing.Thing] = (
                Picture("panels/list_row", Place.Fill()),
                Picture(thing.Sprite, Place.TopMiddle(0, 20, 104, 104)),
                Picture("marks/done", Place.TopRight(16, 16, 44, 44), Fit.Contain).Node);
            shape.Color = Style.Shade.Fade(.85f);
            done.Hide();
            // Three cards to a row: the fifth, i = 4, gets column 0, the middle, and lies 196
            // below the first row.
            Node.Add(Group(Place.TopMiddle((i % 3 - 1) * 236, Width + Style.Gap + i / 3 * 196, 232, 192), ground, shape, done,
                Text(HiddenThings.Names + thing.Thing, Place.Bottom(40, up: 20, side: 16))));
        }
    }

    protected override void Mark(int thing)
    {
        picture.Mark(thing);
        var (ground, shape, done) = cards[thing];
        (ground.Sprite, shape.Color, shape.Node.Scale) = ("panels/list_row_selected", Color.White, new(1.5f));
        // Settles from the size of 1.5 set just above.
        shape.Node.ScaleTo(1, .3).Ease(Ease.OutBack);
        done.Show();
    }
}
