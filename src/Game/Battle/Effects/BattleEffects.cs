namespace Nivra.Game;

/// <summary>Plays blows and spells over the field, and says when each of them lands.</summary>
public sealed class BattleEffects : Component, IUpdate
{
    /// <summary>Something that happens on the way of an effect: a sound, a blow that lands, or sparks that set out.</summary>
    readonly record struct Cue(double At, string Sound, BattleRecord? Record, Effect? Effect, PlayCard? Owner = null,
        PlayCard? Target = null);

    /// <summary>Seconds for which nobody stirs after a great skill.</summary>
    const float Awe = .15f;

    /// <summary>
    /// Seconds in which two blows light up the field. One more would flash too quickly, and only strikes sparks.
    /// </summary>
    const double Calm = 1;

    static readonly Color Foe = Colors.Read("ff4a5e");

    readonly Stamps below = new Stamps(400).At(Place.Fill()), above = new Stamps(1500).At(Place.Fill());
    readonly List<Cue> cues = new(256);

    /// <summary>One for each card that a skill can charge.</summary>
    readonly GaugeEffect[] gauges = new GaugeEffect[DeckManager.Places];
    int nextGauge;

    /// <summary>When the last two blows that lit up the field began.</summary>
    (double Before, double Last) lit = (-1, -1);

    public BattleEffects()
    {
        Node.Add(above, new Reserve(Effects.Sprites));
        for (var i = 0; i < gauges.Length; i++) Node.Add(gauges[i] = new GaugeEffect { call = Charged });
    }

    /// <summary>The layer that belongs beneath the cards.</summary>
    public Node Below => below;

    /// <summary>Hears of each record once, when its blow lands.</summary>
    public Action<BattleRecord, Effect>? Landed { get; set; }

    /// <summary>Lets a card act on the targets of one attack or skill.</summary>
    /// <param name="isGreat">Everything is larger, and heavier.</param>
    /// <returns>Seconds until the next one may act.</returns>
    public float Play(
        Effect effect, PROPERTY element, PlayCard owner,
        IReadOnlyList<BattleRecord> records, IReadOnlyList<PlayCard> targets, bool isGreat = false)
    {
        var (colors, last) = (ElementLook.Of(element), 0f);
        var shines = isGreat || Time.Real > lit.Before + Calm;
        if (shines && effect.Weight > 0) lit = (lit.Last, Time.Real);
        Say(0, effect.CastSound);
        Show(effect, StampPlace.Caster, colors, owner.Home, Direction(owner, targets[0]), 0, MathF.Sqrt(owner.Bulk));
        if (isGreat) Show(Effects.Gathering, colors, owner.Home, 0, 0, 1);
        for (var i = 0; i < records.Count; i++)
            for (var shot = 0; shot < effect.Shots; shot++)
            {
                var leaves = effect.CastOf(isGreat) + i * effect.Step + shot * effect.Every
                    + effect.Wave * (.5f + targets[i].Home.X / Stage.Width);
                last = leaves + effect.Flight + effect.LifeTime;
                Strike(effect, colors, owner, targets[i], records[i], leaves, isGreat, isLast: shot == effect.Shots - 1, shines);
            }
        return last + effect.Rest + (isGreat ? Awe : 0);
    }

    /// <summary>Corners close in on whom it will hit: red for foes, green for friends. A lone giant needs none.</summary>
    public void Aim(Effect effect, PlayCard owner, IReadOnlyList<PlayCard> targets, bool isGreat)
    {
        for (var i = 0; i < targets.Count; i++)
            if (targets[i] is var target && target != owner && !target.StandsAlone)
                above.Add(Effects.Aim, target.Home, 0,
                    target.Card.bMyDeck == owner.Card.bMyDeck ? Style.Good : Foe, 0, target.Bulk,
                    life: effect.CastOf(isGreat) + i * effect.Step + effect.Flight);
    }

    /// <summary>Who falls goes up in sparks of the own element.</summary>
    public void Fall(PlayCard card)
    {
        if (!GameOption.bProjectile) return;
        Sounds.PlayOften("fall");
        Show(Effects.Fall, ElementLook.Of(card.Card.CARD_DATA.BaseData.Property), card.Home, 0, 0, card.Bulk);
    }

    /// <summary>A shock in the middle of the field.</summary>
    public void Clash() => Show(Effects.Great, ElementLook.Of(PROPERTY.LIGHT), default, 0, 0, 1.3f);

