namespace Nivra.Game;

/// <summary>
/// The foot of a mode whose won battles needn't be fought again: a tick box, which the device remembers, brings a second button
/// beside the way into the battle. Under a floor that wasn't won, another button leads to the one before it.
/// </summary>
sealed class QuickClear : Component
{
    /// <summary>Of the buttons and the box above them.</summary>
    public const float Height = 176;

    readonly string setting;
    readonly Action changed;
    readonly Node clearGroup;
    readonly Toggle optionCheck;
    readonly Label clearOptionText;
    readonly UI_Button pastClearBtn;

    /// <param name="setting">The option's key among the stored settings.</param>
    /// <param name="changed">The option was switched: its screen has to show it again.</param>
    public QuickClear(string setting, Action battle, Action clear, Action changed, Action? chooseFloorBefore = null)
    {
        (this.setting, this.changed) = (setting, changed);
        Node.Place = Place.Bottom(Height);
        Node.Add(
            clearGroup = Group(Place.TopMiddle(0, 0, 368, 56),
                new Box { Color = Style.Shade.Fade(.6f), Radius = 16 }.At(Place.Fill()),
                optionCheck = CheckBox("", Place.Fill(20, 4, 16, 4), OnOptionCheck)),
            Clear = new InstantBattleUI(clear, Texts.ClearNow, "items/ticket_skip").At(InstantBattleUI.Left),
            pastClearBtn = Button(Texts.ClearTheLevelBefore, Look.Secondary, InstantBattleUI.Left, () =>
            {
                if (!optionCheck.Enabled) return;
                chooseFloorBefore?.Invoke();
                OnOptionCheck(true);
            }).WhenGrey(() => Battle!.Explain()),
            Battle = new InstantBattleUI(battle));
        // A touch where one button stood alone a moment ago doesn't fall between the two.
        Clear.battleButton.Margin = Battle.battleButton.Margin = pastClearBtn.button.Margin = Style.Gap / 2;
        clearOptionText = optionCheck.Node.GetBelow<Label>()!;
    }

    // For their price, which the screen knows. Set that before Show, and whether there is none.
    public InstantBattleUI Battle { get; }
    public InstantBattleUI Clear { get; }

    /// <summary>The next visit costs nothing, by either button.</summary>
    public bool IsFree { get; set; }

    /// <summary>While a clear is on its way to the server.</summary>
    public bool IsBusy { set => optionCheck.Enabled = !value; }

    bool bOptionCheck => World.Settings.Get(setting, "") == bool.TrueString;

    /// <param name="floor">From 1.</param>
    public void Show(int floor, bool isCleared, bool hasPlays)
    {
        pastClearBtn.SetButtonActive(hasPlays);
        Show(Say(Texts.ClearOption, floor), isCleared, hasFloorBefore: floor > 1);
    }

    /// <param name="offer">The words beside the box.</param>
    public void Show(Words offer, bool isCleared, bool hasFloorBefore = false)
    {
        optionCheck.SetSilently(bOptionCheck);
        clearOptionText.Text = offer.Text;
        (clearGroup.On, Clear.Node.On, pastClearBtn.Node.On) =
            (isCleared, isCleared && bOptionCheck, !isCleared && hasFloorBefore);
        (Clear.Waits, Battle.Waits) = (IsFree, IsFree && !Clear.Node.On);
        Battle.Node.Place = Clear.Node.On || pastClearBtn.Node.On ? InstantBattleUI.Right : InstantBattleUI.Alone;
    }

    /// <summary>Takes back a tick, which may be that of another player of this device.</summary>
    public void Untick()
    {
        if (World.Settings.Has(setting)) World.Settings.Set(setting, "false");
    }

    void OnOptionCheck(bool isOn)
    {
        World.Settings.Set(setting, $"{isOn}");
        changed();
    }
}
