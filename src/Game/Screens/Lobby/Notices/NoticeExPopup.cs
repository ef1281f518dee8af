namespace Nivra.Game;

/// <summary>The way to the news from elsewhere.</summary>
public sealed class NoticeExPopup : baseUI
{
    public void Apply() => GlobalUI.Get<NoticePopup>().Apply();
}
