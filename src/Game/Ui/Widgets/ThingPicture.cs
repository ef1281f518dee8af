namespace Nivra.Game;

/// <summary>The bare picture of a reward or a currency, without a slot; a touch explains it.</summary>
public sealed class ThingPicture : Component
{
    readonly Image icon;

    public ThingPicture()
    {
        var button = Pressable(Place.Fill(), () => ItemTips.Show(Node, Thing, held: false),
            icon = Picture("", Place.Fill(), Fit.Contain));
        button.Margin = Style.Unit;
        Node.Add(button);
    }

    /// <summary>Without an amount where that is said beside it.</summary>
    public DropItem_Info Thing
    {
        get;
        set
        {
            field = value;
            icon.Sprite = Icons.Of(value.eType, value.nID);
        }
    } = new();
}
