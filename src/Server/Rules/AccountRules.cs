/*
 * Fills the sections of a new account, and reports an account's state to the client at login and
 * at the daily reset. UserInit only writes to the account and leaves its reply empty, while Login
 * and ResetDailyData mostly read. Both share TellBanners and FirstToday, and the latter notes the
 * day, so whichever of the two comes first on a day reports it as new.
 */
namespace Nivra.Server;

/// <summary>New accounts, the login with everything the client has to know at once, and the change of the day.</summary>
static class AccountRules
{
    const int FirstHeroine = 3303;
    /// <summary>
    /// Goes straight into the purse and once more into the welcome letter, so a change here counts
    /// twice.
    /// </summary>
    const long FirstGold = 10_000;
    const int FirstRubies = 3_000;

    /// <summary>For as many summons.</summary>
    static readonly (int Item, int Count) FirstLetters = (100021, 5);

    /// <summary>
    /// The name is required, but may be empty: only a missing key refuses the request.
    /// </summary>
    public static void UserInit(Request request, Reply reply)
    {
        var session = request.Get<Session>();
        session.Created = true;
        session.Begin();

        var profile = request.Get<Profile>();
        (profile.Name, profile.Face, profile.Gold, profile.Ruby) =
            (request.Text("pUserName"), FirstHeroine, FirstGold, FirstRubies);
        // The frame is put on and also added to the bag, so that he owns what he wears. With no
        // frames in the table both are skipped.
        if (ItemTBL.GetTypeDataList(ITEM_CATEGORY.FRAME) is [var frame, ..])
        {
            profile.Frame = frame.ReferenceID;
            request.Get<Bag>().Add(frame.ReferenceID, 1);
        }

        var cards = request.Get<Cards>();
        // This is the deck's own array, not a copy, so writing to it below changes the account.
        var deck = request.Get<Decks>().Slots[0];
        var place = 0;
        foreach (var starter in DefaultCardTBL.GetData())
        {
            cards.Add(starter.CardID, 1, whole: true);
            // Starters beyond the deck's places are still owned, only not placed.
            if (place < deck.Length) deck[place++] = starter.CardID;
        }
        request.Get<Mailbox>().Send(Letter.Welcome,
            new(REWARD_ITEM_TYPE.ITEM, FirstLetters.Item, FirstLetters.Count), new(REWARD_ITEM_TYPE.GOLD, 0, FirstGold));
    }

    /// <summary>
    /// Tells everything in one reply, each kind of thing under its own key. FirstToday is called
    /// while the row is built and changes the profile, so a second call in the same login would
    /// give the other answer.
    /// </summary>
    public static void Login(Request request, Reply reply)
    {
        var profile = request.Get<Profile>();
        var uses = request.Get<Uses>();
        reply.Set("oUserIdx", request.Account.Id).Set("oLinkToken", request.Get<Session>().Secret);
        reply.Row("oInfo",
            ("cUserName", profile.Name), ("cUserLevel", profile.Level), ("cUserExp", profile.Exp),
            ("cRuby", profile.Ruby), ("cGold", profile.Gold),
            ("cEnchanceLabLevel", profile.EnhanceLab), ("cResourceLabLevel", profile.ResourceLab),
            ("cTutorialNum", profile.Tutorial), ("cReview", profile.Review),
            ("cDayRemainTimeSec", Day.SecondsLeft), ("cWeekRemainTimeSec", Day.WeekSecondsLeft),
            ("cMonthRemainTimeSec", Day.MonthSecondsLeft), ("cDayOfWeek", (int)Day.Today.DayOfWeek + 1),
            ("cFastARRecvCount", uses[Use.FastIdleReward]), ("cAffectionDateCount", uses[Use.Date]),
            ("cFindDiffPlayCount", uses[Use.FindDifference]), ("cFindHiddenPlayCount", uses[Use.FindHidden]),
            ("cSlidingPlayCount", uses[Use.SlidingPuzzle]), ("cTodayFirst", FirstToday(profile) ? 0 : 1),
            ("cAdsSummon", uses[Use.HeroineAdvert] > 0), ("cAdsAideSummon", uses[Use.AideAdvert] > 0),
            ("cTalkCount", uses[Use.DailyTalk]),
            ("cProfileID", profile.Face), ("cFrameID", profile.Frame), ("cDesc", profile.Words));

        var cards = request.Get<Cards>();
        reply.Rows("oCard", cards.Heroines, pair => Row(pair.Key, pair.Value));
        reply.Rows("oCardSkin", cards.Skins, skin => [("cSkinIdx", skin)]);
        reply.Rows("oAide", cards.Aides, pair =>
        [
            ("cUidx", Key.Of(pair.Key)), ("cCardIdx", pair.Key), ("cStackCount", pair.Value.Pieces),
            ("cStar", pair.Value.Star), ("cLevel", pair.Value.Level),
        ]);
        var decks = request.Get<Decks>();
        // Has to come before the decks are written, so that the client gets them as they are
        // afterwards.
        decks.Untangle();
        // Decks and places count from 0 here and from 1 for the client: the first place of deck 0
        // is cSlot1 of cDeckNo 1.
        reply.Rows("oCardDeck", decks.Slots.Index(), deck =>
        [
            ("cDeckNo", deck.Index + 1),
            .. deck.Item.Select((heroine, place) => ($"cSlot{place + 1}", (object)Key.Of(heroine))),
        ]);
        TellBanners(request, reply);
        // The count and how many of them are worn go separately; nothing is subtracted here.
        reply.Rows("oItem", request.Get<Bag>().Items, pair =>
        [
            ("cUidx", Key.Of(pair.Key)), ("cItemIdx", pair.Key), ("cCount", pair.Value.Count), ("cEquipCount", pair.Value.Worn),
        ]);
        reply.Rows("oStory", profile.Stories, story => [("cStoryIdx", story)]);
        reply.Rows("oCharacterSync", request.Get<SyncSlots>().Slots.Index(), slot =>
        [
            ("cSlot", slot.Index + 1), ("cUidx", Key.Of(slot.Item.Heroine)),
            ("cLockTimeSec", Day.SecondsUntil(slot.Item.LockedUntil)),
        ]);
    }

