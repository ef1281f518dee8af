namespace Nivra.Rules;

/// <summary>What a player can do after a defeat.</summary>
public enum Remedy
{
    FillTeam, WakeHer, OtherTeam, TakeAlong, RaiseAndTake, ChangePlaces, RaiseLowest, EmptyChest, WearBest, AddStar, WriteLetters,
    GoOn, TryAgain,
}

/// <param name="Who">Whom it is about, if it is about somebody.</param>
/// <param name="Other">Who makes room for her.</param>
/// <param name="Team">The number of the team that it is about.</param>
public sealed record Help(Remedy Remedy, CardData? Who = null, CardData? Other = null, int Team = 1);

/// <summary>
/// Plays a lost battle again with each thing that the player could change now, to learn what helps. It has a simulator and
/// dice of its own: the battle that is shown and the game's luck stay as they are.
/// </summary>
public sealed class Rematch
{
    /// <summary>How often each change is tried.</summary>
    const int Battles = 24;

    /// <summary>Of those at home only so many are tried in another's place: the noblest, and of these the highest.</summary>
    const int Bench = 8;

    /// <summary>Whatever wins less often than this comes after a place where he can win now.</summary>
    const double Half = .5;

    /// <summary>What letters bring can't be tried. Ten of them come before what hardly helps.</summary>
    const double GainOfALetter = .005;

    readonly BattleSimulator simulator = new();
    readonly BattlePlan lost;
    readonly DECK_INDEX[] group;
    readonly PROPERTY element;

    public Rematch(BattlePlan lost)
    {
        this.lost = lost;
        group = [.. lost.MyDecks.Select(side => side.Deck)];
        element = group is [>= DECK_INDEX.E_FIRE and <= DECK_INDEX.E_DARK and var deck]
            ? deck - DECK_INDEX.E_FIRE + PROPERTY.FIRE : PROPERTY.NONE;
    }

    /// <summary>What helps, the best first. Nothing before <see cref="Play"/> has come to its end.</summary>
    public IReadOnlyList<Help> Helps { get; private set; } = [];

    /// <summary>Goes on after each change that was tried, so that it needn't hold up a frame.</summary>
    public IEnumerable<Help> Play()
    {
        CardData?[][] teams = [.. lost.MyDecks.Select(side => side.Fighters.Select(fighter => fighter?.Card).ToArray())];
        if (MissingInTeam(teams) is { } missing)
        {
            Helps = [missing];
            yield break;
        }

        var before = Worth(Plan(teams));
        List<(Help Help, double Worth)> tried = [];
        foreach (var (help, change) in Changes(teams))
        {
            // What makes his team stronger is never in vain, what only changes it can be.
            var grows = help.Remedy is Remedy.RaiseLowest or Remedy.EmptyChest or Remedy.WearBest or Remedy.AddStar;
            var worth = Worth(Plan(change)) - .01 * Trouble(help.Remedy);
            if (grows || worth > before) tried.Add((help, worth));
            yield return help;
        }
        if (Letters > 0) tried.Add((new(Remedy.WriteLetters), Math.Min(before, Half) + GainOfALetter * Math.Min(Letters, 10)));
        if (JourneyGoesOn()) tried.Add((new(Remedy.GoOn), Half));
        if (before > Half) tried.Add((new(Remedy.TryAgain), before));
        Helps = [.. tried.OrderByDescending(each => each.Worth).Select(each => each.Help).DistinctBy(help => help.Remedy)];
    }

    /// <summary>Before anything else all places should be taken.</summary>
    Help? MissingInTeam(CardData?[][] teams)
    {
        var open = Array.FindIndex(teams, team => team.Contains(null));
        if (open < 0) return null;
        if (AtHome(teams).Any()) return new(Remedy.FillTeam, Team: DeckManager.NumberOf(group[open]));
        var sleeper = InventoryManager.I.Invenlist.Find(card => card.IsHeroine && card.IsActiveCard() && card.IsOf(element));
        return sleeper != null ? new(Remedy.WakeHer, sleeper)
            : Letters > 0 ? new(Remedy.WriteLetters) : null;
    }

    IEnumerable<CardData> AtHome(CardData?[][] teams) =>
        AutoTeam.Candidates(group[0], element, group).Where(card => !teams.Any(team => team.Contains(card)));

    /// <summary>What pays for a summon of heroines, and how many of them he has.</summary>
    public static int Letter => SummonListTBL.All.First(banner => banner.eSummonType == SummonType.Nivra).nCostItemID;
    public static long Letters =>
        ContentsManager.IsReached(CONTENT_OPEN_STAGE_TYPE.SUMMON_AND_LOBBY_BUTTON) ? ItemInvenManager.I.GetItemCount(Letter) : 0;

    // ---- what he could change ----

