namespace Nivra.Game;

/// <summary>Plays a computed battle back: one action after the other, each when the one before has come to its end.</summary>
public sealed class BattleManager : Component
{
    public enum eBattleState { Wait, Play, End }

    /// <summary>
    /// Seconds after the last blow of a round, for its banner, and for the change of the decks behind the curtain.
    /// </summary>
    const float Settle = 1.5f, TurnOver = 1.5f, Curtain = .7f, Arrive = 1, RoundStart = 1.5f;

    /// <summary>
    /// Seconds in which one sees what a great skill has done, where no effect shows it. Without them the pictures of skills would
    /// follow each other like flashes.
    /// </summary>
    const double Glance = .5;

    readonly Replay replay;
    readonly BattleField field;
    readonly BattleSceneUI hud;
    readonly SkillCut cut;
    readonly List<PlayCard> targets = new(12);

    /// <summary>The action that is being shown.</summary>
    IReadOnlyList<BattleRecord> action = [];
    double next;

    /// <summary>The skill in use: its step, targets whose blow is still on its way, and those it has felled.</summary>
    int step, left, felled;

    public BattleManager(Replay replay, BattleField field, BattleSceneUI hud, SkillCut cut)
    {
        (this.replay, this.field, this.hud, this.cut) = (replay, field, hud, cut);
        (field.Effects.Landed, cut.Ended) = (Land, Use);
    }

    public eBattleState State { get; private set; }

    /// <summary>The new deck of the enemies, who may have brought another place with them.</summary>
    public Action<LineUp>? EnemiesCame { get; set; }

    public Action? Ended { get; set; }

    /// <summary>Brings the decks of the first round.</summary>
    public void InitGame() => SetNextDeck();

    public void StartGame() => this.Run(coBattle());

    void SetNextDeck()
    {
        replay.StartNextRound();
        if (field.Show(replay.MyDeck, replay.OpponentDeck)) EnemiesCame?.Invoke(replay.OpponentDeck.LineUp);
        hud.SetTeamBuffs(replay.MyDeck.LineUp, replay.OpponentDeck.LineUp);
        if (replay.Round.battleRecordList is [var first, ..]) hud.SetTurn(first.m_Turn, first.m_MaxTurn);
    }

    IEnumerable<Wait> coBattle()
    {
        while (true)
        {
            State = eBattleState.Play;
            do yield return Wait.Frame;
            while (cut.IsShown || PlayNext());

            State = replay.NextRound != null ? eBattleState.Wait : eBattleState.End;
            field.LookOn(false);
            if (IsDecided) field.Cheer(replay.OpponentDeck.IsAllDead());
            yield return Wait.For(Settle);
            if (replay.Round.bTurnOver) yield return Wait.For(hud.Announce(Say(Texts.TurnsOver), TurnOver));
            if (replay.NextRound == null) break;
            yield return this.Run(coNextRound());
        }
        Ended?.Invoke();
    }

    /// <summary>Turns begin and end in the frame of what follows, and passive skills don't wait for each other.</summary>
    /// <returns>False at the end of the round.</returns>
    bool PlayNext()
    {
        while (Time.Now >= next || IsPassive(replay.Next))
        {
            action = replay.Take();
            if (action.Count == 0) return false;
            SimulationPlay();
            if (action[0].m_RecordType is eBattleRecordType.Attack or eBattleRecordType.Skill && !IsPassive(action[0])) break;
        }
        return true;
    }

    void SimulationPlay()
    {
        var record = action[0];
        hud.SetTurn(record.m_Turn, record.m_MaxTurn);
        if (CardOf(record.m_OwnerIdentifier) is not { } owner)
        {
            for (var i = 0; i < action.Count; i++) replay.Apply(action[i]);
            return;
        }
        switch (record.m_RecordType)
        {
            case eBattleRecordType.StartTurn: replay.Apply(record); break;
            case eBattleRecordType.TurnEnd:
                var hp = owner.Card.CUR_HP;
                replay.Apply(record);
                owner.TurnEnd();
                if (owner.Card.CUR_HP != hp) owner.LooksOn = false;
                break;
            case eBattleRecordType.Attack:
                Strike(owner, Effects.Of(owner.Card.CARD_DATA.BaseData), owner.Card.CARD_DATA.BaseData.Property, true);
                break;
            case eBattleRecordType.Skill: StartSkill(owner, record.Skill!); break;
        }
    }

