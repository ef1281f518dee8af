namespace Nivra.Game;

/// <summary>A crowded picture with things in its free spots. Those looked for can be found once; a touch anywhere else is a miss.</summary>
sealed class CrowdedPicture : Component
{
    readonly Dictionary<int, Button> marks = [];

    /// <param name="sought">The things that count.</param>
    /// <param name="shown">Whether a thing is there at all.</param>
    public CrowdedPicture(int picture, float size, IEnumerable<HiddenThing> things, IReadOnlyCollection<int> sought, Action<int> found, Action missed,
        Func<int, bool>? shown = null)
    {
        var ground = Touch(Place.Fill(), missed);
        ground.Node.Add(Picture($"places/puzzle_{picture}", Place.Fill()));
        Node.Add(ground);
        var scale = size / HidingSpotTBL.Side;
        foreach (var (thing, spot) in things)
        {
            var at = new Place(new(0, 1), new(0, 1), new(.5f, .5f), new Vector2(spot.X, -spot.Y) * scale, new Vector2(spot.Size) * scale);
            if (shown?.Invoke(thing) != false)
            {
                var image = Picture($"hidden_thing_{thing}", at, Fit.Contain);
                image.Node.Rotation = -spot.Turn;
                Node.Add(image);
            }
            if (!sought.Contains(thing)) continue;
            var ring = new Image("panels/gauge_frame_round") { FillWay = FillWay.Clockwise, Fill = 0 }.At(Place.Fill(-14, -14, -14, -14));
            Node.Add(marks[thing] = Touch(at, () => found(thing)));
            marks[thing].Node.Name = $"thing_{thing}";
            marks[thing].Node.Add(ring);
        }
        Node.Add(Picture("panels/picture_rim", Place.Fill(-6, -6, -6, -6)));
    }

    static Button Touch(Place at, Action action) => new Button { Give = 1, Sound = "" }.At(at).OnClick(action);

    /// <summary>Draws a ring around a thing, which from now on takes touches without counting them.</summary>
    public void Mark(int thing)
    {
        marks[thing].Enabled = false;
        var ring = marks[thing].Node.GetBelow<Image>()!;
        ring.Node.Number(0, 1, .4, share => ring.Fill = share).Ease(Ease.OutQuad);
    }
}
