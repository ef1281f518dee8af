/*
 * Runs the sliding puzzle: Prepare shows the picture and mixes it, touches slide the pieces, and
 * Finish uncovers the whole picture. SlidingBoard holds the positions and changes at once; the
 * nodes follow in Update. The field moving links the two: whoever slides a piece sets it, Update
 * clears it on arrival, and the sequences wait for that before the next slide. The history keeps
 * the slides of the mixing and of the player, so that TakeBack can undo them.
 */
namespace Nivra.Game;

/// <summary>A picture in square pieces, mixed before the player's eyes.</summary>
sealed class SlidingPuzzle : MiniGame, IUpdate
{
    const float Side = Width, Down = 72;
    const double Fade = .5;

    /// <summary>How much of the pieces' light is gone while they are mixed.</summary>
    const float Dark = .7f;

    /// <summary>In each frame a piece covers this share of the rest of its way, times the frame's seconds.</summary>
    const float Haste = 64;

    readonly SlidingBoard board;
    readonly Stack<int> history = [];
    readonly Node[] pieces;
    readonly Node cover, dusk;
    readonly Button showPicture;
    readonly float size;
    readonly int columns, rows;
    /// <summary>
    /// The piece on its way, or null when all lie still. Only one can be under way, so it must not
    /// be replaced before Update clears it.
    /// </summary>
    int? moving;
    Sequence? byItself;

    public SlidingPuzzle(SlidingPuzzleStageRefData row)
    {
        (columns, rows) = (row.m_Width, row.m_Height);
        board = new(columns, rows, row.m_EmptyIdx);
        // The longer side decides, so pieces stay square: 3 columns and 4 rows give a quarter of
        // Side, and the area is three quarters as wide.
        size = Side / Math.Max(columns, rows);
        var picture = $"sliding_puzzle_bg_{row.m_Index}";
        var area = Group(Place.At(0, 0, size * columns, size * rows), new Box { Color = Style.Shade }.At(Place.Fill()));
        Node.Add(Framed(Place.TopMiddle(0, Down, Side, Side), Picture(picture, Place.Fill()), cover = Group(Place.Fill(), area,
                dusk = new Box { Color = Style.Shade }.At(Place.At(0, 0, size * columns, size * rows)))),
            showPicture = Pressable(Place.TopMiddle(0, Down + Side + 48, 480, 168), () => { },
                Picture("buttons/round", Place.TopMiddle(0, 0, 120, 120)),
                Picture("menu/album", Place.TopMiddle(0, 18, 80, 80), Fit.Contain),
                Text(Texts.WholePicture, Place.Bottom(40))));
        pieces = [.. Enumerable.Range(0, columns * rows).Select(piece => Piece(picture, piece))];
        foreach (var piece in pieces) area.Add(piece);
        // Leaves the gap. Its node stays in the array, so that a piece's number is still its
        // index.
        pieces[board.Home].Hide();
        showPicture.Node.Hide();
        dusk.Opacity = 0;
        showPicture.OnPressed += () => area.FadeTo(0, Fade);
        showPicture.OnReleased += () => area.FadeTo(1, Fade);
    }

    /// <summary>The pieces that have slid, the last one first.</summary>
    public IEnumerable<int> History => history;

    Node Piece(string picture, int piece)
    {
        var (x, y, share) = (piece % columns, piece / columns, size / Side);
        var button = new Button { Give = 1, Sound = "" }.At(Place.At(0, 0, size, size));
        (button.Node.Name, button.Node.Position) = ($"piece_{piece}", PositionOf(piece));
        button.OnPressed = () => OnTouch(piece);
        // Cuts the piece from the middle of the picture, with rows counted from the other end.
        // With 3 columns and 4 rows share is .25, so piece 4 (x 1, y 1) starts at .125 + .25 =
        // .375 and at .25 * 2 = .5.
        var part = new Image(picture)
        {
            Part = new((1 - share * columns) / 2 + share * x, (1 - share * rows) / 2 + share * (rows - 1 - y), share, share),
        }.At(Place.Fill(2, 2, 2, 2));
        part.Node.Attach(new Mask("masks/piece"));
        button.Node.Add(part, Picture("panels/slot_rim", Place.Fill()));
        return button;
    }

