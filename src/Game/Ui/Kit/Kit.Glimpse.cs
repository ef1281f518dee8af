namespace Nivra.Game;

public static partial class Kit
{
    /// <summary>A look at a picture through a rim with round corners, which cuts whatever lies on it too.</summary>
    public static Node Glimpse(Place at, out Image picture, params ReadOnlySpan<Node> parts)
    {
        var view = Group(Place.Fill(), picture = Picture("", Place.Fill(), Fit.Cover)).Add(parts);
        view.Attach(new Mask("masks/shop"));
        var rim = Picture("panels/picture_rim", Place.Fill());
        rim.Node.Touchable = false;
        return Group(at, view, rim);
    }
}
