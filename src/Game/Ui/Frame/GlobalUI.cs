namespace Nivra.Game;

/// <summary>Opens screens, remembers which lie over which, and decides what the back key does.</summary>
public static partial class GlobalUI
{
    static readonly Dictionary<UI_TYPE, baseUI> screens = [];

    /// <summary>The shown popups, the top one last.</summary>
    static readonly List<baseUI> popups = [];

    /// <summary>The full screens to return to, the next one last.</summary>
    static readonly List<baseUI> scenes = [];

    static Node? root;

    /// <summary>The screen that the next lobby opens at once.</summary>
    public static UI_TYPE NextUIType { get; set; } = UI_TYPE.NONE;

    /// <summary>Whom the player is to find there, or 0.</summary>
    public static int NextCard { get; set; }

    /// <summary>Off while the game must not be interrupted; a screen's own buttons go on working.</summary>
    public static bool CanBackButton { get; set; } = true;

    public static IReadOnlyList<baseUI> BackList => popups;

    /// <summary>Lies above all scenes.</summary>
    public static Node Canvas => root!;

    /// <summary>Makes the canvas above all scenes, before the first of them; and anew when the language has changed.</summary>
    public static void Init()
    {
        root?.Destroy();
        screens.Clear();
        popups.Clear();
        scenes.Clear();
        (NextUIType, CanBackButton) = (UI_TYPE.NONE, true);
        root = new Node("GlobalUI") { Place = Place.Fill() };
        root.Attach(new Watch());
        Stage.Persistent.Add(root);
        World.Screens = new RuleScreens();
        Engine.Button.AnyClick -= Sound;
        Engine.Button.AnyClick += Sound;
    }

    static void Sound(Control used) => SoundManager.Play(Channel.Effect, used.Sound ?? "snd_ui_common_button");

    /// <summary>The canvases that every scene carries, from back to front.</summary>
    public static void AddCanvases(Node scene)
    {
        foreach (var name in (string[])["SubCanvas", "PopupCanvas", "TopbarCanvas", "TutorialCanvas"])
            scene.Add(new Node(name) { Place = Place.Fill() });
    }

    // ---- screens ----

    /// <summary>A screen by its class, hidden until its own <c>Apply</c> opens it.</summary>
    public static T Get<T>() where T : baseUI => Get<T>(Screens.Of<T>());

    /// <summary>One of several screens that share a class.</summary>
    public static T Get<T>(UI_TYPE type) where T : baseUI =>
        Get(type) as T ?? throw new ArgumentException($"{type} isn't a {typeof(T).Name}");

    /// <summary>Nothing for a number without a screen.</summary>
    public static baseUI? Get(UI_TYPE type)
    {
        if (!screens.TryGetValue(type, out var screen) || !screen.Alive())
        {
            if (Screens.Find(type) is not { } row)
            {
                Logger.E($"UI load failed : {type}");
                return null;
            }
            // Screens die with their scene; only those on the canvas above all scenes stay.
            screens[type] = screen = row.Make();
        }
        screen.eType = type;
        return screen;
    }

    /// <summary>Opens a screen that needs no more than its number.</summary>
    public static baseUI? ShowUI(UI_TYPE type)
    {
        var screen = Get(type);
        screen?.OnEnter();
        return screen;
    }

    /// <summary>Closes a screen if it exists.</summary>
    public static void CloseUI(UI_TYPE type) => Live(type)?.Close();

    /// <summary>Whether a screen is on show; never makes one.</summary>
    public static bool IsShown(UI_TYPE type) => Live(type) is { isActiveUI: true };

    /// <summary>What lies above all scenes is built anew: its words are in the old language.</summary>
    public static void Renew() => root?.Clear();

    public static void ShowNewDay()
    {
        foreach (var screen in (baseUI?[])[FullScreen, .. popups])
            if (screen is { isActiveUI: true }) screen.OnNewDay();
    }

    /// <summary>What lies beneath the popups: the open full screen, else the lobby.</summary>
    static baseUI? FullScreen => Live(UI_TYPE.TopBarUI) is TopbarUI bar ? bar.CurrentScene ?? bar.mainscene : null;

    public static void CloseAllPopup()
    {
        foreach (var popup in popups.ToArray()) popup.Close();
    }

    /// <summary>On the way to the title: what the old session still asks or shows above all scenes goes unanswered.</summary>
    public static void DropMessages()
    {
        foreach (var shown in Canvas.Children.ToArray())
            if (shown.On && shown.Get<baseUI>() is not { eSubType: UI_SUBTYPE.DEFAULT }) shown.Destroy();
        CanBackButton = true;
    }

    static baseUI? Live(UI_TYPE type) => screens.TryGetValue(type, out var screen) && screen.Alive() ? screen : null;

    // ---- the ways back ----

    internal static void AddBack(baseUI popup)
    {
        popups.Remove(popup);
        popups.Insert(popups.FindLastIndex(other => Height(other) <= Height(popup)) + 1, popup);

        // A question above all scenes stays on top of what opens beneath it.
        static int Height(baseUI popup) => popup.Node.Parent is var canvas && canvas == root ? int.MaxValue : canvas!.Index;
    }

    internal static void DeleteBack(baseUI popup)
    {
        if (popups.Count > 0 && popups[^1] == popup) covered = true;
        popups.Remove(popup);
    }

    /// <summary>Remembers a full screen that leads deeper, so that Back returns to it.</summary>
    public static void AddSubSceneBack(baseUI screen)
    {
        if (GetPreviousSceneInfo() != screen) scenes.Add(screen);
    }

