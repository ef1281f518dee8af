/*
 * Drives the engine's stage by hand, without a window: a test builds nodes, lets time pass with
 * Stage.Frame(seconds), and compares what happened. Layout, life cycle, sequences, tweens, pointer
 * input and scene changes are covered. Events are noted as words in one list, which Said() returns
 * and empties, so an assertion sees just what came since the one before, in order. The constructor
 * resets the stage, because nodes of an earlier test would otherwise still be there.
 */
namespace Nivra.Engine.Tests;

/// <summary>The stage is one for the whole process, so these tests run one after the other.</summary>
[Collection("stage")]
public sealed class SceneTests
{
    readonly List<string> said = [];

    public SceneTests() => Stage.Reset();

    /// <summary>
    /// Notes each call of the life cycle under its own name. Several witnesses share the test's
    /// list, so the order between objects can be compared as well.
    /// </summary>
    sealed class Witness(string name, List<string> said) : Component, IUpdate
    {
        protected override void Awake() => said.Add(name + " awake");
        protected override void Start() => said.Add(name + " start");
        protected override void Activated() => said.Add(name + " on");
        protected override void Deactivated() => said.Add(name + " off");
        protected override void Destroyed() => said.Add(name + " gone");
        public void Update() => said.Add(name + " update");
    }

    /// <summary>
    /// Empties the list as it reads it, so calling it twice in a row gives an empty string the
    /// second time.
    /// </summary>
    string Said()
    {
        var all = string.Join(", ", said);
        said.Clear();
        return all;
    }

    [Fact]
    public void AStackFollowsItsChildren()
    {
        Node Part() => new() { Place = Place.TopLeft(0, 0, 10, 10) };
        Node first = Part(), last = Part(), row = new Stack().Node.Add(first, last);
        Stage.Scene.Add(row);
        Assert.Equal(10, LastAfter(() => { }));
        // The last part begins where the first ends: at 30 once that is 30 wide, and at 0 when it
        // is hidden, since hidden children take no room.
        Assert.Equal(30, LastAfter(() => first.Resize(30, 10)));
        Assert.Equal(0, LastAfter(first.Hide));
        Assert.Equal(10, LastAfter(() => row.Add(Part()).Children[^1].ToBack()));
        // A new Place would put the part at 0. The stack has to notice and move it back to 10.
        Assert.Equal(10, LastAfter(() => last.Place = Part().Place));

        // What grows inside a part that was arranged already moves the others too.
        Node within = new Stack { Fit = true }.Node.Add(Part());
        // The order is now within, the part added before, the hidden first, last: 10 + 10 = 20.
        Assert.Equal(20, LastAfter(() => row.Add(within).Children[^1].ToBack()));
        // Resizing the hidden first adds nothing. Within grows from 10 to 30 with its two new
        // parts, so the last stands at 30 + 10 = 40.
        Assert.Equal(40, LastAfter(() => { first.Resize(5, 5); within.Add(Part(), Part()); }));

        // Runs one frame before it reads the position, so a stack may put off arranging its
        // children until then.
        float LastAfter(Action change)
        {
            change();
            Stage.Frame(.1);
            return last.Position.X;
        }
    }

    /// <summary>
    /// Asks for another node's size in the middle of a resize, when the nodes between may not have
    /// been laid out yet.
    /// </summary>
    sealed class Curious(Node about) : Component
    {
        protected override void Resized() => _ = about.Size;
    }

    [Fact]
    public void WhoIsAskedForItsSizeTooEarlyStillHasTheRightOne()
    {
        Node inner = new() { Place = Place.Fill() }, middle = new() { Place = Place.Fill() }, outer = new();
        outer.Attach(new Curious(inner));
        Stage.Scene.Add(outer.Add(middle.Add(inner)));
        // The second width is the one that tells: an inner size worked out too early and kept
        // would still be 100 when the outer node is 200 wide.
        foreach (var width in (float[])[100, 200])
        {
            outer.Resize(width, 10);
            Assert.Equal((width, width), (middle.Size.X, inner.Size.X));
        }
    }

    [Theory]
    [InlineData(false, "went on")]
    [InlineData(true, "")]
    public void WhoWaitsForASequenceFailsWithIt(bool throws, string heard)
    {
        var waiting = Stage.Scene.Run(Waiting());
        for (var i = 0; i < 3; i++) Stage.Frame(.1);
        // Work fails in a later frame than the one it began in. The sequence waiting for it then
        // counts as failed and never reaches its next line, yet the exception doesn't come out of
        // Stage.Frame.
        Assert.Equal((heard, throws, false), (Said(), waiting.Failed, waiting.Running));

        IEnumerable<Wait> Waiting()
        {
            yield return Stage.Scene.Run(Work());
            said.Add("went on");
        }

        IEnumerable<Wait> Work()
        {
            yield return default;
            if (throws) throw new IOException("disk full");
        }
    }

