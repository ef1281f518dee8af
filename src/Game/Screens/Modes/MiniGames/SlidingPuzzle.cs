namespace Nivra.Game;

/// <summary>A picture in square pieces, mixed before the player's eyes.</summary>
sealed class SlidingPuzzle : MiniGame
{
    const float Side = Width;
    const double Glide = .12, MixGlide = .035, Fade = .5;

    readonly SlidingBoard board;
    readonly Node[] pieces;
    readonly Node area;
    readonly Button whole;
    readonly float size;
    readonly int columns, rows;
    Tween? moving;

    public SlidingPuzzle(SlidingPuzzleStageRefData row)
    {
        (columns, rows) = (row.m_Width, row.m_Height);
        board = new(columns, rows, row.m_EmptyIdx);
        size = Side / Math.Max(columns, rows);
        var picture = $"sliding_puzzle_bg_{row.m_Index}";
        Node.Add(Framed(Place.TopMiddle(0, 0, Side, Side), Picture(picture, Place.Fill()),
                area = Group(Place.At(0, 0, size * columns, size * rows), new Box { Color = Style.Shade }.At(Place.Fill()))),
            whole = Pressable(Place.TopMiddle(0, Side + Style.Gap, Side, 388), () => { }, Picture("panels/list_row", Place.Fill()),
                Framed(Place.MiddleLeft(32, 0, 324, 324), Picture(picture, Place.Fill())),
                Text(Texts.WholePicture, Place.Fill(380, 32, 32, 32), Style.Large, wrap: true)));
        pieces = [.. Enumerable.Range(0, columns * rows).Select(piece => Piece(picture, piece))];
        foreach (var piece in pieces) area.Add(piece);
        pieces[board.Home].Hide();
        whole.Enabled = false;
        whole.OnPressed += () => area.FadeTo(0, Fade);
        whole.OnReleased += () => area.FadeTo(1, Fade);
    }

    Node Piece(string picture, int piece)
    {
        var (x, y, share) = (piece % columns, piece / columns, size / Side);
        var button = new Button { Give = 1, Sound = "" }.At(Place.At(0, 0, size, size));
        (button.Node.Name, button.Node.Position) = ($"piece_{piece}", PositionOf(piece));
        button.OnPressed = () => OnTouch(piece);
        button.Node.Add(new Image(picture)
        {
            Part = new((1 - share * columns) / 2 + share * x, (1 - share * rows) / 2 + share * (rows - 1 - y), share, share),
        }.At(Place.Fill(2, 2, 2, 2)), Picture("panels/slot_rim", Place.Fill()));
        return button;
    }

    Vector2 PositionOf(int cell) => new Vector2(cell % columns - (columns - 1) / 2f, (rows - 1) / 2f - cell / columns) * size;

    public override IEnumerable<Wait> Prepare()
    {
        yield return Wait.For(.6);
        for (var i = 0; i < board.MixCount || board.IsComplete; i++)
        {
            var piece = board.Mix(World.Random);
            Glided(piece, MixGlide);
            yield return Wait.For(MixGlide);
        }
        whole.Enabled = true;
    }

    /// <summary>One piece at a time.</summary>
    void OnTouch(int piece)
    {
        if (moving is { Running: true } || !board.Slide(piece)) return;
        Sounds.Play("snd_ui_common_selectcard");
        Glided(piece, Glide).Then(() => { if (board.IsComplete) Won(); });
    }

    Tween Glided(int piece, double seconds) => moving = pieces[piece].MoveTo(PositionOf(board.CellOf(piece)), seconds).Ease(Ease.OutQuad);

    /// <summary>The pieces give way to the whole picture.</summary>
    public override IEnumerable<Wait> Finish()
    {
        whole.Enabled = false;
        area.FadeTo(0, 1);
        yield return Wait.For(2);
    }
}
