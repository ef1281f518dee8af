namespace Nivra.Game;

/// <summary>
/// Frames every full screen: who the player is and what he owns above, five ways on below. Knows which full screen is current
/// and leads back from it.
/// </summary>
public sealed partial class TopbarUI : baseUI, IUpdate
{
    const int Stardust = 100001, StarSeed = 100002, Splinters = 110010;

    public enum botMenu { Character, Summon, Main, ItemInven, Contents, None }

    public botMenu Selected { get; private set; } = botMenu.None;

    (int, long, int) shown;

    /// <summary>Nothing while the lobby shows.</summary>
    public baseUI? CurrentScene { get; private set; }

    /// <summary>The lobby, once it is there.</summary>
    public MainSceneUI? mainscene { get; set; }

    protected override void Created()
    {
        Apply();
        SetGoodsGroup(UI_TYPE.NONE);
        OnHome();
    }

    public override void Sample() => OnEnter();

    public void Apply()
    {
        var player = PlayerData.I;
        shown = (player.Cash, player.Gold, player.Exp);
        cash.Text = UIUtil.GetValueToString(player.Cash);
        gold.Text = UIUtil.GetValueToString(player.Gold);
        profile.Setup();
        PlayerState.LightTodaysModes();
    }

    /// <summary>Replies change what the player owns; nobody has to tell the bar.</summary>
    public void Update()
    {
        if (shown != (PlayerData.I.Cash, PlayerData.I.Gold, PlayerData.I.Exp)) Apply();
    }

    // ---- the current screen ----

    /// <summary>Makes a newly opened screen the current one; anything but a full screen brings the lobby back.</summary>
    public void ChangeScene(baseUI screen)
    {
        Node.Show();
        if (screen == CurrentScene) return;
        GlobalUI.ForgetSubScene(screen);
        var before = CurrentScene;
        CurrentScene = screen.eSubType == UI_SUBTYPE.SUBSCENE ? screen : null;
        if (before.Alive()) before.Close();
        else if (CurrentScene != null && mainscene.Alive()) mainscene.Close();
        if (CurrentScene == null && mainscene.Alive()) mainscene.Apply();
        CheckBotMenu();
        Mark(ButtonOf(screen.eType) ?? Selected);
    }

    /// <summary>The way out of a full screen: to the one that led there, else home.</summary>
    public void OnBack(baseUI screen)
    {
        if (!screen.OnExit() || screen != CurrentScene) return;
        if (GlobalUI.GetBackSubScene() is not { } before)
        {
            OnHome();
            return;
        }
        CurrentScene = before;
        before.OnEnter();
        before.OnReturn();
        CheckBotMenu();
        Mark(ButtonOf(before.eType) ?? Selected);
    }

    public void OnHome()
    {
        if (CurrentScene is { } screen && screen.Alive()) screen.Close();
        CurrentScene = null;
        ShowGroups(bar: true, menu: true, goods: false);
        GlobalUI.ClearSubScenes();
        if (mainscene.Alive()) mainscene.OnEnter();
        Mark(botMenu.Main);
    }

    // ---- what is shown ----

    /// <summary>Which parts of the bar the current screen leaves room for.</summary>
    public void CheckBotMenu()
    {
        if (CurrentScene is { } screen)
            ShowGroups(bar: screen.Above == Above.Bar, menu: screen.HasMenu, goods: screen.Above == Above.Goods);
    }

    void ShowGroups(bool bar, bool menu, bool goods) => (defaultGroup.On, botGroup.On, goodsGroup.On) = (bar, menu, goods);

    /// <summary>Leaves the screen beneath to be looked at.</summary>
    public void HideMode(bool hide)
    {
        if (hide) ShowGroups(false, false, false);
        else if (CurrentScene == null) ShowGroups(bar: true, menu: true, goods: false);
        else CheckBotMenu();
    }

    // ---- the bottom menu ----

    /// <summary>The player pressed a button of the menu; popups make room first, and no way leads back any more.</summary>
    void Press(botMenu button)
    {
        GlobalUI.CloseAllPopup();
        if (button != Selected) GlobalUI.ClearSubScenes();
        OnClick_BotMenu((int)button);
    }

    /// <summary>Opens a button's screen; the selected one stays as it is.</summary>
    public void OnClick_BotMenu(int index)
    {
        if (index == (int)Selected) return;
        Mark((botMenu)index);
        switch (Selected)
        {
            case botMenu.Character: GlobalUI.Get<InventoryUI>().Apply(); break;
            case botMenu.Summon:
                World.Platform.Note("MAIN_SUMMON");
                GlobalUI.Get<SummonListUI>().Apply();
                break;
            case botMenu.Main: OnHome(); break;
            case botMenu.ItemInven: GlobalUI.Get<ItemInventoryUI>().Apply(0); break;
            case botMenu.Contents: GlobalUI.Get<ContentsListUI>().Apply(); break;
        }
    }

    static botMenu? ButtonOf(UI_TYPE type) => type switch
    {
        UI_TYPE.CardInventoryUI => botMenu.Character,
        UI_TYPE.SummonListUI => botMenu.Summon,
        UI_TYPE.ItemInventoryUI => botMenu.ItemInven,
        UI_TYPE.ContentsListUI or UI_TYPE.StageReadyUI => botMenu.Contents,
        _ => null,
    };

