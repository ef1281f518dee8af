namespace Nivra.Game;

/// <summary>
/// Who answered: first the light in which they come, then each whole card by herself, then everything together.
/// </summary>
public sealed partial class SummonResultPopup : baseUI
{
    /// <summary>A diamond of eight, and two within it.</summary>
    static readonly Vector2[] cardPosList =
    [
        new(0, 350), new(-170, 180), new(170, 180), new(-280, 0), new(280, 0),
        new(-170, -180), new(170, -180), new(0, -350), new(0, -120), new(0, 120),
    ];

    /// <summary>
    /// Seconds after a touch in which no other is heard. Most touches bring white light, and quick ones would make a strobe of
    /// it, which can bring on a seizure.
    /// </summary>
    const double Breath = .5;

    List<SummonedCard> cards = [];
    Queue<SummonedCard> waiting = new();
    Sequence? show;
    double heard = -Breath;
    int banner;
    bool bNext, opened;

    /// <summary>Everybody has come; nothing is left but to look at them all.</summary>
    public bool Told => ResultGroup.On;

    public override void Sample()
    {
        Apply(
        [
            new(REWARD_ITEM_TYPE.CARD, 1103, 10, true), new(REWARD_ITEM_TYPE.CARD, 2501, 2, false),
            new(REWARD_ITEM_TYPE.CARD, 3303, 10, false), new(REWARD_ITEM_TYPE.CARD, 4101, 1, false),
            new(REWARD_ITEM_TYPE.CARD, 1302, 3, false), new(REWARD_ITEM_TYPE.CARD, 5402, 10, true),
            new(REWARD_ITEM_TYPE.CARD, 2201, 1, false), new(REWARD_ITEM_TYPE.CARD, 4402, 2, false),
            new(REWARD_ITEM_TYPE.CARD, 3101, 1, false), new(REWARD_ITEM_TYPE.CARD, 2302, 1, false),
        ], 1);
    }

    /// <summary>Somebody woke up from her pieces, or is given: she comes alone, and the popup goes with her.</summary>
    public void Activate(REWARD_ITEM_TYPE kind, int id) => Begin([new(kind, id, Pieces.Most + 1, IsFirst: true)], 0, Introduce());

    /// <param name="drawn">Who came.</param>
    /// <param name="again">The banner to draw from again, or 0.</param>
    public void Apply(List<SummonedCard> drawn, int again) => Begin(drawn, again, Summon());

    void Begin(List<SummonedCard> drawn, int again, IEnumerable<Wait> steps)
    {
        (cards, banner, bNext) = ([.. drawn.Take(ResultCardList.Length)], again, false);
        waiting = new(cards.Where(card => card.IsWhole));
        foreach (var part in (Node[])[startGroup, CharInfoGroup, ResultGroup, SkipBtn, buttons]) part.Hide();
        Open();
        show?.Stop();
        show = this.Run(steps);
    }

    IEnumerable<Wait> Introduce()
    {
        yield return this.Run(Enter());
        OnClick_Exit();
    }

    IEnumerable<Wait> Summon()
    {
        SkipBtn.Show();
        startGroup.Node.Show();
        opened = false;
        var light = startGroup.Node.Run(startGroup.Play(waiting.Select(GradeOf).DefaultIfEmpty().Max()));
        yield return Wait.Until(() => !light.Running || opened);
        startGroup.Node.Hide();
        startGroup.Stop();
        yield return this.Run(Enter());

        CharInfoGroup.Node.Hide();
        SoundManager.Play(Channel.Effect, "snd_ui_summon_complete");
        SkipBtn.Hide();
        ResultGroup.Show();
        Lay();
        var moment = .35 + .03 * cards.Count;
        // Pieces come first: they are shown nowhere else, and some people are on their way out.
        foreach (var slot in ResultCardList.Take(cards.Count).OrderBy(slot => slot.Whole))
        {
            slot.TurnLater(moment);
            moment += slot.Whole ? .16 : .06;
        }
        yield return Wait.For(.5);
        buttons.Show();
    }

    static int GradeOf(SummonedCard card) => CharacterTBL.GetData(card.Id)?.BoneStar ?? AideTBL.GetData(card.Id)?.BoneStar ?? 0;

    /// <summary>One after the other; each stays until the player goes on.</summary>
    IEnumerable<Wait> Enter()
    {
        while (waiting.TryDequeue(out var card))
        {
            bNext = false;
            CharInfoGroup.Node.Show();
            CharInfoGroup.Show(card.Id, card.IsFirst);
            yield return Wait.Until(() => bNext);
        }
    }

    /// <summary>The cards are dealt from the crescent, face down.</summary>
    void Lay()
    {
        foreach (var slot in ResultCardList) slot.Node.On = slot.Light.Node.On = false;
        foreach (var (dealt, card) in cards.Index())
        {
            var slot = ResultCardList[dealt];
            var (place, size) = cards.Count == 1 ? (Vector2.Zero, 2) : (cardPosList[dealt], .8f);
            slot.Show(card);
            (slot.Node.On, slot.Node.Position, slot.Node.Scale) = (true, new(0, 118), default);
            (slot.Light.Node.Position, slot.Light.Node.Scale) = (place, new(size));
            slot.Node.MoveTo(place, .3).Ease(Ease.OutCubic).Delay(.03 * dealt);
            slot.Node.ScaleTo(size, .3).Delay(.03 * dealt);
        }
        RetryBtn.Node.On = GoodsObj.On = banner != 0;
        if (SummonListTBL.GetData(banner) is not { } offer) return;
        RetryBtn.SetPrice(offer.Price(cards.Count < 2 ? 1 : 10));
        ticket.Setup(REWARD_ITEM_TYPE.ITEM, offer.nCostItemID);
        ruby.Setup(REWARD_ITEM_TYPE.RUBY, 0);
    }

    /// <summary>A touch anywhere: enough of the light, enough of the entrance, or on to the next.</summary>
    void Touch()
    {
        if (IsHasty()) return;
        if (startGroup.Node.On) opened = true;
        else if (!CharInfoGroup.Node.On) return;
        else if (!CharInfoGroup.Playing) bNext = true;
        else CharInfoGroup.Hurry();
    }

    /// <summary>On to the next whom the player hasn't met, or to the end; but first he sees whom he is meeting.</summary>
    void OnClick_Skip()
    {
        if (IsHasty()) return;
        if (CharInfoGroup is { Node.On: true, Playing: true, IsNew: true })
        {
            CharInfoGroup.Reveal();
            return;
        }
        while (waiting.TryPeek(out var card) && !card.IsFirst) waiting.Dequeue();
        opened = bNext = true;
    }

    bool IsHasty()
    {
        if (Time.Real < heard + Breath) return true;
        heard = Time.Real;
        return false;
    }

    void OnClick_Exit()
    {
        Close();
        if (GlobalUI.IsShown(UI_TYPE.SummonListUI)) GlobalUI.Get<SummonListUI>().OnReveal();
    }

    void OnClickRetryBtn() => SummonListUI.RetrySummon(banner, cards.Count);
}
