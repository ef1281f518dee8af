/*
 * Shows one album picture as large as the window and pages through the list that SetUp was given.
 * Show looks up the row and fills picture, counter and favourite mark, while current remembers the
 * id that paging and the mark start from. IllustScrollController keeps zoom and shift in the
 * picture's node itself, and its Show resets both whenever another picture comes.
 */
namespace Nivra.Game;

/// <summary>A picture as large as the window: it can be brought closer and moved around, and kept among the favourites.</summary>
public sealed class IllustViewPopup : baseUI
{
    readonly IllustScrollController controller = new();
    Label currentText = null!;
    Image favorite = null!;
    IReadOnlyList<int> illustList = [];
    int current;
    Action? closed;

    protected override void Layout(Node root) =>
        root.Add(new Box { Color = Color.Black }.At(Place.Fill()), controller.At(Place.Fill()),
        new Ways(Leave, home: false),
        IconButton("buttons/arrow_left", Place.BottomLeft(24, 24, 72, 72), () => NextCard(-1)),
        IconButton("buttons/arrow_right", Place.BottomRight(24, 24, 72, 72), () => NextCard(1)),
        Pressable(Place.TopRight(16, 8, 72, 72), OnClickFavorite,
            favorite = Picture("marks/favourite", Place.Fill(), Fit.Contain)),
        currentText = Count(Place.BottomMiddle(0, 40, 160, 40), Style.Body, Align.Middle));

    public override void Sample() => SetUp(IllustBGTBL.GetAllData()[0].ReferenceID,
        [.. IllustBGTBL.GetAllData().Select(row => row.ReferenceID)]);

    public void SetUp(int id, IReadOnlyList<int> pages, Action? ended = null)
    {
        (illustList, closed) = (pages, ended);
        // An id without a row ends here, before OnEnter.
        if (!Show(id)) return;
        OnEnter();
    }

    bool Show(int id)
    {
        if (IllustCell.Row(id) is not { } row) return false;
        current = id;
        controller.Show(row.Picture);
        currentText.Text = $"{illustList.ToList().IndexOf(id) + 1}/{illustList.Count}";
        ShowFavorite(GameOption.favoriteIllustList.Contains(row.illust_id));
        return true;
    }

    void NextCard(int way)
    {
        // Adding the count keeps the index from going negative: stepping back from the first of 5
        // gives (0 - 1 + 5) % 5 = 4, the last. The check for an empty list also prevents a
        // division by zero.
        if (illustList.Count > 0) Show(illustList[(illustList.ToList().IndexOf(current) + way
            + illustList.Count) % illustList.Count]);
    }

    void OnClickFavorite()
    {
        // Favourites are kept by illust_id, whereas current and the list hold row ids.
        var picture = IllustCell.Row(current)!.illust_id;
        var before = GameOption.favoriteIllustList;
        var kept = before.Contains(picture);
        GameOption.favoriteIllustList = kept ? [.. before.Where(other => other != picture)] : [.. before, picture];
        ShowFavorite(!kept);
    }

    void ShowFavorite(bool kept) => (favorite.Grey, favorite.Color) = (!kept, kept ? Color.White : Color.White.Fade(.6f));

    protected override void OnClosed()
    {
        // Cleared before the call, so the callback runs once and may itself call SetUp without
        // losing the new one.
        var ended = closed;
        closed = null;
        ended?.Invoke();
    }
}

/// <summary>Moves a picture under the finger and brings it closer with the wheel; its edges stay outside the window.</summary>
public sealed class IllustScrollController : Control
{
    const float Closest = 2, WheelStep = .15f;

    readonly Image picture = Picture("", Place.Fill(), Fit.Cover);

    public IllustScrollController() => Node.Add(picture);

    public void Show(string sprite)
    {
        picture.Sprite = sprite;
        (picture.Node.Scale, picture.Node.Position) = (Vector2.One, default);
    }

    protected override bool Drags(Vector2 way) => picture.Node.Scale.X > 1;
    protected override void Dragged(Vector2 by) => Move(picture.Node.Position + by);

    /// <summary>What lies under the pointer stays there.</summary>
    protected override bool Wheel(float notches)
    {
        var (before, after) = (picture.Node.Scale.X, Math.Clamp(picture.Node.Scale.X + notches * WheelStep, 1, Closest));
        // The scale has to be set before Move, which reads it for its limits.
        picture.Node.Scale = new(after);
        Move(Pointer.Position - (Pointer.Position - picture.Node.Position) * (after / before));
        return true;
    }

    void Move(Vector2 to)
    {
        // A window 720 wide at scale 1.5 allows 720 * 0.5 / 2 = 180 either way; at scale 1
        // nothing, so the picture returns to the middle.
        var most = Node.Size * (picture.Node.Scale.X - 1) / 2;
        picture.Node.Position = Vector2.Clamp(to, -most, most);
    }
}
