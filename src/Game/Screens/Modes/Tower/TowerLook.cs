namespace Nivra.Game;

/// <summary>One tower serves for all six: an element gives it its light, its air, and its sign in the moon.</summary>
sealed class TowerLook
{
    readonly Scenery ground;
    readonly Box light = new();
    readonly Particles air = new(new());
    readonly Image sign = Picture("", Place.At(-182, 312, 112, 112), Fit.Contain);

    public TowerLook(Scenery ground)
    {
        this.ground = ground;
        ground.Node.Add(light.At(Place.Fill()), sign, air.At(Place.Fill()));
    }

    public void Show(PROPERTY element)
    {
        ground.Color = Filter(element);
        Light(light, element);
        sign.Sprite = element == PROPERTY.NONE ? "" : Icons.Element(element);
        air.Style = MapAir.Of(element);
        air.Restart();
    }

    /// <param name="light">Lies over the picture.</param>
    public static void Dye(Image picture, Box light, PROPERTY element)
    {
        picture.Color = Filter(element);
        Light(light, element);
    }

    /// <summary>Takes out the violet of the evening, so that the element's light doesn't turn grey on it.</summary>
    static Color Filter(PROPERTY element) => Colors.Read(element switch
    {
        PROPERTY.FIRE => "ffa860",
        PROPERTY.WATER => "78e0ff",
        PROPERTY.WIND => "88ffa0",
        PROPERTY.LIGHT => "fff890",
        PROPERTY.DARK => "9068c8",
        _ => "ffffff",
    });

    static void Light(Box light, PROPERTY element) =>
        (light.Color, light.Glow) = (element == PROPERTY.NONE ? Color.Transparent : Tints.Element(element).Fade(.18f), true);
}
