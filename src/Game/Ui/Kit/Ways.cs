namespace Nivra.Game;

/// <summary>Back, and home beside it: always in the upper left corner of what the top bar leaves free.</summary>
public sealed class Ways : Component
{
    const float Size = 64;

    /// <param name="goHome">For a screen that has something to settle before it goes home.</param>
    public Ways(Action back, bool home = true, float down = 0, Action? goHome = null)
    {
        var step = IconButton("buttons/back", Place.TopLeft(0, 0, Size, Size), back);
        step.Meaning = "back"; // on the next screen, too: two quick clicks are two steps
        Node.Place = Place.TopLeft(Style.Gap, down + Style.Unit, 2 * Size + Style.Gap, Size);
        Node.Add(step,
            Home = HomeButton(Place.TopRight(0, 0, Size, Size), goHome));
        Home.On = home;
    }

    public Node Home { get; }

    /// <summary>Where home lies on a popup's box, across from its closing button.</summary>
    public static Place PopupCorner => Place.TopLeft(-12, -12, Size, Size);

    public static Button HomeButton(Place at, Action? goHome = null) => IconButton("buttons/home", at, () =>
    {
        GlobalUI.CloseAllPopup();
        (goHome ?? GlobalUI.GoToHome)();
    });
}
