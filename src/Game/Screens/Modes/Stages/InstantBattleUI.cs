namespace Nivra.Game;

/// <summary>Leads to the next stage with one touch, wherever the player looks.</summary>
sealed class InstantBattleUI : Component
{
    readonly Label stageTitle, word;
    readonly Image face;

    public InstantBattleUI(Action start) => Node.Add(battleButton = Pressable(Place.Fill(), start,
        face = Picture("stage_btn_start", Place.Fill()),
        Picture("menu/battle", Place.MiddleLeft(20, 4, 76, 76), Fit.Contain),
        stageTitle = new Label("", 20) { OutlineWidth = 2, Outline = Style.Dark, Shrink = true }.At(Place.Top(28, down: 12, side: 88)),
        word = new Label(StringTBL.GetData(Texts.SetOut), 36) { OutlineWidth = 3, Outline = Style.Dark, Shrink = true }.At(Place.Fill(88, 34, 88, 18))));

    public Button battleButton { get; }

    /// <param name="stage">The name of the stage; none hides the panel, an empty one leaves the word alone.</param>
    public void SetInstantBattle(string? stage, bool hard = false)
    {
        Node.On = stage != null;
        stageTitle.Text = stage ?? "";
        word.Node.Place = Place.Fill(88, stage == "" ? 12 : 34, 88, 18);
        face.Sprite = hard ? "stage_btn_start_hard" : "stage_btn_start";
    }

    public void SetButtonActive(bool active)
    {
        battleButton.Enabled = active;
        battleButton.Node.Grey = !active;
    }
}
