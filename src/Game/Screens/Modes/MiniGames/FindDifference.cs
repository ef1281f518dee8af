namespace Nivra.Game;

/// <summary>The same picture twice. Five things lie in one of the two only, and in which changes from play to play.</summary>
sealed class FindDifference : FindGame
{
    const float Size = 528;

    readonly CrowdedPicture[] pictures = new CrowdedPicture[2];

    public FindDifference(int stage) : base(HiddenThings.Differences)
    {
        var (picture, things) = HiddenThings.Of(eMiniGameType.FindDifference, stage);
        var places = things.Take(HiddenThings.Differences).ToDictionary(thing => thing.Thing, _ => World.Random.Next(pictures.Length));
        for (var i = 0; i < pictures.Length; i++)
        {
            var copy = i;
            pictures[i] = new CrowdedPicture(picture, Size, things, places.Keys, OnClick_Find, () => Missed(),
                shown: thing => places.GetValueOrDefault(thing, copy) == copy);
            Node.Add(pictures[i].At(Place.TopMiddle(0, i * (Size + 16), Size, Size)));
        }
    }

    protected override void Mark(int thing)
    {
        foreach (var picture in pictures) picture.Mark(thing);
    }
}
