/*
 * Opens what the lobby offers, from the chest to the summons, by scripted taps. A station usually
 * begins by closing what the one before it opened, and ends by waiting for something on its own
 * screen, so they depend on the order of All. On the way OpenProfile wins the stages up to the one
 * that opens summoning, which is why the stations that send letters come after it.
 */
namespace Nivra.Game;

/// <summary>Home again: what waits behind the lobby's buttons, and the first letters to the stars.</summary>
static class LobbyStations
{
    public static Station[] All =>
    [
        new("home", GoHome),
        new("touch", TouchHer, Rest: false),
        new("chest", OpenChest),
        new("missions", OpenMissions),
        new("guide", OpenGuide),
        new("mail", OpenMail),
        new("letter", ReadLetter),
        new("present", TakePresent),
        new("calendar", OpenCalendar),
        new("pass", LookAtPass),
        new("profile", OpenProfile),
        new("summons", OpenSummons),
        new("odds", LookAtOdds),
        new("letters", SendLetters, Rest: false),
        new("somebody", MeetSomebody),
        new("answers", ReadAnswers),
    ];

    static IEnumerable<Wait> GoHome(Tour player)
    {
        // CurrentScene is null in the lobby, so back is tapped as often as scenes lie above it,
        // and not at all when the player is home already. The half second gives the bar time to
        // change before it is asked again.
        while (Stage.Scene.GetBelow<TopbarUI>()?.CurrentScene != null)
        {
            yield return player.Tap("buttons/back");
            yield return Wait.For(.5);
        }
        yield return player.See(Texts.Journey);
    }

    static IEnumerable<Wait> TouchHer(Tour player)
    {
        yield return Wait.For(1);
        yield return player.Tap(nameof(Live2DModel));
        yield return Wait.For(.5);
    }

    static IEnumerable<Wait> OpenChest(Tour player)
    {
        yield return player.Tap("items/chest_gold");
        yield return player.See(Texts.Fill);
    }

    static IEnumerable<Wait> OpenMissions(Tour player)
    {
        yield return player.Tap("buttons/close");
        yield return player.Tap(Texts.Missions);
        yield return player.See(Texts.ThisWeek);
    }

    static IEnumerable<Wait> OpenGuide(Tour player)
    {
        yield return player.Tap("buttons/back");
        yield return player.Tap("items/scroll");
        // The page text is filled in with 1, so the guide has to open on its first page.
        yield return player.See(Kit.Say(Texts.GuidePage, 1));
    }

    static IEnumerable<Wait> OpenMail(Tour player)
    {
        yield return player.Tap("buttons/back");
        yield return player.Tap(Texts.Mail);
        yield return player.See("menu/mail");
    }

    static IEnumerable<Wait> ReadLetter(Tour player)
    {
        yield return player.Tap("menu/mail");
        yield return player.See(Texts.Back);
    }

    static IEnumerable<Wait> TakePresent(Tour player)
    {
        yield return player.Tap(Texts.Claim);
        yield return player.Until(() => GlobalUI.IsShown(UI_TYPE.CommonRewardPopup), "The letter was empty");
    }

    static IEnumerable<Wait> OpenCalendar(Tour player)
    {
        // The reward popup from TakePresent lies above the mail, so it goes first, and only then
        // does the back button leave the mail.
        yield return Tour.Back();
        yield return player.Tap("buttons/back");
        yield return player.Tap(Texts.Attendance);
        yield return player.See(Texts.AttendanceTabs);
    }

    static IEnumerable<Wait> LookAtPass(Tour player)
    {
        yield return player.Tap(Texts.Claim);
        yield return player.Until(() => GlobalUI.IsShown(UI_TYPE.CommonRewardPopup), "The first day brings nothing");
        yield return Tour.Back();
        yield return player.Tap("menu/season_pass");
    }

    static IEnumerable<Wait> OpenProfile(Tour player)
    {
        // Must come before OpenSummons, which needs the Summon button. The wins are made without a
        // screen, so the back button tapped next still belongs to the pass.
        foreach (var wait in ModeStations.WinUpTo(player, CONTENT_OPEN_STAGE_TYPE.SUMMON_AND_LOBBY_BUTTON)) yield return wait;
        yield return player.Tap("buttons/back");
        yield return player.Tap(Icons.Portrait(PlayerData.I.ProfileCardID));
        yield return player.See(Texts.ChangeName);
    }

    static IEnumerable<Wait> OpenSummons(Tour player)
    {
        yield return player.Tap("buttons/close");
        yield return player.Tap(Texts.Summon);
        yield return player.See(Texts.TenTimes);
    }

    static IEnumerable<Wait> LookAtOdds(Tour player)
    {
        yield return player.Tap(Texts.Rates);
        yield return player.See("buttons/close");
    }

    static IEnumerable<Wait> SendLetters(Tour player)
    {
        yield return player.Tap("buttons/close");
        yield return player.Tap(Texts.TenTimes);
        yield return player.Tap(Texts.Ok);
        yield return player.See(Texts.Skip);
        yield return Wait.For(2.6);
    }

    /// <summary>Everybody new stays until the next touch; now and then nobody is.</summary>
    static IEnumerable<Wait> MeetSomebody(Tour player)
    {
        yield return player.Tap(Texts.Skip);
        yield return Wait.For(4);
    }

    static IEnumerable<Wait> ReadAnswers(Tour player)
    {
        // How many touches it takes isn't known here, so Skip is tapped until the popup says Told;
        // if it does so from the start, there is no tap. The pause lets a touch take effect before
        // Told is read again.
        while (!GlobalUI.Get<SummonResultPopup>().Told)
        {
            yield return player.Tap(Texts.Skip);
            yield return Wait.For(.4);
        }
        yield return player.See(Texts.Again);
        yield return Wait.For(1);
    }
}
