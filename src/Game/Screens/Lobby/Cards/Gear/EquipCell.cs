namespace Nivra.Game;

/// <param name="Wearer">The heroine from whom it would be taken; nobody for a free piece.</param>
public sealed record GearChoice(ItemData Item, CardData? Wearer);

/// <summary>A piece of equipment that could be put on.</summary>
public sealed class EquipCell : Cell<GearChoice>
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

    /// <summary>It is the best that she could wear, and free.</summary>
    public Func<GearChoice, bool> Waits { get; set; } = _ => false;

    public override void Show(GearChoice choice)
    {
        var (item, wearer) = choice;
        itemInfo.SetUp(new(REWARD_ITEM_TYPE.ITEM, item.ITEM_ID, wearer == null ? item.EQUIP_VALUE : 0));
        nameText.Text = item.NAME;
        about.Text = item.equipRefData is { } row ? Stats(row) : "";
        cardinfo.Node.On = wearer != null;
        nameText.Node.Resize(wearer != null ? 240 : 312, 32);
        cardinfo.SetUp(wearer);
        choose.SetButtonNotifyCation(Waits(choice));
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
