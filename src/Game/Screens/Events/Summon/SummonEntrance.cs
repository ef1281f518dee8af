namespace Nivra.Game;

/// <summary>
/// One who answered: her card turns over in the light of her grade, then she steps out of it, says who she is, and stays until the
/// player goes on. The brighter her stars, the longer she keeps him guessing.
/// </summary>
sealed class SummonEntrance : Component
{
    /// <summary>From here on a touch spares the rest; lower grades are quick enough.</summary>
    const int Grand = 3;

    static readonly ParticleStyle burst = new()
    {
        Sprite = "cards/star_gold", Burst = 46, Life = (.8f, 1.8f), Speed = (240, 1100), Drag = .9f, Gravity = new(0, -260), Size = (14, 46),
        Growth = [.5f, 1, .8f, 0], Spin = (-220, 220), Colors = [Color.White, Color.White, Color.Transparent], Glow = false,
    };

    static readonly ParticleStyle rising = new()
    {
        Sprite = "shine/glow", Rate = 26, Life = (1.2f, 2.6f), Speed = (90, 260), Angle = (82, 98), Size = (8, 30), Shape = SpawnShape.Box,
        Growth = [0, 1, 0], Colors = [Color.White, Color.White, Color.Transparent],
    };

    readonly Image ground, aide, shade, reverse, light, grade, element, type;
    readonly Live2DModel model = new Live2DModel(Place.BottomMiddle(0, -260, 864, 1536), withGround: false).At(Place.Fill());
    readonly Node card, glare, rays, plate, newObj, flash;
    readonly CardInfoUI face = new();
    readonly Particles stars = new(burst), sparks = new(rising);
    readonly CharacterTouchDialogue dialogue = new();
    readonly Label name;
    Sequence? playing;
    SkinReferenceData? skin;

    /// <summary>Stars with which she is born.</summary>
    int born;

    public SummonEntrance()
    {
        model.Node.Touchable = false;
        Node.Touchable = false;
        Node.Add(
            ground = Picture("", Place.Fill(), Fit.Cover),
            shade = Picture("grounds/night", Place.Fill(), Fit.Cover),
            rays = Shine(Place.At(0, 80, 1700, 1700), Color.White),
            sparks.At(Place.At(0, -500, 720, 300)),
            model, aide = Picture("", Place.BottomMiddle(0, 150, 680, 1208), Fit.Contain),
            card = Group(Place.At(0, 40, 320, 400),
                light = Picture("shine/glow", Place.At(0, 0, 900, 900)),
                face.At(Place.Fill()), glare = new Box { Color = Colors.Read("fffbe6"), Radius = 34 }.At(Place.Fill(3, 3, 3, 3)),
                reverse = Picture("cards/reverse", Place.Fill())),
            stars.At(Place.At(0, 40, 10, 10)),
            plate = Group(Place.Bottom(300),
                new Box { Color = Style.Shade.Fade(0), Lower = Style.Shade.Fade(.9f) }.At(Place.Fill()),
                grade = Picture("", Place.BottomLeft(32, 84, 84, 84), Fit.Contain),
                name = new Label("", 64) { Align = Align.Left, OutlineWidth = 7, Outline = Style.Dark, Shrink = true }
                    .At(Place.BottomLeft(128, 84, 440, 84)),
                element = Picture("", Place.BottomLeft(36, 24, 56, 56), Fit.Contain),
                type = Picture("", Place.BottomLeft(96, 24, 56, 56), Fit.Contain),
                newObj = Picture("marks/new", Place.BottomRight(40, 72, 110, 110), Fit.Contain)),
            dialogue, flash = new Box().At(Place.Fill()));
        light.Glow = true;
    }

    /// <summary>She is still on her way out of the card.</summary>
    public bool Playing => playing is { Running: true };

    public void Show(int id, bool isNew)
    {
        playing?.Stop();
        dialogue.OnClose();
        var (heroine, other) = (CharacterTBL.GetData(id), AideTBL.GetData(id));
        born = heroine?.BoneStar ?? other?.BoneStar ?? 1;
        skin = heroine == null ? null : SkinTBL.GetData(heroine.SkinID);
        var color = Tints.Grade(born);
        face.SetUp(id);
        ground.Sprite = $"tex_model_bg{skin?.BgNum ?? 2}";
        if (skin != null) model.Apply(skin.ReferenceID);
        aide.Sprite = heroine == null ? $"aide_full_{id}" : "";
        (model.Node.On, aide.Node.On, newObj.On) = (heroine != null, heroine == null, isNew);
        name.Text = StringTBL.GetData(heroine?.NameIndex ?? other?.NameIndex ?? 0);
        (grade.Sprite, element.Sprite, type.Sprite) =
            (Icons.Grade(born), Icons.Element(heroine?.Property ?? other?.Property ?? 0), Icons.AideClass(heroine?.Class ?? other?.Class ?? 0));
        foreach (var part in rays.Children) part.Get<Image>()!.Color = color.Fade(.8f);
        light.Color = color;
        playing = Node.Run(Enter());
    }

