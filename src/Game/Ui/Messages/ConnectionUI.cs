/*
 * Covers the screen with a notice and, while it gets updates, repeats the text in an OK popup
 * every twenty seconds. Init sets the count of seconds back to zero; the connection itself is not
 * tested here.
 */
namespace Nivra.Game;

/// <summary>Stays while the device is offline, and says so again every twenty seconds.</summary>
public sealed class ConnectionUI : baseUI, IUpdate
{
    const float Again = 20;

    float CheckInternetTime;

    protected override void Layout(Node root) => root.Add(Over(Group(Place.At(0, 0, 560, 304),
        Picture("panels/window", Place.Fill()),
        Picture("menu/notice", Place.TopMiddle(0, 32, 128, 128)),
        Text(Texts.NoConnection, Place.Bottom(104, up: 32, side: 32), wrap: true))));

    protected override void Init() => CheckInternetTime = 0;

    public void Update()
    {
        CheckInternetTime += Time.Delta;
        if (CheckInternetTime < Again) return;
        // Any excess is dropped, so a long frame brings one message rather than several in a row.
        CheckInternetTime = 0;
        GlobalUI.ShowOKPupUp(StringTBL.GetData(Texts.NoConnection));
    }
}
