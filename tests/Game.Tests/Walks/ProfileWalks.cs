/*
 * Plays what a player does with his own profile and with those of others: name, greeting, picture
 * and frame, the honours and rankings of the hall of fame, reports and the arena. The walks
 * prepare the account with Change, go through the screens by taps, and compare what is shown with
 * the client's managers or the server's data. Several of them watch the rubies, which must fall
 * once for a paid change and not at all for a refused one.
 */
using Nivra.Server;

namespace Nivra.Game.Tests;

/// <summary>How the player shows himself, and how he meets the others in the hall of fame.</summary>
public sealed class ProfileWalks : Walk
{
    static PlayerData Me => PlayerData.I;
    static RankingManager Hall => RankingManager.I;

    /// <summary>
    /// Starts from the lobby, where the adventure button can be tapped; the list's title is also
    /// the text of its button.
    /// </summary>
    void OpenHall(HOF_Type type)
    {
        Tap(Texts.Adventure);
        Tap(Texts.HallOfFame);
        Tap(UIUtil.SetListTitleText(type));
    }

    [Fact]
    public void NameGreetingPictureAndFrameAreChanged()
    {
        // An account that has been renamed before pays for the next name, here 100 rubies.
        Change(account => account.Get<Profile>().Renamed = 1);
        var rubies = Me.Cash;
        Tap(Icons.Portrait(Me.ProfileCardID));
        Tap(Texts.ChangeName);
        // Two letters are too few, so the button stays shut. The next Write adds to them and makes
        // "Robin".
        Write("Ro");
        Assert.False(CanTap(Texts.Rename));
        Write("bin");
        Tap(Texts.Rename);
        Assert.Equal(("Robin", rubies - 100), (Me.UserID, Me.Cash));
        Assert.Equal(2, Tour.Shown<Label>().Count(label => label.Text == "Robin"));

        Tap(Texts.ChangeName);
        // A space in front makes no new name of it: he is told that it is his own.
        Write(" Robin");
        Tap(Texts.Rename);
        Read(Texts.OwnName);
        Tap(Texts.Ok);
        Tap("buttons/close");
        // Sends his present name past the popup, straight to the server, which must accept it and
        // take no rubies.
        Assert.True(Ask(done => NetManager.UpdateUserProfile(ProfilePart.Name, "Robin", done)));
        Assert.Equal(rubies - 100, Me.Cash);

        Tap(Texts.Write);
        Write("<size=99>Tea?");
        Tap(Texts.Rename);
        // The tag has to appear as the letters he typed; if it took effect, the greeting would be
        // shown in another size.
        Read(Label.Literal("<size=99>Tea?"));

        var aide = AideInventoryManager.I.Invenlist.First(one => one.Star > 0).BaseData.ReferenceID;
        Tap(Texts.ChangePicture);
        // A picture that he doesn't have can be looked at but not used.
        Tap<CardCellInfo>(cell => !cell.isOpen);
        Assert.False(CanTap(Texts.Use));
        Tap<CardCellInfo>(cell => cell.cardIndex == aide);
        Tap(Texts.Use);
        Assert.Equal(2, Tour.Shown<Image>().Count(image => image.Sprite == Icons.Aide(aide)));

        const int frame = 140002;
        Tap(Texts.ChangePicture);
        Tap(Texts.PictureFrames);
        Tap<CardCellInfo>(cell => !cell.isOpen);
        AskWhy(Texts.Use);
        Read(Kit.Say(Texts.OpenedByStage, "8-10"));
        Tap<CardCellInfo>(cell => cell.cardIndex == frame);
        Tap(Texts.Use);
        Assert.Equal((aide, frame), (Me.ProfileCardID, Me.ProfileFrameID));

        // What is in use keeps its mark while another is looked at.
        Tap(Texts.ChangePicture);
        Tap(Texts.PictureFrames);
        Tap<CardCellInfo>(cell => cell.cardIndex != frame);
        // Single also fails if two cells bear the mark, so the frame that is merely looked at must
        // not have it.
        Assert.Equal(frame, Tour.Shown<ProfileCell>().Single(cell => Words(cell).Contains(Kit.Say(Texts.InUse))).Item.cardIndex);
    }

