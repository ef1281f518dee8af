/*
 * Leads from the list of heroines to a single one, her level, gear, affection and stories, and on
 * to the aides and the bag. LookAtHeroine picks 3303, and the four stations after it stay with her
 * until OpenAides leaves her page, so they can't be moved ahead of it. Where a station ends with
 * See, that is the sign that its page has opened.
 */
namespace Nivra.Game;

/// <summary>The heroines: all of them, and one from close up.</summary>
static class HeroineStations
{
    public static Station[] All =>
    [
        new("heroines", OpenHeroines),
        new("heroine", LookAtHeroine),
        new("level", RaiseHer, Rest: false),
        new("gear", LookAtGear),
        new("affection", LookAtAffection),
        new("stories", OpenStories),
        new("aides", OpenAides),
        new("bag", OpenBag),
    ];

    static IEnumerable<Wait> OpenHeroines(Tour player)
    {
        // Something with a Close button must still be open when this begins.
        yield return player.Tap(Texts.Close);
        yield return player.Tap(Texts.Heroines);
        yield return player.See(Texts.ExchangePieces);
    }

    static IEnumerable<Wait> LookAtHeroine(Tour player)
    {
        yield return player.Tap("char_bust_3303");
        yield return player.See(Texts.RaiseLevel);
    }

    static IEnumerable<Wait> RaiseHer(Tour player)
    {
        yield return player.Tap(Texts.RaiseLevel);
        // A fixed pause, as RaiseLevel was on the page before the tap already and would prove
        // nothing.
        yield return Wait.For(.4);
    }

    static IEnumerable<Wait> LookAtGear(Tour player)
    {
        yield return player.Tap(Texts.Equipment);
        yield return player.See(Texts.AutoEquip);
    }

    static IEnumerable<Wait> LookAtAffection(Tour player)
    {
        yield return player.Tap(Texts.Affection);
        yield return player.See(Texts.Gifts);
    }

    static IEnumerable<Wait> OpenStories(Tour player)
    {
        yield return player.Tap(Texts.Stories);
        yield return player.See(Texts.StoryPictures);
    }

    static IEnumerable<Wait> OpenAides(Tour player)
    {
        // The stories are closed before the back button leaves the heroine herself.
        yield return player.Tap("buttons/close");
        yield return player.Tap("buttons/back");
        yield return player.Tap(Texts.Aides);
    }

    static IEnumerable<Wait> OpenBag(Tour player)
    {
        yield return player.Tap(Texts.Bag);
        yield return player.See(Texts.Things);
    }
}