    IEnumerable<(Help, CardData?[][])> Changes(CardData?[][] teams)
    {
        var auto = AutoTeam.Of(AutoTeam.Candidates(group[0], element, group));
        if (!auto.SequenceEqual(teams[0])) yield return (new(Remedy.OtherTeam), [auto, .. teams[1..]]);

        var raised = Raised(teams, []);
        if (raised.Lowest != null) yield return (new(Remedy.RaiseLowest, raised.Lowest), raised.Teams);
        var richer = Raised(teams, Chest());
        if (richer.Levels > raised.Levels) yield return (new(Remedy.EmptyChest), richer.Teams);

        if (Dressed(teams) is ({ } first, var dressed)) yield return (new(Remedy.WearBest, first), dressed);
        foreach (var her in teams.SelectMany(team => team).OfType<CardData>().Where(card => card.IsUpgrade()))
            yield return (new(Remedy.AddStar, her), WithStar(teams, her));

        if (teams is not [var team]) yield break;
        foreach (var her in AtHome(teams).OrderByDescending(card => card.BaseData.BoneStar).Take(Bench))
            for (var place = 0; place < team.Length; place++)
            {
                if (team[place] is not { } other) continue;
                yield return (new(Remedy.TakeAlong, her, other), [With(place, her)]);
                if (her.isLevelSync || her.LEVEL >= other.LEVEL || !her.IsLevelup(other.LEVEL)) continue;
                var later = InventoryManager.I.CopyCardData(her.BaseData.ReferenceID)!;
                later.SetLevel(other.LEVEL);
                yield return (new(Remedy.RaiseAndTake, her, other), [With(place, later)]);
            }
        for (var front = 0; front < 3; front++)
            for (var back = 3; back < team.Length; back++)
                if ((team[back], team[front]) is ({ } her, { } other))
                {
                    var changed = With(front, her);
                    changed[back] = other;
                    yield return (new(Remedy.ChangePlaces, her, other), [changed]);
                }

        CardData?[] With(int place, CardData card)
        {
            var changed = team.ToArray();
            changed[place] = card;
            return changed;
        }
    }

    /// <summary>Whoever sits in the Constellation rises with the lowest of her six guides, who may be at home.</summary>
    static List<CardData> Growing(IReadOnlyCollection<CardData> team)
    {
        var own = team.Where(card => !card.isLevelSync).ToList();
        if (own.Count < team.Count)
            own.AddRange(InventoryManager.I.GetSynchronizationCardList()!
                .Where(guide => !own.Exists(card => card.CardKey == guide.CardKey))
                .Select(guide => InventoryManager.I.CopyCardData(guide.BaseData.ReferenceID)!));
        return own;
    }

    /// <summary>All that he has goes into levels, each to the lowest for whom it is enough.</summary>
    static (CardData?[][] Teams, CardData? Lowest, int Levels) Raised(CardData?[][] teams, IReadOnlyList<IdleYield> more)
    {
        var raised = Copies(teams);
        var spent = new Dictionary<(REWARD_ITEM_TYPE, int), long>();
        var seated = raised.Values.Where(card => card.isLevelSync).ToList();
        var growing = Growing(raised.Values);
        CardData[] grown = [.. growing];
        var (levels, lowest) = (0, default(CardData));
        while (growing.MinBy(card => card.Level) is { } next)
            // At home only the lowest guide lifts the seats.
            if (next.Level < next.MAX_LEVEL && (raised.ContainsValue(next) || next.Level == LevelOfSeats())
                && Pay(ExpCharTBL.Cost(next.Level, next.Level + 1)))
            {
                lowest ??= next;
                next.SetLevel(next.Level + 1);
                levels++;
            }
            else growing.Remove(next);
        foreach (var card in seated)
        {
            // Without a key she is no longer looked up in her seat.
            card.CardKey = 0;
            card.SetLevel(LevelOfSeats());
        }
        return (Replaced(teams, raised), lowest, levels);

        int LevelOfSeats() => grown.Select(card => card.Level).OrderDescending().Take(InventoryManager.SyncSources).Last();

        bool Pay(Price? price)
        {
            if (price == null || Left(REWARD_ITEM_TYPE.GOLD, 0) < price.Gold
                || price.Items.Any(item => Left(REWARD_ITEM_TYPE.ITEM, item.Key) < item.Value)) return false;
            Spend(REWARD_ITEM_TYPE.GOLD, 0, price.Gold);
            foreach (var (item, count) in price.Items) Spend(REWARD_ITEM_TYPE.ITEM, item, count);
            return true;
        }

        decimal Left(REWARD_ITEM_TYPE kind, int id) => Rewards.GetItemHave(kind, id) - spent.GetValueOrDefault((kind, id))
            + more.Sum(pile => pile.Kind == kind && pile.Id == id ? pile.Count : 0);

        void Spend(REWARD_ITEM_TYPE kind, int id, long count) => spent[(kind, id)] = spent.GetValueOrDefault((kind, id)) + count;
    }

