namespace Nivra.Game;

/// <summary>All team buffs, the ones that a team earns lit.</summary>
public sealed class TeamBuffPopup : baseUI
{
    /// <summary>The buffs by their place in the list; those for mixed teams are made of two.</summary>
    static readonly string[] buffs = ["SE3", "SE3_2", "SE3_3", "SE4", "SE4_2", "SE5", "SE6", "DE1", "DE2", "DE3"];

    readonly Line[] lines = [.. buffs.Select(_ => new Line())];

    protected override void Layout(Node root)
    {
        root.Add(Popup(Texts.TeamBuffs, 656, 1008, Leave,
            Text(Texts.AboutTeamBuffs, Place.Top(64), Style.Small, color: Style.Faint, wrap: true),
            Column(Place.Fill(top: 72), gap: 6, parts: [.. lines.Select(line => line.Node)])).Explains(Leave));
    }

    public override void Sample() => ApplyData(
        [.. InventoryManager.I.GetCardList(PROPERTY.FIRE).Take(4), .. InventoryManager.I.GetCardList(PROPERTY.DARK).Take(1)]);

    public void ApplyData(IReadOnlyList<CardData> cards)
    {
        foreach (var (line, key) in lines.Zip(buffs)) line.Show(key, TeamBuffTBL.GetData(key)?.Ups ?? [], lit: false);
        if (DeckManager.I.GetTeamBuffData(cards) is { } buff) Light(buff);
        Open();
    }

    /// <summary>
    /// "DE4_SE4" lights the line of the dark cards, the last of which stands for larger groups too, and that of the largest
    /// group. What it gives is not the sum of both, so they share out what the team really earns.
    /// </summary>
    void Light(TeamBuffReferenceData buff)
    {
        var start = buff.ConditionStr.IndexOf("SE");
        var dark = start < 0 ? buff.ConditionStr : buff.ConditionStr[..start].TrimEnd('_');
        var group = start < 0 ? -1 : Array.IndexOf(buffs, buff.ConditionStr[start..]);
        var both = dark != "" && group >= 0;
        if (group >= 0) lines[group].Show(buffs[group], buff.Ups.Where(up => !both || up.Stat != STAT_TYPE.CRI_DMG), lit: true);
        if (dark == "") return;
        var line = Math.Min(Array.IndexOf(buffs, "DE1") + dark[^1] - '1', lines.Length - 1);
        lines[line].Show(dark, buff.Ups.Where(up => !both || up.Stat == STAT_TYPE.CRI_DMG), lit: true);
    }

    sealed class Line : Component
    {
        readonly Image ground, form;
        readonly Label condition, effects;

        public Line()
        {
            Node.Place = Place.Top(76);
            Node.Add(ground = Picture("", Place.Fill()),
                form = Picture("", Place.MiddleLeft(12, 0, 64, 64), Fit.Contain),
                condition = Strong("", Place.Left(112, from: 88), Style.Small, Align.Left),
                effects = Text("", Place.Fill(left: 208, right: 16), Style.Small, Align.Left));
        }

        public void Show(string key, IEnumerable<(STAT_TYPE Stat, int Percent)> ups, bool lit)
        {
            (form.Sprite, condition.Text) = ($"elementForm_{key}", Condition(key));
            effects.Text = string.Join("   ", ups.Select(up => $"{AideData.GetStateTypeText(up.Stat)} +{up.Percent}%"));
            ground.Sprite = lit ? "panels/list_row_selected" : "panels/list_row_disabled";
            (condition.Color, effects.Color) = lit ? (Style.Gold, Style.Ink) : (Style.Ink, Style.Faint);
        }

        static string Condition(string key) => key switch
        {
            ['D', _, var count] => Say(Texts.DarkOnes, count),
            [_, _, var first, '_', var second] => $"{first} + {second}",
            _ => Say(Texts.Alike, key[^1]),
        };
    }
}
