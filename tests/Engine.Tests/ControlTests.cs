/*
 * Plays a user's part without a window: Pointer and Keys send input, Stage.Frame lets time pass,
 * and the controls report through callbacks that write into said. Said() returns these reports and
 * empties the list, so each check sees what has happened since the last one. Stage, Pointer and
 * Keys are static, hence the "stage" collection and the reset before each test.
 */
namespace Nivra.Engine.Tests;

[Collection("stage")]
public sealed class ControlTests
{
    readonly List<string> said = [];

    /// <summary>
    /// xUnit makes a new instance for each test, so none starts with another's scene.
    /// </summary>
    public ControlTests() => Stage.Reset();

    T Put<T>(T component, float width, float height) where T : Component
    {
        component.Node.Place = Place.At(0, 0, width, height);
        Stage.Scene.Add(component);
        return component;
    }

    string Said()
    {
        var all = string.Join(", ", said);
        said.Clear();
        return all;
    }

    static void Frames(int count)
    {
        for (var i = 0; i < count; i++) Stage.Frame(1 / 60.0);
    }

    /// <summary>
    /// A frame passes after each step, so the number of steps sets the speed: 300 in 6 steps is 50
    /// a frame, or 3000 a second. No frame follows the release, so a list is still running when
    /// this returns.
    /// </summary>
    static void Drag(Vector2 from, Vector2 by, int steps = 6)
    {
        Pointer.Move(from);
        Pointer.Press();
        for (var i = 1; i <= steps; i++)
        {
            Pointer.Move(from + by * i / steps);
            Frames(1);
        }
        Pointer.Release();
    }

    [Fact]
    public void AGroupHasOneTogglePressedBeforeAnybodyHearsOfIt()
    {
        Toggle one = Put(new Toggle(), 10, 10), two = Put(new Toggle(), 10, 10);
        _ = new ToggleGroup(one, two);
        one.Changed = on => said.Add($"one {on} {two.On}");
        two.Changed = on => said.Add($"two {on} {one.On}");
        one.On = true;
        one.On = true;
        two.On = true;
        // Setting one.On again says nothing. When two is pressed, both toggles already have their
        // new state before the first callback, so one reports itself off and sees two on.
        Assert.Equal("one True False, one False True, two True False", Said());
        // Tells nobody, but still releases the other toggle.
        one.SetSilently(true);
        Assert.Equal(("", true, false), (Said(), one.On, two.On));
        Pointer.Tap(two);
        Pointer.Tap(two);
        // The second tap doesn't release the pressed toggle, as the group would then have none.
        Assert.Equal("one False True, two True False", Said());
    }

    [Fact]
    public void ASliderKeepsWholeNumbersBetweenItsEnds()
    {
        var slider = Put(new Slider { Whole = true, Changed = value => said.Add($"{value}") }, 100, 20);
        slider.SetRange(1, 11, 3);
        Assert.Equal("", Said());
        slider.Value = 5.4f;
        slider.Value = 5;
        slider.Value = 90;
        Drag(new(0, 0), new(-20, 0), 1);
        // 5.4 is rounded to 5, setting 5 again is silent, and 90 stops at 11. The press hits the
        // middle of a slider 100 wide, which is 6 between 1 and 11; 20 to the left is 30 percent,
        // which is 4.
        Assert.Equal("5, 11, 6, 4", Said());
    }

    /// <summary>
    /// Remembers the last item it was given, so a test can tell whether a reused cell shows what
    /// its Index calls for.
    /// </summary>
    sealed class NumberCell : Cell<int>
    {
        public readonly Button Button = new();
        public int Shown;

        public NumberCell()
        {
            Button.Node.Place = Place.Fill();
            Node.Add(Button);
            Button.OnClick(() => Grid.Choose(Index));
        }

        public override void Show(int item) => Shown = item;
    }

