namespace Nivra.Game;

/// <summary>A card that isn't the player's, in short: an opponent's, or another player's.</summary>
public sealed class SimpleCardInfoPopup : baseUI
{
    readonly Label[] stats = new Label[4];
    CardInfoUI cardInfo = null!;
    SkillSlots skills = null!;
    Label nameText = null!, powerText = null!;

    protected override void Layout(Node root)
    {
        (int Name, string Icon)[] rows = [(Texts.Attack, "skills/attack_up"), (Texts.Health, "skills/heal"), (Texts.Defence, "skills/defence_up"), (Texts.Speed, "skills/speed_up")];
        root.Add(Popup(out nameText, 608, 552, Leave,
            cardInfo = new CardInfoUI().At(Place.TopLeft(0, 0, 224, 280)),
            Panel(Place.TopRight(0, 0, 320, 64),
                Picture("common_icon_power_ally", Place.MiddleLeft(12, 0, 44, 44), Fit.Contain), powerText = Text("", Place.Fill(left: 64, right: 24), Style.Large, Align.Right, Style.Gold)),
            Column(Place.TopRight(0, 76, 320, 204), gap: 4, parts: [.. rows.Select((row, i) =>
                Group(Place.Top(48), Picture(row.Icon, Place.MiddleLeft(12, 0, 36, 36), Fit.Contain), Text(row.Name, Place.Fill(left: 64), align: Align.Left, color: Style.Faint),
                    stats[i] = Text("", Place.Fill(right: 24), align: Align.Right)))]),
            skills = new SkillSlots().At(Place.BottomMiddle(0, 8, 536, 112))));
    }

    public override void Sample() => Apply(InventoryManager.I.Invenlist.First(card => card.Star > 0), null);

    /// <param name="teamBuff">Of the team in which she stands.</param>
    public void Apply(CardData card, TeamBuffReferenceData? teamBuff)
    {
        cardInfo.SetUp(card);
        nameText.Text = card.NAME;
        powerText.Text = UIUtil.GetValueToString(card.GetOverall(teamBuff));
        stats[0].Text = Value(STAT_TYPE.ATK);
        stats[1].Text = Value(STAT_TYPE.HP);
        stats[2].Text = Value(STAT_TYPE.DEF);
        stats[3].Text = $"{card.GetStat(STAT_TYPE.SPD):N0}";
        skills.Show(card);
        OnEnter();

        string Value(STAT_TYPE stat)
        {
            var value = card.GetStat(stat);
            for (var i = 0; i < (teamBuff?.Upstat_type.Length ?? 0); i++)
                if (teamBuff!.Upstat_type[i] == stat) value += value * teamBuff.Upstat_value[i] * .01f;
            return $"{(int)value:N0}";
        }
    }
}
