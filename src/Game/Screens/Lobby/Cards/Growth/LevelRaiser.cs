namespace Nivra.Game;

/// <summary>
/// The button that raises a card by a level. Held, it goes on every half second; after it the next round levels are offered
/// over its price, as far as they can be paid.
/// </summary>
public sealed class LevelRaiser : Component, IUpdate
{
    const float Repeat = .5f;
    const string Sound = "sfx_ui_common_btn_level_up_1";

    readonly UI_Button raise;
    readonly UI_Button[] quick;
    readonly int[] steps;
    readonly Node offers;
    readonly Action<int, Action<bool>> ask;
    Func<int, bool> reachable = _ => false;
    int level;
    float held;
    bool asked;

    /// <param name="steps">Of the round levels offered, 10 and 100.</param>
    /// <param name="ask">Asks the server for a level, and says whether it agreed.</param>
    /// <param name="explain">Says what is missing for the next level.</param>
    public LevelRaiser(int[] steps, Action<int, Action<bool>> ask, Action explain)
    {
        (this.steps, this.ask, quick) = (steps, ask, new UI_Button[steps.Length]);
        for (var i = 0; i < steps.Length; i++)
        {
            var step = steps[i];
            quick[i] = Button("", Verb.LevelUp, Place.At(0, 0, 136, 64), () => RaiseTo(Next(step)));
        }
        Node.Add(
            raise = Button(Texts.RaiseLevel, Verb.LevelUp, Place.Fill(), () => RaiseTo(level + 1)).WhenGrey(explain),
            offers = Group(Place.TopMiddle(0, -88, 304, 80), Picture("panels/tooltip", Place.Fill()),
                Row(Place.Fill(), gap: 8, parts: [.. quick.Select(button => button.Node)])));
        // Who just misses them doesn't want to know about the price behind.
        offers.Attach(new Blocker());
        raise.button.Sound = Sound;
        raise.button.OnPressed += () => held = 0;
        raise.button.WhilePressed += Hold;
        raise.button.OnReleased += () => this.Later(.05, Offer);
        offers.Hide();
    }

    /// <param name="reachable">Whether all levels up to one can be paid together.</param>
    public void Show(int level, bool atTop, Func<int, bool> reachable)
    {
        (this.level, this.reachable) = (level, reachable);
        raise.SetButtonActive(!atTop && reachable(level + 1));
        offers.Hide();
    }

    int Next(int step) => level / step * step + step;

    void Hold()
    {
        if ((held += Time.Delta) <= Repeat) return;
        held = 0;
        Pointer.Answered();
        SoundManager.Play(Channel.Effect, Sound);
        RaiseTo(level + 1);
    }

    void RaiseTo(int target)
    {
        if (asked || !reachable(target)) return;
        asked = true;
        ask(target, done =>
        {
            asked = false;
            if (done) Offer();
        });
    }

    void Offer()
    {
        var last = 0;
        for (var i = 0; i < steps.Length; i++)
        {
            var round = Next(steps[i]);
            quick[i].Node.On = round != last && reachable(round);
            quick[i].button.Meaning = quick[i].Text = $"Lv{round}";
            last = round;
        }
        offers.On = quick[0].Node.On;
    }

    /// <summary>A touch anywhere else takes the offer away.</summary>
    public void Update()
    {
        // Not Pointer.Target: the second press of a double click has none.
        if (offers.On && Pointer.JustPressed && !IsMine(Pointer.At(Pointer.Position))) offers.Hide();

        bool IsMine(Control? touched) =>
            touched == raise.button || Array.Exists(quick, button => touched == button.button);
    }
}
