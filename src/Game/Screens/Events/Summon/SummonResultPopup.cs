namespace Nivra.Game;

/// <summary>Who answered: first the light in which they come, then each whole card by herself, then everything together.</summary>
public sealed partial class SummonResultPopup : baseUI
{
    /// <summary>Up to so many are pieces, and nobody steps out of them.</summary>
    const int MostPieces = 3;

    /// <summary>Where the cards come to lie, as a star.</summary>
    static readonly Vector2[] cardPosList =
    [
        new(0, 350), new(-170, 180), new(170, 180), new(-280, 0), new(280, 0), new(-170, -180), new(170, -180), new(0, -350), new(0, -120),
        new(0, 120),
    ];

    List<SummonedCard> cards = [];
    Queue<SummonedCard> waiting = new();
    Sequence? show;
    int banner;
    bool bNext, opened;

    /// <summary>Everybody has come; nothing is left but to look at them all.</summary>
    public bool Told => ResultGroup.On;

    public override void Sample()
    {
        Apply([new(REWARD_ITEM_TYPE.CARD, 1103, 10, true), new(REWARD_ITEM_TYPE.CARD, 2501, 2, false), new(REWARD_ITEM_TYPE.CARD, 3303, 10, false),
            new(REWARD_ITEM_TYPE.CARD, 4101, 1, false), new(REWARD_ITEM_TYPE.CARD, 1302, 3, false), new(REWARD_ITEM_TYPE.CARD, 5402, 10, true),
            new(REWARD_ITEM_TYPE.CARD, 2201, 1, false), new(REWARD_ITEM_TYPE.CARD, 4402, 2, false), new(REWARD_ITEM_TYPE.CARD, 3101, 1, false),
            new(REWARD_ITEM_TYPE.CARD, 2302, 1, false)], 1);
    }

    /// <summary>Somebody woke up from her pieces, or is given: she comes alone, and the popup goes with her.</summary>
    public void Activate(REWARD_ITEM_TYPE kind, int id) => Begin([new(kind, id, MostPieces + 1, IsFirst: true)], 0, Introduce());

    /// <param name="drawn">Who came.</param>
    /// <param name="again">The banner to draw from again, or 0.</param>
    public void Apply(List<SummonedCard> drawn, int again) => Begin(drawn, again, Summon());

    void Begin(List<SummonedCard> drawn, int again, IEnumerable<Wait> steps)
    {
        (cards, banner, bNext) = ([.. drawn.Take(cardPosList.Length)], again, false);
        waiting = new(cards.Where(card => card.Count > MostPieces));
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

        SoundManager.Play(Channel.Effect, "snd_ui_summon_complete");
        SkipBtn.Hide();
        ResultGroup.Show();
        Lay();
        yield return Wait.For(.5 + .07 * cards.Count);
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
        CharInfoGroup.Node.Hide();
    }

    void Lay()
    {
        for (var i = 0; i < ResultCardList.Length; i++)
        {
            var slot = ResultCardList[i];
            slot.Node.On = i < cards.Count;
            if (i >= cards.Count) continue;
            var card = cards[i];
            slot.ApplyData(i, card.Id, null, card.Count, card.IsFirst);
            slot.Node.Position = cards.Count == 1 ? default : cardPosList[i];
            slot.Node.Scale = new(cards.Count == 1 ? 1.5f : .8f);
            slot.Node.Opacity = 0;
            slot.Later(.07 * i, () =>
            {
                slot.Node.Opacity = 1;
                slot.PlayAni();
            });
        }
        RetryBtn.Node.On = banner != 0;
        if (SummonListTBL.GetData(banner) is not { } row) return;
        RetryBtn.SetPrice(row.Price(cards.Count < 2 ? 1 : 10));
        ticket.Setup(REWARD_ITEM_TYPE.ITEM, row.nCostItemID);
        ruby.Setup(REWARD_ITEM_TYPE.RUBY, 0);
        GoodsObj.On = true;
    }

    /// <summary>A touch anywhere: enough of the light, enough of the entrance, or on to the next.</summary>
    void Touch()
    {
        if (startGroup.Node.On) opened = true;
        else if (!CharInfoGroup.Node.On) return;
        else if (!CharInfoGroup.Playing) bNext = true;
        else CharInfoGroup.Hurry();
    }

    /// <summary>On to the next whom the player hasn't met, or to the end.</summary>
    void OnClick_Skip()
    {
        while (waiting.TryPeek(out var card) && !card.IsFirst) waiting.Dequeue();
        opened = bNext = true;
    }

    void OnClick_Exit()
    {
        OnExit();
        if (GlobalUI.IsShown(UI_TYPE.SummonListUI)) GlobalUI.Get<SummonListUI>().OnReveal();
    }

    void OnClickRetryBtn() => GlobalUI.Get<SummonListUI>().RetrySummon(cards.Count);
}
