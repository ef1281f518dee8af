namespace Nivra.Game;

/// <summary>One picture, and the names of six things that hide in it.</summary>
sealed class FindHidden : FindGame
{
    const float Size = 704;

    readonly CrowdedPicture picture;
    readonly Dictionary<int, Node> names = [];

    public FindHidden(int stage) : base(HiddenThings.Sought)
    {
        var (number, things) = HiddenThings.Of(eMiniGameType.FindHidden, stage);
        var sought = FindHiddenStageTBL.GetData(stage)?.m_HiddenNameID ?? [];
        Node.Add(picture = new CrowdedPicture(number, Size, things, [.. sought.Select(name => name - HiddenThings.Names)], OnClick_Find, () => Missed())
            .At(Place.TopMiddle(0, 0, Size, Size)));
        for (var i = 0; i < sought.Length; i++)
        {
            var done = Picture("marks/done", Place.MiddleRight(12, 0, 44, 44), Fit.Contain).Node;
            done.Hide();
            names[sought[i] - HiddenThings.Names] = done;
            Node.Add(Group(Place.TopMiddle(i % 2 * 352 - 176, Size + 24 + i / 2 * 92, 336, 80), Picture("panels/list_row", Place.Fill()),
                Text(sought[i], Place.Fill(24, 8, 64, 8), Style.Body), done));
        }
    }

    protected override void Mark(int thing)
    {
        picture.Mark(thing);
        names[thing].Show();
        names[thing].Scale = new(1.6f);
        names[thing].ScaleTo(1, .3).Ease(Ease.OutBack);
    }
}