    /// <summary>What the treasure chest has gathered by now.</summary>
    static IReadOnlyList<IdleYield> Chest() =>
        StageTBL.GetData(StageManager.I.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL)) is not { } stage ? []
            : [.. IdleYield.OfMinute(stage, PlayerData.I.ResourceLabLevel)
                .Select(each => each with { Count = each.Count * (PlayerData.I.GetARElapsedTimeSec() / 60) })];

    /// <summary>
    /// Each takes the best that is left in the bag, one after the other. With the first who finds something; nobody if there is
    /// nothing better.
    /// </summary>
    static (CardData? First, CardData?[][] Teams) Dressed(CardData?[][] teams)
    {
        var (dressed, taken, first) = (Copies(teams), new List<int>(), default(CardData));
        foreach (var card in dressed.Values)
            for (var slot = 0; slot < 4; slot++)
            {
                if (!card.isUpgradeEquip(slot + 1)) continue;
                var best = ItemInvenManager.I.GetEquipItemList((Equip_Parts)(slot + 1), card.BaseData.Class)
                    .Find(item => taken.Count(key => key == item.ItemKey) < item.EQUIP_VALUE);
                if (best == null || best.equipRefData!.Grade <= card.WornGrade(slot)) continue;
                taken.Add(best.ItemKey);
                first ??= card;
                card.SetEquipSlotIndex(slot, best.ItemKey);
            }
        return (first, Replaced(teams, dressed));
    }

    static CardData?[][] WithStar(CardData?[][] teams, CardData her)
    {
        var copies = Copies(teams);
        copies[her].Star++;
        return Replaced(teams, copies);
    }

    /// <summary>Cards as they could become, by the one that each stands for.</summary>
    static Dictionary<CardData, CardData> Copies(CardData?[][] teams) =>
        teams.SelectMany(team => team).OfType<CardData>().Distinct()
            .ToDictionary(card => card, card => InventoryManager.I.CopyCardData(card.BaseData.ReferenceID)!);

    static CardData?[][] Replaced(CardData?[][] teams, Dictionary<CardData, CardData> by) =>
        [.. teams.Select(team => team.Select(card => card == null ? null : by[card]).ToArray())];

    // ---- how much it helps ----

    /// <summary>How many more of a hundred battles have to be won for a change to be worth its trouble.</summary>
    static int Trouble(Remedy remedy) => remedy switch
    {
        Remedy.TakeAlong or Remedy.ChangePlaces or Remedy.RaiseAndTake => 15,
        Remedy.EmptyChest => 5,
        _ => 1,
    };

    BattlePlan Plan(CardData?[][] teams)
    {
        var plan = new BattlePlan(lost.Mode) { NewDecksEachRound = lost.NewDecksEachRound, MustWinAll = lost.MustWinAll };
        for (var i = 0; i < teams.Length; i++) plan.MyDecks.Add(lost.MyDecks[i].With(teams[i]));
        plan.OpponentDecks.AddRange(lost.OpponentDecks);
        return plan;
    }

    /// <summary>Elsewhere he has lost, but the next stage of the campaign can be won.</summary>
    bool JourneyGoesOn()
    {
        if (lost.Mode == eGameMode.Stage && StageManager.I.m_DiffcultyType == STAGE_DIFFICULTY_TYPE.NORMAL) return false;
        var next = StageTBL.GetNextStageIndex(StageManager.I.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL));
        if (MonsterSetTBL.GetData(StageTBL.GetData(next)?.MonsterSetID ?? 0) is not { } monsters) return false;
        var plan = new BattlePlan(eGameMode.Stage);
        plan.MyDecks.Add(LineUp.OfDeck(DeckManager.I.GetDeckCardList(DECK_INDEX.E_NORMAL_1), DECK_INDEX.E_NORMAL_1, true));
        plan.OpponentDecks.Add(LineUp.OfMonsters(eGameMode.Stage, monsters));
        return Worth(plan) > Half;
    }

    /// <summary>The share of battles won; a lost one counts up to a half, for what was taken of the opponents' health.</summary>
    double Worth(BattlePlan plan)
    {
        var sum = 0.0;
        for (ulong seed = 1; seed <= Battles; seed++)
        {
            simulator.Start(plan, new Dice(seed));
            sum += simulator.BATTLE_RESULT == eBattleResult.Win ? 1 : Taken(plan) / 2;
        }
        return sum / Battles;
    }

    double Taken(BattlePlan plan)
    {
        double all = 0, left = 0;
        foreach (var side in plan.OpponentDecks)
        {
            var health = side.Fighters.Sum(fighter => fighter?.Stats[(int)STAT_TYPE.HP] ?? 0);
            all += health;
            left += simulator.RoundRecordList.LastOrDefault(round => round.OpponentLineUp == side) is { } last
                ? Math.Min(health, last.m_OpponentHPs.Sum()) : health;
        }
        return all > 0 ? 1 - left / all : 0;
    }
}
