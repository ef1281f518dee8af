/*
 * Puts rare prizes and goals into an account and checks that the game honours them. One walk opens
 * a letter from the bag and looks at whose shards fall out. The other sets the account just below
 * a mission's goal and then on it, and compares the state that the server reports each time.
 */
using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>The rarest things that a player is promised can be had and used.</summary>
public sealed class PrizeWalks : Walk
{
    [Theory]
    [InlineData(100031, REWARD_ITEM_TYPE.CARD, 4)]
    [InlineData(100032, REWARD_ITEM_TYPE.CARD, 3)]
    [InlineData(100033, REWARD_ITEM_TYPE.AIDE, 3)]
    public void ALetterHoldsSomebodyOfItsGrade(int letter, REWARD_ITEM_TYPE kind, int grade)
    {
        Give(new DropItem_Info(REWARD_ITEM_TYPE.ITEM, letter, 1));
        Tap(Texts.Bag);
        Tap<ItemData>(item => item.ITEM_ID == letter);
        Tap(Texts.UseItem);
        // Shards must come in tens: 30 leaves 0, while 25 would leave 5 and fail. The id is looked
        // up among the heroines first and, if none has it, among the aides.
        Assert.All(TakeRewards(), shards => Assert.Equal((kind, 0, grade), (shards.eType, (int)shards.nCount % 10,
            (int?)CharacterTBL.GetData(shards.nID)?.BoneStar ?? AideTBL.GetData(shards.nID)!.BoneStar)));
        Assert.Equal(0, ItemInvenManager.I.GetItemCount(letter));
    }

    /// <summary>Everybody else is far ahead; the one who is named stands a step before the goal, then on it.</summary>
    [Theory]
    [InlineData(MISSION_TYPE.SPECIFY_NIVRA_GRADE_GOAL)]
    [InlineData(MISSION_TYPE.SPECIFY_NIVRA_AFFECTION_LEVEL)]
    [InlineData(MISSION_TYPE.SPECIFY_AIDE_GRADE_GOAL)]
    [InlineData(MISSION_TYPE.SPECIFY_AIDE_LEVEL_GOAL)]
    public void AGoalThatNamesSomebodyCountsOnlyHer(MISSION_TYPE goal)
    {
        var mission = EventMissionTBL.All.First(row => row.m_Type == goal);
        var part = EventSubTBL.All.First(row => row.m_Type == EVENT_TYPE.MISSION
            && EventMissionTBL.GetEventMissionRefData(row.m_TypeValue1).Contains(mission)).m_Index;
        // With a goal of 5 the first pass stands at 4 and must find the mission Ready, the second
        // at 5 and must find the reward.
        foreach (var reached in (int[])[mission.m_Value1 - 1, mission.m_Value1])
        {
            Change(account =>
            {
                var cards = account.Get<Cards>();
                // With all the others this far ahead, a mission that counted just anybody would be
                // due in the first pass already.
                foreach (var card in cards.Heroines.Values.Concat(cards.Aides.Values)) (card.Star, card.Level) = (6, 100);
                // One number serves as star and as level, so an aide's star is capped: 30 gives
                // star 6, level 30. A heroine's affection is stored as experience, and level 5
                // takes the Exp of row 4.
                if (AideTBL.GetData(mission.m_Value2) != null)
                    cards.Aides[mission.m_Value2] = new() { Star = Math.Min(6, reached), Level = reached };
                else
                    (cards.Heroines[mission.m_Value2].Star, cards.Heroines[mission.m_Value2].Affection) =
                        (reached, ExpAffectionTBL.GetData(reached - 1)!.Exp);
            });
            var isDue = reached == mission.m_Value1;
            Assert.True(Ask(NetManager.EventList));
            Assert.Equal(isDue ? MissionState.Reward : MissionState.Ready,
                EventManager.I.GetMissionList(part)!.Single(shown => shown.index == mission.ReferenceID).state);
            if (isDue) Assert.True(Ask(done => NetManager.EventMissionReward(part, mission.ReferenceID, done)));
        }
    }
}
