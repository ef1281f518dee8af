/*
 * Lets the player choose the heroines and the pictures for the background, with GameOption holding
 * the choices. OnReveal draws the chosen tab and also runs whenever the tab changes. A press on a
 * cell goes through Turned, which gives back a list within the limits, and that list replaces the
 * one in GameOption. The filters of kind and ownership affect what is listed, but not what is in a
 * set.
 */
namespace Nivra.Game;

/// <summary>Who stands in the lobby, and which pictures hang behind everything.</summary>
public sealed partial class BackgroundSettingUI : baseUI
{
    const int MAX_SELECT_COUNT = 10;

    /// <summary>The kinds of pictures on show.</summary>
    readonly HashSet<int> kinds = [.. IllustBGTBL.GetSortList()];

    public override void Sample() => Apply();

    public void Apply()
    {
        tabs.Selected = 0;
        // Set silently, because SetHaveList would greet the player with its message on each visit.
        haveToggle.SetSilently(true);
        Open();
        cards.GoTo(0);
        pictures.GoTo(0);
    }

    protected internal override void OnReveal()
    {
        (charSetting.On, IllustSetting.On) = (tabs.Selected == 0, tabs.Selected == 1);
        if (charSetting.On) SetCardListView();
        else SetIllustListView();
        // Silent as well: otherwise merely opening the page would announce that the pictures now
        // hang in the lobby.
        mainToggle.SetSilently(GameOption.bIsMainview);
        loadingToggle.SetSilently(GameOption.bIsLoadingview);
        decks.Selected = GameOption.SelectDeck;
    }

    // ---- heroines ----

    void SetCardListView()
    {
        // The filter's index is used as a PROPERTY value, so its order must match that enum.
        cards.Show([.. InventoryManager.I.GetCardList((PROPERTY)elements.Selected)
            .Select(card => new CardCellInfo(card.BaseData.ReferenceID))]);
        text_CardCount.Text = InventoryManager.I.GetCardCountState();
    }

    static void OnClickCell(int card) => GameOption.BackgroundCharList = Turned(GameOption.BackgroundCharList, card);

    // ---- pictures ----

    void SetIllustListView()
    {
        // The kinds narrow this list, and the toggle narrows only what the grid gets. The count
        // below therefore still compares the open pictures with all of the chosen kinds.
        var all = IllustBGTBL.GetSortDataList([.. kinds]);
        var chosen = GameOption.BackgroundIllustList[GameOption.SelectDeck];
        // Pictures of the current set come first, then the rest, each by number: with 3 and 7 in
        // the set, 1, 3, 5 and 7 show as 3, 7, 1, 5.
        pictures.Show([.. all.Where(row => !haveToggle.On || IllustCell.IsOpen(row))
            .Select(row => row.ReferenceID)
            .OrderByDescending(chosen.Contains)
            .ThenBy(id => id)]);
        countText.Text = $"{all.Count(IllustCell.IsOpen)}/{all.Count}";
        noPictures.On = pictures.Items.Count == 0;
    }

    static void OnClickIllustCell(int id) => SetDeck(Turned(GameOption.BackgroundIllustList[GameOption.SelectDeck], id));

    /// <summary>
    /// Builds a new outer list in which the current set is replaced and the others are passed on as
    /// they are.
    /// </summary>
    static void SetDeck(IReadOnlyList<int> pictures) => GameOption.BackgroundIllustList =
        [.. GameOption.BackgroundIllustList.Select((deck, i) => i == GameOption.SelectDeck ? pictures : deck)];

    /// <summary>Takes something into a list or out of it. One always stays, and ten are the most.</summary>
    static IReadOnlyList<int> Turned(IReadOnlyList<int> list, int id)
    {
        // From [4, 9] a press on 4 leaves [9]; another press on 9 changes nothing, as the list
        // would be empty.
        if (list.Contains(id)) return list.Count > 1 ? [.. list.Where(other => other != id)] : list;
        if (list.Count < MAX_SELECT_COUNT) return [.. list, id];
        // Reached with a full list and something new, so the message explains why the press had no
        // effect.
        GlobalUI.ShowShortMessage(Say(Texts.TenAtMost));
        return list;
    }

    /// <summary>The order stays, so that nothing moves under the finger.</summary>
    void SelectDeckNum(int deck)
    {
        GameOption.SelectDeck = deck;
        pictures.Refresh();
    }

    void ResetIllustList()
    {
        // The set goes back to picture 1 and not to nothing, in keeping with the rule that one
        // entry stays.
        SetDeck([1]);
        pictures.Refresh();
    }

    static void SelectMainView(bool on)
    {
        GameOption.bIsMainview = on;
        if (on) GlobalUI.ShowShortMessage(Say(Texts.NowInLobby));
    }

    static void SelectLoadView(bool on)
    {
        GameOption.bIsLoadingview = on;
        if (on) GlobalUI.ShowShortMessage(Say(Texts.NowWhileLoading));
    }

    void SetHaveList(bool on)
    {
        if (on) GlobalUI.ShowShortMessage(Say(Texts.NowOnlyMine));
        SetIllustListView();
        // The list may now be much shorter or longer, so it starts from the top again.
        pictures.GoTo(0);
    }

    void SetSortList(int kind, bool on)
    {
        if (on) kinds.Add(kind);
        else kinds.Remove(kind);
        SetIllustListView();
        pictures.GoTo(0);
    }

    protected override bool CloseInnerPage() => sortPopup.Dismiss();
}
