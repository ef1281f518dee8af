namespace Nivra.Game;

/// <summary>The same picture twice. Five things lie in one of the two only, and in which changes from play to play.</summary>
sealed class FindDifference : FindGame
{
    readonly CrowdedPicture[] pictures = new CrowdedPicture[2];

    public FindDifference(FindPage page) : base(HiddenThings.Differences)
    {
        var lacking = page.Sought.ToLookup(_ => World.Random.Next(pictures.Length));
        var height = page.Height * CrowdedPicture.Scale;
        for (var i = 0; i < pictures.Length; i++)
            Node.Add(pictures[i] = new CrowdedPicture(page, OnClick_Find, () => Missed(), lacking[i])
                .At(Place.TopMiddle(0, i * (height + Style.Gap), Width, height)));
    }

    protected override void Mark(int thing)
    {
        foreach (var picture in pictures) picture.Mark(thing);
    }
}
