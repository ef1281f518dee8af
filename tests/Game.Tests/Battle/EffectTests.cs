/*
 * Checks effects, animations and a few battle displays one at a time by stepping game time and
 * reading the nodes. The constructor opens the assets and enters an empty preview stage with a
 * seeded generator, so chance repeats itself. Spot puts a node into the scene, where frames reach
 * what is attached to it, and Pass runs frames of 1/60 second. Times are checked just before and
 * just after the moment something should happen, or with a small tolerance.
 */
namespace Nivra.Game.Tests;

/// <summary>What effects are put together from, each on an empty stage.</summary>
[Collection("stage")]
public sealed class EffectTests
{
    const double Frame = 1 / 60.0;

    public EffectTests()
    {
        Assets.Open(Assets.Folder());
        World.Settings = new MemorySettings();
        Time.Random = new Random(7);
        Preview.Enter();
    }

    /// <summary>From (0, -300) to (0, 300); the arc bends away from its centre.</summary>
    [Theory]
    [InlineData(TRAIL_EFFECT_TYPE.STRAIGHT, 0, .25f, 0, -150)]
    [InlineData(TRAIL_EFFECT_TYPE.CURVEED, 100, 0, 0, -300)]
    [InlineData(TRAIL_EFFECT_TYPE.CURVEED, 100, .5f, -216.2f, 0)]
    [InlineData(TRAIL_EFFECT_TYPE.CURVEED, -100, .5f, 216.2f, 0)]
    [InlineData(TRAIL_EFFECT_TYPE.CURVEED, 100, 1.5f, 0, 300)]
    public void AFlight(TRAIL_EFFECT_TYPE type, float aside, float share, float x, float y)
    {
        // With the centre at (100, 0) the radius is the root of 100² + 300², or 316.2, so the
        // middle of the arc lies at 100 - 316.2 = -216.2. A centre at -100 mirrors that. A share
        // of 1.5 stays at the end point.
        var trail = new RandomTrailEffect(new(0, -300), new(0, 300), new(aside, 0), type);
        Assert.Equal(0, Vector2.Distance(new(x, y), trail.At(share)), .1);
    }

    [Fact]
    public void ChanceKeepsToItsLimits()
    {
        var sides = Enumerable.Range(0, 99)
            .Select(_ => RandomTrailEffect.Between(default, new(0, 600), TRAIL_EFFECT_TYPE.CURVEED).center.X).ToArray();
        // The highest and lowest of 99 draws must come near the limits as well as keep them, so a
        // range that is too narrow fails, too.
        Assert.InRange(sides.Min(), -100, -80);
        Assert.InRange(sides.Max(), 80, 100);

        var middle = Spot(120, 40);
        var around = Enumerable.Range(0, 99).Select(_ => Spot(0, 0).Attach(new RandomRadiusPosition(middle, 2)).Node).ToArray();
        Stage.Frame(Frame);
        // A radius of 2 means 200 units on the stage.
        Assert.InRange(around.Max(node => Vector2.Distance(node.Center, middle.Center)), 180, 200);

        Assert.Equal(["hit", "miss"], around.Select(_ => new RandomSoundPlay("hit", "miss").Clip).Distinct().Order());
    }

    [Theory]
    [InlineData(1, 96)]
    [InlineData(2, 92.16)]
    public void ParticlesCloseInOnTheirTarget(int frames, double left)
    {
        var (sparks, target) = (Spot(40, 0).Attach(new Particles(new() { Burst = 1, Speed = 0 })), Spot(40, 100));
        sparks.Node.Attach(new ParticleToTarget { Target = target });
        // One frame of the whole length, not several: each 1/60 second leaves 96% of the distance,
        // so 100 becomes 96, and a frame twice as long gives 96 × .96 = 92.16. The pull doesn't
        // depend on the frame rate.
        Stage.Frame(frames * Frame);
        Assert.Equal(left, Vector2.Distance(sparks.PositionOf(0), target.Center), .01);
    }

    [Fact]
    public void EveryLookThatATableNamesIsDrawn()
    {
        // Comparing with an empty list makes a failure print the names that have no look.
        Assert.Equal([], SkillBuffTBL.All.Where(buff => buff.m_Effect != "" && Auras.Of(buff) == null).Select(buff => buff.m_Effect));
        Assert.Equal([], SkillTBL.All.Select(skill => skill.m_Effect).Distinct().Where(name => !Effects.Knows(name)));
    }

