/*
 * Explains one skill in a popup whose height follows its text. Layout builds a fixed set of
 * paragraphs once, and Apply refills them for the given skill, hides the unused ones, measures the
 * rest and then opens. Each paragraph sets its own height in Show, so the paragraphs have to be
 * filled before Apply adds the heights up. Text beyond the greatest height is reached by
 * scrolling.
 */
namespace Nivra.Game;

/// <summary>What a skill does at each of its levels, and the boosts and hexes that come with it.</summary>
public sealed class SkillInfoPopup : baseUI
{
    const int Levels = 3, Buffs = 2;
    const float Width = 672, Head = 116, Between = 12, Highest = 960;

    readonly Paragraph[] levels = new Paragraph[Levels], buffs = new Paragraph[Buffs];
    Image iconImg = null!;
    Label nameText = null!, typeText = null!;
    ScrollView view = null!;
    Node box = null!;

    protected override void Layout(Node root)
    {
        for (var i = 0; i < Levels; i++) levels[i] = new Paragraph();
        for (var i = 0; i < Buffs; i++) buffs[i] = new Paragraph();
        view = new ScrollView().At(Place.Fill(top: Head, bottom: Style.Gap));
        view.Content.Attach(new Stack { Vertical = true, Spacing = Between, Fit = true });
        view.Content.Add([.. levels.Concat(buffs).Select(part => part.Node)]);
        root.Add(Popup(out box, Texts.Skill, Width, Highest, Leave,
            Group(Place.TopLeft(0, 0, 96, 96), Picture("panels/slot_rare", Place.Fill()),
                iconImg = Picture("", Place.Fill(8, 8, 8, 8), Fit.Contain)),
            nameText = Text("", Place.Top(44, down: 4) with { Position = new(56, -4), Size = new(-112, 44) }, 28, Align.Left),
            typeText = Text("", Place.Top(32, down: 52) with { Position = new(56, -52), Size = new(-112, 32) }, Style.Small,
                Align.Left, Style.Gold),
            view));
    }

    public override void Sample() => Apply(0, InventoryManager.I.Invenlist[1].BaseData.SkillID[0], 2);

    /// <param name="slot">Of the card's skills, 0 to 3.</param>
    /// <param name="level">0 while it is locked.</param>
    public void Apply(int slot, int id, int level)
    {
        // An unknown skill leaves the popup as it was and doesn't open it.
        if (SkillTBL.GetData(id) is not { } skill) return;
        iconImg.Sprite = Icons.Skill(skill.m_IconID);
        nameText.Text = $"<color=#00EFFF>Lv.</color>{level} {StringTBL.GetData(skill.m_NameID)}";
        typeText.Text = UIUtil.GetSkillTypeText(skill);
        for (var i = 0; i < Levels; i++)
        {
            // The index starts at 0 and skill levels at 1. At level 2, indexes 0 and 1 are reached
            // and index 2 is not; at level 0 none is.
            var (text, reached) = (UIUtil.GetSkillDesc(skill, i + 1), i < level);
            // A level not yet reached also names the character level that opens it, which depends
            // on the slot as well as on the skill level.
            if (!reached) text += "\n" + Say(Texts.SkillOpensAt, ExpCharTBL.GetCharLevelFromSkillLevel(slot, i + 1));
            levels[i].Show("", $"Lv.{i + 1}", text, reached);
        }
        for (var i = 0; i < Buffs; i++)
        {
            var buff = SkillBuffTBL.GetData(skill.m_BuffIDs[i]);
            // A boost without a table row is switched off, which also keeps it out of the height
            // below.
            buffs[i].Node.On = buff != null;
            if (buff != null) buffs[i].Show(Icons.Buff(buff.m_IconID), StringTBL.GetData(buff.m_NameID),
                UIUtil.GetSkillBuffDesc(buff), true);
        }
        // Each visible paragraph brings its height and one gap, and the gap after the last is
        // taken off again: three of 100 make 3 * 112 - 12 = 324.
        var words = levels.Concat(buffs).Where(part => part.Node.On).Sum(part => part.Node.Place.Size.Y + Between) - Between;
        // The box grows by the words plus its fixed parts, but stops at Highest; from there the
        // view scrolls.
        box.Resize(Width, Math.Min(Highest, 64 + Style.Gap + Head + words + Style.Gap + Style.Inside));
        view.Offset = default;
        OnEnter();
    }

    /// <summary>A ground as high as its words need.</summary>
    sealed class Paragraph : Component
    {
        readonly Image ground, icon;
        readonly Label title, text;

        public Paragraph()
        {
            Node.Place = Place.Top(100);
            Node.Add(
                ground = Picture("panels/list_row", Place.Fill()),
                title = Strong("", Place.TopLeft(20, 16, 72, 28), Style.Small, Align.Left, Style.Gold),
                icon = Picture("", Place.TopLeft(20, 16, 48, 48), Fit.Contain),
                text = Text("", Place.Fill(88, 14, 20, 14), 22, Align.TopLeft, wrap: true));
        }

        /// <summary>
        /// An empty picture means a skill level, with its name in the narrow title at the left.
        /// With a picture, the icon takes that place and the name becomes the first line of the
        /// text.
        /// </summary>
        public void Show(string picture, string name, string words, bool reached)
        {
            icon.Sprite = picture;
            title.Text = picture == "" ? name : "";
            text.Text = picture == "" ? words : $"<color=#FFD766>{name}</color>\n{words}";
            ground.Sprite = reached ? "panels/list_row" : "panels/dark_panel";
            text.Color = reached ? Color.White : Color.Gray;
            // Measured after the text is set, since the height comes from it. Text 80 high gives
            // 112, and anything up to 28 gives the least height, 60.
            Node.Resize(0, Math.Max(60, text.PreferredHeight + 32));
        }
    }
}
