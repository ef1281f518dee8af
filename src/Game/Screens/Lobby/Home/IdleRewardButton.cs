/*
 * Shows how full the chest is, by the share that PlayerData reports. SetUp draws gauge, number,
 * picture and effects from one reading, with twinkles below 1 and the shine from 1 on. Update
 * looks at most once a second and calls SetUp only for another whole percent.
 */
namespace Nivra.Game;

/// <summary>The chest that fills while the player does other things.</summary>
sealed class IdleRewardButton : Component, IUpdate
{
    readonly Image chest;
    readonly UI_ProgressBar gauge;
    readonly Node fillVFX, maxVFX;
    readonly IssueMark mark;
    int shown = -1;
    double asked;

    public IdleRewardButton(Action press) => Node.Add(
        maxVFX = Shine(Place.At(0, 12, 240, 240), Style.Gold),
        Pressable(Place.Fill(), press,
            chest = Picture("items/chest_gold", Place.TopMiddle(0, -8, 116, 116), Fit.Contain),
            gauge = Bar("gold", Place.Bottom(28))),
        fillVFX = new Particles(Bursts.Twinkles with { Rate = 2, Size = (14, 30) }).At(Place.Fill(24, 16, 24, 64)),
        mark = new IssueMark(() => AccumulatedRewardPopup.FreeLeft || PlayerData.I.GetARRemainTimeRate() >= 1)
            .At(Place.TopRight(0, -4, 32, 32)));

    public void SetUp()
    {
        var share = PlayerData.I.GetARRemainTimeRate();
        // Cut, not rounded: .996 shows 99%. Update must cut in the same way, or it would find a
        // difference each time.
        shown = (int)(share * 100);
        gauge.Bar.Value = share;
        gauge.Text = $"{shown}%";
        mark.IssueCheck();
        (fillVFX.On, maxVFX.On) = (share < 1, share >= 1);
        chest.Sprite = share >= 1 ? "items/chest_gold_open" : "items/chest_gold";
    }

    public void Update()
    {
        if (Time.Now - asked < 1) return;
        asked = Time.Now;
        if (shown != (int)(PlayerData.I.GetARRemainTimeRate() * 100)) SetUp();
    }
}
