/*
 * Compares a heroine before and after a rise in affection, either one that has happened (Apply) or
 * a preview of the next level (ApplyInfo). Both go through Show, which fills the rows, names a
 * story that opens at the new level and opens the popup. Only Apply leaves a pair in power, and
 * OnClosed hands that pair to OverallResultUI.
 */
namespace Nivra.Game;

/// <summary>A heroine has grown fonder of the player, and stronger with it.</summary>
public sealed class AffectionLevelUpPopup : baseUI
{
    readonly StateDetailListItem levelText = new();
    readonly StateDetailListItem[] stats = [new(), new(), new()];
    CardInfoUI cardInfo = null!;
    Node box = null!;
    Label titleText = null!, openText = null!;
    (int Previous, int Current)? power;

    protected override void Layout(Node root) => root.Add(Popup(out box, Texts.Affection, 608, 648, null,
        Shine(Place.TopMiddle(0, -110, 400, 400), Colors.Read("ff8ac8")),
        cardInfo = new CardInfoUI().At(Place.TopMiddle(0, 0, 144, 180)),
        titleText = Strong("", Place.Top(64, down: 188)),
        Column(Place.Top(256, down: 264), gap: 8,
            parts: [.. ((StateDetailListItem[])[levelText, .. stats]).Select(row => row.At(Place.Top(56)).Node)]),
        openText = Strong("", Place.Top(40, down: 528), color: Style.Gold)),
        Pressable(Place.Fill(), Leave), CloseHint(144));

    public override void Sample() => ApplyInfo(InventoryManager.I.Invenlist.First(card => card.Star > 0));

    public void Apply(CardData before, CardData after)
    {
        // The two cards must be separate states of the same heroine, since every row reads one
        // value from each.
        Show(before, after);
        power = (before.GetOverall(null), after.GetOverall(null));
        World.Platform.Note($"NIVRA_AFFECTIONUP_{after.BaseData.ReferenceID}");
    }

    /// <summary>What her next level of affection would bring.</summary>
    public void ApplyInfo(CardData card)
    {
        // The raise is made on what CopyCardData returns, not on the card passed in. The lookup by
        // ReferenceID is taken to succeed.
        var fonder = InventoryManager.I.CopyCardData(card.BaseData.ReferenceID)!;
        fonder.affectData.SetLevel(card.affectData.level + 1);
        Show(card, fonder);
        // A pair left by an earlier Apply would otherwise bring up the power band when the preview
        // closes.
        power = null;
    }

    void Show(CardData before, CardData after)
    {
        titleText.Text = Say(Texts.GrewFonder, after.NAME);
        cardInfo.SetCardAlbum(after);
        levelText.SetUp("Level", $"{before.affectData.level}", $"{after.affectData.level}");
        StateDetailListItem.Compare(stats, before, after);
        // Only a story whose OpenLv equals the new level counts; without a list or a match, story
        // is null.
        var story = StoryCharacterTBL.GetStoryList(after.BaseData.ReferenceID)?.Find(story =>
            story.OpenLv == after.affectData.level);
        // The extra 40 make room for the line about the story, which is 40 high.
        box.Resize(608, story == null ? 648 : 688);
        openText.Text = story == null ? "" : Say(Texts.NewStory, StringTBL.GetData(story.NameID));
        OnEnter();
    }

    protected override void OnClosed()
    {
        // The pattern matches only when power holds a pair, so null skips the band.
        if (power is var (previous, current)) GlobalUI.Get<OverallResultUI>().Apply(previous, current);
    }
}
