namespace Nivra.Game;

/// <summary>The way out: to the map, where the next stage waits.</summary>
sealed class JourneyButton : Component
{
    readonly Label stageText;

    public JourneyButton(Action press)
    {
        var name = Heading(Texts.SetOut, Place.Fill(left: 128, top: 20, right: 24, bottom: 60));
        (name.Size, name.Align, name.Outline) = (36, Align.Left, Colors.Read("6b3410"));
        stageText = Text("", Place.Fill(left: 130, top: 68, right: 24, bottom: 24), align: Align.Left, color: Colors.Read("6b3410"));
        Node.Add(Pressable(Place.Fill(), press,
            Picture("buttons/gold", Place.Fill()),
            Picture("menu/stages", Place.MiddleLeft(-4, 12, 132, 132), Fit.Contain),
            name, stageText));
    }

    public void SetUp(StageReferenceData next) => stageText.Text = StageManager.CovertTitle(next);
}
