namespace Nivra.Game;

/// <summary>The first talk of a day is free; who wants to hear more watches an advert before it.</summary>
public sealed class DailyTalkGuidePopup : baseUI
{
    Action action = () => { };

    protected override void Layout(Node root) => root.Add(Popup(Texts.DailyTalk, 560, 400, Leave,
        Picture("menu/chat", Place.TopMiddle(0, 0, 112, 112), Fit.Contain),
        Text(Texts.MoreTalk, Place.Top(80, down: 120), wrap: true),
        Button(Texts.WatchAd, Verb.WatchAd, Place.BottomMiddle(0, 0, 320, Style.ButtonHeight), OnClickPlayAd)));

    /// <param name="success">After the advert.</param>
    public void Apply(Action success)
    {
        action = success;
        Open();
    }

    void OnClickPlayAd() => World.Platform.ShowRewardedAd(() =>
    {
        Close();
        action();
    });
}
