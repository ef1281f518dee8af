/*
 * Shows a card with its name, portrait, power, four stats and skills, and on request the two aides
 * and the gear worn with it. Layout builds the nodes once and Apply fills them again for each
 * card, so Layout must have run first. Whether friends are given decides the box height, the gear
 * row and the form of the power number.
 */
namespace Nivra.Game;

/// <summary>A card that isn't the player's, in short: an opponent's, or another player's.</summary>
public sealed class SimpleCardInfoPopup : baseUI
{
    /// <summary>
    /// Long is 128 more than Short: the 112 of the row with gear and aides, and the 16 between it
    /// and the skills, which end at 328 + 112 = 440 while the row begins at 456.
    /// </summary>
    const float Short = 552, Long = 680;

    readonly Label[] stats = new Label[4];
    readonly RewardRow gear = new(4, align: 0);
    readonly CardInfoUI[] aides = [new("menu/companion"), new("menu/companion")];
    Node box = null!, worn = null!;
    CardInfoUI cardInfo = null!;
    SkillSlots skills = null!;
    Label nameText = null!, powerText = null!;

    protected override void Layout(Node root)
    {
        // The order is a contract with Apply, which writes stats by index: attack, health,
        // defence, speed.
        string[] icons = ["skills/attack_up", "skills/heal", "skills/defence_up", "skills/speed_up"];
        root.Add(Popup(out box, out nameText, 608, Short, Leave,
            cardInfo = new CardInfoUI().At(Place.TopLeft(0, 0, 224, 280)),
            Panel(Place.TopRight(0, 0, 320, 64),
                Picture("common_icon_power_ally", Place.MiddleLeft(12, 0, 44, 44), Fit.Contain),
                powerText = Text("", Place.Fill(left: 64, right: 24), Style.Large, Align.Right, Style.Gold)),
            Column(Place.TopRight(0, 76, 320, 204), gap: 4, parts: [.. icons.Select((icon, i) =>
                Group(Place.Top(48), Picture(icon, Place.MiddleLeft(12, 0, 36, 36), Fit.Contain),
                    stats[i] = Strong("", Place.Fill(left: 64, right: 24), align: Align.Left)))]),
            skills = new SkillSlots().At(Place.TopMiddle(0, 328, 536, 112)),
            worn = Group(Place.TopMiddle(0, 456, 560, 112), gear.At(Place.Left(400)),
                Row(Place.Right(176), gap: 0, parts: [aides[0].At(Place.At(0, 0, 88, 112)),
                aides[1].At(Place.At(0, 0, 88, 112))]))));
        gear.Scale = .74f;
    }

    public override void Sample() => Apply(InventoryManager.I.Invenlist.First(card => card.Star > 0), null);

    /// <param name="teamBuff">Of the team in which she stands.</param>
    /// <param name="friends">Her two aides; with them it also shows what she wears.</param>
    public void Apply(CardData card, TeamBuffReferenceData? teamBuff, AideData?[]? friends = null)
    {
        // Set before the rest, since the box size, the gear and the power text below read it.
        worn.On = friends != null;
        box.Resize(608, worn.On ? Long : Short);
        // Without friends the comparison with null is false and the loop doesn't run. More than
        // two would overrun aides.
        for (var i = 0; i < friends?.Length; i++) aides[i].SetUp(friends[i]);
        // Empty parts leave no gap: with only parts 0 and 2 worn, the row gets two pictures.
        if (worn.On) gear.Show(Enumerable.Range(0, 4).Where(part => card.GetEquipSlot(part) != 0)
            .Select(part => new DropItem_Info(REWARD_ITEM_TYPE.ITEM, card.GetEquipSlot(part), 0)));
        cardInfo.SetUp(card);
        nameText.Text = card.NAME;
        var power = card.GetOverall(teamBuff);
        powerText.Text = worn.On ? $"{power:N0}" : UIUtil.GetValueToString(power);
        stats[0].Text = Line(Texts.Attack, STAT_TYPE.ATK);
        stats[1].Text = Line(Texts.Health, STAT_TYPE.HP);
        stats[2].Text = Line(Texts.Defence, STAT_TYPE.DEF);
        stats[3].Text = $"{Say(Texts.Speed)} : {card.GetStat(STAT_TYPE.SPD):N0}";
        skills.Show(card);
        OnEnter();

        string Line(int name, STAT_TYPE stat)
        {
            var value = card.GetStat(stat);
            // Entries for the same stat compound: 1000 with two of 10 percent becomes 1100, then
            // 1210.
            for (var i = 0; i < (teamBuff?.Upstat_type.Length ?? 0); i++)
                if (teamBuff!.Upstat_type[i] == stat) value += value * teamBuff.Upstat_value[i] * .01f;
            // The cast drops the fraction, so 1234.9 shows as 1,234.
            return $"{Say(name)} : {(int)value:N0}";
        }
    }
}
