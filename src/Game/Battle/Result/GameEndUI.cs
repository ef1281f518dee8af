namespace Nivra.Game;

/// <summary>How a battle has ended, what it has brought, and where to go from here.</summary>
public sealed partial class GameEndUI : baseUI
{
    /// <summary>
    /// Seconds until a new level is celebrated, or a defeat consoled: first the player sees how it ended, and what it brought.
    /// </summary>
    const float Pause = 3;

    /// <summary>Seconds after that until an offer comes.</summary>
    const float Offer = .5f;

    /// <summary>Seconds in which the fanfare goes when the player does.</summary>
    const double Fade = .5;

    BattleResult result = null!;
    Player? fanfare;

    /// <summary>The stage had already given its first reward before this battle.</summary>
    bool bReward;

    /// <summary>The player's, before this battle.</summary>
    int levelBefore;

    /// <summary>The player is on his way out, or an answer is on its way that will lead on.</summary>
    bool isBusy;

    static bool OnField => SceneManager.GetScene<BattleScene>() != null;

    /// <summary>Before the outcome of the battle is known to the server.</summary>
    public void CheckGetStageReward()
    {
        var (stages, type) = (StageManager.I, StageManager.I.m_DiffcultyType);
        levelBefore = PlayerData.I.UserLevel;
        bReward = SceneManager.m_GameMode == eGameMode.Stage
            && stages.GetStarInfo(type, stages.GetSelectStageIndex(type)) is { IsReward: true };
    }

