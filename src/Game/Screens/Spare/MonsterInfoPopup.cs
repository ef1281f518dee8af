/*
 * Shows a boss's picture with the name as the popup's title and the element in a corner. Apply
 * fills all three and opens it.
 */
namespace Nivra.Game;

/// <summary>The name and the likeness of a boss.</summary>
public sealed class MonsterInfoPopup : baseUI
{
    Label name = null!;
    Image picture = null!, element = null!;

    protected override void Layout(Node root) => root.Add(Popup(out name, 608, 664, Leave,
        picture = Picture("", Place.Fill(4, 4, 4, 4), Fit.Cover),
        Picture("panels/picture_rim", Place.Fill()),
        element = Picture("", Place.TopLeft(16, 16, 64, 64), Fit.Contain)));

    public override void Sample() => Apply(MonsterTBL.GetData(MonsterDetailTBL.All[0].BaseID)!, MonsterDetailTBL.All[0]);

    /// <summary>
    /// Both rows must describe one monster; Sample pairs them by BaseID. An EngName of "wolf" would
    /// need the sprite img_mon_wolf.
    /// </summary>
    public void Apply(MonsterReferenceData monster, MonsterDetailReferenceData detail)
    {
        (name.Text, picture.Sprite) = (Say(monster.Name), $"img_mon_{monster.EngName}");
        element.Sprite = Icons.Element(detail.property);
        Open();
    }
}
