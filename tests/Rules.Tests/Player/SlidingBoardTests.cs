namespace Nivra.Rules.Tests;

public sealed class SlidingBoardTests
{
    /// <summary>Whatever the mixing does, taking its slides back one by one completes the picture.</summary>
    [Theory]
    [InlineData(3, 3, 8)]
    [InlineData(3, 4, 0)]
    [InlineData(4, 4, -1)]
    public void EveryMixedPictureCanBeCompleted(int width, int height, int empty)
    {
        var (board, random, slides) = (new SlidingBoard(width, height, empty), new Random(5), new Stack<int>());
        while (slides.Count < board.MixCount || board.IsComplete)
        {
            var piece = board.Mix(random);
            Assert.False(slides.TryPeek(out var last) && last == piece);
            slides.Push(piece);
        }
        Assert.False(board.Slide(board.Home));
        while (slides.TryPop(out var piece)) Assert.True(board.Slide(piece));
        Assert.True(board.IsComplete);
    }

    [Theory]
    [InlineData(4, false)] // across a corner
    [InlineData(6, false)] // in the same row, but not beside it
    [InlineData(7, true)]
    [InlineData(5, true)]
    public void OnlyNeighboursSlide(int piece, bool slides) => Assert.Equal(slides, new SlidingBoard(3, 3, 8).Slide(piece));
}
