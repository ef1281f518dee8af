namespace Nivra.Game;

/// <summary>A play beyond those of the day, paid for by watching an advert.</summary>
static class ExtraPlay
{
    /// <param name="then">Once the server has counted the advert.</param>
    public static void Earn(ADS_REWARD_TYPE mode, Action then, int value = 0, int value2 = 0) =>
        World.Platform.ShowRewardedAd(() => NetManager.ViewAdsReward(mode, value, value2, worked => { if (worked) then(); }));

    /// <summary>True with a ticket, or an advert that was watched today; else he is told, or asked to watch one.</summary>
    /// <param name="then">After the advert.</param>
    public static bool PaysHardStage(Action then)
    {
        var stages = StageManager.I;
        if (!stages.CanPayHard) GlobalUI.ShowShortMessage(Say(Texts.NoHardTicket));
        else if (stages.HardNeedsAdvert) Earn(ADS_REWARD_TYPE.E_ADD_HARD_STAGE_CNT, then);
        else return true;
        return false;
    }
}
