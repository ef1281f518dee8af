namespace Nivra.Game;

/// <summary>Popups lie over others and close by the back key, sub-scenes fill the window, default screens do neither.</summary>
public enum UI_SUBTYPE { POPUP, DEFAULT, SUBSCENE }

/// <summary>
/// A screen or a popup. It is built once, then shown and hidden. Its moments:
/// <see cref="Layout"/> builds its objects, <see cref="Created"/> follows once; <see cref="Init"/> runs each time it opens;
/// <see cref="OnReveal"/> shows the current state, after opening and whenever what lay above has gone;
/// <see cref="OnReturn"/> follows when the player is back from elsewhere;
/// <see cref="OnExit"/> is one step back, which may be refused; <see cref="Close"/> ends it, and <see cref="OnClosed"/> follows.
/// </summary>
public abstract class baseUI : Component
{
    Action? exitFunc;

    public UI_TYPE eType { get; set; } = UI_TYPE.NONE;
    public UI_SUBTYPE eSubType { get; set; } = UI_SUBTYPE.POPUP;
    public string soundBgmPath { get; set; } = "snd_bgm_main";

    public bool isActiveUI => Node.Active;

    /// <summary>What a full screen leaves room for: at its top, and whether the lobby's menu stays at its foot.</summary>
    public virtual Above Above => Above.Bar;
    public virtual bool HasMenu => false;

    /// <summary>Builds the objects under the root, which covers the canvas.</summary>
    protected abstract void Layout(Node root);

    /// <summary>Once, when the objects are there, before the first show.</summary>
    protected virtual void Created() { }

    /// <summary>Each time the screen opens, also by Back from a deeper one.</summary>
    protected virtual void Init() { }

    /// <summary>Shows the current state: after <see cref="Init"/>, and when the popup or the screen above has gone.</summary>
    protected internal virtual void OnReveal() { }

    /// <summary>
    /// The player is back from a deeper screen, or from the treasure chest above this one, and may have done there what only the
    /// server knows: the screen asks it.
    /// </summary>
    protected internal virtual void OnReturn() { }

    /// <summary>The day has turned while this screen was open, and the new day's counts have come.</summary>
    protected internal virtual void OnNewDay() => OnReveal();

    /// <summary>For a request whose success changes what is shown.</summary>
    protected void Refresh(bool worked)
    {
        if (worked && isActiveUI) OnReveal();
    }

    /// <summary>Closes the topmost of the boxes and pages that end with the screen; false when none is open.</summary>
    protected virtual bool CloseInnerPage() => false;

    /// <summary>
    /// Asked at a step back: true while the screen has to finish, or when it turns to the page before. Such a page is still open
    /// when the player returns from a deeper screen.
    /// </summary>
    protected virtual bool Stays() => false;

    /// <summary>Once, when the screen has just been hidden, by whichever way.</summary>
    protected virtual void OnClosed() { }

    /// <summary>Before the top bar leaves this screen for the ruby shop.</summary>
    public virtual void OnGoShop() { }

    /// <summary>Opens the screen with something to look at, for whoever works on it: <c>./play --screen NAME</c>.</summary>
    public virtual void Sample() => Open();

    /// <summary>Opens the screen; a full one becomes the top bar's current screen.</summary>
    protected void Open()
    {
        OnEnter();
        if (eSubType == UI_SUBTYPE.SUBSCENE) GlobalUI.Get<TopbarUI>().ChangeScene(this);
    }

    /// <summary>Shows the screen where it is; <see cref="Open"/> does more for full screens.</summary>
    public virtual void OnEnter()
    {
        Node.Show();
        Init();
        OnReveal();
        PlayBGM();
    }

    /// <summary>
    /// One step back: an inner page closes, else the screen, unless it has to stay. True when the screen has gone.
    /// </summary>
    public bool OnExit()
    {
        if (isActiveUI && (CloseInnerPage() || Stays())) return false;
        Close();
        return true;
    }

    /// <summary>Ends the screen with all its inner pages and runs its exit function. Nothing refuses this.</summary>
    public void Close()
    {
        var exit = exitFunc;
        exitFunc = null;
        if (Node.On)
        {
            while (CloseInnerPage()) { }
            Node.Hide();
            OnClosed();
        }
        exit?.Invoke();
    }

    /// <summary>The way out, for the screen's own back button and the back key alike.</summary>
    public void Leave()
    {
        if (eSubType == UI_SUBTYPE.SUBSCENE) GlobalUI.Get<TopbarUI>().OnBack(this);
        else OnExit();
    }

    /// <summary>What happens once, after the next exit.</summary>
    public virtual void SetExitFunc(Action? exit) => exitFunc = exit;

    public void PlayBGM()
    {
        if (eSubType != UI_SUBTYPE.POPUP && soundBgmPath != "") Sounds.Music(soundBgmPath);
    }

    protected override void Activated()
    {
        if (eSubType != UI_SUBTYPE.POPUP) return;
        if (!StaysOffBackList) GlobalUI.AddBack(this);
        Node.ToFront();
    }

    protected override void Deactivated()
    {
        if (eSubType == UI_SUBTYPE.POPUP && !StaysOffBackList) GlobalUI.DeleteBack(this);
    }

    /// <summary>Messages that pass by: the back key reaches through them.</summary>
    bool StaysOffBackList => eType is UI_TYPE.ToolTipUI or UI_TYPE.ShortMessageUI or UI_TYPE.ArenaItemTipPopUp
        or UI_TYPE.OverallResultUI or UI_TYPE.DateResultUI or UI_TYPE.BroadcastingUI;

    /// <summary>
    /// Shows what comes, is read and goes by itself. The next one takes its place for its full time, and only stirs: if it came
    /// anew at each of several quick touches, that would flash.
    /// </summary>
    protected void PassBy(Node band, double seconds)
    {
        if (!isActiveUI) band.Opacity = 0;
        band.Scale = new(1, isActiveUI ? .9f : .6f);
        Node.Hide();
        OnEnter();
        band.ScaleTo(1, .18).Ease(Ease.OutBack);
        band.FadeTo(1, .12);
        this.Run(Pass());

        IEnumerable<Wait> Pass()
        {
            yield return Wait.For(seconds - .2);
            band.FadeTo(0, .2);
            yield return Wait.For(.2);
            Close();
        }
    }

    /// <summary>
    /// A hidden screen of its own under an object; those of the manager come from <see cref="GlobalUI.Get{T}()"/>.
    /// </summary>
    public static T Load<T>(Node parent, Screen? row = null) where T : baseUI, new()
    {
        var screen = new T();
        if (row != null) (screen.eType, screen.eSubType, screen.soundBgmPath) = (row.Type, row.SubType, row.Music);
        screen.Node.Place = Place.Fill();
        screen.Node.Hide();
        parent.Add(screen);
        screen.Layout(screen);
        screen.Created();
        return screen;
    }
}
