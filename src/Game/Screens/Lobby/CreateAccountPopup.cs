/*
 * Takes one line of text from the player and sends it to the server as a name or an introduction.
 * Apply sets the popup up for its kind and opens it, and CheckNickName turns the button on or off
 * with each change to the text. OnOk makes the checks that need a message, then sends; Received
 * closes the popup if the answer was taken. The field isAsking spans the time between the two and
 * keeps a second request from going out.
 */
using static Nivra.Game.Kit;

namespace Nivra.Game;

/// <summary>A new player's name, a new name for rubies, or the words by which others know the player.</summary>
public enum CreateAccountType { None, Create, Change, Introduce }

/// <summary>Asks the player for a line about himself. The first name has to be given: that one can't be closed.</summary>
public sealed class CreateAccountPopup : baseUI
{
    /// <summary>
    /// Limits the input field for names as well, and is the number quoted in the guide to an
    /// introduction.
    /// </summary>
    const int LongestIntroduction = 20;

    CreateAccountType type;
    TextField input = null!;
    Label title = null!, guide = null!, current = null!, price = null!;
    Node letter = null!, priceObj = null!, close = null!;
    UI_Button ok = null!;

    /// <summary>The answer is on its way; until then the player can write on, but not send.</summary>
    bool isAsking;

    protected override void Layout(Node root)
    {
        close = IconButton("buttons/close", Place.TopRight(-12, -12, 64, 64), Leave);
        root.Add(Over(Group(Place.At(0, 96, 560, 448),
            Picture("panels/popup", Place.Fill()),
            title = Title(),
            letter = Group(Place.TopMiddle(0, 76, 104, 104), Shine(Place.Fill(-48, -48, -48, -48), Style.Gold),
                Picture("menu/mail", Place.Fill(4, 4, 4, 4), Fit.Contain)),
            current = Text("", Place.Top(48, down: 108, side: Style.Inside), Style.Large, color: Style.Gold),
            input = Field("", Place.Top(72, down: 188, side: 40), LongestIntroduction),
            guide = Text("", Place.Top(32, down: 272, side: Style.Inside), color: Style.Faint),
            ok = Button("", Look.Primary, Place.BottomMiddle(0, 40, 280, Style.ButtonHeight), OnOk)
                .Sends(input).WhenGrey(ShowRule),
            priceObj = Group(Place.BottomRight(24, 52, 100, 48),
                Picture("items/ruby", Place.MiddleLeft(0, 0, 40, 40), Fit.Contain),
                price = Text("", Place.Fill(left: 44), align: Align.Left)),
            close)));
        input.Changed = _ => CheckNickName();
    }

    public void Apply(CreateAccountType kind)
    {
        (type, isAsking) = (kind, false);
        var cost = DefaultDataTBL.GetData(DefaultData.nick_name_re_cost);
        priceObj.On = kind == CreateAccountType.Change;
        // Without the close button, and with Stays holding the popup, a first name can't be
        // skipped.
        close.On = kind != CreateAccountType.Create;
        (price.Text, price.Color) = ($"{cost}", PlayerData.I.Cash < cost ? Style.Bad : Color.White);
        (title.Text, guide.Text, current.Text) = kind switch
        {
            CreateAccountType.Introduce => (Say(Texts.Introduction), Say(Texts.AboutIntroduction, LongestIntroduction), ""),
            CreateAccountType.Change => (Say(Texts.NewName), Say(Texts.NameRules), PlayerData.I.UserID),
            _ => (Say(Texts.YourName), Say(Texts.NameRules), Say(Texts.NameHint)),
        };
        letter.On = kind == CreateAccountType.Introduce;
        ok.Text = Say(kind == CreateAccountType.Create ? Texts.ThatsMe : Texts.Rename);
        input.Text = "";
        // The field has just been emptied and the kind may have changed, so the button is judged
        // anew before the popup opens.
        CheckNickName();
        Open();
    }

    /// <summary>A message about the name leads back to it.</summary>
    protected internal override void OnReveal() => input.Focus();

    public override void Sample() => Apply(CreateAccountType.Create);

    /// <summary>A new player has to answer.</summary>
    protected override bool Stays() => type == CreateAccountType.Create;

    void CheckNickName()
    {
        // Typing takes back the red that ShowRule gave the guide.
        guide.Color = Style.Faint;
        ok.SetButtonActive(!isAsking && Fits(input.Text, type));
    }

    /// <summary>The words are too short or too long.</summary>
    void ShowRule()
    {
        // The button is grey during a request too, and a press then says nothing about the length
        // of the words.
        if (isAsking) return;
        guide.Color = Style.Bad;
        guide.Node.Shake(6, .4);
        input.Focus();
    }

    public static bool Fits(string words, CreateAccountType type) =>
        type == CreateAccountType.Introduce ? PlayerWords.FitAsIntroduction(words) : PlayerWords.FitAsName(words);

    void OnOk()
    {
        // Indecent words don't grey the button; they are refused here with a message, so the
        // player learns the reason.
        if (!PlayerWords.AreDecent(input.Text))
        {
            GlobalUI.ShowOKPupUp(Say(Texts.BadWord));
            return;
        }
        // The input is trimmed and put through Label.Literal before it is compared with the
        // present name, so spaces around the same name don't make it a new one.
        if (type == CreateAccountType.Change && Label.Literal(input.Text.Trim()) == PlayerData.I.UserID)
        {
            GlobalUI.ShowOKPupUp(Say(Texts.OwnName));
            return;
        }
        // Set before CheckNickName, which reads it to grey the button while the request runs.
        isAsking = true;
        CheckNickName();
        NetManager.UpdateUserProfile(
            type == CreateAccountType.Introduce ? ProfilePart.Words : ProfilePart.Name, input.Text, Received);
    }

    /// <summary>
    /// Runs on success and on failure. The button is released first in both cases, so after a
    /// refusal the popup stays open with the text in place for another try.
    /// </summary>
    void Received(bool taken)
    {
        isAsking = false;
        CheckNickName();
        if (!taken) return;
        // Saved only once the server has taken the change.
        UserDataFile.SaveuserInfo();
        Close();
    }
}