    public override void Sample()
    {
        SceneManager.m_GameMode = eGameMode.Stage;
        var stages = StageManager.I;
        var next = stages.GetSelectStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL);
        CheckGetStageReward();
        NetManager.SetStageReward(next, 0, false, GameEnd);
    }

    /// <summary>After a battle, or after one that was settled without being shown.</summary>
    public void GameEnd(bool bClear)
    {
        result = BattleResults.Of(SceneManager.m_GameMode, bClear, bReward, OnField);
        isBusy = false;
        if (result.Mode == eGameMode.Stage) ReturnTo(StageManager.I.GetSelectStageIndex(StageManager.I.m_DiffcultyType));
        if (result.Note != "") World.Platform.Note(result.Note);
        if (result.HotDeal > 0) NetManager.RegistHotDealProduct(result.HotDeal);
        Open();
        if (!OnField) GlobalUI.Get<TopbarUI>().HideMode(true);
        Show(Hero());
        fanfare = Sounds.Play(bClear ? "snd_ui_stage_clear_bgm" : "snd_ui_stage_failed_bgm");
        if (!bClear) OfferFirstBuy();
        if (result.LevelUp) this.Run(coLevelUp());
        if (bClear && OnField) HoldLesson();
    }

    /// <summary>The stage at which the map opens next, -1 for the one that is chosen then.</summary>
    static void ReturnTo(int stage) => StageManager.I.SetBattleStageIndex(StageManager.I.m_DiffcultyType, stage);

    /// <summary>She who has done most in this battle.</summary>
    static CardData? Hero() => !OnField ? DeckManager.I.GetCurrentDeckCardList().FirstOrDefault()
        : BattleSimulator.I.RoundRecordList.SelectMany(round => round.battleStatsRecordList)
            .Where(card => card.m_bMyPlayer)
            .GroupBy(card => card.CardData)
            .MaxBy(card => card.Sum(round =>
                round.GetValue(eBattleStatsRecordType.Deal) + round.GetValue(eBattleStatsRecordType.Heal)))?.Key;

    /// <summary>
    /// A lesson begins at once, so that no quick tap passes it by, but shows only when the rewards have been seen.
    /// </summary>
    void HoldLesson()
    {
        var begins = result.Mode switch
        {
            eGameMode.Stage when StageManager.I.m_DiffcultyType == STAGE_DIFFICULTY_TYPE.NORMAL =>
                TutorialUI.Offer(TUTORIAL_CONDITION_TYPE.CLEAR_STAGE),
            eGameMode.Tower => TutorialUI.Offer(TUTORIAL_CONDITION_TYPE.CLEAR_TOWER),
            _ => false,
        };
        if (!begins) return;
        var lesson = GlobalUI.Get<TutorialUI>();
        lesson.SetActiveContent(false);
        lesson.Later(Pause, () => lesson.SetActiveContent(true));
    }

    IEnumerable<Wait> coLevelUp()
    {
        yield return Wait.For(Pause);
        var level = PlayerData.I.UserLevel;
        GlobalUI.Get<UserLevelUpPopup>().Apply(ExpUserTBL.RubiesFor(levelBefore, level), level);
    }

    /// <summary>Who has lost hears once a day of the present for a first purchase, as long as it is there.</summary>
    void OfferFirstBuy()
    {
        if (!GameOption.bTodayNotice(TODAY_TYPE.FIRST_BUY)
            || PackageManager.I.GetPackageList(CashShopType.First_Buy, CashShopProductTBL.FirstBuyGift).Count > 0) return;
        this.Later(Pause + Offer, () =>
        {
            if (!isActiveUI || isBusy) return;
            GameOption.ViewTodayNotice(TODAY_TYPE.FIRST_BUY);
            GlobalUI.Get<FirstBuyBenefitPopup>().Apply(OnField ? ToShop : null);
        });
    }

    void ToShop()
    {
        GlobalUI.NextUIType = UI_TYPE.ShopPopup;
        Leave(MainScene.StartType.None);
    }

    // ---- where it leads ----

    void Go(ResultWay way)
    {
        if (isBusy) return;
        switch (way)
        {
            case ResultWay.Next: OnNextStage(); break;
            case ResultWay.NextPlace or ResultWay.Map: OnStage(); break;
            case ResultWay.GoBack when result.Mode is eGameMode.Strategy or eGameMode.Pvp: OnStage(); break;
            case ResultWay.GoBack or ResultWay.TryAgain: OnStageReady(); break;
            case ResultWay.GrowStronger: OnNivraBoost(); break;
            default: OnMain(); break;
        }
    }

    /// <summary>The back key leads out of a finished battle too.</summary>
    protected override bool Stays()
    {
        if (!OnField) return false;
        if (!isBusy) OnMain();
        return true;
    }

    protected override void OnClosed()
    {
        if (!OnField) GlobalUI.Get<TopbarUI>().HideMode(false);
    }

    protected override void Deactivated()
    {
        base.Deactivated();
        fanfare?.Stop(Fade);
    }

    void OnMain()
    {
        ReturnTo(-1);
        StageManager.I.ShowNextAreaThemaIndex = -1;
        Leave(MainScene.StartType.None);
        if (!OnField) GlobalUI.GoToHome();
    }

    void OnNivraBoost()
    {
        if (OnField) (GlobalUI.NextUIType, GlobalUI.NextCard) = (UI_TYPE.CardInventoryUI, result.Notice.Whom);
        Leave(MainScene.StartType.None);
        if (OnField) return;
        GlobalUI.GoToHome();
        GlobalUI.Get<TopbarUI>().OnClick_BotMenu(0);
    }

    /// <summary>Back to the screen from which the mode is played.</summary>
    void OnStage() => Leave(result.Mode switch
    {
        eGameMode.Stage => MainScene.StartType.Dungeon,
        eGameMode.Pvp or eGameMode.Strategy or eGameMode.Subjugation => MainScene.StartType.Contents,
        eGameMode.EventStage => MainScene.StartType.Event,
        eGameMode.Tower or eGameMode.AttributeDungeon or eGameMode.TrainingCenter or eGameMode.EventDungeon =>
            MainScene.StartType.None,
    });

    /// <summary>To the preparation of the same battle.</summary>
    void OnStageReady() => Leave(result.Mode switch
    {
        eGameMode.Stage => MainScene.StartType.DungeonReady,
        eGameMode.Strategy => MainScene.StartType.ContentsReady,
        eGameMode.Tower when !result.Won => MainScene.StartType.ContentsReady,
        eGameMode.EventDungeon or eGameMode.EventStage => MainScene.StartType.Event,
        eGameMode.Tower or eGameMode.AttributeDungeon or eGameMode.TrainingCenter or eGameMode.Subjugation or eGameMode.Pvp =>
            MainScene.StartType.Contents,
    });

    void OnNextStage()
    {
        if (result.NeedsAdvert)
        {
            World.Platform.ShowRewardedAd(Watched);
            return;
        }
        if (result.Mode == eGameMode.Stage)
        {
            StageManager.I.NextStage(StageManager.I.m_DiffcultyType);
            ReturnTo(-1);
        }
        Leave(result.Mode == eGameMode.Stage ? MainScene.StartType.DungeonReady : MainScene.StartType.ContentsReady);
    }

    /// <summary>The advert may end after the player has gone another way.</summary>
    void Watched()
    {
        if (!isActiveUI || isBusy) return;
        isBusy = true;
        var reward = result.Mode == eGameMode.Stage
            ? ADS_REWARD_TYPE.E_ADD_HARD_STAGE_CNT
            : ADS_REWARD_TYPE.E_ADD_SUBJUGATION_CNT;
        NetManager.ViewAdsReward(reward, 0, 0, worked =>
        {
            isBusy = false;
            if (!worked || !isActiveUI) return;
            result.NeedsAdvert = false;
            OnNextStage();
        });
    }

    void OnClickBattleResultStatUI() => GlobalUI.Get<BattleStatUI>().Apply(result.Title.Text);

    /// <summary>The story that this clear has unlocked; it ends on the map.</summary>
    void OnClickStory()
    {
        if (isBusy) return;
        Node.Hide();
        SceneManager.GetScene<BattleScene>()?.HideScene();
        if (!GlobalUI.Get<StoryDialoguePopup>().ApplyData(result.Story, _ => Seen())) OnStage();

        // The map pays for the story.
        void Seen()
        {
            if (result.Mode == eGameMode.Stage) MainStageUI.m_StoryStageReferenceData = StoryStageTBL.GetStoryData(result.Story);
            if (result.Mode == eGameMode.EventStage) EventStageUI.WatchedStory = result.Story;
            OnStage();
        }
    }

    /// <summary>Leaves the battle; a result that was opened in the lobby only closes.</summary>
    void Leave(MainScene.StartType start)
    {
        if (SceneManager.GetScene<BattleScene>() is not { } battle)
        {
            Close();
            return;
        }
        if (start == MainScene.StartType.Event) RememberEvent();
        (MainScene.Starttype, isBusy) = (start, true);
        battle.GameExit();
    }

    void RememberEvent()
    {
        var events = EventManager.I;
        var part = result.Mode == eGameMode.EventDungeon
            ? events.m_DungeonEventSubReferenceData
            : events.m_StageEventSubReferenceData;
        if (part == null) return;
        (events.StartEventMainData, events.StartEventSubData) =
            (events.GetEventMainData(part.m_GroupId), events.GetEventSubData(part.m_Index));
    }
}
