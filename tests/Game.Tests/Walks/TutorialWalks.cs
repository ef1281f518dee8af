/*
 * Checks which lesson of the tutorial comes next, when it begins and when it is left out, after
 * restarts, skipped battles and things done without it. Resume writes an account that stands at a
 * chosen lesson with chosen stages won, and WinNextStage plays on from there. The outcome is read
 * from Group, the lesson that PlayerData points at, and IsTaught, whether the tutorial is on show;
 * a lesson can be due without being shown. Do with Tour.Follow carries out what a shown lesson
 * asks for.
 */
using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>A new player's game ends at the worst moments, and the tutorial still goes on.</summary>
public sealed class TutorialWalks() : Walk(isNew: true)
{
    const int Nerys = 2201;

    /// <summary>
    /// Accounts keep the number of a single step and not of its group, so a lesson is begun by
    /// storing its first step.
    /// </summary>
    static int FirstOf(int group) => TutorialTBL.GetDataListByGroup(group)[0].ReferenceID;
    /// <summary>
    /// Found through the current step at each use. A step without a row in the table would throw
    /// here.
    /// </summary>
    static int Group => TutorialTBL.GetData(PlayerData.I.TutorialStep)!.GroupNum;
    static bool IsTaught => GlobalUI.IsShown(UI_TYPE.TutorialUI);

    /// <summary>What a login finds when the game has ended there, with all that the stages have brought.</summary>
    void Resume(int group, int stage, int floor = 0) => Change(account =>
    {
        account.Get<Profile>().Tutorial = FirstOf(group);
        // Stages up to and including this one are won, and their drops are granted where Clear
        // answers true.
        foreach (var won in StageTBL.All.Where(row => row.ReferenceID <= stage))
            if (account.Get<Campaign>().Normal.Clear(won.ReferenceID, 0)) new Request("", [], account).Grant(won.dropItems);
        // Floor 0 means that he hasn't climbed, and the tower's entry is left as it was.
        if (floor > 0) account.Get<Campaign>().Floors[TOWER_TYPE.BASIC_TOWER] = floor;
        // Comes after the grants, so that heroines from the drops are made strong as well and the
        // next battles are won.
        foreach (var heroine in account.Get<Cards>().Heroines.Values.Where(card => card.Star > 0))
            (heroine.Star, heroine.Level) = (12, 200);
    });

    void WinNextStage()
    {
        // A lesson or reward may still cover the lobby after Resume. The stage button is then
        // called directly, not tapped, so the tests get to the map whatever the tutorial points
        // at.
        GlobalUI.CloseAllPopup();
        Stage.Scene.GetBelow<MainSceneUI>()!.onClickStage();
        Tap(Texts.SetOut);
        Tap(Texts.AutoTeam);
        Tap(Texts.SetOut);
        SkipBattle();
    }

    [Fact]
    public void TheFirstMinutesOutliveRestarts()
    {
        Tap(Texts.SkipStory);
        // A touch on the grey button leaves the keyboard where it is.
        Until(() => Keys.Focus != null, "Nobody asks for a name");
        // The only button of the popup is still grey. If this touch took the focus away, the name
        // written next would go nowhere.
        Pointer.Tap(Tour.Shown<UI_Button>(GlobalUI.Get<CreateAccountPopup>()).Single());
        Linger(.2);
        // Three letters are too few: the rule turns to the bad colour and no name is kept, so
        // after the restart he is asked again.
        Write("Rob");
        Keys.Press(Engine.Key.Enter);
        Assert.Contains(Tour.Shown<Label>(), rule => rule.Text == Kit.Say(Texts.NameRules) && rule.Color == Style.Bad);
        Restart();
        Tap(Texts.SkipStory);
        Write("Robin");
        Tap(Texts.ThatsMe);
        Restart();
        // The name has been stored before the restart, and the first lesson is waiting.
        Assert.Equal(("Robin", 1, true), (PlayerData.I.UserID, Group, IsTaught));

        // In Serin's first sentence; the map takes it up.
        Restart();
        Stage.Scene.GetBelow<MainSceneUI>()!.onClickStage();
        Do(Tour.Follow());
        Tap("buttons/arrow_down"); // it presses what it points at
        Scene("BattleScene");
        Linger(1);

        // The first battle is won for the server, but nobody has seen its end.
        Restart();
        WinNextStage();
        Assert.Equal((3, true), (Group, IsTaught));
        Assert.False(CanTap(Texts.Next), "A quick tap would pass the lesson by");
        Do(Tour.Follow());
        Scene("MainScene");
        Assert.True(IsTaught);
    }