    void Strike(Effect effect, ElementLook colors, PlayCard owner, PlayCard target, BattleRecord record,
        float leaves, bool isGreat, bool isLast, bool shines)
    {
        var from = effect.Falls ? target.Home + new Vector2(150, 620) : owner.Home;
        var (to, lands) = (target.Home, leaves + effect.Flight);
        var (way, direction) = (to - from, owner == target ? MathF.PI / 2 : MathF.Atan2(to.Y - from.Y, to.X - from.X));
        var (bulk, trail) = (isGreat ? 1.5f : 1, RandomTrailEffect.Between(from, to, effect.m_TrailType));
        Say(leaves, effect.FireSound);
        foreach (var row in effect.Stamps)
            switch (row.Place)
            {
                case StampPlace.Flying:
                    for (var i = 0; i < row.Count; i++)
                        Layer(row).Add(row, from, direction, colors.Of(row.Ink), leaves, bulk, effect.Flight, trail: trail);
                    break;
                case StampPlace.Along:
                    for (var i = 0; i < row.Count; i++)
                    {
                        var share = (i + .5f) / row.Count;
                        Layer(row).Add(row, trail.At(share), direction, colors.Of(row.Ink), leaves + effect.Flight * share, bulk);
                    }
                    break;
                case StampPlace.Beam:
                    Layer(row).Add(row, from + way / 2, direction, colors.Of(row.Ink), lands, bulk, length: way.Length());
                    break;
            }

        var size = MathF.Sqrt(target.Bulk) * (isGreat ? 1.2f : 1);
        if (!record.m_bTargetEvasion)
        {
            shines &= isLast;
            Show(effect, StampPlace.Target, colors, to, direction, lands, size, shines);
            Say(lands, effect.HitSound);
            if (effect.Weight > 0 && isLast)
            {
                Say(lands, colors.Sound);
                Show(colors.Hit, colors, to, direction, lands, size, shines);
                if (isGreat) Show(Effects.Great, colors, to, direction, lands, 1);
                if (isGreat) Repeat(colors.Crown, colors, to, direction, lands, MathF.Sqrt(target.Bulk));
            }
            else if (isGreat && isLast) Show(Effects.Blessing, colors, to, direction, lands, 1);
        }
        if (effect.Charges) cues.Add(new(Time.Now + leaves, "", record, effect, owner, target));
        else if (isLast) cues.Add(new(Time.Now + lands + effect.LifeTime, "", record, effect));
    }

    void Charge(Cue cue)
    {
        var gauge = gauges[nextGauge++ % gauges.Length];
        if (gauge.bPlay) gauge.Stop();
        gauge.collisionInfo = (cue.Record!, cue.Effect!);
        gauge.Play(cue.Owner!.Home, cue.Target!);
    }

    void Charged(GaugeEffect gauge) => Landed?.Invoke(gauge.collisionInfo.Record, gauge.collisionInfo.Effect);

    /// <param name="shines">Off leaves out what is large and bright.</param>
    void Show(Effect effect, StampPlace place, ElementLook colors, Vector2 at, float direction, float delay, float size,
        bool shines = true)
    {
        foreach (var row in effect.Stamps)
            if (row.Place == place && (shines || !row.Below)) Repeat(row, colors, at, direction, delay, size);
    }

    void Show(Stamp[] rows, ElementLook colors, Vector2 at, float direction, float delay, float size, bool shines = true)
    {
        foreach (var row in rows)
            if (shines || !row.Below) Repeat(row, colors, at, direction, delay, size);
    }

    void Repeat(Stamp row, ElementLook colors, Vector2 at, float direction, float delay, float size)
    {
        for (var i = 0; i < row.Count; i++) Layer(row).Add(row, at, direction, colors.Of(row.Ink), delay, size);
    }

    Stamps Layer(Stamp row) => row.Below ? below : above;

    void Say(float delay, string sound)
    {
        if (sound != "") cues.Add(new(Time.Now + delay, sound, null, null));
    }

    static float Direction(PlayCard owner, PlayCard target)
    {
        var way = target.Home - owner.Home;
        return way == default ? MathF.PI / 2 : MathF.Atan2(way.Y, way.X);
    }

    public void Update()
    {
        for (var i = 0; i < cues.Count; i++)
        {
            var cue = cues[i];
            if (cue.At > Time.Now) continue;
            cues.RemoveAt(i--);
            if (cue.Target != null) Charge(cue);
            else if (cue.Record != null) Landed?.Invoke(cue.Record, cue.Effect!);
            else Sounds.PlayOften(cue.Sound);
        }
    }

    /// <summary>What a card carries with it goes on for as long as it lasts.</summary>
    public void Carry(PlayCard card)
    {
        foreach (var buff in card.Card.m_BuffList)
            if (Auras.Of(buff.Row) is { } aura && (int)(Time.Now * aura.Rate) != (int)((Time.Now - Time.Delta) * aura.Rate))
                Show(card, buff.Row);
    }

    /// <summary>The look of a buff on a card, once.</summary>
    public void Show(PlayCard card, SkillBuffRefData buff)
    {
        if (GameOption.bProjectile && Auras.Of(buff) is { } aura)
            Show(aura.Stamps, ElementLook.Of(aura.Element), card.Home, 0, 0, Aura.SizeIn(card.FormationType));
    }

    /// <summary>Ends everything at once; what hasn't landed yet never will.</summary>
    public void Clear()
    {
        cues.Clear();
        foreach (var gauge in gauges) gauge.OnHide();
        below.Clear();
        above.Clear();
    }
}
