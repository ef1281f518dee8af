namespace Nivra.Game;

/// <summary>A card on the field. It shows the state of the simulation's card, and hears from it what has just happened.</summary>
public sealed partial class PlayCard : Component, ICardWatcher, IUpdate
{
    /// <summary>A hurt heroine sometimes cries out: one time in ten.</summary>
    const int Cries = 10;

    /// <summary>How dark a card is, and how much smaller, while others are at it.</summary>
    const float Dusk = .36f, Distance = .05f;

    static readonly Color Hurt = new(255, 96, 96);

    /// <summary>Seconds in which the figure dissolves, and in which its card then fades.</summary>
    const float Dissolving = .7f, Fading = .35f;

    readonly CardMotion motion = new();
    readonly BattleField field;
    readonly bool isBoss;

    bool acted, buffsChanged = true;
    float flash, absence, tint, mood, aside;
    Color tintColor, usualColor = Color.White;
    Vector2 blow;
    float blowWeight;

    public SimulationCard Card { get; }

    /// <summary>Centre on the field.</summary>
    public Vector2 Home { get; }

    /// <summary>Where it is just now.</summary>
    public Vector2 Position => Home + motion.Offset;

    /// <summary>Its size beside a card of six.</summary>
    public float Bulk { get; }

    public bool StandsAlone => Bulk > 1.5f;

    /// <summary>Neither acts nor is a target: it steps back, so that the eye finds those who do.</summary>
    public bool LooksOn { get; set; }

    // ---- what the battle asks of it ----

    /// <summary>Strikes at another card, or leans forward to cast.</summary>
    public void Act(PlayCard target, Effect effect, float cast)
    {
        var way = target.Home - Home;
        motion.Act(way, Reach(target, way), cast, effect.Leaps && !isBoss);
        Mime(Motion.Attack, "angry", cast + effect.Flight + .5f);
    }

    /// <summary>Monsters move as a whole. Of heroines one sees the face, and it says more.</summary>
    void Mime(Motion movement, string expression, float seconds)
    {
        if (!Card.CARD_DATA.IsHeroine) figure.Play(movement);
        (figure.Expression, mood) = (expression, seconds);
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
        Mime(Motion.Hop, "happy", 3);
        motion.Push(new(0, 1), 500 + 300 * Time.Random.NextSingle());
    }

    /// <summary>A new round for a card that fights on.</summary>
    public void Renew() => TurnEnd();

    // ---- what happens to it ----

    void ICardWatcher.Damaged(int amount, int lost, bool critical)
    {
        field.Numbers.ApplyDamage(this, amount, critical);
        flash = critical ? 1 : .8f;
        if (Card.CARD_DATA.IsHeroine) (tint, tintColor) = (.5f, Hurt); // monsters flush as they flinch
        motion.Push(blow, (critical ? 900 : 620) * Math.Max(.5f, blowWeight) / Bulk);
        plate.Hp.Damaged();
        if (lost > 0) Mime(Motion.Damage, "hurt", .4f);
        if (Card.CARD_DATA.IsHeroine && Time.Random.Next(Cries) == 0) Sounds.PlayOften(BattleSounds.Cry(Card.CARD_DATA), Channel.Voice);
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
        Mime(Motion.Hop, "happy", 1);
        if (absence == 0) return;
        absence = 0;
        figure.Play(Motion.Revive);
    }

    void ICardWatcher.Ticked(BUFF_SKILL_DATA buff, int amount)
    {
        var color = Tints.Buff(buff.m_Type);
        field.Numbers.ApplyDotDamage(this, amount, color);
        (tint, tintColor) = (1, color);
        if (buff.m_Type != SKILL_BUFF_TYPE.DOT_HEAL) plate.Hp.Damaged();
    }

    void ICardWatcher.BuffAdded(BUFF_SKILL_DATA buff) => buffsChanged = true;
    void ICardWatcher.BuffLost(BUFF_SKILL_DATA buff, BuffRecord? remover) => buffsChanged = true;

    void ICardWatcher.Died()
    {
        absence = float.Epsilon;
        field.Effects.Fall(this);
        figure.Play(Motion.Death);
        Sounds.PlayOften("fall");
    }

    void ICardWatcher.Skipped()
    {
        if (!Card.IS_LIVE && absence == 0) ((ICardWatcher)this).Died();
        if (Card.IS_LIVE && absence > 0)
        {
            absence = 0;
            figure.Play(Motion.Hop);
        }
        motion.Reset();
        plate.Hp.Jump();
        TurnEnd();
    }

    // ---- every frame ----

    public void Update()
    {
        var step = Time.Delta;
        motion.Step(step);
        body.Position = motion.Offset / Bulk;
        body.Scale = new(motion.Size - flash * .09f - aside * Distance);
        body.Rotation = motion.Tilt;
        Focus(motion.Focus);

        flash = Math.Max(0, flash - 5 * step);
        light.Color = Hurt.Fade(flash * flash * .3f);
        tint = Math.Max(0, tint - step / .75f);
        figure.Color = Color.Lerp(usualColor, tintColor, tint * .7f);
        aside += ((LooksOn && !isBoss ? 1 : 0) - aside) * Math.Min(1, 14 * step);
        dusk.Color = Style.Shade.Fade(aside * Dusk);

        if (mood > 0 && (mood -= step) <= 0) figure.Expression = "";

        warning.Opacity = isBoss ? 0 : plate.Alarm;
        if (buffsChanged) ShowBuffs();
        Vanish(step);
        if (Card.IS_LIVE) field.Effects.Carry(this);
    }

    void ShowBuffs()
    {
        buffsChanged = false;
        plate.ShowBuffs();
        var isFrozen = Card.HasBuffType(SKILL_BUFF_TYPE.DOT_FREEZE);
        (figure.Life, usualColor) = isFrozen ? (0, Frost) : (1, Color.White);
    }

    /// <summary>The fallen dissolve, unless something holds them on the field.</summary>
    void Vanish(float step)
    {
        if (absence > 0) absence += step;
        var stays = absence < Dissolving || Card.HasBuffType(SKILL_BUFF_TYPE.BLOCK_RESURRECTION);
        figure.Whole = absence == 0 ? Math.Min(1, figure.Whole + step * 2) : Math.Max(0, 1 - absence / Dissolving);
        Node.Opacity = Math.Clamp(Node.Opacity + (stays ? step : -step) / Fading, 0, 1);
    }
}