    [Fact]
    public void ObjectsWakeOnceAndFollowTheirParents()
    {
        var (outer, inner) = (new Node("outer"), new Node("inner"));
        outer.Attach(new Witness("outer", said));
        inner.Attach(new Witness("inner", said));
        inner.Hide();
        outer.Add(inner);
        Stage.Scene.Add(outer);
        // Inner is hidden when it enters the scene, so it isn't even awakened until it is first
        // shown.
        Assert.Equal("outer awake, outer on", Said());
        inner.Show();
        inner.Show();
        Assert.Equal("inner awake, inner on", Said());
        Stage.Frame(.1);
        // Start comes with the first frame and not with waking, and both objects have started
        // before either is updated.
        Assert.Equal("outer start, inner start, outer update, inner update", Said());
        outer.Hide();
        Assert.Equal("outer off, inner off", Said());
        Stage.Frame(.1);
        outer.Show();
        // The frame that passed while both were hidden has left no update in the list, and showing
        // them again neither wakes nor starts them a second time.
        Assert.Equal("outer on, inner on", Said());
        outer.Destroy();
        // Parents are switched off before their children, but children are destroyed before their
        // parents.
        Assert.Equal("outer off, inner off, inner gone, outer gone", Said());
        Assert.False(inner.Alive());
    }

    [Fact]
    public void AFaultInOneObjectLeavesTheFrameToTheOthers()
    {
        Stage.Scene.Add(new Node("bad"), new Node("good"));
        Stage.Find("bad")!.Later(0, () => throw new InvalidOperationException("meant to fail"));
        Stage.Find("good")!.Later(0, () => said.Add("good"));
        // The exception stays inside the frame, and the callback of the other node still runs.
        Stage.Frame(.1);
        Assert.Equal("good", Said());
    }

    /// <summary>
    /// The origin is the middle of a canvas of 720 by 1280, y points up, and a Rect begins at its
    /// lower left corner. So the top left case has x = -360 + 10 = -350 and y = 640 - 20 - 50 =
    /// 570, and the strip lies at y = -640 + 40 = -600.
    /// </summary>
    [Theory]
    [InlineData("middle", 0, 0, -50, -25, 100, 50)]
    [InlineData("fill", 0, 0, -350, -620, 690, 1240)]
    [InlineData("top left", 0, 0, -350, 570, 100, 50)]
    [InlineData("bottom strip", 0, 0, -360, -600, 720, 50)]
    public void Places(string kind, float cx, float cy, float x, float y, float width, float height)
    {
        var node = new Node("it")
        {
            Place = kind switch
            {
                "middle" => Place.At(cx, cy, 100, 50),
                "fill" => Place.Fill(left: 10, top: 20, right: 20, bottom: 20),
                "top left" => Place.TopLeft(10, 20, 100, 50),
                _ => Place.Bottom(50, up: 40),
            },
        };
        Stage.Scene.Add(node);
        Assert.Equal(new Rect(x, y, width, height), node.CanvasBounds);
    }

    [Fact]
    public void SequencesWaitAndEndWithTheirOwner()
    {
        var node = new Node("owner");
        Stage.Scene.Add(node);
        node.Run(Steps());
        // Run goes as far as the first yield at once, before any frame has passed.
        Assert.Equal("one", Said());
        Stage.Frame(.1);
        Assert.Equal("two", Said());
        Stage.Frame(.3);
        Assert.Equal("", Said());
        // Only now are the .5 seconds over: .3 wasn't enough, .6 is.
        Stage.Frame(.3);
        Assert.Equal("three", Said());
        // Hiding the owner ends its sequence for good. Showing it again doesn't resume it, so
        // "four" is never said.
        node.Hide();
        node.Show();
        Stage.Frame(.1);
        Assert.Equal("", Said());

        IEnumerable<Wait> Steps()
        {
            said.Add("one");
            yield return default;
            said.Add("two");
            yield return Wait.For(.5);
            said.Add("three");
            yield return default;
            said.Add("four");
        }
    }

    [Fact]
    public void TweensEndExactlyAndBounceBack()
    {
        var node = new Node("it") { Place = Place.At(0, 0, 10, 10) };
        Stage.Scene.Add(node);
        node.MoveTo(new(100, 0), .2).Ease(Ease.Linear).Then(() => said.Add("there"));
        Stage.Frame(.1);
        Assert.Equal(50, node.Position.X, 3);
        // A little more than the rest of the .2 seconds, so the tween runs past its end. It must
        // still stop at exactly 100 and not beyond.
        Stage.Frame(.1001);
        Assert.Equal((new Vector2(100, 0), "there"), (node.Position, Said()));
        // Two rounds lead from 1 to 0 and back to 1 in .2 seconds. The five frames last longer,
        // and the value has to stay there.
        node.FadeTo(0, .1).Ease(Ease.Linear).Loop(2);
        for (var i = 0; i < 5; i++) Stage.Frame(.1);
        Assert.Equal(1, node.Opacity);
    }