    [Fact]
    public void WhoeverLacksRubiesReadsItAndCanStillDoWithout()
    {
        const int FestivalDungeon = 9110;
        Change(account =>
        {
            (account.Get<Profile>().Renamed, account.Get<Profile>().Ruby) = (1, 5);
            // The quick reward has been used once and the dungeon's plays are at their limit, so
            // that both now ask for rubies, of which he has 5.
            account.Get<Uses>()[Use.FastIdleReward] = 1;
            account.Get<Events>().Of(FestivalDungeon).Plays = DefaultDataTBL.GetData(DefaultData.event_dungeon_play_num);
        });
        var name = Me.UserID;
        Tap(Icons.Portrait(Me.ProfileCardID));
        Tap(Texts.ChangeName);
        Write("Robin");
        Tap(Texts.Rename);
        Refused();
        GoHome();
        Tap("items/chest_gold");
        Tap(Texts.Fill);
        Tap("30");
        Refused();
        GoHome();
        Tap("event_banner_2001");
        Tap<EventSubData>(part => part.m_RefData.m_Index == FestivalDungeon);
        Tap(Texts.SetOut);
        // The dungeon has its own message, so Refused, which compares the popup's whole text,
        // doesn't fit here.
        Read(Texts.TooFewRubies);
        Tap(Texts.Ok);
        Assert.False(GlobalUI.IsShown(UI_TYPE.BattleReadyUI));
        GoHome();
        Tap("menu/cards");
        Tap(Texts.Heroines, place: 0);
        // Looks for a heroine with levels of her own to reset; one who is lifted by level sync is
        // passed over.
        Tap<CardData>(card => card is { Star: > 0, Level: > 10, isLevelSync: false });
        Tap(Texts.Reset);
        Tap(Texts.Ok);
        Read(Texts.ShopForRubies);
        Tap(Texts.Ok);
        See(UI_TYPE.ShopPopup);
        // After all the refusals he has the same name and the same 5 rubies.
        Assert.Equal((name, 5), (Me.UserID, Me.Cash));

        void Refused()
        {
            Assert.Equal(Kit.Say(700054), Popup);
            Tap(Texts.Ok);
        }
    }

    [Fact]
    public void OnASlowLineANewNameIsPaidOnce()
    {
        Change(account => account.Get<Profile>().Renamed = 1);
        var rubies = Me.Cash;
        Tap(Icons.Portrait(Me.ProfileCardID));
        Tap(Texts.ChangeName);
        Write("Robin");
        // Held from before the tap, because the loop below has to ask this same button whether it
        // is active.
        var ok = Tour.Shown<UI_Button>(GlobalUI.Get<CreateAccountPopup>()).Single(button => button.Text == Kit.Say(Texts.Rename));
        // The replies get lost, not the requests, so the server may hear of the new name more than
        // once and must still charge 100 rubies once.
        Transport.Losses = 3;
        Assert.True(Pointer.Tap(ok));
        while (Transport.Losses > 0)
        {
            Frames(1);
            Assert.False(CanTap("buttons/close"));
            // Typed while the request is under way. Had the field taken it, the name at the end
            // could be "Robina".
            Keys.Type("a");
            Assert.False(ok.isActive);
            Pointer.Tap(ok);
        }
        Linger(1);
        Assert.Equal(("Robin", rubies - 100), (Me.UserID, Me.Cash));
    }

    [Fact]
    public void HonoursAreTakenOneByOneOrTogether()
    {
        var rubies = Me.Cash;
        // He leads, and is named on that plate.
        Change(account => account.Get<Modes>().Training = 99_000_000);
        OpenHall(HOF_Type.Total);
        Tap(Texts.Honours);
        // Listed before anything is claimed, since the sum at the end needs the same rows: the
        // first is taken alone, the rest together.
        var due = HonorMissionTBL.GetGroup(HOF_Type.Total)!.Where(row => HOF_MissionPopup.Reached(row) != null).ToList();
        Tap(Texts.Claim, place: 0);
        Assert.Equal(due[0].RewardCount, Assert.Single(TakeRewards()).nCount);
        // One honour is taken and others still wait, so the list must stay marked.
        Assert.Contains(HOF_Type.Total, Hall.hof_Rewardlist);
        Tap(Texts.ClaimAll);
        TakeRewards();
        Assert.Equal(rubies + due.Sum(row => row.RewardCount), Me.Cash);
        Assert.False(CanTap(Texts.ClaimAll) || CanTap(Texts.Claim));
        Back();
        Assert.DoesNotContain(Tour.Shown<Image>(GlobalUI.Get<HallofFameUI>()), image => image.Sprite == "marks/red_dot");

        Back();
        Tap(UIUtil.SetListTitleText(HOF_Type.Water_Tower));
        Assert.Contains(Kit.Say(Texts.Unranked), Words(Tour.Shown<RankLists>().Single()));
    }

    [Fact]
    public void YearsOfTrainingAreReadInFull()
    {
        Change(account =>
        {
            // Far above 2,147,483,647, the most that an int holds, so a narrower number anywhere
            // on the way would show. The name of 16 letters leaves the score little room.
            account.Get<Deeds>().Ever[MISSION_TYPE.Accumulate_TrainingCenter_Score] = 12_345_678_901;
            account.Get<Profile>().Name = "Starkeeper of it";
        });
        OpenHall(HOF_Type.Tranning);
        Read("12,345,678,901");
    }