    /// <summary>
    /// Measured from the centre of the area, with row 0 at the highest y. In a board of 3 by 3,
    /// cell 5 lies at (size, 0) and cell 0 at (-size, size).
    /// </summary>
    Vector2 PositionOf(int cell) => new Vector2(cell % columns - (columns - 1) / 2f, (rows - 1) / 2f - cell / columns) * size;

    public override IEnumerable<Wait> Prepare()
    {
        // A moment to see the picture whole.
        yield return Wait.For(.6);
        yield return this.Run(CoPuzzleMix());
    }

    /// <summary>In the dark: so many bright pieces that change places so quickly would flicker.</summary>
    IEnumerable<Wait> CoPuzzleMix()
    {
        dusk.FadeTo(Dark, .3);
        yield return Wait.For(.3);
        for (var i = 0; i < board.MixCount; i++)
        {
            history.Push(board.Mix(World.Random));
            // Set here and not through Slid, so the mixing makes no sound.
            moving = history.Peek();
            yield return Arrival();
        }
        dusk.FadeTo(0, .3);
        showPicture.Node.Show();
    }

    /// <summary>One piece at a time.</summary>
    void OnTouch(int piece)
    {
        // Slide must be tested last, since it changes the board: a touch while a piece moves or a
        // sequence runs must leave the board as it is.
        if (moving != null || byItself is { Running: true } || !board.Slide(piece)) return;
        history.Push(piece);
        Slid(piece);
    }

    void Slid(int piece)
    {
        Sounds.Play("snd_ui_common_selectcard");
        moving = piece;
    }

    Wait Arrival() => Wait.Until(() => moving == null);

    public void Update()
    {
        if (moving is not { } piece) return;
        var (node, goal) = (pieces[piece], PositionOf(board.CellOf(piece)));
        if (Vector2.Distance(node.Position, goal) >= 1)
        {
            // A frame of 1/128 second covers half of the way; from 1/64 second on, the limit of 1
            // puts the piece right on its goal.
            node.Position = Vector2.Lerp(node.Position, goal, Math.Min(1, Time.Delta * Haste));
            return;
        }
        (node.Position, moving) = (goal, null);
        // Asked only on arrival, so the last piece is seen in its place before the game is won.
        if (board.IsComplete) Won();
    }

    /// <summary>The pieces give way to the whole picture.</summary>
    public override IEnumerable<Wait> Finish()
    {
        showPicture.Node.Hide();
        cover.FadeTo(0, 1);
        yield return Wait.For(2);
    }

    // ---- for whoever works on it ----

    public void TestPuzzleMix() => Restart(CoPuzzleMix());

    /// <summary>Solves it by taking back every slide.</summary>
    public void TestStartAutoGame() => Restart(TakeBack());

    /// <summary>
    /// Waits for a piece that the stopped sequence left on its way; otherwise moving would be
    /// overwritten and that piece would stay between two cells.
    /// </summary>
    void Restart(IEnumerable<Wait> steps)
    {
        byItself?.Stop();
        byItself = this.Run(steps.Prepend(Arrival()));
    }

    IEnumerable<Wait> TakeBack()
    {
        // A piece slid last lies next to the gap it came from, so sliding it again takes it back:
        // 5, 2, 7 is undone as 7, 2, 5. The pops are not pushed again, and the loop ends early
        // once the picture is complete.
        while (!board.IsComplete && history.TryPop(out var piece))
        {
            board.Slide(piece);
            Slid(piece);
            yield return Arrival();
        }
    }
}
