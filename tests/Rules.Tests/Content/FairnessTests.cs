namespace Nivra.Rules.Tests;

/// <summary>Those of one class take turns in the same teams against the same enemies, so that nobody outshines her grade unseen.</summary>
public sealed class FairnessTests
{
    /// <summary>By how many percent of all battles somebody may beat the average of the next better grade.</summary>
    const int Margin = 15;

    /// <summary>One of each class, in the order of their places.</summary>
    static readonly int[][] teams = [[4201, 4101, 4402, 1302, 4501], [3201, 3101, 2402, 3303, 2501]];

    /// <summary>At these levels half of the battles are won.</summary>
    static readonly (int Stage, int Level)[] enemies = [(406, 57), (410, 59), (508, 76), (605, 92), (610, 88), (705, 107)];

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

    /// <summary>In percent. A little below and above the level that the enemies take, small differences show.</summary>
    static double Won(CharacterReferenceData heroine)
    {
        int[] steps = [-12, -9, -6, -3, 0, 3, 6, 9, 12];
        return 100 * teams.Average(team => enemies.Average(enemy => steps.Average(step =>
        {
            var plan = new BattlePlan(eGameMode.Stage);
            plan.MyDecks.Add(LineUp.OfDeck([.. team.Select((id, place) =>
                Card(CharacterTBL.GetData(id)!.Class == heroine.Class ? heroine.ReferenceID : id, enemy.Level + step, place))],
                DECK_INDEX.E_NORMAL_1, bMyDeck: true));
            plan.OpponentDecks.Add(LineUp.OfMonsters(plan.Mode, MonsterSetTBL.GetData(StageTBL.GetData(enemy.Stage)!.MonsterSetID)!));
            return Enumerable.Range(1, 3).Average(seed =>
            {
                BattleSimulator.I.Start(plan, new Dice((ulong)seed));
                return BattleSimulator.I.BATTLE_RESULT == eBattleResult.Win ? 1 : 0;
            });
        })));
    }

    static CardData Card(int id, int level, int place)
    {
        var card = new CardData(id, 0, inTheInventory: false) { Star = 4, Costumes = [] };
        card.SetLevel(level);
        card.SetSlotIndex(DECK_INDEX.E_NORMAL_1, place);
        return card;
    }
}
