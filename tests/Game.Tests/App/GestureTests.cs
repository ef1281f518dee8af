/*
 * Plays pointer and key input to the game's swipe, carousel and ripple code and looks at the
 * result frame by frame. The constructor opens the assets, resets the stage and adds the two
 * managers that the tests rely on.
 */
namespace Nivra.Game.Tests;

[Collection("stage")]
public sealed class GestureTests
{
    public GestureTests()
    {
        Assets.Open(Assets.Folder());
        Stage.Reset();
        Stage.Scene.Add(new SwipeManager());
        Stage.Persistent.Add(new TouchFxManager());
    }

    /// <summary>
    /// The direction is read after one frame, in which the manager has had a chance to see the
    /// input.
    /// </summary>
    static Swipe After(Action input)
    {
        input();
        Stage.Frame(.02);
        return SwipeManager.swipeDirection;
    }

    [Fact]
    public void ADragHasAWayOnceItIsLongEnoughAndKeepsItAlongAnAxis()
    {
        Pointer.Move(default);
        After(Pointer.Press);
        (float X, float Y)[] path = [(10, 10), (20, 20), (-40, 0), (-20, 20), (-20, -20), (20, -20)];
        // Ways are measured from where the finger went down. (10, 10) is too short, and (-40, 0)
        // lies on an axis between two ways, so the one before is kept.
        Assert.Equal([Swipe.None, Swipe.UpRight, Swipe.UpRight, Swipe.UpLeft, Swipe.DownLeft, Swipe.DownRight],
            path.Select(to => After(() => Pointer.Move(new(to.X, to.Y)))));
        Assert.Equal(Swipe.None, After(Pointer.Release));
    }

    [Theory]
    [InlineData(Key.W, Key.Up, Swipe.UpRight)]
    [InlineData(Key.A, Key.Left, Swipe.UpLeft)]
    [InlineData(Key.S, Key.Down, Swipe.DownLeft)]
    [InlineData(Key.D, Key.Right, Swipe.DownRight)]
    public void AKeyGivesItsWayForOneFrame(Key letter, Key arrow, Swipe way) => Assert.Equal((way, Swipe.None, way),
        (After(() => Keys.Press(letter)), After(() => { }), After(() => Keys.Press(arrow))));

    sealed class Cards : Carousel
    {
        public int Touched;

        public Cards() => Show([.. Enumerable.Range(0, 3).Select(_ => Kit.Pressable(default, () => Touched++).Node)]);
    }

    [Fact]
    public void ACardThatIsTouchedWhileItPassesStaysUnderTheFinger()
    {
        var cards = new Cards().At(Place.At(0, 0, 400, 100));
        Stage.Scene.Add(cards);
        Pointer.Move(default);
        Player.Frames(153); // the next one is coming
        Pointer.Press();
        Player.Frames(10);
        Pointer.Release();
        // The press falls on a card in motion and is held for ten frames, yet it counts once.
        Assert.Equal(1, cards.Touched);
    }

    [Fact]
    public void QuickTouchesHaveARippleEachAndLaterOnesUseThemAgain()
    {
        List<TouchFx> Touch(int times)
        {
            for (var i = 0; i < times; i++) (_, _) = (After(Pointer.Press), After(Pointer.Release));
            return [.. Tour.Shown<TouchFx>()];
        }

        var first = Touch(6);
        Assert.Equal(6, first.Count);
        Player.Frames(110);
        // After the pause one ripple is shown, and it must be one of the first six objects and not
        // a new one.
        Assert.Contains(Assert.Single(Touch(1)), first);
    }
}
