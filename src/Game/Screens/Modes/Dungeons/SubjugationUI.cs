/*
 * Runs the hunt screen: Apply hides the content and asks the server, and the answer starts the
 * day's timer and leads to UpdateContent, which picks the level, its groups and the state of the
 * battle button. The level is the one after m_LastIndex, or the table's last if none follows, and
 * then isAllClear blocks the battle. A press on the button goes through OnClickBattle, past an
 * advert if the day's plays are used up, to OnBattle and the preparation screen.
 */
namespace Nivra.Game;

/// <summary>One level after the other, each against several groups at once, until the progress falls back.</summary>
public sealed partial class SubjugationUI : baseUI
{
    /// <summary>Until the counts that were asked for are yesterday's.</summary>
    readonly CustomTimer today = new();
    SubjugationReferenceData? level;
    int[] sets = [];
    int wave;
    bool isAllClear;

    static SubjugationManager Hunt => SubjugationManager.I;
    /// <summary>
    /// With a maximum of 3 and one advert counted, 3 plays leave one open (3 &gt;= 4 is false), and
    /// after 4 another advert is needed.
    /// </summary>
    static bool NeedsAdvert => Hunt.m_ToDayPlayCount >= SubjugationManager.ToDayMaxPlayCount + Hunt.m_AdCount;

    public override void Sample() => Apply();

    /// <param name="ready">Goes on to the next battle at once.</param>
    public void Apply(bool ready = false)
    {
        // Hidden before Open, so that a reveal during the opening doesn't ask the server besides
        // the request below.
        container.Hide();
        Open();
        Ask(ready);
    }

    /// <summary>Only here: a hunt that is being prepared at midnight is still the old week's.</summary>
    protected internal override void OnReveal()
    {
        if (container.On && today.REMAIN_TIME < 0) Ask();
    }

    protected internal override void OnNewDay() => Ask();

    void Ask(bool ready = false) => NetManager.SetSubjugationInfo(worked =>
    {
        // The answer may come after the page was left; it must not start a battle from there.
        if (!worked || !isActiveUI) return;
        today.StartTimer(PlayerData.I.dailyTimer.REMAIN_TIME);
        UpdateContent();
        if (ready) OnClickBattle();
    });

    void UpdateContent()
    {
        var next = SubjugationTBL.GetData(Hunt.m_LastIndex + 1);
        isAllClear = next == null;
        level = next ?? SubjugationTBL.GetEndData();
        // An empty table leaves nothing to show, and after Apply the container stays hidden.
        if (level == null) return;
        container.Show();
        levelText.Text = Say(Texts.HuntLevel, level.ReferenceID);
        sets = [.. level.MonsterSet.Where(set => set > 0)];
        rewards.Show(level.dropItems);

        // Heroines in teams that don't fight at this level are free for the others.
        for (var deck = DECK_INDEX.E_SUBJUGATION_1 + sets.Length; deck <= DECK_INDEX.E_SUBJUGATION_5; deck++)
            if (DeckManager.I.GetDeckCardCount(deck) > 0)
            {
                // With 3 groups the loop begins at the fourth team. Each one is emptied here and
                // also saved as zeros; teams without cards are skipped, which spares their saving.
                DeckManager.I.ClearDeck(deck);
                DeckManager.SaveContentsUseDeck(deck, new int[DeckManager.Places]);
            }
        wave = 0;
        NextMonsterSet(0);
        // The fall ends at the table's first level at the lowest: a reset index of 0 with a first
        // level of 1 names level 1.
        resetLevelText.Text = Say(Texts.FallsBackTo,
            Say(Texts.HuntLevel, Math.Max(Hunt.m_ResetIndex, SubjugationTBL.GetStartData()?.ReferenceID ?? 1)));
        ShowBattle();
    }

    void NextMonsterSet(int by)
    {
        // Adding the length keeps the index from going negative: of 4 groups, -1 from 0 leads to
        // 3, and 1 from 3 back to 0.
        wave = (wave + by + sets.Length) % sets.Length;
        opponents.Show(eGameMode.Subjugation, sets[wave]);
        marks.Show(wave, sets.Length);
    }

    void ShowBattle()
    {
        var most = SubjugationManager.ToDayMaxPlayCount;
        // Adverts raise only the left number: with a maximum of 3, one advert and 2 plays it reads
        // 2/3.
        battle.SetInstantBattle(isAllClear ? "MAX LEVEL" : $"{most + Hunt.m_AdCount - Hunt.m_ToDayPlayCount}/{most}");
        battle.SetButtonActive(!isAllClear, Texts.HuntIsWon);
        battle.Advert = !isAllClear && NeedsAdvert;
        // Only plays within the daily maximum count here, not one gained by an advert.
        battle.Waits = !isAllClear && Hunt.m_ToDayPlayCount < most;
    }

    void OnClickBattle()
    {
        if (isAllClear || level == null) return;
        if (!NeedsAdvert) OnBattle();
        else ExtraPlay.Earn(ADS_REWARD_TYPE.E_ADD_SUBJUGATION_CNT, () =>
        {
            ShowBattle();
            OnBattle();
        });
    }

    void OnBattle()
    {
        GlobalUI.AddSubSceneBack(this);
        Hunt.m_SubjugationReferenceData = level;
        GlobalUI.Get<BattleReadyUI>()
            .ApplyFromSubjugation(level!, "places/moor", $"{Say(Texts.Hunt)} - LEVEL {level!.ReferenceID}");
    }
}