    /// <summary>Where a new player is led.</summary>
    public Node ButtonOf(botMenu button) => menu[(int)button];

    /// <summary>The red dot of a button.</summary>
    static bool Waits(botMenu button) => button switch
    {
        botMenu.Character =>
            IssueManager.IssueCheck(eIssueMarkMenuType.Character) || IssueManager.IssueCheck(eIssueMarkMenuType.Nivra),
        botMenu.Summon =>
            ContentsManager.IsReached(CONTENT_OPEN_STAGE_TYPE.SUMMON_AND_LOBBY_BUTTON) && IssueManager.SummonIssueCheck(),
        botMenu.ItemInven => IssueManager.IssueCheck(eIssueMarkMenuType.Inventory),
        botMenu.Contents => IssueManager.IssueCheck(eIssueMarkMenuType.Contents),
        _ => false,
    };

    public void SetBottomIssueMark(int button) => menu[button].Dot.IssueCheck();

    // ---- currencies ----

    /// <summary>Fills the slots with what the screen spends.</summary>
    /// <param name="what">The page, element, banner, shop or aide that the screen shows.</param>
    public void SetGoodsGroup(UI_TYPE screen, object? what = null)
    {
        foreach (var slot in goods) slot.Node.Hide();
        switch (screen, what)
        {
            case (UI_TYPE.PlayerInfoUI, InfoMenu.Equip): Ruby(0); break;
            case (UI_TYPE.PlayerInfoUI, InfoMenu.Grow) or (UI_TYPE.TrainingUI, _):
                Item(0, StarSeed);
                Item(1, Stardust);
                Gold(2);
                break;
            case (UI_TYPE.SummonListUI, int banner) when SummonListTBL.GetData(banner) is { } row:
                Ruby(0);
                Item(1, row.nCostItemID);
                break;
            case (UI_TYPE.AideInfoUI, AideData aide) when ExpAideTBL.GetData(1) is { } cost:
                var material = cost.costItem_ID[(int)aide.BaseData.Property - 1];
                for (var i = 0; i < 3; i++) Item(i, material + 20 - 10 * i);
                break;
            case (UI_TYPE.AttributeDungeonListUI, PROPERTY element):
                for (var i = 0; i < 3; i++) Item(i, Splinters + 10 * i + (int)element);
                break;
            case (UI_TYPE.EventDungeonUI, _):
                Ruby(0);
                Gold(1);
                break;
            case (UI_TYPE.TradeShopUI, TradeShopType shop):
                Ruby(0);
                if (shop is TradeShopType.ExchangeShop or TradeShopType.RandomShop) Gold(1);
                else if (CoinOf(shop) is { } coin) Item(2, coin);
                break;
        }

        void Ruby(int slot) => goods[slot].Setup(REWARD_ITEM_TYPE.RUBY, 0);
        void Gold(int slot) => goods[slot].Setup(REWARD_ITEM_TYPE.GOLD, 0);
        void Item(int slot, int id) => goods[slot].Setup(REWARD_ITEM_TYPE.ITEM, id);
    }

    static int? CoinOf(TradeShopType shop) => shop switch
    {
        TradeShopType.ArenaShop => 100006,
        TradeShopType.StrategyShop => 100007,
        TradeShopType.GuildShop => 100008,
        TradeShopType.NivraShop => 100009,
        TradeShopType.AideShop => 100010,
        TradeShopType.CostumeShop => 100011,
        _ => null,
    };

    public void OnShopRuby() => GoToShop(CashShopType.Ruby);

    /// <summary>To a page of the shop, and from there back to where the player was.</summary>
    public void GoToShop(CashShopType page)
    {
        var shop = GlobalUI.Get<ShopPopup>();
        if (CurrentScene is { } screen && screen != shop)
        {
            screen.OnGoShop();
            GlobalUI.AddSubSceneBack(screen);
        }
        shop.Apply(page);
        GlobalUI.CloseAllPopup();
    }

    /// <summary>Whether the player can pay so many rubies; says so when he can't.</summary>
    public static bool CheckRuby(int cost)
    {
        if (PlayerData.I.Cash >= cost) return true;
        GlobalUI.ShowOKPupUp(StringTBL.GetData(Texts.TooFewRubies));
        return false;
    }

    /// <summary>Likewise, but shows him the way to the shop.</summary>
    public static bool CheckCost(int cost)
    {
        if (PlayerData.I.Cash >= cost) return true;
        GlobalUI.ShowOKCancelPupUp(StringTBL.GetData(Texts.GoForRubies), GlobalUI.Get<TopbarUI>().OnShopRuby);
        return false;
    }

    void ExplainGold() => ItemTips.Show(gold, new(REWARD_ITEM_TYPE.GOLD, 0, PlayerData.I.Gold), held: true);
    void ExplainRuby() => ItemTips.Show(cash, new(REWARD_ITEM_TYPE.RUBY, 0, PlayerData.I.Cash), held: true);
}
