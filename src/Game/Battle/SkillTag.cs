/*
 * Floats a plate with a skill's icon and name at a card for one second. Show fills it, restarts
 * the clock and calls Update once, so that it stands in place at once. After that Update follows
 * the card and hides the plate when the time is up. Update reads the owner that Show sets, so Show
 * has to come first.
 */
namespace Nivra.Game;

/// <summary>Names a small skill on the card that uses it.</summary>
public sealed class SkillTag : Component, IUpdate
{
    const float Stays = 1, Fading = .15f;

    /// <summary>Further from the middle it would leave the window.</summary>
    const float Margin = 236;

    readonly Box rim = new Box { Radius = 20 }.At(Place.Fill());
    readonly Image icon = Picture("", Place.MiddleLeft(-4, 0, 46, 46));
    readonly Label name = Text("", Place.Fill(46, 0, 12, 0), 22);
    PlayCard owner = null!;
    float time;

    public SkillTag()
    {
        Node.Place = Place.At(0, 0, 232, 40);
        Node.Add(rim, new Box { Radius = 18, Color = Style.Night }.At(Place.Fill(2, 2, 2, 2)), icon, name);
        (name.Weight, name.Wrap, name.Leading) = (.3f, true, .85f);
        Node.Hide();
    }

    public void Show(PlayCard owner, SkillReferenceData skill)
    {
        (icon.Sprite, name.Text, time) = (Icons.Skill(skill.m_IconID), StringTBL.GetData(skill.m_NameID), 0);
        rim.Color = Tints.Element(skill.m_Attribute);
        this.owner = owner;
        Node.Show();
        Update();
    }

    public void Update()
    {
        time += Time.Delta;
        var at = owner.Position;
        Node.Position = new(Math.Clamp(at.X, -Margin, Margin), at.Y - 58 * owner.Bulk);
        Node.Scale = new(.6f + .4f * Ease.OutBack.At(Math.Min(1, time / Fading)));
        // Stays above 1, and so opaque, until .85 s; at .925 s it is .5.
        Node.Opacity = Math.Min(1, (Stays - time) / Fading);
        if (time > Stays) Node.Hide();
    }
}
