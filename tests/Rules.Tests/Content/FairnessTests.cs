namespace Nivra.Rules.Tests;

/// <summary>The same few teams fight the same enemies: what a card or a number promises has to show in the victories.</summary>
public sealed class FairnessTests
{
    /// <summary>By how many percent of all battles somebody may beat the average of the next better grade.</summary>
    const int Margin = 15;

    /// <summary>One of each class, in the order of their places.</summary>
    static readonly int[][] teams = [[4201, 4101, 4402, 1302, 4501], [3201, 3101, 2402, 3303, 2501]];

    /// <summary>At these levels half of the battles are won.</summary>
    static readonly (int Stage, int Level)[] enemies = [(406, 57), (410, 59), (508, 76), (605, 92), (610, 88), (705, 107)];

    /// <summary>Those of one class take turns, so that nobody outshines her grade unseen.</summary>
    [Fact]
    public void Nobody_is_far_above_her_grade()
    {
        GameData.Load();
        var findings = new Findings();
        foreach (var kind in CharacterTBL.GetAlbumList().GroupBy(row => row.Class))
        {
            var won = kind.ToDictionary(row => row, Won);
            foreach (var (row, share) in won)
            {
                var better = won.Where(other => other.Key != row && other.Key.BoneStar == Math.Min(row.BoneStar + 1, 4)).ToList();
                if (better.Count > 0 && share > better.Average(other => other.Value) + Margin)
                    findings.Add("Far above her grade", $"{row.ReferenceID} wins {share:F0} %, others {better.Average(other => other.Value):F0} %");
            }
        }
        findings.Report();
    }

    /// <summary>Players wait until the enemies' power is no longer red. That of bosses and trios is no plain sum.</summary>
    [Fact]
    public void Few_enemies_are_as_strong_as_their_power_says()
    {
        GameData.Load();
        var findings = new Findings();
        foreach (var stage in StageTBL.All.Where(stage => stage.ReferenceID > 200 && stage.ReferenceID % 5 == 0))
        {
            var level = Enumerable.Range(1, 220).First(level => teams.Average(team => Won(team, level, stage.ReferenceID)) >= .5);
            var needed = teams.Average(team => DeckManager.I.GetDeckPower(Cards(team, level)).totalOverall);
            var shown = DeckManager.I.GetMonsterPower(eGameMode.Stage, MonsterSetTBL.GetData(stage.MonsterSetID)!);
            if (needed / shown is < .7 or > 1.1)
                findings.Add("Not what it takes",
                    $"{stage.ReferenceID} shows {shown}, half of the battles are won with {needed:F0}");
        }
        findings.Report();
    }

    /// <summary>In percent. A little below and above the level that the enemies take, small differences show.</summary>
    static double Won(CharacterReferenceData heroine)
    {
        int[] steps = [-12, -9, -6, -3, 0, 3, 6, 9, 12];
        return 100 * teams.Average(team => enemies.Average(enemy => steps.Average(step => Won(
            [.. team.Select(id => CharacterTBL.GetData(id)!.Class == heroine.Class ? heroine.ReferenceID : id)],
            enemy.Level + step, enemy.Stage))));
    }

    /// <summary>The share of a few battles.</summary>
    static double Won(int[] team, int level, int stage)
    {
        var plan = new BattlePlan(eGameMode.Stage);
        plan.MyDecks.Add(LineUp.OfDeck(Cards(team, level), DECK_INDEX.E_NORMAL_1, bMyDeck: true));
        plan.OpponentDecks.Add(LineUp.OfMonsters(plan.Mode, MonsterSetTBL.GetData(StageTBL.GetData(stage)!.MonsterSetID)!));
        return Enumerable.Range(1, 3).Average(seed =>
        {
            BattleSimulator.I.Start(plan, new Dice((ulong)seed));
            return BattleSimulator.I.BATTLE_RESULT == eBattleResult.Win ? 1 : 0;
        });
    }

    static List<CardData> Cards(int[] team, int level) => [.. team.Select((id, place) => Card(id, level, place))];

    static CardData Card(int id, int level, int place)
    {
        var card = new CardData(id, 0, inTheInventory: false) { Star = 4, Costumes = [] };
        card.SetLevel(level);
        card.SetSlotIndex(DECK_INDEX.E_NORMAL_1, place);
        return card;
    }
}
