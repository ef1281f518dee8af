/*
 * Turns the item, box and equipment sheets into table_item, table_item_box and table_item_equip.
 * Write runs the stages in order: plain items, then boxes, then a check that boxes among the items
 * have contents, then equipment and the boxes its forging draws from. Plain items and equipment
 * both go through Add, which keeps row, texts and icon under one number. EquipmentId ties forging
 * results, box contents and item rows together, so they agree only while all of them use it.
 */
namespace Nivra.Content;

/// <summary>Items and equipment, with their texts and pictures.</summary>
static class Items
{
    /// <summary>An item's texts lie this far behind its own number. The name of stardust is named by code so.</summary>
    const int NameAt = 200000, DescriptionAt = 400000;

    /// <summary>
    /// Equipment numbers run from 170110 to 170465, and the forging boxes are groups 1701 to 1704,
    /// one for each part.
    /// </summary>
    const int FirstEquipment = 170000, EquipmentBoxes = 1700;

    /// <summary>Groups of the boxes that hold somebody of a grade, and the shards that call her.</summary>
    const int LegendaryLetter = 1031, EpicLetter = 1032, GoldenWhistle = 1033, WholeCard = 10;

    /// <summary>From this grade on, equipment is made for one class.</summary>
    const int ForOneClass = 5;

    /// <summary>
    /// Indexed by grade - 1. Its length also stands for the top grade when the text is chosen, so
    /// it must match the six grades that Write loops over.
    /// </summary>
    static readonly (string Korean, string English)[] Quality =
        [("낡은", "Worn"), ("쓸 만한", "Sturdy"), ("잘 만든", "Fine"), ("빛나는", "Gleaming"), ("별빛", "Starlit"), ("별지기", "Starkeeper's")];

    public static void Write(Tables tables)
    {
        tables.New("table_item", "id,name,note,description,note,grade,category,kind,value,order");
        foreach (var row in tables.Sheet("items"))
            Add(tables, row.Int("id"), (row["ko"], row["en"]), (row["ko text"], row["en text"]), row.Int("grade"),
                row.As<ITEM_CATEGORY>("category"), row.Int("sub", most: byte.MaxValue), row.Int("value"), row.Int("order"),
                row["drawing"]);

        tables.New("table_item_box", "id,group,weight,kind,item,count,note");
        foreach (var box in tables.Sheet("boxes")) Box(tables, box.Int("group"), box.Int("weight", least: 1), box.Reward("what"));
        Cards(tables, LegendaryLetter, "cast", 4, Reward.Card);
        Cards(tables, EpicLetter, "cast", 3, Reward.Card);
        Cards(tables, GoldenWhistle, "aides", 3, Reward.Aide);
        // Column 1 is the group. It is compared as text with the item's value, so both must be
        // written alike. Groups 1701 to 1704 are filled further down and aren't in this set yet.
        var filled = tables.Rows("table_item_box").Select(box => box[1]).ToHashSet();
        foreach (var item in tables.Sheet("items"))
            if (item.As<ITEM_CATEGORY>("category") is ITEM_CATEGORY.SELECT_BOX or ITEM_CATEGORY.RANDOM_BOX
                && !filled.Contains(item["value"]))
                item.Refuse($"nothing in boxes.csv has the group {item["value"]}");
        tables.New("table_item_equip", "id,note,grade,part,class,attack,defence,hp,result is,result,needed,gold");
        // The comparisons bind before ==, so a row without a class yields grades 1 to 4 and a row
        // with a class yields only 5 and 6.
        foreach (var gear in tables.Sheet("equipment"))
            for (var grade = 1; grade <= 6; grade++)
                if (grade >= ForOneClass == gear.Int("class") > 0) Equipment(tables, gear, grade);
        // Forging two fours and a third of part 2 leads to group 1702, which holds 170251 to
        // 170255 at equal weight, one for each class.
        for (var part = 1; part <= 4; part++)
            for (var type = 1; type <= 5; type++)
                Box(tables, EquipmentBoxes + part, 1, Reward.Item(EquipmentId(part, ForOneClass, type)));
    }

