namespace Nivra.Game;

/// <summary>Stays while the device is offline, and says so again every twenty seconds.</summary>
public sealed class ConnectionUI : baseUI, IUpdate
{
    const float Again = 20;

    float CheckInternetTime;

    protected override void Layout(Node root) => root.Add(Over(
        Picture("menu/notice", Place.At(0, 72, 128, 128)),
        Text(Texts.NoConnection, Place.At(0, -56, 560, 120), wrap: true)));

    protected override void Init() => CheckInternetTime = 0;

    public void Update()
    {
        CheckInternetTime += Time.Delta;
        if (CheckInternetTime < Again) return;
        CheckInternetTime = 0;
        GlobalUI.ShowOKPupUp(StringTBL.GetData(Texts.NoConnection));
    }
}
