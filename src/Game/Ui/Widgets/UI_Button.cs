namespace Nivra.Game;

/// <summary>A button with a word or two, a red dot when something waits, and a grey look while it can't be used.</summary>
public sealed class UI_Button : Component
{
    readonly Image face;
    readonly Label label;
    readonly Node dot;
    Button? why;
    TextField? field;
    Label? note;
    Look look;

    public UI_Button(string text, Look look)
    {
        button = new Button().At(Place.Fill());
        face = button.Node.Attach(new Image());
        label = new Label(text) { Shrink = true }.At(Place.Fill(Style.Inside, 8, Style.Inside, 12));
        button.Node.Add(label);
        Node.Add(button, dot = Kit.Badge(Corner));
        button.OnPressed = () => face.Sprite = Sprite + "_pressed";
        button.OnReleased = Dress;
        Look = look;
    }

    public Button button { get; }

    public bool isActive => button.Enabled;

    public string Text
    {
        get => label.Text;
        set => label.Text = value;
    }

    /// <summary>A small line below the word; empty for none.</summary>
    public string Note
    {
        set
        {
            if (note == null && value == "") return;
            if (note == null) button.Node.Add(note = Strong("", Place.Bottom(22, up: 12, side: 12), 18));
            note.Text = value;
            TextPlace = Place.Fill(Style.Inside, value == "" ? 8 : 4, Style.Inside, value == "" ? 12 : 32);
            Dress();
        }
    }

    /// <summary>For buttons that hold more than words.</summary>
    public Place TextPlace { set => label.Node.Place = value; }

    public Look Look
    {
        set
        {
            look = value;
            Dress();
        }
    }

    string Sprite => look switch
    {
        Look.Primary => "buttons/primary",
        Look.Secondary => "buttons/secondary",
        Look.Gold => "buttons/gold",
        Look.Confirm => "buttons/confirm",
        Look.Danger => "buttons/danger",
        _ => "buttons/plain",
    };

    public UI_Button OnClick(Action press)
    {
        button.OnClick(press);
        return this;
    }

    /// <summary>Enter in a field does the same.</summary>
    public UI_Button Sends(TextField field)
    {
        this.field = field;
        SetButtonActive(isActive);
        return this;
    }

    /// <summary>While it is grey, a touch or Enter says what is missing.</summary>
    public UI_Button WhenGrey(Action explain)
    {
        Node.Add(why = Pressable(Place.Fill(), explain));
        SetButtonActive(isActive);
        return this;
    }

    public UI_Button WhenGrey(Func<int> text) => WhenGrey(() => GlobalUI.ShowShortMessage(Say(text())));
    public UI_Button WhenGrey(int text) => WhenGrey(() => text);

    public void SetButtonActive(bool active)
    {
        button.Enabled = active;
        if (why != null) why.Node.On = !active;
        if (field != null) field.Sender = active ? button : why ?? button;
        Dress();
    }

    static Place Corner => Place.TopRight(-4, -4, 32, 32);

    /// <summary>Gives it the red dot of a menu, which looks after itself.</summary>
    public UI_Button Marked(eIssueMarkMenuType menu) => Marked(() => IssueManager.IssueCheck(menu));

    public UI_Button Marked(Func<bool> waits)
    {
        Node.Add(new IssueMark(waits).At(Corner));
        return this;
    }

    public void SetButtonNotifyCation(bool waits) => dot.On = waits;

    protected override void Resized() => Dress();

    void Dress()
    {
        label.Size = label.Node.Size.Y switch { < 36 => 22, < 52 => Style.Body, _ => 28 };
        label.On(isActive ? look : Look.Plain);
        note?.On(isActive ? look : Look.Plain);
        if (!isActive) label.Color = Style.Faint;
        face.Sprite = isActive ? Sprite : "buttons/disabled";
    }
}
