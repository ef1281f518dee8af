namespace Nivra.Game;

/// <summary>
/// A crowded picture with its loose things. Those looked for can be found once; a touch anywhere else is a miss.
/// </summary>
sealed class CrowdedPicture : Component
{
    public const float Scale = MiniGame.Width / HidingSpotTBL.Side;

    /// <summary>However small a thing is, a finger hits it.</summary>
    const float Reach = 72;

    readonly Dictionary<int, FindMarker> marks = [];

    /// <param name="lacks">Things that this copy of the picture is without.</param>
    public CrowdedPicture(FindPage page, Action<int> found, Action missed, params IEnumerable<HidingSpotRefData> lacks)
    {
        var view = new Button { Give = 1, Sound = "" }.At(Place.Fill()).OnClick(missed);
        view.OnReleased = () => view.Meaning = new(); // a double click is one guess
        view.Node.Add(Layer($"places/puzzle_{page.Picture}"));
        foreach (var thing in page.Things.Except(lacks))
        {
            if (thing.Foot > 0) view.Node.Add(Picture("things/shadow", Around(thing.X + 3, thing.Foot - 1, thing.Size)));
            var image = Picture(thing.Sprite, Around(thing.X, thing.Y, thing.Size));
            image.Node.Rotation = -thing.Turn;
            view.Node.Add(image);
        }
        view.Node.Add(Layer($"places/puzzle_{page.Picture}_front"));
        Node.Add(MiniGame.Framed(Place.Fill(), view));

        foreach (var thing in page.Sought)
            Node.Add(marks[thing.Thing] = new FindMarker(thing.Thing, () => found(thing.Thing))
                .At(Around(thing.X, thing.Y, Math.Max(thing.Size, Reach))));

        Place Around(float x, float y, float size) =>
            new(new(0, 1), new(0, 1), new(.5f, .5f), new Vector2(x, page.Top - y) * Scale, new(size * Scale));

        Image Layer(string sprite)
        {
            const float Side = HidingSpotTBL.Side;
            return new Image(sprite) { Part = new(0, 1 - (page.Top + page.Height) / Side, 1, page.Height / Side) }
                .At(Place.Fill());
        }
    }

    public void Mark(int thing) => marks[thing].FindActionStart();
}
