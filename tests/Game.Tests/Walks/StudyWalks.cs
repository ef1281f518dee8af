/*
 * Plays the lab, the album and the choice of backdrops through taps on the screen, then compares
 * what is shown with the player's data and options. Open leads from the adventure menu to one of
 * the three places, and the tests go on from there. Pictures and IsMine are shared by the album
 * and backdrop tests: the first reads the picture list now on show, the second asks whether a
 * picture is open to him. Steps build on each other, since filters, favourites and chosen pictures
 * stay set until they are tapped again.
 */
using Nivra.Server;
using static Nivra.Game.Kit;

namespace Nivra.Game.Tests;

/// <summary>The quiet places of the hub: lab, album and backdrops.</summary>
public sealed class StudyWalks : Walk
{
    /// <summary>
    /// Read anew at each use, so it follows filters and page changes. Single throws unless exactly
    /// one list of numbers is on show.
    /// </summary>
    static IReadOnlyList<int> Pictures => Tour.Shown<IListOf<int>>().Single().Items;

    static bool IsMine(int picture) => IllustCell.IsOpen(IllustCell.Row(picture));

    void Open(int place)
    {
        Tap(Texts.Adventure);
        Tap(place);
    }

    [Fact]
    public void ALabRisesForExactlyItsPrice()
    {
        var row = LabResourceTBL.GetData(3)!;
        // He gets the price and nothing over, so one raise must leave level 4 and 0 items, and the
        // second raise must be refused without changing either.
        Change(account => account.Get<Bag>().Items[row.CostItemID].Count = row.CostItemCount);
        Open(Texts.Lab);
        Tap(Texts.ResourceLab);
        Tap(Texts.RaiseLevel);
        Read(Texts.LabLevel);
        // The table keeps tenths of a percent: a value of 125 is read as "12.5%".
        Read($"{row.Stats[0] / 10.0:f1}%");
        Back();
        Read(Say(Texts.Level, 4));
        Tap(Texts.RaiseLevel);
        Read(Texts.TooFewMaterials);
        Assert.Equal((4, 0), (PlayerData.I.ResourceLabLevel, ItemInvenManager.I.GetItemCount(row.CostItemID)));

        Give(new DropItem_Info(REWARD_ITEM_TYPE.ITEM, LabEnchanceTBL.GetData(7)!.CostItemID, 100_000));
        // Taken before the second lab is raised; only a strictly greater value afterwards shows
        // that the new level reaches the deck.
        var power = ArenaManager.GetMyDeckPower(eArenaType.single);
        Open(Texts.Lab);
        Tap(Texts.RaiseLevel);
        Assert.True(ArenaManager.GetMyDeckPower(eArenaType.single) > power);
    }

