/*
 * Shows grade, name, element, class and stars of a heroine or an aide on one plate. Both public
 * Show overloads read the same six values and pass them to the private one, which writes them into
 * widgets made once in the constructor. The plate can therefore be shown again for somebody else.
 */
namespace Nivra.Game;

/// <summary>Who somebody is: the grade with which she was born, name, element, class and stars.</summary>
public sealed class NamePlate : Component
{
    readonly Image grade, element, emblem;
    readonly Label name, className;
    readonly UI_StarInfo stars;

    public NamePlate() => Node.Add(
        grade = Picture("", Place.MiddleLeft(0, 0, 100, 100), Fit.Contain),
        name = new Label("", 44) { Align = Align.Left, OutlineWidth = 4, Outline = Style.Contour, Shrink = true }
            .At(Place.TopLeft(112, 0, 440, 60)),
        element = Picture("", Place.BottomLeft(112, 4, 44, 44), Fit.Contain),
        emblem = Picture("", Place.BottomLeft(160, 4, 44, 44), Fit.Contain),
        className = Count(Place.BottomLeft(212, 4, 160, 44), Style.Body, Align.Left),
        stars = new UI_StarInfo(40, big: true).At(Place.BottomRight(0, 2, 240, 44)));

    public void Show(CardData card) =>
        Show(card.NAME, card.BaseData.BoneStar, card.BaseData.Property, card.BaseData.Class, card.Star, card.MAX_STAR);

    public void Show(AideData aide) =>
        Show(aide.NAME, aide.BaseData.BoneStar, aide.BaseData.Property, aide.BaseData.Class, aide.Star, aide.MAX_STAR);

    /// <summary>
    /// The grade picture follows born, while the row of stars follows star and most.
    /// </summary>
    void Show(string called, int born, PROPERTY property, CLASS kind, int star, int most)
    {
        (name.Text, className.Text, grade.Sprite) = (called, UIUtil.ClassString(kind), Icons.Grade(born));
        (element.Sprite, emblem.Sprite) = (Icons.Element(property), Icons.EquipClass(kind));
        // With 0 stars the element turns grey; it is set on every call, so the next one with a
        // star has her colour back.
        element.Grey = star == 0;
        stars.SetStar(star, most);
    }
}
