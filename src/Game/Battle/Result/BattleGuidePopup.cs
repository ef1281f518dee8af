/*
 * Builds a fixed help page: rows of element pictures joined by arrows show who beats whom, and
 * below them each line pairs a picture with an explanation. Layout holds all of the content, so
 * Apply has nothing to fill in and only opens the popup.
 */
namespace Nivra.Game;

/// <summary>What happens in a battle, on one page.</summary>
public sealed class BattleGuidePopup : baseUI
{
    /// <summary>
    /// Two rows of 72, seven lines of 104 and eight gaps of 8 take 936 of the popup's 1052, so
    /// another line needs a taller popup.
    /// </summary>
    const float Line = 104, Mark = 64;

    protected override void Layout(Node root) =>
        root.Add(Popup(Texts.HowBattlesGo, 640, 1052, Leave, Column(Place.Fill(), gap: 8, parts:
        [
            Beats(Element(PROPERTY.FIRE), Element(PROPERTY.WIND), Element(PROPERTY.WATER), Element(PROPERTY.FIRE)),
            Beats(Element(PROPERTY.DARK), Element(PROPERTY.LIGHT), Together(PROPERTY.FIRE, PROPERTY.WATER, PROPERTY.WIND)),
            About("menu/team", Texts.AboutWatching),
            About("marks/element_fire", Texts.AboutElements),
            About("menu/battle", Texts.AboutGauge),
            About("marks/class_defender", Texts.AboutRows),
            About("elementForm_DE6", Texts.AboutTeams),
            About("buff_icon_1", Texts.AboutEffects),
            About("cards/star_gold", Texts.AboutStars),
        ])).Explains(Leave));

    public void Apply() => Open();

    /// <summary>Each has the upper hand over the next.</summary>
    static Node Beats(params ReadOnlySpan<Node> elements)
    {
        var row = Row(Place.Top(Mark + 8), gap: 12);
        for (var i = 0; i < elements.Length; i++)
        {
            // An arrow goes before each element but the first: four elements get three.
            if (i > 0) row.Add(Picture("buttons/arrow_right", Place.At(0, 0, 32, 32), Fit.Contain));
            row.Add(elements[i]);
        }
        return row;
    }

    static Node Element(PROPERTY element) => Picture(Icons.Element(element), Place.At(0, 0, Mark, Mark), Fit.Contain);

    /// <summary>
    /// Three elements make a box 200 wide and 72 high; its radius of 36 is half that height, which
    /// rounds the ends.
    /// </summary>
    static Node Together(params PROPERTY[] elements) => Group(Place.At(0, 0, elements.Length * Mark + 8, Mark + 8),
        new Box { Color = Style.Night, Radius = Mark / 2 + 4 }.At(Place.Fill()),
        Row(Place.Fill(), gap: 0, parts: [.. elements.Select(Element)]));

    static Node About(string picture, int text) => Panel(Place.Top(Line),
        Picture(picture, Place.MiddleLeft(20, 0, Mark, Mark), Fit.Contain),
        Text(text, Place.Fill(104, 8, 20, 8), align: Align.Left, wrap: true));
}
