/*
 * Shows the dungeon of one element and lets the player fight or clear its levels. Select chooses
 * the element and a valid level and draws what depends on the element, then ShowStep draws the
 * level with its boss, prizes and remaining plays. The manager keeps the element and level between
 * visits in bakupProperty and bakupStepIndex, where -1 means that Select is to find the level.
 * While bWait is set, clicks on elements, levels, battle and clear change nothing.
 */
namespace Nivra.Game;

/// <summary>Five dungeons, one for each element on its days: a floor that was won once gives its reward at a touch.</summary>
public sealed partial class AttributeDungeonListUI : baseUI
{
    public override Above Above => Above.Goods;

    IReadOnlyList<AttributeDungeonStageReferenceData> stages = [];
    PROPERTY element;
    int step;

    /// <summary>A clear is on its way to the server.</summary>
    bool bWait { get; set => quickClear.IsBusy = field = value; }

    static AttributeDungeonManager Dungeons => AttributeDungeonManager.I;

    int LastCleared => Dungeons.LastCleared(element);
    /// <summary>
    /// An element without an entry has not been played, so it counts 0 plays.
    /// </summary>
    DailyPlays Plays =>
        new(Dungeons.ClearInfoList.GetValueOrDefault(element)?.playCount ?? 0, Dungeons.GetAttributeDungeonADCount(element));

    /// <summary>
    /// An element without a row in the table counts as closed.
    /// </summary>
    static bool IsOpen(PROPERTY element) => AttributeDungeonTBL.GetData(element)?.IsOpenOn(World.Clock.Now.DayOfWeek) == true;

    /// <summary>
    /// Days are numbered as in DayOfWeek, with 0 for Sunday, so (3, 5, 0) is Wednesday, Friday and
    /// Sunday. The order counts too: the same days listed otherwise would fall to OtherDays.
    /// </summary>
    static string DaysOf(PROPERTY element) => AttributeDungeonTBL.GetData(element) is not { } days ? ""
        : Say((days.OpenDay1, days.OpenDay2, days.OpenDay3) switch
        {
            (1, 3, 6) => Texts.MonWedSat, (1, 4, 6) => Texts.MonThuSat,
            (3, 5, 0) => Texts.WedFriSun, (2, 4, 0) => Texts.TueThuSun,
            _ => Texts.OtherDays,
        });

    public void Apply()
    {
        bWait = false;
        Dungeons.InitialAttDungeonInfo();
        element = Dungeons.bakupProperty;
        // The kept element may have closed since the last visit. Then the first open one of the
        // five is taken, or fire if none is open.
        if (element == PROPERTY.NONE || !IsOpen(element))
            element = Enumerable.Range(1, 5).Select(number => (PROPERTY)number).FirstOrDefault(IsOpen, PROPERTY.FIRE);
        step = Dungeons.bakupStepIndex;
        Open();
        levels.GoTo(step, .5f);
    }

    protected internal override void OnReveal() => Select(element, step);

    protected internal override void OnNewDay()
    {
        // This must come before Reset, because Select stores the element in the manager again and
        // would undo part of the clearing.
        OnReveal();
        Reset();
    }

    /// <summary>The next visit begins with the first dungeon that is open.</summary>
    static void Reset() => (Dungeons.bakupProperty, Dungeons.bakupStepIndex) = (PROPERTY.NONE, -1);

    // ---- an element, and a level of its dungeon ----

    void OnClickAttribute(PROPERTY chosen)
    {
        if (bWait || chosen == element) return;
        // A level kept for the former element means nothing in the new one.
        Dungeons.bakupStepIndex = -1;
        Select(chosen, -1);
        levels.GoTo(step, .5f);
    }

    /// <param name="at">-1 goes to the next level that isn't cleared.</param>
    void Select(PROPERTY chosen, int at)
    {
        element = chosen;
        stages = AttributeDungeonStageTBL.GetAttDungeonStageList(element);
        // The numbers must rise along the list. With levels 101 to 105 and 103 cleared last, this
        // finds index 3; with all cleared it finds -1, and the last level is taken.
        var next = stages.FindIndex(stage => stage.ReferenceID > LastCleared);
        if (at < 0 || !IsEnabled(at)) at = next < 0 ? stages.Count - 1 : next;
        // A closed dungeon can be looked at, but isn't kept for the next visit.
        if (IsOpen(element)) Dungeons.bakupProperty = element;
        GlobalUI.Get<TopbarUI>().SetGoodsGroup(UI_TYPE.AttributeDungeonListUI, element);
        for (var i = 0; i < elements.Length; i++) elements[i].Show((PROPERTY)(i + 1) == element, IsOpen((PROPERTY)(i + 1)));
        // The picture is named after the enum value in small letters, so FIRE gives
        // places/dungeon_fire; a renamed value needs a renamed picture.
        ground.Sprite = $"places/dungeon_{$"{element}".ToLowerInvariant()}";
        unable.On = !IsOpen(element);
        unableText.Text = $"{Say(Texts.ClosedToday)}\n{DaysOf(element)}";
        playTime.On = !unable.On;
        levels.Show(stages);
        ShowStep(at);
    }

