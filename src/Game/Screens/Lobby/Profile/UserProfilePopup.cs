/*
 * Shows the player's own profile and lets him change picture and frame. OnReveal fills the profile
 * from the current player, deck and progress, and can run again whenever these change. On the
 * second page SetProfilePage lists the choices, SelectProfile marks one and previews it, and
 * OnClickUseProfileButton sends it to the server. Only a successful change, or a choice already in
 * use, leads on to Apply and so back to the profile.
 */
namespace Nivra.Game;

/// <summary>The player as others see him; and behind it his picture and its frame, to be chosen among those he owns.</summary>
public sealed partial class UserProfilePopup : baseUI
{
    /// <summary>
    /// The index of the first tab; the other one holds the frames.
    /// </summary>
    const int Pictures = 0;

    /// <summary>
    /// The cells on the present page; SelectProfile changes their marks and the grid then redraws
    /// them.
    /// </summary>
    List<CardCellInfo> profileList = [];

    /// <summary>Chosen on the page, not yet in use.</summary>
    int selectFrame, selectCharacter;

    static PlayerData Player => PlayerData.I;

    public override void Sample() => Apply();

    public void Apply()
    {
        profileObj.Hide();
        // Also called from within, after a change of picture, when the popup is open and only
        // needs filling again.
        if (isActiveUI) OnReveal();
        else Open();
    }

    protected internal override void OnReveal()
    {
        // Keeps one page in view: if the choice page is open when the popup is revealed, the
        // profile stays hidden behind it.
        userInfoObj.On = !profileObj.On;
        userProfile.Setup();
        GlobalUI.Get<TopbarUI>().Apply();
        introduceText.Text = Player.ProfileDesc != "" ? Player.ProfileDesc : Say(Texts.NoWords);
        userIdText.Text = GameBaseManager.userId;
        stageProgressText.Text = StageTBL.GetData(StageManager.I.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL)) is { } stage
            ? StageManager.CovertTitle(stage) : Say(Texts.None);
        // No floor reached means no row in the table, which is shown as 0.
        infiniteProgressText.Text =
            $"{TowerStageTBL.GetData(TowerManager.I.GetLastStageID(TOWER_TYPE.BASIC_TOWER))?.StageNum ?? 0}";

