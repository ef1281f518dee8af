namespace Nivra.Game;

/// <summary>A message to read. There is one: a later message takes the place of an earlier one.</summary>
public sealed class PopupOk : baseUI
{
    MessageBox box = null!;
    UI_Button ok = null!;
    Action? onClose;
    bool final;

    protected override void Layout(Node root) =>
        root.Add(box = new MessageBox(ok = Button(Texts.Ok, Look.Primary, Place.At(0, 0, 256, Style.ButtonHeight), Leave)));

    public override void Sample() =>
        SetEx(StringTBL.GetData(Texts.PackageArrived), UIUtil.GetValueToString(1500), null, "items/ruby");

    /// <param name="final">The session ends with the answer: no later message may take its place.</param>
    public void Set(string text, Action? close = null, bool final = false) => Fill(text, "", "", close, final);

    /// <summary>A message with an amount of something below it.</summary>
    public void SetEx(string text, string value, Action? close = null, string icon = "") => Fill(text, value, icon, close, false);

    void Fill(string text, string value, string icon, Action? close, bool ends)
    {
        if (final && isActiveUI) return;
        (onClose, final) = (close, ends);
        box.Show(StringTBL.GetData(Texts.Notice), text, value, icon);
        OnEnter();
    }

    /// <summary>Enter does what a touch would: whoever has written something is still at the keyboard.</summary>
    internal void OnEnterKey()
    {
        if (ok.button.IsInFront) ok.button.Click();
    }

    /// <summary>The back key closes like the button. An answer can't keep the popup by filling it anew.</summary>
    protected override void OnClosed()
    {
        onClose?.Invoke();
        Node.Hide();
    }
}
