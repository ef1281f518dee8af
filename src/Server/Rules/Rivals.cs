namespace Nivra.Server;

/// <summary>
/// The other players of a world without a network. Nothing of them is kept: who they are follows from their number, and what
/// they achieve from their number and the season.
/// </summary>
public sealed record Rival(int Index, string Name, int Level, int Face, int Frame)
{
    /// <summary>Far above the numbers of real accounts.</summary>
    const int FirstIndex = 900_001;

    static readonly string[] Moods = ["새벽", "달빛", "은하", "구름", "바람", "노을", "유리", "겨울", "여름", "푸른"];
    static readonly string[] Things = ["토끼", "고래", "여우", "부엉이", "나침반", "등대", "우산", "기차", "종이배", "정원"];

    public static int Count => Moods.Length * Things.Length;

    public static IEnumerable<Rival> All => Enumerable.Range(FirstIndex, Count).Select(index => Of(index)!);

    /// <summary>Nothing for a number that is nobody's.</summary>
    public static Rival? Of(int index)
    {
        var number = index - FirstIndex;
        if (number < 0 || number >= Count) return null;
        var luck = new Random(index);
        var faces = CharacterTBL.All.FindAll(heroine => heroine.InAlbum && heroine.StoryOpen == 0);
        return new(index, $"{Moods[number % Moods.Length]}{Things[number / Moods.Length]}", luck.Next(10, 90),
            faces.Count > 0 ? faces[luck.Next(faces.Count)].ReferenceID : 0,
            ItemTBL.GetTypeDataList(ITEM_CATEGORY.FRAME).FirstOrDefault()?.ReferenceID ?? 0);
    }
}
