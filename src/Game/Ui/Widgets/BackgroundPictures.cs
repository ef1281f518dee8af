/*
 * Shows random pictures from the list of the selected deck, fading each new one in over the last
 * for as long as the component's routine runs.
 */
namespace Nivra.Game;

/// <summary>The pictures that the player has chosen for the background, one after the other.</summary>
public sealed class BackgroundPictures : Component
{
    const double EachPicture = 10, Change = 1.2;

    readonly Image picture, before;

    public BackgroundPictures() => Node.Add(
        before = Picture("", Place.Fill(), Fit.Cover),
        picture = Picture("", Place.Fill(), Fit.Cover));

    protected override void Activated() => this.Run(Pictures());

    IEnumerable<Wait> Pictures()
    {
        var all = GameOption.BackgroundIllustList[GameOption.SelectDeck];
        for (var last = -1; all.Count > 0;)
        {
            var next = World.Random.Next(all.Count);
            // Draws again at once; a single picture must pass, or the loop would never reach its
            // wait.
            if (next == last && all.Count > 1) continue;
            if (next != last && IllustBGTBL.GetData(all[next]) is { } row)
            {
                // The old picture moves behind, so the new one fades in over it.
                before.Sprite = picture.Sprite;
                picture.Sprite = row.Picture;
                picture.Node.Opacity = 0;
                picture.Node.FadeTo(1, Change);
            }
            last = next;
            yield return Wait.Real(EachPicture);
        }
    }
}
