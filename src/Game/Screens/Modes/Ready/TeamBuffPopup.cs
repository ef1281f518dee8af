namespace Nivra.Game;

/// <summary>All team buffs, the ones that a team earns lit.</summary>
public sealed class TeamBuffPopup : baseUI
{
    /// <summary>The buffs by their place in the list; those for mixed teams are made of two.</summary>
    static readonly string[] buffs = ["SE3", "SE3_2", "SE3_3", "SE4", "SE4_2", "SE5", "SE6", "DE1", "DE2", "DE3"];

    readonly Line[] lines = [.. buffs.Select(key => new Line(key))];

    protected override void Layout(Node root)
    {
        root.Add(Popup(Texts.TeamBuffs, 656, 1008, Leave,
            Text(Texts.AboutTeamBuffs, Place.Top(64), Style.Small, color: Style.Faint, wrap: true),
            Column(Place.Fill(top: 72), gap: 6, parts: [.. lines.Select(line => line.Node)])));
    }

    public override void Sample() => ApplyData(
        [.. InventoryManager.I.GetCardList(PROPERTY.FIRE).Take(4), .. InventoryManager.I.GetCardList(PROPERTY.DARK).Take(1)]);

    public void ApplyData(IReadOnlyList<CardData> cards)
    {
        var lit = LitBy(DeckManager.I.GetTeamBuffData(cards)?.ConditionStr ?? "");
        for (var i = 0; i < lines.Length; i++) lines[i].Light(lit.Contains(i));
        Open();
    }

    /// <summary>A mixed team lights the buff of its dark cards and that of its largest group.</summary>
    public static int[] LitBy(string buff) => buff switch
    {
        "" => [],
        "DE1_SE3" => [0, 7],
        "DE1_SE3_2" => [1, 7],
        "DE1_SE4" => [3, 7],
        "DE1_SE5" => [5, 7],
        "DE2_SE3" => [0, 8],
        "DE2_SE4" => [3, 8],
        "DE3_SE3" => [0, 9],
        _ => Array.IndexOf(buffs, buff) is >= 0 and var place ? [place] : [],
    };

    sealed class Line : Component
    {
        readonly Image ground;
        readonly Label condition, effects;

        public Line(string key)
        {
            Node.Place = Place.Top(76);
            Node.Add(ground = Picture("", Place.Fill()),
                Picture($"elementForm_{key}", Place.MiddleLeft(12, 0, 64, 64), Fit.Contain),
                condition = Strong(Condition(key), Place.Left(112, from: 88), Style.Small, Align.Left),
                effects = Text(Effects(key), Place.Fill(left: 208, right: 16), Style.Small, Align.Left));
        }

        public void Light(bool on)
        {
            ground.Sprite = on ? "panels/list_row_selected" : "panels/list_row_disabled";
            (condition.Color, effects.Color) = on ? (Style.Gold, Style.Ink) : (Style.Ink, Style.Faint);
        }

        static string Condition(string key) => key switch
        {
            ['D', _, var count] => Say(Texts.DarkOnes, count),
            [_, _, var first, '_', var second] => $"{first} + {second}",
            _ => Say(Texts.Alike, key[^1]),
        };

        static string Effects(string key) => TeamBuffTBL.GetData(key) is not { } row
            ? ""
            : string.Join("   ", row.Upstat_type
                .Select((stat, i) => (stat, value: row.Upstat_value[i]))
                .Where(up => up.value > 0)
                .Select(up => $"{Name(up.stat)} +{up.value}%"));

        static string Name(STAT_TYPE stat) => Say(stat switch
        {
            STAT_TYPE.ATK => Texts.Attack,
            STAT_TYPE.DEF => Texts.Defence,
            STAT_TYPE.HP => Texts.Health,
            _ => Texts.Critical,
        });
    }
}