    [Fact]
    public void ALongGridHasAScreenfulOfCellsThatAlwaysShowTheRightItems()
    {
        var grid = Put(new Grid<int, NumberCell> { Columns = 3, CellSize = new(0, 100), Gap = new(10, 10) }, 320, 500);
        grid.Chosen = index => said.Add($"{index}");
        grid.Show([.. Enumerable.Range(0, 500)]);
        var cells = grid.Cells.Count;
        // Rows take 110 with their gap, so a view of 500 needs about 6 of them, or 18 cells. The
        // limit of 27 allows some spare rows, but not cells for all 500 items.
        Assert.InRange(cells, 18, 27);

        // The drag starts on a cell's button, but once it scrolls, nothing is chosen.
        Drag(new(0, -200), new(0, 300));
        Assert.Equal("", Said());
        Assert.True(grid.Velocity.Y > 100);
        var at = grid.Offset.Y;
        Frames(30);
        Assert.True(grid.Offset.Y > at + 50);

        // A finger catches a list that runs, and chooses nothing by it.
        Pointer.Press();
        Frames(1);
        Pointer.Release();
        // The touch stops the run, and its release isn't taken for a tap.
        Assert.Equal((0, ""), (grid.Velocity.Y, Said()));
        grid.GoTo(499, align: 1);
        Assert.Equal(grid.End, grid.Offset);
        grid.GoTo(250, align: 0);
        Assert.Equal(cells, grid.Cells.Count);
        // The items equal their places in the list, so a cell that was moved without being filled
        // anew is found out here.
        foreach (var cell in grid.Cells) Assert.Equal(cell.Index, cell.Shown);
        Pointer.Tap(grid.CellOf(254)!);
        Assert.Equal("254", Said());

        grid.Show([7]);
        // A shorter list brings the view back to the start, and cells left over are switched off.
        Assert.Equal((Vector2.Zero, 1), (grid.Offset, grid.Cells.Count(cell => cell.Node.On)));
        // Here item and place differ: place 0 shows item 7.
        Assert.Equal(7, grid.CellOf(0)!.Shown);
    }

    [Fact]
    public void NobodyIsTouchedWhoMovesUpUnderTheFinger()
    {
        List<int> items = [.. Enumerable.Range(0, 50)];
        var grid = Put(new Grid<int, NumberCell>(), 300, 400);
        grid.Show([.. items]);
        // Choosing takes the item out at once, so the next one moves up under the finger.
        grid.Chosen = index => Leave(items[index]);
        Pointer.Tap(grid.CellOf(0)!);
        Pointer.Tap(grid.CellOf(0)!);
        Drag(Pointer.Position, new(0, 90)); // a second touch may still scroll
        // The second tap comes with no time between and must not choose item 1.
        Assert.Equal("0", Said());
        // The finger moves 90; a part of that may be lost before the drag counts as scrolling.
        Assert.InRange(grid.Offset.Y, 50, 90);

        grid.Offset = default;
        // Lets a second pass, so that the earlier touches have no say in what follows.
        Frames(60);
        Pointer.Move(grid.CellOf(0)!.Node.Center);
        Pointer.Press();
        // The list changes between press and release; the finger went down on item 1 and comes up
        // over item 2.
        Leave(1);
        Frames(5);
        Pointer.Release();
        // The "1" comes from Leave itself. A click would have added "2".
        Assert.Equal("1", Said());

        void Leave(int item)
        {
            said.Add($"{item}");
            items.Remove(item);
            grid.Show([.. items]);
        }
    }

    [Fact]
    public void WhatIsInViewStaysThereWhenRowsAboveItGrow()
    {
        var length = 50f;
        int[] items = [.. Enumerable.Range(0, 100)];
        var grid = Put(new Grid<int, NumberCell> { LengthOf = item => item < 10 ? length : 80 }, 300, 400);
        grid.Show(items);
        // Ten rows of 50 and ten of 80 put item 20 at 1300, gaps aside, inside the view from 1000
        // to 1400.
        grid.Offset = new(0, 1000);
        var before = grid.CellOf(20)!.Node.Center;
        length = 95;
        grid.Show(items);
        // The rows above have grown by 10 times 45, so the offset has to move by 450 with them.
        Assert.Equal(before, grid.CellOf(20)!.Node.Center);
    }

    [Fact]
    public void RowsThatComeInBelowALongOneGetTheirCells()
    {
        var grid = Put(new Grid<int, NumberCell> { LengthOf = item => item == 0 ? 500 : 50 }, 300, 400);
        grid.Show([.. Enumerable.Range(0, 100)]);
        // Of the first row 50 are still in view, which leaves 350 for seven rows of 50: items 0 to
        // 7. A count of cells made for the long row alone would be too small.
        grid.Offset = new(0, 450);
        Assert.All(Enumerable.Range(0, 8), index => Assert.Equal(index, grid.CellOf(index)?.Shown));
    }

