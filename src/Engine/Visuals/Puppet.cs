namespace Nivra.Engine;

/// <summary>
/// The states in which eyes, brows and mouth are shown. An empty one, or one that the figure lacks, is its usual look.
/// </summary>
public readonly record struct Face(string Eyes, string Brows, string Mouth)
{
    public static Face All(string state) => new(state, state, state);
}

/// <summary>A figure in layers that breathes, sways, blinks and looks around. It stands on the middle of its object's lower edge,
/// as large as fits in.</summary>
public sealed class Puppet(string figure = "") : Visual, IUpdate
{
    /// <summary>Needed only while one figure is drawn, so all share them.</summary>
    static Matrix3x2[] moved = [];
    static bool[] done = [];

    PuppetData? data;
    float now, blink = -1, nextBlink = 1.5f, mouth, nextGlance = 2;
    Vector2 glance, glanceTo;
    float motionTime, pace = 1;

    /// <summary>Name of the baked puppet; empty shows nothing.</summary>
    public string Figure
    {
        get => figure;
        set
        {
            if (figure == value) return;
            (figure, data, Movement) = (value, null, null);
        }
    }

    PuppetData? Data => data ??= figure == "" ? null : Assets.Puppet(figure);

    public Face Face { get; set; } = Face.All("");

    /// <summary>One state for the whole face: "happy", "angry", "wide" …</summary>
    public string Expression { set => Face = Face.All(value); }

    /// <summary>How far the mouth is open, 0 to 1.</summary>
    public float Mouth { get; set; }

    /// <summary>The voice that opens the mouth while it plays.</summary>
    public Player? Voice { get; set; }

    /// <summary>Eyes and head follow the pointer.</summary>
    public bool Watches { get; set; }

    /// <summary>Seconds by which its breath and sway are ahead, so that neighbours don't move as one.</summary>
    public float Phase { get; set; }

    /// <summary>How lively it moves: 0 stands still.</summary>
    public float Life { get; set; } = 1;

    /// <summary>How much lower it stands if its ears or hat need the room.</summary>
    public float Bow { get; init; }

    /// <summary>Mirrored, to look the other way.</summary>
    public bool Flip { get; set; }

    internal override bool InLayers => true;

    /// <summary>Of the whole figure, until it stands as usual again.</summary>
    public Motion? Movement { get; private set; }

    /// <summary>Plays a movement from its start; a dead figure lies until it is revived.</summary>
    /// <param name="pace">How many times longer than usual it takes.</param>
    public void Play(Motion next, float pace = 1) => (Movement, motionTime, this.pace) = (next, 0, pace);

    public void Update()
    {
        var step = Time.Delta;
        now += step;
        motionTime += step / pace;
        if (Movement is { } playing and not (Motion.Death or Motion.Collapse) && motionTime > playing.Seconds()) Movement = null;

        if (blink < 0 && now > nextBlink) blink = 0;
        if (blink >= 0 && (blink += step) > .2f)
        {
            blink = -1;
            // Now and then twice in a row, else after some seconds.
            nextBlink = now + (Time.Random.Next(6) == 0 ? .1f : 1.8f + 4 * Time.Random.NextSingle());
        }

        if (Watches && Node.Size.Y > 0)
        {
            var eyes = Node.Center + new Vector2(0, Node.Size.Y * .3f);
            glanceTo = (Pointer.Position - eyes) / 360;
            if (glanceTo.Length() > 1) glanceTo = Vector2.Normalize(glanceTo);
        }
        else if (now > nextGlance)
        {
            var away = Time.Random.Next(3) == 0;
            glanceTo = away
                ? new Vector2(Time.Random.NextSingle() * 1.4f - .7f, Time.Random.NextSingle() * .6f - .3f)
                : Vector2.Zero;
            nextGlance = now + (away ? .8f : 2) + 3 * Time.Random.NextSingle();
        }
        glance += (glanceTo - glance) * Math.Min(1, step * 9);
        var open = Voice is { Playing: true } voice ? MathF.Min(1, voice.Loudness * 1.6f) : Mouth;
        mouth += (open - mouth) * Math.Min(1, step * 24);
    }

    /// <summary>The one part of a layer that shows now.</summary>
    string StateOf(string layer) => layer switch
    {
        "mouth" => Lips,
        "eyes" when Blinks => Lids,
        "eyes" => Face.Eyes,
        "brows" when Blinks && Face.Brows == "" => Lids,
        _ => Face.Brows,
    };

    bool Speaks => Voice is { Playing: true };
    bool Blinks => blink >= 0 && Face.Eyes is not ("happy" or "closed" or "hurt");
    string Lids => blink is > .05f and < .13f ? "closed" : "half";

