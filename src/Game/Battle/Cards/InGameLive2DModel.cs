namespace Nivra.Game;

/// <summary>The figure on a card: how it moves, looks and sounds when it strikes, is hurt, falls and rises again.</summary>
public sealed class InGameLive2DModel : Component, IUpdate
{
    /// <summary>Seconds in which it dissolves or comes back, and in which a tint fades.</summary>
    const float Dissolving = 1.3f, Tinted = .75f;

    /// <summary>How quickly frost covers it: without effects it may come and go several times a second.</summary>
    const float Freezing = 3;

    /// <summary>
    /// Her face can still be read in a flash. Whoever is hit several times a second only brightens a little: a giant, since it
    /// meets everybody alone, and without effects all of them.
    /// </summary>
    const float Brightest = .6f, Faint = .12f;

    static readonly Color Frost = new(140, 190, 255);

    readonly Puppet figure;
    readonly ModelController controller;
    readonly Glide whole = new(1);
    readonly bool isHeroine, isGiant;
    float tint, mood, cold;
    Color tintColor;

    /// <param name="isGiant">It stands alone on the field, and has room for larger movements.</param>
    public InGameLive2DModel(CardData card, bool isGiant)
    {
        (isHeroine, this.isGiant) = (card.IsHeroine, isGiant);
        Node.Add(figure = new Puppet(Icons.Model(card.SkinID)) { Phase = Time.Random.NextSingle() * 5 }.At(Place.Fill()));
        controller = new(figure, card.BaseData.ReferenceID);
        controller.SetInGameLocalPosition();
    }

    public bool IsFrozen { set => figure.Life = value ? 0 : 1; }

    /// <summary>Seconds after its fall until its card begins to fade.</summary>
    public float GetDeathAnimDuration() => isHeroine ? 1 : isGiant ? Motion.Collapse.Seconds() : Motion.Death.Seconds();

    protected override void Start() => controller.PlayAudio(MODEL_AUDIO_CLIP_TYPE.IDLE);

    /// <param name="cast">Seconds until its blow sets out, and until its face is calm again.</param>
    public void Attack(float cast, float calm)
    {
        controller.PlayAudio(MODEL_AUDIO_CLIP_TYPE.ATTACK);
        Mime(isGiant ? Motion.Pounce : Motion.Attack, "angry", calm, isGiant ? cast : 1);
    }

    public void Damage(bool critical)
    {
        controller.PlayAudio(MODEL_AUDIO_CLIP_TYPE.DAMAGE);
        if (isGiant && critical) Mime(Motion.Stagger, "closed", .7f);
        else Mime(Motion.Damage, "hurt", .4f);
        SetCubismColor(Color.White);
    }

    /// <summary>Heroines do it in their own ways: one winks and grins where another only smiles.</summary>
    public void Rejoice(float seconds) => Mime(Motion.Hop, "proud", seconds);

    public void Death()
    {
        controller.PlayAudio(MODEL_AUDIO_CLIP_TYPE.DEATH);
        figure.Play(isGiant ? Motion.Collapse : Motion.Death);
        if (isGiant) (figure.Expression, mood) = ("closed", 0);
        whole.To(0, Dissolving, Ease.OutCubic, controller.DeathFxDelay);
    }

    public void Resurrection()
    {
        controller.PlayAudio(MODEL_AUDIO_CLIP_TYPE.IDLE);
        figure.Play(Motion.Revive);
        figure.Expression = "";
        whole.To(1, Dissolving, Ease.OutCubic);
    }

    public void SetCubismColor(Color color) => (tintColor, tint) = (color, 1);

    /// <summary>Monsters move as a whole. Of heroines one sees the face, and it says more.</summary>
    void Mime(Motion movement, string expression, float seconds, float pace = 1)
    {
        if (!isHeroine) figure.Play(movement, pace);
        (figure.Expression, mood) = (expression, seconds);
    }

    public void Update()
    {
        var step = Time.Delta;
        whole.Step(step);
        tint = Math.Max(0, tint - step / Tinted);
        cold += (1 - figure.Life - cold) * Math.Min(1, Freezing * step);
        figure.Whole = whole.Value;
        figure.Flash = tint * (isGiant || !GameOption.bProjectile ? Faint : Brightest);
        figure.Color = Color.Lerp(Color.Lerp(Color.White, Frost, cold), tintColor, GameOption.bProjectile ? tint : tint * Faint);
        if (mood > 0 && (mood -= step) <= 0) figure.Expression = "";
    }
}
