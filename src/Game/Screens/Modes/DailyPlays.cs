/*
 * Works out from today's plays and adverts what the battle and clear buttons offer.
 */
namespace Nivra.Game;

/// <summary>How often a mode can still be played today: the first times for free, the others for an advert.</summary>
readonly record struct DailyPlays(int Played, int Adverts)
{
    static int Free => DefaultDataTBL.GetData(DefaultData.dungeon_day_play_num);
    static int Most => DefaultDataTBL.GetData(DefaultData.dungeon_day_play_num_max);

    public bool IsOver => Played >= Most;
    /// <summary>
    /// An advert already watched but not yet used up lifts the need for another.
    /// </summary>
    public bool NeedsAdvert => Played >= Free && !IsOver && Adverts == 0;

    public void Show(QuickClear buttons, bool isOpen = true)
    {
        // With 2 free plays and 5 at most, one play leaves 1 of 2, while two plays leave 3 of 5.
        var (all, isAdvert) = (Played < Free ? Free : Most, isOpen && NeedsAdvert);
        foreach (var button in (InstantBattleUI[])[buttons.Battle, buttons.Clear])
        {
            button.SetInstantBattle(isAdvert || !isOpen ? "" : Say(Texts.PlaysLeft, Math.Max(0, all - Played), all));
            button.SetButtonActive(isOpen && !IsOver, isOpen ? Texts.OverForToday : Texts.ClosedToday);
            button.Advert = isAdvert;
        }
        buttons.IsFree = isOpen && Played < Free;
    }
}
