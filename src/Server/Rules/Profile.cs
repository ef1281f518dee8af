using System.Text.Json.Serialization;

namespace Nivra.Server;

/// <summary>Who the player is, and what lies in no bag.</summary>
public sealed class Profile
{
    public string Name { get; set; } = "";
    public int Renamed { get; set; }
    public string Words { get; set; } = "";
    public int Face { get; set; }
    public int Frame { get; set; }

    public int Level { get; set; } = 1;
    public int Exp { get; set; }
    public long Gold { get; set; }
    public int Ruby { get; set; }
    public int EnhanceLab { get; set; } = 1;
    public int ResourceLab { get; set; } = 1;

    public int Tutorial { get; set; }
    public int Review { get; set; }

    /// <summary>The thanks for a review were sent, whatever he has said since.</summary>
    public bool IsThanked { get; set; }

    /// <summary>Stories whose reward was taken.</summary>
    public HashSet<int> Stories { get; set; } = [];

    [JsonConverter(typeof(AsWritten))]
    public DateTime LastLogin { get; set; }

    public void Pay(long gold)
    {
        Unless(gold >= 0 && Gold >= gold, NotEnough_Gold);
        Gold -= gold;
    }

    public void PayRuby(int ruby)
    {
        Unless(ruby >= 0 && Ruby >= ruby, NotRuby);
        Ruby -= ruby;
    }

    /// <summary>Levels follow the experience only when the client is told the level. Returns the rubies they bring.</summary>
    public int LevelUp()
    {
        var before = Level;
        while (Level < ExpUserTBL.MaxLevel && ExpUserTBL.GetData(Level) is { } row && Exp >= row.exp) Level++;
        return ExpUserTBL.RubiesFor(before, Level);
    }
}
