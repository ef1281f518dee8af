/*
 * Shows another player's name, level, introduction and team, with a button to report him. Layout
 * builds a fixed row of card places once, and Apply fills everything from the given data and then
 * opens the popup. The data is kept, because the report button and the touched cards read it only
 * when they are pressed.
 */
namespace Nivra.Game;

/// <summary>Another player, with his words and his team.</summary>
public sealed class UserInfoPopup : baseUI
{
    readonly ContentsUserInfo userInfo = new();
    readonly CardInfoUI[] deckCardInfo = [.. Enumerable.Range(0, DeckManager.Places).Select(_ => new CardInfoUI())];
    readonly Node[] deckPlaces = new Node[DeckManager.Places];
    Label nameText = null!, levelText = null!, introduceText = null!, totalCombatPowerText = null!;
    UI_Button reportBtn = null!;
    UserInfoData data = new();

    protected override void Layout(Node root)
    {
        // The portrait is only to be looked at here and takes no touches.
        userInfo.Node.Touchable = false;
        root.Add(Popup(out nameText, 656, 584, Leave,
            Panel(Place.Top(128),
                userInfo.At(Place.MiddleLeft(16, 0, 96, 96)),
                levelText = Strong("", Place.TopLeft(128, 20, 200, 36), align: Align.Left),
                introduceText = Text("", Place.Fill(128, 56, 24, 16), align: Align.Left, color: Style.Gold)),
            ProfileLine.Clan(140),
            ProfileLine.Of(192, "common_icon_power_ally", Texts.TeamPower, out totalCombatPowerText),
            Row(Place.Top(124, down: 252), gap: 4, parts: [.. deckCardInfo.Select((card, place) =>
                deckPlaces[place] = Pressable(Place.At(0, 0, 97, 122), () => OnCliCkCardInfo(place), card.At(Place.Fill())))]),
            reportBtn = Button(Texts.Report, Look.Plain, Place.BottomMiddle(0, 0, 240, 64),
                () => GlobalUI.Get<ReportPopup>().Apply(data.userID)).WhenGrey(Texts.ItIsYou)));
    }

    /// <summary>
    /// Asks the server for the first arena opponent, so the list of opponents must not be empty.
    /// </summary>
    public override void Sample() => NetManager.OtherUserInfo(ArenaManager.I.opponents[0].userIdx, 1);

    public void Apply(UserInfoData userData)
    {
        data = userData;
        nameText.Text = data.userName;
        userInfo.SetUser(data.userID, data.profileCardID, data.profileframeID, data.userLevel, showLevel: false);
        levelText.Text = $"<color=#38DFEF>Lv.</color>{data.userLevel}";
        introduceText.Text = data.desc != "" ? data.desc : Say(Texts.NoWords);
        // A team may be smaller than the row: with three cards, the places from index 3 on are
        // hidden and their cells keep their old content.
        for (var i = 0; i < deckCardInfo.Length; i++)
        {
            deckPlaces[i].On = i < data.decks.Count;
            if (deckPlaces[i].On) deckCardInfo[i].SetAnotherCard(data.decks[i]);
        }
        // Added up as long, since the sum of several cards may outgrow an int.
        totalCombatPowerText.Text = $"{data.decks.Sum(card => (long)card.GetOverall(null)):#,###}";
        // Nobody can report himself; the grey button then says that it is you.
        reportBtn.SetButtonActive(data.userID != PlayerData.I.UserIndex);
        Open();
    }

    void OnCliCkCardInfo(int place)
    {
        // In range without a check, as Apply hides the places that have no card.
        var card = data.decks[place];
        GlobalUI.Get<SimpleCardInfoPopup>().Apply(card, null, [card.Aide(0), card.Aide(1)]);
    }
}
