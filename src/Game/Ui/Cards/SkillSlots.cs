/*
 * Shows up to four skills of a card and opens the description of the one pressed. The constructor
 * builds the slots once; Show then keeps the card and refills them, and a later press reads id and
 * level from that kept card.
 */
namespace Nivra.Game;

/// <summary>A card's skills side by side; a touch describes one.</summary>
public sealed class SkillSlots : Component
{
    /// <summary>
    /// Show reads SkillID at 0 to 3, so a card's base data needs at least four entries.
    /// </summary>
    const int Most = 4;
    const float Side = 96;

    readonly Slot[] slots = new Slot[Most];
    CardData? card;

    public SkillSlots()
    {
        var row = Row(Place.Fill(), gap: 20);
        for (var i = 0; i < Most; i++)
        {
            // Each lambda needs its own copy: they would all share i, which is 4 once the loop has
            // ended.
            var slot = i;
            row.Add(slots[i] = new Slot(() => Describe(slot)));
        }
        Node.Place = Place.At(0, 0, 512, Side + 8);
        Node.Add(row);
    }

    /// <summary>For a foe, whose skills nobody can unlock.</summary>
    public bool HidesLocked { get; init; }

    public void Show(CardData shown)
    {
        card = shown;
        for (var i = 0; i < Most; i++)
        {
            var skill = SkillTBL.GetData(shown.BaseData.SkillID[i]);
            // A slot goes dark when the table has no such skill, or when HidesLocked is set and
            // its level is 0.
            slots[i].Node.On = skill != null && !(HidesLocked && shown.GetSkillLevel(i) == 0);
            if (skill != null) slots[i].Show(Icons.Skill(skill.m_IconID), shown.GetSkillLevel(i));
        }
    }

    void Describe(int slot)
    {
        if (card != null) GlobalUI.Get<SkillInfoPopup>().Apply(slot, card.BaseData.SkillID[slot], card.GetSkillLevel(slot));
    }

    sealed class Slot : Component
    {
        readonly Image icon;
        readonly Label level;
        readonly Node locked;

        public Slot(Action press)
        {
            Node.Place = Place.At(0, 0, Side, Side);
            Node.Add(Pressable(Place.Fill(), press,
                Picture("panels/slot_empty", Place.Fill()),
                icon = Picture("", Place.Fill(8, 8, 8, 8), Fit.Contain),
                locked = Picture("marks/lock", Place.At(0, 0, 44, 44), Fit.Contain),
                level = Count(Place.Bottom(28, up: -6), align: Align.Middle)));
        }

        /// <summary>
        /// Level 0 means locked: grey, half faded, with the lock and no text. Level 3 gives "Lv.3".
        /// </summary>
        public void Show(string picture, int at)
        {
            (icon.Sprite, icon.Grey, locked.On) = (picture, at == 0, at == 0);
            icon.Node.Opacity = at == 0 ? .5f : 1;
            level.Text = at == 0 ? "" : Memo.Of("Lv.{0}", at);
        }
    }
}