    void StartSkill(PlayCard owner, SkillReferenceData skill)
    {
        if (owner.Card.CARD_DATA.IsHeroine && Time.Random.Next(2) == 0) Sounds.PlayOften(BattleSounds.Call(skill.m_ID));
        if (skill.m_SKillCutType == SKILL_CUT_TYPE.NONE || !cut.Show(owner.Card, skill)) Use();
    }

    void Use()
    {
        var skill = action[0].Skill!;
        replay.Begin(action[0]);
        Strike(CardOf(action[0].m_OwnerIdentifier)!, Effects.Of(skill.m_Effect), skill.m_Attribute, !IsPassive(action[0]));
    }

    static bool IsPassive(BattleRecord? record) =>
        record?.Skill?.m_Type is SKILL_TYPE.PASSIVE_BUFF or SKILL_TYPE.PASSIVE_DEBUFF;

    /// <param name="focus">The card steps forward for it.</param>
    void Strike(PlayCard owner, Effect effect, PROPERTY element, bool focus)
    {
        targets.Clear();
        for (var i = 0; i < action.Count; i++) targets.Add(CardOf(action[i].m_TargetIdentifier) ?? owner);
        (step, left, felled) = (action[0].m_Step, action.Count, 0);
        var isGreat = IsGreat(action[0]);
        if (!GameOption.bProjectile)
        {
            // Every frame brings an action: cards that stepped forward and back, or showed whose turn it is, would flicker.
            for (var i = 0; i < action.Count; i++) Land(action[i], effect);
            if (isGreat && GameOption.bSkillEffect) next = Time.Now + Glance;
            return;
        }
        if (focus) field.Focus(owner, effect, targets, isGreat);
        next = Math.Max(next, Time.Now + (focus
            ? field.Act(owner, effect, element, action, targets, isGreat)
            : field.Effects.Play(effect, element, owner, action, targets)));
    }

    /// <summary>A skill that is shown with a picture of its own.</summary>
    static bool IsGreat(BattleRecord record) => record.Skill?.m_SKillCutType > SKILL_CUT_TYPE.NONE;

    /// <summary>A blow lands, or a spell takes effect.</summary>
    void Land(BattleRecord record, Effect effect)
    {
        if (CardOf(record.m_TargetIdentifier) is { } target && CardOf(record.m_OwnerIdentifier) is { } owner)
        {
            target.Brace(owner, effect.Weight);
            // Without effects a blow lands in every frame: time would stand still throughout.
            var shakes = record.m_TargetDamage > 0 && GameOption.bProjectile;
            if (shakes) field.Impact.Hit(effect.Weight * (record.m_bCritical ? 1.5f : 1) * (IsGreat(record) ? 2 : 1));
            if (shakes && IsGreat(record)) field.Impact.Zoom(target.Home);
        }
        var wasOpen = !IsDecided;
        replay.Apply(record);
        if (wasOpen && IsDecided && GameOption.bProjectile) field.Impact.Linger();
        if (record.m_Step != step) return;
        if (replay.GetCard(record.m_TargetIdentifier) is { IS_LIVE: false }) felled++;
        if (--left == 0 && felled >= 2 && record.m_RecordType == eBattleRecordType.Skill)
            Sounds.PlayOften(BattleSounds.Felled(felled));
    }

    bool IsDecided => replay.MyDeck.IsAllDead() || replay.OpponentDeck.IsAllDead();

    PlayCard? CardOf(int identifier) => field.Find(replay.GetCard(identifier));

    /// <summary>Goes to the end of the round at once.</summary>
    public void Skip()
    {
        cut.Hide();
        field.Clear();
        replay.Skip();
        if (replay.Round.battleRecordList is [.., var last]) hud.SetTurn(last.m_Turn, last.m_MaxTurn);
        next = 0;
    }

    IEnumerable<Wait> coNextRound()
    {
        hud.FadeInOut(true, Curtain);
        // Pictures are read meanwhile, or the curtain would rise with a jerk.
        foreach (var fighter in replay.NextRound!.battleStatsRecordList) Assets.Prepare(Icons.Model(fighter.CardData.SkinID));
        yield return Wait.For(Curtain);
        field.Clear();
        SetNextDeck();
        hud.FadeInOut(false, Curtain);
        yield return Wait.For(Arrive);
        yield return Wait.For(hud.Announce(Say(Texts.Round, replay.RoundIndex + 1), RoundStart));
    }
}
