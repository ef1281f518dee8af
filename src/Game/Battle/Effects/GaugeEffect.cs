namespace Nivra.Game;

/// <summary>Sparks spring from a flash and are drawn to a card. Its gauge fills when the last of them is out.</summary>
public sealed class GaugeEffect : Component, IUpdate
{
    /// <summary>Seconds that a spark lives at most.</summary>
    public const float journeyTime = .75f;

    static readonly ParticleStyle style = new()
    {
        Sprite = "effects/star", Burst = 16, Life = (.5f, journeyTime), Speed = (500, 1000), Drag = .999f, Size = (34, 60),
        Growth = [.5f, 1, 1, .9f, .3f], Colors = [Color.White], Spin = (-300, 300), Glow = false,
    };

    static readonly Clip flashing = new Clip("flash", .3).Ease(Ease.OutCubic)
        .Scale("", (0, .3f), (.3, 1)).Fade("", (.1, 1), (.3, 0)).Event(.3, "OnEvent", $"{AnimEventType.Stop:D}");

    readonly Particles sparks = new(style);
    readonly ParticleToTarget pull = new();
    readonly CallEffect flash = new(Flash) { SetTargetPosition = true };

    public GaugeEffect()
    {
        sparks.Node.Attach(pull);
        sparks.Node.Hide();
        Node.Add(flash, sparks);
    }

    /// <summary>Hears once when the sparks have arrived; not after <see cref="OnHide"/>.</summary>
    public Action<GaugeEffect>? call { get; set; }

    /// <summary>What it brings to its target.</summary>
    public (BattleRecord Record, Effect Effect) collisionInfo { get; set; }

    public bool bPlay => sparks.Node.On;

    static Node Flash()
    {
        var ring = new Image("effects/ring") { Color = Style.Gold, Glow = true }.At(Place.At(0, 0, 360, 360));
        ring.Node.Attach(new AnimEvent(flashing));
        return ring;
    }

    /// <summary>The first flash sets its movement up, which must not happen in the middle of a fight.</summary>
    protected override void Start()
    {
        if (bPlay) return;
        flash.Play();
        OnHide();
    }

    public void Play(Vector2 start, Node target)
    {
        OnHide();
        if (flash.SetTargetPosition) flash.Node.Position = start;
        flash.Play();
        (sparks.Node.Position, pull.Target) = (start, target);
        sparks.Node.Show();
    }

    public void Update()
    {
        if (bPlay && sparks.Count == 0) Stop();
    }

    public void Stop()
    {
        OnHide();
        call?.Invoke(this);
    }

    public void OnHide() => sparks.Node.On = flash.target.On = false;
}