    [Fact]
    public void ARefusedNameIsAnsweredByEnterAloneAndWrittenAnew()
    {
        var taken = Rival.All(1)[0].Name;
        var sent = 0;
        // Counts the requests and answers null, which lets them through unharmed.
        Server.Fault = _ =>
        {
            sent++;
            return null;
        };
        Tap(Texts.SkipStory);
        Until(() => Keys.Focus != null, "Nobody asks for a name");
        // Requests made until the name is asked for don't count.
        sent = 0;
        foreach (var (name, answer) in new[] { ("Admin", Texts.BadWord), (taken, 113185) })
        {
            // The refused name is still in the field; without selecting it the new one would be
            // added to it.
            Press(Engine.Key.SelectAll);
            Write(name);
            Press(Engine.Key.Enter);
            // The first Enter brings the refusal. The second comes too soon and must neither close
            // it nor send the name again; after half a second Enter does close it.
            Press(Engine.Key.Enter); // he hasn't read it yet
            Assert.Equal(Kit.Say(answer), Popup);
            Linger(.5);
            Press(Engine.Key.Enter);
            Assert.Null(Popup);
        }
        // Two refusals and one request: one of the names is turned down before anything is sent.
        Assert.Equal(1, sent);
        Press(Engine.Key.SelectAll);
        Write("Robin");
        Press(Engine.Key.Enter);
        Assert.Equal("Robin", PlayerData.I.UserID);

        void Press(Engine.Key key)
        {
            Keys.Press(key);
            Linger(.1);
        }
    }

    /// <summary>
    /// Each row gives the lesson and progress he comes back with, and the lesson that is due after
    /// one more victory. With lesson 10 and stage 202 won he stays at 10, but stage 204, or floor
    /// 1001 of the tower, takes him on to 12.
    /// </summary>
    [Theory]
    [InlineData(2, 101, 0, 3)]          // past the map's first lesson
    [InlineData(5, 102, 0, 6)]          // he leaves the reward where it is
    [InlineData(6, 103, 0, 11)]         // the result with the first story wasn't seen
    [InlineData(7, 201, 0, 9)]
    [InlineData(9, 202, 1005, 12)]      // he has found the tower by himself
    [InlineData(20, 210, 0, 14)]        // spare shards come much later
    [InlineData(10, 202, 1001, 12)]     // nor that of the first floor
    [InlineData(10, 204, 0, 12)]        // he never climbs
    [InlineData(10, 202, 0, 10)]        // he may yet
    public void ALessonWhoseMomentHasPassedIsLeftOut(int group, int stage, int floor, int goesOnWith)
    {
        Resume(group, stage, floor);
        WinNextStage();
        Assert.Equal(goesOnWith, Group);
    }

    /// <summary>The first victory there wasn't seen; the same result without its story, or its way on, teaches nothing.</summary>
    [Theory]
    [InlineData(3, 101)]
    [InlineData(6, 103)]
    [InlineData(7, 110)]
    public void AnOldStageBeginsNoLessonOfItsFirstVictory(int group, int stage)
    {
        Resume(group, stage);
        GlobalUI.CloseAllPopup();
        Stage.Scene.GetBelow<MainSceneUI>()!.onClickStage();
        // After stage 110 the map opens further on, so the arrow leads back to the first place.
        if (stage == 110) Tap("buttons/arrow_left");
        // The last two digits give the number on the map: 101 is "1-1" and 110 is "1-10".
        Tap($"1-{stage % 100}");
        Tap(Texts.SetOut);
        Tap(Texts.SetOut);
        SkipBattle();
        Assert.False(IsTaught);
        Tap(Texts.Lobby);
        Scene("MainScene");
        Assert.Equal(group, Group);
    }

    /// <summary>The story that the battle has opened comes first, and its reward is put away before somebody speaks.</summary>
    void FollowToTheMapThroughTheStory()
    {
        Do(Tour.Follow());
        See(UI_TYPE.StoryDialoguePopup);
        Tap(Texts.SkipStory);
        Scene(nameof(MainScene));
        See(UI_TYPE.CommonRewardPopup);
        // The lesson has to wait behind the reward; it may come once TakeRewards has put that
        // away.
        Assert.False(IsTaught);
        TakeRewards();
    }