    [Fact]
    public void AnotherPlayerIsLookedAtAndReported()
    {
        List<string> calls = [];
        Server.Fault = call =>
        {
            calls.Add(call);
            return null;
        };
        OpenHall(HOF_Type.Total);
        // Picks somebody from the ranking who has a greeting, as an empty one couldn't be read on
        // his profile. Lines for which Rival.Of finds nobody are passed over.
        var rival = Hall.hof_Ranklist.Select(row => Rival.Of(row.userInfo.userID, 1)).First(one => one is { Words: not "" })!;
        Tap<RankLine>(line => line.User == rival.Index);
        Read(rival.Words);
        Tap(Icons.Bust(rival.Team.Decks[0][0]));
        // Counts the slots that hold equipment; slots with other items don't match the table.
        Assert.Equal(4, Tour.Shown<UI_ItemInfo>(GlobalUI.Get<SimpleCardInfoPopup>())
            .Count(slot => ItemEquipTBL.GetData(slot.Info.nID) != null));
        Back();

        Tap(Texts.Report);
        Assert.False(CanTap(Texts.Send));
        Tap(Texts.ReportHacking);
        Tap("panels/input_field");
        Write("Too lucky");
        Tap(Texts.Send);
        Assert.Equal(Kit.Say(Texts.ReportThanks), Popup);
        Assert.Single(calls, call => call == "UserReport");
    }

    [Fact]
    public void HisOwnProfileShowsHisHeroinesWithAllTheyWear()
    {
        // The lab is nothing that others see.
        Change(account =>
        {
            account.Get<Profile>().EnhanceLab = 1;
            // The deck's second heroine gets a sync slot while her own level falls to 1. A profile
            // that went by her own level would show another sum than the deck's.
            var seated = account.Get<SyncSlots>().Slots[0].Heroine = account.Get<Decks>().Slots[0][1];
            account.Get<Cards>().Heroines[seated].Level = 1;
        });
        OpenHall(HOF_Type.Stage_Clear);
        Tap<RankLine>(line => line.User == Me.UserIndex);
        See(UI_TYPE.UserInfoPopup);
        Assert.False(CanTap(Texts.Report));
        var team = DeckManager.I.GetCurrentDeckCardList();
        Read($"{team.Sum(card => card.GetOverall(null)):N0}");
        Tap(Icons.Bust(team[0].BaseData.ReferenceID));
        // The cast cuts the fraction off before the number is formatted: 1234.9 reads 1,234, where
        // N0 alone would round to 1,235.
        Assert.Contains($"{Kit.Say(Texts.Attack)} : {(int)team[0].GetStat(STAT_TYPE.ATK):N0}",
            Words(GlobalUI.Get<SimpleCardInfoPopup>()));
    }

    [Fact]
    public void InTheArenaARivalsProfileShowsHimAsHeFights()
    {
        Tap(Texts.Adventure);
        Tap(Texts.Arena);
        See(UI_TYPE.ArenaUI);
        var rival = ArenaManager.I.opponents[0];
        Pointer.Tap(Tour.Shown<Button>(Tour.Shown<ContentsUserInfo>(Tour.Shown<ArenaUserInfo>().First()).Single()).Single());
        See(UI_TYPE.UserInfoPopup);
        // Fetches the rival's arena deck for the comparison. The answer comes some frames later,
        // hence the wait.
        NetManager.SingleArenaOpponentDeck(rival.userIdx, _ => { });
        Until(() => ArenaManager.I.arenaDeck.Count > 0, "His deck doesn't come");
        Read($"{ArenaManager.I.arenaDeck[0].arenaCardList.Sum(card => card.GetOverall(null)):N0}");
    }

    /// <summary>
    /// The cases stand on both sides of a limit: the timed mode is locked at level 4 and open at 5,
    /// the dungeon locked at 1 and open at 2.
    /// </summary>
    [Theory]
    [InlineData(RankModeLock.OpenType.rank, RankModeType.TimeLimit, 4, true)]
    [InlineData(RankModeLock.OpenType.rank, RankModeType.TimeLimit, 5, false)]
    [InlineData(RankModeLock.OpenType.rank, RankModeType.pvp, 99, true)] // it has no stage
    [InlineData(RankModeLock.OpenType.pvp, default(RankModeType), 1, false)]
    [InlineData(RankModeLock.OpenType.dungeon, default(RankModeType), 1, true)]
    [InlineData(RankModeLock.OpenType.dungeon, default(RankModeType), 2, false)]
    public void HisLevelOpensTheRankedModes(RankModeLock.OpenType kind, RankModeType mode, int level, bool locked)
    {
        var own = Me.UserLevel;
        Me.UserLevel = level;
        var padlock = new RankModeLock(kind, mode);
        Stage.Scene.Add(padlock);
        // His level is changed just while the padlock is built and added, so it must have decided
        // by now. An image within it means locked.
        Me.UserLevel = own;
        Assert.Equal(locked, Tour.Shown<Image>(padlock).Any());
    }
}
