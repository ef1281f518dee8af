namespace Nivra.Engine;

/// <summary>Small movements that every puppet knows.</summary>
public enum Motion { Attack, Damage, Death, Revive, Hop }

/// <summary>A figure in layers that breathes, sways, blinks and looks around. It stands on the middle of its object's lower edge,
/// as large as fits in.</summary>
public sealed class Puppet(string figure = "") : Visual, IUpdate
{
    /// <summary>Name of the baked puppet; empty shows nothing.</summary>
    public string Figure { get; set; } = figure;

    /// <summary>"happy", "angry" …; layers that don't know it keep their usual look. Empty is the calm face.</summary>
    public string Expression { get; set; } = "";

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

    /// <summary>Mirrored, to look the other way.</summary>
    public bool Flip { get; set; }

    public void Play(Motion motion)
    {
    }

    public void Update()
    {
    }

    protected internal override void Draw(Painter painter)
    {
    }
}