    [Fact]
    public void TheMapsLessonFollowsTheStoryAndOpensTheChest()
    {
        // With 109 won, the next victory is stage 110, which ends the first place and brings its
        // story and chest.
        Resume(7, 109);
        WinNextStage();
        FollowToTheMapThroughTheStory();
        Assert.True(IsTaught);
        Do(Tour.Follow());
        See(UI_TYPE.CommonRewardPopup);
        TouchAway();
        ListenToTheEnd();
        See(UI_TYPE.MainStageUI);
        // The third chest alone is opened by the lesson; the other two stay as they were.
        Assert.Equal([false, false, true], StageManager.I.GetThemaRewardInfo(STAGE_DIFFICULTY_TYPE.NORMAL, 1)!.IsReward);
    }

    void ListenToTheEnd() => Until(() =>
    {
        // Looks again and again: a sentence is tapped away when one is on show, and passes without
        // one just wait. It ends when the tutorial has closed.
        if (GlobalUI.Get<TutorialUI>().Talk is { Active: true } talk) Pointer.Tap(talk);
        return !IsTaught;
    }, "Serin holds him");

    /// <summary>Nerys waits at home, where he hasn't been since she could be called.</summary>
    [Fact]
    public void WhoGoesOnAndOnSeesHowThePlaceEndsAndCallsHisFriendAfterThat()
    {
        Resume(19, 108);
        // As he uses the auto team already, lesson 19 is dropped. Lesson 8 belongs to the lobby,
        // so it is due after this victory but not shown.
        GameOption.bAutoTeam = true;
        WinNextStage();
        Assert.Equal((8, false), (Group, IsTaught));
        Tap(Texts.Next);
        Tap(Texts.SetOut);
        SkipBattle();
        // The end of the place goes before the friend: 7 is taught now, and 8 comes when he is
        // back at home.
        Assert.Equal((7, true), (Group, IsTaught));
        FollowToTheMapThroughTheStory();
        Do(Tour.Follow());
        TouchAway();
        ListenToTheEnd();
        Back();
        Do(Tour.Follow());
        See(UI_TYPE.CardInventoryUI);
    }

    [Fact]
    public void ANewLevelIsCelebratedBeforeSerinSpeaks()
    {
        Resume(11, 103);
        // One point short of the next level, so that any experience from the coming victory raises
        // it.
        Change(account => account.Get<Profile>().Exp = ExpUserTBL.GetData(2)!.exp - 1);
        WinNextStage();
        See(UI_TYPE.UserLevelUpPopup);
        Linger(2);
        // The tutorial is open already but can't be seen. The two seconds before this give it time
        // to appear too early, if it would.
        Assert.Equal((true, 0), (IsTaught, GlobalUI.Get<TutorialUI>().Node.Opacity));
        TouchAway();
        Until(() => GlobalUI.Get<TutorialUI>().Node.Opacity == 1, "Serin doesn't come");
    }

    [Fact]
    public void ALessonOfTheLobbyWaitsThereUntilTheStoryIsOver()
    {
        Resume(17, 402);
        WinNextStage();
        FollowToTheMapThroughTheStory();
        // The lesson is due on the map, yet it must not begin until Back has taken him to the
        // lobby.
        Assert.False(IsTaught);
        Back();
        Do(Tour.Follow());
        Do(Tour.Follow());
        See(UI_TYPE.StrategyUI);
    }

    /// <summary>A defeat has led him there, before he was at home.</summary>
    [Fact]
    public void ALessonOfTheLobbyWaitsThereUntilHeIsBackFromTheShop()
    {
        Resume(7, 105);
        // Lesson 8 goes straight into PlayerData, after Resume has stored 7. The main scene then
        // starts with the lesson due and the shop already open, as after a defeat.
        PlayerData.I.TutorialStep = FirstOf(8);
        GlobalUI.NextUIType = UI_TYPE.ShopPopup;
        SceneManager.ChangeScene(nameof(MainScene));
        See(UI_TYPE.ShopPopup);
        Assert.False(IsTaught);
        Back();
        Do(Tour.Follow());
        See(UI_TYPE.CardInventoryUI);
    }

