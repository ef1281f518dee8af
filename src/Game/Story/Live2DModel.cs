namespace Nivra.Game;

/// <summary>
/// Somebody in a costume, before the place she comes from. She breathes, looks at the pointer while it moves, hops when she is
/// touched, and her lips follow her voice. A quick swipe asks for the next one.
/// </summary>
public sealed class Live2DModel : Control, IUpdate
{
    /// <summary>Seconds for which she goes on looking where the pointer stopped, and for which a touch makes her smile.</summary>
    const double Glance = 1.6, Smile = 1.4;

    /// <summary>Her place lies behind her, a little darker than she is.</summary>
    static readonly Color distance = Colors.Read("e4e0ea");

    /// <summary>Room for tall heads where something lies above them.</summary>
    public const float Bow = 60;

    const double QuickSwipe = .2;
    const float LongSwipe = 200, Closest = 2;

    readonly Scenery ground = new() { Color = distance };
    readonly EffectBG air = new();
    readonly Node root;
    readonly Place figure;
    readonly Puppet puppet;
    Vector2 pointer, from;
    double moved = double.NegativeInfinity, since, nextHop;
    Call? smile;
    bool zooms;

    /// <param name="figure">Where she stands: on the middle of the lower edge, as large as fits in.</param>
    /// <param name="withGround">Off where the screen has its own.</param>
    /// <param name="bows">Below a bar: see <see cref="Puppet.Bow"/>.</param>
    public Live2DModel(Place figure, bool withGround = true, bool bows = false)
    {
        puppet = new() { Phase = 20 * Time.Random.NextSingle(), Bow = bows ? Bow : 0 };
        Node.Add(
            ground, Halo(withGround), air,
            root = Group(figure, puppet.At(Place.Fill())));
        this.figure = figure;
        ground.Node.On = withGround;
    }

    static Node Halo(bool shown)
    {
        var light = Picture("shine/glow", Place.At(0, 120, 1200, 1300));
        (light.Glow, light.Color, light.Node.On) = (true, Colors.Read("8a86c8").Fade(.25f), shown);
        return light;
    }

    /// <summary>A tap; without it she just hops.</summary>
    public Action? oncharactertouch { get; set; }

    /// <summary>A swipe; true to the left, for the next one.</summary>
    public Action<bool>? NextCard { get; set; }

    /// <inheritdoc cref="Scenery.FollowsDay"/>
    public bool FollowsDay { init => ground.FollowsDay = value; }

    /// <summary>The figure itself, for whoever wants her to do more.</summary>
    public Puppet Puppet => puppet;

    /// <summary>Shows a costume, as large as at first. One that doesn't exist leaves the place empty.</summary>
    public void Apply(int skin)
    {
        EnableDrag(false);
        Zoom(1);
        ChangeSkin(skin);
        new ModelController(puppet, SkinTBL.GetData(skin)?.BaseCharID ?? 0).SetLocalPosition();
    }

    /// <summary>Changes the costume of who is there.</summary>
    public void ChangeSkin(int skin)
    {
        var row = SkinTBL.GetData(skin);
        ground.Sprite = row == null ? "" : $"tex_model_bg{row.BgNum}";
        ShowFigure(row == null ? "" : Icons.Model(skin));
        air.Show(row?.EffectNum ?? 0);
        Node.Show();
    }

    /// <summary>Monsters have no costumes.</summary>
    public void ShowFigure(string figure)
    {
        SetMouseAudio(null);
        puppet.Figure = figure;
        air.Show(0);
        UpdateGrayMode(false);
    }

    /// <summary>Without colour and motion: somebody the player hasn't met.</summary>
    public void UpdateGrayMode(bool grey) => (puppet.Grey, puppet.Life, air.Node.On) = (grey, grey ? 0 : 1, !grey);

    public void OnCharacterTouchAni()
    {
        // Quick touches would jerk her up and down: so large and light a figure would flash before a dark ground.
        if (Time.Now >= nextHop)
        {
            PlayAnim(Motion.Hop);
            nextHop = Time.Now + 2 * Motion.Hop.Seconds();
        }
        puppet.Expression = "happy";
        smile?.Cancel();
        smile = this.Later(Smile, () => puppet.Expression = "");
    }

    /// <summary>Who falls takes the view with her.</summary>
    public void PlayAnim(Motion movement)
    {
        puppet.Play(movement);
        if (movement == Motion.Death) this.Later(movement.Seconds(), Node.Hide);
    }

    public void SetRootModel(Vector2 scale, Vector2 position) => (root.Scale, root.Position) = (scale, position);

    /// <summary>Her lips follow a voice until it ends.</summary>
    public void SetMouseAudio(Player? voice) => puppet.Voice = voice;

    /// <summary>Lets the wheel bring her closer.</summary>
    public void EnableDrag(bool allowed) => zooms = allowed;

    public void Update()
    {
        if (pointer != Pointer.Position) (pointer, moved) = (Pointer.Position, Time.Now);
        puppet.Watches = Time.Now - moved < Glance && puppet.Life > 0;
    }

    protected override void Clicked()
    {
        if (oncharactertouch != null) oncharactertouch();
        else OnCharacterTouchAni();
    }

    protected override bool Drags(Vector2 way) => NextCard != null && Math.Abs(way.X) > Math.Abs(way.Y);
    protected override void DragBegan() => (from, since) = (Pointer.Position, Time.Real);

    protected override void DragEnded()
    {
        var way = Pointer.Position - from;
        if (Time.Real - since <= QuickSwipe && way.Length() > LongSwipe) NextCard?.Invoke(way.X < 0);
    }

    protected override bool Wheel(float notches)
    {
        if (zooms) Zoom(Math.Clamp(root.Scale.X + notches * .1f, 1, Closest));
        return zooms;
    }

    /// <summary>What lies under the pointer stays there; from afar she stands where she stood.</summary>
    void Zoom(float scale)
    {
        var feet = Vector2.Lerp(Pointer.Position, root.World.Translation, scale / root.Scale.X);
        SetRootModel(new(scale), figure.Position);
        if (scale > 1) root.MoveToCanvas(feet);
    }
}
