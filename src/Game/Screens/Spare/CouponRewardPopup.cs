/*
 * Shows a message above three amounts: gold, stones and rubies. The panels come from
 * RankRewardPopup.Prize, so a change to that method alters this popup too.
 */
namespace Nivra.Game;

/// <summary>What a coupon was worth in gold, stones and rubies.</summary>
public sealed class CouponRewardPopup : baseUI
{
    Label Desc = null!, Gold = null!, Stone = null!, Ruby = null!;

    protected override void Layout(Node root) => root.Add(Popup(Texts.Coupon, 608, 488, Leave,
        Desc = Text("", Place.Top(96), wrap: true),
        RankRewardPopup.Prize(Icons.Gold, Place.TopLeft(0, 112, 176, 152), out Gold),
        RankRewardPopup.Prize("items/enhance_stone", Place.TopMiddle(0, 112, 176, 152), out Stone),
        RankRewardPopup.Prize(Icons.Ruby, Place.TopRight(0, 112, 176, 152), out Ruby),
        Button(Texts.Ok, Look.Primary, Place.BottomMiddle(0, 0, 256, Style.ButtonHeight), Leave)));

    public override void Sample() => Apply(Say(Texts.Rewards), 50_000, 20, 300);

    /// <summary>
    /// The description is shown as given, so the caller turns it into words first, as Sample does
    /// with Say. An amount of zero keeps its panel and reads 0.
    /// </summary>
    public void Apply(string desc, int gold, int stone, int ruby)
    {
        (Desc.Text, Gold.Text, Stone.Text, Ruby.Text) = (desc, $"{gold:n0}", $"{stone:n0}", $"{ruby:n0}");
        Open();
    }
}
