namespace Nivra.Game;

/// <summary>Ten prizes, and a hand that points at one of them: after a spin, at the one that was won.</summary>
sealed class Wheel : Component
{
    public const float Size = 440;

    /// <summary>On the picture, clockwise from the top, and which of them is golden.</summary>
    const int Fields = 10, Golden = 8;

    /// <summary>In degrees. It runs on beyond the middle of a field, but not as far as the next pin.</summary>
    const float Field = 360f / Fields, Beyond = 6, Lean = 12;

    const double RunsOut = 1.7, SwingsBack = .3, IsSeen = .5;

    readonly WheelPrize[] prizes = [.. Enumerable.Range(0, Fields).Select(field => new WheelPrize((field + .5f) / Fields))];
    readonly Node disc, blur, hand;
    Tween? turning;
    Action? rested;
    int won;
    double clicked;

    public Wheel()
    {
        disc = Group(Place.Fill(), Picture("places/festival_wheel", Place.Fill())).Add([.. prizes.Select(prize => prize.Node)]);
        disc.Add(blur = Picture("places/festival_wheel_turning", Place.Fill()));
        disc.Rotation = Under(0);
        blur.Opacity = 0;
        Node.Add(disc, hand = Picture("panels/wheel_hand", Place.At(0, 246, 88, 104) with { Pivot = new(.5f, .8f) }));
    }

    /// <summary>How the disc lies when the hand points at a field.</summary>
    static float Under(int field) => (field + .5f) * Field;

    /// <param name="rarest">First: it lies in gold, and the next ones far apart.</param>
    public void Show(IEnumerable<DropItem_Info> rarest)
    {
        foreach (var (place, prize) in rarest.Take(Fields).Index()) prizes[(Golden + 3 * place) % Fields].Show(prize);
    }

    /// <summary>Turns three times, and on to a prize. A costume that comes as something else is the golden one.</summary>
    public void Turn(DropItem_Info? prize, Action then)
    {
        var field = Array.FindIndex(prizes, on =>
            (on.Prize.eType, on.Prize.nID, on.Prize.nCount) == (prize?.eType, prize?.nID, prize?.nCount));
        (won, rested) = (field < 0 ? Golden : field, then);
        var from = Under(won) + (disc.Rotation - Under(won) + 360) % 360;
        var to = Under(won) - 3 * 360;
        // Its fields would flicker before they run together.
        blur.FadeTo(1, .08).Then(() => blur.FadeTo(0, .4).Delay(.4));
        turning = disc.Number(from, to - Beyond, RunsOut, Move).Ease(Ease.OutCubic).Then(() =>
            turning = disc.Number(to - Beyond, to, SwingsBack, Move).Ease(Ease.InOutQuad).Then(() => Rest()));
    }

    /// <summary>Each pin pushes the hand aside until it slips off, with a click.</summary>
    void Move(float angle)
    {
        var (before, now) = (MathF.Floor(disc.Rotation / Field), MathF.Floor(angle / Field));
        if (before != now && Time.Now - clicked > .06)
        {
            clicked = Time.Now;
            Sounds.PlayOften("sfx_ui_wheel_pin");
        }
        disc.Rotation = angle;
        hand.Rotation = Lean * Math.Max(blur.Opacity, 1 - 3 * (angle / Field - now));
    }

    /// <summary>It lies still at once; false when it did already.</summary>
    public bool Rest()
    {
        if (turning == null) return false;
        turning.Kill();
        turning = null;
        (disc.Rotation, hand.Rotation) = (Under(won), 0);
        blur.FadeTo(0, .1);
        prizes[won].Node.Scale = new(1.5f);
        prizes[won].Node.ScaleTo(1, IsSeen).Ease(Ease.OutBack);
        SoundManager.Play(Channel.Effect, "snd_ui_stage_area_star");
        this.Later(IsSeen, rested!);
        return true;
    }
}

/// <summary>A prize on its field of the wheel.</summary>
sealed class WheelPrize : Component
{
    const float Way = 124;

    readonly ThingPicture picture;
    readonly Label count;

    /// <param name="turn">How far its field is from the top, clockwise; 1 is once around.</param>
    public WheelPrize(float turn)
    {
        var (sine, cosine) = MathF.SinCos(turn * MathF.Tau);
        Node.Place = Place.At(Way * sine, Way * cosine, 68, 68);
        Node.Rotation = -360 * turn;
        Node.Add(picture = new ThingPicture().At(Place.Fill()), count = Count(Place.Bottom(24, up: -6, side: -8),
            align: Align.Middle));
    }

    public DropItem_Info Prize => picture.Thing;

    public void Show(DropItem_Info prize)
    {
        picture.Thing = prize;
        count.Text = prize.nCount > 1 ? UIUtil.GetValueToString(prize.nCount) : "";
    }
}
