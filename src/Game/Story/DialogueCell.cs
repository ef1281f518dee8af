namespace Nivra.Game;

/// <summary>A story by its title alone.</summary>
public sealed record DialogueCellData(string title, int stroyId);

/// <summary>A line with a title, cyan while it is selected. A touch tells its index.</summary>
public sealed class DialogueCell : Cell<DialogueCellData>
{
    readonly Image image;
    readonly Label message;

    public DialogueCell() => Node.Add(Pressable(Place.Fill(), () => Grid.Choose(Index),
        image = Picture("panels/paper", Place.Fill()),
        message = Text("", Place.Fill(left: 24, right: 24), Style.Small, Align.Left, color: Style.Dark)));

    public override void Show(DialogueCellData row) =>
        (message.Text, image.Color) = (row.title, Selected ? Color.Cyan : Color.White);
}
