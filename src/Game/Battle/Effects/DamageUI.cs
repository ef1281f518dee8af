namespace Nivra.Game;

/// <summary>Numbers that leap from the cards, clear of the blow; older ones make room for newer ones.</summary>
public sealed class DamageUI : Component, IUpdate
{
    const int Most = 32;

    /// <summary>Seconds that a number lives, and those in which it fades.</summary>
    const float Life = 2, Fading = 1;

    /// <summary>Pixels from the middle of a card to its newest number, and from one number to the next.</summary>
    const float Rise = 76, Step = 50;

    /// <summary>No number rises into the line with the battle's name.</summary>
    const float Highest = 560;

    readonly record struct Kind(float Size, Color Top, Color Foot, Color Rim, bool Bursts = false);

    static readonly Kind
        hit = new(58, Color.White, Colors.Read("fff0e6"), Colors.Read("4a0820")),
        critical = new(76, Colors.Read("fffbd0"), Colors.Read("ffb000"), Colors.Read("4a0820"), Bursts: true),
        heal = new(52, Colors.Read("f0fff0"), Colors.Read("6dff9c"), Colors.Read("063a28")),
        weak = hit with { Foot = Colors.Read("d70005") },
        counter = hit with { Foot = Colors.Read("15baff") },
        tick = new(42, Color.White, Color.White, Style.Night),
        miss = new(42, Color.White, Colors.Read("a8d8ff"), Colors.Read("142a60"));

    sealed class Number : Component
    {
        public readonly Image Shadow = Picture("shine/glow", Place.At(0, 0, 340, 170));
        public readonly Image Burst = Picture("effects/burst", Place.At(0, 0, 350, 180));
        public readonly Label Label = new Label { OutlineWidth = 3.5f }.At(Place.At(0, 0, 200, 60));
        public PlayCard? Owner;
        public float Age, Height, Swing;
    }

    readonly Number[] numbers = new Number[Most];
    int next;

    public DamageUI()
    {
        for (var i = 0; i < Most; i++)
        {
            var number = numbers[i] = new Number().At(Place.At(0, 0, 0, 0));
            (number.Shadow.Color, number.Burst.Color) = (Style.Shade.Fade(.8f), Colors.Read("d81838"));
            Node.Add(number.Node.Add(number.Shadow, number.Burst, number.Label));
            End(number);
        }
    }

    /// <param name="result">How the elements have met.</param>
    /// <param name="bonus">In percent; it gets a line of its own.</param>
    public void ApplyDamage(
        PlayCard card, int amount, bool isCritical, PROPERTY_RESULT result = PROPERTY_RESULT.NONE, int bonus = 0)
    {
        var label = Show(card, isCritical ? critical
            : result switch { PROPERTY_RESULT.WEAK => weak, PROPERTY_RESULT.COUNTER => counter, _ => hit });
        if (bonus == 0) label.Write($"{new Compact(amount)}");
        else label.Write($"{new Compact(amount)}\n<size=22>{bonus}% BonusDamage</size>");
    }

    /// <param name="color">Of the buff; lighter at the top, or poison could not be read.</param>
    public void ApplyDotDamage(PlayCard card, int amount, Color color) =>
        Show(card, tick with { Foot = Color.Lerp(color, Color.White, .15f) }).Write($"{new Compact(amount)}");

    public void ApplyHeal(PlayCard card, int amount) => Show(card, heal).Write($"+{new Compact(amount)}");

    public void Miss(PlayCard card) => Show(card, miss).Text = StringTBL.GetData(Texts.Miss);

    public void Clear()
    {
        foreach (var number in numbers) End(number);
    }

    Label Show(PlayCard card, Kind kind)
    {
        var number = numbers[next++ % Most];
        var label = number.Label;
        (number.Owner, number.Age, number.Height, number.Swing) = (card, 0, Rise * .6f, Time.Random.NextSingle() * 2 - 1);
        (label.Size, label.Weight, label.Color, label.Lower, label.Outline) =
            (kind.Size, kind.Size / 28, kind.Top, kind.Foot, kind.Rim);
        // Without effects there are so many blows a second that the dark and the red behind them would flash.
        number.Shadow.Visible = GameOption.bProjectile;
        number.Burst.Visible = kind.Bursts && GameOption.bProjectile;
        number.Node.Rotation = 4 - 3 * number.Swing;
        number.Node.Show();
        number.Node.ToFront();
        Put(number, 0);
        return label;
    }

    public void Update()
    {
        for (var i = 0; i < Most; i++)
            if (numbers[(next + i) % Most] is { Owner: { } owner } number)
            {
                number.Age += Time.Delta;
                var newer = 0;
                for (var later = i + 1; later < Most; later++)
                    if (numbers[(next + later) % Most].Owner == owner) newer++;
                if (number.Age > Life) End(number);
                else Put(number, newer);
            }
    }

    /// <summary>It is largest in the moment of the blow, for which time stands still.</summary>
    static void Put(Number number, int newer)
    {
        var (home, node) = (number.Owner!.Home, number.Node);
        var step = home.Y + Rise + Step > Highest - Step ? -Step : Step;
        number.Height += (Rise + newer * step - number.Height) * Math.Min(1, 12 * Time.Delta);
        node.Position = new(home.X * .92f + number.Swing * 14, Math.Min(Highest, home.Y + number.Height + 14 * number.Age));
        node.Scale = new(1 + .4f * MathF.Exp(-18 * number.Age));
        node.Opacity = MathF.Pow(Math.Min(1, (Life - number.Age) / Fading), 3);
        number.Burst.Node.Scale = new(Math.Clamp((.6f - number.Age) / .15f, 0, 1));
    }

    static void End(Number number)
    {
        number.Owner = null;
        number.Node.Hide();
    }
}
