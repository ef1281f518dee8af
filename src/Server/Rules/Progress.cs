/*
 * Works out a mission's progress as one number, from the cards, campaign, profile, events and
 * counted deeds of the account. Of picks a formula by goal: most goals with an arm of their own
 * measure what the account holds now, and whatever has none is looked up as a deed of the same
 * kind. Worth sums up all cards and needs no request, so it can also be called with cards alone.
 * There, every goal but the two named ones is taken as a property, by its distance from
 * TOTAL_NIVRA_Score.
 */
namespace Nivra.Server;

public enum Span { Day, Week, Round, Ever }

/// <summary>
/// How far the player is with what a mission asks for. Nothing of it is kept: it follows from what he did and has.
/// </summary>
static class Progress
{
    /// <param name="span">Over which time deeds count; what the player has reached always counts.</param>
    /// <param name="named">The heroine or aide, for goals that ask for a certain one.</param>
    public static long Of(Request request, MISSION_TYPE goal, Span span = Span.Ever, int named = 0)
    {
        var (cards, campaign) = (request.Get<Cards>(), request.Get<Campaign>());
        // Ranges of goals turn into numbers by their distance from the first, so the order of the
        // enum's members matters: one past NIVRA_4STAR_COUNT asks for 5 stars, and one past the
        // theme goal 1_2 starts at theme 3. There stage 312 belongs to theme 3 and 405 to theme 4,
        // so both count. The team's level is that of the last place when heroines are sorted from
        // the highest down, and 0 with too few heroines. Both labs start at level 1, hence the 2
        // taken off.
        return goal switch
        {
            MISSION_TYPE.Stage_Accumulate_Clear => Deed(MISSION_TYPE.Main_Stage_Clear),
            MISSION_TYPE.Accumulate_Reward_Count => Deed(MISSION_TYPE.Accumulated_Reward),
            MISSION_TYPE.Stage_Clear_ID => campaign.Normal.Reached,
            >= MISSION_TYPE.InfinityTower_BASE_Clear_ID and <= MISSION_TYPE.InfinityTower_DARK_Clear_ID =>
                campaign.Floors.GetValueOrDefault(TOWER_TYPE.BASIC_TOWER + (goal - MISSION_TYPE.InfinityTower_BASE_Clear_ID)),
            MISSION_TYPE.Level_Synchronization => request.Get<SyncSlots>().Slots.Count(slot => slot.Heroine != 0),

            MISSION_TYPE.NIVRA_3STAR_COUNT => Heroines(3),
            >= MISSION_TYPE.NIVRA_4STAR_COUNT and <= MISSION_TYPE.NIVRA_6STAR_COUNT =>
                Heroines(4 + (goal - MISSION_TYPE.NIVRA_4STAR_COUNT)),
            MISSION_TYPE.AIDE_3STAR_COUNT => Aides(3),
            >= MISSION_TYPE.AIDE_4STAR_COUNT and <= MISSION_TYPE.AIDE_6STAR_COUNT =>
                Aides(4 + (goal - MISSION_TYPE.AIDE_4STAR_COUNT)),
            // One strong heroine alone wins nothing: a whole team has to come that far.
            MISSION_TYPE.NIVRA_LEVEL_Achieve => cards.Heroines.Values.Where(card => card.Star > 0).Select(card => card.Level)
                .OrderDescending().ElementAtOrDefault(Decks.Places - 1),
            MISSION_TYPE.AIDE_LEVEL_Achieve => cards.Aides.Values.Select(aide => aide.Level).DefaultIfEmpty().Max(),
            MISSION_TYPE.NIVRA_ACTIVE => cards.Heroines.Values.Count(card => card.Star > 0),
            MISSION_TYPE.NIVRA_AFFECTION_MAX => cards.Heroines.Values.Count(card =>
                AffectData.GetAffectionLevel(card.Affection) >= DefaultDataTBL.GetData(DefaultData.affect_max_level)),
            MISSION_TYPE.SPECIFY_NIVRA_GRADE_GOAL => cards.Heroines.GetValueOrDefault(named)?.Star ?? 0,
            MISSION_TYPE.SPECIFY_NIVRA_AFFECTION_LEVEL =>
                cards.Heroines.GetValueOrDefault(named) is { Star: > 0 } heroine
                    ? AffectData.GetAffectionLevel(heroine.Affection) : 0,
            MISSION_TYPE.SPECIFY_AIDE_GRADE_GOAL => cards.Aides.GetValueOrDefault(named)?.Star ?? 0,
            MISSION_TYPE.SPECIFY_AIDE_LEVEL_GOAL => cards.Aides.GetValueOrDefault(named)?.Level ?? 0,

            MISSION_TYPE.Stage_Accumulate_STAR_Count => campaign.Normal.Stars.Values.Sum(),
            >= MISSION_TYPE.Theme_Accumulate_STAR_Count_1_2 and <= MISSION_TYPE.Theme_Accumulate_STAR_Count_15_16 =>
                Stars(1 + 2 * (goal - MISSION_TYPE.Theme_Accumulate_STAR_Count_1_2)),
            >= MISSION_TYPE.TOTAL_NIVRA_Score and <= MISSION_TYPE.TOTAL_AIDE_Score or MISSION_TYPE.AFFECTION_EXP_TOTAL =>
                Worth(cards, goal),
            MISSION_TYPE.SPECIFY_EVENT_DUNGEON_CLEAR => EventRules.Running(EVENT_TYPE.DUNGEON)
                .Select(part => request.Get<Events>().Of(part.m_Index).Step).DefaultIfEmpty().Max(),
            MISSION_TYPE.LAB_LEVEL_UP => request.Get<Profile>().EnhanceLab + request.Get<Profile>().ResourceLab - 2,
            MISSION_TYPE.MISSIONPASS_USER_LEVEL => request.Get<Profile>().Level,
            MISSION_TYPE.GET_NIVRA_STORY =>
                request.Get<Profile>().Stories.Count(story => StoryCharacterTBL.GetData(story) != null),
            MISSION_TYPE.GET_AIDE_STORY => request.Get<Profile>().Stories.Count(story => StoryAideTBL.GetData(story) != null),
            _ => Deed(goal),
        };

        // Only goals that end here heed the span. Two of them are counted under another deed's
        // name, so their progress has to be looked for there.
        long Deed(MISSION_TYPE deed) => request.Get<Deeds>().Count(deed, span);

        // More stars than asked for count too: a heroine with 5 adds to the goals for 3, 4 and 5.
        int Heroines(int stars) => cards.Heroines.Values.Count(card => card.Star >= stars);
        int Aides(int stars) => cards.Aides.Values.Count(aide => aide.Star >= stars);

        // Of this theme and the next
        int Stars(int theme) => campaign.Normal.Stars.Where(stage => stage.Key / 100 - theme is 0 or 1).Sum(stage => stage.Value);
    }

    /// <summary>For the goals that weigh all cards together.</summary>
    public static long Worth(Cards cards, MISSION_TYPE goal) => goal switch
    {
        MISSION_TYPE.AFFECTION_EXP_TOTAL => cards.Heroines.Values.Sum(card => (long)card.Affection),
        MISSION_TYPE.TOTAL_AIDE_Score => Team.PowerOfAides(cards),
        _ => Team.PowerOfAll(cards, PROPERTY.NONE + (goal - MISSION_TYPE.TOTAL_NIVRA_Score)),
    };
}
