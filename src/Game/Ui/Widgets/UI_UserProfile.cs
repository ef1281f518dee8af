/*
 * Lays out the player's portrait, name, level and experience bar in the constructor but leaves
 * them without data: Setup fills them from PlayerData.I and must be called again after a change
 * there, since nothing here listens for one.
 */
namespace Nivra.Game;

/// <summary>The player's portrait, name, level and way to the next.</summary>
public sealed class UI_UserProfile : Component
{
    readonly Image portrait, frame;
    readonly Label level, name;
    readonly UI_ProgressBar exp;

    /// <param name="press">What a touch on the portrait does.</param>
    public UI_UserProfile(Action press)
    {
        Node.Add(
            Pressable(Place.MiddleLeft(0, 0, 80, 80), press,
                portrait = Picture("", Place.Fill(10, 10, 10, 10), Fit.Cover),
                frame = Picture("panels/gauge_frame_round", Place.Fill())),
            name = Strong("", Place.TopLeft(88, 8, 232, 32), align: Align.Left),
            level = Strong("", Place.TopLeft(88, 44, 56, 28), Style.Small, Align.Left, Style.Gold),
            Pressable(Place.TopLeft(144, 46, 136, 24), ExplainExp, exp = Bar("sky", Place.Fill(), text: false)));
        portrait.Node.Attach(new Mask("buttons/round"));
    }

    public void Setup()
    {
        var player = PlayerData.I;
        name.Text = player.UserID;
        level.Text = $"Lv.{player.UserLevel}";
        portrait.Sprite = Icons.Portrait(player.ProfileCardID);
        // Without a frame of the player's own, or without a picture for it, the sprite shown so
        // far stays: after the constructor that is the round gauge frame.
        if (player.ProfileFrameID > 0 && Assets.HasSprite(Icons.Item(player.ProfileFrameID)))
            frame.Sprite = Icons.Item(player.ProfileFrameID);
        exp.Bar.Value = player.GetExpPercent();
    }

    void ExplainExp() =>
        GlobalUI.Get<ToolTipUI>().Apply(name, StringTBL.GetData(Texts.UserExp), StringTBL.GetData(Texts.AboutUserExp));
}
