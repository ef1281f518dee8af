namespace Nivra.Game;

/// <summary>Numbers that rise from the cards; older ones make room for newer ones.</summary>
public sealed class DamageUI : Component, IUpdate
{
    const int Most = 32;

    /// <summary>Seconds that a number lives, and those in which it fades.</summary>
    const float Life = 1.3f, Fading = .35f;

    /// <summary>Pixels between two numbers of one card.</summary>
    const float Step = 48;

    static readonly Color
        hit = Color.White, hitFoot = Colors.Read("ffd9c9"), critical = Colors.Read("fff2a8"), criticalFoot = Colors.Read("ffb000"),
        heal = Colors.Read("d8ffe0"), healFoot = Colors.Read("3fdc7a"), miss = Colors.Read("cfe6ff");

    sealed class Number
    {
        public readonly Label Label = new("", 44) { OutlineWidth = 5, Outline = Colors.Read("2a1140") };
        public PlayCard? Owner;
        public float Age, Height, Swing;
    }

    readonly Number[] numbers = new Number[Most];
    int next;

    public DamageUI()
    {
        for (var i = 0; i < Most; i++)
        {
            numbers[i] = new();
            Node.Add(numbers[i].Label.At(Place.At(0, 0, 200, 60)));
            numbers[i].Label.Node.Hide();
        }
    }

    public void ApplyDamage(PlayCard card, int amount, bool isCritical) =>
        Show(card, UIUtil.GetValueToString(amount), isCritical ? 66 : 46, isCritical ? critical : hit, isCritical ? criticalFoot : hitFoot);

    public void ApplyDotDamage(PlayCard card, int amount, Color color) => Show(card, UIUtil.GetValueToString(amount), 38, Color.White, color);

    public void ApplyHeal(PlayCard card, int amount) => Show(card, $"+{UIUtil.GetValueToString(amount)}", 46, heal, healFoot);

    public void Miss(PlayCard card) => Show(card, StringTBL.GetData(Texts.Miss), 40, miss, miss);

    public void Clear()
    {
        foreach (var number in numbers) End(number);
    }

    void Show(PlayCard card, string text, float size, Color color, Color foot)
    {
        var number = numbers[next++ % Most];
        (number.Owner, number.Age, number.Height, number.Swing) = (card, 0, 0, Time.Random.NextSingle() * 40 - 20);
        (number.Label.Text, number.Label.Size, number.Label.Color, number.Label.Lower) = (text, size, color, foot);
        number.Label.Node.Show();
        number.Label.Node.ToFront();
        Put(number, 0);
    }

    public void Update()
    {
        for (var i = 0; i < Most; i++)
            if (numbers[i] is { Owner: { } owner } number)
            {
                number.Age += Time.Delta;
                if (number.Age > Life) End(number);
                else
                {
                    var newer = 0;
                    foreach (var other in numbers)
                        if (other.Owner == owner && other.Age < number.Age) newer++;
                    Put(number, newer);
                }
            }
    }

    static void Put(Number number, int newer)
    {
        var (owner, node) = (number.Owner!, number.Label.Node);
        number.Height += (newer * Step + 34 - number.Height) * Math.Min(1, 9 * Time.Delta);
        node.Position = owner.Home + new Vector2(number.Swing, 10 * owner.Bulk + number.Height);
        node.Scale = new(number.Age < .07f ? .5f + number.Age * 13 : 1 + .41f * MathF.Exp(-16 * (number.Age - .07f)));
        node.Opacity = (Life - number.Age) / Fading;
    }

    static void End(Number number)
    {
        number.Owner = null;
        number.Label.Node.Hide();
    }
}
