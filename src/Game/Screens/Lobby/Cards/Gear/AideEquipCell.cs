/*
 * Fills one row of a list from the id in its entry, and the id alone decides which of two faces it
 * gets. A heroine shows both her places with a button each; an aide shows her bonuses and one
 * button under whoever she travels with. A press reports the id together with the place, and the
 * owner of the list decides what that means.
 */
namespace Nivra.Game;

/// <summary>
/// An aide who could travel with a heroine, with whom she travels now; or a heroine with her two aides, of whom one can make
/// room.
/// </summary>
public sealed class AideEquipCell : Cell<DropItem_Info>
{
    readonly Label nameText, about;
    readonly CardInfoUI card = new();
    readonly CardInfoUI[] companions = [new("menu/companion"), new("menu/companion")];
    readonly UI_Button[] choose = new UI_Button[2];
    readonly Node[] places = new Node[2];

    public AideEquipCell()
    {
        Node.Add(Picture("panels/list_row", Place.Fill()),
            card.At(Place.MiddleLeft(12, 0, 120, 150)),
            nameText = Strong("", Place.TopLeft(144, 20, 152, 36), Style.Body, Align.Left),
            about = Text("", Place.TopLeft(144, 64, 240, 100), Style.Small, Align.TopLeft, Style.Good, wrap: true));
        for (var i = 0; i < 2; i++)
        {
            var place = i;
            // Place 0 lies left of place 1: their distances from the right edge are 12 + 140 = 152
            // and 12. Item is read only at the press, so a row filled anew reports its current
            // entry.
            Node.Add(places[i] = Group(Place.MiddleRight(12 + 140 * (1 - i), 0, 132, 160),
                companions[i].At(Place.TopMiddle(0, 0, 80, 100)),
                choose[i] = Button("", Verb.Equip, default, () => Chosen(Item.nID, place))));
            choose[i].TextPlace = EquipCell.WordPlace;
        }
    }

    /// <summary>Who was chosen, and for a heroine which of her places, 0 or 1.</summary>
    public Action<int, int> Chosen { get; set; } = (_, _) => { };

    public override void Show(DropItem_Info entry)
    {
        if (InventoryManager.I.GetCardByIdx(entry.nID) is { } heroine)
        {
            card.SetUp(heroine);
            (nameText.Text, about.Text) = (heroine.NAME, "");
            for (var i = 0; i < 2; i++) Offer(i, heroine.Aide(i));
        }
        else if (AideInventoryManager.I.GetCardByIdx(entry.nID) is { } aide)
        {
            card.SetUp(aide);
            nameText.Text = aide.NAME;
            about.Text = string.Join("\n", Enumerable.Range(1, 3)
                .Select(stat => $"{AideData.GetStateTypeText((STAT_TYPE)stat)} +{aide.GetStat((AIDE_STAT_TYPE)stat, 0):F2}%"));
            // An aide uses place 1 alone, the one at the edge. Offer has to show place 0 again
            // when the row later gets a heroine.
            places[0].Hide();
            var friend = aide.Wearer;
            companions[1].SetUp(friend);
            ShowButton(1, taken: friend != null, alone: friend == null);
        }
    }

    void Offer(int place, AideData? aide)
    {
        places[place].Show();
        companions[place].SetUp(aide);
        ShowButton(place, aide != null, alone: false);
    }

    /// <param name="alone">Nobody is shown above it.</param>
    void ShowButton(int place, bool taken, bool alone)
    {
        companions[place].Node.On = !alone;
        // With nobody above, the button keeps its height of 60 (160 - 50 - 50) but moves to the
        // middle.
        choose[place].Node.Place = alone ? Place.Fill(0, 50, 0, 50) : Place.Bottom(60);
        choose[place].Text = Say(taken ? Texts.Change : Texts.Wear);
    }
}
