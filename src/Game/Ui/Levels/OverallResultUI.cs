/*
 * Runs a power value from its old number to the new one, with the difference beside it. Apply
 * writes the difference once, before the count starts, and the callback given to Count changes
 * only currentText.
 */
namespace Nivra.Game;

/// <summary>The power of a heroine or a team has changed.</summary>
public sealed class OverallResultUI : CountResultUI
{
    Label currentText = null!, addText = null!;

    protected override Node[] Parts() =>
    [
        Row(Place.Fill(), gap: 24, parts: [
            Picture("common_icon_power_ally", Place.At(0, 0, 64, 64), Fit.Contain),
            currentText = Heading("", Place.At(0, 0, 136, 56)),
            addText = Strong("", Place.At(0, 0, 88, 56), Style.Body, Align.Left, Style.Good)]),
    ];

    public override void Sample() => Apply(12000, 12500);

    public void Apply(int previous, int current)
    {
        // From 12000 to 12500 this adds 500.
        addText.Text = $"+{current - previous:N0}";
        Count(previous, current, value => currentText.Text = $"{value:N0}");
    }
}