    /// <summary>
    /// viewCount is not the number of children shown: with 5 there are three around index 3, four
    /// at the start and three at the end, and with 1 there are none.
    /// </summary>
    [Theory]
    [InlineData(5, 3, "..xxx.....")]
    [InlineData(5, 0, "xxxx......")]
    [InlineData(5, 9, ".......xxx")]
    [InlineData(1, 4, "..........")]
    public void ARowOfEqualChildrenKeepsAWindowOfThem(int window, int index, string shown)
    {
        var row = Put(new ScrollRectUI(Axes.Horizontal, 100) { viewCount = window }, 300, 100);
        for (var i = 0; i < 10; i++) row.Add(new Node { Place = Place.At(0, 0, 100, 100) });
        // Has to follow the adding, so that the ten children count: 1000 less the view of 300
        // gives an End of 700.
        row.Resize();
        row.CaculateRecycle(index);
        Assert.Equal(shown, string.Concat(row.Content.Children.Select(child => child.On ? 'x' : '.')));
        row.OnSelect(4);
        // Child 4 ends at 500, so an offset of 200 puts it at the far edge of the view.
        Assert.Equal((700, 200), (row.End.X, row.Offset.X));
    }

    [Fact]
    public void AButtonThatTurnsGreyUnderTheFingerComesBackToItsSize()
    {
        var button = Put(new Button(), 100, 100);
        // The button switches itself off while it is held, so its release reaches a button that is
        // no longer enabled and must still undo the shrinking.
        button.WhilePressed = () => button.Enabled = false;
        Pointer.Move(default);
        Pointer.Press();
        Frames(10);
        Assert.InRange(button.Node.Scale.X, .5f, .99f);
        Pointer.Release();
        Frames(30);
        Assert.Equal(Vector2.One, button.Node.Scale);
    }

    [Fact]
    public void TheEndsGiveAndComeBack()
    {
        var view = Put(new ScrollView(), 300, 400);
        Pointer.Move(default);
        Pointer.Press();
        Pointer.Move(new(0, -200));
        Assert.Equal(0, view.Offset.Y); // nothing to scroll
        Pointer.Release();

        view.Content.Resize(0, 1000);
        var button = new Button { OnReleased = () => said.Add("released") };
        button.Node.Place = Place.Fill();
        view.Content.Add(button);
        // A frame of no length takes in the new content without moving anything.
        Stage.Frame(0);
        Pointer.Move(default);
        Pointer.Press();
        Pointer.Move(new(0, -200));
        // The finger pulls 200 past the start, but the content follows with resistance and gives
        // less.
        Assert.InRange(view.Offset.Y, -150, -20);
        // Scrolling takes the touch away from the button, which hears of it before the finger is
        // lifted.
        Assert.Equal("released", Said());
        Pointer.Release();
        Frames(60);
        Assert.Equal(0, view.Offset.Y);
        Pointer.Wheel(-1);
        Frames(30);
        // A notch of the wheel moves the view by 160, spread over some frames.
        Assert.Equal(160, view.Offset.Y);
    }

    [Fact]
    public void AFlickOrALongDragTurnsOnePage()
    {
        var pages = Put(new ScrollView(Axes.Horizontal) { Page = 300, PageChanged = page => said.Add($"{page}") }, 300, 400);
        pages.Content.Resize(900, 0);
        // 60 is far less than half a page of 300, but at 20 a frame it is a flick and turns the
        // page.
        Drag(default, new(-60, 0), 3);
        Frames(30);
        Assert.Equal((300, "1"), (pages.Offset.X, Said()));
        Drag(default, new(-100, 0), 2);
        Drag(default, new(-100, 0), 2);
        Frames(30);
        // The second flick comes while the page is still turning. There are three pages, 0 to 2,
        // so 600 is the last.
        Assert.Equal((600, "2"), (pages.Offset.X, Said()));
        // 200 in 60 frames is too slow for a flick; the page turns because more than half of it
        // has been crossed.
        Drag(default, new(200, 0), 60);
        Frames(30);
        Assert.Equal((300, "1"), (pages.Offset.X, Said()));

        // A touch holds a page that turns, but doesn't leave it there.
        pages.ScrollToPage(2);
        Frames(5);
        Pointer.Move(default);
        Pointer.Press();
        var held = pages.Offset.X;
        Frames(5);
        Assert.Equal(held, pages.Offset.X);
        // Between page 1 at 300 and page 2 at 600, which shows that the touch caught the page on
        // its way.
        Assert.InRange(held, 301, 599);
        Pointer.Release();
        Frames(30);
        Assert.Equal(600, pages.Offset.X);
    }

