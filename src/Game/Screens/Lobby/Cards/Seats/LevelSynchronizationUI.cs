namespace Nivra.Game;

/// <summary>The six strongest heroines guide; whoever takes a seat shines at the level of the sixth.</summary>
public sealed class LevelSynchronizationUI : baseUI
{
    const int Guides = 6;

    readonly CardInfoUI[] currentCard = new CardInfoUI[Guides];
    readonly UI_GoodsInfo[] goodsInfo = [new(), new()];
    readonly SeatQuestion question = new();
    readonly CardSelectPopup selectPopup = new();
    Label levelText = null!;
    Grid<LvSync_Info, SynchronizationCell> slotListView = null!;
    int opened;

    protected override void Layout(Node root)
    {
        for (var i = 0; i < Guides; i++) currentCard[i] = new CardInfoUI().At(Place.At(0, 0, 96, 120));
        root.Add(Popup(out var box, Texts.Seats, 680, 968, Leave,
            Shine(Place.TopMiddle(0, -40, 420, 420), Style.Gold.Fade(.5f)),
            Row(Place.Top(120), gap: 8, parts: [.. currentCard.Select(card => card.Node)]),
            levelText = new Label("", 56) { Color = Color.White, Lower = Style.Gold, OutlineWidth = 6,
                Outline = Style.Dark }.At(Place.Top(72, down: 132)),
            Text(Texts.AboutSeats, Place.Top(64, down: 204), Style.Small, color: Style.Faint, wrap: true),
            Row(Place.Top(48, down: 280), gap: 24, parts: [goodsInfo[0], goodsInfo[1]]),
            Panel(Place.Fill(top: 344), slotListView = Grid<LvSync_Info,
                SynchronizationCell>(Place.Fill(8, 4, 8, 4), 4, new(144, 180)).WithSlots(3))),
            question, selectPopup);
        box.Add(Ways.HomeButton(Ways.PopupCorner));
        slotListView.Chosen = OnClick_MainSlot;
    }

    public override void Sample() => Apply();

    public void Apply() => OnEnter();

    protected internal override void OnReveal()
    {
        var guides = InventoryManager.I.GetSynchronizationCardList() ?? [];
        for (var i = 0; i < Guides; i++)
        {
            currentCard[i].Node.On = i < guides.Count;
            if (i < guides.Count) currentCard[i].SetUp(guides[i]);
        }
        levelText.Text = guides is [.., var last] ? $"Lv.{last.LEVEL}" : "";

        List<LvSync_Info> seats = [.. PlayerData.I.SynchronizationList];
        if (seats.Find(seat => seat.bSlot == opened) is { } bought) bought.isOpen = true;
        opened = 0;
        if (seats.Count < SynchronizationTBL.MaxSlotCount()) seats.Add(new(seats.Count + 1));
        slotListView.Show(seats);
        goodsInfo[0].Setup(REWARD_ITEM_TYPE.ITEM, SynchronizationCell.Material);
        goodsInfo[1].Setup(REWARD_ITEM_TYPE.RUBY, 0);
    }

    void OnClick_MainSlot(int slot)
    {
        if (PlayerData.I.SynchronizationList.Find(seat => seat.bSlot == slot) is not { } seat)
            question.AskToBuy(slot, forThings => NetManager.CharacterLvSyncBuySlot(forThings, done => Changed(done, slot)));
        else if (seat.nCardKey > 0)
            GlobalUI.ShowOKCancelPupUp($"{Say(Texts.SeatLevelBack, InventoryManager.I.GetCardByKey(seat.nCardKey)?.NAME)}\n\n{Say(Texts.SeatRests)}",
                () => NetManager.CharacterLvSyncEquip(slot, 0, false, done => Changed(done)));
        else if (seat.LockTimer is { IsActive: true, REMAIN_TIME: > 0 })
            question.AskToWake(seat, () => NetManager.CharacterLvSyncEquip(slot, 0, true, done => Changed(done)));
        else selectPopup.Apply(card => NetManager.CharacterLvSyncEquip(slot, card, false, done => Changed(done)));
    }

    void Changed(bool done, int bought = 0)
    {
        if (!done) return;
        opened = bought;
        OnReveal();
    }

    protected override bool CloseInnerPage() => question.Node.Dismiss() || selectPopup.Node.Dismiss();
}
