/*
 * Plays an endless change of pictures behind the summon screen. Apply decides which of two
 * sequences runs: Tell for an aide who is the guest, Turns for heroines and for banners open to
 * everybody. Both write to the same widgets, so the running one is stopped before the next starts.
 * The field shown remembers what is playing, and Deactivated clears it so that the next Apply
 * starts afresh.
 */
namespace Nivra.Game;

/// <summary>
/// Who may answer the call, before the altar: the banner's guest, or one after the other of those with the brightest stars.
/// </summary>
sealed class SummonBackdrop : Component
{
    /// <summary>
    /// The fade in runs within the waiting time; the fade out comes after it, so with several
    /// figures a turn in Turns lasts 8 + .5.
    /// </summary>
    const double Each = 8, EachStory = 10, Change = .5;
    const int Stories = 3;

    readonly Scenery ground = new();
    readonly Image aide = Picture("", Place.BottomMiddle(-8, 488, 432, 768), Fit.Contain);
    readonly Image story = Picture("", Place.Fill(), Fit.Cover), earlier = Picture("", Place.Fill(), Fit.Cover);
    readonly Live2DModel model = new Live2DModel(Place.BottomMiddle(0, -370, 756, 1344), withGround: false).At(Place.Fill());
    Sequence? turns;
    /// <summary>
    /// Banner and guest in one number: nID 12 with guest 345 gives 345012. The two stay apart as
    /// long as nID is below 1000; 0 means nothing is playing.
    /// </summary>
    int shown;

    public SummonBackdrop() =>
        Node.Add(ground, earlier, story, new Particles(SummonSparks.Rising(1)).At(Place.Fill()), aide, model);

    public void Apply(summon_Info banner)
    {
        // Without this, applying the same banner again would restart its sequence.
        if (shown == banner.nID + 1000 * banner.Guest()) return;
        shown = banner.nID + 1000 * banner.Guest();
        ground.Sprite = $"ui_bg_summon_{banner.nID}";
        turns?.Stop();
        var stories = banner.SummonData.OfHeroines || banner.ForEverybody() ? null : StoryAideTBL.GetStoryList(banner.Guest());
        ground.Node.On = stories == null;
        story.Node.On = earlier.Node.On = stories != null;
        turns = Node.Run(stories == null ? Turns(banner) : Tell([.. stories.Take(Stories).Select(row => row.ReferenceID)]));
    }

    /// <summary>Sequences end when the screen is hidden.</summary>
    protected override void Deactivated() => shown = 0;

    /// <summary>An aide who is the guest is seen in her first stories, each fading in over the last.</summary>
    IEnumerable<Wait> Tell(int[] stories)
    {
        model.Node.On = aide.Node.On = false;
        // Gives the first round a picture to copy into earlier. In the loop the right side is read
        // before anything is assigned, so earlier gets the old story while the new one fades in.
        // At least one story is needed.
        story.Sprite = $"aide_full_{stories[0]}";
        for (var i = 0; ; i = (i + 1) % stories.Length)
        {
            (earlier.Sprite, story.Sprite, story.Node.Opacity) = (story.Sprite, $"aide_full_{stories[i]}", 0);
            story.Node.FadeTo(1, Change);
            yield return Wait.For(EachStory);
        }
    }

    IEnumerable<Wait> Turns(summon_Info banner)
    {
        var (row, heroines) = (banner.SummonData, banner.SummonData.OfHeroines);
        int[] all = !banner.ForEverybody() ? [banner.Guest()] : [.. row.Pool(3).Select(card => card.nCardID)];
        World.Random.Shuffle(all.AsSpan());
        // An empty pool ends the sequence at once, which also keeps the remainder from dividing by
        // 0.
        for (var i = 0; all.Length > 0; i = (i + 1) % all.Length)
        {
            Node figure = heroines ? model : aide;
            (model.Node.On, aide.Node.On) = (heroines, !heroines);
            // A heroine without a table row is shown with skin 0.
            if (heroines) model.Apply(CharacterTBL.GetData(all[i])?.SkinID ?? 0);
            else aide.Sprite = $"aide_full_{all[i]}";
            figure.Opacity = 0;
            figure.FadeTo(1, Change);
            yield return Wait.For(Each);
            if (all.Length == 1) continue;
            figure.FadeTo(0, Change);
            yield return Wait.For(Change);
        }
    }
}
