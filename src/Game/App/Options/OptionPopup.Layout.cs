/*
 * Builds the options popup: two tabs over two pages in the same place, a footer of links and a row
 * with Cancel and Save. Layout stores in fields the controls that other methods need: Apply fills
 * them from GameOption and PlayerData, OnTab switches between the pages, and OnOk reads them back
 * when saving. Layout therefore has to run before Apply. Ask, Turn, Way and Link each make one
 * repeated kind of row or button.
 */
namespace Nivra.Game;

public sealed partial class OptionPopup
{
    /// <summary>
    /// Height of one row and of the tabs. A panel of n rows is n * Line + 16 high, which leaves 8
    /// above and below: three rows need 208.
    /// </summary>
    const float Line = 64;

    Tabs tabs = null!;
    /// <summary>
    /// Both pages fill the same area, so just one may be on; OnTab sees to that with page 0 for
    /// baseObj and page 1 for etcObj.
    /// </summary>
    Node baseObj = null!, etcObj = null!;
    SoundPanel sound = null!;
    /// <summary>
    /// The order of the answers carries meaning: index 1 of quality is LowMode, frame's index
    /// points into frames, and language's index is cast to LANGUAGE. Reordering the answers in
    /// Layout alone would store the wrong option.
    /// </summary>
    Choice quality = null!, frame = null!, language = null!;
    /// <summary>
    /// Apart from the rules between the three news switches, these only hold their state until OnOk
    /// reads it.
    /// </summary>
    Toggle skill = null!, projectile = null!, reward = null!, contents = null!, adverts = null!, night = null!;
    Label user = null!, number = null!;
    UI_Button link = null!, delete = null!;

    protected override void Layout(Node root)
    {
        root.Add(Popup(Texts.Options, 672, 1016, null,
            tabs = Tabs(Place.Top(Line), OnTab, Texts.General, Texts.BattleAndNews),
            baseObj = Group(Place.Fill(top: Line + 8, bottom: Style.ButtonHeight + Style.Gap),
                sound = new SoundPanel().At(Place.Top(SoundPanel.Height)),
                Panel(Place.Top(3 * Line + 16, down: 224),
                    Ask(0, Texts.Quality, quality = new Choice(Texts.Normal, Texts.Light)),
                    Ask(1, Texts.Frames, frame = new Choice([.. frames.Select(count => (Words)$"{count}")])),
                    Ask(2, Texts.Language, language = new Choice("한국어", "English") { Chosen = OnLanguage })),
                Panel(Place.Top(88, down: 448),
                    user = Strong("", Place.Fill(Style.Inside, 12, 424, 40), align: Align.Left),
                    number = Text("", Place.Fill(Style.Inside, 48, 424, 12), Style.Small, Align.Left, Style.Faint),
                    link = Button(Texts.LinkAccount, Look.Secondary, Place.MiddleRight(184, 0, 232, Style.ButtonHeight),
                        GameBaseManager.AddMappingWithCredential).WhenGrey(Texts.AccountLinked),
                    Button(Texts.LogOut, Look.Plain, Place.MiddleRight(8, 0, 168, Style.ButtonHeight), OnLogOut))),
            etcObj = Group(Place.Fill(top: Line + 8, bottom: Style.ButtonHeight + Style.Gap),
                Panel(Place.Top(2 * Line + 16),
                    Turn(0, Texts.SkillScenes, out skill),
                    Turn(1, Texts.AttackTrails, out projectile)),
                Panel(Place.Top(4 * Line + 16, down: 160),
                    Turn(0, Texts.RewardPush, out reward),
                    Turn(1, Texts.NewsPush, out contents),
                    Turn(2, Texts.OfferPush, out adverts),
                    Turn(3, Texts.NightPush, out night)),
                delete = Button(Texts.DeleteAccount, Look.Danger, Place.TopMiddle(0, 456, 320, Style.ButtonHeight), OnDelete)),
            Footer(Place.Bottom(184, up: Style.ButtonHeight + Style.Gap)),
            Row(Place.Bottom(Style.ButtonHeight), parts: [
                Button(Texts.Cancel, Look.Plain, Place.At(0, 0, 256, Style.ButtonHeight), Leave),
                Button(Texts.Save, Look.Primary, Place.At(0, 0, 256, Style.ButtonHeight), OnOk)])));
        // Only a QA version keeps the button for deleting the account. This has to follow the tree
        // above, which assigns the field, and no later code may rely on the button being there.
        if (!VersionController.QAVersion) delete.Node.Destroy();
        (contents.Changed, adverts.Changed) = (_ => ShowNews(), _ => ShowNews());
    }

    /// <summary>Below both pages: where else one can go from here.</summary>
    Node Footer(Place at) => Group(at,
        Row(Place.Top(Style.ButtonHeight), gap: 12, parts: [
            Way(Texts.Notices, OnNotice),
            Way(Texts.Coupon, () => GlobalUI.Get<CouponPopup>().Apply()),
            Way(Texts.CustomerService, GameBaseManager.SampleRequestContactURL)]),
        Row(Place.Top(48, down: 80), gap: 12, parts: [
            Link("Facebook", () => Links.Open(Links.Facebook)),
            Link("Twitter", () => Links.Open(Links.Twitter)),
            Link("Discord", () => Links.Open(Links.Discord))]),
        Row(Place.Top(48, down: 136), gap: 12, parts: [
            Link(Texts.Terms, OnTerms),
            Link(Texts.Privacy, () => Links.Open(Links.Privacy)),
            Text($"{Say(Texts.VersionIs)} {VersionController.BundleCode}", Place.At(0, 0, 200, 48), Style.Small,
                color: Style.Faint)]));

    /// <summary>Quieter than a button: it leads out of the game.</summary>
    static Button Link(Words name, Action press) => Pressable(Place.At(0, 0, 200, 48), press,
        Picture("panels/inner_panel", Place.Fill()), Text(name, Place.Fill(left: 8, right: 8), Style.Small));

    /// <summary>
    /// Three of these with two gaps of 12 take 624 of the popup's width of 672.
    /// </summary>
    static UI_Button Way(Words name, Action press) => Button(name, Look.Plain, Place.At(0, 0, 200, Style.ButtonHeight), press);

    /// <summary>
    /// Rows count from 0 and start 8 below the panel's edge: row 2 lies 8 + 2 * 64 = 136 down.
    /// </summary>
    static Place At(int line) => Place.Top(Line, down: 8 + line * Line, side: Style.Inside);

    /// <summary>
    /// The question takes the left 152 and the answers start right there, each 148 wide, so three
    /// answers take 444.
    /// </summary>
    static Node Ask(int line, Words question, Choice answers) => Group(At(line),
        Text(question, Place.Left(152), align: Align.Left), answers.At(Place.Left(answers.Count * 148, from: 152)));

    /// <summary>
    /// The switch comes back through the out parameter, so a field can be assigned in the middle of
    /// the tree. Its handler does nothing; Layout sets Changed afterwards for the two switches on
    /// which others depend.
    /// </summary>
    static Node Turn(int line, Words name, out Toggle toggle) => Group(At(line),
        Text(name, Place.Fill(right: 128), align: Align.Left), toggle = Switch(Place.MiddleRight(0, 0, 104, 52), _ => { }));
}
