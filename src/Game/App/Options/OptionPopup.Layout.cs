namespace Nivra.Game;

public sealed partial class OptionPopup
{
    const float Line = 64;

    Tabs tabs = null!;
    Node baseObj = null!, etcObj = null!;
    Volume music = null!, effects = null!, voices = null!;
    Choice quality = null!, frame = null!, language = null!;
    Toggle skill = null!, projectile = null!, reward = null!, contents = null!, adverts = null!, night = null!;
    Label user = null!;
    UI_Button link = null!;

    protected override void Layout(Node root)
    {
        root.Add(Popup(Texts.Options, 672, 1072, Leave,
            tabs = Tabs(Place.Top(Line), OnTab, Texts.General, Texts.BattleAndNews),
            baseObj = Group(Place.Fill(top: Line + 8, bottom: Style.ButtonHeight + Style.Gap),
                Panel(Place.Top(3 * Line + 16),
                    music = Volume.Of("menu/music", Texts.Music, 0, OnMusic, mute => GameOption.BGM_Mute = mute),
                    effects = Volume.Of("menu/notice", Texts.Effects, 1, OnEffects, mute => GameOption.EFFECT_Mute = mute),
                    voices = Volume.Of("menu/chat", Texts.Voices, 2, OnVoices, mute => GameOption.VOICE_Mute = mute)),
                Panel(Place.Top(3 * Line + 16, down: 224),
                    Ask(0, Texts.Quality, quality = new Choice(Texts.Normal, Texts.Light)),
                    Ask(1, Texts.Frames, frame = new Choice([.. frames.Select(count => (Words)$"{count}")])),
                    Ask(2, Texts.Language, language = new Choice("한국어", "English") { Chosen = OnLanguage })),
                Panel(Place.Top(88, down: 448),
                    user = Text("", Place.Fill(left: Style.Inside, right: 264), align: Align.Left),
                    link = Button(Texts.LinkAccount, Look.Secondary, Place.MiddleRight(8, 0, 248, Style.ButtonHeight), GameBaseManager.AddMappingWithCredential)),
                Row(Place.Top(Style.ButtonHeight, down: 552), gap: 12, parts: [
                    Way(Texts.Notices, OnNotice), Way(Texts.Coupon, () => GlobalUI.Get<CouponPopup>().Apply()), Way(Texts.Terms, () => TermsPopup.Read())]),
                Row(Place.Top(Style.ButtonHeight, down: 636), gap: 12, parts: VersionController.QAVersion
                    ? [Way(Texts.LogOut, OnLogOut), Way(Texts.DeleteAccount, OnDelete)] : [Way(Texts.LogOut, OnLogOut)]),
                Text($"{StringTBL.GetData(Texts.VersionIs)} {VersionController.BundleCode}", Place.Bottom(32), Style.Small, color: Style.Faint)),
            etcObj = Group(Place.Fill(top: Line + 8, bottom: Style.ButtonHeight + Style.Gap),
                Panel(Place.Top(2 * Line + 16), Turn(0, Texts.SkillScenes, out skill), Turn(1, Texts.AttackTrails, out projectile)),
                Panel(Place.Top(4 * Line + 16, down: 160), Turn(0, Texts.RewardPush, out reward), Turn(1, Texts.NewsPush, out contents),
                    Turn(2, Texts.OfferPush, out adverts), Turn(3, Texts.NightPush, out night))),
            Row(Place.Bottom(Style.ButtonHeight), parts: [
                Button(Texts.Cancel, Look.Plain, Place.At(0, 0, 256, Style.ButtonHeight), Leave),
                Button(Texts.Save, Look.Primary, Place.At(0, 0, 256, Style.ButtonHeight), OnOk)])));
        (contents.Changed, adverts.Changed) = (_ => ShowNews(), _ => ShowNews());
    }

    static UI_Button Way(Words name, Action press) => Button(name, Look.Plain, Place.At(0, 0, 200, Style.ButtonHeight), press);

    static Place At(int line) => Place.Top(Line, down: 8 + line * Line, side: Style.Inside);

    static Node Ask(int line, Words question, Choice answers) => Group(At(line),
        Text(question, Place.Left(192), align: Align.Left), answers.At(Place.Fill(left: 200)));

    static Node Turn(int line, Words name, out Toggle toggle) => Group(At(line),
        Text(name, Place.Fill(right: 128), align: Align.Left), toggle = Switch(Place.MiddleRight(0, 0, 104, 52), _ => { }));

    /// <summary>How loud something is: a mute button, a slider, a percentage.</summary>
    sealed class Volume : Component
    {
        Slider slider = null!;
        Label share = null!;
        Image icon = null!;
        bool muted;

        public static Volume Of(string sprite, Words name, int line, Action<float> change, Action<bool> mute)
        {
            var volume = new Volume().At(At(line));
            volume.Node.Add(
                Pressable(Place.MiddleLeft(0, 0, 52, 52), () =>
                {
                    mute(!volume.muted);
                    volume.Show(!volume.muted, volume.slider.Value);
                    SoundManager.SetVolumes();
                }, volume.icon = Picture(sprite, Place.Fill(), Fit.Contain)),
                Text(name, Place.Left(132, from: 64), align: Align.Left),
                volume.slider = Slide(Place.Fill(208, 20, 104, 20), to =>
                {
                    volume.share.Text = $"{(int)(to * 100)}";
                    change(to);
                }),
                volume.share = Text("", Place.Right(56), align: Align.Right));
            return volume;
        }

        public void Show(bool mute, float value)
        {
            (muted, icon.Grey, slider.Enabled, slider.Node.Opacity) = (mute, mute, !mute, mute ? .4f : 1);
            slider.SetSilently(value);
            share.Text = $"{(int)(slider.Value * 100)}";
        }
    }
}