    [Fact]
    public void AChargeLandsOnceWithItsLastSparkUnlessItIsHidden()
    {
        var (gauge, landed) = (new GaugeEffect(), 0);
        Spot(0, 0).Add(gauge);
        gauge.call = _ => landed++;
        gauge.Play(default, Spot(0, 300));
        Pass(.4);
        Assert.Equal((0, false), (landed, gauge.Node.GetBelow<AnimEvent>()!.Node.On));
        Pass(1);
        Assert.Equal(1, landed);
        gauge.Play(default, Spot(0, 300));
        // Hiding during the flight cancels the callback, so the count stays at 1.
        gauge.OnHide();
        Pass(1);
        Assert.Equal(1, landed);
    }

    [Fact]
    public void PooledEffectsOverlapAndEachReturnsInItsOwnTime()
    {
        var pool = Bursts.Pool(Bursts.Stars(5));
        Spot(0, 0).Add(pool);
        Node brief = pool.New(), usual = pool.New();
        brief.Get<AutoDestroyEffect>()!.Play(new(40, 80), pool, duration: .3);
        // A duration of -1 leaves the effect its own length, which ends between .5 and 1 second.
        usual.Get<AutoDestroyEffect>()!.Play(default, pool, duration: -1);
        Assert.Equal(new(40, 80), brief.Center);
        Pass(.5);
        Assert.Equal((false, true), (brief.Active, usual.Active));
        Pass(.5);
        // The pool hands nodes out again in the order they came back, so the brief one comes
        // first.
        Assert.Equal((brief, usual), (pool.New(), pool.New()));
    }

    [Fact]
    public void ATimerCountsFromItsLastPlay()
    {
        var timer = Spot(0, 0).Attach(new EffectTimer());
        Pass(1.5);
        timer.Play();
        Pass(1.9);
        // 3.4 seconds after it was attached but only 1.9 after Play. The two seconds count from
        // Play, and 2.1 is past them.
        Assert.True(timer.Node.On);
        Pass(.2);
        Assert.False(timer.Node.On);
    }

    [Fact]
    public void AWheelTurnsOneStepHoweverLongTheFrame()
    {
        var wheel = Spot(0, 0);
        wheel.Attach(new LoadingScript(wheel, .1, 30));
        Pass(.06);
        Assert.Equal(0, wheel.Rotation);
        // Over .3 seconds have gone by at .1 a step, yet the wheel turns once. The short frame
        // after it shows that the rest isn't saved up for another step.
        Stage.Frame(.25);
        Stage.Frame(.02);
        Assert.Equal(30, wheel.Rotation);
    }

    [Fact]
    public void ClipsAndTheRoundsOfALoopAreToldInTheirOrder()
    {
        var animator = Spot(0, 0).Attach(new Animator(new("hit", .5), new("idle", 1, loops: true)).After("hit", "idle"));
        var (relay, told) = (animator.Node.Attach(new AnimationEventDispatcher()), "");
        relay.OnAnimationStart += name => told += $"({name}";
        relay.OnAnimationComplete += name => told += $" {name})";
        animator.Play("hit");
        Pass(1.7);
        // The hit ends at .5 and the first idle round at 1.5, so at 1.7 the second round has begun
        // and not ended. A loop reports each round as a start and an end.
        Assert.Equal("(hit hit)(idle idle)(idle", told);
    }

    [Fact]
    public void APictureScrollsAndBeginsAnew()
    {
        var image = Spot(0, 0).Attach(new Image());
        image.Node.Attach(new PDT_ScrollingUVs());
        Pass(1.25);
        // The picture moves by its whole width each second and wraps, so 1.25 seconds leave .25.
        Assert.Equal(.25, image.Part.X, .02);
    }

    [Fact]
    public void AClipEndsOnceAfterItsLastPicture()
    {
        var (video, ends) = (new VideoPlayer(), 0);
        Spot(0, 0).Add(video);
        video.Ended = () => ends++;
        video.Play(VideoPlayer.LoadVideoClip("cards/grade")!);
        // Half a picture's time past the third change, so the fourth is surely showing and
        // rounding can't tip it over.
        Pass(3.5 / VideoPlayer.FramesPerSecond);
        Assert.Equal((0, "cards/grade_4"), (ends, video.Node.Get<Image>()!.Sprite));
        Pass(1);
        Assert.Equal(1, ends);
    }