    [Fact]
    public void TheFirstRewardThatHeTakesByHimselfShowsTheShortCut()
    {
        Resume(5, 102);
        // Closes the lesson that Resume began, so that he takes the reward by himself.
        GlobalUI.CloseAllPopup();
        Assert.False(IsTaught);
        Tap(Texts.Claim);
        See(UI_TYPE.CommonRewardPopup);
        Assert.True(IsTaught);
        TouchAway();
        Do(Tour.Follow());
        Assert.Equal(6, Group);
    }

    /// <summary>The back key rests while somebody is taught.</summary>
    void TouchAway()
    {
        // The hint must have appeared before the next line looks for it, since Single doesn't wait
        // and throws when there is none.
        Linger(2);
        Pointer.Tap(Tour.Shown<Label>().Single(label => label.Text == StringTBL.GetData(Texts.TouchBeside)).Node);
    }

    [Fact]
    public void TheLessonOfTheMissionsLeavesNothingBehindAndGoesOnAtHome()
    {
        Resume(4, 102);
        Do(Tour.Follow());
        See(UI_TYPE.MissionUI);
        Do(Tour.Follow());
        See(UI_TYPE.CommonRewardPopup);
        // The lesson has to claim every finished mission of this guide list, not just the one it
        // points at.
        Assert.DoesNotContain(MissionManager.I.GetGuideMissionList(1), mission => mission.state == MissionState.Reward);
        TouchAway();
        Do(Tour.Follow());
        Assert.Equal((5, true), (Group, IsTaught));
        Do(Tour.Follow());
        See(UI_TYPE.MainStageUI);
    }

    /// <summary>
    /// No battle is played here: the lesson is judged as soon as Resume is done. That is why the
    /// auto team and Nerys are set before it.
    /// </summary>
    [Theory]
    [InlineData(8, 105, true, false, 7)]    // she has come by herself
    [InlineData(8, 105, false, false, 8)]
    [InlineData(19, 105, false, true, 8)]
    [InlineData(19, 105, true, true, 19)]   // he touched the button before she came, and nothing happened
    public void NobodyLearnsWhatHeHasLongBeenDoing(int group, int stage, bool hasNerys, bool usesAutoTeam, int goesOnWith)
    {
        GameOption.bAutoTeam = usesAutoTeam;
        if (hasNerys) Change(CallNerys);
        Resume(group, stage);
        Assert.Equal(goesOnWith, Group);
    }

    /// <summary>The game ended in the battle that brought them, and he found out by himself.</summary>
    [Fact]
    public void WhoHasSentALetterIsntLedToPayForTen()
    {
        Resume(11, 104);
        Assert.Equal(11, Group);
        // One ticket missing is the sign that he has sent a letter, and it alone moves him from 11
        // to 19.
        Change(account => account.Get<Bag>().Take(100021, 1));
        Assert.Equal(19, Group);
    }

    /// <summary>"Auto team" would take the six best.</summary>
    [Fact]
    public void WhoHasLinedUpAFriendKeepsHisTeam()
    {
        Change(account =>
        {
            CallNerys(account);
            // One friend in the second place and nobody else. A team like this counts as his own
            // choice, so lesson 19 isn't shown before the battle.
            account.Get<Decks>().Slots[0] = [0, Nerys, 0, 0, 0, 0];
        });
        Resume(19, 104);
        Stage.Scene.GetBelow<MainSceneUI>()!.onClickStage();
        Tap(Texts.SetOut);
        See(UI_TYPE.BattleReadyUI);
        Assert.False(IsTaught);
    }

    /// <summary>"Power up" leads there after a defeat, before Serin could.</summary>
    [Fact]
    public void NobodyIsShownTheWayToWhereHeIs()
    {
        Resume(8, 105);
        Assert.Equal(FirstOf(8), PlayerData.I.TutorialStep);
        GlobalUI.Get<TopbarUI>().OnClick_BotMenu((int)TopbarUI.botMenu.Character);
        // Compared by step and not by Group, which stays 8. Being there already passes the step
        // that points at the button, and the lesson goes on with the next number.
        Until(() => PlayerData.I.TutorialStep == FirstOf(8) + 1, "Serin still points at the button");
        Do(Tour.Follow());
        See(UI_TYPE.PlayerInfoUI);
    }

    static void CallNerys(Account account) => account.Get<Cards>().Add(Nerys, 1, whole: true);

