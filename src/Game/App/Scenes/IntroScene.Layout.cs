/*
 * Builds the title's nodes and hides those that must wait for their moment. coPatch then writes
 * progress into the labels and reveals the buttons as the start advances. The full-screen press
 * area stays active throughout, while the prompt inside it decides whether a touch counts.
 */
namespace Nivra.Game;

public sealed partial class IntroScene
{
    Node loginObj = null!, logoutObj = null!, customerObj = null!, guideObj = null!;
    /// <summary>
    /// Stays null unless Boot.Developer is set, so users need the null check.
    /// </summary>
    Node? adTests;
    Label line = null!, version = null!, buildVersion = null!;

    protected internal override IEnumerable<float> Build(Node canvas)
    {
        canvas.Add(
            TitlePicture.Take(),
            Pressable(Place.Fill(), OnClickStart, guideObj = Prompt()),
            line = Text("", Place.Bottom(32, up: 80), Style.Small),
            version = Text(VersionController.DisplayVersion, Place.BottomLeft(Style.Gap, Style.Gap, 320, 32),
                Style.Small, Align.Left, Style.Faint),
            buildVersion = Text("", Place.BottomRight(Style.Gap, Style.Gap, 368, 32), Style.Small, Align.Right, Style.Faint),
            loginObj = Column(Place.BottomMiddle(0, 128, 400, 160), parts: [
                Button(Texts.AsGuest, Look.Primary, Place.At(0, 0, 400, Style.ButtonHeight), () => StartLogin(LoginType.GUEST)),
                Button(Texts.AsAccount, Look.Plain, Place.At(0, 0, 400, Style.ButtonHeight),
                    () => StartLogin(LoginType.GOOGLE))]),
            customerObj = IconButton("title_help", Place.TopLeft(Style.Gap, Style.Gap, 64, 64),
                GameBaseManager.SampleRequestContactURL),
            logoutObj = IconButton("title_exit", Place.TopRight(Style.Gap, Style.Gap, 64, 64), GameBaseManager.Logout));
        if (Boot.Developer) canvas.Add(adTests = Row(Place.Bottom(Style.ButtonHeight, up: 64), parts: [
            Button("Ad inspector", Look.Plain, Place.At(0, 0, 256, Style.ButtonHeight), AdsManager.OpenAdInspector),
            Button("Show ad", Look.Plain, Place.At(0, 0, 256, Style.ButtonHeight), OnClickShowAds)]));
        // Help appears once the tables are loaded; after that either the login buttons show, or
        // logout and prompt together. Hiding guideObj also makes IsReady false, so OnClickStart
        // ignores touches until the prompt is shown.
        customerObj.Hide();
        loginObj.Hide();
        logoutObj.Hide();
        guideObj.Hide();
        // Reports no progress steps, but makes this an iterator: nothing above runs until the
        // caller enumerates it.
        yield break;
    }

    /// <summary>"Touch to start", breathing.</summary>
    internal static Node Prompt()
    {
        var prompt = Text(Texts.TouchToStart, Place.BottomMiddle(0, 120, 560, 56), Style.Large);
        prompt.Node.FadeTo(.7f, 1.1).Ease(Ease.InOutQuad).Loop();
        return prompt;
    }
}
