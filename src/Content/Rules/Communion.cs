/*
 * Fills two tables: the experience for each level of communion, and four stories for each heroine
 * in the cast sheet, opened at the levels in opens.
 */
namespace Nivra.Content;

/// <summary>The levels of communion, and what a heroine opens up at some of them.</summary>
static class Communion
{
    const int Levels = 10, Story = 1;

    /// <summary>Levels at which she tells a story.</summary>
    static readonly int[] opens = [2, 5, 8, Levels];

    public static void Write(Tables tables)
    {
        tables.New("table_exp_love", "level,experience to leave,note,stats");
        // The total is carried from row to row, so the column holds sums: 100, 300, 600, up to
        // 5500 at level 10.
        for (var (level, total) = (1, 0); level <= Levels; level++)
            tables.Add("table_exp_love", level, total += 100 * level, "", level * 2);

        tables.New("table_love_collection",
            "id,heroine,note,number,kind,value,note,text,picture,music,condition,value,condition,value,icon,stat,value");
        // The place counts from 0 and is the last digit of the id, which leaves room for ten
        // entries per heroine. Place 2 is story 3, at level 8.
        foreach (var heroine in tables.Sheet("cast").Select(row => row.Int("id")))
            foreach (var (place, level) in opens.Index())
                tables.Add("table_love_collection", heroine * 10 + place, heroine, "", place + 1, Story, 0,
                    "", 0, "", "", LoveCollectionReferenceData.ConditionType.communionLevel, level, 0, 0,
                    LoveCollectionReferenceData.IconType.Default, 0, 0);
    }
}
