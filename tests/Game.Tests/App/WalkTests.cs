/*
 * Plays the game from first start to lobby through the tour's own stations, then goes on in the
 * same installation: a second start, short and long absences, the back button and a change of
 * language. It is one long test because each step needs the account and session left by the one
 * before.
 */
namespace Nivra.Game.Tests;

/// <summary>The whole game without a window, played by the tour as fast as it goes.</summary>
public sealed class WalkTests : Installation
{
    static Station To(string scene, params int[] taps) => new(scene, player => [.. taps.Select(text => player.Tap(text)), player.Scene(scene)]);

    [Fact]
    public void ANewPlayerReachesTheLobbyAndReturnsWithOneTap()
    {
        Tour.Prepare();
        Start();
        Walk.Visit(Stations.All);
        var index = PlayerData.I.UserIndex;
        Assert.True(index > 0);

        var later = Time.Local().AddHours(1);
        // The replaced clock starts an hour later and still moves with game time and time away,
        // which the timers below depend on.
        Time.Local = () => later.AddSeconds(Time.Real + Time.Away);
        Start();
        Walk.Visit(To("MainScene", Texts.TouchToStart));
        Assert.Equal(index, PlayerData.I.UserIndex);

        // Away for a moment, then for long.
        Device.Pause();
        var (left, date) = (PlayerData.I.weeklyTimer.REMAIN_TIME, PlayerData.I.ServerTime);
        Device.Resume(14 * 60);
        // Fourteen minutes away keep the session, and timer and server time catch up; sixteen end
        // it, so the limit lies between.
        Assert.InRange(left - PlayerData.I.weeklyTimer.REMAIN_TIME, 14 * 60 - 1, 14 * 60 + 1);
        Assert.Equal(14, (PlayerData.I.ServerTime - date).TotalMinutes, 2);
        Stage.Frame(.02);
        Assert.False(GlobalUI.IsShown(UI_TYPE.PopupOk));
        Device.Pause();
        Device.Resume(16 * 60);
        Walk.Visit(To("IntroScene", Texts.Ok));
        Assert.Equal(0, PlayerData.I.UserIndex);
        foreach (var asked in (bool[])[true, false])
        {
            Keys.Press(Key.Back);
            Stage.Frame(.02);
            Assert.Equal(asked, GlobalUI.IsShown(UI_TYPE.TopPopupOkCancel));
        }
        Walk.Visit(To("MainScene", Texts.TouchToStart));

        // Another language begins a new session, and every word follows, also of what lies above the scenes.
        var korean = GameOption.Language == LANGUAGE.ENG;
        // From here korean means the language being switched to, not the present one: it is true
        // when the game is in English.
        GlobalUI.Get<OptionPopup>().Apply();
        Walk.Visit(new Station("language", player => [player.Tap(korean ? "한국어" : "English"), player.Tap(Texts.Ok), player.Scene("IntroScene")]));
        Walk.Visit(To("MainScene", Texts.TouchToStart));
        GlobalUI.ShowOKPupUp("?");
        Walk.Visit(new Station("ok", player => [player.Tap(korean ? "확인" : "OK")]));
    }
}