    Node Figure => model.Node.On ? model : aide;

    IEnumerable<Wait> Enter()
    {
        var grand = born >= Grand;
        (shade.Node.Opacity, rays.Opacity, flash.Opacity, plate.Opacity, Figure.Opacity) = (1, 0, 1, 0, 0);
        stars.Node.Hide();
        sparks.Node.Hide();
        flash.FadeTo(0, .35);

        // The card comes down, face away.
        card.Show();
        (reverse.Node.On, face.Node.On, glare.On) = (true, false, false);
        (card.Scale, card.Rotation, light.Node.Scale, light.Node.Opacity) = (new(.2f), grand ? -200 : -90, new(.6f), 0);
        card.ScaleTo(1, .5).Ease(Ease.OutBack);
        card.TurnTo(0, .5).Ease(Ease.OutCubic);
        yield return Wait.For(.5);
        if (grand)
        {
            // It can hardly hold what is in it.
            light.Node.FadeTo(.9f, .9);
            light.Node.ScaleTo(1.2f, .9).Ease(Ease.InQuad);
            rays.FadeTo(.6f, .9);
            card.Shake(10, .9);
            yield return Wait.For(born > Grand ? 1.1 : .7);
        }

        card.ScaleTo(new Vector2(0, 1.1f), .14).Ease(Ease.InQuad);
        yield return Wait.For(.14);
        Sounds.Play("snd_ui_common_selectcard");
        // Nothing but light on the other side of the bright ones: who it is, she shows herself.
        (reverse.Node.On, face.Node.On, glare.On) = (false, !grand, grand);
        card.ScaleTo(new Vector2(1.1f, 1.1f), .2).Ease(Ease.OutBack);
        yield return Wait.For(grand ? .25 : .45);
        card.ScaleTo(2.6f, .25).Ease(Ease.InCubic);
        flash.FadeTo(1, .25).Ease(Ease.InQuad);
        yield return Wait.For(.25);

        // A shape first, before the light shows who it is.
        card.Hide();
        shade.Node.Opacity = grand ? .82f : 0;
        rays.Opacity = grand ? 1 : .5f;
        sparks.Node.Show();
        Figure.Opacity = 1;
        if (grand)
        {
            Colour(0);
            flash.FadeTo(0, .4);
            Figure.Position += new Vector2(0, -60);
            Figure.MoveBy(new(0, 60), 1).Ease(Ease.OutCubic);
            yield return Wait.For(born > Grand ? 1 : .7);
            flash.FadeTo(.9f, .12);
            yield return Wait.For(.12);
        }
        Arrive();
    }

    /// <summary>Spares the rest of a grand entrance. False while there is nothing to spare.</summary>
    public bool Hurry()
    {
        if (!Playing || born < Grand) return false;
        playing!.Stop();
        Tweens.Stop(Figure);
        Figure.Position = Figure == model.Node ? default : new(0, 150);
        flash.Opacity = .9f;
        Arrive();
        return true;
    }

    /// <summary>There she is.</summary>
    void Arrive()
    {
        Colour(1);
        card.Hide();
        Figure.Opacity = 1;
        flash.FadeTo(0, .5);
        shade.Node.FadeTo(0, .5);
        rays.FadeTo(.45f, .5);
        sparks.Node.Show();
        stars.Node.On = born >= Grand;
        plate.FadeTo(1, .3);
        name.Node.Parent!.Position = new(0, -40);
        plate.MoveTo(default, .35).Ease(Ease.OutCubic);
        newObj.Scale = new(2.2f);
        newObj.ScaleTo(1, .35).Ease(Ease.OutBack).Delay(.25);
        if (skin == null) return;
        model.OnCharacterTouchAni();
        dialogue.SetUp(skin.Main_Dialogue_ID, new(0, -250), model);
    }

    /// <summary>0 shows only her shape.</summary>
    void Colour(float share) => model.Puppet.Color = aide.Color = Color.Lerp(Style.Shade, Color.White, share);

    protected override void Deactivated() => dialogue.OnClose();
}
