/*
 * Builds its picture, words and light once, in the constructor, and leaves the press to the action
 * handed in. SetUp then changes only the map picture and the stage line, each time the lobby shows
 * its news. The mark goes its own way: it looks for rewards in both difficulties, though the words
 * name the next normal stage.
 */
namespace Nivra.Game;

/// <summary>The way out: shows the place where the next stage waits, and leads to its map.</summary>
sealed class JourneyButton : Component
{
    readonly Image place = Picture("", Place.Fill(), Fit.Cover);
    readonly Label stageText;

    public JourneyButton(Action press)
    {
        var name = Heading(Texts.Journey, Place.Fill(left: 28, top: 24, right: 150, bottom: 60));
        (name.Size, name.Align, name.OutlineWidth) = (38, Align.Left, 4);
        var view = Group(Place.Fill(), place, Picture("masks/dusk", Place.Fill()));
        // Attached to the group, the mask shapes the place and the dusk over it together; rim and
        // words lie outside the group.
        view.Attach(new Mask("masks/journey"));
        var light = Picture("shine/glow", Place.MiddleRight(-18, 0, 184, 184));
        (light.Glow, light.Color) = (true, Style.Gold);
        light.Node.FadeTo(.45f, 1.2).Ease(Ease.InOutQuad).Loop();
        Node.Add(Pressable(Place.Fill(), press,
            view, Picture("panels/picture_rim", Place.Fill()),
            name, stageText = Count(Place.Fill(left: 30, top: 76, right: 150, bottom: 24), Style.Body, Align.Left),
            light, Picture("buttons/round_gold", Place.MiddleRight(16, 0, 116, 116)),
            Picture("menu/battle", Place.MiddleRight(26, 4, 92, 92), Fit.Contain)),
            new IssueMark(() => StageManager.I.GetRewardThemas(STAGE_DIFFICULTY_TYPE.NORMAL)
                    .Concat(StageManager.I.GetRewardThemas(STAGE_DIFFICULTY_TYPE.HARD)).Any())
                .At(Place.TopRight(-4, -4, 32, 32)));
        stageText.Color = Style.Cream;
    }

    /// <summary>
    /// ThemaIndex picks picture and name alike: for 3, the name is the text with the number
    /// PlaceBefore + 3.
    /// </summary>
    public void SetUp(StageReferenceData next)
    {
        place.Sprite = Icons.Map(next.ThemaIndex);
        stageText.Text = $"{StringTBL.GetData(Texts.PlaceBefore + next.ThemaIndex)} {StageManager.CovertTitle(next)}";
    }
}
