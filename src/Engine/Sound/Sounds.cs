namespace Nivra.Engine;

public enum Channel { Voice, Music, Effect }

/// <summary>A sound on its way. It keeps its time without a sound device too.</summary>
public sealed class Player
{
    public string Name { get; internal init; } = "";
    public Channel Channel { get; internal init; }
    public bool Playing { get; internal set; }

    /// <summary>Seconds of the whole clip, and those already played.</summary>
    public double Length { get; internal init; }
    public double Position { get; internal set; }

    /// <summary>How loud the clip is at this moment, 0 to 1, whatever the volumes are.</summary>
    public float Loudness { get; internal set; }

    /// <summary>Its own volume beside that of its channel.</summary>
    public float Volume { get; set; } = 1;

    public void Stop(double fade = 0)
    {
    }
}

/// <summary>Everything that is heard, found by name.</summary>
public static class Sounds
{
    /// <summary>0 to 1 for each channel.</summary>
    public static void SetVolume(Channel channel, float volume)
    {
    }

    public static float Volume(Channel channel) => 1;

    /// <summary>Plays beside everything else; null when there is no such sound.</summary>
    public static Player? Play(string name, Channel channel = Channel.Effect, float volume = 1, bool loop = false) => null;

    /// <summary>Changes the music over a moment. Music that already plays goes on; an empty name ends it.</summary>
    public static Player? Music(string name, double fade = .8) => null;

    public static void Stop(Channel channel, double fade = 0)
    {
    }
}
