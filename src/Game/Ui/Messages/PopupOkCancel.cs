namespace Nivra.Game;

/// <summary>A question. The back key answers no.</summary>
public sealed class PopupOkCancel : baseUI
{
    MessageBox box = null!;
    UI_Button ok = null!, cancel = null!;
    Action? onOk, onCancel;

    protected override void Layout(Node root) => root.Add(box = new MessageBox(
        cancel = Button(Texts.Cancel, Look.Plain, Place.At(0, 0, 256, Style.ButtonHeight), Leave),
        ok = Button(Texts.Ok, Look.Primary, Place.At(0, 0, 256, Style.ButtonHeight), OnOk)));

    public override void Sample() => Set(StringTBL.GetData(Texts.QuitQuestion));

    public void Set(string text, Action? onOk = null, Action? onCancel = null) => SetEx(text, "", onOk, onCancel);

    /// <summary>A question about an amount of something; empty words are the usual ones.</summary>
    /// <param name="icon">What is paid or won.</param>
    public void SetEx(string text, string value, Action? onOk, Action? onCancel,
        string icon = "", string title = "", string okText = "", string cancelText = "")
    {
        (this.onOk, this.onCancel) = (onOk, onCancel);
        ok.Text = Or(okText, Texts.Ok);
        cancel.Text = Or(cancelText, Texts.Cancel);
        box.Show(Or(title, Texts.Notice), text, value, icon);
        OnEnter();

        static string Or(string text, int usual) => text != "" ? text : StringTBL.GetData(usual);
    }

    /// <summary>The popup goes first, so that the answer may ask again.</summary>
    void OnOk()
    {
        Node.Hide();
        onOk?.Invoke();
    }

    protected override void OnClosed()
    {
        onCancel?.Invoke();
        Node.Hide();
    }
}