    /// <summary>
    /// The delegate makes the reward from a card's number and a count, so one loop serves heroines
    /// and aides alike. Everyone of the grade gets weight 1.
    /// </summary>
    static void Cards(Tables tables, int group, string sheet, int grade, Func<int, int, Reward> shards)
    {
        foreach (var card in tables.Sheet(sheet).Where(card => card.Int("grade") == grade))
            Box(tables, group, 1, shards(card.Int("id"), WholeCard));
    }

    /// <summary>Part, grade and class (0: anybody's) in the last three digits.</summary>
    public static int EquipmentId(int part, int grade, int type) => FirstEquipment + part * 100 + grade * 10 + type;

    /// <summary>Three copies make the next better one. The step to the fifth grade draws the class.</summary>
    static void Equipment(Tables tables, SheetRow gear, int grade)
    {
        // The ranges keep part and class to one digit each, without which two numbers could
        // coincide. Part 3, grade 5, class 2 is 170352. Strength is cut to a whole number: 6 at
        // grade 1, 27 at grade 2.
        int part = gear.Int("part", 1, 4), type = gear.Int("class", 0, 5), id = EquipmentId(part, grade, type);
        var strength = (int)(6 * Math.Pow(grade, 2.2));
        var quality = Quality[grade - 1];
        var text = grade == Quality.Length
            ? ("이보다 좋은 장비는 만들 수 없어요.", "Nothing finer can be forged.")
            : ("같은 장비 세 개를 모으면 더 좋은 장비로 합성할 수 있어요.", "Three of a kind can be forged into something better.");
        // The item's grade stops at 5, while its kind keeps the true one. The order falls as the
        // grade rises, so finer pieces come first within a part. Two grades share a drawing: 1 and
        // 2 take _1, 5 and 6 take _3.
        Add(tables, id, ($"{quality.Korean} {gear["ko"]}", $"{quality.English} {gear["en"]}"), text,
            Math.Min(grade, 5), ITEM_CATEGORY.Equip, grade, 0, 200 + part * 10 - grade, $"{gear["drawing"]}_{(grade + 1) / 2}");
        // Grades 1 to 3 lead to the next grade with class 0, grade 5 to grade 6 of the same class.
        var (result, value) = grade switch
        {
            ForOneClass - 1 => (Synthesis_Type.Box, EquipmentBoxes + part),
            6 => (Synthesis_Type.None, 0),
            _ => (Synthesis_Type.Item, EquipmentId(part, grade + 1, type)),
        };
        tables.Add("table_item_equip", id, "", grade, part, type,
            part switch { 1 => strength * 2, 3 => strength, _ => 0 }, part switch { 2 => strength * 2, 4 => strength, _ => 0 },
            part switch { 1 => 0, 2 => strength * 3, 3 => strength * 5, _ => strength * 6 },
            result, value, result == Synthesis_Type.None ? 0 : 3, 500 * grade * grade);
    }

    static void Add(Tables tables, int id, (string Korean, string English) name, (string Korean, string English) text,
        int grade, ITEM_CATEGORY category, int sub, int value, int order, string drawing)
    {
        // Names and descriptions share one text table, so no two item numbers may lie exactly
        // 200000 apart.
        tables.Text("table_ui_string", NameAt + id, name.Korean, name.English);
        tables.Text("table_ui_string", DescriptionAt + id, text.Korean, text.English);
        tables.Add("table_item", id, NameAt + id, "", DescriptionAt + id, "", grade, category, sub, value, order);
        tables.Name($"item_icon_{id}", $"items/{drawing}");
    }

    /// <summary>One more thing that may come out of a box.</summary>
    public static void Box(Tables tables, int group, int weight, Reward what) =>
        tables.Add("table_item_box", tables.Next("table_item_box"), group, weight, what, "");
}