    [Fact]
    public void TheFrontMostControlGetsTheClick()
    {
        var below = Button("below", Place.At(0, 0, 200, 200));
        var above = Button("above", Place.At(50, 0, 100, 100));
        Stage.Frame(2); // a slow machine
        Pointer.Tap(below);
        Assert.Equal("above", Said());
        above.Enabled = false;
        // A disabled control still covers what lies beneath it: the tap is lost and doesn't fall
        // through.
        Assert.False(Pointer.Tap(below));
        Assert.Equal("", Said());
        above.Node.Hide();
        Assert.False(Pointer.Tap(below)); // the second half of a double click on what lay above
        for (var i = 0; i < 2; i++) Stage.Frame(2); // what opens may take long frames
        Assert.False(Pointer.Tap(below));
        // Waiting is counted in more than seconds: two frames of 2 seconds didn't open the way to
        // the lower button, these five short ones do.
        for (var i = 0; i < 5; i++) Stage.Frame(.1);
        Pointer.Move(new(98, 0)); // its edge gives way
        Pointer.Press();
        Stage.Frame(.1);
        Pointer.Release();
        Pointer.Move(new(0, 0));
        // The second press is dragged 40 units before it is let go. Of the two presses just one
        // may count, as "below" is heard once.
        Pointer.Press();
        Pointer.Move(new(0, 40));
        Pointer.Release();
        Assert.Equal("below", Said());

        // The new button lies in front of those added before it, so the order of the calls decides
        // which one is above.
        Button Button(string name, Place place)
        {
            var button = new Button();
            button.Node.Name = name;
            button.Node.Place = place;
            Stage.Scene.Add(button);
            return button.OnClick(() => said.Add(name));
        }
    }

    /// <summary>It opens half a second after the first tap. Who taps elsewhere, or has rested, is heard at once.</summary>
    [Theory]
    [InlineData(.2, 0, 0, 1.6, 1.8)]
    [InlineData(.2, 0, .5, 1.6, 1.8)]
    [InlineData(.7, 0, 0, 2.1, 2.1)]
    [InlineData(1, 0, 0, 2, 2)]
    [InlineData(1.2, 0, 0, 1.2, 1.2)]
    [InlineData(.6, 40, 0, .6, .6)]
    [InlineData(.7, 40, .5, 1.4, 1.4)]
    [InlineData(.4, 0, 0, 2, 2, .2)]
    public void ADecisionIsNotTakenByAFingerThatTapsOn(
        double pause, float aside, double closed, double earliest, double latest, double frame = .05)
    {
        // Both buttons fill the same area, so a finger that goes on tapping where it opened the
        // decision would also take it. With a pause of 1, the tap at 1 comes half a second after
        // the opening and is ignored, and the one at 2 counts. With 1.2, the first tap on it
        // counts at once.
        var (opener, decision) = (new Button(), new Button());
        opener.Node.Place = decision.Node.Place = Place.At(0, 0, 200, 200);
        decision.Node.Attach(new Decision());
        decision.Node.Hide();
        Stage.Scene.Add(opener, decision);
        double? taken = null;
        decision.OnClick(() => taken ??= Time.Real);
        // With closed at .5 the decision is seen from .5 but can be touched only from 1. That is
        // why taps aside every .7 seconds are heard at 1.4 and not at .7.
        decision.Node.Touchable = closed == 0;
        opener.Node.Later(.5, () => decision.Node.Show());
        opener.Node.Later(.5 + closed, () => decision.Node.Touchable = true);
        var start = Time.Real;
        Pointer.Tap(opener);
        // Gives up after 5 seconds. Taken is then still null, and reading its value below fails
        // the test.
        for (var next = start + pause; taken == null && Time.Real < start + 5;)
        {
            Stage.Frame(frame);
            // The hundredth allows for the rounding errors of many added frames, which could
            // otherwise delay a tap by a whole frame.
            if (Time.Real < next - .01) continue;
            next += pause;
            Pointer.Move(new(aside, 0));
            Pointer.Press();
            Pointer.Release();
        }
        Assert.InRange(taken!.Value - start, earliest - .01, latest + .01);
    }

    [Fact]
    public void ScenesChangeWhenTheNewOneIsReady()
    {
        Stage.Define("next", Build);
        Stage.Scene.Add(new Node("old"));
        var load = Stage.Load("next", held: true);
        for (var i = 0; i < 5; i++) Stage.Frame(.1);
        // A held load waits at .9 however many frames pass. Until it is let go, the old scene
        // stays and nothing of the new one can be found.
        Assert.Equal(.9f, load.Progress);
        Assert.NotNull(Stage.Find("old"));
        Assert.Null(Stage.Find("new"));
        load.Held = false;
        Stage.Frame(.1);
        Assert.True(load.Done);
        Assert.Null(Stage.Find("old"));
        Assert.NotNull(Stage.Find("new"));

        // Fills a root that isn't on the stage yet. The yielded number is the progress so far, and
        // the work is spread over frames at each yield.
        static IEnumerable<float> Build(Node root)
        {
            yield return .5f;
            root.Add(new Node("new"));
        }
    }
}
