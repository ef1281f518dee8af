namespace Nivra.Game;

/// <summary>Both decks, and everything that flies, shines and trembles between them.</summary>
public sealed class BattleField : Component
{
    readonly PlayDeck mine, theirs;
    readonly Spotlight light;
    readonly SkillTag tag = new();

    public BattleField(eGameMode mode)
    {
        var cards = Group(Place.Fill());
        Node.Place = Place.Fill();
        Node.Add(cards, Effects.At(Place.Fill()), tag, Numbers.At(Place.Fill()));
        Impact = Node.Attach(new Impact());
        light = new Spotlight(cards, Effects.Below);
        (mine, theirs) = (new PlayDeck(this, cards, mode), new PlayDeck(this, cards, mode));
    }

    public BattleEffects Effects { get; } = new();
    public DamageUI Numbers { get; } = new();
    public Impact Impact { get; }

    /// <returns>Whether the enemies have come anew.</returns>
    public bool Show(SimulationDeck my, SimulationDeck opponent)
    {
        mine.Show(my);
        return theirs.Show(opponent);
    }

    public PlayCard? Find(SimulationCard? card) => card == null ? null : (card.bMyDeck ? mine : theirs).Find(card);

    /// <summary>One card steps forward; the marks say whose turn it is, and who has already acted.</summary>
    public void Focus(PlayCard owner, Effect effect, IReadOnlyList<PlayCard> targets, bool isGreat)
    {
        foreach (var card in mine.Cards) card?.SetMyTurn(card == owner);
        foreach (var card in theirs.Cards) card?.SetMyTurn(card == owner);
        LookOn(true);
        light.On(owner, targets);
        owner.Act(targets[0], effect, effect.CastOf(isGreat));
    }

    /// <summary>Shows the attack or the skill of the card that has stepped forward.</summary>
    /// <param name="isGreat">The others stand in the dark, and everything is larger.</param>
    /// <returns>Seconds until the next one may act.</returns>
    public float Act(
        PlayCard owner, Effect effect, PROPERTY element,
        IReadOnlyList<BattleRecord> records, IReadOnlyList<PlayCard> targets, bool isGreat)
    {
        Effects.Aim(effect, owner, targets, isGreat);
        var seconds = Effects.Play(effect, element, owner, records, targets, isGreat);
        tag.Node.Hide();
        if (isGreat) light.Darken(ElementLook.Of(element).Of(Ink.Deep), seconds - .2);
        else if (records[0].Skill is { } skill) tag.Show(owner, skill);
        return seconds;
    }

    /// <summary>All cards step back, or forward again.</summary>
    public void LookOn(bool back)
    {
        foreach (var card in mine.Cards) card?.LooksOn = back;
        foreach (var card in theirs.Cards) card?.LooksOn = back;
    }

    /// <summary>Something heavy falls between the two sides.</summary>
    public void Clash()
    {
        Impact.Hit(2);
        Effects.Clash();
        foreach (var card in mine.Cards) card?.Recoil();
        foreach (var card in theirs.Cards) card?.Recoil();
    }

    public void Cheer(bool won)
    {
        foreach (var card in (won ? mine : theirs).Cards) card?.Cheer();
    }

    /// <summary>Ends everything that is on its way.</summary>
    public void Clear()
    {
        light.Off();
        LookOn(false);
        tag.Node.Hide();
        Effects.Clear();
        Numbers.Clear();
    }
}
