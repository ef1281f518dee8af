/*
 * Lists the modes as tiles and small buttons, and opens the page of the one that is pressed. These
 * buttons all end in SelectContent, which turns away a locked lab, remembers the mode, notes this
 * page as the way back and then opens the mode. After a battle, ApplyNext goes through the same
 * method with the remembered mode. Apart from that, ShowContents swaps the controls for a bare
 * view of the background, until a touch or a step back ends it.
 */
namespace Nivra.Game;

/// <summary>Everything there is to do besides the campaign.</summary>
public sealed class ContentsListUI : baseUI
{
    public override bool HasMenu => true;

    const float Tall = 136, Gap = 12;

    /// <summary>Where the player went last, to lead him back there after a battle.</summary>
    static eContents contentState;

    Node contentsObj = null!, picture = null!;
    UI_RoundButton lab = null!;
    /// <summary>
    /// Filled by Add and Small while Layout runs; ButtonOf gives null for a content that has no
    /// entry here.
    /// </summary>
    readonly Dictionary<eContents, Node> entries = [];

    protected override void Layout(Node root)
    {
        var view = new UI_RoundButton("menu/album", Texts.Look, () => ShowContents(false))
            .At(Place.TopRight(16, Style.TopBar + 16, UI_RoundButton.Width, UI_RoundButton.Height));
        // Fills the page while the controls are hidden, so that a touch anywhere brings them back.
        picture = Pressable(Place.Fill(), () => ShowContents(true));
        root.Add(new BackgroundPictures().At(Place.Fill()), picture, contentsObj = Group(Place.Fill(),
            new Box { Color = Style.Night.Fade(.7f), Lower = Style.Night.Fade(0) }.At(Place.Top(128, down: Style.TopBar)),
            Dusk(912), view,
            Heading(Texts.Adventure, Place.Top(56, down: Style.TopBar + 16, side: 160)),
            Row(Place.Bottom(UI_RoundButton.Height, up: Style.Menu + 12), gap: 56, parts: [
                lab = Small(eContents.Lab, "menu/lab", Texts.Lab).Marked(eIssueMarkMenuType.Lab),
                Small(eContents.Album, "menu/album", Texts.Album).Marked(eIssueMarkMenuType.Album),
                Small(eContents.Honor, "menu/ranking", Texts.HallOfFame).Marked(eIssueMarkMenuType.HOF_Reward),
                Small(eContents.Setting, "menu/backdrop", Texts.Backgrounds)])));
        picture.Hide();
        // The round buttons stand 12 above the menu; the other 24 of the 36 are the space between
        // them and the lowest tiles.
        var foot = Style.Menu + UI_RoundButton.Height + 36;
        // Column 0 is the left one and rows count from the bottom, so these calls run from the top
        // row down.
        Add(0, 3, eContents.InfinityTower, "menu/tower", "places/tower", .7f,
            Texts.Tower, Texts.ForSeeds, eIssueMarkMenuType.Tower);
        Add(1, 3, eContents.Dungeon, "menu/dungeon", "places/dungeon_fire", .77f,
            Texts.Dungeons, Texts.ForAides, eIssueMarkMenuType.Attribute);
        Add(0, 2, eContents.Trainning, "menu/training", "places/training", .55f,
            Texts.Training, Texts.ForStardust, eIssueMarkMenuType.Training);
        Add(1, 2, eContents.Strategy, "menu/stages", "places/strategy", .74f,
            Texts.Strategy, Texts.ForDailyReward, eIssueMarkMenuType.Strategy);
        Add(0, 1, eContents.Arena, "menu/arena", "places/arena", .85f,
            Texts.Arena, Texts.ForRank, eIssueMarkMenuType.ArenaSingle);
        Add(1, 1, eContents.Arena3vs3, "menu/team", "places/arena", .6f,
            Texts.TeamArena, Texts.ForMarks, eIssueMarkMenuType.ArenaTeam);
        Add(0, 0, eContents.Subjugation, "menu/boss", "places/moor", .6f,
            Texts.Hunt, Texts.ForCostumes, eIssueMarkMenuType.Subjugation);
        Add(1, 0, eContents.MiniGame, "menu/mini_game", "places/festival", .69f,
            Texts.MiniGames, Texts.ForBreak, eIssueMarkMenuType.Minigame);

        void Add(int column, int row, eContents content, string icon, string scene, float height,
            int name, int use, eIssueMarkMenuType mark)
        {
            // The tile gets the opener itself, as SelectContent tests the lock of the lab alone.
            var opener = ContentsManager.OpenerOf(content);
            // Row 2 begins 2 * (136 + 12) = 296 above the foot.
            var up = foot + row * (Tall + Gap);
            var entry = new ContentsType(name, use, icon, scene, height, mark, opener, () => SelectContent(content, false))
                .At(column == 0 ? Place.BottomLeft(16, up, 338, Tall) : Place.BottomRight(16, up, 338, Tall));
            contentsObj.Add(entries[content] = entry);
        }
    }