        var cards = DeckManager.I.GetCurrentDeckCardList();
        for (var i = 0; i < deckCardInfo.Length; i++)
        {
            deckPlaces[i].On = i < cards.Count;
            if (i < cards.Count) deckCardInfo[i].SetUp(cards[i]);
        }
        totalCombatPowerText.Text = UIUtil.GetValueToString(DeckManager.I.GetDeckPower(cards).totalOverall);
    }

    void OnClickSimpleInfo(int place)
    {
        // Read anew at the press, so the place is checked against the deck as it is now.
        var cards = DeckManager.I.GetCurrentDeckCardList();
        if (place < cards.Count)
            GlobalUI.Get<SimpleCardInfoPopup>().Apply(cards[place], DeckManager.I.GetDeckPower(cards).teamBuff);
    }

    static void OnClickUserIdCopy()
    {
        Clipboard.Text = GameBaseManager.userId;
        GlobalUI.ShowShortMessage(Say(Texts.Copied));
    }

    // ---- choosing picture and frame ----

    void OnClickProfileSetting()
    {
        profileObj.Show();
        userInfoObj.Hide();
        pageToggle.Selected = Pictures;
        // Called directly, because the tab may have stood on Pictures already.
        SetProfilePage();
    }

    /// <summary>What is in use first, then what could be, then the rest.</summary>
    void SetProfilePage()
    {
        (selectFrame, selectCharacter) = (Player.ProfileFrameID, Player.ProfileCardID);
        // The id to be marked on this page; the other page's id is still needed for the preview.
        var used = pageToggle.Selected == Pictures ? selectCharacter : selectFrame;
        // Brings both pages to the same form. Heroines and aides are open from one star on, frames
        // when at least one is held.
        IEnumerable<(int Id, bool Open)> all = pageToggle.Selected == Pictures
            ? [.. InventoryManager.I.Invenlist.Select(card => (card.BaseData.ReferenceID, card.Star > 0)),
                .. AideInventoryManager.I.Invenlist.Select(aide => (aide.BaseData.ReferenceID, aide.Star > 0))]
            : ItemTBL.GetTypeDataList(ITEM_CATEGORY.FRAME)
                .Select(frame => (frame.ReferenceID, ItemInvenManager.I.GetItemCount(frame.ReferenceID) > 0));
        // False sorts before true, hence the negations. If 30 is in use, 20 is open and 10 is
        // locked, the order is 30, 20, 10.
        profileList = [.. all.Select(one => new CardCellInfo(one.Id, one.Id == used) { isOpen = one.Open })
            .OrderBy(cell => !cell.isSelect).ThenBy(cell => !cell.isOpen).ThenBy(cell => cell.cardIndex)];
        profileGirdView.Show(profileList);
        profileGirdView.GoTo(0);
        SetProfileThumbnail();
        // The choice starts as what is in use, so a press now simply leads back to the profile.
        useButton.SetButtonActive(true);
    }

    void SetProfileThumbnail()
    {
        thumbnailImage.Sprite = Icons.Portrait(selectCharacter);
        // An id of 0 stands for no frame, and a plain ring is drawn instead.
        frameImage.Sprite = selectFrame > 0 ? Icons.Item(selectFrame) : "panels/gauge_frame_round";
        var name = CharacterTBL.GetData(selectCharacter)?.NameIndex ?? AideTBL.GetData(selectCharacter)?.NameIndex ?? 0;
        // Left null on the picture page, so the title falls back to the character's name and the
        // description stays empty.
        var frame = pageToggle.Selected == Pictures ? null : ItemTBL.GetData(selectFrame);
        selectTitle.Text = StringTBL.GetData(frame?.NameID ?? name);
        selectText.Text = frame == null ? "" : StringTBL.GetData(frame.DescID);
    }

    void SelectProfile(int id)
    {
        foreach (var cell in profileList) cell.isSelect = cell.cardIndex == id;
        if (pageToggle.Selected == Pictures) selectCharacter = id;
        else selectFrame = id;
        profileGirdView.Refresh();
        // A locked cell can be chosen and previewed but not used; the grey button explains how to
        // get it.
        useButton.SetButtonActive(profileList.Exists(cell => cell is { isSelect: true, isOpen: true }));
        SetProfileThumbnail();
    }

    /// <summary>Friends are called; a frame is the reward of some stage or achievement.</summary>
    void ExplainLock() => GlobalUI.ShowShortMessage(
        pageToggle.Selected == Pictures ? Say(Texts.CallFirst)
        : StageTBL.All.Find(row => row.dropItems.Exists(gift => gift.nID == selectFrame)) is { } stage
            ? Say(Texts.OpenedByStage, StageManager.CovertTitle(stage))
        : AchievementMissionTBL.GetData().Find(row => row.RewardID.Contains(selectFrame)) is { } mission
            ? Say(Texts.OpenedByStage, MissionData.GetTitleText(mission.type, mission.nameIndex, mission.mission_Value))
        : Say(Texts.NotOpenYet));

    void OnClickUseProfileButton()
    {
        var (part, id, used) = pageToggle.Selected == Pictures
            ? (ProfilePart.Face, selectCharacter, Player.ProfileCardID) : (ProfilePart.Frame, selectFrame, Player.ProfileFrameID);
        // Nothing has changed, so the server isn't asked.
        if (id == used) Apply();
        else NetManager.UpdateUserProfile(part, $"{id}", worked => { if (worked) Apply(); });
    }

    /// <summary>From the pictures back to the profile first.</summary>
    protected override bool CloseInnerPage()
    {
        // False when the choice page wasn't open, and the popup itself may close. Otherwise
        // OnReveal brings the profile back.
        if (!profileObj.Dismiss()) return false;
        OnReveal();
        return true;
    }
}
