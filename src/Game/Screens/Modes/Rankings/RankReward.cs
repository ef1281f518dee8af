namespace Nivra.Game;

/// <summary>What a rank, or a level, earns.</summary>
/// <param name="Rank">Only the first three show it.</param>
sealed record RankReward(int Rank, string Title, DropItem_Info[] Rewards)
{
    /// <summary>The colour behind the rank, if it has one.</summary>
    public Color? Plate { get; init; }

    /// <summary>Its title lies on a tag, which is golden in the player's own row.</summary>
    public bool IsLevel { get; init; }

    /// <summary>Said beside a single reward.</summary>
    public string Note { get; init; } = "";

    public static Color PlateOf(int rank) =>
        Colors.Read(rank switch { 1 => "570303", 2 => "2F1C0C", 3 => "383536", _ => "000000" });
}

sealed class RankRewardCell : Cell<RankReward>
{
    public const float Height = 120;

    readonly Image ground, levelImg;
    readonly Box plate = new() { Radius = 16 };
    readonly RankMark medal = new();
    readonly Node head;
    readonly Label title, note;
    readonly RewardRow rewards = new(5, align: 1);

    public RankRewardCell() => Node.Add(ground = Picture("", Place.Fill()),
        head = Group(default, plate.At(Place.Fill()).Faded(.55f), medal.At(Place.At(0, 0, 88, 72)),
            levelImg = Picture("", Place.Fill(0, 12, 0, 12)),
            title = Text("", Place.Fill(4, 0, 4, 0), 30)),
        note = Text("", Place.Right(200, from: 124), Style.Small, Align.Right, Style.Faint),
        rewards.At(Place.MiddleRight(16, 0, 560, 112)));

    public override void Show(RankReward row)
    {
        ground.Sprite = Selected ? "panels/list_row_selected" : "panels/list_row";
        var first = row.Rank is >= 1 and <= 3;
        (medal.Node.On, plate.Node.On, plate.Color) = (first, row.Plate != null, row.Plate?.Fade(.5f) ?? default);
        head.Place = Place.MiddleLeft(16, 0, row.Plate != null || row.IsLevel ? 144 : 192, 88);
        medal.Rank = row.Rank;
        (levelImg.Node.On, levelImg.Sprite) = (row.IsLevel, Selected ? "dailyreward_on_button" : "dailyreward_off_button");
        title.Size = row.IsLevel ? Style.Body : 30;
        title.On(row.IsLevel && Selected ? Look.Gold : Look.Plain);
        (title.Text, note.Text) = (first ? "" : row.Title, row.Note);
        rewards.Scale = .8f;
        rewards.Show(row.Rewards);
    }
}
