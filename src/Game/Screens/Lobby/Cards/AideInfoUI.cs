/*
 * Shows one aide out of a list and lets the player raise, upgrade, activate or equip her. Apply
 * takes the list, Show picks the aide with her figure and scenery, and OnReveal writes everything
 * else from the current data. Requests go to NetManager, and OnReveal runs again once a level or
 * star is granted. An aide whose Star is 0 is not active yet and is shown grey at level 1.
 */
namespace Nivra.Game;

/// <summary>An aide in full: what she lends, whom she travels with, and how she grows.</summary>
public sealed partial class AideInfoUI : baseUI
{
    public override Above Above => Above.Goods;

    static readonly Color shining = Colors.Read("19ff00"), waiting = Colors.Read("737373");

    List<AideData> list = [];
    AideData aide = null!;
    /// <summary>
    /// Stays -1 until an aide is shown, which makes OnReveal return before it touches the null
    /// aide.
    /// </summary>
    int index = -1;

    /// <summary>Who is on show, or was last.</summary>
    public AideData Shown => aide;

    public override void Sample() => Apply(AideInventoryManager.I.GetCardList(CLASS.NONE).First(aide => aide.Star > 0));

    /// <param name="among">The list from which she came, through which the arrows lead; without one, all aides.</param>
    public void Apply(AideData shown, IReadOnlyList<AideData>? among = null)
    {
        // A copy, so the arrows keep their order if the caller's list changes. The aide to show
        // must be in it, as Show uses her place as an index.
        list = [.. among ?? AideInventoryManager.I.GetCardList(CLASS.NONE)];
        Show(list.IndexOf(shown));
        Open();
    }

    void Show(int at)
    {
        (index, aide) = (at, list[at]);
        var id = aide.BaseData.ReferenceID;
        model.ShowFigure($"model_{id}1");
        // Aides come from the dungeon of their element.
        ground.Sprite = $"tex_model_bg{30 + (int)aide.BaseData.Property}";
    }

    protected internal override void OnReveal()
    {
        if (index < 0) return;
        var (row, active) = (aide.BaseData, aide.Star > 0);
        model.UpdateGrayMode(!active);
        plate.Show(aide);
        text_Level.Text = active ? $"{aide.Level}<size=22>/{aide.MAX_LEVEL}</size>"
            : $"1<size=22>/{AideGradeDataTBL.GetData(1)?.MaxLv}</size>";
        // AIDE_STAT_TYPE is read from 1, so box 0 shows the stat of value 1.
        for (var i = 0; i < stats.Length; i++) stats[i].Text = $"{aide.GetStat((AIDE_STAT_TYPE)(i + 1), 0):F2}%";
        (LeftCard.On, RightCard.On) = (index > 0, index < list.Count - 1);
        growth.Show(aide);
        ShowBond(row);
        GlobalUI.Get<TopbarUI>().SetGoodsGroup(eType, aide);
    }

    /// <summary>Whom she travels with; her buffs only help one of her own element.</summary>
    void ShowBond(AideRefData row)
    {
        var friend = aide.Wearer;
        equipCard.SetUp(friend);
        slot_link_obj.Node.On = friend != null;
        slot_link_obj.Color = Tints.Bond(aide.GetUseBuff());
        bondTitle.Text = Say(Texts.BondTitle, aide.GetPropertyString(), aide.Level);
        bondIcon.Sprite = Icons.Element(row.Property);
        bondText.Text = Say(Texts.BondHelps, aide.GetPropertyString());
        // Of the two buff slots those of type None are left out, so a single buff stands without a
        // slash.
        buff.Text = string.Join(" / ", Enumerable.Range(0, 2).Where(i => row.BuffType[i] != STAT_TYPE.None).Select(Bonus));
        (useBuffText.Text, useBuffText.Color) = aide.GetUseBuff() ? (Say(Texts.BondShines), shining)
            : (Say(Texts.BondWaits), waiting);

        // Values are kept in hundredths: 250 reads as 2.5%, while for SPD 25 reads as +0.25
        // without a percent sign.
        string Bonus(int i) => AideData.GetStateTypeText(row.BuffType[i])
            + (row.BuffType[i] == STAT_TYPE.SPD ? $" +{row.BuffValue[i] / 100f:0.##}" : $" {row.BuffValue[i] / 100f:0.##}%");
    }

    void OnNextCard(bool next)
    {
        var to = index + (next ? 1 : -1);
        if (to < 0 || to >= list.Count) return;
        Show(to);
        // Show changes just the figure and scenery; the texts, arrows and bond need this call.
        OnReveal();
        // Marks such as the one on the story button depend on the aide, who has just changed.
        IssueMark.CheckAll();
    }

    void RaiseTo(int level, Action<bool> done) => NetManager.SetAideLevelup(aide.CardKey, level, agreed =>
    {
        if (agreed)
        {
            levelupObjPool.Burst();
            model.OnCharacterTouchAni();
            OnReveal();
        }
        // Passed on after a refusal too, so that the growth panel hears the outcome either way.
        done(agreed);
    });

    void OnClickActiveCard() => NetManager.SetAideActive(aide, Refresh);

    void OnClick_UpgradeOk() => NetManager.SetAideUpgrade(aide.CardKey, done =>
    {
        if (!done) return;
        OnReveal();
        GlobalUI.Get<UpgradeResultPopup>().Apply(aide);
    });

    void OnClickEquipButton()
    {
        // An aide who is not active yet cannot be given a companion, so the touch does nothing.
        if (aide.Star > 0) GlobalUI.Get<AideEquipPopup>().Apply(aide.BaseData.ReferenceID, -1);
    }

    void OnClickAideStory()
    {
        if (aide.BaseData.StoryOpen != 0) GlobalUI.ShowShortMessage(Say(Texts.NotMetYet));
        else GlobalUI.Get<CardStoryListPopup>().Apply(aide.BaseData.ReferenceID);
    }

    public void OnCutScene(bool plays) => Node.On = !plays;

    /// <summary>It is a heroine whose element has changed; aides keep theirs.</summary>
    public static void OnRecvProperty(int id, int key) => SummonCompletePopup.Reborn(id, key);

    /// <summary>
    /// The star question gets the first chance to close, before the screen itself.
    /// </summary>
    protected override bool CloseInnerPage() => upgradePopup.Node.Dismiss();
}
