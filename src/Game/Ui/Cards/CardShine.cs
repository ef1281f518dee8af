namespace Nivra.Game;

/// <summary>A gleam that runs over high-grade cards now and then.</summary>
public sealed class CardShine : Component, IUpdate
{
    const int LowestGrade = 3;
    const float Every = 4, Running = .7f;

    readonly Image gleam = Picture("shine/glow", Place.At(0, 0, 90, 320));

    public CardShine()
    {
        gleam.Glow = true;
        gleam.Color = Color.White.Fade(.45f);
        gleam.Node.Rotation = -24;
        Node.Add(gleam);
        Node.Hide();
    }

    public void Show(int grade) => Node.On = grade >= LowestGrade;

    /// <summary>All cards gleam together, from left to right across the screen.</summary>
    public void Update()
    {
        var (size, at) = (Node.Size, (Time.Now - Node.Center.X / 1200) % Every / Running);
        Node.Clips = gleam.Node.On = at is > 0 and < 1;
        if (gleam.Node.On) gleam.Node.Position = new((float)(at * 2 - 1) * (size.X / 2 + 60), 0);
    }
}
