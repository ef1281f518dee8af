namespace Nivra.Engine;

public enum Channel { Voice, Music, Effect }

/// <summary>Everything that is heard, found by name.</summary>
public static class Sounds
{
    /// <summary>An effect of so many seconds is a piece of its own.</summary>
    const double PieceLength = 5;

    /// <summary>What is left of the music while somebody speaks.</summary>
    const float BelowVoices = .6f;

    /// <summary>Seconds in which music comes and goes; and comes out of silence, since its loop begins in full sound.</summary>
    const double Fade = .8, Onset = .2;

    static readonly Dictionary<string, Wave?> waves = [];
    static readonly Dictionary<string, Player[]> prepared = [];
    static readonly List<Player> playing = new(64);
    static readonly float[] volumes = [1, 1, 1];
    static Player? music, former;
    static bool paused;

    /// <summary>The music steps back for voices and for other pieces: how much of it is heard, 0 to 1.</summary>
    internal static float MusicShare { get; private set; } = 1;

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
    public static Player? Music(string name)
    {
        if (music is { Playing: true } && music.Name == name) return music;
        if (music is { Position: > 0 }) former = music;
        else music?.Stop();
        return music = name == "" ? null : Play(name, Channel.Music, 1, true, former is null ? Onset : Fade);
    }

    /// <summary>Name of the music, empty in silence.</summary>
    public static string Playing => music is { Playing: true } ? music.Name : "";

    public static void Stop(Channel channel, double fade = 0)
    {
        foreach (var player in playing) if (player.Channel == channel) player.Stop(fade);
    }

    static Player? Play(string name, Channel channel, float volume, bool loop, double fadeIn)
    {
        if (name == "" || Find(name) is not { } wave) return null;
        return Start(new(name, channel, wave, volume, loop, fadeIn) { Owns = wave.IsLong });
    }

    static Player Start(Player player)
    {
        player.Start();
        if (paused) player.Pause(true);
        if (!playing.Contains(player)) playing.Add(player);
        return player;
    }

    /// <summary>
    /// For short clips that come thick and fast: a few players take turns, so that nothing is left behind and a hail of blows is
    /// no louder than three.
    /// </summary>
    public static void PlayOften(string name, Channel channel = Channel.Effect)
    {
        Prepare(name, channel);
        Player? next = null;
        foreach (var player in prepared[name])
            if (next is null || next.Playing && (!player.Playing || player.Position > next.Position)) next = player;
        if (next != null) Start(next);
    }

    /// <summary>Reads such a clip ahead, so that nothing waits for it when it is first heard.</summary>
    public static void Prepare(string name, Channel channel = Channel.Effect)
    {
        if (prepared.ContainsKey(name)) return;
        var wave = Find(name);
        var players = prepared[name] = new Player[wave is null ? 0 : channel == Channel.Voice ? 1 : 3];
        for (var i = 0; i < players.Length; i++) players[i] = new(name, channel, wave!, 1, false, 0) { Stays = true };
    }

    static Wave? Find(string name)
    {
        if (waves.TryGetValue(name, out var wave)) return wave;
        wave = Wave.Read(name);
        if (wave is not { IsLong: true }) waves[name] = wave;
        return wave;
    }

    internal static void Pause(bool on)
    {
        paused = on;
        foreach (var player in playing) player.Pause(on);
    }

    internal static void Step(double seconds)
    {
        if (paused) return;
        if (SoundDevice.Step(seconds)) BeginAnew();
        // A window does this by itself. Without it the sound device never learns which sounds have ended, and runs out of room.
        if (!Assets.Draws && playing.Count > 0) Microsoft.Xna.Framework.FrameworkDispatcher.Update();
        var share = playing.Exists(player => player is { IsHeard: true, Channel: Channel.Effect, Length: >= PieceLength }) ? 0
            : playing.Exists(player => player is { IsHeard: true, Channel: Channel.Voice }) ? BelowVoices : 1;
        var step = (float)(Math.Min(seconds, Player.LongestStep) / Fade);
        MusicShare += Math.Clamp(share - MusicShare, -step, step);
        // It goes on until the next one is read.
        if (music is null or { IsReady: true })
        {
            former?.Stop(Fade);
            former = null;
        }
        for (var i = playing.Count - 1; i >= 0; i--)
        {
            var player = playing[i];
            player.Step(seconds);
            if (player.IsOn || !player.IsReady) continue;
            playing.RemoveAt(i);
            if (!player.Stays) player.Release();
        }
    }

    /// <summary>What was read without a sound device makes no sound.</summary>
    static void BeginAnew()
    {
        waves.Clear();
        prepared.Clear();
        var name = Playing;
        Music("");
        Music(name);
    }

    internal static void Reset()
    {
        foreach (var player in playing) player.Stop();
        foreach (var player in playing.Concat(prepared.Values.SelectMany(players => players))) player.Release();
        foreach (var wave in waves.Values) wave?.Release();
        playing.Clear();
        prepared.Clear();
        waves.Clear();
        music = former = null;
        paused = false;
        MusicShare = 1;
    }
}
