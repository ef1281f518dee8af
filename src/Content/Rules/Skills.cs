namespace Nivra.Content;

/// <summary>
/// Skills are kinds with names: a kind says what happens (content/skills/kinds.csv), and each heroine has her own words for it.
/// </summary>
sealed class Skills
{
    const int BuffNames = 1500000, BuffTexts = 1510000, KindNames = 1520000, KindTexts = 1530000, OwnNames = 1100000;

    /// <summary>The icons of the bosses' greatest skills begin behind those of the kinds.</summary>
    const int GreatIcons = 1000;

    /// <summary>Better-born heroines hit a little harder with the same kind of skill.</summary>
    static readonly float[] ByGrade = [1, 0.94f, 0.97f, 1, 1.05f];

    /// <summary>Looks of skills: the effects' names are these with the element behind them.</summary>
    static readonly string[] Elements = ["", "fire", "water", "wind", "light", "dark"];

    /// <summary>What the battle can show.</summary>
    static readonly string[] Looks =
        ["slash", "stab", "shot", "beam", "wave", "burst", "rain", "hex", "heal", "buff", "charge", "revive", "boon", "bane"];

    static readonly string[] Values = ["v0", "v1", "v2", "v3", "v4"];

    readonly Tables tables;
    readonly Dictionary<string, SheetRow> buffs;
    readonly string[] order;

    /// <summary>By their keys.</summary>
    public Dictionary<string, SheetRow> Kinds { get; }

    /// <summary>Writes the kinds and what they leave behind; skills follow as their owners are written.</summary>
    public Skills(Tables tables)
    {
        this.tables = tables;
        buffs = tables.Sheet("skills/buffs", by: "key");
        Kinds = tables.Sheet("skills/kinds", by: "key");
        order = [.. Kinds.Keys];

        tables.New("table_skill_string", "id,note,note,ko,en");
        tables.New("table_skill_buff", "id,key,note,name,text,type,stacks,turns,removable," +
            "value,to,value,to,value,to,value,to,value,to,icon,effect");
        foreach (var buff in buffs.Values)
        {
            var id = buff.Int("id");
            tables.Text("table_skill_string", BuffNames + id, buff["ko"], buff["en"]);
            tables.Text("table_skill_string", BuffTexts + id, buff["ko text"], buff["en text"]);
            tables.Add("table_skill_buff", id, buff["key"], "", BuffNames + id, BuffTexts + id, buff.As<SKILL_BUFF_TYPE>("type"),
                buff.Int("stack", 1), buff.Int("turns", 1), buff.Int("removable", 0, 1), Ranges(buff, 1),
                id, buff["aura"] is "" ? "0" : buff["aura"]);
            tables.Name($"buff_icon_{id}", $"skills/{buff["drawing"]}");
        }

        tables.New("table_skill_list", "id,kind,note,note,name,text,element,target,mark,ignores,targets,type,buff,buff," +
            "value,to,value,to,value,to,value,to,value,to,icon,effect,trigger,at,uses,cut");
        for (var i = 0; i < order.Length; i++)
        {
            var kind = Kinds[order[i]];
            tables.Text("table_skill_string", KindNames + i, kind["ko"], kind["en"]);
            var turns = kind.Each("buffs", buffs.In) is [var first, ..] ? first["turns"] : "";
            tables.Text("table_skill_string", KindTexts + i,
                kind["ko text"].Replace("{turns}", turns), kind["en text"].Replace("{turns}", turns));
            tables.Name($"skill_icon_{i + 1}", $"skills/{kind["drawing"]}");
        }
    }

    /// <summary>Gives a heroine's skill its row.</summary>
    /// <returns>Its id, which also names her voice line for it.</returns>
    public int Own(int id, SheetRow kind, int element, int grade, string korean, string english)
    {
        tables.Text("table_skill_string", OwnNames + id, korean, english);
        return Add(id, kind, element, grade, OwnNames + id);
    }

    /// <summary>A skill that has no name but that of its kind.</summary>
    public int Common(int id, SheetRow kind, int element) =>
        Add(id, kind, element, 3, KindNames + Array.IndexOf(order, kind["key"]));

    /// <summary>How a boss calls its greatest skill, in whichever element it comes.</summary>
    public void NameGreat(int boss, string korean, string english, string drawing)
    {
        tables.Text("table_skill_string", OwnNames + boss, korean, english);
        tables.Name($"skill_icon_{GreatIcons + boss}", $"skills/great_{drawing}");
    }

    public int Great(int id, int boss, SheetRow kind, int element) =>
        Add(id, kind, element, 3, OwnNames + boss, GreatIcons + boss);

    /// <param name="icon">0 for that of its kind.</param>
    int Add(int id, SheetRow kind, int element, int grade, int name, int icon = 0)
    {
        var (asking, key) = (tables.Faults.At, kind["key"]);
        var (at, own) = (Array.IndexOf(order, key), kind.Each("buffs", buffs.In));
        int[] given = [.. own.Select(buff => buff.Int("id")), 0, 0];
        var type = kind.As<SKILL_TYPE>("type");
        // Boosts and hexes have no values of their own: they show those of their first buff.
        var isBuff = type is SKILL_TYPE.BUFF or SKILL_TYPE.DEBUFF or SKILL_TYPE.PASSIVE_BUFF or SKILL_TYPE.PASSIVE_DEBUFF;
        if (isBuff) kind.Needed("buffs");
        var values = isBuff
            ? Ranges(own[0], 1)
            : Ranges(kind, type is SKILL_TYPE.ATTACK or SKILL_TYPE.HEAL ? ByGrade[grade] : 1);
        tables.Add("table_skill_list", id, key, "", "", name, KindTexts + at, element, kind.As<SKILL_TARGET_TYPE>("target"),
            kind.AsIfAny<SKILL_BUFF_TYPE>("mark"), kind.AsIfAny<SKILL_STATS_IGNORE_TYPE>("ignore"), kind.Int("count", 1), type,
            given[0], given[1], values,
            icon > 0 ? icon : at + 1, $"fx_{kind.Read("look", Look, "")}_{Elements[element]}",
            kind.As<SKILL_TRIGGER_CONDITION_TYPE>("trigger"), kind.Int("at"), kind.Int("uses"),
            kind.AsIfAny<SKILL_CUT_TYPE>("cut"));
        tables.Faults.At = asking;
        return id;
    }

    static string Look(string word) => Looks.Contains(word) ? word : throw Word.Unknown(word, Looks);

    /// <summary>
    /// Five ranges such as "300-420" as ten cells; only the first, the damage, grows with <paramref name="factor"/>.
    /// </summary>
    static string Ranges(SheetRow row, float factor) => string.Join(',', Values.Select((column, i) =>
    {
        var by = i == 0 ? factor : 1;
        var ends = row.Read(column, range =>
            Array.ConvertAll((range == "" ? "0" : range).Split('-'), end => Word.Number(end) * by), [0]);
        return FormattableString.Invariant($"{ends[0]:0.#},{ends[^1]:0.#}");
    }));
}
