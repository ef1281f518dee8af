namespace Nivra.Game;

/// <summary>Before a great skill the field goes dark, and she who uses it looks out of a slanted window in the light of its element.</summary>
public sealed class SkillCut : Component, IUpdate
{
    const float FullLength = 1.25f, SideLength = .85f;

    /// <summary>Seconds in which the window opens, and closes again.</summary>
    const float Opening = .16f, Closing = .14f;

    /// <summary>How far the window lies from the middle of the field, on the side of who acts.</summary>
    const float Aside = 210;

    static readonly ParticleStyle rush = new()
    {
        Sprite = "effects/streak", Rate = 60, Head = .5f, Shape = SpawnShape.Box, Life = (.3f, .5f), Speed = (1500, 2600), Angle = 7.6f,
        Size = (30, 120), Growth = [1, 1], Colors = [Color.Transparent, Color.White.Fade(.5f), Color.Transparent], Stretch = .09f,
    };

    readonly Box shade = new Box { Color = Style.Shade }.At(Place.Fill()), light = new Box().At(Place.Fill());
    readonly Node window, words;
    readonly Image glow, edge = Picture("effects/cut_edge", Place.At(0, 0, Stage.Width, 520));
    readonly Puppet figure = new();
    readonly Label name;
    Action? then;
    float time, length, side;

    public SkillCut()
    {
        glow = Picture("shine/glow", Place.At(-140, 0, 760, 760));
        name = Heading("", Place.Fill());
        (name.Size, name.OutlineWidth, name.Align) = (60, 7, Align.Right);
        window = Group(Place.At(0, 0, Stage.Width, 520), light, glow, new Particles(rush).At(Place.Fill()), figure);
        window.Attach(new Mask("effects/cut"));
        Node.Add(shade, window, edge, words = Group(Place.At(0, 0, 620, 90), name));
        Node.Touchable = false;
        Node.Hide();
    }

    public bool IsShown => Node.On;

    /// <param name="then">What she does afterwards. Players who want no pictures of skills see it at once.</param>
    public void Show(SimulationCard card, SkillReferenceData skill, Action then)
    {
        var data = card.CARD_DATA;
        if (!GameOption.bSkillEffect || SkinTBL.GetData(data.SkinID) == null)
        {
            then();
            return;
        }
        var isFull = skill.m_SKillCutType == SKILL_CUT_TYPE.FULL;
        (this.then, time, length, side) = (then, 0, isFull ? FullLength : SideLength, card.bMyDeck ? -1 : 1);
        var colors = ElementLook.Of(skill.m_Attribute);
        (light.Color, light.Lower, glow.Color, name.Lower) = (colors.Of(Ink.Deep), colors.Of(Ink.Element), colors.Of(Ink.Bright), colors.Of(Ink.Bright));
        name.Text = StringTBL.GetData(skill.m_NameID);
        (figure.Figure, figure.Expression) = ($"model_{data.SkinID}", skill.m_Type is SKILL_TYPE.HEAL or SKILL_TYPE.BUFF or SKILL_TYPE.CHARGE_GUAGE ? "happy" : "angry");
        figure.Node.Place = data.IsHeroine ? Place.TopMiddle(0, -150, 900, 1600) : Place.At(0, 0, 420, 420);
        window.Resize(Stage.Width, isFull ? 520 : 360);
        edge.Node.Place = window.Place;
        Node.Show();
        Sounds.Play("ultimate");
        Update();
    }

    public void Update()
    {
        time += Time.Delta;
        var open = Math.Min(Ease.OutCubic.At(Math.Min(1, time / Opening)), Math.Clamp((length - time) / Closing, 0, 1));
        shade.Node.Opacity = .68f * open;
        window.Position = edge.Node.Position = new(0, side * Aside);
        window.Scale = edge.Node.Scale = new(1, open);
        // Quick at first, then she hardly moves: there is a moment to look at her.
        var drift = 260 * MathF.Exp(-14 * time) - 34 * time;
        figure.Node.Position = figure.Node.Position with { X = -130 - side * drift };
        (words.Position, words.Opacity) = (new(side * (420 * MathF.Exp(-16 * Math.Max(0, time - .08f)) - 16 * time), side * Aside - window.Place.Size.Y * .31f), open);
        if (time >= length) End();
    }

    void End()
    {
        var next = then;
        Hide();
        next?.Invoke();
    }

    /// <summary>Ends it at once, and what was to follow never comes.</summary>
    public void Hide()
    {
        then = null;
        Node.Hide();
    }
}
