namespace Nivra.Game;

/// <summary>
/// Calls for heroines and aides: a banner for everybody, others for somebody to be met now, or for whom the player longs.
/// </summary>
public sealed partial class SummonListUI : baseUI
{
    public override Above Above => Above.Goods;

    /// <summary>Opened from an event or a mission, the screen leads back there instead of on.</summary>
    public override bool HasMenu => GlobalUI.GetPreviousSceneInfo() == null;

    List<summon_Info> summonList = [];

    /// <summary>The banner on show.</summary>
    summon_Info? current;

    public override void Sample() => Apply();

    /// <summary>Opens on the first banner.</summary>
    public void Apply()
    {
        current = null;
        listView.GoTo(0);
        Open();
        SetGoodsUI();
    }

    /// <summary>Shows the banner again: it may have changed, or gone.</summary>
    protected internal override void OnReveal()
    {
        SetBottomUI();
        summonList = PlayerData.I.GetSummonMenuList();
        if (current == null || !summonList.Contains(current)) current = summonList.Find(banner => !banner.Undecided());
        listView.Selected = current == null ? -1 : summonList.IndexOf(current);
        listView.Show(summonList);
        ShowWayOn();
        if (current == null) return;
        page.Apply(current);
        SetGoodsUI();
    }

    public void SetGoodsUI()
    {
        if (GlobalUI.Get<TopbarUI>().CurrentScene == this && current != null)
            GlobalUI.Get<TopbarUI>().SetGoodsGroup(eType, current.nID);
    }

    void SetBottomUI() => (exitBtn.On, page.Node.Place) = (!HasMenu, Place.Fill(bottom: HasMenu ? Style.Menu : 0));

    /// <summary>The last banner that waits for the player; -1 for none.</summary>
    int LastWaiting => summonList.FindLastIndex(IssueManager.SummonIssueCheck);

    void ShowWayOn() => more.On = LastWaiting is >= 0 and var last && listView.SideOf(last) > 0;

    void GoOn() => listView.GoTo(LastWaiting, 1, .3);

    public void MovePageIndex(int summon)
    {
        if (summonList.Find(banner => banner.nID == summon) is not { } next) return;
        if (!next.Undecided())
        {
            current = next;
            OnReveal();
        }
        else if (ContentsManager.CheckUnLockContent(eContents.SelectSummon))
            GlobalUI.Get<SummonSelectPopup>().Apply(next, SelectSummon);
        else if (ContentsManager.GetStageReferenceData(eContents.SelectSummon) is { } stage)
            GlobalUI.ShowShortMessage(Say(Texts.ModeLocked, StageManager.CovertTitle(stage)));
    }

    /// <summary>The player has said whom to look for.</summary>
    void SelectSummon(summon_Info banner, int card) => NetManager.SetSelectPickup(banner.nID, card, worked =>
    {
        if (!worked) return;
        GlobalUI.Get<SummonSelectPopup>().Close();
        current = banner;
        OnReveal();
    });

    /// <summary>Draws as many again.</summary>
    public static void RetrySummon(int banner, int count) =>
        SummonInfo.Draw(PlayerData.I.GetSummonData(banner), count < 2 ? 1 : 10);

    /// <summary>The banner in the list, scrolled into view: what the tutorial points at.</summary>
    public Node? GetSummonSlotItemRectTransform(int summon) =>
        listView.Reach(summonList.FindIndex(banner => banner.nID == summon))?.Node;

    public Node TutoSummonButtonRect => page.TenButton;
}