    /// <summary>The mouths of speech smile, so whoever is unhappy or startled speaks with those that don't.</summary>
    string Lips => (Face.Mouth, mouth) switch
    {
        ("sad", > .3f) => "angry",
        ("angry" or "hurt" or "wide", <= .3f) when Speaks => "sad",
        ("sad" or "angry" or "hurt" or "wide", _) or ("happy", > .55f) => Face.Mouth,
        (_, > .55f) => "open",
        (_, > .15f) => "half",
        ("happy" or "open", _) when Speaks => "half",
        _ => Face.Mouth,
    };

    bool Shows(int part)
    {
        var (name, state) = (data!.Parts[part].Name, data.Parts[part].State);
        if (state == "") return true;
        var wanted = StateOf(name);
        return Has(name, wanted) ? state == wanted : state == (name == "mouth" ? "closed" : "open");
    }

    bool Has(string name, string state)
    {
        if (state == "") return false;
        for (var i = 0; i < data!.Parts.Count; i++) if (data.Parts[i].Name == name && data.Parts[i].State == state) return true;
        return false;
    }

    protected internal override void Activated() => Data?.Picture.Prepare();

    protected internal override void Draw(Painter painter)
    {
        if (Data is not { } data || data.Picture.Texture is not { } texture) return;
        if (moved.Length < data.Parts.Count) (moved, done) = (new Matrix3x2[data.Parts.Count], new bool[data.Parts.Count]);
        Array.Clear(done);
        var place = Node.Bounds;
        var size = Math.Min(place.Width / data.Width, place.Height / data.Height);
        var pose = Movement?.At(motionTime) ?? Pose.Rest;
        // The figure's canvas counts down from its upper left corner; the object's space up from its pivot.
        var figureToNode = Matrix3x2.CreateTranslation(-data.Width / 2f, -data.Height)
            * Matrix3x2.CreateScale(Flip ? -1 : 1, -1)
            * Matrix3x2.CreateScale(pose.Wide, pose.Tall) * Matrix3x2.CreateRotation(pose.Tilt * MathF.PI / 180)
            * Matrix3x2.CreateTranslation(pose.X * data.Height, pose.Y * data.Height)
            * Matrix3x2.CreateScale(size) * Matrix3x2.CreateTranslation(place.Center.X, place.Y - (data.IsTall ? Bow : 0));
        var tint = painter.Tint(new Color(Color, 255));
        for (var i = 0; i < data.Parts.Count; i++)
        {
            if (!Shows(i)) continue;
            var part = data.Parts[i];
            var whole = Moved(i) * figureToNode;
            var (low, high) = (part.At, part.At + part.Size);
            var uv = new Microsoft.Xna.Framework.Vector4(
                part.Source.Left / (float)data.Picture.Width, part.Source.Top / (float)data.Picture.Height,
                part.Source.Right / (float)data.Picture.Width, part.Source.Bottom / (float)data.Picture.Height);
            painter.Quad(texture, Vector2.Transform(low, whole), Vector2.Transform(new(high.X, low.Y), whole),
                Vector2.Transform(new(low.X, high.Y), whole), Vector2.Transform(high, whole), uv, tint);
        }
    }

    /// <summary>What the idle movements do to a part, with all that it hangs on, in the figure's own space.</summary>
    Matrix3x2 Moved(int number)
    {
        if (done[number]) return moved[number];
        done[number] = true; // also stops parts that hang on each other in a ring
        var part = data!.Parts[number];
        var time = now + Phase;
        var unit = data.Height / 1280f;
        var breath = (1 - MathF.Cos(time * 1.75f)) / 2 * part.Breath * Life;
        // What hangs further out follows later.
        var sway = (MathF.Sin(time * .9f - part.Sway * 1.1f) + .35f * MathF.Sin(time * 2.3f + 1 - part.Sway))
            * part.Sway * 1.3f * Life;
        var look = glance * part.Glance * Life;
        var turn = (sway - look.X * (part.Name is "face" or "head" ? 4 : 0)) * MathF.PI / 180;
        var own = Matrix3x2.CreateScale(1 + breath * .006f, 1 + breath * .012f, part.Pivot)
            * Matrix3x2.CreateRotation(turn, part.Pivot)
            * Matrix3x2.CreateTranslation(look.X * 5 * unit * (Flip ? -1 : 1), (-look.Y * 4 - breath * 2) * unit);
        moved[number] = own;
        return moved[number] = part.Parent < 0 ? own : own * Moved(part.Parent);
    }
}
