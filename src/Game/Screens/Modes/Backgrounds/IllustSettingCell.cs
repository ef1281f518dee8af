namespace Nivra.Game;

/// <summary>A picture that can hang in the background, marked while it is in the set in use.</summary>
sealed class IllustSettingCell() : IllustCell("marks/done")
{
    protected override bool IsMarked(IllustBGReferenceData row) =>
        GameOption.BackgroundIllustList[GameOption.SelectDeck].Contains(row.ReferenceID);

    protected override void Press()
    {
        base.Press();
        Show(Item);
    }
}
