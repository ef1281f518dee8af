namespace Nivra.Content;

/// <summary>Banners, their odds, and who may come. The server draws from the same rows that the screens show.</summary>
static class Summons
{
    /// <summary>The pools of the two pick-ups that take turns. Each leaves out its guest, who has odds of her own.</summary>
    const int PickUp = 2, OtherPickUp = 6;

    public static void Write(Tables tables)
    {
        Pool(tables, "table_summon_detail", "cast", "table_summon_grade", "heroine");
        Pool(tables, "table_summon_aide_detail", "aides", "table_summon_aide_grade", "aide");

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

    static void Pool(Tables tables, string table, string sheet, string odds, string guest)
    {
        var guests = tables.Sheet($"tables/{odds}").ToLookup(row => row.Int("id"), row => row[guest]);
        tables.New(table, "note,card,name,grade,everybody,besides the guest,for a choice,legends,epics,besides the other guest");
        foreach (var card in tables.Sheet(sheet))
        {
            var grade = card.Int("grade");
            tables.Add(table, "", card["id"], card["en"], grade, 100, Besides(PickUp), 100,
                grade == 4 ? 100 : 0, grade == 3 ? 100 : 0, Besides(OtherPickUp));

            int Besides(int pool) => !guests.Contains(pool) ? throw new InvalidDataException($"{odds}.csv: {pool} is missing")
                : guests[pool].First() == card["id"] ? 0 : 100;
        }
    }
}
