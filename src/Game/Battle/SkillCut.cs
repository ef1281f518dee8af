namespace Nivra.Game;

/// <summary>Before a great skill the field goes dark, and she who uses it comes before the curtain.</summary>
public sealed class SkillCut : Component
{
    const float FullLength = 1.15f, SideLength = .8f;

    readonly Node shade, band;
    readonly Box light;
    readonly Puppet figure = new();
    readonly Label name;
    readonly Node lines;
    Action? then;

    public SkillCut()
    {
        Node.Add(
            shade = new Box { Color = Style.Shade }.At(Place.Fill()),
            band = Group(Place.At(0, 0, 900, 420),
                light = new Box().At(Place.Fill()),
                lines = Group(Place.Fill()),
                figure,
                name = Heading("", Place.At(0, -130, 640, 90))));
        band.Clips = true;
        name.Size = 52;
        Node.Hide();
    }

    public bool IsShown => Node.On;

    /// <param name="then">What she does afterwards. Players who want no pictures of skills see it at once.</param>
    public void Show(SimulationCard card, SkillReferenceData skill, Action then)
    {
        if (!GameOption.bSkillEffect || SkinTBL.GetData(card.CARD_DATA.SkinID) == null)
        {
            then();
            return;
        }
        this.then = then;
        var colors = ElementLook.Of(skill.m_Attribute);
        (light.Color, light.Lower) = (colors.Of(Ink.Element), colors.Of(Ink.Deep));
        name.Text = StringTBL.GetData(skill.m_NameID);
        figure.Figure = $"model_{card.CARD_DATA.SkinID}";
        Node.Show();
        this.Later(skill.m_SKillCutType == SKILL_CUT_TYPE.FULL ? FullLength : SideLength, End);
    }

    void End()
    {
        if (!IsShown) return;
        Node.Hide();
        then?.Invoke();
    }

    /// <summary>Ends it at once, and what was to follow never comes.</summary>
    public void Hide()
    {
        then = null;
        Node.Hide();
    }
}
