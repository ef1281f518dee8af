namespace Nivra.Game;

/// <summary>A card on the field. It shows the state of the simulation's card, and hears from it what has just happened.</summary>
public sealed partial class PlayCard : Component, ICardWatcher, IUpdate
{
    /// <summary>A hurt heroine sometimes cries out: one time in ten.</summary>
    const int Cries = 10;

    /// <summary>How dark a card is, and how much smaller, while others are at it.</summary>
    const float Dusk = .36f, Distance = .05f;

    /// <summary>How far a boss comes towards its target, which is too close for a leap.</summary>
    const float Lunge = 170;

    /// <summary>Seconds between two leaps of a giant, which would flash if it came and went more often.</summary>
    const double Breath = .9;

    static readonly Color Hurt = new(255, 96, 96);

    /// <summary>Seconds in which the card of a fallen figure fades, or comes back.</summary>
    const float Fading = .5f;

    readonly CardMotion motion;
    readonly Glide presence = new(1);
    readonly BattleField field;
    readonly bool isBoss;

    bool acted, buffsChanged = true;
    float flash, aside;

    /// <summary>Seconds since its figure fell, and until that rises again; null when it does neither.</summary>
    float? absence, rising;
    Vector2 blow;
    float blowWeight;
    double nextLeap;

    public SimulationCard Card { get; }

    /// <summary>Centre on the field.</summary>
    public Vector2 Home { get; }

    /// <summary>Where it is just now. Who acts is larger, and keeps away from the window's edges.</summary>
    public Vector2 Position
    {
        get
        {
            var at = Home + motion.Offset;
            var room = (Stage.Width - Width * Bulk * motion.Size) / 2 - Style.Unit;
            return at with { X = at.X + (Math.Clamp(at.X, -room, room) - at.X) * motion.Focus };
        }
    }

    /// <summary>Its size beside a card of six.</summary>
    public float Bulk { get; }

    public CARD_FORMATION_TYPE FormationType { get; }

    public bool StandsAlone => Bulk > 1.5f;

    /// <summary>Neither acts nor is a target: it steps back, so that the eye finds those who do.</summary>
    public bool LooksOn { get; set; }

    // ---- what the battle asks of it ----

    /// <summary>Strikes at another card, or leans forward to cast.</summary>
    public void Act(PlayCard target, Effect effect, float cast)
    {
        var way = target.Home - Home;
        var leaps = effect.Leaps && (!StandsAlone || Time.Real >= nextLeap);
        if (leaps) nextLeap = Time.Real + Breath;
        motion.Act(way, isBoss ? way.Length() - Lunge : Reach(target, way), cast, leaps);
        model.Attack(cast, cast + effect.Flight + .5f);
    }

    /// <summary>The distance at which the rims of two cards meet.</summary>
    float Reach(PlayCard target, Vector2 way)
    {
        var (x, y) = (Math.Abs(way.X), Math.Abs(way.Y));
        var room = new Vector2(Width, Height) * (Bulk + target.Bulk) / 2 * .94f;
        return way.Length() * Math.Min(x > 0 ? room.X / x : float.MaxValue, y > 0 ? room.Y / y : float.MaxValue);
    }

    /// <summary>From where the next blow comes, and how heavily.</summary>
    public void Brace(PlayCard attacker, float weight) =>
        (blow, blowWeight) = (attacker == this ? default : Vector2.Normalize(Home - attacker.Home), weight);

    /// <summary>It is this card's turn; afterwards it has acted until its turn ends.</summary>
    public void SetMyTurn(bool acting)
    {
        acted |= acting;
        (turnFrame.On, frame.Color) = (acting && !isBoss, acted && !acting ? Spent : Color.White);
    }

    public void TurnEnd()
    {
        (acted, buffsChanged) = (false, true);
        SetMyTurn(false);
    }

    /// <summary>Something fell in the middle of the field.</summary>
    public void Recoil() => motion.Push(Vector2.Normalize(Home), 90_000 / Home.Length());

    /// <summary>The round is won.</summary>
    public void Cheer()
    {
        if (!Card.IS_LIVE) return;
        model.Rejoice(3);
        motion.Cheer(.2f * Time.Random.NextSingle());
    }

