/*
 * Asks for a player name, offering the last accepted one from the settings, and hands it to the
 * callback given to Set once OnOk has checked and stored it.
 */
namespace Nivra.Game;

/// <summary>Any number of players on one device, by name: <c>./play --developer</c>.</summary>
public sealed class DevLoginPopup : baseUI
{
    /// <summary>
    /// Layout assigns it, and has to run before Set, which writes the text ahead of Open.
    /// </summary>
    TextField input = null!;
    Action<string>? cb;

    public void Set(Action<string> chosen)
    {
        cb = chosen;
        input.Text = World.Settings.Get("id", "");
        Open();
    }

    public override void Sample() => Set(_ => { });

    protected override void Layout(Node root) => root.Add(Popup("Developer", 560, 320, null,
        input = Field("id", Place.Top(Style.ButtonHeight, down: 16), 20),
        Button(Texts.Ok, Look.Primary, Place.BottomMiddle(0, 0, 256, Style.ButtonHeight), OnOk).Sends(input)));

    void OnOk()
    {
        // Too short is ignored without a message: "a" does nothing, "ab" goes on to the word
        // check.
        if (input.Text.Length <= 1) return;
        if (!PlayerWords.AreDecent(input.Text))
        {
            GlobalUI.ShowOKPupUp(StringTBL.GetData(Texts.NameRefused));
            return;
        }
        World.Settings.Set("id", input.Text);
        Close();
        cb?.Invoke(input.Text);
    }

    /// <summary>The title has nothing else to press.</summary>
    protected override bool Stays() => true;
}
