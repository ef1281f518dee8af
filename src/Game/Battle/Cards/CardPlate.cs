/*
 * Builds a card's fixed pictures and text once in the constructor, then keeps only the gauge, its
 * gold glow and the alert moving in Update, which reads the simulation card afresh and steps the
 * glide by the frame's time. Buff icons change only when ShowBuffs is called, which PlayCard does
 * after a buff comes or goes or a turn ends. PlayCard also reads Alarm to light its warning frame.
 */
namespace Nivra.Game;

/// <summary>
/// What is written on a card: element, class and level, buffs, HP and the gauge. A boss has it all on one wide plate.
/// </summary>
public sealed class CardPlate : Component, IUpdate
{
    /// <summary>Below this share of its bar a card is in danger.</summary>
    const float Danger = .25f;

    /// <summary>Seconds until the gauge sets out, and for its way.</summary>
    const float ChargeDelay = .1f, Charging = .7f;

    readonly Glide charge = new(0);
    readonly SimulationCard card;
    readonly Image gauge;
    readonly Node full, alert;
    readonly BuffIcons buffs;

    public CardPlate(SimulationCard card, eGameMode mode, bool isBoss)
    {
        this.card = card;
        var (who, level) = (card.CARD_DATA.BaseData, $"Lv.{card.CARD_DATA.LEVEL}");
        var (bar, side) = isBoss ? (40, 20) : (28, 10);
        if (isBoss)
            Node.Add(
                Picture("panels/dark_panel", Place.Fill()),
                Picture(Icons.Element(who.Property), Place.TopLeft(14, -10, 52, 52)),
                Words($"{Say(who.NameIndex)}  <size=20>{level}</size>", Place.TopLeft(74, 6, 300, 34), 26, Align.Left));
        else
            Node.Add(
                new Image(Icons.PaleClass(who.Class)) { Color = Tints.Element(who.Property) }.At(Place.TopLeft(6, 40, 30, 30)),
                Picture(Icons.Element(who.Property), Place.TopLeft(0, 0, 42, 42)),
                Words(level, Place.TopRight(28, 18, 90, 24), 18, Align.Right));
        // Both fills share one place, 2 units inside their back: it spans 8 to 22 from the bottom,
        // they span 10 to 20.
        Node.Add(
            Hp = new HpBar(card, mode, isBoss).At(Place.Bottom(bar, up: 21, side: side)),
            Picture("panels/bar_back", Place.Bottom(14, up: 8, side: side + 8)),
            gauge = Picture("panels/bar_fill_violet", Place.Bottom(10, up: 10, side: side + 10)),
            full = Picture("panels/bar_fill_gold", Place.Bottom(10, up: 10, side: side + 10)),
            buffs = new BuffIcons(isBoss ? 34 : 28)
                .At(isBoss ? Place.TopRight(20, 4, 216, 34) : Place.Bottom(28, up: 52, side: 14)),
            alert = Picture("marks/alert", isBoss ? Place.BottomLeft(4, 21, 40, 40) : Place.TopRight(10, 42, 36, 36)));
        (gauge.Fill, full.Opacity, alert.Opacity) = (0, 0, 0);
    }

    public HpBar Hp { get; }

    /// <summary>Pulses between 0 and 1 while the card is in danger.</summary>
    public float Alarm => alert.Opacity;

    static Label Words(string text, Place at, float size, Align align)
    {
        var label = Count(at, size, align);
        (label.Text, label.Weight, label.OutlineWidth) = (text, .3f, 2.5f);
        return label;
    }

    public void ShowBuffs() => buffs.Show(card.m_BuffList);

    public void Update()
    {
        // The beat runs from 0 to 1 and back, once per unit of Time.Now. Without a gauge skill the
        // rate stays 0; of several, the last one counts.
        var (rate, beat) = (0f, .5f + .5f * (float)Math.Sin(Time.Now * Math.Tau));
        foreach (var skill in card.m_ActiveSkillList)
            if (skill.IsGauge) rate = skill.GetGaugeRate();
        // An emptied gauge drops at once. The glide starts anew only for a changed goal, since
        // restarting it every frame would renew the delay each time.
        if (rate == 0) charge.Jump(0);
        else if (rate != charge.Goal) charge.To(rate, Charging, Ease.Linear, ChargeDelay);
        charge.Step(Time.Delta);
        gauge.Fill = charge.Value;
        gauge.Visible = gauge.Fill > .01f;
        // Waits for the drawn fill, not the rate, so gold appears only once the glide has arrived.
        full.Opacity = gauge.Fill >= 1 && card.IS_LIVE ? .6f + .4f * beat : 0;
        // For a boss the rate is usually that of its current section, so the alert can return with
        // each one.
        alert.Opacity = card.IS_LIVE && Hp.Rate < Danger ? .4f + .6f * beat : 0;
    }
}
