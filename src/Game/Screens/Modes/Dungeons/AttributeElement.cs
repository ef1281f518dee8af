/*
 * Draws one element as a pressable icon with a tinted glow; the constructor builds the parts, and
 * Show then only switches the glow, the icon's size and its tint.
 */
namespace Nivra.Game;

/// <summary>The door to an element's dungeon: dim on days on which it is closed.</summary>
sealed class AttributeElement : Component
{
    readonly Node chosen;
    readonly Image iconImg;

    public AttributeElement(PROPERTY element, Action press)
    {
        Node.Place = Place.At(0, 0, 72, 72);
        // The mark is found by offset from FIRE, so both enums must list the elements in the same
        // order.
        Node.Add(
            chosen = Picture("shine/glow", Place.Fill(-32, -32, -32, -32)),
            Pressable(Place.Fill(), press, iconImg = Picture(Icons.Element(element), Place.Fill(), Fit.Contain)),
            new IssueMark(eIssueMarkMenuType.Att_Fire + (element - PROPERTY.FIRE)).At(Place.TopRight(-4, -4, 28, 28)));
        chosen.Get<Image>()!.Color = Tints.Element(element);
    }

    public void Show(bool isChosen, bool isOpen)
    {
        chosen.On = isChosen;
        iconImg.Node.Scale = new(isChosen ? 1.12f : .9f);
        // Only the tint changes: a closed element still takes the press.
        iconImg.Color = isOpen ? Color.White : Colors.Read("858585");
    }
}
