namespace Nivra.Game;

/// <summary>
/// The lobby. It opens the screen that belongs to where the player comes from, and watches the day and the servers.
/// </summary>
public sealed class MainScene : SceneRoot
{
    /// <summary>How the player came to the lobby.</summary>
    public enum StartType
    {
        None, Field, Dungeon, FieldReady, DungeonReady, Challenge, ChallengeReady, Contents, ContentsReady, Event,
    }

    /// <summary>Seconds between two looks at the news and the servers, and after a new day that the server refused.</summary>
    const double Look = 55, NextTry = 60;

    MainSceneUI mainSceneUI = null!;

    /// <summary>Set by whoever leaves the lobby for another scene; the next lobby uses it up.</summary>
    public static StartType Starttype { get; set; }

    protected internal override IEnumerable<float> Build(Node canvas)
    {
        var main = new Node("MainCanvas") { Place = Place.Fill() };
        canvas.Add(main);
        mainSceneUI = baseUI.Load<MainSceneUI>(main);
        yield break;
    }

    protected override void Start()
    {
        var bar = GlobalUI.Get<TopbarUI>();
        bar.mainscene = mainSceneUI;
        bar.OnEnter();
        mainSceneUI.Apply();
        Route();
        Starttype = StartType.None;

        Assets.Release();
        var next = GlobalUI.NextUIType;
        GlobalUI.NextUIType = UI_TYPE.NONE;
        if (next == UI_TYPE.ShopPopup) GlobalUI.Get<ShopPopup>().Apply(CashShopType.Event_Package);
        else if (next == UI_TYPE.CardInventoryUI)
        {
            bar.OnClick_BotMenu(0);
            GlobalUI.Get<InventoryUI>().Seek(GlobalUI.NextCard);
        }

        this.Run(coBroadcast());
        this.Run(coDailyReset());
        this.Run(WatchEvents());
    }

    /// <summary>Shows what the chest holds, and how full it is.</summary>
    public void OnRefreshAccumulatedReward()
    {
        GlobalUI.Get<AccumulatedRewardPopup>().Apply();
        mainSceneUI.RefreshARTime();
    }

    /// <summary>The third page is only there to be looked at.</summary>
    public static void OnBanner(int page)
    {
        switch (page)
        {
            case 1: GlobalUI.Get<TopbarUI>().OnClick_BotMenu((int)TopbarUI.botMenu.Summon); break;
            case 2: Links.Open(Links.Community); break;
            case 4: GlobalUI.Get<NoticeExPopup>().Apply(); break;
        }
    }

    static void Route()
    {
        switch (Starttype)
        {
            case StartType.Dungeon or StartType.DungeonReady: OnField(ready: Starttype == StartType.DungeonReady); break;
            case StartType.Contents or StartType.ContentsReady:
                GlobalUI.Get<ContentsListUI>().ApplyNext(ready: Starttype == StartType.ContentsReady);
                break;
            case StartType.Event: OnEvent(); break;
        }
    }

    /// <summary>The map, at the stage that was fought for.</summary>
    public static void OnField(bool ready = false)
    {
        var stages = StageManager.I;
        var type = stages.m_DiffcultyType;
        if (stages.GetBattleStageIndex(type) is not -1 and var fought)
        {
            stages.ApplyStage(type, fought);
            stages.SetBattleStageIndex(type, -1);
        }
        GlobalUI.Get<MainStageUI>().Apply(stages.GetSelectStageIndex(type), ready);
    }

    static void OnEvent()
    {
        var events = EventManager.I;
        if (events.StartEventMainData is not { } main) return;
        var sub = events.StartEventSubData;
        (events.StartEventMainData, events.StartEventSubData) = (null, null);
        if (sub != null) GlobalUI.Get<EventMainUI>().SubApply(main, sub);
        else GlobalUI.Get<EventMainUI>().Apply(main);
    }

    static IEnumerable<Wait> coBroadcast()
    {
        while (true)
        {
            if (BroadcastingUI.HasRoom) NetManager.GetBroadCastingInfo();
            NetManager.GetStopServerTime(ServiceManager.GetID());
            yield return Wait.For(Look);
        }
    }

    static IEnumerable<Wait> coDailyReset()
    {
        while (true)
        {
            yield return Wait.For(1);
            if (PlayerData.I.dailyTimer.REMAIN_TIME >= 0 || SceneManager.IsLoading) continue;
            foreach (var wait in NewDay()) yield return wait;
        }

        // Apart from the loop, whose every turn would else leave garbage.
        static IEnumerable<Wait> NewDay()
        {
            bool? worked = null;
            NetManager.ResetDailyData(well => worked = well);
            yield return Wait.Until(() => worked != null);
            if (worked == false) yield return Wait.For(NextTry);
        }
    }

    /// <summary>A part that begins has no state yet, one that ends makes room for the next; a day brings new plays.</summary>
    static IEnumerable<Wait> WatchEvents()
    {
        var bar = GlobalUI.Get<TopbarUI>();
        while (true)
        {
            yield return Wait.For(1);
            // The battle that is being loaded still needs its event.
            if (SceneManager.IsLoading) continue;
            var isLooking = bar.CurrentScene is EventMainUI or EventPartUI;
            if (!EventManager.I.IsOutdated && !(isLooking && EventManager.I.RequestAllEventInfo)) continue;
            foreach (var wait in NewEvents(bar)) yield return wait;
        }

        static IEnumerable<Wait> NewEvents(TopbarUI bar)
        {
            // The battle that he prepares for is gone with its event.
            if (bar.CurrentScene is BattleReadyUI ready && GlobalUI.GetPreviousSceneInfo() is EventPartUI { HasEnded: true })
                ready.Leave();
            bool? worked = null;
            NetManager.EventList(well => worked = well);
            yield return Wait.Until(() => worked != null);
            if (worked == false) yield return Wait.For(NextTry);
            else if (bar.CurrentScene is EventPartUI part) part.UpdateContent();
            else if (bar.CurrentScene is EventMainUI hub) hub.OnReveal();
        }
    }
}
