/*
 * Counts the affection won on a date up from zero: Parts supplies the icon and label, and the
 * callback given to Count rewrites the sentence at each step.
 */
namespace Nivra.Game;

/// <summary>Affection won on a date.</summary>
public sealed class DateResultUI : CountResultUI
{
    Label contentsText = null!;

    protected override Node[] Parts() =>
    [
        Row(Place.Fill(), parts: [Picture("marks/favourite", Place.At(0, 0, 64, 64), Fit.Contain),
            contentsText = Heading("", Place.At(0, 0, 304, 56))]),
    ];

    public override void Sample() => Apply(120);

    public void Apply(int gained) => Count(0, gained, value => contentsText.Text = Say(Texts.AffectionGained, value));
}
