namespace Nivra.Game;

/// <summary>
/// One who answered: her card turns over in the light of her grade, then she steps out of it, says who she is, and stays until
/// the player goes on. The higher her grade, the longer she keeps him guessing.
/// </summary>
sealed partial class SummonEntrance : Component
{
    /// <summary>From here on a touch spares the rest; lower grades are quick enough.</summary>
    const int Grand = 3;

    const int Legend = 4;

    Sequence? playing;
    SkinReferenceData? skin;
    Player? voice;

    /// <summary>The grade with which she is born.</summary>
    int born;

    /// <summary>She is still on her way out of the card.</summary>
    public bool Playing => playing is { Running: true };

    /// <summary>The player has never met her.</summary>
    public bool IsNew => newObj.On;

    /// <summary>Such as "Epic · Water · Supporter".</summary>
    static string NatureOf(int id)
    {
        var (heroine, aide) = (CharacterTBL.GetData(id), AideTBL.GetData(id));
        return string.Join(" · ",
            UIUtil.GetGradeText(heroine?.BoneStar ?? aide?.BoneStar ?? 1),
            UIUtil.PropertyString(heroine?.Property ?? aide?.Property ?? 0),
            UIUtil.ClassString(heroine?.Class ?? aide?.Class ?? 0));
    }

    /// <summary>A card itself, not a piece of it.</summary>
    public static void Explain(Node at, DropItem_Info card) => GlobalUI.Get<ToolTipUI>().Apply(
        at, Say(CharacterTBL.GetData(card.nID)?.NameIndex ?? AideTBL.GetData(card.nID)!.NameIndex), NatureOf(card.nID),
        item: card, whole: true);

    public void Show(int id, bool isNew)
    {
        Interrupt();
        var (heroine, other) = (CharacterTBL.GetData(id), AideTBL.GetData(id));
        born = heroine?.BoneStar ?? other?.BoneStar ?? 1;
        skin = heroine == null ? null : SkinTBL.GetData(heroine.SkinID);

        ground.Sprite = skin == null ? "places/wood" : $"tex_model_bg{skin.BgNum}";
        (burst.Style, sparks.Style) = (SummonSparks.Burst(born), SummonSparks.Rising(born));
        if (skin != null) model.Apply(skin.ReferenceID);
        aide.Sprite = heroine == null ? $"aide_full_{id}" : "";
        halo.Node.Position = new(0, heroine == null ? 194 : 270);
        (model.Node.On, aide.Node.On, newObj.On) = (heroine != null, heroine == null, isNew);

        face.SetUp(id);
        keepsake.SetUp(id, named: false);
        (rim.Sprite, rule.Sprite, medal.Sprite) = ($"cards/rim_{born}", $"summon/rule_{born}", Icons.Grade(born));
        name.Text = StringTBL.GetData(heroine?.NameIndex ?? other?.NameIndex ?? 0);
        title.Text = NatureOf(id);
        title.Color = Tints.Grade(born);
        line.Text = skin == null ? "" : StringTBL.GetData(skin.Main_Dialogue_ID);
        playing = Node.Run(TurnCard().Concat(StepOut()));
    }

    /// <summary>Spares the rest of a grand entrance.</summary>
    public void Hurry()
    {
        if (born >= Grand) Reveal();
    }

    /// <summary>She is there at once.</summary>
    public void Reveal()
    {
        Interrupt();
        if (card.On) LeaveCard();
        Arrive();
    }

    void Interrupt()
    {
        playing?.Stop();
        voice?.Stop(.1);
        foreach (var part in (Node[])[.. Node.Children, glare]) Tweens.Stop(part);
    }