    /// <summary>Accounts keep a lesson by its number, and these two have changed places.</summary>
    [Theory]
    [InlineData(21, false, new[] { 19, 8 })]
    [InlineData(23, false, new[] { 8 })]
    [InlineData(29, true, new[] { 19 })]        // he called her before "Auto team" came first
    [InlineData(29, false, new[] { 19, 8 })]    // he was interrupted
    [InlineData(31, true, new int[0])]
    public void WhoHasHadOneOfTwoLessonsGetsTheOther(int stored, bool hasCalled, int[] missing)
    {
        Resume(1, 105);
        Change(account =>
        {
            // Resume has written the first step of lesson 1; this replaces it with a bare step
            // number, as an older account would hold it.
            account.Get<Profile>().Tutorial = stored;
            if (hasCalled) CallNerys(account);
        });
        List<int> taught = [];
        // At most two lessons are missing, so the third visit must add nothing to the list. The
        // restart breaks off a lesson that has begun, and it must not come a second time.
        for (var visit = 0; visit < 3; visit++)
        {
            // Lesson 8 begins at home, but 19 waits until a team is lined up. When the lobby is
            // quiet he therefore goes on to the preparation of a battle.
            if (!IsTaught)
            {
                GlobalUI.CloseAllPopup();
                Stage.Scene.GetBelow<MainSceneUI>()!.onClickStage();
                Tap(Texts.SetOut);
            }
            if (IsTaught) taught.Add(Group);
            Restart();
        }
        // With 21 stored the list must be 19, 8 and then 7; with nothing missing it is 7 alone.
        Assert.Equal([.. missing, 7], [.. taught, Group]);
    }

    [Fact]
    public void ARewardFromTheGuidesListShowsTheShortCutAtHome()
    {
        Resume(5, 102);
        GlobalUI.CloseAllPopup();
        Tap("items/scroll");
        Tap<MissionData>(mission => mission.state == MissionState.Reward, Texts.Claim);
        TakeRewards();
        // The list of missions isn't the place for it: the short cut is shown when he is back at
        // home.
        Assert.False(IsTaught);
        Back();
        Assert.True(IsTaught);
        Do(Tour.Follow());
        Assert.Equal(6, Group);
    }

    [Theory]
    [InlineData(102, "battle/faster")]
    [InlineData(104, "battle/skip")]
    public void ALockInABattleHoldsThoughTheBattleOpensIt(int stage, string button)
    {
        Resume(22, stage);
        GlobalUI.CloseAllPopup();
        Stage.Scene.GetBelow<MainSceneUI>()!.onClickStage();
        Tap(Texts.SetOut);
        Tap(Texts.AutoTeam);
        Tap(Texts.SetOut);
        Scene("BattleScene");
        Linger(4);
        Tap(button);
        // The message names the very stage he is fighting in. Its victory would open the button,
        // but until then the lock holds.
        Read(Kit.Say(Texts.OpenedByStage, StageManager.CovertTitle(StageManager.I.ReferenceData!)));
        // One check serves both rows: the battle neither runs faster nor has been skipped to its
        // end.
        Assert.False(GameOption.bAuto2XPlay || GlobalUI.IsShown(UI_TYPE.GameEndUI));
    }

    [Fact]
    public void TheLessonOfARewardThatIsTakenAlreadyEnds()
    {
        Resume(5, 102);
        GlobalUI.CloseAllPopup();
        // Both rewards are claimed by request, past the screen. The lesson about them is then set
        // again, finds nothing to claim and has to end by itself.
        foreach (var id in (int[])[3001, 3002])
            Assert.True(Ask(done => NetManager.MissionReward(MissionCategory.Guide, id, done)));
        Resume(4, 102);
        Do(Tour.Follow());
        See(UI_TYPE.MissionUI);
        Until(() => !IsTaught, "The lesson holds him");
    }

    [Fact]
    public void OnlyAStageBeginsAStagesLesson()
    {
        Resume(14, 302);
        GlobalUI.CloseAllPopup();
        Tap(Texts.Adventure);
        Tap(Texts.Training);
        Tap(Texts.SetOut);
        Tap(Texts.AutoTeam);
        Tap(Texts.SetOut);
        SkipBattle();
        // Gives lesson 14 time to begin by mistake. A won training must neither show it nor move
        // its step.
        Linger(4);
        Assert.Equal((FirstOf(14), false), (PlayerData.I.TutorialStep, IsTaught));
    }
}
