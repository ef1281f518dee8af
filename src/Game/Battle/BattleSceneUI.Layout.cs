namespace Nivra.Game;

public sealed partial class BattleSceneUI
{
    readonly Node banner, curtain, fast;
    readonly Label turns, announced, shout;
    readonly Image myBuff, theirBuff;

    public BattleSceneUI()
    {
        var (title, color) = BattleTitle.Of(SceneManager.m_GameMode);
        var heading = Heading(title, Place.TopMiddle(0, 12, 400, 40));
        (heading.Size, heading.Color) = (30, color);
        turns = Count(Place.TopRight(20, 14, 150, 36), Style.Body, Align.Right);
        Node.Place = Place.Fill();
        Node.Add(
            new Box { Color = Style.Shade.Fade(.8f), Lower = Color.Transparent }.At(Place.Top(84)),
            new Box { Color = Color.Transparent, Lower = Style.Shade.Fade(.8f) }.At(Place.Bottom(100)),
            heading, turns,
            theirBuff = Picture("", Place.TopLeft(16, 8, 56, 48), Fit.Contain),
            myBuff = Picture("", Place.BottomLeft(16, 14, 64, 56), Fit.Contain),
            Round("buttons/round", Place.BottomRight(96, 12, 64, 64), OnClick2X, out fast, "x1.5", DefaultData.battle_speed_2x_stage),
            Round("buttons/round", Place.BottomRight(16, 12, 64, 64), OnClickSkip, out _, "▶▶", DefaultData.battle_skip_stage),
            curtain = new Box { Color = Color.Black }.At(Place.Fill()),
            banner = Group(Place.At(0, 0, 720, 150), Picture("panels/toast", Place.Fill()), announced = Heading("", Place.Fill(60, 10, 60, 10))),
            shout = Heading("", Place.At(0, 0, 700, 180)));
        announced.Size = 60;
        (shout.Size, shout.OutlineWidth, shout.Color, shout.Lower) = (124, 10, Colors.Read("fffbe0"), Colors.Read("ffb52e"));
        shout.Node.Hide();
        (curtain.Opacity, banner.Touchable) = (0, false);
        curtain.Hide();
        banner.Hide();
        ShowSpeed();
    }

    static Button Round(string sprite, Place at, Action press, out Node shine, string sign, DefaultData opens)
    {
        var button = IconButton(sprite, at, press);
        var text = Count(Place.Fill(), Style.Small, Align.Middle);
        text.Text = sign;
        shine = Picture("buttons/round_gold", Place.Fill(), Fit.Contain);
        button.Node.Add(shine, text);
        shine.Hide();
        if (!IsOpen(opens)) button.Node.Add(Picture("marks/lock", Place.BottomRight(-6, -6, 34, 34), Fit.Contain));
        return button;
    }

    public void ShowSpeed() => fast.On = GameOption.bAuto2XPlay;
}