    [Fact]
    public void EveryPageOfTheAlbumAndBack()
    {
        // Stories of the event table are forgotten, so that they wait again and the first reading
        // brings a reward.
        Change(account => account.Get<Profile>().Stories.RemoveWhere(story => StoryEventTBL.GetStoryData(story) != null));
        Open(Texts.Album);
        foreach (var stories in (int[])[Texts.JourneyStories, Texts.FestivalStories])
        {
            Tap(stories);
            Tap<StoryChapter>(chapter => chapter.Waits);
            var story = Tour.Shown<IListOf<StoryEntry>>().Single().Items.First(entry => entry.Waits).Id;
            ReadStory(story);
            Assert.NotEmpty(TakeRewards());
            // The same story once more: it may be read again, but must not pay twice.
            ReadStory(story);
            Assert.False(GlobalUI.IsShown(UI_TYPE.CommonRewardPopup));
            Back();
            Back();
        }

        foreach (var owners in (int[])[Texts.Heroines, Texts.Aides])
        {
            Tap(owners);
            // A cell holds just an index, so the heroines are asked first and the aides when no
            // heroine answers. Stars above 0 pick a card he has.
            Tap<CardCellInfo>(card => (InventoryManager.I.GetCardByIdx(card.cardIndex)?.Star
                ?? AideInventoryManager.I.GetCardByIdx(card.cardIndex)!.Star) > 0);
            See(UI_TYPE.CardStoryListPopup);
            Back();
            Tap(Texts.SeePictures);
            // The last picture of his own stands at the end of the count, so with five of them it
            // reads "5/5" and the right arrow wraps to "1/5". As a favourite it must then move to
            // the front of the list.
            var last = Pictures.Last(IsMine);
            Tap<int>(picture => picture == last);
            var owned = Pictures.Count(IsMine);
            Read($"{owned}/{owned}");
            Tap("buttons/arrow_right");
            Read($"1/{owned}");
            Tap("buttons/arrow_left");
            Tap("marks/favourite");
            Back();
            Assert.Equal(last, Pictures[0]);
            Tap(Texts.OnlyMine);
            Assert.All(Pictures, picture => Assert.True(IsMine(picture)));
            Tap(Texts.OnlyFavorites);
            Assert.Equal([last], Pictures);
            // A second tap takes both filters off again before the next round looks for its last
            // picture.
            Tap(Texts.OnlyFavorites);
            Tap(Texts.OnlyMine);
            Back();
            Back();
        }
        Back();
        See(Texts.Lab);

        void ReadStory(int story)
        {
            Tap<StoryEntry>(entry => entry.Id == story);
            Tap(Texts.SkipStory);
            if (CanTap(Texts.Ok)) Tap(Texts.Ok);
            Until(() => !GlobalUI.IsShown(UI_TYPE.StoryDialoguePopup), "The story doesn't end");
        }
    }

    [Fact]
    public void BackdropsAreChosenAndKept()
    {
        Open(Texts.Backgrounds);
        var first = GameOption.BackgroundCharList.Single();
        Tap<CardCellInfo>(card => card.cardIndex == first);
        // Ten others and the first make eleven, one more than may be chosen. The last tap is
        // therefore refused, and the first with nine others is what must outlive the restart.
        int[] others = [.. InventoryManager.I.GetCardList(PROPERTY.NONE).Where(card => card.Star > 0)
            .Select(card => card.BaseData.ReferenceID).Except([first]).Take(10)];
        foreach (var other in others) Tap<CardCellInfo>(card => card.cardIndex == other);
        Read(Texts.TenAtMost);

        Tap(Texts.BackgroundPictures);
        Assert.True(Pictures.Take(5).SequenceEqual([1, 2, 3, 4, 5]), "Pictures that are always there are closed");
        Tap(Say(Texts.PictureSet, 2));
        Tap(Texts.OneAgain);
        var chosen = Pictures[^1];
        Tap<int>(picture => picture == chosen);
        Tap(Texts.HangInLobby);
        Tap(Texts.ShowWhileLoading);
        // The filter for his own pictures is on when the page opens, so this tap takes it off and
        // closed pictures appear.
        Tap(Texts.OnlyMine);
        Assert.Contains(Pictures, picture => !IsMine(picture));
        Tap(Texts.Kinds);
        // Tapping the kind of the chosen picture hides it, which is why it must be missing from
        // the list later although he owns it.
        Tap(IllustCell.Row(chosen)!.sort);
        Back();
        Back();

        // The filter stays as its boxes say; only what he owns is on show again.
        Tap(Texts.Backgrounds);
        Tap(Texts.BackgroundPictures);
        Assert.DoesNotContain(chosen, Pictures);
        Assert.All(Pictures, picture => Assert.True(IsMine(picture)));

        Restart();
        Assert.Equal([first, .. others[..9]], GameOption.BackgroundCharList);
        Assert.Equal([1, chosen], GameOption.BackgroundIllustList[GameOption.SelectDeck]);
        Assert.Equal((1, true), (GameOption.SelectDeck, GameOption.bIsMainview));

        // On the way into a battle they are seen too.
        var loading = GlobalUI.Get<LoadingUI>();
        loading.Apply();
        // Two pictures are chosen by now, number 1 and the new one, and loading may show either.
        Assert.Contains(Tour.Shown<Image>(loading), image => image.Sprite is var shown
            && (shown == IllustBGTBL.GetData(1)!.Picture || shown == IllustBGTBL.GetData(chosen)!.Picture));
        loading.Close();
    }
}
