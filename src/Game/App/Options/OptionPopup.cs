using Nivra.Server;

namespace Nivra.Game;

/// <summary>Sound, picture, language, account and news. One hears and sees a change at once; it lasts when it is saved.</summary>
public sealed partial class OptionPopup : baseUI
{
    static readonly int[] frames = [50, 40, 30];

    (float Music, float Effect, float Voice) before;
    bool saved;

    public override void Sample() => Apply();

    static bool IsLinked => PlayerData.I.IsGetLoginType("google");

    public void Apply()
    {
        before = (GameOption.BGMVolume, GameOption.EffectVoluem, GameOption.VoiceVoluem);
        saved = false;
        tabs.Selected = 0;
        OnTab(0);
        ShowSwitches();
        sound.Show();
        quality.Selected = GameOption.LowMode ? 1 : 0;
        frame.Selected = Array.IndexOf(frames, GameOption.Frame) is >= 0 and var known ? known : frames.Length - 1;
        language.Selected = (int)GameOption.Language;
        (user.Text, number.Text) = (PlayerData.I.UserID, Say(Texts.Player, PlayerData.I.UserIndex));
        link.SetButtonActive(!IsLinked);
        link.Text = StringTBL.GetData(IsLinked ? Texts.AccountLinked : Texts.LinkAccount);
        Open();
    }

    void OnTab(int page)
    {
        (baseObj.On, etcObj.On) = (page == 0, page == 1);
        if (page == 1) ShowSwitches();
    }

    void ShowSwitches()
    {
        skill.SetSilently(GameOption.bSkillEffect);
        projectile.SetSilently(GameOption.bProjectile);
        reward.SetSilently(GameOption.bRewardPush);
        contents.SetSilently(GameOption.bEnableContentsPush);
        adverts.SetSilently(GameOption.bEnableAdPush);
        night.SetSilently(GameOption.bEnableAdNightPush);
        ShowNews();
    }

    // ---- news: offers belong to the news, and those at night to the offers ----

    void ShowNews()
    {
        if (!contents.On) adverts.SetSilently(false);
        if (!adverts.On) night.SetSilently(false);
        (adverts.Enabled, night.Enabled) = (contents.On, adverts.On);
        (adverts.Node.Grey, night.Node.Grey) = (!adverts.Enabled, !night.Enabled);
    }

    // ---- leaving ----

    void OnOk()
    {
        (GameOption.LowMode, GameOption.Frame) = (quality.Selected == 1, frames[frame.Selected]);
        (GameOption.bSkillEffect, GameOption.bProjectile, GameOption.bRewardPush) = (skill.On, projectile.On, reward.On);
        GameOption.SaveOption();
        GameBaseManager.SetPush(contents.On, adverts.On, night.On);
        saved = true;
        Leave();
        if (World.Settings is DeviceSettings { Fault: { } fault } && AccountsFile.Advice(fault, Boot.Data) is { } advice)
            GlobalUI.ShowOKPupUp(advice);
    }

    /// <summary>Without saving everything sounds as before; only muting lasts.</summary>
    protected override void OnClosed()
    {
        if (!saved) (GameOption.BGMVolume, GameOption.EffectVoluem, GameOption.VoiceVoluem) = before;
        SoundManager.SetVolumes();
    }

    void OnLanguage(int chosen) => GlobalUI.ShowOKCancelPupUp(StringTBL.GetData(Texts.LanguageQuestion), () =>
    {
        GameOption.Language = (LANGUAGE)chosen;
        GameOption.SaveOption();
        GlobalUI.Renew();
        SceneManager.ChangeScene("IntroScene");
    }, () => language.Selected = (int)GameOption.Language);

    void OnNotice()
    {
        GlobalUI.Get<NoticeExPopup>().Apply();
        Leave();
    }

    /// <summary>Without a page for them, the terms are those that the title showed.</summary>
    static void OnTerms()
    {
        if (Links.Terms == "") TermsPopup.Read();
        else Links.Open(Links.Terms);
    }

    /// <summary>Under the title's other button a new game begins, and he would believe his own lost.</summary>
    static void OnLogOut() => GlobalUI.ShowOKCancelPupUp(
        Say(Texts.LogOutQuestion, Say(IsLinked ? Texts.AsAccount : Texts.AsGuest)), GameBaseManager.Logout);

    static void OnDelete() => GlobalUI.ShowOKCancelPupUp(StringTBL.GetData(Texts.DeleteQuestion), GameBaseManager.Withdraw);
}
