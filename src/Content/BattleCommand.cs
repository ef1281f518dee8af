/*
 * Fights battles from the arguments of a command line with the baked tables, and prints how they
 * went. Run prepares the tables, since Plan looks up heroines, stages and monsters in them; then
 * Tell shows one battle, or Count sums up many. Both read the outcome from the shared
 * BattleSimulator.I, so a result must be taken before the next Start. Text that should be a number
 * ends as a FormatException, which Run turns into a message and exit code 1.
 */
using System.Globalization;
using Nivra.Rules;

namespace Nivra.Content;

/// <summary>Battles without a window, for the balance of heroines and stages.</summary>
static class BattleCommand
{
    public const string Usage = """
        battle DECK ENEMY [COUNT]     a battle turn by turn, or the share of wins in COUNT battles
          DECK   heroines by slot, such as 3303:20:2,3101,-,1102: id, level and star; "-" leaves a slot empty, and without
                 level and star a heroine has those of the one before her. "/" parts the decks of a hard stage.
          ENEMY  a deck, stage:ID (hard stages too), or set:ID for a set of monsters
        """;

    public static int Run(string baked, string deck, string enemy, string count)
    {
        // Table and Language are set before Init, so that it finds them in place. A table without
        // a file is answered with null instead of an exception.
        World.Table = file =>
            Path.Combine(baked, "tables", file + ".csv") is var path && File.Exists(path) ? File.ReadAllBytes(path) : null;
        World.Language = 1;
        TBLManager.I.Init();
        try
        {
            // Plan has told the reason on the error stream by the time it returns null.
            if (Plan(deck, enemy) is not { } plan) return 1;
            if (count == "") Tell(plan);
            else Count(plan, Number(count));
            return 0;
        }
        catch (FormatException wrong)
        {
            Console.Error.WriteLine(wrong.Message);
            return 1;
        }
    }

    static BattlePlan? Plan(string deck, string enemy)
    {
        // "stage:12" splits in two, and cutting the number and its colon off the end leaves
        // "stage". A deck such as "3303:20" splits in two as well, but its first word is neither
        // stage nor set, so it stays a deck with id 0.
        var (kind, id) = enemy.Split(':') is ["stage" or "set", var number]
            ? (enemy[..^(number.Length + 1)], Number(number)) : ("deck", 0);
        // The id is looked for among the hard stages first. A hit brings a list of monster sets,
        // each an opponent's deck; otherwise there is one set, with 0 standing for a stage that
        // isn't found.
        var hard = kind == "stage" ? HardStageTBL.GetData(id) : null;
        var plan = new BattlePlan(eGameMode.Stage) { NewDecksEachRound = hard != null, MustWinAll = hard != null };
        foreach (var mine in deck.Split('/')) plan.MyDecks.Add(Deck(mine, true));
        if (kind == "deck") plan.OpponentDecks.Add(Deck(enemy, false));
        else
            foreach (var set in hard?.MonsterSet ?? [kind == "set" ? id : StageTBL.GetData(id)?.MonsterSetID ?? 0])
                if (MonsterSetTBL.GetData(set) is { } row) plan.OpponentDecks.Add(LineUp.OfMonsters(plan.Mode, row));

        // Each opponent's deck needs one of mine: three sets against two decks are refused, while
        // decks to spare are accepted.
        if (plan.OpponentDecks.Count > 0 && plan.MyDecks.Count >= plan.OpponentDecks.Count) return plan;
        Console.Error.WriteLine(plan.OpponentDecks.Count == 0
            ? $"Nobody to fight in {enemy}." : $"{enemy} takes {plan.OpponentDecks.Count} decks.");
        return null;
    }

    static LineUp Deck(string text, bool mine)
    {
        var cards = new List<CardData>();
        // Level and star live outside the loop, so they carry over: "3303:20:2,3101,-,1102" fills
        // slots 0, 1 and 3, all at level 20 and star 2. An unknown heroine leaves her slot empty
        // too, but her level and star still pass on.
        var (slot, level, star) = (0, 1, 1);
        foreach (var place in text.Split(','))
        {
            int[] values = place == "-" ? [] : [.. place.Split(':').Select(value => Number(value))];
            if (values.Length > 1) level = values[1];
            if (values.Length > 2) star = values[2];
            if (values.Length > 0 && CharacterTBL.GetData(values[0]) != null)
            {
                var card = new CardData(values[0], 0, false) { Star = star };
                card.SetLevel(level);
                card.SetSlotIndex(DECK_INDEX.E_NORMAL_1, slot);
                cards.Add(card);
            }
            else if (values.Length > 0) Console.Error.WriteLine($"There is no heroine {values[0]}.");
            slot++;
        }
        return LineUp.OfDeck(cards, DECK_INDEX.E_NORMAL_1, mine);
    }

