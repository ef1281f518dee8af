/*
 * Builds the two pages of the profile popup: the profile itself, and the page where picture and
 * frame are chosen. Layout creates both once and keeps the parts that change in fields; Created
 * then hides the second page and connects the grid. The labels and cells start empty and are
 * filled by the other half of the class, in OnReveal for the profile and in SetProfilePage for the
 * choice.
 */
namespace Nivra.Game;

public sealed partial class UserProfilePopup
{
    /// <summary>
    /// One cell for each place a deck can have, made once and refilled each time the profile is
    /// shown.
    /// </summary>
    readonly CardInfoUI[] deckCardInfo = [.. Enumerable.Range(0, DeckManager.Places).Select(_ => new CardInfoUI())];
    /// <summary>
    /// The touchable nodes around the cells; turning one off hides its card and stops its touches,
    /// for a deck with fewer cards.
    /// </summary>
    readonly Node[] deckPlaces = new Node[DeckManager.Places];
    UI_UserProfile userProfile = null!;
    /// <summary>
    /// Two popups under the same root, of which one is shown at a time.
    /// </summary>
    Node userInfoObj = null!, profileObj = null!;
    Label introduceText = null!, userIdText = null!, stageProgressText = null!,
        infiniteProgressText = null!, totalCombatPowerText = null!;
    Grid<CardCellInfo, ProfileCell> profileGirdView = null!;
    Tabs pageToggle = null!;
    /// <summary>
    /// The preview above the grid: it shows the choice made so far, which may differ from what is
    /// in use.
    /// </summary>
    Image thumbnailImage = null!, frameImage = null!;
    Label selectTitle = null!, selectText = null!;
    /// <summary>
    /// Grey while the chosen cell is locked; a press then runs ExplainLock instead of the change.
    /// </summary>
    UI_Button useButton = null!;

    /// <summary>
    /// The fields are assigned inside the tree, so none of them may be used before this has run.
    /// The card places hand their index to OnClickSimpleInfo, which looks up the deck at the press.
    /// Turning a tab runs SetProfilePage, which drops a choice not yet put to use on either page.
    /// </summary>
    protected override void Layout(Node root) => root.Add(
        userInfoObj = Popup(Texts.Profile, 656, 904, Leave, parts: [
            Panel(Place.Top(176),
                userProfile = new UI_UserProfile(OnClickProfileSetting).At(Place.TopLeft(16, 16, 296, 80)),
                introduceText = Text("", Place.Bottom(56, up: 12, side: 24), align: Align.Left, color: Style.Gold, wrap: true)),
            Row(Place.Top(64, down: 188), gap: 8, parts: [
                Small(Texts.ChangePicture, 184, OnClickProfileSetting),
                Small(Texts.ChangeName, 224, () => GlobalUI.Get<CreateAccountPopup>().Apply(CreateAccountType.Change)),
                Small(Texts.Write, 184, () => GlobalUI.Get<CreateAccountPopup>().Apply(CreateAccountType.Introduce))]),
            ProfileLine.Clan(272),
            ProfileLine.Of(324, "menu/stages", Texts.FarthestStage, out stageProgressText),
            ProfileLine.Of(376, "menu/tower", Texts.HighestFloor, out infiniteProgressText),
            ProfileLine.Of(428, "common_icon_power_ally", Texts.TeamPower, out totalCombatPowerText),
            Row(Place.Top(124, down: 488), gap: 4, parts: [.. deckCardInfo.Select((card, place) =>
                deckPlaces[place] = Pressable(Place.At(0, 0, 97, 122), () => OnClickSimpleInfo(place), card.At(Place.Fill())))]),
            Panel(Place.Top(64, down: 628),
                Text(Texts.Account, Place.Fill(left: 24), Style.Small, Align.Left, Style.Faint),
                userIdText = Text("", Place.Fill(left: 120, right: 140), Style.Small),
                Button(Texts.Copy, Look.Plain, Place.MiddleRight(8, 0, 116, 52), OnClickUserIdCopy)),
            Row(Place.Bottom(Style.ButtonHeight + 8), gap: 24, parts: [
                Button(Texts.News, Look.Secondary, Place.At(0, 0, 280, Style.ButtonHeight),
                    () => GlobalUI.Get<NoticePopup>().Apply()),
                Button(Texts.Options, Look.Secondary, Place.At(0, 0, 280, Style.ButtonHeight),
                    () => GlobalUI.Get<OptionPopup>().Apply())])]),
        profileObj = Popup(Texts.ChangePicture, 656, 1000, Leave, parts: [
            Panel(Place.Top(160),
                Group(Place.MiddleLeft(24, 0, 124, 124),
                    thumbnailImage = Picture("", Place.Fill(14, 14, 14, 14), Fit.Cover), frameImage = Picture("", Place.Fill())),
                selectTitle = Text("", Place.TopLeft(172, 32, 412, 44), Style.Large, Align.Left),
                selectText = Text("", Place.TopLeft(172, 80, 412, 64), Style.Small, Align.TopLeft, Style.Faint, wrap: true)),
            pageToggle = Tabs(Place.Top(72, down: 172), _ => SetProfilePage(), Texts.Pictures, Texts.PictureFrames),
            Panel(Place.Fill(top: 244, bottom: 96),
                profileGirdView = Grid<CardCellInfo, ProfileCell>(Place.Fill(8, 4, 8, 4), 5, new(108, 108))),
            useButton = Button(Texts.Use, Verb.Use, Place.BottomMiddle(0, 0, 320, Style.ButtonHeight),
                OnClickUseProfileButton).WhenGrey(ExplainLock)]));

    protected override void Created()
    {
        profileObj.Hide();
        // A touched ProfileCell calls Grid.Choose with its id, and the id arrives here.
        profileGirdView.Chosen = SelectProfile;
        // Attached to the portrait alone, so the frame drawn over it keeps its own outline.
        thumbnailImage.Node.Attach(new Mask("buttons/round"));
    }

    static Node Small(Words text, float width, Action press) => Button(text, Look.Plain, Place.At(0, 0, width, 64), press);
}
