/*
 * Shows the guiding heroines, the level they give and the seats that share it, and lets the player
 * buy, fill, empty or wake a seat. OnReveal redraws everything from InventoryManager and
 * PlayerData. A touch on a seat goes to OnClick_MainSlot, which opens one of the two inner popups
 * according to the seat's state. Their answers become requests to NetManager, and the replies lead
 * to Refresh.
 */
namespace Nivra.Game;

/// <summary>The six strongest heroines guide; whoever takes a seat shines at the level of the sixth.</summary>
public sealed class LevelSynchronizationUI : baseUI
{
    /// <summary>
    /// Six places of 96 with gaps of 8 take 616 of the popup's 680, so a higher number needs
    /// another row or smaller cards.
    /// </summary>
    const int Guides = 6;

    readonly CardInfoUI[] currentCard = new CardInfoUI[Guides];
    readonly Node[] guidePlaces = new Node[Guides];
    readonly UI_GoodsInfo[] goodsInfo = [new(), new()];
    readonly LevelSyncCommonPopup commonPopup = new();
    readonly CardSelectPopup selectPopup = new();
    Label levelText = null!;
    Grid<LvSync_Info, SynchronizationCell> slotListView = null!;

    protected override void Layout(Node root)
    {
        // The cards must exist before the row is built, because its parts are made from them.
        for (var i = 0; i < Guides; i++) currentCard[i] = new CardInfoUI().At(Place.Fill());
        root.Add(Popup(out var box, Texts.Seats, 680, 968, Leave,
            Shine(Place.TopMiddle(0, 56, 224, 224), Style.Gold.Fade(.5f)),
            Row(Place.Top(120), gap: 8, parts: [.. currentCard.Select((card, place) =>
                guidePlaces[place] = Pressable(Place.At(0, 0, 96, 120), () => ShowGuide(place), card))]),
            levelText = new Label("", 56) { Color = Color.White, Lower = Style.Gold, OutlineWidth = 6,
                Outline = Style.Dark }.At(Place.Top(72, down: 132)),
            Panel(Place.Top(80, down: 232), Text(Texts.AboutSeats, Place.Fill(16, 0, 16, 0), Style.Small, wrap: true)),
            Row(Place.Top(48, down: 328), gap: 24, parts: [goodsInfo[0], goodsInfo[1]]),
            Panel(Place.Fill(top: 392),
                slotListView = Grid<LvSync_Info, SynchronizationCell>(Place.Fill(8, 4, 8, 4), 4, new(144, 180)).WithSlots(3))),
            commonPopup, selectPopup);
        box.Add(Ways.HomeButton(Ways.PopupCorner));
        slotListView.Chosen = OnClick_MainSlot;
    }

    public override void Sample() => Apply();

    public void Apply()
    {
        // The items of the grid come from OnReveal, so the index of the last seat is right only
        // after that has run.
        OnEnter();
        // The red dot means the seat on sale, which stands last.
        if (InventoryManager.I.GetLevelSyncPossible()) slotListView.GoTo(slotListView.Items.Count - 1, 1);
        else slotListView.GoTo(0);
    }

    protected internal override void OnReveal()
    {
        var guides = InventoryManager.I.GetSynchronizationCardList() ?? [];
        for (var i = 0; i < Guides; i++)
        {
            // Places without a guide are switched off: with four guides, 0 to 3 stay and 4 and 5
            // vanish.
            guidePlaces[i].On = i < guides.Count;
            if (i < guides.Count) currentCard[i].SetUp(guides[i]);
        }
        // The level is that of the last guide in the list, so it depends on the list's order: 90,
        // 85, 80 gives Lv 80. Without guides the text is empty.
        levelText.Text = guides is [.., var last] ? $"Lv {last.LEVEL}" : "";

        List<LvSync_Info> seats = [.. PlayerData.I.SynchronizationList];
        // Below the maximum, a seat for sale is appended to this fresh list, never to the player's
        // own. With 5 seats it gets number 6, which supposes that seats are numbered from 1
        // without gaps.
        if (seats.Count < SynchronizationTBL.MaxSlotCount()) seats.Add(new(seats.Count + 1));
        slotListView.Show(seats);
        goodsInfo[0].Setup(REWARD_ITEM_TYPE.ITEM, SynchronizationCell.Material);
        goodsInfo[1].Setup(REWARD_ITEM_TYPE.RUBY, 0);
    }

    static void ShowGuide(int place)
    {
        // The index relies on OnReveal having switched off the places beyond the end of the list.
        if (InventoryManager.I.GetSynchronizationCardList()?[place] is { } card)
            GlobalUI.Get<SimpleCardInfoPopup>().Apply(card, null);
    }

    void OnClick_MainSlot(int slot)
    {
        // The order of the tests matters: a slot the player doesn't own is for sale, a taken one
        // can be left, and just an empty one is asked whether it still rests. What remains is
        // free, and somebody can be chosen for it.
        if (PlayerData.I.SynchronizationList.Find(seat => seat.bSlot == slot) is not { } seat)
            commonPopup.Apply(slot, SyncCommonType.SlotExpand, () => Buy(forItems: true), () => Buy(forItems: false));
        else if (seat.nCardKey > 0) commonPopup.Apply(slot, SyncCommonType.UnEquip, () => Seat(0));
        else if (seat.LockTimer is { IsActive: true, REMAIN_TIME: > 0 })
            commonPopup.Apply(slot, SyncCommonType.SlotUnLock, () => Seat(0, wakes: true));
        else selectPopup.Apply(card => Seat(card));

        // Card 0 means nobody: it empties the seat, or together with wakes ends its rest.
        void Seat(int card, bool wakes = false) => NetManager.CharacterLvSyncEquip(slot, card, wakes, Refresh);
    }

    /// <summary>
    /// On success the last entry is marked as open, which relies on the bought seat standing there
    /// when the reply arrives. Refresh gets the result either way.
    /// </summary>
    void Buy(bool forItems) => NetManager.CharacterLvSyncBuySlot(forItems, done =>
    {
        if (done) PlayerData.I.SynchronizationList[^1].isOpen = true;
        Refresh(done);
    });

    /// <summary>
    /// The second popup is tried only if the first had nothing to dismiss, so one call closes one
    /// of them at most.
    /// </summary>
    protected override bool CloseInnerPage() => commonPopup.Node.Dismiss() || selectPopup.Node.Dismiss();
}