    IEnumerable<Wait> TurnCard()
    {
        // The first comes out of the light in which the sky has answered. White between all of them would be a strobe.
        var (grand, isFirst) = (born >= Grand, !figure.On);
        foreach (var part in (Node[])[ground, halo, figure, plate, burst, sparks, feathers, face]) part.Hide();
        foreach (var part in (Node[])[night, card, light, reverse, rim]) part.Show();
        night.Node.Opacity = flash.Opacity = isFirst ? 1 : 0;
        (glare.Opacity, aurora.Node.On) = (0, born == Legend);
        night.Node.FadeTo(1, .35);
        flash.FadeTo(0, .35);
        light.Show(born, withHeart: false);
        light.Node.Scale = new(born switch { 1 => 2, 2 => 1.2f, _ => 1 });

        // The card comes down, face away.
        (card.Position, card.Scale, card.Rotation) = (new(0, 40), new(.2f), grand ? -200 : -90);
        card.ScaleTo(1, .5).Ease(Ease.OutBack);
        card.TurnTo(0, .5).Ease(Ease.OutCubic);
        yield return Wait.For(.5);
        if (grand)
        {
            // It can hardly hold what is in it, and who that is, she shows herself.
            var strain = born == Legend ? 1 : .6;
            card.Shake(10, strain);
            glare.FadeTo(1, strain).Ease(Ease.InCubic);
            Sounds.Play("cast");
            yield return Wait.For(strain);
        }
        else
        {
            card.ScaleTo(new Vector2(0, 1.1f), .14).Ease(Ease.InQuad);
            yield return Wait.For(.14);
            Sounds.Play("snd_ui_common_selectcard");
            (reverse.On, rim.Node.On, face.Node.On) = (false, false, true);
            card.ScaleTo(1.1f, .2).Ease(Ease.OutBack);
            yield return Wait.For(.45);
        }
        card.ScaleTo(2.6f, .25).Ease(Ease.InCubic);
        flash.FadeTo(1, .25).Ease(Ease.InQuad);
        yield return Wait.For(.25);
    }

    IEnumerable<Wait> StepOut()
    {
        LeaveCard();
        if (born >= Grand)
        {
            // A shape first, before the light shows who it is.
            var guessing = born == Legend ? 1.1 : .7;
            Colour(Style.Shade);
            flash.FadeTo(0, .3);
            (figure.Position, figure.Scale) = (new(0, -70), new(.86f));
            figure.MoveTo(default, guessing).Ease(Ease.OutCubic);
            figure.ScaleTo(.96f, guessing).Ease(Ease.OutCubic);
            yield return Wait.For(guessing);
        }
        Arrive();
    }

    void LeaveCard()
    {
        card.On = light.Node.On = false;
        figure.On = halo.Node.On = sparks.Node.On = true;
        halo.Show(born, withHeart: false);
    }

    /// <summary>There she is.</summary>
    void Arrive()
    {
        Colour(Color.White);
        Tweens.Stop(figure);
        (ground.Node.On, night.Node.On, burst.Node.On, feathers.Node.On) = (true, false, true, born == Legend);
        (flash.Opacity, figure.Position, figure.Scale) = (.9f, default, new(1.08f));
        flash.FadeTo(0, .45);
        figure.ScaleTo(1, .6).Ease(Ease.OutCubic);
        Sounds.Play(born >= Grand ? "revive" : "buff");
        Introduce();
        if (skin == null) return;
        model.OnCharacterTouchAni();
        model.SetMouseAudio(voice = SoundManager.Play(Channel.Voice, $"char_voice_{skin.Main_Dialogue_ID}"));
    }

    /// <summary>Her name, the medal of her grade, and after a while how it goes on.</summary>
    void Introduce()
    {
        (plate.On, plate.Opacity, plate.Position) = (true, 0, new(0, -40));
        plate.FadeTo(1, .3);
        plate.MoveTo(default, .35).Ease(Ease.OutCubic);
        Stamp(medal, .3);
        Stamp(newObj, .55);
        hint.Opacity = 0;
        hint.FadeTo(1, .3).Delay(2);

        static void Stamp(Node mark, double delay)
        {
            (mark.Scale, mark.Opacity) = (new(2.6f), 0);
            mark.ScaleTo(1, .25).Ease(Ease.OutBack).Delay(delay);
            mark.FadeTo(1, .1).Delay(delay);
        }
    }

    void Colour(Color color) => model.Puppet.Color = aide.Color = color;

    protected override void Deactivated()
    {
        Interrupt();
        figure.Hide();
    }
}
