/*
 * Answers the small profile calls of the lobby: changing name, words, face or frame, saving the
 * tutorial step, rating the game, visiting a player, and news and dots. Each method reads its
 * arguments from the request, changes or reads the account's parts that the request hands out, and
 * writes rows into the reply. A call that can't be met ends in a refusal with a code. Other
 * players are the computed rivals, looked up by number, so a visit and the news need no second
 * account.
 */
namespace Nivra.Server;

/// <summary>How the player shows himself, and the small calls of the lobby.</summary>
static class ProfileRules
{
    /// <summary>Instead of stars: the player didn't want to.</summary>
    const int Cancelled = 100;

    /// <summary>The first name is free, and so is the one that he has.</summary>
    public static void Update(Request request, Reply reply)
    {
        var (profile, cards) = (request.Get<Profile>(), request.Get<Cards>());
        var (type, value) = (request.Byte("pType"), request.Text("pValue").Trim());
        switch (type)
        {
            // The name is compared only with those of the rivals, exactly and with case, after
            // spaces at its ends were cut off.
            case 1:
                Unless(PlayerWords.FitAsName(value) && PlayerWords.AreDecent(value), DBError);
                Unless(!request.Rivals().Any(rival => rival.Name == value), ExistID);
                // The counter rises with each name that passed the checks, also an unchanged one,
                // and is read before it rises. With 0 the name is free and leaves 1; from then on
                // a different name costs rubies, while sending the current one again costs
                // nothing.
                if (profile.Renamed++ > 0 && value != profile.Name)
                    profile.PayRuby(DefaultDataTBL.GetData(DefaultData.nick_name_re_cost));
                profile.Name = value;
                break;
            case 2:
                Unless(PlayerWords.FitAsIntroduction(value) && PlayerWords.AreDecent(value), DBError);
                profile.Words = value;
                break;
            case 3:
                profile.Face = request.Int("pValue");
                // A heroine with this number goes before an aide. Zero stars, or a number found in
                // neither list, is refused.
                var face = cards.Heroines.GetValueOrDefault(profile.Face) ?? cards.Aides.GetValueOrDefault(profile.Face);
                Unless(face is { Star: > 0 }, DBError);
                break;
            case 4:
                profile.Frame = request.Int("pValue");
                var isHeld = request.Get<Bag>().Count(profile.Frame) > 0;
                Unless(isHeld && ItemTBL.GetData(profile.Frame)?.MainCategory == ITEM_CATEGORY.FRAME, DBError);
                break;
            default: throw new Refusal(DBError);
        }
        reply.Row("oInfo", ("cType", type), ("cRuby", profile.Ruby), ("cUserName", profile.Name), ("cDesc", profile.Words),
            ("cProfileID", profile.Face), ("cFrameID", profile.Frame));
    }

    public static void SaveTutorial(Request request, Reply reply)
    {
        var step = request.Int("pTutorialNum");
        Unless(step >= 0, DBError);
        request.Get<Profile>().Tutorial = step;
        reply.Set("oTutorialNum", step);
    }

    /// <summary>Thanks for a review lie in the mailbox, once.</summary>
    public static void Review(Request request, Reply reply)
    {
        var profile = request.Get<Profile>();
        var stars = request.Byte("pStar");
        // Older accounts tell it by their stars alone.
        var wasThanked = profile.IsThanked || profile.Review is not (0 or Cancelled);
        // Once true it stays true. Saying 100 first leaves it false and sends nothing; 5 stars
        // later turn it true and send the letter; 100 after that changes only the stars. The old
        // stars must be read before they are overwritten below.
        profile.IsThanked = wasThanked || stars != Cancelled;
        if (profile.IsThanked && !wasThanked)
            request.Get<Mailbox>().Send(Letter.Review,
                new DropItem_Info(REWARD_ITEM_TYPE.RUBY_FREE, 0, DefaultDataTBL.GetData(DefaultData.assessment_reward)));
        profile.Review = stars;
        reply.Row("oInfo", ("cStar", stars));
    }

    /// <summary>Another player's profile, or the own one as others see it.</summary>
    public static void Visit(Request request, Reply reply)
    {
        const int AsOpponent = 2;
        var id = request.Int("pUserIdx");
        // Rival numbers are tried first, then the player's own; any other number is refused. A
        // player's own team is put together from his cards and decks on the spot.
        var (who, words, team) = request.RivalOf(id) is { } rival ? (rival, rival.Words, rival.Team)
            : id == request.Account.Id
                ? (request.Me(), request.Get<Profile>().Words, new Team(request.Get<Cards>(), request.Get<Decks>().Slots))
            : throw new Refusal(Not_Find_PvpUser);
        var isRival = id != request.Account.Id;
        // Only the player himself has seats to show: for a rival the list is empty, and so are the
        // rows made from it. Empty slots hold 0 and are left out.
        int[] seated = isRival ? []
            : [.. request.Get<SyncSlots>().Slots.Select(slot => slot.Heroine).Where(heroine => heroine != 0)];
        reply.Row("oInfo", [.. who.Columns, ("cDesc", words)]).Row("oLevelInfo", ("cSyncLevel", team.LevelOfSeats(seated)));
        reply.Rows("oSyncCardInfo", seated, heroine => [("cUidx", Key.Of(heroine))]);
        // Whoever sizes up an opponent sees him as he will fight.
        team.Tell(reply, "oDeckInfo", 0, dressed: !isRival || request.Int("pType") != AsOpponent);
    }

    /// <summary>Now and then a rival is lucky.</summary>
    public static void News(Request request, Reply reply)
    {
        // Three calls in four end here with a refusal, which tells that there is no news.
        Unless(World.Random.Next(4) == 0, Not_Exists_BroadCasting);
        var rival = request.Rivals()[World.Random.Next(Rival.Count)];
        var legends = CharacterTBL.All.FindAll(heroine => heroine.InAlbum && heroine.StoryOpen == 0 && heroine.BoneStar >= 4);
        Unless(legends.Count > 0, Not_Exists_BroadCasting);
        // The index is the count of seconds since 1970, so later news has a higher one, and two
        // within the same second share it.
        reply.Row("oInfo", ("cIdx", (long)(Day.Now - DateTime.UnixEpoch).TotalSeconds), ("cUserName", rival.Name), ("cType", 1),
            ("cValue1", legends[World.Random.Next(legends.Count)].ReferenceID), ("cValue2", 0));
    }

    /// <summary>What the lobby marks with a dot.</summary>
    public static void Marks(Request request, Reply reply)
    {
        // A letter counts as new while it is unread or not done; either is enough.
        reply.Row("oInfo", ("cIsNewMail", request.Letters().Exists(mail => !mail.IsRead || !mail.IsDone)),
            ("cMissioinReward", MissionRules.IsAnyDue(request)), ("cTradeShopFree", ExchangeRules.IsAnyFree(request)));
        reply.Rows("oEventMissionInfo", EventMissionRules.Waiting(request), part => [("cEventID", part)]);
        reply.Rows("oEventMissionPassInfo", EventMissionRules.WaitingPasses(request), part => [("cEventID", part)]);
        reply.Rows("oEventAttendanceInfo", EventRules.Waiting(request), part => [("cEventID", part)]);
        TeamArenaRules.Mark(request, reply);
    }
}
