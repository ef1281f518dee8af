/*
 * Builds the frame that TopbarUI switches and fills: a top bar with profile and purses, a row of
 * goods slots and a bottom menu. Load runs Layout once, before Created, which already writes to
 * the labels, slots and buttons made here. ShowGroups later turns the three groups on or off, and
 * Apply fills the purses. A touch on a menu button runs Press, which ends in Mark when the choice
 * is new; Mark also runs when the current screen changes by other ways.
 */
namespace Nivra.Game;

public sealed partial class TopbarUI
{
    /// <summary>
    /// Indexed by the value of botMenu, 0 to 4; None is 5 and has no slot here.
    /// </summary>
    readonly MenuButton[] menu = new MenuButton[5];
    /// <summary>
    /// Made before Layout, which only places them; SetGoodsGroup hides all three, then sets up
    /// those a screen needs.
    /// </summary>
    readonly UI_GoodsInfo[] goods = [new(), new(), new()];
    Node defaultGroup = null!, botGroup = null!, goodsGroup = null!;
    Label cash = null!, gold = null!;
    UI_UserProfile profile = null!;

    protected override void Layout(Node root)
    {
        root.Add(
            defaultGroup = Group(Place.Top(Style.TopBar),
                Picture("panels/top_bar", Place.Fill()),
                profile = new UI_UserProfile(() => GlobalUI.Get<UserProfilePopup>().Apply()).At(Place.TopLeft(8, 4, 296, 80)),
                Purse(Place.TopRight(212, 20, 176, 48), "items/gold_coin", out gold, ExplainGold),
                Purse(Place.TopRight(8, 20, 188, 48), "items/ruby", out cash, ExplainRuby, OnShopRuby)),
            goodsGroup = Row(Place.TopRight(16, 16, 512, 48), gap: 16, align: 1, parts: [goods[0], goods[1], goods[2]]),
            botGroup = Group(Place.Bottom(Style.Menu), Picture("panels/bottom_bar", Place.Fill())));

        (defaultGroup.Name, botGroup.Name, goodsGroup.Name) = ("DefaultGroup", "BotMenuGroup", "GoodsGroup");
        Entry(botMenu.Character, "menu/cards", Texts.Heroines);
        Entry(botMenu.Summon, "menu/summon", Texts.Summon);
        Entry(botMenu.Main, "menu/lobby", Texts.Lobby);
        Entry(botMenu.ItemInven, "menu/bag", Texts.Bag);
        Entry(botMenu.Contents, "menu/world_map", Texts.Adventure);
        var opener = ContentsManager.OpenerOf(CONTENT_OPEN_STAGE_TYPE.SUMMON_AND_LOBBY_BUTTON);
        // Has to follow the Summon entry, since ButtonOf reads the slot of menu that Entry fills.
        ButtonOf(botMenu.Summon).Add(new ContentsLock(opener, small: true));
    }

    void Entry(botMenu button, string icon, Words name)
    {
        var i = (int)button;
        // Each button takes a fifth of the width by its number: ItemInven is 3, so it spans .6 to
        // .8. A sixth button needs a new divisor and a longer array.
        var share = new Place(new(i / 5f, 0), new((i + 1) / 5f, 1), new(.5f, .5f), default, default);
        botGroup.Add(menu[i] = new MenuButton(icon, name, () => Press(button), () => Waits(button)).At(share));
    }

    void Mark(botMenu button)
    {
        // Only records and shows the choice, opening nothing, so ChangeScene can call it for a
        // screen that is already open. With None no index matches and all buttons go dark.
        Selected = button;
        for (var i = 0; i < menu.Length; i++) menu[i].Select(i == (int)button);
    }

    /// <summary>A currency with its amount, and a plus where it can be bought.</summary>
    static Node Purse(Place at, string icon, out Label amount, Action explain, Action? buy = null)
    {
        // The amount starts empty until Apply writes it; its right margin grows from 16 to 48 to
        // clear the plus.
        var purse = Pressable(at, explain,
            Picture("panels/currency_pill", Place.Fill()),
            Picture(icon, Place.MiddleLeft(-4, 0, 52, 52), Fit.Contain),
            amount = Strong("", Place.Fill(left: 48, right: buy == null ? 16 : 48), align: Align.Right)).Node;
        if (buy != null) purse.Add(IconButton("buttons/plus", Place.MiddleRight(-2, 0, 44, 44), buy));
        return purse;
    }

    /// <summary>One of the five ways: the selected one stands out of the bar.</summary>
    sealed class MenuButton : Component
    {
        readonly Node ground, icon;
        readonly Label name;

        public MenuButton(string sprite, Words text, Action press, Func<bool> waits)
        {
            Node.Add(Pressable(Place.Fill(), press,
                ground = Picture("buttons/menu_tab_on", Place.Fill(top: 4)),
                icon = Picture(sprite, Place.At(0, 14, 72, 72), Fit.Contain),
                name = Strong(text, Place.Bottom(32, up: 8, side: 8), 22),
                Dot = new IssueMark(waits).At(Place.TopRight(16, 12, 28, 28))));
        }

        public IssueMark Dot { get; }

        public void Select(bool on)
        {
            ground.On = on;
            name.Color = on ? Style.Cream : Style.Faint;
            // Mark calls this for all buttons, so targets are absolute: repeating a state leaves
            // the icon at 14 or 22, never further.
            icon.MoveTo(new(0, on ? 22 : 14), .2).Ease(Ease.OutBack).RealTime();
            icon.ScaleTo(on ? 1.15f : 1, .2).Ease(Ease.OutBack).RealTime();
        }
    }
}