    /// <summary>Nobody has a clip, so that ends at once; one of three pictures is lent to her.</summary>
    [Theory]
    [InlineData(true, 0, 1)]
    [InlineData(false, 0, 0)]
    [InlineData(false, 3, .37)]
    public void ASkillActionEnds(bool isSkill, int pictures, double after)
    {
        var clip = Path.GetTempFileName();
        // With no pictures the range is empty and only a blank line is written, so the action
        // finds no clip.
        File.WriteAllLines(clip, [.. Enumerable.Range(1, pictures).Select(i => $"name video_tearClothes_330_{i} cards/grade_{i}"), ""]);
        Assets.Add(clip);
        // The names must have been taken in by Add, as the file is gone before the action asks for
        // them.
        File.Delete(clip);
        var (action, start, ended) = (baseUI.Load<CharacterSkillAction>(Stage.Scene), Time.Now, new List<double>());
        action.Apply(isSkill, 33031, () => ended.Add(Time.Now - start));
        Pass(2);
        // Single also proves that the end is told once in the two seconds: after one second for a
        // skill without pictures, at once for another action, and after .37 with three pictures.
        Assert.Equal(after, Assert.Single(ended), .02);
        Assert.False(action.IsPlayingAction);
    }

    [Fact]
    public void AStageBeginsWithItsTitleAndThenTheCoverGoes()
    {
        var (opening, start, titled) = (baseUI.Load<GameStartUI>(Stage.Scene), Time.Now, 0.0);
        opening.EndAnim = () => titled = Time.Now - start;
        opening.PlayStart();
        // The title is told at 1 second, while the cover still stands at 2.9 and is gone by 3.1.
        Pass(2.9);
        Assert.Equal(1, titled, .02);
        Assert.True(opening.Boss.Node.Active);
        Pass(.2);
        Assert.False(opening.Boss.Node.Active);
    }

    [Fact]
    public void APoolOfHpStaysBetweenEmptyAndFull()
    {
        var side = new BattleScene.Player();
        side.ApplyData(100);
        side.SetDamage(130);
        side.SetHeal(70);
        // Damage of 130 stops at 0, so healing 70 gives 70 and not 40; the next 70 stops at 100.
        Assert.Equal(70, side.Hp);
        side.SetHeal(70);
        Assert.Equal(100, side.Hp);
    }

    [Fact]
    public void AStarRewardIsToldInGroupedDigits()
    {
        BattleScene.ShowStarRewardPopup(REWARD_ITEM_TYPE.GOLD, 12000);
        Pass(.5);
        Assert.True(Tour.CanRead(Texts.StarRewardEarned) && Tour.CanRead("12,000"));
    }

    [Theory]
    [InlineData(33033, false, true)]
    [InlineData(33033, true, false)]
    [InlineData(33031, false, false)]
    public void SnowFallsBehindAWinterCoatThatIsKnown(int skin, bool grey, bool falls)
    {
        var view = new Live2DModel(Place.Fill());
        Stage.Scene.Add(view);
        view.Apply(33032);
        view.ChangeSkin(skin);
        view.UpdateGrayMode(grey);
        // The pattern fails on null as well, so no particles at all and particles switched off
        // both count as no snow.
        Assert.Equal(falls, view.Node.GetBelow<Particles>() is { Node.Active: true });
    }

    [Fact]
    public void WhatTheTablesNameCanBeSeenAndHeard()
    {
        Assert.All(SkinTBL.All.Where(skin => skin.EffectNum > 0), skin =>
        {
            var air = new EffectBG();
            air.Show(skin.EffectNum);
            Assert.True(Assets.HasSprite(air.Node.GetBelow<Particles>()!.Style.Sprite));
        });
        // The clips belong to the character a skin is based on, so skins of one character give the
        // same ones and Distinct plays each once.
        var clips = SkinTBL.All.SelectMany(skin => ModelTBL.GetData(skin.BaseCharID)!.Clips).SelectMany(kind => kind);
        Assert.All(clips.Distinct(), clip => Assert.NotNull(Sounds.Play(clip)));
    }

    static Node Spot(float x, float y)
    {
        var node = new Node { Place = Place.At(x, y, 0, 0) };
        Stage.Scene.Add(node);
        return node;
    }

    /// <summary>
    /// Rounds up to whole frames: .06 seconds are 3.6 frames, so four are run.
    /// </summary>
    static void Pass(double seconds)
    {
        for (var frame = 0; frame < seconds / Frame; frame++) Stage.Frame(Frame);
    }
}
