namespace Nivra.Game;

/// <summary>The page of what a heroine wears: four pieces of equipment and two aides.</summary>
public sealed class PlayerInfoEquipUI : Component
{
    const int Parts = 4, Aides = 2;

    /// <summary>The server counts the places of a card from 1: first the aides, then the equipment.</summary>
    const int FirstAide = 1, FirstPart = 3;

    static readonly string[] shapes = ["items/sword_1", "items/armour_1", "items/ring_1", "items/boots_1"];

    readonly UI_ItemInfo[] equipment = new UI_ItemInfo[Parts];
    readonly Node[] better = new Node[Parts];
    readonly CardInfoUI[] aides = new CardInfoUI[Aides];
    readonly Image[] links = new Image[Aides];
    readonly UI_Button best;
    CardData card = null!;

    public PlayerInfoEquipUI()
    {
        var slots = Row(Place.Top(156, down: 12), gap: 28);
        for (var i = 0; i < Parts; i++)
        {
            var part = i;
            slots.Add(Pressable(Place.At(0, 0, 128, 156), () => GlobalUI.Get<EquipPopup>().Apply(card.BaseData.ReferenceID, part),
                Group(Place.TopMiddle(0, 0, 120, 120),
                    Picture("panels/slot_empty", Place.Fill()), Faint(shapes[i]),
                    equipment[i] = new UI_ItemInfo().At(Place.Fill())),
                Strong(Texts.FirstPart + 1 + i, Place.Bottom(32), Style.Small, color: Style.Faint),
                better[i] = Badge(Place.TopRight(-4, -8, 32, 32))));
            equipment[i].Node.Touchable = false;
        }
        var companions = Row(Place.BottomLeft(38, 0, 292, 200), gap: 20, align: 0);
        for (var i = 0; i < Aides; i++)
        {
            var slot = i;
            companions.Add(Pressable(Place.At(0, 0, 136, 200),
                () => GlobalUI.Get<AideEquipPopup>().Apply(card.BaseData.ReferenceID, slot),
                aides[i] = new CardInfoUI("menu/companion").At(Place.Fill(bottom: 30)),
                Strong(Texts.Aide, Place.Bottom(32), Style.Small, color: Style.Faint),
                links[i] = Picture("menu/companion", Place.TopRight(-4, -4, 48, 48), Fit.Contain)));
        }
        Node.Add(slots, companions,
            Column(Place.BottomRight(38, 24, 280, 176), gap: 24, parts: [
                best = Button(Texts.AutoEquip, Verb.Equip, Place.Top(Style.ButtonHeight), onClickAutoEquip),
                Button(Texts.TakeOff, Look.Plain, Place.Top(Style.ButtonHeight), onClickEquipClear)]).Decides());

        static Image Faint(string shape)
        {
            var picture = Picture(shape, Place.Fill(20, 20, 20, 20), Fit.Contain);
            (picture.Color, picture.Grey) = (Color.White.Fade(Style.Spent), true);
            return picture;
        }
    }

    public Action Changed { get; set; } = () => { };

    public void ApplyInfo(CardData shown)
    {
        card = shown;
        for (var i = 0; i < Parts; i++)
        {
            var item = ItemInvenManager.I.GetItemByKey(card.GetEquipSlot(i));
            equipment[i].Node.On = item != null;
            if (item != null) equipment[i].SetUp(new(REWARD_ITEM_TYPE.ITEM, item.ITEM_ID));
            better[i].On = card.isUpgradeEquip(i + 1);
        }
        best.SetButtonNotifyCation(card.isUpgradeEquipAllParts());
        for (var i = 0; i < Aides; i++)
        {
            var aide = card.Aide(i);
            aides[i].SetUp(aide);
            links[i].Node.On = aides[i].Filled;
            links[i].Color = Tints.Bond(aide?.GetUseBuff() == true);
        }
    }

    void onClickEquipClear() => Send(
    [
        .. Enumerable.Range(0, Aides).Where(slot => card.GetAideSlotKey(slot) > 0).Select(slot => (FirstAide + slot, 0)),
        .. Enumerable.Range(0, Parts).Where(slot => card.GetEquipSlot(slot) > 0).Select(slot => (FirstPart + slot, 0)),
    ]);

    /// <summary>The best free aides for empty places, and any free equipment that is better than what she wears.</summary>
    void onClickAutoEquip()
    {
        List<(int Slot, int Key)> changes = [];
        var free = AideInventoryManager.I.GetEquipPossibleList(card).Select(id => AideInventoryManager.I.GetCardByIdx(id)!)
            .Where(aide => aide.Star > 0 && aide.LINK_CHAR == 0).GetEnumerator();
        for (var slot = 0; slot < Aides; slot++)
            if (card.GetAideSlotKey(slot) == 0 && free.MoveNext()) changes.Add((FirstAide + slot, free.Current.CardKey));
        for (var part = 0; part < Parts; part++)
            if (ItemInvenManager.I.GetEquipItemList((Equip_Parts)(part + 1), card.BaseData.Class) is [var best, ..]
                && best.equipRefData!.Grade > card.WornGrade(part))
                changes.Add((FirstPart + part, best.ItemKey));
        if (changes.Count == 0) GlobalUI.ShowShortMessage(Say(Texts.NothingBetter));
        Send(changes);
    }

    void Send(List<(int Slot, int Key)> changes)
    {
        if (card.Star > 0 && changes.Count > 0) NetManager.AutoEquip(card.CardKey, changes, done => { if (done) Changed(); });
    }
}
