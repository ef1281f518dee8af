/*
 * Offers three rows, each a Volume with a mute button, a slider and a percentage, that write
 * straight into GameOption. Moving a slider stores the new volume, for effects and voices also
 * plays a sample, and then calls SoundManager.SetVolumes. Show goes the other way and sets the
 * rows from GameOption, so an owner calls it whenever the panel appears.
 */
namespace Nivra.Game;

/// <summary>
/// How loud music, effects and voices are. One hears a change at once; whether it lasts is up to whoever shows the panel.
/// </summary>
public sealed class SoundPanel : Component
{
    /// <summary>
    /// Three rows with 8 above and below, 208 in all. Screens that hold the panel place their other
    /// parts by this number.
    /// </summary>
    public const float Height = 3 * Line + 16;

    const float Line = 64;

    readonly Volume music, effects, voices;
    /// <summary>
    /// The samples last started, kept so that Deactivated can stop them.
    /// </summary>
    Player? effect, voice;

    public SoundPanel() => Node.Add(
        Picture("panels/inner_panel", Place.Fill()),
        music = new Volume("menu/music", Texts.Music,
            share => GameOption.BGMVolume = share * GameOption.BGMMaxValue,
            mute => GameOption.BGM_Mute = mute).At(Row(0)),
        effects = new Volume("menu/notice", Texts.Effects, share =>
        {
            GameOption.EffectVoluem = share * GameOption.EffectMaxValue;
            effect = SoundManager.Play(Channel.Effect, "snd_fx_affection");
        }, mute => GameOption.EFFECT_Mute = mute).At(Row(1)),
        voices = new Volume("menu/chat", Texts.Voices, share =>
        {
            // Voices share EffectMaxValue with the effects. Show divides by the same number, so
            // both places have to change together, or the slider would jump when shown again.
            GameOption.VoiceVoluem = share * GameOption.EffectMaxValue;
            voice = SoundManager.Play(Channel.Voice, "story_voice_10103003");
        }, mute => GameOption.VOICE_Mute = mute).At(Row(2)));

    static Place Row(int line) => Place.Top(Line, down: 8 + line * Line, side: Style.Inside);

    public void Show()
    {
        music.Show(GameOption.BGM_Mute, GameOption.BGMVolume / GameOption.BGMMaxValue);
        effects.Show(GameOption.EFFECT_Mute, GameOption.EffectVoluem / GameOption.EffectMaxValue);
        voices.Show(GameOption.VOICE_Mute, GameOption.VoiceVoluem / GameOption.EffectMaxValue);
    }

    protected override void Deactivated()
    {
        effect?.Stop();
        voice?.Stop();
    }

    /// <summary>A mute button, a slider, a percentage.</summary>
    sealed class Volume : Component
    {
        readonly Slider slider;
        readonly Label share;
        readonly Image icon, cross;
        /// <summary>
        /// The state that the next press turns round; only Show sets it.
        /// </summary>
        bool muted;

        /// <summary>
        /// The handlers use slider and share before they are assigned, hence the exclamation marks;
        /// they run only after the constructor has set both.
        /// </summary>
        public Volume(string sprite, Words name, Action<float> change, Action<bool> mute) => Node.Add(
            Pressable(Place.MiddleLeft(0, 0, 52, 52), () =>
            {
                mute(!muted);
                Show(!muted, slider!.Value);
                SoundManager.SetVolumes();
            }, icon = Picture(sprite, Place.Fill(), Fit.Contain),
                cross = Picture("buttons/close", Place.BottomRight(-4, -4, 28, 28))).AsSwitch(),
            Text(name, Place.Left(132, from: 64), align: Align.Left),
            slider = Slide(Place.Fill(208, 20, 104, 20), to =>
            {
                // The cast cuts off rather than rounds: .456 shows as 45.
                share!.Text = $"{(int)(to * 100)}";
                change(to);
                SoundManager.SetVolumes();
            }),
            share = Text("", Place.Right(56), align: Align.Right));

        public void Show(bool mute, float value)
        {
            (muted, icon.Grey, slider.Enabled, slider.Node.Opacity) = (mute, mute, !mute, mute ? .4f : 1);
            cross.Node.On = mute;
            // Set silently, as the slider's handler would write the option and start a sample
            // though nobody moved it.
            slider.SetSilently(value);
            share.Text = $"{(int)(slider.Value * 100)}";
        }
    }
}
