namespace Nivra.Game;

/// <summary>A piece of equipment that could be put on: free, or taken from the heroine who wears it.</summary>
public sealed class EquipCell : Cell<DropItem_Info>
{
    readonly Label nameText, about;
    readonly UI_ItemInfo itemInfo = new();
    readonly CardInfoUI cardinfo = new();
    readonly UI_Button choose;

    public EquipCell()
    {
        Node.Add(
            Picture("panels/list_row", Place.Fill()),
            itemInfo.At(Place.MiddleLeft(12, 0, 104, 104)),
            nameText = Strong("", Place.TopLeft(128, 18, 220, 32), Style.Body, Align.Left),
            about = Text("", Place.TopLeft(128, 52, 220, 64), Style.Small, Align.TopLeft, Style.Good, wrap: true),
            cardinfo.At(Place.MiddleRight(152, 0, 80, 100)),
            choose = Button("", Verb.Equip, Place.MiddleRight(12, 0, 136, Style.ButtonHeight), () => Grid.Choose(Index)));
        choose.TextPlace = WordPlace;
    }

    /// <summary>Both words of such a button fit in at the same size.</summary>
    public static Place WordPlace => Place.Fill(8, 8, 8, 12);

    /// <param name="entry">Its selected count is the key of who wears the piece.</param>
    public override void Show(DropItem_Info entry)
    {
        itemInfo.SetUp(entry);
        nameText.Text = StringTBL.GetData(ItemTBL.GetData(entry.nID)?.NameID ?? 0);
        about.Text = ItemEquipTBL.GetData(entry.nID) is { } row ? Stats(row) : "";
        var wearer = entry.nSelectCount > 0 ? InventoryManager.I.GetCardByKey(entry.nSelectCount) : null;
        cardinfo.Node.On = wearer != null;
        nameText.Node.Resize(wearer != null ? 240 : 312, 32);
        cardinfo.SetUp(wearer);
        choose.Text = Say(wearer == null ? Texts.Wear : Texts.Change);
    }

    public static string Stats(ItemEquipReferenceData row)
    {
        ReadOnlySpan<(int Name, int Value)> stats = [(Texts.Attack, row.Atk), (Texts.Defence, row.Def), (Texts.Health, row.Hp)];
        List<string> words = [];
        foreach (var (name, value) in stats) if (value > 0) words.Add($"{StringTBL.GetData(name)} +{value:N0}");
        return string.Join("\n", words);
    }
}
