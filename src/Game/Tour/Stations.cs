namespace Nivra.Game;

/// <summary>One thing to see in the game, and what a player does to get there from the one before.</summary>
/// <param name="Rest">The picture waits until everything has settled.</param>
public sealed record Station(string Name, Func<Tour, IEnumerable<Wait>> Walk, bool Rest = true);

/// <summary>What a new player meets, in its order. A new station is a line here and the few taps that lead to it.</summary>
public static class Stations
{
    /// <summary>Seconds in which a map collects the stars that were won since it was last seen.</summary>
    internal const double StarsFlight = 2.5;

    public static readonly Station[] All =
    [
        new("patch", Patch, Rest: false),
        new("terms", ReadTerms),
        new("title", Title),
        new("login", LogIn),
        new("opening", HearOpening),
        new("answer", GiveAnswer),
        new("name", GiveName),
        new("first-card", MeetFirst),
        new("guide", HearGuide),
        new("map", FollowTo(UI_TYPE.MainStageUI)),
        new("first-team", FollowTo(UI_TYPE.BattleReadyUI)),
        new("battle", Fight, Rest: false),
        new("won", Win),
        new("skill", UseSkill, Rest: false),
        new("won-again", Win),
        new("missions", FollowTo(UI_TYPE.MissionUI, steps: 2)),
        new("reward", FollowTo(UI_TYPE.CommonRewardPopup)),
        new("stage", TakeShortCut),
        new("team", ChooseTeam),
        .. LobbyStations.All,
        .. HeroineStations.All,
        .. ModeStations.All,
        .. ShopStations.All,
        .. FestivalStations.All,
        .. DefeatStations.All,
        .. LaterStations.All,
    ];

    static IEnumerable<Wait> Patch(Tour player)
    {
        // The game is complete as it comes: only an update has something to fetch.
        ResourceManager.BundleContainer.Cache.Outdate("world");
        yield return player.Until(() => Stage.Scene.GetBelow<PatchUI>() is { Share: > .3f }, "Nothing is fetched");
    }

    static IEnumerable<Wait> ReadTerms(Tour player)
    {
        yield return player.See(Texts.Begin);
    }

    static IEnumerable<Wait> Title(Tour player)
    {
        yield return player.Tap(Texts.Begin);
        yield return player.See(Texts.AsGuest);
    }

    static IEnumerable<Wait> LogIn(Tour player)
    {
        yield return player.Tap(Texts.AsGuest);
        yield return player.See(Texts.Ok);
    }

    static IEnumerable<Wait> HearOpening(Tour player)
    {
        yield return player.Tap(Texts.Ok);
        yield return player.See(Texts.SkipStory);
        yield return Wait.For(3);
    }

    static IEnumerable<Wait> GiveAnswer(Tour player)
    {
        var question = StoryDialogueTBL.GetDialogueList(101000)!.First(line => line.DialogueType == eDialogueType.Select);
        yield return player.See(question.NextStepNameID[0]);
    }

    static IEnumerable<Wait> GiveName(Tour player)
    {
        yield return player.Tap(Texts.SkipStory);
        yield return player.Write("Robin");
    }

    static IEnumerable<Wait> MeetFirst(Tour player)
    {
        yield return player.Tap(Texts.ThatsMe);
        // The line with the name itself can't be skipped.
        while (!GlobalUI.IsShown(UI_TYPE.SummonResultPopup))
        {
            yield return player.Tap(Texts.SkipStory);
            yield return Wait.For(.5);
        }
        yield return Wait.For(2);
    }

    static IEnumerable<Wait> HearGuide(Tour player)
    {
        while (GlobalUI.IsShown(UI_TYPE.SummonResultPopup))
        {
            Pointer.Tap(Stage.Scene);
            yield return Wait.For(.5);
        }
        yield return player.Scene("MainScene");
        yield return player.Until(
            () => Stage.Scene.GetBelow<TutorialUI>() is { isActiveUI: true }, "Nobody shows the player around");
        yield return Wait.For(3);
    }

    /// <summary>The tutorial leads from screen to screen.</summary>
    static Func<Tour, IEnumerable<Wait>> FollowTo(UI_TYPE screen, int steps = 1) => player =>
    [
        .. Enumerable.Repeat(0, steps).Select(_ => player.Follow()),
        player.Until(() => GlobalUI.IsShown(screen), $"{screen} doesn't open"),
    ];

    static IEnumerable<Wait> Fight(Tour player)
    {
        yield return player.Follow();
        yield return player.Scene("BattleScene");
        yield return Wait.For(5);
    }

    static IEnumerable<Wait> Win(Tour player)
    {
        yield return player.Until(() => GlobalUI.IsShown(UI_TYPE.GameEndUI), "The battle doesn't end");
        // The picture is taken before a lesson dims the result.
        yield return Wait.For(2);
    }

    /// <summary>The gauges need some turns until they are full.</summary>
    static IEnumerable<Wait> UseSkill(Tour player)
    {
        yield return player.Follow();
        yield return player.Scene("MainScene");
        yield return player.Follow();
        yield return player.Scene("BattleScene");
        yield return Wait.Until(() =>
            Stage.Scene.GetBelow<SkillCut>() is { IsShown: true } || GlobalUI.IsShown(UI_TYPE.GameEndUI));
        yield return player.Until(() => Stage.Scene.GetBelow<SkillCut>() is { IsShown: true }, "Nobody uses a great skill");
        yield return Wait.For(.5);
    }

    /// <summary>From the reward home, and from there straight to the next stage.</summary>
    static IEnumerable<Wait> TakeShortCut(Tour player)
    {
        yield return Wait.For(1.5);
        GlobalUI.CloseUI(UI_TYPE.CommonRewardPopup);
        yield return player.Follow();
        yield return player.Follow();
        yield return player.See(Texts.SetOut);
        yield return Wait.For(StarsFlight);
    }

    static IEnumerable<Wait> ChooseTeam(Tour player)
    {
        yield return player.Tap(Texts.SetOut);
        yield return player.Tap(Texts.AutoTeam);
    }
}
