namespace Nivra.Game;

/// <summary>How often a mode can still be played today: the first times for free, the others for an advert.</summary>
readonly record struct DailyPlays(int Played, int Adverts)
{
    static int Free => DefaultDataTBL.GetData(DefaultData.dungeon_day_play_num);
    static int Most => DefaultDataTBL.GetData(DefaultData.dungeon_day_play_num_max);

    public bool IsOver => Played >= Most;
    public bool NeedsAdvert => Played >= Free && !IsOver && Adverts == 0;

    public void Show(InstantBattleUI button)
    {
        var all = Played < Free ? Free : Most;
        button.SetInstantBattle(NeedsAdvert ? "" : Say(Texts.PlaysLeft, Math.Max(0, all - Played), all));
        button.SetButtonActive(!IsOver);
        button.Advert = NeedsAdvert;
    }
}
