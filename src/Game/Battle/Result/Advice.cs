namespace Nivra.Game;

/// <summary>What would most likely have turned a lost battle, in one sentence that can be followed to the letter.</summary>
static class Advice
{
    const string Chest = "items/chest_gold";

    static IReadOnlyList<Help> helps = [];

    /// <summary>The last battle was lost, and there is something to do before the next.</summary>
    public static bool Waits => helps.Count > 0;

    /// <summary>Of all his teams that have fought.</summary>
    static int power;

    /// <summary>While a lost battle is made ready to be shown: tries what would help, one thing at each step.</summary>
    public static IEnumerable<Help> Prepare(eGameMode mode)
    {
        helps = [];
        // The arena and the training ground have other things to say.
        if (mode is eGameMode.Pvp or eGameMode.TrainingCenter) yield break;
        if (BattleSimulator.I.BATTLE_RESULT != eBattleResult.Lose) yield break;
        var lost = BattlePlan.Of(mode);
        power = lost.MyDecks.Sum(team => DeckManager.I.GetDeckPower(DeckManager.I.GetDeckCardList(team.Deck)).totalOverall);
        var rematch = new Rematch(lost);
        foreach (var help in rematch.Play()) yield return help;
        helps = rematch.Helps;
    }

    /// <param name="place">Who loses there again with nothing changed has heard the first advice, and reads the next.</param>
    public static Notice AfterDefeat(string place)
    {
        if (helps.Count == 0)
            return ItemAllUsePopup.Usable().FirstOrDefault() is { } thing
                ? new(Say(Texts.OpenThings, Say(Texts.Bag), Say(Texts.OpenAll)), Icons.Item(thing.ITEM_ID), ResultWay.Lobby)
                : new(Say(Texts.ChestGathers), Chest, ResultWay.Lobby);
        var notices = helps.Select(Words).ToList();
        var state = $"{place}{power}";
        var heard = notices.FindIndex(notice => GameOption.LastAdvice == state + notice.Words);
        var next = notices[(heard + 1) % notices.Count];
        GameOption.LastAdvice = state + next.Words;
        return next;
    }

    static Notice Words(Help help)
    {
        var (who, other) = (help.Who?.NAME, help.Other?.NAME);
        var whom = help.Who?.BaseData.ReferenceID ?? 0;
        var her = whom == 0 ? "" : Icons.Heroine(whom);
        return help.Remedy switch
        {
            Remedy.FillTeam when help.Team > 1 => new(
                Say(Texts.FillLaterTeam, help.Team, Say(Texts.AutoTeam)), "menu/cards", ResultWay.TryAgain),
            Remedy.FillTeam => new(Say(Texts.FillTeam, Say(Texts.AutoTeam)), "menu/cards", ResultWay.TryAgain),
            Remedy.OtherTeam => new(Say(Texts.OtherTeam, Say(Texts.AutoTeam)), "menu/cards", ResultWay.TryAgain),
            Remedy.TakeAlong => new(Say(Texts.TakeAlong, who, other), her, ResultWay.TryAgain),
            Remedy.ChangePlaces => new(Say(Texts.ChangePlaces, who, other), her, ResultWay.TryAgain),
            Remedy.RaiseAndTake => new(Say(Texts.RaiseAndTake, who, other), her, ResultWay.GrowStronger, whom),
            Remedy.GoOn => new(Say(Texts.JourneyFirst), "menu/world_map", ResultWay.Lobby),
            Remedy.TryAgain => new(Say(Texts.SoClose), "cards/star_gold", ResultWay.TryAgain),
            Remedy.RaiseLowest => new(Say(Texts.RaiseLowest, who), her, ResultWay.GrowStronger, whom),
            Remedy.WearBest => new(Say(Texts.WearBest, who, Say(Texts.AutoEquip)), her, ResultWay.GrowStronger, whom),
            Remedy.AddStar => new(Say(Texts.NewStar, who, Say(Texts.AddStar)), her, ResultWay.GrowStronger, whom),
            Remedy.WakeHer => new(Say(Texts.WakeHer, who, Say(Texts.Activate)), her, ResultWay.GrowStronger, whom),
            Remedy.EmptyChest => new(Say(Texts.EmptyChest), Chest, ResultWay.Lobby),
            Remedy.WriteLetters => new(
                Say(Texts.WriteLetters, Rematch.Letters, Say(Texts.Summon)), Icons.Item(Rematch.Letter), ResultWay.Lobby),
        };
    }
}
