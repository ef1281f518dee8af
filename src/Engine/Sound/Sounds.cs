namespace Nivra.Engine;

public enum Channel { Voice, Music, Effect }

/// <summary>Everything that is heard, found by name.</summary>
public static class Sounds
{
    /// <summary>Longer clips are read anew when they are played again.</summary>
    const double KeptLength = 15;

    static readonly Dictionary<string, Wave?> waves = [];
    static readonly List<Player> playing = [];
    static readonly float[] volumes = [1, 1, 1];
    static Player? music;
    static bool paused;

    public static float Volume(Channel channel) => volumes[(int)channel];

    /// <summary>0 to 1; heard at once.</summary>
    public static void SetVolume(Channel channel, float volume)
    {
        volumes[(int)channel] = Math.Clamp(volume, 0, 1);
        foreach (var player in playing) player.Adjust();
    }

    /// <summary>Plays beside everything else; null when there is no such sound.</summary>
    public static Player? Play(string name, Channel channel = Channel.Effect, float volume = 1, bool loop = false) =>
        Play(name, channel, volume, loop, 0);

    /// <summary>Changes the music over a moment. Music that already plays goes on; an empty name ends it.</summary>
    public static Player? Music(string name, double fade = .8)
    {
        if (music is { Playing: true, Fading: false } && music.Name == name) return music;
        music?.Stop(fade);
        return music = name == "" ? null : Play(name, Channel.Music, 1, true, music is null ? 0 : fade);
    }

    /// <summary>Name of the music, empty in silence.</summary>
    public static string Playing => music is { Playing: true, Fading: false } ? music.Name : "";

    public static void Stop(Channel channel, double fade = 0)
    {
        foreach (var player in playing) if (player.Channel == channel) player.Stop(fade);
    }

    static Player? Play(string name, Channel channel, float volume, bool loop, double fadeIn)
    {
        if (name == "" || Find(name) is not { } wave) return null;
        var player = new Player(name, channel, wave, volume, loop, fadeIn) { Owns = wave.Length >= KeptLength };
        if (paused) player.Pause(true);
        playing.Add(player);
        return player;
    }

    /// <summary>Reads a short clip ahead, so that nothing waits for it when it is first heard.</summary>
    public static void Prepare(string name) => Find(name);

    static Wave? Find(string name)
    {
        if (waves.TryGetValue(name, out var wave)) return wave;
        wave = Wave.Read(name);
        if (wave is null || wave.Length < KeptLength) waves[name] = wave;
        return wave;
    }

    internal static void Pause(bool on)
    {
        paused = on;
        foreach (var player in playing) player.Pause(on);
    }

    internal static void Step(double seconds)
    {
        for (var i = playing.Count - 1; i >= 0; i--)
        {
            playing[i].Step(seconds);
            if (!playing[i].Playing) playing.RemoveAt(i);
        }
    }

    internal static void Reset()
    {
        foreach (var player in playing) player.Stop();
        playing.Clear();
        waves.Clear();
        music = null;
        paused = false;
    }
}