    // ---- what happens to it ----

    void ICardWatcher.Damaged(int amount, int lost, bool critical)
    {
        field.Numbers.ApplyDamage(this, amount, critical);
        if (GameOption.bProjectile) flash = critical ? 1 : .8f;
        motion.Push(blow, (critical ? 900 : 620) * Math.Max(.5f, blowWeight) / Bulk);
        Suffer(lost > 0, critical);
    }

    /// <param name="hurts">Something has come through its shield.</param>
    void Suffer(bool hurts, bool critical = false)
    {
        plate.Hp.Damaged();
        if (hurts) model.Damage(critical);
        if (Card.CARD_DATA.IsHeroine && Time.Random.Next(Cries) == 0) BattleSounds.PlayAny(BattleSounds.hitSoundClipNames);
    }

    void ICardWatcher.Evaded()
    {
        field.Numbers.Miss(this);
        motion.Push(new(blow.Y, -blow.X), 700);
        Sounds.PlayOften("miss");
    }

    void ICardWatcher.Healed(int amount)
    {
        plate.Hp.Healed();
        field.Numbers.ApplyHeal(this, amount);
        if (absence == null) model.Rejoice(1);
        else Rise();
    }

    /// <summary>First the card comes back, then its figure.</summary>
    void Rise() => (absence, rising) = (null, Fading);

    void ICardWatcher.Ticked(BUFF_SKILL_DATA buff, int amount)
    {
        var color = Tints.Buff(buff.m_Type);
        field.Numbers.ApplyDotDamage(this, amount, color);
        if (buff.m_Type != SKILL_BUFF_TYPE.DOT_HEAL) Suffer(amount > Card.CUR_SHIELD);
        model.SetCubismColor(color);
    }

    void ICardWatcher.BuffAdded(BUFF_SKILL_DATA buff) => buffsChanged = true;

    void ICardWatcher.BuffLost(BUFF_SKILL_DATA buff, BuffRecord? remover)
    {
        buffsChanged = true;
        if (remover != null) field.Effects.Show(this, remover.Row);
    }

    void ICardWatcher.Died()
    {
        (absence, rising) = (0, null);
        field.Effects.Fall(this);
        model.Death();
    }

    void ICardWatcher.Skipped()
    {
        if (!Card.IS_LIVE && absence == null) ((ICardWatcher)this).Died();
        if (Card.IS_LIVE && absence != null) Rise();
        motion.Reset();
        plate.Hp.Jump();
        TurnEnd();
    }

    // ---- every frame ----

    public void Update()
    {
        var step = Time.Delta;
        motion.Step(step);
        body.Position = (Position - Home) / Bulk;
        body.Scale = new(motion.Size - flash * .09f - aside * Distance);
        body.Rotation = motion.Tilt;
        Focus(motion.Focus);

        flash = Math.Max(0, flash - 5 * step);
        light.Color = Hurt.Fade(flash * flash * .3f);
        aside += ((LooksOn && !isBoss ? 1 : 0) - aside) * Math.Min(1, 14 * step);
        dusk.Color = Style.Shade.Fade(aside * Dusk);

        warning.Opacity = isBoss ? 0 : plate.Alarm;
        if (buffsChanged) ShowBuffs();
        Vanish(step);
        if (Card.IS_LIVE) field.Effects.Carry(this);
    }

    void ShowBuffs()
    {
        buffsChanged = false;
        plate.ShowBuffs();
        model.IsFrozen = Card.HasBuffType(SKILL_BUFF_TYPE.DOT_FREEZE);
    }

    /// <summary>The card of a fallen figure fades, unless something holds it on the field.</summary>
    void Vanish(float step)
    {
        absence += step;
        var goal = absence >= model.GetDeathAnimDuration() && !Card.HasBuffType(SKILL_BUFF_TYPE.BLOCK_RESURRECTION) ? 0 : 1;
        if (presence.Goal != goal) presence.To(goal, Fading, Ease.InCubic);
        presence.Step(step);
        Node.Opacity = presence.Value;
        if (rising == null || (rising -= step) > 0) return;
        rising = null;
        model.Resurrection();
    }
}
