/*
 * Steps sample battles through the real scene and compares what the cards show with the rounds
 * that BattleSimulator recorded. Begin seeds the random numbers, starts a battle and stops once
 * its manager is there or, by default, once a round plays; the tests then move on with Until,
 * which runs until a condition holds. A round is told by IsPlaying turning true and then false.
 * Stage and GameOption are shared state, so Dispose turns the effects on again, and the xUnit
 * collection keeps this class from running beside others in it.
 */
namespace Nivra.Game.Tests;

/// <summary>What happens on the field, frame by frame, in the sample player's battles.</summary>
[Collection("stage")]
public sealed class PlaybackTests : IDisposable
{
    public PlaybackTests() => Assets.Open(Assets.Folder());

    public void Dispose() => GameOption.bSkillEffect = GameOption.bProjectile = true;

    /// <summary>
    /// Looked up anew at each call. It is null until the scene has its manager, so IsPlaying may be
    /// read only after that; Begin therefore tests for null first.
    /// </summary>
    static BattleManager Battle => Stage.Scene.GetBelow<BattleManager>()!;
    static bool IsPlaying => Battle.State == BattleManager.eBattleState.Play;

    public static TheoryData<string> Battles => [.. SampleBattle.Names];

    /// <summary>
    /// The first time, names are looked up and kept for good. And music is read aside: a collection that this sets off books the
    /// unused rest of this thread's block as allocated. Garbage of the fight's own would show every time.
    /// </summary>
    [Theory]
    [MemberData(nameof(Battles))]
    public void AFightLeavesNoGarbage(string battle)
    {
        Assert.Contains(0, Enumerable.Range(0, 4).Select(_ => Garbage()));

        long Garbage()
        {
            Begin(battle);
            var (manager, bytes) = (Battle, 0L);
            while (manager.State != BattleManager.eBattleState.End)
            {
                // Only frames in play are counted; what comes between rounds is run by Until,
                // outside the measurement. The collection beforehand makes one during play less
                // likely.
                Until(() => IsPlaying);
                GC.Collect();
                var before = GC.GetAllocatedBytesForCurrentThread();
                while (manager.State == BattleManager.eBattleState.Play) Stage.Frame(1 / 20.0);
                bytes += GC.GetAllocatedBytesForCurrentThread() - before;
            }
            return bytes;
        }
    }

    /// <summary>One picture, then one stroke for all targets; the gauge is spent at once, nobody is hurt before it lands.</summary>
    [Fact]
    public void AGreatSkillLandsAfterItsPicture()
    {
        Begin("arena", level: 45, team: [2203, 1103, 4402, 4501, 3303, 2402]); // long enough for every gauge
        var cut = Stage.Scene.GetBelow<SkillCut>()!;
        var cards = All<PlayCard>(Stage.Scene).ToArray();
        // The records of one use share step and skill, so a skill that hits three targets gives
        // three records but one group.
        var uses = BattleSimulator.I.RoundRecordList[0].battleRecordList
            .Where(record => record.Skill?.m_SKillCutType > SKILL_CUT_TYPE.NONE).GroupBy(record => (record.m_Step, record.m_SkillID)).ToArray();
        Assert.Contains(uses, use => use.Count() >= 3);
        foreach (var use in uses)
        {
            Until(() => cut.IsShown);
            // HP is noted while the picture is up and must be the same ten frames after it has
            // gone; the gauge must be spent as soon as it goes.
            var (before, owner) = (State(), cards.Single(card => card.Card.Identifier == use.First().m_OwnerIdentifier).Card);
            Assert.NotEqual(0, owner.CUR_GAUGE);
            Until(() => !cut.IsShown);
            Assert.Equal(0, owner.CUR_GAUGE);
            Player.Frames(10);
            Assert.Equal(before, State());
            // LooksOn must be false for just the user and her targets. Sets are compared, as she
            // is named twice when she is a target herself.
            Assert.Equal(use.Select(record => record.m_TargetIdentifier).Append(use.First().m_OwnerIdentifier).ToHashSet(),
                cards.Where(card => !card.LooksOn).Select(card => card.Card.Identifier).ToHashSet());
        }
        Until(() => cut.IsShown || !IsPlaying);
        Assert.False(cut.IsShown);

        int[] State() => [.. cards.Select(card => card.Card.CUR_HP)];
    }

