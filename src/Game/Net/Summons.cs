namespace Nivra.Game;

public static partial class NetManager
{
    /// <summary>A draw is on its way: a second tap draws nothing.</summary>
    static bool bSendSummon { get; set; }

    /// <summary>The banners on which the player chooses whom to look for.</summary>
    public static void GetSelectPickupInfo(Action<bool>? done = null) => Send(
        NETCALL.SelectPick_Get, "SelectPickupInfo", [], reply =>
        {
            foreach (var row in reply.Rows("oInfo"))
            {
                if (PlayerData.I.GetSummonData(row.Int("cSummonID")) is not { } banner) continue;
                (banner.targetId, banner.nStackCount) = (row.Int("cTargetID"), row.Int("cSummonCount"));
                banner.SummonTimer.StartTimer(row.Int("cRemainTimeSec"));
                banner.selectCardList.Clear();
                banner.selectCardList.AddRange(row.Text("cCardList").Split('|', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse));
            }
        }, done);
}
