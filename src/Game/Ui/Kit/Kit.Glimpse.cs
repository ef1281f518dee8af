namespace Nivra.Game;

public static partial class Kit
{
    /// <summary>A look at a picture through a rim with round corners, which cuts whatever lies on it too.</summary>
    /// <param name="mask">It is stretched, so only one of about the same shape keeps its corners under the rim.</param>
    public static Node Glimpse(Place at, string mask, out Image picture, params ReadOnlySpan<Node> parts)
    {
        var view = Group(Place.Fill(), picture = Picture("", Place.Fill(), Fit.Cover)).Add(parts);
        view.Attach(new Mask(mask));
        var rim = Picture("panels/picture_rim", Place.Fill());
        rim.Node.Touchable = false;
        return Group(at, view, rim);
    }

    /// <summary>Darkens the foot of a picture for the words on it.</summary>
    public static Node Shadow(float height, float depth = .9f) =>
        new Box { Color = Style.Night.Fade(0), Lower = Style.Night.Fade(depth) }.At(Place.Bottom(height));
}