    /// <summary>A skip in the intro or in a skill's picture ends that round; the next one comes as always.</summary>
    [Fact]
    public void ASkipEndsOneRoundWheneverItComes()
    {
        // Returns before play begins, so that the first skip falls into the intro.
        Begin("team-arena", play: false);
        var (hud, cut) = (Stage.Scene.GetBelow<BattleSceneUI>()!, Stage.Scene.GetBelow<SkillCut>()!);
        var music = Sounds.Playing;
        hud.Skipped!();
        AssertEndOf(0);
        Until(() => cut.IsShown);
        hud.Skipped();
        Assert.False(cut.IsShown);
        AssertEndOf(1);
        // Both waits are needed: the skipped round may still count as playing, and only after it
        // has stopped does play mean the third round.
        Until(() => !IsPlaying);
        Until(() => IsPlaying);
        Assert.All(All<PlayCard>(Stage.Scene), card => Assert.Equal(1, card.Card.CUR_HP_RATE));
        Until(() => !IsPlaying);
        AssertEndOf(2);
        Assert.Equal(music, Sounds.Playing);

        static void AssertEndOf(int number)
        {
            var round = BattleSimulator.I.RoundRecordList[number];
            var cards = All<PlayCard>(Stage.Scene).Select(card => card.Card).ToArray();
            // Round 0 uses the deck E_PVP_3VS3_1, round 1 the next value of the enum, and so on.
            // Below, each card's HP must be what the round recorded for its side and slot.
            Assert.Equal(DeckManager.I.GetDeckCardList(DECK_INDEX.E_PVP_3VS3_1 + number).ToHashSet(),
                cards.Where(card => card.bMyDeck).Select(card => card.CARD_DATA).ToHashSet());
            Assert.All(cards, card => Assert.Equal((card.bMyDeck ? round.m_MyDeckHPs : round.m_OpponentHPs)[card.SLOT_INDEX], card.CUR_HP));
        }
    }

    [Theory]
    [InlineData("hard", DECK_INDEX.E_HARD_STAGE_1)]
    [InlineData("hunt", DECK_INDEX.E_SUBJUGATION_1)]
    [InlineData("team-arena", DECK_INDEX.E_PVP_3VS3_1)]
    public void EachRoundShowsItsOwnTeamAndOtherEnemies(string battle, DECK_INDEX first)
    {
        Begin(battle, level: 200);
        var met = new List<string>();
        for (var round = 0; round < BattleSimulator.I.RoundRecordList.Count; round++)
        {
            Until(() => IsPlaying);
            var sides = All<PlayCard>(Stage.Scene).ToLookup(card => card.Card.bMyDeck, card => card.Card.CARD_DATA);
            Assert.Equal(DeckManager.I.GetDeckCardList(first + round).ToHashSet(), sides[true].ToHashSet());
            // Each round's enemies become one string of ids, so that Distinct compares whole
            // teams. With a single round it could not fail, hence the count before it.
            met.Add(string.Join(' ', sides[false].Select(card => card.BaseData.ReferenceID)));
            Until(() => !IsPlaying);
        }
        Assert.True(met.Count > 1);
        Assert.Distinct(met);
    }

    /// <summary>The winners meet the next enemies as they are, but without their buffs.</summary>
    [Fact]
    public void StrategyMovesOnToAnotherPlace()
    {
        Begin("strategy");
        var ground = Stage.Scene.GetBelow<Scenery>()!;
        var (place, music) = (ground.Sprite, Sounds.Playing);
        Until(() => !IsPlaying);
        // Keyed by the PlayCard, so the next round must show the same ones with the same HP, not
        // new cards with equal values.
        var winners = All<PlayCard>(Stage.Scene).Where(card => card.Card.bMyDeck).ToDictionary(card => card, card => card.Card.CUR_HP);
        Until(() => IsPlaying);
        Assert.NotEqual(place, ground.Sprite);
        Assert.NotEqual(music, Sounds.Playing);
        Assert.Equal(winners, All<PlayCard>(Stage.Scene).Where(card => card.Card.bMyDeck).ToDictionary(card => card, card => card.Card.CUR_HP));
        Assert.All(winners.Keys, card => Assert.Equal((0, 0), (card.Card.m_BuffList.Length, card.Card.CUR_SHIELD)));
    }

