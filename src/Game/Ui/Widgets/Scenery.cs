namespace Nivra.Game;

/// <summary>
/// A place in depth: the distance follows the pointer a little, and what is near gives way to it. The ground between them stands
/// still, so that whatever lies on it may lie on top. A place without layers is a single still picture.
/// </summary>
public sealed class Scenery : Component, IUpdate
{
    /// <summary>Pixels that a layer moves at most. The picture needs this much more than what is seen, on each side.</summary>
    const float Room = 16;

    const int Sunrise = 6, Sunset = 18;

    static readonly (string Name, float Way)[] layers = [("/far", .6f), ("/middle", 0), ("/near", -1)];

    readonly Image[] pictures = [.. layers.Select(_ => Picture("", Place.Fill(), Fit.Cover))];
    Vector2 look;
    bool day;

    /// <summary>Fills what it is added to, and its room lies outside.</summary>
    public Scenery()
    {
        Node.Place = Place.Fill(-Room, -Room, -Room, -Room);
        Node.Add([.. pictures.Select(picture => picture.Node)]);
    }

    /// <summary>The name of the whole picture.</summary>
    public string Sprite
    {
        get;
        set
        {
            field = value;
            Show();
        }
    } = "";

    /// <summary>A place that has a twin with "_day" in its name shows that one while it is day where the player is.</summary>
    public bool FollowsDay { get; set; }

    bool Daylight => FollowsDay && World.Clock.Now.Hour is >= Sunrise and < Sunset;

    public Color Color
    {
        set { foreach (var picture in pictures) picture.Color = value; }
    }

    void Show()
    {
        day = Daylight;
        var own = Assets.Sprite(Sprite)?.Name ?? Sprite;
        if (day && Assets.HasSprite(own + "_day")) own += "_day";
        var deep = Assets.HasSprite(own + layers[0].Name);
        for (var i = 0; i < layers.Length; i++) pictures[i].Sprite = deep ? own + layers[i].Name : layers[i].Way == 0 ? own : "";
    }

    public void Update()
    {
        if (day != Daylight) Show();
        var aim = Vector2.Clamp(Pointer.Position / new Vector2(Stage.Width / 2, Stage.Height / 2), -Vector2.One, Vector2.One);
        look += (aim - look) * Math.Min(1, Time.RealDelta * 4);
        for (var i = 0; i < layers.Length; i++) pictures[i].Node.Position = look * Room * layers[i].Way;
    }
}
