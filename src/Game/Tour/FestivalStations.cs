/*
 * Walks through the festival by taps: calendar, wheel, road and dungeon. The stations share no
 * fields, only the game's own screen, which one leaves as the next expects it, so they work in the
 * order of All. The back button leads from a part to the festival's front, where the names of the
 * other parts can be tapped. Whether a claim or a spin gave something is read from the reward
 * popup.
 */
namespace Nivra.Game;

/// <summary>The festival, which runs on any day: its calendar gives a ticket, and the ticket turns the wheel.</summary>
static class FestivalStations
{
    /// <summary>Names of its parts.</summary>
    const int Dungeon = 117003, Wheel = 117004, Calendar = 117006, Road = 117007;

    public static Station[] All =>
    [
        new("festival", OpenFestival),
        new("festival-calendar", TakeTickets),
        new("wheel", LookAtWheel),
        new("spin", Spin),
        new("festival-road", OpenRoad),
        new("festival-stage", LookAtStage),
        new("festival-dungeon", OpenDungeon),
    ];

    static IEnumerable<Wait> OpenFestival(Tour player)
    {
        foreach (var step in ShopStations.GoHome()) yield return step;
        yield return player.Tap("event_banner_2001");
        yield return player.See(Wheel);
    }

    static IEnumerable<Wait> TakeTickets(Tour player)
    {
        yield return player.Tap(Calendar);
        yield return player.Tap(Texts.Claim);
        yield return player.Until(() => GlobalUI.IsShown(UI_TYPE.CommonRewardPopup), "The calendar is empty");
    }

    static IEnumerable<Wait> LookAtWheel(Tour player)
    {
        // The popup that TakeTickets waited for is still open, and has to go before the back
        // button is tapped.
        GlobalUI.CloseUI(UI_TYPE.CommonRewardPopup);
        yield return player.Tap("buttons/back");
        yield return player.Tap(Wheel);
        yield return player.See(Texts.DrawOnce);
    }

    /// <summary>
    /// Relies on the ticket claimed in TakeTickets.
    /// </summary>
    static IEnumerable<Wait> Spin(Tour player)
    {
        yield return player.Tap(Texts.DrawOnce);
        yield return player.Until(() => GlobalUI.IsShown(UI_TYPE.CommonRewardPopup), "The wheel gives nothing");
    }

    static IEnumerable<Wait> OpenRoad(Tour player)
    {
        GlobalUI.CloseUI(UI_TYPE.CommonRewardPopup);
        yield return player.Tap("buttons/back");
        yield return player.Tap(Road);
        yield return player.See(Texts.SetOut);
    }

    static IEnumerable<Wait> LookAtStage(Tour player)
    {
        yield return player.Tap("1", place: 0);
        yield return player.Until(() => Tour.Shown<StageInfoPopup>().Any(), "The stage doesn't show itself");
    }

    static IEnumerable<Wait> OpenDungeon(Tour player)
    {
        // Two layers are left, first the stage's popup and then the road, before the dungeon's
        // name is tapped.
        yield return player.Tap("buttons/close");
        yield return player.Tap("buttons/back");
        yield return player.Tap(Dungeon);
        yield return player.See(Texts.SetOut);
    }
}
