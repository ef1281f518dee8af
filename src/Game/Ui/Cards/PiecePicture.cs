namespace Nivra.Game;

/// <summary>A piece of a card: her face in a jigsaw shape with the rim of her grade.</summary>
public sealed class PiecePicture : Component
{
    readonly Image portrait, rim;
    readonly Mask shape;

    public PiecePicture()
    {
        Node.Add(portrait = Picture("", Place.Fill(), Fit.Cover), rim = Picture("", Place.Fill()));
        shape = portrait.Node.Attach(new Mask());
    }

    public void Show(int id, int grade, bool ofAide) => (portrait.Sprite, shape.Shape, rim.Sprite) =
        (ofAide ? Icons.Aide(id) : Icons.Heroine(id), Icons.PieceMask(ofAide), Icons.Piece(grade, ofAide));
}
