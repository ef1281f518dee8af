namespace Nivra.Game;

/// <summary>Pages outside the game. Whoever publishes it names them in the settings; it comes without any.</summary>
public static class Links
{
    public static string CustomerService => Setting("CustomerServiceURL");
    public static string Facebook => Setting("FacebookURL");
    public static string Twitter => Setting("TwitterURL");
    public static string Discord => Setting("DiscordURL");
    public static string Terms => ByLanguage("TermsURL");
    public static string Privacy => ByLanguage("PrivacyURL");

    /// <summary>People meet in the language of their machine, whichever they play in.</summary>
    public static string Community => Setting(Device.Language == "ko" ? "CommunityURL_KOR" : "CommunityURL");

    /// <summary>In the system's browser; without an address the player is told so.</summary>
    public static void Open(string address)
    {
        if (address == "") GlobalUI.ShowShortMessage(Say(Texts.NoSuchPage));
        else Device.Open(address);
    }

    static string Setting(string name) => World.Settings.Get(name, "");
    static string ByLanguage(string name) => Setting(GameOption.Language == LANGUAGE.KOR ? name + "_KOR" : name);
}
