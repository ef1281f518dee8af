namespace Nivra.Game;

/// <summary>How a card moves: it leaps at its target or leans forward to cast, and blows push it back.</summary>
sealed class CardMotion
{
    /// <summary>Of the spring that holds a card in its place, and of the one that keeps it upright.</summary>
    const float Pull = 420, Brake = 26, LongestStep = .03f;

    /// <summary>Share of the time before a blow in which a card takes its run-up, and how far back it goes for it.</summary>
    const float RunUp = .6f, Back = 34;

    /// <summary>Seconds for which it stays at its target, and for its way home.</summary>
    const float Stay = .09f, Home = .3f;

    const float Lift = .14f, Lean = 26;
    const float Arrival = .55f;

    /// <summary>Seconds of all hops of joy, and of each; how high they go, and how far they tilt the card.</summary>
    const float Joy = 3 * Hop, Hop = .42f, Height = 26, Swing = 3;

    Vector2 way, push, speed, arrival;
    float time = float.MaxValue, joy = float.MaxValue, cast, turn, turnSpeed, away, along, arriving;
    bool leaps;

    /// <summary>A giant crouches for its run-up; a card is lifted off the field.</summary>
    public bool IsGiant { get; init; }

    /// <summary>Away from its place.</summary>
    public Vector2 Offset { get; private set; }
    public float Size { get; private set; } = 1;
    public float Tilt { get; private set; }

    /// <summary>0 at rest to 1 in action.</summary>
    public float Focus { get; private set; }

    /// <param name="to">From its place to the target's.</param>
    /// <param name="reach">At this distance the blow lands.</param>
    public void Act(Vector2 to, float reach, float cast, bool leaps)
    {
        // Who is still on the way home starts from there.
        push += way * along;
        var length = to.Length();
        way = length > 0 ? to / length : default;
        (away, time, this.cast, this.leaps) = (Math.Max(0, length - reach), 0, cast, leaps);
    }

    /// <summary>Comes to its place from far away.</summary>
    public void Arrive(Vector2 from, float delay) => (arrival, arriving) = (from, -delay);

    /// <summary>Hops from one side to the other.</summary>
    public void Cheer(float delay) => joy = -delay;

    public void Push(Vector2 direction, float strength)
    {
        speed += direction * strength;
        turnSpeed += (direction.X >= 0 ? -1 : 1) * strength * .35f;
    }

    public void Reset() => (time, push, speed, turn, turnSpeed) = (float.MaxValue, default, default, 0, 0);

    public void Step(float seconds)
    {
        for (var left = seconds; left > 0; left -= LongestStep)
        {
            var step = Math.Min(left, LongestStep);
            speed += (-Pull * push - Brake * speed) * step;
            push += speed * step;
            turnSpeed += (-Pull * turn - Brake * turnSpeed) * step;
            turn += turnSpeed * step;
        }
        time += seconds;
        (along, var lift) = (0, 0f);
        if (time < cast + Stay + Home)
        {
            var runUp = cast * RunUp;
            if (time < runUp)
            {
                var share = Ease.OutQuad.At(time / runUp);
                (along, lift) = (-Back * share, IsGiant ? 0 : share);
            }
            else if (time < cast)
            {
                var share = Ease.InCubic.At((time - runUp) / (cast - runUp));
                (along, lift) = (-Back + (Back + (leaps ? away : Lean)) * share, IsGiant ? share : 1);
            }
            else
            {
                var share = 1 - Ease.InOutQuad.At(Math.Clamp((time - cast - Stay) / Home, 0, 1));
                (along, lift) = ((leaps ? away : Lean) * share, share);
            }
        }
        arriving += seconds;
        var far = arrival * (1 - Ease.OutBack.At(Math.Clamp(arriving / Arrival, 0, 1)));
        joy += seconds;
        var hop = joy > 0 && joy < Joy ? MathF.Sin(MathF.PI * joy / Hop) : 0;
        Offset = way * along + push + far + new Vector2(0, Height * Math.Abs(hop));
        (Size, Tilt, Focus) = (1 + Lift * lift, turn - (leaps ? way.X * 9 * lift : 0) + Swing * hop, lift);
    }
}
