namespace Nivra.Game;

/// <summary>A heroine, an aide or a frame among which the player chooses, by its id.</summary>
public sealed class CardCellInfo(int cardIndex, bool isSelect = false)
{
    public int cardIndex { get; } = cardIndex;
    public bool isSelect { get; set; } = isSelect;
    public bool isOpen { get; set; }
}

/// <summary>
/// One of the player's heroines, to be chosen if she is activated. Tells her id, then shows what the choice changed.
/// </summary>
public class CardSelectCell : CardCell<CardCellInfo>
{
    bool isActive;

    public override void Show(CardCellInfo info)
    {
        var card = InventoryManager.I.GetCardByIdx(info.cardIndex);
        isActive = card is { Star: > 0 };
        cardinfo.SetUp(card);
        Waits = false;
        Marked = IsChosen(info);
    }

    protected virtual bool IsChosen(CardCellInfo info) => info.isSelect;

    protected override void Press()
    {
        if (!isActive)
        {
            GlobalUI.ShowShortMessage(Say(Texts.CallFirst));
            return;
        }
        Grid.Choose(Item.cardIndex);
        Show(Item);
    }
}

/// <summary>A heroine who may stand in the lobby.</summary>
public sealed class CardSettingCell : CardSelectCell
{
    protected override bool IsChosen(CardCellInfo info) => GameOption.BackgroundCharList.Contains(info.cardIndex);
}

/// <summary>Whom a summon shall call: a heroine or an aide as she would come, with her name.</summary>
public sealed class SummonSelectCell : CardCell<CardCellInfo>
{
    readonly Label nameText;

    public SummonSelectCell() : base(36) => button.Node.Add(nameText = Text("", Place.Bottom(32), Style.Small));

    public override void Show(CardCellInfo info)
    {
        Waits = false;
        Marked = info.isSelect;
        if (InventoryManager.I.GetCardByIdx(info.cardIndex) is { } card)
        {
            cardinfo.SetUp(new CardData(info.cardIndex, -1, true) { Star = 1 });
            nameText.Text = card.NAME;
        }
        else if (AideInventoryManager.I.GetCardByIdx(info.cardIndex) is { } aide)
        {
            cardinfo.SetUp(new AideData(info.cardIndex, -1) { Star = 1 });
            nameText.Text = aide.NAME;
        }
    }

    protected override void Press()
    {
        Grid.Choose(Item.cardIndex);
        Show(Item);
    }
}
