namespace Nivra.Content;

/// <summary>The small companions. Their strength is a share of the heroine's who takes them along.</summary>
static class Aides
{
    /// <summary>What each class of companion lends besides attack, defence and HP.</summary>
    static readonly STAT_TYPE[][] Bonus =
        [[], [STAT_TYPE.ATK, STAT_TYPE.CRI_DMG], [STAT_TYPE.DEF, STAT_TYPE.HP], [STAT_TYPE.HP, STAT_TYPE.ACC], [STAT_TYPE.ATK,
            STAT_TYPE.CRI], [STAT_TYPE.HP, STAT_TYPE.DEF]];

    /// <summary>
    /// Hundredths of a percent of what the heroine has herself. Of accuracy and critical hits she has so little that only a large
    /// share of it is felt.
    /// </summary>
    static int Share(STAT_TYPE bonus, int grade) =>
        (300 + 100 * grade) * (bonus switch { STAT_TYPE.ACC => 10, STAT_TYPE.CRI => 5, _ => 1 });

    public static void Write(Tables tables)
    {
        tables.New("table_aide", "id,name,key,open,class,grade,element,rarity,attack,defence,hp," +
            "attack per level,defence per level,hp per level,bonus,value,bonus,value,picture,hidden");
        tables.New("table_aide_skin", "id,aide");
        foreach (var aide in tables.Sheet("aides"))
        {
            int id = aide.Int("id"), type = aide.Int("class", 1, 5), grade = aide.Int("grade", 1, 4);
            tables.Text("table_char_string", Heroines.Names + id, aide["ko"], aide["en"]);
            int stat = 200 + 60 * grade, growth = 4 + grade;
            tables.Add("table_aide", id, Heroines.Names + id, aide["en"], 1, type, grade, aide.Int("element", 1, 5), grade,
                stat, stat, stat, growth, growth, growth,
                Bonus[type][0], Share(Bonus[type][0], grade), Bonus[type][1], Share(Bonus[type][1], grade), id, 0);
            tables.Add("table_aide_skin", id, id);
        }
    }
}
