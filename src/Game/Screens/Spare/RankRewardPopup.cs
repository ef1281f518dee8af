/*
 * Shows the gold and rubies earned by a rank, under a sentence that names the rank. Prize builds
 * each panel and hands back its label, which Apply fills before opening the popup.
 */
namespace Nivra.Game;

/// <summary>What the player's rank in a ranked mode has earned: gold and rubies.</summary>
public sealed class RankRewardPopup : baseUI
{
    Label Desc = null!, valueText1 = null!, valueText2 = null!;

    protected override void Layout(Node root) => root.Add(Popup(Texts.RankRewardTitle, 608, 488, Leave,
        Desc = Text("", Place.Top(96), wrap: true),
        Prize(Icons.Gold, Place.TopLeft(0, 112, 264, 152), out valueText1),
        Prize(Icons.Ruby, Place.TopRight(0, 112, 264, 152), out valueText2),
        Button(Texts.Ok, Look.Primary, Place.BottomMiddle(0, 0, 256, Style.ButtonHeight), Leave)));

    /// <summary>
    /// CouponRewardPopup uses this as well. The label starts empty and leaves through value, so
    /// that the caller can write the amount later.
    /// </summary>
    internal static Node Prize(string icon, Place at, out Label value) => Panel(at,
        Picture(icon, Place.TopMiddle(0, 16, 72, 72), Fit.Contain),
        value = Strong("", Place.Bottom(48, up: 12), Style.Large, color: Style.Gold));

    public override void Sample() => Apply(RankModeType.TimeLimit, 50_000, 300, 3);

    public void Apply(RankModeType type, int value1, int value2, int rank)
    {
        // The table's text is a format string: "Rank {0}" with rank 3 would become "Rank 3".
        Desc.Text = string.Format(RankModeRewardTBL.GetRewardString(type), rank);
        (valueText1.Text, valueText2.Text) = ($"{value1:N0}", $"{value2:N0}");
        Open();
    }
}
