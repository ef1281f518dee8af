namespace Nivra.Game;

/// <summary>One level after the other, each against several groups at once, until the progress falls back.</summary>
public sealed class SubjugationUI : baseUI, IUpdate
{
    readonly OpponentTeam opponents = new();
    readonly RewardRow rewards = new(4);
    readonly Node[] marks = new Node[5], lights = new Node[5];
    readonly CustomTimer minute = new();
    Node container = null!;
    Label levelText = null!, remainText = null!, resetLevelText = null!;
    InstantBattleUI battle = null!;
    SubjugationReferenceData? level;
    int[] sets = [];
    int wave;
    bool isAllClear;

    static SubjugationManager Hunt => SubjugationManager.I;
    static bool NeedsAdvert => Hunt.m_ToDayPlayCount >= SubjugationManager.ToDayMaxPlayCount + Hunt.m_AdCount;

    protected override void Layout(Node root)
    {
        for (var i = 0; i < marks.Length; i++)
            marks[i] = Group(Place.At(0, 0, 28, 28), new Box { Color = Style.Shade, Radius = 14 }.At(Place.Fill()),
                lights[i] = new Box { Color = Style.Gold, Radius = 10 }.At(Place.Fill(4, 4, 4, 4)));
        root.Add(Page(Texts.Hunt, Leave, scene: "places/moor", parts: [container = Group(Place.Fill(),
            Dusk(520),
            Group(Place.TopMiddle(0, 0, 320, 56), Picture("panels/dark_panel", Place.Fill()),
                levelText = Text("", Place.Fill(16, 0, 16, 0), 28, color: Style.Gold)),
            Group(Place.Bottom(464, up: 528),
                new Image("shine/glow") { Color = Style.Night }.At(Place.At(0, 0, 840, 640)),
                opponents.At(Place.At(0, 16, 400, OpponentTeam.Height)),
                IconButton("buttons/arrow_left", Place.MiddleLeft(16, 0, 64, 64), () => NextMonsterSet(-1)),
                IconButton("buttons/arrow_right", Place.MiddleRight(16, 0, 64, 64), () => NextMonsterSet(1)),
                Row(Place.Bottom(28), gap: 10, parts: marks)),
            Text(Texts.Rewards, Place.Bottom(32, up: 428)),
            Panel(Place.Bottom(144, up: 276, side: 16), rewards.At(Place.Fill())),
            remainText = Text("", Place.Bottom(36, up: 216), color: Style.Gold),
            resetLevelText = Text("", Place.Bottom(32, up: 184), Style.Small, color: Style.Faint),
            battle = new InstantBattleUI(OnClickBattle).At(Place.BottomMiddle(0, 48, 480, 108)))]));
        opponents.Node.Scale = new(1.25f);
    }

    public override void Sample() => Apply();

    /// <param name="ready">Goes on to the next battle at once.</param>
    public void Apply(bool ready = false)
    {
        container.Hide();
        Open();
        NetManager.SetSubjugationInfo(worked =>
        {
            if (!worked) return;
            UpdateContent();
            if (ready) OnClickBattle();
        });
    }

    void UpdateContent()
    {
        var next = SubjugationTBL.GetData(Hunt.m_LastIndex + 1);
        isAllClear = next == null;
        level = next ?? SubjugationTBL.GetEndData();
        if (level == null) return;
        container.Show();
        levelText.Text = Say(Texts.HuntLevel, level.ReferenceID);
        sets = [.. level.MonsterSet.Where(set => set > 0)];
        rewards.Show(level.dropItems);
        for (var i = 0; i < marks.Length; i++) marks[i].On = i < sets.Length;

        // Heroines in teams that don't fight at this level are free for the others.
        for (var deck = DECK_INDEX.E_SUBJUGATION_1 + sets.Length; deck <= DECK_INDEX.E_SUBJUGATION_5; deck++)
            if (DeckManager.I.GetDeckCardCount(deck) > 0)
            {
                DeckManager.I.ClearDeck(deck);
                DeckManager.SaveContentsUseDeck(deck, new int[DeckManager.Places]);
            }
        wave = 0;
        NextMonsterSet(0);
        ShowReset();
        ShowBattle();
    }

    void NextMonsterSet(int by)
    {
        wave = (wave + by + sets.Length) % sets.Length;
        opponents.Show(eGameMode.Subjugation, sets[wave]);
        for (var i = 0; i < marks.Length; i++) lights[i].On = i == wave;
    }

    void ShowReset()
    {
        remainText.Text = Say(Texts.TimeLeft, UIUtil.GetTimeMin(Hunt.m_ResetRemainTime));
        resetLevelText.Text = Say(Texts.FallsBackTo, Math.Max(Hunt.m_ResetIndex, SubjugationTBL.GetStartData()?.ReferenceID ?? 1));
    }

    public void Update()
    {
        if (!minute.CheckTime(60)) return;
        Hunt.m_ResetRemainTime = Math.Max(0, Hunt.m_ResetRemainTime - 60);
        ShowReset();
    }

    void ShowBattle()
    {
        var most = SubjugationManager.ToDayMaxPlayCount;
        battle.SetInstantBattle(isAllClear ? "MAX LEVEL" : $"{most + Hunt.m_AdCount - Hunt.m_ToDayPlayCount}/{most}");
        battle.SetButtonActive(!isAllClear);
        battle.Advert = !isAllClear && NeedsAdvert;
    }

    void OnClickBattle()
    {
        if (isAllClear || level == null) return;
        if (!NeedsAdvert)
        {
            OnBattle();
            return;
        }
        World.Platform.ShowRewardedAd(() => NetManager.ViewAdsReward(ADS_REWARD_TYPE.E_ADD_SUBJUGATION_CNT, 0, 0, worked =>
        {
            if (!worked) return;
            ShowBattle();
            OnBattle();
        }));
    }

    void OnBattle()
    {
        GlobalUI.AddSubSceneBack(this);
        Hunt.m_SubjugationReferenceData = level;
        GlobalUI.Get<BattleReadyUI>().ApplyFromSubjugation(level!, "places/moor", $"{Say(Texts.Hunt)} - LEVEL {level!.ReferenceID}");
    }
}
