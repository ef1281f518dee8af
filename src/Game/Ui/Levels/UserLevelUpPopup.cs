/*
 * Celebrates a new player level with its number and the rubies that came with it. Apply fills and
 * opens the popup, starts the number's entrance and sets a timer; until that fires, Stays holds
 * the popup open. The rubies are only displayed here.
 */
namespace Nivra.Game;

/// <summary>The player has reached a level. Stays for a second at least.</summary>
public sealed class UserLevelUpPopup : baseUI
{
    Label level = null!;
    UI_ItemInfo rewardItem = null!;
    bool isClose;

    protected override void Layout(Node root) => root.Add(Over(
        Pressable(Place.Fill(), Leave),
        Glory(Place.At(0, 96, 960, 960)),
        Ribbon(Texts.LevelUp, Place.At(0, 280, 560, 160), out _),
        level = new Label("", 184) { Color = Color.White, Lower = Style.Gold, OutlineWidth = 8,
            Outline = Style.Dark }.At(Place.At(0, 96, 480, 200)),
        rewardItem = new UI_ItemInfo().At(Place.At(0, -104, 128, 128)),
        CloseHint(144, Texts.TouchBeside)));

    public override void Sample() => Apply(50, 28);

    public void Apply(int rubies, int reached)
    {
        level.Text = $"{reached}";
        rewardItem.SetUp(new(REWARD_ITEM_TYPE.RUBY, 0, rubies));
        OnEnter();
        (level.Node.Scale, level.Node.Opacity) = (new(2.4f), 0);
        level.Node.ScaleTo(1, .35).Ease(Ease.OutBack);
        level.Node.FadeTo(1, .25);
        // Still true from an earlier showing, it would let the popup close at once.
        isClose = false;
        this.Later(1, () => isClose = true);
        Analytics.OnLevel(reached);
    }

    protected override bool Stays() => !isClose;
}
