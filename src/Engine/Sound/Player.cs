using Microsoft.Xna.Framework.Audio;

namespace Nivra.Engine;

/// <summary>A sound on its way. It keeps its time without a sound device too.</summary>
public sealed class Player
{
    /// <summary>Seconds of a fade in one frame, however long that was: a larger step is heard as a click.</summary>
    internal const double LongestStep = .05;

    readonly Wave wave;
    readonly bool loop;
    float fade = 1, fadeSpeed;

    internal Player(string name, Channel channel, Wave wave, float volume, bool loop, double fadeIn)
    {
        (Name, Channel, this.wave, Volume, this.loop) = (name, channel, wave, volume, loop);
        if (fadeIn > 0) (fade, fadeSpeed) = (0, 1 / (float)fadeIn);
        Instance = wave.Connect(loop);
    }

    public string Name { get; }
    public Channel Channel { get; }

    /// <summary>Until its end, or until it is told to stop, even if a fade is still heard.</summary>
    public bool Playing => IsOn && fadeSpeed >= 0;

    /// <summary>Not while its channel is switched off.</summary>
    internal bool IsHeard => Playing && Sounds.Volume(Channel) > 0;

    /// <summary>Seconds of the whole clip, and those already played.</summary>
    public double Length => wave.Length;
    public double Position { get; private set; }

    /// <summary>How loud the clip is at this moment, 0 to 1, whatever the volumes are.</summary>
    public float Loudness => Playing ? wave.Loudness(Position) : 0;

    /// <summary>Its own volume beside that of its channel.</summary>
    public float Volume { get; set; }

    /// <summary>What the sound device plays; nothing without one, and as long as the clip is being read.</summary>
    internal SoundEffectInstance? Instance { get; private set; }

    public void Stop(double fade = 0)
    {
        if (!IsOn) return;
        if (fade > 0 && IsReady) { fadeSpeed = Math.Min(fadeSpeed, -1 / (float)fade); return; }
        IsOn = false;
        Instance?.Stop();
    }

    /// <summary>From the beginning.</summary>
    internal void Start()
    {
        if (IsOn) Instance?.Stop();
        (IsOn, Position) = (true, 0);
        if (Stays) (fade, fadeSpeed) = (1, 0);
        Adjust();
        Play();
    }

    internal bool IsOn { get; private set; }

    /// <summary>Music is read aside. Its time begins with its sound.</summary>
    internal bool IsReady => wave.IsReady;

    internal void Release()
    {
        Instance?.Dispose();
        if (Owns) wave.Release();
    }

    /// <summary>It is started again and again.</summary>
    internal bool Stays { get; init; }

    /// <summary>Nobody else plays this clip: its memory goes with the player.</summary>
    internal bool Owns { get; init; }

    internal void Pause(bool on)
    {
        if (!IsOn) return;
        if (on) Instance?.Pause();
        else Play();
    }

    /// <summary>Starts the sound, or goes on with it. When there are too many at once, nobody misses this one.</summary>
    void Play()
    {
        try { Instance?.Resume(); }
        catch (InstancePlayLimitException) { }
    }

    internal void Step(double seconds)
    {
        if (!IsOn || !IsReady) return;
        if (Position == 0 && Instance is null && (Instance = wave.Connect(loop)) != null)
        {
            Adjust();
            Play();
            return;
        }
        Position += seconds;
        if (loop && Length > 0) Position %= Length;
        fade = Math.Clamp(fade + fadeSpeed * (float)Math.Min(seconds, LongestStep), 0, 1);
        if (Position >= Length || fade == 0 && fadeSpeed < 0) Stop();
        else Adjust();
    }

    internal void Adjust()
    {
        if (Instance is null) return;
        var share = Channel == Channel.Music ? Sounds.MusicShare : 1;
        var volume = Math.Clamp(Volume * Sounds.Volume(Channel) * fade * share, 0, 1);
        if (Instance.Volume != volume) Instance.Volume = volume;
    }
}
