namespace Nivra.Game;

/// <summary>
/// The way past the battle of a floor that was won before: a tick box, which the device remembers, and the button that it brings.
/// Under a floor that wasn't won, another button leads to the one before it.
/// </summary>
sealed class QuickClear : Component
{
    readonly string setting;
    readonly Action changed;
    readonly Toggle optionCheck;
    readonly Label clearOptionText;
    readonly UI_Button pastClearBtn;

    /// <param name="setting">The option's key among the stored settings.</param>
    /// <param name="changed">The option was switched: its screen has to show it again.</param>
    public QuickClear(string setting, Action clear, Action chooseFloorBefore, Action changed)
    {
        (this.setting, this.changed) = (setting, changed);
        Node.Add(
            optionCheck = CheckBox("", Place.Top(48, down: -56, side: 8), OnOptionCheck),
            Clear = new InstantBattleUI(clear, Texts.ClearNow, "items/ticket_skip").At(Place.Fill()),
            pastClearBtn = Button(Texts.ClearTheLevelBefore, Look.Secondary, Place.Fill(), () =>
            {
                chooseFloorBefore();
                OnOptionCheck(true);
            }));
        clearOptionText = optionCheck.Node.GetBelow<Label>()!;
    }

    /// <summary>For its price, which the screen knows. Set that before <see cref="Show"/>.</summary>
    public InstantBattleUI Clear { get; }

    /// <summary>Else the way into the battle stands alone.</summary>
    public bool HasButton => Clear.Node.On || pastClearBtn.Node.On;

    /// <summary>While a clear is on its way to the server.</summary>
    public bool IsBusy { set => optionCheck.Enabled = !value; }

    bool bOptionCheck => World.Settings.Get(setting, "") == bool.TrueString;

    /// <param name="floor">From 1.</param>
    public void Show(int floor, bool isCleared, bool hasPlays)
    {
        optionCheck.SetSilently(bOptionCheck);
        clearOptionText.Text = Say(Texts.ClearOption, floor);
        (optionCheck.Node.On, Clear.Node.On, pastClearBtn.Node.On) = (isCleared, isCleared && bOptionCheck, !isCleared && floor > 1);
        pastClearBtn.SetButtonActive(hasPlays);
    }

    void OnOptionCheck(bool isOn)
    {
        World.Settings.Set(setting, $"{isOn}");
        changed();
    }
}