    [Theory]
    [InlineData(true, true, true, .6, .8)]
    [InlineData(false, false, true, .7, .97)]
    [InlineData(false, true, false, .05, .5)]
    public void OptionsShortenTheBattle(bool fast, bool pictures, bool effects, double least, double most)
    {
        // Measured before the options change. Begin seeds both runs alike, so that they differ by
        // the options and not by chance.
        var usual = Seconds(fast: false);
        (GameOption.bSkillEffect, GameOption.bProjectile) = (pictures, effects);
        // The ratio is bounded from below too: if the usual play took 50 seconds, the first row
        // would accept 30 to 40, and a shorter one would fail as well.
        Assert.InRange(Seconds(fast) / usual, least, most);

        static double Seconds(bool fast)
        {
            Begin("arena", play: false);
            GameOption.bAuto2XPlay = fast;
            Until(() => IsPlaying);
            var start = Time.Real;
            Until(() => !IsPlaying);
            return Time.Real - start;
        }
    }

    /// <summary>
    /// Cards that stepped forward and back for every action, or showed whose turn it is, would flicker, for just those who want
    /// it quiet.
    /// </summary>
    [Fact]
    public void WithoutEffectsEachFrameBringsAnActionAndCardsKeepTheirPlaces()
    {
        Begin("arena", play: false);
        GameOption.bSkillEffect = GameOption.bProjectile = false;
        Until(() => IsPlaying);
        var (start, cards, stirred) = (Time.Frame, All<PlayCard>(Stage.Scene).ToArray(), false);
        // The condition is also the observer: it looks at the field each time it is asked, and one
        // sighting keeps stirred true.
        Until(() =>
        {
            stirred |= cards.Any(card => card.LooksOn || Vector2.Distance(card.Position, card.Home) > 100)
                || All<Image>(Stage.Scene).Any(image =>
                    image is { Sprite: "cards/turn", Node.Active: true } && image.Color == Style.Good);
            return !IsPlaying;
        });
        // At most one frame for each attack or skill that is no passive buff, and one more: 80
        // such records allow 81 frames.
        Assert.InRange(Time.Frame - start, 1, 1 + BattleSimulator.I.RoundRecordList[0].battleRecordList.Count(record =>
            record.m_RecordType == eBattleRecordType.Attack || record.Skill is { m_Type: not SKILL_TYPE.PASSIVE_BUFF }));
        Assert.False(stirred);
    }

    /// <summary>It is so large that coming and going more often would flash.</summary>
    [Fact]
    public void AGiantLeapsOnceASecondAtMost()
    {
        Begin("510", play: false);
        GameOption.bAuto2XPlay = true;
        Until(() => IsPlaying);
        var giant = All<PlayCard>(Stage.Scene).Single(card => !card.Card.bMyDeck);
        var (leaps, away) = (new List<double>(), false);
        Until(() =>
        {
            // A leap is counted when the giant goes from near home to more than 100 away; while it
            // stays away it is not counted again.
            var was = away;
            away = Vector2.Distance(giant.Position, giant.Home) > 100;
            if (away && !was) leaps.Add(Time.Real);
            return !IsPlaying;
        });
        // Enough leaps must be there for the gaps to mean anything. Each is paired with the next:
        // leaps at 0, 1 and 2.1 seconds give gaps of 1 and 1.1.
        Assert.True(leaps.Count > 5);
        Assert.All(leaps.Zip(leaps.Skip(1)), two => Assert.True(two.Second - two.First > .8));
    }

    [Theory]
    [InlineData("arena", "places/arena")]
    [InlineData("team-arena", "places/arena_night")]
    [InlineData("105", "places/lake")]
    public void EachBattleHasItsGround(string battle, string place)
    {
        Begin(battle, play: false);
        Assert.Equal(place, Assets.Sprite(Stage.Scene.GetBelow<Scenery>()!.Sprite)!.Name);
    }

    /// <summary>
    /// A boon runs over the field, a heal stays at its target first, a hex flies its arc, a charge waits for its last spark.
    /// </summary>
    [Theory]
    [InlineData("fx_boon_fire", .2)]
    [InlineData("fx_heal_light", .5)]
    [InlineData("fx_hex_dark", .7)]
    [InlineData("fx_charge_wind", .95)]
    public void AnEffectLandsOnceAndBeforeTheNextCardActs(string look, double after)
    {
        Begin("arena", play: false);
        var (effects, cards) = (Stage.Scene.GetBelow<BattleEffects>()!, All<PlayCard>(Stage.Scene).ToArray());
        var (start, landed) = (Time.Now, new List<double>());
        // Takes the place of any handler set before, so that landings are only noted.
        effects.Landed = (_, _) => landed.Add(Time.Now - start);
        var wait = effects.Play(Effects.Of(look), PROPERTY.FIRE, cards[0],
            [BattleSimulator.I.RoundRecordList[0].battleRecordList[0]], [cards[1]]);
        // Play returned how long to wait, and the one landing must come within that. For .2 the
        // range is .17 to .31 seconds.
        Until(() => Time.Now - start > wait);
        // Setting out, going out and being missed each wait for their frame.
        Assert.InRange(Assert.Single(landed), after - .03, after + .11);
    }