    [Fact]
    public void TextIsWrittenComposedCutAndPasted()
    {
        var field = Put(new TextField { Limit = 6, Changed = said.Add }, 300, 40);
        Pointer.Tap(field);
        Keys.Type("한");
        // With a limit of 6 the text becomes 한글abcd: e and f find no room, and the line break is
        // not taken in.
        Keys.Type("글abcdef\n");
        Keys.Press(Key.Home);
        Keys.Press(Key.Delete);
        Keys.Press(Key.SelectAll);
        Keys.Press(Key.Cut);
        Keys.Press(Key.Paste);
        Keys.Press(Key.Left);
        Keys.Press(Key.Erase);
        // The field is holding five letters here, yet six new ones fit, because the selection is
        // taken out before room is counted.
        Keys.Press(Key.SelectAll);
        Keys.Type("sixletters"); // what is replaced takes no room
        Assert.Equal("한, 한글abcd, 글abcd, , 글abcd, 글abd, sixlet", Said());
        field.Node.Hide();
        // A hidden field must not go on receiving keys.
        Assert.Null(Keys.Focus);
    }

    [Fact]
    public void TheSyllableThatIsStillComposedCounts()
    {
        var send = Put(new Button(), 300, 40);
        // Moved aside so that it doesn't lie under the field that is tapped.
        send.Node.Position = new(0, 100);
        var field = Put(new TextField { Limit = 6, Changed = said.Add, Sender = send }, 300, 40);
        send.OnClick(() => said.Add("sent " + field.Text));
        Pointer.Tap(field);
        Keys.Type("별이");
        Keys.Compose("나");
        Keys.Press(Key.Erase); // belongs to the input method
        // The composed syllable is already part of the text, and the Erase pressed meanwhile
        // changes nothing.
        Assert.Equal("별이, 별이나", Said());
        Keys.Press(Key.Enter);
        // Enter has already made 나 part of the text, so this late delivery must not add it again.
        // The next 나 is a new one and does count.
        Keys.Type("나"); // the input method sends what it had begun
        Keys.Type("나");
        Keys.Compose("다");
        // Home finishes 다 where it stands, so its late delivery is swallowed in the same way and 가
        // begins at the front.
        Keys.Press(Key.Home);
        Keys.Type("다");
        Keys.Compose("가");
        Pointer.Tap(field); // at the end of the text
        // The text already has its 6 letters, so 하 finds no room and nothing is reported.
        Keys.Compose("하");
        Assert.Equal("sent 별이나, 별이나나, 별이나나다, 가별이나나다", Said());
        field.Node.Hide();
        Assert.Equal("가별이나나다", field.Text);

        field.Node.Show();
        field.Text = "";
        field.Focus();
        Keys.Compose("별");
        Keys.Type(" "); // some input methods send the syllable after what has finished it
        Keys.Compose("");
        Keys.Type("별");
        // The space finishes 별 and follows it. The 별 that comes last is the same syllable
        // delivered late, not a second one.
        Assert.Equal("별 ", field.Text);

        Keys.Press(Key.SelectAll);
        Keys.Compose("달"); // what is selected makes room
        Assert.Equal("달", field.Text);
    }

    [Fact]
    public void ClipsMoveShowSayAndFollowEachOther()
    {
        var part = new Node("part") { Place = Place.At(5, 0, 10, 10) };
        var node = new Node("it", part);
        // "hit" plays once when it is set and then gives way to "idle", which loops. Names in the
        // clips are those of child nodes; the empty one is the node itself.
        var animator = node.Attach(new Animator(
            new Clip("hit", 1).Ease(Ease.Linear).Move("part", (0, default), (1, new(10, 0))).Show("part", (0, true), (.9, false)).Event(.5, "sound", "bang"),
            new Clip("idle", 1, loops: true).Ease(Ease.Linear).Fade("", (0, 1), (1, 0)).Show("part", (0, true)))
            .When("hit", 1, "hit").After("hit", "idle"));
        animator.Said = (what, argument) => said.Add($"{what} {argument}");
        Stage.Scene.Add(node);
        animator.Set("hit", true);
        Stage.Frame(.25);
        Stage.Frame(.25);
        // Half of the move by 10 is added to the part's own place at 5. The sound is due at .5 and
        // is said in the frame that reaches it.
        Assert.Equal((10, "sound bang"), (part.Position.X, Said()));
        Stage.Frame(.3);
        Stage.Frame(.15);
        // At .95 the part is past its switch at .9; "idle" has to show it again.
        Assert.False(part.On);
        Stage.Frame(.3);
        Assert.True(animator.IsPlaying("idle") && part.On);
        for (var i = 0; i < 5; i++) Stage.Frame(.25);
        // Five quarters from the start of "idle": the time counts on through the loops, while the
        // fade begins anew and stands at 1 less .25.
        Assert.Equal(1.25f, animator.NormalizedTime, 3);
        Assert.Equal(.75f, node.Opacity, 3);
    }
}