    /// <summary>
    /// Registers the button as Add does for a tile, and returns it so that the caller can mark and
    /// place it.
    /// </summary>
    UI_RoundButton Small(eContents content, string icon, int name)
    {
        var button = new UI_RoundButton(icon, name, () => SelectContent(content, false));
        entries[content] = button;
        return button;
    }

    /// <summary>Where a new player is led.</summary>
    public Node? ButtonOf(eContents content) => entries.GetValueOrDefault(content);

    public override void Sample() => Apply();

    public void Apply() => Open();

    /// <summary>
    /// Asked at each reveal, since the lab may have been unlocked after Layout ran.
    /// </summary>
    protected internal override void OnReveal() => lab.Locked = !ContentsManager.CheckUnLockContent(eContents.Lab);

    /// <summary>Back from a battle or a game: to where it was begun.</summary>
    /// <param name="ready">Goes on to the next battle at once.</param>
    public void ApplyNext(bool ready)
    {
        GlobalUI.Get<TopbarUI>().OnClick_BotMenu(4);
        // This notes the list as the way back once more, so that leaving the mode leads here just
        // as after a press.
        SelectContent(contentState, fromList: true, ready);
    }

    /// <param name="fromList">Opens the page within the mode that was open last.</param>
    public void SelectContent(eContents content, bool fromList, bool ready = false)
    {
        // Tested before anything is stored: a refused press changes neither contentState nor the
        // way back.
        if (content == eContents.Lab && !ContentsManager.CheckUnLockContent(content))
        {
            ContentsLock.Explain(ContentsManager.OpenerOf(content), Texts.ModeLocked);
            return;
        }
        contentState = content;
        // Noted before the mode opens, so a branch that ends up opening nothing has to take it
        // back with DeleteSubSceneBack, as Honor does on failure and the default case does.
        // Otherwise an entry too many would stay behind.
        GlobalUI.AddSubSceneBack(this);
        switch (content)
        {
            case eContents.Honor:
                // The method returns before the answer is in; the hall opens, or the way back is
                // removed, only in this callback.
                NetManager.HOFInfo(worked =>
                {
                    if (worked) GlobalUI.Get<HallofFameUI>().Apply();
                    else GlobalUI.DeleteSubSceneBack(this);
                });
                break;
            // Of the modes, the tower alone takes fromList; ready also goes to Strategy and
            // Subjugation. The others open the same way after a battle as after a press.
            case eContents.InfinityTower: GlobalUI.Get<InfinityTowerListUI>().Apply(fromList, ready); break;
            case eContents.Dungeon: GlobalUI.Get<AttributeDungeonListUI>().Apply(); break;
            case eContents.Trainning: GlobalUI.Get<TrainingUI>().Apply(); break;
            case eContents.Strategy: GlobalUI.Get<StrategyUI>().Apply(ready); break;
            case eContents.Arena: GlobalUI.Get<ArenaUI>().Apply(); break;
            case eContents.Arena3vs3: GlobalUI.Get<ArenaUI_3vs3>().Apply(); break;
            case eContents.MiniGame:
                GlobalUI.Get<MiniGameUI>().Apply();
                GameOption.bMiniGame = false;
                break;
            case eContents.Album: GlobalUI.Get<AlbumUI>().Apply(0); break;
            case eContents.Setting: GlobalUI.Get<BackgroundSettingUI>().Apply(); break;
            case eContents.Lab: GlobalUI.Get<LabUI>().Apply(); break;
            case eContents.Subjugation:
                GlobalUI.Get<SubjugationUI>().Apply(ready);
                GameOption.bSubJugation = false;
                break;
            default:
                GlobalUI.DeleteSubSceneBack(this);
                // None ends here without a word; another content without a case of its own gets
                // the message.
                if (content != eContents.None) GlobalUI.ShowShortMessage(Say(Texts.NotOpenYet));
                break;
        }
    }

    // ---- only the picture ----

    void ShowContents(bool shown)
    {
        (contentsObj.On, picture.On) = (shown, !shown);
        // HideMode takes the opposite of shown: true while only the picture is left.
        GlobalUI.Get<TopbarUI>().HideMode(!shown);
    }

    protected override bool CloseInnerPage()
    {
        // With the controls on show there is nothing inside to close. From the bare picture, the
        // step back is used up by bringing them back, which true reports.
        if (contentsObj.On) return false;
        ShowContents(true);
        return true;
    }
}
