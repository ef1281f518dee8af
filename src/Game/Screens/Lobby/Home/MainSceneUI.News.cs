namespace Nivra.Game;

/// <summary>What waits behind the lobby's buttons: asked of the server in turn, and shown as far as it is known.</summary>
public sealed partial class MainSceneUI
{
    /// <summary>Each answer leads on to the next question, a refusal too.</summary>
    IEnumerable<Wait> LoadDataList()
    {
        idle.Node.Hide();
        yield return this.Run(Ask(
            NetManager.SetPushTimeEvent,
            done => NetManager.MissionList(MissionCategory.Guide, done),
            NetManager.CheckIssue));
        idle.Node.Show();
    }

    /// <summary>Missions move on with whatever the player does elsewhere.</summary>
    public void LoadMissionList(Action? then = null) => this.Run(LoadMissions(then));

    IEnumerable<Wait> LoadMissions(Action? then)
    {
        yield return this.Run(Ask([.. from category in (MissionCategory[])[MissionCategory.Daily, MissionCategory.Weekly, MissionCategory.Guide,
            MissionCategory.Achievement] select (Action<Action<bool>>)(done => NetManager.MissionList(category, done))]));
        then?.Invoke();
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
        guideMissionButton.SetUp();
        idle.SetUp();

        missions.SetButtonNotifyCation(MissionManager.I.isMissionIssue || MissionManager.I.GetMissionPopupRewardCheck());
        mail.SetButtonNotifyCation(MailManager.I.bNew || MailManager.I.mailList.Exists(letter => letter.isGetItem));
        attendance.SetButtonNotifyCation(EventManager.I.isAttendanceIssue);
        exchange.SetButtonNotifyCation(TradeShopManager.I.isIssue);
        shop.SetButtonNotifyCation(CashShopProductTBL.GetFreeListData()
            .Exists(gift => gift.type != CashShopType.First_Buy && PackageManager.I.GetPackageData(gift.ReferenceID) == null));
        firstBuy.Node.On = !PackageManager.I.GetPackageList(CashShopType.First_Buy).Exists(bought => bought.nUID == FirstPurchase);
        firstBuy.SetButtonNotifyCation(PackageManager.I.HasPaid());
    }
}
