namespace Nivra.Game;

/// <summary>Somebody in a list of players.</summary>
/// <param name="Below">How strong, under the name.</param>
/// <param name="Right">At the end of the line, with more below it.</param>
/// <param name="Tint">Of what stands at the end.</param>
sealed record RankLine(
    int Rank, int User, string Name, int Card, int Frame, int Level, string Below, string Right,
    string Note = "", Color? Tint = null)
{
    public RankLine(ArenaDataInfo who, string right, string note = "", Color? tint = null) : this(
        who.rankNo, who.userIdx, who.userName, who.profileID, who.frameID, who.userLevel, UIUtil.GetValueToString(who.power),
        right, note, tint) { }

    /// <summary>Stands where the rank would: a battle won or lost, a season.</summary>
    public (string Words, Color Tint)? Mark { get; init; }

    /// <summary>The colour behind the rank, if it has one.</summary>
    public Color? Plate { get; init; }

    /// <summary>Which of his teams his profile shows.</summary>
    public byte ProfileType { get; init; } = 2;
}

sealed class RankLineCell : Cell<RankLine>
{
    public const float Height = 104;

    readonly Box plate = new() { Radius = 16 };
    readonly RankMark rank = new();
    readonly ContentsUserInfo userInfo = new();
    readonly Label name, below, right, note;
    readonly Node icon;

    public RankLineCell() => Node.Add(Picture("panels/list_row", Place.Fill()),
        plate.At(Place.MiddleLeft(14, 0, 76, 76)).Faded(.55f), rank.At(Place.MiddleLeft(14, 0, 76, 64)),
        userInfo.At(Place.MiddleLeft(96, 0, 84, 84)),
        name = Strong("", Place.Fill(left: 192, top: 16, right: 200, bottom: 48), align: Align.Left),
        icon = Picture("menu/battle", Place.BottomLeft(190, 18, 28, 28), Fit.Contain),
        below = Text("", Place.BottomLeft(224, 16, 220, 32), Style.Small, Align.Left, Style.Faint),
        right = Strong("", Place.Right(176, from: 20), align: Align.Right),
        note = Text("", Place.BottomRight(20, 16, 176, 32), Style.Small, Align.Right, Style.Faint));

    public override void Show(RankLine line)
    {
        if (line.Mark is var (words, tint)) rank.Say(words, tint);
        else rank.Rank = line.Rank;
        (plate.Node.On, plate.Color) = (line.Plate != null, line.Plate ?? default);
        userInfo.SetUser(line.User, line.Card, line.Frame, line.Level, type: line.ProfileType);
        (name.Text, below.Text, right.Text, note.Text) = (line.Name, line.Below, line.Right, line.Note);
        icon.On = line.Below != "";
        name.Node.Place = Place.Fill(left: 192, top: icon.On ? 16 : 0, right: 200, bottom: icon.On ? 48 : 0);
        right.Color = line.Tint ?? Style.Gold;
        // A total of years takes two lines.
        right.Wrap = line.Note == "";
        right.Node.Place = line.Note == "" ? Place.Right(176, from: 20) : Place.TopRight(20, 16, 216, 40);
    }
}
