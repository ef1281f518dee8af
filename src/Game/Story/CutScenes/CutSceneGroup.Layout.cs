/*
 * Lays out the cut-scene screen and fills it for each scene and line. Build readies either the
 * comic or the figure for one scene; Telling then calls Say and SetPlayBtn while it goes through
 * that scene's lines. Build has to come before Say, because it empties the portrait that Say
 * compares with.
 */
using static Nivra.Game.Kit;

namespace Nivra.Game;

public sealed partial class CutSceneGroup
{
    readonly ComicPage comic = new();
    readonly Live2DModel figure = new(Place.BottomMiddle(0, -590, 1040, 1850));
    readonly TellingBox box = new();
    Node touch = null!, face = null!, skip = null!, next = null!, typing = null!;
    Image portrait = null!;
    Toggle auto = null!;

    protected override void Layout(Node root)
    {
        root.Add(
            Picture("grounds/night", Place.Fill(), Fit.Cover),
            comic.At(Place.Fill()), touch = Pressable(Place.Fill(), OnTouch), figure.At(Place.Fill()),
            box.At(Place.Bottom(TellingBox.Height, up: 32, side: Style.Gap)),
            face = Group(Place.BottomRight(40, TellingBox.Height - 12, 104, 104),
                Picture("panels/slot_rare", Place.Fill()),
                portrait = Picture("", Place.Fill(8, 8, 8, 8), Fit.Contain)),
            auto = CheckBox(Texts.AutoPlay, Place.TopLeft(24, 24, 200, 56), OnAuto),
            skip = Button(Texts.SkipStory, Look.Plain, Place.TopRight(24, 24, 144, 56), OnSkip),
            next = Button(Texts.Next, Look.Gold, Place.TopRight(24, 24, 144, 56), OnNext));
        box.Node.Add(typing = Heading("…", Place.BottomRight(24, 24, 40, 40)));
        typing.FadeTo(.2f, .3).Loop();
        figure.oncharactertouch = OnTouchFigure;
        (face.Touchable, box.Node.Touchable) = (false, false);
    }

    void Build(CutSceneGroupRefData scene)
    {
        var (name, isComic) = (scene.cutSceneObjectTemplate, scene.type == Comic);
        // Empty names are dropped here, since Speak picks at random from whatever is left.
        touchSounds = [.. scene.illustCutTouchSound.Where(sound => sound != "")];
        (comic.Node.On, touch.On, figure.Node.On) = (isComic, isComic, !isComic);
        box.Writer.Init();
        (box.Speaker, portrait.Sprite) = ("", "");
        face.On = typing.On = false;
        if (isComic)
        {
            comic.Show(name);
            // A comic starts with its panels hidden; Telling brings them in with DoNext.
            return;
        }
        // Telling passes on only scenes for which Exists has parsed this name as a number, so
        // Parse doesn't throw here.
        figure.Apply(int.Parse(name));
        figure.EnableDrag(true);
        Speak();
    }

    void Say(CutSceneReferenceData line)
    {
        var player = PlayerData.I.UserID != "" ? PlayerData.I.UserID : StringTBL.GetData(Texts.Starkeeper);
        (box.NextMark.On, typing.On) = (false, true);
        box.Speaker = line.charName > 0 ? StringTBL.GetData(line.charName).Replace("{0}", player) : "";
        box.Writer.DoPlay(StringTBL.GetData(line.word).Replace("{0}", player));
        // The same face on the next line stays as it is instead of popping up anew. After Build
        // the sprite is empty, so a line without a picture also ends here and the face stays
        // hidden.
        if (portrait.Sprite == line.characterImage) return;
        portrait.Sprite = line.characterImage;
        face.On = line.characterImage != "";
        face.Scale = new(.6f);
        face.ScaleTo(1, .25).Ease(Ease.OutBack);
    }

    /// <summary>While there is something to wait for, it can be skipped; then a button leads on.</summary>
    void SetPlayBtn(bool on)
    {
        // With hidesSkip neither auto nor skip appears, and while on is true next is hidden as
        // well. Skip and next share one place, so they must not show together.
        auto.Node.On = skip.On = on && !hidesSkip;
        next.On = !on;
    }
}
