/*
 * Builds the nodes that the other part of the class writes to and animates: turn label, team
 * buffs, banner, shout and curtain. Everything is created once in the constructor, which reads the
 * game mode and the reached stage, so both must be settled before. Banner, shout and curtain start
 * hidden, and Announce, Shout and FadeInOut show them when needed. Presses of the two round
 * buttons go through OnClick2X and OnClickSkip to the callbacks that BattleScene sets.
 */
namespace Nivra.Game;

public sealed partial class BattleSceneUI
{
    readonly Node banner, curtain, fast, shout;
    readonly Label turns, announced, shouted;
    readonly Image myBuff, theirBuff;

    public BattleSceneUI()
    {
        var (title, color) = BattleTitle.Of(SceneManager.m_GameMode);
        var heading = Heading(title, Place.TopMiddle(0, 8, 312, 42));
        (heading.Size, heading.Weight, heading.Color) = (28, .5f, color);
        turns = Text("", Place.TopRight(14, 8, 144, 36), Style.Body, color: Style.Gold);
        Node.Place = Place.Fill();
        Node.Add(
            curtain = new Box { Color = Style.Night }.At(Place.Fill()),
            Picture("battle/head", Place.Top(84)), Picture("battle/foot", Place.Bottom(88)), heading, turns,
            theirBuff = Picture("", Place.TopLeft(16, 6, 60, 56), Fit.Contain),
            myBuff = Picture("", Place.BottomLeft(16, 6, 60, 56), Fit.Contain),
            Round("battle/faster", Place.BottomRight(100, 4, 68, 68), OnClick2X, out fast, DefaultData.battle_speed_2x_stage),
            Round("battle/skip", Place.BottomRight(18, 4, 68, 68), OnClickSkip, out _, DefaultData.battle_skip_stage),
            banner = Group(Place.At(0, 0, 720, 150),
                Picture("panels/band", Place.Fill()),
                announced = Heading("", Place.Fill(60, 10, 60, 10))),
            shout = Group(Place.At(0, 0, 620, 180),
                Burst(1120, 500, Style.Night),
                Burst(1050, 448, Style.Gold),
                Burst(1010, 420, Colors.Read("b81f58")),
                Burst(930, 372, Colors.Read("f04a7c")),
                shouted = Heading("", Place.Fill(68, 0, 68, 0))));
        (announced.Size, announced.Weight, shouted.Weight) = (60, 1.5f, 4);
        (shouted.Size, shouted.OutlineWidth, shouted.Color, shouted.Lower) =
            (124, 7, Colors.Read("fffbe0"), Colors.Read("ffb52e"));
        shout.Hide();
        (curtain.Opacity, banner.Touchable, shout.Touchable) = (0, false, false);
        // Opacity is 0 by now, so the first FadeInOut(true) darkens from clear instead of starting
        // black.
        curtain.Hide();
        banner.Hide();
        // Has to follow Node.Add: only there does Round assign fast, and it hides it as well.
        ShowSpeed();
    }

    static Node Burst(float width, float height, Color color) =>
        new Image("effects/burst") { Color = color }.At(Place.At(0, 0, width, height));

    /// <summary>Its lock holds for the whole battle, though the server has heard already what that opens.</summary>
    /// <param name="shine">Shown while it is switched on.</param>
    static Button Round(string sign, Place at, Action press, out Node shine, DefaultData opens)
    {
        var opener = DefaultDataTBL.GetData(opens);
        // Reaching the opening stage is enough: with an opener of 30, a reach of 30 opens the
        // button and 29 leaves it locked.
        var isOpen = StageManager.I.GetReachStageIndex(STAGE_DIFFICULTY_TYPE.NORMAL) >= opener;
        // A locked button still takes presses, but answers with the stage that opens it.
        var button = IconButton("buttons/round", at, isOpen ? press : () => Explain(opener));
        var picture = Picture(sign, Place.At(1, 2, 44, 44));
        // The gold goes in before the sign, and stays hidden until a caller switches it on through
        // shine.
        button.Node.Add(shine = Picture("buttons/round_gold", Place.Fill(), Fit.Contain), picture);
        shine.Hide();
        if (isOpen) return button;
        picture.Color = Color.Gray;
        button.Node.Add(Picture("marks/lock", Place.BottomRight(-4, -2, 32, 32), Fit.Contain));
        return button;
    }

    /// <summary>
    /// Reads the option rather than toggling, so BattleScene.Hurry must change the option first.
    /// </summary>
    public void ShowSpeed() => fast.On = GameOption.bAuto2XPlay;
}
