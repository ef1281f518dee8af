namespace Nivra.Content;

/// <summary>Banners, their odds, and who may come. The server draws from the same rows that the screens show.</summary>
static class Summons
{
    /// <summary>The second pool leaves out the guest of the pick-up, who has odds of her own.</summary>
    const int Others = 2;

    public static void Write(Tables tables)
    {
        Pool(tables, "table_summon_detail", "cast", "table_summon_grade");
        Pool(tables, "table_summon_aide_detail", "aides", "table_summon_aide_grade");

        tables.New("table_summon_character", "id,group,heroine,note,weight,note,note,note,note,stars");
        tables.New("table_select_pickup_group", "card,group");
        foreach (var heroine in tables.Sheet("cast").Where(h => h.Int("grade") == 4))
        {
            tables.Add("table_summon_character", heroine["id"], 1, heroine["id"], "", 100, "", "", "", "", 4);
            tables.Add("table_select_pickup_group", heroine["id"], 11);
        }
        foreach (var aide in tables.Sheet("aides").Where(a => a.Int("grade") == 4))
            tables.Add("table_select_pickup_group", aide["id"], 12);
    }

    static void Pool(Tables tables, string table, string sheet, string odds)
    {
        var guests = tables.Rows(odds).Where(r => int.Parse(r[0]) == Others).Select(r => r[13]).ToHashSet();
        tables.New(table, "note,card,name,grade,everybody,besides the guest,for a choice,legends,epics");
        foreach (var card in tables.Sheet(sheet))
        {
            var grade = card.Int("grade");
            tables.Add(table, "", card["id"], card["en"], grade, 100, guests.Contains(card["id"]) ? 0 : 100, 100, grade == 4 ? 100 : 0, grade == 3 ? 100 : 0);
        }
    }
}
