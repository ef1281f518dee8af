namespace Nivra.Game;

/// <summary>One of a heroine's costumes; grey while the player doesn't own it.</summary>
public sealed class CostumeItem : Cell<SkinReferenceData>
{
    readonly UI_ItemInfo info = new();
    readonly Node check;

    public CostumeItem() => Node.Add(Pressable(Place.Fill(), () => Grid.Choose(Item.ReferenceID),
        info.At(Place.Fill()), check = Picture("marks/done", Place.BottomRight(4, 4, 52, 52), Fit.Contain)));

    public override void Show(SkinReferenceData costume)
    {
        info.Node.Touchable = false;
        info.SetUp(new(REWARD_ITEM_TYPE.NIVRA_COSTUME, costume.ReferenceID));
        info.Node.Grey = !IsOwned(costume);
        check.On = Selected;
    }

    /// <summary>The costume in which she came belongs to everybody.</summary>
    public static bool IsOwned(SkinReferenceData costume) =>
        InventoryManager.I.IsSkin(costume.ReferenceID) || CharacterTBL.GetData(costume.BaseCharID)?.SkinID == costume.ReferenceID;
}
