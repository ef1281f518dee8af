namespace Nivra.Game;

/// <summary>Where battles are shown. By then they are computed, and their outcome is reported before the first blow.</summary>
public sealed partial class BattleScene : SceneRoot
{
    const double Fast = 1.5;

    /// <summary>Seconds of "ready", of "fight", and between the last blow and the result.</summary>
    const float Ready = 1, Fight = 2, Farewell = 1;

    const int SingleArenaGround = 1, TeamArenaGround = 2, ArenaAir = 1001;

    /// <summary>The arena has music of its own, a different one each time.</summary>
    static readonly string[] arenaMusic =
    [
        "snd_bgm_stage_05b", "snd_bgm_stage_03b", "snd_bgm_dungeon_06", "snd_bgm_stage_02b", "snd_bgm_dungeon_01",
    ];

    readonly Scenery ground = new();
    readonly EffectBG drift = new();
    BattleField field = null!;
    BattleSceneUI hud = null!;
    BattleManager? battle;
    Node canvas = null!;

    protected internal override IEnumerable<float> Build(Node canvas)
    {
        this.canvas = canvas;
        var mode = SceneManager.m_GameMode;
        BattleSimulator.I.Start(mode);
        yield return .3f;
        // Four at a time fit into a frame, and a defeat doesn't load much longer than a victory.
        foreach (var (i, _) in Advice.Prepare(mode).Index()) if (i % 4 == 3) yield return .3f;

        var cut = new SkillCut().At(Place.Fill());
        canvas.Add(
            new Reserve(SkillCut.Window),
            ground,
            drift,
            field = new BattleField(mode),
            cut,
            hud = new BattleSceneUI { Skipped = Skip, Hurried = Hurry });
        if (BattleSimulator.I.RoundRecordList.Count == 0) yield break;
        foreach (var share in Prepare()) yield return .3f + .5f * share;

        battle = new BattleManager(new Replay(BattleSimulator.I.RoundRecordList, mode), field, hud, cut)
        {
            EnemiesCame = SetEnvironment, Ended = EndBattle,
        };
        canvas.Attach(battle);
        battle.InitGame();
    }

    /// <summary>Reads pictures and sounds ahead: the first blow of each kind would stumble over them.</summary>
    static IEnumerable<float> Prepare()
    {
        var fighters = BattleSimulator.I.RoundRecordList[0].battleStatsRecordList;
        Assets.Prepare("effects/spark");
        foreach (var fighter in fighters) Assets.Prepare(Icons.Model(fighter.CardData.SkinID));
        for (var i = 0; i < fighters.Count; i++)
        {
            var who = fighters[i].CardData;
            _ = Assets.Puppet(Icons.Model(who.SkinID))?.Picture.Texture;
            BattleSounds.Prepare(who);
            yield return .6f * i / fighters.Count;
        }
        _ = Assets.Sprite("effects/spark")?.Picture.Texture;
        var sounds = BattleSounds.Common;
        for (var i = 0; i < sounds.Length; i++)
        {
            Sounds.Prepare(sounds[i]);
            if (i % 4 == 3) yield return .6f + .4f * i / sounds.Length;
        }
    }

    protected override void Start()
    {
        GlobalUI.CloseUI(UI_TYPE.InGameLoadingUI);
        GlobalUI.Get<GameEndUI>().CheckGetStageReward();
        if (battle == null) GlobalUI.ShowOKPupUp(StringTBL.GetData(Texts.NoBattle), GameExit);
        else BattleReport.Send(SceneManager.m_GameMode, Reported);
    }

    void Reported(bool worked)
    {
        if (worked) this.Run(coStart());
        else this.Run(coRefused());
    }

    /// <summary>The player reads why, then returns to the lobby.</summary>
    IEnumerable<Wait> coRefused()
    {
        yield return Wait.Until(() => GlobalUI.BackList.Count == 0);
        GameExit();
    }

    IEnumerable<Wait> coStart()
    {
        yield return Wait.For(hud.Announce(StringTBL.GetData(Texts.Ready), Ready));
        Sounds.Play("snd_ui_battle_start");
        hud.Shout(StringTBL.GetData(Texts.Fight), Fight, field.Clash);
        yield return Wait.For(Fight);
        SetSpeed();
        battle!.StartGame();
    }

    void SetSpeed() => field.Impact.Speed = GameOption.bAuto2XPlay ? Fast : 1;

    /// <summary>Ready, fight and the pauses between rounds take their time.</summary>
    void Hurry()
    {
        if (battle is not { State: BattleManager.eBattleState.Play }) return;
        GameOption.bAuto2XPlay = !GameOption.bAuto2XPlay;
        hud.ShowSpeed();
        SetSpeed();
    }

    /// <summary>Only in strategy do the winners move on; elsewhere all rounds are fought where the first one was.</summary>
    void SetEnvironment(LineUp enemies)
    {
        if (ground.Sprite != "" && SceneManager.m_GameMode != eGameMode.Strategy) return;
        if (enemies.MonsterSet is { } set) SetEnvironment(set.bgNum, set.bgEffectNum, set.bgmName);
        else SetEnvironment(ArenaManager.I.arenaType == eArenaType.team ? TeamArenaGround : SingleArenaGround, ArenaAir,
            arenaMusic[Time.Random.Next(arenaMusic.Length)]);
    }

    void SetEnvironment(int place, int air, string music)
    {
        ground.Sprite = $"tex_model_bg{place}";
        drift.Show(air);
        Sounds.Music(music);
    }

    void Skip() => battle?.Skip();

    void EndBattle()
    {
        var won = IsWon();
        field.Impact.Speed = 1;
        field.Cheer(won);
        field.Node.FadeTo(0, .2).Delay(Farewell - .2);
        hud.Node.FadeTo(0, .2).Delay(Farewell - .2);
        this.Later(Farewell, () =>
        {
            Sounds.Music("");
            hud.Node.Hide();
            field.Node.Hide();
            GlobalUI.Get<GameEndUI>().GameEnd(won);
        });
    }

    /// <summary>Training always ends well.</summary>
    static bool IsWon()
    {
        if (SceneManager.m_GameMode == eGameMode.Pvp)
        {
            var (results, rounds) = (ArenaManager.I.m_TeamBattleResults, BattleSimulator.I.RoundRecordList);
            for (var i = 0; i < results.Length; i++) results[i] = i < rounds.Count && rounds[i].roundResult == eBattleResult.Win;
        }
        return SceneManager.m_GameMode == eGameMode.TrainingCenter || BattleSimulator.I.BATTLE_RESULT == eBattleResult.Win;
    }

    /// <summary>Back to the lobby.</summary>
    public void GameExit()
    {
        Sounds.Stop(Channel.Effect, fade: .3);
        SceneManager.ChangeScene("MainScene");
    }

    public static void ShowStarRewardPopup(REWARD_ITEM_TYPE type, int count) =>
        GlobalUI.Get<PopupOk>().SetEx(Say(Texts.StarRewardEarned), $"{count:n0}", null, Icons.Of(type, 0));

    /// <summary>Makes room for a story.</summary>
    public void HideScene() => canvas.Hide();
}
