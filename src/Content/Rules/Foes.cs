namespace Nivra.Content;

/// <summary>The Unnamed: each kind in five elements, and the groups in which they stand in the way.</summary>
static class Foes
{
    /// <summary>Kinds from here on wait at the end of a place and have a name of their own.</summary>
    const int Bosses = 51;

    public const int Dummy = 59;

    /// <summary>With its element: the effect that rises behind a boss.</summary>
    const int Splendour = 60;

    static readonly (string Korean, string English)[] Elements =
        [("", ""), ("불씨", "Ember"), ("물결", "Ripple"), ("산들", "Breeze"), ("반짝", "Glimmer"), ("그믐", "Gloaming")];

    public static int Id(int kind, int element) => 30000 + kind * 10 + element;

    public static void Write(Tables tables, Skills skills)
    {
        tables.New("table_monster_set_stage", "id,note,formation,monster,level,stars,monster,level,stars,monster,level,stars," +
            "monster,level,stars,monster,level,stars,monster,level,stars," +
            "hp percent,attack percent,defence percent,ground,effect,music");
        const string Idle = "_idle";
        string[] voices = [.. tables.Media.Keys.Where(sound => sound.EndsWith(Idle)).Select(sound => sound[..^Idle.Length])];
        foreach (var monster in tables.Sheet("monsters"))
        {
            var kind = monster.Int("kind");
            if (kind >= Bosses) skills.NameGreat(kind, monster["great ko"], monster["great en"], monster["great"]);
            for (var element = 1; element <= 5; element++)
            {
                var id = Id(kind, element);
                if (kind < Bosses) tables.Text("table_char_string", Heroines.Names + id,
                    $"{Elements[element].Korean} {monster["ko"]}", $"{Elements[element].English} {monster["en"]}");
                else tables.Text("table_char_string", Heroines.Names + id, monster["ko"], monster["en"]);
                SheetRow[] kinds = [monster.In("ultimate", skills.Kinds), .. monster.Each("skills", skills.Kinds.In)];
                var ids = Enumerable.Range(0, 4).Select(slot =>
                    (object)(slot >= kinds.Length ? 0
                        : slot == 0 && kind >= Bosses ? skills.Great(id * 10 + 1, kind, kinds[0], element)
                        : skills.Common(id * 10 + slot + 1, kinds[slot], element))).ToArray();
                Heroines.Card(tables, id, monster["en"], CARD_TYPE.MON, monster.Int("class", 1, 5), kind < Bosses ? 1 : 4,
                    element, ids, monster.Int("attack", 1), monster.Int("defence", 1), monster.Int("hp", 1));
                tables.Add("table_char_skin", id * 10 + 1, monster["drawing"], id, Heroines.Names + id, Heroines.Names + id,
                    0, kind is >= Bosses and not Dummy ? Splendour + element : 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0);
                var hover = monster.Int("hover");
                var voice = monster.Read("voice", word => voices.Contains(word) ? word : throw Word.Unknown(word, voices), "");
                tables.Add("table_model", id, monster["drawing"], 0, hover, 0, 3 * hover, voice + Idle,
                    $"{voice}_attack_1 {voice}_attack_2", $"{voice}_damage_1 {voice}_damage_2", $"{voice}_death",
                    kind < Bosses ? .15f : .9f);
            }
        }
        Likenesses(tables);
    }

    /// <summary>The boss of each place once more, by its kind: for the ranked modes, and for a picture of its own.</summary>
    static void Likenesses(Tables tables)
    {
        tables.New("table_mob_base", "id,name,note,model,ground,field model,key");
        tables.New("table_mob_detail",
            "id,note,name,note,element,level,attack,defence,hp,critical,critical damage,speed,evasion,accuracy,base,skills");
        foreach (var theme in tables.Sheet("themes").DistinctBy(theme => theme["boss"]))
        {
            var boss = theme.In("boss", tables.Sheet("monsters", by: "kind"));
            int kind = boss.Int("kind"), element = theme.Int("element", 1, 5), id = Id(kind, element);
            var stats = tables.Rows("table_char_base").First(card => card[0] == $"{id}")[9..17];
            var (model, ground) = ($"model_{id * 10 + 1}", $"story_bg_{Ground(theme.Int("theme"))}");
            tables.Add("table_mob_base", kind, Heroines.Names + id, "", model, ground, model, boss["drawing"]);
            tables.Add("table_mob_detail", kind, "", Heroines.Names + id, "", element, 1, string.Join(',', stats), kind, 0);
        }
    }

    /// <summary>The number of a place's picture. 1 and 2 are the arenas', so those of the campaign begin at 11.</summary>
    public static int Ground(int place) => place is > 0 and < 10 ? 10 + place : place;

    /// <summary>Three who are a match for six: the first, the third and the fifth of them.</summary>
    public static int Trio(Tables tables, int id, int[] six, int level, int stars, int strength, int ground, string music) =>
        Set(tables, id, CARD_FORMATION_TYPE.Default_3p, [six[2], six[0], six[4]], level, stars, strength, ground, music,
            hp: 200, attack: 170);

    /// <summary>One of the common kinds, grown as strong as a whole group.</summary>
    public static int Champion(Tables tables, int id, int monster, int level, int stars,
        int strength, int ground, string music) =>
        Set(tables, id, CARD_FORMATION_TYPE.Default_1p, [monster], level, stars, strength, ground, music, hp: 650, attack: 220);

    /// <summary>A group: who stands in which place, and how strong they are beside heroines of the same level.</summary>
    /// <param name="strength">
    /// Percent for HP, attack and defence alike; <paramref name="hp"/> and <paramref name="attack"/> come on top for who stands
    /// alone.
    /// </param>
    public static int Set(Tables tables, int id, CARD_FORMATION_TYPE formation, IReadOnlyList<int> monsters, int level, int stars,
        int strength, int ground, string music, int hp = 100, int attack = 100)
    {
        var places = string.Join(',', Enumerable.Range(0, 6).Select(i =>
            i < monsters.Count && monsters[i] > 0 ? $"{monsters[i]},{level},{stars}" : "0,0,0"));
        tables.Add("table_monster_set_stage", id, "", formation, places, strength * hp / 100, strength * attack / 100, strength,
            Ground(ground), ground, music);
        return id;
    }
}