    /// <summary>
    /// A sign is allowed, but "2.5", "1,000" and empty text throw, whatever the culture of the
    /// machine.
    /// </summary>
    static int Number(string text) =>
        int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number
            : throw new FormatException($"\"{text}\" should be a number.");

    static void Count(BattlePlan plan, int count)
    {
        var (wins, turns, dead) = (0, 0, 0);
        // Seeds are counted up from 1 instead of drawn, so that two runs can be compared on the
        // same dice.
        for (var seed = 1; seed <= count; seed++)
        {
            BattleSimulator.I.Start(plan, new Dice((ulong)seed));
            if (BattleSimulator.I.BATTLE_RESULT == eBattleResult.Win) wins++;
            // The last record of a round holds its last turn: rounds that end in turns 8 and 5 add
            // 13.
            turns += BattleSimulator.I.RoundRecordList.Sum(round => round.battleRecordList[^1].m_Turn);
            dead += BattleSimulator.I.MyDeckData!.GetDeadPlayerCount();
        }
        Console.WriteLine($"{100.0 * wins / count:F1} % won, {(double)turns / count:F1} turns, " +
            $"{(double)dead / count:F1} heroines fallen");
    }

    static void Tell(BattlePlan plan)
    {
        // The same seed as the first battle of Count.
        BattleSimulator.I.Start(plan, new Dice(1));
        foreach (var round in BattleSimulator.I.RoundRecordList)
        {
            var turn = 0;
            foreach (var record in round.battleRecordList)
            {
                // The assignment inside the text prints the new turn and remembers it at once.
                if (turn != record.m_Turn) Console.WriteLine($"Turn {turn = record.m_Turn}");
                // A record whose target is 0 or less prints no line, though it may have opened a
                // turn.
                if (record.m_TargetIdentifier > 0)
                    Console.WriteLine($"  {Name(round, record.m_OwnerIdentifier)}{What(record)} > " +
                        $"{Name(round, record.m_TargetIdentifier)}{Effects(record)}");
            }
            Console.WriteLine($"{round.roundResult}{(round.bTurnOver ? ", out of turns" : "")}. HP left: " +
                $"{string.Join(" ", round.m_MyDeckHPs)} against {string.Join(" ", round.m_OpponentHPs)}");
        }
    }

    static string Name(BattleRoundRecord round, int identifier)
    {
        var slot = BattleSimulator.ConvertIdentifierToIndex(identifier);
        // Identifiers below GetIdentifier(false, 0) belong to my line-up. Slots count from 1 and
        // Fighters from 0, hence the - 1 below.
        var side = identifier < BattleSimulator.GetIdentifier(false, 0) ? round.MyLineUp : round.OpponentLineUp;
        return $"{(side.bMyDeck ? "" : "enemy ")}{side.Fighters[slot - 1]!.Card.NAME} {slot}";
    }

    static string What(BattleRecord record) => record.Skill is { } skill ? $", {StringTBL.GetData(skill.m_NameID)}" : "";

    /// <summary>
    /// Only what happened is listed: a critical hit of 120 that leaves 380 of 500 gives ": -120
    /// critical (380/500)". After an evasion the HP are left out.
    /// </summary>
    static string Effects(BattleRecord record)
    {
        List<string> effects = [];
        if (record.m_bTargetEvasion) effects.Add("evaded");
        if (record.m_TargetDamage > 0) effects.Add($"-{record.m_TargetDamage}{(record.m_bCritical ? " critical" : "")}");
        if (record.m_TargetHeal + record.m_TargetResurrectionHeal is var heal and > 0) effects.Add($"+{heal}");
        if (record.m_OwnerHeal > 0) effects.Add($"drains {record.m_OwnerHeal}");
        // The pattern is simply false for a record without a skill, so no check for null is
        // needed.
        if (record is { Skill.m_Type: SKILL_TYPE.CHARGE_GUAGE }) effects.Add($"gauge +{record.m_TargetCharge}");
        if (record.m_TargetDisCharge > 0) effects.Add($"gauge -{record.m_TargetDisCharge}");
        foreach (var buff in record.m_BuffRecords)
            if (buff != null) effects.Add($"{buff.Row.m_Type} {string.Join("/", buff.m_Values.Where(value => value != 0))}");
        var state = record.m_bTargetEvasion ? "" : $" ({record.m_TargetHP}/{record.m_TargetMaxHP})";
        return $": {string.Join(", ", effects)}{state}";
    }
}
