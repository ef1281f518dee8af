/*
 * Lists the three star tasks of a stage, with a note on the chests below them. Layout builds each
 * line through Task, and Apply lights as many lines as the player has stars there.
 */
namespace Nivra.Game;

/// <summary>What each star of a stage asks for, and which of them the player has.</summary>
public sealed class DetailStarPopup : baseUI
{
    const int Tasks = 3;

    readonly Node[] stars = new Node[Tasks];

    protected override void Layout(Node root) => root.Add(Popup(Texts.HowToEarnStars, 608, 552, Leave,
        Column(Place.Top(Tasks * 88), gap: Style.Unit, parts: [.. Enumerable.Range(0, Tasks).Select(Task)]),
        Strong(Texts.StarRewards, Place.Top(40, down: 280), color: Style.Gold),
        Panel(Place.Bottom(120),
            Picture("items/chest_gold", Place.MiddleLeft(16, 0, 88, 88), Fit.Contain),
            Text(Texts.StarsOpenChests, Place.Fill(120, 8, 16, 8), align: Align.Left, wrap: true))));

    Node Task(int line) => Group(Place.Top(80),
        Picture("panels/list_row", Place.Fill()),
        Picture("star_big_off", Place.MiddleLeft(24, 0, 48, 48), Fit.Contain),
        stars[line] = Picture("star_big_on_1", Place.MiddleLeft(24, 0, 48, 48), Fit.Contain),
        Text(Texts.FirstStarTask + line, Place.Fill(left: 88, right: 24), align: Align.Left));

    /// <summary>
    /// True ranks above false, so this picks the first stage with exactly two stars, or simply the
    /// first stage if there is none.
    /// </summary>
    public override void Sample() => Apply(StageTBL.All.MaxBy(stage => Stars(stage) == Tasks - 1)!);

    public void Apply(StageReferenceData stage)
    {
        for (var line = 0; line < Tasks; line++) stars[line].On = line < Stars(stage);
        Open();
    }

    static int Stars(StageReferenceData stage) => StageManager.I.GetStar(StageManager.I.m_DiffcultyType, stage.ReferenceID);
}
