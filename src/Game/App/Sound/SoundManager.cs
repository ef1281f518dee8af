namespace Nivra.Game;

/// <summary>
/// What plays one at a time: a line spoken, the music, an effect that gives way to the next. Everything else that sounds
/// beside them goes straight to <see cref="Sounds"/>. How loud it all is, the options say.
/// </summary>
public static class SoundManager
{
    /// <summary>A sound that is cut off clicks.</summary>
    const double Cut = .05;

    static readonly Player?[] playing = new Player?[3];
    static string remembered = "";

    /// <summary>Replaces what the channel played. Music that already plays goes on.</summary>
    public static Player? Play(Channel channel, string clip)
    {
        if (channel == Channel.Music) return Sounds.Music(clip);
        var player = Sounds.Play(clip, channel);
        // An effect that doesn't exist changes nothing; a line without a voice still ends the one before.
        if (player == null && channel == Channel.Effect) return null;
        Stop(channel);
        return playing[(int)channel] = player;
    }

    /// <summary>What was last started on the channel of voices or effects.</summary>
    internal static Player? On(Channel channel) => playing[(int)channel];

    public static void Stop(Channel channel)
    {
        if (channel == Channel.Music) Sounds.Music("");
        else playing[(int)channel]?.Stop(Cut);
    }

    /// <summary>Stories bring their own music: what played before is remembered, and comes back after them.</summary>
    public static void RegisterCurrentClipName() => remembered = Sounds.Playing;

    public static void PlayRegisterClip()
    {
        if (remembered != "") Sounds.Music(remembered);
    }

    /// <summary>Makes all channels as loud as the options say.</summary>
    public static void SetVolumes()
    {
        Sounds.SetVolume(Channel.Music, GameOption.BGM_Mute ? 0 : GameOption.BGMVolume);
        Sounds.SetVolume(Channel.Effect, GameOption.EFFECT_Mute ? 0 : GameOption.EffectVoluem);
        Sounds.SetVolume(Channel.Voice, GameOption.VOICE_Mute ? 0 : GameOption.VoiceVoluem);
    }
}
