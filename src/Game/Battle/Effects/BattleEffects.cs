namespace Nivra.Game;

/// <summary>Plays blows and spells over the field, and says when each of them lands.</summary>
public sealed class BattleEffects : Component, IUpdate
{
    /// <summary>Something that happens on the way of an effect: a sound, or a blow that lands.</summary>
    readonly record struct Cue(double At, string Sound, BattleRecord? Record, Effect? Effect);

    readonly Stamps below = new Stamps().At(Place.Fill()), above = new Stamps().At(Place.Fill());
    readonly List<Cue> cues = [];

    public BattleEffects() => Node.Add(above);

    /// <summary>The layer that belongs beneath the cards.</summary>
    public Node Below => below;

    /// <summary>Hears of each record once, when its blow lands.</summary>
    public Action<BattleRecord, Effect>? Landed { get; set; }

    /// <summary>Lets a card act on the targets of one attack or skill.</summary>
    /// <param name="isGreat">Everything is larger, and heavier.</param>
    /// <returns>Seconds until the next one may act.</returns>
    public float Play(Effect effect, PROPERTY element, PlayCard owner, IReadOnlyList<BattleRecord> records, IReadOnlyList<PlayCard> targets, bool isGreat = false)
    {
        var (colors, last) = (ElementLook.Of(element), 0f);
        Say(0, effect.CastSound);
        Show(effect, StampPlace.Caster, colors, owner.Home, Direction(owner, targets[0]), 0, owner.Bulk);
        for (var i = 0; i < records.Count; i++)
            for (var shot = 0; shot < effect.Shots; shot++)
            {
                var leaves = effect.Cast + i * effect.Step + shot * effect.Every;
                last = leaves + effect.Flight;
                Strike(effect, colors, owner, targets[i], records[i], leaves, isGreat, isLast: shot == effect.Shots - 1);
            }
        return last + effect.Rest;
    }

    /// <summary>A shock in the middle of the field.</summary>
    public void Clash()
    {
        var colors = ElementLook.Of(PROPERTY.LIGHT);
        foreach (var row in Effects.Great) Repeat(row, colors, default, 0, 0, 1.3f);
    }

    void Strike(Effect effect, ElementLook colors, PlayCard owner, PlayCard target, BattleRecord record, float leaves, bool isGreat, bool isLast)
    {
        var (from, to, lands) = (effect.Falls ? target.Home + new Vector2(150, 620) : owner.Home, target.Home, leaves + effect.Flight);
        var (way, direction) = (to - from, owner == target ? MathF.PI / 2 : MathF.Atan2(to.Y - from.Y, to.X - from.X));
        Say(leaves, effect.FireSound);
        foreach (var row in effect.Stamps)
            switch (row.Place)
            {
                case StampPlace.Flying:
                    for (var i = 0; i < row.Count; i++) Layer(row).Add(row, from, direction, colors.Of(row.Ink), leaves, 1, way / effect.Flight, effect.Flight);
                    break;
                case StampPlace.Along:
                    for (var i = 0; i < row.Count; i++)
                    {
                        var share = (i + .5f) / row.Count;
                        Layer(row).Add(row, from + way * share, direction, colors.Of(row.Ink), leaves + effect.Flight * share, 1);
                    }
                    break;
                case StampPlace.Beam:
                    Layer(row).Add(row, from + way / 2, direction, colors.Of(row.Ink), lands, 1, length: way.Length() + 80);
                    break;
            }

        var size = MathF.Sqrt(target.Bulk) * (isGreat ? 1.3f : 1);
        if (!record.m_bTargetEvasion)
        {
            Show(effect, StampPlace.Target, colors, to, direction, lands, size);
            Say(lands, effect.HitSound);
            if (effect.Weight > 0 && isLast)
            {
                Say(lands, colors.Sound);
                foreach (var row in colors.Hit) Repeat(row, colors, to, direction, lands, size);
                if (isGreat)
                    foreach (var row in Effects.Great) Repeat(row, colors, to, direction, lands, 1);
            }
        }
        if (isLast) cues.Add(new(Time.Now + lands, "", record, effect));
    }

    void Show(Effect effect, StampPlace place, ElementLook colors, Vector2 at, float direction, float delay, float size)
    {
        foreach (var row in effect.Stamps)
            if (row.Place == place) Repeat(row, colors, at, direction, delay, size);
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
            if (cue.Record != null) Landed?.Invoke(cue.Record, cue.Effect!);
            else Sounds.Play(cue.Sound);
        }
    }

    /// <summary>What a card carries with it goes on for as long as it lasts.</summary>
    public void Carry(PlayCard card)
    {
        if (!GameOption.bProjectile) return;
        foreach (var buff in card.Card.m_BuffList)
            if (Auras.Of(buff.Row) is { } aura && (int)(Time.Now * aura.Rate) != (int)((Time.Now - Time.Delta) * aura.Rate))
                Layer(aura.Stamp).Add(aura.Stamp, card.Home, 0, ElementLook.Of(aura.Element).Of(aura.Stamp.Ink), 0, card.Bulk);
    }

    /// <summary>Ends everything at once; what hasn't landed yet never will.</summary>
    public void Clear()
    {
        cues.Clear();
        below.Clear();
        above.Clear();
    }
}
