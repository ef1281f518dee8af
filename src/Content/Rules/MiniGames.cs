/*
 * Builds the books, pages and rewards of three picture games, thirty pages for each. Write first
 * sets up the tables, then the books, the names of hidden things and their hiding spots, and last
 * goes through the pages, adding one row to each game under the same id and with the same rewards.
 * View chooses picture and crop from a running turn, and nothing is left to chance, so the same
 * sheets give the same pages.
 */
namespace Nivra.Content;

/// <summary>Sketchbooks of ten pages for each of the three mini-games.</summary>
static class MiniGames
{
    const int Books = 3, Pages = 10, Pictures = 6, ThingNames = 119000;

    public static void Write(Tables tables)
    {
        const string Rewards = "kind,item,count,kind,item,count,kind,item,count";
        tables.New("table_find_difference_stage", "id,book," + Rewards + ",picture,top,tile x,tile y");
        tables.New("table_find_hidden_stage",
            "id,book," + Rewards + ",thing,thing,thing,thing,thing,thing,picture,tile x,tile y");
        tables.New("table_sliding_stage", "id,book," + Rewards + ",seconds,seconds,seconds,rows,columns,empty");
        foreach (var game in (string[])["find_difference", "find_hidden", "sliding"])
        {
            // Book 1 opens at stage 204, or 207 for the sliding game, and each later book a
            // hundred further on.
            tables.New($"table_{game}_theme", "id,from stage," + Rewards + ",kind,item,count");
            for (var book = 1; book <= Books; book++)
                tables.Add($"table_{game}_theme", 100 + book, book * 100 + (game == "sliding" ? 107 : 104),
                    Reward.Item(120001, 2), Reward.Ruby(30), Reward.Item(100022, 2), Reward.Item(100021, 2));
        }
        // ToArray registers the names once; a lazy query would do it again for each page that
        // reads it.
        var things = tables.Sheet("hidden").Select(thing =>
            tables.Text("table_ui_string", ThingNames + thing.Int("id"), thing["ko"], thing["en"])).ToArray();

        tables.New("table_hiding_spot", "id,picture,spot,thing,sprite,x,y,size,turn,foot");
        foreach (var (i, spot) in tables.Sheet("hiding").Index())
            tables.Add("table_hiding_spot", i + 1, spot.Int("picture"), spot.Int("spot"), spot.Int("thing"),
                "things/" + spot["drawing"], spot.Int("x"), spot.Int("y"), spot.Int("size"), spot.Int("turn", least: -180),
                spot.Int("foot"));

        for (var book = 1; book <= Books; book++)
            for (var page = 1; page <= Pages; page++)
            {
                // Book 2, page 3 has id 10203 and n = 13; n counts through all books and drives
                // rewards, pictures and board size.
                int id = (100 + book) * 100 + page, n = (book - 1) * Pages + page;
                var rewards =
                    $"{Reward.Ruby(10)},{Reward.Gold(1500 + 300 * n)},{(page % 5 == 0 ? Reward.Item(120001) : Reward.None)}";
                // The two games begin with different pictures.
                var (pair, single) = (View(tables, n + 8), View(tables, n - 1));
                // The two turns are nine apart, so the pictures of a page always differ: page 1
                // has 4 here and 1 in the hidden game.
                tables.Add("table_find_difference_stage", id, 100 + book, rewards, pair.Picture, pair.Top, pair.Tile);
                // Six things of fourteen, and other ones each time the same picture returns.
                var order = things.ToArray();
                // Shuffle works in place, hence the copy. The picture as seed gives the same order
                // whenever it returns, which lets the next step take a different stretch of it.
                new Random(single.Picture).Shuffle(order);
                // Page 1 takes places 0 to 5, page 7 takes 6 to 11, and page 13 takes 12 and 13
                // and goes on from 0.
                var sought = Enumerable.Range((n - 1) / Pictures * HiddenThings.Sought, HiddenThings.Sought)
                    .Select(i => order[i % order.Length]);
                tables.Add("table_find_hidden_stage", id, 100 + book, rewards, string.Join(',', sought),
                    single.Picture, single.Tile);
                var (rows, columns) = n switch { <= 6 => (3, 3), <= 16 => (4, 3), _ => (4, 4) };
                // Twelve seconds for each field: 108, 216 and 324 on a board of 3×3. The empty
                // field is the last one, counted from 0.
                int time = rows * columns * 12;
                tables.Add("table_sliding_stage", id, 100 + book, rewards, time, time * 2, time * 3,
                    rows, columns, rows * columns - 1);
            }
    }

    /// <summary>
    /// The pictures come in turn, each time with another of their sights in the middle: where the band of a pair begins,
    /// and how far the picture is moved on the page's tile of 324×164.
    /// </summary>
    static (int Picture, int Top, string Tile) View(Tables tables, int turn)
    {
        const int Side = HidingSpotTBL.Side, Band = HiddenThings.PairHeight, Shrunk = 540;
        var picture = turn % Pictures + 1;
        var sights = tables.Sheet("sights").Where(sight => sight.Int("picture") == picture).ToArray();
        // Counts from the end: turns 0 to 5 take the last sight of their picture, 6 to 11 the one
        // before. A picture without sights would divide by zero.
        var sight = sights[^(1 + turn / Pictures % sights.Length)];
        // Scales the sight to the shrunken picture and centres it, but never past an edge, so the
        // tile stays covered. A sight at 270 gives -108 across and -188 down.
        int Moved(string axis, int tile) => -Math.Clamp(sight.Int(axis) * Shrunk / Side - tile / 2, 0, Shrunk - tile);
        return (picture, Math.Clamp(sight.Int("y") - Band / 2, 0, Side - Band), $"{Moved("x", 324)},{Moved("y", 164)}");
    }
}