    bool IsEnabled(int at) => at < stages.Count && Dungeons.IsReached(stages[at]);

    void ShowStep(int at)
    {
        // Select passes -1 when an element has no levels, and then the last level drawn stays.
        if (at < 0 || at >= stages.Count) return;
        step = at;
        levels.Selected = at;
        var stage = stages[at];
        boss.Show(eGameMode.AttributeDungeon, stage.MonsterSetID);
        // One of them is won.
        var prizes = Rewards.ChancesOf(stage.ClearRewardBox);
        rewards.Show(prizes);
        // The number of prizes and of labels may differ, so the smaller one ends the loop. A rate
        // of 12.50 shows as 12.5% and 20 as 20%.
        for (var i = 0; i < Math.Min(prizes.Count, chances.Length); i++) chances[i].Text = $"{prizes[i].DropRate:0.#}%";
        Plays.Show(quickClear, IsOpen(element));
        // Levels count from 0 here but from 1 for the player.
        quickClear.Show(at + 1, isCleared: stage.ReferenceID <= LastCleared, hasPlays: IsOpen(element) && !Plays.IsOver);
    }

    void OnClickStepSell(int at)
    {
        SoundManager.Play(Channel.Effect, "snd_ui_common_selectcard");
        if (bWait || !IsEnabled(at))
        {
            GlobalUI.ShowShortMessage(Say(Texts.ClearTheOneBefore));
            return;
        }
        if (!unable.On) Dungeons.bakupStepIndex = at;
        ShowStep(at);
    }

    // ---- battles ----

    void OnClickBattle()
    {
        if (bWait) return;
        // The advert earns a play and redraws the level; the battle itself needs another press. A
        // clear, in contrast, goes on as soon as the advert is done.
        if (Plays.NeedsAdvert) ExtraPlay.Earn(ADS_REWARD_TYPE.E_ADD_ATT_DUNGEON_CNT, () => ShowStep(step), (int)element);
        else OnDungeonBattle();
    }

    void OnDungeonBattle()
    {
        GlobalUI.AddSubSceneBack(this);
        // The element is kept for the way back, but the level is set to -1, so that after a win
        // the next level is chosen.
        Dungeons.bakupProperty = element;
        (Dungeons.ReferenceData, Dungeons.TitleName, Dungeons.bakupStepIndex) = (stages[step], boss.BossName, -1);
        GlobalUI.Get<BattleReadyUI>().ApplyFromAttDungeon(stages[step], ground.Sprite, boss.BossName);
    }

    void OnClickClear()
    {
        if (bWait) return;
        if (Plays.NeedsAdvert) World.Platform.ShowRewardedAd(() => OnDungeonClear(forAdvert: true));
        else OnDungeonClear(forAdvert: false);
    }

    void OnDungeonClear(bool forAdvert)
    {
        // Held in a local so that the answer deals with the level that was sent.
        var stage = stages[step];
        bWait = true;
        NetManager.AttributeDungeonClear(element, stage.ReferenceID, worked =>
        {
            // Released before the result is looked at, so that a failed request frees the buttons
            // too.
            bWait = false;
            if (!worked) return;
            (Dungeons.ReferenceData, Dungeons.TitleName) = (stage, boss.BossName);
            SceneManager.m_GameMode = eGameMode.AttributeDungeon;
            GlobalUI.Get<GameEndUI>().GameEnd(true);
            // The stage is there just while GameEnd runs, so GameEnd must take what it needs
            // before it returns.
            Dungeons.ReferenceData = null;
            // Draws the same level again with the plays that are left after the clear.
            Select(element, step);
        }, forAdvert);
    }

    /// <summary>
    /// True from the moment a clear is sent until its answer has come.
    /// </summary>
    protected override bool Stays() => bWait;
}
