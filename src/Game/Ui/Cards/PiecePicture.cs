namespace Nivra.Game;

/// <summary>A piece of a card: her face before her element, in a jigsaw shape with the rim of her grade.</summary>
public sealed class PiecePicture : Component
{
    readonly Image back, portrait, rim;

    public PiecePicture()
    {
        // The knobs are above and to the right, so the face isn't in the middle.
        var picture = Group(Place.Fill(),
            back = Picture("", Place.Fill() with { AnchorMin = new(-.1f, -.3f), AnchorMax = new(1.05f, 1.05f) }),
            portrait = Picture("", Place.Fill() with { AnchorMin = new(0, .04f), AnchorMax = new(.84f, .88f) }, Fit.Cover));
        picture.Attach(new Mask("cards/piece_mask"));
        Node.Add(picture, rim = Picture("", Place.Fill()));
    }

    public void Show(int id, int grade, bool ofAide)
    {
        back.Sprite = CardFrame.BackOf((ofAide ? AideTBL.GetData(id)?.Property : CharacterTBL.GetData(id)?.Property) ?? 0);
        (portrait.Sprite, rim.Sprite) = (ofAide ? Icons.Aide(id) : Icons.Heroine(id), Icons.Piece(grade));
    }
}
