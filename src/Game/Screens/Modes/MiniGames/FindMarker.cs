namespace Nivra.Game;

/// <summary>Lies over a thing that is looked for: takes the touch, and draws a ring around it.</summary>
sealed class FindMarker : Component
{
    readonly Button button = new() { Give = 1, Sound = "" };
    readonly Image ring = new("panels/gauge_frame_round") { FillWay = FillWay.Clockwise, Fill = 0 };

    public FindMarker(int thing, Action found)
    {
        button.Node.Name = $"thing_{thing}";
        Node.Add(button.At(Place.Fill()).OnClick(found));
        button.Node.Add(ring.At(Place.Fill(-8, -8, -8, -8)));
    }

    /// <summary>From now on it takes touches without counting them.</summary>
    public void FindActionStart()
    {
        button.Enabled = false;
        Tweens.Stop(ring.Node);
        ring.Node.Opacity = 1;
        ring.Node.Number(0, 1, .4, share => ring.Fill = share);
    }

    /// <summary>A hint: the ring comes and goes, and the thing is still to be found.</summary>
    public void FindItemUse()
    {
        if (!button.Enabled) return;
        (ring.Fill, ring.Node.Opacity) = (1, 0);
        ring.Node.FadeTo(1, .5).Then(() => ring.Node.FadeTo(0, .5).Then(() => (ring.Fill, ring.Node.Opacity) = (0, 1)));
    }
}
