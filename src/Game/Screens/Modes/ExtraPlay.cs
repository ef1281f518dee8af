namespace Nivra.Game;

/// <summary>A play beyond those of the day, paid for by watching an advert.</summary>
static class ExtraPlay
{
    /// <param name="then">Once the server has counted the advert.</param>
    public static void Earn(ADS_REWARD_TYPE mode, Action then, int value = 0, int value2 = 0) =>
        World.Platform.ShowRewardedAd(() => NetManager.ViewAdsReward(mode, value, value2, worked => { if (worked) then(); }));
}