    [Fact]
    public void ABossFallsAndThenDissolves()
    {
        Begin("310", level: 200);
        var boss = All<PlayCard>(Stage.Scene).Single(card => !card.Card.bMyDeck);
        var figure = boss.Node.GetBelow<Puppet>()!;
        Assert.NotNull(boss.Node.GetBelow<Particles>());
        var bar = boss.Node.GetBelow<HpBar>()!;
        // One point of damage makes the bar show a section. Healing it changes the rate, and the
        // same blow again must bring the first rate back, as HP is then equal.
        boss.Card.SetDamage(1);
        var section = Rate();
        boss.Card.SetHeal(1, false); // shows all of its HP, until the next blow
        Assert.NotEqual(section, Rate());
        boss.Card.SetDamage(1);
        Assert.Equal(section, Rate());
        Until(() => !boss.Card.IS_LIVE);
        var fell = Time.Now;
        Assert.Equal("closed", figure.Face.Eyes);
        // The figure stays whole for .9 seconds after the fall. Half of 1.3 seconds later, at
        // 1.55, an eighth is left; both times may be off by .05.
        Until(() => figure.Whole < 1);
        Assert.Equal(.9, Time.Now - fell, .05);
        Until(() => figure.Whole <= .125f);
        Assert.Equal(.9 + 1.3 / 2, Time.Now - fell, .05);
        Assert.True(figure.Movement == Motion.Collapse, "The fallen boss gets up while it fades");

        // Update is called by hand, so that the bar follows the HP without a frame in which the
        // battle could strike.
        float Rate()
        {
            bar.Update();
            return bar.Rate;
        }
    }

    [Fact]
    public void WinnersHopUntilTheResult()
    {
        Begin("stage", level: 200);
        Until(() => !IsPlaying);
        var winners = All<PlayCard>(Stage.Scene).Where(card => card.Card.IS_LIVE).ToArray();
        // Ten frames of .05 make half a second. In each of four such halves every winner must rise
        // more than 10 above home, so hopping that stops early fails.
        for (var half = 0; half < 4; half++)
        {
            var heights = new float[winners.Length];
            for (var frame = 0; frame < 10; frame++)
            {
                Stage.Frame(.05);
                for (var i = 0; i < heights.Length; i++)
                    heights[i] = Math.Max(heights[i], winners[i].Position.Y - winners[i].Home.Y);
            }
            Assert.All(heights, height => Assert.True(height > 10));
        }
    }

    [Fact]
    public void WhoIsCalledBackGetsHerCardFirstAndThenHerFigure()
    {
        Begin("arena", play: false);
        var shown = All<PlayCard>(Stage.Scene).First(card => card.Card.bMyDeck);
        var figure = shown.Node.GetBelow<Puppet>()!;
        shown.Card.SetDamage(int.MaxValue, false, false);
        Until(() => shown.Node.Opacity == 0);
        shown.Card.SetHeal(100, true);
        // The card had vanished before the heal; by the time the figure starts to show it must be
        // nearly opaque again, within .2.
        Until(() => figure.Whole > 0);
        Assert.Equal(1, shown.Node.Opacity, .2);
        Until(() => figure.Whole == 1);
    }

    [Fact]
    public void TheBackKeyAsksBeforeItEndsTheGame()
    {
        Begin("stage");
        GlobalUI.OnBackButton();
        Assert.True(GlobalUI.IsShown(UI_TYPE.TopPopupOkCancel));
        Assert.Null(Stage.Scene.GetBelow<TopbarUI>());
    }

    static void Begin(string battle, bool play = true, int level = 0, params int[] team)
    {
        // One generator serves both, so draws by either move the same sequence. It is seeded
        // before Start, so that repeated calls begin from the same numbers.
        World.Random = Time.Random = new Random(7);
        Preview.Enter();
        Assert.True(SampleBattle.Start(battle, level, team));
        Until(() => Battle != null && (!play || IsPlaying));
    }

    static void Until(Func<bool> there) => BattleSceneTests.Until(there);
    static IEnumerable<T> All<T>(Node node) => BattleSceneTests.All<T>(node);
}