    static void TellBanners(Request request, Reply reply) => reply.Rows("oSummonList", Banners.Open, banner =>
    [
        ("cUID", banner.ReferenceID), ("cRemainTimeSec", Period.Of(banner).SecondsLeft),
        ("cStackCount", request.Get<Banners>().Of(banner.ReferenceID).Count),
    ]);

    /// <summary>
    /// The slots are written out one by one, so a card needs at least two places for aides and four
    /// for equipment.
    /// </summary>
    static (string, object)[] Row(int id, Heroine card) =>
    [
        ("cUidx", Key.Of(id)), ("cCardIdx", id), ("cStackCount", card.Pieces), ("cStar", card.Star), ("cLevel", card.Level),
        ("cEquipSlot1", Key.Of(card.Aides[0])), ("cEquipSlot2", Key.Of(card.Aides[1])), ("cAffectionExp", card.Affection),
        ("cEquipItem1", Key.Of(card.Equipment[0])), ("cEquipItem2", Key.Of(card.Equipment[1])),
        ("cEquipItem3", Key.Of(card.Equipment[2])), ("cEquipItem4", Key.Of(card.Equipment[3])), ("cSkinID", card.Skin),
    ];

    /// <summary>The first login or reset of a day; notices are shown again then.</summary>
    static bool FirstToday(Profile profile)
    {
        // Asking also notes today, so the answer is true once a day. The client gets it turned
        // round: cTodayFirst is 0 for the first time and 1 afterwards.
        if (Day.Holds(profile.LastLogin, Span.Day)) return false;
        profile.LastLogin = Day.Today;
        return true;
    }

    public static void TellTime(Request request, Reply reply) =>
        reply.Set("oUnixTimeStamp", UnixTimeStamp.AsSent(Day.Now));

    /// <summary>Also sent whenever the player comes back: it tells what the date says, and takes nothing back.</summary>
    public static void ResetDailyData(Request request, Reply reply)
    {
        // Some columns differ from those of Login for the same count, such as cFindDiffPlayCnt and
        // cFindDiffPlayCount, so the two rows can't simply share one. The weekday goes from 1 for
        // Sunday to 7 for Saturday in both.
        var uses = request.Get<Uses>();
        TellTime(request, reply);
        reply.Row("oInfo",
            ("cFastARRecvCount", uses[Use.FastIdleReward]), ("cAffectionDateCount", uses[Use.Date]),
            ("cFindDiffPlayCnt", uses[Use.FindDifference]), ("cFindHiddenPlayCnt", uses[Use.FindHidden]),
            ("cSlidingPlayCnt", uses[Use.SlidingPuzzle]), ("cTodayFirst", FirstToday(request.Get<Profile>()) ? 0 : 1),
            ("cAdsSummon", uses[Use.HeroineAdvert] > 0), ("cAdsAideSummon", uses[Use.AideAdvert] > 0),
            ("cDayRemainTimeSec", Day.SecondsLeft), ("cWeekRemainTimeSec", Day.WeekSecondsLeft),
            ("cMonthRemainTimeSec", Day.MonthSecondsLeft), ("cDayOfWeek", (int)Day.Today.DayOfWeek + 1),
            ("oAR_ElapsedTimeSec", request.Get<Idle>().Seconds), ("cTalkCount", uses[Use.DailyTalk]));
        TellBanners(request, reply);
    }
}
