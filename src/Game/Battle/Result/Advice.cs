namespace Nivra.Game;

/// <summary>What would most likely have turned a lost battle, in one sentence that can be followed to the letter.</summary>
static class Advice
{
    static IReadOnlyList<Help> helps = [];

    /// <summary>While a lost battle is made ready to be shown: tries what would help, one thing at each step.</summary>
    public static IEnumerable<Help> Prepare(eGameMode mode)
    {
        helps = [];
        // The arena and the training ground have other things to say.
        if (mode is eGameMode.Pvp or eGameMode.TrainingCenter || BattleSimulator.I.BATTLE_RESULT != eBattleResult.Lose) yield break;
        var rematch = new Rematch(BattlePlan.Of(mode));
        foreach (var help in rematch.Play()) yield return help;
        helps = rematch.Helps;
    }

    /// <param name="place">Who loses there again with nothing changed has heard the first advice, and reads the next.</param>
    public static Notice AfterDefeat(string place)
    {
        if (helps.Count == 0) return Say(Texts.ChestGathers);
        var notices = helps.Select(Words).ToList();
        var state = $"{place}{DeckManager.I.GetCurrentDeckOverall()}";
        var heard = notices.FindIndex(notice => GameOption.LastAdvice == state + notice.Words);
        var next = notices[(heard + 1) % notices.Count];
        GameOption.LastAdvice = state + next.Words;
        return next;
    }

    static Notice Words(Help help)
    {
        var (who, other) = (help.Who?.NAME, help.Other?.NAME);
        var (words, way) = help.Remedy switch
        {
            Remedy.FillTeam => (Say(Texts.FillTeam, Say(Texts.AutoTeam)), ResultWay.TryAgain),
            Remedy.OtherTeam => (Say(Texts.OtherTeam, Say(Texts.AutoTeam)), ResultWay.TryAgain),
            Remedy.TakeAlong => (Say(Texts.TakeAlong, who, other), ResultWay.TryAgain),
            Remedy.ChangePlaces => (Say(Texts.ChangePlaces, who, other), ResultWay.TryAgain),
            Remedy.TryAgain => (Say(Texts.SoClose), ResultWay.TryAgain),
            Remedy.RaiseLowest => (Say(Texts.RaiseLowest, who), ResultWay.GrowStronger),
            Remedy.WearBest => (Say(Texts.WearBest, who, Say(Texts.AutoEquip)), ResultWay.GrowStronger),
            Remedy.AddStar => (Say(Texts.NewStar, who), ResultWay.GrowStronger),
            Remedy.WakeHer => (Say(Texts.WakeHer, who, Say(Texts.Activate)), ResultWay.GrowStronger),
            Remedy.EmptyChest => (Say(Texts.EmptyChest), ResultWay.Lobby),
            Remedy.WriteLetters => (Say(Texts.WriteLetters, Rematch.Letters), ResultWay.Lobby),
        };
        return new(words, help.Who == null ? "" : Icons.Heroine(help.Who.BaseData.ReferenceID), way);
    }
}
