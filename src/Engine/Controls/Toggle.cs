namespace Nivra.Engine;

/// <summary>A switch with two looks. In a group one of several is on.</summary>
public sealed class Toggle : Control
{
    bool on;

    /// <summary>Shown while on, and while off.</summary>
    public Node? OnLook { get; init { field = value; Look(); } }
    public Node? OffLook { get; init { field = value; Look(); } }

    public ToggleGroup? Group { get; internal set; }

    /// <summary>Runs on a real change, by a touch or by code.</summary>
    public Action<bool>? Changed { get; set; }

    public bool On
    {
        get => on;
        set
        {
            if (on == value) return;
            // The others go off before any handler runs, so that no handler sees two that are on.
            var before = value ? Group?.On : null;
            before?.SetSilently(false);
            SetSilently(value);
            if (before?.Changed is { } left) Node.Guard(before.Node, () => left(false));
            if (Changed is { } changed) Node.Guard(Node, () => changed(value));
        }
    }

    /// <summary>Changes the look without telling anybody.</summary>
    public void SetSilently(bool value)
    {
        if (value && Group?.On is { } other && other != this) other.SetSilently(false);
        on = value;
        Look();
    }

    protected internal override void Clicked()
    {
        Button.Used(this);
        if (!on || Group is not { MayBeEmpty: false }) On = !on;
    }

    void Look()
    {
        if (OnLook != null) OnLook.On = on;
        if (OffLook != null) OffLook.On = !on;
    }
}

/// <summary>Toggles of which at most one is on.</summary>
public sealed class ToggleGroup
{
    readonly List<Toggle> toggles = [];

    public ToggleGroup(params ReadOnlySpan<Toggle> toggles)
    {
        foreach (var toggle in toggles) Add(toggle);
    }

    /// <summary>Whether a touch may switch the last one off.</summary>
    public bool MayBeEmpty { get; init; }

    public Toggle? On
    {
        get
        {
            foreach (var toggle in toggles) if (toggle.On) return toggle;
            return null;
        }
    }

    public void Add(Toggle toggle)
    {
        if (toggle.On) On?.SetSilently(false);
        toggle.Group = this;
        toggles.Add(toggle);
    }
}
