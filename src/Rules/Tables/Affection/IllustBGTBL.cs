namespace Nivra.Rules;

/// <summary>Pictures that the player can hang behind the lobby.</summary>
public sealed class IllustBGTBL() : AbstactReferenceContainer<IllustBGTBL, IllustBGReferenceData>(row => new(row))
{
    public static IllustBGReferenceData? GetContentsData(int story) => I.Rows.Find(picture => picture.contents_id == story);

    public static IReadOnlyList<IllustBGReferenceData> GetAllData() => I.Rows;

    public static IReadOnlyList<IllustBGReferenceData> GetSortDataList(IReadOnlyList<int> sorts) =>
        I.Rows.FindAll(picture => sorts.Contains(picture.sort));

    public static IReadOnlyList<int> GetSortList() => [.. I.Rows.Select(picture => picture.sort).Distinct()];
}

public sealed class IllustBGReferenceData(TableRow row)
{
    public readonly int ReferenceID = row.Int(0);

    /// <summary>1: always there, 2: of a heroine, 3: of an aide, 4: others.</summary>
    public readonly byte contents_type = row.Byte(1);

    /// <summary>The story whose reward it is.</summary>
    public readonly int contents_id = row.Int(2);

    public readonly int illust_id = row.Int(4);
    public bool IsAlwaysThere => contents_type == 1;
    public bool IsOfAide => contents_type == 3;

    /// <summary>The name of the picture.</summary>
    public string Picture => IsOfAide ? $"aide_full_{illust_id}" : $"story_illust_{illust_id}";

    public readonly int position_y = row.Int(5);
    public readonly int sort = row.Int(6);
    public readonly bool random_Default = row.Int(7) > 0;
}
