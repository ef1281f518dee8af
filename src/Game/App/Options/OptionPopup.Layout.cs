namespace Nivra.Game;

public sealed partial class OptionPopup
{
    const float Line = 64;

    Tabs tabs = null!;
    Node baseObj = null!, etcObj = null!;
    SoundPanel sound = null!;
    Choice quality = null!, frame = null!, language = null!;
    Toggle skill = null!, projectile = null!, reward = null!, contents = null!, adverts = null!, night = null!;
    Label user = null!;
    UI_Button link = null!;

    protected override void Layout(Node root)
    {
        root.Add(Popup(Texts.Options, 672, 1016, Leave,
            tabs = Tabs(Place.Top(Line), OnTab, Texts.General, Texts.BattleAndNews),
            baseObj = Group(Place.Fill(top: Line + 8, bottom: Style.ButtonHeight + Style.Gap),
                sound = new SoundPanel().At(Place.Top(SoundPanel.Height)),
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
}
