namespace Nivra.Game;

/// <summary>
/// A picture of the album, by the number of its row or of the story that it rewards; grey and locked until that is read.
/// </summary>
public class IllustCell : Cell<int>
{
    readonly Image illustImage;
    readonly Node lockObj, mark;

    /// <param name="marked">The picture on those that <see cref="IsMarked"/> names.</param>
    protected IllustCell(string marked)
    {
        var whole = Group(Place.Fill(6, 6, 6, 6), illustImage = Picture("", Place.Fill(), Fit.Cover));
        whole.Clips = true;
        Node.Add(Pressable(Place.Fill(), Press, whole, Picture("cards/edge", Place.Fill()),
            lockObj = Picture("marks/lock", Place.At(0, 0, 60, 60), Fit.Contain),
            mark = Picture(marked, Place.TopRight(6, 6, 52, 52), Fit.Contain)));
    }

    public IllustCell() : this("marks/favourite") { }

    public static IllustBGReferenceData? Row(int id) => IllustBGTBL.GetContentsData(id) ?? IllustBGTBL.GetData(id);

    /// <summary>Some are there from the beginning, the others come with their stories.</summary>
    public static bool IsOpen(IllustBGReferenceData? row) =>
        row != null && (row.IsAlwaysThere || PlayerData.I.RewardStoryList.Contains(row.contents_id));

    protected virtual bool IsMarked(IllustBGReferenceData row) => GameOption.favoriteIllustList.Contains(row.illust_id);

    public override void Show(int id)
    {
        var row = Row(id);
        var open = IsOpen(row);
        illustImage.Sprite = row?.Picture ?? "";
        illustImage.Grey = lockObj.On = !open;
        mark.On = row != null && IsMarked(row);
    }

    protected virtual void Press()
    {
        if (IsOpen(Row(Item))) Grid.Choose(Item);
        else GlobalUI.ShowShortMessage(Say(Texts.HowToCollect));
    }
}
