namespace Nivra.Content;

/// <summary>The cast as cards: stats, growth, skills, costumes, lines and favourite gifts.</summary>
static class Heroines
{
    public const int Names = 1000000;
    const int CostumeNames = 1700000, CostumeTexts = 1800000;

    /// <summary>What a class is good at, in percent of the common measure; speed and the rest as they are.</summary>
    readonly record struct Measure(int Attack, int Defence, int Hp, int Speed, int Critical, int Evasion, int Accuracy);

    static readonly Measure[] ByClass =
    [
        default,
        new(112, 100, 103, 100, 12, 4, 8),
        new(78, 140, 128, 82, 5, 2, 5),
        new(92, 95, 96, 112, 8, 5, 8),
        new(128, 78, 82, 124, 20, 9, 10),
        new(86, 92, 98, 95, 5, 4, 5),
    ];

    static readonly int[] ByGrade = [0, 100, 107, 116, 128];

    public const int Attack = 100, Defence = 100, Hp = 520;

    /// <summary>Each level adds this part of the stats at birth.</summary>
    const float PerLevel = 0.06f;

    public static void Write(Tables tables, Skills skills)
    {
        tables.New("table_char_base", "id,name,key,kind,skin,class,grade,element,rarity,attack,defence,hp," +
            "critical,critical damage,speed,evasion,accuracy,growth,skill,skill,skill,skill,hidden");
        tables.New("table_char_stat", "id,note,attack,defence,hp,critical,evasion,accuracy");
        tables.New("table_char_skin", "id,note,heroine,name,text,ground,effect,greeting,line,line,line,line," +
            "thanks,thanks,thanks,thanks,bonus,value,bonus,value");
        tables.New("table_model", "id,note,battle x,battle y,menu x,menu y,idle,attack,damage,death,death delay");
        tables.New("table_gift", "heroine,note,gift,note,gift,note,gift,note,gift");

        var named = tables.Sheet("skills/heroines", by: "heroine");
        var cast = tables.Sheet("cast", by: "id");
        foreach (var words in named.Values) words.In("heroine", cast);
        var costumes = tables.Sheet("costumes").ToLookup(costume => costume.In("heroine", cast));
        var everyday = tables.Text("table_char_string", CostumeNames, "늘 입는 옷", "Everyday outfit");
        var everydayText = tables.Text("table_char_string", CostumeTexts, "가장 그녀다운 모습이에요.", "The way everybody knows her.");
        foreach (var heroine in tables.Sheet("cast"))
        {
            int id = heroine.Int("id"), element = heroine.Int("element", 1, 5), grade = heroine.Int("grade", 1, 4);
            tables.Text("table_char_string", Names + id, heroine["ko"], heroine["en"]);
            var words = named.GetValueOrDefault($"{id}")
                ?? throw new FormatException("she has no skills in skills/heroines.csv");
            var own = Enumerable.Range(0, 4).Select(slot => (object)skills.Own(id * 10 + slot + 1,
                words.In(words.Columns[1 + slot * 3], skills.Kinds), element, grade,
                words[2 + slot * 3], words[3 + slot * 3])).ToArray();
            Card(tables, id, heroine["en"], CARD_TYPE.NIVRA, heroine.Int("class", 1, 5), grade, element, own,
                ByGrade[grade], ByGrade[grade], ByGrade[grade]);

            // She keeps her breath for her skills, and cries out only when she falls.
            tables.Add("table_model", id, heroine["en"], 0, 0, 0, 0, "", "", "", $"char_voice_etc_{id}_31", 0);
            Costume(id * 10 + 1, everyday, everydayText, 0, 0);
            foreach (var costume in costumes[heroine])
            {
                var skin = costume.Int("id");
                tables.Text("table_char_string", CostumeNames + skin, costume["ko"], costume["en"]);
                tables.Text("table_char_string", CostumeTexts + skin, costume["ko line"], costume["en line"]);
                Costume(skin, CostumeNames + skin, CostumeTexts + skin, costume.Int("effect"), 100);
            }

            // The flat bonus is 0: monsters would get it too, times their strength. Its kind tells screens that there is a bonus.
            void Costume(int skin, int name, int text, int effect, int share) => tables.Add("table_char_skin",
                skin, heroine["en"], id, name, text, Foes.Ground(heroine.Int("home", most: Stages.Themes)), effect,
                Scripts.LineOf(id, 0), Scripts.LineOf(id, 1), Scripts.LineOf(id, 2), Scripts.LineOf(id, 3), Scripts.LineOf(id, 4),
                Scripts.LineOf(id, 5), Scripts.LineOf(id, 6), Scripts.LineOf(id, 7), Scripts.LineOf(id, 8),
                share > 0 ? STAT_TYPE.ATK : STAT_TYPE.None, 0, share > 0 ? STAT_TYPE.HP : STAT_TYPE.None, share);

            // Nobody says no to star candy; the other three are her own taste.
            if (heroine.Ints("loves") is not [var first, var second, var third])
                throw new FormatException("she loves three gifts");
            tables.Add("table_gift", id, "", 120001, "", first, "", second, "", third);
        }
    }

    /// <summary>A fighter on either side: the common measure of her class, in percent of her own strength.</summary>
    public static void Card(Tables tables, int id, string key, CARD_TYPE kind, int type, int grade, int element, object[] skills,
        int attack, int defence, int hp)
    {
        var m = ByClass[type];
        float a = Attack * m.Attack * attack / 10000f, d = Defence * m.Defence * defence / 10000f, h = Hp * m.Hp * hp / 10000f;
        tables.Add("table_char_base", id, Names + id, key, kind, id * 10 + 1, type, grade, element, grade, a, d, h,
            m.Critical * 100, 15000, m.Speed + id % 7, m.Evasion * 100, m.Accuracy * 100, id,
            skills[0], skills[1], skills[2], skills[3], 0);
        tables.Add("table_char_stat", id, key, a * PerLevel, d * PerLevel, h * PerLevel, 0, 0, 0);
    }
}
