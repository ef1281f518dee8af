namespace Nivra.Game;

/// <summary>The forge: several pieces of equipment become the next better one of the same part.</summary>
public sealed class EquipSynthesisUI : baseUI
{
    readonly UI_ItemInfo previousItemCell = new(), currentItemCell = new();
    Tabs categoryBtns = null!;
    Grid<ItemEquipReferenceData, EquipItemCell> itemGridView = null!;
    UI_ProgressBar progressBar = null!;
    UI_Amount amount = null!;
    Label needGoldText = null!, nameText = null!;
    UI_Button useBtn = null!, allSynthesisBtn = null!;

    protected override void Layout(Node root)
    {
        root.Add(Page(Texts.Forge, Leave, parts: [
            categoryBtns = Tabs(Place.Top(64, down: 4, side: 8), _ => SetPage(),
                [.. Enumerable.Range(1, 4).Select(part => (Words)(Texts.FirstPart + part))]),
            Panel(Place.Top(148, down: 66, side: 8), itemGridView = Grid<ItemEquipReferenceData,
                EquipItemCell>(Place.Fill(8, 4, 8, 4), 5, new(124, 124))),
            Panel(Place.Fill(8, 224, 8, 104), Group(Place.At(0, 0, 640, 608),
                Shine(Place.TopMiddle(168, -104, 416, 416), Style.Gold.Fade(.5f)),
                previousItemCell.At(Place.TopMiddle(-168, 28, 152, 152)),
                Picture("buttons/arrow_right", Place.TopMiddle(0, 68, 72, 72), Fit.Contain),
                currentItemCell.At(Place.TopMiddle(168, 28, 152, 152)),
                progressBar = Bar("gold", Place.TopMiddle(-168, 208, 208, 36)),
                nameText = Strong("", Place.TopMiddle(168, 208, 300, 36), color: Style.Gold),
                amount = new UI_Amount(_ => ShowPrice()).At(Place.TopMiddle(0, 300, 544, 104)),
                Group(Place.TopMiddle(0, 440, 280, 48), Picture("panels/currency_pill", Place.Fill()),
                    Picture(Icons.Gold, Place.MiddleLeft(-4, 0, 52, 52), Fit.Contain),
                    needGoldText = Strong("", Place.Fill(left: 48, right: 24), align: Align.Right)),
                useBtn = Button(Texts.Forge, Verb.Forge, Place.BottomMiddle(0, 24, 360, Style.ButtonHeight),
                    OnClickSynthesisButton))),
            allSynthesisBtn = Button(Texts.ForgeAll, Verb.Forge, Place.BottomMiddle(0, 16, 360, Style.ButtonHeight),
                OnClickAllSynthesisButton)]));
        itemGridView.Chosen = Choose;
    }

    public override void Sample() => Apply();

    public void Apply()
    {
        categoryBtns.Selected = 0;
        Open();
    }

    protected internal override void OnReveal() => SetPage();

    Equip_Parts Part => (Equip_Parts)(categoryBtns.Selected + 1);

    /// <summary>The ladder of the part; its first step can't be made.</summary>
    IReadOnlyList<ItemEquipReferenceData> Ladder => ItemEquipTBL.GetPartsList(Part);

    /// <summary>What becomes the chosen piece.</summary>
    ItemEquipReferenceData? Material => Ladder.ElementAtOrDefault(itemGridView.Selected);

    public void SetPage()
    {
        var ladder = Ladder;
        itemGridView.Show([.. ladder.Skip(1)]);
        Choose(0);
        allSynthesisBtn.SetButtonActive(ladder.Zip(ladder.Skip(1))
            .Any(step => step.Second.EquipClass == CLASS.NONE && CanForge(step.First)));
        for (var part = 1; part <= 4; part++)
            categoryBtns.Mark(part - 1, ItemEquipTBL.GetPartsList((Equip_Parts)part)
                .Exists(row => row.NeedCount > 0 && CanForge(row)));
    }

    /// <summary>There are enough pieces and gold to make one of the next.</summary>
    public static bool CanForge(ItemEquipReferenceData material) =>
        Rewards.GetEquipItemCount(material) >= material.NeedCount && PlayerData.I.Gold >= material.Gold_Cost;

    void Choose(int index)
    {
        itemGridView.Selected = index;
        if (Material is not { } material || itemGridView.Items.ElementAtOrDefault(index) is not { } result) return;
        var held = Rewards.GetEquipItemCount(material);
        previousItemCell.SetUp(Shown(material));
        currentItemCell.SetUp(Shown(result));
        nameText.Text = StringTBL.GetData(ItemTBL.GetData(result.ReferenceID)?.NameID ?? 0);
        progressBar.SetProgress(held, material.NeedCount);
        var most = material.NeedCount > 0 ? held / material.NeedCount : 0;
        amount.SetRange(0, most, material.Gold_Cost > 0 ? Math.Min(most, PlayerData.I.Gold / material.Gold_Cost) : 0);
        ShowPrice();
    }

    /// <summary>A piece of some class; which one shows when it is there.</summary>
    public static DropItem_Info Shown(ItemEquipReferenceData row) =>
        new(REWARD_ITEM_TYPE.ITEM, row.ReferenceID) { bRandom = row.EquipClass != CLASS.NONE };

    void ShowPrice()
    {
        var price = (Material?.Gold_Cost ?? 0) * amount.Value;
        needGoldText.Text = UIUtil.GetValueToString(price);
        needGoldText.Color = PlayerData.I.Gold >= price ? Style.Ink : Style.Bad;
        useBtn.SetButtonActive(amount.Value > 0 && PlayerData.I.Gold >= price);
    }

    void OnClickSynthesisButton()
    {
        if (Material is { } material) NetManager.SetEquipItemMix(material.ReferenceID, amount.Value * material.NeedCount,
            done => { if (done) SetPage(); });
    }

    void OnClickAllSynthesisButton() => GlobalUI.Get<ItemAllUsePopup>().Apply(UsePage.Equip, Part);
}

/// <summary>A piece that can be forged; the red dot says that there is enough for it.</summary>
public sealed class EquipItemCell : Cell<ItemEquipReferenceData>
{
    readonly UI_ItemInfo iteminfo = new();
    readonly Node issueObj, selectObj;

    public EquipItemCell()
    {
        iteminfo.Node.Touchable = false;
        Node.Add(Pressable(Place.Fill(), () => Grid.Choose(Index),
            selectObj = new Box { Color = Style.Gold, Radius = 20 }.At(Place.Fill()),
            iteminfo.At(Place.Fill(6, 6, 6, 6)), issueObj = Badge(Place.TopRight(-2, -2, 34, 34))));
    }

    public override void Show(ItemEquipReferenceData row)
    {
        var owned = Rewards.GetEquipItemCount(row);
        var info = EquipSynthesisUI.Shown(row);
        info.nCount = owned;
        iteminfo.SetUp(info);
        selectObj.On = Selected;
        issueObj.On = ItemEquipTBL.GetPartsList(row.Parts) is var ladder && ladder.IndexOf(row) is > 0 and var step
            && EquipSynthesisUI.CanForge(ladder[step - 1]);
    }
}
