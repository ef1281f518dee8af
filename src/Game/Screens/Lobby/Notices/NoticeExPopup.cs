namespace Nivra.Game;

/// <summary>The way to the news from the banners and the options. Its own box only says where they are.</summary>
public sealed class NoticeExPopup : baseUI
{
    protected override void Layout(Node root) => root.Add(Popup(Texts.News, 608, 440, Leave,
        Picture("menu/notice", Place.TopMiddle(0, 8, 112, 112), Fit.Contain),
        Text(Texts.WhereNewsAre, Place.Top(96, down: 136), wrap: true),
        Button(Texts.Ok, Look.Primary, Place.BottomMiddle(0, 8, 256, Style.ButtonHeight), Leave)));

    /// <summary>The game has no forum of its own: its news are those of <see cref="NoticePopup"/>.</summary>
    public void Apply() => GlobalUI.Get<NoticePopup>().Apply();

    public void Refresh() => Open();
}
