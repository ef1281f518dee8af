namespace Nivra.Game;

/// <summary>
/// Before a great skill the field goes dark, and she who uses it rises out of a slanted window in the light of its element.
/// </summary>
public sealed partial class SkillCut : Component, IUpdate
{
    const float FullLength = 1.1f, SideLength = .8f;

    /// <summary>Seconds in which the window opens, and closes again.</summary>
    const float Opening = .14f, Closing = .12f;

    /// <summary>Seconds until she is in sight: by then her picture has been read.</summary>
    const float Reading = .05f;

    float time, length;

    /// <summary>-1 for the player's side, who comes from the left; 1 for the other.</summary>
    float side;

    public bool IsShown => Node.On;

    /// <summary>It has run its course; not after <see cref="Hide"/>.</summary>
    public Action? Ended { get; set; }

    /// <returns>False for players who want no pictures of skills, and where there is nobody to show.</returns>
    public bool Show(SimulationCard card, SkillReferenceData skill)
    {
        var data = card.CARD_DATA;
        if (!GameOption.bSkillEffect || SkinTBL.GetData(data.SkinID) == null) return false;
        var isFull = skill.m_SKillCutType == SKILL_CUT_TYPE.FULL;
        (time, length, side) = (0, isFull ? FullLength : SideLength, card.bMyDeck ? -1 : 1);
        heroine.Sprite = data.IsHeroine ? Icons.Great(data.SkinID) : "";
        monster.Figure = data.IsHeroine ? "" : Icons.Model(data.SkinID);
        (name.Text, who.Text) = (StringTBL.GetData(skill.m_NameID), StringTBL.GetData(data.BaseData.NameIndex));
        icon.Sprite = Icons.Skill(skill.m_IconID);
        Arrange(isFull);
        Paint(ElementLook.Of(skill.m_Attribute));
        Node.Show();
        Sounds.PlayOften("ultimate");
        Move();
        return true;
    }

    public void Hide() => Node.Hide();

    public void Update()
    {
        time += Time.Delta;
        Move();
        if (time < length) return;
        Hide();
        Ended?.Invoke();
    }

    /// <summary>Everything rushes in and then hardly moves: there is a moment to look at her.</summary>
    void Move()
    {
        var leaving = Math.Clamp(1 - (length - time) / Closing, 0, 1);
        var open = Math.Min(Ease.OutCubic.At(Math.Min(1, time / Opening)), 1 - leaving);
        // Without effects great skills follow each other quickly: light and dark in turn would flash.
        shade.Node.On = flash.Node.On = GameOption.bProjectile;
        shade.Node.Opacity = .78f * Math.Min(1, time / Opening);
        window.Scale = new(1, open);
        upper.Opacity = open * open;
        flash.Node.Opacity = Math.Max(0, 1 - time / .25f);
        figure.On = time > Reading;
        figure.Position = new(side * (110 + Rush(0, 620) - 30 * time - 900 * leaving * leaving), 0);
        (figure.Scale, figure.Opacity) = (new(1 + .04f * time), 1 - leaving);
        figure.Rotation = heroine.Sprite == "" ? 0 : side * 6;
        sign.Node.Position = new(-side * (228 + Rush(.04f, 300) - 16 * time), -side * 26 + 30);
        sign.Node.Scale = new(1 + .12f * time);
        rays.Node.Rotation = 24 * time;
        rune.Node.Rotation = -40 * time;
        plate.Position = plate.Position with { X = -side * (Rush(.1f, 1000) - 10 * time - 900 * leaving * leaving) };
    }

    /// <summary>What is left of a way.</summary>
    float Rush(float delay, float way) => way * MathF.Exp(-17 * Math.Max(0, time - delay));
}
