namespace Nivra.Game;

/// <summary>Another player, with his words and his team.</summary>
public sealed class UserInfoPopup : baseUI
{
    readonly ContentsUserInfo userInfo = new();
    readonly CardInfoUI[] deckCardInfo = [.. Enumerable.Range(0, DeckManager.Places).Select(_ => new CardInfoUI())];
    Label nameText = null!, introduceText = null!, totalCombatPowerText = null!;
    UI_Button reportBtn = null!;
    UserInfoData data = new();

    protected override void Layout(Node root)
    {
        userInfo.Node.Touchable = false;
        root.Add(Popup(out nameText, 656, 536, Leave,
            Panel(Place.Top(128), userInfo.At(Place.MiddleLeft(16, 0, 96, 96)), introduceText = Text("", Place.Fill(128, 8, 24, 8), align: Align.Left, color: Style.Gold, wrap: true)),
            Group(Place.Top(48, down: 140, side: 16),
                Picture("common_icon_power_ally", Place.MiddleLeft(0, 0, 44, 44), Fit.Contain), Text(Texts.TeamPower, Place.Fill(left: 60), align: Align.Left, color: Style.Faint),
                totalCombatPowerText = Strong("", Place.Fill(left: 300), align: Align.Right)),
            Row(Place.Top(124, down: 200), gap: 4, parts: [.. deckCardInfo.Select((card, place) =>
                Pressable(Place.At(0, 0, 97, 122), () => OnCliCkCardInfo(place), card.At(Place.Fill())).Node)]),
            reportBtn = Button(Texts.Report, Look.Plain, Place.BottomMiddle(0, 0, 240, 64), () => GlobalUI.Get<ReportPopup>().Apply(data.userID))));
    }

    public override void Sample() => NetManager.OtherUserInfo(ArenaManager.I.opponents[0].userIdx, 1);

    public void Apply(UserInfoData userData)
    {
        data = userData;
        nameText.Text = data.userName;
        userInfo.SetUser(data.userID, data.profileCardID, data.profileframeID, data.userLevel);
        introduceText.Text = data.desc != "" ? data.desc : StringTBL.GetData(Texts.NoWords);
        for (var i = 0; i < deckCardInfo.Length; i++) deckCardInfo[i].SetAnotherCard(data.decks.ElementAtOrDefault(i));
        totalCombatPowerText.Text = UIUtil.GetValueToString(data.decks.Sum(card => (long)card.GetOverall(null)));
        reportBtn.SetButtonActive(data.userID != PlayerData.I.UserIndex);
        Open();
    }

    void OnCliCkCardInfo(int place)
    {
        if (data.decks.ElementAtOrDefault(place) is { } card)
            GlobalUI.Get<SimpleCardInfoPopup>().Apply(card, null, [.. Enumerable.Range(0, 2).Select(slot => data.slotAide.Find(aide => aide.BaseData.ReferenceID == card.GetAideSlotKey(slot)))]);
    }
}