    public static void DeleteSubSceneBack(baseUI screen)
    {
        if (GetPreviousSceneInfo() == screen) scenes.RemoveAt(scenes.Count - 1);
    }

    /// <summary>
    /// It opens anew, perhaps with another heroine: Back must not lead to it a second time, nor from the festival to its parts.
    /// </summary>
    internal static void ForgetSubScene(baseUI screen) =>
        scenes.RemoveAll(other => other == screen || screen is EventMainUI && other is EventPartUI);

    public static baseUI? GetPreviousSceneInfo() => scenes.Count > 0 ? scenes[^1] : null;

    public static baseUI? GetBackSubScene()
    {
        var screen = GetPreviousSceneInfo();
        if (screen != null) scenes.RemoveAt(scenes.Count - 1);
        return screen;
    }

    /// <summary>Forgets all ways back when the scene changes. Messages above all scenes stay closable.</summary>
    public static void ClearBackList()
    {
        popups.RemoveAll(popup => popup.Node.Parent != root);
        ClearSubScenes();
    }

    /// <summary>From home no full screen leads back.</summary>
    public static void ClearSubScenes()
    {
        while (GetBackSubScene() is { } screen) if (screen.Alive()) screen.Close();
    }

    /// <summary>The back key closes the top popup, else leaves the full screen, else asks whether to quit.</summary>
    public static void OnBackButton()
    {
        if (!CanBackButton || IsBlocked) return;
        if (popups.Count > 0)
        {
            // Cards being drawn and boxes being opened close by their own buttons only.
            var top = popups[^1];
            if (top.eType is not (UI_TYPE.SummonResultPopup or UI_TYPE.BoxOpenPopup)) top.Leave();
        }
        else if (Live(UI_TYPE.TopBarUI) is TopbarUI { CurrentScene: { } screen }) screen.Leave();
        else ShowTopOKCancelPupUp(StringTBL.GetData(Texts.QuitQuestion), GameEnd);
    }

    /// <summary>Something covers everything that the back key could mean.</summary>
    static bool IsBlocked => IsShown(UI_TYPE.InGameLoadingUI) || IsShown(UI_TYPE.LoadingUI)
        || IsShown(UI_TYPE.LoadingUIEx) || IsShown(UI_TYPE.TutorialUI) || IsShown(UI_TYPE.ConnectionUI)
        || IsShown(UI_TYPE.SpinnerUI);

    public static void GoToHome() => (ShowUI(UI_TYPE.TopBarUI) as TopbarUI)?.OnHome();

    /// <summary>Ends the program; set by it.</summary>
    public static Action Quit { get; set; } = () => { };

    public static void GameEnd()
    {
        Logger.N("The player leaves the game");
        Quit();
    }

    // ---- messages ----

    /// <param name="final">The session ends with the answer: no later message may take its place.</param>
    public static void ShowOKPupUp(string text, Action? onClose = null, bool final = false) =>
        Get<PopupOk>(UI_TYPE.PopupOk).Set(text, onClose, final);

    public static void ShowTopOKPupUp(string text, Action? onClose = null) => Get<PopupOk>(UI_TYPE.TopPopupOk).Set(text, onClose);

    /// <summary>A message about gold, rubies or an item. Other rewards have none, and end the one on show.</summary>
    public static void ShowRewardPopup(REWARD_ITEM_TYPE kind, long value, string text)
    {
        if (kind is REWARD_ITEM_TYPE.GOLD or REWARD_ITEM_TYPE.RUBY or REWARD_ITEM_TYPE.RUBY_FREE)
            Get<PopupOk>().SetEx(text, $"{value:n0}", icon: Icons.Of(kind, 0));
        else if (kind == REWARD_ITEM_TYPE.ITEM) ShowOKPupUp(text);
        else CloseUI(UI_TYPE.PopupOk);
    }

    public static void ShowOKCancelPupUp(string text, Action? onOk = null, Action? onCancel = null) =>
        Get<PopupOkCancel>(UI_TYPE.PopupOkCancel).Set(text, onOk, onCancel);

    public static void ShowTopOKCancelPupUp(string text, Action? onOk = null, Action? onCancel = null) =>
        Get<PopupOkCancel>(UI_TYPE.TopPopupOkCancel).Set(text, onOk, onCancel);

    /// <summary>A line that passes by itself.</summary>
    public static void ShowShortMessage(string text) => Get<ShortMessageUI>().Apply(text);

    public static void ShowSpinner() => ShowUI(UI_TYPE.SpinnerUI);
    public static void HideSpinner() => CloseUI(UI_TYPE.SpinnerUI);

    // ---- every frame ----

    /// <summary>The top popup has gone since the last frame.</summary>
    static bool covered;

    sealed class Watch : Component, IUpdate, ILateUpdate
    {
        /// <summary>A slip of the finger must not end a mini-game: there the key does nothing.</summary>
        public void Update()
        {
            if (Keys.Take(Key.Back) && Stage.Scene.Name != "MiniGameScene") OnBackButton();
            if (Keys.Take(Key.Enter) && popups is [.., PopupOk message]) message.OnEnterKey();
        }

        /// <summary>What lies on top now shows its current state: late, since one popup often makes room for the next.</summary>
        public void LateUpdate()
        {
            if (!covered) return;
            covered = false;
            var top = popups.Count > 0 ? popups[^1] : FullScreen;
            if (top is { isActiveUI: true }) top.OnReveal();
            IssueMark.CheckAll();
        }
    }
}
