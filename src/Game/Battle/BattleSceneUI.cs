namespace Nivra.Game;

/// <summary>What lies over the field: which battle it is, the turn, both team buffs, speed and skip.</summary>
public sealed partial class BattleSceneUI : Component
{
    /// <summary>The words before and after the number of the turn.</summary>
    readonly string[] aroundTurn = StringTBL.GetData(Texts.Turn).Split("{0}");

    public Action? Skipped { get; set; }

    /// <summary>The player wants it faster, or slower again.</summary>
    public Action? Hurried { get; set; }

    public void SetTurn(int now, int max) => turns.Write($"{aroundTurn[0]}{now}{aroundTurn[^1]}/{max}");

    public void SetTeamBuffs(LineUp mine, LineUp theirs) =>
        (myBuff.Sprite, theirBuff.Sprite) =
            ($"elementForm_{mine.TeamBuffRef?.ConditionStr}", $"elementForm_{theirs.TeamBuffRef?.ConditionStr}");

    /// <summary>Words across the field.</summary>
    /// <returns>Seconds that they stay.</returns>
    public float Announce(string text, float seconds)
    {
        announced.Text = text;
        banner.Show();
        (banner.Opacity, banner.Scale) = (0, new(1.25f));
        banner.FadeTo(1, .15);
        banner.ScaleTo(1, .3).Ease(Ease.OutCubic)
            .Then(() => banner.FadeTo(0, .25).Delay(Math.Max(0, seconds - .55)).Then(banner.Hide));
        return seconds;
    }

    /// <summary>A word that falls upon the field.</summary>
    /// <param name="seconds">Until it has gone.</param>
    /// <param name="landed">When it strikes the ground.</param>
    public void Shout(string text, float seconds, Action landed)
    {
        shouted.Text = text;
        shout.Show();
        (shout.Opacity, shout.Scale) = (0, new(3));
        shout.FadeTo(1, .12);
        shout.ScaleTo(1, .2).Ease(Ease.InCubic).Then(() =>
        {
            landed();
            shout.ScaleTo(1.08f, seconds - .4).Ease(Ease.Linear).Then(() =>
            {
                shout.ScaleTo(1.7f, .2).Ease(Ease.InQuad);
                shout.FadeTo(0, .2).Then(shout.Hide);
            });
        });
    }

    public void FadeInOut(bool dark, float seconds)
    {
        curtain.Show();
        var tween = curtain.FadeTo(dark ? 1 : 0, seconds).Ease(Ease.InOutQuad);
        if (!dark) tween.Then(curtain.Hide);
    }

    void OnClick2X() => Hurried?.Invoke();
    void OnClickSkip() => Skipped?.Invoke();

    static void Explain(int opener)
    {
        if (StageTBL.GetData(opener) is { } stage)
            GlobalUI.ShowShortMessage(string.Format(StringTBL.GetData(Texts.OpenedByStage), StageManager.CovertTitle(stage)));
    }
}
