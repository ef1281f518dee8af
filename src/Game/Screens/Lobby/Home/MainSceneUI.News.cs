namespace Nivra.Game;

/// <summary>What waits behind the lobby's buttons: asked of the server in turn, and shown as far as it is known.</summary>
public sealed partial class MainSceneUI
{
    static readonly MissionCategory[] categories =
        [MissionCategory.Daily, MissionCategory.Weekly, MissionCategory.Guide, MissionCategory.Achievement];

    /// <summary>Each answer leads on to the next question, a refusal too.</summary>
    IEnumerable<Wait> LoadDataList()
    {
        idle.Node.Hide();
        yield return this.Run(Ask(
            NetManager.SetPushTimeEvent,
            done => NetManager.MissionList(MissionCategory.Guide, done),
            AskForEvents, NetManager.CheckIssue));
        idle.Node.Show();
    }

    /// <summary>Once a day, and whenever the player was away.</summary>
    static void AskForEvents(Action<bool> done)
    {
        if (!EventManager.I.RequestAllEventInfo) done(true);
        else NetManager.EventList(done);
    }

    /// <summary>Missions move on with whatever the player does elsewhere.</summary>
    /// <param name="success">When all lists have come.</param>
    public void LoadMissionList(Action? success = null) => this.Run(LoadMissions(success));

    internal IEnumerable<Wait> LoadMissions(Action? success)
    {
        foreach (var category in categories)
        {
            bool? worked = null;
            NetManager.MissionList(category, well => worked = well);
            yield return Wait.Until(() => worked != null);
            if (worked == false) yield break;
        }
        ShowNews();
        success?.Invoke();
    }

    IEnumerable<Wait> Ask(params Action<Action<bool>>[] questions)
    {
        foreach (var question in questions)
        {
            var answered = false;
            question(_ => answered = true);
            yield return Wait.Until(() => answered);
            ShowNews();
        }
    }

    void ShowNews()
    {
        journey.SetUp(NextStage);
        idle.SetUp();
        hotDealBtn.SetUp();
        banners.Apply(EventManager.I.GetIngEventMainDatas());
        strip.On = ContentsManager.IsReached(CONTENT_OPEN_STAGE_TYPE.SUMMON_AND_LOBBY_BUTTON);
        guideMissionButton.SetUp();
        var left = banners.Node.On ? 256 : 0;
        guideMissionButton.Node.Place = new(new(0, 1), Vector2.One, new(.5f, 1), new(left / 2, 0), new(-left, 100));
        dailyTalkBtn.Locked = Reached < TalkStage;
        firstBuy.Node.On =
            PackageManager.I.GetPackageList(CashShopType.First_Buy, CashShopProductTBL.FirstBuyGift).Count == 0;
    }

    // ---- red dots ----

    static bool MissionWaits() => MissionManager.I.isMissionIssue || MissionManager.I.GetMissionPopupRewardCheck();

    static bool LetterWaits() => MailManager.I.bNew;

    static bool TalkWaits() => Reached >= TalkStage && PlayerData.I.dailyTalkCount == 0 && Talk != null;

    static bool ParcelWaits() => CashShopProductTBL.GetFreeListData()
        .Exists(gift => gift.type != CashShopType.First_Buy && PackageManager.I.GetPackageData(gift.ReferenceID) == null);
}
